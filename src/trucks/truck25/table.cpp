/*
 * Holds the data of truck 25 as one constant: its items, its dishes and the shifts of its thirty
 * levels. The lists refer to each other by position. Dishes name their items through item::Row,
 * whose values are places in the item list, so that enum in wrap.h and the list must keep the same
 * order. The letters of a shift stand for dishes in list order, a for the first and j for the
 * tenth, so a dish inserted in the middle would change what the existing shifts ask for.
 */
#include "trucks/table.h"
#include "trucks/truck25/wrap.h"

// clang-format off
const TruckData& truck25::table() {
  using enum item::Row;
  // The using enum above makes Spinach mean the item row, 11; without it the name would be the
  // piece id of wrap.h, 13. In each item the lists that are filled run in parallel: Bread has 0
  // and 3499 with 9 and 11 beside them, so a step added to one list must be added to the others.
  // The level of a dish is the highest among its items: Chicken Combo uses items of levels 1, 3, 9
  // and 11 and so starts at 11.
  static const TruckData data = {
    .truck = 25, .name = "Wrapped Chicken", .pack = 3, .cardPrize = {goods::InstaServe, 1},
    .unknownName = "",
    .items = {
      {"Chicken Plate", "RZ1T25_UP_WCPlate.png", 1, {0, 1999, 7998}, {}, {}, {}, {1, 2, 3}},
      {"Oven", "RZ1T25_UP_Oven.png", 1, {0, 2998, 10001}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
      {"Bread Plate", "RZ1T25_UP_BreadPlate.png", 1, {0, 2201, 7499}, {}, {}, {}, {1, 2, 3}},
      {"Toaster", "RZ1T25_UP_Toaster.png", 1, {0, 2499, 8502}, {}, {7, 5, 3}, {20, 19, 18}},
      {"Chicken Raw", "RZ1T25_UP_WCRaw.png", 1, {0, 1801, 5001}, {8, 10, 12}},
      {"Bread", "RZ1T25_UP_Bread.png", 1, {0, 3499}, {9, 11}},
      {"Soup Pot", "RZ1T25_UP_SoupPot.png", 5, {0, 2399, 5999}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
      {"Soup", "RZ1T25_UP_SoupStorage.png", 5, {0, 2801, 4499}, {5, 7, 9}},
      {"Cake Raw", "RZ1T25_UP_CakeRaw.png", 7, {0, 3501}, {6, 8}},
      {"Oven", "RZ1T25_UP_CakeOven.png", 7, {0, 6001}, {}, {6, 4}, {0, 0}, {1, 2}},
      {"Egg Raw", "RZ1T25_UP_EggRaw.png", 14, {0, 3001}, {6, 8}},
      {"Spinach", "RZ1T25_UP_Spinach.png", 3, {0, 2199}, {2, 4}},
      {"Lemon", "RZ1T25_UP_Lemon.png", 9, {0, 3801}, {4, 6}},
      {"Sauce", "RZ1T25_UP_Sauce.png", 11, {0, 4001}, {5, 7}},
      {"Strawberry", "RZ1T25_UP_Strawberry.png", 16, {0, 2499, 5001}, {2, 4, 6}},
    },
    .dishes = {
      {"Chicken", "RZ1T25_R_WC.png", 1, {ChickenRaw}},
      {"Chicken With Spinach", "RZ1T25_R_WCSpinach.png", 3, {ChickenRaw, Spinach}},
      {"Chicken With Spinach And Lemon", "RZ1T25_R_WCSpinachLemon.png", 9, {ChickenRaw, Spinach, Lemon}},
      {"Chicken With Spinach And Sauce", "RZ1T25_R_WCSpinachSauce.png", 11, {ChickenRaw, Spinach, Sauce}},
      {"Chicken Combo", "RZ1T25_R_WCCombo.png", 11, {ChickenRaw, Spinach, Lemon, Sauce}},
      {"Toast Bread", "RZ1T25_R_Bread.png", 1, {Bread}},
      {"Toast Bread With Soup", "RZ1T25_R_BreadSoup.png", 5, {Bread, Soup}},
      {"Cake", "RZ1T25_R_Cake.png", 7, {CakeRaw}},
      {"Cake With Strawberry", "RZ1T25_R_CakeStrawberry.png", 16, {CakeRaw, Strawberry}},
      {"Khachapuri", "RZ1T25_R_Khachapuri.png", 14, {EggRaw}},
    },
    .key = "010011021010220100210211021111",
    .hard = "000000020003030303033030300303",
    .extra = "000100000001000000000000001000",
    .stations = {10, 20, 30},
    .places = {
      {215, 440}, {395, 440}, {575, 440}, {755, 440}, {935, 440}, {215, 242}, {395, 242}, {575, 242}, {755, 242},
      {935, 242}, {215, 39}, {395, 39}, {575, 39}, {755, 39}, {935, 39},
    },
    .shifts = {
      // level 1
      {Dishes, 11, 10, 22, 4.5, 2.5, "a f af a f a ff a a f"},
      {Likes, 9, 12, 22, 4.1, 2, "f a f a f a f a a aa a ff"},
      {Dishes, 13, 12, 20, 4, 2, "f a f aa af af a ff a f ff a"},
      // level 2
      {Coins, 129, 11, 22, 4, 2, "aa a af a ff f aa f a f f"},
      {Coins, 149, 12, 22, 4, 2, "f af ff ff a a ff a a f af a"},
      {Likes, 10, 12, 22, 4, 2, "af a a ff f a aa f a f ff a"},
      // level 3
      {Dishes, 17, 13, 22, 4, 2, "b f bb ff f a fa b af b ff f a"},
      {Coins, 219, 14, 22, 3.9, 2, "f f aa f bb a a ff a ff f f ab f"},
      {Dishes, 16, 12, 20, 3.9, 2, "ff af f f ff a af f a a bb f"},
      // level 4
      {Coins, 259, 14, 22, 3.8, 2, "f bb a ff bf ab f f aa f a f bf f"},
      {Dishes, 21, 15, 22, 3.8, 2, "ff a b f a af f af a bb b ff bf ff b"},
      {Dishes, 23, 15, 22, 3.9, 2, "af ff f ba aa b af fb ff b ff b a f af"},
      // level 5
      {Coins, 294, 15, 22, 3.8, 2, "g ff f g fg f b bg aa b a g af a ab"},
      {Dishes, 24, 16, 22, 3.8, 2, "a ff ag ab fg a f fa b ff fg a aa bb a g"},
      {Likes, 11, 13, 22, 3.8, 2, "g b aa f b aa f af gf ff fg a b"},
      // level 6
      {Likes, 13, 15, 22, 3.8, 2, "ab g aa a ff ab g ag a ff b g af ff g", NoLostCustomer},
      {Likes, 15, 16, 22, 3.8, 2, "bg bf bb ff bg a b f fg ag ag f aa aa f f"},
      {Coins, 398, 16, 22, 3.8, 2, "aa bf fg g f bb f ff ga g f a bg bb ab af"},
      // level 7
      {Coins, 324, 16, 22, 3.8, 3, "h ff fg ff h b fb ag hh a af bg fh bf aa ag"},
      {Coins, 374, 17, 22, 3.8, 2, "bb bg a g bb bf h f af gh ah ff f gh aa fh ab", NoLostCustomer},
      {Likes, 15, 17, 24, 3.8, 2, "ag bh h fh aa fg fg b fh fh bb b a fg af ff aa"},
      // level 8
      {Coins, 449, 18, 22, 3.8, 2, "ag ab bh g af aa ff bh ff h ga bf bf fg af fh af ff", NoBurntFood},
      {Dishes, 34, 18, 22, 3.8, 2, "bh fb bg gah af f ff af h fg ag bh aa af bf ag hh ff", NoDustbin},
      {Likes, 16, 18, 22, 3.8, 2, "bf bh ff ah f gh af ff gg af ab ahb bf ab bf aa ff bh", NoDustbin},
      // level 9
      {Dishes, 35, 18, 22, 3.8, 2, "cc af ag gh bf bhg ff bb ag hf aa ac fh cg fh cf bf ff"},
      {Dishes, 39, 19, 22, 3.8, 2, "afg ff ff f ag ag bh ca ff fg bc fb cg cg ff ffh aa ah bch", NoLostCustomer},
      {Coins, 624, 16, 22, 3.7, 2, "ag cg cg fh ff aa bh bf gfc bg cf ff bf hh fh ac"},
      // level 10
      {Coins, 499, 16, 22, 3.8, 2, "fg ha ff hh g bb fh bh ach af abg acf ba ch cf cc"},
      {Coins, 629, 75, 22, 3.8, 2, "cf cgg ac ab bg aff acf aa cc fh h bg fh hh ah ff", Timed},
      {Likes, 12, 14, 22, 3.8, 2, "cf ff cf ff cf hh gh fb ahh bg fh bc hc gh"},
      // level 11
      {Coins, 659, 18, 22, 3.7, 2.5, "d ff aa bf fh be ff ad fff fg afh bd bgh ddg dh hf fa af"},
      {Dishes, 40, 19, 22, 3.7, 2, "cd gd b ff df agh bf bd be ff dfg bfg gh eh ag hh aa ahg ff", NoBurntFood},
      {Coins, 799, 19, 22, 3.8, 2, "ff bb eg hh ae ef gg abf fh dg bfg bf bf dhh ah dg ad ff fa", NoBurntFood},
      // level 12
      {Coins, 849, 21, 22, 3.6, 2, "bgh ff ea gbd fg ff b gh de ff ch af ch eeh ff hg bh aca bf ha ff", NoLostCustomer},
      {Dishes, 45, 21, 22, 3.6, 2, "fh hh bf eh ccd fg gh ff dgh fh hd bg ef be fc ff bb acd bf ff ffg", NoBurntFood},
      {Likes, 15, 16, 23, 3.8, 2, "bc ee ff fgh aa ag gf gh ch ch ffe gh ff fg b cf", NoBurntFood},
      // level 13
      {Coins, 879, 20, 22, 3.8, 2, "ah ace ff gg fg dh ef cf ah af ff af af hh aa gh abg afg ef cf", NoBurntFood},
      {Dishes, 44, 20, 22, 3.8, 2, "deg aab af ef ef hg fgf dfe fg afh dh aa ff af ee bh hh gg ffd bc"},
      {Likes, 15, 17, 22, 3.8, 2, "dfh hd ce be aa af fgg dd f fh ee ag hh ef fg bg", NoLostCustomer},
      // level 14
      {Coins, 814, 21, 22, 3.6, 2.5, "j fj ga gj jj ad bb jff bf ff bb fg jg fd aa bjj be bfg bf gfe gj", NoBurntFood},
      {Coins, 574, 14, 22, 3.7, 2, "bc jj aa af ffb gj gg fh ff bej be gj beh bf", NoLostCustomer},
      {Dishes, 36, 18, 21, 3.5, 2, "aa jj ff bb gg hh cc ff jj eee gg hh ff dd jj gg aa ff", NoDustbin},
      // level 15
      {Coins, 668, 17, 22, 3.5, 2, "aej f bc ga gh bb cf eef cd gh fg ff aj hh ff afj gjj", NoBurntFood | PaysAnyway},
      {Likes, 19, 21, 22, 3.6, 2, "e dd jh fff be ff ef af fhj ah aa gg ejj ac fj bh bg b hj fg bfg", NoBurntFood},
      {Coins, 899, 20, 22, 3.5, 2, "be af aa ffg cf fh ch ff bh ef bb bg ahj hjj ff fgj fhj cg bb gj", NoLostCustomer},
      // level 16
      {Dishes, 49, 22, 22, 3.5, 2.5, "i fj dd bff eei hjj bb fi dj abj bb aib ag dgj eff fj ff di gg fg ef ei"},
      {Coins, 949, 22, 22, 3.5, 2, "ff gfj gj fh ee abf bi gg aai fg bj fgg ff cii gi ij jcf fi ebb ahj ec cc"},
      {Likes, 17, 17, 22, 3.6, 2, "de ij bg aa fg ff df ad ij def ii fh fjj hi fff fij dff", NoLostCustomer},
      // level 17
      {Coins, 1274, 28, 22, 3.5, 2, "jj ff ah cdb afh bg aj ef dj ei bff ii jgg fg ff fh jbj acc fi bch bcf fg af fgj agj bb aaf aj", NoBurntFood},
      {Coins, 1049, 21, 22, 3.6, 2, "bii gjj bff eg ef bj hij jj bde gi ffh ff aj hh dd jfb ab ff ggg df eg", NoBurntFood},
      {Dishes, 64, 27, 22, 3.5, 2, "gg aj bfd de hi gf fi ia hb dj fff fbg hh ii cfg aff jfd eh fj bbh eg aef bf fj egg agi ecc", NoLostCustomer},
      // level 18
      {Dishes, 40, 17, 22, 3.6, 2, "gjf ij dfj ai ibb ggi gi fg abf jf adh dde aa ae ff aa ff", NoDustbin},
      {Dishes, 59, 25, 21, 3.6, 2, "bib aif ff cff eg aab fff aa bij fg ef aef af ff cd bff gg df hj ah hb aci jj fj cfh", NoLostCustomer},
      {Dishes, 24, 11, 22, 3.6, 2, "dg bi gbe aa jj efj bdf fh ai ab ii", NoLostCustomer},
      // level 19
      {Dishes, 71, 30, 22, 3.5, 2, "dg bj afg fj ff fe abi dgh ai gij jd bfg dgj ii afj hh ad ffg bb fgj dgi ia ad afj hb gg fh adf eb fi", NoBurntFood},
      {Likes, 21, 23, 22, 3.6, 2, "ai fff jg df gj eg gc jjb af cf jj ab hcf aa bgj ii ff gha aaf ee fhj af bi", NoLostCustomer},
      {Dishes, 21, 11, 22, 3.4, 2, "jj cd gi dg hj fg fg bb ic hj ee", NoLostCustomer},
      // level 20
      {Likes, 22, 26, 22, 3.6, 2, "bh fg ac dj ja cj gg af ff ef bff cgj ff agh hh hhj fi ef gba ai gb jj fij aae ac ej"},
      {Coins, 1298, 28, 22, 3.6, 2, "eef aa ff dfj afg af ab jj ff gg cff bgf gj ghj afj gj aeg bi gi ee jhi aa fgj cd iic ah fh ag", NoDustbin},
      {Likes, 13, 13, 23, 3.6, 2, "aa ej bfi af aij gg bcc bg ac ffi fhh gg j", NoBurntFood},
      // level 21
      {Coins, 1439, 30, 22, 3.5, 2, "ci hh aff adj ebb ehj be fg jf bbi if fff bi gg ab dhh aj bj ff ghj de ff ahj cfg gba df gad gi gj hd"},
      {Likes, 18, 19, 22, 3.5, 2.5, "bf ce fj bbi cf fgj jg ff afj hj fj eij ee gg ff b bf hi ac"},
      {Coins, 749, 15, 22, 3.3, 2, "ba ej bj afh ag bbi fhj beg ff ee dg ij ff gi cfg", NoDustbin},
      // level 22
      {Dishes, 42, 18, 22, 3.5, 2, "jbi db fh fgi ejj ff fjj aij fi hj gg dg ff dd ef aee ei fdh", NoLostCustomer},
      {Coins, 1449, 27, 22, 3.5, 2, "efj bbc hh bc ff cg bhj cc ei ff bbg cgj ej faf bfj ci ff cgj cg gj ef fj ijf bfh jj gi fgi", NoBurntFood},
      {Dishes, 37, 75, 22, 3.5, 2, "ff bd bff egi bi fh eh cgg bh aj jc jj efi ij ccc dgi ff", Timed | NoBurntFood},
      // level 23
      {Likes, 14, 70, 22, 3.4, 2.5, "bej bb gg fjj ffa aeh bb fb fh dfg gf eh ag ii", Timed},
      {Likes, 27, 29, 22, 3.4, 2, "fgi bgj cbe agi fh fa bj cj ff fda cef gi ff ag gh bb gi gg hg be hj gg ah jj hj dg fa jj aej", NoBurntFood},
      {Dishes, 27, 12, 21, 3.1, 2, "ee fgh hj cfj gj ai ci gjj ab bfj ff aa", NoDustbin},
      // level 24
      {Coins, 827, 18, 22, 3.4, 2, "deg hh ffh ej gg ff adj jjj be dei djb cc gj bbg fj fj dfj bf", NoDustbin},
      {Dishes, 68, 29, 22, 3.4, 2, "fjj ab bb bff gg bdg ff cgi gg hb dj dfh cfh dh ee gh ee ghh fjj af be ggf jee fj jj bcf fh ef ai"},
      {Dishes, 31, 13, 22, 3.3, 2, "cc bhj cfj bf fg gg hhj feg aii bi eg ccc fg", NoDustbin},
      // level 25
      {Coins, 1070, 21, 21, 3.3, 2, "gi fej ch ee efj fcg af fh cfg gg bcj bi ff ej ff fh ic cef bfg fff bei", NoBurntFood},
      {Coins, 1049, 21, 22, 3.3, 2, "ia bb fg aa ih be gj bef agg ff fg bb bij fj cg cij fgg dh gh aj bfj", NoLostCustomer},
      {Likes, 16, 16, 22, 3.4, 2, "fij cf ef aa jf af eg fij ee jj bf afg afi gg ci ffg"},
      // level 26
      {Dishes, 34, 15, 22, 3.3, 2, "bfj bgj bf bfg dd bi jg jj afj bbf ff hh gi ae be"},
      {Coins, 1499, 30, 22, 3.4, 2, "hhj aa bh jj fg eij fi gg bff agi eef bcf jj fgh fgh bf bf fgg aae ei ab cf ii fj gi fbg bf be bb ei"},
      {Likes, 11, 12, 22, 3.4, 2, "ffg ij gg dg ef ff ii hj bg abj dfj aag"},
      // level 27
      {Coins, 554, 12, 22, 3.3, 2, "dij bhi ff jgf de fg bj ff bh ff igj bgb ef", NoBurntFood},
      {Likes, 19, 21, 22, 3.2, 2, "cej dij ff fg ceh hj ag fh bhj aac agi ff bj jf fg ab ff acg gj cc ff", NoBurntFood},
      {Dishes, 28, 12, 22, 3.2, 2, "aa aii bf aj fhi acj hj bjh eg gg cfj aa", NoDustbin},
      // level 28
      {Dishes, 51, 22, 21, 3.2, 2, "cce fgi abf ggf eg ga fh ii bi hh bf afi bgh bb ace af ch cgh bh eg gi ff"},
      {Coins, 989, 18, 21, 3.2, 2, "aff gj cc ej aeg efj cg jj fg ff aj gj aaj ef gjj egj bgj aa", NoBurntFood},
      {Likes, 13, 15, 23, 3.3, 2, "cd hjf bf ee fhh fh gii jj bf ah jj fg bj fgj cc"},
      // level 29
      {Coins, 524, 10, 21, 3.2, 2, "fa gg fj jjg eg ii fh afh bef ea"},
      {Likes, 25, 27, 23, 3.3, 2, "ffg bii ceh dgj gg fj daj aj cb ef fgj gh ff aa gfc bc bj ghi jj cgj eei bh ag bh hjg gg dg"},
      {Dishes, 24, 11, 21, 3.1, 2, "jj gh ha abc fgj gb aj ee bb gge gj", NoDustbin},
      // level 30
      {Likes, 13, 14, 22, 3.3, 2, "bi caa jj cf bfg fff bf fg jha bfi ci gh ab ee", NoLostCustomer},
      {Coins, 498, 11, 23, 3.2, 2, "eh gbi gij jj bf fi fae cg ff ab ff", NoLostCustomer},
      {Dishes, 32, 15, 21, 2.8, 2, "af bg jh ig bbb ff hh jjf gg eee bb ii bbf gg jj", NoDustbin},
    },
  };
  // The table is built on the first call and shared by later ones, so the reference stays valid
  // after the return. In the shifts above, three entries make a level, and a letter first turns up
  // at the level of its dish: g at 5, h at 7, i at 16. Using a letter earlier would ask for a dish
  // before its level. The very first shift has ten groups of letters, matching its third number,
  // and they hold 12 dishes against a goal of 11, which leaves one to spare.
  return data;
}
