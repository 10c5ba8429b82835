/*
 * Holds the fixed data of truck 13: its items with their pictures and upgrade lists, the dishes
 * made from them, the places on the map and the goals and customers of its shifts. The parts
 * depend on each other through level numbers, ingredient names and the letters in the shift
 * strings, so an edit in one block often needs a matching edit in another. There are three shifts
 * for each of 40 levels, and 16 places for 16 items. The program reads it through table(), which
 * hands out one shared, constant object.
 */
#include "trucks/table.h"
#include "trucks/truck13/bento.h"

// clang-format off
const TruckData& truck13::table() {
  using enum item::Row;
  // The number after an item's or dish's picture is the level where it comes in. A dish takes the
  // highest number among its ingredients: Raw sausage 3, avocado 5, mayo 20 and tamarind 10 give
  // 20. In the shift strings a group of letters is one customer, and a to j stand for the dishes
  // in list order. So e, the fifth dish, Sausage, first turns up in level 3, c in level 8 and j in
  // level 16. Reordering the dishes would change what customers ask for, and a letter used before
  // its dish's level would ask for something the player can't make yet.
  static const TruckData data = {
    .truck = 13, .name = "Easter Bento", .pack = 3, .cardPrize = {goods::AutoServe, 1},
    .unknownName = "",
    .items = {
      {"Easter Bento Plate", "RZ1T13_S_EBPlate.png", 1, {0, 1598, 5199}, {}, {}, {}, {1, 2, 3}},
      {"Pan", "RZ1T13_M_FishPan.png", 1, {0, 2498, 6999}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
      {"Boiler", "RZ1T13_M_RiceBoiler.png", 1, {0, 1798, 5499}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
      {"Fish Raw", "RZ1T13_S_FishRaw.png", 1, {0, 1798, 3999}, {7, 9, 11}},
      {"Fryer", "RZ1T13_M_SausageFryer.png", 3, {0, 1798, 7999}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
      {"Sausage Plate", "RZ1T13_S_SausagePlate.png", 3, {0, 1799, 5199}, {}, {}, {}, {1, 2, 3}},
      {"Martini Maker", "RZ1T13_M_MartiniMaker.png", 1, {0, 1498, 7499}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
      {"Pastry Oven", "RZ1T13_M_PastryOven.png", 16, {0, 1799, 5999}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
      {"Sausage Raw", "RZ1T13_S_SausageRaw.png", 3, {0, 1398, 4199}, {7, 9, 11}},
      {"Noodle Raw", "RZ1T13_S_RiceRaw.png", 1, {0, 1599, 3799}, {10, 12, 14}},
      {"Avocado", "RZ1T13_S_Avacado.png", 5, {0, 1599, 3499}, {2, 4, 6}},
      {"Tamarind", "RZ1T13_S_Tamarind.png", 10, {0, 1199, 3299}, {3, 5, 7}},
      {"Martini Glass", "RZ1T13_S_MartiniGlass.png", 1, {0, 2198, 4499}, {6, 8, 10}},
      {"Pastry Plate", "RZ1T13_S_PastryPlate.png", 16, {0, 2999}, {6, 8}},
      {"Mayo", "RZ1T13_S_Mayo.png", 20, {0, 2198}, {3, 5}},
      {"Cabbage Egg", "RZ1T13_S_CabbageEgg.png", 8, {0, 1199, 3798}, {4, 6, 8}},
    },
    .dishes = {
      {"Easter Bento", "RZ1T13_R_EasterBento.png", 1, {FishRaw}},
      {"EasterBento With Rice", "RZ1T13_R_EasterBentoRice.png", 1, {FishRaw, NoodleRaw}},
      {"EasterBento With Rice And Cabbage", "RZ1T13_R_EasterBentoRiceEggCabbage.png", 8, {FishRaw, NoodleRaw, CabbageEgg}},
      {"Martini", "RZ1T13_R_Martini.png", 1, {MartiniGlass}},
      {"Sausage", "RZ1T13_R_Sausage.png", 3, {SausageRaw}},
      {"Sausage With Avocado", "RZ1T13_R_SausageAvacado.png", 5, {SausageRaw, Avocado}},
      {"Sausage With Avocado And Mayo", "RZ1T13_R_SausageAvacadoMayo.png", 20, {SausageRaw, Avocado, Mayo}},
      {"Sausage With Avocado And Tamarind", "RZ1T13_R_SausageAvacadoTamarind.png", 10, {SausageRaw, Avocado, Tamarind}},
      {"Sausage With Avocado Tamarind And Mayo", "RZ1T13_R_SausageAvacadoTamarindMayo.png", 20, {SausageRaw, Avocado, Mayo, Tamarind}},
      {"Pastry", "RZ1T13_R_Pastry.png", 16, {PastryPlate}},
    },
    .key = "0011200110102010012200111001011011010211",
    .hard = "0000000000000030003003000300000300000303",
    .extra = "0000100000100000000000000010000010000000",
    .stations = {10, 20, 30, 40},
    .places = {
      {206, 445}, {375, 445}, {572, 445}, {755, 445}, {940, 445}, {212, 242}, {364, 242}, {541, 242}, {740, 242},
      {926, 242}, {178, 36}, {340, 36}, {487, 36}, {635, 36}, {806, 36}, {961, 36},
    },
    .shifts = {
      // level 1
      {Dishes, 6, 6, 23, 5.1, 3, "a b d b bd bd"},
      {Dishes, 9, 8, 23, 5, 2.5, "b d b ad d b bd b"},
      {Dishes, 10, 8, 23, 4.9, 2.5, "b bd a b dd b ad bb"},
      // level 2
      {Coins, 74, 7, 23, 4.9, 2, "bd b d bd b bb d"},
      {Coins, 99, 8, 23, 4.9, 2, "b bd dd aa d bd d b"},
      {Coins, 149, 8, 23, 4.9, 2, "bd b d d aa bd bb d"},
      // level 3
      {Dishes, 10, 8, 23, 4.8, 3, "e bd e d bd e ed bb"},
      {Dishes, 12, 9, 23, 4.8, 2.25, "b ed ed d bb e bd d be"},
      {Likes, 6, 8, 23, 4.8, 2.5, "b ed a ae ae d be d"},
      // level 4
      {Coins, 174, 9, 23, 4.75, 2, "b bed ed d bb ee bd ae d"},
      {Coins, 219, 10, 23, 4.7, 2, "be e bd bd d ed be bd e ed"},
      {Dishes, 16, 10, 23, 4.6, 3, "bb ed b dd ee bd d be ed ab"},
      // level 5
      {Coins, 154, 10, 23, 4.6, 2.5, "f bd b fd d be bf be d fd"},
      {Coins, 219, 60, 23, 4.6, 2, "fd bd be dd bd f bf bd bd fd e bf", Timed | NoLostCustomer},
      {Coins, 349, 75, 23, 4.5, 2, "ae bd ff bb dd bf dd bb ee bd dd aed fd be dd", Timed | NoLostCustomer},
      // level 6
      {Likes, 9, 12, 23, 4.2, 2, "bf bd ed bb dd bbd fd fd ae bd ff bd"},
      {Likes, 10, 13, 23, 4.1, 2, "aa fd bd ef bb dd bf ed dd bf bb fd bd", NoBurntFood},
      {Coins, 439, 60, 23, 4, 2, "bfd bf dd ffd fd ab bd dd ff bd abd ee bd fd dd", Timed | NoDustbin},
      // level 7
      {Dishes, 24, 12, 23, 4.3, 2, "be bfd dd bf dd ef bb dd ee bbd ad fd"},
      {Dishes, 19, 11, 23, 4.2, 2, "f bb dd be bd ff ae bd dd fd bf", NoDustbin},
      {Dishes, 21, 11, 23, 4.1, 3, "bd f be bfd bd dd be fd bd ae dd", NoDustbin},
      // level 8
      {Coins, 399, 60, 23, 4.5, 3, "c ff cd be dd fd bc ae ed bd ee bc fd cd bbd", Timed | NoLostCustomer},
      {Coins, 549, 70, 23, 4, 2, "bb eed bf dd dd efd bc fd aed bd ed bd cf bfd ee acd", Timed},
      {Dishes, 23, 12, 23, 3.9, 2, "be bf cd aed ff bbd dd fd bc ee cc dd", NoBurntFood},
      // level 9
      {Dishes, 24, 12, 23, 3.9, 2, "efd cc ed bf bed bb ef be ddd bf ed cc"},
      {Likes, 11, 14, 23, 3.9, 2, "ef bc ddd cd ff ed cc fd bb cd eed aa cd bd"},
      {Coins, 449, 60, 23, 3.9, 2, "eed aa dd ff abd dd ffd cc aed bf cd ae ffd bb ff", Timed | NoBurntFood},
      // level 10
      {Coins, 524, 13, 23, 3.9, 2.5, "h bb hhd dd bbd ef cc hd ee chd dd hd abc", NoDustbin | PaysAnyway},
      {Coins, 615, 15, 23, 3.9, 2, "ab fhd bf dd cc ed bf chd dd dd bcd bf ehd chd bf", NoDustbin},
      {Likes, 13, 15, 23, 4, 2, "aed ff cc ehd dd bb hhd bf bb ed abd ee bf chd dd"},
      // level 11
      {Dishes, 28, 13, 23, 3.75, 2, "bb ee ddd ef bbd bf chd dd be hh dd ed bbc", NoBurntFood},
      {Dishes, 30, 14, 23, 3.7, 2, "bfd ch dd bb ff hd bed bc eed dd ch ehd dd cd", NoBurntFood},
      {Likes, 12, 15, 23, 3.9, 2, "efh aa bd dd hd bfd dd ab ef dd chd aad dd ch", NoBurntFood},
      // level 12
      {Dishes, 32, 15, 23, 3.8, 2, "ff bbd be chd dd bb bf ffd cd dd ef be bbd cd eed", NoBurntFood},
      {Dishes, 31, 14, 23, 3.8, 2, "bed ff hhd cd dd bbd bf eh dd chd ef bbd dd bb", NoBurntFood},
      {Coins, 499, 50, 23, 3.75, 3, "ffd bb bf dd abc hh dd bc chd dd dd efh", Timed | NoBurntFood | PaysAnyway},
      // level 13
      {Coins, 824, 80, 23, 3.75, 2, "bbd ee hhd dd bb cd eed cc ef bfd ch dd ef bbd bc eh bcd", Timed | NoDustbin},
      {Dishes, 34, 15, 23, 3.6, 2, "hhh cc dd bbd ee bf bf bbd fh dd ch bbd ff ch chd", NoBurntFood},
      {Likes, 14, 16, 23, 3.8, 2, "eh bcd bb ff ch ee dd bbd fd hd bb ed bed bf dd chd"},
      // level 14
      {Coins, 899, 90, 23, 3.7, 2, "bb hhd bf bfd dd ff ccd bf eed dd bbb eed bb hhh dd be bbd bf ff ddd", Timed | NoLostCustomer},
      {Dishes, 32, 14, 23, 3.6, 2, "cd eed hd bbb dd hh bfd bb cd efd bfd hh cc ddd", NoBurntFood},
      {Likes, 14, 16, 23, 3.8, 2, "bbd hh bb efh dd ee ccd ff bbd ae hh bbd dd bf ch aed", NoDustbin},
      // level 15
      {Likes, 13, 65, 23, 3.9, 2, "ee bb dd bb hhd ch dd bbd ef bf dd hh bf bbd", Timed | NoDustbin},
      {Dishes, 32, 15, 23, 3.75, 2, "bbd bf hh bbd bf dd bb ccd ef ee bb dd cd ch fhd"},
      {Coins, 775, 75, 23, 3.8, 2, "dd abc efh dd bb hh bbd ee cd cc hhd dd eff bd chd bb", Timed | NoDustbin},
      // level 16
      {Dishes, 35, 16, 23, 3.7, 2.5, "j bf chd hd jd bbd ee fhd bb bbd jd bb hd ajd bbd ff", NoDustbin},
      {Coins, 769, 16, 23, 3.6, 2, "cd bjd hhd ae bbd jd bf bed hh ccj bfd dd abd jd chd ee", NoDustbin},
      {Likes, 16, 18, 23, 3.8, 2, "bfd fd jd bb hh bb bd hjd efd bb dd ejd bh cd ffd bb dd hjd", NoBurntFood},
      // level 17
      {Coins, 799, 18, 23, 3.6, 2, "jj eed bbd bf hh jd ccd hhd ee jd bb bfd hj bfd dd fh bc bjd"},
      {Dishes, 39, 17, 23, 3.6, 2, "ed ccd bf dd hhd jj abd eh dd ccj jd bf abb dd fhj bd bfd", NoDustbin},
      {Coins, 899, 18, 23, 3.6, 2, "ch aad ff hh ccd chd jd ae ddd bf ehd jd bj abd efh dd bfj bd"},
      // level 18
      {Dishes, 41, 18, 23, 3.6, 2, "ccd hh jjd dd bbd ab fff hjd bd dd cc jd hd ej ddd ae bbd jd", NoDustbin},
      {Coins, 898, 19, 23, 3.6, 2, "cj bfd hh bb hjd eed bd jjd dd bfd bb hhd cd cj bf ddd bfj hjd dd"},
      {Dishes, 21, 10, 23, 3.4, 2, "ff dd bjd jd efh dd hd abj ab fh", NoBurntFood},
      // level 19
      {Likes, 15, 17, 23, 3.8, 2, "bb jd eee dd bb cc jd ff abb dd bb dd hhd jd ch fhd ab", NoBurntFood},
      {Likes, 17, 19, 23, 3.75, 2, "fhd dd bb aj hd cc aed ff jd aa bbd ej bfd hhd ee bb ejd abd ff", NoDustbin},
      {Coins, 650, 60, 23, 3.6, 2.25, "bfd bb fh aed dd jd cc jd bed bf hh dd hjd", Timed | NoDustbin},
      // level 20
      {Dishes, 24, 12, 23, 3.6, 3, "gg dd bjd cj i bfd cc jd ggd bc bid bd"},
      {Dishes, 41, 18, 23, 3.6, 2, "eg bjd bf gg dd bbd cj eed bf ci jj bbd gj gd bbd ii ajd ad", NoBurntFood},
      {Likes, 17, 18, 23, 3.8, 2.5, "i cd bf jd hhd cc ff dd jd bbd ii jjd bf bf ch cid hg egi", NoBurntFood},
      // level 21
      {Coins, 699, 60, 23, 3.6, 2.5, "bgj jd dd cid ae bbd fff dd bbb ij ee bhd bb ddd", Timed | NoLostCustomer},
      {Coins, 898, 90, 23, 3.6, 2.5, "egi abc dd dd jj fgi abc dd egi jjd ed bf dd cjd ee iid dd jjd", Timed | NoLostCustomer},
      {Dishes, 30, 13, 23, 3.7, 2, "ee bbj jjd ei bcd bfd ch ab jjd eh cc dd iii", NoDustbin},
      // level 22
      {Likes, 18, 20, 23, 3.8, 2, "bc hi jjd ci bb ee bbd jj ab ci cd jd dd ii bc jjd bf bg bjd ii"},
      {Coins, 799, 19, 23, 3.8, 2, "bbd gg dd eed bb jjd bg dd cid ee bjd ae bbd ff eed cd jd i bhd", NoBurntFood},
      {Likes, 18, 19, 23, 3.8, 2.5, "jjd bg ci jj aed cc ggd ij cd dd bb gi jd abc ee jd abd hh jd", NoBurntFood},
      // level 23
      {Likes, 17, 19, 22, 3.4, 2.5, "bb fff dd ci jjd ci ab jjd gg ei dd cjd jd ci eee ggd bd ij ccd", NoBurntFood},
      {Dishes, 36, 15, 22, 3.3, 2, "ddd jj ij cid eid ci aej dd dd cd fgi jjd dd fff bbb", NoBurntFood},
      {Likes, 13, 14, 21, 3.3, 3, "bc fid abc dd jjd dd jj ci egi bc bcd hi fgi ei", NoDustbin},
      // level 24
      {Dishes, 43, 19, 23, 3.7, 2.5, "cc dd fhi bb jjd ci bbd ed efd dd bbd cg dd jj iii ccd dd egd ab", NoDustbin},
      {Coins, 689, 13, 23, 3.7, 2.5, "eid bb dd jjd bbd ehi jj ddd ajd cf id efd bc", NoBurntFood},
      {Likes, 14, 16, 23, 3.8, 2, "dd bbb hjd ii jj aa ci ddd bh dd bg jd cd cid jj ghj"},
      // level 25
      {Dishes, 54, 22, 20, 3.1, 2.2, "fff cc bjd jj dd hhd bbj fh cd ii cgd bcd jj hhd cj hi bbd jj ddd gg cid bbd"},
      {Coins, 1049, 20, 22, 3.3, 2, "bbb hh jj iid cd ae bbd ff jjj bf cj ddd af efj dd ac ajd bg ddd eh", NoDustbin},
      {Likes, 19, 20, 21, 3.1, 2, "bf dd bfd jjj cc ddd ee bbd jj ggd jj bh bbd gj ij dd ii dd ccc aed"},
      // level 26
      {Coins, 1049, 21, 22, 3.3, 2, "ccd dd jjd ee fi jd abd dd ab ggg fjd ee hjd bc bf efi dd ab efd bc hgj", NoBurntFood},
      {Dishes, 42, 17, 22, 3, 2, "bbb hh ccd jj jjd ci ci ddd bbb gg jjd ej ddd bbb iii bfd ci", NoDustbin},
      {Likes, 19, 19, 22, 3.4, 2, "jj bbd efd cc ii jjj bbd dd bb eg jj gid gj ddd cc bd ijd efh jj", NoDustbin},
      // level 27
      {Coins, 1399, 22, 23, 3.4, 2, "bbb gg jjd dd ci bbd ff cc ddd ee jjj bbb dd iii jjd gg jj ccc ee ddd bcd bh"},
      {Dishes, 36, 65, 23, 3.5, 2.5, "bc ei bcd hh bgd bb jj iid jjd cid ff bh aed jj", Timed | NoDustbin},
      {Likes, 10, 12, 23, 3.6, 2, "eed bg ci ab ff jjd ei ac bjd bbd dd gg", NoDustbin},
      // level 28
      {Likes, 14, 70, 23, 3.6, 2.5, "bc ei bj ddd cj ij ddd ci bed ff id bb ggj dd bcd", Timed},
      {Likes, 11, 60, 23, 3.6, 2, "hh bbd ci dd ci jjd bb gg ddd hh jj dd bbb", Timed | NoBurntFood},
      {Dishes, 33, 65, 23, 3.5, 2.5, "ggg cj jj bbd efg bh jj cid ddd bfd be", Timed},
      // level 29
      {Dishes, 44, 20, 23, 3.5, 2, "ii ccd dd bf jjj fh jjd bbb gg dd ee bgd bbd cg gg cij bb jjd cid dd"},
      {Likes, 18, 19, 23, 3.6, 2.5, "cc ffj jd bbd dd hh ddd bb jjd gg fh cc bed fh aa jj aa bgd bj iid cc", NoLostCustomer},
      {Coins, 774, 13, 23, 3.5, 2.5, "jj hhd bb ggd cd ab iid acd dd ci gg cij bjd"},
      // level 30
      {Dishes, 23, 10, 23, 3.5, 2.5, "bb ffd cc dd iid cfj bf jj ajd cd", NoDustbin},
      {Coins, 749, 16, 23, 3.5, 2, "eee cj ff cjd jjd aad bf cg jjd ee dd jjd ab ddd bf beg"},
      {Likes, 9, 11, 23, 3.6, 2.5, "bb ggd ch ddd ch id jjd cc abc dd fff", NoBurntFood},
      // level 31
      {Dishes, 53, 22, 23, 3.4, 2, "abc hh jd cid jjd bb dd bfj ci bhd jjd bb ehi dd bjd cd id ddd bb cd hhd chj", NoBurntFood},
      {Coins, 774, 16, 23, 3.5, 2, "ffj bbj bb ddd eee cd bd id jjd gg gi dd bbj cj id dd", NoDustbin},
      {Likes, 10, 12, 23, 3.6, 2, "bh dd bhd jjd ej cd bbd ii ajd bj dd efj"},
      // level 32
      {Dishes, 33, 14, 23, 3.4, 2.5, "ab fgd bcd dd ii aad bjd ii cc ddd hh jjd bfd ae"},
      {Coins, 1499, 24, 23, 3.4, 2.5, "bbd hh bbf jj ijd hhd dd bf ci jjd cjd ci ee bfd bg ggd bb ddd hh jjd gg ccd ijd jd", NoDustbin},
      {Dishes, 22, 11, 23, 3.3, 2, "jj ci bg ffd dd cj ij ci bb hh jjd", NoDustbin},
      // level 33
      {Dishes, 33, 14, 23, 3.3, 3, "ehi abc jj dd cid dd jjd cc ii aed cj ij jjd bb"},
      {Dishes, 38, 16, 23, 3.4, 2.5, "fh dd abc bb ii bjd jjd ae bd bjd cc fd iid bj bhd hhd", NoBurntFood},
      {Dishes, 23, 10, 23, 3.3, 2, "dd ccj ggg jj ccd cid ee bf aad ij", NoDustbin},
      // level 34
      {Likes, 13, 16, 23, 3.6, 2, "dd jj ffj abd ii abd dd aa ci ejd cj aad ff bd jjd cc", NoDustbin},
      {Likes, 14, 15, 23, 3.5, 2, "ci ci abd ffd jj ci dd fff cj ddd bh bhd ejd bb ii", NoDustbin},
      {Likes, 9, 11, 23, 3.6, 2, "abc dd efg bg ggd jjj dd cc eej aa id", NoBurntFood},
      // level 35
      {Dishes, 49, 20, 23, 3.3, 2, "bbb dd jjd ii fjd aaa ei jjd ci cid dd ff bbd bc jjd hid bd gg ccd ci", NoDustbin},
      {Dishes, 31, 13, 23, 3.3, 2, "ee ddd bb ggg ccj ggd hj jj cij jd bf bg cid", NoBurntFood},
      {Dishes, 19, 10, 23, 3, 2, "cj ci be bj ei ij aj ccd dd jj", NoBurntFood},
      // level 36
      {Dishes, 26, 11, 23, 3.3, 2, "fg gjd bbj dd ajd dd bb eid bgd aj ci"},
      {Coins, 624, 11, 23, 3.4, 2, "ae bbd hh ijd bb gjd ff ccd ajd aj ci", NoDustbin},
      {Likes, 9, 11, 23, 3.5, 2, "ci ffd cd bbd dd hh aj bfd ii bd cjd", NoBurntFood},
      // level 37
      {Coins, 700, 12, 22, 3.3, 2.7, "dd ch cid bb fff jj ccd bj iii bjd bg cid", NoDustbin},
      {Dishes, 31, 14, 21, 3, 2, "ej ci ij cci fdd cc hi jjj bd id jj cc ei bbb", NoDustbin},
      {Likes, 10, 12, 19, 2.9, 2, "ahi ccd bcj jjd jd bb cid chg bh ci jj efh", NoDustbin},
      // level 38
      {Likes, 15, 16, 23, 3.6, 2.5, "cjd ijd jd bf ii cid bb cj ddd ei bf ii jj ccd ae ddd", NoLostCustomer},
      {Likes, 19, 21, 23, 3.5, 2, "dd gg ccc jj ddd ii ab cd cjd ee fjd bb gg ddd jj dd efi cc jjd id bjd", NoLostCustomer},
      {Likes, 10, 12, 23, 3.5, 2, "bbd hh cc id jjd bh ehd dd ii jj ccd ffd", NoLostCustomer},
      // level 39
      {Coins, 730, 12, 22, 3.1, 2, "afd ci ddd ac hhj bbc jj fhi dd bid jjd aed", NoBurntFood},
      {Dishes, 46, 19, 21, 3, 1.8, "ci hh bbd dd jjd cc iii dd cid bhd eej bbj dd ii bg ccd gi abc dd"},
      {Likes, 20, 21, 21, 3, 2.5, "ff bbb jj hh cc ddd jjj gg bb cc dd ii cc jjj ddd hh bb bcd ee ci dd"},
      // level 40
      {Dishes, 31, 14, 22, 2.9, 2, "jd hjd hj ccd bb cc acd ii dd eej fgi hh fgi jjj", NoBurntFood},
      {Coins, 624, 10, 22, 3, 1.8, "fgd id bc bgd jj bcd dd ei bb hjd", NoBurntFood},
      {Dishes, 43, 17, 21, 3, 2, "ddd jjj bf jj hhd cj ee cid bbd jj bf ci bbj aaj dd iii jjd", NoLostCustomer},
    },
  };
  // The table is built on the first call and lives until the program ends, so callers may keep the
  // reference. When editing it, keep the lists within an item's row equally long where they aren't
  // empty: Pan has three entries in each, Mayo has two, {0, 2198} beside {3, 5}. The key, hard and
  // extra strings have 40 characters, as many as there are levels. The third value of a shift
  // depends on its flags: the first shift has 6 beside 6 customers, but the first Timed one has 60
  // beside 12. The named fields must stay in the order TruckData declares them, or the code won't
  // compile.
  return data;
}
