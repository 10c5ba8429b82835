#include "hub/services.h"

[[gnu::weak]] Node* openNotEnoughKeys(Node*, int, int, bool) { return nullptr; }
[[gnu::weak]] Node* openFreePack(Node*, bool) { return nullptr; }
[[gnu::weak]] int GetMysteryKeyAchieved() { return 0; }
[[gnu::weak]] void SETMysteryKeyAchieved(int) {}
