/*
 * Gives the truck's stretch of the map as plain data: the road, the signs, and the pictures,
 * lights and figures along it. Nothing is computed here beyond building one constant object, which
 * map() hands out by reference.
 */
#include "trucks/map/data.h"
#include "trucks/map/motions.h"
#include "trucks/truck10/soup.h"

// The qualified name ties this to the declaration in soup.h: if the two drift apart, the compiler
// rejects it instead of making a second function.
const MapData& truck10::map() {
  // Built once, on the first call. The road's 31 points must stay in travel order and cannot be
  // sorted by x, because the road turns back on itself, as from 1680 to 1617. The two Lv10Light2
  // pictures share one position and swap the 0.5 and 0 in their glimmer arguments, so they work as
  // a pair; move them together. Lv10Light1_2 likewise lies right over the still Lv10Light1_1.
  static const MapData map{
      .truck = 10,
      .pages = 3,
      .focus = 250,
      .gate = gates::d,
      .number = numbers::small,
      .previousSign = {{330, 485}},
      .upgradeButton = {{499, 324}, 1, 1, 0},
      .nextSign = {{2911, 443}, 2},
      .road = {{262, 250},  {361, 175},  {471, 97},   {572, 26},   {699, 22},   {827, 24},   {942, 54},   {1039, 100},
               {1137, 148}, {1200, 228}, {1305, 274}, {1397, 333}, {1459, 418}, {1567, 469}, {1680, 424}, {1617, 332},
               {1637, 219}, {1738, 160}, {1876, 164}, {1984, 229}, {2058, 308}, {2034, 416}, {2156, 439}, {2261, 365},
               {2375, 283}, {2491, 201}, {2624, 139}, {2761, 100}, {2890, 119}, {3009, 139}, {2863, 300}},
      .pictures =
          {
              {"Lv10food.png", {695, 509}, 2},
              {"Lv10Light1_1.png", {1819, 471}},
              {"Lv10TreePot.png", {2209, 576}, 2},
              {"Lv10TreePot.png", {2364, 467}, 2},
          },
      .lights =
          {
              {"Lv10Name", {835, 444}, 1, 1, 2, 0.2f, 0.4f},
              {"Lv10Light3_", {2734, 418}, 1, 1, 4, 0.2f},
              {"Lv10Light4_", {2529, 461}, 1, 1, 5, 0.2f},
              {"Lv10Light5_", {2641, 385}, 1, 1, 8, 0.2f},
              {"Lv10Light6_", {2429, 513}, 1, 1, 7, 0.2f},
              {"Lv10Light7_", {2277, 561}, 1, 1, 7, 0.2f},
              {"Lv10Light8_", {2315, 5}, 1, 1, 2, 0.2f},
              {"Lv10Light9_", {3034, 295}, 1, 1, 2, 0.2f},
          },
      .figures =
          {
              {9, "animation", {1162, 384}},
              {11, "All_In_One", {2288, 445}, 2},
          },
      .moving =
          {
              {"Lv10Light2_1.png", {837, 444}, 1, glimmer(0.5f, 0.05f, 0)},
              {"Lv10Light2_2.png", {837, 444}, 1, glimmer(0, 0.05f, 0.5f)},
              {"Lv10Light1_2.png", {1819, 471}, 1, glimmer(0, 0.05f, 0.5f)},
          },
  };
  // Refers to the static object, not to the function of the same name, which the local hides. The
  // reference stays valid after the call.
  return map;
}
