#pragma once

class Node;

// The popups of the play area, for those who open them.
Node* openBoosterPurchase(Node* boosterPanel, int booster);  // sells one at a time; the level is paused
Node* openGoalPopup(Node* boosterPanel);                     // closes by itself and starts the level
Node* openBoosterAdvice(Node* levelStart);                   // after a lost level; reads what GLV recommends
bool revealBoosterAd(Node* levelStart);                      // only the first time: its button lowers the free booster
