/*
 * Builds the one read-only record that describes truck 41: 15 items, 14 dishes made from those
 * items, and 120 shifts, three for each of 40 levels. Position carries meaning here. A dish names
 * its items by row number, so the item rows must keep the order of item::Row in noodles.h, and the
 * group rows follow the order of the dishes. The letters in the shifts' order strings run from a
 * to n, as many as there are dish rows, so moving or inserting a dish also means going through
 * those strings.
 */
#include "trucks/table.h"
#include "trucks/truck41/noodles.h"

// clang-format off
const TruckData& truck41::table() {
  using enum item::Row;
  // Built on the first call, once even if threads race, then shared. The using enum above puts the
  // row names in this block, where they hide Id names of the same spelling: NoodleBoiler is row 3
  // here, not 24, and Fruit is row 7, not 4. Designated fields must keep the order in which
  // TruckData declares them. A dish's third field equals the highest third field among its items:
  // Meat With Rice And Chips draws on 2, 9 and 6 and has 9. Noodle With Veg, the fifth dish, has
  // 13, and the letter e first occurs at level 13.
  static const TruckData data = {
    .truck = 41, .name = "Earth Day", .dish = "Noodle With BBQ", .pack = 3.3f, .cardPrize = {goods::ExtraChance, 1},
    .unknownName = "",
    .items = {
      {"BBQ Grill", "RZ1T41_M_BBQGrill.png", 1, {0, 1350, 3550}, {}, {6, 4, 2}, {20, 19, 18}, {1, 2, 3}},
      {"Oven", "RZ1T41_M_Oven.png", 2, {0, 1450, 3500}, {}, {6, 4, 2}, {0, 0, 0}, {1, 2, 3}},
      {"Noodle Plate", "RZ1T41_S_NoodlePlate.png", 1, {0, 1250, 3000}, {}, {}, {}, {1, 2, 3}},
      {"Noodle Boiler", "RZ1T41_M_NoodleMaker.png", 1, {0, 1150, 3700}, {4, 6, 8}, {6, 4, 2}, {10, 12, 14}},
      {"Juicer", "RZ1T41_M_Juicer.png", 1, {0, 1550, 3500}, {}, {6, 4, 2}},
      {"Juice Storage", "RZ1T41_S_JuiceStorage3.png", 1, {0, 1350, 3000}, {}, {}, {}, {1, 2, 3}, "", {"RZ1T41_S_JuiceStorage1.png", "RZ1T41_S_JuiceStorage2.png"}},
      {"Rice Cooker", "RZ1T41_M_RiceCooker.png", 9, {0, 2900, 3950}, {}, {6, 4, 2}, {20, 19, 18}, {1, 2, 3}},
      {"Fruit", "RZ1T41_S_FruitRaw.png", 1, {0, 1050, 2800}, {5, 7, 9}, {}, {}, {9, 12, 15}},
      {"BBQ Storage", "RZ1T41_S_BBQStorage.png", 1, {0, 1900, 3000}, {6, 8, 10}},
      {"Veg Grill", "RZ1T41_M_VegGrill.png", 13, {0, 1700, 3800}, {}, {6, 4, 2}, {20, 19, 18}, {1, 2, 3}},
      {"Juice Glass", "RZ1T41_S_JuiceGlass.png", 1, {0, 1850, 2900}, {4, 6, 8}},
      {"Chips", "RZ1T41_S_Asparagus.png", 6, {0, 1750, 2900}, {2, 3, 4}},
      {"Fish Meat Storage", "RZ1T41_M_MeatBringleStorage.png", 2, {0, 1650, 2800}, {6, 8, 10}},
      {"Veg Storage", "RZ1T41_S_VegStorage.png", 13, {0, 1900, 3000}, {6, 8, 10}},
      {"Rice Storage", "RZ1T41_M_RiceStorage.png", 9, {0, 1800, 2900}, {2, 4, 6}},
    },
    .dishes = {
      {"Raspberry Juice", "RZ1T41_R_RasberryJuice.png", 1, {Fruit, JuiceGlass}},
      {"Orange Juice", "RZ1T41_R_OrangeJuice.png", 1, {Fruit, JuiceGlass}},
      {"Kiwi Juice", "RZ1T41_R_KiwiJuice.png", 1, {Fruit, JuiceGlass}},
      {"Noodle", "RZ1T41_R_Noodle.png", 1, {NoodleBoiler}},
      {"Noodle With Veg", "RZ1T41_R_NoodleVeg.png", 13, {NoodleBoiler, VegStorage}},
      {"Noodle With BBQ", "RZ1T41_R_NoodleBBQ.png", 1, {NoodleBoiler, BBQStorage}},
      {"Meat", "RZ1T41_R_ComboMeat.png", 2, {FishMeatStorage}},
      {"Meat With Chips", "RZ1T41_R_ComboMeatAsparagus.png", 6, {FishMeatStorage, Chips}},
      {"Meat With Rice", "RZ1T41_R_ComboMeatRice.png", 9, {FishMeatStorage, RiceStorage}},
      {"Meat With Rice And Chips", "RZ1T41_R_ComboMeatRiceAsparagus.png", 9, {FishMeatStorage, RiceStorage, Chips}},
      {"Fish", "RZ1T41_R_ComboBringle.png", 2, {FishMeatStorage}},
      {"Fish With Chips", "RZ1T41_R_ComboBringleAsparagus.png", 6, {FishMeatStorage, Chips}},
      {"Fish With Rice", "RZ1T41_R_ComboBringleRice.png", 9, {FishMeatStorage, RiceStorage}},
      {"Fish With Rice And Chips", "RZ1T41_R_ComboBringleRiceAsparagus.png", 9, {FishMeatStorage, RiceStorage, Chips}},
    },
    .key = "0010120110010100101000101001012002101102",
    .hard = "0000000003030000000000000033030000030300",
    .extra = "0000000010000000010000000010000000000010",
    .stations = {10, 20, 30, 40},
    .places = {
      {180, 432}, {360, 432}, {540, 432}, {720, 432}, {900, 432}, {180, 232}, {360, 232}, {540, 232}, {720, 232},
      {900, 232}, {209, 32}, {384, 32}, {559, 32}, {734, 32}, {909, 32}, {930, 432}, {930, 232},
    },
    .scale = {1, 0.9, 1.1, 10, 1.0, 1.0},
    .milestones = {
      {5, 21, 28}, {7, 19, 25}, {8, 18, 24}, {10, 29, 34}, {12, 25, 32}, {14, 26, 33}, {14, 27, 33}, {15, 34, 39},
      {15, 28, 35}, {16, 23, 29}, {17, 30, 36}, {17, 32, 37}, {18, 31, 36}, {20, 33, 38}, {24, 36, 40},
    },
    .groups = {
      {501, "T41_Rcp::T41_RRasberryJuice"}, {502, "T41_Rcp::T41_ROrangeJuice"}, {503, "T41_Rcp::T41_RKiwiJuice"},
      {504, "T41_Rcp::T41_RNoodle"}, {504, "T41_Rcp::T41_RNoodleVeg"}, {504, "T41_Rcp::T41_RNoodleBBQ"},
      {507, "T41_Rcp::T41_RComboMeat"}, {507, "T41_Rcp::T41_RComboMeatAsparagus"},
      {507, "T41_Rcp::T41_RComboMeatRice"}, {507, "T41_Rcp::T41_RComboMeatAsparagusRice"},
      {511, "T41_Rcp::T41_RComboBringle"}, {511, "T41_Rcp::T41_RComboBringleAsparagus"},
      {511, "T41_Rcp::T41_RComboBringleRice"}, {511, "T41_Rcp::T41_RComboBringleAsparagusRice"},
    },
    .shifts = {
      // level 1
      {Dishes, 12, 8, 22, 5, 0, "fa b da d a a cd dd ba"},
      {Dishes, 13, 8, 18, 4, 0, "bf c ba c aa cd a b a db", NoBurntFood},
      {Dishes, 18, 8, 20, 4, 0, "fd ba da dd c b ba a c fb f cb", NoBurntFood},
      // level 2
      {Dishes, 11, 8, 23, 4.7, 0, "gk d gb c fa bg db gd"},
      {Dishes, 13, 8, 23, 4.7, 0, "ka ga f db cf b d cg a ka", NoDustbin},
      {Dishes, 15, 8, 22, 4.4, 0, "c a dg gc d kd db a ag fk ad", NoBurntFood},
      // level 3
      {Coins, 105, 8, 23, 4.7, 0, "kb ka d cf c gk"},
      {Coins, 120, 8, 22, 4.4, 0, "kg g kg a d ba ab", NoDustbin},
      {Coins, 110, 8, 21, 4.1, 0, "fb gd c b aa bg", NoDustbin},
      // level 4
      {Dishes, 18, 61, 20, 3.8, 0, "ca b b d ga b dc kk f ak g k fg cg", Timed | NoDustbin},
      {Dishes, 22, 68, 19, 3.8, 0, "fg c fa k aa d bc cc ab b k d bg dd", Timed | NoDustbin},
      {Dishes, 22, 64, 18, 3.8, 0, "g d cb ck gb db fa kb fc bc f ba f b d fk", Timed | NoBurntFood},
      // level 5
      {Coins, 130, 8, 22, 4.4, 0, "g c d b fga ag bkb"},
      {Coins, 120, 8, 21, 4.1, 0, "cf d k k ck aaf", NoDustbin},
      {Coins, 170, 8, 20, 3.8, 0, "kka dg agk f bcc cg bb", NoDustbin},
      // level 6
      {Likes, 8, 8, 22, 4.4, 0, "hbd a kb bfh g fl hlc kaa"},
      {Likes, 9, 8, 20, 3.8, 0, "db gl hh f c ff ga la b", NoDustbin},
      {Likes, 8, 44, 19, 4.1, 0, "da gck d lf k ccc gkl dlh", Timed | NoBurntFood},
      // level 7
      {Dishes, 12, 8, 22, 4.4, 0, "d c g a ll k kla b ggc"},
      {Dishes, 14, 8, 21, 4.1, 0, "gha fhb kka cc f lbb", NoDustbin},
      {Dishes, 19, 8, 20, 3.8, 0, "gha gbb c cc dac ba dff ll", NoBurntFood},
      // level 8
      {Coins, 85, 8, 23, 4.7, 0, "lhf fc l ck"},
      {Coins, 100, 8, 22, 4.4, 0, "c kdd daa k kl", NoBurntFood},
      {Coins, 160, 8, 21, 4.1, 0, "hf f lc a hh daf d c", NoBurntFood},
      // level 9
      {Dishes, 20, 8, 19, 3.5, 0, "bli fd f gh bni a gnh b hc k jf i a mlf", NoLostCustomer},
      {Dishes, 22, 8, 18, 3.2, 0, "c mjm g fil m a mhg mh a nh dg hla"},
      {Dishes, 21, 8, 17, 2.9, 0, "il jm ch hki a djd ng gdn fi fk h gkd", NoBurntFood},
      // level 10
      {Coins, 145, 8, 21, 4.1, 0, "n c hjd kfk bg jb"},
      {Coins, 160, 8, 19, 3.5, 0, "jf db m kng hg f da m", NoLostCustomer},
      {Coins, 160, 8, 19, 3.5, 0, "dkh jfc k jh a g k n c", NoBurntFood},
      // level 11
      {Likes, 17, 8, 19, 3.5, 0, "kkc n ab aa l hhi ff a a kkc il icc dk ka jgl d jj"},
      {Likes, 18, 8, 18, 3.2, 0, "lc hm h gfn nn hjm jgc b lmn hkc dd dk nc mmc jnb gg abc b b", NoDustbin},
      {Likes, 16, 70, 17, 3.5, 0, "fcc cc b cc a gkc jla g jlb kn k fh mcc b jj", Timed | NoBurntFood},
      // level 12
      {Coins, 225, 100, 22, 4.4, 0, "aa fgm ffj kgc jfh d ll", Timed | NoDustbin},
      {Coins, 245, 90, 21, 4.1, 0, "dj ib acc f aa jkn im l dgh", Timed | NoDustbin},
      {Coins, 260, 81, 20, 3.8, 0, "jcc a idd kk b jj h i kmc gn kc", Timed | NoBurntFood},
      // level 13
      {Likes, 15, 8, 19, 3.5, 0, "g l iad ffb cng bc d mcb dmi g hl dbc jc ga"},
      {Likes, 17, 8, 18, 3.2, 0, "nim k ba f g ei f n i g di a f lcm faj", NoDustbin},
      {Likes, 14, 8, 17, 2.9, 0, "na ma bgi hda bf hhh aee abd ml lb gel ch jdn", NoDustbin},
      // level 14
      {Dishes, 28, 84, 20, 3.8, 0, "e egj a ff a ln c a ekl kkb bb ga d egb km aaa ib", Timed},
      {Dishes, 34, 80, 19, 3.8, 0, "ea cc n eac din hmm jjj dab hbc de d g l l j m ha n jcb k", Timed | NoLostCustomer},
      {Dishes, 33, 64, 18, 3.8, 0, "jj l fn b aa l fj dim kc hbc n ghb kk eha a eb ka enc", Timed | NoDustbin},
      // level 15
      {Coins, 250, 8, 20, 3.8, 0, "fg e fab d aa i iac mn ehl bb"},
      {Coins, 260, 70, 19, 3.5, 0, "n ff jkc inb bb e ii fh d mc jk", Timed | NoBurntFood},
      {Coins, 310, 69, 18, 3.2, 0, "gm aaa njc g emc g g ii dm ca iab fic", Timed | NoDustbin},
      // level 16
      {Coins, 280, 8, 22, 3.6, 0, "i jk k gha fa dbb mmb lnb ll bb"},
      {Coins, 300, 8, 21, 3.4, 0, "b egb b jkk ehj kbc n bbb gla bb gnn", NoLostCustomer},
      {Coins, 350, 8, 20, 3.2, 0, "db mac a ff gjb gij ka cc egc dmb lng gd", NoDustbin},
      // level 17
      {Coins, 215, 74, 23, 3.7, 0, "aa hnb elj dln ikb nmi fgj", Timed | NoLostCustomer},
      {Coins, 250, 68, 22, 3.4, 0, "d m hh egc gbb dbb gni dd e gjc", Timed | NoLostCustomer},
      {Coins, 290, 90, 21, 4.1, 0, "l lmn aa ec gac eha mcc eik bb", Timed | NoBurntFood},
      // level 18
      {Dishes, 38, 69, 17, 2.6, 0, "f ia ldb n ab gb a hkm keg bb aaa ijb f lab a n ilc hha aa ia", Timed},
      {Dishes, 44, 64, 16, 2.6, 0, "a ik g bb ll aa gc mb kla mc na hhj ga gmc jic jbc d bb kmb dga la a", Timed | NoDustbin},
      {Dishes, 44, 62, 15, 2.3, 0, "kbb nb ggb a hbb a g jcc c dea d hc d cc ibc mm dl c ebb h mb aa e e", Timed | NoBurntFood},
      // level 19
      {Coins, 240, 8, 23, 4.7, 0, "c ea hi e kk n hja nn ehk egn", NoDustbin},
      {Coins, 215, 8, 22, 4.4, 0, "il bb f gkc lc mfb i fe jj"},
      {Coins, 285, 82, 21, 4.1, 0, "aa c dke i k a c fk g c n ii hkm jk jk", Timed | NoBurntFood},
      // level 20
      {Likes, 14, 62, 17, 2.4, 0, "f l gg mhm aha di ge nin jdd lg n cme h e", Timed},
      {Likes, 14, 56, 16, 2.6, 0, "im f di m d ak mje fm d hgg el cb g m nd", Timed},
      {Likes, 15, 50, 15, 2.8, 0, "hb lkm hde i bf lk him deh bgl ge a fmm lc g", Timed | NoDustbin},
      // level 21
      {Coins, 520, 8, 20, 3.8, 0, "gb hac nbb d l ilb bb hh n klm dfl gea eab g en a efl j nm", NoLostCustomer},
      {Coins, 530, 8, 19, 3.5, 0, "kkb ij f kna lab ek gna h a j n mb aa nb hhn bb hkg hh e ic ih", NoBurntFood},
      {Coins, 610, 94, 18, 3.2, 0, "g dk ndj f c cc a bb a abc a ncc c hjf f hab b m m dma ll c jbb gc mm emc", Timed | NoLostCustomer},
      // level 22
      {Coins, 550, 105, 17, 2.6, 0, "djb dhl gg nc i egc ei hka a ej d iab f j mb bb a mcc l c hjc jb a", Timed | NoDustbin},
      {Coins, 580, 80, 16, 2.4, 0, "ab gi l bb ji n fc ea ei b gcc di nn dc jj gjn abc cc b ke bb f m mnn bb fc", Timed},
      {Coins, 650, 91, 15, 2.2, 0, "nab il a hin aab a hla gh c c g hgh nn fka lma dd hna l abb c c aa fj eka", Timed | NoBurntFood},
      // level 23
      {Coins, 425, 8, 19, 3.5, 0, "m ia cc fla h jc a bbc a h dmi ll ebc ic ff bb mac i"},
      {Coins, 475, 8, 20, 3.8, 0, "l ffa gkn iea ff fna j dhk dab kkb bc bbb c hin j c il", NoBurntFood},
      {Coins, 575, 105, 19, 3.5, 0, "kna c bb a c ega fbc f b gnc fma jda m f b ddc jl klb gec bcc gg f", Timed | NoBurntFood},
      // level 24
      {Coins, 620, 8, 17, 2.9, 0, "aaa ila din h a a hb hbc hl a cc nac kk nac ac gf dd e di a abb fk la gha"},
      {Coins, 685, 8, 16, 2.6, 0, "hjm a mn b gc kc cc bc e fhl klc gna j kka fnb c h ccc bbb na eel c eb h ec c b"},
      {Coins, 815, 8, 15, 2.3, 0, "c c dc aaa ab c hfi abc jna gl imc dm acc d b ll fmb ll a deb lnb l kj n jbb gjj a ba ea b", NoBurntFood},
      // level 25
      {Dishes, 36, 8, 21, 4.1, 0, "ll ka laa lb ijl kac hkc bb aa dj abc db aaa dma jh fab"},
      {Dishes, 37, 8, 20, 3.8, 0, "knc ea kmb jb cc aa ab nac gi ebb fgk fg gnc fcb ggb him", NoLostCustomer},
      {Dishes, 44, 93, 19, 3.5, 0, "cc efh dcb fm dia gga fjc fa mb hjb bc df ek aa dj jj ejm cc dec", Timed | NoBurntFood},
      // level 26
      {Coins, 590, 8, 17, 2.9, 0, "eic j a m gbc dia dia ic h e geb mac g j fa jik bb bb i iab b ff nn e", NoDustbin},
      {Coins, 685, 75, 16, 2.6, 0, "k i k cc mbb hd ldg mb ic d g ijj hkb gjk fnc hhh c dek b h dg m maa eim c dd", Timed | NoDustbin},
      {Coins, 815, 73, 15, 2.8, 0, "hm ncc c c hcc d fac jjj j g fka i ll c jg ehn f a ccc fib imc ekc hk mhc laa mlc ga c jc mmm kn", Timed | NoBurntFood},
      // level 27
      {Coins, 500, 8, 20, 3.8, 0, "j jmc kbc kl feb aa eja fhi a ii lab fle jha eic ei fla", NoDustbin},
      {Coins, 555, 98, 19, 3.5, 0, "eeg gm la mba hac kn kmn eab n lmc bbb b c hhk a mm n d kk hhb mnc", Timed | NoLostCustomer},
      {Coins, 670, 97, 18, 3.2, 0, "fii ja hj c djm ene dh ff gjk d l fn hh ha gf ekb e en hbc d dmm dd el gc", Timed | NoDustbin},
      // level 28
      {Likes, 21, 8, 18, 3.2, 0, "aa c b jkk ff lac d bbb g dlb b dn b mc glb em ddd ee h la", NoDustbin},
      {Likes, 23, 8, 17, 2.9, 0, "c lac cc hic dkn c a jmb gaa f nn h l a e ikl fic lk f bb c", NoBurntFood},
      {Likes, 20, 8, 16, 2.6, 0, "gg i f cc fn e ikc hb j el nn ba a b g g jja f", NoBurntFood},
      // level 29
      {Coins, 610, 8, 19, 3.5, 0, "eib efc l l k ga ke ccc ab ja del k c jaa jj ac j ebc kac flc lab cc"},
      {Coins, 670, 8, 18, 3.2, 0, "f jnc d i nab bb lbb eha ac gha geb dac mab f ddj c a fi m f kk e h ejb j n", NoLostCustomer},
      {Coins, 765, 90, 17, 2.9, 0, "g kac ggb h jb c e di l fb il inb ncc hhb dgg i j hlb acc iab b c me ee m bb jkc hna f aaa", Timed | NoLostCustomer},
      // level 30
      {Coins, 650, 86, 18, 2.8, 0, "bl gfh ga cj egh dmn lgb dfk cck fg ijl nk cgg aaa hd kn gce egk ahn", Timed},
      {Coins, 710, 83, 17, 2.6, 0, "gnf ij db hf kfi ahk nhh bel bg nm ghk bme bdl mjk gg lm hnh gn ni dn hgk ljk", Timed | NoLostCustomer},
      {Coins, 800, 80, 16, 2.4, 0, "daa gd mfk hh hek dh le hgc cla afl eg mjc mb hhf ckl cbg kmn fi je jd cmf be bh lim", Timed | NoBurntFood},
      // level 31
      {Coins, 795, 8, 20, 3.8, 0, "lac nkb mkn db fl mab jj iac da eeb mbb ik fga nbb hac fga ii lb jaa idc aa fbc db"},
      {Coins, 830, 8, 19, 3.5, 0, "jma ik gg aa hn bb eh gjk kb emn acc gi kb kc fma jac iik dh ba jj knb eik ea jna hac"},
      {Coins, 950, 71, 18, 2.2, 0, "nkg abb bbb kc eha gbc gdg fhh eb ab fkb nb knb aa gg ia ab fm ga mbc ddc dd ac jb dkn gj dd ibc", Timed | NoBurntFood},
      // level 32
      {Likes, 26, 8, 19, 3.5, 0, "gkc nab a j h g ha c ijb l a d fjc b bb eeg ebc mi c ja efb bb d l"},
      {Likes, 26, 8, 18, 3.2, 0, "m dbc hc bb bc knc b c c b k gk e h bb cc glb fka l egn b mbb kmn b elc kac", NoDustbin},
      {Likes, 30, 8, 17, 2.9, 0, "lj gb kja gc lja f d k dkc in ghc hbc abc iab j j b ab ll dab dm gln jb aa bc gc ccc", NoBurntFood},
      // level 33
      {Dishes, 64, 101, 17, 2.9, 0, "mb ehn lc aab la bb fc mn ii hn hmb lj gic egc eb gbb ehj ll ec jkb mlf bc lc hkc egm ll fh bbb", Timed},
      {Dishes, 57, 88, 16, 2.6, 0, "fc ejb ma ia lnc hji lbc nb ina ic nn lc mii bb cba jbb fka fkm jk hjc fha ii hia", Timed | NoDustbin},
      {Dishes, 67, 88, 15, 2.8, 0, "ma mmb gn cc dia jka jc ac jmb jc kc dhk en nbc ec icc glc baa fhi gbc aaa aa bc gh aa la kn abb", Timed | NoBurntFood},
      // level 34
      {Coins, 855, 8, 19, 3.5, 0, "aa fkb jbc hc jj lma lb lca nb eg ia jgb ka aa mc kdg dgc mc ilb ehc la ejb eib"},
      {Coins, 1015, 73, 18, 2.2, 0, "kk jka haa eef lbb ln ca hj hlm kfe eab aab bb ek ehb aab hla aaa mna dlc inb bbb aac eb", Timed | NoBurntFood},
      {Coins, 1145, 107, 17, 2.9, 0, "fbb lab dc jac efc deb hka gjc lb mbc aab kk nn fmn aab hh fgl jna nd ekb bcc ib kbb ha da bb nb kab ab", Timed | NoBurntFood},
      // level 35
      {Dishes, 58, 95, 19, 3.5, 0, "jb dfc ddd gi lc gk lc ej lbc jac fm jlb naa nbc fg nn dn elb nn ac fgn ga ha ee bb nd", Timed},
      {Dishes, 61, 110, 18, 3.2, 0, "fkb dee ac dmb cc fgc egh hnc gc kk ehb ehl en hl aa ekc fmn ekb hh ll fj ma hc gnb lnc", Timed | NoLostCustomer},
      {Dishes, 60, 88, 17, 2.4, 0, "mm bc im hkl ifc ab djm ccc gmn bbc dm mm hab hjj ggc hj hcc nb dgc kc ja fnn ghc hla fcc", Timed | NoBurntFood},
      // level 36
      {Coins, 1335, 8, 16, 2, 0, "ia ehi gib efc ga eg lc fmc gk bbc hbc ijk nb aa hj ab ii hlm bb ia enc fnn mfm dkm flb faa ka emc aab dma nd gk eij"},
      {Coins, 1285, 8, 18, 2, 0, "cc fm bbc ia ehm eil ge cc gc fhi dc ekn fc iib nn ccc fbc fll di fhc mmh aab bcc dia la bb cc fi bc bbc mc", NoDustbin},
      {Coins, 1435, 8, 17, 2, 0, "fdn dfc dkn ija djm kea fc bb dc jjk gab na ee hbc dl fdc fgm ejb naa laa bbb hlb eic ncc aa dab nb la cba ca jb ij inc", NoBurntFood},
      // level 37
      {Dishes, 59, 99, 18, 3.2, 0, "ee kdb hmm df eh hc ena gh fb kn cc jia da efh fh eei dn hbb kl ibc fa bb ac ee ja ia dna", Timed | NoLostCustomer},
      {Dishes, 64, 98, 17, 2.9, 0, "naa da laa lca kcc nab ccc aaa nf aaa gjb kna hnc abb fna hic hna lga fi dbc ebb eab ghb", Timed | NoDustbin},
      {Dishes, 70, 86, 16, 2.6, 0, "aa ni hc gab eac mac fjk km ikl db cc bc acc cc gii fn gjb jj kkb nc hhb hmm gaa hc hbc ic imm nn hk", Timed | NoBurntFood},
      // level 38
      {Coins, 1370, 8, 20, 3.2, 0, "aaa nm ema nc hma cc efh ca fdc ikb ac ib aa lnc fjc nba eka aa na nb lna gkn ghm fn fn fkb lmc kkb"},
      {Coins, 1320, 96, 19, 3, 0, "mgi nj fb jc db ijc ibc fff ac dc gbc nbb bb il mbb abc ffc bbb ec ab ecc jlb cc ii cc hkc cc", Timed | NoDustbin},
      {Coins, 1470, 91, 18, 2.8, 0, "dm ded hna dfn jlm dac dj cc hac md ed fgc bb bbc fhc fkc mb jlg mnd gac mb hhc hnb glc hmc jj il hb nc jac iim", Timed | NoDustbin},
      // level 39
      {Dishes, 70, 90, 15, 3.5, 0, "fdg ami gmk eeh dk kl jh hn mb kg dcg fm ffi bcl lfn cia ig dfg cc feb ij ang nb fl idb bdm ic nn gk efb", Timed},
      {Dishes, 78, 98, 18, 3, 0, "ecn il ai bdn jdk iam ehb fdi lbc ci nb ef gd gil lnd hi lc nk ji af ahi hll md jhf ilf ihf cl cna ei hha cb hh", Timed | NoLostCustomer},
      {Dishes, 84, 102, 18, 2.8, 0, "kf hfh nfe ig li bfg ck bc aif dga ecg jfl ga dmk db ala hgn bic ij an df ec ik hg nli al hd mc km dc eh cb ld ea mmf ilj abc", Timed | NoBurntFood},
      // level 40
      {Likes, 28, 8, 20, 3.8, 0, "c mjc df kf mil a b g egb f mc lna eij nbl gl egi a k lan eh ifl bkn c ghc ae dj gaj"},
      {Likes, 25, 8, 19, 3.5, 0, "ak keh gj a me b bi jde c idl cg a bm gkm hb c bgf i ad dga j b dlf ai ee"},
      {Likes, 25, 96, 18, 3.2, 0, "ni a nn e bdh dmn iaa d h h d jmd dbe jhh bk dc kj bi d hcb j mee lh dg mlg", Timed | NoBurntFood},
    },
  };
  // The static outlives the call, so the reference stays valid until the program exits, and const
  // keeps callers from editing the shared record. When editing a shift, note that its third value
  // is 8 in the rows without Timed and 44 or more in the rows with it, so flag and number change
  // together. Flags combine with |, and a row may leave them out. Groups number a family by its
  // first dish, 500 plus that dish's position counted from one: the three noodle dishes share 504,
  // the four meat dishes 507 and the four fish dishes 511.
  return data;
}
