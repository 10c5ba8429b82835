/*
 * Gives the ten prizes of a wheel as a list in which the index is the number of the segment. The
 * spin draws an index and the wheel turns to the segment of that number, so each list needs
 * exactly as many entries as segments says, with the jackpot at 0.
 */
#include "hub/wheel/prizes.h"

#include "core/goods/playtime.h"

using namespace goods;

Gifts prizesOf(Prizes wheel) {
  // Only the free wheel uses this; the premium one has fixed 20 minutes.
  const int minutes = getEventRDINFTimeABMidValue();
  switch (wheel) {
    case Prizes::Free:
      return {{Coins, 10000},
              {Diamonds, 5},
              {Coins, 200},
              {Diamonds, 3},
              {Coins, 100},
              {InfiniteNoBurn, minutes},
              {InfiniteInstaCook, minutes},
              {InfiniteAutoServe, minutes},
              {InstaServe, 1},
              {MagicServe, 1}};
    case Prizes::Premium:
      return {{Coins, 10000},       {Diamonds, 150},         {InstaServe, 5},         {InstaServe, 5}, {Diamonds, 100},
              {InfiniteNoBurn, 20}, {InfiniteInstaCook, 20}, {InfiniteAutoServe, 20}, {MagicServe, 5}, {InstaServe, 5}};
    case Prizes::Diamonds:
      return {{Diamonds, 1000}, {Diamonds, 50},  {Diamonds, 100}, {Diamonds, 150}, {Diamonds, 200},
              {Diamonds, 225},  {Diamonds, 250}, {Diamonds, 300}, {Diamonds, 325}, {Diamonds, 350}};
    case Prizes::Boosters:
      return {{DoubleCoin, 10}, {ExtraChance, 4},   {ExtraTime, 4},   {ExtraCustomer, 4}, {ExtraChance, 6},
              {ExtraTime, 6},   {ExtraCustomer, 6}, {ExtraChance, 8}, {ExtraTime, 8},     {ExtraCustomer, 8}};
  }
  return {};
}
