/*
 * Describes the truck's stretch of the map as plain data: where the road, signs and button lie,
 * and which pictures, lights and moving ships decorate it. The data is built on the first call and
 * the same object is handed out after that.
 */
#include "trucks/map/data.h"
#include "trucks/map/motions.h"
#include "trucks/truck27/taco.h"

// The road is a path and not a list sorted by x: it runs right to 2331, doubles back to 1891 and
// then goes on to 3436. Sorting the points would destroy the loop. The named fields must stay in
// the order in which MapData declares them, as C++ demands of such initializers.
const MapData& truck27::map() {
  static const MapData map{
      .truck = 27,
      .pages = 3,
      .focus = 568,
      .gate = gates::d,
      .number = numbers::small,
      .previousSign = {{397, 469}},
      .upgradeButton = {{705, 440}, 1, 1, 0},
      .nextSign = {{3265, 265}, 52},
      .road = {{391, 334},  {491, 272},  {599, 199},  {728, 148},  {854, 144},  {1000, 170}, {1136, 167}, {1276, 204},
               {1401, 250}, {1533, 305}, {1654, 355}, {1791, 399}, {1928, 448}, {2054, 507}, {2197, 498}, {2331, 452},
               {2290, 355}, {2179, 305}, {2044, 291}, {1891, 250}, {1973, 159}, {2114, 152}, {2266, 147}, {2436, 172},
               {2583, 222}, {2707, 308}, {2807, 389}, {2901, 464}, {3044, 493}, {3191, 479}, {3436, 328}},
      .pictures =
          {
              {"Lv19ChristmasTree1.png", {873, 346}, 1, 0.6f},
              {"Lv27Food.png", {1334, 402}},
          },
      .lights =
          {
              {"Lv27Light1_", {339, 59}, 51, 1, 5, 0.2f, 0.4f},
              {"Lv27Light2_", {515, 502}, 1, 1, 3, 0.2f, 0.4f},
              {"Lv27Light3_", {802, 537}, 1, 1, 8, 0.2f, 0.4f},
              {"Lv19ChristmasTree", {873, 411}, 1, 2, 3, 0.2f, 0.4f, 0.8f},
              {"Lv27NameBoard", {1321, 549}, 1, 1, 2, 0.2f, 0.4f},
              {"Lv27Name", {1332, 555}, 1, 1, 2, 0.2f, 0.4f},
              {"Lv27Light2_", {1243, 367}, 1, 1, 3, 0.2f, 0.4f},
              {"Lv27Light2_", {1414, 443}, 1, 1, 3, 0.2f, 0.4f},
              {"Lv27Light4_", {2581, 464}, 1, 1, 2, 0.2f, 0.4f},
          },
      .moving =
          {
              {"Lv27Ship_1.png", {3330, 382}, 1, sway(-1, 2), {0, 0}, true},
              {"Lv27Ship_2.png",
               {0, 0},
               1,
               together(sway(-1, 2), forever(sineInOut(sequence(moveBy(2, {2, 3}), moveBy(2, {-2, -3}))))),
               {0.6f, 0.3f},
               true,
               "Lv27Ship_1.png"},
          },
  };
  // The second ship's bobbing repeats forever with relative moves, so the two must cancel out: {2,
  // 3} and then {-2, -3} bring it back every 4 seconds, while any remainder would make it drift
  // away. The reference returned here stays valid until the program ends because the map is
  // static.
  return map;
}
