/*
 * Collects play statistics from the phone's store by building key names and hands them to the host
 * as two parallel lists, names and values. A truck's report leaves once, guarded by two flags of
 * that truck, while the global and per-level figures are written as documents whenever asked.
 * Nothing is kept here: the store holds the figures, and the key builders decide which ones go.
 */
#include <string_view>

#include "bridge/call.h"
#include "core/account.h"
#include "core/app_keys.h"
#include "core/progress/progress.h"
#include "engine/format.h"
#include "engine/store.h"
#include "save/cloud.h"
#include "save/keys.h"

// How the player fared on each truck: one report, when the next truck opens.
namespace DataSave {

void setTestingData(int truck) {
  if (!isAnyLogin() || !key::isTestingDocSave(truck) || !key::isTestingDocSaveCmplt(truck)) return;
  Texts keys, values;
  for (const char* what : {"GivenTarget", "TotalUpgrade", "TotalCoin", "TotalGems", "EarnCoin", "EarnGems",
                           "UpgradeCoinSpend", "UpgradeGemSpend", "DoubleCoin", "GemSpend", "TotalInAppPurchase",
                           "TotalInAppClicked", "SC_GemSpend", "LV_PlayedTarget"}) {
    keys.push_back(format("Truck%d_%s", truck, what));
    // The two "TotalInApp" entries are kept as text and all others as integers, so each must be
    // read by its own type.
    const bool log = std::string_view(what).starts_with("TotalInApp");
    values.push_back(log ? store::getString(keys.back()) : std::to_string(store::getInt(keys.back())));
  }
  // Lowered before sending: a second call for this truck stops at the check above until the flag
  // is raised again.
  key::isTestingDocSaveCmplt(truck) = false;
  UpdateTestingData(account.UserID, keys, values);
}

void UpdateTestingData(const std::string& user, const Texts& keys, const Texts& values) {
  if (!user.empty() && isAnyLogin()) host::tell("addTestingDataToDocument", user, keys, values);
}

void ReadTestingDATA() {
  if (isAnyLogin()) host::tell("getTestingDataFromDocument");
}

Texts TestingGlobalDataEntry() { return {key::HGameCoin.key, key::HGameDiamond.key}; }

void TestingSaveGlobalData() {
  DataSaveOnServer(account.UserID, "TestingDocument", TestingGlobalDataEntry(),
                   storedNumbers(TestingGlobalDataEntry()));
}

Texts TestingTruckDataEntry(int truck) {
  Texts keys{key::HsetReachLevel(truck).key};
  // Four keys for each level after the one for the reached level: a truck with 3 levels gives 1 +
  // 3 * 4 = 13, from "Truck_2_L_1_StartCoin" on for truck 2.
  for (int level = 1; level <= getTruckLevels(truck); ++level)
    for (const char* what : {"StartCoin", "EndCoin", "StartDiamond", "EndDiamond"})
      keys.push_back(format("Truck_%d_L_%d_%s", truck, level, what));
  return keys;
}

void TestingSaveTruckData(int truck) {
  const Texts keys = TestingTruckDataEntry(truck);
  DataSaveOnServer(account.UserID, format("TestingTruckDoc_%d", truck), keys, storedNumbers(keys));
}

}  // namespace DataSave
