#include "core/analytics.h"
#include "core/boosters.h"
#include "core/counter_panel.h"
#include "core/economy.h"
#include "core/events.h"
#include "core/flourish.h"
#include "core/fly.h"
#include "core/keys_of_trucks.h"
#include "core/lives.h"
#include "core/playtime.h"
#include "core/profile.h"
#include "core/progress.h"
#include "core/rewards.h"
#include "core/statistics.h"
#include "core/streak.h"
#include "core/timers.h"
#include "core/truck.h"
#include "core/wallet.h"

// Weak definitions for what isn't built yet: each gives way to the real one at link time.
#define STANDIN [[gnu::weak]]

STANDIN int getCoin() { return {}; }
STANDIN int getDiamond() { return {}; }
STANDIN int getHearts() { return {}; }
STANDIN void INCCoin(int, bool) {}
STANDIN void INCDiamond(int, bool) {}
STANDIN void INCHearts(int, bool) {}
STANDIN void DECCoin(int, bool, bool) {}
STANDIN void DECDiamond(int, bool, bool) {}
STANDIN void DECHearts(int, bool, bool) {}
STANDIN int getPurchaseCoin() { return {}; }
STANDIN int getPurchaseDiamond() { return {}; }
STANDIN int getPurchaseHearts() { return {}; }
STANDIN void INCPurchaseCoin(int) {}
STANDIN void INCPurchaseDiamond(int) {}
STANDIN void INCPurchaseHearts(int) {}
STANDIN void DECPurchaseCoin(int) {}
STANDIN void DECPurchaseDiamond(int) {}
STANDIN void DECPurchaseHearts(int) {}
STANDIN void ResetPurchaseCoin() {}
STANDIN void ResetPurchaseDiamond() {}
STANDIN void ResetPurchaseHearts() {}

STANDIN void SaveTimeCommon(int) {}
STANDIN double getSavedTimeCommon(int) { return {}; }
STANDIN void setTimerStatus(int, bool) {}
STANDIN bool getTimerStatus(int) { return {}; }
STANDIN int timeLeft(int, int) { return {}; }

STANDIN float InitEnergyTimer() { return {}; }
STANDIN void SET_INFHeartTimer(int) {}
STANDIN int Get_INFHeartTimer() { return {}; }
STANDIN int get_INFHeartRemainingTime(int) { return {}; }

STANDIN int boosterId(int) { return {}; }
namespace Common {
STANDIN void addBooster(int, int) {}
STANDIN void decBooster(int, int) {}
STANDIN int getBoosterCount(int) { return {}; }
STANDIN int getBoostUnlockLevel(int) { return {}; }
STANDIN std::string getBoosterImage(int, bool) { return {}; }
}  // namespace Common
STANDIN void SET_INFBoosterTimer(int, int) {}
STANDIN void INC_INFBoosterTimer(int, int) {}
STANDIN int Get_INFBoosterTimer(int) { return {}; }
STANDIN int Get_INFBoosterSaveTimeNum(int) { return {}; }
STANDIN void grantInfiniteBooster(int, int) {}
STANDIN int infiniteBoosterLeft(int) { return {}; }
STANDIN int getCandyStorage() { return {}; }
STANDIN int getHowManyTimeUpgradeCandyStorage() { return {}; }
STANDIN int getCandyUpgradeDiamond() { return {}; }
STANDIN void INCCandyStorage(int) {}
STANDIN void DECCandyStorage(int) {}
STANDIN std::string getBoosterIMGBig(int, bool) { return {}; }
STANDIN std::string getBoosterImage_UI(int, bool) { return {}; }
STANDIN std::string getBoosterImage_UINotStroke(int, bool) { return {}; }
STANDIN int CMNGetBoosterFreeCollectSeq(int) { return {}; }

STANDIN void setTruckStatus(int, int) {}
STANDIN int getTruckStatus(int) { return {}; }
STANDIN void setTruckLevels(int, int) {}
STANDIN int getTruckLevels(int) { return {}; }
STANDIN void setReachLevel(int, int) {}
STANDIN int getReachLevel(int) { return {}; }
STANDIN int getReachLevelLocal(int) { return {}; }
STANDIN int getReachLevelGlobal() { return {}; }
STANDIN int getTruckIndex(int) { return {}; }
STANDIN int getLevelNumPref(int) { return {}; }
STANDIN void setTruckSubLevel(int, int, int) {}
STANDIN int getTruckSubLevel(int, int) { return {}; }
STANDIN void setLevelKeyAnim(int, int, int) {}
STANDIN int getLevelKeyAnim(int, int) { return {}; }
STANDIN void repairTruckProgress() {}
STANDIN void setDataAfterSignIN() {}

STANDIN int getTruckCollectedKeys(int) { return {}; }
STANDIN int getAllCollectedKeys() { return {}; }
STANDIN int getTotalKeys() { return {}; }
STANDIN int getTotalUnlockTruckKeys() { return {}; }
STANDIN int getCollectedKeysUptoTruck(int) { return {}; }
STANDIN int getTotalKeysUptoTruck(int) { return {}; }
STANDIN void checkForAutoCollectedKeys() {}
STANDIN bool isTruckDownloaded(int) { return {}; }
STANDIN void OpenUpgradeFromLevelScreen(Node*, int) {}
STANDIN void SecondChancePopupOpen(Node*) {}
STANDIN void HeartShopOpen(Node*) {}

STANDIN void DBAddGifts(int, int, Node*, Node*, bool) {}
STANDIN void DBAddGiftsWithoutEffect(int, int) {}
STANDIN std::string DBGetGiftImage(int) { return {}; }

STANDIN void CoinAddEffect(Node*, Node*, double, Vec2, bool, bool, Vec2) {}
STANDIN void DiamondAddEffect(Node*, Node*, double, Vec2, bool, bool) {}
STANDIN void HeartAddEffect(Node*, Node*, double, Vec2, bool, bool) {}
STANDIN void CoinDeductEffect(Node*, Node*, double, Vec2) {}
STANDIN void DiamondDeductEffect(Node*, Node*, double, Vec2) {}
STANDIN void HeartDeductEffect(Node*, Node*, double) {}
STANDIN void ItemAddEffect(Node*, Node*, const std::string&, int, Vec2, bool) {}
STANDIN void ItemAddEffectNew(Node*, Node*, const std::string&, int, Node*, bool) {}
STANDIN void ItemAddEffect2(Node*, Node*, const std::string&, Vec2, bool, bool) {}

STANDIN int getInAppQuantity() { return {}; }
STANDIN bool isInAppRunning() { return {}; }
STANDIN bool isSettingHintEnable() { return {}; }
STANDIN bool isSettingNotificationEnable() { return {}; }
STANDIN std::string getInAppIDStr(const std::string&) { return {}; }
STANDIN std::string getAchievementId(int) { return {}; }
STANDIN float getTruckDownloadSize(int, bool) { return {}; }
STANDIN void CreateLabelWithOffPrice(Label*, Node*, int, bool) {}
STANDIN void AchievementUnlocked(Node*, const std::string&) {}

STANDIN void setTestingDATA(int, int, int) {}
STANDIN int getTruckUpgradeValue(int) { return {}; }
STANDIN int getTruckEranbleCoin(int) { return {}; }

STANDIN int getTargetBucket(int, int) { return {}; }
STANDIN int getBoosterUsedBucket(int) { return {}; }
STANDIN int getCoinBucket(int) { return {}; }
STANDIN int getBoosterBucket(int) { return {}; }
STANDIN int getDiamondBucket(int) { return {}; }
STANDIN int getUpgradeCoinBucket(int) { return {}; }
STANDIN int getUpgradeDiamondBucket(int) { return {}; }
STANDIN int getTimeBucket(float) { return {}; }
STANDIN int getGamePlayTimeBucket(float) { return {}; }
STANDIN int getLevelPlayTimeBucket(float) { return {}; }
STANDIN void setPopupStarTime() {}
STANDIN bool isPopupStartTimeSet() { return {}; }
STANDIN double getPopuptime() { return {}; }
STANDIN void setGamePlayStarTime() {}
STANDIN double getGamePlaytime() { return {}; }
STANDIN void setUserGamePlayStyle(int, int) {}
STANDIN int GetUserMinLevelPlayedTime() { return {}; }
STANDIN int GetUserMaxLevelPlayedTime() { return {}; }
STANDIN void setAdUserPlayerEvent() {}
STANDIN void AddStepForEvent(int, int, int) {}

STANDIN void setTimePlayGap() {}
STANDIN void getTimePlayRewardList(std::vector<int>) {}
STANDIN void setBestValueForPlayTime(int) {}
STANDIN int getBestValueForPlayTime() { return {}; }
STANDIN int getEventRDINFTimeABLowValue() { return {}; }
STANDIN int getEventRDINFTimeABMidValue() { return {}; }
STANDIN int getEventRDINFTimeABMaxValue() { return {}; }

STANDIN void INCLevelWinStreakCount(int) {}
STANDIN int GETLevelWinStreakCount() { return {}; }
STANDIN int GETLevelMaximumWinStreakCount() { return {}; }
STANDIN void ResetLevelWinStreakCount() {}
STANDIN void AddLWinStreakSecondChance(Node*, Vec2, float) {}

STANDIN void setUserSlogan(const std::string&) {}
STANDIN std::string getUserSlogan() { return {}; }
STANDIN void setUserGender(int) {}
STANDIN int getUserGender() { return {}; }
STANDIN void setUserZodiac(int) {}
STANDIN int getUserZodiac() { return {}; }
STANDIN void setGameInstallTime(double) {}
STANDIN double getGameInstallTime() { return {}; }
STANDIN std::string getZodiacSignName(int) { return {}; }
STANDIN std::string getZodiacSignIMG(int) { return {}; }
STANDIN std::string EncryptString(std::string) { return {}; }
STANDIN std::string DecryptString(std::string) { return {}; }

STANDIN void setEventActive(int, bool) {}
STANDIN bool isEventActive(int, bool) { return {}; }
STANDIN bool isEventDisable(int) { return {}; }
STANDIN std::string GetEventName(int) { return {}; }
STANDIN std::string GetEventNameIMG(int) { return {}; }
STANDIN std::string GetEventIconImage(int) { return {}; }
STANDIN std::string GetEventIconAniName(int) { return {}; }
STANDIN std::string GetDisableEventIconImage(int) { return {}; }
STANDIN int GetEventUnlockLevelNum(int) { return {}; }
STANDIN int GetEventUnlockTruckNum(int) { return {}; }
STANDIN std::string GetDisableEventUnlockTruckMSG(int) { return {}; }
STANDIN int GetEventOpenDay(int) { return {}; }
STANDIN bool Is31DaysMonth() { return {}; }
STANDIN bool IsFebMonth() { return {}; }
STANDIN bool IsLeapYearFebMonth() { return {}; }

namespace Common {
STANDIN void CMNCfgOnLevelScreen(int, bool) {}
STANDIN int CMNGetKeyIndex(int, int) { return {}; }
STANDIN void CMNSetLevelTarget(int, int) {}
STANDIN std::string CMNGetItemName(int) { return {}; }
STANDIN std::string getRecipeName(int) { return {}; }
STANDIN std::string getRecipeName(int, int) { return {}; }
STANDIN int getRecipeGroupCMN(int) { return {}; }
STANDIN void CMNUpdateItemLevel() {}
STANDIN std::vector<int> CMNGetKeyStations(int) { return {}; }
STANDIN Item CMNGetItemDetails(int, int) { return {}; }
STANDIN int CMNGetExtraShiftIndex(int, int) { return {}; }
STANDIN int CMNGetHardLevelIndex(int, int) { return {}; }
STANDIN bool CMNGetExtraShiftEnable(int, int) { return {}; }
STANDIN std::vector<int> getIngredients(int, bool) { return {}; }
STANDIN std::string getItemImageName(int, int) { return {}; }
STANDIN void setItemLevel(int, int, int) {}
STANDIN int getItemLevel(int, int) { return {}; }
STANDIN void setItemUnlockLevel(int, int, int) {}
STANDIN int getItemUnlockLevel(int, int, int) { return {}; }
STANDIN void setItemUpgradeLevel(int, int, int, int, int, int) {}
STANDIN int getItemUpgradeLevel(int, int, int) { return {}; }
STANDIN int getUpgradePriceOfItem(int, int, int) { return {}; }
STANDIN bool isUpgradeAvailable(int, bool) { return {}; }
STANDIN bool isUpgradeAvailableForStartScreen(int) { return {}; }
STANDIN int getActivityCoin(int) { return {}; }
STANDIN std::string getTruckName(int) { return {}; }
STANDIN int getReachTruck() { return {}; }
STANDIN int getRequiredKeyToUnlockTruck(int) { return {}; }
STANDIN std::string getDownloadFileName(int) { return {}; }
STANDIN bool loadTruckResource(int) { return {}; }
STANDIN void navigateToLevelScreenCommon(int) {}
STANDIN void navigateToLevelScreenWithDownload(int, Node*) {}
STANDIN void RedirectToRunningWorld() {}
STANDIN void checkOldFlowUserData() {}
STANDIN void autoGenerateOrder(int) {}
STANDIN void updateInAppData(int) {}
}  // namespace Common
STANDIN int diamondsForCoins(int) { return {}; }

namespace Common {
STANDIN void HintForItems(Node*, MSSprite*) {}
STANDIN void PopupExitEffectCommon(Node*, Node*) {}
STANDIN void addVideoButtonEffect(Node*) {}
STANDIN void addHardLevelEffect(Node*) {}
STANDIN void NewTruckOpenEffect(const std::vector<Vec2>&, const std::vector<float>&, Node*, Vec2,
                                const std::vector<MSSprite*>&) {}
STANDIN int ChangeLabelVal(Label*, int, int, float) { return {}; }
STANDIN void OpenWithOpacity(Node*, float) {}
STANDIN void addLightWithFrame(const std::string&, Node*, Vec2, int, int, float, int, float) {}
STANDIN void addImageWithGlow(const std::string&, const std::string&, Node*, Vec2, float, int, float) {}
STANDIN Skeleton* addSkeleton(int, Node*, const std::string&, Vec2, int, float, float) { return {}; }
STANDIN void pauseResumeRecursive(Node*, bool) {}
}  // namespace Common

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
