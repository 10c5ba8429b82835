/*
 * Lays out the map of truck 5 as fixed data: the road, the signs and the button, the still
 * pictures, and the pictures that sway, flicker or blink. The big signs are made of several
 * pictures at one and the same point, some steady and some flickering. map() builds all this on
 * its first call and then returns the same object.
 */
#include "engine/chance.h"
#include "trucks/map/data.h"
#include "trucks/map/motions.h"
#include "trucks/truck05/pie.h"

// The road is a path of 31 points and their order counts: x grows from 878 to 4326 except for one
// step back, from 1906 to 1872, so sorting them would bend the road. The layers of a sign repeat
// its position, five times at 552, seven at 1714 and nine at 2674, and have to be moved together.
// The last moving entry has no place of its own but names Lv1ChristmasTreeLight1.png, which is
// listed among the pictures, so a new name there is needed here as well. The random times are
// drawn while the data is built, not on later calls.
const MapData& truck5::map() {
  static const MapData map{
      .truck = 5,
      .pages = 4,
      .focus = 400,
      .gate = gates::a,
      .number = numbers::small,
      .previousSign = {{505, 98}, 10},
      .upgradeButton = {{415, 459}, 7, 1, 0},
      .nextSign = {{4205, 443}, 2},
      .road = {{878, 44},   {1023, 73},  {1148, 125}, {1261, 179}, {1355, 100}, {1457, 26},  {1665, 56},  {1813, 27},
               {1906, 106}, {1872, 237}, {1996, 220}, {2098, 142}, {2233, 126}, {2313, 215}, {2403, 300}, {2524, 352},
               {2644, 406}, {2776, 445}, {2921, 465}, {3074, 453}, {3222, 406}, {3342, 330}, {3455, 252}, {3564, 173},
               {3690, 231}, {3820, 285}, {3947, 339}, {4053, 265}, {4150, 190}, {4256, 125}, {4326, 267}},
      .pictures =
          {
              {"Lv1ChristmasTree.png", {3920, 123}, 51},
              {"Lv1ChristmasTreeLight1.png", {3933, 235}, 52},
          },
      .moving =
          {
              {"Lv5PieShopBoard1.png", {552, 462}, 2, still()},
              {"Lv5PieShopBoard2.png", {552, 462}, 2, still()},
              {"Lv5PieShopBoard3.png", {552, 462}, 2, flicker(chance::between(0.2f, 0.4f))},
              {"Lv5PieShopBoard4.png", {552, 462}, 2, still()},
              {"Lv5PieShopBoard5.png", {552, 462}, 2, flicker(chance::between(0.2f, 0.4f))},
              {"Lv5Tree1.png", {0, -31}, 2, sway(3, chance::between(0.5f, 1.0f)), {0.55f, 0}},
              {"Lv5Tree1.png", {41, -296}, 2, sway(3, chance::between(0.5f, 1.0f)), {0.55f, 0}},
              {"Lv5Tree1.png", {274, -265}, 2, sway(3, chance::between(0.5f, 1.0f)), {0.55f, 0}},
              {"Lv5Slight1.png", {1714, 512}, 1, flicker(0.2f)},
              {"Lv5Slight2.png", {1714, 512}, 1, still()},
              {"Lv5Slight3.png", {1714, 512}, 1, flicker(0.2f)},
              {"Lv5Slight4.png", {1714, 512}, 1, still()},
              {"Lv5Slight5.png", {1714, 512}, 1, still()},
              {"Lv5Slight6.png", {1714, 512}, 1, still()},
              {"Lv5Slight7.png", {1714, 512}, 1, flicker(0.2f)},
              {"Lv5BigBoard1.png", {2674, 166}, 51, flicker(chance::between(0.2f, 0.4f))},
              {"Lv5BigBoard2.png", {2674, 166}, 51, still()},
              {"Lv5BigBoard3.png", {2674, 166}, 51, still()},
              {"Lv5BigBoard4.png", {2674, 166}, 51, still()},
              {"Lv5BigBoard5.png", {2674, 166}, 51, still()},
              {"Lv5BigBoard6.png", {2674, 166}, 51, flicker(chance::between(0.2f, 0.4f))},
              {"Lv5BigBoard7.png", {2674, 166}, 51, flicker(chance::between(0.2f, 0.4f))},
              {"Lv5BigBoard8.png", {2674, 166}, 51, flicker(chance::between(0.2f, 0.4f))},
              {"Lv5BigBoard9.png", {2674, 166}, 51, still()},
              {"Lv1ChristmasTreeLight2.png",
               {0, 0},
               1,
               blink(0, 0.2f, 0.2f),
               {0.5f, 0.5f},
               true,
               "Lv1ChristmasTreeLight1.png"},
          },
  };
  // A reference to static data, valid until the program ends and the same for every caller.
  return map;
}
