#include "events/services.h"
#include "hub/services.h"

[[gnu::weak]] int getCompleteRewardLevel() { return 0; }
[[gnu::weak]] void moveInAppRope(Node*, Vec2, float) {}
[[gnu::weak]] void removeInAppRope(Node*) {}
