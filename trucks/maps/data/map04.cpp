/*
 * Holds the map of truck 4 as one constant record, handed out by map4. Besides a road of 31
 * points, running from left to right, it places pictures, a single light and a set of numbered
 * figures; it sets no particles.
 */
#include "trucks/maps/data.h"

// The four ice cream pictures share {1117, 514} and the two Santa car pictures {4093, 160}, so
// each group moves as one. The tree's lights sit 13 and 111 further than the tree and have to
// follow it. Neither a file name nor a figure's number is unique: Lv4Pot1.png and figure 5 each
// appear twice, at different places.
const MapData& map4() {
  static const MapData map{
      .truck = 4,
      .pages = 4,
      .focus = 400,
      .margin = 300,
      .gate = gates::a,
      .number = numbers::small,
      .previousSign = {{556, 345}, 10},
      .upgradeButton = {{822, 382}, 7, 1, 0},
      .nextSign = {{4210, 313}, 2},
      .road = {{464, 132},  {593, 132},  {725, 132},  {886, 105},  {1017, 104}, {1148, 104}, {1279, 102}, {1410, 98},
               {1551, 69},  {1703, 35},  {1830, 91},  {1960, 149}, {2088, 206}, {2207, 259}, {2320, 310}, {2431, 358},
               {2540, 407}, {2658, 408}, {2737, 328}, {2829, 263}, {2927, 198}, {3025, 131}, {3131, 55},  {3290, 52},
               {3445, 67},  {3578, 133}, {3683, 219}, {3743, 332}, {3831, 434}, {3944, 504}, {4070, 486}},
      .pictures =
          {
              {"Lv4Pigeon1.png", {346, 110}, 51},
              {"Lv4Pigeon2.png", {346, 51}, 51},
              {"Lv4IceCream2.png", {1117, 514}},
              {"Lv4IceCream4.png", {1117, 514}},
              {"Lv4IceCream6.png", {1117, 514}},
              {"Lv4IceCream7.png", {1117, 514}},
              {"Lv4Stool.png", {1738, 296}},
              {"HouseRailing.png", {1728, 240}},
              {"Lv4Stall.png", {2980, 361}},
              {"Lv4Pot1.png", {2340, 148}, 51},
              {"Lv4Pot1.png", {2809, 28}, 51},
              {"Lv4Pigeon3.png", {2901, 99}, 51},
              {"Lv1ChristmasTree.png", {4309, 458}},
              {"Lv1ChristmasTreeLight1.png", {4322, 569}},
              {"Lv4SantaCar1.png", {4093, 160}, 51},
              {"Lv4SantaCar2.png", {4093, 160}, 51},
          },
      .lights =
          {
              {"HouseLightAnim", {1994, 420}, 1, 1, 9, 0.1f},
          },
      .figures =
          {
              {6, "animation", {346.78f, 209.92f}},
              {8, "animation", {1107.96f, 181.76f}},
              {9, "animation", {1731.74f, 243.2f}},
              {4, "animation", {3043.32f, 349.87f}},
              {5, "animation", {4260.36f, 26.45f}, 51},
              {5, "animation", {4193.8f, 0}, 51},
              {7, "animation", {3755.18f, 0.85f}, 51},
          },
  };
  return map;
}
