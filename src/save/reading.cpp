#include <algorithm>
#include <cmath>
#include <functional>
#include <iterator>
#include <map>
#include <string_view>
#include <utility>

#include "bridge/call.h"
#include "bridge/host.h"
#include "core/account.h"
#include "core/app_keys.h"
#include "core/goods/rewards.h"
#include "core/progress/progress.h"
#include "core/ui/text.h"
#include "core/ui/widgets.h"
#include "engine/clock.h"
#include "engine/format.h"
#include "engine/store.h"
#include "save/answers.h"
#include "save/cloud.h"
#include "save/keys.h"

// Reading cloud documents back. Of each value the larger one stays, so that neither side can cost the player anything.
namespace DataSave {
namespace {

// Gifts are collected once, whatever phones have seen them. And the language goes with the account.
bool cloudDecides(const std::string& key) {
  return key == key::RedeemCoin.key || key == key::RedeemDiamond.key || key == key::HLanguageID.key;
}

// The cloud's copy still holds what it hasn't heard of.
int lessUnheard(const std::string& key, int value) {
  const auto found = std::ranges::find(key::unheard, key, [](const auto& each) { return each.balance.key; });
  return found == std::end(key::unheard) ? value : std::max(value - std::max<int>(found->spent, 0), 0);
}

// A damaged value would win for ever.
bool plausible(const std::string& key, int value) {
  constexpr std::pair<std::string_view, int> limits[] = {
      {"HsetTruckStatus_", 1}, {"HsetReachLevel_", 100}, {"TruckSubLevels_", 100}, {"TruckLevelKeyAnim_", KeyCollected},
      {"ItemLevel_", 100},     {"HCandyStorage", 1000},  {"HLanguageID", 31},      {"BoosterCount_", 100000}};
  const auto found = std::ranges::find_if(limits, [&](const auto& limit) { return key.starts_with(limit.first); });
  return value <= (found == std::end(limits) ? 1000000000 : found->second);
}

// What this player's phones write there. Others send him lives in a document of his, and whatever they like.
Texts keysOf(const std::string& document) {
  if (document == getGlobalDocName()) return GlobalDataEntry();
  if (document == "InAppData") return InAppDataEntry(false);
  if (document == "User_Share_Info") return ShareInfoEntry();
  for (const int truck : TruckSequence) {
    if (document == getTruckDocName(truck)) return Truck_DataEntry(truck);
    if (document == getTruckScoreDocName(truck)) return getTruckScoresKey(truck);
  }
  return {};
}

void merge(const std::string& document, const Texts& keys, const Numbers& values) {
  std::map<std::string, int> theirs;
  for (size_t i = 0; i < keys.size() && i < values.size(); ++i) theirs[keys[i]] = values[i];
  for (const std::string& key : keysOf(document)) {
    const auto found = theirs.find(key);
    if (found == theirs.end()) continue;
    const int value = found->second;
    if (!plausible(key, value) || (key == key::HLanguageID.key && key::IsLanguageChosen)) continue;
    const int now = lessUnheard(key, value);
    const bool more = now > store::getInt(key);
    if (more || cloudDecides(key)) store::set(key, now);
    cloud.bringsWins |= more && (key.starts_with("TruckSubLevels_") || key.starts_with("TruckLevelKeyAnim_"));
  }
  const auto differs = [&](const Texts& ours) {
    return std::ranges::any_of(ours, [&](const std::string& key) { return store::getInt(key) != theirs[key]; });
  };
  const bool isNew = keys.empty();  // and is asked for again until it is there
  for (const int truck : TruckSequence)
    if (document == getTruckDocName(truck) && isTruckLoadedOnce(truck) && (isNew || differs(Truck_DataEntry(truck))))
      saveDue.IsUpdateTDataBase.insert(truck);
  if (document == "InAppData") saveDue.IsUpdateInAppDataBase |= differs(InAppDataEntry(false));
  if (document != getGlobalDocName()) return;
  saveDue.IsUpdateGDataBase |= differs(GlobalDataEntry()) || std::ranges::any_of(key::unheard, &key::Unheard::spent);
  LanguageID = GetMultilanguage();
  if (key::HUDFBLoginReward == 1 || key::CheckLoginOnce) return;
  key::GiveLoginReward = true;
  key::CheckLoginOnce = true;
}

// What the poster beside "Connect" promises, once for each account. Another phone may have brought it: the cloud, which
// has just been read, tells.
void rewardConnection() {
  constexpr int coins = 100, minutes = 30;
  if (!demoClass::ISFBLogin() || key::HUDFBLoginReward == 1) return;
  key::HUDFBLoginReward = 1;
  give({{goods::Coins, coins}, {goods::InfiniteLives, minutes}});
  store::commit(store::ToDisk);  // before the cloud hears of it
  demoClass::showCMNToast(format("%d %s, %s %s", coins, MultiLanguage("Coins").c_str(),
                                 amountText(goods::InfiniteLives, minutes).c_str(), MultiLanguage("Life").c_str()));
}

// What the next save may write over.
Texts savedDocuments() {
  Texts documents;
  for (const std::string& document : {getGlobalDocName(), std::string("InAppData")})
    if (std::ranges::any_of(storedNumbers(keysOf(document)), std::identity{})) documents.push_back(document);
  for (const int truck : TruckSequence)
    if (isTruckLoadedOnce(truck)) documents.push_back(getTruckDocName(truck));
  return documents;
}

void ask() {
  ++cloud.reads;
  cloud.askedAt = sysclock::seconds();
  cloud.askedFor = account.UserID;
  cloud.known = false;
  host::tell("readDataFromAllDocument", account.UserID);
}

}  // namespace

void networkConnected() {
  if (key::HUDFBLoginReward != 1) readAgain();
}

void readAgain(bool byPlayer) {
  if (!isAnyLogin() || account.UserID.empty()) return;
  const bool isOnlyOne = cloud.reads == 1 && cloud.askedFor == account.UserID;
  if (std::abs(sysclock::seconds() - cloud.askedAt) > Patience || (byPlayer && isOnlyOne)) cloud.reads = 0;
  if (cloud.reads > 0 && cloud.askedFor == account.UserID) return;
  cloud.answers = 0;
  cloud.documents.clear();
  saveDue = {};  // the answers tell what is
  ask();
}

void DataGetFromServer(const std::string& user, const std::string& document, const Texts& keys) {
  if (!user.empty() && !document.empty()) host::tell("readDataFromDocument", user, document, keys);
}

// A late answer to a read that was given up is older than what we have written since.
void getDataResult(const std::string& user, const std::string& document, const Texts& keys, const Numbers& values) {
  if (user.empty() || document.empty()) return;
  if (user == account.UserID) {
    if (cloud.reads == 0) return;
    cloud.documents[document] = true;
    return merge(document, keys, values);
  }
  const auto is = [&](const char* part) { return document.find(part) != std::string::npos; };
  if (!is("ScoreDoc") && !is("User_Share_Info")) return;
  for (size_t i = 0; i < keys.size() && i < values.size(); ++i) store::set(user + "_" + keys[i], values[i]);
}

void readDataFailNoDocCallback(const std::string& document) {
  if (cloud.reads > 0) cloud.documents.emplace(document, false);
}

void readDataFailCallback() {
  if (cloud.reads == 0) return;
  --cloud.reads;
  cloud.failed = std::min(cloud.failed + 1, EnoughAnswers);  // some hosts never end them
}

// This may be the late end of a question that had failed, which has brought nothing.
void readDataAllDoneCalback() {
  if (cloud.reads == 0) cloud.failed = std::max(cloud.failed - 1, 0);
  if (cloud.reads == 0 || --cloud.reads > 0) return;
  if (cloud.askedFor != account.UserID || !isAnyLogin()) return;  // he has left meanwhile
  bool isWhole = true;
  for (const std::string& document : savedDocuments()) isWhole &= cloud.documents[document];  // false: noted
  if (!isWhole && ++cloud.answers < EnoughAnswers + cloud.failed) return ask();
  for (const auto& [document, isThere] : cloud.documents)
    if (!isThere) merge(document, {}, {});
  cloud.known = true;
  cloud.failed = 0;
  setDataAfterSignIN();
  rewardConnection();
  saveAll();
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
