/*
 * Holds the map of truck 2 as one constant record, handed out by map2: its signs, the points of
 * its road, and the pictures, lights and particles around it. Some entries name a picture as their
 * last value, and those names are plain strings, so the compiler does not notice one that no
 * longer matches.
 */
#include "trucks/maps/data.h"

const MapData& map2() {
  static const MapData map{
      .truck = 2,
      .pages = 4,
      .focus = 400,
      .margin = 300,
      .gate = gates::a,
      .number = numbers::small,
      .previousSign = {{246, 288}, 10},
      .upgradeButton = {{485, 324}, 7, 1, 0},
      .nextSign = {{4121, 386}, 2},
      .road = {{1170, 214}, {1327, 191}, {1489, 158}, {1633, 93},  {1798, 90},  {1950, 157}, {2047, 261},
               {2137, 361}, {2296, 387}, {2483, 401}, {2611, 457}, {2763, 437}, {2890, 343}, {3015, 255},
               {3143, 161}, {3253, 77},  {3410, 71},  {3667, 119}, {3845, 99},  {4029, 125}, {4178, 174}},
      .pictures =
          {
              {"Lv2LightGlow.png", {298, 571}},
              {"Lv2LightIce.png", {3, 475}, 2},
              {"Lv2RallingAreaTop.png", {796, 227}},
              {"Lv2RallingArea.png", {796, 227}, 50},
              {"Lv2Truck.png", {781, 391}, 2},
              {"Lv2TruckGlow.png", {324, 168}, -1, 1, {0.5f, 0.5f}, "Lv2Truck.png"},
              {"Lv2TruckBoard1.png", {219, 350}, 2, 1, {0.5f, 0.5f}, "Lv2Truck.png"},
              {"Lv2TruckCake.png", {291, 434}, 1, 1, {0.5f, 0.5f}, "Lv2Truck.png"},
              {"Lv2Trucktable.png", {1141, 385}},
              {"Lv2TrucktShnowMan.png", {1422, 333}, 2},
              {"Lv2TruckGift.png", {1534, 229}, 2},
              {"Lv2BoneFIre1.png", {862, -53}, 5, 1, {0, 0}},
              {"Lv2BoneFIre2.png", {862, -53}, 5, 1, {0, 0}},
              {"Lv2BoneFIre3.png", {862, -53}, 5, 1, {0, 0}},
              {"Lv2BoneFIre5.png", {862, -53}, 5, 1, {0, 0}},
              {"Lv2BoneFIre6.png", {862, -53}, 5, 1, {0, 0}},
              {"Lv2BoneFIre11.png", {862, -53}, 5, 1, {0, 0}},
              {"Lv2BoneFIre12.png", {862, -53}, 5, 1, {0, 0}},
              {"Lv2House1.png", {2382, 122}, 50},
              {"Lv2House2Lamp2.png", {3841, 247}},
              {"Lv2House2Lamp4.png", {3841, 247}},
              {"Lv2House2Lamp5.png", {3841, 247}},
              {"Lv2House2LightRIce.png", {3680, 2}, 50},
              {"Lv1ChristmasTree.png", {4314, 341}},
              {"Lv1ChristmasTreeLight1.png", {4328, 452}},
          },
      .lights =
          {
              {"Lv2Light1_", {147, 423}, 1, 1, 6, 0.2f},
              {"Lv2Light2_", {266, 723}, 1, 1, 7, 0.2f},
              {"Lv2Light3_", {270, 718}, 1, 1, 8, 0.2f},
              {"Lv2Light4_", {427, 638}, 1, 1, 5, 0.2f},
              {"Lv2TruckBackLight", {462, 386}, -1, 1, 2, 0.1f, 0, 1, "Lv2Truck.png"},
              {"Lv2TruckFrontLight", {476, 327}, 1, 1, 2, 0.1f, 0, 1, "Lv2Truck.png"},
              {"Lv2BoneFBowl", {182, 214}, 5, 1, 11, 0.1f, 0, 1, "Lv2BoneFIre8.png"},
              {"Lv2House1Light1_", {1937, 20}, 50, 2, 8, 0.1f},
              {"Lv2House1Light2_", {2021, 19}, 50, 2, 7, 0.1f},
              {"Lv2House1Light3_", {2099, 10}, 50, 2, 6, 0.1f},
              {"Lv2House2Light", {3115, 369}, 1, 1, 9, 0.1f},
              {"Lv2House2LightR", {3680, 2}, 50, 1, 7, 0.1f},
          },
      .particles =
          {
              {"Lv1FireDots.plist", {167.1f, 128.09f}, 10, "Lv2BoneFIre4.png"},
              {"CMNSteam.plist", {2337, 275}, 50},
          },
  };
  // The record is built on the first call and lives until the program ends, so a caller may keep
  // the reference.
  return map;
}
