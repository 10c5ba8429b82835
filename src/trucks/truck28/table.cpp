/*
 * Builds the fixed data for truck 28 and hands it out through one function. The items give each
 * upgrade its unlock level and its per-grade lists, the dishes name the items they are made from,
 * and the shifts refer to the dishes by letter, so the three lists depend on one another. Nothing
 * here computes anything: a change of balance is a change of numbers, but a change of order in one
 * list can alter the meaning of another. The shifts come in thirty level blocks of three, in
 * playing order, and the level comments are the only marks between blocks.
 */
#include "trucks/table.h"
#include "trucks/truck28/fish.h"

// clang-format off
const TruckData& truck28::table() {
  using enum item::Row;
  // Order letters follow the position of the dishes: a is the first row, Fish, and h the eighth,
  // Coffee, the two that open at level 1 and the two its shifts use. A dish put in the middle
  // would shift the meaning of later letters, so add new ones at the end. Each space-separated
  // group is one order: the first shift has 10 groups and a 10 as its third number. Timed shifts
  // break that match, as in level 2, where 80 stands beside ten groups. The last Dishes shift of
  // level 13 asks for 51 and its groups hold 52 letters, so little can be missed.
  static const TruckData data = {
    .truck = 28, .name = "BBQ", .pack = 2.7f, .cardPrize = {goods::ExtraTime, 1},
    .unknownName = "",
    .items = {
      {"Fish Plate", "RZ1T28_I_FishPlate.png", 1, {0, 2199, 7999}, {}, {}, {}, {1, 2, 3}},
      {"Grill", "RZ1T28_I_FishGriler.png", 1, {0, 2499, 9999}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
      {"Fish Storage", "RZ1T28_I_FishRaw.png", 1, {0, 1799, 4001}, {7, 9, 11}},
      {"Coffee Maker", "RZ1T28_I_CoffeeMaker.png", 1, {0, 1502, 6999}, {}, {6, 4, 3}, {0, 0, 0}, {1, 2, 3}},
      {"Oven", "RZ1T28_I_CupcakeOven.png", 4, {0, 2502, 7001}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
      {"Rice Maker", "RZ1T28_I_FishRiceMaker.png", 2, {0, 1998, 6999}, {}, {6, 4, 3}, {0, 0, 0}, {1, 2, 3}},
      {"Coffee Cup", "RZ1T28_I_CoffeeCup.png", 1, {0, 1802, 4001}, {7, 9, 11}},
      {"Sandwich Machine", "RZ1T28_I_SandwichMachine.png", 8, {0, 3002, 7001}, {}, {6, 4, 3}, {0, 0, 0}, {1, 2, 3}},
      {"Cupcake Plate", "RZ1T28_I_CupcakePlate.png", 4, {0, 1799, 3001}, {6, 8, 10}},
      {"Rice", "RZ1T28_I_FishRiceStorage.png", 2, {0, 2501}, {5, 7}},
      {"Tamarind Sauce", "RZ1T28_I_FishSauce.png", 6, {0, 1799}, {2, 4}},
      {"Smoothing Cream", "RZ1T28_I_CupcakeSmoothi.png", 4, {0, 2999}, {4, 6}},
      {"Marshmallow", "RZ1T28_I_CoffeeMarshmallow.png", 10, {0, 3501}, {5, 7}},
      {"BBQ", "RZ1T28_I_FishBBQ.png", 15, {0, 1999}, {2, 4}},
      {"Red Cream", "RZ1T28_I_CupcakeRedCream.png", 12, {0, 3001}, {5, 7}},
      {"Sauce And Apple", "RZ1T28_I_SandwichSauce.png", 18, {0, 2499}, {3, 5}},
      {"Sandwich Plate", "RZ1T28_I_SandwichPlate.png", 8, {0, 1799, 4498}, {7, 9, 11}},
    },
    .dishes = {
      {"Fish", "RZ1T28_R_Fish.png", 1, {FishStorage}},
      {"Fish With Rice", "RZ1T28_R_FishRice.png", 2, {FishStorage, Rice}},
      {"Fish With Sauce", "RZ1T28_R_FishSauce.png", 6, {FishStorage, TamarindSauce}},
      {"Fish With Sauce And Rice", "RZ1T28_R_FishSauceRice.png", 6, {FishStorage, TamarindSauce, Rice}},
      {"Fish With BBQ And Rice", "RZ1T28_R_FishBBQRice.png", 15, {FishStorage, BBQ, Rice}},
      {"Fish With BBQ And Sauce", "RZ1T28_R_FishBBQSauce.png", 15, {FishStorage, BBQ, TamarindSauce}},
      {"Fish With BBQ And Sauce And Rice", "RZ1T28_R_FishAll.png", 15, {FishStorage, TamarindSauce, Rice}},
      {"Coffee", "RZ1T28_R_Coffee.png", 1, {CoffeeCup}},
      {"Coffee With Marshmallow", "RZ1T28_R_CoffeeMarshmallow.png", 10, {CoffeeCup, Marshmallow}},
      {"Cupcake With Smoothing Cream", "RZ1T28_R_CupcakeSmoothi.png", 4, {CupcakePlate, SmoothingCream}},
      {"Cupcake With Red Cream", "RZ1T28_R_CupcakeRedCream.png", 12, {CupcakePlate, RedCream}},
      {"Sandwich", "RZ1T28_R_Sandwich.png", 8, {SandwichPlate}},
      {"Sandwich With Sauce And Apple", "RZ1T28_R_SandwichSauce.png", 18, {SandwichPlate, SauceAndApple}},
    },
    .key = "001221102112021210120121021122",
    .hard = "000030300303030030003003030303",
    .extra = "000001000000010000000001000000",
    .stations = {10, 20, 30},
    .places = {
      {185, 440}, {340, 440}, {495, 440}, {650, 440}, {805, 440}, {960, 440}, {185, 242}, {340, 242}, {495, 242},
      {650, 242}, {805, 242}, {960, 242}, {214, 36}, {389, 36}, {564, 36}, {739, 36}, {914, 36},
    },
    .nudges = {{13, 0, -15}},
    .shifts = {
      // level 1
      {Coins, 89, 10, 25, 5, 2.5, "a h h a ah h a h ah h"},
      {Coins, 99, 8, 22, 5, 2, "ah h a h ah a hh a", NoLostCustomer},
      {Dishes, 9, 8, 26, 5.5, 2.5, "aa h ah h a hh a ah"},
      // level 2
      {Coins, 119, 80, 25, 5.5, 2.5, "b h a h ab hh a a h a", Timed | NoLostCustomer},
      {Coins, 149, 10, 25, 5, 2.5, "h bh a bh a h b hh ah b"},
      {Coins, 139, 10, 24, 5, 2, "h b h ah b hh a b h b", NoLostCustomer},
      // level 3
      {Coins, 149, 12, 24, 4.5, 2, "ah b h a b h h b ab hh b a"},
      {Dishes, 17, 12, 22, 6, 3, "bh h ah a h ab h b aah hh bh"},
      {Likes, 8, 12, 24, 5.5, 2.5, "b h ah a hh b a h a h h b"},
      // level 4
      {Dishes, 18, 12, 22, 5, 2, "j ah bh j ah jh bh a h aj bh jhh"},
      {Coins, 299, 14, 26, 5, 2, "jh aa bj jh ah bh jj ajh j hh abb jj ah bb"},
      {Likes, 9, 12, 24, 5, 2, "jj hh bb ja bh j ah bj b bj bh aj", NoLostCustomer},
      // level 5
      {Coins, 324, 12, 25, 5, 2.5, "ah jh bb jj ah bh jj ab h j a bjh"},
      {Dishes, 21, 14, 24, 5.5, 2.5, "jh ab aj bh j hh aaa jh b jh a jh a j"},
      {Dishes, 19, 75, 24, 5.5, 2.5, "jh ab h bh aj hh bb j aj h jh ab jh h j", Timed | NoBurntFood},
      // level 6
      {Dishes, 15, 75, 24, 5.5, 2.5, "ch ab h dh aj hh bb j aj h jh ab jh h j", Timed | NoBurntFood},
      {Dishes, 29, 15, 24, 3.5, 1.8, "ch ah cb j d jh bc ah bj ac hhh ad cjj cdh ab", NoLostCustomer},
      {Coins, 424, 12, 22, 4.5, 2, "ch abj dh a jh bh adj c bh bj cc d"},
      // level 7
      {Coins, 474, 16, 25, 5, 2.5, "bc ch jh d j ab jh dh cb jj bhh aj cd h bh ab"},
      {Likes, 11, 15, 21, 3.5, 2, "dj ah c jh ad cj h dh jj cb hh ccj dh dh bd", NoLostCustomer},
      {Coins, 399, 12, 22, 4.5, 2, "ch bj hh j dj h bjh cd hh acb jj ad", NoBurntFood},
      // level 8
      {Dishes, 29, 16, 25, 4, 1.8, "l ah cj lh bc jh al dj hh bj clh bj cb jh ad lj", NoDustbin},
      {Coins, 399, 60, 20, 3.5, 1.8, "cj lj dh bcj lh ah jj l acd clh", Timed},
      {Likes, 11, 15, 24, 4.5, 2, "dlh alj h j d l bj ch bl jh d cj h ch lj"},
      // level 9
      {Coins, 399, 15, 25, 5, 2.5, "lh dj a dh lj h cb bl jj dl ah ac lh cb lj"},
      {Likes, 8, 10, 24, 5, 2, "ac lh dj l ch j lh c bd dj", NoDustbin},
      {Coins, 524, 15, 20, 3.5, 1.8, "ach lj lh cd lj dl ch dh alj dj lh ch bc h blh", NoBurntFood},
      // level 10
      {Dishes, 29, 15, 24, 5.5, 2.5, "i dj blh cj bl a lji i ad cj li jh acd bl bl"},
      {Likes, 14, 17, 19, 3, 1.8, "ch bl cj lh d lji a c h al ci ai j bch li l dl", NoLostCustomer},
      {Coins, 599, 75, 22, 4, 1.5, "abd hi lj ch ljh acd lhi bcl ali jjh aci dl", Timed | NoBurntFood},
      // level 11
      {Dishes, 24, 12, 22, 4.5, 2, "cli dj dl jh cl dj li bch ab clj hii al", NoDustbin},
      {Dishes, 29, 75, 22, 4.5, 2, "abl bji lh j b clj ai clh c dhi i dl", Timed | NoDustbin},
      {Coins, 699, 16, 20, 3.5, 1.8, "blj cd lji blh adi ch lj lj bh ddi bl clj jh cl cdj lhi", NoBurntFood},
      // level 12
      {Dishes, 21, 12, 22, 4.5, 2, "k li d cj ch cl lk abd ki ll di ak"},
      {Coins, 824, 18, 20, 3.5, 1.8, "cki dl aj cli ci blh ck bl lk di lji ck dlh kj iii bcd bci lll"},
      {Dishes, 39, 15, 20, 3.5, 1.8, "ji bdl cl dkh lji ac ahi lk bc chi blj acl lki jhh adl", NoBurntFood},
      // level 13
      {Dishes, 20, 15, 22, 4.5, 2, "alj dki ll kk cd li cck bh bh kki lll dd ji lk dji", NoDustbin},
      {Coins, 599, 70, 18, 3, 1.5, "ali ch dlk i kh ll bi cdk j l b lll acd jk hi", Timed | NoDustbin},
      {Dishes, 51, 20, 20, 3.5, 1.8, "dl ki ll dkj acd k bj lhh aaa lll hhh jjj cdl clk acj blh cj ji cdl bki", NoBurntFood},
      // level 14
      {Coins, 749, 18, 19, 3, 1.5, "kh dl ckh di ck bcl dl jh ji bj bli l bdl ji ki lh dlh ali", NoDustbin},
      {Dishes, 39, 18, 22, 4.5, 2, "ad bki blh cl adi cl lj k cd iii jj ll abc lk l ddk hi dlj", NoLostCustomer},
      {Likes, 14, 15, 24, 5, 2, "dl ki bh bl di jh cl cl lj ch lk ci k ai bl", NoBurntFood},
      // level 15
      {Coins, 599, 15, 20, 3.5, 1.8, "e fh g llh ji cgk lk fl g flj di bki h acf lkh"},
      {Dishes, 54, 20, 22, 4.5, 2, "jkh abe lll jii beg jhi lll kkk gji li alj cgh cj flk dli kki ce glj eli fk", NoDustbin},
      {Dishes, 27, 12, 22, 4.5, 2, "dj lkh cfi ei eg dk lh cej gi blj bk ak"},
      // level 16
      {Coins, 699, 75, 20, 3.5, 1.8, "li bej fgh dlj ckh ab cgl eii gki al efk el bdj lk acd li ai fh", Timed | NoDustbin},
      {Coins, 599, 60, 19, 3, 1.5, "gi gk flj elh bi cl gl aki bd h cj del", Timed},
      {Dishes, 34, 80, 20, 4.5, 2, "lh gi dlk fli fg dl aek eh lj ji ck iii bbb lll k bl b jh c iii", Timed | NoDustbin},
      // level 17
      {Dishes, 64, 26, 19, 3, 1.5, "cgk fli ak dlh ki lh ek cl ef cli ghi ak lj kh gl abl bj bk li dkj ghi cdl clk lji fgl egk", NoDustbin},
      {Coins, 599, 15, 25, 5, 2.5, "ck dli ag lkh ll ce lki cj bg li bdj hi di lh egl", NoLostCustomer},
      {Coins, 899, 20, 19, 3, 1.5, "ah fjh bel ck gi fi ce lh fdl cli dk flj ae dj lh cg bck di aki abg", NoBurntFood},
      // level 18
      {Likes, 15, 16, 25, 4.5, 1.8, "m kj eg li bd kh m gi bj gm i c af dmh f am", NoDustbin},
      {Coins, 549, 14, 22, 3.5, 1.8, "cm lk ajh cfd mmm hi kj gjm bem lji ek jm egk cgi", NoLostCustomer},
      {Dishes, 54, 20, 20, 3.5, 1.8, "bej cli mk cj adl fmi kki ali bki gmk cjh elk eji fmk emm fkh be llh ag fm"},
      // level 19
      {Dishes, 30, 15, 19, 3, 1.5, "bg ak emm jkj li di fmh dl be amj kmh dg ai cl cm", NoDustbin},
      {Dishes, 37, 80, 22, 4, 1.8, "ki afm efh gmj blj di fm ck dkm gh cli gk gmk al bmj lm", Timed},
      {Likes, 19, 21, 22, 4, 1.8, "fi am jh gh cg mk gi mj bh cm elk bhi fk mi dj cl de mi ak gl em"},
      // level 20
      {Dishes, 35, 16, 22, 3.5, 1.8, "mm hi jjk ggg al dmk ii bdi cbm fi lk mh ei km fgi aem", NoBurntFood},
      {Likes, 16, 18, 19, 3, 1.8, "cm e ji em de mk fm hi dh dm ji cm lm ag cmk li kj gi", NoLostCustomer},
      {Coins, 749, 15, 22, 4.5, 2, "agl mk ji ae dgj dmk cmi dmh hh kk gg mm cki clh fej", NoBurntFood},
      // level 21
      {Dishes, 34, 15, 22, 3, 1.5, "ck ffm ji mm agh djk l li bmk bdj mi ae ei gi cmm", NoDustbin},
      {Likes, 15, 16, 18, 3, 1.8, "h fm kj al gmi c d mjm ag kjm cg i di ej gk m", NoLostCustomer},
      {Likes, 8, 10, 21, 3.5, 2, "ll egh cbk dj ej fm cm ii ag fk", NoBurntFood},
      // level 22
      {Coins, 849, 15, 19, 3, 1.5, "cmh gj bel fi bf cjk gi li aei dmm ckj efm mjh adm dgh", NoDustbin},
      {Coins, 1199, 20, 20, 3.5, 1.8, "kkk lmm iii ggg amh dj fk cel glk lh gmj gi bfj c emi dli cdm bgi jm clj", NoBurntFood},
      {Coins, 549, 14, 22, 3.5, 1.8, "dem ji blk ci ekh fm dgk clm fki lj ji ae egm bkh gli", NoLostCustomer},
      // level 23
      {Dishes, 47, 16, 22, 3.5, 1.5, "gki cmi blh bkj dei cmk efl acj cmi gmi ljk fhi gmk mhi djk akh", NoDustbin},
      {Likes, 22, 24, 25, 4, 2, "dmi dk ce clj bi km f jm al dki em ah fj mi agk jm bi lk ag dm g bh el m", NoDustbin},
      {Coins, 749, 15, 19, 4, 1.5, "fm fl ajm ggh ei mj dk lh bji acm eii kkh gm cbk km", NoBurntFood},
      // level 24
      {Dishes, 59, 25, 20, 3.5, 1.8, "cci egm jmh f gkh bmj m egh bf dh fmi mk lmh glj mk ddi cm em edj fji kki cgl kh gm lk", NoDustbin},
      {Coins, 699, 80, 22, 4.5, 2, "gji eh lmj fm mi bgi bj dfk lm feg mkh mki ah bk gl am dm el jk dfk", Timed},
      {Likes, 19, 20, 23, 3.5, 2, "gg ll mh jk bel ji ai ej mm d hi k de k mi gk lm gi alh kj", NoDustbin},
      // level 25
      {Dishes, 24, 10, 19, 3, 1.5, "gm bki eii mh fgj mm egg jii lk ce", NoDustbin},
      {Coins, 449, 60, 22, 5.5, 2.5, "ji dem am ch khi al jm ci blk gm fff ji bk mmi ji", Timed | NoDustbin},
      {Likes, 19, 20, 24, 5.5, 2.5, "fi dl gm jj emi i dk mhi gl jjj mm gi em bi fk cj mh ab lki egj", NoDustbin},
      // level 26
      {Likes, 26, 30, 24, 4.5, 2, "fe mm di cm kh bl jhi dgm ami dj fk gm chh gl ii mm gg jm lj ci kj cm emi bd gl mi ej ak lm bc", NoDustbin},
      {Coins, 799, 16, 22, 5, 2, "agk lj dmi lh ae lj dk cmi bmj hi mmk cg ek fkm lj ck", NoLostCustomer},
      {Likes, 12, 14, 22, 3, 1.8, "ki em gm iii gm cjk hi gj fh m bj aci el lki", NoDustbin},
      // level 27
      {Dishes, 39, 15, 20, 3.5, 1.8, "cmk ei kmj ghh be lmj fki lm dl jhi gmi bgj cmi edm af"},
      {Coins, 799, 16, 18, 3, 1.5, "cdg ll ki gjm cbk kh jm egm i dm mh fi ki ji ji bgl", NoLostCustomer},
      {Likes, 14, 15, 24, 5.5, 2.5, "ej dm ei kj ii el gi dm dh jk c cmi lh bf mk", NoBurntFood},
      // level 28
      {Dishes, 44, 17, 22, 4.5, 2, "cki bm dmk gh cmk flh bci mj aej fm ei glk dlm gii emh jjj alh"},
      {Coins, 1499, 25, 22, 4.5, 2, "gkh fgj gl bmi fg ejh gl elk di dmk ffm ei mh cgj bli dmj ljj cdi gmi gkm cck mmk gki eji bh", NoBurntFood},
      {Coins, 649, 10, 25, 5, 2.5, "dgg mmm khi alh gmh fgk bcm jji egm fli"},
      // level 29
      {Dishes, 29, 10, 24, 5.5, 2.5, "gmk bdj mmi ehi lll acd iii akj gmi acf", NoDustbin},
      {Coins, 1299, 25, 19, 3, 1.5, "fmi dgj flh ckh fhi emm dlm gmj cgj mki mhi gk flm kj em gj mi dkh blj edh bk eji mi cgm cel", NoBurntFood},
      {Coins, 699, 10, 18, 3, 1.5, "bii bfk efj bei gmk fmi clj elh gji gkh"},
      // level 30
      {Dishes, 25, 10, 20, 3.5, 1.8, "kii bmm ajj adg ael ghi glm cdh fkj jii", NoDustbin},
      {Coins, 649, 70, 22, 3, 1.5, "mi cfg afm ki cjh bmk edk dh jh bgk mi elj gmh lki alm", Timed},
      {Coins, 999, 20, 22, 4.5, 2, "bm em dlj fei ak ch blh ei dm mkh kk fgm bdm al fgm jh ci jmi ck glk"},
    },
  };
  // The lists in an item row are matched by position, so an empty {} has to stay where a list does
  // not apply: Fish Plate needs three of them before its {1, 2, 3}. Price and value lists keep the
  // same length, one entry per grade, starting at price 0: Rice has {0, 2501} and {5, 7}, so two
  // grades. The places hold 17 points for the 17 items, in rows of 6, 6 and 5. The data is a
  // function-local static, built on the first call and kept until the program ends, so the
  // returned reference stays valid and later calls give the same object.
  return data;
}
