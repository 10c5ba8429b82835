/*
 * Builds the list of settings keys for each cloud document and reads the stored numbers for such a
 * list. The lists are made anew at each call, from the boosters, trucks, levels and products of
 * the game. storedNumbers keeps their length and order, so a key and its value share an index.
 * Merging a document that was read back goes by the same lists, so a key missing here is neither
 * sent from them nor taken back.
 */
#include <algorithm>

#include "bridge/state.h"
#include "core/app_keys.h"
#include "core/goods/boosters.h"
#include "core/progress/progress.h"
#include "core/progress/trucks.h"
#include "engine/format.h"
#include "engine/store.h"
#include "engine/this_run.h"
#include "save/cloud.h"
#include "save/keys.h"

Cloud cloud;
const OfThisRun cloudRun{cloud};

// What each cloud document holds: settings keys in a fixed order, and their present values.
namespace DataSave {
std::string getGlobalDocName() { return "GlobalData"; }
std::string getTruckDocName(int truck) { return format("TruckDoc_%d", truck); }
std::string getTruckScoreDocName(int truck) { return format("Truck_%d_ScoreDoc", truck); }
int getTotalNumberOfTrucks() { return TruckCount; }

Texts GlobalDataEntry() {
  Texts keys{key::HGameCoin.key, key::HGameDiamond.key, key::HLanguageID.key, key::HUDFBLoginReward.key};
  for (const Booster& each : allBoosters()) keys.push_back(key::BoosterCount(each.id).key);
  for (int truck : TruckSequence) keys.push_back(key::HsetTruckStatus(truck).key);
  for (const char* key :
       {"HCandyStorage", "RedeemCoin", "RedeemDiamond", "UGameReachTruck", "UGameReachLevel", "UGameInstallVersion",
        "UGamePlayingVersion", "UGameWatchAd", "UGameUsedCoin", "UGameUsedDiamond"})
    keys.push_back(key);
  return keys;
}

Texts Truck_DataEntry(int truck) {
  Texts keys{key::TruckInitOnce(truck).key, key::HsetReachLevel(truck).key};
  // For a number outside 1 to TruckCount the facts of truck 1 stand in, while the keys still carry
  // the number that was given.
  const TruckFacts facts = trucks::facts(truck >= 1 && truck <= TruckCount ? truck : 1);
  // Dishes and items share one family of keys: three dishes take 501, 502 and 503, while items
  // count from 0.
  for (int dish = 0; dish < facts.dishes; ++dish) keys.push_back(key::ItemLevel(truck, 501 + dish).key);
  for (int item = 0; item < facts.items; ++item) keys.push_back(key::ItemLevel(truck, item).key);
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
  // 60 numbers less the ten that were never sold leave 50 keys.
  for (int product = 1; product <= 60; ++product) {
    if (std::ranges::count(neverSold, product)) continue;
    const std::string flag = productFlag(product);
    // The short form is what follows the last dot: "a.b.c" gives "c". Without a dot rfind returns
    // npos, and npos + 1 wraps to 0, so the whole flag stays.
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

// Decides whether a truck's document counts as ours to save; a status of 0 keeps it out.
bool isTruckLoadedOnce(int truck) { return getTruckStatus(truck) > 0; }

}  // namespace DataSave
