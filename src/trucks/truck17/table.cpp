/*
 * Holds the fixed data of truck 17 in one constant object: its items, its dishes as lists of
 * items, the places and the shifts. Sixteen items stand in the order of item::Row, because dishes
 * and layout.cpp refer to them by that number, and sixteen places go with them. Shifts come three
 * to a level, for thirty levels. The string that ends a shift is split by spaces: the first row
 * has the number 7 and seven groups, while a Timed row in level 8 has 80 beside fourteen groups,
 * so the match doesn't hold for timed shifts.
 */
#include "trucks/table.h"
#include "trucks/truck17/ham.h"

// clang-format off
const TruckData& truck17::table() {
  using enum item::Row;
  // Built once, on the first call. The enum opened above hides the ids of ham.h inside this
  // function, so Rice here is row 12 and not id 6. The number of a dish is the largest among its
  // items: Glazed Ham With Rice And Sauce has HamRaw 1, Rice 6 and Chutney 8, so it carries 8. In
  // an item, each filled list is as long as the first one, three entries for Grill and two for
  // Fig, so a step added to one belongs in the others. The named fields must keep the order in
  // which TruckData declares them.
  static const TruckData data = {
    .truck = 17, .name = "Glazed Ham", .pack = 3, .cardPrize = {goods::ExtraTime, 1},
    .unknownName = "",
    .items = {
      {"Grill", "RZ1T17_M_GHGrill.png", 1, {0, 2199, 6999}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
      {"Oven", "RZ1T17_M_CEclairOven.png", 3, {0, 2499, 5998}, {}, {6, 4, 3}, {20, 19, 18}, {1, 2, 3}},
      {"Glazed Ham Plate", "RZ1T17_M_GHPlate.png", 1, {0, 1799, 4498}, {}, {}, {}, {1, 2, 3}},
      {"Watermelon Mixture", "RZ1T17_M_DrinkMachine.png", 1, {0, 1999, 6998}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
      {"Soup Pot", "RZ1T17_M_SoupPot.png", 13, {0, 1998, 6999}, {}, {6, 4, 3}, {0, 0, 0}, {1, 2, 3}},
      {"Christmas Eclair Plate", "RZ1T17_M_CEPlate.png", 3, {0, 2198, 4998}, {}, {}, {}, {1, 2, 3}},
      {"Watermelon Juice", "RZ1T17_M_DrinkGlass.png", 1, {0, 2399, 2998}, {6, 8, 10}},
      {"Ham Raw", "RZ1T17_S_GHRaw.png", 1, {0, 1499, 3998}, {8, 10, 12}},
      {"Eclair Storage", "RZ1T17_S_CEStorage.png", 3, {0, 1999, 3499}, {8, 10, 12}},
      {"Macron", "RZ1T17_S_CEMacron.png", 10, {0, 3499}, {2, 4}},
      {"Soup Bowl", "RZ1T17_M_SoupBowl.png", 13, {0, 2798}, {2, 4}},
      {"Chutney", "RZ1T17_S_GHSauce.png", 8, {0, 1499, 3199}, {1, 3, 5}},
      {"Rice", "RZ1T17_S_GHRice.png", 6, {0, 1298, 2999}, {2, 4, 6}},
      {"Candy", "RZ1T17_S_CECandy.png", 5, {0, 2498}, {2, 4}},
      {"Fig", "RZ1T17_S_GHFig.png", 1, {0, 1998}, {2, 4}},
      {"Avocado", "RZ1T17_S_GHAvocado.png", 15, {0, 1699, 3399}, {1, 3, 5}},
    },
    .dishes = {
      {"Watermelon Tanga", "RZ1T17_R_DrinkGlass.png", 1, {WatermelonJuice}},
      {"Soup", "RZ1T17_R_Soup.png", 13, {SoupBowl}},
      {"Glazed Ham", "RZ1T17_R_GH.png", 1, {HamRaw}},
      {"Glazed Ham With Sauce", "RZ1T17_R_GHSauce.png", 8, {HamRaw, Chutney}},
      {"Glazed Ham With Sauce And Fig", "RZ1T17_R_GHSauceFig.png", 8, {HamRaw, Chutney, Fig}},
      {"Glazed Ham With Sauce And Avocado", "RZ1T17_R_GHSauceAvocado.png", 15, {HamRaw, Chutney, Avocado}},
      {"Glazed Ham With Rice", "RZ1T17_R_GHRice.png", 6, {HamRaw, Rice}},
      {"Glazed Ham With Rice And Sauce", "RZ1T17_R_GHRiceSauce.png", 8, {HamRaw, Rice, Chutney}},
      {"Glazed Ham Fig Combo", "RZ1T17_R_GHRiceSauceFig.png", 8, {HamRaw, Rice, Chutney, Fig}},
      {"Glazed Ham Avocado Combo", "RZ1T17_R_GHRiceSauceAvocado.png", 15, {HamRaw, Rice, Chutney, Avocado}},
      {"Glazed Ham With Rice And Fig", "RZ1T17_R_GHRiceFig.png", 6, {HamRaw, Rice, Fig}},
      {"Glazed Ham With Rice And Avocado", "RZ1T17_R_GHRiceAvocado.png", 15, {HamRaw, Rice, Avocado}},
      {"Glazed Ham With Fig", "RZ1T17_R_GHFig.png", 1, {HamRaw, Fig}},
      {"Glazed Ham With Avocado", "RZ1T17_R_GHAvocado.png", 15, {HamRaw, Avocado}},
      {"Christmas Eclair", "RZ1T17_R_CE.png", 3, {EclairStorage}},
      {"Christmas Eclair With Macron", "RZ1T17_R_CEMacron.png", 10, {EclairStorage, Macaron}},
      {"Christmas Eclair With Candy", "RZ1T17_R_CECandy.png", 5, {EclairStorage, Candy}},
      {"Christmas Eclair With Macron And Candy", "RZ1T17_R_CECandyMacron.png", 10, {EclairStorage, Macaron, Candy}},
    },
    .key = "001021012111020111002101021211",
    .hard = "000000000300300020020200002003",
    .extra = "000000000101000000000000010000",
    .stations = {10, 20, 30},
    .places = {
      {209, 445}, {384, 445}, {569, 445}, {734, 445}, {909, 445}, {209, 242}, {354, 242}, {499, 242}, {644, 242},
      {789, 242}, {934, 242}, {209, 36}, {384, 36}, {559, 36}, {734, 36}, {909, 36},
    },
    .nudges = {{7, 0, -20}},
    .shifts = {
      // level 1
      {Dishes, 6, 7, 23, 5, 3, "c a c m a ca m"},
      {Dishes, 9, 8, 23, 5, 2, "c m a cc a ca m a"},
      {Dishes, 10, 8, 23, 5, 2, "c a ma c ca m a cc"},
      // level 2
      {Dishes, 10, 8, 23, 5, 2, "ca m a ma c c a ma"},
      {Coins, 109, 9, 23, 4.75, 2, "ma a cm a ca m aa cc a"},
      {Likes, 7, 9, 23, 4.9, 2, "a mm a cc c a c m aa"},
      // level 3
      {Coins, 99, 9, 23, 4.5, 3, "o ca o ma a co oa m o"},
      {Coins, 124, 10, 23, 4.5, 2, "oa m ca o ma c oo ma c oa"},
      {Dishes, 14, 10, 23, 4.6, 2, "co m oa a oa cm a oo a m"},
      // level 4
      {Dishes, 14, 10, 23, 4.5, 2, "co a ma oo a ma o ca a co"},
      {Likes, 9, 11, 23, 4.4, 2, "oa cc a oo a m o oa m ma a"},
      {Coins, 199, 11, 23, 4.2, 2, "cca o oa mm oa c mo a oa o cm", PaysAnyway},
      // level 5
      {Coins, 198, 11, 23, 4.25, 3, "q cm qa ca o q mm qa c qa mq"},
      {Coins, 219, 12, 23, 4.25, 2, "qa mm aa c ma qq c ma oq aa co a", PaysAnyway},
      {Dishes, 18, 11, 23, 4.2, 2, "co mq aa a mq cc ooa g co q gq"},
      // level 6
      {Dishes, 21, 12, 23, 4.1, 2.5, "g oa ca gg qq aa cga oq k ca oo k"},
      {Coins, 249, 12, 23, 3.8, 2, "gg qq aa co gq ka qa k co oq ka q", NoDustbin},
      {Likes, 10, 12, 23, 3.9, 2, "k co qa cga q oo ca k aa gq mk a", NoDustbin},
      // level 7
      {Coins, 299, 13, 23, 3.5, 2, "cm oa qa mk oqa k qa qa cm kq oa mk a"},
      {Likes, 11, 13, 23, 3.8, 2, "cg oq ka qa k qq aa cca oo a gk o qa"},
      {Coins, 329, 14, 23, 3.6, 2, "q kq coa cg aa oa cgk aa qa cg qa oq gg ka", PaysAnyway},
      // level 8
      {Dishes, 25, 13, 23, 3.6, 2.5, "d oqa dd aa de qa dd qa cqa h oa dh oqa"},
      {Coins, 424, 80, 23, 3.6, 2, "cc oqa gg qa dh ha qq cde qa oa aa hh hqa aa", Timed},
      {Coins, 449, 14, 23, 3.5, 2, "cca qq dd aa hh oqa o ia ki a qqa cg ga oo"},
      // level 9
      {Dishes, 32, 15, 23, 3.4, 2, "qa dhi oa hq cia qa coo gh iq aa aa ch qa ooa iq"},
      {Coins, 349, 16, 23, 3.6, 2, "cc qqa gh ka ooo aa gha qq aa iq cc hqa oo qa aa kq", NoDustbin},
      {Likes, 14, 16, 23, 3.6, 2, "dea qq dh iq ooa dq iqa aa cc qq da cea q ii oqa da"},
      // level 10
      {Dishes, 32, 16, 23, 3.5, 2.5, "pp dda hp aa ppa r de ia rr coa aa ra dia dp rr ea"},
      {Coins, 598, 90, 23, 3.5, 2, "pp kk ipa aa gha r hi coa pp aa er dd aa di opr hh aa gka", Timed | NoDustbin},
      {Likes, 14, 60, 23, 3.5, 2, "op cmk qr gq aa pr cc ra aa gh da op ipa ca", Timed | NoDustbin},
      // level 11
      {Dishes, 34, 16, 23, 3.6, 2, "kp rr gka co hi gh ra aa ira hh pp cmi pa aa rr hh"},
      {Dishes, 39, 90, 23, 3.5, 2, "ppp cca dp hr ira aa ra ira pp aa cc ira oo hp rra gk ir", Timed | NoDustbin},
      {Coins, 799, 16, 23, 3.5, 2, "pp cdh rr dd ira aa dp hr ppa ghi ra kia pr aa pra ia"},
      // level 12
      {Coins, 594, 80, 23, 3.6, 2, "kpa gp co hha pr ir coa rr gg ipa cc aa mk qr kqa ia", Timed | NoDustbin},
      {Likes, 15, 70, 23, 3.6, 2, "dp hpa ra ddd ra hh ira cm oo mpa ia rr qa ggg aa a", Timed | NoLostCustomer},
      {Likes, 16, 17, 23, 3.5, 2, "mqa me aa qra aa dq dha aa rr aa ii coa mm ppa aa ir aa", NoLostCustomer},
      // level 13
      {Coins, 799, 18, 23, 3.5, 3, "b ddd aa ba ppp aa hhh rr ba iii ppa aa eee hba rr iii rb rra", NoDustbin},
      {Dishes, 43, 18, 23, 3.6, 2, "ggg qq bb kqa aa hha cb oqa ki qqa hhh qq ba kr kir qb aa cgk", NoBurntFood},
      {Dishes, 36, 60, 23, 3.4, 2, "cc oob aa ba rr mmm pr ki ppb ba aa cmk or aa", Timed | NoBurntFood},
      // level 14
      {Coins, 724, 17, 23, 3.4, 2, "mma op ir iia ra aa mei rb ba mea ir pra aa ba ir rr iii"},
      {Coins, 934, 20, 23, 3.4, 2, "cde opr ba aa hha ppa ii ea ir pra pb dpa pp hi hrb ba cc ppa aa iii", NoDustbin},
      {Likes, 12, 13, 23, 3.3, 2, "co dpa pr rra dhi ir cca hh dra dda ei ppa aa", NoBurntFood},
      // level 15
      {Dishes, 41, 20, 23, 3.5, 2, "n np pba nn pp ff ppa jj opr cc ba fja aa jja rb rr np nfa aa jj"},
      {Dishes, 37, 70, 23, 3.4, 2, "nb pa nfj r ba nm ppa ff rb ppa aa nnb ra co mm", Timed | NoDustbin},
      {Coins, 774, 17, 23, 3.4, 2, "cnl rr pba ll aa nn jr pba oa aa kk pp lla ra rb lja ib", NoBurntFood},
      // level 16
      {Dishes, 47, 22, 23, 3.3, 2, "bb mna qq ee jja oqr bb jj iia rr aaa ir klb pp lll pp kkk ba bb lr jj pa"},
      {Likes, 24, 26, 23, 3.6, 2, "ob cef qq mna bb aa ij kqa bb aa aa fj rba ji ooo ba coa lr jba rr kkb pp pp kla ra", NoLostCustomer},
      {Coins, 749, 15, 23, 3.3, 2, "ppp gg kpb aaa hh jr rba co hp ppa ji bba gk hpa ra", NoDustbin},
      // level 17
      {Likes, 19, 20, 23, 3.6, 2, "ll rba cn ppp aa co nm opa aa bb cnl rr ll ppp aa mmm ba nnn pp bb", NoBurntFood},
      {Coins, 1100, 24, 23, 3.4, 2, "ff jra qq efa rr rb hba jj qra fa bb jjj qq rba ia ji qqq ba nnn eba ba aa rrr dd", NoDustbin | PaysAnyway},
      {Coins, 1009, 22, 23, 3.3, 2, "mn qqq bb aaa hh qrb ba aa iii ba rrb ji coa pp frb ef jrb aa rb cmn rrr ef", NoBurntFood},
      // level 18
      {Coins, 724, 17, 23, 3.3, 2, "nma ba qqb ba kla op gnh ba bb oob hr gia ba bb ppp lk rba", NoLostCustomer | PaysAnyway},
      {Coins, 1109, 27, 23, 3.3, 2, "dha pr dfa ba ji bb ppa op mmm pb aaa bb eee ba aaa bbb dd cpa qq hha bb jj ea ib pq oa co", NoBurntFood | PaysAnyway},
      {Likes, 10, 12, 21, 3.1, 2, "gq gha df fli opq pqr hja cjb qqa la mr lia", NoDustbin},
      // level 19
      {Coins, 650, 90, 23, 3.3, 2, "dh eea qq bba ni cga qr rba hp baa fe jpb ba hja ba ij oqa ba", Timed | NoDustbin | PaysAnyway},
      {Dishes, 63, 25, 21, 3.1, 2, "gkj opq bba khj aa bb pqr oqr lba rbb op qpr ngj bb opq pqr jjj ce rrr fe mnk cd ji opp bb", NoLostCustomer},
      {Likes, 15, 17, 23, 3.2, 2, "de fop opq qpq orr dh qrb cij hji nj mei opa oqp qp oaa gl dnl", NoDustbin},
      // level 20
      {Likes, 17, 75, 23, 3.4, 2, "cgh qra bb bb aaa kl rb hha oa bb oqr jj mma bb rrr ba dd bb", Timed | NoLostCustomer},
      {Coins, 1200, 26, 23, 3.2, 2, "gkl pp bba rrr hh ii ba jjj rr aaa pp dda fe rrr hb ooo ff eeb bb opr ba chj ba ii ccb rr", NoBurntFood},
      {Dishes, 43, 18, 23, 3.2, 2, "dd qqa bb fe hha aa qbb ee ira cq jra dd rba bb hhb cef aa op"},
      // level 21
      {Coins, 874, 19, 23, 3.4, 2, "hpa dp ddp aa prb dh prb bb hja aa rb cla pp ppb bb gkl rr bbb aa", NoBurntFood},
      {Dishes, 39, 70, 23, 3.3, 2, "mn qra ef qqq bb bb dpb ff rrr ba bb fji cmn pp dp hra hp bbb", Timed | NoLostCustomer},
      {Coins, 919, 19, 23, 4, 3, "ob hij oo coa rr qr cnm rb bbb aa ef ji rrr ba bbb oa jjq op oba"},
      // level 22
      {Coins, 1074, 24, 23, 3.3, 2, "dda ppp ba bb fff ha bbb rrr oa fpb ir jba bb bbb jj ipa rr rba aa hhb bb jja ra rrb", NoDustbin},
      {Dishes, 33, 14, 23, 3.1, 2, "gh gk rrr ba iba kla qa qb hba ll hi oqr cb ba", NoBurntFood},
      {Dishes, 27, 12, 23, 3, 2, "co opr ea ffr pb bb da ija pb dp hb jia"},
      // level 23
      {Coins, 649, 14, 23, 3.2, 2, "kk lqa qr ji rrr bbb ba cc ppp ddd eb fba dd rb", PaysAnyway},
      {Coins, 998, 22, 23, 3.3, 2, "oob jj jrr bb bb aaa pp fea hr orb bb dda aa bbb jq qrb bb hhh aa kqb bb jia", NoBurntFood | PaysAnyway},
      {Likes, 16, 70, 23, 3.3, 2, "cca qb rba hh iqa bb ca gga rr bb aaa ba aa bb gkl ir coa", Timed | NoLostCustomer},
      // level 24
      {Coins, 789, 17, 23, 4, 3, "qqq rb ooa hh kka bb kl rrr iq jrb bb ooo fff pp pba jbb rb"},
      {Dishes, 27, 12, 23, 2.9, 2, "opr ba ccc ba bb ghj pp rr bbb ff ee qa", NoDustbin},
      {Likes, 9, 10, 23, 3.2, 2, "gh qr iii rrr dd ee qra co bbb ff"},
      // level 25
      {Coins, 749, 15, 23, 3.1, 2, "qq hia rr hja qr bba bb gkl qa qqb hra ch rrr kk jra"},
      {Likes, 14, 65, 23, 3.3, 2.5, "ffp jr coa aa ccb gga bb ba rrr kk kl qqa ji aa bb", Timed | NoLostCustomer},
      {Dishes, 39, 70, 23, 3.1, 2, "co gka pp rrb bb fff aa ooo hp ipb bb gj cia pr pp aa", Timed | NoDustbin},
      // level 26
      {Likes, 14, 16, 23, 3.3, 2, "bb ooo lll aa ppp lk bbb fe jia aa rr qr cgh bb iia rb"},
      {Coins, 484, 12, 23, 3.3, 2, "oa bbb qr qr jjj ll bb aaa aa bbb bb aaa", NoLostCustomer},
      {Coins, 700, 13, 23, 3.1, 2, "ba lll bb aaa rrr pp iii bb aaa jjj rrr oo hp", PaysAnyway},
      // level 27
      {Dishes, 49, 21, 23, 3.1, 2, "d hj qrb aaa aa bb jj aaa bb aaa ll gba aa aaa pp aa bbb qr ccc aaa ir", NoLostCustomer},
      {Likes, 12, 12, 23, 3.2, 2, "aaa bb ffa jj ppp bb bb ccc ra aaa or df", NoBurntFood},
      {Dishes, 29, 13, 23, 2.8, 2, "bb cba hh qqb bb ba aaa hi jba aa rr bb aa"},
      // level 28
      {Coins, 569, 11, 23, 3.1, 2, "dq fo qba ge fqa bb nja dq ccb rb eo", NoDustbin | PaysAnyway},
      {Likes, 24, 25, 19, 3, 2, "aa ppb lkj nhl jra ra ki prb qp jr hoq bba aa bba pp kkk rb pa hrr bb co qrb bb aaa gkb", NoDustbin},
      {Dishes, 37, 60, 20, 3, 2, "cc gqa qr co oob ba ii jj opr aa hp hhb aa mm opq ccc", Timed | NoDustbin},
      // level 29
      {Coins, 599, 12, 23, 3.1, 2, "cc hq cra jb mn bb cb qqq gg pba dp cba", NoDustbin},
      {Likes, 23, 24, 21, 2.9, 2, "ba bbb mo ddd bb fj rra ir fe aa cca hh jpa ib bba pr prb gg bb jra cfl opq qpr nlo"},
      {Dishes, 22, 10, 23, 3.1, 3, "q ccc kq kf baa ji opq ba ob lfa", NoDustbin},
      // level 30
      {Coins, 574, 12, 23, 3, 2, "mb chj ppp ba bba cda oo pp ff eea bb aa", PaysAnyway},
      {Likes, 21, 22, 20, 2.9, 2, "ef ji cda ceo cop chj ba aa aa jia oop cji qaa oqq nqq pra dd hh noa bb aaa", NoBurntFood},
      {Dishes, 27, 55, 23, 5, 3, "cb ooo bb dli qr hli qpq bbb co qr cc", Timed | NoDustbin},
    },
  };
  // Callers share this one object and can't change it. As it is static, the reference, and
  // pointers into its items or shifts, stay good until the program ends.
  return data;
}
