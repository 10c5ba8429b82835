/*
 * Gives the booster panel empty bodies: it builds no children, and calls to its methods change
 * nothing.
 */
#include "play/boosters.h"

void BoostTopPanel::build() {}
void BoostTopPanel::BoosterEnterFromPause(const std::vector<int>&) {}
void BoostTopPanel::ResumeAll() {}
void BoostTopPanel::CheckTruckHint() {}
void BoostTopPanel::callStartView() {}
void BoostTopPanel::CheckForBoostHint() {}
void BoostTopPanel::PAHintOverCallback() {}
void BoostTopPanel::refreshLbl() {}
