/*
 * Adds to saved counters per truck and looks up two fixed totals per truck. Both go by index: the
 * statistic picks the counter, the truck number less one picks the totals. Numbers out of range
 * change nothing or give zeros.
 */
#include "core/progress/statistics.h"

#include "core/settings.h"

namespace {

// The order must match the enum in namespace statistic, whose values are the indices here:
// GemSpend is 9 and so reaches "Truck%d_GemSpend".
constexpr Settings<int, int> counters[] = {
    {"Truck%d_GivenTarget"}, {"Truck%d_TotalUpgrade"}, {"Truck%d_TotalCoin"},        {"Truck%d_TotalGems"},
    {"Truck%d_EarnCoin"},    {"Truck%d_EarnGems"},     {"Truck%d_UpgradeCoinSpend"}, {"Truck%d_UpgradeGemSpend"},
    {"Truck%d_DoubleCoin"},  {"Truck%d_GemSpend"},     {"Truck%d_SC_GemSpend"},      {"Truck%d_LV_PlayedTarget"},
};

struct Totals {
  int upgrades, earnable;
};
constexpr Totals totals[] = {  // trucks 1 to 39
    {4800, 4409},    {23249, 16602},  {53366, 42177},  {61553, 33853},  {66365, 36646},  {85955, 47031},
    {84960, 44091},  {80657, 39312},  {85059, 39482},  {77757, 39905},  {84764, 38345},  {83363, 39227},
    {100460, 51870}, {92257, 38147},  {108732, 59067}, {121713, 54620}, {90460, 41388},  {76471, 46155},
    {93666, 41566},  {91500, 43444},  {85600, 42979},  {129697, 51268}, {138799, 64054}, {124100, 46036},
    {99700, 45785},  {90998, 47192},  {100698, 46241}, {100699, 41295}, {91601, 43387},  {116000, 40313},
    {101099, 35416}, {108200, 35824}, {99700, 35778},  {111700, 43154}, {105098, 43078}, {102400, 44076},
    {255000, 52283}, {64100, 31506},  {114950, 87230}};

// Truck 2 gets the second entry, 23249 and 16602; truck 40 is past the end and gets zeros.
Totals totalsOf(int truck) { return truck >= 1 && truck <= int(std::size(totals)) ? totals[truck - 1] : Totals{}; }

}  // namespace

void setTestingDATA(int truck, int statistic, int add) {
  if (statistic >= 0 && statistic < int(std::size(counters))) counters[statistic](truck) += add;
}
int getTruckUpgradeValue(int truck) { return totalsOf(truck).upgrades; }
int getTruckEranbleCoin(int truck) { return totalsOf(truck).earnable; }
