/*
 * Supplies the constants of the truck numbered 40: its items, its dishes, positions on the screen
 * and 120 shifts, three for each of 40 levels. Nothing is computed here; one function builds one
 * constant object and hands out a reference to it. The lists lean on one another: dishes name
 * their items by the enumerators of item::Row, groups follows the order of the dishes, and the
 * letters in the shift strings follow that order too. A change to the order or number of dishes
 * must therefore be carried through these lists together.
 */
#include "trucks/table.h"
#include "trucks/truck40/beef.h"

// clang-format off
const TruckData& truck40::table() {
  using enum item::Row;
  // Built on the first call and kept until the program ends; later calls skip the initializer. The
  // named fields must stay in the order in which TruckData declares them. The number after a
  // dish's picture is the highest among its items: Beef With Bread And Broccoli has 18, from 1, 9
  // and 18. The letters a to k in the shifts match the dishes in order, so c is Beef With Broccoli
  // and first occurs in level 18. No letter occurs before the level given for its dish, and new
  // rows must keep to that.
  static const TruckData data = {
    .truck = 40, .name = "Beef Wellington", .pack = 4, .cardPrize = {goods::Coins, 2000},
    .unknownName = "",
    .items = {
      {"Soup Pot", "RZ1T40_M_SoupPot.png", 1, {0, 3900, 11000}, {}, {7, 5, 3}, {0, 0, 0}, {2, 4, 6}},
      {"Soup Bowl", "RZ1T40_S_SoupBowl.png", 1, {0, 5000, 9500}, {}, {}, {}, {1, 2, 3}},
      {"Mushroom", "RZ1T40_S_Mushroom.png", 1, {0, 3500, 7500}, {20, 30, 40}},
      {"Beef Pan", "RZ1T40_M_BeefPan.png", 1, {0, 4650, 9900}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
      {"Beef Plate", "RZ1T40_S_BeefPlate.png", 1, {0, 5100, 9750}, {}, {}, {}, {1, 2, 3}},
      {"Soup Raw Liquid", "RZ1T40_S_SoupLiquid.png", 1, {0, 3800, 8000}, {15, 20, 30}},
      {"Fryer", "RZ1T40_M_Fryer.png", 4, {0, 5600, 14000}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
      {"Beef Raw", "RZ1T40_S_BeefRaw.png", 1, {0, 3900, 7000}, {20, 30, 40}},
      {"Tea Pot", "RZ1T40_M_TeaPot.png", 1, {0, 6150, 14000}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
      {"Tea Cup", "RZ1T40_S_TeaCup.png", 1, {0, 4500, 8500}, {10, 20, 30}},
      {"Griller", "RZ1T40_M_Griller.png", 9, {0, 6750, 12900}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
      {"Eclairs Plate", "RZ1T40_S_EclairsPlate.png", 4, {0, 3950, 8000}, {10, 18, 25}},
      {"Bread Raw", "RZ1T40_S_BreadRaw.png", 9, {0, 4700, 7000}, {5, 10, 15}},
      {"Rice", "RZ1T40_S_Rice.png", 2, {0, 4850, 7000}, {5, 7, 9}},
      {"Broccoli", "RZ1T40_S_Broccoli.png", 18, {0, 5350, 7000}, {4, 6, 8}},
      {"Berry Cream", "RZ1T40_S_BerryCream.png", 12, {0, 5550, 8500}, {6, 8, 10}},
      {"Kiwi Cream", "RZ1T40_S_KiwiCream.png", 23, {0, 5950, 8500}, {6, 8, 10}},
    },
    .dishes = {
      {"Tea", "RZ1T40_R_Tea.png", 1, {TeaCup}},
      {"Beef", "RZ1T40_R_Beef.png", 1, {BeefRaw}},
      {"Beef With Broccoli", "RZ1T40_R_BeefBroccoli.png", 18, {BeefRaw, Broccoli}},
      {"Beef With Rice", "RZ1T40_R_BeefRice.png", 2, {BeefRaw, Rice}},
      {"Beef With Bread", "RZ1T40_R_BeefBread.png", 9, {BeefRaw, BreadRaw}},
      {"Beef With Bread And Rice", "RZ1T40_R_BeefBreadRice.png", 9, {BeefRaw, BreadRaw, Rice}},
      {"Beef With Bread And Broccoli", "RZ1T40_R_BeefBreadBroccoli.png", 18, {BeefRaw, BreadRaw, Broccoli}},
      {"Eclairs", "RZ1T40_R_Eclairs.png", 4, {EclairsPlate}},
      {"Berry Eclairs", "RZ1T40_R_EclairsBerry.png", 12, {BerryCream, EclairsPlate}},
      {"Kiwi Eclairs", "RZ1T40_R_EclairsKiwi.png", 23, {KiwiCream, EclairsPlate}},
      {"Soup", "RZ1T40_R_Soup.png", 1, {SoupRawLiquid, Mushroom}},
    },
    .key = "0010120110010100101000101001012002101102",
    .hard = "0000000003030000000000000033030000030300",
    .extra = "0000000010000000010000000010000000000010",
    .stations = {10, 20, 30, 40},
    .places = {
      {180, 432}, {330, 432}, {480, 432}, {630, 432}, {780, 432}, {930, 432}, {180, 232}, {330, 232}, {480, 232},
      {630, 232}, {780, 232}, {930, 232}, {209, 32}, {384, 32}, {559, 32}, {734, 32}, {909, 32},
    },
    .scale = {1, 0.9, 1.1, 50, 4.0, 5.0},
    .milestones = {
      {5, 19, 26}, {6, 19, 26}, {7, 17, 24}, {8, 22, 31}, {8, 22, 31}, {10, 18, 25}, {11, 25, 33}, {12, 20, 29},
      {13, 27, 33}, {14, 28, 34}, {15, 30, 37}, {16, 21, 26}, {23, 26, 32}, {24, 32, 39}, {29, 36, 39}, {31, 34, 38},
      {33, 35, 40},
    },
    .groups = {
      {501, "T40_Rcp::T40_RTea"}, {502, "T40_Rcp::T40_RBeef"}, {502, "T40_Rcp::T40_RBeefBroccoli"},
      {502, "T40_Rcp::T40_RBeefRice"}, {502, "T40_Rcp::T40_RBeefBread"}, {502, "T40_Rcp::T40_RBeefBreadRice"},
      {502, "T40_Rcp::T40_RBeefBreadBroccoli"}, {508, "T40_Rcp::T40_REclairs"}, {508, "T40_Rcp::T40_REclairsBerry"},
      {508, "T40_Rcp::T40_REclairsKiwi"}, {511, "T40_Rcp::T40_RSoup"},
    },
    .shifts = {
      // level 1
      {Dishes, 8, 8, 23, 5, 0, "k ba bb kk ak b"},
      {Likes, 9, 66, 21, 6, 0, "a b b ak b kb b a", Timed | NoDustbin},
      {Likes, 9, 66, 19, 6, 0, "a k b ba bk kk bb aa", Timed | NoBurntFood},
      // level 2
      {Coins, 450, 60, 23, 5, 0, "d ka k k b dk b ka a b b b", Timed},
      {Coins, 400, 60, 21, 4.5, 0, "k a k db kd aa da", Timed | NoBurntFood},
      {Coins, 410, 60, 19, 4.1, 0, "d b a ad kk ka b", Timed | NoBurntFood},
      // level 3
      {Likes, 7, 8, 19, 3, 0, "ad d a a dk bb a k"},
      {Likes, 6, 48, 18, 6, 0, "da d ba kb k kd a", Timed | NoDustbin},
      {Likes, 7, 54, 17, 6, 0, "ab ad k d kb k dk ak", Timed | NoBurntFood},
      // level 4
      {Coins, 410, 8, 19, 3, 0, "h kk dk h da bd k bb"},
      {Coins, 510, 60, 18, 3.5, 0, "h aa ha hk hh hk bd dh", Timed | NoDustbin},
      {Coins, 565, 60, 17, 6, 0, "b bh dh ba bk a hh d hh h", Timed | NoLostCustomer},
      // level 5
      {Likes, 11, 8, 19, 3, 0, "bhk haa bd kk dhd k a bda bbb aaa a"},
      {Likes, 6, 48, 18, 6, 0, "aaa b bb dha k b h k", Timed | NoLostCustomer},
      {Likes, 9, 66, 17, 6, 0, "d a bdk aa bh h aa a", Timed | NoDustbin},
      // level 6
      {Coins, 415, 8, 19, 3, 0, "dk a b a kk k aa bh b", NoDustbin},
      {Coins, 520, 8, 18, 3, 0, "dhd d k kh kk aa a k", NoDustbin},
      {Coins, 570, 8, 17, 5, 0, "bb haa dkk ha dh bba d kk", NoDustbin},
      // level 7
      {Coins, 430, 8, 23, 5, 0, "dk kk h a bbd aa dka dka", NoLostCustomer},
      {Coins, 870, 60, 21, 4.4, 0, "haa dbk bb a aa hh ba ka h k k a dha", Timed},
      {Coins, 735, 60, 19, 4.4, 0, "dhk dd ba bd d kk dhh a kba da", Timed | NoBurntFood},
      // level 8
      {Dishes, 16, 8, 16, 4, 0, "aa ka dk dd bb d ba dha daa dh"},
      {Dishes, 18, 8, 16, 3, 0, "ha d dhk aa kb daa kka bb", NoDustbin},
      {Dishes, 16, 8, 16, 3, 0, "ddh bb h bb aa bdh b k a da d", NoBurntFood},
      // level 9
      {Coins, 435, 8, 18, 3, 0, "e fha ff ffh kba"},
      {Coins, 875, 55, 17, 5, 0, "fa bh ff a ee e aa efa df a a eh bfk", Timed},
      {Coins, 740, 50, 15, 5, 0, "ehh ea dh ff eha bfa aa f fk", Timed | NoDustbin},
      // level 10
      {Likes, 14, 8, 19, 3, 0, "f hdf d bk ba f hh d bkd bfa hka f aa"},
      {Likes, 11, 78, 18, 6, 0, "dea aaa a ee deh dkf eha h ka", Timed | NoDustbin},
      {Likes, 14, 96, 17, 6, 0, "kdb d aa fhh fka h fa bda h eha ff eka f b k", Timed | NoBurntFood},
      // level 11
      {Dishes, 16, 8, 16, 3, 0, "dek hh fh dfk bb d baa eaa", NoDustbin},
      {Dishes, 18, 35, 18, 3, 0, "bka b fff bka da da kk b haa h", Timed | NoDustbin},
      {Dishes, 18, 45, 17, 2, 0, "e kaa efa eh aa ba a kk fh f", Timed | NoLostCustomer},
      // level 12
      {Coins, 440, 8, 19, 3, 0, "fae ke ih f k bf"},
      {Coins, 880, 8, 18, 3, 0, "hh d ad faa hf if e h hd a e kf ifk", NoLostCustomer},
      {Coins, 750, 60, 17, 5.8, 0, "kba hih fdb aa ha kd h ki abh", Timed | NoDustbin},
      // level 13
      {Likes, 12, 8, 23, 5, 0, "hi a k f a fk kk ii dk efa d e"},
      {Likes, 9, 66, 21, 5, 0, "fa fh dek bkk a bb h i ei aa", Timed | NoDustbin},
      {Likes, 14, 81, 19, 5, 0, "iaa k e hkh aaa eka faa h d bfi ikk dea", Timed | NoBurntFood},
      // level 14
      {Coins, 1785, 8, 19, 3, 0, "ee hk f k ee a fh eii dia a efb eia k a daa ed hi ek k bhd hh def", NoDustbin},
      {Coins, 1425, 65, 18, 4, 0, "d e fh f i i a ddi eaa bea a b k f efh dei k ii f dea a aa k", Timed | NoLostCustomer},
      {Coins, 1475, 60, 17, 4, 0, "k i bea d ii dd fk kh h eik bdi h a a ka hka fka dfa a aa b b", Timed | NoBurntFood},
      // level 15
      {Coins, 1790, 8, 21, 4, 0, "d bda ha aa ba i ffk ff fa hfa fik ffa i i fi dd kaa eia ee d a ee h"},
      {Coins, 1560, 50, 19, 3, 0, "fef ef eee k b hha bhh ha ee fba h ii d ff df ika fh ika bka", Timed | NoDustbin},
      {Coins, 1480, 45, 18, 3, 0, "bka fk a e e h i dei df e a a d i h aaa f k h aa b dfi eii", Timed | NoBurntFood},
      // level 16
      {Likes, 13, 76, 18, 5, 0, "hk ek fa i f ee a aa dfa bd fa ff", Timed},
      {Likes, 11, 66, 17, 5, 0, "e efh eh bfk f kkk dd h ibh i", Timed | NoLostCustomer},
      {Likes, 13, 76, 15, 5, 0, "iii h fk e hi e aa eda aa h ef fii", Timed | NoBurntFood},
      // level 17
      {Coins, 2200, 75, 17, 4, 0, "d ba k hb fhh f a ik kk eha bi h f hh ik i k b kk if hi i b b i ii i i f h ee ifa id ff f", Timed},
      {Coins, 1700, 70, 15, 4.1, 0, "b da e i aaa kk aaa ka df fh ii efa ba f ba f ia efi bdk fa b", Timed},
      {Coins, 1850, 60, 15, 4, 0, "aaa hei d e aa iik da ka a dk bk ii ba bei a e fia bka eka ka bb bbf iaa", Timed | NoBurntFood},
      // level 18
      {Coins, 2285, 8, 17, 2, 0, "c gfa da ii ee fia cga fa bih be ceh cgk ga g f gia g k ga ddd ka fga ghi c kf d dd"},
      {Coins, 2470, 54, 15, 2, 0, "chi bdd db kaa f c ceh ba ga dd k e h e fea bb e ga ff efk cii e cga ia a d fbi cc ga ia ek gi", Timed | NoDustbin},
      {Coins, 1925, 52, 15, 2, 0, "gg a ffi f gh k fh ghi aa h aaa k g fh g bdg dfk gg d bg cgg g k fca cd", Timed | NoBurntFood},
      // level 19
      {Likes, 15, 86, 21, 5, 0, "k f kff bd ddd egi cg i aa haa cka i bci gkc k", Timed},
      {Likes, 17, 96, 19, 5, 0, "e cfa g df ccd k kk gh cf h eh aa ei ka aa", Timed | NoDustbin},
      {Likes, 15, 86, 18, 5, 0, "aa b kk g ha baa aaa d egi ghd e c ga b", Timed | NoBurntFood},
      // level 20
      {Coins, 2295, 8, 23, 5, 0, "bkk aa dfa aa a a f h fgg a ika ii dh g cfi daa gia fi fi d fkk cef dee f g g be i"},
      {Coins, 2480, 8, 21, 4, 0, "cd kk gg f c bdg fha bhk dgh dik bkk eea ga daa daa da h iaa aa k dee dfh a aaa hh bk bg", NoDustbin},
      {Coins, 1935, 47, 19, 3, 0, "i d aa hia k bdd dfi cc gg eaa a fa cda idh g aa caa bcd f ca h dh c ka ke", Timed | NoBurntFood},
      // level 21
      {Coins, 1710, 8, 21, 4, 0, "g k efa gg hk ka dkk dha i aa f cd dd fka bdf cg gia dfa c f", NoLostCustomer},
      {Coins, 3545, 70, 19, 3, 0, "ch bha i bb bhk cca bfg ba c dba h a fga h fg h c f gka ghh hi bbe a ha gg h h hk cce dhk keg g fg f ddh d bb gi cka ce b e h dd", Timed | NoLostCustomer},
      {Coins, 2980, 65, 18, 3.9, 0, "bd f gg k g b e hba f fa e cg bb bda g dfa b f g cfa cfi bfh chi bb ik bf ik hk dd dg f gk cf g k dd cgi b f", Timed | NoBurntFood},
      // level 22
      {Likes, 21, 8, 18, 3, 0, "b i c bfa hia aa d a bfi k ia e ghk gga ca c gg c ce"},
      {Likes, 13, 62, 17, 4, 0, "e e haa caa baa hh d ghk iii f hb a", Timed | NoDustbin},
      {Likes, 15, 70, 15, 4, 0, "f ii k d bca d b kia f haa b cgh bik", Timed | NoDustbin},
      // level 23
      {Coins, 1720, 8, 19, 3, 0, "j eik jdj aa ba a hk eja g ef d fhe bb k hi chk bhk dba jga cbj"},
      {Coins, 3550, 8, 18, 3, 0, "kg bea eb d ce ca bcd j hk f fh cfi f d ik h d dgi g h hia i ff gjj k k cej h kk a dh c bgj j ha dg aa g f hh b e j kfa e e ccg ba", NoDustbin},
      {Coins, 2990, 8, 17, 2, 0, "ekk a cc cja gk dhk bgg j h ba h i ia ff cgi bg e f ddg deg bi f fja ega e f dk ejk gij cc d b a f bhk jja b", NoBurntFood},
      // level 24
      {Likes, 22, 8, 18, 3, 0, "aa aa cg dfk h hh k ik b ika ca dh ga bfk ega ja fg j e ii"},
      {Likes, 18, 8, 17, 2, 0, "hj aa kk k k aa deg hha ga eii fa ia bb a jaa d ha iha jj", NoLostCustomer},
      {Likes, 18, 82, 15, 4, 0, "b aa cij hij deg ck c iik ff djk f kaa bca g f i", Timed | NoDustbin},
      // level 25
      {Coins, 1445, 8, 21, 4, 0, "cce fgj b gha cdh i cdj bci aa kj egk ee ddi k c k"},
      {Coins, 2380, 8, 19, 3, 0, "bg j h fff fgk ej j f g aa gia ga h dd bda ka kb hff h bf fk gja chj db b ff f egf e", NoBurntFood},
      {Coins, 2595, 8, 18, 3, 0, "fhh cb dc fha h cka hhh jdi cgk c i dha fe k a k ce ff g k hkk i eei bci bea keb a dg ee ede ffh", NoDustbin},
      // level 26
      {Likes, 23, 8, 19, 3, 0, "bgk bia cia k dka egg e i ea b ee hi j kk cia bia aa k h g kc hk", NoDustbin},
      {Likes, 23, 8, 18, 3, 0, "j i gg gka hd cdi ff bdj j k gha bfi g e e fga ef g hgj bhj bj d", NoBurntFood},
      {Likes, 18, 8, 17, 2, 0, "df bb cha eb ia d k aa cef e bef i k hja hi i bka", NoBurntFood},
      // level 27
      {Dishes, 33, 8, 16, 3, 0, "ij chi ii eaa hja aa de gja dfk dh bfa aa bck bgh gaa", NoLostCustomer},
      {Dishes, 33, 8, 16, 2, 0, "aa ja chi dj iii hh cba efg bh eef dj ha hc gka", NoLostCustomer},
      {Dishes, 37, 95, 15, 2, 0, "bjk dk aa ef cj bf kk ika jg jkk cc bcc hj fii df efa", Timed | NoBurntFood},
      // level 28
      {Coins, 1975, 8, 19, 3, 0, "aa e ega ik e k c cij ch g ffh d bcf b gg cf fgh jaa f cdj c gia j gg ka e ea"},
      {Coins, 2775, 70, 18, 4.6, 0, "bb a fia eaa b kk ka dj c ja ef f a eka bg dha ebb gik h h fhi chi bb cej djj ef h h i g ecj ihi g ik", Timed | NoDustbin},
      {Coins, 2250, 65, 17, 4, 0, "dha de aa cha jj bd fka g aa k dk haa khj jaa hib gi g g df d bba ecc dij a", Timed | NoBurntFood},
      // level 29
      {Likes, 17, 78, 18, 4, 0, "a kk h a kk c ci gik hh dgh a be a cdg a hia cda", Timed},
      {Likes, 19, 86, 17, 4, 0, "j g i a a aaa hi fbi j cda cfi aa j cjj a h d a hj jki", Timed},
      {Likes, 19, 86, 15, 4, 0, "daa jj dd d ek kaa gg fh gk ccd h jj a gi da cd cda ddh aa hi", Timed | NoBurntFood},
      // level 30
      {Coins, 3275, 56, 15, 3.6, 0, "bh ccf fa egd cfk aa kka bck ijk gc fka ff cf faa dia ha ddj ii ca ega iaa ddj bci eik bhk bcd dda hgf egj aa", Timed | NoDustbin},
      {Coins, 3500, 71, 12, 3.6, 0, "ca ff bc ka kk cgk fjk eaa bka bba hja fka dkc fa dfi ka eff iaa jfa ia gaa chi aa eaa bja ia jj aa fk jka ff cgk hd dfi ha", Timed | NoDustbin},
      {Coins, 3205, 60, 15, 3.9, 0, "aa fgj baa dfa fif ka ff ehi gja aa da kj daa ca dhj eg bg efi bh bia hj bc kbi faa ib gg cha bg bgh cde iaa", Timed | NoBurntFood},
      // level 31
      {Coins, 3285, 8, 21, 4, 0, "fe cih fi cgh ji dgk dgi fa dhk ka cgk bch kk ika iha bg hk djk ccj dd hj dff fjk kj dk fhi dd eia ea jk cc kk"},
      {Coins, 4100, 8, 19, 3, 0, "cfj fg ei di bhj cfa ff beg bf ea dga bd ej cek dfa kk de cdf dfa cg jh ff ia hhe kka dga bf kfc ceh eej bce bhi bcj kk fhi cj bea fk", NoDustbin},
      {Coins, 3210, 85, 18, 3, 0, "gh fi jba aaa eka bgb efa ca fbb bh jj jba bkk cfk bcd jdc cff dik gja cda df dha cd aa fg dk bcd bka jcg", Timed | NoDustbin},
      // level 32
      {Coins, 2185, 8, 19, 2, 0, "kkk ff cgk bi de ck eh hh bc hke cc ii aa ci dfj eh ei hja ci gkk jk hhj ihj"},
      {Coins, 2565, 60, 19, 2, 0, "jf gka dij baa fej ii hc cka dga hka hb ea dde cga bdh hh fja ccf aaa jk fia de ja aa", Timed | NoDustbin},
      {Coins, 3150, 60, 18, 3.4, 0, "hii eg bff aa ja cg aa cea bej bg bfk jk bgk cd cf ca jj bb chj bd aa ba ch ca aa cjk fga ia fga cj chk iia", Timed | NoLostCustomer},
      // level 33
      {Coins, 2195, 8, 19, 3, 0, "dfj bi iia da kk hhh bdf dda ga fg aa ddj gaa gij efj ghj ff ehk bf dgh def"},
      {Coins, 2575, 8, 18, 3, 0, "gg jce ceg ba dgc bi beh bcg kk bfi gi fhi ee fg bbi bk hj gg cc ea ei jh fi bha fg dj", NoDustbin},
      {Coins, 3160, 95, 17, 2, 0, "aa bek gha bcd fa jf de dd jk egi dg bk ejk jj dkk df kaa bfh gik def cka fha hia hja ca hh bj eei dd gaa eka", Timed | NoLostCustomer},
      // level 34
      {Coins, 2900, 60, 18, 3.5, 0, "hjj hk cg aa bii bea dca fk ia aa gj eha bj dj aa jci hga gkg dgg ha gi ea jj aa deg hba cea ek cda", Timed | NoLostCustomer},
      {Coins, 3000, 60, 17, 3.6, 0, "bg ffi hh haa efk da dff egh bb dbf bga ik gia ijk bhh ce khe ika gg ej gik ia jfa bik fka hi da haa", Timed | NoLostCustomer},
      {Coins, 3300, 66, 15, 3.5, 0, "kk de gg ea jja gj ed gaa aa bei ea ce bh gj ha fga aa jk hh cka jk gd ee khh dkk ea dhj ee ka da dka fii kaa eg", Timed | NoBurntFood},
      // level 35
      {Likes, 20, 105, 19, 3, 0, "ga ee fa i ba chk hkc ia b cca k fjj hh hik fh dhi k aa h dij", Timed},
      {Likes, 20, 80, 19, 3, 0, "ee cca eaa h ggi ejk ci d hjj j k h di ff bkk ga i a", Timed | NoDustbin},
      {Likes, 26, 95, 18, 3, 0, "ka aa h ha d gh gia bej cdj j bjk kk g j jaa db cfg jj ga d cja efk ehk aa ba", Timed | NoBurntFood},
      // level 36
      {Coins, 3480, 8, 17, 4, 0, "chj efj de bka dd cgi eh ja bk cj bjg ee dc bd fgi gk ga fa hh if ceb bfk cc dh bkh ik ef cc cea dfi aa ja cd cba ci haa"},
      {Coins, 3790, 68, 17, 3.3, 0, "bb bh bde bfg ff bjj kk fa bii aa gi ij df ija jj gfb cfj kj jk ja bia da bb ci fjk cff cg ba ijk bc gka eaa ce fgj jj ek ch ce", Timed | NoLostCustomer},
      {Coins, 4500, 80, 15, 3.5, 0, "gg fbe gj ca gj ccf deh caa aa gg bjd jja ejj hi bbg cdj gg jj caa ej jka aa gij hha gfd fa cfj fhj bda ka gh gg cc dgj bc ceg jfa ekk cb ja gk bj dd ca ga", Timed | NoDustbin},
      // level 37
      {Likes, 24, 8, 15, 2, 0, "ejj d hkg a ia i cgk ek cja fa fda deh a fgj aaa gg dha a bdj ii f cee cgh", NoDustbin},
      {Likes, 28, 8, 15, 2, 0, "a kbh fga ba aa aa ca a ga bg ck cha cea ddd j d ee bj cd aa f dka h aa a i fa", NoDustbin},
      {Likes, 25, 84, 15, 3, 0, "d d b c c k dg iii gij ek hc ja ec a bcb cf jj jj h jg b j ha", Timed | NoDustbin},
      // level 38
      {Dishes, 49, 8, 16, 2, 0, "dea aa ca cj cek ci faa gg aa aa be ej bf jba hh gi hk dfh cda ijg kaa bdi"},
      {Dishes, 47, 8, 16, 2, 0, "ff hh dia eh bi eea gfa ga fff hjk da ia jca egi cdi ha ca ckk kba ce"},
      {Dishes, 43, 65, 15, 2, 0, "bfg baa kga bka ja jfk bcj aa aa eh aa bka cb hia ff chj ce bbg", Timed | NoBurntFood},
      // level 39
      {Likes, 27, 8, 21, 3, 0, "egj f gkf dga d aa fha d j jj bf a a cc h ba dgi aa hh dhi h a e ff a aa", NoDustbin},
      {Likes, 27, 90, 19, 3, 0, "a ef h j ka g aa gha e dd bha fc k i e jj ja b f e fa fik bdi aa i c", Timed | NoDustbin},
      {Likes, 24, 81, 18, 3, 0, "i a cdk chk ii ca d k dfi g jj kaa egh cfk a j fij jjk i ka d", Timed | NoDustbin},
      // level 40
      {Coins, 4435, 8, 17, 2, 0, "ejj ck fhi cj aaa dca cgk hi db gjk bda hik eg fa eja kgk ba ii dik ia aa bia cj cca ck dgj bhi jba bfk hkk aa ijj ba ca ck fk aa dk eia dia ke kk cej gd"},
      {Coins, 4435, 8, 15, 2, 0, "cja cfi fa cdj aa aa eg fff cj kk dga be fi bce dei hij cik cde gd ce ba cj bfa keb cfg cj gj ea bej kk df fja ga fgh fja gka dfj hfd ee fgj eii fi", NoBurntFood},
      {Coins, 3750, 80, 11, 3.6, 0, "ea bg bgj bik fa ha cc egd ha bea fh ba ek aa bb ja bia ckb bdk hi aaa daa bf gk bfg ea cfg jj gja ij cfa bdf eaa bd bea aa ff", Timed | NoBurntFood},
    },
  };
  // The reference stays valid for the rest of the run, and all callers share this one object. The
  // shifts form one flat list, so three rows belong to a level by position alone, and a row added
  // or dropped shifts those after it. Rows without Timed have 8 as their third value, rows with it
  // 35 to 105. In groups the number is 500 plus the place of the first dish that shares it:
  // Eclairs is the eighth dish, so it and the two eclairs after it have 508.
  return data;
}
