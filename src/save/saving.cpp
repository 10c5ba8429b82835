#include "bridge/call.h"
#include "bridge/keys.h"
#include "core/account.h"
#include "core/goods/timers.h"
#include "core/goods/wallet.h"
#include "core/progress/level.h"
#include "engine/store.h"
#include "hub/services.h"
#include "save/cloud.h"
#include "save/keys.h"

// Writing cloud documents. One that holds progress isn't written before it was read in this run: it may hold more than
// we do.
namespace DataSave {
namespace {

bool signedIn() { return isAnyLogin() && !account.UserID.empty(); }

void globalDataWritten() {
  saveDue.IsUpdateGDataBase = false;
  cloud.readsOutdated = cloud.readsUnderWay;
  key::IsLanguageChosen = false;
  ResetPurchaseCoin();
  ResetPurchaseDiamond();
  key::RedeemCoinNew1 = 0;
  key::RedeemDiamondNew1 = 0;
}

}  // namespace

void SaveGlobalData() {
  if (!saveDue.IsUpdateGDataBase || !signedIn()) return;
  if (!cloud.getGlobalDataOnce) return getGlobalData();
  DataSaveOnServer(account.UserID, getGlobalDocName(), GlobalDataEntry(), GlobalDataValue());
  globalDataWritten();
}

// Not only the running truck: upgrades bought for another one must not wait until the player comes back to it.
void SaveTruckData() {
  if (!signedIn()) return;
  std::erase_if(saveDue.IsUpdateTDataBase, [](int truck) {
    if (!store::getBool(getTruckDocName(truck))) return false;
    DataSaveOnServer(account.UserID, getTruckDocName(truck), Truck_DataEntry(truck), Truck_KeyValue(truck));
    return true;
  });
}

void SaveTruckScores(int truck) {
  if (!signedIn() || !isTruckScoreLoadedOnce(truck)) return;
  DataSaveOnServer(account.UserID, getTruckScoreDocName(truck), getTruckScoresKey(truck), getTruckScoresValue(truck));
}

void SaveLevelScores(int truck, const std::string& key, int value) {
  if (!signedIn() || !isTruckScoreLoadedOnce(truck)) return;
  UpdateScoreOnServer(account.UserID, getTruckScoreDocName(truck), key, value);
}

void SaveShareInfo() {
  if (!signedIn()) return;
  DataSaveOnServer(account.UserID, "User_Share_Info", ShareInfoEntry(), storedNumbers(ShareInfoEntry()));
}

void SaveInAppData() {
  if (!saveDue.IsUpdateInAppDataBase || !signedIn()) return;
  const Texts products = InAppDataEntry(false);
  DataSaveOnServer(account.UserID, "InAppData", products, storedNumbers(products));
  saveDue.IsUpdateInAppDataBase = false;
}

void SaveUserData() {}

void saveBeforeLeaving() {
  SaveGlobalData();
  SaveTruckData();
  SaveInAppData();
}

void writeAllData() {
  if (!isAnyLogin()) return;
  DataSaveOnFromServerAll(account.UserID);
  globalDataWritten();
  saveDue.IsUpdateTDataBase.clear();
}

void DataSaveOnFromServerAll(const std::string& user) {
  if (!user.empty()) host::tell("addDataToDocumentAll", user);
}

// What was read belongs to the account it was read from: the documents of another one must be read before we write.
void setUserID(const std::string& id) {
  if (!(key::UserLoginID == id)) {
    cloud.getGlobalDataOnce = false;
    key::isReadAllOnc = false;
    for (int truck : TruckSequence) {
      store::set(getTruckDocName(truck), false);
      store::set(getTruckScoreDocName(truck), false);
    }
    // The next player's own stand in his online record.
    for (const char* number : {"TTEventScore", "TTreasureEventScore", "TeamQuestScore", "TeamQuestSelectedTask",
                               "WeeklySCORE", "WeeklyBegan"})
      store::set(number, 0);
    for (const char* flag : {"WeeklyContestTimerActivated", "isWeeklyClaimed"}) store::set(flag, false);
    setTimerStatus(slot::WeeklyContest, false);
    if (!key::UserLoginID.get().empty()) {
      key::SetProfilePICForceFully = false;
      setAvatarPic(0);
    }
  }
  key::UserLoginID = id;
  cloud.readsUnderWay = cloud.readsOutdated = 0;
}

void DataSaveOnServer(const std::string& user, const std::string& document, const Texts& keys, const Numbers& values) {
  if (!user.empty() && !document.empty()) host::tell("addDataToDocument", document, keys, values);
}

void DataSaveOnServer(const std::string& user, const std::string& document, const Texts& keys, const Texts& values) {
  if (!user.empty() && !document.empty()) host::tell("addDataToDocument", user, document, keys, values);
}

void UpdateScoreOnServer(const std::string& user, const std::string& document, const std::string& key, int value) {
  if (!user.empty() && !document.empty()) host::tell("updateLevelScroe", user, document, key, value);
}

void UpdateDocumentOnServer(const std::string& user, const std::string& document, const std::string& key, int value) {
  if (!user.empty() && !document.empty()) host::tell("updateDocument", user, document, key, value);
}

void writeDataCallback() { cloud.isWriteDataDone = true; }
void writeDataFailCallback() { cloud.isWriteDataFail = true; }

}  // namespace DataSave

std::string getAppleUserID() { return key::AppleUserID; }
std::string getAppleEmailID() { return key::AppleUserEmail; }
void setAppleUserID(const std::string& id) { key::AppleUserID = id; }
void setAppleUserEmailID(const std::string& email) { key::AppleUserEmail = email; }
