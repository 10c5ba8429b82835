/*
 * Holds the data that drives the truck: items with their upgrades, dishes made of items, and the
 * shifts of thirty levels, three to a level. Dishes refer to items by row, and the order strings
 * of the shifts refer to dishes by letter, counted from a in the order of the dish list. So "ah"
 * asks for Bento and Shave Ice, and p, the sixteenth, is the Choco Pie Combo. Inserting or moving
 * a dish therefore changes the meaning of every later letter in all the shifts.
 */
#include "trucks/table.h"
#include "trucks/truck30/bento.h"

// clang-format off
const TruckData& truck30::table() {
  using enum item::Row;
  // Built once, on the first call. Items must stand in the order of item::Row, since their
  // position is what the enum values point to. The using enum above also makes a bare Rice mean
  // row 12 here, hiding the station id Rice, which is 5. A dish's level is the highest among its
  // items: Salmon Fish Combo needs levels 6, 16 and 12 and so has 16. Its letter, l, first turns
  // up in the orders of level 16. The places list has seventeen entries, one for each item.
  static const TruckData data = {
    .truck = 30, .name = "Bento", .pack = 2.6f, .cardPrize = {goods::Coins, 2000},
    .unknownName = "",
    .items = {
      {"Bento Tiki", "RZ1T30_S_BTRaw.png", 1, {0, 1801, 4999}, {8, 10, 12}},
      {"Shave Ice Glass", "RZ1T30_M_DrinkGlass.png", 1, {0, 1799, 5001}, {8, 10, 12}},
      {"Fryer", "RZ1T30_M_BTFryer.png", 1, {0, 2199, 8001}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
      {"Ice Slush", "RZ1T30_M_DrinkMachine.png", 1, {0, 2499, 9001}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
      {"Cabbage", "RZ1T30_S_BTCabbage.png", 3, {0, 3502}, {3, 5}},
      {"Bento Plate", "RZ1T30_M_BTPlate.png", 1, {0, 2002, 6001}, {}, {}, {}, {1, 2, 3}},
      {"Salmon Fish Raw", "RZ1T30_S_GSRaw.png", 6, {0, 3501}, {8, 10}},
      {"Salmon Fish Grill", "RZ1T30_M_GSGrill.png", 6, {0, 2499, 7999}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
      {"Choco Pie Raw", "RZ1T30_S_CPRaw.png", 9, {0, 3499}, {5, 7}},
      {"Broccoli", "RZ1T30_S_GSBrocolli.png", 12, {0, 2501, 4498}, {2, 4, 6}},
      {"Brown Sauce", "RZ1T30_S_GSSauce.png", 16, {0, 3499}, {3, 5}},
      {"Strawberry Cream", "RZ1T30_S_CPStrawberryCream.png", 18, {0, 3501}, {3, 5}},
      {"Rice", "RZ1T30_S_BTRice.png", 5, {0, 3998}, {5, 7}},
      {"Choco Pie Oven", "RZ1T30_M_CPOven.png", 9, {0, 2999, 8002}, {}, {6, 4, 3}, {0, 0, 0}, {1, 2, 3}},
      {"Eggs", "RZ1T30_S_BTEgg.png", 15, {0, 3999, 5001}, {2, 4, 6}},
      {"Marshmallow", "RZ1T30_S_CPMarshmellow.png", 15, {0, 3499}, {5, 7}},
      {"Rice Cooker", "RZ1T30_M_BTRiceCooker.png", 5, {0, 2201, 7999}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
    },
    .dishes = {
      {"Bento", "RZ1T30_R_BT.png", 1, {BentoTiki}},
      {"Bento With Rice", "RZ1T30_R_BTRice.png", 5, {BentoTiki, Rice}},
      {"Bento With Rice And Egg", "RZ1T30_R_BTRiceEgg.png", 15, {BentoTiki, Rice, Eggs}},
      {"Bento With Rice And Cabbage", "RZ1T30_R_BTRiceCabbage.png", 5, {BentoTiki, Rice, Cabbage}},
      {"Bento With Egg", "RZ1T30_R_BTEgg.png", 15, {BentoTiki, Eggs}},
      {"Bento With Cabbage", "RZ1T30_R_BTCabbage.png", 3, {BentoTiki, Cabbage}},
      {"Bento Combo", "RZ1T30_R_BTRiceCabbageEgg.png", 15, {BentoTiki, Rice, Cabbage, Eggs}},
      {"Shave Ice", "RZ1T30_R_Drink.png", 1, {ShaveIceGlass}},
      {"Salmon Fish", "RZ1T30_R_GS.png", 6, {SalmonFishRaw}},
      {"Salmon Fish With Sauce", "RZ1T30_R_GSSauce.png", 16, {SalmonFishRaw, BrownSauce}},
      {"Salmon Fish With Broccoli", "RZ1T30_R_GSBrocolli.png", 12, {SalmonFishRaw, Broccoli}},
      {"Salmon Fish Combo", "RZ1T30_R_GSSauceBrocolli.png", 16, {SalmonFishRaw, BrownSauce, Broccoli}},
      {"Choco Pie", "RZ1T30_R_CP.png", 9, {ChocoPieRaw}},
      {"Choco Pie With Cream", "RZ1T30_R_CPCream.png", 18, {ChocoPieRaw, StrawberryCream}},
      {"Choco Pie With Marshmallow", "RZ1T30_R_CPMarshmellow.png", 15, {ChocoPieRaw, Marshmallow}},
      {"Choco Pie Combo", "RZ1T30_R_CPCreamMarshmellow.png", 18, {ChocoPieRaw, StrawberryCream, Marshmallow}},
    },
    .key = "001221102112121210121121121122",
    .hard = "000030030303030330003030303000",
    .extra = "000000000100000000101000000000",
    .stations = {10, 20, 30},
    .places = {
      {209, 445}, {354, 445}, {499, 445}, {644, 445}, {789, 445}, {934, 445}, {209, 242}, {384, 242}, {569, 242},
      {734, 242}, {909, 242}, {209, 36}, {354, 36}, {499, 36}, {644, 36}, {789, 36}, {934, 36},
    },
    .shifts = {
      // level 1
      {Coins, 99, 10, 25, 5, 2.5, "a h h ah a h a h a hh"},
      {Coins, 129, 8, 22, 5, 2, "a ah ah a hh a hh ah", NoLostCustomer},
      {Dishes, 11, 8, 24, 5.5, 2.5, "hh aa a ah ah h ah ah"},
      // level 2
      {Coins, 124, 65, 25, 5.5, 2.5, "hh aa h a h a ah h ah ah", Timed | NoLostCustomer},
      {Coins, 149, 10, 25, 5, 2.5, "aa h ah hh aa h a hh a hh"},
      {Coins, 139, 10, 22, 5, 2, "ah h a ah h aa hh a ah ah", NoLostCustomer},
      // level 3
      {Coins, 149, 12, 22, 4.5, 2, "f h a h af h ah fh a h ah f"},
      {Dishes, 17, 12, 20, 3.5, 1.8, "fh h a fh a hh af h fh ah h fh"},
      {Likes, 9, 12, 24, 5.5, 2.5, "ah fh a hh f h h af h a h fh"},
      // level 4
      {Dishes, 19, 12, 22, 5, 2, "hh f a fh h af hh ah ah fh hh ff"},
      {Coins, 249, 14, 22, 4.5, 2, "aa fh f hh af ah fh ah a h ah f hhh f"},
      {Likes, 9, 12, 24, 4.5, 2, "ah a ah f h hh af h ah f ah f", NoLostCustomer},
      // level 5
      {Coins, 199, 12, 25, 5, 2.5, "b fh d hh ad fh d bh dh f dh ah"},
      {Dishes, 24, 14, 24, 5.5, 2.5, "bh dh fd hh h bd ah h d dh fh dh bf dh"},
      {Dishes, 19, 80, 24, 5.5, 2.5, "afh bh a dh bh fh d bh d hh bd aa dh fh", Timed | NoBurntFood},
      // level 6
      {Coins, 350, 14, 21, 4, 1.5, "i dfi bd ib i hf af iii bh aa d ai dd i"},
      {Dishes, 29, 15, 21, 3.5, 1.8, "ff hh dd ii bb dd hh ii hh dd hh ff dd ii hh", NoDustbin},
      {Coins, 349, 12, 22, 4.5, 2, "abi h aah dhi dfh af af ab fd hh iii ii"},
      // level 7
      {Dishes, 31, 16, 20, 3.5, 1.8, "dh dh aa fi id bf h df fi ii fii abi ff ii ad di", NoBurntFood},
      {Coins, 249, 60, 20, 3.5, 1.8, "dh fi bb bf dd abd di ad ff abi di fdf", Timed},
      {Likes, 13, 15, 24, 4.5, 2, "ii bb ai dd bf f abi bh dbd ad ad ii fi ha bi"},
      // level 8
      {Coins, 549, 16, 25, 5, 2.5, "di fi ff hhi hh ad ii bd ff add ahi df hd bih dh af"},
      {Likes, 11, 15, 23, 4, 2, "ai aad ha bb bd fhh fd abf fh dd hha fh bb hh bi", NoDustbin},
      {Coins, 299, 12, 22, 4.5, 2, "bh bh hh dh iba bi ahi af ah ff bb ab", NoBurntFood},
      // level 9
      {Coins, 524, 15, 25, 5, 2.5, "m hm bff am aa df abm ma bm hb bhm mmm im bb mi"},
      {Likes, 8, 70, 24, 5, 2, "hm dh mi aad mh adh mm mm dfi di", Timed | NoDustbin},
      {Coins, 349, 15, 20, 3.5, 1.8, "adm im hh ahm id mm fmm adi fh aah aai aff mm ibb dd", NoBurntFood},
      // level 10
      {Dishes, 31, 12, 22, 4.5, 2, "bii ffa bfi bbd mmf afh bdf ib him mmm mha hh", NoDustbin},
      {Dishes, 29, 75, 22, 4.5, 2, "ddd mmd ddd bhi fff ffh hhd ddb ab fh di mm dmm iih", Timed | NoDustbin},
      {Coins, 449, 16, 20, 3.5, 1.8, "fm hm ddh aii dd bhi bbd bd fmb ddh af aa fim bb ad bbb", NoBurntFood},
      // level 11
      {Dishes, 36, 15, 20, 4, 2.5, "bfh hhi ab bb af ff dim hfd dhm afh ad hh bb im bdd", NoDustbin},
      {Likes, 14, 17, 19, 3, 1.8, "bfm ab ai mi hmm hb ff mdh bb bm hda ff ff hm bhm ddf ia", NoLostCustomer},
      {Coins, 474, 70, 22, 4, 1.5, "aa dm hh bm aai bd bdf bb hd dh adf ab", Timed | NoBurntFood},
      // level 12
      {Dishes, 28, 12, 22, 4.5, 2, "kk hhh fhm fai imm kk mmd dim ab fhk dd hk"},
      {Coins, 649, 18, 20, 3.5, 1.8, "fff mm kk hhh ddd hhh iii fff mm ff hh mm bd ii kk ff dd ff"},
      {Dishes, 39, 15, 20, 3.5, 1.8, "bfk fff aa hmm kk mdi di fhd abk bd ab bkk ikm aff hfk", NoBurntFood},
      // level 13
      {Dishes, 39, 15, 22, 4.5, 2, "dkm fk km abm akm ii bhm aim hmm bb dm bkm ddd abm hhi", NoDustbin},
      {Coins, 524, 70, 18, 3, 1.5, "hhk fik afh dd ikd aii ad dk akk hik hki dh dd abm fim", Timed | NoDustbin},
      {Likes, 17, 20, 20, 3.5, 1.8, "ii bb hi bd bh ddk dhm aa aah khd ffa dak aii fh aai ahh ak hh ai dhk", NoBurntFood},
      // level 14
      {Coins, 799, 18, 19, 3, 1.5, "adm dii him bmm kkk ikm bhk mbk bdi fmm bda ffk aff bbi mkd bhi aak abd", NoDustbin},
      {Dishes, 47, 18, 22, 4.5, 2, "add bfm bfi fff bfd dfm ff ab dh dd dhm dhk da ahm ddk fhk aa daa", NoLostCustomer},
      {Likes, 14, 15, 24, 5, 2, "fff kf kh ia hmm dfk ad ak mm bhi abm dd fm bdh kk", NoBurntFood},
      // level 15
      {Coins, 729, 15, 25, 4, 1.8, "cc de oeg acf dgk adm eee fio aho ee aa fe abk agg adg"},
      {Dishes, 57, 20, 22, 4.5, 2, "cc efh dek cmo cgi bfm ahi ekk ggg aeg aak dgk afg aag cco cgh aa emo fik acf", NoDustbin},
      {Dishes, 31, 12, 22, 4.5, 2, "fo deo ff eek cii egi kk chm hmo efm ccg eeh"},
      // level 16
      {Dishes, 65, 26, 19, 4, 1.5, "jj ako efh fdg bbb adk glo hhm ij kl aa gk chi dhl im ho go jm jfo ace ff fhi hl ahm cgm ik", NoDustbin},
      {Likes, 13, 15, 25, 5, 2.5, "ee eh jm gk bgl ll jlm cfk dll ih eh lmo dkl dd hkl", NoDustbin},
      {Coins, 699, 20, 19, 3, 1.5, "ago odk ack fjj jkl egl bkl cel ddk jjm dfi chl ilo ccc fhm klm fik fkl ljd dfl", NoBurntFood},
      // level 17
      {Coins, 549, 75, 20, 3.5, 1.8, "cgo eei ife ijk bim bbb deh kjl ofd emo kmd fjl dhl kll ffl", Timed | NoDustbin},
      {Coins, 599, 70, 19, 3, 1.5, "kmo fhj iib okd gkm efl ccj bdj ggg aeh efk ehi", Timed | NoDustbin},
      {Dishes, 34, 80, 20, 4, 2, "ddj ach bkl fkl egi bgh aoo gkm dko cbc gho aah bho ijk faj jkm", Timed | NoDustbin},
      // level 18
      {Likes, 15, 16, 19, 3, 1.8, "nn fnk egn jnp pl ii ff hii kk dd gjo okd if im ep fmo", NoDustbin},
      {Coins, 599, 14, 20, 3.5, 1.8, "lnp chk dkl jjj ddf nme ffn efm ghj cdp epn ppp nnl hlm", NoLostCustomer},
      {Dishes, 57, 20, 20, 3.5, 1.8, "mll fce hll ccc ajn dmn abe ain ddn ego cdf agm jlk jnn cjp gko jnn dii akn ebm"},
      // level 19
      {Dishes, 43, 15, 20, 4, 1.5, "mop hhh nnn bil hhh ooo eck hhh ppp eee hhh ppp gjh hhh mmm", NoBurntFood},
      {Dishes, 39, 75, 20, 3.5, 1.8, "djl dik gg fo jj dfe fm nj di dkn hh pkg iko oh dfj", Timed},
      {Likes, 16, 21, 18, 3, 1.8, "fhi ee dj mp kab hl dho gg bjk mia cj lp hi nl ga dd eio ao ch ee ip"},
      // level 20
      {Dishes, 44, 16, 20, 3.5, 1.8, "cij ijl ghe hil dil lmn foo gjn kop jj eff cgg flm ge dhn gi"},
      {Likes, 14, 18, 19, 3, 1.8, "lme cjo hop dfl dpi fk oo dpi ikn nn fko eg cci ejp cdg blc bcm hil", NoDustbin},
      {Coins, 599, 15, 22, 4.5, 2, "hlp gko jdc djk ikk fhn dko ooo emn pjl epf cjm dfg enp fkn", NoBurntFood},
      // level 21
      {Dishes, 39, 15, 19, 3, 1.5, "in hmn dgh eip dfn ekp lpj flo lgi jk ff hno km kk fho"},
      {Likes, 15, 16, 18, 3, 1.8, "im nph iim jp jln kmp im ln km jjj nn lp mm jlo lmo ijl", NoDustbin},
      {Likes, 8, 10, 21, 3.5, 2, "mg aal bbi fj pp efl aa dli hln km", NoBurntFood},
      // level 22
      {Coins, 799, 15, 19, 3, 1.5, "efg dfk ggg nin jjj jkp kpp iio jjj pnl pdm eik ghn fhi ejk", NoDustbin},
      {Coins, 799, 20, 20, 3.5, 1.8, "efo cil dmo hln jj ahn keo fmo aem fl gp chm jnh ik dd be epb fip cij cdm", NoBurntFood},
      {Coins, 549, 14, 20, 3.5, 1.8, "jal bhn gjl nn gg dei cik oki cdp fih bco fgo ikm kno", NoLostCustomer},
      // level 23
      {Dishes, 47, 16, 19, 3, 1.5, "fkp dlo dhp ejl gpi mnn dim ffi joi ied efk fjo den ggg fik hdn", NoDustbin},
      {Likes, 17, 24, 21, 3.5, 2, "ph foh ip aln fj akh ge kh m cp dh ch k dih ej mp bdi jp nh bk doh ph ep gl", NoDustbin},
      {Coins, 499, 15, 19, 3, 1.5, "ilp dil ll jkm fhn gln egh iof jo jo dhj gnn lpn ejn efk", NoBurntFood},
      // level 24
      {Dishes, 74, 25, 20, 3.5, 1.8, "hmp kch bkm bdh bch pgm aci cin hpp bbo dhp bjg enp gjm ilm ooo oeh nop egl fio dkg cjk aab oma ejh", NoDustbin},
      {Coins, 799, 80, 22, 3, 2, "fgj jno fdp eee pjm hij ffn lmn efk eop fmo lmn ekl ghm dhi eil", Timed},
      {Likes, 17, 20, 21, 3.5, 2, "hh dlo dgn fk agi be gj bm cg bm il cjm gl mn hk dp dl mmm bfj nn", NoDustbin},
      // level 25
      {Dishes, 29, 10, 19, 3, 1.5, "add iln eoo fgn chj ckn egg fnn flp bbb", NoDustbin},
      {Coins, 799, 65, 19, 3, 2.5, "fko fop dmp aaa bcl dmo egj ggo dhk djo ngi bnp", Timed | NoDustbin},
      {Likes, 19, 20, 20, 4, 1, "jol lop hlp jjn ejl hil ngh dpp fjj aco jjm bfi ccc gkm mmm bdp dhh gkm jjm ekl", NoDustbin},
      // level 26
      {Likes, 15, 30, 19, 4.5, 2, "fh dej lh eh cph gjp nh edk oh ch lp gph bh agn cl dh abh fo jn bkh ap deh op hh ip gfm im dih ep kh", NoDustbin},
      {Coins, 849, 16, 22, 5, 2, "ijn gho kmn dik dkk gio ghi fgm jkm ppp fjl flm ejo hlp dn ee", NoBurntFood},
      {Likes, 13, 14, 19, 3, 1.8, "dkm cgo adh ejc jlp ffm ehi bbb ckl dln mop bil egm bjn", NoBurntFood},
      // level 27
      {Dishes, 35, 15, 20, 3.5, 1.8, "jjm cko deo gik mmm npm hff ilp gik efh iod ikn ikn hpp emm", NoBurntFood},
      {Coins, 849, 16, 18, 3, 1.5, "hpp ijl goo ffp nnn ino lno mnn dhj hlp djp hkl lhe ijm hhl dkl", NoLostCustomer},
      {Likes, 14, 15, 18, 3, 2.5, "fde jlp lnp djl fhp ik lll kk dhj ijj gjl eeo oho dkp jmm", NoDustbin},
      // level 28
      {Dishes, 45, 17, 22, 3, 2, "efh lno ohj cfk gkl ilc jep cop ccl ghh dkp fip jjj dej gln dfo fil", NoDustbin},
      {Coins, 1299, 25, 19, 3, 1, "ido efn lmm enm lnn fhb adm fko ggj dfa coo bfo cfj lam abo aii bll aaa ghj dem ipk ceo cde ddk gln", NoBurntFood},
      {Coins, 499, 10, 21, 3, 2.5, "njn hdb ahj dif emo kch agi hhl fip bln"},
      // level 29
      {Dishes, 27, 10, 21, 3, 2.5, "jno bhl fff agm dhk amd amp dil chm fef", NoDustbin},
      {Likes, 23, 25, 19, 3, 1.5, "ii bhk ik ea pl gm bcj ofp aa bg hp pm de ko pn ee dl cc do fo en id ja fl de", NoBurntFood},
      {Coins, 499, 10, 18, 3, 1.5, "dfo gjm akl cco fgh eik bkn eip ahm hhj"},
      // level 30
      {Dishes, 24, 10, 20, 3.5, 1.8, "kai ag bb fj agl efp hoh jmc dk nj", NoDustbin},
      {Likes, 9, 80, 19, 3, 1.5, "emn hp chi goo klo cep nnn hin gij nnp gjm ffp mhf hio dp", Timed},
      {Coins, 799, 20, 22, 3, 2, "emh dmh opp fdh gjh dph dlh fph dih aij eco knh gnh abh lph bdh ekp eph fgc fph"},
    },
  };
  // Callers share this one object and get it by reference. It stays valid after the return because
  // it is static; an ordinary local would be gone by then.
  return data;
}
