/*
 * Fixes where everything on truck 14's map stands: the road, the signs, the house pictures, and
 * the lights, lamps and figures along it. map() builds this one constant and hands out a reference
 * to it, so all the work is in the literal values. The entries do not refer to each other, yet
 * some have to agree by hand, such as a light that lies on top of a house picture.
 */
#include "trucks/map/data.h"
#include "trucks/truck14/roll.h"

// The road has 31 points with x rising at each step, from 628 to 3781, and the truck's table has
// 30 levels. Putting a point in or taking one out therefore shifts all the points after it by one
// place, and a point added at the end of the list instead of in x order would make the road double
// back.
const MapData& truck14::map() {
  // Built once, on the first call. Designated initialisers must follow the order in which MapData
  // declares its members, so a new field goes in at its declared place and not simply at the end.
  // The light Lv14House has the same position, {543, 484}, as the picture Lv14House2.png, so
  // moving the house means changing both. Lamp entries that stop after the sixth value take the
  // defaults for the rest; just two of the sixteen spell out 0 and 0.8.
  static const MapData map{
      .truck = 14,
      .pages = 3,
      .focus = 280,
      .gate = gates::d,
      .number = numbers::small,
      .previousSign = {{437, 100}},
      .upgradeButton = {{306, 304}, 1, 1, 0},
      .nextSign = {{3483, 369}, 2},
      .road = {{628, 202},  {702, 285},  {818, 328},  {918, 379},  {1023, 432}, {1102, 512}, {1256, 511}, {1342, 448},
               {1432, 390}, {1523, 336}, {1613, 284}, {1719, 238}, {1792, 164}, {1930, 144}, {2059, 143}, {2185, 139},
               {2317, 146}, {2431, 178}, {2532, 224}, {2627, 280}, {2715, 347}, {2829, 379}, {2934, 326}, {3025, 269},
               {3115, 209}, {3211, 144}, {3320, 97},  {3458, 132}, {3571, 192}, {3693, 258}, {3781, 363}},
      .pictures =
          {
              {"Lv14House1.png", {467, 582}},
              {"Lv14House2.png", {543, 484}},
              {"Lv14House1.png", {4049, -120}, 52},
          },
      .lights =
          {
              {"Lv14Light2_", {261, 603}, 0, 1, 2, 0.1f},  // behind the houses
              {"Lv14House", {543, 484}, 1, 3, 4, 0.1f},
              {"Lv14Light1_", {461, -29}, 1, 1, 3, 0.15f},
              {"Lv14Light1_", {997, 291}, 1, 1, 3, 0.15f},
              {"Lv14Light1_", {1570, 628}, 1, 1, 3, 0.15f},
              {"Lv14Light4_", {2386, 614}, 1, 1, 2, 0.2f},
              {"Lv14Light5_", {2680, 68}, 51, 1, 2, 0.2f},
          },
      .lamps =
          {
              {"Lv14Lamp1.png", "Lv14Lamp2.png", {597, 131}, 51, 1},
              {"Lv14Lamp1.png", "Lv14Lamp2.png", {793, 246}, 51, 3},
              {"Lv14Lamp1.png", "Lv14Lamp2.png", {1356, 581}, 1, 1},
              {"Lv14Lamp1.png", "Lv14Lamp2.png", {1185, 478}, 51, 5},
              {"Lv14Lamp1.png", "Lv14Lamp2.png", {1818, 308}, 1, 4},
              {"Lv14Lamp1.png", "Lv14Lamp2.png", {1644, 202}, 51, 2},
              {"Lv14LampPole1.png", "Lv14LampPole2.png", {1900, 279}, 1, 1},
              {"Lv14LampPole1.png", "Lv14LampPole2.png", {2324, 278}, 1, 3},
              {"Lv14LampPole1.png", "Lv14LampPole2.png", {2767, 530}, 1, 5},
              {"Lv14LampPole1.png", "Lv14LampPole2.png", {3045, 441}, 1, 7},
              {"Lv14LampPole1.png", "Lv14LampPole2.png", {3405, 262}, 1, 3},
              {"Lv14LampPole1.png", "Lv14LampPole2.png", {3644, 390}, 1, 5, 0, 0.8f},
              {"Lv14LampPole1.png", "Lv14LampPole2.png", {3934, 559}, 1, 7, 0, 0.8f},
              {"Lv14LampPole1.png", "Lv14LampPole2.png", {3540, -10}, 51, 3},
              {"Lv14LampPole1.png", "Lv14LampPole2.png", {3836, 164}, 51, 5},
              {"Lv14LampPole1.png", "Lv14LampPole2.png", {4097, 334}, 51, 7},
          },
      .figures =
          {
              {1, "animation", {762, 0}, 1, 0.55f},
              {3, "animation", {1438.64f, -40.84f}, 51, 0.5f},
              {7, "animation", {2081.22f, 251.73f}, 1, 0.6f},
          },
  };
  // The constant is a static local, so the reference stays good after the call and callers may
  // keep it.
  return map;
}
