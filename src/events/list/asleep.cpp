/*
 * Fills the set of sleeping events before asleepRun takes hold of it.
 */
#include "events/list/asleep.h"

#include "core/events.h"
#include "engine/this_run.h"

using namespace event;

std::set<int> asleep{SignatureDish, Tournament, DeliveryBox, Tree, Dice, Cap, Market, CookingHarvest};
const OfThisRun asleepRun{asleep};
