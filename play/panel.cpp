#include "play/panel.h"

void PATopPanel::build() {}
void PATopPanel::StartView() {}
void PATopPanel::PAHintOverCallback() {}
bool PATopPanel::ServeCustomer(MSSprite*, Node*) { return false; }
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
