/*
 * Holds the fixed data of truck 33: its goods, its dishes and the shifts of its thirty levels,
 * three to a level. The parts refer to each other by position. A dish lists its goods as rows of
 * .items, and a letter in a shift's string is a row of .dishes, from a for Meat to j for Corndog.
 * So a new row belongs at the end of either list, with the Row enum kept in step; one put in the
 * middle would change what the later numbers and letters mean.
 */
#include "trucks/table.h"
#include "trucks/truck33/meat.h"

// clang-format off
const TruckData& truck33::table() {
  using enum item::Row;
  // The third value of a dish is the level where its letter first turns up in the shifts, and the
  // highest third value among its goods: Meat With Egg And Asparagus has 14 from goods with 1, 14
  // and 5, and d first appears in level 14. In an item row the lists that aren't empty are equally
  // long, three entries or two. A group such as aae means Meat twice and one Milkshake. The
  // untimed shifts of level 1 give the number of groups as their third value, 10, 8 and 8, while
  // the Timed one in level 2 has 60 beside 10 groups.
  static const TruckData data = {
    .truck = 33, .name = "Meat", .pack = 3.7f, .cardPrize = {goods::NoBurn, 1},
    .unknownName = "",
    .items = {
      {"Meat Raw", "RZ1T33_S_MeatRaw.png", 1, {0, 1799, 4501}, {5, 7, 10}},
      {"Meat Pan", "RZ1T33_M_MeatPan.png", 1, {0, 2601, 7998}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
      {"Kofta Raw", "RZ1T33_S_KoftaRaw.png", 3, {0, 1698, 4501}, {5, 7, 9}},
      {"Kofta Pan", "RZ1T33_M_KoftaPan.png", 3, {0, 2501, 7998}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
      {"Milkshake Mixer", "RZ1T33_M_MSMixer.png", 1, {0, 1999, 8499}, {}, {6, 4, 3}, {0, 0, 0}, {1, 2, 3}},
      {"Kofta Plate", "RZ1T33_M_KoftaPlate.png", 3, {0, 1799, 5999}, {}, {}, {}, {1, 2, 3}},
      {"Meat Plate", "RZ1T33_M_MeatPlate.png", 1, {0, 1701, 5502}, {}, {}, {}, {1, 2, 3}},
      {"Milkshake Glass", "RZ1T33_M_MSGlass.png", 1, {0, 1801, 4501}, {6, 8, 10}},
      {"Egg Boiler", "RZ1T33_M_MeatEggBoiler.png", 5, {0, 2202, 5702}, {}, {5, 4, 3}, {20, 19, 17}, {1, 2, 3}},
      {"Egg Raw", "RZ1T33_S_MeatEgg.png", 5, {0, 3399}, {3, 5}},
      {"Kofta Cream", "RZ1T33_S_KoftaCream.png", 8, {0, 2601}, {2, 4}},
      {"Corndog Raw", "RZ1T33_S_CDRaw.png", 11, {0, 1701, 4198}, {5, 7, 9}},
      {"Corndog Fryer", "RZ1T33_M_CDFryer.png", 11, {0, 2301, 7001}, {}, {6, 5, 4}, {20, 19, 17}, {1, 2, 3}},
      {"Meat Veg", "RZ1T33_S_MeatVeg.png", 14, {0, 2498}, {2, 4}},
      {"Cucumber", "RZ1T33_S_KoftaCucumber.png", 17, {0, 2699}, {2, 4}},
    },
    .dishes = {
      {"Meat", "RZ1T33_R_Meat.png", 1, {MeatRaw}},
      {"Meat With Egg", "RZ1T33_R_MeatEgg.png", 5, {MeatRaw, EggRaw}},
      {"Meat With Asparagus", "RZ1T33_R_MeatVeg.png", 14, {MeatRaw, MeatVeg}},
      {"Meat With Egg And Asparagus", "RZ1T33_R_MeatEggVeg.png", 14, {MeatRaw, MeatVeg, EggRaw}},
      {"Milkshake", "RZ1T33_R_MilkShake.png", 1, {MilkshakeGlass}},
      {"Kofta", "RZ1T33_R_Kofta.png", 3, {KoftaRaw}},
      {"Kofta With Cream", "RZ1T33_R_KoftaCream.png", 8, {KoftaRaw, KoftaCream}},
      {"Kofta With Cucumber", "RZ1T33_R_KoftaCucumber.png", 17, {KoftaRaw, Cucumber}},
      {"Kofta With Cream And Cucumber", "RZ1T33_R_KoftaCreamCucumber.png", 17, {KoftaRaw, Cucumber, KoftaCream}},
      {"Corndog", "RZ1T33_R_CD.png", 11, {CorndogRaw}},
    },
    .key = "012211202112121210121221121122",
    .hard = "000000200303030303030303033003",
    .extra = "000000001000000100000000000100",
    .stations = {10, 20, 30},
    .places = {
      {209, 445}, {384, 445}, {559, 445}, {734, 445}, {909, 445}, {209, 242}, {384, 242}, {559, 242}, {734, 242},
      {909, 242}, {209, 36}, {384, 36}, {559, 36}, {734, 36}, {909, 36},
    },
    .shifts = {
      // level 1
      {Coins, 74, 10, 25, 5, 2.5, "ae e a e a e a ae e ae"},
      {Coins, 129, 8, 22, 5, 2, "ae a e ae a e a e", NoLostCustomer},
      {Coins, 79, 8, 24, 5.5, 2.5, "a ae e a ae e a ae", PaysAnyway},
      // level 2
      {Coins, 80, 60, 25, 5.5, 2.5, "a a e a e ae a ae e a", Timed | NoLostCustomer},
      {Dishes, 11, 10, 25, 5, 2.5, "ee ae a e ae a e a a ae"},
      {Coins, 87, 8, 22, 5, 2, "ae e e ae a ae e ae", NoLostCustomer},
      // level 3
      {Coins, 149, 12, 22, 4.5, 2, "f ee a f e a f ae f e f af"},
      {Dishes, 16, 12, 20, 3.5, 1.8, "f ae f a fe a af e f ae fe ae", NoBurntFood},
      {Likes, 8, 10, 24, 5.5, 2.5, "a f ae fe a fe a ee ae fe"},
      // level 4
      {Dishes, 16, 12, 22, 5, 2, "f af e fe fe a e a ae f ae fe"},
      {Coins, 259, 14, 22, 4.5, 2, "fe a ee af fe f ae e f a fe ae af fe"},
      {Likes, 11, 12, 24, 4.5, 2, "fe a fe ae f a e f e fe a fe", NoLostCustomer},
      // level 5
      {Coins, 199, 12, 25, 5, 2.5, "b e f be f ee be f a be f ae"},
      {Dishes, 11, 14, 24, 5.5, 2.5, "ee f b f af ab b af a fe be ff be e", NoBurntFood},
      {Dishes, 16, 60, 24, 5.5, 2.5, "aa fe fe a bfe bf e ae bb e af ae e be f ae", Timed},
      // level 6
      {Coins, 432, 16, 25, 5, 2.5, "ee e aae aae f bb be bf bfe aff e abf ff bee b ae"},
      {Dishes, 27, 15, 21, 3.5, 2, "eee bfe ffe bb bf aae f f aab bbe b e af f a", NoLostCustomer},
      {Coins, 299, 12, 22, 4.5, 2, "afe bbf aae bf bff ae fe e a a b be", NoBurntFood},
      // level 7
      {Coins, 249, 14, 19, 3, 1.5, "af be fe ae ab bee fe ab afe ee af ae af fee", NoBurntFood},
      {Likes, 13, 15, 22, 3.5, 1.8, "bb fe fe afe ae bf ae e fe f ae fe fe be ab", NoLostCustomer},
      {Coins, 199, 14, 22, 4.5, 2, "f af bbb bee aaf a fee e f f be bfe aa ab"},
      // level 8
      {Dishes, 32, 16, 20, 3.5, 1.8, "bg bge ag f af ab abe afe ee gge bge b gg a ab ge", NoDustbin},
      {Coins, 249, 65, 20, 3.5, 1.8, "ag g af e bgg ge bb aae ge be gge gee ab age fge bff", Timed},
      {Dishes, 31, 15, 24, 4.5, 2, "ge aee fge bf ab ge fg ag abg bfg ge gg e bg f"},
      // level 9
      {Likes, 12, 17, 24, 5.5, 2.5, "bbg bg bf ge g b gge ag ff a fg g gge afg a ee a"},
      {Likes, 16, 18, 19, 3, 1.8, "gge a bge ab fg fge bf g abg g gee g ag a bfe g ff bg", NoLostCustomer},
      {Coins, 399, 70, 18, 3, 1.5, "age e f gg ggg be a e abf abe ag ggg bf fg f b bfe gg", Timed | NoDustbin},
      // level 10
      {Coins, 299, 17, 25, 5, 2.5, "a g g abg fg e ae fg gg afe g fgg bbg b abg e fe"},
      {Likes, 10, 60, 24, 5, 2, "bgg g bbg ag aae fge g e f f", Timed | NoDustbin},
      {Coins, 459, 16, 20, 3.5, 1.8, "agg bfg a g ae ae b ffe gg be ag f fg bgg g bge", NoBurntFood},
      // level 11
      {Dishes, 29, 14, 22, 4.5, 2, "bj bgj bgj ee ae afj aj fg abe af fe g j fgj"},
      {Dishes, 29, 75, 22, 4.5, 2, "j ae f bje fgj bfj g ag e bj gje f bb je afg", Timed | NoDustbin},
      {Coins, 299, 16, 20, 3.5, 1.8, "g aj fe bje jj b ab gj ge aj ab g ff be ffg ae", NoBurntFood},
      // level 12
      {Coins, 549, 18, 19, 3, 1.5, "ab bjj ge f ee fg g bfg fj abe ge fge ab fe jj ab jj a", NoDustbin},
      {Dishes, 36, 18, 22, 4.5, 2, "bbf fjj e fe af a aj b fe be agg ge abe gj gjj j fge b", NoLostCustomer},
      {Likes, 14, 15, 24, 5, 2, "ae gj bbe b je g aj g be j fge ab ae je fj", NoBurntFood},
      // level 13
      {Likes, 9, 12, 22, 4.5, 2, "jj e af ee e gg b gj bg af ee aj"},
      {Coins, 519, 18, 20, 3.5, 1.8, "af bfj e g aff fe b fje e ag gj bj aaj e gg gj be bbj"},
      {Dishes, 34, 17, 20, 3.5, 1.8, "ae aje bj ff bg aj fj ee age fg ge b fgj je be abj g", NoBurntFood},
      // level 14
      {Dishes, 40, 19, 22, 4.5, 2, "gge bfj bcj ce j cff fe cd jje ab d gg ee aj d bfg cbd de je", NoDustbin},
      {Coins, 479, 75, 18, 3, 1.5, "ag a ab dfg dfe cj bj c ffe ab cbj cf be djj je g e dg dg c", Timed | NoDustbin},
      {Likes, 19, 20, 20, 3.5, 1.8, "bf j fe cge de j g fe cc g bde je bf je dd af ad je ge af", NoBurntFood},
      // level 15
      {Dishes, 57, 26, 19, 3, 1.5, "bg aje bgj je bbe fj af fge bbe ff gj bj aje af jj e be afe ab fj ae fj ee bge jj ge", NoDustbin},
      {Likes, 18, 20, 25, 5, 2.5, "gj e je bg aj df fe cg be fj cj de ff bg afe abe ag ge je ce", NoDustbin},
      {Coins, 619, 20, 19, 3, 1.5, "bd cge cf fgj bg afe bje cj dfe ddg aa d cj fg ab cj j ge be jj", NoBurntFood},
      // level 16
      {Coins, 554, 18, 20, 3.5, 1.8, "cb de ee dgj c bg af c fj aj fge j ee bf dj dgj cf aa"},
      {Dishes, 47, 20, 23, 4.5, 2, "fg cd dgj bjj bg gj bge ge aaj cdd cf bfe aj cgj ffe abe je cg ge de", NoDustbin},
      {Dishes, 29, 13, 22, 4.5, 2, "ce jje bd be bje ad ge cge ff ae de cgj cg"},
      // level 17
      {Coins, 550, 75, 20, 3.5, 1.8, "i abe ge de cb cj fj fgi be he dh ajj afe ee cg dj cb ee cd fij aje hg", Timed | NoDustbin},
      {Coins, 544, 60, 19, 3, 1.5, "i bh ch ce je fgj hge be ij de afj bd aaj je dh fe fe", Timed},
      {Dishes, 39, 80, 22, 4.3, 2, "ee dij he bdg cde bc fje cij bhe ff ij gge ch je hij je bh gj", Timed | NoDustbin},
      // level 18
      {Dishes, 37, 16, 20, 3.5, 1.8, "je di je dje di bc ae fgg fhj iij bde aj ge cj fhe bje"},
      {Likes, 16, 18, 19, 3, 1.8, "fi cg bd je chj fe ce fj di fg ghh dj die bgj ce be bhe gh", NoLostCustomer},
      {Coins, 549, 17, 22, 4.5, 2, "hi jje bh gje fg ad adf hee df cce ag b cdj hje hij bg fij", NoBurntFood},
      // level 19
      {Likes, 14, 16, 19, 3, 1.8, "bde fi ce hj ffe hj aaj e ge hj bg ad bc ghi di cd", NoDustbin},
      {Coins, 499, 16, 20, 3.5, 1.8, "bj di fg ad dh hg de cf abe ij ade hj ch bde ie je", NoLostCustomer},
      {Dishes, 46, 20, 20, 3.5, 1.8, "fie ai dd bh dfg cdj bje j aj i bcf h cdj hge fhe cbh hie fge ag ae"},
      // level 20
      {Coins, 634, 17, 19, 3, 1.5, "ge cg dj gij ai cce die fj hij aje hje cge je bbe hi dd ac", NoDustbin},
      {Dishes, 56, 20, 20, 3.5, 1.8, "dij cce bbj eee ij hge dde dj cgj abd hie hii acj dhe ije fgh bie fhg che jjj", NoBurntFood},
      {Coins, 549, 14, 20, 3.5, 1.8, "cbd fij ghe fje dje ddi gie chj gij ie h dh fi be bie chj jje bh", NoLostCustomer},
      // level 21
      {Dishes, 34, 15, 19, 3, 1.5, "di afe fij dd de cf gjj je gi be hij chj ah afe cj", NoDustbin},
      {Dishes, 39, 75, 20, 3.5, 1.8, "ie bh bcg hj dj je ah ie bge de fg hee djj dde af ae fi", Timed},
      {Likes, 19, 20, 19, 3.2, 1.8, "ch jje hij fge ch hgj cge hi ade ee cg fhj bbf be fi b ije dij aj adj"},
      // level 22
      {Dishes, 55, 25, 20, 3.5, 1.8, "ccc hh eee aa jjj ddd fff bb hh jjj aa eee fff jjj eee dd aa gg jj eee iii dd hhh jj eee", NoDustbin},
      {Coins, 899, 80, 22, 4.5, 2, "bde hie dfe cdj fij bjj fgi dee dj gij fge bcd afe hge dgh gie jjj gij ffe che hgj abc", Timed},
      {Likes, 19, 20, 21, 3.5, 2, "gj hhi aah bde b af dd cj cg hhj bhe ci aff ie bge dj abd gij jje ge", NoDustbin},
      // level 23
      {Dishes, 32, 15, 19, 3, 1.5, "gi fgh acj dje ccc bge hge bd fi adj ge cfe abd je dd"},
      {Likes, 14, 16, 19, 3, 1.8, "di ad hge eee hi jje cbj iij gh di afe dg abe hjj ahi cde", NoLostCustomer},
      {Coins, 574, 13, 21, 3.5, 2, "bce bgj ghi jje cdj je hi fhi bce hge die fhj dhe", NoBurntFood | PaysAnyway},
      // level 24
      {Dishes, 59, 30, 24, 4.5, 2, "ie fee i dfh aad ghg d h b hhj g g di acf bjj bdf ajj bge cj f e i acg c bie bi c fh cd a"},
      {Coins, 786, 16, 22, 5, 2, "afe ijj dgh adi chj dij dj cbe hj cbe dje ghe ghe fhi hie aae", NoLostCustomer},
      {Likes, 13, 14, 19, 3.2, 1.9, "ff ddj bbe fge bjj hhe hhj aae dii bce ccg c gie hge", NoBurntFood},
      // level 25
      {Dishes, 49, 17, 19, 3, 1.5, "die aae hje gge cge hge jje fgi bdj eee hgi ade hie dde ace jjj abe", NoDustbin},
      {Likes, 22, 24, 21, 3.5, 2, "cij ae dh bhg fgj aee cgj he ee ddf jj cb ac di gie bf cg bhe di hee ij fi fhi dj", NoDustbin},
      {Coins, 499, 15, 19, 3, 1.5, "ghi dde fgh afe gie cd cbj fi cgj iee ijj aje chi bbj bhe", NoBurntFood},
      // level 26
      {Dishes, 49, 17, 22, 4.5, 2, "fge iij afj fie fgj die hie abj afj fij bcd dij bhe aje bgj cbd gie"},
      {Likes, 24, 25, 22, 4.5, 2, "dhj e bh de f ci ab ci afh fg c g i g ije gj bfe d hhj ace d cdf ai ab bgj", NoBurntFood},
      {Coins, 529, 10, 25, 5, 2.5, "hgj fij abe cce afe dde dij bhe hge dij"},
      // level 27
      {Dishes, 26, 10, 19, 3, 1.5, "chj hie fie afj abe bh fgj hge dje cg", NoDustbin},
      {Coins, 599, 65, 25, 5.5, 2.5, "bie bfj chi ghj gge acd ah dij dfe afe jje bfg iee di chj", Timed | NoDustbin},
      {Likes, 19, 20, 24, 5.5, 2.5, "d cf ij c agi cd hee afj abe dgj ahj ch afj cdj fg bj bbi dgj fie e", NoDustbin},
      // level 28
      {Dishes, 29, 10, 20, 3.5, 1.8, "fff eee bbb jjj ddd ggg iii aaa ccc jjj", NoDustbin},
      {Likes, 11, 60, 19, 3, 1.5, "ije af bhj cde bdj dh dh di af hge afe fjj", Timed},
      {Coins, 1019, 20, 22, 4.5, 2, "chj ggj afe iie cgj afe ghi iie bhe afe ijj cbe ghe dhe ghe je cdj bde bhg die"},
      // level 29
      {Dishes, 27, 10, 24, 5.5, 2.5, "hge acd adj fie bbg fie jje cf chj ghj", NoDustbin},
      {Likes, 14, 15, 19, 3, 1.5, "dh abi bhg dj gh fhi cie ah acd fhg bhj ddd ije aaa die", NoBurntFood},
      {Coins, 599, 10, 18, 3, 1.5, "gii ddj hhe afe fgi cbj dij bje acb afe"},
      // level 30
      {Dishes, 34, 15, 20, 3.5, 1.8, "di ghe cg abc dij fij ae gie dde ch dhe bhe ffj aae bi"},
      {Coins, 599, 16, 18, 3, 1.5, "ije dje die jj afe fhi chj cd bcd cbf afh cd abd cdi eee hgj", NoLostCustomer},
      {Likes, 14, 15, 24, 5.5, 2.5, "he dde abe dgh hii dg bdi acj gie ge fhi jje acg hie abd", NoBurntFood},
    },
  };
  // The table is a static local, so it is built on the first call and later calls return the same
  // object. It lives until the program ends, which lets callers keep the reference. It is const
  // because all of them share it. The members are named in the initializer, and C++ wants them in
  // the order in which TruckData declares them; a member left out, like the flags at the end of
  // many shifts, takes its default.
  return data;
}
