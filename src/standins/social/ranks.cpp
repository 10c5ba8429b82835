/*
 * Weak weekly contest: scores are dropped and nobody joins.
 */
#include "social/services.h"

[[gnu::weak]] void WeeklyINCScore(int) {}
[[gnu::weak]] void joinWeeklyContest() {}
