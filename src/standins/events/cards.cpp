/*
 * Weak card functions: the counts stay at zero, and cards or tokens given are dropped.
 */
#include "events/services.h"

[[gnu::weak]] int CCEvent_getTotalSetDone() { return 0; }
[[gnu::weak]] int CCEvent_getTotalCardUnlockForAllTruck() { return 0; }
[[gnu::weak]] void CCEvent_GenerateRandomCard(int) {}
[[gnu::weak]] void CCEvent_INCWildCardToken(int) {}
[[gnu::weak]] void CCEvent_INCWildCard(int) {}
