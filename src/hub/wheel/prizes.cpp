#include "hub/wheel/prizes.h"

#include "core/goods/playtime.h"

Gifts prizesOf(Prizes wheel) {
  const int minutes = getEventRDINFTimeABMidValue();
  switch (wheel) {
    case Prizes::Free:
      return {{13, 10000},   {12, 5},       {13, 200},     {12, 3},   {13, 100},
              {23, minutes}, {22, minutes}, {25, minutes}, {5006, 1}, {5007, 1}};
    case Prizes::Premium:
      return {{13, 10000}, {12, 150}, {8, 5}, {8, 5}, {12, 100}, {23, 20}, {22, 20}, {25, 20}, {9, 5}, {8, 5}};
    case Prizes::Diamonds:
      return {{12, 1000}, {12, 50},  {12, 100}, {12, 150}, {12, 200},
              {12, 225},  {12, 250}, {12, 300}, {12, 325}, {12, 350}};
    case Prizes::Boosters:
      return {{6, 10}, {3, 4}, {2, 4}, {1, 4}, {3, 6}, {2, 6}, {1, 6}, {3, 8}, {2, 8}, {1, 8}};
  }
  return {};
}
