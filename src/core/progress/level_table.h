#pragma once

#include <array>
#include <string>
#include <vector>

#include "core/goods/rewards.h"
#include "engine/geometry.h"

// What a truck's level table tells everybody else: items, dishes, orders and goals. Each truck has one table
// (trucks/table.h), which answers at any time; the current one is BaseConfig.

// A machine, plate, ingredient or topping. The lists run over the upgrade levels, from level 1.
struct Item {
  int id = 0;
  std::string name;
  int unlockLevel = 0;  // counted over all trucks
  int level = 0;        // below 1: the player doesn't have it
  std::vector<int> upgradePrice, coinValue, cookTime, burnTime, capacity;
};

enum GoalCode {
  GoalCoins = 1,
  GoalLikes = 5,
  GoalDishes = 6,
  LimitCustomers = 0,
  LimitTime = 7,
  RuleNoDustbin = 2,
  RuleNoLostCustomer = 3,
  RuleNoBurntFood = 4
};

// What the table has set for the level that is played or offered.
struct LevelPlan {
  std::array<std::vector<int>, 50> CustOrder;      // the dishes of each customer; the first empty list ends the queue
  std::vector<int> LevelGoalType, LevelGoalValue;  // target, limit and, where there is one, rule: see GoalCode
  float CustWaitTime = 24;                         // seconds of patience
  float NextCustTime = 4.5f;                       // between two customers
  float FCustSpawn = 3;                            // before the first
  int Multiplier = 0;                              // coins a served order pays unless the target is coins
  float ComboMultiper = 1, TipsMultiper = 1;

  int ItemStart = -1, ItemEnd = -1, RecipeStart = -1, RecipeEnd = -1;  // ids of the current truck

  int target() const { return goal(0); }  // codes of the three; -1: none
  int limit() const { return goal(1); }
  int rule() const { return goal(2); }

  bool IsAutoRunRunning = false;  // orders are being made up: tables leave the number of customers alone

 private:
  int goal(size_t entry) const { return entry < LevelGoalType.size() ? LevelGoalType[entry] : -1; }
};
extern LevelPlan plan;

struct TruckFacts {
  std::string name = "Truck";
  std::string dish{};         // "Let's make ..."
  float pack = 0;             // MB of pictures to download
  Gift cardPrize{};           // for the nine cards of its set
  int items = 0, dishes = 0;  // that a player can have: ids from 0, and from 501
};

class RZ1Base_Cfg {
 public:
  virtual ~RZ1Base_Cfg() = default;

  // Before the truck is played or its map shows: starts its stored progress and grants what the player has reached.
  virtual void CMNCfgOnLevelScreenT() {}
  virtual Item getItemDetails(int) { return {}; }  // with its present level
  virtual void generateOrders(int /*level*/, int /*shift*/) {}
  virtual void setLevelTarget(int /*level*/, int /*shift*/) {}
  virtual int getKeyIndex(int /*level*/) { return 0; }
  virtual std::string getItemName(int) { return {}; }  // of items and dishes
  virtual std::vector<int> getKeyStations() { return {10, 20, 30, 40}; }
  virtual std::vector<int> getUpgradeSeq() { return {}; }
  virtual std::string getImageNameT(int, int /*kind*/) { return {}; }
  virtual std::vector<int> getIngredients(int /*recipe*/, bool /*withPlate*/) { return {}; }
  virtual std::vector<Vec2> getUpgradePOST(int /*raised*/) { return {}; }
  virtual int ExtraShiftIndex(int /*level*/) { return 0; }
  virtual int getHardLevelIndex(int /*level*/) { return 0; }

  virtual TruckFacts facts() { return {}; }

  // Trucks 37 to 41 sort their dishes into groups.
  virtual int getRecipeGroup(int) { return 0; }
  virtual std::string getRecipeNameT(int) { return {}; }
};
