/*
 * Holds the items, dishes and shifts of truck 8 as one constant record. Dishes name their items by
 * row. Shifts name dishes by letter, a for the first to j for the tenth, so in the first level e
 * is the Bagel Burger, i the Cranberry Punch, and ei a group with both. The number after a dish's
 * picture is the level in which its letter first turns up: j, Christmas Bread, has 16 and appears
 * in level 16. Reordering the dishes would therefore change what the shifts ask for, and
 * kitchen.cpp numbers them in the same order.
 */
#include "trucks/table.h"
#include "trucks/truck08/burger.h"

// clang-format off
const TruckData& truck8::table() {
  using enum item::Row;
  // The items must stay in the order of item::Row, since a dish refers to them by that number:
  // Cream is 9 and has to be the tenth row. There are 15 items and 15 places, set in three lines
  // of five. A dish's level is the highest among its items: lettuce has 9 and bells 5, so the
  // burger with both has 9. In the untimed first shift the 7 equals the number of groups in its
  // string; in the Timed first shift of level 7 the same field holds 70 beside 15 groups.
  static const TruckData data = {
    .truck = 8, .name = "Burger", .pack = 3.1f, .cardPrize = {goods::MagicServe, 1},
    .unknownName = "Item",
    .items = {
      {"Bagel Bun", "T8_M_BurgerBuns.png", 1, {0, 1399, 2899}, {3, 5, 7}},
      {"Fridge", "T8_M_JelloFridge.png", 3, {0, 1999, 4999}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
      {"Grill", "T8_M_BurgetGrill.png", 1, {0, 1798, 4498}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
      {"Dispenser", "T8_M_Juicer.png", 1, {0, 2499, 4799}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
      {"Jello Plate", "T8_M_JelloPlate.png", 3, {0, 1799, 4199}, {}, {}, {}, {1, 2, 3}},
      {"Bagel Plate", "T8_M_BurgerPlate.png", 1, {0, 1598, 3799}, {}, {}, {}, {1, 2, 3}},
      {"Jello Syrup", "T8_M_JelloRaw.png", 3, {0, 1198, 3199}, {7, 9, 11}},
      {"Patty", "T8_M_BurgerPatty.png", 1, {0, 1398, 3598}, {7, 9, 11}},
      {"Lettuce", "T8_M_BurgerLettuce.png", 9, {0, 1198, 3799}, {3, 5, 7}},
      {"Cream", "T8_M_JelloCream.png", 11, {0, 1099, 3198}, {2, 4, 6}},
      {"Frier", "T8_M_BreadFrier.png", 16, {0, 1499, 4399}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
      {"Jingle Bells", "T8_M_BurgerBells.png", 5, {0, 1599, 3398}, {2, 4, 6}},
      {"Berries", "T8_M_JelloBerry.png", 7, {0, 998, 3499}, {2, 4, 6}},
      {"Christmas Bread", "T8_M_ChristmasBread.png", 16, {0, 1599, 3598}, {8, 10, 12}},
      {"Cranberry Punch", "T8_M_CranBerryPunch.png", 1, {0, 1698, 3398}, {10, 12, 14}},
    },
    .dishes = {
      {"Jello", "T8_R_Jello.png", 3, {JelloSyrup}, JelloPlate},
      {"Jello With Cream", "T8_R_JelloCream.png", 11, {JelloSyrup, Cream}, JelloPlate},
      {"Jello With Berries", "T8_R_JelloBerry.png", 7, {JelloSyrup, Berries}, JelloPlate},
      {"Jello With Cream And Berries", "T8_R_JelloCreamBerry.png", 11, {JelloSyrup, Cream, Berries}, JelloPlate},
      {"Bagel Burger", "T8_R_BurgerPatty.png", 1, {BagelBun, Patty}, BagelPlate},
      {"Bagel Burger With Lettuce", "T8_R_BurgerPattyVeg.png", 9, {BagelBun, Patty, Lettuce}, BagelPlate},
      {"Bagel Burger With Jingle Bells", "T8_R_BurgerPattyBells.png", 5, {BagelBun, Patty, JingleBells}, BagelPlate},
      {"Bagel Burger With Lettuce And Jingle Bells", "T8_R_BurgerPattyVegBells.png", 9, {BagelBun, Patty, Lettuce, JingleBells}, BagelPlate},
      {"Cranberry Punch", "T8_R_CranBerryPunch.png", 1, {CranberryPunch}},
      {"Christmas Bread", "T8_R_ChristmasBread.png", 16, {ChristmasBread}},
    },
    .key = "001012101102121110110110012021",
    .hard = "000030000330000003300000300030",
    .extra = "000001000010000000001000000000",
    .stations = {10, 20, 30},
    .places = {
      {209, 445}, {394, 445}, {579, 445}, {734, 445}, {909, 445}, {209, 242}, {384, 242}, {579, 242}, {764, 242},
      {949, 242}, {209, 36}, {384, 36}, {559, 36}, {794, 36}, {989, 36},
    },
    .nudges = {{0, 15, -20}},
    .shifts = {
      // level 1
      {Coins, 59, 7, 22, 5.2, 3, "e i e ei i e i"},
      {Coins, 99, 8, 22, 5.25, 2, "ei i e ei i e ee i"},
      {Coins, 59, 5, 24, 4, 3, "ei i e ei i", NoDustbin},
      // level 2
      {Coins, 89, 8, 26, 5, 2.5, "e i ei e i ee i ei"},
      {Coins, 124, 9, 20, 5.1, 2.5, "e ei ei i ee i e ei i"},
      {Coins, 148, 10, 23, 5, 2, "i ei e ei i e ei i ee i", NoBurntFood},
      // level 3
      {Dishes, 9, 8, 22, 4.8, 2, "a i a ei i a ai ei", NoDustbin},
      {Dishes, 11, 9, 20, 4.5, 2, "a ei ai e a ai e ai e", NoBurntFood},
      {Dishes, 12, 10, 22, 4.6, 3, "a i ei e aa ei ai e i i"},
      // level 4
      {Coins, 124, 10, 20, 4.6, 2, "a ei ai i ii ea ei ai ei a", NoDustbin},
      {Coins, 139, 10, 22, 4.6, 2.5, "e ei ai ai ei a ei ea ii i", NoDustbin},
      {Coins, 174, 11, 26, 4.6, 2.5, "ai ei ii e ai a ee aa i i ai", NoDustbin},
      // level 5
      {Coins, 224, 10, 21, 4.2, 2, "g gi a ai g ai gi ea i gi"},
      {Coins, 299, 11, 25, 4.5, 2, "g ai eg i aa g ea ii gi a eei"},
      {Coins, 400, 12, 26, 4.5, 3, "eg ai i ai gg ai ea i ga ei ai a", NoDustbin},
      // level 6
      {Dishes, 13, 10, 22, 4.2, 2, "e a gi a gi ee ai eg a ai"},
      {Dishes, 15, 11, 20, 4, 2, "ee ai gi ai i g ei ai g i e", NoBurntFood},
      {Dishes, 14, 10, 20, 4, 2.5, "i ee a eg i ei ii ai g ei", NoBurntFood},
      // level 7
      {Coins, 470, 70, 20, 4, 2, "c ci ggg i ai gc ai gi ci gc i ee ai gci gi", Timed | NoLostCustomer},
      {Coins, 659, 80, 20, 4, 2, "cc i eg ei gci ai ai gg c ii gc ea ii i cc", Timed | NoLostCustomer},
      {Coins, 574, 65, 20, 3.9, 2, "c ee gci ii ee aa ei gc ea ii ii ac eg i", Timed | NoLostCustomer},
      // level 8
      {Coins, 363, 10, 20, 3.8, 2, "g ci gc ei ai cc gg gi ci ci"},
      {Coins, 389, 11, 22, 3.8, 2, "ee cc gc ei ea ii ci aa ii cc i", NoBurntFood},
      {Coins, 464, 12, 28, 3.7, 2.5, "ii a gg ci gi ea aa ee gi ci ac eg"},
      // level 9
      {Likes, 11, 11, 22, 4.5, 2, "f hi aa i fh cc ef i hc ii ei", NoDustbin},
      {Likes, 10, 12, 22, 4.2, 2, "ff cc ei fi aa hi c fc fh ai i hi"},
      {Likes, 11, 12, 22, 4.1, 2, "ef ac fh c ei h cc ai hi e c fh"},
      // level 10
      {Coins, 484, 12, 20, 3.75, 2.5, "fh ai fh ac ai ea fc ai hh ai ac ai", NoBurntFood},
      {Coins, 524, 13, 22, 3.6, 2.5, "ff aa hh ci ii fh hi ea ac ei ai ehi ea", NoBurntFood},
      {Coins, 550, 12, 21, 3.6, 2.5, "f hi ci fc hi aaa ee ci hi fc fh ai", NoDustbin},
      // level 11
      {Coins, 524, 14, 20, 3.7, 2, "b bi ggg ii ea bb gi hi ii gb ii gbi hd d"},
      {Coins, 659, 65, 22, 3.6, 2.5, "b di gh di ai eee ad gi ea ii bbb ei hi ii h", Timed | NoLostCustomer},
      {Coins, 600, 60, 23, 3.9, 2, "ea ea di hi fb ef abd fb ai hd hd eei ai ii", Timed | NoLostCustomer},
      // level 12
      {Coins, 717, 75, 21, 3.6, 2.5, "gg b gbi abi di gb bdi egh ab ii eg aaa eh ii", Timed | NoDustbin},
      {Coins, 696, 15, 22, 3.6, 2, "ab hi ggi aa ea iii ei bbb hi gb gh iii ea gh ii", NoBurntFood},
      {Coins, 594, 70, 27, 3.6, 2.5, "fh bd fb ii eee aaa ii gi ci gd gc ea ii", Timed | NoBurntFood},
      // level 13
      {Dishes, 29, 14, 22, 3.8, 2.5, "ea ea hi adi hd ggg ii bbb hi hd gb ii egh ab", NoDustbin},
      {Dishes, 32, 15, 22, 3.9, 2.5, "fc fc iii fff di hh cc eee dd ii gg dd gbi gb hd", NoDustbin},
      {Dishes, 31, 15, 22, 3.9, 2.5, "hd hd ei ccc di gh gh ai egh aa gc cci ei gc ii"},
      // level 14
      {Coins, 888, 75, 22, 3.6, 2.5, "ee bd d hi di ff hd bi bbi ef hd eai ii hd ee hdi", Timed},
      {Dishes, 19, 10, 26, 3.5, 2.5, "ea gb dd iii bb gg ii dd hh ea", NoDustbin},
      {Dishes, 24, 12, 21, 3.4, 2.5, "eee aaa fi hi ci ff cd ci fc hd hd ii", NoDustbin},
      // level 15
      {Likes, 11, 60, 22, 3.9, 2, "h d gg dd ii eb gd ab gh ii gb aai eei", Timed | NoLostCustomer},
      {Coins, 549, 70, 22, 3.7, 2.5, "ef ab ad efh abd ii ii fb ea iii ii ei ei fbi fb", Timed | NoBurntFood},
      {Dishes, 27, 60, 22, 3.5, 2, "eg ab gb iii ea ea hd iii gc gc iii gg cc iii hab", Timed | NoBurntFood},
      // level 16
      {Coins, 929, 80, 27, 3.5, 2, "j gg ci aai ji hi gc cci eg hi ad gc iii ji hc eei di", Timed | NoDustbin},
      {Dishes, 27, 70, 22, 3.3, 2, "h gj dd eh cj gd ee ccc ii ef fc fh aj fc ej", Timed | NoBurntFood},
      {Likes, 13, 70, 22, 3.8, 3, "aaa j fff fb ii d hh fb dd gd adi fb ji ji gg", Timed | NoBurntFood},
      // level 17
      {Coins, 749, 16, 22, 3.6, 2, "ii j eee bbb hd ea ji aj ad ffi eh edi ef ii dj hi", NoBurntFood},
      {Coins, 969, 18, 26, 3.6, 2, "j gc hd gci ji ehi cd gh aji hd ea eai hd bj fb efi fb hd", NoDustbin},
      {Dishes, 35, 16, 22, 3.5, 2, "ea ea hdi ji ji ef fa ei bdd ffh di hj ai iii fj ei", NoBurntFood},
      // level 18
      {Coins, 979, 90, 22, 3.6, 2.5, "abd j egh gb ii dj hi ggi bb ea hd ji ad egc hi", Timed | NoBurntFood},
      {Coins, 1111, 80, 22, 3.8, 2.5, "gh jj bb iii ii gg bd jj hhh add egg ii cc ee iii jj", Timed | NoLostCustomer},
      {Likes, 14, 15, 25, 3.6, 2.5, "bb hh ji efh ii ji ad ac gi hi hj ci di ea ji", NoDustbin},
      // level 19
      {Coins, 1049, 90, 21, 3.6, 2.5, "ea gb gh bdj ii eee bbb ji hi di fh fji aa eai hd ccc jj fci fh cj", Timed},
      {Coins, 979, 80, 27, 3.5, 2.5, "f ci fc ea hd cj fff iii ccc ji ea di ehj ji gc", Timed | NoLostCustomer},
      {Dishes, 30, 60, 20, 3.3, 2, "bb hh ddi jj ji hd gh ea jj gc ad iii cj eaj gi", Timed | NoBurntFood},
      // level 20
      {Dishes, 43, 20, 28, 3.5, 2.5, "e gbi ji hdi ea ea bb hd eji fi edi fh hdi cc ji ad eg ji gji ii", NoDustbin},
      {Coins, 888, 18, 22, 3.5, 2.5, "j egg abb ii ji hj hd eaj fh fi aai fc fc hdj ji ea gac hj", NoDustbin},
      {Dishes, 29, 12, 20, 3.6, 2, "eh adi ji cci hdi gj gci eg ac jji eai ga", NoBurntFood},
      // level 21
      {Dishes, 39, 18, 22, 3.1, 2.5, "eg dj hj hdi ea gb jji aa hhi dj ee fc hji cj aji ac ef ii", NoDustbin},
      {Dishes, 40, 18, 22, 3.3, 2.5, "ff hcc ji ad ji ci aaj ef hdi ea gb gbj ji hd hd dj gbi ji", NoDustbin},
      {Dishes, 21, 10, 20, 3, 2.5, "gg bb hb jji gb ad eh eaj ii gb"},
      // level 22
      {Dishes, 34, 16, 20, 3.2, 2.5, "ea ea hd ji eji ccc hi gj hj adj eg ac gd ehi jj ai", NoBurntFood},
      {Coins, 714, 14, 22, 3.3, 2.5, "ji ji ggg bbb ji ea hd dj hj iii ji gg iii hd"},
      {Likes, 18, 20, 22, 3.5, 3, "ej aj iii gh gd eai ji ed hc fj fh cd ea jj ai fc ci jji dd hh"},
      // level 23
      {Coins, 624, 12, 27, 3.1, 2, "eg ac ji hh dd ji acj ac eh dj gji hj", NoBurntFood},
      {Coins, 777, 14, 21, 3.1, 2, "eeb gaa ji gb ea eg abj hd ji ji aai ej hdi ad", NoDustbin},
      {Dishes, 28, 13, 23, 3, 2.5, "ji hd gc ea hdi egi ej cc aji hc ee acd hj"},
      // level 24
      {Coins, 1122, 90, 22, 3.4, 2, "fi ci aci eh ji fj ddi ej dj aai hj di iii aa ee gb", Timed},
      {Likes, 14, 70, 25, 3.25, 2.5, "ea ggi cc hd ji ej ai hi di fj hh bj di eee ab ea", Timed | NoDustbin},
      {Likes, 13, 14, 22, 3.4, 2, "hd hd eaj ji ji cc gg gcj hj di eg ac hdj ji", NoDustbin},
      // level 25
      {Dishes, 29, 12, 22, 3, 2, "fd hdi jj eei ji gh bbb gj adi hj hhi eaj", NoDustbin},
      {Dishes, 20, 10, 22, 2.6, 2, "gc jj bd hh ii jj gg bbb hhh ji", NoDustbin},
      {Likes, 15, 15, 27, 3, 2, "hd hd iii jii bdi ea bj bi iii ii ea fh jj fji di", NoDustbin},
      // level 26
      {Coins, 1111, 76, 23, 3.1, 2.5, "ea fb hd jji aa eee bj fj fb ji iii di hhj bd ea bbi gg", Timed},
      {Coins, 900, 16, 22, 3, 2, "gc gcj ji eai hd dd eji cdj ea eh ccc hj gji ea gi gh", NoDustbin},
      {Coins, 650, 11, 23, 3, 2, "eg ab ggg ji adj ea bi iii eh ej fhd"},
      // level 27
      {Coins, 874, 15, 22, 2.8, 2, "fff bbb hj dj ea hd abi eh jj iii eaj iii ef ab jj"},
      {Coins, 525, 10, 21, 2.6, 2, "jj ggg aaa ji ea hd jj iii ea hd", NoDustbin},
      {Dishes, 31, 13, 21, 2.6, 2, "ii ffc cc ehj di hd aci fci ji iii eej hj hd", NoDustbin},
      // level 28
      {Likes, 11, 11, 22, 3, 2, "eee aaa jji ii ff cc dj hj hdi efh acd", NoBurntFood},
      {Likes, 20, 20, 22, 3.1, 2.5, "ff ccd ji ji ddi hd fcj ee aai hj iii gh gb bdj dj ii eei gb hj egj", NoBurntFood},
      {Likes, 11, 12, 21, 3, 2, "ji jj ed acc fj fh dd adi ej hji ii ea"},
      // level 29
      {Dishes, 39, 17, 18, 2.6, 2.5, "gg cc hh ddd iii ggg ea jjj di hi hji ii gg jji cd hji dd", NoBurntFood},
      {Dishes, 19, 10, 20, 2.3, 2, "g b bdi hh gbj hd jj bd gh eai", NoBurntFood},
      {Likes, 17, 17, 21, 2.6, 2, "fc ef ggg ccc jj jj ea ji hd gc eg ac ji hj dj ee aa", NoDustbin},
      // level 30
      {Dishes, 21, 10, 21, 2.5, 2, "gc gc hhj ccj ii hd gc ea gg cc", NoDustbin},
      {Likes, 11, 12, 22, 2.9, 2, "egh acd jj iii gh cd jj di gi bb hdj ea", NoDustbin},
      {Likes, 13, 14, 22, 2.9, 2, "gg dd egh ab ji jj ggg bb jj eai dd ggh aad ji", NoBurntFood},
    },
  };
  // Callers share this one record, filled during the first call. As it is static and const, the
  // reference can be kept for the rest of the program, and nothing about a player's progress can
  // be stored in it.
  return data;
}
