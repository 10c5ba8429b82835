/*
 * Holds the data of truck 36 as one constant: its items, its dishes and three shifts for each of
 * thirty levels. The parts refer to each other by position. Dishes name their ingredients by item
 * row, in the order of item::Row, and the order texts of the shifts name dishes by letter, a for
 * the first, i for the ninth and y for the twenty-fifth. Moving a row therefore changes what other
 * entries mean, even where their own text stays the same.
 */
#include "trucks/table.h"
#include "trucks/truck36/meat.h"

// clang-format off
const TruckData& truck36::table() {
  using enum item::Row;
  // The using enum makes Strawberry row 0 here instead of piece 28. The number after a picture is
  // the level it belongs to, and a dish has the highest among its ingredients: meat 1, onion 5 and
  // lemon 16 give 16. Order texts keep to this: j, Burger Tikki with 3, does not appear before
  // level 3. An item's filled lists are equally long, one entry for each step, so Cheese has three
  // in both. The five items ending in {1, 2, 3} are those that layout.cpp gives to its rows of
  // three.
  static const TruckData data = {
    .truck = 36, .name = "BBQ Meat", .pack = 2.4f, .cardPrize = {goods::InstaServe, 1},
    .unknownName = "",
    .items = {
      {"Strawberry", "RZ1T36_UP_Strawberry.png", 21, {0, 2300}, {2, 4}},
      {"Cheese", "RZ1T36_UP_Cheese.png", 7, {0, 1800, 4400}, {4, 5, 6}},
      {"Lettuce", "RZ1T36_UP_Lettuce.png", 20, {0, 2800}, {3, 4}},
      {"Lemon", "RZ1T36_UP_Lemon.png", 16, {0, 2300}, {2, 3}},
      {"Tomato", "RZ1T36_UP_Tomato.png", 15, {0, 1800, 4300}, {3, 4, 5}},
      {"Blueberry", "RZ1T36_UP_Blueberry.png", 18, {0, 2500}, {3, 4}},
      {"Meat Raw", "RZ1T36_UP_BBQRaw.png", 1, {0, 1800, 4500}, {7, 8, 9}},
      {"Cream", "RZ1T36_UP_Cream.png", 13, {0, 2100, 3800}, {4, 5, 6}},
      {"Onion", "RZ1T36_UP_Onion.png", 5, {0, 1800, 4200}, {3, 4, 5}},
      {"Sauce", "RZ1T36_UP_Sauce.png", 11, {0, 2400}, {2, 3}},
      {"Grill", "RZ1T36_UP_Grill.png", 1, {0, 2300, 6000}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
      {"Fridge", "RZ1T36_UP_Oven.png", 9, {0, 2200, 5300}, {}, {5, 4, 3}, {20, 19, 18}, {1, 2, 3}},
      {"Mixture", "RZ1T36_UP_Mixture.png", 1, {0, 1800, 5800}, {}, {6, 5, 4}, {0, 0, 0}, {1, 2, 3}},
      {"Frypan", "RZ1T36_UP_PanFry.png", 3, {0, 2100, 7000}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
      {"Meat Plate", "RZ1T36_UP_BBQPlate.png", 1, {0, 1800, 5000}, {}, {}, {}, {1, 2, 3}},
      {"Chocolate Syrup", "RZ1T36_UP_ChocoRaw.png", 9, {0, 2100, 4400}, {7, 8, 9}},
      {"Tikki Raw", "RZ1T36_UP_TikkiRaw.png", 3, {0, 2200, 4200}, {5, 6, 7}},
      {"Glass", "RZ1T36_UP_Glass.png", 1, {0, 2200, 5200}, {6, 8, 10}},
    },
    .dishes = {
      {"Grill Meat", "RZ1T36_R_BBQ.png", 1, {MeatRaw}},
      {"Grill Meat With Onion", "RZ1T36_R_BBQOnion.png", 5, {MeatRaw, Onion}},
      {"Grill Meat With Onion And Lemon", "RZ1T36_R_BBQOnionLemon.png", 16, {MeatRaw, Onion, Lemon}},
      {"Grill Meat With Onion And Sauce", "RZ1T36_R_BBQOnionSauce.png", 11, {MeatRaw, Onion, Sauce}},
      {"Grill Meat Combo", "RZ1T36_R_BBQCombo.png", 16, {MeatRaw, Onion, Sauce, Lemon}},
      {"Grill Meat With Lemon", "RZ1T36_R_BBQLemon.png", 16, {MeatRaw, Lemon}},
      {"Grill Meat With Sauce", "RZ1T36_R_BBQSauce.png", 11, {MeatRaw, Sauce}},
      {"Grill Meat With Sauce And Lemon", "RZ1T36_R_BBQSauceLemon.png", 16, {MeatRaw, Sauce, Lemon}},
      {"Strawberry Thick Shake", "RZ1T36_R_MilkShake.png", 1, {Glass}},
      {"Burger Tikki", "RZ1T36_R_Tikki.png", 3, {TikkiRaw}},
      {"Burger Tikki With Cheese", "RZ1T36_R_TikkiCheese.png", 7, {TikkiRaw, Cheese}},
      {"Burger Tikki With Cheese And Tomato", "RZ1T36_R_TikkiCheeseTomato.png", 15, {TikkiRaw, Cheese, Tomato}},
      {"Burger Tikki With Lettuce", "RZ1T36_R_TikkiLettuce.png", 20, {TikkiRaw, Lettuce}},
      {"Burger Tikki With Lettuce And Cheese", "RZ1T36_R_TikkiLettuceCheese.png", 20, {TikkiRaw, Lettuce, Cheese}},
      {"Burger Tikki Combo", "RZ1T36_R_TikkiCombo.png", 20, {TikkiRaw, Lettuce, Cheese, Tomato}},
      {"Burger Tikki With Lettuce And Tomato", "RZ1T36_R_TikkiLettuceTomato.png", 20, {TikkiRaw, Lettuce, Tomato}},
      {"Burger Tikki With Tomato", "RZ1T36_R_TikkiTomato.png", 15, {TikkiRaw, Tomato}},
      {"Choco Bowl", "RZ1T36_R_Choco.png", 9, {ChocolateSyrup}},
      {"Choco Bowl With Strawberry", "RZ1T36_R_ChocoSberry.png", 21, {ChocolateSyrup, Strawberry}},
      {"Choco Bowl With Strawberry And Blueberry", "RZ1T36_R_ChocoSberryBberry.png", 21, {ChocolateSyrup, Strawberry, Blueberry}},
      {"Choco Bowl With Blueberry", "RZ1T36_R_ChocoBberry.png", 18, {ChocolateSyrup, Blueberry}},
      {"Choco Bowl With Cream", "RZ1T36_R_ChocoCream.png", 13, {ChocolateSyrup, Cream}},
      {"Choco Bowl With Cream And Strawberry", "RZ1T36_R_ChocoCreamSberry.png", 21, {ChocolateSyrup, Cream, Strawberry}},
      {"Choco Bowl With Cream And Blueberry", "RZ1T36_R_ChocoCreamBberry.png", 18, {ChocolateSyrup, Cream, Blueberry}},
      {"Choco Bowl Combo", "RZ1T36_R_ChocoCombo.png", 21, {ChocolateSyrup, Cream, Strawberry, Blueberry}},
    },
    .key = "012211212021121210221221121212",
    .hard = "012211212021121210221221121212",
    .extra = "000000000000000000000000000000",
    .stations = {10, 20, 30},
    .places = {
      {190, 440}, {350, 440}, {510, 440}, {670, 440}, {830, 440}, {990, 440}, {190, 242}, {350, 242}, {510, 242},
      {670, 242}, {830, 242}, {990, 242}, {190, 39}, {350, 39}, {510, 39}, {670, 39}, {830, 39}, {990, 39},
    },
    .shifts = {
      // level 1
      {Coins, 75, 8, 25, 5, 2.5, "a i a i ai i ai a"},
      {Coins, 100, 10, 22, 5, 2, "i a i a ii aa i a i a"},
      {Dishes, 12, 8, 24, 5.5, 2.5, "a ai i ai aa i aa ii"},
      // level 2
      {Dishes, 14, 12, 25, 5, 2.5, "i aa i i ii i aa i a i i i"},
      {Dishes, 16, 11, 25, 5, 2.5, "a i ai ii i i ai ai aa i aa"},
      {Coins, 110, 12, 22, 5, 2, "aa i a i i a i aa a a a a", NoLostCustomer},
      // level 3
      {Coins, 225, 15, 22, 3.5, 2, "j ai aa ai ii aj ai ii ji ai ii ai ii ai aj"},
      {Dishes, 18, 10, 20, 3.5, 1.8, "ji i jj ii ji ji aj ja ai aj"},
      {Likes, 10, 11, 24, 4.3, 2.5, "ji j aa j ai i a ii ai ii ai"},
      // level 4
      {Dishes, 21, 15, 22, 4, 2, "j jj j iii a j iii j i j ji ji j a jj"},
      {Coins, 315, 14, 22, 4.5, 2, "aii aaj ai ii aj aaa jjj ai aii aii aai iii jaa aii"},
      {Likes, 12, 12, 24, 4.2, 2, "i ii i i i a a ai ii jji ii aji", NoLostCustomer},
      // level 5
      {Coins, 400, 16, 25, 4.5, 2.5, "b jj aj bji bjj bbi bi abi aab bii aa bb ji aji jj ji"},
      {Likes, 14, 15, 24, 4.5, 2.5, "i i a abi ai iii i a i bji abj jj a bb ai"},
      {Dishes, 24, 13, 24, 5, 2.5, "ajj a bb bi bji bi b a b jj jai bbi bb", NoBurntFood},
      // level 6
      {Dishes, 35, 18, 19, 3, 1.5, "ab aa abb ii ii i b aji a bii ab j j jai jbi ii bbb jb", NoBurntFood},
      {Coins, 645, 22, 20, 3.5, 1.8, "bi ai baa bj bb aa bj bjj aai baj bbb iii ii bi aii abi abi aii ai abi bji aab", NoLostCustomer | PaysAnyway},
      {Likes, 12, 65, 22, 4.5, 2, "ai i aa a jjj ji bji jji b i ii a", Timed},
      // level 7
      {Coins, 515, 15, 25, 5, 2.5, "kk kki bb jbb ki kak abi kki jj aa aki iii aii bki abj", NoBurntFood},
      {Likes, 14, 15, 21, 3.3, 2, "ii ajj ii akk abi i i bi kk b k abk b bj kk", NoLostCustomer},
      {Coins, 800, 25, 21, 3.5, 2, "ajk ki ki bii bb ja ak bji bjj kk ii kii bkk bji bjk ii ai jkk bbj ki jjj jj bbj bjk bi", NoBurntFood},
      // level 8
      {Coins, 550, 70, 20, 3.5, 1.8, "ji b jj ai j kk aaj j abi aab ii jii", Timed | NoBurntFood | PaysAnyway},
      {Likes, 19, 20, 23, 3.5, 1.8, "a aki jj i i j ii ii bb aa bji aai bjj i ajj bi bi bki bi ab", NoDustbin},
      {Likes, 15, 16, 24, 4.5, 2, "aji kk bb jk aa bkk bbj a jki k kk bj j i aaj ab", NoBurntFood},
      // level 9
      {Coins, 500, 18, 25, 5, 2.5, "r bj aii kri ri bi bb iii jkr j a k ri ar kii r b bb"},
      {Likes, 14, 70, 24, 3.2, 2, "bk kki akr r bki rr ri r jri aa ri jj", Timed | NoDustbin},
      {Coins, 550, 14, 21, 3.5, 1.8, "bji bkr bb bi bai abj aar arr bri ari aa aa jjk bar", NoBurntFood},
      // level 10
      {Dishes, 35, 21, 24, 5.5, 2.5, "bji ari ii jri i aa r bi jjj i abj r jk b jk i a b r ii k"},
      {Likes, 17, 18, 19, 3, 1.8, "bjr ab i aaa kk bbj jj b ii jki jj i ki kr ar kii bki kii", NoLostCustomer},
      {Coins, 825, 22, 20, 3.1, 1.5, "jj jii bri rrb jjr kbi kri bki bji bii bb jri ar abi br ri rii kk bb abi ri bbb", NoBurntFood},
      // level 11
      {Dishes, 30, 15, 22, 3.6, 2, "d di iii dii gi bkr jk d gk dg kkk ii i gjk aj"},
      {Coins, 600, 70, 22, 3.8, 2, "ajj ai ddi bjr d b abi bb rji aj dg dj ajj bri ji bb jj", Timed | NoDustbin | PaysAnyway},
      {Dishes, 32, 14, 21, 3.2, 1.8, "kj bgk bd dd agk bgi di aki dd gdr kkk gj dr gi", NoBurntFood},
      // level 12
      {Likes, 11, 11, 21, 3.3, 2, "kdi ii bk ri agr dj gg kk ag bii bbd"},
      {Likes, 14, 15, 20, 3.5, 1.8, "aa adi agj rbi ji ji abj bjk ii ii bk ii kr dri ai"},
      {Dishes, 37, 18, 20, 3.4, 1.8, "gg bdr a k bbi ai ri ii ii dii di ii k dk kk abk dii bri", NoBurntFood},
      // level 13
      {Coins, 1175, 26, 19, 3, 1.5, "vv vi bjr bii brr jri vba brd ii ddv dk brv dii dvb jrv bbr dji drr kkv ii vi rvi dii aki ddd rrr", NoDustbin},
      {Dishes, 41, 25, 20, 3.5, 2, "gvi i iii d k b bd j g dr b rki b bg i b vjj rii ii dv v vv vv v vgv", NoLostCustomer},
      {Coins, 900, 23, 21, 3.5, 2, "dj gk dv gg ad k gv bkv jvv dr vv agk bd bvi bbb av bkv dri vii ii jvi agv gk", NoBurntFood | PaysAnyway},
      // level 14
      {Dishes, 34, 16, 21, 3.3, 2, "dv rr b abk ddk dj abj bb agv gg bb bjv djv bv ak v", NoDustbin},
      {Dishes, 50, 90, 18, 3, 1.5, "bk dkk ii vbi bdi ggv bi bd ii gv", Timed | NoDustbin},
      {Likes, 14, 15, 20, 3.5, 1.8, "kii jk gvi gg kr gi bdi dd jri ddi ai gj dkv rv ii", NoBurntFood},
      // level 15
      {Coins, 800, 17, 20, 3.5, 1.8, "ll dqa vv vvv lbi kqi lqi lgi dv ddi ali vv aa al qi gkl lii"},
      {Dishes, 34, 65, 22, 3.3, 2, "qi rv iii vv gjk qi vr ri ddi qri klq li lqq jj brv i rd bgl", Timed | NoDustbin},
      {Likes, 12, 60, 20, 3.5, 2, "ri gq br vv bkl dqv dq dgg dgg kk gg kqi", Timed},
      // level 16
      {Coins, 975, 25, 19, 3, 1.5, "c dh qq a aa dei k ak hq cc rec hi k ki jv chq elv dhr c cj ade ffi ei cl jri", NoDustbin | PaysAnyway},
      {Likes, 15, 16, 23, 3.2, 2.5, "ehj cfk eq jj jr crv lrv vv f ghk fi bg djl cgi ce bc", NoDustbin},
      {Dishes, 32, 70, 19, 3, 1.5, "bbk vgd fj jj ii be fhv ev de gl qv kec cdf", Timed | NoBurntFood},
      // level 17
      {Coins, 800, 70, 20, 3.5, 1.8, "jr ekr jj fve ei bg bfg klj bb i evl qri afl li kl ff", Timed | NoDustbin},
      {Coins, 900, 90, 19, 3, 1.5, "hi efl bjr eq grr eji bjv dq hv gi hlr gl qri cdv jqr qq qi chj jj cv dd ll bk gj", Timed | NoDustbin},
      {Dishes, 30, 65, 22, 4.5, 2, "ef dqr rkq ii di fqv hh li fd rlc", Timed | NoDustbin},
      // level 18
      {Likes, 16, 17, 18, 3, 1.8, "uu vqi kvi dd jjj cr hqx xvc jq ce dv kv dxi ii li drr cv", NoDustbin},
      {Coins, 950, 18, 20, 3.5, 1.8, "ckx dg hlu qfi gui ahi ebk rv efx acx eu huu eux bb adv xx efx ux", NoLostCustomer},
      {Likes, 14, 15, 20, 3.5, 1.8, "eg er ui ux djv hh gh cak jji ujb jxu qqx fq ad uu"},
      // level 19
      {Coins, 1050, 25, 20, 3.5, 1.8, "eel ex di dr eli xr adi ui el eii uu a hlx uu i lr gux qi e jj ai hh rii dru dgq", NoBurntFood | PaysAnyway},
      {Dishes, 45, 90, 19, 3, 1.8, "ii kli krv re ii egj ee xi rui bg xi ri lv bfx gel", Timed | NoDustbin},
      {Dishes, 36, 18, 18, 2.9, 2, "v gll br g gg ui fi ki bqx l cll b bku rce qqi cu gg cl", NoBurntFood},
      // level 20
      {Coins, 630, 12, 19, 3, 1.5, "nn ee kpx jp fpi ccl aox xk dhj ee kpp dd", NoDustbin | PaysAnyway},
      {Coins, 900, 85, 20, 3.5, 1.8, "oo hnu kk ho enn cd dkx ux ii ceu", Timed | NoDustbin | PaysAnyway},
      {Likes, 22, 23, 19, 3.1, 1.8, "m hi kk lx ui ej djm fn for abg ki acf ffm hh eou amx fu dul xii gr ee ru una", NoBurntFood},
      // level 21
      {Coins, 700, 15, 19, 3, 1.5, "ww vi bhq bi yji qvi wxy bv pa agp gg wx gqy kk aa", NoDustbin},
      {Coins, 1001, 20, 20, 3.5, 1.8, "bii lw oo gg c ggd co ow ckl fqw ly q wdi dx ygi yy vgk bgx ll fw", NoBurntFood},
      {Coins, 550, 13, 20, 3.5, 1.8, "cnw pp vyy hj y dhy dqi c jo vv i d ii", NoLostCustomer},
      // level 22
      {Dishes, 35, 15, 19, 2.8, 1.5, "ldj fy ex fop fq ceh jvi pp ff hlp dn pw nq ddg yyi", NoDustbin},
      {Likes, 16, 16, 18, 3, 1.8, "s bb hk acl eex ri jd dii fp bop rwy ndk xx dpt bk jr", NoLostCustomer},
      {Likes, 8, 75, 20, 3.2, 2, "may qq hi dn fp cjl ef wxi coj fw", Timed | NoDustbin},
      // level 23
      {Dishes, 65, 25, 20, 3.2, 1.8, "bgp eew ff hmi foi mmt mmo dow epy lt att gg dng ept los xy cii dwy cki mt awx dy hsi acs anp", NoDustbin},
      {Coins, 950, 80, 22, 3.3, 2, "pp wx api ani wkk cch ho ors ae oi ww dy", Timed},
      {Likes, 20, 20, 23, 3.4, 2, "ow qf gp pq fi lq wc eww erx tui bv ee etw fry wa dd pr nqt aah bgy", NoDustbin},
      // level 24
      {Dishes, 43, 16, 18, 3, 1.5, "oh sti lxi abw aaa ab bni dgr oty dii cfp ahx hhh lrc eov oti", NoDustbin},
      {Likes, 23, 24, 24, 3.5, 2, "gj eqx bcl pw lmw bw pi hhj jy bb xi eu ci nty kos kw kk vdc oax gpu cdb lp mi fo", NoDustbin},
      {Coins, 600, 15, 19, 3, 1.5, "ww npy nm vn eei i b kvv b cpi n o pp y ry", NoBurntFood},
      // level 25
      {Likes, 27, 30, 20, 3.2, 2, "vi v ms gki cgj xd jr ti ghs xi nw dd bcm py fox fi rsx ft tpk xi bkt dob pyi aa bb cck fkt bi"},
      {Coins, 725, 16, 22, 3.2, 2, "nx xyy p yyi mpi aa a hh agm w go ki kk wxy mxo jv", NoLostCustomer},
      {Likes, 14, 14, 18, 3, 1.8, "ct dgm bn dd how no klq ep bs jq ii lsi ske fsv", NoBurntFood},
      // level 26
      {Dishes, 27, 10, 19, 2.8, 1.5, "djv kwi fuy lxy fhy ghy gg bvi vki djl", NoDustbin},
      {Coins, 650, 60, 20, 3.2, 2.5, "abp cy ii au bag cnr ny bi qx aqo", Timed | NoDustbin},
      {Likes, 20, 20, 25, 3.4, 2.5, "ti tui pp by gg ei yi ki or euy erx gw cdr mv ffi tt hny ddb nv mwi", NoDustbin},
      // level 27
      {Dishes, 45, 17, 20, 3, 2, "lli gyi boo iii nw ns npi gri tbw hhk ii dgq eri wii pqa adm bcw", NoDustbin},
      {Coins, 1200, 25, 20, 3.1, 2, "kv vj qvi gt tuv tt tx fy fpx pii ppx bx xq flv aw jst fi ss gv jqy bxi yii yy quy vv", NoBurntFood},
      {Coins, 515, 10, 25, 3.3, 2.5, "sy www nf ki fss omp ot sti ypg bm"},
      // level 28
      {Dishes, 40, 15, 18, 3, 1.8, "gj exi cxi ohi lwi goy lot www ff eow cho del ejl koi scy", NoDustbin},
      {Coins, 650, 16, 18, 3, 1.5, "bk uu aaf rr stt gab bf bf bg jru bjs ff kuu ku bg gji", NoLostCustomer},
      {Likes, 15, 15, 22, 3.2, 2.5, "hh ewi fl ka bo ff cli ae dkm akr dt frt jk yi mii", NoBurntFood},
      // level 29
      {Dishes, 30, 10, 19, 2.8, 1.8, "dgh lpw mtx dmq cft cew lrq bou bey iii", NoDustbin},
      {Coins, 700, 60, 19, 3, 1.5, "rsk cdi nn bt rf bi iii jks ai aj", Timed},
      {Coins, 875, 20, 20, 3.2, 2, "yy gf k yj ni j au aat c ltk s glr bb uwi hk slh dy bgl os wdn"},
      // level 30
      {Dishes, 28, 10, 19, 3, 2.5, "kly jni pjn ely dbi uuu omi hlo yct tjc", NoDustbin},
      {Likes, 12, 12, 19, 3, 1.5, "jv hnw gk bci hlm cwi jj yy dy ii xfv fr", NoBurntFood},
      {Coins, 500, 10, 18, 3, 1.5, "fni nyy yy ki chj nyi cci kbn ci ii", NoBurntFood},
    },
  };
  // The static is built on the first call and later calls return the same object, so the reference
  // stays good until the program ends. When changing the shifts, keep three to a level and in
  // order, since the level stands only in the comments. Each group of letters is one order of up
  // to three dishes: aii is one Grill Meat and two shakes. In level 1 the number after the goal is
  // the count of groups, 8 in the first shift, so text and number change together there. Timed
  // shifts have a number far above their count of groups.
  return data;
}
