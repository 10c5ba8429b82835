/*
 * A weak function that drops points for the delivery box.
 */
#include "hub/services.h"

[[gnu::weak]] void DeliveryBoxScoreINC(int, int) {}
