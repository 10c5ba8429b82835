/*
 * Holds the truck's fixed data in one object: its items, its dishes, the layout of its lists and
 * 120 shifts, three for each of 40 levels. Several lists depend on the order of another. Items
 * follow item::Row, dishes name their items by those rows, groups has the same 13 dishes in the
 * same order, and the orders in the shifts name dishes by letter. Inserting or moving an entry in
 * one list therefore means adjusting the others. The strings key, hard and extra have 40
 * characters, as many as there are levels.
 */
#include "trucks/table.h"
#include "trucks/truck38/corndog.h"

// clang-format off
const TruckData& truck38::table() {
  using enum item::Row;
  // The using enum above makes names such as Avocado mean item rows here and not the ids of the
  // same name. An order letter is a dish's position, a for the first to m for the thirteenth: "mi"
  // asks for a corn dog and a coffee. A dish's number is its first level and equals the highest
  // among its items: lau lau rice with avocado needs 1, 1 and 14, so it is 14, and its letter c
  // first turns up in level 14. In shifts, the third number is 8 without Timed and at least 35
  // with it.
  static const TruckData data = {
    .truck = 38, .name = "Corn Dog", .pack = 2.7f, .cardPrize = {goods::InstaCook, 1},
    .unknownName = "Item",
    .items = {
      {"Cooker", "RZ1T38_M_RicePot.png", 1, {0, 1150, 3200}, {}, {7, 5, 3}, {}, {1, 2, 3}},
      {"Griller", "RZ1T38_M_LauGriller.png", 1, {0, 1250, 3000}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
      {"Deep Fryer", "RZ1T38_M_DeepFryer.png", 1, {0, 1350, 3000}, {}, {3, 3, 3}, {20, 19, 18}, {1, 2, 3}},
      {"Rice Storage", "RZ1T38_S_RiceStorage.png", 1, {0, 600, 1700}, {8, 10, 12}},
      {"Coffee Machine", "RZ1T38_M_CoffeeMachine.png", 1, {0, 1450, 3500}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
      {"Coffee Glass", "RZ1T38_S_CoffeeGlass.png", 1, {0, 500, 1900}, {5, 7, 9}},
      {"Lau Lau Storage", "RZ1T38_S_LauLauStorage.png", 1, {0, 850, 2100}, {4, 5, 6}},
      {"FishPan", "RZ1T38_M_FishPan.png", 8, {0, 1550, 3000}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
      {"CornDog Plate", "RZ1T38_S_CornDogPlate.png", 1, {0, 650, 2350}, {5, 7, 9}},
      {"Pastry Pan", "RZ1T38_M_PastryPan.png", 5, {0, 1700, 3200}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
      {"Pastry Plate", "RZ1T38_S_PastryPlate.png", 5, {0, 750, 1900}, {10, 12, 14}},
      {"Fish Storage", "RZ1T38_S_FishStorage.png", 8, {0, 850, 2100}, {8, 10, 12}},
      {"Donut Plate", "RZ1T38_S_DonutPlate.png", 4, {0, 1050, 3200}, {6, 8, 10}},
      {"Sausage Plate", "RZ1T38_S_SausagePlate.png", 18, {0, 1350, 3550}, {5, 7, 9}},
      {"Avocado", "RZ1T38_S_Avocado.png", 14, {0, 1900, 2600}, {3, 4, 5}},
      {"Mayonnaise", "RZ1T38_S_Mayonnaise.png", 21, {0, 2900, 3950}, {2, 3, 4}},
    },
    .dishes = {
      {"Rice With LauLau Avocado And Mayo", "RZ1T38_R_RiceLauLauAvocadoMayo.png", 21, {RiceStorage, LauLauStorage, Avocado, Mayonnaise}},
      {"Rice With LauLau", "RZ1T38_R_RiceLauLau.png", 1, {RiceStorage, LauLauStorage}},
      {"Rice With LauLau And Avocado", "RZ1T38_R_RiceLauLauAvocado.png", 14, {RiceStorage, LauLauStorage, Avocado}},
      {"Rice", "RZ1T38_R_Rice.png", 1, {RiceStorage}},
      {"Fish With LauLau Avocado And Mayo", "RZ1T38_R_FishLauLauAvocadoMayo.png", 21, {FishStorage, LauLauStorage, Avocado, Mayonnaise}},
      {"Fish With LauLau And Avocado", "RZ1T38_R_FishLauLauAvocado.png", 14, {FishStorage, LauLauStorage, Avocado}},
      {"Fish With LauLau", "RZ1T38_R_FishLauLau.png", 8, {FishStorage, LauLauStorage}},
      {"Fish", "RZ1T38_R_Fish.png", 8, {FishStorage}},
      {"Coffee", "RZ1T38_R_Coffee.png", 1, {CoffeeGlass}},
      {"Pastry", "RZ1T38_R_Pastry.png", 5, {PastryPlate}},
      {"Donut", "RZ1T38_R_Donut.png", 4, {DonutPlate}},
      {"Sausage", "RZ1T38_R_Sausage.png", 18, {SausagePlate}},
      {"CornDog", "RZ1T38_R_CornDog.png", 1, {CornDogPlate}},
    },
    .key = "0010120110010100101000101001012002101102",
    .hard = "0000030003000000000000300000000003030303",
    .extra = "0000100000000000001001000000001000000000",
    .stations = {10, 20, 30, 40},
    .places = {
      {209, 440}, {384, 440}, {559, 440}, {734, 440}, {909, 440}, {209, 242}, {384, 242}, {559, 242}, {734, 242},
      {909, 242}, {185, 36}, {340, 36}, {495, 36}, {650, 36}, {805, 36}, {960, 36},
    },
    .scale = {0.3, 1, 1, 50, 2.0, 3.0},
    .milestones = {
      {6, 17, 24}, {7, 23, 33}, {9, 21, 31}, {10, 22, 37}, {11, 29, 38}, {12, 19, 27}, {13, 26, 32}, {14, 27, 31},
      {15, 32, 40}, {16, 25, 34}, {16, 28, 38}, {18, 31, 39}, {20, 35, 39}, {24, 36, 40}, {30, 33, 36}, {34, 37, 40},
    },
    .groups = {
      {504, "T38_Rcp::T38_RComboRiceLauLauAvocadoMayo"}, {504, "T38_Rcp::T38_RComboRiceLauLau"},
      {504, "T38_Rcp::T38_RComboRiceLauLauAvocado"}, {504, "T38_Rcp::T38_RComboRice"},
      {508, "T38_Rcp::T38_RComboFishLauLauAvocadoMayo"}, {508, "T38_Rcp::T38_RComboFishLauLauAvocado"},
      {508, "T38_Rcp::T38_RComboFishLauLau"}, {508, "T38_Rcp::T38_RComboFish"}, {509, "T38_Rcp::T38_RCoffee"},
      {510, "T38_Rcp::T38_RPastry"}, {511, "T38_Rcp::T38_RDonut"}, {512, "T38_Rcp::T38_RSausage"},
      {513, "T38_Rcp::T38_RCornDog"},
    },
    .shifts = {
      // level 1
      {Dishes, 13, 8, 16, 4.4, 0, "m b mi ib di mi b mm b m di", NoLostCustomer},
      {Dishes, 14, 45, 23, 3.62, 0, "b mi mb dm dm im bm b", Timed | NoLostCustomer},
      {Dishes, 14, 55, 23, 3.5, 0, "mi m d id i i b b ib mm d", Timed | NoDustbin},
      // level 2
      {Coins, 105, 8, 23, 4.4, 0, "b i m mi", NoLostCustomer},
      {Coins, 215, 65, 21, 4.1, 0, "d b m d i md", Timed | NoDustbin},
      {Coins, 245, 70, 19, 3.8, 0, "b m d mm bi", Timed | NoBurntFood},
      // level 3
      {Likes, 8, 8, 19, 4, 0, "bb m mm d ib ib m mm d"},
      {Likes, 9, 75, 18, 6, 0, "d im i i bb dm mm ib d di mi d", Timed | NoBurntFood},
      {Likes, 9, 70, 17, 6, 0, "i bi bi mi bd m b i i", Timed | NoBurntFood},
      // level 4
      {Coins, 115, 8, 21, 4, 0, "k b k d"},
      {Coins, 115, 8, 19, 3, 0, "k m d k bm", NoBurntFood},
      {Coins, 120, 8, 18, 3, 0, "i d b m", NoBurntFood},
      // level 5
      {Dishes, 14, 8, 16, 6, 0, "jbi ik jbb dik mjb idb"},
      {Dishes, 14, 8, 16, 6, 0, "i k mj i d ik ddj m k m", NoLostCustomer},
      {Dishes, 11, 8, 16, 6, 0, "ddb kim jkm km bid", NoBurntFood},
      // level 6
      {Coins, 140, 8, 21, 4, 0, "m d i m d"},
      {Coins, 150, 8, 19, 3, 0, "d k b j", NoDustbin},
      {Coins, 170, 8, 18, 3, 0, "m d m d k", NoBurntFood},
      // level 7
      {Likes, 9, 8, 21, 4, 0, "b mkm bmj i dki dk k mdk dm imj i", NoDustbin},
      {Likes, 9, 8, 19, 3, 0, "id im bbm b k k jdb di i mj k kk", NoDustbin},
      {Likes, 8, 60, 18, 2.9, 0, "m d jd mij m mkd k djd kj", Timed | NoBurntFood},
      // level 8
      {Coins, 110, 8, 19, 3, 0, "h dg dg h"},
      {Coins, 290, 8, 18, 3, 0, "i b md g"},
      {Coins, 395, 65, 17, 3, 0, "b h i g d bg", Timed | NoBurntFood},
      // level 9
      {Likes, 15, 8, 21, 4, 0, "ki ggd k gbd i mj hmi bkd h bh ij mkh hhk k jij dmg"},
      {Likes, 9, 65, 19, 3.2, 0, "jh g kb gb gg im k gm km hg", Timed | NoBurntFood},
      {Likes, 13, 90, 18, 2.9, 0, "mh kj jjm gbg id hmj j mhm hg jkj hg i bj ggi jmm", Timed | NoBurntFood},
      // level 10
      {Dishes, 23, 8, 16, 3, 0, "dh hj db hh hm j dj gg di bj gid mh jmg", NoLostCustomer},
      {Dishes, 20, 8, 16, 3, 0, "bk b ik d i d mk i bm h m mh gd hd iih", NoLostCustomer},
      {Dishes, 17, 8, 16, 3, 0, "bdi dh m kbj djd ib ki mhb", NoBurntFood},
      // level 11
      {Coins, 330, 8, 23, 3.4, 0, "gi g j m gh"},
      {Coins, 445, 75, 21, 3.2, 0, "ii h b g j g k", Timed | NoBurntFood},
      {Coins, 645, 85, 19, 3.2, 0, "m k bb hd gi g m gb", Timed | NoDustbin},
      // level 12
      {Coins, 445, 8, 21, 4, 0, "k b mi kj kj md"},
      {Coins, 220, 35, 19, 3, 0, "b i j k d", Timed | NoLostCustomer},
      {Coins, 240, 40, 18, 3, 0, "mj jd hk", Timed | NoDustbin},
      // level 13
      {Dishes, 19, 8, 16, 4, 0, "dhg b jjj gk hk jd d igg bdb i"},
      {Dishes, 17, 8, 16, 4, 0, "jk mgk dmg h ijk d j mg did", NoDustbin},
      {Dishes, 21, 45, 19, 3, 0, "h km hkb kdg kjj dg h iij kk jm", Timed | NoDustbin},
      // level 14
      {Coins, 445, 8, 18, 2.3, 0, "c k jg ih bm"},
      {Coins, 645, 8, 17, 2.1, 0, "jj j bb g m ik gh", NoDustbin},
      {Coins, 250, 45, 15, 2.1, 0, "i mf dm", Timed | NoBurntFood},
      // level 15
      {Likes, 16, 8, 19, 3, 0, "mgk f g dcf k fm i mc j i m f d mgf cic k cm mbf"},
      {Likes, 17, 8, 18, 3, 0, "g fm ii d gjg jg i bh m k im kc mk h ckh m cdj bik j dfd", NoDustbin},
      {Likes, 14, 95, 17, 2.8, 0, "ch jc fdf cj hg khk dkh ffk k kf dg jm di f fdh ii", Timed | NoDustbin},
      // level 16
      {Dishes, 22, 8, 16, 3, 0, "cig b fcb m gmg h i jfd hh b j j ghd fjm"},
      {Dishes, 20, 8, 16, 2, 0, "i gh h m i b mj hbd mf d hh j ii f", NoLostCustomer},
      {Dishes, 27, 55, 15, 2.5, 0, "gf kjb mi f fd di jhc g gbi hm bci mbf kfb", Timed | NoBurntFood},
      // level 17
      {Likes, 14, 80, 17, 3.5, 0, "hk k jh g gii b j gbd jc ikj ji ib c gi cj", Timed},
      {Likes, 15, 85, 15, 3.1, 0, "dkm ij kbb fc mkm f hd kg i bm hij f fbg jch b", Timed | NoBurntFood},
      {Likes, 12, 70, 15, 2.9, 0, "k mh jd h dm ji gh imi c kcf m mm kjd mmi c", Timed | NoBurntFood},
      // level 18
      {Coins, 425, 8, 21, 2.6, 0, "l bb j m gj"},
      {Coins, 710, 8, 19, 3, 0, "l mg m m i gk lc ki h b", NoBurntFood},
      {Coins, 705, 8, 18, 3, 0, "kh lf km b f l hl mj", NoBurntFood},
      // level 19
      {Likes, 16, 8, 19, 3, 0, "h k f llc g d gdk c jc jmi h ib lcc fi gh km mi icd", NoDustbin},
      {Likes, 14, 80, 18, 2.8, 0, "g lbk kgl mf jk g h i jf i ij kb mm f dbb khl", Timed | NoBurntFood},
      {Likes, 17, 96, 17, 2.8, 0, "d cim h gm kg j jdc m md hj g fbl m g gb fj mib", Timed | NoBurntFood},
      // level 20
      {Coins, 410, 8, 23, 5, 0, "i gg f lc"},
      {Coins, 585, 8, 21, 4, 0, "lk d kk mj j h h h kj"},
      {Coins, 685, 8, 19, 3, 0, "k ji dg hl dh bf d", NoBurntFood},
      // level 21
      {Dishes, 28, 8, 16, 3, 0, "ika dj gbi km ii alm cmm fcc gfc fb im kj"},
      {Dishes, 26, 8, 16, 3, 0, "hl bi mhj lm kf adb hk lk hk fc ik gf", NoLostCustomer},
      {Dishes, 31, 55, 17, 2.6, 0, "mbb gfk ag aj je ke ich bd lhd jh hi ccb eej", Timed | NoDustbin},
      // level 22
      {Coins, 885, 8, 19, 3, 0, "if cm bf k ja c fg", NoLostCustomer},
      {Coins, 895, 80, 18, 3, 0, "am k fl dg f je cb", Timed | NoLostCustomer},
      {Coins, 800, 75, 17, 3, 0, "md i h g b b dm l lg gm dg", Timed | NoBurntFood},
      // level 23
      {Dishes, 29, 55, 21, 2.5, 0, "mdf faj ki jgm eak eam dd gfi mhj ah mjm mfg", Timed},
      {Dishes, 34, 85, 19, 2.6, 0, "ja mb gea em jk dmh hei mka ebh mj cf id hg mbb ka", Timed | NoDustbin},
      {Dishes, 31, 65, 18, 2.6, 0, "fj ljj km blm hmh hki bah ahh lig li lic eg", Timed | NoDustbin},
      // level 24
      {Coins, 880, 8, 19, 3, 0, "hi d c fm hl j d lf a l ec", NoDustbin},
      {Coins, 925, 8, 18, 3, 0, "ka lm k l if jd ge db e", NoDustbin},
      {Coins, 985, 8, 17, 2, 0, "bg e i dg a ee c df", NoBurntFood},
      // level 25
      {Dishes, 35, 8, 16, 2.4, 0, "lh lhk jij eff dj bkk kh agk ih lg gil led jba gk fba", NoLostCustomer},
      {Dishes, 33, 8, 16, 2.1, 0, "mia hfg cl jf bmj am llg edg ca mfg kk ec aha lgf", NoBurntFood},
      {Dishes, 35, 8, 16, 2.2, 0, "le jj cb jlk ch dki mh lll mf ma fa ch gcj bh fa ai", NoLostCustomer},
      // level 26
      {Coins, 460, 8, 21, 4, 0, "ig bf e ib"},
      {Coins, 800, 8, 19, 3, 0, "k gg jk a gl f a ij", NoLostCustomer},
      {Coins, 880, 8, 18, 3, 0, "ac kg e i df c m b hi", NoBurntFood},
      // level 27
      {Dishes, 38, 8, 16, 3, 0, "gch kg dl le gj mdd eb fg jl cgh ijl ki ag mel em hkl jd la"},
      {Dishes, 32, 8, 16, 2.4, 0, "eh jhj bb gl kh em fba ek ahc aef dm alk jj hb lb", NoLostCustomer},
      {Dishes, 40, 8, 16, 2.4, 0, "im gae aa eh ja fbl gdi lhh beb df lee ba bgk ef am ac hf", NoLostCustomer},
      // level 28
      {Coins, 990, 8, 18, 3, 0, "mf j m m j j bf b cj k e k"},
      {Coins, 1150, 8, 17, 2.3, 0, "ge jb i f dh ij i bf f d f", NoLostCustomer},
      {Coins, 1050, 8, 15, 2.5, 0, "cd lh ij ba ll ka e ff", NoBurntFood},
      // level 29
      {Coins, 755, 8, 19, 3, 0, "md ji d h ce g cd"},
      {Coins, 740, 8, 18, 3, 0, "l mg j aa cl km k", NoBurntFood},
      {Coins, 1040, 8, 17, 2, 0, "ei fl a k km am h im h m fe", NoLostCustomer},
      // level 30
      {Dishes, 42, 8, 16, 2, 0, "jkd dj id fm fgk db hbl le ak jbb ge ajb gl kc ddh hj ila ej jg amg"},
      {Dishes, 37, 8, 16, 2, 0, "cjg kj jl jc aa hh ibh iib kd hcm lhg hb kl be jc hhi", NoDustbin},
      {Dishes, 40, 8, 16, 2, 0, "fi mk ll jef cd jj fd jlj jkh cg aml dji kf cmd lha aj mg aid", NoLostCustomer},
      // level 31
      {Likes, 24, 8, 18, 3, 0, "mb el dma ak lf l eai kf jl e afd eld lkh ch e kmk ek bl bm cmf j mm i d b"},
      {Likes, 18, 70, 18, 2.5, 0, "hj i e bc jg ji kej c igh d b bim lcl aja lj cii cdm cml ah e h", Timed | NoDustbin},
      {Likes, 19, 66, 17, 2.5, 0, "cba mje ik dhc blh dih j lg f bc l d jem j lab d ieh ka h mik", Timed | NoBurntFood},
      // level 32
      {Coins, 1055, 110, 21, 3, 0, "dh af de lc cg hh ic cj", Timed},
      {Coins, 855, 85, 19, 2, 0, "g ia i a k hd ka b mk", Timed},
      {Coins, 780, 75, 18, 2, 0, "h j kh em ih bc je", Timed | NoBurntFood},
      // level 33
      {Coins, 840, 8, 18, 2, 0, "ah mm mc b i cf i h c"},
      {Coins, 1210, 85, 18, 2.2, 0, "g bi bl gk i l e g di i l ke a c", Timed},
      {Coins, 960, 70, 17, 2.7, 0, "ea j f l cj lc b jd gg", Timed | NoDustbin},
      // level 34
      {Likes, 23, 8, 19, 3, 0, "cal bm ebi jd llg ei hm ac hd hl bg dem ka jmm ice a dl hi c bam ll g jk dki", NoDustbin},
      {Likes, 23, 85, 18, 2.7, 0, "bkm df jgf mmf ai f ia bcf i lme im kh hfd d jhi imk bm b ag fg dib gl k a d", Timed | NoBurntFood},
      {Likes, 20, 69, 17, 2.4, 0, "li aha j h ig kg kbk jbf d ebe b mb jk fmk lae f lhm ia a e i", Timed | NoBurntFood},
      // level 35
      {Dishes, 42, 8, 16, 2.6, 0, "aj lj jkd kle mhf ic lmb kl bkb eck fd ld lfh hi all ghc jf alk"},
      {Dishes, 39, 8, 16, 2.5, 0, "ha mjg em mmg flb jm ei dfk cml hh gab jl jlb kf gaa kk gak"},
      {Dishes, 40, 65, 18, 2.6, 0, "fh jdj ad gi di if gia hlc me de ceb hc jji cgh bm ack me jhb", Timed | NoLostCustomer},
      // level 36
      {Coins, 1225, 8, 17, 2.7, 0, "d jl fh k m f l kd f h a j e b md", NoLostCustomer},
      {Coins, 1390, 8, 17, 2.5, 0, "cm f ff md bf e le d l cf c lm", NoLostCustomer},
      {Coins, 1390, 8, 15, 2.5, 0, "e hj f bi d d kj bh da l g mj d gl", NoBurntFood},
      // level 37
      {Coins, 1020, 100, 19, 2.6, 0, "aa j f e h b cc m f ga", Timed},
      {Coins, 990, 90, 18, 2.3, 0, "ce di hl c e j bk em ij", Timed | NoDustbin},
      {Coins, 1100, 100, 17, 2.3, 0, "i ea km i jj i b aa gl f", Timed | NoBurntFood},
      // level 38
      {Coins, 800, 60, 15, 3, 0, "il hk e g jk dh l eb", Timed | NoDustbin},
      {Coins, 900, 65, 15, 2.6, 0, "ea ki bj jf mm ah l h", Timed | NoBurntFood},
      {Coins, 1000, 70, 15, 2.8, 0, "e bl lf e l ga dh e j i", Timed | NoBurntFood},
      // level 39
      {Likes, 27, 8, 18, 2.5, 0, "jm am b d lle ejj mam l l efm dle cdi di egh ic lmk li fh c j cf ami fji a ddh kig bd dge"},
      {Likes, 30, 8, 23, 2.8, 0, "k jc j mmb bm dm ek e cgj g lc l mii jb cim hcl f i fmi e h jm jdb fdm fak glc fb a i e h kb", NoDustbin},
      {Likes, 29, 8, 21, 2.7, 0, "khf ld e mgf b cig bi dfk f iml b akb m hb ig c bj a ji ff k kdc d i lkf ji g deb a", NoBurntFood},
      // level 40
      {Coins, 950, 8, 19, 2.7, 0, "ke id df bk gj h d gj mg", NoLostCustomer},
      {Coins, 900, 8, 19, 2.9, 0, "em a ch df jm kk j lk m", NoDustbin},
      {Coins, 970, 8, 17, 2.8, 0, "j j e ec ea dg e c", NoBurntFood},
    },
  };
  // The object is static, so it is built on the first call and the reference stays valid
  // afterwards. All callers share this one object and can't change it through the const reference.
  return data;
}
