/*
 * Builds the fixed data of truck 34 on the first call and hands out a reference to it. The lists
 * lean on one another: dishes name their ingredients through item::Row, and the order strings in
 * the shifts use letters that count through the dish list. Moving or inserting a dish therefore
 * changes what every later letter asks for, even though the strings still look right. The shifts
 * stand in play order, three to a level, over thirty levels.
 */
#include "trucks/table.h"
#include "trucks/truck34/burger.h"

// clang-format off
const TruckData& truck34::table() {
  using enum item::Row;
  // Letters in the order strings count dishes from a, so e is the fifth dish, Turtle Burger, and k
  // the eleventh, Strawberry Mousse. The number after a dish's picture is the highest such number
  // among its items: Churros With Sauce takes 17 from Sauce, not 11 from ChurrosPlate, and its
  // letter j first turns up in the level 17 shifts. Keep both in step when an ingredient moves to
  // another level. The named fields must stay in the order in which TruckData declares them, as
  // C++ demands of designated initializers.
  static const TruckData data = {
    .truck = 34, .name = "Turtle Burger", .pack = 2.7f, .cardPrize = {goods::ExtraCustomer, 1},
    .unknownName = "",
    .items = {
      {"Cabbage", "RZ1T34_S_Cabbage.png", 7, {0, 3299}, {2, 4}},
      {"Bun Raw", "RZ1T34_S_BurgerBunRaw.png", 1, {0, 2999}, {4, 6}},
      {"Tikki Raw", "RZ1T34_S_BurgerTikkiRaw.png", 1, {0, 1701, 4499}, {5, 7, 9}},
      {"Cucumber", "RZ1T34_S_BurgerCucumber.png", 5, {0, 3399}, {3, 5}},
      {"Tomato", "RZ1T34_S_BurgerTomato.png", 13, {0, 2502}, {2, 4}},
      {"Grapes", "RZ1T34_S_Grapes.png", 15, {0, 3099}, {2, 4}},
      {"Bread", "RZ1T34_S_BreadRaw.png", 3, {0, 2699, 4501}, {5, 7, 9}},
      {"Bread Oven", "RZ1T34_M_BreadOven.png", 1, {0, 2499, 7999}, {}, {6, 5, 4}, {20, 19, 18}, {1, 2, 3}},
      {"Churros Fryer", "RZ1T34_M_ChurrosFryer.png", 11, {0, 1999, 6401}, {}, {6, 4, 3}, {0, 0, 0}, {1, 2, 3}},
      {"Burger Pan", "RZ1T34_M_BurgerPan.png", 1, {0, 2502, 8099}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
      {"Steamer", "RZ1T34_M_Steamer.png", 3, {0, 2199, 6799}, {}, {7, 5, 3}, {20, 19, 17}, {1, 2, 3}},
      {"Mixer", "RZ1T34_M_JuiceBlender.png", 1, {0, 2402, 7199}, {}, {6, 5, 4}, {20, 19, 17}, {1, 2, 3}},
      {"Spooky Sandwich Plate", "RZ1T34_S_SandwichPlate.png", 3, {0, 1699, 5501}, {}, {}, {}, {1, 2, 3}},
      {"Burger Plate", "RZ1T34_S_BurgerPlate.png", 1, {0, 1799, 6001}, {}, {}, {}, {1, 2, 3}},
      {"Churros Plate", "RZ1T34_S_ChurrosPlate.png", 11, {0, 1701, 4199}, {5, 7, 9}},
      {"Strawberry Mousse Glass", "RZ1T34_S_JuiceGlass.png", 1, {0, 1799, 4502}, {6, 8, 10}},
      {"Cream", "RZ1T34_S_JuiceCream.png", 19, {0, 2599}, {5, 6}},
      {"Sauce", "RZ1T34_S_ChurrosSauce.png", 17, {0, 2802}, {4, 6}},
      {"BlueBerry", "RZ1T34_S_JuiceBlueBerry.png", 9, {0, 2302}, {4, 5}},
    },
    .dishes = {
      {"Spooky Sandwich", "RZ1T34_R_SpookySandwich.png", 3, {Bread}},
      {"Spooky Sandwich With Cabbage", "RZ1T34_R_SpookySandwichCabbage.png", 7, {Bread, Cabbage}},
      {"Spooky Sandwich With Cabbage And Grapes", "RZ1T34_R_SpookySandwichCabbageGrapes.png", 15, {Bread, Grapes, Cabbage}},
      {"Spooky Sandwich With Grapes", "RZ1T34_R_SpookySandwichGrapes.png", 15, {Bread, Grapes}},
      {"Turtle Burger", "RZ1T34_R_Burger.png", 1, {TikkiRaw, BunRaw}},
      {"Turtle Burger With Cucumber", "RZ1T34_R_BurgerCucumber.png", 5, {TikkiRaw, BunRaw, Cucumber}},
      {"Turtle Burger With Tomato", "RZ1T34_R_BurgerTomato.png", 13, {TikkiRaw, BunRaw, Tomato}},
      {"Turtle Burger With Cucumber And Tomato", "RZ1T34_R_BurgerCucumberTomato.png", 13, {TikkiRaw, BunRaw, Cucumber, Tomato}},
      {"Churros", "RZ1T34_R_Churros.png", 11, {ChurrosPlate}},
      {"Churros With Sauce", "RZ1T34_R_ChurrosSauce.png", 17, {ChurrosPlate, Sauce}},
      {"Strawberry Mousse", "RZ1T34_R_SMousse.png", 1, {StrawberryMousseGlass}},
      {"Strawberry Mousse With Cream", "RZ1T34_R_SMousseCream.png", 19, {StrawberryMousseGlass, Cream}},
      {"Strawberry Mousse With Cream And BlueBerry", "RZ1T34_R_SMousseCreamBlueBerry.png", 19, {StrawberryMousseGlass, Blueberry, Cream}},
      {"Strawberry Mousse With BlueBerry", "RZ1T34_R_SMousseBlueBerry.png", 9, {StrawberryMousseGlass, Blueberry}},
    },
    .key = "012211202112121210121221121122",
    .hard = "000000020000030030030003303003",
    .extra = "010000000000010000000000000001",
    .stations = {10, 20, 30},
    .places = {
      {180, 445}, {310, 445}, {440, 445}, {570, 445}, {700, 445}, {830, 445}, {960, 445}, {180, 242}, {330, 242},
      {480, 242}, {630, 242}, {780, 242}, {930, 242}, {180, 36}, {330, 36}, {480, 36}, {630, 36}, {780, 36},
      {930, 36},
    },
    .shifts = {
      // level 1
      {Coins, 99, 10, 23, 4.5, 2.5, "e k e k k ee k e k ek"},
      {Coins, 119, 8, 22, 4, 2, "ee k ek k ee k ek ek", NoLostCustomer},
      {Dishes, 11, 8, 22, 4, 2.5, "k ek ek e ek k ee ek"},
      // level 2
      {Coins, 124, 65, 22, 4, 2.5, "e ek k e kk ee k ek e ekk", Timed | NoLostCustomer},
      {Dishes, 14, 10, 20, 3.5, 2, "e ek k e kkk k eee k ek k"},
      {Coins, 119, 8, 22, 4, 2, "ek ek e kk ek k ee ek", NoLostCustomer},
      // level 3
      {Coins, 174, 12, 22, 4.5, 2, "a ek a kk a ea ek ak e ak ea k"},
      {Dishes, 17, 12, 20, 3.5, 1.8, "kk ea a eak k ek a a k ek k eak"},
      {Likes, 10, 12, 24, 3, 2.5, "kk ea k e aa ee kk a e a ak ee"},
      // level 4
      {Dishes, 19, 12, 22, 4, 2, "ek aa ee ak kk ea k ek ek e ak ak"},
      {Coins, 324, 14, 22, 4.5, 2, "ea ak ek ea eak ea kk eak ak ee ak kk aa eek"},
      {Coins, 249, 12, 22, 4, 2, "ek ak ak ea ak k eee ak ek eak a eak", NoLostCustomer},
      // level 5
      {Coins, 199, 12, 22, 4, 2.5, "f ak f aa ek ef ak fa k ea fk fa"},
      {Likes, 12, 14, 21, 4, 2.5, "ff kk aa ee k ea ak fk fa ak e ak ef fak", NoDustbin},
      {Dishes, 19, 65, 22, 4, 1, "fk eaa fk ek ff akk fa ak fk ea", Timed | NoBurntFood},
      // level 6
      {Coins, 374, 14, 19, 4, 1.5, "fa fk eak ak eak f ak kk efa ak ea efa fak ea", NoBurntFood},
      {Dishes, 34, 15, 20, 3.5, 1.8, "ea fa ef ek efk ea efa kk fk a fkk eak ea eak fak", NoLostCustomer},
      {Coins, 399, 12, 22, 4.5, 2, "eaa ek ffa akk efk fak fa ea ak ea fak eak"},
      // level 7
      {Dishes, 31, 16, 22, 4, 2.5, "b fk ab fk ak fbk ek eak bk e bk eak ak fk ebk eb", NoBurntFood},
      {Likes, 13, 15, 21, 3.5, 1.5, "ek ak f b bb ff kkk a f ea kk ak fb fb ek", NoLostCustomer},
      {Coins, 449, 12, 20, 4, 2, "bb ak ff fbk kk ak fak fbk eek bb ee kk", NoBurntFood},
      // level 8
      {Likes, 14, 16, 22, 4, 2, "ek k ab fk bk f bk fa k aa ee kk ak e ak efk", NoDustbin},
      {Likes, 12, 70, 20, 3.5, 1.8, "ek ab kk fk ek ak fa eb bk fk", Timed | NoDustbin},
      {Likes, 13, 15, 22, 4.5, 2, "ff bb kk ef ab kk ea fb kk ek ak bk ee fb ak"},
      // level 9
      {Coins, 599, 15, 20, 4, 2.5, "an fb n eb eb ak fn eb fnn fb ak en fbn ebn fak"},
      {Likes, 15, 70, 21, 4, 2, "kn ef eb ab fa en bk an fn fbn", Timed | NoDustbin},
      {Coins, 599, 15, 20, 3.5, 1.8, "fn fbn ebk f ek ab kn ef bn fan fb ak fb ek ak", NoBurntFood},
      // level 10
      {Dishes, 36, 15, 21, 4, 2.5, "aa bbn ef fbn bn ea fb kkn ea eak fbn fn fn fbn ean", NoDustbin},
      {Likes, 14, 17, 19, 3.5, 1.8, "fn ek bn bn ek fb ek bn ea f en bk bk fb eb fk an", NoLostCustomer},
      {Coins, 799, 80, 18, 3, 1.5, "fn ef aa eak fbn kk bb ff en ak bnn ebk bn fbn", Timed | NoBurntFood},
      // level 11
      {Dishes, 24, 12, 22, 4.5, 2, "in b efn ai ik fk ebn fbi en ai fk in"},
      {Dishes, 29, 75, 22, 4, 2, "eik aa ff ii nnn fb eaa iii eak fbn ei bnn eai fin", Timed | NoDustbin},
      {Coins, 599, 16, 20, 3.5, 1.8, "in abn fik efi fbn in ein fk bin eak fbn eik fbn eb ik eak", NoBurntFood},
      // level 12
      {Likes, 11, 12, 20, 4.5, 2, "fn bi k fa ik eb fa kn fn bk ii en"},
      {Coins, 799, 18, 20, 3.5, 1.8, "nnn eee aaa iii kn fin eak fbi ebk ik abk ik fb fk eai eai bkn fbn"},
      {Dishes, 39, 15, 20, 3.5, 1.8, "ai ei kn fbi fbk ein efa aik bn bin eak fik fk bin fan", NoDustbin},
      // level 13
      {Coins, 549, 18, 19, 4, 1.5, "hbi gn ek in fb nnn hai fbn fhi eak fin ebn bik eg fbk gik bin gbn", NoDustbin},
      {Dishes, 39, 18, 22, 4.5, 2, "efg ab kn ii kn ab ff aa eh bb ii nnn fhg abn ii hb bn ii", NoLostCustomer},
      {Likes, 14, 15, 22, 4, 2, "gb ak fi ein g fhi bk gn ii gb ebk ei fbn ik ha", NoBurntFood},
      // level 14
      {Dishes, 39, 15, 22, 4.5, 2, "gk heg gik fn gbn hef eai hbi egb fin fkn ga hei gk gin", NoDustbin},
      {Coins, 599, 70, 18, 3, 1.5, "hbi efn ab fgk ai gin fik fn gin hbn fgn hbi ehi fbn", Timed | NoDustbin},
      {Likes, 19, 20, 20, 3.5, 1.8, "ef abi fk hin eb ein bk gn ai han in hbn bi egi bn gn bb kk ga fn", NoBurntFood},
      // level 15
      {Coins, 749, 15, 22, 4, 1.8, "hd cin hgb ckn fbi ek hbi gn ik en hdn gi fdn gi gcn"},
      {Dishes, 54, 20, 18, 3, 2, "nn ean bdc ehg hi fin ik efh kkk abc efg iii bdk bin gcn ikn dc gci fin nn", NoDustbin},
      {Dishes, 29, 12, 22, 4, 2, "gcn hb edi bi fhk adn eci hgk en fcn fn di", NoDustbin},
      // level 16
      {Dishes, 62, 26, 20, 3.5, 1.5, "fn ein cc ebi nnn di ggg ehd ain gbn bin fi gc ck fn eak hn gn fak hd ik bin fn hi hi ek", NoDustbin},
      {Likes, 13, 15, 21, 4, 2.5, "gg cn fn ii dn hi aik kn in fc ea ek hd ci nn", NoDustbin},
      {Coins, 1099, 20, 19, 3, 1.5, "nn ggg nnn dbc hik fdn bii gcn eci nnn cin gkn eci ikn gi eai hai bcn fik eha", NoBurntFood},
      // level 17
      {Coins, 699, 75, 20, 3.5, 1.8, "ij eee cin gbk cjk fhi kk ecj fbi dn fi gn jn fcn jjn", Timed | NoDustbin},
      {Coins, 799, 14, 19, 3, 1.5, "fjk bn aj dbc efg abc gjn gcn fbi dik hjn cjn hjj egn", NoBurntFood},
      {Dishes, 32, 80, 20, 3.5, 2, "hbk fij nnn eek hdn din gcn gcn gbk fjk hdn ajk", Timed | NoDustbin},
      // level 18
      {Likes, 15, 16, 21, 3, 1.8, "en gn ij hd gj ck hn in ea dn fi cj fh bb nn dj", NoDustbin},
      {Coins, 649, 14, 20, 3.5, 1.8, "gc hc fg hk fbn gij ejk fg fan gjn gcn gdk ean hbi", NoLostCustomer},
      {Dishes, 54, 20, 20, 3.5, 1.8, "ack ecn hbj fcn egb an bj dn fai hd dcj fdj eaj fcn ejk gbk fbj fik hi fbi"},
      // level 19
      {Dishes, 37, 16, 20, 3.5, 1.8, "kl gim fdn il ejl kn fbn cj ehm dm cn ga fcj am hm ggb"},
      {Likes, 16, 18, 20, 4, 1.8, "mm fj gi ijk hl cj cl hdk edm cj fn jn efh ik gn cj egi lm", NoBurntFood},
      {Coins, 699, 15, 22, 4.5, 2, "ij ee han gj dmm fkm lmm knn bnm hfd ikm abj ell gcj hcn", NoBurntFood},
      // level 20
      {Coins, 799, 15, 19, 4, 1.5, "gcl egi ehm hjn ajm fbn hck haj fbn fi el hd gi ebj fdn", NoDustbin},
      {Coins, 1099, 20, 20, 3.5, 1.8, "fdk hn gjn eal ebj fbn h gbm gck ebl fgi ejm gil gcc ekm eim hdi fhk hjm gim", NoBurntFood},
      {Coins, 550, 14, 20, 3.5, 1.8, "eg en fk gj hn gbl ehi ega hjn glm fc fck fgi dbm", NoLostCustomer},
      // level 21
      {Dishes, 33, 15, 19, 3, 1.5, "bdc fhg ij nlm ea ik gbi gjn ee al jm c fc dm ii", NoDustbin},
      {Dishes, 41, 80, 20, 3.5, 1.8, "dim fck ckn eal fbj fik hb jm al hlm egj dcn jn gjn ci gbm", Timed | NoBurntFood},
      {Likes, 19, 21, 21, 4, 1.8, "el jj dn gb ei hk dn eg km fbj cm fil in fd ck hh in gaj ea kn cl"},
      // level 22
      {Dishes, 73, 25, 22, 3.5, 1.8, "dlm fhg ikm lll ejk bnn fkl fdb nnm dim hkl cnm edm hcn ijk fcj egl knm hgn ckn inm glm kkm enm jmm", NoDustbin},
      {Coins, 999, 80, 22, 3, 2, "gjj inm hkm edc bln bck anl fgl emm nnm hlm kkn fim dkn ann", Timed | NoLostCustomer},
      {Likes, 19, 20, 21, 3.5, 2, "ei jn im cjm fcl ebk hm fn cjn edk kl nm hb dl gk km gn fk din gbl", NoDustbin},
      // level 23
      {Dishes, 35, 15, 19, 3, 1.5, "akn hbi hdn dc ebl fc ed bb gal ai dc bcm gm cj jk"},
      {Likes, 15, 16, 18, 3, 1.8, "cm an fc fd ebm ck en bd bj ci dm dik bl ha cin gc", NoLostCustomer},
      {Likes, 8, 10, 21, 3.5, 2, "dc efc bd bkm hb cj bn gcl ab cin", NoBurntFood},
      // level 24
      {Likes, 26, 30, 24, 4.5, 2, "ei jnm fg hlm bl cn gi ed gm fj ik hcj cm hj cn nm gg bb aj hm aj gi dl fjm gd ek im eb fam km"},
      {Coins, 999, 16, 19, 4, 2, "knm ehf abc ij mmm ggg ddd iii bbb kkk ff jj eh cc mm kl", NoLostCustomer},
      {Likes, 14, 14, 19, 3, 1.8, "ebj bl em fdi dc in km jk fa hl gc nnn hkm gc", NoBurntFood},
      // level 25
      {Dishes, 47, 16, 19, 3, 1.5, "fjn adi inn bjn jkm hcj ebj him dci egm bjl ain fgj cik bjl gin", NoDustbin},
      {Likes, 22, 24, 21, 3.5, 2, "fik cn bim eh ak il dj gj ei km bl jn hb cj fdm gj in gb acn bj fh djn i al", NoDustbin},
      {Coins, 700, 15, 19, 3, 1.5, "hi djk jl ci km in hgi ajn ajn ci ejl fbn efi gbj jm", NoBurntFood},
      // level 26
      {Dishes, 44, 17, 19, 3.5, 2, "eai kmm ehg ehg jjj ccc ll kn fj gcj dn im gci fb ckn fjm gan", NoDustbin},
      {Coins, 1499, 25, 19, 3.5, 2, "eil akl gjk hg km cm im ikn bbk fdd ecm ejj gln eec gcn hbk djl hbi fjk fij gim fjl dmm hn eai", NoBurntFood},
      {Coins, 499, 10, 19, 3.5, 2.5, "fl gj hck hbm gcn gm ci bjm anm edk"},
      // level 27
      {Dishes, 26, 10, 19, 3, 1.5, "bc fij edk faj gc bjk fcn hj fci knl", NoDustbin},
      {Coins, 699, 60, 19, 4, 2.5, "fk hj nlm gi bm edm eh in hfg dil akn gj jn bcm", Timed | NoDustbin},
      {Likes, 20, 20, 21, 4, 2.5, "fgn bn gc hbj fc jkk ckl gn cm dj ed el gci hf dm elm cj gn hj in", NoDustbin},
      // level 28
      {Dishes, 29, 10, 20, 3.5, 1.8, "hcj fnn ebi gil him ebk dik bin fnm aij", NoDustbin},
      {Coins, 599, 60, 19, 3, 1.5, "dn cil gc cl ehg hc dk fb fj aaa fb dbj cim gin fn", Timed},
      {Coins, 1199, 20, 20, 4, 2, "hb hgj fk bjm djm en gcl edk jk cj im fn hf fci gnl gb bil eb cm in", NoBurntFood},
      // level 29
      {Dishes, 27, 10, 20, 4, 2.5, "eak efg cn gdi fbi gc lnm bil ham gjn", NoDustbin},
      {Coins, 1499, 25, 19, 3, 1.5, "ejl efc hgm bn fjn hgk gdc hnn jjj cim gcn fbm jk ik di km gb gdj ehm dl fdj eal bc fim jl", NoBurntFood},
      {Coins, 699, 10, 18, 3, 1.5, "lnm hbk fin bjn fdk gjl gbn gcm efg eai"},
      // level 30
      {Dishes, 39, 15, 20, 3.5, 1.8, "fm fci gn gad hbi fj hbn fdl fdj gbl ean gdk eha fb ec", NoBurntFood},
      {Coins, 849, 16, 18, 3, 1.5, "jj hd nn hik fim gg aij eab bi dj fcn gc bn kl elm ff", NoLostCustomer},
      {Likes, 15, 15, 20, 4, 2.5, "fc gbi jl nm abc hi hj dlm jk en fn gin fa ik ed", NoBurntFood},
    },
  };
  // The table is a function-local static, so each call returns the same object and the reference
  // stays good until the program shuts down. When a shift is edited, check its third field against
  // its order string: the first shift has 10 there and ten groups of letters, while the first
  // Timed one has 65 for ten groups, so a Timed shift does not keep a group count in that field.
  // Places has 7 + 6 + 6 = 19 points, one for each of the 19 items, so a new item changes both
  // lists.
  return data;
}
