/*
 * Weak starter pack answers: no ids, "NO" as the sequence number, and no rewards listed.
 */
#include "hub/services.h"

[[gnu::weak]] std::vector<std::string> getStarterPackID(bool) { return {}; }
[[gnu::weak]] std::string getStarterPackSeqNo() { return "NO"; }
[[gnu::weak]] void setStarterPackSeqNo() {}
[[gnu::weak]] std::string getStarterPackStringID(int) { return {}; }
[[gnu::weak]] void getDailyRewardList(int) {}
