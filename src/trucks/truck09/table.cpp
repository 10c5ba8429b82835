/*
 * Holds the numbers of truck 9: what its items cost, what its dishes are made of, and what each of
 * its ninety shifts demands. Items come first and are referred to by position, so dishes name
 * their ingredients and plate through the Row enum. Shifts in turn refer to dishes by letter,
 * counted from a for the first dish to h for the eighth. Reordering items or dishes therefore
 * changes the meaning of everything that points at them, including the dish numbers in
 * kitchen.cpp. Levels unlock in the same way throughout: a dish has the level of its latest
 * ingredient.
 */
#include "trucks/table.h"
#include "trucks/truck09/chicken.h"

// clang-format off
const TruckData& truck9::table() {
  using enum item::Row;
  // Inside this function Bread or Sausage means the item row, since the using enum hides the Id of
  // the same name. Rows are filled by position, so an empty {} keeps later lists in place. Letters
  // in a group form one order: "dg" is chicken with fries. New letters wait for their dish's
  // level, so b first appears in level 3 and h in level 15. Level 1 opens with six groups and the
  // count 6; Timed shifts have 60 to 90 there instead. Level 3 asks for 10 dishes, and its first
  // string holds 12, so cutting orders can put a goal out of reach.
  static const TruckData data = {
    .truck = 9, .name = "Chicken", .pack = 3.1f, .cardPrize = {goods::NoBurn, 1},
    .unknownName = "Item",
    .items = {
      {"Soup Pan", "RZ1T9_I_SoupPan.png", 1, {0, 2199, 5499}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
      {"Chicken Pan", "RZ1T9_I_ChickenPan.png", 1, {0, 2499, 5799}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
      {"Fries Pan", "RZ1T9_I_FriesPan.png", 1, {0, 2998, 5599}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
      {"Soup Plate", "RZ1T9_I_SoupPlate.png", 1, {0, 1998, 4799}, {}, {}, {}, {1, 2, 3}},
      {"Chicken Plate", "RZ1T9_I_ChickenPlate.png", 1, {0, 2199, 5198}, {}, {}, {}, {1, 2, 3}},
      {"Soup Raw", "RZ1T9_I_SoupRaw.png", 1, {0, 1499, 3398}, {6, 8, 10}},
      {"Chicken Raw", "RZ1T9_I_ChickenRaw.png", 1, {0, 1498, 3598}, {6, 8, 10}},
      {"Bread", "RZ1T9_I_SoupBread.png", 3, {0, 1399, 3498}, {4, 6, 8}},
      {"Oven", "RZ1T9_I_CakeOven.png", 15, {0, 2499, 4999}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
      {"Fries", "RZ1T9_I_FriesPlate.png", 1, {0, 1598, 3499}, {8, 10, 12}},
      {"Sauce", "RZ1T9_I_ChickenSauce.png", 5, {0, 1099, 3498}, {4, 6, 8}},
      {"Cake", "RZ1T9_I_CakePlate.png", 15, {0, 2499, 3499}, {10, 12, 14}},
      {"Sausage", "RZ1T9_I_SoupSausage.png", 7, {0, 998, 2998}, {2, 4, 6}},
      {"Cabbage", "RZ1T9_I_ChickenCabage.png", 9, {0, 1198, 2998}, {2, 4, 6}},
    },
    .dishes = {
      {"Sausage Soup", "RZ1T9_R_Soup.png", 1, {SoupRaw}, SoupPlate},
      {"Soup With Bread", "RZ1T9_R_SoupBread.png", 3, {SoupRaw, Bread}, SoupPlate},
      {"Soup With Bread and Sausage", "RZ1T9_R_SoupBreadSausage.png", 7, {SoupRaw, Bread, Sausage}, SoupPlate},
      {"Chicken", "RZ1T9_R_Chicken.png", 1, {ChickenRaw}, ChickenPlate},
      {"Chicken With Sauce", "RZ1T9_R_ChickenSauce.png", 5, {ChickenRaw, Sauce}, ChickenPlate},
      {"Chicken With Sauce and Cabbage", "RZ1T9_R_ChickenBoth.png", 9, {ChickenRaw, Sauce, Cabbage}, ChickenPlate},
      {"Fries", "RZ1T9_R_Fries.png", 1, {Fries}},
      {"Cake", "RZ1T9_R_Cake.png", 15, {Cake}},
    },
    .key = "001110120211011110211012012221",
    .hard = "000000000303000300030000300330",
    .extra = "000001000000000100000000000001",
    .stations = {10, 20, 30},
    .places = {
      {209, 440}, {384, 440}, {559, 440}, {734, 440}, {909, 440}, {209, 242}, {384, 242}, {559, 242}, {734, 242},
      {909, 242}, {259, 36}, {459, 36}, {659, 36}, {859, 36},
    },
    .nudges = {{0, 0, -15}},
    .shifts = {
      // level 1
      {Coins, 40, 6, 22, 5, 3, "a dg a d ag d"},
      {Coins, 74, 7, 22, 5, 2, "a d ag g ad g ag"},
      {Coins, 124, 8, 22, 4.75, 2, "d ag dg a d ad gg a", NoBurntFood},
      // level 2
      {Coins, 94, 8, 22, 4.75, 3, "ag d ag dg a dg a d"},
      {Coins, 114, 9, 22, 4.5, 2.5, "d a dg a ad g dg ag d"},
      {Coins, 174, 9, 22, 4.5, 2, "ag d ag g ad g ag d ag"},
      // level 3
      {Dishes, 10, 8, 22, 4.2, 2, "b dg a bg dg b dg a"},
      {Dishes, 11, 9, 22, 4, 2, "bg d g ad b dg bg d a", NoDustbin},
      {Dishes, 14, 10, 22, 4, 2, "bg dg a bg gg dg bg d a bg", NoDustbin},
      // level 4
      {Coins, 274, 60, 27, 4.25, 2, "ag b dg ab g dg dg bb gg a", Timed | NoDustbin},
      {Coins, 198, 10, 22, 4.2, 2, "b ad g ad gg bg ad ag g b", NoDustbin},
      {Likes, 9, 10, 22, 4.2, 3, "g ad b gg bg dd a bg dg a", NoDustbin},
      // level 5
      {Dishes, 14, 10, 22, 4.1, 2, "e ag eg ag b dg g be a dg", NoDustbin},
      {Dishes, 15, 11, 22, 3.9, 2, "e bg ad g eg bb gg ag bd g e", NoDustbin},
      {Likes, 9, 11, 28, 3.8, 3, "be ag g dg ag be a dg a be g"},
      // level 6
      {Likes, 8, 11, 28, 3.9, 2.25, "dg ag be g ad e bg g be gg ag"},
      {Likes, 9, 12, 22, 3.9, 2, "ad bg g be gg e bg e dg ag g b", NoBurntFood},
      {Likes, 11, 12, 22, 3.8, 2, "de ab g gg ad be g gg b eg bg g", NoDustbin},
      // level 7
      {Coins, 504, 80, 22, 3.8, 2, "c e gg cg be eg bg ce eg d gg ac be de", Timed | NoLostCustomer},
      {Dishes, 24, 60, 22, 3.6, 2, "c cg de g be ag dg ee gg cc gg de eg cc", Timed | NoLostCustomer},
      {Dishes, 32, 70, 22, 3.6, 2, "ag be ccg dg de e acg dg abg ee ad beg dg ab dg", Timed | NoLostCustomer},
      // level 8
      {Likes, 11, 14, 22, 3.6, 2, "ab de ggg bc ee dg bbb dg gg ad deg ag cc eg", NoDustbin},
      {Likes, 13, 15, 22, 3.6, 2, "ce eeg ag ad eg bb deg cg ggg dd ad be cg eg adg", NoDustbin},
      {Likes, 10, 11, 22, 3.6, 2, "c de bg ggg be beg bb ee acg eg aag", NoDustbin},
      // level 9
      {Coins, 454, 12, 25, 3.6, 3, "f ag ce cf ggg bb ff ggg be cf dg dd"},
      {Coins, 509, 13, 22, 3.6, 2, "ad ddg bc ef aag ee adg gg ff ab adg adg cg", NoDustbin},
      {Coins, 524, 12, 22, 3.5, 2, "ad ad fg fg ggg ae ddg ab beg cg eg cf", NoDustbin},
      // level 10
      {Coins, 554, 14, 22, 3.6, 2, "aa dd gg beg ff be ccg ggg ee adg gg dd ffg be"},
      {Coins, 774, 70, 22, 3.4, 2, "ad eeg cc ad fg cf aaa ee adg bbb ddd gg beg cf gg", Timed | NoLostCustomer},
      {Coins, 595, 14, 22, 3.3, 2, "bf cf adg gg ee ggg bg fg cf aaa eee gg bg bc", NoDustbin},
      // level 11
      {Dishes, 29, 13, 22, 3.6, 2, "df ac adg gg def gg bcg df bbb gg dfg bg cf", NoDustbin},
      {Dishes, 32, 14, 22, 3.5, 2, "gg ccf bbe gg eeg ad ddg bb ef beg bb ff ggg bb"},
      {Dishes, 28, 13, 22, 3.5, 2, "gg ac efg aaa de ad bbg dg cf ac eg dfg ee", NoDustbin},
      // level 12
      {Coins, 585, 15, 22, 3.4, 2, "be be cfg ab deg cfg gg ad eeg gg aa gg ff beg dg", NoBurntFood},
      {Coins, 696, 16, 22, 3.4, 2, "ee bcg adg be be cfg ag eeg bb df ab cf deg cc adg gg", NoBurntFood},
      {Coins, 565, 14, 22, 3.4, 2, "gg be cfg bd aa ggg ab gg beg cg bg cfg gg ab", NoBurntFood},
      // level 13
      {Coins, 859, 75, 22, 3.3, 2, "cf cf gg bbb ee aag df cfg ag bbg def gg ad beg gg", Timed | NoLostCustomer},
      {Coins, 998, 90, 22, 3.3, 2, "bb eeg gg cff ccf gg beg dd aaa be ee bbg ff beg gg abg de", Timed},
      {Likes, 13, 15, 22, 3.5, 2, "eeg bb ff gg ccc eg dd bbg eeg gg gg beg cf cfg ag"},
      // level 14
      {Dishes, 29, 14, 18, 3.4, 2, "bb ee cfg ggg ad be ff be cf ggg cc ff ag ddg", NoDustbin},
      {Dishes, 34, 15, 22, 3.5, 1, "gg bbe eg ab ef beg cfg cf adg gg bb eeg bg ffg bc", NoDustbin},
      {Dishes, 28, 14, 22, 3.2, 2, "g aa ee ggg cf cf fg bb eee adg gg cf ab df", NoDustbin},
      // level 15
      {Dishes, 30, 16, 22, 3.2, 2, "h be bbg eg fg h ccc fff gg adg hg eeg hg bb def gg"},
      {Dishes, 41, 18, 22, 3.2, 2, "ee hg abc fg deg hg beg bc ef aah ddg gg abc def bh cg be ff"},
      {Dishes, 35, 16, 22, 3.1, 2, "h ae bdg adg hg bbb eeg fh ggg cf abc def ch ff hg ad", NoDustbin},
      // level 16
      {Coins, 809, 18, 22, 3.1, 2, "bbb ef hg hg ccg fh gg abg hg beg be hh aag cf beg dfg cf ch", NoBurntFood},
      {Coins, 879, 19, 22, 3.3, 2, "bbe hg eeg cc ff hg adg gg eee hg ccc dd be bhg adg ffg bg ch be"},
      {Dishes, 44, 18, 22, 3.3, 2, "bbf eh ddg cf aag beg df acg cf ffh hg eeg ah bbg ad bb cfh eg", NoDustbin},
      // level 17
      {Likes, 18, 18, 22, 3.4, 2, "bg eg hg bbb eee cc ffg hg ac def gg beg beh fg deg aa dd hhg"},
      {Likes, 16, 18, 22, 3.3, 2, "gg beh ac df bb bb deh abg de beg hg hg aaa eee hg cfg cf ad"},
      {Likes, 17, 18, 22, 3.3, 2, "cf ddg bb cf cfg hh cg fh be aah eeg fg bbg hh ddg ad cfg hg"},
      // level 18
      {Dishes, 44, 19, 22, 3.2, 2, "cf bbh ee ggg ab de cfg beh cf hhg dd bbb ff hg beh bbg ee cfg ch", NoDustbin},
      {Dishes, 43, 20, 22, 3, 2, "cc ff hh ab eg ggg bh fh ad de be ad bb eeh hg fg abc hg ffh beg", NoDustbin},
      {Dishes, 39, 16, 22, 3.2, 2, "be ehg gg beh abc def bg ehg ad fg ccc fff ehg bb adg be", NoDustbin},
      // level 19
      {Coins, 1001, 80, 22, 3.2, 2, "aah fff bb hg gg ccc gg eee bh ddg fg cf dfh adg ad beh cf bbg ee ahg", Timed | NoLostCustomer},
      {Coins, 1049, 20, 21, 3.2, 2, "eee bb ffg hh ag be cfh cfg gg ddg bbh ee cf ahg adg cc fff hh bbg eg", NoDustbin},
      {Likes, 18, 20, 21, 3.1, 2, "bb ef chg efg ah de bh beg gg cf be hhg ad be cfg adh ee abc ef bhg", NoDustbin},
      // level 20
      {Dishes, 34, 15, 22, 3.1, 2, "be ccf hg eh ad bb eeg cf cfh ad hh bbb gg fff hg"},
      {Likes, 13, 60, 22, 3.2, 2, "bhg ff ccg adg hg be bb efg gg hh aag eh cf dd", Timed},
      {Dishes, 30, 65, 22, 3.1, 2, "ddd aa cfg hg bh bbg ff ccg eee hh de bcg cf", Timed | NoLostCustomer},
      // level 21
      {Coins, 854, 18, 20, 3.1, 2, "hhg cf be beg fg cc eee bh adg hg beg cf ddg bbb hg eh efh aag", NoDustbin},
      {Dishes, 27, 12, 22, 3.1, 2, "bbg fh eeh aaa eg ffg hg be ddh ce bb fh", NoDustbin},
      {Likes, 14, 16, 26, 3.3, 2, "aa eeg bh fh cc eee cg gg beg hh efh ae beh cf be ff", NoDustbin},
      // level 22
      {Likes, 17, 17, 22, 3.1, 2, "beg fh ggg bc ef hh ccc eg ffg hg def bbg ff cch eg aa beg"},
      {Likes, 17, 19, 24, 3.1, 2, "hh abc def gg bhg cf beg beh hg hg ccc hg fff ggg gg hg ggg be", NoBurntFood},
      {Likes, 11, 12, 22, 3, 2, "cfg beg cf hh efh bbg ee cf bbg fh eee hg", NoDustbin},
      // level 23
      {Coins, 834, 18, 22, 3, 2, "eee bb fh cfg be df ac hhg be be cfh aa ddh cf ggg hh eeg fg", NoBurntFood},
      {Coins, 1149, 90, 22, 3, 2, "ffh bh bcg ee hhg bbb ff hh adg de gg eee ah dh ffh bb eeg cc def gg", Timed | NoLostCustomer},
      {Likes, 15, 16, 22, 3, 2, "cfg be aa abc be hh cc ffg hg ggg eg def bb beg fh gg", NoDustbin},
      // level 24
      {Coins, 1009, 75, 22, 2.8, 2, "bbb eee hh ggg aaa ddd cc ff hhh bb eee aa hh fff ggg gg ee cc", Timed | NoLostCustomer},
      {Coins, 1299, 90, 24, 2.7, 2, "cf cfg hhg def abc hh fg ccg ddd hh bbb hg eeg cfh ad ggg gg cch ff ddg", Timed},
      {Likes, 12, 14, 22, 3, 2, "ee cf bbg hg hhg be cc ff beh ffg cfg bbb ggg hg", NoDustbin},
      // level 25
      {Coins, 699, 15, 22, 3, 2, "bb bbh ffg eh ch ccg hh ffg cf hg ggg ad ddg fhg ee", NoBurntFood},
      {Coins, 1149, 84, 22, 2.8, 2, "eeh ff bbg ad bch hh beg cfh gg abb dff ad eeh bbg cg ee bhg hh ccg fg", Timed | NoBurntFood},
      {Likes, 16, 16, 22, 3, 2, "beg eh cfh be ddh hh eee gg hhg ffg beg cfg hh ggg bh cg", NoBurntFood},
      // level 26
      {Coins, 899, 15, 22, 2.9, 2, "cfh fh beg ee bbb fff eh beg cc aah hh def bcg cf bbg"},
      {Coins, 659, 12, 22, 2.8, 2, "aaa hhh fff dd bbg hh be eeg ad cch bhg ehg", NoDustbin},
      {Likes, 12, 12, 22, 2.8, 2, "hh ff ee ggg hg de cf ehg bhg gg bb fhg", NoBurntFood},
      // level 27
      {Dishes, 30, 14, 24, 2.6, 2.5, "ff cc ggg cf hhg aa ef bch fh fh fh bb ccg gg", NoDustbin},
      {Dishes, 34, 16, 21, 2.5, 3, "bbb fg ef hh ggg ee ac bc eh ggg ef bb eg efh cf hh", NoBurntFood},
      {Dishes, 23, 10, 22, 2.6, 2, "ac hhh ee cc bbb ddg ef cfg be hhh", NoBurntFood},
      // level 28
      {Dishes, 28, 13, 22, 2.6, 2, "cf cfh ggg ee be cf eeg bb hh ff be adh cc"},
      {Dishes, 21, 10, 24, 2.6, 2, "ddd fg ccc eh eg ef bh adh cf hh", NoDustbin},
      {Dishes, 24, 10, 22, 2.5, 2, "hg hhg ffg beh bb ee acc dff gg cf", NoDustbin},
      // level 29
      {Likes, 18, 74, 22, 2.9, 2, "ff cc aah eeg hh ggg cf ff cf hhh bbe hg hg bhg ee", Timed | NoDustbin},
      {Coins, 594, 10, 22, 2.6, 2, "bb def hh ggg gg cc ffh ee bbh be", NoDustbin},
      {Likes, 10, 10, 22, 2.6, 2, "bbe eeh hg hhg cfg cf hh beg ahg hh", NoDustbin},
      // level 30
      {Likes, 16, 16, 20, 3, 2, "gg hhh bb ee ffg hhg cc cf aaa ee ccc hg ggg fff be abh", NoBurntFood},
      {Likes, 16, 16, 22, 3.1, 2, "ggg ff ccc bg ch dfg ee bbh hh ggg ef be beh hg fhg cc"},
      {Dishes, 32, 14, 22, 2.6, 2, "be ffg cf bb eeh ad fff gg beg cf bb hhg hh ef", NoDustbin},
    },
  };
  // The same object comes back on every call, built once on the first. After an edit, these sizes
  // should still agree: fourteen items with fourteen places, three shifts to a level, and thirty
  // digits in each of key, hard and extra for the thirty levels. The places form two rows of five,
  // 175 apart, and one of four, 200 apart, all centred on x 559, so a fifteenth item needs a place
  // of its own. An item's level must also match the level at which its dish letter first turns up
  // in the shifts.
  return data;
}
