/*
 * Holds the fixed data of truck 5: eleven items with values in groups of three, eight dishes made
 * from them, and thirty levels of three shifts each. Dishes point to items by row, shifts name
 * their orders by letter, and the kitchen rules number the same dishes from 501, so the order of
 * the rows is what holds the parts together. table() builds the data on its first call and returns
 * that one object from then on.
 */
#include "trucks/table.h"
#include "trucks/truck05/pie.h"

// clang-format off
const TruckData& truck5::table() {
  using enum item::Row;
  // Item rows follow item::Row and dish rows follow the numbers in the kitchen rules: the fourth,
  // CreamPie, is 504 there. PiePlate is also an Id, with value 21, and the using line makes it row
  // 2 here. The group 2, 3, 4 of the oven and the pie plate ends at the four that the layout makes
  // room for. Order letters run from a to h, one for each dish: b, the second, first turns up in
  // level 15, and Churros carries a 15. Flags are joined with a bar, as in Timed | NoDustbin, and
  // left out when a shift has none.
  static const TruckData data = {
    .truck = 5, .name = "Pie", .pack = 2.8f, .cardPrize = {goods::InstaCook, 1},
    .unknownName = "Item",
    .items = {
      {"Pie Oven", "RZ1T5_M_PieOven.png", 1, {0, 2199, 5198}, {}, {7, 5, 3}, {20, 19, 18}, {2, 3, 4}},
      {"Orange Punch Juicer", "RZ1T5_M_OPJug.png", 1, {0, 2498, 5499}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
      {"Pie Plate", "RZ1T5_S_PiePlate.png", 1, {0, 1998, 4799}, {}, {}, {}, {2, 3, 4}},
      {"Pie Raw", "RZ1T5_S_PieRaw.png", 1, {0, 2199, 4799}, {5, 7, 9}},
      {"Pie Cream", "RZ1T5_S_PieCream.png", 3, {0, 1498, 4399}, {4, 6, 8}},
      {"BlueBerry", "RZ1T5_S_PieBlueberry.png", 8, {0, 1597, 4997}, {5, 7, 9}},
      {"Churros Fryer", "RZ1T5_M_ChurrosFryer.png", 15, {0, 2298, 4698}, {}, {6, 4, 3}, {0, 0, 0}, {1, 2, 3}},
      {"CranBerry", "RZ1T5_S_PieCranberry.png", 5, {0, 1198, 4799}, {5, 7, 9}},
      {"Churros Raw", "RZ1T5_S_ChurrosRaw.png", 15, {0, 1997, 3998}, {7, 9, 11}},
      {"Orange Punch Glass", "RZ1T5_S_OPGlass.png", 1, {0, 1499, 4198}, {8, 10, 12}},
      {"Churros Plate", "RZ1T5_S_ChurrosPlate.png", 15, {}},
    },
    .dishes = {
      {"Orange Punch", "RZ1T5_R_OrangePunch.png", 1, {OrangePunchGlass}},
      {"Churros", "RZ1T5_R_Churros.png", 15, {ChurrosRaw}, ChurrosPlate},
      {"Pie", "RZ1T5_R_Pie.png", 1, {PieRaw}, PiePlate},
      {"CreamPie", "RZ1T5_R_PieCream.png", 3, {PieRaw, PieCream}, PiePlate},
      {"BlueBerryPie", "RZ1T5_R_PieBlueberry.png", 8, {PieRaw, Blueberry}, PiePlate},
      {"CranBerryPie", "RZ1T5_R_PieCranberry.png", 5, {PieRaw, Cranberry}, PiePlate},
      {"CreamPie With BlueBerry", "RZ1T5_R_PieCreamBlueberry.png", 8, {PieRaw, PieCream, Blueberry}, PiePlate},
      {"CreamPie With CranBerry", "RZ1T5_R_PieCreamCranberry.png", 5, {PieRaw, PieCream, Cranberry}, PiePlate},
    },
    .key = "001110122211221122012100221121",
    .hard = "000000000303300000030300003030",
    .extra = "000000001000000010000000001000",
    .stations = {10, 20, 30},
    .places = {
      {248, 445}, {458, 445}, {666, 445}, {876, 445}, {275, 242}, {572, 242}, {868, 242}, {275, 36}, {572, 36},
      {868, 36},
    },
    .shifts = {
      // level 1
      {Coins, 59, 6, 24, 5.2, 3, "c a cc a ca cc"},
      {Coins, 74, 7, 22, 5.3, 2, "ca aa ca a c aa a"},
      {Coins, 84, 8, 20, 5.25, 3, "ca ca cc a a ca a aa"},
      // level 2
      {Coins, 99, 8, 24, 5.2, 2, "cc ca ca a a ca aa a"},
      {Coins, 124, 9, 22, 5.1, 2, "a a ca ca aa aa a aa ca"},
      {Coins, 148, 9, 22, 5, 2, "aa aa ca aa ca a aa ca a"},
      // level 3
      {Dishes, 8, 9, 24, 4.8, 2, "d d aa c cd a dd ca da"},
      {Dishes, 13, 10, 20, 4.8, 2, "c d aa cc cd d dd c cd da"},
      {Dishes, 15, 10, 20, 4.7, 2, "cd da da cd da d dd d aa cd"},
      // level 4
      {Coins, 100, 10, 20, 4.7, 2, "ca c a d ca aa c da a dd"},
      {Coins, 148, 10, 20, 4.6, 2, "da a cc a dd da cc ca cd a"},
      {Coins, 199, 11, 20, 4.5, 3, "da ca dd ca ca ca aa ca da ca daa", NoLostCustomer},
      // level 5
      {Dishes, 10, 9, 20, 4.4, 2, "f fa ca da a cf da a fa", NoDustbin},
      {Dishes, 14, 10, 20, 4.3, 2.5, "aa ca fa fa ff df f d f fa"},
      {Dishes, 16, 11, 20, 4, 2, "cf f h aa fa ha da da dh a ha"},
      // level 6
      {Coins, 274, 10, 20, 4, 2, "fhh dh aa cc cd dff fa cf aa da", NoLostCustomer},
      {Coins, 398, 60, 20, 3.9, 2.5, "ff ha ch ch hhh ha fh dfh fa hh dfa da hfa", Timed | NoLostCustomer},
      {Coins, 399, 70, 20, 4, 2.5, "cd c aa ca ca ch cf aa cch df ca cd fa aa", Timed | NoDustbin},
      // level 7
      {Likes, 7, 9, 21, 4.6, 3, "fh c c fa h da a hh dd"},
      {Likes, 8, 10, 22, 4.6, 3, "fa ha fa da d ca d ff hh a"},
      {Likes, 10, 12, 20, 4, 3, "fa fa f cd dd cc aa c fh h fa da", NoDustbin},
      // level 8
      {Coins, 309, 10, 20, 4, 2, "ef ca aa eee ef efa cc ea fa fe"},
      {Coins, 374, 11, 22, 3.9, 2, "ca fa eh ca fa eh ff aa ea eh hh"},
      {Coins, 450, 12, 22, 3.8, 2, "ee fa ha ef g aa ca gg fa ea gh ga"},
      // level 9
      {Dishes, 19, 10, 18, 3.8, 3, "fg aa hh fh de da ce cd eg cg", NoBurntFood},
      {Dishes, 21, 12, 20, 3.7, 2, "ef fh aa ca ca fc ga gg cf fa eh aa", NoDustbin},
      {Dishes, 22, 12, 20, 3.6, 2.5, "de ef cf df ff gh ea gf fha ca dd aa", NoDustbin},
      // level 10
      {Coins, 439, 14, 20, 3.8, 2, "c cea aa ea gh aaa cgh ec gfh h h ff aa fha", NoDustbin},
      {Coins, 448, 70, 20, 3.8, 2.5, "ea da de eg eh ga ca ga fa ff aa gha hh ha", Timed},
      {Coins, 599, 70, 21, 3.7, 2.5, "gh ga ffc ee eg aa efh aa fgg ea fa ha", Timed | NoBurntFood},
      // level 11
      {Likes, 9, 12, 22, 4, 2.5, "ea gg df ce fg ef cg aa gh ch ff haa"},
      {Likes, 11, 14, 22, 3.9, 3, "dg ga ca gaa ca ga ca ha dd aa ca aa ha aa", NoBurntFood},
      {Likes, 12, 14, 22, 3.9, 2, "ee ca aa cg ce fg gc ha ch ef ea ch aa ea"},
      // level 12
      {Coins, 440, 12, 20, 3.7, 2.5, "cha df de eg fa ff ch cd dc aa hh cf"},
      {Coins, 498, 13, 20, 3.7, 2.5, "ch gh eh fa fh eh ee ge aa eh aa ha ha", NoDustbin},
      {Coins, 600, 60, 20, 3.6, 3, "ea aa dc ga gg cfa ff fa ca dg ed cca ea haa", Timed | NoLostCustomer},
      // level 13
      {Coins, 717, 15, 22, 3.7, 2, "hha fa gh hh fe ha fff fa gaa ehh gg ga ga cc ha"},
      {Coins, 757, 16, 22, 3.7, 3, "gh gh ga ef dd dh dd df cc eg cha cdh fga ga cha hh", NoDustbin},
      {Coins, 830, 16, 22, 3.6, 2.5, "eh fha ha fc ee fgg cce aa gh haa fgh fha aa hh ha eg", NoBurntFood},
      // level 14
      {Coins, 555, 70, 20, 3.7, 2, "egh ha aa fg eg aaa gh fgg ea ha eg cc cga cc ea", Timed},
      {Coins, 549, 15, 20, 3.7, 2.5, "gg dee h hfa gh hh efa fa cha hg cca aa c geg aaa", NoBurntFood},
      {Dishes, 32, 16, 20, 4, 2.5, "ca de aa eg cdf cc hh gda fa dha cc fa de de df cf", NoDustbin},
      // level 15
      {Dishes, 28, 16, 20, 3.6, 2, "b da ba dg ga ha ba eg fha aa fe dha ba aa gg ba"},
      {Dishes, 30, 15, 20, 3.6, 2, "ba aa aa hca bdh ca ba aa aa ha fa bg dea be cg", NoDustbin},
      {Dishes, 31, 14, 20, 3.5, 3, "cf fa aa cg bhh aa ga ee ffh fhh eaa cg ba fa", NoDustbin},
      // level 16
      {Coins, 600, 13, 20, 3.4, 2.5, "bbb h fha bha da hed da gg cf bf efe gha df", NoBurntFood},
      {Coins, 718, 14, 20, 3.4, 2.5, "ba ba hha gh ggg bcc aa ca gha dh gg gaa dha ghh", NoBurntFood},
      {Likes, 12, 60, 20, 3.4, 2.5, "gg ca ha egh ca fa cfg cga fca aa bf fa hh", Timed},
      // level 17
      {Coins, 635, 14, 20, 3.5, 2, "dg cch ha ba egh bha ee ba bf da gg dg hh ea", NoBurntFood},
      {Coins, 730, 15, 20, 3.5, 3, "bhh bgf cdf faa bh aa gh gh dg eg ff be aa aa gaa", NoBurntFood},
      {Likes, 10, 12, 20, 3.4, 2, "gh ca ee efa da ea bdg gh dd ccc gh bbe", NoDustbin},
      // level 18
      {Coins, 750, 16, 20, 3.5, 2, "hh bd gbh hh ga hd ga ga dga cc ch", NoBurntFood},
      {Coins, 715, 56, 20, 3.3, 2, "ha aa ch ch bbb ccc bee cga bf fa ggh ga faa ha bc", Timed | NoBurntFood},
      {Coins, 686, 14, 20, 3.3, 2, "bb gga dha bg ghh aa dh cd ba ha dg hh"},
      // level 19
      {Dishes, 22, 45, 20, 3.4, 2.5, "eaa fa fa ef bf aa gha bbb ff aa gc fa eeg hb cf fga", Timed | NoLostCustomer},
      {Dishes, 34, 15, 20, 3.4, 2.5, "ea aa aa ceg ce hh eh ea bfg gg ca ga ga bga bch", NoDustbin},
      {Dishes, 25, 75, 20, 3.3, 2.5, "ccd aa cgg gca ba dc da dh bb gdh bcg ha dd ha", Timed | NoLostCustomer},
      // level 20
      {Coins, 739, 70, 20, 3.2, 2.5, "gg fg bfg hh ca cfa cd hc dd ga gh bd caa dd ccf", Timed | NoDustbin},
      {Coins, 898, 16, 20, 3.2, 2.5, "ha bh eee hf bb cga bb hh egh gh gha bbg he ceg efa ca", NoDustbin},
      {Coins, 548, 12, 20, 3.3, 3, "ef bca ceg ga cc fga ge bb eba gg bge ffa", NoLostCustomer},
      // level 21
      {Likes, 12, 75, 20, 3.4, 2.5, "chh ga cc hh bc caa ch ga hc gba cg ba dd ca bb", Timed},
      {Likes, 14, 17, 20, 3.4, 2.5, "bh be ef ba ca ef gh ghh haa gg aa ha cc ca gg ba fea", NoBurntFood},
      {Likes, 16, 16, 20, 3.4, 3, "ghh ea bbh gg aa ge fh hh he ch ha fa aa efh bfg baa"},
      // level 22
      {Coins, 834, 16, 20, 3.4, 2, "bb cfh cea ch eb efa bbe ce gg gh bga ehh gaa gg fa bfg", NoBurntFood | PaysAnyway},
      {Coins, 748, 60, 20, 3.4, 2, "aa ga bba eeh aa ba aa bha eba fa ca bhh ga aa bca", Timed | NoLostCustomer},
      {Dishes, 28, 60, 23, 3.3, 2.5, "ch cgh aa cc fbf cg fa cgh hh ege ge efa", Timed | NoDustbin},
      // level 23
      {Dishes, 29, 12, 18, 3.6, 2.5, "ch baa aa ce bga cc eha eaa ch ceh cff bb"},
      {Dishes, 32, 14, 20, 3.5, 2.5, "bch ca dd faa dfa hh bb bca hff ca bf eh bf ega", NoDustbin},
      {Dishes, 35, 15, 20, 3.5, 2.5, "ea ha haa ca ffc bba cc eaa ea ehh ee aa ccc gga ha", NoLostCustomer},
      // level 24
      {Likes, 18, 65, 20, 3.5, 2.5, "fa bgg bc ee cga efh fff bg ggh hha ee aa eeg ehb ea", Timed},
      {Likes, 14, 15, 21, 3.5, 2.5, "bba ca dgg bcd cee aa gh gh ddg ghh fha ff aa gg", NoDustbin},
      {Likes, 14, 14, 20, 3, 2.5, "cga aaa be aa cbb fa ce bca eha fg aaa eha ce gg"},
      // level 25
      {Coins, 898, 16, 20, 3.3, 2.5, "hha efg haa ceg hh ff ee chh ghe ghh ggh ef cch be aa fa", NoBurntFood | PaysAnyway},
      {Coins, 749, 14, 21, 3.5, 2.5, "ca hf bcc hh fca hha hha hha cc cfh fa baa ff hha", NoDustbin},
      {Likes, 13, 14, 20, 3.2, 2.5, "bea ba bbc bbb bb gea bea gca caa aa beg bga ba bca", NoDustbin},
      // level 26
      {Dishes, 35, 17, 20, 3.5, 2, "ce fga fha ba ch gaa ff cc bfg bga fga fa hhh cfa aaa ef beh"},
      {Dishes, 39, 60, 20, 3.2, 2.5, "aaa aaa bh cef bee baa ea cga cha cea cc hfc", Timed | NoLostCustomer},
      {Dishes, 31, 75, 18, 3, 2, "cca dea gha cea aa bgg hh bee cda caa ga hhh ba", Timed | NoBurntFood},
      // level 27
      {Coins, 909, 16, 20, 3.5, 2.5, "hha eaa bgg efh cgh eeg eea cg cef he aaa ef cc ga gg hh", NoLostCustomer},
      {Coins, 769, 13, 20, 3.5, 2, "gg gfb hea fgg bhh fga da hh ggg ch ga bef ea"},
      {Likes, 14, 14, 20, 3, 2, "hh bg bb bcf caa bca bba gg efa bbg cgh eh bbg gha", NoDustbin},
      // level 28
      {Likes, 17, 18, 20, 3, 2, "aa cha cea cef cea cfa bfa ha aa ea fha fgh bbe eeh gg cce ghh gg"},
      {Likes, 15, 16, 20, 3.1, 2, "dbd ea cha beg ha gh bcf fga ceh dga ha aa ddd ef bc ee", NoDustbin},
      {Dishes, 36, 14, 18, 3, 2, "aa geg efh aaa fcb faa bhh fg ghh aaa ga fg bha fa", NoLostCustomer},
      // level 29
      {Coins, 614, 10, 20, 2.75, 2, "bgc eh gga ff efa ca cfg ga ggg bbg", NoDustbin},
      {Dishes, 28, 11, 18, 2.6, 2, "bca cg cgc fca bbb cc ffa cf bbg fee efa", NoBurntFood},
      {Likes, 12, 12, 18, 3, 2, "ha bd bdh ee haa ggg hga gg bha egg dee ghd", NoDustbin},
      // level 30
      {Coins, 515, 12, 18, 2.8, 2.5, "bcg aa bd da ffg ga deg bfa bhh fh cc eg", NoLostCustomer | PaysAnyway},
      {Dishes, 38, 15, 18, 3.1, 2.5, "bb eea ehc fg bbe gg bha cc bfg efa bbb eaa ea baa cea", NoLostCustomer},
      {Likes, 15, 15, 18, 3, 2.5, "ff cc hh aaa bb ee hhb fe ggg bbb aa ccc hb ee aaa"},
    },
  };
  // Safe to hold on to, since static data outlives every caller; a plain local would leave the
  // reference dangling.
  return data;
}
