#include <algorithm>
#include <iterator>
#include <string_view>
#include <utility>

#include "bridge/call.h"
#include "core/account.h"
#include "core/goods/wallet.h"
#include "core/progress/progress.h"
#include "core/ui/text.h"
#include "engine/store.h"
#include "save/cloud.h"
#include "save/keys.h"

// Reading cloud documents back. Of each value the larger one stays, so that neither side can cost the player anything.
namespace DataSave {
namespace {

// What the cloud hasn't heard of is missing in its balance only.
void settle(const Setting<int>& balance, int unheard, int before) {
  if (balance > before && unheard > 0) balance = std::max(balance - unheard, 0);
}

void tellCloud() {
  saveDue.IsUpdateGDataBase |=
      getPurchaseCoin() != 0 || getPurchaseDiamond() != 0 || key::RedeemCoinNew1 != 0 || key::RedeemDiamondNew1 != 0;
  SaveGlobalData();
}

int collectedSince(const std::string& key) {
  const int count = key == key::RedeemCoin.key      ? key::RedeemCoinNew1
                    : key == key::RedeemDiamond.key ? key::RedeemDiamondNew1
                                                    : 0;
  return std::max(count, 0);
}

// A damaged value would win for ever.
bool plausible(const std::string& key, int value) {
  constexpr std::pair<std::string_view, int> limits[] = {
      {"HsetTruckStatus_", 1}, {"HsetReachLevel_", 100}, {"TruckSubLevels_", 100}, {"TruckLevelKeyAnim_", KeyCollected},
      {"ItemLevel_", 100},     {"HCandyStorage", 1000},  {"HLanguageID", 31},      {"BoosterCount_", 100000}};
  const auto found = std::ranges::find_if(limits, [&](const auto& limit) { return key.starts_with(limit.first); });
  return value <= (found == std::end(limits) ? 1000000000 : found->second);
}

// What was spent since the answer left would come back with it.
bool isOutdated() {
  cloud.readsUnderWay = std::max(cloud.readsUnderWay - 1, 0);
  return cloud.readsOutdated > 0 && cloud.readsOutdated-- > 0;
}

// A game that was killed may have owed the cloud this truck's progress.
void writeAgain(const std::string& document) {
  for (const int truck : TruckSequence)
    if (document == getTruckDocName(truck) && isTruckLoadedOnce(truck)) saveDue.IsUpdateTDataBase.insert(truck);
}

void mergeOwn(const std::string& document, const Texts& keys, const Numbers& values) {
  const bool global = document == getGlobalDocName();
  if (global && isOutdated()) return;
  store::set(document, true);
  const int coins = getCoin(), diamonds = getDiamond();
  bool cloudLacks = keys.empty();
  for (size_t i = 0; i < keys.size() && i < values.size(); ++i) {
    if (keys[i] == key::HLanguageID.key && key::IsLanguageChosen) continue;
    const int value = values[i] - collectedSince(keys[i]);
    if (store::getInt(keys[i]) < value && plausible(keys[i], value)) store::set(keys[i], value);
    cloudLacks |= store::getInt(keys[i]) > value;
  }
  if (cloudLacks) writeAgain(document);
  if (!global && !cloud.isDataReadAllDone) return;
  cloud.getGlobalDataOnce = true;
  LanguageID = GetMultilanguage();
  if (key::HUDFBLoginReward != 1 && !key::CheckLoginOnce) {
    key::GiveLoginReward = true;
    key::CheckLoginOnce = true;
    getInAppData();
  }
  if (!global) return;
  key::isReadAllOnc = true;
  settle(key::HGameCoin, getPurchaseCoin(), coins);
  settle(key::HGameDiamond, getPurchaseDiamond(), diamonds);
  tellCloud();
}

// One player's answer; others may still owe the same document.
bool forgetAsked(const std::string& document) {
  const auto asked = cloud.ofOthers.find(document);
  if (asked == cloud.ofOthers.end()) return false;
  cloud.ofOthers.erase(asked);
  return true;
}

}  // namespace

void getGlobalData() {
  if (!isAnyLogin()) return;
  ++cloud.readsUnderWay;
  DataGetFromServer(account.UserID, getGlobalDocName(), GlobalDataEntry());
}

void getTruckData(int truck) {
  if (isAnyLogin()) DataGetFromServer(account.UserID, getTruckDocName(truck), Truck_DataEntry(truck));
}

void getInAppData() {
  if (isAnyLogin()) DataGetFromServer(account.UserID, "InAppData", InAppDataEntry(false));
}

void readAllData() {
  if (!isAnyLogin()) return;
  ++cloud.readsUnderWay;
  DataGetFromServerAll(account.UserID);
}

void DataGetFromServerAll(const std::string& user) {
  if (!user.empty()) host::tell("readDataFromAllDocument", user);
}

void DataGetFromServer(const std::string& user, const std::string& document, const Texts& keys) {
  if (user.empty() || document.empty()) return;
  if (user != account.UserID) cloud.ofOthers.insert(document);
  host::tell("readDataFromDocument", user, document, keys);
}

void getDataResult(const std::string& user, const std::string& document, const Texts& keys, const Numbers& values) {
  if (user.empty() || document.empty()) return;
  if (user == account.UserID) return mergeOwn(document, keys, values);

  forgetAsked(document);
  const auto is = [&](const char* part) { return document.find(part) != std::string::npos; };
  if (!is("ScoreDoc") && !is("User_Share_Info")) return;
  for (size_t i = 0; i < keys.size() && i < values.size(); ++i) store::set(user + "_" + keys[i], values[i]);
}

// A document that was never written reads as an empty one, so that ours may now be. The host names no owner:
// another player's missing one must not open our own, unread one to being overwritten.
void readDataFailNoDocCallback(const std::string& document) {
  if (forgetAsked(document)) return;
  mergeOwn(document, {}, {});
  if (document != "User_Share_Info") cloud.isDataRecoverFailNoDoc = true;
}

void readDataFailCallback() {
  cloud.isDataRecoverFail = true;
  cloud.readsUnderWay = std::max(cloud.readsUnderWay - 1, 0);
  cloud.readsOutdated = std::min(cloud.readsOutdated, cloud.readsUnderWay);
}

void readDataAllDoneCalback() {
  cloud.isDataReadAllDone = true;
  setDataAfterSignIN();
}

// ---- other players

void GetTruckScores(const std::string& user, int truck) {
  if (isAnyLogin()) DataGetFromServer(user, getTruckScoreDocName(truck), getTruckScoresKey(truck));
}

void GetShareInfo(const std::string& user) {
  if (isAnyLogin()) DataGetFromServer(user, "User_Share_Info", ShareInfoEntry());
}

void SendEnergyTo(const std::string& user, int amount) {
  if (isAnyLogin()) UpdateDocumentOnServer(user, "EnergyGET", account.UserID, amount);
}

void CheckEnergyRecieved(const std::string&) {}
void DataGetFromServerDocument(const std::string&, const std::string&) {}

}  // namespace DataSave
