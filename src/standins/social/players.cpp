/*
 * Weak friend requests: none is pending and none opens.
 */
#include "social/services.h"

[[gnu::weak]] std::string IsFriendReqPending() { return {}; }
[[gnu::weak]] Node* openFriendRequest(Node*, const std::string&, Vec2) { return nullptr; }
