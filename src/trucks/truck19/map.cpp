/*
 * Holds the fixed map data of truck 19: its signs, upgrade button, road, picture and lights. The
 * road is a list of points that runs left to right, until the last one steps back from x 4628 to
 * 4616.
 */
#include "trucks/map/data.h"
#include "trucks/truck19/pork.h"

// The data is built on the first call and lives until the program ends, so callers may keep the
// reference.
const MapData& truck19::map() {
  static const MapData map{
      .truck = 19,
      .pages = 4,
      .focus = 800,
      .margin = 800,
      .gate = gates::d,
      .number = numbers::small,
      .previousSign = {{524, 193}},
      .upgradeButton = {{403, 504}, 1, 1, 0},
      .nextSign = {{4754, 433}, 2},
      .road = {{807, 253},  {938, 191},  {1103, 184}, {1257, 255}, {1386, 343}, {1528, 417}, {1671, 491}, {1847, 529},
               {2039, 521}, {2186, 443}, {2283, 317}, {2352, 200}, {2490, 138}, {2676, 134}, {2830, 198}, {2910, 324},
               {2991, 416}, {3129, 467}, {3266, 465}, {3390, 413}, {3500, 357}, {3608, 286}, {3731, 218}, {3878, 184},
               {4012, 240}, {4124, 299}, {4246, 341}, {4388, 323}, {4509, 265}, {4628, 206}, {4616, 100}},
      .pictures =
          {
              {"Lv19FrostmereTree1.png", {4857, 256}},
          },
      .lights =
          {
              {"Lv19Light1_", {3634, 99}, 51, 1, 6, 0.2f, 0.4f},
              {"Lv19FrostmereTree", {4855, 355}, 1, 2, 3, 0.2f, 0.4f},
          },
  };
  return map;
}
