/*
 * Holds the figures for truck 7 in one constant: the items with their values for three steps, the
 * ten dishes made from them, and the shifts of forty levels. Dishes refer to items by the names of
 * item::Row, so the order of the item rows and that enum belong together. kitchen() numbers the
 * same dishes 501 to 510 in the order they have here, Confit first and Juice last, so keep the two
 * orders in step when a dish is added or moved.
 */
#include "trucks/table.h"
#include "trucks/truck07/waffle.h"

// clang-format off
const TruckData& truck7::table() {
  using enum item::Row;
  // Each of the forty levels has three shift rows, 120 in all, and key, hard and extra are forty
  // digits long, so adding a level touches all four. Blanks split the text of a row into groups of
  // the letters a to j, ten letters for ten dishes; a first turns up at level 20, the number
  // Confit carries. In the very first row the 6 matches the six groups of b j b j bj b. Timed rows
  // hold another kind of figure there: the first one, in level 6, has 50 beside ten groups.
  static const TruckData data = {
    .truck = 7, .name = "Waffle Icecream", .pack = 2.9f, .cardPrize = {goods::InstaServe, 1},
    .unknownName = "Item",
    .items = {
      {"Waffle Machine", "RZ1T7_M_WaffleMachine.png", 1, {0, 1999, 4399}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
      {"Pork Pan", "RZ1T7_M_PorkPan.png", 3, {0, 2198, 4798}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
      {"Juice Mixer", "RZ1T7_M_JCMixer.png", 1, {0, 2498, 4999}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
      {"Waffle Plate", "RZ1T7_M_WafflePlate.png", 1, {0, 1998, 3999}, {}, {}, {}, {1, 2, 3}},
      {"Pork Plate", "RZ1T7_M_PorkPlate.png", 3, {0, 2199, 4399}, {}, {}, {}, {1, 2, 3}},
      {"Waffle Dough", "RZ1T7_S_WaffleDough.png", 1, {0, 1798, 3798}, {6, 8, 10}},
      {"Pork Raw", "RZ1T7_S_PorkRaw.png", 3, {0, 2398, 4399}, {6, 8, 10}},
      {"Fruits", "RZ1T7_S_PorkFruits.png", 11, {0, 1599, 3798}, {3, 5, 7}},
      {"Choco Cream", "RZ1T7_S_WaffleChoco.png", 5, {0, 1599, 3499}, {3, 5, 7}},
      {"Confit Pan", "RZ1T7_M_ChickenPan.png", 20, {0, 2498, 4999}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
      {"Spinach", "RZ1T7_S_PorkSpinach.png", 7, {0, 1499, 3198}, {2, 4, 6}},
      {"Icecream", "RZ1T7_S_WaffleIcecream.png", 9, {0, 1698, 3699}, {2, 4, 6}},
      {"Confit Plate", "RZ1T7_M_ChickenPlate.png", 20, {0, 1399, 4199}, {6, 8, 10}},
      {"Juice Glass", "RZ1T7_M_JCGlass.png", 1, {0, 1399, 3998}, {7, 9, 11}},
    },
    .dishes = {
      {"Confit", "RZ1T7_R_Chicken.png", 20, {ConfitPlate}},
      {"Waffle", "RZ1T7_R_Waffle.png", 1, {WaffleDough}, WafflePlate},
      {"Waffle With Icecream", "RZ1T7_R_WaffleIcecream.png", 9, {WaffleDough, IceCream}, WafflePlate},
      {"Waffle With Choco", "RZ1T7_R_WaffleChoco.png", 5, {WaffleDough, ChocoCream}, WafflePlate},
      {"Waffle With Icecream And Choco", "RZ1T7_R_WaffleChocoIcecream.png", 5, {WaffleDough, IceCream, ChocoCream}, WafflePlate},
      {"Pork", "RZ1T7_R_Pork.png", 3, {PorkRaw}, PorkPlate},
      {"Pork With Fruits", "RZ1T7_R_PorkFruits.png", 11, {PorkRaw, Fruits}, PorkPlate},
      {"Pork With Spinach", "RZ1T7_R_PorkSpinach.png", 7, {PorkRaw, Spinach}, PorkPlate},
      {"Pork With Spinach And Fruits", "RZ1T7_R_PorkSpinachFruits.png", 11, {PorkRaw, Fruits, Spinach}, PorkPlate},
      {"Juice", "RZ1T7_R_Juice.png", 1, {JuiceGlass}},
    },
    .key = "0020110101011011020110102101010101010110",
    .hard = "0000000003030000000000000033030000030300",
    .extra = "0000000010000000010000000010000000000010",
    .stations = {10, 20, 30, 40},
    .places = {
      {209, 445}, {384, 445}, {559, 445}, {734, 445}, {909, 445}, {229, 242}, {444, 242}, {659, 242}, {824, 242},
      {209, 36}, {384, 36}, {559, 36}, {734, 36}, {909, 36},
    },
    .nudges = {{1, 0, -40}, {9, 0, -40}},
    .shifts = {
      // level 1
      {Coins, 49, 6, 20, 5, 2, "b j b j bj b"},
      {Coins, 59, 7, 22, 5, 2, "b bj j b bj b j"},
      {Coins, 58, 7, 22, 4.75, 2, "b b jj bj b bj b"},
      // level 2
      {Coins, 58, 6, 20, 4.75, 2, "b bj j b j j"},
      {Coins, 74, 7, 20, 4.6, 2, "bj j j b b bb j"},
      {Coins, 99, 8, 20, 4.6, 2, "bj j b bj bj bb b j"},
      // level 3
      {Dishes, 9, 8, 20, 4.75, 2, "f j b f b fj b j"},
      {Dishes, 10, 9, 20, 4.5, 3, "bj b b j j f b f b"},
      {Dishes, 12, 9, 20, 4.2, 1.5, "fj f j j ff j bb j b"},
      // level 4
      {Coins, 99, 8, 20, 4.4, 1.5, "ff b f b j bj j b", NoBurntFood},
      {Coins, 149, 9, 20, 4.6, 2, "bf bj b jj fj jj bf fj f", NoDustbin},
      {Coins, 199, 9, 20, 4.2, 1, "bj jj fj bj bf bf bj fj jj", NoDustbin},
      // level 5
      {Coins, 149, 10, 20, 4.3, 2.5, "d bf dd j d j b j bd j"},
      {Coins, 174, 9, 20, 4.4, 2, "j dd bf fj j d jj dj fj"},
      {Dishes, 17, 10, 20, 4.3, 2, "dj jj d b bd bj df jj bf j"},
      // level 6
      {Dishes, 16, 10, 20, 4.2, 2, "bj b dd b b fj j fj bd bf", NoDustbin},
      {Dishes, 19, 50, 20, 4.3, 2, "dd b j j j fj bb dd bbj dd", Timed | NoLostCustomer},
      {Dishes, 21, 55, 20, 4.2, 2, "fj dj b b b bb bb f bf fj jj ff fj j bd ff jj dj", Timed | NoLostCustomer},
      // level 7
      {Coins, 249, 10, 22, 4.1, 2, "h hj ff fh jj bf jj hh dd ff"},
      {Coins, 298, 11, 20, 4.3, 2, "dd bb fh bj bj fj bd df dh dd bb", NoDustbin},
      {Coins, 349, 11, 20, 4, 2, "hhh bf fhj fhj dh dhj bf hj dd ff jjj", NoDustbin},
      // level 8
      {Likes, 9, 11, 20, 4, 2, "dd hh hj dd bb ff bd d hj dd hh", NoDustbin},
      {Likes, 11, 13, 26, 4, 2.5, "h jj bj dj fj hj dh hj hh hh hh dh ff", NoDustbin},
      {Likes, 10, 12, 20, 3.6, 2, "dj h ff fh bd dj bh fj bh ff dh bb", NoDustbin},
      // level 9
      {Coins, 380, 12, 20, 4, 2, "cj df ffj cc ch ff bj bh bf ch dj jj"},
      {Coins, 329, 12, 22, 3.9, 2.5, "e jj ee dd c hj hj c dh c cc ef"},
      {Coins, 349, 55, 22, 3.5, 2, "hh cd bb jj dh bj fj bd bc bj fh dh bc", Timed | NoBurntFood},
      // level 10
      {Dishes, 24, 13, 23, 3.8, 2, "fh ce eh ff cj jj dd dj h e ff jj jj", NoDustbin},
      {Likes, 14, 14, 21, 4.6, 2.5, "bf ej gj ggj ee bf dj fj bf bj jj bbj eg gg", NoDustbin},
      {Dishes, 25, 60, 20, 3.8, 2.5, "cfj jj ff ff cc ef hh fj ch ff bb ee fj cf", Timed | NoBurntFood},
      // level 11
      {Coins, 454, 13, 20, 3.7, 2.5, "cc be cg hh gg cc bh dej jj bj jj bb cd", NoDustbin},
      {Coins, 479, 13, 21, 4, 2.5, "bi jj cfj ce df ee bc ej dd cj gh bb jjj", NoDustbin},
      {Dishes, 28, 14, 18, 4, 2.5, "fi jj jj eg gg bb be cc h gg bj cc bej bg", NoLostCustomer},
      // level 12
      {Coins, 488, 13, 20, 3.8, 2, "dh eej dij fi cc gh ef ce bc fj ii hh hh"},
      {Coins, 549, 75, 20, 3.9, 2.5, "gg cc jj hhh ccc bb jj bj bh jj ghj", Timed | NoLostCustomer},
      {Likes, 14, 14, 22, 4, 2.5, "gi cgj iij bj jj di bdj gi cc ii fij ff fj cf", NoBurntFood},
      // level 13
      {Likes, 9, 11, 18, 4, 2, "ce ddd gg bi ii bb bj dgj fhj bb ci"},
      {Likes, 11, 13, 23, 3.9, 1.5, "ff gg bbj bb ch bb ce fhj bc bbb gg gi dd", NoDustbin},
      {Likes, 10, 65, 22, 3.8, 2, "fi dh cij hh cg dg dij ff ffj ff eh fj cc bej hj", Timed | NoBurntFood},
      // level 14
      {Dishes, 28, 14, 16, 3.7, 3, "ei bg dh ee gi ff cj bi dd bh ei ii de gg", NoDustbin},
      {Dishes, 27, 14, 22, 3.6, 2.5, "bg i jj ee dh jj jj bb cc ci bg cj bb bb", NoDustbin},
      {Dishes, 31, 15, 22, 3.5, 2, "df bh bi bh gg dd chj cj bb cj eh fi gj fi fi"},
      // level 15
      {Coins, 500, 12, 20, 3.7, 2, "cdj ggg bf ggj hj hh ff hj di ggg gij jj"},
      {Coins, 498, 14, 20, 3.8, 1.5, "hh hh cf gg ef hi ij ddd ii jj jj bi bj fj", NoDustbin},
      {Coins, 448, 11, 21, 3.3, 1.5, "dg be iij ij cij gij bcj ff hh ci ef", NoDustbin},
      // level 16
      {Dishes, 32, 15, 22, 3.8, 2, "ff dd hh cd ij fg cf ij dd fj bi dg ghj bij hj", NoLostCustomer},
      {Dishes, 34, 15, 23, 4.1, 2, "eh hhh bbj bb ffj ff cc gi ii ei hh ej ii dh hhh", NoLostCustomer},
      {Dishes, 27, 12, 22, 4.2, 2, "dd ff ij bfj iij fj jj gg ff hhh bb df"},
      // level 17
      {Coins, 529, 14, 23, 3.6, 2, "eh cc cgj hh bi hj eee dj hj bc cc jj cc ddd"},
      {Coins, 574, 15, 21, 3.6, 2, "di ee jj bg ee bj bc cc bhj dg ff jj jj fff bfj"},
      {Likes, 13, 15, 20, 4, 2, "dj ej dgj bf ggj dg ei jjj bd fi bfj hi hj dh", NoDustbin},
      // level 18
      {Coins, 499, 60, 21, 3.8, 2, "hj fh ii ggj cc dej gg jjj ci bc jj hhh cc cc jj", Timed | NoLostCustomer},
      {Coins, 598, 70, 20, 4, 2, "bg ij fhj fj bhj fj cf gj hj bc ff be ii fij cj bfj", Timed | NoLostCustomer},
      {Likes, 9, 10, 22, 4, 2.5, "cgj gj cej bc ch bcj ii fh fi bb", NoDustbin},
      // level 19
      {Likes, 10, 60, 24, 4.2, 2.5, "ij bg jj hij gi gj eee fg gg chj ee fh fj ee bej", Timed | NoLostCustomer},
      {Likes, 15, 16, 22, 4.25, 3, "jj cdj ff bi hj fff ff bd bj dd ghj gg ch jj bij ee", NoDustbin},
      {Likes, 13, 15, 22, 4.5, 2, "dh gi bij bbj de ff fj fj ee ddj ff jj gi dhj dj"},
      // level 20
      {Dishes, 32, 15, 22, 3.8, 2.5, "a dh dhj aj eej hh dhj aj ii aj de bfj dg jjj aj"},
      {Dishes, 35, 16, 21, 3.8, 2, "ea ff aa ii dj hhh bc jjj di ii aa bbj cf ff di fa", NoDustbin},
      {Dishes, 29, 65, 21, 3.8, 2.5, "gi cc ehj aa bcj cd ej bdj ba ha eg hh dgj bb bb ii", Timed | NoDustbin},
      // level 21
      {Likes, 14, 17, 21, 4, 1.5, "bj cfj bc egj eg gaj ii bb ee fi ffj ff bg ei ii jj bh", NoDustbin},
      {Likes, 15, 17, 22, 4, 2, "ggj aj ee cej jj dd bf fj de aaa ci aa jj cc bbj fgj fj", NoDustbin},
      {Likes, 9, 65, 21, 3.9, 2.5, "dg ggg ej bba bc ii ff dd ha ii ei eee ha", Timed | NoLostCustomer},
      // level 22
      {Coins, 616, 16, 21, 3.9, 2.5, "dj ff ce fj e eaj ef dfj hi ehj bij ci hhh iaj ce ii"},
      {Coins, 748, 17, 21, 3.9, 2, "bej ghj eij ga hij jjj bfj de bcj bhj be bi ee cej bb efj dij", NoDustbin},
      {Dishes, 27, 12, 21, 3.9, 2.5, "iij cc hi ffj gj aj ggj bb bb ca aa ej", NoBurntFood},
      // level 23
      {Coins, 714, 18, 21, 3.6, 2.5, "ej bb bbb ghj ba bi cf fhj eh ff ggj gg ei ghj ce bf ggj eij"},
      {Coins, 774, 18, 21, 3.9, 2.5, "dhj ffj ghj eg fgj bej bcj efj cfj ii bc cc bfj ddd bd fj ii ffj", NoDustbin},
      {Likes, 12, 60, 22, 4, 2.5, "eej bdj dj faj gi cc fi da be dj be ee", Timed | NoLostCustomer},
      // level 24
      {Coins, 768, 18, 20, 3.8, 2.5, "ga dj eee ei ee ggj hhh ddd fff fa fhj cj hh chj fg haj eee dhj", NoBurntFood},
      {Coins, 698, 60, 20, 3.9, 2, "aj bdj ej hh fa ej ei hh dd bej jj dd eaj", Timed | NoLostCustomer},
      {Dishes, 39, 17, 20, 3.9, 2, "ddj aa bg jj eaj gi cf ee eaj ii hj bb haj hij jjj cg eh", NoDustbin},
      // level 25
      {Likes, 12, 13, 22, 3.9, 2.5, "gg ii jj eee ba ej ghj bej aa di dg bj dd"},
      {Likes, 13, 15, 23, 3.9, 3, "gg gaj jj dh bbj ba bb dd bba ii cf iaj hj fi ii", NoBurntFood},
      {Dishes, 34, 15, 21, 3.7, 2.5, "gi gg cj aa eh dg jj ghj eej df ii efj bbb ef gh"},
      // level 26
      {Dishes, 37, 16, 20, 3.9, 2.5, "baj bb jj aa ggj cij cc fj dej hh dg gi ha hj dgj ch", NoDustbin},
      {Dishes, 43, 19, 21, 3.9, 2.5, "fa ddd ff bj ch ca haj jjj dd cd ga ea bj gj cfj bj ii hh ffa", NoDustbin},
      {Likes, 14, 80, 22, 3.8, 2, "ff dh faj ii ia ii gg dh bi dej bd dgj gij aj", Timed},
      // level 27
      {Dishes, 34, 65, 22, 3.6, 2.5, "jj aa iij dd aj aj fa gaj efj aa jj bc aa hij", Timed | NoLostCustomer},
      {Dishes, 36, 75, 20, 3.6, 2.5, "bb aaa gg bg bb ff eaj a haj bij ej ci", Timed | NoLostCustomer},
      {Dishes, 23, 50, 21, 3.6, 2, "ffa dj eee bbj dd ii jj ef cg ce gj dj hh", Timed | NoLostCustomer},
      // level 28
      {Coins, 525, 12, 22, 3.6, 2, "dhj ggg iij ddd faj egj cd cc gaj gj bc ehj"},
      {Coins, 858, 20, 22, 3.6, 2, "cej haj bj gij bj jjj aa cgj hh de bbj fa baj hhh ia dhj eg aaa cej baj", NoBurntFood},
      {Coins, 444, 10, 25, 3.6, 2, "bej bbb dej ghj aj gg ca haj dgj hij", NoBurntFood},
      // level 29
      {Coins, 888, 20, 21, 3.6, 2, "jj fff eej dfj cdj ff ba iaj jjj bej dd iij fgj dj ggg cfj baj ee jjj cdj", NoDustbin},
      {Coins, 848, 19, 20, 3.6, 2, "eij bdj ba eg ia faj daj bbb iaj dfj bcj hh cgj daj fj bij ff cij dgj", NoBurntFood},
      {Dishes, 32, 16, 20, 3, 2, "cj gg cj bj dd ee aa ff df ga ee dd cc ij ej dd", NoBurntFood},
      // level 30
      {Coins, 599, 60, 20, 3.6, 2, "ii ddd ggj bc bg ba cfj ii bg cc hh aa", Timed | NoDustbin},
      {Dishes, 24, 10, 18, 3.6, 2, "dg bj cgj iij bc haj cc cd haj baj", NoBurntFood},
      {Coins, 769, 70, 18, 3.6, 2, "cgj dj bj ddd jj eij cj dd da cj jj df hh", Timed | NoDustbin},
      // level 31
      {Coins, 568, 13, 24, 3.5, 2, "ggj ef ddj cgj dg aaa ggj ggj hj bbj cj bc ggj", NoBurntFood},
      {Dishes, 24, 10, 24, 3.9, 3, "gg be ggj cgj fgj gi ci bbb dej gj"},
      {Dishes, 35, 15, 21, 3.6, 2.5, "ddj cc cj cd ee ci efj cc ij bcj chj gj cc fhj hi"},
      // level 32
      {Coins, 624, 14, 20, 3.6, 2, "de bhj dij haj bbb ff jj fij cgj dd cij eaj fhj jjj"},
      {Coins, 727, 16, 19, 3.5, 2, "hh eij dfj fgj bbj ffj jjj ch bba bbj jjj bb bfj fij jj bfj", NoBurntFood},
      {Likes, 9, 11, 21, 3.5, 2, "ga cg ia hh fff ffa ee ffa ii gi ba"},
      // level 33
      {Dishes, 33, 17, 19, 2.75, 2, "jjj fh dg jj bc ca bf fh ef aa g f hj ij b ee hij", NoDustbin},
      {Dishes, 39, 20, 19, 2.7, 2, "ee bb ch ga bh bd dd cc ff ca cd ee ea jj be eh dh ci aa h", NoBurntFood},
      {Coins, 499, 55, 20, 3.5, 2, "fff df dd dh di bdj bj hi ff gij cfj aa ij bh", Timed},
      // level 34
      {Dishes, 32, 16, 16, 3.1, 2, "cc hh ga ha ce df jj de bb de aj fa ff gh eh ei"},
      {Dishes, 31, 14, 21, 3.5, 2.5, "ddd ee jj aa jj cdj h cg ggg cgj e jj bbj cd", NoBurntFood},
      {Likes, 16, 17, 21, 3.3, 2.5, "fj g bb gi dg ggj bcj cij haj ia cfj ij dej ff aa gaj f", NoBurntFood},
      // level 35
      {Dishes, 25, 12, 23, 2.8, 2, "daj ij hj jj cj bi ia ef ii bd da dd"},
      {Dishes, 29, 13, 21, 2.6, 3, "eej daj fi aj dd bf fh ee ii jj dg dij ee"},
      {Dishes, 32, 13, 20, 3, 2.5, "cej ccc cg eej hi da jj bh jj cc eej ggj ggj", NoBurntFood},
      // level 36
      {Likes, 13, 15, 20, 3, 2, "ej ha ej de aa ff eej bdj ii jj dhj jj cg bf haj", NoBurntFood},
      {Likes, 12, 60, 20, 3.2, 2, "dfj hj hi dg h cj cc efj ffa ccc df dh ef ch ggg", Timed | NoBurntFood},
      {Likes, 15, 15, 20, 3.3, 2.5, "jjj eh eij haj ccc cc bb bd ii dgj eg hh c hj ff", NoDustbin},
      // level 37
      {Dishes, 32, 70, 19, 3.2, 2, "ii de bj ccc gg eh ffj bh eg aj cd hij", Timed | NoLostCustomer},
      {Coins, 524, 13, 18, 3, 2.5, "gi jjj aj jj dj ggj ggg aaa ij cj bfj bb ii", NoBurntFood},
      {Likes, 15, 17, 21, 3.1, 3, "ff ef bg cc jj eh dj eij aa baj bh cc cc eij gaj fg ij"},
      // level 38
      {Coins, 554, 13, 22, 2.7, 3, "chj cd eej dej bcj bc ffj cj ffj ddj cc hj cc", NoDustbin},
      {Likes, 14, 75, 22, 3.3, 2, "cg bb bd jj bb dd cg bc fij ii cgj bc ddj fff", Timed},
      {Likes, 14, 60, 22, 3.3, 2.5, "dej bbj bh eh ba bh bdj bi bbj gj dd cc cc hj ddd bj fj hh", Timed | NoLostCustomer},
      // level 39
      {Likes, 10, 11, 18, 3, 2, "aaa ehj j bbj ff aa eaj e ii efj fi"},
      {Dishes, 30, 12, 18, 3, 1.5, "cc cc bhj ffj bc dfj dej bf cc efj ddj cc", NoDustbin},
      {Dishes, 20, 10, 20, 2.6, 2, "c ea hj dh fff hj ff bi hh ffa"},
      // level 40
      {Coins, 489, 11, 20, 3.1, 2, "ee dhj aaa dd cc ggj gaj gij chj hj baj"},
      {Coins, 400, 9, 18, 3, 2, "egj jjj cg dej fi eij ca egj ccc"},
      {Coins, 500, 11, 18, 3.3, 2, "bb ffj aaa jj bb bf aaa aa jjj bba ffa", NoDustbin},
    },
  };
  // The static object outlives the call, so callers may keep the reference. When editing a shift
  // above, check its goal against its letters: level 3 opens with Dishes 9, and f j b f b fj b j
  // holds 1+1+1+1+1+2+1+1 = 9 letters, so with one letter less the groups no longer cover the
  // goal. The nudges name 1 and 9, which counted from zero are the Pork Pan and the Confit Pan; an
  // item inserted before them would shift both. There are 14 places for 14 items, so a new item
  // also needs a place.
  return data;
}
