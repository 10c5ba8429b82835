/*
 * Holds the data of truck 11 in one constant table: the items, the dishes made from them and the
 * shifts of thirty levels, three to a level. Its lists refer to each other by position. An item is
 * known by its place in item::Row, so the items must stay in the order of that enum. A dish is
 * known by its letter in the shifts, from a for the first to k for the eleventh, and by the ids
 * 501 to 511 in kitchen.cpp. Moving a dish row therefore changes what customers order, and a new
 * row in the middle shifts all that follow.
 */
#include "trucks/table.h"
#include "trucks/truck11/chicken.h"

// clang-format off
const TruckData& truck11::table() {
  using enum item::Row;
  // The number after a dish's picture is the largest of those of its items, and its letter turns
  // up in no earlier level. Chicken With Rice And Beans uses items with 1, 5 and 8, so it has 8,
  // and its letter g first appears in level 8. A change to an item's number must be carried
  // through to its dishes and the shift strings. In a string each group between spaces is one
  // order: bh is chicken with sauce plus a wrap. The first shift has six groups to match its
  // second 6, while Timed rows have 65 to 90 in that field.
  static const TruckData data = {
    .truck = 11, .name = "Wrapped Chicken", .pack = 2.7f, .cardPrize = {goods::Coins, 500},
    .unknownName = "Item",
    .items = {
      {"Kiwi Punch Glass", "RZ1T11_M_DrinkGlass.png", 12, {0, 1599, 5498}, {10, 12, 14}},
      {"Kiwi Punch Machine", "RZ1T11_M_DrinkMachine.png", 12, {0, 2199, 6498}, {}, {6, 4, 3}, {0, 0, 0}, {1, 2, 3}},
      {"Chicken Plate", "RZ1T11_M_ChickenPlate.png", 1, {0, 1798, 5998}, {}, {}, {}, {1, 2, 3}},
      {"Chicken Oven", "RZ1T11_M_ChickenOven.png", 1, {0, 1999, 6998}, {}, {6, 4, 2}, {20, 19, 18}, {1, 2, 3}},
      {"Wrapped Chicken Pan", "RZ1T11_M_WCPan.png", 1, {0, 2199, 6499}, {}, {6, 4, 3}, {0, 0, 0}, {1, 2, 3}},
      {"Beans", "RZ1T11_S_ChickenBeans.png", 8, {0, 999, 3998}, {4, 6, 8}},
      {"Cherry", "RZ1T11_S_DrinkCherry.png", 16, {0, 2499}, {3, 5}},
      {"Rice", "RZ1T11_S_ChickenRice.png", 5, {0, 799, 4499}, {3, 5, 7}},
      {"Brown Dip", "RZ1T11_S_ChickenSauce.png", 1, {0, 1198, 4699}, {4, 6, 8}},
      {"Spinach", "RZ1T11_S_WCSpinach.png", 1, {0, 1398, 4799}, {9, 11, 13}},
      {"Mustard Sauce", "RZ1T11_S_WCSauce.png", 6, {0, 1599, 4798}, {9, 11, 13}},
      {"Fries", "RZ1T11_S_ChickenFries.png", 3, {0, 999, 4198}, {2, 4, 6}},
      {"Chicken Raw", "RZ1T11_S_ChickenRaw.png", 1, {0, 1498, 5499}, {8, 10, 12}},
      {"Wrapped Chicken Plate", "RZ1T11_M_WCPlate.png", 1, {}},
    },
    .dishes = {
      {"Chicken", "RZ1T11_R_Chicken.png", 1, {ChickenRaw}},
      {"Chicken With Sauce", "RZ1T11_R_ChickenSauce.png", 1, {ChickenRaw, BrownDip}},
      {"Chicken With Fries", "RZ1T11_R_ChickenFries.png", 3, {ChickenRaw, Fries}},
      {"Chicken With Sauce And Fries", "RZ1T11_R_ChickenSauceFries.png", 3, {ChickenRaw, BrownDip, Fries}},
      {"Chicken With Rice", "RZ1T11_R_ChickenRice.png", 5, {ChickenRaw, Rice}},
      {"Chicken With Beans", "RZ1T11_R_ChickenBeans.png", 8, {ChickenRaw, Beans}},
      {"Chicken With Rice And Beans", "RZ1T11_R_ChickenRiceBeans.png", 8, {ChickenRaw, Rice, Beans}},
      {"Wrapped Chicken", "RZ1T11_R_WCSpinach.png", 1, {Spinach}},
      {"Wrapped Chicken With Mustard Sauce", "RZ1T11_R_WCSauce.png", 6, {MustardSauce}},
      {"Kiwi Punch", "RZ1T11_R_Drink.png", 12, {KiwiPunchGlass}},
      {"Kiwi Punch With Cherry", "RZ1T11_R_DrinkCherry.png", 16, {KiwiPunchGlass, Cherry}},
    },
    .key = "001101110101020011202012012101",
    .hard = "000000300000003300300030003030",
    .extra = "000000000110000000000000010000",
    .stations = {10, 20, 30},
    .places = {
      {209, 445}, {384, 445}, {559, 445}, {734, 445}, {909, 445}, {229, 242}, {444, 242}, {659, 242}, {874, 242},
      {229, 36}, {444, 36}, {659, 36}, {874, 36},
    },
    .nudges = {{4, 0, -30}},
    .shifts = {
      // level 1
      {Dishes, 6, 6, 23, 5.5, 3, "a bh a ah b h"},
      {Dishes, 7, 6, 23, 5.5, 3, "a bh a ah b h"},
      {Dishes, 6, 6, 23, 5.5, 3, "a bh ah a b h"},
      // level 2
      {Coins, 59, 7, 23, 5, 2, "b ah h b h bh a"},
      {Coins, 75, 8, 23, 5.25, 3, "b aa bb b h b ah h"},
      {Coins, 101, 8, 23, 5.5, 2, "b aa h a ah aa b ah"},
      // level 3
      {Coins, 98, 8, 23, 4.8, 2.5, "c h aa h ch c dd h"},
      {Coins, 124, 9, 23, 4.6, 2, "c cc b cc cd c a bc ch"},
      {Coins, 149, 10, 23, 4.6, 2, "ac ddh bb c c h c b aa h"},
      // level 4
      {Dishes, 11, 9, 23, 4.6, 3, "h ba cc dd ac c b a d"},
      {Dishes, 13, 10, 23, 4.4, 2, "ah aa bh cd h d cd h a dd"},
      {Dishes, 15, 10, 23, 4.2, 3, "d ab bb b hh d aab cd bc b"},
      // level 5
      {Coins, 249, 75, 23, 4.2, 3, "eh be bh hh dd eh h aa hh d d ach e h b", Timed},
      {Dishes, 16, 11, 23, 4.1, 2.5, "hc bd ab e ee ac ahh aa b a dd", NoBurntFood},
      {Dishes, 14, 11, 23, 4, 2, "db bb e bh h ce aa de b bb de", NoBurntFood},
      // level 6
      {Coins, 282, 70, 23, 3.8, 3, "ih be i ed di i bb ih d ci i bi aa ih dd", Timed | NoLostCustomer},
      {Coins, 274, 80, 23, 3.8, 2, "bi d hh hh h bd iii b ae bc ei cch bi dd bc", Timed | NoLostCustomer},
      {Coins, 254, 14, 23, 3.8, 2, "ida ci bi cd de ii ci dd ch ii de h i bh", NoDustbin},
      // level 7
      {Dishes, 21, 12, 23, 3.8, 3, "ah bc bb dh hi bb d cd ab de dd ac"},
      {Dishes, 24, 13, 23, 3.7, 2, "ab id dd a bi hi d aae ah ii bb aib cdi", NoBurntFood},
      {Likes, 10, 12, 23, 3.9, 2.5, "i aa bi ac cc ai dc bb ce de bhh bh", NoBurntFood},
      // level 8
      {Coins, 424, 13, 23, 3.75, 2.5, "fi fh hi ee ah bbi g ffh ih dg ci ch ad", NoBurntFood},
      {Coins, 399, 14, 23, 3.5, 2, "bd bf be c bc ei hh ghh ef bd ce ii ddg ff", NoDustbin},
      {Dishes, 26, 14, 23, 3.6, 2, "ceh cf de ig gg fg gh ad ff cc gg hi af af"},
      // level 9
      {Coins, 535, 70, 23, 3.8, 2, "bb di bh aad cf bb cg ai dd ag bfi ch bb dif fc", Timed},
      {Likes, 12, 15, 23, 3.7, 2, "aeh ch cc gg bd egi ab ad dh bh ff bb gd gb hd", NoBurntFood},
      {Likes, 11, 14, 23, 3.7, 2.5, "hh ghi d ea bde aa eh ii cdi dhf a hf eh cg"},
      // level 10
      {Coins, 570, 15, 23, 3.7, 3, "gi fi dg ai bbg bb dfh da dd ac bf if hh aa dh"},
      {Dishes, 22, 70, 23, 3.5, 3, "bb ad eg aa dh ia bi ibi chi ee ch fh cde ag", Timed},
      {Dishes, 28, 14, 23, 3.5, 2, "dg cc faf gi hh bc bf dd bdh ai ci df df dh"},
      // level 11
      {Coins, 439, 75, 23, 3.7, 2, "gg hh hi ei cf fh aac bch dhi aa ce i eh ii cd bg", Timed},
      {Coins, 579, 80, 23, 3.5, 2.5, "gh ceg ae ag bfi cd aa eh ee hh ec ai h ff beh gi bgh ia", Timed | NoBurntFood},
      {Dishes, 25, 13, 23, 3.5, 2, "bci bd ab bb ia cc fg dh ch hh de eg fe"},
      // level 12
      {Dishes, 31, 15, 18, 3.5, 3, "jh aci hi af jh dd ai ej hhh be gi djh cc hi ag", NoDustbin},
      {Coins, 499, 65, 23, 3.5, 2, "dg b abf dej gj jj eg ehi afj hi ge bbj bj jj jj", Timed | NoDustbin},
      {Dishes, 33, 15, 23, 3.6, 2, "gg bhj hj jjj ge ee bgi fi chj fg abj ai hj ad cc"},
      // level 13
      {Coins, 749, 80, 23, 3.5, 3, "jj ij bij be gii dhj bi ag cc aej ei ah bdj jj ff bcj ej df", Timed},
      {Coins, 769, 17, 23, 3.5, 2, "af aff ff ceg afh bj di acj jj dd ee fij gj dj ij ad bfg"},
      {Likes, 14, 16, 23, 3.5, 2, "cj bb gjj bcj ch dh cg fi ihj bb fj cdf hh ii de ad"},
      // level 14
      {Dishes, 38, 17, 23, 3.5, 2, "jjj ehi ae dhj dd gi ce jjj de ag id hcj dii fi ef hi cgi"},
      {Coins, 724, 90, 23, 3.5, 2, "cdh ij acd dc bh bj df ege bcg gea ai gg ij aia agh bf iij aa jj gi", Timed | NoLostCustomer},
      {Dishes, 39, 18, 23, 3.5, 2.5, "bj fff dcj bf ci ah bgj hj fi cee bg jj fce ai ee if gjj ee", NoDustbin},
      // level 15
      {Coins, 674, 16, 23, 3.5, 2, "ceg acg dfg hj bhj dj hc cff ii abf cg gg hi jj bj dd", NoBurntFood},
      {Coins, 666, 75, 23, 3.5, 2, "hi ii bdh jjj ai bc add ah dbd dj bb ci bbg cc bh agj gi dgj", Timed | NoDustbin},
      {Dishes, 35, 16, 23, 3.5, 1.5, "be cg dd cef fi jj bb ebj dj cf ej fh eaj jj afi eh", NoDustbin},
      // level 16
      {Coins, 799, 18, 23, 3.4, 2.5, "kh ebi gd kki ih acd jh hh gg bbk aai hi ff dgh ji kk ddd gh"},
      {Coins, 969, 90, 23, 3.4, 2, "kk ck afg fk bgi jj gj ba hdg ckk gkk dfh cjj kk fj jj hk jkk ehk dg", Timed | NoBurntFood},
      {Dishes, 31, 13, 23, 3.4, 2, "gi ace kk fhi bcf dhk efj kk dk jk ba kk ijj", NoDustbin},
      // level 17
      {Coins, 965, 19, 22, 3.4, 2, "gj dk kk dbc ek jk cc hk kjk kk gh bej ie bb ff ik akk ack bgk"},
      {Coins, 949, 20, 22, 3.3, 2.5, "jj af fi be di dk ab bc af dd bfh bkk bk kk kk af bi jj bjk ckk", NoBurntFood},
      {Dishes, 25, 11, 21, 3.1, 2, "kk gjk ii gj dd iij hjj gh ahj ak jk", NoDustbin},
      // level 18
      {Dishes, 41, 19, 23, 3.4, 2.5, "di bdg cf ij bb hj dj jj ijk afi aj ek cj hk deh jj di aff ii"},
      {Dishes, 44, 20, 23, 3.4, 2.5, "ekk cc aj aa ee adg hk hh kj ik gj fj hkk cjk gej ak fij bc ik fjk", NoLostCustomer},
      {Dishes, 32, 15, 23, 3.3, 3, "dkk gg fbk kk hj dd ik ci bbf gg cf hj acj hj ci", NoBurntFood},
      // level 19
      {Dishes, 32, 90, 21, 3.2, 2, "ff fdi bed bgi ghi ikk fk gg af bk gii kkk ek ggg hi", Timed | NoDustbin},
      {Dishes, 49, 20, 21, 3.2, 2, "gfk dfg ff gg ddk hk kk kkk hk fk dhi fgh kk ffk hhi if dkk fk dgk gd", NoDustbin},
      {Likes, 14, 16, 21, 3.1, 2.5, "gdk hi gk ddd hi jkh eg aei ii cdk efk ki bdh hi fgk", NoBurntFood},
      // level 20
      {Likes, 16, 18, 22, 3.2, 2, "di gj fik jj jk bj bjk ch jj fk fj efg dcj dh hh dk ee gi", NoBurntFood},
      {Coins, 747, 75, 21, 3.1, 2, "gi fg cc kk cfk bgi bei bdh ekk fj dk daj jj he jjj", Timed | NoLostCustomer},
      {Dishes, 30, 13, 21, 3, 2, "egg ek hik bgh eh hhi bb bd ei kkk gh ek dd", NoDustbin},
      // level 21
      {Coins, 989, 90, 23, 3.3, 2, "kk ccd ij kk hh cj bgg bfj aj ckk bgk dgj cg af aci", Timed | NoDustbin},
      {Dishes, 34, 15, 23, 3.1, 2, "jj bj gj kk ikk dh hhj gdk ej gj cej jj aa egk bek", NoBurntFood},
      {Coins, 694, 13, 23, 3.2, 2, "hfk h ci adi bjj ghj gij aj kk bdk dj dij ccc"},
      // level 22
      {Coins, 817, 16, 23, 3.3, 2, "jj cd dhi cgh jj fgj dh agg iih bb ggi bc fk be hhi djk"},
      {Coins, 879, 18, 23, 3.3, 2, "eij jj dek ij bg cj fi gij jj kk bef ddj fk ff abd aad hk ikk", NoDustbin},
      {Dishes, 28, 12, 23, 3.3, 1.5, "gk de gg hh hh ak ffi bgh ejk gi gjj fkj", NoBurntFood},
      // level 23
      {Likes, 17, 19, 23, 3.4, 2, "hh hi ak bij adk ab jjj ek gij dd bk bk hk beh bi bb gk bhi kk"},
      {Dishes, 33, 15, 23, 3.1, 2, "dcj cik ii dd hk cgh kk ic fak hj fhk ffk cg gd ak", NoDustbin},
      {Dishes, 32, 14, 23, 3.2, 2, "hj gg kk adj efi ade fj bj bgj iik ikk ee bkk ik", NoBurntFood},
      // level 24
      {Coins, 959, 18, 23, 3.2, 2, "gcd jjk gg fik aa jj deh hkk fg abg bjk cek dk hh ch hj egj hh", NoBurntFood},
      {Coins, 699, 14, 23, 3.2, 2, "dd ffj hjk hj fg jj ig aff hh dj gck hfj ibk cij"},
      {Likes, 17, 20, 23, 3.3, 2, "adk ii bg dk ee hh dd bd bkj cfk ck df aei jj bde ef ii ek aej cj"},
      // level 25
      {Dishes, 37, 15, 23, 3.2, 2, "ef hk fk cik kk hck dgh cej ii acf fhj afi jj aaj ckk"},
      {Likes, 14, 16, 23, 3.3, 2, "bg cji bh dki ff jk ah ggg hih jk ee bbi ddh ji ih aaa kk"},
      {Likes, 12, 14, 23, 3.2, 2, "cjk ia ff fk hk bh ij bb ag aa bdi bgj ddj cfk"},
      // level 26
      {Dishes, 31, 13, 23, 3.1, 2, "gea deh bg kk dhi aij ekk cgk dg cj kk gej cc"},
      {Dishes, 35, 14, 23, 3.2, 2, "djk ii gik haa jj bbj jjj kk dfg bk ijj bhj hdf aej", NoDustbin},
      {Likes, 16, 18, 23, 3.2, 2, "hj bf ggj aak hh af ci bci gj bd kkk kk cd kkk eei bik iik fh"},
      // level 27
      {Coins, 727, 12, 21, 2.7, 3, "hij gg jj cgk bck fk kkk ag ge beg hjk ij", NoDustbin},
      {Coins, 686, 11, 21, 2.4, 2, "kjj kk ef bb cij afk bhi fkj afk kkk hjk", NoDustbin},
      {Likes, 12, 70, 21, 3, 2.5, "aij fk hj cfk kk jjj gfe fkk iik dh kk dkk chk kkk gaj", Timed | NoLostCustomer},
      // level 28
      {Likes, 14, 18, 23, 3.2, 2, "ffj bg dd aa cij eii ek hh hg d h eh bcd aij chk bf ekk fbf", NoDustbin},
      {Coins, 774, 13, 23, 3.1, 2, "dj dij akk gd ci kk ggg cde kkj eh def bb hge", NoBurntFood},
      {Likes, 11, 13, 23, 3.1, 2, "bf dh kk bde eh ee aik fj egi ee jkk di gjk"},
      // level 29
      {Coins, 606, 10, 23, 2.8, 2, "ak ihi cfh eik bjj ch kk kkk bjk kkk", NoDustbin},
      {Likes, 17, 18, 21, 2.9, 2, "kk fgk di cfk gjj ega ijk ef bbg bg hba ffk ddd bhk ae ci bb jk", NoDustbin},
      {Dishes, 30, 10, 21, 2.6, 2, "hdk efi ffj ahj gjj dei hej jjj agk fkk", NoLostCustomer},
      // level 30
      {Likes, 14, 14, 21, 3, 2, "ak aa afj hdk jj dbj aai bg gh iaj fik ged jj ga"},
      {Coins, 584, 10, 22, 2.75, 2, "afg ddh ggj ab ifj jjj agj cc bdf bj", NoDustbin},
      {Likes, 13, 14, 22, 3, 2.25, "eb cfi hhk ddi kk jki agd dki hhk ggg kk ddk iii kkk", NoDustbin},
    },
  };
  // The table is static, so it is built on the first call and each later call returns the same
  // object. The reference stays valid until the program ends, and callers can keep it without a
  // copy.
  return data;
}
