#pragma once

#include <string>

class Node;

// Rewards by gift-type code, each with an amount:
//   1 to 10, 5000 to 5009   boosters, a count (7 is 5009, and 8 to 10 are 5006 to 5008)
//   11, 2628, 5010          infinite lives, minutes
//   12, 2627                diamonds
//   13, 2626                coins
//   14 to 17                ingredients of the signature dish
//   18 to 21                delivery cards
//   22 to 25                infinite boosters 5003, 5004, 5005, 5009, minutes
void DBAddGifts(int code, int amount, Node* source, Node* target, bool credit = true);  // flies to the counters
void DBAddGiftsWithoutEffect(int code, int amount);
std::string DBGetGiftImage(int code);
