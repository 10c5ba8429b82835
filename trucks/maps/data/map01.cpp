/*
 * Holds the map of truck 1 as constant data, handed out by map1; fields not named, such as lights,
 * keep their defaults.
 */
#include "trucks/maps/data.h"

// Designated initialisers must follow the order in which MapData declares its fields.
const MapData& map1() {
  static const MapData map{
      .truck = 1,
      .pages = 2,
      .focus = 400,
      .margin = 300,
      .gate = gates::a,
      .number = numbers::small,
      .previousSign = {},
      .upgradeButton = {{1455, 340}, 7, 1, 0},
      .nextSign = {{2019, 446}, 10},
      .road = {{727, 290},
               {966, 337},
               {1139, 273},
               {1268, 168},
               {1404, 94},
               {1570, 61},
               {1717, 89},
               {1846, 157},
               {1934, 233},
               {2014, 308},
               {2128, 269}},
      .pictures =
          {
              {"Lv1LevelLine.png", {1366, 224}},
              {"Lv1Tree.png", {1195, -142}, 7},
          },
  };
  return map;
}
