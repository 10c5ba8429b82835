/*
 * A weak answer that puts the bonus level in round 1.
 */
#include "events/services.h"

[[gnu::weak]] int BonusLevel_GetRoundNo() { return 1; }
