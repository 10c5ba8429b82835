/*
 * Holds the balance of truck 27 as one constant: items with their upgrade lists, dishes made from
 * them, and goals and customers for 30 levels of three shifts. The parts depend on each other by
 * position. Dishes name their ingredients by item row, and the order strings of the shifts name
 * dishes by letter, from a for the first dish to p for the sixteenth. Reordering items or dishes
 * therefore changes what other lines mean without any compile error.
 */
#include "trucks/table.h"
#include "trucks/truck27/taco.h"

// clang-format off
const TruckData& truck27::table() {
  using enum item::Row;
  // The using enum above makes bare names mean item rows here, ahead of the enum Id, where Jelly
  // is 8 and not 11. Items must stand in the order of item::Row, and places holds 17 positions for
  // the 17 items. Within an item, lists that are not empty have equal length: Juicer has {0, 2499,
  // 8999} and {7, 5, 3}, Chicken Sauce {0, 2501} and {5, 7}. A dish carries the highest level
  // among its ingredients: Tacos With Sauce And Onion uses levels 1, 1, 5 and 15, so it says 15.
  static const TruckData data = {
    .truck = 27, .name = "Tacos", .pack = 2.6f, .cardPrize = {goods::MagicServe, 1},
    .unknownName = "",
    .items = {
      {"Tacos Plate", "RZ1T27_S_TacosPlate.png", 1, {0, 1799, 5999}, {}, {}, {}, {1, 2, 3}},
      {"Juicer", "RZ1T27_M_Juicer.png", 1, {0, 2499, 8999}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
      {"Meat Griller", "RZ1T27_M_MeatGriller.png", 1, {0, 2002, 9999}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
      {"Meat Raw", "RZ1T27_S_MeatRaw.png", 1, {0, 1801, 3001}, {8, 10, 12}},
      {"Chicken Plate", "RZ1T27_S_ChickenPlate.png", 3, {0, 1802, 6999}, {}, {}, {}, {1, 2, 3}},
      {"Chicken Fryer", "RZ1T27_M_ChickenFryer.png", 3, {0, 1999, 11001}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
      {"Chicken Raw", "RZ1T27_S_ChickenRaw.png", 3, {0, 2001, 2999}, {5, 7, 8}},
      {"Juice Glass", "RZ1T27_S_JuiceGlass.png", 1, {0, 1799, 5001}, {8, 10, 12}},
      {"Tacos Raw", "RZ1T27_S_TacosRaw.png", 1, {0, 1499, 3499}, {2, 4, 6}},
      {"Tacos Sauce", "RZ1T27_S_TacosSauce.png", 5, {0, 1501, 3501}, {4, 6, 8}},
      {"Chicken Sauce", "RZ1T27_S_ChickenSauce.png", 7, {0, 2501}, {5, 7}},
      {"Jelly", "RZ1T27_S_Jelly.png", 10, {0, 2999}, {5, 7}},
      {"Grapes", "RZ1T27_S_Grapes.png", 12, {0, 3001}, {5, 7}},
      {"Chilli", "RZ1T27_S_ChickenChilli.png", 14, {0, 3499}, {5, 7}},
      {"Onion", "RZ1T27_S_TacosOnion.png", 15, {0, 1999}, {5, 7}},
      {"Pineapple", "RZ1T27_S_Pineapple.png", 17, {0, 3499}, {5, 7}},
      {"Cabbage", "RZ1T27_S_TacosCabbage.png", 9, {0, 998, 2502}, {8, 10, 12}},
    },
    .dishes = {
      {"Tacos", "RZ1T27_R_Tacos.png", 1, {MeatRaw, TacosRaw}},
      {"Tacos With Sauce", "RZ1T27_R_TacosSauce.png", 5, {MeatRaw, TacosRaw, TacosSauce}},
      {"Tacos With Cabbage", "RZ1T27_R_TacosCabbage.png", 9, {MeatRaw, TacosRaw, Cabbage}},
      {"Tacos With Sauce And Onion", "RZ1T27_R_TacosSauceOnion.png", 15, {MeatRaw, TacosRaw, TacosSauce, Onion}},
      {"Jingle Juice", "RZ1T27_R_JingleJuice.png", 1, {JuiceGlass}},
      {"Chicken", "RZ1T27_R_Chicken.png", 3, {ChickenRaw}},
      {"Chicken With Sauce", "RZ1T27_R_ChickenSauce.png", 7, {ChickenRaw, ChickenSauce}},
      {"Chicken With Chilli", "RZ1T27_R_ChickenChilli.png", 14, {ChickenRaw, Chilli}},
      {"Chicken With Sauce And Chilli", "RZ1T27_R_ChickenSauceChilli.png", 14, {ChickenRaw, Chilli, ChickenSauce}},
      {"Jelly", "RZ1T27_R_Jelly.png", 10, {Jelly}},
      {"Grapes", "RZ1T27_R_Grapes.png", 12, {Grapes}},
      {"Jelly And Grapes", "RZ1T27_R_JellyGrapes.png", 12, {Jelly, Grapes}},
      {"Pineapple", "RZ1T27_R_Pineapple.png", 17, {Pineapple}},
      {"Pineapple And Grapes", "RZ1T27_R_PineappleGrapes.png", 17, {Pineapple, Grapes}},
      {"Pineapple And Jelly", "RZ1T27_R_JellyPineapple.png", 17, {Pineapple, Jelly}},
      {"Jelly Combo", "RZ1T27_R_JellyPineappleGrapes.png", 17, {Pineapple, Jelly, Grapes}},
    },
    .key = "001221102112021210120121021122",
    .hard = "000000003003030303030030303003",
    .extra = "001000000000000000100000000010",
    .stations = {10, 20, 30},
    .places = {
      {180, 445}, {330, 445}, {480, 445}, {630, 445}, {780, 445}, {384, 242}, {209, 242}, {930, 445}, {559, 242},
      {734, 242}, {909, 242}, {180, 36}, {330, 36}, {480, 36}, {630, 36}, {780, 36}, {930, 36},
    },
    .nudges = {{3, -10, 0}, {4, 15, 0}, {5, 20, 0}},
    .shifts = {
      // level 1
      {Coins, 101, 10, 25, 5, 2.5, "a e e a ae e a e a a"},
      {Coins, 129, 8, 26, 5, 3, "e ae ae e a ae aa e", NoLostCustomer},
      {Dishes, 11, 8, 26, 5.5, 2.5, "ae aee e a ae a aae e", NoLostCustomer},
      // level 2
      {Dishes, 14, 75, 25, 5.5, 2.5, "e ae a e ae a e ae ae e", Timed | NoLostCustomer},
      {Coins, 149, 10, 26, 5, 2.3, "a ae ee aa ae ee a ee ae a"},
      {Coins, 139, 10, 22, 2, 2, "ae ae a e a ae e ae ae a", NoLostCustomer},
      // level 3
      {Coins, 199, 12, 24, 5, 2, "f ae f ae f ae a fe a fae f a"},
      {Dishes, 17, 12, 24, 4, 2, "fa e fa e fe fa ee fae e aa ee a"},
      {Likes, 8, 12, 24, 5.5, 2.5, "f a e fe a e a f ae fae f f"},
      // level 4
      {Dishes, 19, 12, 25, 5, 2, "fae a fe a ae f aa e ffa fee f ffa"},
      {Coins, 279, 14, 24, 4.5, 2, "aae fe a ae fe a e fae f ae faa e ffe a"},
      {Likes, 9, 12, 26, 4.5, 3, "fa ae f e fa e fa e aaa ff f f"},
      // level 5
      {Coins, 274, 12, 25, 5, 2.5, "b e f ae fb be ff fae be fff fb e"},
      {Dishes, 24, 14, 23, 4.5, 3, "f fb ae be ffe fb a fe fbe f ee fb fa be"},
      {Dishes, 19, 70, 25, 5.5, 2.5, "fb eee ab fe ae b f fbe a fe ab ffe", Timed},
      // level 6
      {Coins, 379, 14, 19, 3, 1.5, "be fa fff ae fe be fab eee fae abb fe fb ae ff", NoBurntFood},
      {Dishes, 34, 15, 20, 3.5, 1.8, "fbe ae ff ab fff fae a eee fae fbe fab e fae fbe ab", NoLostCustomer},
      {Coins, 399, 12, 22, 4.5, 3, "ae fe b fae aa ae fe bbb ff be f fbe"},
      // level 7
      {Coins, 399, 16, 25, 5, 2.5, "g be g abe ge fa be ff bbb e g be ff aaa ee gb"},
      {Likes, 11, 15, 21, 3.9, 2, "a f b e g be ga e fg ab ge ab f eee gb", NoLostCustomer},
      {Coins, 299, 12, 22, 4.5, 2, "abe g abe f e fge bbb ae f b fe b", NoBurntFood},
      // level 8
      {Dishes, 30, 16, 28, 3.5, 1.8, "be ge fa fge e abe fgg be a e ag fb e gbe fb gbe", NoDustbin},
      {Coins, 449, 60, 22, 3.5, 1.8, "a fe g be fb ae fg e gb fbe", Timed},
      {Coins, 399, 15, 25, 4.5, 2, "ae fg ee gb ae g fa ee bb gg gb b fg e g"},
      // level 9
      {Coins, 399, 15, 25, 5, 2.5, "c fe c gb e ce fe ce ga e g fa ee c gc"},
      {Likes, 8, 60, 24, 5, 2, "fa ee gb fa eee fc e g cbe fg", Timed | NoDustbin},
      {Coins, 524, 15, 25, 3.5, 1.8, "gbe f a gc ae fb ee ggg abc eee fg cb fa e fa", NoBurntFood},
      // level 10
      {Dishes, 34, 15, 25, 5.5, 2.5, "j fa je gc gcj eee abc e fgj jjj cj je gbe jjj gcb"},
      {Likes, 14, 17, 19, 4, 1.8, "je fc gbj g jjj bc gje ab eee gj ee ac fg jje fb fge acb", NoLostCustomer},
      {Coins, 599, 75, 18, 3, 1.5, "acb fg eee jjj aaa fff jjj gc fa jje gcb fje", Timed | NoBurntFood},
      // level 11
      {Dishes, 29, 12, 22, 4.5, 2, "bje fgj acb jjj fge cj gb eee faj cc fg aje", NoDustbin},
      {Dishes, 39, 75, 22, 4.5, 2, "gje cje fg acb jjj eee fa gc je gbe acj be fgj cbj bj", Timed | NoDustbin},
      {Coins, 449, 16, 20, 3.5, 1.8, "fe cj gb aee fff acb jjj eee c g je gc jje bbb ggg gae", NoBurntFood},
      // level 12
      {Dishes, 27, 12, 25, 4.5, 2, "k l fae gb jkl eee acb fge jle fcl kjl ke"},
      {Coins, 849, 18, 26, 3.5, 1.8, "jle fc gb kee abc fgl jke fle cb aj fkl ce fge abl gb cj gk cl"},
      {Dishes, 39, 15, 20, 4, 1.8, "lll eee jjj kkk kjl acb fge kkl eee fgb bk gle jjj bk gl", NoBurntFood},
      // level 13
      {Coins, 699, 18, 19, 3, 1.5, "jle fgk cb fae lll cj gk lle g cb ee jkl bc fg ke c ke bjl", NoDustbin},
      {Dishes, 39, 18, 22, 4.5, 2, "bl gce kll fbe e f ab ge cbj le acb lll fge kj e gcl eee kl", NoLostCustomer},
      {Likes, 14, 15, 24, 5, 2, "bl ce gb le kle ge cj fl be lee fg ac ae gl fkl", NoBurntFood},
      // level 14
      {Dishes, 32, 15, 22, 1.5, 2, "hbl gj fle acb hee fg kjl be fl ge cl bk jkl age e", NoDustbin},
      {Coins, 799, 70, 18, 3, 1.5, "aie gl fj le acc fg kkl ikl eee bc f g le fae lll", Timed | NoDustbin},
      {Dishes, 51, 20, 20, 3.5, 1.8, "kl jle acb fge jkl gc fae jjj eee jkl acb fge cl fe be fgk bl ce bee gll", NoDustbin},
      // level 15
      {Coins, 849, 15, 20, 3.5, 1.8, "dk ij he acd jkl ghi jee id faj eee ail ghk aaa kjl ile"},
      {Dishes, 57, 20, 22, 4.5, 2, "cbd hgi kjl eee cij fie aje kjl id ag hbe fil ade gij lll dke cje bke ije hke", NoDustbin},
      {Dishes, 29, 12, 24, 4.5, 2, "fdj aie gbk be cjl hde ajl fi eee jjl hd ke"},
      // level 16
      {Dishes, 59, 26, 19, 3, 1.5, "id fa le bk hje le dj gl icl lee cbd jl hgi fae e fg ac gd gb fff hj kke ale bie ae ce", NoDustbin},
      {Coins, 899, 15, 24, 5, 2.5, "id fae hgl ke fae bc ij eee aaa hgi bbb jjj gae ije hc", NoLostCustomer},
      {Coins, 1199, 20, 19, 3, 1.5, "gcj ide fa le lle fae idl gcj eee cbd ghi fae kjl id ga fi gbj id le hce", NoBurntFood},
      // level 17
      {Coins, 699, 75, 20, 3.5, 1.8, "m id fao gce mp jkm nol fae abi dkl co ne fle dl gh i gp bn akp hp", Timed | NoDustbin},
      {Coins, 849, 60, 20, 3, 1.5, "id hc ape hil gcp gbe bml fke pee cl acb koe hie hj ppp ce djl pe jnn ide", Timed},
      {Dishes, 44, 100, 24, 4.5, 2, "aaa fff eee nop ipp cde hie mno gle kjp fjk hdj kop hic lee", Timed | NoDustbin},
      // level 18
      {Dishes, 37, 16, 24, 4, 1.8, "dno gp ce ip bml hgm cd pe jle jne id flo fgd g ckn he"},
      {Likes, 16, 18, 19, 3, 1.8, "gcp gcj fde ain fd go im ie ge ic im gd fe gp fl gl hee hl", NoLostCustomer},
      {Coins, 699, 15, 24, 3.5, 3, "idn kje hgi gce mmm bie jjj ce iii kkk bi koe gce fd ppp", NoBurntFood},
      // level 19
      {Likes, 13, 16, 20, 3, 1.8, "p de i bde fj ail mpe dee hbn fc cm he gk fon alp ioe", NoDustbin},
      {Coins, 599, 14, 24, 3.5, 1.8, "aik hne ipe fbn bc cdp fil he ino dje mop fgi abc jlp", NoLostCustomer},
      {Dishes, 54, 20, 26, 3.5, 1.8, "jop abc mnp fgh klp eee jlp bcd mop hgi knp eee gcp hdp gde ee ai fde dk gdo", NoLostCustomer},
      // level 20
      {Coins, 999, 18, 20, 3, 1.5, "fam ide jo gpe be hmj dp hm fi age ij cbl fe inp jln akm be cn", NoDustbin},
      {Coins, 998, 20, 23, 4.5, 1.8, "fae hp ide gbd ime ppp hgi jkm mnp ce eee dm bl ip fak moe ble gke pe cjo", NoBurntFood},
      {Coins, 749, 14, 23, 4.5, 1.8, "idp go im hoe pee fdn be cjk fkp oe ipe fab gp dee", NoLostCustomer},
      // level 21
      {Dishes, 34, 15, 19, 3, 1.5, "gdm ce imn hne fd be id ge fi de op jop de he gjl", NoDustbin},
      {Dishes, 47, 80, 24, 4, 1.5, "fdp ioe hdl iml gd ic de ipe bdk ik dn il cd ice dnp ie", Timed},
      {Likes, 19, 21, 19, 4, 1.8, "do ie cde gm bnp hij an iie ce hmp cop iml ae hc be ij cn gp dl gk bp"},
      // level 22
      {Dishes, 59, 25, 20, 3.5, 1.8, "in bkl pee id cnp cbd eee fgh fe de lll he fb hl ak go gd ppp de ip pe ice ge fb ico", NoDustbin},
      {Coins, 1199, 80, 24, 4.5, 2, "hip cdp aee bjn dpe fgh mon ie cd oe mo ile ghk ap e", Timed},
      {Likes, 19, 20, 21, 3.5, 2, "glp ckm hde ile dkp cpe dml mke fgk col ine ijn jne ope jnp fgl cid kko kpp mml", NoDustbin},
      // level 23
      {Dishes, 37, 15, 19, 3, 1.5, "ne dmo bc ai fai kpe dml fh gnl hcj cpe ie gi ip dko", NoLostCustomer},
      {Likes, 8, 10, 21, 3.5, 2, "gd mne ip ghd hoe bjn cml gl dne in", NoBurntFood},
      {Likes, 9, 10, 29, 5, 3, "bk f gl j f ck cj ge le l", NoBurntFood},
      // level 24
      {Likes, 26, 30, 21, 4.5, 2, "lno fgi eee mmm cbd jlp ddd eee ppp jjj id pe cmo hb cl ip pe id pe hn ddn ce gj hp mne ik ge me hje de"},
      {Coins, 799, 16, 21, 5, 2, "ce ipe cje ml fc id hie dl jmn fle hcp ge ilo koe npe fap", NoLostCustomer},
      {Likes, 13, 14, 21, 4.5, 2, "goe dn gce hp bpe jlp gje hdn fgi e klo hg ie onp", NoBurntFood},
      // level 25
      {Dishes, 47, 16, 19, 3, 1.5, "ido dkp cbl ail hjn fie mke ipe cpe hme dne fbe ajp gkp gme hmo", NoDustbin},
      {Likes, 22, 24, 20, 3.5, 2, "hpe fil hd cde gp dnp bko gm bp cjl h gb ape ib cd ge fap ij ol gmn hck np loe mke", NoDustbin},
      {Coins, 499, 15, 19, 3, 1.2, "hip dne ajn oee dm idp jl gpe hp fc ime be hcj gee kol", NoBurntFood},
      // level 26
      {Dishes, 44, 17, 19, 4, 2, "idp ae fj mjk hce de lno fae jop ain hme fce dkp clp hmj oe be"},
      {Coins, 1699, 25, 22, 4.5, 2, "bde gip kjm eee ffe kop aid fb gc cp ddd iii pe fid ppp hpe idp gcm lol de fe jlp me gm dk"},
      {Coins, 599, 10, 21, 5, 2.5, "dpe ikl bn hl ime go idp hce ole abp"},
      // level 27
      {Dishes, 24, 10, 19, 3, 1.5, "bme id fp ine cp gik hko ale dj ce", NoDustbin},
      {Coins, 999, 75, 21, 4, 2.5, "fde aip fde aio idn ice gdp ibe fap idp", Timed | NoDustbin},
      {Likes, 19, 20, 21, 4.5, 2, "cn ag n he ide ipp be ipe ibe cdo ddd fff eee cml jnp akj gmo ppp one jle", NoDustbin},
      // level 28
      {Dishes, 29, 10, 20, 4, 1.8, "fco idm kmp gle hdn hlp ckn ike fgo npe", NoDustbin},
      {Coins, 999, 60, 19, 3, 1.5, "jpe hck ide fdn gnl bje mjk gpe cop hlp hdp djn acl cil fim", Timed},
      {Coins, 1399, 20, 21, 4, 2, "gbm ipe fil jlp joe fmn aip hdn cmk pe acd hgk ae e fcd hic doe fjo gme jkl"},
      // level 29
      {Dishes, 27, 10, 21, 4, 2, "idm gcn kne ijn lee hbp gcl fme hd iko", NoDustbin},
      {Coins, 1599, 25, 18, 3, 1.5, "gdp ckn bie him lll ggg gbn fpp alp gee hdo hai mop dkp hgk fap ije ne ie amk cc bn fcp oo jn", NoBurntFood},
      {Coins, 600, 10, 18, 3, 1.5, "ggi bcd hop ine knp eee idp fdl mle fhm"},
      // level 30
      {Dishes, 39, 15, 20, 4, 1.8, "bje npp bid foe hid hjk ae fc cie gpe ioe io dlp mp gn"},
      {Coins, 1099, 16, 19, 3, 1.5, "lno hdo ci hge ac gi onp fce fde lne mjk knp bbb ggg pe djo", NoLostCustomer},
      {Likes, 14, 15, 20, 5, 1.5, "jol bne mmm ggh dee ppp f eee kjm bbb hh id jlo lol a", NoBurntFood},
    },
  };
  // Shifts carry no level number. Their place gives it, three to a level, so level 10 starts at
  // index 27 and a line added in the middle would move all later ones. In the first shift, which
  // is not Timed, the third number matches the ten groups in the order string; the first Timed
  // shift has 75 there beside ten groups. A letter must not come before its dish is open: b, Tacos
  // With Sauce, first appears at level 5, and p, Jelly Combo, at level 17. The strings key, hard
  // and extra have 30 characters, as many as there are levels.
  return data;
}
