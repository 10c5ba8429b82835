/*
 * Describes the stretch of map that leads through truck 9: its road, signs, scenery and lights. It
 * is plain data, built on the first call and shared from then on. Still pictures, frame-by-frame
 * lights and blinking pieces are kept in separate lists, and pieces that make up one light share a
 * position. The road has thirty-one points, one more than the thirty levels of the truck's table.
 */
#include "engine/chance.h"
#include "trucks/map/data.h"
#include "trucks/map/motions.h"
#include "trucks/truck09/chicken.h"

// Hands out a reference to one object that lasts until the program ends, so callers may keep it
// but can't change it.
const MapData& truck9::map() {
  // The chance::between calls run once, while this object is being built. Each of the three lamps
  // makes its own calls, so their blinking need not coincide. The eight window pieces appear
  // twice, at 2060, 147 and at 2382, 309, with equal timings, so a change to one window belongs in
  // the other too. Their blink numbers share a total: 0.2 + 0.1 + 0.6 and 0.7 + 0.1 + 0.1 both
  // make 0.9. The six pieces at 2642, 136 alternate between two patterns that each add up to 0.4.
  static const MapData map{
      .truck = 9,
      .pages = 3,
      .focus = 280,
      .gate = gates::b,
      .number = numbers::small,
      .previousSign = {{776.61f, 146.19f}, 62, 1, 7},
      .upgradeButton = {{376, 365}, 1, 1, 0},
      .nextSign = {{3327, 345}, 2},
      .road = {{236, 226},  {262, 128},  {392, 127},  {497, 179},  {603, 232},  {708, 288},  {751, 399},  {842, 459},
               {968, 440},  {1036, 355}, {1149, 302}, {1264, 246}, {1382, 192}, {1514, 155}, {1633, 203}, {1741, 259},
               {1845, 314}, {1949, 368}, {2057, 424}, {2162, 478}, {2297, 478}, {2465, 478}, {2604, 478}, {2741, 478},
               {2852, 416}, {2843, 300}, {2889, 190}, {3031, 156}, {3142, 211}, {3153, 317}, {3158, 445}},
      .pictures =
          {
              {"Lv9Tree1.png", {483, -39}, 21},
              {"Lv9HouseUP.png", {2381, 489}, 51},
              {"Lv9Tree1.png", {3060, -6}, 21},
          },
      .lights =
          {
              {"Lv9Light1_", {1202, 61}, 1, 1, 9, 0.2f},
              {"Lv9Light2_", {847, 167}, 1, 1, 5, 0.2f},
              {"Lv9Light4_", {2060, 147}, 52, 1, 5, 0.2f},  // on the windows
              {"Lv9Light4_", {2382, 309}, 52, 1, 5, 0.2f},
              {"Lv9Light5_", {2642, 136}, 51, 1, 7, 0.2f},
          },
      .moving =
          {
              {"Lv9_lightlamp.png", {1129, 451}, 1, blink(0, chance::between(3.0f, 5.0f), chance::between(0.2f, 0.4f))},
              {"Lv9_lightlamp.png", {1496, 293}, 1, blink(0, chance::between(3.0f, 5.0f), chance::between(0.2f, 0.4f))},
              {"Lv9_lightlamp.png", {1765, 414}, 1, blink(0, chance::between(3.0f, 5.0f), chance::between(0.2f, 0.4f))},
              {"Lv9Light3_1.png", {2060, 147}, 51, still()},
              {"Lv9Light3_2.png", {2060, 147}, 51, blink(0.2f, 0.1f, 0.6f)},
              {"Lv9Light3_3.png", {2060, 147}, 51, still()},
              {"Lv9Light3_4.png", {2060, 147}, 51, blink(0.4f, 0.1f, 0.4f)},
              {"Lv9Light3_5.png", {2060, 147}, 51, still()},
              {"Lv9Light3_6.png", {2060, 147}, 51, blink(0.6f, 0.1f, 0.2f)},
              {"Lv9Light3_7.png", {2060, 147}, 51, blink(0.7f, 0.1f, 0.1f)},
              {"Lv9Light3_8.png", {2060, 147}, 51, still()},
              {"Lv9Light3_1.png", {2382, 309}, 51, still()},
              {"Lv9Light3_2.png", {2382, 309}, 51, blink(0.2f, 0.1f, 0.6f)},
              {"Lv9Light3_3.png", {2382, 309}, 51, still()},
              {"Lv9Light3_4.png", {2382, 309}, 51, blink(0.4f, 0.1f, 0.4f)},
              {"Lv9Light3_5.png", {2382, 309}, 51, still()},
              {"Lv9Light3_6.png", {2382, 309}, 51, blink(0.6f, 0.1f, 0.2f)},
              {"Lv9Light3_7.png", {2382, 309}, 51, blink(0.7f, 0.1f, 0.1f)},
              {"Lv9Light3_8.png", {2382, 309}, 51, still()},
              {"Lv9Light6_1.png", {2642, 136}, 51, blink(0.2f, 0.2f, 0)},
              {"Lv9Light6_2.png", {2642, 136}, 51, blink(0, 0.2f, 0.2f)},
              {"Lv9Light6_3.png", {2642, 136}, 51, blink(0.2f, 0.2f, 0)},
              {"Lv9Light6_4.png", {2642, 136}, 51, blink(0, 0.2f, 0.2f)},
              {"Lv9Light6_5.png", {2642, 136}, 51, blink(0.2f, 0.2f, 0)},
              {"Lv9Light6_6.png", {2642, 136}, 51, blink(0, 0.2f, 0.2f)},
          },
  };
  // The road runs left to right apart from one small step back, from 2852 to 2843, where it climbs
  // almost straight. The next sign, at 3327, stands past its last point, 3158.
  return map;
}
