/*
 * Answers the item helpers with fixed results: -1 from the tap searches, null, empty or 0 from the
 * lookups. The shared taps state is the one thing touched: checkIsDoubleTap reads it and
 * showNoSpace writes it.
 */
#include "play/items.h"

bool checkIsDoubleTap(MSSprite*) { return taps.IsDoubleTap; }
// Leaves its mark in taps, where other code can read it; the node, number and position aren't
// used.
void showNoSpace(Node*, int, Vec2) { taps.NRZ_IsInvalidItemTap = true; }
int IsDirectServeItemTapped(const std::vector<MSSprite*>&, Node*, Vec2, int) { return -1; }
int IsDirectServeItemTapped2(const std::vector<MSSprite*>&, Node*, Vec2, const std::vector<int>&) { return -1; }
int IsServePlateItemTapped(const std::vector<MSSprite*>&, Node*, Vec2) { return -1; }
void resetNode(MSSprite*, bool, bool) {}
void JumpAllChild(MSSprite*, float) {}
void JumpAllChildWithEffect(MSSprite*, float, float, int) {}
void BurnEffectCommon(Node*) {}
void BurnEffectStopCommon(Node*) {}
void ShowBurnProofProgress(MSSprite*) {}
void CheckBurnableItem(MSSprite*, bool) {}
void CheckBurnableAfterPause() {}
MSSprite* CMNGetNonCompulsaryHintItem(int, Node*, Node*) { return nullptr; }
std::string getGoalImageName(int, bool) { return {}; }
std::string getGoalName(int) { return {}; }
int getComboPrice(int) { return 0; }
std::string getComboImage(int) { return {}; }
