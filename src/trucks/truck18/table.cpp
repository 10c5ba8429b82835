/*
 * Supplies the fixed data of truck 18: what can be upgraded and at what price, which ingredients
 * make up a dish, and what is ordered in the shifts. The parts refer to each other by position
 * rather than by name. A dish lists its ingredients as rows of the item list, and layout.cpp
 * passes the same row numbers when it builds stations and sources. The shifts form one flat list
 * in which three in a row make a level, so the level comments are only signposts, and adding or
 * removing a single shift would move all those after it.
 */
#include "trucks/table.h"
#include "trucks/truck18/salmon.h"

// clang-format off
const TruckData& truck18::table() {
  using enum item::Row;
  // The items must stand in the order of item::Row. The using line above also settles what the
  // dishes mean: inside this function Cheese is row 9, hiding the piece id Cheese, which is 6 and
  // would point at Marshmallow. There are sixteen places, as many as items. The letters in the
  // shifts run from a to r, eighteen in all, as many as the dishes. In the first shift the number
  // 6 equals its count of letter groups. In Timed shifts that number is much larger, 65 against 10
  // groups in level 4, so there it is no such count.
  static const TruckData data = {
    .truck = 18, .name = "Salmon Fish", .pack = 3.1f, .cardPrize = {goods::InstaServe, 1},
    .unknownName = "Item",
    .items = {
      {"Oven", "RZ1T18_UP_Oven.png", 1, {0, 2199, 6999}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
      {"Fry Pan", "RZ1T18_UP_Pan.png", 3, {0, 2499, 7499}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
      {"Mixture", "RZ1T18_UP_Mixture.png", 1, {0, 1999, 6499}, {}, {6, 4, 3}, {0, 0, 0}, {1, 2, 3}},
      {"Fish Plate", "RZ1T18_UP_FishPlate.png", 1, {0, 1799, 5000}, {}, {}, {}, {1, 2, 3}},
      {"Egg Plate", "RZ1T18_UP_EggPlate.png", 3, {0, 1998, 5499}, {}, {}, {}, {1, 2, 3}},
      {"Fish", "RZ1T18_UP_FishRaw.png", 1, {0, 1498, 3498}, {8, 10, 12}},
      {"Marshmallow", "RZ1T18_UP_Marshmellow.png", 1, {0, 2499}, {2, 4}},
      {"Glass", "RZ1T18_UP_Glass.png", 1, {0, 2399, 4399}, {7, 9, 11}},
      {"Eggs", "RZ1T18_UP_EggRaw.png", 3, {0, 1499, 3498}, {7, 9, 11}},
      {"Cheese", "RZ1T18_UP_Cheese.png", 1, {0, 999, 2999}, {3, 5, 7}},
      {"Beans", "RZ1T18_UP_Beans.png", 7, {0, 2199}, {3, 5}},
      {"Pineapple", "RZ1T18_UP_Pineapple.png", 5, {0, 1198}, {1, 3}},
      {"Green Chutney", "RZ1T18_UP_GChutney.png", 9, {0, 1799}, {2, 4}},
      {"Sausage", "RZ1T18_UP_Sausage.png", 11, {0, 1999}, {2, 4}},
      {"Biscuit", "RZ1T18_UP_Biscuit.png", 6, {0, 1999}, {2, 4}},
      {"Chocolate", "RZ1T18_UP_Chocolate.png", 13, {0, 1999}, {2, 4}},
    },
    .dishes = {
      {"Salmon Fish", "RZ1T18_R_Fish.png", 1, {Fish}},
      {"Salmon Fish With Pineapple", "RZ1T18_R_FishPine.png", 5, {Fish, Pineapple}},
      {"Salmon Fish With Cheese", "RZ1T18_R_FishCheese.png", 1, {Fish, Cheese}},
      {"Salmon Fish With Pineapple And Chutney", "RZ1T18_R_FishPineChutney.png", 9, {Fish, GreenChutney, Pineapple}},
      {"Salmon Fish With Pineapple And Cheese", "RZ1T18_R_FishPineCheese.png", 5, {Fish, Cheese, Pineapple}},
      {"Salmon Fish With Cheese And Chutney", "RZ1T18_R_FishCheeseChutney.png", 9, {Fish, Cheese, GreenChutney}},
      {"Salmon Fish Combo", "RZ1T18_R_FishCombo.png", 9, {Fish, GreenChutney, Pineapple}},
      {"Strawberry Lemonade", "RZ1T18_R_Lemonade.png", 1, {Glass}},
      {"Fried Egg", "RZ1T18_R_Egg.png", 3, {Eggs}},
      {"Fried Egg With Beans", "RZ1T18_R_EggBean.png", 7, {Eggs, Beans}},
      {"Fried Egg Combo", "RZ1T18_R_EggCombo.png", 11, {Eggs, Beans, Sausage}},
      {"Biscuit", "RZ1T18_R_Biscuit.png", 6, {Biscuit}},
      {"Chocolate", "RZ1T18_R_Choco.png", 13, {Chocolate}},
      {"Marshmallow", "RZ1T18_R_Marsh.png", 1, {Marshmallow}},
      {"Marshmello And Chocolate", "RZ1T18_R_MarshChoco.png", 13, {Marshmallow, Chocolate}},
      {"Marshmello And Biscuit", "RZ1T18_R_MarshBiscuit.png", 6, {Marshmallow, Biscuit}},
      {"Chocolate And Biscuit", "RZ1T18_R_ChocoBiscuit.png", 13, {Chocolate, Biscuit}},
      {"Marshmello And Chocolate And Biscuit", "RZ1T18_R_MarshChocoBis.png", 13, {Marshmallow, Chocolate, Biscuit}},
    },
    .key = "001110020012211112120001112111",
    .hard = "000000300030002003000000203001",
    .extra = "000100000000100000000100000000",
    .stations = {10, 20, 30},
    .places = {
      {226, 442}, {405, 442}, {568, 442}, {744, 442}, {922, 442}, {216, 239}, {411, 239}, {558, 239}, {750, 239},
      {933, 239}, {203, 34}, {368, 34}, {539, 34}, {695, 34}, {833, 34}, {969, 34},
    },
    .shifts = {
      // level 1
      {Coins, 49, 6, 24, 5, 3, "a n ch n ah nh"},
      {Coins, 69, 7, 24, 5, 3, "c h an a h n ch"},
      {Coins, 114, 8, 24, 5, 3, "a ch nn ah n h an cnh"},
      // level 2
      {Coins, 124, 9, 24, 5, 3, "ah cn hh cn ah n a ch nh"},
      {Coins, 149, 8, 24, 5, 3, "ah c h ac nh an h ac nh"},
      {Coins, 199, 9, 27, 5, 3, "ah c nh a c h cn ch ah"},
      // level 3
      {Dishes, 9, 8, 23, 4, 2.5, "i nn ch i n ih h in"},
      {Dishes, 11, 9, 24, 3.2, 3, "i an ah i ih h in n ih", NoDustbin},
      {Dishes, 13, 10, 25, 3.8, 3, "i ah c ih an i n i nn h", NoDustbin},
      // level 4
      {Coins, 249, 65, 25, 3.8, 2, "ac h ih nn ch ai nn ih a nh", Timed},
      {Coins, 199, 10, 26, 3.8, 3, "an n ai h ac nh cn ih i hh"},
      {Likes, 8, 10, 24, 3.8, 3, "nn ai ai nh ain ac hh ii nn hh", NoDustbin},
      // level 5
      {Dishes, 15, 10, 24, 3.7, 3, "b bh ii ab ai i cn bh ih an"},
      {Dishes, 16, 10, 24, 3.7, 3, "be cn ih ah in eh ac bh h an"},
      {Likes, 9, 11, 23, 3.7, 3, "bc in abh ai hh bi ch ih e nn ai"},
      // level 6
      {Coins, 290, 11, 23, 3.7, 3, "lp aih ep acb nl lnp anl ce lll aih bce"},
      {Likes, 10, 12, 24, 3.8, 3, "j ij nh jl ep il bj aih lh ej abc pp"},
      {Likes, 11, 12, 24, 3.9, 3, "ijh lnp ijh ace hh ij bce bj hh lnp cbp ih"},
      // level 7
      {Coins, 399, 70, 29, 3.7, 3, "e ij hh pp nl eeh hh aan ijp ai lnp eeh abc eh ppp ah lp", Timed | NoLostCustomer},
      {Dishes, 28, 60, 23, 3.6, 2.5, "aaa jjl eeh hh bjp lnp jj lp bb nnn ccc hhh", Timed | NoLostCustomer},
      {Dishes, 37, 70, 24, 3.6, 2, "ej pp ai hh bb an jh abp ap hh lll ce hh aih nlp", Timed | NoLostCustomer},
      // level 8
      {Coins, 494, 14, 24, 3.5, 2.5, "aih lnp hh aaa beh lp bjh cjh ijh nnn lp bce eh hh", NoDustbin},
      {Dishes, 32, 14, 22, 3.7, 3, "aaa ee ii nn cc hhh jj ppp ee cc bb hhh ii nnn", NoDustbin},
      {Likes, 12, 14, 22, 3.7, 2.2, "ppp bjh hh iih ln aih bjh hhh jp ceh abh hh nl hhh"},
      // level 9
      {Coins, 310, 13, 23, 3.6, 2, "g bd hh ijh cf cp fj edh clp jh nlp dfg ih"},
      {Coins, 509, 14, 22, 3.5, 3, "d gi hh ffd egp jjh jp hh fgh cjp lnp jp ep hh"},
      {Coins, 624, 15, 23, 3.6, 3, "egh feh lnp bef jjj abc gph nln ffh ijh hhh cdh aap bfh jjh", NoDustbin},
      // level 10
      {Dishes, 26, 13, 22, 3.6, 2.3, "ee hh ppp dd jj ff hh ee dd aa ppp hh gg"},
      {Dishes, 29, 14, 22, 3.5, 2.5, "aih cp ijh hh jj ai jj ah ii hh fh ij bjh jp"},
      {Coins, 649, 15, 23, 3.5, 2, "bjh aih nlp ggh jjp fjp cch bed ijh ijh hhh abp abh bjh jjh", NoBurntFood},
      // level 11
      {Coins, 624, 15, 22, 3.6, 2.5, "kk ijh nlp jkh cj ee gkp adp ekh cfh gk bj ijk aih jkh"},
      {Coins, 699, 70, 22, 3.5, 2.5, "fep jkh gk aih eph lnp egh ij jpk hhh ghh gpp cfg hhh kkk ai", Timed | NoLostCustomer},
      {Likes, 13, 60, 22, 3.5, 2, "fgh hh lnp ijh ijk ch jh hh ggh iih bh gp bfh fgh", Timed | NoLostCustomer},
      // level 12
      {Dishes, 34, 15, 22, 3.5, 2, "ce jkp kkh bd bdh lnp ij hhh bf fkh kkh di gp df abh"},
      {Dishes, 32, 15, 22, 3.5, 2, "bkh fkh aih bg cj gk gj fh pk fk ce fh fkh ep fph"},
      {Coins, 824, 20, 22, 3.5, 2, "lnp bj ijh dk hhh kh fk deg ff gk cp aih eeh ij dp kp hhh gkp cj gkh"},
      // level 13
      {Likes, 14, 16, 22, 3.5, 3, "mor gkq kh jq ef dg kr kk fk lmn ikr kh gkh ef gk ko"},
      {Coins, 749, 18, 22, 3.5, 2.5, "por fk egh gk co pr abe ai gk bjr kkk beh jo kq mlr gkr gkh fp"},
      {Likes, 15, 17, 22, 3.5, 2.5, "arh nlr dn fer po gk kp kh gk gh eg co dq bg fg jh kr"},
      // level 14
      {Coins, 799, 90, 24, 3.5, 3, "gg abe moq ee hhh gk hhh gkr ee hhh ee gr hhh ko kq cc hh iio fkr fh", Timed | NoDustbin},
      {Coins, 1000, 22, 22, 3.3, 2, "jkh jj cfh kh kp fp cjh gj kr fk gh kkh cj jp fkh fm cp ijk kr hhh gkh po", NoBurntFood},
      {Dishes, 37, 16, 23, 3.5, 2, "pr cfg ch hhh kkh jkh or ij kk pr ce ddh jk kkh ii gr"},
      // level 15
      {Dishes, 29, 60, 22, 3.2, 2, "gk aah hhh no gk jj dgh ch gr fp kq kkr hh", Timed | NoLostCustomer},
      {Coins, 1100, 20, 23, 3.4, 2, "cj fjh gkh ekr ai hhh bjo jq cjh nlm qph gk fp fjh bd fjh pq iii gr kh", NoDustbin},
      {Likes, 17, 19, 22, 3.5, 2, "poq kk cfg ai cjh ep ggr jk bjr dh gik dn jkr gp cjh kr ceh jj qpo"},
      // level 16
      {Likes, 16, 20, 22, 3.5, 2, "gk pr kh oq cfe abh eqo fk im ppq gk cfe ai efh kp dh por cj go fk rr", NoDustbin},
      {Coins, 1211, 25, 22, 3.3, 2, "ijk npr cfg ikr jk dkh qpo kk gh beg kr cjh dh bfr gr gkr dk cfe ijk hhh kkh gkr fer fkr hh"},
      {Likes, 16, 18, 22, 3.5, 2, "ai bjh cq gr gkp kkk ggg rrr fk fk gpr ef or fkh poq hh gr acb"},
      // level 17
      {Coins, 809, 18, 22, 3.2, 2, "ggg kk rrr aa iii hhh bb jjj pp eee jj hhh ff ppp ii ddd qqq hhh"},
      {Coins, 1200, 23, 22, 3.4, 2, "iii gr eeh eih kh efg kkh gr egh kkh jk mlr gk gkq op cch bh fgh ih jkh efp bgq kr"},
      {Dishes, 36, 70, 22, 3.2, 3, "ik gkp bfe bo cc fg kk fgh op jk fk dfh ir ap", Timed | NoDustbin},
      // level 18
      {Coins, 944, 80, 20, 3.2, 2, "deh eg jkq bi efg ijk mop jk hhh g gh bd ccc kkh pqo lmn bip ikh aac hhh", Timed},
      {Dishes, 53, 21, 23, 3.3, 2, "ggh br efg ar bdh jk ipq ij ijk kh cdg jk ach gk cfg nmn qpo mor hhh hh ggh"},
      {Coins, 1440, 25, 22, 3.5, 2, "lqo gkh ggh cjh gkp abg gkh fk hhh kq jk jk cjh dg kk qop bkh bbg hhh kk ceg cgh prr ph lmn", NoDustbin},
      // level 19
      {Dishes, 26, 12, 22, 3.2, 3, "jk ij ijk gq ceh cd fh cfh fgh ch cg bh", NoDustbin},
      {Dishes, 34, 65, 21, 3.6, 3, "fkp em cj fml op fgr hh ih opq bb ooo gk ik cg rr ff", Timed | NoDustbin},
      {Coins, 1009, 20, 22, 3.2, 2, "kq cph ckh fk lpo fkh lnm ijh jr dgo akh jkh ai gg kkh eeh ach in iih al"},
      // level 20
      {Coins, 1109, 20, 25, 3.4, 3, "fff kk hhh ggg qqq kkk ooo fff dd hhh hh ppp kk dd fff hhh kk rrr aaa ii"},
      {Dishes, 28, 12, 19, 2.8, 2.5, "cef fgh adh cr bj fk jk kkh ko ijk pph gk", NoBurntFood},
      {Coins, 909, 15, 22, 3.2, 2, "rr fkh cfg fkh khh npr ijk fkh fp ijk kkh gkh kh cj eee"},
      // level 21
      {Coins, 1110, 25, 22, 3.3, 2, "por ae dh fkq fe hh df kh feh lm nkh lr deh ff ckh kh qp fo egh ch ijh qp hh dfh jjh"},
      {Likes, 19, 60, 21, 3.1, 2, "bdh fk cjh ej gp gh fg fh go cf jk fg ceo f jq ce jk opq gkr aim", Timed | NoLostCustomer},
      {Dishes, 32, 65, 22, 3.1, 2, "ef ph gg ai bj eq gkh hh ffh dg kh fp nor jkh fg", Timed},
      // level 22
      {Dishes, 47, 20, 22, 3.1, 2.5, "gr feh cg fkh fk kr hhh kh kkh poq jk ijo ik beh fk pr jk kor ae ijk", NoBurntFood},
      {Coins, 959, 90, 22, 3.1, 2, "hhh fh bdg kkh hhh fg jkh gk ehh nph gr cjh hhh cjh dr hhh gkp gh ghh hh", Timed | NoLostCustomer},
      {Coins, 899, 25, 22, 3.1, 2.5, "fr egh kkh kkh bcq kp fkh feh pr gkh poq pk ffh kr dfh pq kkk fkh ggh gr", NoBurntFood},
      // level 23
      {Likes, 15, 16, 22, 3.1, 3, "jk ijk efh hhh hh fep eo kqh op go gkr gnq fk gpo nkh bj"},
      {Coins, 1199, 23, 22, 3.2, 2, "ggh kkh efh hh krh jkr aih fg po gg dp egr dkh hhh bdh gkh po gkh cbq hhh gkr aih mor"},
      {Coins, 724, 15, 22, 3.1, 2, "cch oo ddh jjh oo ffh bbh ii qq kkh ggh eeh kkh jj hh"},
      // level 24
      {Coins, 924, 17, 22, 3.1, 2.5, "fgh fkh qqq dfh ijh rr jph bph ggh pqo cch kr fkh bdh gkh gr kr", NoBurntFood},
      {Dishes, 57, 25, 22, 3.1, 2, "kq ijk ii bcp hhh gk bdq kkh cf ii fk jjh pr kk fkh hh gk kh hh eg or ae kkr rr hh", NoBurntFood},
      {Likes, 10, 11, 22, 3.1, 2, "aih cjh pr fff ijp hh gkh cjq kkk bjq dgh", NoBurntFood},
      // level 25
      {Dishes, 27, 12, 22, 3, 2, "edj kpo qh feh cf rr eo ep fkh pq kq iq", NoDustbin},
      {Coins, 1040, 90, 22, 3, 2, "ggr kko hh gk ijh df koh pp gmr qr efg kh fkh cr dph op jjj opr", Timed | NoDustbin},
      {Coins, 949, 20, 22, 2.6, 2, "po efh ddh hhh jkh jkh fd aih jo kp pq cfg poq ijk hh lo feh feh nq hhh", NoDustbin},
      // level 26
      {Dishes, 34, 14, 22, 2.7, 2, "ggg ph gko cjh fg bd eo jj egh oph fdh pkk aa ao", NoBurntFood},
      {Likes, 15, 16, 22, 3, 2, "cch kk df jkh fk dpq jpo dh rh ai hh eq fo bh rr kh", NoDustbin},
      {Coins, 659, 13, 22, 2.8, 2, "jk ef aao jkh jk fg jkr mln ber jk opq ce jkh"},
      // level 27
      {Likes, 20, 21, 22, 3.1, 2.5, "kpo grr or gk gkh dg khh pr jkh fg kh gh qr bgp krh gqr kk rr gkh dg hhh"},
      {Coins, 619, 11, 22, 3.1, 2, "dfh qp jkh kkh opq eeh fd ko gkh fdo fd", NoDustbin},
      {Likes, 12, 12, 22, 3, 2, "abc qop ij jk gh kr gg kko ceh dh kh dh", NoBurntFood},
      // level 28
      {Coins, 767, 13, 22, 3, 2, "kkh beq ggp aah iir opq gkh lpr efr feh kkk mqp ijk", NoBurntFood},
      {Dishes, 23, 45, 22, 2.6, 2, "mo ggh qo bdg ij ijo hh ai jj fgp", Timed},
      {Dishes, 24, 10, 20, 2.6, 2, "jjh abh bbf cfg eg ff ijk ijo gkh hh", NoBurntFood},
      // level 29
      {Likes, 18, 80, 21, 3.5, 2.5, "ee cch ii oor bbh kkh ih fd rr ijk bb egh iio oph dd np iir bh npo ijr", Timed | NoLostCustomer},
      {Coins, 789, 11, 22, 3, 2, "ccc rrr ddd jj ppp iii hhh ggg jj rrr eee"},
      {Likes, 10, 11, 19, 2.9, 2, "acf cjk cgr brh jjk jkh gkr ceg lpr moq cfh", NoDustbin},
      // level 30
      {Dishes, 17, 50, 22, 3, 2, "fe edg bo kp jkh gp grh qor gkh oqp fk", Timed | NoBurntFood},
      {Coins, 614, 11, 22, 2.9, 2, "acp ef jkh ii hhh pr kkh jjh afg hh pqr"},
      {Likes, 19, 22, 22, 3.4, 2, "pqo gkh fgh de de ajk fe jkh ijr fk cj bdh eph gr dpr gkh fq opq poq ano por jkk", NoBurntFood},
    },
  };
  // The table is a static local, so it is built once, on the first call, and lives until the
  // program ends. Callers may therefore keep the reference, and they all see the same object. It
  // is const, so progress such as bought upgrades has to be kept elsewhere. The language also
  // makes the first call wait its turn if two threads arrive together.
  return data;
}
