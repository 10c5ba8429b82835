#include "events/services.h"

[[gnu::weak]] Node* addEventList(Node*) { return nullptr; }
[[gnu::weak]] void EventPopupOpen(Node*, int) {}
[[gnu::weak]] bool hasRunningEvents(const Node*) { return false; }
[[gnu::weak]] void showDishHarvest(Node*, bool) {}
