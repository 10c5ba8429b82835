/*
 * A weak showDishHarvest that leaves the node as it is.
 */
#include "events/services.h"

[[gnu::weak]] void showDishHarvest(Node*, bool) {}
