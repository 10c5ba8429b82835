/*
 * Weak goals that record no progress: values read 0 whatever was set before, and the daily
 * challenge is never complete.
 */
#include "hub/services.h"

[[gnu::weak]] void CreateNewDailyChallange() {}
[[gnu::weak]] bool isDailyChallangeComplete() { return false; }
[[gnu::weak]] void incDailyChallangeValue(int, int) {}
[[gnu::weak]] int getDailyChallangeValue(int) { return 0; }
[[gnu::weak]] void AddAchivmentTarget() {}
[[gnu::weak]] int getRunningAchivment(int) { return 0; }
[[gnu::weak]] int getAchivmentValue(int, int) { return 0; }
[[gnu::weak]] void setAchivmentValue(int, int, int) {}
// -1 rather than 0 here, since 0 could pass for an index.
[[gnu::weak]] int isAchivmentAvailable() { return -1; }
[[gnu::weak]] int isAchivmentAvailableForAutoOpen() { return -1; }
[[gnu::weak]] std::string GetACHTitle(int) { return {}; }
