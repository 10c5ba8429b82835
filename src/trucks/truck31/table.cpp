/*
 * Holds the fixed data of truck 31 in one object: its items, its dishes, the places of the items
 * and the shifts of thirty levels, three to a level. Dishes name their ingredients by item row,
 * and the rows are plain positions in the items list, so the two lists hang together through the
 * enum in the header. Nothing is computed here; a change to the balance of the game is a change to
 * these numbers. The fields are named, and C++ wants them in the order in which the struct
 * declares them.
 */
#include "trucks/table.h"
#include "trucks/truck31/schezler.h"

// clang-format off
const TruckData& truck31::table() {
  using enum item::Row;
  // Inside this function Egg or Salmon means the item row, not the station id of the same name,
  // because the using line above hides the outer names. Item lists that are not empty agree in
  // length within a row: two values for Dip, three for Meat. There are 17 items and 17 places. The
  // first fifteen dishes cover each mix of four foods once, 4 + 6 + 4 + 1; soup and salmon add
  // four each, which makes 23. The shift strings stay within the 23 letters a to w. In the first
  // shift the 10 matches ten groups of letters.
  static const TruckData data = {
    .truck = 31, .name = "Schezler", .pack = 3.3f, .cardPrize = {goods::MagicServe, 1},
    .unknownName = "",
    .items = {
      {"Dip", "RZ1T31_I_MeatSauce.png", 13, {0, 3502}, {3, 5}},
      {"French Fries", "RZ1T31_I_MeatFries.png", 19, {0, 3501}, {5, 7}},
      {"Egg", "RZ1T31_I_SoupEgg.png", 18, {0, 2498}, {3, 5}},
      {"Bread", "RZ1T31_I_SoupBread.png", 17, {0, 3499}, {5, 7}},
      {"Meat", "RZ1T31_I_MeatRaw.png", 11, {0, 1802, 3999}, {5, 7, 10}},
      {"Avocado", "RZ1T31_I_AvocadoRaw.png", 6, {0, 1798, 4002}, {5, 7, 10}},
      {"Fish", "RZ1T31_I_FisRaw.png", 15, {0, 1798, 3998}, {5, 7, 10}},
      {"CheeseRoll", "RZ1T31_I_CheeseRaw.png", 1, {0, 1802, 4001}, {5, 7, 10}},
      {"Salmon", "RZ1T31_I_FishRaw.png", 3, {0, 2498}, {2, 4}},
      {"Meat Grill", "RZ1T31_I_MeatGrill.png", 11, {0, 2502, 5998}, {}, {7, 5, 3}, {20, 19, 18}, {1, 1, 1}},
      {"Avocado Fryer", "RZ1T31_I_AvocadoPan.png", 6, {0, 2501, 6002}, {}, {7, 5, 3}, {20, 19, 18}, {1, 1, 1}},
      {"Soup Pot", "RZ1T31_I_SoupPot.png", 1, {0, 1802, 6002}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
      {"Fish Grill", "RZ1T31_I_SCHFishGrill.png", 15, {0, 2498, 6001}, {}, {7, 5, 3}, {20, 19, 18}, {1, 1, 1}},
      {"CheeseRoll Fryer", "RZ1T31_I_CheesePan.png", 1, {0, 2499, 5998}, {}, {7, 5, 3}, {20, 19, 18}, {1, 1, 1}},
      {"Salmon Grill", "RZ1T31_I_FishGrill.png", 3, {0, 1999, 6999}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
      {"Salmon Plate", "RZ1T31_I_FishPlate.png", 3, {0, 1802, 4001}, {}, {}, {}, {1, 2, 3}},
      {"Soup Bowl", "RZ1T31_I_SoupBowl.png", 1, {0, 1799, 3998}, {5, 7, 10}},
    },
    .dishes = {
      {"Avocado Soup", "RZ1T31_R_SCHAvocado.png", 6, {Avocado}},
      {"CheeseRoll", "RZ1T31_R_SCHCheese.png", 1, {CheeseRoll}},
      {"Grilled Meat", "RZ1T31_R_SCHMeat.png", 11, {Meat}},
      {"Grilled Fish", "RZ1T31_R_SCHFish.png", 15, {Fish}},
      {"Avocado And CheeseRoll", "RZ1T31_R_SCHAvocadoCheese.png", 6, {Avocado, CheeseRoll}},
      {"Fish And CheeseRoll", "RZ1T31_R_SCHFishCheese.png", 15, {Fish, CheeseRoll}},
      {"Fish And Meat", "RZ1T31_R_SCHFishMeat.png", 15, {Fish, Meat}},
      {"Fish And Avocado", "RZ1T31_R_SCHFishAvocado.png", 15, {Fish, Avocado}},
      {"Meat And CheeseRoll", "RZ1T31_R_SCHMeatCheese.png", 11, {Meat, CheeseRoll}},
      {"Avocado And Meat", "RZ1T31_R_SCHAvocadoMeat.png", 11, {Avocado, Meat}},
      {"Fish with Avocado And CheeseRoll", "RZ1T31_R_SCHFishAvocadoCheese.png", 15, {Fish, Avocado, CheeseRoll}},
      {"Meat with Fish And Avocado", "RZ1T31_R_SCHMeatFishAvocado.png", 15, {Meat, Fish, Avocado}},
      {"Meat with Avocado And CheeseRoll", "RZ1T31_R_SCHMeatAvocadoCheese.png", 11, {Meat, Avocado, CheeseRoll}},
      {"Fish with Meat And CheeseRoll", "RZ1T31_R_SCHFishMeatCheese.png", 15, {Fish, Meat, CheeseRoll}},
      {"Schezler Dish", "RZ1T31_R_SCHMeatFishAvocadoCheese.png", 15, {Meat, Fish, Avocado, CheeseRoll}},
      {"Grape Soup", "RZ1T31_R_Soup.png", 1, {SoupBowl}},
      {"Grape Soup With Egg", "RZ1T31_R_SoupEgg.png", 18, {SoupBowl, Egg}},
      {"Grape Soup With Bread", "RZ1T31_R_SoupBread.png", 17, {SoupBowl, Bread}},
      {"Grape Soup with Egg and Bread", "RZ1T31_R_SoupEggBread.png", 18, {SoupBowl, Egg, Bread}},
      {"Salmon", "RZ1T31_R_Fish.png", 3, {Salmon}},
      {"Salmon With Dip", "RZ1T31_R_FishSauce.png", 13, {Salmon, Dip}},
      {"Salmon With Fries", "RZ1T31_R_FishFries.png", 19, {Salmon, FrenchFries}},
      {"Salmon With Dip and Fries", "RZ1T31_R_FishSauceFries.png", 19, {Salmon, Dip, FrenchFries}},
    },
    .key = "012211202112121210121221121122",
    .hard = "000300023030300300300300020303",
    .extra = "000000100000001000000001000000",
    .stations = {10, 20, 30},
    .places = {
      {180, 445}, {330, 445}, {480, 445}, {630, 445}, {780, 445}, {930, 445}, {180, 242}, {360, 242}, {540, 242},
      {720, 242}, {900, 242}, {180, 36}, {330, 36}, {480, 36}, {630, 36}, {780, 36}, {930, 36},
    },
    .shifts = {
      // level 1
      {Coins, 55, 10, 25, 5, 2.5, "b p b p bp p b p b bp"},
      {Coins, 129, 8, 22, 5, 2, "b p bp b p bp p b", NoLostCustomer},
      {Dishes, 11, 8, 24, 5.5, 2.5, "b p bp b pp bb bp bp"},
      // level 2
      {Coins, 124, 80, 25, 5.5, 2.5, "b bp bp b bp bp p bp", Timed | NoLostCustomer},
      {Coins, 149, 10, 25, 5, 2.5, "p bp bp p bb bp p b pp b"},
      {Dishes, 11, 8, 22, 5, 2, "bp b bp p bb p bp bp", NoLostCustomer},
      // level 3
      {Coins, 149, 12, 22, 4.5, 2, "t bp tp bb tp bp bt pp t bp bt pp"},
      {Dishes, 19, 12, 20, 3.5, 1.8, "bb tp btp bp bp bt bp tp bp t bb tp"},
      {Likes, 8, 12, 24, 5, 2.5, "tp bb t bp bt bpp bt bp tp bb pp bt"},
      // level 4
      {Coins, 199, 12, 25, 5, 2.5, "tt bp btp bt btp bt tpp bt bpp bt tp bt"},
      {Dishes, 26, 14, 24, 5.5, 2.5, "btp tp bb t pp bt bp btp bp t bp bt btp tp"},
      {Dishes, 21, 80, 22, 5, 2.5, "bt bp tp bb tt bp bt tp bp bt tp bp", Timed | NoBurntFood},
      // level 5
      {Dishes, 21, 12, 22, 5, 2, "pp bt bpp bt pp bt bb tp bt bt pp bt"},
      {Coins, 224, 14, 22, 4.5, 2, "btp bbp tp bt btp bp tt bp btp tp bp bt tp bp"},
      {Likes, 9, 12, 24, 4.5, 2, "bb pp tt bp tp bt bp bt tp bp bt btp", NoLostCustomer},
      // level 6
      {Coins, 299, 14, 20, 4, 1.5, "a eet abt aa ap app eee pt ep bbb ta eet ae aee", NoBurntFood},
      {Dishes, 34, 15, 22, 4, 1.8, "aa tt pep ptt bap aa ap ap aab ab abe bb bae apb ae", NoLostCustomer},
      {Coins, 349, 12, 22, 4.5, 2, "eee be abe bpt ppt bbp aee abe ee apt epp aaa"},
      // level 7
      {Dishes, 34, 16, 20, 3.5, 1.8, "bb aap ap pp pt bt pb ep bbe bp bt bbb et pp pb bep", NoDustbin},
      {Coins, 249, 70, 20, 3.5, 1.8, "abp abt abp tt pt eep ep pt pp tbt pp", Timed},
      {Likes, 13, 15, 22, 4.5, 2, "pp bp ee ppt abp aa ae ep tp pe bp ppp ae pt et"},
      // level 8
      {Coins, 379, 16, 22, 5, 2.5, "ap ap bet ee ett epp bbp tbp bb ap bbt bbb abp eap tt abt"},
      {Likes, 11, 15, 21, 3.5, 2, "eep tp pp ab pp ppp aa tep at at aap ap be atb ta", NoLostCustomer},
      {Coins, 299, 12, 22, 4.5, 2, "abe ae ee bbt bet bet aa bbb aep btt btt bep", NoBurntFood},
      // level 9
      {Dishes, 36, 15, 24, 5, 2.5, "att bpp abt aa eep pp bea ep t pp aet ae bbb aee at", NoBurntFood},
      {Likes, 14, 17, 23, 4, 1.8, "aet ptt ttt ee ee att tpp et tb bet ab ab ett tbt be ee ept", NoLostCustomer},
      {Coins, 371, 80, 18, 3, 1.5, "eee ptt ptt tt app tpt epp ebt bep bb btt tep", Timed | NoBurntFood},
      // level 10
      {Coins, 299, 15, 22, 4, 2.5, "aa ep eta aae bp ttt bab t et ee bep tt b pt ebp"},
      {Likes, 8, 70, 24, 5, 2, "bp bp bt bet et bpt eee ae te aa", Timed | NoDustbin},
      {Coins, 349, 15, 20, 3.5, 1.8, "aa aa bpp ee eep bpp at ab ab be at bt bee bbb ae", NoBurntFood},
      // level 11
      {Dishes, 24, 12, 22, 4.5, 2, "c ip ee cc ieb ee ab cm acm cjt imj jm", NoDustbin},
      {Dishes, 29, 75, 22, 4.5, 2, "aem bmm eta jjj tmt iim aip iii ijm epa", Timed | NoDustbin},
      {Coins, 424, 16, 20, 4.5, 1.8, "ejt cc am mp act cj ae imj mp bb aj mc at ii ip jjj", NoBurntFood},
      // level 12
      {Likes, 10, 12, 22, 4, 2, "ae ti bj cem bt jj ej abc acj ii bb cjp"},
      {Coins, 499, 18, 20, 4, 1.8, "tt bb bam emi aaa ap ati em bbe eij bim mt bbm jp ebc iii cmt jm", NoDustbin},
      {Dishes, 39, 15, 22, 3.5, 1.8, "cce acj aj pt ii cjj cc ttt epj eii aee abb mt bmt pji", NoBurntFood},
      // level 13
      {Coins, 599, 18, 20, 4, 1.5, "u mtt ipu eee uu mta cem eim bej bj ej mm ce abc aep eej jjp aeu", NoDustbin},
      {Dishes, 39, 18, 22, 4.5, 2, "mu im ap ei eee ciu cj uu bb bm beu cu uu ii up cjj cu abc", NoLostCustomer},
      {Likes, 14, 15, 22, 4, 2, "mu cep cjm uu ip bu tu cmu jau uu uu aiu jm abb jj", NoBurntFood},
      // level 14
      {Dishes, 23, 15, 22, 4, 2, "et jt et ee ap eij tt pp um ct mpp tt cci eju apt"},
      {Coins, 324, 70, 21, 4.5, 1.5, "jju iii aem bjm imp aau eee aee ajm imm bmt", Timed | NoDustbin},
      {Likes, 17, 20, 23, 4.1, 1.8, "eij cue mt pp mib aiu ip ecb abt je uiu im mej jpt bp ett uu mjb ee bic", NoBurntFood},
      // level 15
      {Coins, 549, 15, 22, 3.5, 1.8, "dd mpu lmt kpt aeh aft mp fhi bhj eeg ekp jk deu fch bb"},
      {Dishes, 57, 20, 22, 4.5, 2, "nn hko clm eeg pjg bhl bhn bhc abt bbo eee kki kpn glk aaa thu oif ceo mle ot", NoDustbin},
      {Dishes, 26, 12, 22, 4, 2, "fop ftm nt ee en nu pu ff uu pom en pe"},
      // level 16
      {Dishes, 61, 26, 23, 4.5, 1.5, "ip lt jp hou iu ekp cp dju du ip ltp tup up hjp ntp klp tp etp dfp gnt mt cu fp gt opp huu", NoDustbin},
      {Likes, 12, 15, 22, 4.5, 2.5, "ip ek tt in eh gg in nu nl luo fj hl jp eo tt", NoDustbin},
      {Coins, 699, 20, 23, 4.5, 1.5, "fg lp uf em bk cim ii dju jio gj oo fp cil fp hh bio aj ci def aet", NoBurntFood},
      // level 17
      {Coins, 299, 75, 20, 3.5, 1.8, "ar dg nlj iat oh jpt bb cf iu pu cm gk", Timed | NoDustbin},
      {Coins, 224, 60, 22, 4, 1.5, "ap bnr ac hh gt lk bk eo fi dij ue rr", Timed},
      {Dishes, 34, 80, 22, 4, 2, "oo frr iu akm enr hjl ai bdr lm cc adg pt", Timed | NoDustbin},
      // level 18
      {Likes, 14, 16, 23, 4, 1.8, "q ha un kk es ag ii an l dq ll ip tf ks trf go", NoDustbin},
      {Coins, 549, 14, 23, 3.5, 1.8, "slb rr ii te eq af ho ks du np cs qu mo cm"},
      {Dishes, 45, 20, 22, 3.5, 1.8, "ge o hkt lr ep eqq ki imu sr mn ko eu ss tt emq hlq iu fkp ffe jkq"},
      // level 19
      {Dishes, 35, 16, 23, 3.5, 1.8, "av wwb io mn def hq in bj bci oo stw jm aq ps gw qru"},
      {Likes, 15, 18, 23, 4.5, 1.8, "su pp nw jl rw e dk el jv tw tsr ss gg blq cm cu kv fw", NoLostCustomer},
      {Coins, 599, 15, 22, 4.5, 2, "gil ou en gs do efw ee vhl bik cc vw mn av qr jpt", NoBurntFood},
      // level 20
      {Coins, 549, 14, 19, 4, 1.5, "cps hem qrw bdk isu cgt cev joo ipr als nqq jtv imu fff"},
      {Coins, 549, 20, 20, 3.5, 1.8, "lrv kou hh eqt ekn fkv npv rfh egq hij nww env fqq mgs ejt lss elp qqw flq iiw", NoBurntFood},
      {Coins, 549, 14, 22, 3.5, 1.8, "fjj aac ekn dmp lhs gjq tjg ops wvf jko quu alt fko bcd", NoLostCustomer},
      // level 21
      {Dishes, 34, 15, 22, 3.5, 1.5, "dn fr btw kqu cg hdh lvj cj jov hqs aa vb ug ir mp", NoDustbin},
      {Dishes, 39, 80, 22, 3.5, 1.8, "cou qs dj eo apv nrr bch ij fgp ww gat ab fgu pqt vv gem", Timed},
      {Likes, 19, 21, 21, 4, 1.8, "rt sv dd jl nn qr fj fu gm ps hv iv jj gt il eg kw fv no ls lou"},
      // level 22
      {Dishes, 69, 25, 22, 3.5, 1.8, "hjm uuu lhv eqh nns hqv fhk ctl mpp cmq cmo apw bpv prs cvw gru knq ccn djp qqr ktt btb ffh kkg bip"},
      {Coins, 684, 80, 20, 4, 1, "lnt vv cik bqr gnv po cop ehj bgu auw dru fit cfh fpr ks", Timed},
      {Likes, 18, 20, 23, 3.5, 2, "se qt vq tg pr hm ff krw jkv gop jn lo mt ok ims ijw efo uu jm lp", NoDustbin},
      // level 23
      {Dishes, 26, 15, 23, 4, 1.5, "gqu ogf clu hiv cet etw ijs kks afn lmt cfw ekl bjm blq ftl"},
      {Likes, 14, 16, 22, 4, 1.8, "hw ff gl ak hov srt nsu pq cqw ks kt tt vla dhr jm md", NoLostCustomer},
      {Coins, 349, 10, 23, 3.5, 2, "hmr luw lsk egn oop wgm mpt fjr iqk kqv"},
      // level 24
      {Dishes, 50, 20, 24, 4.5, 2, "abc bcd efg hij kll iii ppp tuw lml iho jnp glr fjq vww fur kop wws gus twr nur", NoBurntFood},
      {Coins, 824, 16, 22, 5, 2, "cjv cjr aos qpe bmw iii sbh cln sqi oqv ckl for ggw eiu cnt dks", NoDustbin},
      {Likes, 11, 14, 23, 4, 1.8, "nf hh abq dsu tt gq ss bci brw don kw ek pg vjt"},
      // level 25
      {Dishes, 35, 16, 22, 4, 1.5, "fou jrv acm ved juw iqs imo klm bhu fgw bow crt bdk nnn pst ggi"},
      {Likes, 22, 24, 21, 3.5, 2, "kq app eu hi cp at hh klf aj gqq ds st jj dww tu os cv jm iln oow bjk amr bco kv", NoDustbin},
      {Coins, 749, 15, 23, 4, 1.5, "we fgm fht mpt kuv jss akv jlv chv ikr bb ldr cw vvv lnq"},
      // level 26
      {Dishes, 49, 17, 23, 4, 2, "bmq tda ger cqs hfb knn fdn gju kmt gwc krw bso bop cnv agu ail dmu"},
      {Likes, 23, 25, 23, 3.5, 2, "jw mr ct js kqs us go tpr ns cnv hs iw br fs ow b hv s dt vp cw ws ek us", NoDustbin},
      {Coins, 549, 10, 22, 4, 2, "nn rs hij elu etv pp oqs glm ovw fm"},
      // level 27
      {Dishes, 24, 10, 22, 4, 1.5, "fqw rrv eoq fpu fw sr we ll mm erg"},
      {Coins, 374, 65, 23, 3.5, 2, "iln cfb re jk bk qq suv fp fw dhh gjt otv", Timed},
      {Likes, 17, 20, 24, 4, 2.5, "gj jkn kqr jm iuw lrs pv fmv tvw ff et cq il jk cpk hh ii ii u lw", NoDustbin},
      // level 28
      {Dishes, 29, 10, 22, 3.5, 1.8, "tnr qqw hlp hmn gkr ehn sof eiq jkp uuu"},
      {Likes, 9, 60, 22, 4, 1.5, "tv eu bn gq prd fs lu hb rr cw jj du", Timed | NoBurntFood},
      {Coins, 899, 20, 23, 4, 2, "lqv hh lr gmr pp qtu lot nn pmn irs mv env elo kqs jv fjt fv jqr ps mqw", NoDustbin},
      // level 29
      {Dishes, 29, 10, 23, 4, 2.5, "qqo knu siw ghn kqr hvt mps eee qrr erw", NoDustbin},
      {Likes, 19, 22, 24, 5, 1.5, "gs bv al aus up iv du gv wpq ew hs nt fs vs cfr ws kt us cd kwr ew vs qs bmv us", NoBurntFood},
      {Coins, 399, 10, 22, 4, 1.5, "vw ems ftu mm rvv ulr ikw ijp kq gg"},
      // level 30
      {Dishes, 35, 15, 23, 3.5, 1.8, "dcd ttt ppp gji uvw rqs kln sss tuv ooo tuv qrs jnk www ppp"},
      {Coins, 724, 16, 23, 3, 1.5, "vw dm prs hfl woo wa ww u lmu n b gt ll eo jij c", NoDustbin},
      {Likes, 15, 15, 23, 4, 1.5, "be dv equ lj tc mu vv cf gq ww es ip ku rs bf", NoBurntFood},
    },
  };
  // The object is static: it is built on the first call and later calls return the same one. The
  // reference therefore stays good after the function ends, and as the object is const, callers
  // share it without being able to change it.
  return data;
}
