/*
 * A weak function that takes quest points and stores nothing.
 */
#include "social/services.h"

[[gnu::weak]] void INCTQuestScore(int, int, bool) {}
