/*
 * Lays out the first truck's map as constants: a road of eleven points running left to right, the
 * scenery around it, and the lights, particles and moving pieces that bring it to life. Nothing is
 * drawn or moved here; the function hands out one value for others to read, the same one at each
 * call. Motions such as flicker, blink and trip are stored with the pieces they belong to.
 */
#include "trucks/map/data.h"
#include "trucks/map/motions.h"
#include "trucks/truck01/waffle.h"

const MapData& truck1::map() {
  // Built on the first call only. Each entry has its own coordinates, so things that belong
  // together must be moved together. The fire's picture is at {880, 130} with its particles above
  // it at 150 and 165, and the truck's house at {1680, 330} has its lights 40 to each side.
  static const MapData map{
      .truck = 1,
      .pages = 2,
      .focus = 400,
      .gate = gates::a,
      .number = numbers::small,
      .previousSign = {},
      .upgradeButton = {{1455, 340}, 7, 1, 0},
      .nextSign = {{2019, 446}, 10},
      .roadOverlay = false,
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
              // the house in the wood
              {"Lv1TreeSmall.png", {250, 470}},
              {"Lv1TreeSmall.png", {590, 505}},
              {"Lv1HouseTree1.png", {840, 520}},
              {"Lv1HouseBack.png", {700, 480}},
              {"Lv1Lamp.png", {820, 425}},
              {"Lv1Bench.png", {560, 390}},
              {"Lv1teddy.png", {572, 415}},
              // the camp
              {"Lv1Tent1.png", {1050, 500}},
              {"Lv1Tent2.png", {1210, 470}},
              {"Lv1Fire1.png", {880, 130}},
              {"Lv1TreeSmall.png", {1010, 105}},
              {"Lv1TreeSmall.png", {600, 130}},
              {"Lv1Tree.png", {360, 60}, 50},
              {"Lv1Tree.png", {1195, -142}, 7},
              // the rope way
              {"Lv1RopeWay1.png", {1330, 545}},
              {"Lv1RopeWayLamp.png", {1395, 500}},
              // the waffle truck's house
              {"Lv1TreeSmall.png", {1560, 400}},
              {"Lv1T1House.png", {1680, 330}},
              {"Lv1T1HouseBoard1.png", {1680, 440}, 2},
              {"Lv1TreeSmall.png", {1810, 390}},
              {"Lv1T1HSIce.png", {1680, 245}, 2},
              {"Lv1TreeSmall.png", {1560, 180}},
              // the village behind the last gate
              {"Lv1ChristmasTree.png", {2290, 430}},
              {"Lv1House2.png", {2330, 130}},
              {"Lv1TreeSmall.png", {1930, 70}},
          },
      .lights =
          {
              {"Lv1T1HSLight1_", {1640, 330}, 2, 1, 2, 0.1f},
              {"Lv1T1HSLight2_", {1720, 330}, 2, 1, 2, 0.1f},
              {"Lv1House2FrLight", {2330, 130}, 2, 1, 2, 0.4f},
              {"Lv1House2SDLight", {2370, 130}, 2, 1, 2, 0.3f},
          },
      .particles =
          {
              {"Lv1Fire.plist", {880, 150}},
              {"Lv1FireDots.plist", {880, 165}},
          },
      .moving =
          {
              {"Lv1HouseLight.png", {700, 470}, 2, flicker(0.4f)},
              {"Lv1T1HouseBoard2.png", {1650, 440}, 3, blink(1, 0.2f, 0)},
              {"Lv1T1HouseBoard5.png", {1710, 440}, 3, blink(1, 0.2f, 0)},
              {"Lv1RopTrolly.png", {1330, 520}, 2, trip({1430, 600}, {1230, 490})},
          },
  };
  // A static outlives the call, so the reference stays good while the program runs and callers
  // needn't copy the map.
  return map;
}
