/*
 * Lets the program link and run while gifts, reward effects, in-app queries and the counter panel
 * do nothing. The weak attribute lets a strong definition of the same function in another object
 * file win without a duplicate-symbol error. Procedures have empty bodies, and functions with a
 * result return the value-initialised form of their type. The bodies share no state, so they can
 * be called in any order.
 */
#include "core/counter_panel.h"
#include "core/economy.h"
#include "core/fly.h"
#include "core/rewards.h"

// Weak definitions for what isn't built yet: each gives way to the real one at link time.
#define STANDIN [[gnu::weak]]

STANDIN void DBAddGifts(int, int, Node*, Node*, bool) {}
STANDIN void DBAddGiftsWithoutEffect(int, int) {}
STANDIN std::string DBGetGiftImage(int) { return {}; }

// For these free functions the parameter types are part of the linker symbol. If one differs from
// the strong definition, the two are unrelated overloads: this one stays in the program and goes
// on doing nothing for its callers.
STANDIN void CoinAddEffect(Node*, Node*, double, Vec2, bool, bool, Vec2) {}
STANDIN void DiamondAddEffect(Node*, Node*, double, Vec2, bool, bool) {}
STANDIN void HeartAddEffect(Node*, Node*, double, Vec2, bool, bool) {}
STANDIN void CoinDeductEffect(Node*, Node*, double, Vec2) {}
STANDIN void DiamondDeductEffect(Node*, Node*, double, Vec2) {}
STANDIN void HeartDeductEffect(Node*, Node*, double) {}
STANDIN void ItemAddEffect(Node*, Node*, const std::string&, int, Vec2, bool) {}
STANDIN void ItemAddEffectNew(Node*, Node*, const std::string&, int, Node*, bool) {}
STANDIN void ItemAddEffect2(Node*, Node*, const std::string&, Vec2, bool, bool) {}

// Empty braces value-initialise the return type: the quantity is 0, the flags are false and the
// ids are empty strings. Hints and notifications therefore read as switched off here.
STANDIN int getInAppQuantity() { return {}; }
STANDIN bool isInAppRunning() { return {}; }
STANDIN bool isSettingHintEnable() { return {}; }
STANDIN bool isSettingNotificationEnable() { return {}; }
STANDIN std::string getInAppIDStr(const std::string&) { return {}; }
STANDIN std::string getAchievementId(int) { return {}; }
STANDIN void CreateLabelWithOffPrice(Label*, Node*, int, bool) {}
STANDIN void AchievementUnlocked(Node*, const std::string&) {}

// Members defined outside their class must match a declaration in it, const included, so a
// signature changed in the header has to be changed here too or the build stops.
STANDIN void CommonCDPanel::build() {}
STANDIN void CommonCDPanel::update(float) {}
STANDIN void CommonCDPanel::createBoostPanel() {}
STANDIN void CommonCDPanel::createHeartPanel() {}
STANDIN void CommonCDPanel::SetGlobalZorder() {}
STANDIN void CommonCDPanel::SetLabelZorder() {}
STANDIN void CommonCDPanel::setCoinPos(Vec2) {}
STANDIN void CommonCDPanel::setDiamondPos(Vec2) {}
STANDIN void CommonCDPanel::ShowCoin() {}
STANDIN void CommonCDPanel::HideCoin() {}
STANDIN void CommonCDPanel::ShowDiamond() {}
STANDIN void CommonCDPanel::HideDiamond() {}
STANDIN Vec2 CommonCDPanel::getCoinEndPosi() const { return {}; }
STANDIN Vec2 CommonCDPanel::getDiamondEndPosi() const { return {}; }
STANDIN Vec2 CommonCDPanel::getHeartEndPosi() const { return {}; }
STANDIN Vec2 CommonCDPanel::getBoosterPOS(int) const { return {}; }
STANDIN void CommonCDPanel::CoinAddAction() {}
STANDIN void CommonCDPanel::DiamondAddAction() {}
STANDIN void CommonCDPanel::HeartAddAction() {}
STANDIN void CommonCDPanel::BoostAddAction(int) {}
STANDIN void CommonCDPanel::CoinDoubleAction(int) {}
STANDIN void CommonCDPanel::UpdateLabel(int) {}
STANDIN void CommonCDPanel::InfiniteBoostTimerCheck() {}
STANDIN float CommonCDPanel::SidePanelEnter() { return {}; }
STANDIN float CommonCDPanel::SidePanelOut() { return {}; }
STANDIN float CommonCDPanel::CharacterEnter() { return {}; }
STANDIN float CommonCDPanel::CharacterOut() { return {}; }
STANDIN void CommonCDPanel::HeartPanelEntry() {}
STANDIN void CommonCDPanel::HeartPanelExit() {}
STANDIN void CommonCDPanel::setHeartPanelScale(float) {}
STANDIN void CommonCDPanel::HeartTextChange() {}
