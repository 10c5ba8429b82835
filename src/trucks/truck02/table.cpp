/*
 * Holds the fixed data of truck 2 as one constant: fifteen items, seven dishes, the places and
 * sixty shifts, three for each of twenty levels. The parts refer to each other by position. A dish
 * lists its items by item::Row, so the rows of .items must keep the order of that enum, and the
 * shifts name dishes by letter, so the order of .dishes matters as well. Inserting a row in the
 * middle of either list changes what the later references mean. table() returns the one constant
 * by reference and does no other work.
 */
#include "trucks/table.h"
#include "trucks/truck02/cake.h"

// clang-format off
const TruckData& truck2::table() {
  using enum item::Row;
  // Row names hide equal Id names here: CakeRaw is 9, not 21. Where an item has several lists,
  // they all have three entries, so a further step needs one in each. A dish carries the highest
  // level among its items: the cake with gems has 9, from 1, 1, 4 and 9. In the shifts a to g are
  // the seven dishes in order, so "dba" asks for cake, ice cream and smoothie. The third value of
  // a shift is the number of groups in its string, as in the first, where 5 goes with "d a d a d";
  // change both together.
  static const TruckData data = {
    .truck = 2, .name = "Cake", .pack = 1.8f, .cardPrize = {goods::MagicServe, 1},
    .unknownName = "Item",
    .items = {
      {"Cake Oven", "RZ1T2_M_Oven.png", 1, {0, 598, 1499}, {}, {5, 4, 3}, {20, 20, 20}, {1, 2, 3}},
      {"Waffle Machine", "RZ1T2_M_ICMachine.png", 2, {0, 697, 1799}, {}, {5, 4, 3}, {1, 1, 1}, {1, 2, 3}},
      {"Smoothie Maker", "RZ1T2_M_SMMachine.png", 1, {0, 699, 1799}, {}, {5, 4, 3}, {}, {1, 2, 3}},
      {"Cake Plate", "RZ1T2_S_CKPlate.png", 1, {0, 498, 799}, {}, {}, {}, {1, 2, 3}},
      {"IceCream Cone", "RZ1T2_S_ICPlate.png", 2, {0, 599, 898}, {}, {}, {}, {1, 2, 3}},
      {"Strawberry Cream", "RZ1T2_S_CKCream.png", 1, {0, 497, 698}, {3, 4, 5}},
      {"Ice Cream", "RZ1T2_S_ICScoop.png", 2, {0, 599, 798}, {3, 4, 5}},
      {"Soup Pot", "RZ1T2_M_SoupPot.png", 12, {0, 798, 1998}, {}, {5, 4, 3}, {}, {1, 2, 3}},
      {"Soup Bowl", "RZ1T2_S_SoupBowl.png", 12, {0, 499, 898}, {5, 7, 9}},
      {"Cake Raw", "RZ1T2_S_RawCake.png", 1, {0, 497, 798}, {5, 7, 9}},
      {"Cone Raw", "RZ1T2_S_RawCone.png", 2, {0, 597, 899}, {5, 7, 9}},
      {"Smoothie Glass", "RZ1T2_S_SmoothieGlass.png", 1, {0, 298, 798}, {5, 7, 9}},
      {"Muffler", "RZ1T2_S_CKMuffler.png", 4, {0, 199, 499}, {2, 3, 5}},
      {"Gems", "RZ1T2_S_CKGems.png", 9, {0, 399, 598}, {2, 3, 5}},
      {"Strawberry", "RZ1T2_S_ICStrawberry.png", 7, {0, 399, 598}, {2, 3, 5}},
    },
    .dishes = {
      {"Smoothie", "RZ1T2_R_Smoothie.png", 1, {SmoothieGlass}},
      {"IceCream", "RZ1T2_R_IceCream.png", 2, {ConeRaw, IceCream}, IceCreamCone},
      {"IceCream Strawberry", "RZ1T2_R_IceCreamStrawberry.png", 7, {ConeRaw, IceCream, Strawberry}, IceCreamCone},
      {"Cake", "RZ1T2_R_Cake.png", 1, {CakeRaw, StrawberryCream}, CakePlate},
      {"Cake with Muffler", "RZ1T2_R_CakeMuffler.png", 4, {CakeRaw, StrawberryCream, Muffler}, CakePlate},
      {"Cake with Gems", "RZ1T2_R_CakeMufflerGems.png", 9, {CakeRaw, StrawberryCream, Muffler, Gems}, CakePlate},
      {"Soup", "RZ1T2_R_Soup.png", 12, {SoupBowl}},
    },
    .key = "01102012012001211211",
    .hard = "00003003030033033000",
    .extra = "00000000100000000100",
    .stations = {10, 20},
    .places = {
      {209, 445}, {385, 445}, {563, 445}, {739, 445}, {914, 445}, {209, 242}, {385, 242}, {563, 242}, {739, 242},
      {914, 242}, {209, 36}, {385, 36}, {563, 36}, {739, 36}, {914, 36},
    },
    .shifts = {
      // level 1
      {Coins, 28, 5, 20, 4.5, 2, "d a d a d"},
      {Coins, 57, 8, 20, 4.5, 2, "d a d da a d a d"},
      {Coins, 79, 8, 20, 4.4, 2, "d a dd a da d a d"},
      // level 2
      {Coins, 35, 7, 20, 4.1, 1.5, "b a d a da d a"},
      {Coins, 78, 8, 20, 4.5, 2, "d a da d da b aa dd"},
      {Dishes, 8, 8, 20, 4.75, 2.5, "d da a d da a dd da"},
      // level 3
      {Dishes, 7, 7, 20, 4.2, 2, "b da b aa d ba d"},
      {Dishes, 14, 12, 20, 4.2, 2, "d ba d ba d db d ba d ba d ba"},
      {Dishes, 13, 9, 20, 4.75, 2.5, "da b da ba d bda da b bd"},
      // level 4
      {Coins, 88, 9, 20, 4.4, 2, "e b da ba a d ba d b"},
      {Coins, 95, 10, 20, 4.4, 2.5, "e b ba dd b da a da b dd"},
      {Coins, 148, 10, 20, 4.5, 2, "d ba d a da b a da b ba"},
      // level 5
      {Dishes, 8, 9, 20, 3.8, 2, "e e ba a da db a a e", NoBurntFood},
      {Dishes, 11, 10, 20, 3.6, 2, "b d ea db a aa b ee a b"},
      {Dishes, 17, 11, 20, 3.6, 2.5, "b ea ba ba de aa ba de ba ea b", NoBurntFood},
      // level 6
      {Dishes, 9, 9, 22, 3.8, 2, "e e a ba e b ea ba d"},
      {Coins, 119, 9, 20, 4.4, 2, "ea b da ba ea b e ba ea"},
      {Coins, 168, 12, 20, 4.1, 2, "ea b dba a bb ea b ea b e ba ea"},
      // level 7
      {Coins, 100, 8, 20, 4, 2.5, "c c da aa e ba ea c"},
      {Coins, 155, 12, 20, 3.9, 2, "c da de ca d bca e ca d ce ea c"},
      {Coins, 225, 14, 20, 3.8, 2, "bc ea c ea ba dea e ce ea da c ba ea c", NoBurntFood},
      // level 8
      {Dishes, 10, 11, 20, 3.9, 2, "d e ba ea c ec a da a cc e"},
      {Dishes, 15, 12, 20, 3.8, 2, "ca d ec ba dea c ea bca de ea ca d"},
      {Dishes, 16, 12, 20, 4.1, 2, "c dea ba aa ec dd be bc aa de ba ca", NoDustbin},
      // level 9
      {Likes, 8, 11, 25, 4.5, 2, "bf ea ca dd bca da ce da e bb da"},
      {Likes, 8, 13, 20, 4.4, 2, "ba f bb de ce bea ba de a bda ec da bb"},
      {Likes, 9, 14, 20, 4, 2, "de bda ca db dba ec da ba ce ea bd ba bb de"},
      // level 10
      {Likes, 7, 12, 28, 4.6, 3, "da fa bc ba ef bd ca bb fa ef bc c"},
      {Likes, 9, 14, 25, 4.5, 2, "db fca a bc da ca fc db df aa ba ec da ba"},
      {Dishes, 24, 14, 30, 4, 2, "ba bca fa de ba de fa bc dd be dba ce fb ba", NoLostCustomer},
      // level 11
      {Coins, 170, 10, 20, 3.9, 2.5, "f da ca fa c ef fa ea dc fa"},
      {Coins, 230, 13, 20, 3.8, 2, "f bca efa b fb da ef ca db fa ca bd fa"},
      {Coins, 330, 14, 20, 4, 2, "fa de bc fa efa bc bd eca db ba fa db ca df"},
      // level 12
      {Coins, 320, 14, 20, 3.7, 2, "bg efa ba cf ba ea be bc fa ef ba fa eba bc"},
      {Dishes, 23, 12, 20, 3.6, 2, "eb fga ba da ef ba ce eb ca eca fa db"},
      {Dishes, 22, 12, 20, 3.8, 2, "db ec ba fa de bc db fa bc aa fca bb", NoBurntFood},
      // level 13
      {Likes, 8, 12, 24, 4.25, 2, "eg c fc aa ba ef dg fb db ca ga ea", NoDustbin},
      {Likes, 10, 15, 24, 4.25, 2.5, "ba ea bc ef bga cf ga eb ea fa eb bc bga df aa"},
      {Likes, 11, 15, 24, 4.1, 3, "ec aa dg bb ea fca bd ga cg bea aa fg ca fga db", NoDustbin},
      // level 14
      {Coins, 350, 14, 20, 3.6, 1.5, "g eb fca db ea ca fa gb ef cg db ea ca fg"},
      {Coins, 355, 14, 20, 3.5, 2, "eg db fca ea ba fg ca be fga ec dg fa fa gf"},
      {Coins, 356, 15, 20, 3.6, 2.5, "ec fg bc efa gb de bc fca eg ba ef ca ega db fa"},
      // level 15
      {Dishes, 28, 16, 20, 3.7, 3, "eb gg cfa ee ba gaa ea cf dd eb fa cg dd ba fg ga"},
      {Dishes, 31, 16, 20, 3.4, 2.5, "cg ff gba de dg ca dba cg fga aa db fa ec bda bg eg"},
      {Likes, 12, 16, 20, 3.4, 2.5, "eg dba aa ff bca eg eg eca fa dd cfa bg ga ef bd eg"},
      // level 16
      {Coins, 380, 14, 20, 3.7, 3, "ec fga g ea ca dga cc ea aa fg cg ea bc dg"},
      {Coins, 530, 15, 20, 3.8, 2.5, "db ega ca ff dbg ea fg cc ef aa bca eg bf ee bg"},
      {Coins, 488, 15, 20, 3.5, 2.5, "aa def ba bga ef ca bb eg efa cg ee cfa bb fga da", NoBurntFood},
      // level 17
      {Likes, 13, 15, 22, 3.6, 2, "ee gg ccc aa ff bb aaa ee db aa gg cc ee bb gg"},
      {Likes, 11, 16, 20, 3.5, 2.5, "aa eca dg bc ec aa ga fa dea de fc gga ef ca bbg aa"},
      {Likes, 13, 16, 20, 3.5, 2.5, "db cca bg ea bb ccf dg ea dbc fa aa ga eeb fg ce bba", NoDustbin},
      // level 18
      {Coins, 473, 14, 20, 3.5, 2.5, "ba eg bb dea aa cg cf fga bg cg ea dd bg fga"},
      {Coins, 498, 14, 20, 3.3, 2.5, "bg aa ea bcg fa dda dga be ga aa bga ef ecg ga"},
      {Likes, 12, 16, 20, 3.3, 2, "eg ba dd fca aa eg ga bc de fa bcg bg aa eg dda ega"},
      // level 19
      {Coins, 660, 17, 20, 3.2, 2, "eg bca efg aa ba cfa gg ebg ec fc bb efa aa ega gg fa dba"},
      {Dishes, 34, 16, 20, 3.2, 2, "ef bg ega aaa db deg cfa ba gg ga bca eba ee bg bcg dea"},
      {Coins, 699, 18, 22, 3, 2, "dba gg eca bcg ef da ca bg efa fa ecg gg fbg ef ba eca aa fcg"},
      // level 20
      {Coins, 565, 14, 20, 3.3, 2, "bcg dg ea ec fa bba bc de fcg gaa efa bc beg fg"},
      {Coins, 580, 15, 20, 3.2, 2, "fg dba eg bca aa cg ef da bga def ba baa gg eca bb"},
      {Coins, 623, 17, 20, 3.2, 2, "dba gg ef be cga aa cf bb eea fgg db ea bca eg aa cga aa"},
    },
  };
  // Built on the first call and only handed out after that, so later calls cost next to nothing
  // and see the same object. A letter must not be used in a level before its dish is there. The
  // data keeps to this: b starts in level 2, e in 4, c in 7, f in 9 and g in 12, the numbers that
  // stand beside those dishes. Moving a dish to a later level therefore means going through the
  // strings of the earlier shifts too. There are also as many places as items, fifteen, in three
  // lines of five.
  return data;
}
