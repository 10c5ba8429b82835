/*
 * Keeps for each truck the functions that build its table, kitchen and map. A table is built when
 * first asked for and then kept, so its pointer holds until set() brings a new one; scenes are
 * built anew on each call, after the truck's pictures are loaded.
 */
#include "core/progress/trucks.h"

#include <array>

#include "core/progress/progress.h"
#include "core/progress/truck.h"
#include "engine/node.h"

namespace {

struct Entry {
  Truck parts;
  std::unique_ptr<RZ1Base_Cfg> table;
};
std::array<Entry, TruckCount> list;

Entry* entry(int truck) { return truck >= 1 && truck <= TruckCount ? &list[truck - 1] : nullptr; }

}  // namespace

namespace trucks {

void set(int truck, Truck parts) {
  Entry* e = entry(truck);
  if (!e) return;
  if (parts.table) {
    e->parts.table = std::move(parts.table);
    // BaseConfig may point at the table that is about to be destroyed, so it is cleared first. The
    // next table() call builds the new one, but setConfigObj has to make it current again.
    if (e->table && BaseConfig == e->table.get()) BaseConfig = nullptr;
    e->table.reset();
  }
  if (parts.kitchen) e->parts.kitchen = std::move(parts.kitchen);
  if (parts.map) e->parts.map = std::move(parts.map);
}

RZ1Base_Cfg* table(int truck) {
  Entry* e = entry(truck);
  if (!e) return nullptr;
  if (!e->table && e->parts.table) e->table = e->parts.table();
  return e->table.get();
}

TruckFacts facts(int truck) {
  RZ1Base_Cfg* found = table(truck);
  return found ? found->facts() : TruckFacts{};
}

std::unique_ptr<Scene> kitchen(int truck) {
  const Entry* e = entry(truck);
  if (e) Common::loadTruckResource(truck);  // what is built has the size of its pictures
  return e && e->parts.kitchen ? e->parts.kitchen() : nullptr;
}

std::unique_ptr<Scene> map(int truck) {
  const Entry* e = entry(truck);
  if (e) Common::loadTruckResource(truck);
  return e && e->parts.map ? e->parts.map() : nullptr;
}

}  // namespace trucks
