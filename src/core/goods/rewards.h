#pragma once

#include <string>
#include <vector>

class Node;

// Goods by their gift code, each with an amount.
namespace goods {
enum Code : int {  // any number may come from a saved game
  // boosters, a count. Their ids, 5000 to 5009 (core/goods/boosters.h), serve as well
  ExtraCustomer = 1,
  ExtraTime,
  ExtraChance,
  InstaCook,
  NoBurn,
  DoubleCoin,
  AutoServe,
  InstaServe,
  MagicServe,
  Candy,

  InfiniteLives,      // minutes. Also 2628 and 5010
  Diamonds,           // also 2627
  Coins,              // also 2626
  Ingredient,         // of the signature dish: the first of four
  DeliveryCard = 18,  // the first of four

  // minutes
  InfiniteInstaCook = 22,
  InfiniteNoBurn,
  InfiniteDoubleCoin,
  InfiniteAutoServe,
};
}  // namespace goods
struct Gift {
  goods::Code code;  // so that nobody's own "Coins" is taken for it
  int amount;
};
using Gifts = std::vector<Gift>;

// What the player will get: instead of candies for which their store has no room he gets another booster. To be shown
// before it is given; `times` when a video may double it.
Gift asGiven(Gift gift, int times = 1);
Gifts asGiven(Gifts gifts, int times = 1);

// The one way to give: credits at once. With a source the icon flies from there to the counters.
void give(int code, int amount);
void give(int code, int amount, Node* source, Node* target);
void give(const Gifts& gifts);

enum class Good { Nothing, Booster, InfiniteBooster, Lives, Diamonds, Coins, Ingredient, Card };
Good goodOf(int code);
bool lasts(int code);  // its amount is minutes
std::string DBGetGiftImage(int code);
