/*
 * Leaves the top panel without behaviour: empty bodies and fixed answers, such as false from
 * ServeCustomer. The kitchen's hintsSkipped is the one function here that passes a call on.
 */
#include "play/panel.h"

#include "play/kitchen.h"

void PATopPanel::build() {}
void PATopPanel::StartView() {}
void PATopPanel::PAHintOverCallback() {}
bool PATopPanel::ServeCustomer(MSSprite*) { return false; }
void PATopPanel::addAutoServePlateList(MSSprite*) {}
void PATopPanel::callGenerateCustDirect(int) {}
Vec2 PATopPanel::getPopupPOS(int) const { return {}; }
void PATopPanel::SpecialTargetFail(Vec2, bool) {}
void PATopPanel::useBooster(int) {}
void PATopPanel::PauseAllActivity(bool) {}
void PATopPanel::ResumeAllActivity() {}
void PATopPanel::HideServeDish() {}
void PATopPanel::ResumeAfterExtraChance() {}
void checkPlayTime() {}
// Finds the panel by its tag among the kitchen's children; while there is none, the call has no
// effect.
void KitchenLayer::hintsSkipped() {
  if (auto* panel = child<PATopPanel>(playtag::topPanel)) panel->PAHintOverCallback();
}
