#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "core/progress/level_table.h"

// The level tables: one class for all trucks, each of them a block of constants in the truck's folder.

enum ShiftGoal : short { Coins = GoalCoins, Likes = GoalLikes, Dishes = GoalDishes };

enum ShiftFlags : short {
  NoDustbin = RuleNoDustbin,  // at most one of the three rules
  NoLostCustomer = RuleNoLostCustomer,
  NoBurntFood = RuleNoBurntFood,
  RuleMask = 7,
  Timed = 8,       // the limit is in seconds, not customers
  PaysAnyway = 16  // sets the pay for an order although coins are the target
};

// A row tells a whole shift. In `orders` a word is a customer and a letter a dish: a is 501.
struct ShiftRow {
  ShiftGoal goal;
  int amount, limit;
  float wait, next, first;  // seconds: patience, between two customers, before the first one
  std::string_view orders;
  int flags = 0;
};

struct TruckItem {
  const char *name, *picture;
  int unlock;                                                              // the truck's own level
  std::vector<int> prices, coins = {}, cook = {}, burn = {}, places = {};  // by upgrade level
  const char* label = "";                                                  // what the records of truck 1 are called
  std::vector<const char*> smaller = {};                                   // how it looks at its first levels
};

struct TruckDish {
  const char *name, *picture;
  int unlock;
  std::vector<int> madeOf;
  int plate = 0;  // the item it is served on; told by trucks 1 to 10
};

struct TruckData {
  struct Nudge {
    int place;
    float x, y;
  };
  struct Group {
    int group;
    const char* name;
  };
  struct Balance {  // trucks 37 to 41 scale what their rows say
    double coins = 1, likes = 1, time = 1;
    int pay = 10;               // for an order, where coins aren't the target
    float combo = 0, tips = 0;  // 0: an earlier truck
  };

  int truck;
  const char *name, *dish = "";  // what the chef's welcome calls it, if not by its name
  float pack;                    // MB of pictures
  Gift cardPrize;
  const char* unknownName;       // of an item
  std::vector<TruckItem> items;  // the last may have no price: nobody can own it
  std::vector<TruckDish> dishes;
  // A digit a level: the shift with the key, from 0; the hard shift, from 1; 1 where there is an extra shift.
  std::string_view key, hard, extra;
  std::vector<int> stations;       // levels with a key gate
  std::vector<Vec2> places;        // of the items on the upgrade screen
  float lift = 20;                 // how much higher their pictures stand
  std::vector<Nudge> nudges = {};  // ...but for these
  Balance scale = {};
  std::vector<std::vector<int>> milestones = {};  // levels by which an item's upgrades are due
  std::vector<Group> groups = {};                 // of the dishes
  std::vector<ShiftRow> shifts;                   // three a level
};

class TruckTable : public RZ1Base_Cfg {
 public:
  explicit TruckTable(const TruckData& truck);

  void CMNCfgOnLevelScreenT() override;
  Item getItemDetails(int id) override;
  void generateOrders(int level, int number) override;
  void setLevelTarget(int level, int number) override;
  int getKeyIndex(int level) override;
  std::string getItemName(int id) override;
  std::vector<int> getKeyStations() override;
  std::vector<int> getUpgradeSeq() override;
  std::string getImageNameT(int id, int kind) override;
  std::vector<int> getIngredients(int recipe, bool withPlate) override;
  std::vector<Vec2> getUpgradePOST(int raised) override;
  int ExtraShiftIndex(int level) override;
  int getHardLevelIndex(int level) override;
  int getRecipeGroup(int recipe) override;
  std::string getRecipeNameT(int recipe) override;
  TruckFacts facts() override;

 private:
  bool isLate() const { return data.scale.combo > 0; }  // trucks 37 to 41
  int recipeEnd() const { return 500 + int(data.dishes.size()); }
  const TruckDish* dish(int id) const;
  const ShiftRow* shift(int level, int number) const;
  int coinTarget(const ShiftRow& row, int level) const;
  struct Earnings {
    int pay = 0, combos = 0;
  };
  Earnings earnings(const ShiftRow& row, int customers) const;  // in a fully upgraded kitchen
  void startProgress() const;
  void storeUnlockLevels() const;
  void grantWhatIsReached() const;

  const TruckData& data;
  const int itemEnd;
  const int levelOffset;  // levels of all trucks before this one
};
