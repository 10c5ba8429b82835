/*
 * Holds the map screen of truck 8 as one constant record: the road, the signs and button, fixed
 * pictures, lights, a figure, and pictures with a motion. There is no logic beyond building it;
 * motions such as flicker and blink are made by helper functions while the record is filled.
 */
#include "engine/chance.h"
#include "trucks/map/data.h"
#include "trucks/map/motions.h"
#include "trucks/truck08/burger.h"

// Six board pictures share the point {366, 388} and six fountain pictures share {2606, 373}, so
// moving a board or the fountain means changing its whole group. Fountain pictures 2 and 3, like 5
// and 6, get the same blink numbers in opposite order.
const MapData& truck8::map() {
  // Built at the first call and kept, so the chance::between calls run once, not at each visit.
  // The order of the road points matters: x grows along the road except for one step back, from
  // 2233 to 2213, so sorting them would change the path.
  static const MapData map{
      .truck = 8,
      .pages = 3,
      .focus = 280,
      .gate = gates::a,
      .number = numbers::small,
      .previousSign = {{750, 500}},
      .upgradeButton = {{260, 267}, 1, 0.85f, 0},
      .nextSign = {{3690, 519}, 2},
      .road = {{452, 40},   {579, 72},   {682, 117},  {787, 166},  {944, 269},  {1062, 206}, {1188, 118}, {1313, 42},
               {1396, 123}, {1490, 189}, {1614, 223}, {1736, 236}, {1837, 280}, {1934, 321}, {2030, 363}, {2127, 407},
               {2233, 454}, {2213, 327}, {2261, 204}, {2378, 129}, {2504, 74},  {2636, 63},  {2764, 81},  {2878, 126},
               {2962, 217}, {3026, 333}, {3075, 453}, {3311, 486}, {3418, 384}, {3593, 403}, {3698, 305}},
      .pictures =
          {
              {"Lv8Tree1.png", {818, -130}, 51},
              {"Lv8Tree2.png", {2093, -174}, 51},
              {"Lv8Tree3.png", {2350, -115}, 51},
              {"Lv8Church1.png", {3238, 100}, 51},
              {"Lv8Church2.png", {3212, 292}, 51},
              {"Lv8Church3.png", {3484, 95}, 51},
              {"Lv8Church4.png", {3583, 99}, 51},
              {"Lv8Tree3.png", {3888, -77}, 51},
          },
      .lights =
          {
              {"Lv8Light2_1", {1273, 693}, 1, 1, 2, 0.2f},
              {"Lv8Light3_1", {1332, 651}, 1, 1, 3, 0.2f},
              {"Lv8Light1_", {1651, 427}, 1, 1, 2, 0.2f},
              {"Lv8Light1_", {1872, 524}, 1, 1, 2, 0.2f},
              {"Lv8Light4_", {1723, -46}, 51, 1, 7, 0.15f},
              {"Lv8ChurchLight2_", {3214, 277}, 51, 1, 2, 0.15f},
              {"Lv8ChurchLight3_", {3214, 269}, 51, 1, 2, 0.3f},
              {"Lv8ChurchLight1_", {3583, 149}, 51, 1, 4, 0.15f},
          },
      .figures =
          {
              {7, "animation", {983.02f, 330.24f}},
          },
      .moving =
          {
              {"Lv8Board1.png", {366, 388}, 1, still()},
              {"Lv8Board2.png", {366, 388}, 1, still()},
              {"Lv8Board3.png", {366, 388}, 1, flicker(chance::between(0.2f, 0.4f))},
              {"Lv8Board4.png", {366, 388}, 1, flicker(chance::between(0.2f, 0.4f))},
              {"Lv8Board5.png", {366, 388}, 1, flicker(chance::between(0.2f, 0.4f))},
              {"Lv8Board6.png", {366, 388}, 1, still()},
              {"Lv8Board7.png", {517, 495}, 1, still()},
              {"Lv8Frountain1.png", {2606, 373}, 1, still()},
              {"Lv8Frountain2.png", {2606, 373}, 1, blink(0, 0.1f, 0.1f)},
              {"Lv8Frountain3.png", {2606, 373}, 1, blink(0.1f, 0.1f, 0)},
              {"Lv8Frountain4.png", {2606, 373}, 1, still()},
              {"Lv8Frountain5.png", {2606, 373}, 1, blink(0, 0.1f, 0.1f)},
              {"Lv8Frountain6.png", {2606, 373}, 1, blink(0.1f, 0.1f, 0)},
          },
  };
  // The reference stays valid because the record is static.
  return map;
}
