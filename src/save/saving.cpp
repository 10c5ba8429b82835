#include <utility>

#include "bridge/call.h"
#include "bridge/host.h"
#include "bridge/keys.h"
#include "core/account.h"
#include "core/app_keys.h"
#include "core/goods/timers.h"
#include "core/progress/level.h"
#include "engine/store.h"
#include "save/cloud.h"
#include "save/keys.h"
#include "social/services.h"

// Writing cloud documents. The phone keeps them until they have arrived, and the next read finds what got lost.
namespace DataSave {
namespace {

void save(const std::string& document, const Texts& keys) {
  DataSaveOnServer(account.UserID, document, keys, storedNumbers(keys));
}

// It waits for this account: who signs in next must not pay for it.
void changeUnheard(const std::string& before, const std::string& now) {
  for (const auto& [balance, spent] : key::unheard) {
    store::set(before + "_" + spent.key, spent.get());
    spent = store::getInt(now + "_" + spent.key);
  }
}

// What the next one has in events, and the lives that he gave, stand in his online record.
void forgetEvents() {
  for (const auto& number : {key::TTEventScore, key::TTreasureEventScore, key::TeamQuestScore,
                             key::TeamQuestSelectedTask, key::WeeklySCORE, key::WeeklyBegan, key::UserTeamHelps})
    number = 0;
  for (const auto& flag : {key::WeeklyContestTimerActivated, key::isWeeklyClaimed}) flag = false;
  for (const auto& prize : key::teamPrizes) prize.paid = false;
  setTimerStatus(slot::WeeklyContest, false);
}

}  // namespace

void saveAll() {
  if (!isAnyLogin()) return;
  if (!cloud.known) return readAgain();
  const SaveDue due = std::exchange(saveDue, {});
  if (due.IsUpdateGDataBase) {
    save(getGlobalDocName(), GlobalDataEntry());
    for (const auto& [balance, spent] : key::unheard) spent = 0;
  }
  for (const int truck : due.IsUpdateTDataBase) save(getTruckDocName(truck), Truck_DataEntry(truck));
  if (!due.IsUpdateTDataBase.empty()) save("User_Share_Info", ShareInfoEntry());
  if (due.IsUpdateInAppDataBase) save("InAppData", InAppDataEntry(false));
}

void writeAllData() {
  if (isAnyLogin()) DataSaveOnFromServerAll(account.UserID);
}

void DataSaveOnFromServerAll(const std::string& user) {
  if (!user.empty()) host::tell("addDataToDocumentAll", user);
}

void setUserID(const std::string& id) {
  cloud.known = false;
  const std::string before = key::UserLoginID;
  if (id == before || key::LeavingAccount == id) return;
  key::UserLoginID = id;
  key::IsDataSyncSuccess = false;
  key::isDataSetAfterSignIN = false;
  key::HUDFBLoginReward = 0;  // the cloud tells
  forgetEvents();
  if (before.empty()) return bringProfile();
  changeUnheard(before, id);
  key::SetProfilePICForceFully = false;
  for (const auto& streak : {key::MaxLevelWinStreak, key::MaxLevelWinStreakCountinue}) streak = 0;  // also online
  forgetProfile();
  demoClass::FBSignOut();  // else friends of the one before would take him for that one
}

void DataSaveOnServer(const std::string& user, const std::string& document, const Texts& keys, const Numbers& values) {
  if (!user.empty() && !document.empty()) host::tell("addDataToDocument", document, keys, values);
}

void DataSaveOnServer(const std::string& user, const std::string& document, const Texts& keys, const Texts& values) {
  if (!user.empty() && !document.empty()) host::tell("addDataToDocument", user, document, keys, values);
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
