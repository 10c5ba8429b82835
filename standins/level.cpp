#include "play/level/services.h"

// Weak definitions for what isn't built yet: each gives way to the real one at link time.
#define STANDIN [[gnu::weak]]

STANDIN Node* openLevelStart(Node*) { return nullptr; }
STANDIN Node* openPauseScreen(Node*) { return nullptr; }
STANDIN Node* openSecondChance(Node*, int) { return nullptr; }
STANDIN Node* openLevelComplete(Node*) { return nullptr; }
STANDIN bool isSecondChance(const Node*) { return false; }
STANDIN bool isLevelStart(const Node*) { return false; }
STANDIN void enterKitchen() {}
STANDIN void closePauseScreen(Node*) {}
STANDIN void refreshTouchMode(Node*) {}
STANDIN void refreshStartBoosters(Node*) {}
STANDIN void takeAdvisedBooster(Node*) {}
STANDIN void dropAdRope(Node*) {}
STANDIN void startHintTapped(Node*) {}
STANDIN void startUpgradesClosed(Node*) {}
STANDIN void secondChanceHintSkipped(Node*) {}
