/*
 * Holds the truck's fixed data: upgrades, dishes, map places and the shifts of its forty levels,
 * three to a level. The lists refer to each other by position, so their order matters as much as
 * their content. Rows of items are addressed through item::Row, both by the dishes here and by the
 * kitchen's setup code. The shifts in turn address the dishes by letter, a for the first row to u
 * for the twenty-first. table() builds it all once and hands out the same object on every call.
 */
#include "trucks/table.h"
#include "trucks/truck23/moonfils.h"

// clang-format off
const TruckData& truck23::table() {
  using enum item::Row;
  // Items must stay in the order of item::Row, and the seventeen places match their number. The
  // using line above matters because Id has some of the same names: Cheese means row 12 here,
  // while Id's Cheese is 6. In a shift each group of letters is one customer's order, so "ae" is
  // Moonfils and a Hibiscus Mocktail. Moving a dish row therefore changes the orders. The letter
  // f, the Omelette, first turns up at level 3, the number in its row, and a new order should
  // respect that too.
  static const TruckData data = {
    .truck = 23, .name = "Moonfils", .pack = 3.3f, .cardPrize = {goods::Candy, 1},
    .unknownName = "",
    .items = {
      {"Omelette Plate", "RZ1T23_M_OmelettePlate.png", 3, {0, 2001, 10002}, {}, {}, {}, {1, 2, 3}},
      {"Oven", "RZ1T23_M_MoonfilsOven.png", 1, {0, 2999, 12001}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
      {"Hibiscus Mocktail Pot", "RZ1T23_M_MocktailPot.png", 1, {0, 3002, 14999}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
      {"Moonfils Plate", "RZ1T23_M_MoonfilsPlate.png", 1, {0, 1999, 10998}, {}, {}, {}, {1, 2, 3}},
      {"Eggs", "RZ1T23_M_OmeletteRaw.png", 3, {0, 1998, 3998}, {5, 7, 9}},
      {"Moonfils Storage", "RZ1T23_M_MoonfilsRaw.png", 1, {0, 1501, 4498}, {7, 9, 11}},
      {"Cake Beater Machine", "RZ1T23_M_BeaterMachine.png", 12, {0, 2998, 7998}, {}, {5, 3, 2}, {0, 0, 0}, {1, 2, 3}},
      {"Chocolate Cream", "RZ1T23_M_ChocolateCream.png", 5, {0, 1798, 3502}, {3, 5, 7}},
      {"Cake Base", "RZ1T23_M_RoundCake.png", 9, {0, 2502, 4002}, {7, 9, 11}},
      {"Fruits", "RZ1T23_M_MoonfilsFruit.png", 10, {0, 1498, 2799}, {2, 4, 6}},
      {"Bread", "RZ1T23_M_OmeletteBread.png", 7, {0, 2002, 4001}, {2, 4, 6}},
      {"Cake Beater", "RZ1T23_M_CakeBeater.png", 12, {0, 1799, 5001}, {2, 4, 6}},
      {"Cheese", "RZ1T23_M_OmeletteCheese.png", 15, {0, 2201, 4498}, {3, 5, 7}},
      {"X-Mas Tree", "RZ1T23_M_XMasTree.png", 19, {0, 1901, 5002}, {1, 3, 5}},
      {"Mayonnaise", "RZ1T23_M_MoonfilsMayonnaise.png", 17, {0, 1801}, {3, 5}},
      {"Hibiscus Mocktail Glass", "RZ1T23_M_MocktailGlass.png", 1, {0, 2499, 4999}, {7, 9, 11}},
      {"Omelette Pan", "RZ1T23_M_OmelettePan.png", 3, {0, 6002}, {}, {5, 3}, {20, 19}, {1, 2}},
    },
    .dishes = {
      {"Moonfils", "RZ1T23_R_Moonfils.png", 1, {MoonfilsStorage}},
      {"Moonfils With Chocolate", "RZ1T23_R_MoonfilsChocolateCream.png", 5, {MoonfilsStorage, ChocolateCream}},
      {"Moonfils With Chocolate and Fruits", "RZ1T23_R_MoonfilsChocolateCreamFruit.png", 10, {MoonfilsStorage, ChocolateCream, Fruits}},
      {"Moonfils With Chocolate and Mayonnaise", "RZ1T23_R_MoonfilsChocolateCreamMayonnaise.png", 17, {MoonfilsStorage, Mayonnaise}},
      {"Hibiscus Mocktail", "RZ1T23_R_Mocktail.png", 1, {HibiscusMocktailGlass}},
      {"Omelette", "RZ1T23_R_Omelette.png", 3, {Eggs}},
      {"Omelette with Bread", "RZ1T23_R_OmeletteBread.png", 7, {Eggs, Bread}},
      {"Omelette with Cheese", "RZ1T23_R_OmeletteCheese.png", 15, {Eggs, Cheese}},
      {"Omelette With Bread and Cheese", "RZ1T23_R_OmeletteBreadCheese.png", 15, {Eggs, Bread, Cheese}},
      {"Single Base Cake", "RZ1T23_R_1StepCake.png", 9, {CakeBase}},
      {"Single Base Cake with Beater", "RZ1T23_R_1StepCakeBeater.png", 12, {CakeBase, CakeBeater}},
      {"Single Base Cake with Tree", "RZ1T23_R_1StepCakeTree.png", 19, {CakeBase, XMasTree}},
      {"Single Base Cake with Beater and Tree", "RZ1T23_R_1StepCakeCombo.png", 19, {CakeBase, CakeBeater, XMasTree}},
      {"Double Base Cake", "RZ1T23_R_2StepCake.png", 9, {CakeBase}},
      {"Double Base Cake with Beater", "RZ1T23_R_2StepCakeBeater.png", 12, {CakeBase, CakeBeater}},
      {"Double Base Cake with Tree", "RZ1T23_R_2StepCakeTree.png", 19, {CakeBase, XMasTree}},
      {"Double Base Cake with Beater and Tree", "RZ1T23_R_2StepCakeCombo.png", 19, {CakeBase, CakeBeater, XMasTree}},
      {"Triple Base Cake", "RZ1T23_R_3StepCake.png", 9, {CakeBase}},
      {"Triple Base Cake with Beater", "RZ1T23_R_3StepCakeBeater.png", 12, {CakeBase, CakeBeater}},
      {"Triple Base Cake with Tree", "RZ1T23_R_3StepCakeTree.png", 19, {CakeBase, XMasTree}},
      {"Triple Base Cake with Beater and Tree", "RZ1T23_R_3StepCakeCombo.png", 19, {CakeBase, CakeBeater, XMasTree}},
    },
    .key = "0010120110010100101000101001012002101102",
    .hard = "0010120110010100101000101001012002101102",
    .extra = "0000100000100000000000000000010100000000",
    .stations = {10, 20, 30, 40},
    .places = {
      {180, 445}, {330, 445}, {480, 445}, {630, 445}, {780, 445}, {930, 445}, {180, 242}, {370, 242}, {560, 242},
      {750, 242}, {940, 242}, {180, 36}, {330, 36}, {480, 36}, {630, 36}, {780, 36}, {930, 36},
    },
    .shifts = {
      // level 1
      {Coins, 89, 8, 22, 4.2, 3, "a e a ae e a ae e"},
      {Dishes, 9, 8, 22, 4, 2.5, "e a ae e ae a e a"},
      {Dishes, 10, 8, 22, 4, 2, "ee a a e ae a a ee", NoLostCustomer},
      // level 2
      {Dishes, 11, 9, 22, 3.8, 2, "aa a a a ee e a ee ee", NoLostCustomer},
      {Likes, 7, 9, 22, 4, 2, "a aa ee e ee a e ee a"},
      {Coins, 199, 10, 22, 3.8, 2, "a ae ee ee ee e e a aa aa", NoLostCustomer},
      // level 3
      {Dishes, 13, 10, 25, 3.8, 3, "f ff f ee e aa e ee aa a"},
      {Coins, 198, 11, 22, 3.8, 2, "af a aa ee e aa ee a e aa a"},
      {Dishes, 17, 12, 22, 3.8, 2, "ee fe ee ff a a ff aa fe f ee e", NoBurntFood},
      // level 4
      {Coins, 224, 13, 22, 3.6, 2, "aa a ff aa ff aa ee f ae e ee e f", NoDustbin},
      {Dishes, 18, 13, 22, 3.8, 2, "ee aa e e f aa ee ff e f f ee ee", NoDustbin},
      {Likes, 11, 13, 22, 3.8, 2, "af ee e a f aa f ff e ff f ff ee"},
      // level 5
      {Coins, 203, 14, 22, 3.5, 2, "b ee fe f b bf a b ee ee f ff e ab"},
      {Dishes, 21, 14, 22, 3.8, 2, "ee ff ff ab ee e a bf f ee b ab ee a"},
      {Likes, 13, 15, 22, 3.8, 2, "afe b ee f ee bb b bee b ae f ff ff ff f"},
      // level 6
      {Likes, 12, 14, 22, 3.6, 2, "b ee ff e ee ae ba e b e aa ee aa b", NoLostCustomer},
      {Coins, 299, 15, 22, 3.6, 2, "ab fe ba f ab fee e e fb ee ee ff ab ff ff", NoLostCustomer},
      {Coins, 398, 15, 22, 3.8, 2, "ff be ee ff ab ee ee f bf ff ab ee ee ae b"},
      // level 7
      {Dishes, 29, 16, 22, 3.6, 2, "g eee ff e ab ff ab fg ab e ee gg ae be ab be"},
      {Coins, 449, 16, 22, 3.8, 2, "bf bb ee bb bb ee ab ge bg b b ge ee bb ee gg"},
      {Likes, 14, 16, 22, 3.8, 2, "bb bb gg abg ee bee f ee ee ae bb e be ag fe af"},
      // level 8
      {Coins, 439, 16, 22, 3.5, 2, "f gg b a eee fe b ee eee ee g ff ba fg ga ffg"},
      {Likes, 14, 16, 22, 3.6, 2, "ab bb bb be fg eee fe aa ag fe gg fg ae be fg bg"},
      {Coins, 449, 15, 22, 3.6, 2, "fe ee gg ee ab fg ee bb ab ee ab be ee ae ff"},
      // level 9
      {Dishes, 14, 10, 24, 3.7, 3, "j nj fe f aa nn ne ee gj e"},
      {Dishes, 33, 17, 22, 3.6, 2, "rr ee aj je bb ge fg re ne jr nn ae nj aa ar ee fg"},
      {Coins, 499, 17, 22, 3.6, 2, "fg aa ab ffr ee abb nr ff bre nn agf agr aa gne ab be ab"},
      // level 10
      {Likes, 14, 17, 22, 3.8, 2, "cc cn jr cgg cj bce jr bn nr aj cf gg ee ee ff ggn ne"},
      {Likes, 16, 17, 22, 3.8, 2, "je rr rn nr eee gee ee bb abf rr rn ee fg ee bf bg fg"},
      {Coins, 764, 18, 22, 3.7, 2, "jee nn jjj bb jre ee b c ajj je rr bce bgc ff bc ee bee eee"},
      // level 11
      {Dishes, 39, 18, 22, 3.8, 2, "ee ce jf nr nn aa cc bne ac ca agr br bne cc ce are ab ab"},
      {Coins, 619, 17, 22, 3.7, 2, "fff ee cgj ee jr ae fr nr ee gf re br fgr ar fe ac aa", PaysAnyway},
      {Likes, 9, 10, 22, 3.7, 2, "rn je nr ac nee ac cfg fg ge jr"},
      // level 12
      {Dishes, 43, 18, 22, 3.7, 2, "kk br cfk jkn fg kee agk gre ge ee aa oo eee fgo jjk akn ag os"},
      {Coins, 524, 17, 22, 3.7, 2, "fn ff agg ns bcs afj bg rs fge eee bbo ee nre og aab bc cf", NoDustbin},
      {Likes, 16, 18, 22, 3.7, 2, "fg ff aac ko cjo jko ee be ae oee cfg cse bf cr ee kks nf noo", NoBurntFood},
      // level 13
      {Coins, 664, 18, 22, 3.5, 2, "rg rr fgk fe bb ne jo css aag gge ak ee fg afk cse nn jo ab", NoBurntFood},
      {Coins, 554, 16, 22, 3.5, 2, "ks as cgg abc fgk rr fee cn kr bfj bcc kn oe cb aa fg"},
      {Dishes, 34, 15, 22, 3.5, 2, "rse ac gre gre agg fkr ns fe bcc fg gg fg aa aa ks", NoDustbin},
      // level 14
      {Dishes, 44, 19, 22, 3.5, 2, "ak bo ee cc cgg cje aee no ce gf kk gr cc acc ac gee bfg cfs bcc"},
      {Coins, 699, 19, 22, 3.6, 2, "fn aee fgg ab nr kkr sc ke bfs fje bo ffg kn fna ee aa rr bcc cc"},
      {Dishes, 39, 18, 22, 3.6, 2, "ace bff bcb ee cf ee ee kn gj oor aa so as s aa cfr fgg ag", NoDustbin},
      // level 15
      {Coins, 599, 17, 22, 3.5, 2, "hh aas in acf aa ai aac rj kk bb ire ee jj hi cs ff ioe", NoBurntFood},
      {Dishes, 43, 18, 22, 3.6, 2, "ase bcc ge ce bgg re hjs ae ghh ah cje ee ii aab kn ee ss abb"},
      {Coins, 759, 19, 22, 3.5, 2, "fa fr kr afh ik nr iii bkk ee chi hcn bhn ge cfr ns ahr bge ee kjk", NoBurntFood},
      // level 16
      {Coins, 749, 19, 22, 3.5, 2, "oss ab ie nn js ho ee ccn bi ccb gkn gee fb afe cc nae ggh aa se", NoDustbin},
      {Dishes, 46, 19, 22, 3.5, 2, "aae fik bce fgi jn fgh or kss ac bb ee afg fie ss ee ab bii ao fe", NoDustbin},
      {Dishes, 47, 20, 22, 3.5, 2, "hh ee rr nce ai re fgj frr ac gee afi ac ae gg ac abg koo fgc gh bbe", NoDustbin},
      // level 17
      {Coins, 884, 20, 22, 3.5, 2, "dd ee ee ks agf jn bb bdo gie aee ar cd ad fhk hh aee agk ee ss gi", NoBurntFood},
      {Likes, 17, 20, 22, 3.5, 2, "he gii igf fh ks iii ce bse ks ee bcc ce age de ae acd ioe ann gr hoe", NoBurntFood},
      {Dishes, 32, 14, 22, 3.5, 2.5, "bh ee hre cd ff ee rj ee bee bge aj ffh bgg be", NoBurntFood},
      // level 18
      {Likes, 17, 20, 22, 3.5, 2, "cc kn je hno bd bb gi jo fge gg sdh cc bc are hgh ghi cks ee ee acc"},
      {Dishes, 51, 21, 22, 3.7, 2, "kor cfo rs chk gsj abd noe re fhi ge ii gg bc bd ne bbe fre cdd jn bfo dj", NoBurntFood},
      {Dishes, 26, 12, 22, 3.2, 2, "ac dhe kr jn cde ab ff dr cc oo ee dff", NoDustbin},
      // level 19
      {Coins, 874, 22, 22, 3.5, 2, "l ee mno dmp oe pp ase bc il dhl fgg mee aad cnn im bc gi ee cpe ip ime cgs", NoBurntFood},
      {Dishes, 29, 13, 22, 3.5, 2, "qe bi ee cdj afi bc fee cd mm ado ree ee ab", NoDustbin},
      {Likes, 19, 21, 22, 3.5, 2, "te gg abb phq mqb gii dk gh oe ee cfe bd hi cf hh bc ghl bb kbe mqe ee", NoDustbin},
      // level 20
      {Coins, 998, 20, 22, 3.5, 2, "afe bb di hhe pp kos de bbe hh nop dr cte iie af die jle km iii de ccc", NoLostCustomer},
      {Coins, 1099, 24, 22, 3.8, 2, "ee cgi ii ag gh bhi ds cdj die ldo iqe bfi gs dm lqe bbe cce dhj he hh cnm fg bs te", NoLostCustomer},
      {Dishes, 59, 24, 22, 3.7, 2, "dge fjl is ghr cos jpg eee bq ge bco abg cd cee cd fh gi ab oq bqs gie ee dnr ac ce", NoLostCustomer},
      // level 21
      {Coins, 989, 23, 24, 3.7, 3, "uu jor abu ac die fgi ch ee ge cj gqe olm ii ns eee gik fh kk sfe ic abn ge ce", NoLostCustomer},
      {Dishes, 54, 23, 22, 3.7, 2, "fe tee hh fi hi bge ac eee bgk bc gh bor bb hqq nt bh uo aie aad df hl nn qje", NoBurntFood},
      {Likes, 14, 16, 22, 3.6, 2, "hh poo de ij fe bfi eee da lp op bce bc bdm ape dne ijt", NoBurntFood},
      // level 22
      {Coins, 1274, 25, 22, 3.7, 2, "ag cdi bhn hi bil fe uae sot acc gr fe bdg kl ee qu ou aae da fge bge cdr acd ff lt nil"},
      {Dishes, 62, 25, 22, 3.7, 2, "ire fnr gn fe rte bcs ae lq ano ll she dte dge je gg da ee bme huj act dhh af ad ee lin", NoBurntFood},
      {Likes, 14, 70, 22, 3.6, 2, "ee kp ee fks gh ss lmu de afe bd bde ce jj cfk hi", Timed | NoDustbin},
      // level 23
      {Likes, 21, 24, 22, 3.6, 2, "ct bd ah do gue bb fpe acd dhe gmf om aor hpu fe ai hi de lnq fe ik cdi ree dl ue"},
      {Likes, 22, 24, 22, 3.7, 2, "hi add ak os ee te sue dd ad dgh fhi ine fi abc bne pr agu he lq bte de cte oe bcg", NoBurntFood},
      {Coins, 1199, 25, 22, 3.6, 2, "bds ff be gh kn dee ee dgh ge fgi bb ccd jt ch hh dgi fhm bcq uu cgh dhl dgi np gg ad"},
      // level 24
      {Coins, 1299, 27, 22, 3.5, 2, "as bbl bhp da che bd ee acc qq bbd ee ine cge aac ik ghi cq ge ddr aiu ij aa hs ike cc cgi ou", NoLostCustomer},
      {Dishes, 64, 27, 22, 3.6, 2, "aoe ee aie acn bte fpr mp ii jo ab fe nu aaq te hi nop add ff bu abd fh jg dc ab ccg frf ee", NoLostCustomer},
      {Coins, 474, 65, 22, 3.5, 2, "fne uu jks bcd no gg cdh ee fe mp fhe pt de cf gif", Timed | NoBurntFood},
      // level 25
      {Dishes, 39, 75, 29, 3.5, 2, "hnn bi bd ee dd ae hee ab bpe ahl lo acd hjs df aci", Timed | NoBurntFood},
      {Coins, 1074, 22, 22, 3.5, 2, "fop dfp dd jko acl ade bb ee me aa fg gk dde ce imr bcd dhe gh bd tce ioe qq", NoLostCustomer},
      {Coins, 399, 60, 22, 3.5, 2, "ai jr ar fg fe bfq acd fpe dd bbb nu cb eee", Timed | NoLostCustomer},
      // level 26
      {Dishes, 68, 28, 22, 3.6, 2, "hst afe ge dpe fhn dke fh adr ai ee bd bc dt bci cd go bbd ahg bdf ee abq dh bbh ee juu mm aa du", NoBurntFood},
      {Coins, 1399, 26, 22, 3.7, 2, "ch bb aae bje ano eee jj cfe fgk adh or fhe bbc oq gh hi ad nqs afg lrt fh rit iqe ee acp ole", NoLostCustomer},
      {Likes, 11, 12, 22, 3.5, 2, "acc ad fr dte hi cle mse ee chq mme ii fhe", NoLostCustomer},
      // level 27
      {Likes, 15, 19, 22, 3.5, 2, "kqt hir fh qq ee ee agj no cda add fo ae ptu ad fg ac ee ii bfe", NoDustbin},
      {Coins, 1349, 26, 22, 3.5, 2, "je fqe ab ee gms hor do cpp che dlp bcg cc dg agg gie de je ml ie ee ii bb ab ee git fi", NoBurntFood},
      {Dishes, 29, 15, 22, 3, 2, "ee hg cr ee lr pu cc ae ee ka gh ee bc ge ge", NoDustbin},
      // level 28
      {Dishes, 67, 29, 22, 3.6, 2, "fue agr ha qe ke cgq ne bcd gi ggn fhi hi bd ee fg joq gp bee hs aje ab ad aj jmp bd ee bd hi fhs", NoLostCustomer},
      {Coins, 1499, 30, 22, 3.6, 2, "hh dk bfe lmr fls ac dle aie ee ae hk otu ae iee qe fg tmr gh iee aee ii qj ge gh ls bdi dip anp bdd bdg", NoBurntFood},
      {Likes, 16, 17, 22, 3.5, 2, "ffi he kee mee ge lt eee cio cd ggi bd cc bp rib ose fpc kl", NoLostCustomer},
      // level 29
      {Coins, 1098, 22, 22, 3.5, 2, "fd ee kme jm tn dce ad mt ote ad jte qoe aq aah gh fh die ffe lu re abs ije", NoLostCustomer},
      {Likes, 15, 17, 22, 3.5, 2, "ee dht qe cnn knu cd aff bo hre ee goe ee cis pp bb de dd", NoDustbin},
      {Dishes, 40, 17, 22, 3.5, 2, "si cde fk bfg ff dde he cc csu lpr fgn cio al bd ee ee ee", NoDustbin},
      // level 30
      {Dishes, 69, 28, 22, 3.3, 2, "tje iue gh cc cd bf gqe msd cd fpe ee aai mp oe liq qqe bbd gg lk gie bae ah bte fh cd ad che fgu", NoDustbin},
      {Dishes, 48, 20, 22, 3.4, 2, "jsu bgj ip fl dhe bc ee bog ac de ue bhe bu kcp djb ru dhh eee dd aqe", NoBurntFood},
      {Likes, 15, 65, 22, 3.4, 2, "plt cc fi ifi ac ee ee lr ee csu jnq no ib ddf ddf bce", Timed | NoBurntFood},
      // level 31
      {Coins, 709, 14, 22, 3.5, 2, "nru hke ab ce ii tee aae abs otu ie abj ee hii ggh", NoDustbin},
      {Coins, 1009, 21, 22, 3.5, 2, "bbc ak dds eee cee uu rs dfe bfe ahe jh dmi hlo gqs bc ii spe lm gp acg nn", NoDustbin},
      {Dishes, 23, 10, 22, 3.4, 2, "fee ee kll ca be de ghm ff pp acd", NoBurntFood},
      // level 32
      {Dishes, 74, 29, 22, 3.6, 2, "adf cfn jmr hm agu fc ag ii dgl ah bhe ee de ci gi kpr dd nos ace os kaf mse tbe mpp gke hte bke ahr koe", NoLostCustomer},
      {Likes, 11, 12, 22, 3.4, 2, "fg rr cd dd ahi ao bee bee ie lke cc ee", NoDustbin},
      {Coins, 698, 15, 22, 3.4, 2, "bee ac de dd ffe dhe io acf fnu jmo hoq ph dd dr jee", NoLostCustomer},
      // level 33
      {Likes, 19, 21, 22, 3.5, 2, "de ab me qq jko bb ee ae bc jd fff cd kls agr tt itu jq ad ifq gij ci", NoBurntFood},
      {Coins, 1549, 30, 22, 3.4, 2, "abc hi ide jj cge mm jsu cd gte fh dhn ll pb jee ade cir dd ho cd ee ipr ue cde cdo bb dgh tu ddd ks ahk", NoLostCustomer},
      {Dishes, 54, 22, 22, 3.4, 2, "eee hko ff qs bbd bcg jp jge ij ii ghl ade aj gje hi br jrq gg re eee dmu mp", NoLostCustomer},
      // level 34
      {Coins, 639, 16, 22, 3.4, 2, "jr acq ht bf bde ij fhi ile dd hh ee se agd fnr dfp ab", NoDustbin},
      {Dishes, 50, 21, 22, 3.4, 2, "cu js cgl ba bhr fm ce cff bgc cdo gfh cre jt cd ee fi qse ee lt aff acd"},
      {Likes, 18, 20, 22, 3.4, 2, "gh fr ac gii bae nr ee dg fij cdl ugh fse kre abe ee anp ghh in fh lq", NoLostCustomer},
      // level 35
      {Dishes, 53, 80, 22, 3.4, 2, "bgf adg cd dee kle gh ne aa ee gab aa juu fg bdo rrq ge cue kue", Timed | NoLostCustomer},
      {Coins, 759, 17, 22, 3.3, 2, "gh qc ee see kee jqe hrr die gjj oo bbe ge ls fh aa cns bc", NoDustbin},
      {Likes, 13, 14, 22, 3.4, 2, "bc ee cdd cc de fib gf ee bgi gne gpe cd mt lst", NoLostCustomer},
      // level 36
      {Coins, 706, 13, 22, 3.2, 2, "ddd ad ii bhr he ah ff dhe ee aue ba cke ko", NoDustbin},
      {Dishes, 49, 80, 22, 3.1, 2, "jq gne bln dd iee ccd jps fq dkc be pt jt ghi ee gh fj", Timed | NoDustbin},
      {Dishes, 23, 12, 22, 3.1, 2, "gi dd cd cee cd fns ee ac jrs aim bd pps", NoBurntFood},
      // level 37
      {Likes, 21, 25, 22, 3.4, 2, "cd dme bgu gqu ss af hhi dd gi eee jle cc is fh bpt gn ale adf bbh ab ru di ge ii ab"},
      {Coins, 849, 22, 22, 3.5, 2, "coe hgq iq iu dc ql ne ee iee jru gi lm ans be dgi doe cd bje aa hue bcd ae", NoLostCustomer},
      {Dishes, 31, 13, 22, 3.5, 2, "bd gh ge aac nee dd fg cfg tpt ppe is ak eee", NoDustbin},
      // level 38
      {Coins, 669, 11, 22, 3, 2, "dge cdo sg ke ee fij ad iee fh ads kmp"},
      {Coins, 779, 23, 22, 3.2, 2, "chu ge dhk cop fhi ge aab ccn ge if ee aa htg ee bh hne dlt diq smo gmq be ddo gh"},
      {Likes, 11, 11, 22, 3.2, 2, "jm hh jl bcc eee gds jq cfe fhi nor eee"},
      // level 39
      {Dishes, 45, 18, 22, 3.2, 2, "aj dg su hq cd sl bfe bdg he hfg hln bbd anm dqe dd mne ipe cfe"},
      {Coins, 599, 10, 22, 3.1, 2, "ee bd bf gmt bbd hi bot jko fgf ee", NoDustbin},
      {Coins, 910, 16, 22, 3.1, 2, "fee fm ee dde ggg jm ie ba fhk kk cle bbc jr dps ahi bd", NoLostCustomer},
      // level 40
      {Coins, 524, 12, 22, 3.2, 2, "dit ghq ku fil ee bc cn ab ee ooq gqu aae"},
      {Likes, 17, 18, 22, 3.3, 2, "bd aee bd cd ee dd bcr jmt dqe qe fhi bgm gh ln bke bhu cgn fh"},
      {Dishes, 23, 10, 22, 3.1, 2, "ar cs hhh eee hh ci aku oi kk pie"},
    },
  };
  // The data is a local static, built on the first call and kept until the program ends, so
  // callers may hold on to the reference. It is const and shared by every caller. When editing
  // shifts, keep the customer count in step with the orders: the first shift says 8 and has eight
  // groups. Timed shifts differ, as the first of them has 70 in that place and fifteen groups.
  return data;
}
