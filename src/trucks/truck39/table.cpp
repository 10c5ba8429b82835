/*
 * Supplies the fixed data of the truck as one object: its items, its dishes and the shifts of its
 * 40 levels, among others. Nothing is worked out here, and the lists are tied together by
 * position. The items follow the order of item::Row, and the dishes follow the numbers 501 to 516
 * in the kitchen's rules. A dish names what it is made of by those same rows. Where an item's list
 * isn't empty it has three numbers, and boilOver shows how one is chosen: ofLevel picks it from
 * the item's record.
 */
#include "trucks/table.h"
#include "trucks/truck39/seafood.h"

// clang-format off
const TruckData& truck39::table() {
  using enum item::Row;
  // Built on the first call and kept until the program ends. items, places and milestones have 17
  // entries each, dishes and groups 16 each, so an entry added to one list needs its partner in
  // the others. Shifts come in threes, one set for each level: the third shift of level 2 is entry
  // 5, counted from 0. In groups, dishes may share a number: the four with crab have 508, that of
  // plain crab, the four with fish 512 and both cookies 503. The shrimp dishes, which have no
  // plain one, keep their own, 513 to 516.
  static const TruckData data = {
    .truck = 39, .name = "Sea Food", .pack = 4.8f, .cardPrize = {goods::DoubleCoin, 1},
    .unknownName = "",
    .items = {
      {"Pan", "RZ1T39_M_BAPan.png", 1, {0, 1900, 5900}, {}, {3, 2, 1}, {20, 19, 18}, {1, 2, 3}},
      {"Cheese Bread Plate", "RZ1T39_S_BAPlate.png", 1, {0, 2250, 5500}, {}, {}, {}, {1, 2, 3}},
      {"Bread Raw", "RZ1T39_S_BABreadRaw.png", 1, {0, 1650, 4000}, {6, 8, 12}},
      {"Cheese", "RZ1T39_S_BAAvacadoRaw.png", 1, {0, 1700, 3500}, {4, 6, 8}},
      {"Fish Storage", "RZ1T39_S_FishStorage.png", 1, {0, 1800, 3850}, {14, 19, 24}},
      {"Boiler", "RZ1T39_M_BoilerPot.png", 1, {0, 2700, 5450}, {}, {7, 5, 3}, {10, 10, 10}, {1, 2, 3}},
      {"Crab Storage", "RZ1T39_S_CrabStorage.png", 1, {0, 1900, 3700}, {12, 17, 22}},
      {"Cherry Shake Jar", "RZ1T39_M_CShakeJar.png", 1, {0, 3200, 6500}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
      {"Cherry Shake Glass", "RZ1T39_S_CShakeGlass.png", 1, {0, 2000, 3500}, {8, 12, 16}},
      {"Shrimp Storage", "RZ1T39_S_ShrimpStorage.png", 11, {0, 2100, 4000}, {10, 15, 20}},
      {"Toaster", "RZ1T39_M_CKToaster.png", 7, {0, 2200, 6000}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
      {"Cream Cookie Bowl", "RZ1T39_S_CKBowl.png", 7, {0, 2300, 3500}, {12, 14, 18}},
      {"Cream", "RZ1T39_S_CKCreamRaw.png", 7, {0, 2400, 3500}, {4, 6, 8}},
      {"Mushroom", "RZ1T39_S_SFMushroom.png", 11, {0, 2700, 4150}, {5, 6, 7}},
      {"ChilliSauce", "RZ1T39_S_Chillisauce.png", 15, {0, 2800, 4100}, {6, 7, 8}},
      {"Broccoli", "RZ1T39_S_Broccoli.png", 19, {0, 3000, 4300}, {6, 7, 8}},
      {"Strawberry", "RZ1T39_S_CKStrawberry.png", 21, {0, 3100, 3800}, {3, 5, 7}},
    },
    .dishes = {
      {"Cheese Bread", "RZ1T39_R_CheeseBread.png", 1, {BreadRaw, Cheese}},
      {"Cherry Shake", "RZ1T39_R_CherryShake.png", 1, {CherryShakeGlass}},
      {"Cream Cookie", "RZ1T39_R_Cookies.png", 7, {Cream, CreamCookieBowl}},
      {"Cream Cookie With Strawberry", "RZ1T39_R_CookiesStrberry.png", 21, {Cream, Strawberry, CreamCookieBowl}},
      {"Crab With Mushroom Broccoli And ChilliSauce", "RZ1T39_R_CrabMushroomBrocSauce.png", 19, {CrabStorage, Mushroom, Broccoli, ChilliSauce}},
      {"Crab With Mushroom And Broccoli", "RZ1T39_R_CrabMushroomBroccoili.png", 19, {CrabStorage, Mushroom, Broccoli}},
      {"Crab With Mushroom", "RZ1T39_R_CrabMushroom.png", 11, {CrabStorage, Mushroom}},
      {"Crab", "RZ1T39_R_Crab.png", 1, {CrabStorage}},
      {"Fish With Broccoli And ChilliSauce", "RZ1T39_R_FishBroccoliSauce.png", 19, {FishStorage, Broccoli, ChilliSauce}},
      {"Fish With Mushroom", "RZ1T39_R_FishMushroom.png", 11, {FishStorage, Mushroom}},
      {"Fish With Broccoli", "RZ1T39_R_FishBroccoli.png", 19, {FishStorage, Broccoli}},
      {"Fish", "RZ1T39_R_Fish.png", 1, {FishStorage}},
      {"Shrimp With Mushroom Broccoli And ChilliSauce", "RZ1T39_R_ShrimpMushroomBrocSauce.png", 19, {ShrimpStorage, Mushroom, Broccoli, ChilliSauce}},
      {"Shrimp With Mushroom And ChilliSauce", "RZ1T39_R_ShrimpMushroomSauce.png", 15, {ShrimpStorage, Mushroom, ChilliSauce}},
      {"Shrimp With ChilliSauce", "RZ1T39_R_ShrimpSauce.png", 15, {ShrimpStorage, ChilliSauce}},
      {"Shrimp With Mushroom", "RZ1T39_R_ShrimpMushroom.png", 11, {ShrimpStorage, Mushroom}},
    },
    .key = "0010120110010100101000101001012002101102",
    .hard = "0000000003030000000000000033030000030300",
    .extra = "0000000010000000010000000010000000000010",
    .stations = {10, 20, 30, 40},
    .places = {
      {180, 432}, {330, 432}, {480, 432}, {630, 432}, {780, 432}, {930, 432}, {180, 232}, {330, 232}, {480, 232},
      {630, 232}, {780, 232}, {930, 232}, {209, 32}, {384, 32}, {559, 32}, {734, 32}, {909, 32},
    },
    .scale = {1, 0.9, 1.1, 20, 2.0, 3.0},
    .milestones = {
      {6, 18, 24}, {6, 18, 24}, {8, 20, 26}, {9, 21, 27}, {10, 34, 39}, {11, 22, 30}, {12, 33, 38}, {13, 30, 35},
      {14, 28, 33}, {15, 35, 40}, {16, 25, 31}, {17, 29, 36}, {19, 31, 37}, {23, 36, 39}, {24, 37, 40}, {26, 36, 39},
      {27, 32, 37},
    },
    .groups = {
      {501, "T39_Rcp::T39_RBreadAvocado"}, {502, "T39_Rcp::T39_RCherryShake"}, {503, "T39_Rcp::T39_RCookie"},
      {503, "T39_Rcp::T39_RCookieStrawberry"}, {508, "T39_Rcp::T39_RSZCrabMushroomBroccoliChilliSauce"},
      {508, "T39_Rcp::T39_RSZCrabMushroomBroccoli"}, {508, "T39_Rcp::T39_RSZCrabMushroom"},
      {508, "T39_Rcp::T39_RSZCrab"}, {512, "T39_Rcp::T39_RSZFishBroccoliChilliSauce"},
      {512, "T39_Rcp::T39_RSZFishMushroom"}, {512, "T39_Rcp::T39_RSZFishBroccoli"}, {512, "T39_Rcp::T39_RSZFish"},
      {513, "T39_Rcp::T39_RSZShrimpMushroomBroccoliChilliSauce"}, {514, "T39_Rcp::T39_RSZShrimpMushroomChilliSauce"},
      {515, "T39_Rcp::T39_RSZShrimpChilliSauce"}, {516, "T39_Rcp::T39_RSZShrimpMushroom"},
    },
    .shifts = {
      // level 1
      {Coins, 145, 8, 23, 5, 0, "l ab lh ba l a"},
      {Coins, 145, 60, 21, 4.1, 0, "b al a l bl b h", Timed | NoDustbin},
      {Coins, 300, 60, 19, 4, 0, "a aa hh b a hl al b bh b lh", Timed | NoBurntFood},
      // level 2
      {Likes, 10, 8, 23, 5, 0, "l la h lb ha hh l lh bb bl"},
      {Likes, 9, 75, 23, 6, 0, "ha aa bb l ah h b bl lb h", Timed | NoDustbin},
      {Likes, 9, 70, 21, 6, 0, "l b a ll ba a l lh la bl", Timed | NoDustbin},
      // level 3
      {Dishes, 12, 8, 16, 4, 0, "bl b a la l hb b ll l h", NoDustbin},
      {Dishes, 10, 35, 18, 3, 0, "b a ll ab al l lb", Timed | NoDustbin},
      {Dishes, 14, 45, 17, 3, 0, "ba ba a l lh ah ah b h", Timed | NoBurntFood},
      // level 4
      {Likes, 11, 8, 19, 3, 0, "ll ab lb a hh ab aa ah ha l h"},
      {Likes, 8, 60, 18, 6, 0, "hl b bb al h al l hh b", Timed},
      {Likes, 9, 66, 17, 6, 0, "b hh a ll hh a b ab hb h ah", Timed | NoBurntFood},
      // level 5
      {Dishes, 12, 45, 18, 3, 0, "ah b ahl bb b aaa ahl", Timed | NoLostCustomer},
      {Dishes, 12, 35, 17, 3, 0, "l a b h hhh all ab b lb", Timed | NoDustbin},
      {Dishes, 14, 45, 15, 3, 0, "alb l ab b bb l l hb hh b", Timed | NoBurntFood},
      // level 6
      {Coins, 205, 8, 23, 5, 0, "hlb l ahh aa ahb", NoLostCustomer},
      {Coins, 225, 8, 23, 5, 0, "l abb ahb hl hb hh", NoDustbin},
      {Coins, 275, 8, 21, 4, 0, "ahl lb ll ahh bb h l h", NoDustbin},
      // level 7
      {Coins, 215, 8, 23, 5, 0, "c hlb hcc bb acl"},
      {Coins, 235, 8, 21, 4, 0, "bb c hab chl chl", NoLostCustomer},
      {Coins, 295, 50, 19, 3, 0, "ah clb l hhh a hh chl", Timed | NoBurntFood},
      // level 8
      {Coins, 280, 8, 21, 4, 0, "b ll chb aa alb hl ach"},
      {Coins, 330, 8, 19, 3, 0, "ch ahb lll alb all bb c", NoDustbin},
      {Coins, 580, 60, 18, 3.5, 0, "b l a hb ac bbb bb aa a hab al hl abb chb", Timed | NoBurntFood},
      // level 9
      {Dishes, 21, 8, 16, 4, 0, "b ccl b bbb llb c bb b ll hlb a cla b"},
      {Dishes, 13, 8, 16, 3, 0, "bbb a bbb ac h hl alc", NoLostCustomer},
      {Dishes, 19, 45, 18, 4, 0, "aaa lb alb hll hb cc h cbb aal", Timed | NoDustbin},
      // level 10
      {Coins, 295, 8, 19, 3, 0, "cc cb hl al abb cb hh chb"},
      {Coins, 825, 80, 18, 3.5, 0, "ll hb bb clb ab ab b b a lcl lb cb bbb llb c ll hh lb aab al", Timed},
      {Coins, 640, 55, 17, 5.8, 0, "b aa hh a hlb l cb hbb cb chb acl hb lbb aa h c", Timed | NoLostCustomer},
      // level 11
      {Coins, 315, 8, 23, 5, 0, "g jlb aah bb hb cc cg", NoDustbin},
      {Coins, 840, 8, 21, 4, 0, "p chh gj pbb jl lb hlb b lpg a bb cg cch pp lbb cj"},
      {Coins, 650, 45, 19, 3, 0, "g g l lbb a jbb p bb ahc cgj pp ahj l h gg", Timed | NoBurntFood},
      // level 12
      {Coins, 585, 8, 19, 3, 0, "gl gjp cc p lll ch bb l agj ghp clb jb", NoDustbin},
      {Coins, 745, 8, 18, 3, 0, "lj jlb b cjj jhb jj h ajl hh pp h ggb all pb b bb", NoBurntFood},
      {Coins, 905, 8, 17, 2, 0, "b c ggh bb a abb cgb gpp a jpb ghj pp b a glp cgj gg p p", NoBurntFood},
      // level 13
      {Likes, 12, 8, 23, 5, 0, "lbb jjj j ahl bb bb j gc pbb c p", NoDustbin},
      {Likes, 16, 8, 21, 4, 0, "bb j ghj ghb cpb ah p b l aaa bb hjb jpb cgb lp abb", NoBurntFood},
      {Likes, 16, 8, 19, 3, 0, "ahb ajp pb c aa gp l h apb pp p cl l ghl all a hh", NoBurntFood},
      // level 14
      {Coins, 770, 55, 19, 5, 0, "b b c p cgl bb p ccc acc cgj j gh lb app c jbb hh l", Timed},
      {Coins, 905, 75, 18, 4, 0, "ach l l glp hb hh p b lpb g h bbb p gl b g j apb acb gc ggb", Timed | NoBurntFood},
      {Coins, 550, 45, 17, 6, 0, "hcb lb cbb b a lpc c j bb lll ghb j p", Timed | NoBurntFood},
      // level 15
      {Dishes, 24, 8, 16, 3, 0, "n hno oo lno pb cln gno l oo op cg ojl bb l", NoLostCustomer},
      {Dishes, 19, 45, 17, 3, 0, "no noo hnb al cpb gjb a oo", Timed | NoDustbin},
      {Dishes, 24, 55, 15, 3, 0, "o a acn n gb oo n cb nnn lp ao hll nn cjb", Timed | NoBurntFood},
      // level 16
      {Coins, 550, 8, 19, 3, 0, "gg job cob gn n cn h cp o pbb hlb g"},
      {Coins, 600, 8, 18, 3, 0, "jp j bb hhl jln pp hlo g b n gcj b g", NoDustbin},
      {Coins, 910, 60, 17, 6, 0, "cl cc a b j n hh gjp j bb h cpb b jb g ahb oo anb plc gj", Timed | NoBurntFood},
      // level 17
      {Likes, 16, 8, 18, 3, 0, "clb bbb cj a hh o b gp cnb n hho oo ngp ahp gjj anb"},
      {Likes, 18, 8, 17, 2, 0, "ob n bb o c l bb gj ho hgb ll g gb ll pn ho", NoLostCustomer},
      {Likes, 17, 8, 15, 2, 0, "a lob nn lln b gnb b p pbb a aob ab h bb b agl", NoBurntFood},
      // level 18
      {Dishes, 29, 8, 16, 4, 0, "oan cc h cln op bb l aco cln lgp c n bb ab loo j"},
      {Dishes, 22, 8, 16, 3, 0, "hnp l nn lpp go opp jjp pp ahj aoo"},
      {Dishes, 25, 8, 16, 3, 0, "joj b bb l cjj an a lnb c p gg jnb b b", NoBurntFood},
      // level 19
      {Coins, 870, 8, 19, 3, 0, "e pcf agh cpb kk kob fkp iff k hh flb aja ab"},
      {Coins, 1395, 85, 18, 4.9, 0, "m cgl n jj cjb a p f apb l b fhl e opb fko ajb pb e j k bb cb h nn op fn abb", Timed | NoLostCustomer},
      {Coins, 1020, 8, 17, 2.4, 0, "k mab ikb k ggk p lc m fii ml b eg nn cj i nn oo f", NoBurntFood},
      // level 20
      {Dishes, 29, 8, 16, 3, 0, "hob ah op jl ggk eho mb bb mop hll knb jm bb"},
      {Dishes, 33, 8, 16, 3, 0, "kmp fhk egg ln mcb afk em mob pp jk ib ncc hhp bb", NoDustbin},
      {Dishes, 27, 65, 18, 3, 0, "imn agp bb khe co eb ao fcc hab kk hfh", Timed | NoBurntFood},
      // level 21
      {Coins, 1180, 60, 17, 4, 0, "d ff m dmb a b adg db fjm cc gik n e d m ln lmm fb deb ho cik", Timed},
      {Coins, 1415, 85, 15, 5.4, 0, "dkb jhi b fjb l dgb jaf ilm cc bbb n inb ag jj ace gn hnb nnp mb", Timed | NoDustbin},
      {Coins, 1355, 80, 15, 5, 0, "c n idd gbb j am iik ffh ano f nn c lb hob hmo e cc ik i kpb hoo hhc kf m", Timed | NoLostCustomer},
      // level 22
      {Coins, 1200, 8, 21, 4, 0, "j png b ceo bb fop bbb n dkb no dbb cf c f gll bb hjp n dgb hb"},
      {Coins, 1425, 8, 19, 2.4, 0, "dpb hm kb jmb en dgo bb alb fo db a hn bb j ln kkp gj bb fjc em j ii", NoLostCustomer},
      {Coins, 1365, 8, 18, 3, 0, "co l e kkn cd bb mb dcb enp j ggb dbb gg k lp afb i goo cd hlb hh nb", NoBurntFood},
      // level 23
      {Coins, 490, 8, 23, 5, 0, "hik d alp lmb idb gnb pp a"},
      {Coins, 1255, 65, 18, 2.15, 0, "np md en d ipb gkm i fhc jjp kk eim afo bb el ce acb b j knn gij", Timed | NoBurntFood},
      {Coins, 1580, 70, 19, 3, 0, "ggg bb knb lnn kb dlo ff mfb jmb bb gp mm m amb dd eb agh m ci km e dk dim", Timed | NoLostCustomer},
      // level 24
      {Likes, 18, 8, 18, 3, 0, "cik g b j ehb agl dn pb chm jj gg p ehm fok bb g io p"},
      {Likes, 17, 8, 17, 2, 0, "d kp m ih al m feb ghi d dd ii adb cnb i o f jop k", NoDustbin},
      {Likes, 17, 78, 15, 4, 0, "fhb n ejb djm cik bb b il e dg ppp d plj ee jm keb gn o", Timed | NoBurntFood},
      // level 25
      {Dishes, 30, 65, 18, 3, 0, "kl hio gkl pbb ca ee kk ggo hi ln dmn ikn mp dfn", Timed},
      {Dishes, 29, 55, 17, 3, 0, "an hmm jgp klo lf ff gjn efb bb aeg aoj imd", Timed | NoDustbin},
      {Dishes, 32, 65, 15, 3, 0, "egi no nf hl co aej hl gm cpp fn aim gi ao dd ll", Timed | NoBurntFood},
      // level 26
      {Coins, 500, 8, 21, 4, 0, "pe cdg am h kk e knb g c ch"},
      {Coins, 1260, 8, 19, 3, 0, "e m b d iak b fhb dd k hn o hko mlj fnb db imp ch pp hm en dk io"},
      {Coins, 1590, 45, 18, 3, 0, "af e ec o kk g hio gi dd n lo iaj ekp eel el fjk c nfh jkm nah df jmn", Timed | NoBurntFood},
      // level 27
      {Likes, 19, 8, 21, 4, 0, "jj c hlm m p hk g lb ehn d o n f fbb p a a i a"},
      {Likes, 18, 82, 18, 4, 0, "g bbb hcp aa hlm dln ilm ibb m jj a ahb ak npb i e", Timed | NoDustbin},
      {Likes, 23, 102, 18, 4, 0, "mm pp o m ho glb j ob g mm en cko ijl ahi c i cjk ao geo jmo d b", Timed | NoDustbin},
      // level 28
      {Coins, 510, 40, 17, 2, 0, "acm lib kmc dd gjl eip h", Timed | NoLostCustomer},
      {Coins, 1200, 64, 15, 2, 0, "imp lm n deo e ehi k eim io dd gg c pn e c dj acb fgk hh p djb", Timed | NoLostCustomer},
      {Coins, 1600, 50, 15, 2, 0, "fjc jf dhj hn jb kfb a eim mm pm jj fip kpb m hi acd go p pp aa din ho f b", Timed | NoBurntFood},
      // level 29
      {Likes, 23, 8, 21, 4, 0, "gmb dfp aam lkb i adk c opb n kmb in fi maa ddg knp cc l ppb ejb if ho dd", NoDustbin},
      {Likes, 23, 8, 19, 3, 0, "hp p pe fo aaa k ale ccn b i enb e n c e e fjo ajo kk b jo kb gh", NoLostCustomer},
      {Likes, 20, 8, 18, 3, 0, "dk mm dp gb hhk cnp l e djk lb n jlp e m gp adj b c nn acg", NoBurntFood},
      // level 30
      {Coins, 520, 45, 17, 2, 0, "cnp cfg dl ac ii adb bb", Timed},
      {Coins, 1220, 53, 15, 2, 0, "el mb dem ob ff dg bb gib jkb mmb dh jnn bb hip eib in", Timed | NoDustbin},
      {Coins, 1580, 40, 15, 2, 0, "jb mp fb adb hll an hhb fgp fkl kb gjb dk hb emh ee jmc dk cc gni", Timed | NoBurntFood},
      // level 31
      {Dishes, 43, 8, 16, 2, 0, "hjn lp epp cde fhn cb hlf kk ceb fp eh ii deh nb dgj am fh egk", NoDustbin},
      {Dishes, 38, 8, 16, 2, 0, "obb aj fgo ikb dfh ep hgb fjj ino ll mob no cd bb elo fnp", NoLostCustomer},
      {Dishes, 38, 65, 17, 3, 0, "mb ff elb alo chj ano ag mkj hnn jjo ekb him fk ieo op", Timed | NoBurntFood},
      // level 32
      {Coins, 530, 8, 19, 3, 0, "cik cim jj dn ko fm aah", NoDustbin},
      {Coins, 1230, 116, 18, 3, 0, "eg gmb ai ce bbb lj in je ofb ff mm dej ib gik ijm ak hpk", Timed | NoBurntFood},
      {Coins, 1560, 85, 17, 2, 0, "eh co fk adp cb aa ghn do ccb bbb eg da jb fgb jm em bb cm dl oo il leb", Timed | NoBurntFood},
      // level 33
      {Dishes, 41, 8, 16, 2, 0, "gp cb bb mlf lnb ppb fka dh cf nob hh nmi ggm dn kno hkm gkb"},
      {Dishes, 44, 75, 19, 3, 0, "oo amb jj jjb ii kn cgb iio eeg akn hm jj lfi lf fcp fdb ahn", Timed | NoLostCustomer},
      {Dishes, 44, 95, 18, 2, 0, "bb eop dbb hip egb ojn lmb ama aa cip hfb amn jm ij in fj mm ekb", Timed | NoDustbin},
      // level 34
      {Likes, 21, 8, 18, 3, 0, "c dd dgp fe lk ehj j adj e k jeb inn cb gb d fn g cc l m"},
      {Likes, 24, 8, 18, 3, 0, "jj dei dfg gb agb aen f kb cj hkl odc hlb cil b egm hjo a lop gg nlc dk ncj gl"},
      {Likes, 21, 80, 17, 3, 0, "fai m jkk cho f d glo j cmp hm ei f cc gjn dei el c j d j nop", Timed | NoBurntFood},
      // level 35
      {Coins, 550, 8, 19, 5, 0, "gaj lbb ggn kob ob ii jmp pp"},
      {Coins, 1250, 8, 21, 4, 0, "fn jj ajk cho dfk acl hhl mm ack hip hp dep id aij", NoLostCustomer},
      {Coins, 1550, 8, 19, 3, 0, "le nop dfp dgb ogb dm ff hnb aif ej hnf gh hjm dd cgh gn km aeo oo", NoBurntFood},
      // level 36
      {Coins, 2445, 8, 17, 2, 0, "ib ic ej ok ll imp nnb dmn dil jij ii em inb fn ei ehj emn bb dpb mn aho ch dko kn fg jk mm"},
      {Coins, 2400, 8, 15, 2, 0, "gop nbb hm cil hh aem hij jmo gg bb hik nb enp dm cg ldl jc dnp ccm ice eo ako ap eof ib kp gkl jo", NoLostCustomer},
      {Coins, 2435, 8, 15, 2, 0, "jj dg ad ga hj ei ehh hi kk aij kk jcc chb aah gob lg gm ck fjk ddn fmb gp fjm fl em gko hno lmp iko", NoDustbin},
      // level 37
      {Coins, 2455, 8, 17, 2, 0, "mck mcj oob ep pj bl fe kg ko mmj ahg ccj djp ben gg mb jl jo cg ked jkn fai jg mn gf ccp pob"},
      {Coins, 2410, 8, 15, 2, 0, "pc jn ip oo lhd bo dcg jcm amk jdg go gml ij ebc bb gpl hm jbk iad pp gdj oic dl og dl hg aaa kph", NoDustbin},
      {Coins, 2440, 8, 15, 2, 0, "hmp fa jj jcg ce ed mh ki mc cn mad hah gk bjg aae gj lj ccn koe hh da lg ep jo ap dn ea jh pi epk", NoBurntFood},
      // level 38
      {Coins, 1830, 8, 17, 2, 0, "inb lo ddd cm gjm eik knb aio ne jo chb chk nn ijl jlo jln eb gg ikj no"},
      {Coins, 2345, 8, 17, 2, 0, "mp lm ci io ee hko gm all ffj dnb in gmh cb dhj fgg fg jln en dk hi fl apa ff jm ee kmb acg", NoBurntFood},
      {Coins, 2420, 8, 15, 2, 0, "hkm ac gl gc mm df egb dgp de oe fj ci hko elm elb efo jd fnb bb dd de hin lio hn cgb cee eg", NoBurntFood},
      // level 39
      {Likes, 24, 8, 18, 3, 0, "b nga b ik cgo k ii bb cp chp e ddb m opb b lfb jj hpb ohn i b o i"},
      {Likes, 25, 84, 18, 3, 0, "lo ap kop pcb bb ce kbb inb mm hj bb a ccc ilm gg gk dm djp aci o hlo jdb cp e m", Timed},
      {Likes, 27, 90, 19, 3, 0, "g ng k ofb ekm ik d ebb b cgm eob jb b ahb bb ci adn fip oo ijb ab gmb nn ffm fb gj", Timed | NoDustbin},
      // level 40
      {Coins, 1145, 8, 19, 2, 0, "fkl dhp kb mhn im gi nm nn ee ceg dob"},
      {Coins, 1740, 8, 18, 2, 0, "hho pdh fjb kk dg fk cc ip mn klo pc afg fii oi no fff hcg cn"},
      {Coins, 1770, 8, 18, 3, 0, "ng iii ce jj em jgm ii ai km fp kda fkp cno gge djj pcd ib hlm", NoDustbin},
    },
  };
  // The object is static, so the reference stays valid after the return and all callers share the
  // same data. It is const because a change made by one of them would show up for the others.
  return data;
}
