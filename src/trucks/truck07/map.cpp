/*
 * Describes the map stretch that belongs to truck 7: the road with its signs, the still pictures,
 * the lights, the animated figures and the pieces that blink. It is plain data without any
 * drawing, handed out by reference for the map code to read. Many pieces are layers of one larger
 * object and are held together only by having equal positions, so they have to be moved as a
 * group.
 */
#include "engine/chance.h"
#include "trucks/map/data.h"
#include "trucks/map/motions.h"
#include "trucks/truck07/waffle.h"

// The road runs from left to right, with x growing from each point to the next. It has 41 points,
// one more than the forty levels in the truck's table, so a change to the number of levels
// concerns this list too.
const MapData& truck7::map() {
  // A local static is filled on the first call and kept from then on. The chance::between calls
  // therefore run once, and each blinking tree layer keeps its drawn number between 0.2 and 0.4
  // until the program ends. Every layer draws for itself so that the lights don't blink in step.
  // Each of the two trees is nine layers at one position, {150, -98} and {2423, -50}, with layers
  // 3, 5, 7 and 9 blinking. Board pictures 1 to 5 share {800, 442} in the same way, although the
  // fifth stands under moving.
  static const MapData map{
      .truck = 7,
      .pages = 4,
      .focus = 568,
      .gate = gates::a,
      .number = numbers::small,
      .previousSign = {{353, 525}, 1, 0.82f, 7},
      .upgradeButton = {{426, 328}, 1, 1, 0},
      .nextSign = {{4479, 379}, 2},
      .road = {{222, 246},  {291, 159},  {411, 71},   {570, 43},   {706, 98},   {844, 162},  {975, 218},
               {1098, 270}, {1202, 194}, {1304, 278}, {1390, 379}, {1515, 438}, {1624, 364}, {1736, 286},
               {1848, 205}, {1959, 129}, {2083, 191}, {2209, 254}, {2327, 310}, {2468, 288}, {2568, 217},
               {2676, 143}, {2783, 74},  {2907, 36},  {3008, 89},  {3018, 207}, {3080, 328}, {3198, 400},
               {3332, 463}, {3453, 504}, {3587, 503}, {3717, 503}, {3851, 457}, {3961, 379}, {4075, 300},
               {4174, 224}, {4274, 151}, {4378, 120}, {4496, 125}, {4616, 178}, {4628, 309}},
      .pictures =
          {
              {"Lv7Board_6.png", {946, 408}},
              {"Lv7Board_1.png", {800, 442}},
              {"Lv7Board_2.png", {800, 442}},
              {"Lv7Board_3.png", {800, 442}},
              {"Lv7Board_4.png", {800, 442}},
              {"Lv7Charuppart.png", {3730, 183}, 52},  // the child sits in it
              {"Lv7Santa.png", {4823, 433}},
          },
      .lights =
          {
              {"Lv7Light1_", {822, 505}, 1, 1, 2, 0.3f},
              {"Lv7Light2_", {914, -30}, 51, 1, 2, 0.15f},
              {"Lv7Light3_", {2637, 109}, 1, 1, 2, 0.2f},
              {"Lv7Light4_", {2944, 450}, 1, 1, 3, 0.15f},
              {"Lv7Light5_", {3431, 56}, 1, 1, 2, 0.3f},
          },
      .figures =
          {
              {8, "animation", {556, 150}},
              {7, "animation", {1920.84f, 266.24f}},
              {2, "animation", {2878, 250}},
              {10, "animation", {3845.97f, 148.48f}, 51},
              {11, "All_In_One", {3476, 206}, 1, 1.2f},
          },
      .moving =
          {
              {"Lv7Board_5.png", {800, 442}, 1, blink(0.2f, 0.3f, 0)},
              {"Lv7Tree1_1.png", {150, -98}, 51, still()},
              {"Lv7Tree1_2.png", {150, -98}, 51, still()},
              {"Lv7Tree1_3.png", {150, -98}, 51, blink(chance::between(0.2f, 0.4f), 0.2f, 0)},
              {"Lv7Tree1_4.png", {150, -98}, 51, still()},
              {"Lv7Tree1_5.png", {150, -98}, 51, blink(chance::between(0.2f, 0.4f), 0.2f, 0)},
              {"Lv7Tree1_6.png", {150, -98}, 51, still()},
              {"Lv7Tree1_7.png", {150, -98}, 51, blink(chance::between(0.2f, 0.4f), 0.2f, 0)},
              {"Lv7Tree1_8.png", {150, -98}, 51, still()},
              {"Lv7Tree1_9.png", {150, -98}, 51, blink(chance::between(0.2f, 0.4f), 0.2f, 0)},
              {"Lv7Tree1_1.png", {2423, -50}, 51, still()},
              {"Lv7Tree1_2.png", {2423, -50}, 51, still()},
              {"Lv7Tree1_3.png", {2423, -50}, 51, blink(chance::between(0.2f, 0.4f), 0.2f, 0)},
              {"Lv7Tree1_4.png", {2423, -50}, 51, still()},
              {"Lv7Tree1_5.png", {2423, -50}, 51, blink(chance::between(0.2f, 0.4f), 0.2f, 0)},
              {"Lv7Tree1_6.png", {2423, -50}, 51, still()},
              {"Lv7Tree1_7.png", {2423, -50}, 51, blink(chance::between(0.2f, 0.4f), 0.2f, 0)},
              {"Lv7Tree1_8.png", {2423, -50}, 51, still()},
              {"Lv7Tree1_9.png", {2423, -50}, 51, blink(chance::between(0.2f, 0.4f), 0.2f, 0)},
          },
  };
  // The reference stays valid after the return because the object is static. All callers share
  // this one object and can't change it through the reference.
  return map;
}
