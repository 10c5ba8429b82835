/*
 * A weak answer of 0, the same at each call.
 */
#include "events/services.h"

[[gnu::weak]] int CHEvent_getLevelWiseWhichTarget() { return 0; }
