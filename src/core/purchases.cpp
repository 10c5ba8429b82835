/*
 * Adds a quantity to the counter named after the last point of the first entry that is set, then
 * stops.
 */
#include "core/account.h"
#include "core/settings.h"
#include "core/truck.h"
#include "save/cloud.h"

void Common::updateInAppData(int quantity) {
  for (const std::string& bought : DataSave::InAppDataEntry(true)) {
    if (!store::getBool(bought)) continue;
    Setting<int>{bought.substr(bought.rfind('.') + 1)} += quantity;  // all of it without a point
    saveDue.IsUpdateInAppDataBase = true;
    return;
  }
}
