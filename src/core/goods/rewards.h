#pragma once

#include <string>
#include <vector>

class Node;

// Goods by gift-type code, each with an amount:
//   1 to 10, 5000 to 5009   boosters, a count (7 is 5009, and 8 to 10 are 5006 to 5008)
//   11, 2628, 5010          infinite lives, minutes
//   12, 2627                diamonds
//   13, 2626                coins
//   14 to 17                ingredients of the signature dish
//   18 to 21                delivery cards
//   22 to 25                infinite boosters 5003, 5004, 5005, 5009, minutes
namespace goods {
enum { InfiniteLives = 11, Diamonds = 12, Coins = 13, InfiniteNoBurn = 23 };
}
struct Gift {
  int code, amount;
};
using Gifts = std::vector<Gift>;

// The one way to give: credits at once. With a source the icon flies from there to the counters.
void give(int code, int amount);
void give(int code, int amount, Node* source, Node* target);
void give(const Gifts& gifts);

bool lasts(int code);  // its amount is minutes
std::string DBGetGiftImage(int code);
