#include <algorithm>

#include "bridge/state.h"
#include "core/progress/progress.h"
#include "engine/format.h"
#include "engine/store.h"
#include "engine/this_run.h"
#include "save/cloud.h"
#include "save/keys.h"

Cloud cloud;
const OfThisRun cloudRun{cloud};

// What each cloud document holds: settings keys in a fixed order, and their present values.
namespace DataSave {
namespace {

struct Things {
  int items, recipeEnd;  // kitchen items are numbered from 0, recipes from 501
};
constexpr Things thingsOfTruck[] = {{9, 507},  {15, 508}, {14, 510}, {12, 510}, {10, 509}, {15, 511}, {14, 511},
                                    {15, 511}, {14, 509}, {15, 512}, {13, 512}, {13, 512}, {16, 511}, {15, 510},
                                    {17, 517}, {18, 514}, {16, 519}, {16, 519}, {15, 515}, {14, 509}, {13, 518},
                                    {18, 510}, {17, 522}, {14, 511}, {15, 511}, {16, 511}, {17, 517}, {17, 514},
                                    {17, 515}, {17, 517}, {17, 524}, {16, 511}, {15, 511}, {19, 517}, {16, 514},
                                    {18, 526}, {18, 514}, {16, 514}, {17, 517}, {17, 512}, {15, 515}};
static_assert(std::size(thingsOfTruck) == TruckCount, "a row for each of truckLevels");

const Things& things(int truck) { return thingsOfTruck[truck >= 1 && truck <= TruckCount ? truck - 1 : 0]; }

}  // namespace

std::string getGlobalDocName() { return "GlobalData"; }
std::string getTruckDocName(int truck) { return format("TruckDoc_%d", truck); }
std::string getTruckScoreDocName(int truck) { return format("Truck_%d_ScoreDoc", truck); }
int getTotalNumberOfTrucks() { return TruckCount; }

Texts getAllDocumentName() {
  Texts names{getGlobalDocName(), "InAppData"};
  for (int truck : TruckSequence) names.push_back(getTruckDocName(truck));
  return names;
}

Texts GlobalDataEntry() {
  Texts keys{key::HGameCoin.key, key::HGameDiamond.key, key::HLanguageID.key, key::HUDFBLoginReward.key};
  for (int booster = 5000; booster < 5010; ++booster) keys.push_back(key::BoosterCount(booster).key);
  for (int truck : TruckSequence) keys.push_back(key::HsetTruckStatus(truck).key);
  for (const char* key :
       {"HCandyStorage", "RedeemCoin", "RedeemDiamond", "UGameReachTruck", "UGameReachLevel", "UGameInstallVersion",
        "UGamePlayingVersion", "UGameWatchAd", "UGameUsedCoin", "UGameUsedDiamond"})
    keys.push_back(key);
  return keys;
}

Texts Truck_DataEntry(int truck) {
  Texts keys{key::TruckInitOnce(truck).key, key::HsetReachLevel(truck).key};
  const auto [items, recipeEnd] = things(truck);
  for (int recipe = 501; recipe < recipeEnd; ++recipe) keys.push_back(key::ItemLevel(truck, recipe).key);
  for (int item = 0; item < items; ++item) keys.push_back(key::ItemLevel(truck, item).key);
  for (int level = 1; level <= getTruckLevels(truck); ++level) {
    keys.push_back(key::TruckSubLevels(truck, level).key);
    keys.push_back(key::TruckLevelKeyAnim(truck, level).key);
  }
  return keys;
}

Texts getTruckScoresKey(int truck) {
  Texts keys;
  for (int level = 1; level <= getTruckLevels(truck); ++level)
    keys.push_back(format("HUDTruckScore_%d_%d", truck, level));
  return keys;
}

Texts ShareInfoEntry() { return {"HUDTopLevel", "HUDReachTruck", "HUDReachTruckLevel"}; }

Texts InAppDataEntry(bool longForms) {
  constexpr int neverSold[] = {15, 16, 19, 20, 21, 22, 23, 36, 51, 52};
  Texts keys;
  for (int product = 1; product <= 60; ++product) {
    if (std::ranges::count(neverSold, product)) continue;
    const std::string flag = productFlag(product);
    keys.push_back(longForms ? flag : flag.substr(flag.rfind('.') + 1));
  }
  return keys;
}

Numbers storedNumbers(const Texts& keys) {
  Numbers values;
  for (const std::string& key : keys) values.push_back(store::getInt(key));
  return values;
}

Numbers GlobalDataValue() { return storedNumbers(GlobalDataEntry()); }
Numbers Truck_KeyValue(int truck) { return storedNumbers(Truck_DataEntry(truck)); }
Numbers getTruckScoresValue(int truck) { return storedNumbers(getTruckScoresKey(truck)); }

bool isTruckLoadedOnce(int truck) { return getTruckStatus(truck) > 0; }
bool isTruckScoreLoadedOnce(int truck) { return store::getBool(getTruckScoreDocName(truck)); }

}  // namespace DataSave
