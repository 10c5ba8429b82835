/*
 * Holds the numbers of truck 12 in one constant object: what can be bought and upgraded, which
 * items make up each dish, and the orders and goals of its shifts. The parts refer to each other
 * by position. Dishes name their items through the Row enum, so the item rows must stand in the
 * order of that enum, and the shifts name dishes by letter, a for the first and k for the
 * eleventh. Inserting or moving a row therefore changes the meaning of everything that points past
 * it.
 */
#include "trucks/table.h"
#include "trucks/truck12/potato.h"

// clang-format off
const TruckData& truck12::table() {
  using enum item::Row;
  // A shift string has one word per order and one letter per dish. In level 1, "a be a e bb a ae"
  // is 7 words, matching the 7 before it, and 10 dishes for a goal of 8. With Timed that third
  // value is a time limit instead: 70 stands beside 15 words in level 7. A letter may appear only
  // from its dish's level on, which is the highest level among its items: cream and choco on a
  // pancake need 6, 10 and 8, so j starts at level 10. The last item list matches the rows in
  // layout.cpp, for example 4 pans.
  static const TruckData data = {
    .truck = 12, .name = "Potato Spiral", .pack = 3.1f, .cardPrize = {goods::ExtraCustomer, 1},
    .unknownName = "",
    .items = {
      {"Food Plate", "RZ1T12_S_CakePotatoPlate.png", 1, {0, 1999, 5499}, {}, {}, {}, {2, 3, 4}},
      {"Pan", "RZ1T12_M_CakePotatoPan.png", 1, {0, 2499, 6999}, {}, {7, 5, 3}, {20, 19, 18}, {2, 3, 4}},
      {"Mixer", "RZ1T12_M_CBJuicer.png", 1, {0, 1998, 5998}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
      {"Potato Raw", "RZ1T12_S_PotatoRaw.png", 1, {0, 1599, 4499}, {8, 10, 12}},
      {"Raw Batter", "RZ1T12_S_PanCakeRaw.png", 6, {0, 1799, 4398}, {8, 10, 12}},
      {"Fridge", "RZ1T12_M_ICFridge.png", 15, {0, 1998, 6499}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
      {"Chile Herb Dip", "RZ1T12_S_PSDip.png", 1, {0, 1499, 3998}, {3, 5, 7}},
      {"Sauce", "RZ1T12_S_PSSauce.png", 3, {0, 1098, 4399}, {2, 4, 6}},
      {"Fizz Glass", "RZ1T12_S_FizzGlass.png", 1, {0, 1999, 4498}, {8, 10, 12}},
      {"Choco", "RZ1T12_S_PCChoco.png", 8, {0, 1599, 4498}, {3, 5, 7}},
      {"Snowy IceCream Plate", "RZ1T12_S_ICPlate.png", 15, {0, 1798, 4999}, {9, 11, 13}},
      {"Cream", "RZ1T12_S_PCCream.png", 10, {0, 1198, 3498}, {2, 4, 6}},
      {"Garnish", "RZ1T12_S_CBGarnish.png", 5, {0, 2498}, {3, 5}},
    },
    .dishes = {
      {"Potato Spiral", "RZ1T12_R_PotatoSpiral.png", 1, {PotatoRaw}},
      {"Potato Spiral With Dip", "RZ1T12_R_PotatoSpiralDip.png", 1, {PotatoRaw, ChileHerbDip}},
      {"Potato Spiral With Sauce", "RZ1T12_R_PotatoSpiralSauce.png", 3, {PotatoRaw, Sauce}},
      {"Potato Spiral With Dip And Sauce", "RZ1T12_R_PotatoSpiralDipSauce.png", 3, {PotatoRaw, ChileHerbDip, Sauce}},
      {"Cranberry Fizz", "RZ1T12_R_CranberryFizz.png", 1, {FizzGlass}},
      {"Cranberry Fizz With Garnish", "RZ1T12_R_CranberryFizzGarnish.png", 5, {FizzGlass, Garnish}},
      {"PanCake", "RZ1T12_R_Pancake.png", 6, {RawBatter}},
      {"PanCake With Cream", "RZ1T12_R_PancakeCream.png", 10, {RawBatter, Cream}},
      {"PanCake With Choco", "RZ1T12_R_PancakeChoco.png", 8, {RawBatter, Choco}},
      {"PanCake With Cream And Choco", "RZ1T12_R_PancakeCreamChoco.png", 10, {RawBatter, Cream, Choco}},
      {"Snowy IceCream", "RZ1T12_R_IceCream.png", 15, {SnowyIceCreamPlate}},
    },
    .key = "001112120211110210021011021111",
    .hard = "000000000003033000033000003300",
    .extra = "000010000000000000010000000100",
    .stations = {10, 20, 30},
    .places = {
      {209, 445}, {385, 445}, {563, 445}, {739, 445}, {914, 445}, {248, 242}, {458, 242}, {666, 242}, {876, 242},
      {248, 36}, {458, 36}, {666, 36}, {876, 36},
    },
    .nudges = {{0, 0, 10}},
    .shifts = {
      // level 1
      {Dishes, 8, 7, 23, 5.1, 3, "a be a e bb a ae"},
      {Dishes, 9, 7, 23, 5.1, 3, "b e aa b ae be ab"},
      {Dishes, 9, 7, 23, 5, 2.5, "e e bb aa ee ab b"},
      // level 2
      {Coins, 99, 7, 23, 4.9, 2, "aa e bb e ab be e"},
      {Coins, 109, 8, 23, 4.75, 2, "e ae bb e ae ee a bb"},
      {Coins, 149, 9, 23, 4.5, 3, "ee e ab ae bb ae b ae ae"},
      // level 3
      {Dishes, 10, 8, 23, 4.7, 3, "c ce e aa ce c e de", NoLostCustomer},
      {Dishes, 11, 9, 23, 4.7, 2, "cc d ee e aa e cc de c", NoLostCustomer},
      {Dishes, 13, 9, 23, 4.6, 2, "de e aa cc ae ee e dd b", NoLostCustomer},
      // level 4
      {Coins, 149, 9, 23, 4.6, 2, "cc ee d aa e d e bb de"},
      {Coins, 199, 9, 23, 4.6, 2, "d aae ee a bb de aa e ce"},
      {Coins, 198, 10, 23, 4.5, 2, "cc e dd ee e aaa de b de d"},
      // level 5
      {Likes, 7, 10, 23, 4.5, 2, "f aae b f dd e ae cc f de"},
      {Likes, 8, 11, 23, 4.5, 2, "f bb aa de f e ccc de ae aee bf"},
      {Likes, 9, 12, 23, 4.5, 2, "f cc f de ee bbb aa de ce cf be cc"},
      // level 6
      {Dishes, 17, 10, 23, 4.3, 3, "g eg ge bdf g bb e gf ggg ge"},
      {Dishes, 21, 12, 23, 4.1, 2, "ag ee gg ce cd ff gg ge dg ee bg de"},
      {Dishes, 20, 11, 23, 4.1, 2, "bb gf gg ee cc gg ff dg ge be ag", NoDustbin},
      // level 7
      {Coins, 499, 70, 23, 4, 2, "ge ae bg ef ddd f ge gge f dd cge ge cc ee dg", Timed},
      {Coins, 474, 60, 23, 3.8, 2, "gg aae ee bb gf ef gge cc gg ee ff acd", Timed | NoDustbin},
      {Dishes, 29, 70, 23, 3.8, 2, "dd ee ge bbf ge de gg f ef ccc gg de ef ag", Timed},
      // level 8
      {Dishes, 23, 12, 23, 4, 3, "i gge ff ii ae de ie gg eee gi de if", NoLostCustomer},
      {Dishes, 26, 13, 23, 3.8, 2, "f iie gi ee ccc ie ff de iii be df ie ag", NoLostCustomer},
      {Likes, 10, 13, 23, 3.9, 2, "bb ie ie dd ff bi ie dd ee ci d ff iii", NoDustbin},
      // level 9
      {Coins, 549, 14, 23, 3.9, 2, "gg ie cce ff ci ci ee iif de ag dd ee if ag", NoBurntFood},
      {Coins, 659, 70, 23, 3.8, 2, "dd ee ii bi eee be ie ff f ddd gi ge ci ff de", Timed | NoLostCustomer},
      {Likes, 13, 15, 23, 3.9, 2.5, "gg ee cd gie ef gi ie ace df bd bi ff ag be ge"},
      // level 10
      {Dishes, 28, 14, 23, 3.8, 2.5, "jj eee gg je hhe ff ii ge h ef hh je gje df", NoDustbin},
      {Dishes, 25, 70, 23, 3.75, 2.5, "h jj eee bd be de ff be jjj ff hh gg ag eee", Timed | NoLostCustomer},
      {Likes, 13, 15, 23, 3.8, 2, "ff be abd aa de cc de ac eee de aa be bf ddd ff"},
      // level 11
      {Dishes, 34, 15, 23, 3.7, 2.5, "cce jj ff cj cje ee dh dh eee bi ii ff bie hh ae"},
      {Dishes, 34, 16, 23, 3.6, 2.5, "ee gjh abd je ff bj he de iii ee df ee he ccc he de", NoDustbin},
      {Likes, 11, 60, 23, 3.7, 2, "aa je he ee bje bb he de ff ce iii ee ci", Timed},
      // level 12
      {Coins, 599, 15, 23, 3.75, 2.5, "bj de he aae de jj ef gjh ee bb de ag ee dh dhe", NoBurntFood},
      {Coins, 659, 80, 23, 3.7, 2, "ee bbf h ee ddf jj ce de ff de hhh ag f cc dh", Timed | NoBurntFood},
      {Dishes, 28, 13, 23, 3.7, 2, "dh bie ff ag bi gf ee ag dhe eee cj cj ff", NoDustbin},
      // level 13
      {Coins, 879, 80, 23, 3.6, 2.5, "ccc de ff ddd be ff de bbb ff gg jje ge ee hhh ff ii ie ff bi gie", Timed | NoLostCustomer},
      {Likes, 13, 16, 23, 3.7, 2.5, "gge be ff bbe jj he ae ff hh dd ef ie cce if bie ag"},
      {Dishes, 32, 14, 23, 3.6, 2, "aaa ee hh ee bde gi he dh age ff cje cj ee dhe", NoDustbin},
      // level 14
      {Coins, 599, 65, 23, 3.6, 2.5, "dde ff hh ee acd ge cc ff gih ce hh ee dhe bi ff", Timed | NoLostCustomer},
      {Dishes, 37, 18, 23, 3.6, 2.5, "dd ee hh ag ee fff dh bi ag dd eee he je ff cce ag je hf", NoDustbin},
      {Coins, 476, 50, 23, 3.5, 2, "cf jf dh de ee acd gih f ii ddf ee ag", Timed | NoDustbin},
      // level 15
      {Coins, 899, 90, 23, 3.6, 2.5, "k cc iie df ik ce ge ci eee dhk dh de bje ke hh dd ee dkf", Timed | NoLostCustomer},
      {Dishes, 37, 17, 23, 3.5, 2, "bd ke jhe bj dhe ee gg ke ff hhe ad de eee gh ke hf ike", NoLostCustomer},
      {Likes, 14, 16, 23, 3.7, 2, "ac ke gik ci ff dd ke ee hhf bb jj bf hh ke dd ce", NoDustbin},
      // level 16
      {Likes, 14, 16, 23, 3.8, 2, "ccd ke dde ff bb ad bkf bd ee ii hk gkf ii ff he dhk", NoDustbin},
      {Coins, 899, 75, 23, 3.4, 2, "dh kke bbb ff ke jjj bje ak ff ke ddd hhh ke dh eee", Timed | NoLostCustomer},
      {Dishes, 31, 14, 23, 3.3, 2, "ag jkf cc ee cjk kk ggg ef ke ccc ii df bke ef", NoDustbin},
      // level 17
      {Coins, 799, 19, 23, 3.6, 2, "bi dhe ke de bie ke gih ff acd ke dd iif ke hh cce cj eee ddd hke", NoDustbin},
      {Dishes, 45, 20, 23, 3.4, 2, "age ke de iii ff dk gge he cc dke ggk kf ee cj dh ff agk hh bbb kf", NoDustbin},
      {Likes, 13, 15, 23, 3.7, 2.5, "ad cde ke ff ccc dk ee gh jk gge he hf gh ike kf"},
      // level 18
      {Coins, 809, 16, 23, 3.2, 2, "aa dde kk gg ihe kk ci ci eef ghh kk acb ke gj dde dhe", NoDustbin},
      {Coins, 989, 18, 23, 3.4, 2, "ke dde kk hhe ab gi dh fff dh kke ccc ke ff jjj dhe jj kf cck", NoDustbin},
      {Likes, 12, 60, 22, 3.4, 2, "ag cje kk ff dd gjh hh abb ee dh cbf ag kke jhe kf", Timed | NoDustbin},
      // level 19
      {Dishes, 39, 75, 23, 3.4, 2, "kk iii ce abd ke ah dd kf hh eee kk dhe gg cck ff gg dee", Timed | NoDustbin},
      {Coins, 924, 90, 23, 3.4, 2.5, "ee ake cck ci ff cbd ke kk gij age dh ff hke jj dkf ke cje cc kk fff", Timed | NoDustbin},
      {Dishes, 39, 16, 22, 3.2, 2, "ace bdk ih jie je gg abf jif ddf ag jj bk gje jf dh bhf", NoBurntFood},
      // level 20
      {Dishes, 35, 15, 23, 3.4, 2, "hhe ke dde kk cce ff gih ke agf ke bbf ii ke kke ddd", NoDustbin},
      {Likes, 14, 70, 23, 3.5, 2.25, "ff abk gjk abd ee dke ag ke hhh gg kk bi fff bi dk", Timed | NoLostCustomer},
      {Coins, 776, 13, 23, 3.3, 2, "hh iie fff kk bbb bi dhe kk ee gge hhh ke kkf", NoDustbin},
      // level 21
      {Coins, 1049, 18, 21, 3.3, 2.5, "ke bbk hhh ff acd ce ke ijh kf dhf agf bk hke ff aif dd hhe dke", NoDustbin},
      {Dishes, 36, 75, 20, 3.1, 2, "ff cck dd hkf ie gih ee aak ag bke hh dd dhf ke ff dhk", Timed | NoBurntFood},
      {Dishes, 38, 65, 21, 3, 2.5, "bb kke jje bj bj kk ddd gh ci ief ff kk ad agf ff gke ik", Timed | NoDustbin},
      // level 22
      {Likes, 16, 19, 23, 3.4, 2, "kf cde ihe kk gk iie de he kkf dh acc ke gjj ff ag kk bd de hhh"},
      {Coins, 1154, 20, 23, 3.4, 2, "cde ff ihe ddd kk ee iii ih ihe kkk dd bbf ii dke kke ih fff cd cik dhk"},
      {Dishes, 31, 13, 23, 3.2, 2, "kk ggg ccc cj kke ff jjf hh kk aae bbe kke dk", NoDustbin},
      // level 23
      {Coins, 716, 14, 23, 3.3, 2, "ii bbb kke bie ff dd hh kke gke ccc ff ci cie ke", NoDustbin},
      {Coins, 969, 19, 23, 3.4, 2, "kk eee gii kk abb bi bi kke dd fff hh ke age jj cck dhe kf ke dhk", NoDustbin},
      {Likes, 16, 18, 23, 3.4, 2, "gj ccc ke dh kke ag ee hf df ggk cck eee gh dd kk gg ag hhe", NoBurntFood},
      // level 24
      {Dishes, 32, 13, 23, 3.3, 3, "kke kk bbb ff hhh kk iih ee bbd kkk fff dh kkk", NoBurntFood},
      {Coins, 1249, 85, 23, 3.3, 2, "kk ccd iih kk cif kk fff ddd hhe kkk ff iie bb kkk dd hh fff bbb iii kk", Timed | NoDustbin},
      {Likes, 11, 12, 23, 3.4, 2, "kf cdd ghh ee kkk ii ccf kke ad ghk kk eee"},
      // level 25
      {Coins, 659, 60, 23, 3.3, 2, "de hhe dk kke bi bi fff bd de bbb ie gie kke dh", Timed | NoDustbin},
      {Likes, 15, 70, 23, 3.3, 2, "hh iie kk cc dde ff ikf ag ckf kk hk dk gh eee ad ff", Timed | NoLostCustomer},
      {Dishes, 34, 15, 23, 3.1, 2, "hh cce kk dd jje ee cjk ff dhk bd ih kke be kke ie", NoLostCustomer},
      // level 26
      {Coins, 644, 12, 23, 3.2, 2, "ii hhe kkk bb dd eee dh dhk ke ag dd kkk", NoDustbin},
      {Likes, 18, 20, 23, 3, 2, "gj ac ff cd kkk jh eee hk dk dh gg kkk bb kkf ii hh ee kke dd dhe", NoDustbin},
      {Dishes, 33, 14, 23, 3.1, 2, "kkk bb hh ddd ee kkf ii ee hhe cc dh dh kke fff"},
      // level 27
      {Dishes, 29, 13, 23, 2.8, 2, "dd kk cc ff ddd kk bbb ee abd kkk bd eee kk", NoDustbin},
      {Dishes, 28, 12, 23, 3, 2, "kk iii hhh ff kke gk jjh kkf hhe ii he ike", NoDustbin},
      {Likes, 18, 19, 23, 3.3, 2.5, "gg aae hke jj dde cj kkf cjk ff hhh dd hhe ff kkk bb de iik he kke", NoBurntFood},
      // level 28
      {Likes, 15, 80, 23, 3, 2, "iif kk gih eff acd eee dhe cje agk kk dd dgi ach cdh gee kff kk", Timed | NoDustbin},
      {Coins, 485, 10, 23, 3, 2, "di eee ag bie ee fff dh ii kkk bb", NoDustbin | PaysAnyway},
      {Likes, 16, 17, 21, 3.1, 2, "jh eff cdk bik jh ke df dhe hf age cd jh ef kkk ce cbd gg", NoDustbin},
      // level 29
      {Coins, 628, 12, 23, 3, 2, "ggi iih kf hhk kkk eee jj gg kkf dkf ab aak", NoDustbin},
      {Likes, 11, 60, 21, 3, 2.5, "bdj gg dhf kke cjk bgk dhf ee cce def kk hef", Timed | NoDustbin},
      {Likes, 15, 16, 23, 3.1, 2, "bi dh kke bie dh gjh abd gh dh fff cb kkk ee jjj dh fff"},
      // level 30
      {Coins, 688, 13, 23, 3, 2, "aab ke gii ee hh kkk gi ihe ff kke ggi kk eff abe", NoDustbin},
      {Coins, 665, 12, 21, 3, 2, "gi acb kkf hf bbd gg kke ccd kkk eee acb eff", NoDustbin},
      {Dishes, 24, 10, 20, 3.1, 2, "ggg kk iie hhh ff ee kkk dd fff cc", NoBurntFood},
    },
  };
  // The object is built on the first call and lives until the program ends, so callers may keep
  // the reference; later calls return the same one. The using enum at the top of the function
  // matters for what was built: inside it Garnish, Sauce, Cream, Choco and Fridge mean the item
  // rows and hide the station ids of the same names. Garnish is 12 here, but 5 as an Id in
  // layout.cpp. Without that line the dishes would point at the wrong rows.
  return data;
}
