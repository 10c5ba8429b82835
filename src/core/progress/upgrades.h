#pragma once

#include <vector>

#include "core/progress/level.h"
#include "core/progress/level_table.h"

class Node;

// Upgrades of the running truck's kitchen: what the next level of an item brings, what it costs, and buying it.

std::vector<Item> kitchenItems(int truck = current.RunningTruck);  // in the order in which they are offered
bool isReached(const Item& item);                                  // the player has come to its level
bool isFullyUpgraded(const Item& item);
bool isOutdated(const Item& item);    // another phone has upgraded it, or this one
bool helpsInLevel(const Item& item);  // towards the target of the level that is offered
int suggestedUpgrade();               // the item to upgrade next; -1: none is left

struct Benefit {
  const char *title, *picture;
  float scale;              // of the picture
  std::vector<int> values;  // by the item's level, from 1
};
std::vector<Benefit> benefitsOf(const Item& item);

struct UpgradePrice {
  int coins = 0;
  int diamonds = 0;  // for the coins that the player lacks; 0: none
  bool payable() const;
};
UpgradePrice upgradePrice(const Item& item);
int diamondsForCoins(int missing);  // 20 coins each, at least 1

// What is paid flies to these icons.
struct PriceIcons {
  Node *coins = nullptr, *diamonds = nullptr;
};
// The price in coins, at `alone`. Where they don't reach it stands at `at`, and below it all of them and diamonds.
// `gap`: to the next column and row.
PriceIcons showPrice(Node* panel, const Item& item, Vec2 alone, Vec2 at, Vec2 gap, int fontSize);

// At today's price, which must be payable. Gives the coins that it took.
int buyUpgrade(const Item& item, Node* screen, const PriceIcons& icons);
