#include "social/services.h"

[[gnu::weak]] void WeeklyINCScore(int) {}
