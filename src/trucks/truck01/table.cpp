/*
 * Holds the fixed data of truck 1 as one constant: the items, the dishes made from them, the
 * places and the shifts, three for each of ten levels. Dishes refer to items through the enum
 * item::Row, so a dish only means what it says while the rows of .items stand in the order of that
 * enum. There are nine items and nine places, and the two counts have to change together. table()
 * hands out a reference to the constant, so callers share one object that they can't change
 * through it.
 */
#include "trucks/table.h"
#include "trucks/truck01/waffle.h"

// clang-format off
const TruckData& truck1::table() {
  using enum item::Row;
  // Inside this function the Row names hide the Id names of the same spelling: Dough is 0 here,
  // not 8, and Mixer is 3, not 4. The number after a dish's picture is the highest found among its
  // items: berries and cheese gives 5, from Dough 1, BlueBerry 3 and Cheese 5. The letters in the
  // shifts follow the dishes in order, a to f, and none turns up before its dish's level: c first
  // appears in level 3, d in 5, e in 7, f in 8.
  static const TruckData data = {
    .truck = 1, .name = "Waffle", .pack = 1.9f, .cardPrize = {goods::Coins, 500},
    .unknownName = "Item",
    .items = {
      {"Dough", "RZ1T1_S_WaffleRaw.png", 1, {0, 200}, {5, 7}, {}, {}, {}, "Dough"},
      {"Waffle Plate", "RZ1T1_M_WafflePlate.png", 1, {0, 300}, {}, {}, {}, {2, 4}, "Pancake Plate"},
      {"Waffle Machine", "RZ1T1_M_WaffleMachine.png", 1, {0, 400}, {}, {5, 3}, {20, 20}, {2, 4}, "Pan"},
      {"Mixer", "RZ1T1_M_DrinkMixer.png", 1, {0, 400, 800}, {}, {5, 4, 3}, {}, {1, 2, 3}, "Juice Machine"},
      {"Juice Glass", "RZ1T1_M_DrinkGlass.png", 1, {0, 200, 400}, {6, 8, 10}, {}, {}, {}, "Juice"},
      {"Blue Berry", "RZ1T1_S_WaffleBerry.png", 3, {0, 500}, {3, 5}, {}, {}, {}, "Green Cream"},
      {"Cheese", "RZ1T1_S_WaffleCheese.png", 5, {0, 600}, {2, 3}, {}, {}, {}, "Choco"},
      {"Choco Cream", "RZ1T1_S_WaffleChoco.png", 7, {0, 300}, {3, 5}, {}, {}, {}, "White Cream"},
      {"Strawberry", "RZ1T1_S_WaffleStrawberry.png", 8, {0, 700}, {2, 3}, {}, {}, {}, "Octopus"},
    },
    .dishes = {
      {"Raspberry Thick Shake", "RZ1T1_R_Juice.png", 1, {JuiceGlass}},
      {"Waffle", "RZ1T1_R_Waffle.png", 1, {Dough}, WafflePlate},
      {"Waffle With Berries", "RZ1T1_R_WaffleBerry.png", 3, {Dough, BlueBerry}, WafflePlate},
      {"Waffle With Berries And Cheese", "RZ1T1_R_WaffleBerryCheese.png", 5, {Dough, BlueBerry, Cheese}, WafflePlate},
      {"Waffle With Choco Cream", "RZ1T1_R_WaffleChoco.png", 7, {Dough, ChocoCream}, WafflePlate},
      {"Waffle With Choco Cream And Strawberry", "RZ1T1_R_WaffleChocoStrawberry.png", 8, {Dough, ChocoCream, Strawberry}, WafflePlate},
    },
    .key = "0000000000",
    .hard = "0000000000",
    .extra = "0000000000",
    .stations = {3, 10},
    .places = {
      {230, 445}, {560, 445}, {890, 445}, {230, 242}, {560, 242}, {890, 242}, {230, 36}, {560, 36}, {890, 36},
    },
    .nudges = {{0, 0, -20}},
    .shifts = {
      // level 1
      {Coins, 28, 5, 24, 4.5, 3, "b a b bb ba"},
      {Coins, 50, 8, 24, 4.6, 3, "b ba b ba bb bb a ba"},
      {Coins, 68, 9, 24, 4.5, 3, "b a bb a b ba b ba a", PaysAnyway},
      // level 2
      {Coins, 38, 6, 22, 4.6, 2.5, "bb a bb a b a"},
      {Coins, 55, 8, 24, 5.5, 2.5, "b bb a ba ba b bb ba"},
      {Coins, 73, 9, 22, 4.5, 2, "ba ba bb a bb a b ba"},
      // level 3
      {Coins, 68, 8, 24, 4.5, 2, "c c a ba b a cc b"},
      {Coins, 69, 8, 24, 4.5, 2.5, "c a bc ca c b ca c", PaysAnyway},
      {Coins, 88, 9, 25, 6, 3, "cc ca a b cc b cc a a"},
      // level 4
      {Coins, 85, 9, 24, 4.4, 2, "c a bc b ca c a ba c"},
      {Coins, 93, 10, 26, 4.6, 2, "cc a bc a ca c bc a ca c"},
      {Coins, 108, 10, 24, 4.5, 3, "cc ca b cc a ca b cc ca c"},
      // level 5
      {Coins, 95, 9, 25, 4.4, 2, "d da b da a cc da bb ca"},
      {Coins, 109, 10, 26, 5, 2, "d ba cc d ba bc da ca d b", PaysAnyway},
      {Coins, 135, 10, 24, 6, 3, "bc ca d cc ba d a cc dd a", PaysAnyway},
      // level 6
      {Coins, 120, 12, 24, 4.2, 2.5, "da c dd da bb da a ccc a da da bb"},
      {Coins, 152, 12, 22, 4.2, 2, "c dc a dc ca ca b bd aa c c ca"},
      {Coins, 180, 13, 24, 4, 2, "b cca d cb da da cc d ba cc bd aa ba"},
      // level 7
      {Dishes, 12, 11, 22, 4.2, 2, "ea ca b ec aa ce ea e cc ba e"},
      {Dishes, 10, 12, 22, 4.2, 2, "e ca be ba cc a de b ca ce ca b"},
      {Dishes, 15, 12, 24, 4, 2, "e ce aa d ba da ca ee da e dda ba"},
      // level 8
      {Dishes, 10, 8, 26, 5.2, 2.5, "ff bc c ec a bc f aa d"},
      {Dishes, 15, 11, 26, 5.1, 1.5, "ce ea d cd fa bc aa ee f ca ba"},
      {Dishes, 20, 13, 24, 3.8, 2, "ec ca aa fd cc bea f ce dd cfa ec ff ba"},
      // level 9
      {Coins, 255, 12, 22, 3.7, 2, "ce a da ef ca bd efa aa be ba fd ea"},
      {Coins, 220, 14, 25, 3.4, 2, "ce aa fd ca ef aa efa bc ca df bcd fa ec ea"},
      {Coins, 180, 14, 24, 3.2, 2, "ec fda aa bca ce bef ca ce aa ca ea ba dd ffa"},
      // level 10
      {Dishes, 20, 12, 22, 3.4, 2, "bb ca eca dd ff aa cc fa ba bcd aa be"},
      {Dishes, 22, 15, 24, 3.2, 2, "ca ea ce dfa fc ca ffa aa dda ea dd aa ee cca aa"},
      {Dishes, 25, 14, 24, 3.1, 2, "aa cc ffa bb dd ff cc ddd ee aaa ff ee dd aaa"},
    },
  };
  // The static is built on the first call and stays in place afterwards, so the reference remains
  // valid after the function returns.
  return data;
}
