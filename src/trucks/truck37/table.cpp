/*
 * Holds the fixed data of truck 37: its items, dishes, screen places and the three shifts of each
 * of its 40 levels. Dishes name their ingredients by item row, which ties the recipes to the order
 * of the item list. The function brings the row names in with using enum, and there they hide the
 * ids of the same spelling from fish.h, so Cucumber means row 16 and not id 21. The other parts of
 * the truck refer to the same rows through the item namespace.
 */
#include "trucks/table.h"
#include "trucks/truck37/fish.h"

// clang-format off
const TruckData& truck37::table() {
  using enum item::Row;
  // Built once, on the first call. Items, places and milestones have 18 rows each, dishes and
  // groups 13 in the same order, so a new entry touches several lists. A dish's number is the
  // highest among its ingredients: Waffle Icecream With Cream has 8, from ice cream at 6 and cream
  // at 8. The letters a to m in the shifts follow the dishes: b is the second, numbered 3, and
  // first turns up in level 3. Among items, only Fish Pan and Waffle Oven have numbers above 0 in
  // the seventh field, {20, 19, 18}, and those two have burnt pictures in layout.cpp.
  static const TruckData data = {
    .truck = 37, .name = "Fish", .pack = 2.2f, .cardPrize = {goods::ExtraTime, 1},
    .unknownName = "Item",
    .items = {
      {"Fish Plate", "RZ1T37_M_FishPlate.png", 1, {0, 4000, 10000}, {}, {}, {}, {1, 2, 3}},
      {"Fish Pan", "RZ1T37_M_FishPan.png", 1, {0, 4000, 14000}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
      {"Fish Sauce Maker", "RZ1T37_M_FishSaucePan.png", 1, {0, 5500, 9000}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
      {"Waffle Oven", "RZ1T37_M_WaffleOven.png", 1, {0, 6000, 14000}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
      {"Waffle Plate", "RZ1T37_M_WafflePlate.png", 1, {0, 5300, 9000}, {}, {}, {}, {1, 2, 3}},
      {"Icecream Machine", "RZ1T37_M_WaffleIcreamMachine.png", 6, {0, 5200, 15000}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
      {"Mixed Fruit Drink Jug", "RZ1T37_M_DrinkJug.png", 1, {0, 5000, 18000}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
      {"Raw Fish", "RZ1T37_S_FishRaw.png", 1, {0, 4500, 8000}, {25, 35, 45}},
      {"Fish Sauce Storage", "RZ1T37_S_FishSauceStorage.png", 1, {0, 4300, 7300}, {6, 10, 14}},
      {"Waffle Dough", "RZ1T37_S_WaffleDough.png", 1, {0, 4400, 7800}, {15, 27, 39}},
      {"Mayonnaise", "RZ1T37_S_FishMayo.png", 3, {0, 3000, 6000}, {7, 9, 11}},
      {"Omelette Pan", "RZ1T37_M_OmletPan.png", 10, {0, 4600, 19000}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
      {"Mixed Fruit Drink", "RZ1T37_M_DrinkGlass.png", 1, {0, 4000, 7000}, {10, 15, 20}},
      {"Waffle Cream", "RZ1T37_S_WaffleCream.png", 8, {0, 4000, 6000}, {4, 6, 8}},
      {"Omelette Plate", "RZ1T37_M_OmletPlate.png", 10, {0, 4700, 7900}, {15, 20, 25}},
      {"Icecream Storage", "RZ1T37_S_WaffleIceCreamStorage.png", 6, {0, 3000, 5500}, {8, 15, 22}},
      {"Cucumber", "RZ1T37_S_FishCucumber.png", 17, {0, 4000, 6000}, {6, 8, 10}},
      {"Cheese", "RZ1T37_S_WaffleCheese.png", 21, {0, 4000, 6000}, {5, 7, 9}},
    },
    .dishes = {
      {"Fish Sauce With Cucumber", "RZ1T37_R_FishSauceCucumber.png", 17, {RawFish, FishSauceStorage, Cucumber}},
      {"Fish Sauce With Mayonese", "RZ1T37_R_FishSauceMayo.png", 3, {RawFish, FishSauceStorage, Mayonnaise}},
      {"Fish Sauce With Cucumber And Mayonese", "RZ1T37_R_FishSauceCucumberMayo.png", 17, {RawFish, FishSauceStorage, Cucumber, Mayonnaise}},
      {"Fish Sauce", "RZ1T37_R_FishSauce.png", 1, {RawFish, FishSauceStorage}},
      {"Waffle", "RZ1T37_R_Waffle.png", 1, {WaffleDough}},
      {"Waffle Icecream", "RZ1T37_R_WaffleIceCream.png", 6, {WaffleDough, IceCreamStorage}},
      {"Waffle Cream", "RZ1T37_R_WaffleCream.png", 8, {WaffleDough, WaffleCream}},
      {"Waffle Cheese", "RZ1T37_R_WaffleCheese.png", 21, {WaffleDough, Cheese}},
      {"Waffle Icecream With Cream", "RZ1T37_R_WaffleIceCreamCream.png", 8, {WaffleDough, IceCreamStorage, WaffleCream}},
      {"Waffle Icecream With Cheese", "RZ1T37_R_WaffleIceCreamCheese.png", 21, {WaffleDough, IceCreamStorage, Cheese}},
      {"Waffle With Cream And Cheese", "RZ1T37_R_WaffleCreamCheese.png", 21, {WaffleDough, WaffleCream, Cheese}},
      {"Mixed Fruit Drink", "RZ1T37_R_Drink.png", 1, {MixedFruitDrink}},
      {"Omelette", "RZ1T37_R_Omlet.png", 10, {OmelettePlate}},
    },
    .key = "0010120110010100101000101001012002101102",
    .hard = "0000030003000000000000300000000003030303",
    .extra = "0000100000000000001001000000001000000000",
    .stations = {10, 20, 30, 40},
    .places = {
      {185, 440}, {340, 440}, {495, 440}, {650, 440}, {805, 440}, {960, 440}, {185, 242}, {340, 242}, {495, 242},
      {650, 242}, {805, 242}, {960, 242}, {185, 36}, {340, 36}, {495, 36}, {650, 36}, {805, 36}, {960, 36},
    },
    .scale = {0.3, 1, 1, 50, 2.0, 3.0},
    .milestones = {
      {4, 19, 30}, {5, 18, 29}, {7, 18, 27}, {8, 22, 33}, {9, 23, 37}, {11, 24, 39}, {12, 26, 40}, {14, 28, 38},
      {14, 28, 40}, {15, 29, 39}, {15, 37, 40}, {16, 28, 37}, {17, 27, 36}, {20, 34, 40}, {20, 30, 35}, {21, 31, 39},
      {32, 35, 38}, {33, 36, 39},
    },
    .groups = {
      {504, "T37_Rcp::T37_RFishSauceCucumber"}, {504, "T37_Rcp::T37_RFishSauceMayo"},
      {504, "T37_Rcp::T37_RFishSauceCucumberMayo"}, {504, "T37_Rcp::T37_RFishSauce"}, {505, "T37_Rcp::T37_RWaffle"},
      {505, "T37_Rcp::T37_RWaffleIC"}, {505, "T37_Rcp::T37_RWaffleCream"}, {505, "T37_Rcp::T37_RWaffleCheese"},
      {505, "T37_Rcp::T37_RWaffleICCream"}, {505, "T37_Rcp::T37_RWaffleICCheese"},
      {505, "T37_Rcp::T37_RWaffleCreamCheese"}, {512, "T37_Rcp::T37_RDrink"}, {513, "T37_Rcp::T37_ROmlet"},
    },
    .shifts = {
      // level 1
      {Likes, 8, 8, 23, 4.4, 0, "el d el dl de l ld e de", NoDustbin},
      {Likes, 8, 8, 23, 4.1, 0, "d ll l d ed e d ld l", NoDustbin},
      {Likes, 10, 60, 21, 3.8, 0, "e e el ld ed d l e ll e el", Timed | NoDustbin},
      // level 2
      {Coins, 440, 8, 21, 4, 0, "e l d dd"},
      {Coins, 275, 35, 19, 3, 0, "e l dd d", Timed | NoLostCustomer},
      {Coins, 255, 40, 18, 3, 0, "d e e dd", Timed | NoLostCustomer},
      // level 3
      {Dishes, 9, 40, 19, 3, 0, "e e ll l ee d e l de", Timed},
      {Dishes, 10, 40, 18, 1.3, 0, "ee e d e ll l d e", Timed | NoLostCustomer},
      {Dishes, 12, 45, 17, 1.5, 0, "b de d ll d b d bb b", Timed | NoBurntFood},
      // level 4
      {Likes, 10, 8, 21, 4, 0, "b ll de l b d l e dd e ll", NoDustbin},
      {Likes, 11, 8, 19, 3, 0, "ll b l bb l l l ee l d el e be d", NoDustbin},
      {Likes, 9, 8, 18, 3, 0, "l ed bb e l ll b l l bb e", NoBurntFood},
      // level 5
      {Dishes, 11, 60, 19, 2.4, 0, "ll b e d d d ll del", Timed | NoLostCustomer},
      {Dishes, 11, 55, 18, 2.1, 0, "d bbb b l d ll e", Timed | NoBurntFood},
      {Dishes, 13, 55, 17, 2.1, 0, "e l del l b bb e", Timed | NoBurntFood},
      // level 6
      {Likes, 9, 8, 18, 3, 0, "f l del b fll f b eee d e l"},
      {Likes, 11, 8, 17, 3, 0, "def d bb b ll bl e d f ll l", NoDustbin},
      {Likes, 10, 50, 15, 3, 0, "b l l d e eee fff l ddf f", Timed | NoDustbin},
      // level 7
      {Coins, 440, 8, 23, 5, 0, "e b l ll", NoLostCustomer},
      {Coins, 450, 8, 21, 4, 0, "e d bb e", NoBurntFood},
      {Coins, 475, 8, 19, 3, 0, "l d f b l", NoBurntFood},
      // level 8
      {Dishes, 19, 8, 16, 4, 0, "g i d g ee gi eg l b ii f bll d"},
      {Dishes, 20, 8, 16, 4, 0, "fi ddd egi dgi i b bdl ee l l", NoLostCustomer},
      {Dishes, 14, 35, 18, 1.7, 0, "gg b i d bgi ll eg", Timed | NoLostCustomer},
      // level 9
      {Likes, 11, 65, 18, 4.5, 0, "e ff b g g i bfg l b lll def iei dil", Timed},
      {Likes, 10, 35, 17, 1.8, 0, "f fgl g b d eee l fgl i lll", Timed | NoDustbin},
      {Likes, 14, 40, 15, 1.8, 0, "lll i g g dii efg bde g f d d l egl fil b dei b", Timed | NoBurntFood},
      // level 10
      {Coins, 415, 8, 19, 3, 0, "m l i dd", NoLostCustomer},
      {Coins, 450, 8, 18, 3, 0, "b m g f d", NoLostCustomer},
      {Coins, 370, 40, 17, 2, 0, "gi bm mm dg", Timed | NoBurntFood},
      // level 11
      {Likes, 11, 40, 19, 2.2, 0, "eef bgl i bll l b ggf lll mm g dgl b b", Timed},
      {Likes, 11, 35, 18, 2.1, 0, "dl bm m beg ffi ee el g fg lll g d mmm eg", Timed},
      {Likes, 13, 37, 17, 1.5, 0, "fgi b b lll dg l ii dme def i gil mll b dim g l", Timed | NoBurntFood},
      // level 12
      {Coins, 780, 8, 19, 3, 0, "d m d e m ii"},
      {Coins, 800, 75, 18, 3, 0, "bf fi dd df", Timed | NoDustbin},
      {Coins, 820, 70, 17, 2, 0, "fi gi dm ll df bb", Timed | NoBurntFood},
      // level 13
      {Coins, 675, 8, 23, 5, 0, "d l bi g"},
      {Coins, 655, 60, 21, 4, 0, "fg fl ff fl bl", Timed | NoDustbin},
      {Coins, 1245, 70, 19, 3, 0, "gm di bb gd dd gi fi bi", Timed | NoBurntFood},
      // level 14
      {Likes, 10, 50, 19, 2.2, 0, "fi g ll iii def m e dfg dml i bel", Timed},
      {Likes, 11, 50, 18, 1.8, 0, "lll i g i dil lll i dmm eil gml b", Timed | NoDustbin},
      {Likes, 11, 40, 17, 2.2, 0, "bi fil ii bef eee l l egm l idb l", Timed | NoBurntFood},
      // level 15
      {Coins, 900, 8, 19, 3, 0, "em b i gl f"},
      {Coins, 1050, 8, 18, 3, 0, "ee b m b d f", NoDustbin},
      {Coins, 750, 50, 17, 2, 0, "de de be dd im", Timed | NoBurntFood},
      // level 16
      {Coins, 1530, 8, 18, 3, 0, "l d b d dd g m i i"},
      {Coins, 1525, 60, 17, 2, 0, "ll gg bg fd fg bl be bm gg ei dm", Timed},
      {Coins, 1535, 45, 15, 2, 0, "ee bf mi be ll dl gi if il ee bm gl", Timed | NoBurntFood},
      // level 17
      {Likes, 18, 8, 17, 2, 0, "a af efl gg b al ii cf dgi ll il gbm el bcg cll m adi a bi", NoDustbin},
      {Likes, 14, 8, 15, 3, 0, "iii aci m aml all m b dll bbl f a gg efg acl g l adf", NoDustbin},
      {Likes, 15, 40, 15, 1.5, 0, "g e b lll ebl cdg m cfi g gel fll gbf eed l e", Timed | NoBurntFood},
      // level 18
      {Coins, 1450, 8, 18, 3, 0, "f g c ad m l i"},
      {Coins, 1400, 8, 17, 2, 0, "i e m b i cc g f g"},
      {Coins, 1360, 8, 15, 2, 0, "d aa m l b g c", NoBurntFood},
      // level 19
      {Coins, 1425, 8, 21, 4, 0, "g d l a d c ee f a"},
      {Coins, 1715, 8, 19, 3, 0, "b c e a m f ii l c", NoBurntFood},
      {Coins, 1770, 8, 18, 3, 0, "i m aa d f i e b g l", NoBurntFood},
      // level 20
      {Dishes, 31, 8, 16, 2, 0, "e mm gal ccl e df cef gai ll bdl il bfa l mm", NoLostCustomer},
      {Dishes, 32, 65, 21, 2.2, 0, "ci dii cf gm mm f all ll ll b bg dml cd el", Timed},
      {Dishes, 31, 65, 19, 1.8, 0, "ll m ml aa a bb cem dfl bef be bea b ga bg", Timed | NoBurntFood},
      // level 21
      {Coins, 1720, 8, 21, 4, 0, "h k ii d f e h c m g"},
      {Coins, 1620, 60, 19, 3, 0, "cm cg df ce dd il cc cl ef dg", Timed | NoDustbin},
      {Coins, 1600, 50, 18, 3, 0, "jl hk hh ii ga cg gk gl", Timed | NoLostCustomer},
      // level 22
      {Coins, 1460, 8, 18, 3, 0, "b e m cc j a h i", NoLostCustomer},
      {Coins, 1485, 8, 17, 2, 0, "l j e e f b a kk b m", NoDustbin},
      {Coins, 1520, 8, 15, 2, 0, "j k ad m c l eg b", NoBurntFood},
      // level 23
      {Coins, 2335, 85, 17, 2, 0, "el dl gg hh ch ag ck fm gl eh ee gd", Timed},
      {Coins, 2335, 60, 15, 2, 0, "hm gh el kk fk hk aa kl gl dd cg ai im", Timed | NoBurntFood},
      {Coins, 2350, 45, 15, 2, 0, "ff ll gj jl jl aj bm hh bi fj ci el gl", Timed | NoBurntFood},
      // level 24
      {Coins, 1350, 65, 17, 2, 0, "al mm ef af al gh kk cm ag hl cc", Timed | NoDustbin},
      {Coins, 1450, 60, 15, 2, 0, "jm ag bk ff cj ga", Timed | NoLostCustomer},
      {Coins, 1250, 45, 15, 2, 0, "ad hj ii ch ak bk ad jj hb", Timed | NoBurntFood},
      // level 25
      {Dishes, 32, 8, 16, 4, 0, "dmm hj k ajl el ccc gik a bb efg fhc e gf dhm", NoLostCustomer},
      {Dishes, 35, 8, 16, 3, 0, "ab dmm abk ck if bgl hj ahl bb hdl afh jj ghi dj", NoLostCustomer},
      {Dishes, 36, 8, 16, 3, 0, "chk kce ahl jj gcl gk ig da cml bgj bjl cg ll hik", NoBurntFood},
      // level 26
      {Coins, 1525, 8, 21, 4, 0, "i e l i kk j a d m"},
      {Coins, 2120, 8, 19, 3, 0, "c d a c e c g h ii m f", NoDustbin},
      {Coins, 1415, 55, 18, 3, 0, "al mm ij ll cj dl", Timed | NoLostCustomer},
      // level 27
      {Likes, 23, 8, 17, 2, 0, "ekm ggk al jj m ghh g kkm ehk k k aaf aab eh g aem cme km bm ee b b j dgl hh", NoDustbin},
      {Likes, 19, 8, 15, 2, 0, "ci ade jj ff af jml b aj gi bl mmm dl ji dgg ii ej gg f ad", NoDustbin},
      {Likes, 23, 8, 15, 2, 0, "ei bdl fl ej ff bfk ahk kl d ml ehl ghi emm l ade cc jb jl ll b gg fl bh g d", NoBurntFood},
      // level 28
      {Coins, 1280, 8, 21, 4, 0, "f m a j d a ll g", NoLostCustomer},
      {Coins, 1440, 55, 19, 3, 0, "ei fl ah ie kk ll hi bm", Timed | NoDustbin},
      {Coins, 2300, 55, 18, 3, 0, "al ab aa bl ll ck kk im am aj bm af bm cc bh", Timed | NoBurntFood},
      // level 29
      {Dishes, 41, 8, 16, 4, 0, "cg bc ill ac jk l ll jl gjj gg gil cel bf bgj ll ll ik dgm"},
      {Dishes, 35, 8, 16, 3, 0, "ijl ll el ll hm km jac b dd dh cef dm kcc bei emm", NoDustbin},
      {Dishes, 42, 85, 18, 2, 0, "e jl hh b fec fhm kkk i cml d c l jkl jjj adl cb cfm", Timed | NoBurntFood},
      // level 30
      {Coins, 1360, 45, 17, 2, 0, "aj bk ee bg ab ah kk", Timed},
      {Coins, 1380, 55, 15, 2, 0, "mc kl gg il cm gg km bg bl", Timed},
      {Coins, 1400, 50, 15, 2, 0, "km ai kl ll ll bj db ij", Timed | NoLostCustomer},
      // level 31
      {Likes, 23, 8, 19, 3, 0, "a l m ifh bdi l ddl d k b j abl gkk cc amm ddg cgl ck afi fml e ieb hml l"},
      {Likes, 25, 8, 18, 3, 0, "fik b lll gbm jl gg l b kk fdh d fl bm cll dl jfe fl ak k e kal b dim fhl aa fl cbd", NoDustbin},
      {Likes, 19, 50, 17, 2.1, 0, "m e a gfl l ich i lll b egk h ddf kml ajl cek e l bdm ikl h adm jge", Timed | NoBurntFood},
      // level 32
      {Coins, 2100, 130, 21, 2, 0, "ff cm kk cm kk bk hk hm ik eh eh ci", Timed},
      {Coins, 1950, 105, 19, 2, 0, "al bb gl dh em hh be ii bh ce cl", Timed | NoDustbin},
      {Coins, 1850, 100, 18, 2, 0, "ee dd fk aj hl kl al df ej ll bm", Timed | NoBurntFood},
      // level 33
      {Coins, 2665, 8, 18, 3, 0, "jj c d l k m g c h f f h a"},
      {Coins, 3495, 8, 17, 2, 0, "i b c m d e f c m g a kdl b j"},
      {Coins, 3120, 50, 15, 2, 0, "ab mm fl dk gm eh hi ml ll ag cd jj gi df ad bm ik", Timed | NoDustbin},
      // level 34
      {Coins, 2260, 75, 19, 3, 0, "im gg ai il aa ca ae ag dg al cc cg el ak", Timed},
      {Coins, 2300, 75, 18, 3, 0, "dm am fk jj aa bf ei aj ii cj ce", Timed | NoLostCustomer},
      {Coins, 2440, 75, 17, 2, 0, "kk cf dg bd el ii dh kl ij fd ll hg bm gm jl cc", Timed | NoBurntFood},
      // level 35
      {Dishes, 39, 65, 19, 2.5, 0, "dhl j ee hjk aab c l ll mml b gm m kjg hml fbg h", Timed},
      {Dishes, 46, 75, 18, 2.6, 0, "abg m j l i aaa bgl mf cc g il agj fhj hl ggh d bil fkm cm", Timed | NoDustbin},
      {Dishes, 39, 65, 17, 2.7, 0, "dd i hjl k dgi djm f a f gkl gkm dml agh c cc", Timed | NoBurntFood},
      // level 36
      {Coins, 3285, 60, 15, 2, 0, "aj ml ij ej bd df de fl cd ll kl cl ca cd ll fk km bi ll aa", Timed | NoLostCustomer},
      {Coins, 3275, 55, 15, 2, 0, "ah ml ii jl ek ll cc am cf bk hl gj af fj mc ee gj cl ab", Timed},
      {Coins, 3295, 60, 15, 2, 0, "aa ee bc gk ak ah jc hk ae bc eg ll hj bj cm mm gj em", Timed | NoBurntFood},
      // level 37
      {Coins, 3200, 8, 18, 3, 0, "k b kk a d i j g c l f j g c f l j m", NoLostCustomer},
      {Coins, 3250, 75, 17, 2, 0, "de ee bc dm cc ml gi ll gk bm ll af ce cl bj dl al hl", Timed},
      {Coins, 3500, 90, 15, 2, 0, "bdj ahm mm f lll fgg j c k ekk h ddl j eki", Timed | NoBurntFood},
      // level 38
      {Coins, 3075, 8, 19, 3, 0, "c h g m l m d b a j e jj i i a a h"},
      {Coins, 3260, 8, 18, 3, 0, "c k l i b b h b a m g d b e jj m f", NoDustbin},
      {Coins, 3080, 8, 17, 2, 0, "k a l m h e b j l g j c c d f bb", NoDustbin},
      // level 39
      {Likes, 28, 8, 21, 4, 0, "bb bek ll ml k fjc g ag c ml aff aaj bd gg lll l beg aj kgl am aj k hm cdl bg bfg gl gm ii j", NoBurntFood},
      {Likes, 28, 105, 19, 2.7, 0, "dje kk gjl bfm j fgk bc ej h b ef fbj fh cgj hhh ik dj c dkm aae l agm c bc mi i c fl gik", Timed | NoBurntFood},
      {Likes, 23, 85, 18, 2.7, 0, "cdi h m gdl k j ffh d l dg ejk lll ll djl ll i cgi c i igj f acj kbl bjk ceg", Timed | NoBurntFood},
      // level 40
      {Coins, 3470, 8, 18, 2.9, 0, "e j f c bkh i d i i c a c m a l", NoDustbin},
      {Coins, 4010, 95, 17, 2.8, 0, "ii hl aid a eml c e hcd bfm j b amd bci m djk", Timed | NoDustbin},
      {Coins, 3985, 90, 15, 2.7, 0, "m bcm j ef cll j i eml f adf gjl lll bjd d i adi", Timed | NoDustbin},
    },
  };
  // The data is static, so the reference stays good until the program ends and no caller owns it.
  // The shifts above keep two patterns that an edit should respect. In each Dishes shift without
  // Timed, the goal equals the letters in its string: the first of level 8, "g i d g ee gi eg l b
  // ii f bll d", has 19 letters and a goal of 19. The number after the goal is 8 in each shift
  // without Timed and larger in each one with it, as in {Likes, 10, 60, ...} of level 1.
  return data;
}
