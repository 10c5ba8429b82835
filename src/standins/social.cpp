#include "social/services.h"

// Weak definitions for what isn't built yet: each gives way to the real one at link time.
#define STANDIN [[gnu::weak]]

STANDIN void INCTQuestTaskScoreLocal(int, int) {}
STANDIN void INCTQuestScore(int, int, bool) {}
STANDIN void WeeklyINCScore(int) {}
STANDIN void CheckMailBox() {}
STANDIN std::string IsFriendReqPending() { return {}; }
STANDIN Node* openFriendRequest(Node*, const std::string&, Vec2) { return nullptr; }
