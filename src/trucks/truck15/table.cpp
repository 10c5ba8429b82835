/*
 * Holds the play data of truck 15 in one constant: 17 items, 16 dishes and 40 levels of three
 * shifts. Orders are written as letters from a to p that count down the dishes list, and dishes
 * name their items by row, so the three lists can only be changed together. New dishes belong at
 * the end: put in before falooda, one would turn each f in the shifts into something else. Nothing
 * is computed here, so a slip in the data shows up only in play.
 */
#include "trucks/table.h"
#include "trucks/truck15/biryani.h"

// clang-format off
const TruckData& truck15::table() {
  using enum item::Row;
  // Names here are item rows: Meat is 7, although the station Meat is 4. Not all items have three
  // steps. French Macaron has {0, 4080} with {3, 5}, so the length of the first list tells how
  // many there are, and the other filled lists must match it. A dish takes the highest level
  // number among its items: egg and curd give 5 and 13, so Biryani With Egg And Curd has 13, and d
  // first appears in level 13. The 17 places, in lines of 6, 6 and 5, equal the items in number,
  // so a new item needs a place too.
  static const TruckData data = {
    .truck = 15, .name = "Biryani", .pack = 3.2f, .cardPrize = {goods::InstaCook, 1},
    .unknownName = "",
    .items = {
      {"Falooda Maker", "RZ1T15_I_FaludaMaker.png", 1, {0, 1836, 8160}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
      {"Griller", "RZ1T15_I_BBQGriller.png", 3, {0, 2244, 8670}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
      {"Biryani Maker", "RZ1T15_I_BiryaniMaker.png", 1, {0, 2040, 9180}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
      {"Dip Pot", "RZ1T15_I_BBQDipMaker.png", 7, {0, 2244, 6630}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
      {"French Macaron", "RZ1T15_I_Macaron3.png", 19, {0, 4080}, {3, 5}},
      {"Raspberry Macaron", "RZ1T15_I_Macaron1.png", 1, {0, 3570}, {3, 5}},
      {"Curd", "RZ1T15_I_BiryaniCurd.png", 13, {0, 4080}, {4, 6}},
      {"Meat", "RZ1T15_I_BBQRaw.png", 3, {0, 1428, 4080}, {7, 9, 11}},
      {"Chocolate Macaron", "RZ1T15_I_Macaron2.png", 10, {0, 3060}, {3, 5}},
      {"Rice Raw", "RZ1T15_I_BiryaniRaw.png", 1, {0, 1836, 4896}, {7, 9, 11}},
      {"Egg", "RZ1T15_I_BiryaniEgg.png", 5, {0, 3570}, {4, 6}},
      {"Onion", "RZ1T15_I_BBQOnion.png", 15, {0, 1224, 3366}, {3, 5, 7}},
      {"Dip Plate", "RZ1T15_I_BBQDipPlate.png", 7, {0, 1530, 3570}, {2, 4, 6}},
      {"Chicken", "RZ1T15_I_BiryaniChicken.png", 1, {0, 2550}, {10, 12}},
      {"BBQ Plate", "RZ1T15_I_BBQPlate.png", 3, {0, 2040, 6630}, {}, {}, {}, {1, 2, 3}},
      {"Biryani Plate", "RZ1T15_I_BiryaniPlate.png", 1, {0, 2040, 6120}, {}, {}, {}, {1, 2, 3}},
      {"Falooda Glass", "RZ1T15_I_FaludaGlass.png", 1, {0, 2448, 5610}, {7, 9, 11}},
    },
    .dishes = {
      {"Biryani", "RZ1T15_R_Biryani.png", 1, {RiceRaw}},
      {"Biryani With Egg", "RZ1T15_R_BiryaniEgg.png", 5, {RiceRaw, Egg}},
      {"Biryani With Chicken", "RZ1T15_R_BiryaniChicken.png", 1, {RiceRaw, Chicken}},
      {"Biryani With Egg And Curd", "RZ1T15_R_BiryaniEggCurd.png", 13, {RiceRaw, Egg, Curd}},
      {"Biryani With Chicken And Curd", "RZ1T15_R_BiryaniChickenCurd.png", 13, {RiceRaw, Chicken, Curd}},
      {"Falooda", "RZ1T15_R_Faluda.png", 1, {FaloodaGlass}},
      {"BBQ", "RZ1T15_R_BBQ.png", 3, {Meat}},
      {"BBQ With Dip", "RZ1T15_R_BBQDip.png", 7, {Meat, DipPlate}},
      {"BBQ With Dip And Onion", "RZ1T15_R_BBQDipOnion.png", 15, {Meat, DipPlate, Onion}},
      {"French Macaron", "RZ1T15_R_Macaron3.png", 19, {FrenchMacaron}},
      {"Raspberry Macaron", "RZ1T15_R_Macaron1.png", 1, {RaspberryMacaron}},
      {"Chocolate Macaron", "RZ1T15_R_Macaron2.png", 10, {ChocolateMacaron}},
      {"Raspberry and French Macaron", "RZ1T15_R_Macaron1_3.png", 19, {RaspberryMacaron, FrenchMacaron}},
      {"Chocolate and French Macaron", "RZ1T15_R_Macaron2_3.png", 19, {ChocolateMacaron, FrenchMacaron}},
      {"Raspberry and Chocolate Macaron", "RZ1T15_R_Macaron1_2.png", 10, {RaspberryMacaron, ChocolateMacaron}},
      {"Raspberry and Chocolate and French Macaron", "RZ1T15_R_Macaron1_2_3.png", 19, {RaspberryMacaron, ChocolateMacaron, FrenchMacaron}},
    },
    .key = "0000000000000000000000000000000000000000",
    .hard = "0000000300300003000000000300000300030030",
    .extra = "0010000000010000000000010000000010000000",
    .stations = {10, 20, 30, 40},
    .places = {
      {185, 440}, {340, 440}, {495, 440}, {650, 440}, {805, 440}, {960, 440}, {185, 242}, {340, 242}, {495, 242},
      {650, 242}, {805, 242}, {960, 242}, {214, 36}, {389, 36}, {564, 36}, {739, 36}, {914, 36},
    },
    .shifts = {
      // level 1
      {Coins, 54, 6, 23, 5, 3, "a k f c kf ak"},
      {Coins, 69, 7, 23, 4.5, 3, "a c kf k cf ak k"},
      {Coins, 89, 7, 23, 4.5, 3, "k af cf kf k ak f"},
      // level 2
      {Dishes, 9, 8, 23, 4.5, 3, "f f ka ff a a f cc"},
      {Dishes, 10, 8, 23, 4.5, 2, "f f cf ff ac f aa a"},
      {Dishes, 11, 8, 23, 4.5, 2, "kf cf a ff k ak ff k"},
      // level 3
      {Coins, 105, 8, 23, 4.25, 3, "g c a f ff f kk cg"},
      {Dishes, 12, 9, 23, 4.2, 2.5, "ac gf kk a gg c gc k c"},
      {Likes, 9, 10, 23, 4.2, 2, "af g ck ag cg gg k gg k ck"},
      // level 4
      {Dishes, 11, 9, 23, 4.4, 2, "af a k k f cf f aa ff"},
      {Dishes, 17, 10, 23, 4.1, 2, "gf kf cf f gk gf gk ff cc af", NoDustbin},
      {Dishes, 18, 10, 23, 4, 2, "ac af aa ak ag ac aa ag cg ac", NoDustbin},
      // level 5
      {Coins, 219, 11, 23, 4, 3, "b bf kkf gg bf ag gf b kk bc cf"},
      {Coins, 249, 11, 23, 4, 2, "kf k bk c aa bf bb c cf cc bf", NoDustbin},
      {Coins, 248, 11, 23, 4, 3, "gf ff gf cg gg f f bf ba b cc", NoBurntFood},
      // level 6
      {Dishes, 19, 10, 23, 4, 2, "kk af ff kf kf cf gf gg af kf"},
      {Dishes, 21, 11, 23, 3.9, 2, "bc bb ka kf kk ab kf cf aa gf af"},
      {Coins, 324, 12, 23, 3.9, 2, "g bf bf bg ff kg cc ff kg ac gf ck", NoDustbin},
      // level 7
      {Coins, 499, 75, 23, 3.8, 2, "h kf ff ch hf kf ff cc gf ck gh hk ck kf bh", Timed | NoLostCustomer},
      {Coins, 524, 80, 23, 3.9, 2, "ah hh af hf kf hh bk cf cf ff hh kf gf bh cf kf h ab", Timed | NoDustbin},
      {Likes, 11, 13, 23, 3.8, 2, "hk hk cc gf hk hh bg ak f kf bk hh gk", NoBurntFood},
      // level 8
      {Dishes, 30, 14, 23, 3.7, 2, "cf akf cc bhc hc kf aa ff ac bk ak gg ack ck", NoDustbin},
      {Dishes, 38, 75, 23, 3.6, 2, "ff gf cb cf gg bk kf ck kk ch ck bf kk ck cf", Timed | NoBurntFood},
      {Likes, 15, 16, 23, 3.8, 2, "af kf ch hk ff ff ab hf hf gg ch af ah kf aa af", NoBurntFood},
      // level 9
      {Likes, 12, 14, 23, 3.9, 2, "ac hh cf aa bgf hh ck ch gh hk hf ch hf cg", NoDustbin},
      {Likes, 11, 13, 23, 3.8, 2, "ahg bc bf gk ff gh ca bf bk gk ab gg kk", NoDustbin},
      {Likes, 13, 15, 23, 3.8, 2, "gh bhf hk ff gk kf kf bc hh bc ck bb bb af hf"},
      // level 10
      {Coins, 498, 15, 23, 3.7, 2, "l agf o cb hh gh lo ff bbf ko alf bh co llf hh", NoBurntFood},
      {Coins, 574, 16, 23, 3.7, 2, "ooo hff bco gc ch cf bl ab cf oo bf ckl aa oo cf cf", NoBurntFood},
      {Coins, 524, 13, 23, 3.6, 2, "hh bl cof ggf ka hh glo bgf cc bkf of bgk cgo"},
      // level 11
      {Dishes, 34, 15, 23, 3.7, 2, "af bcf go hh aho acc ac bb ccc gk oo bgo ac cg bc", NoBurntFood},
      {Coins, 599, 16, 23, 3.7, 2, "gl oo hb ff bll hh ckk ckl gk ck aag bch cgf cg ff ch", NoBurntFood},
      {Coins, 574, 13, 23, 3.7, 2, "hgb hah ghf gg bgf fff clf aof bof lo chf goo bcc", NoBurntFood},
      // level 12
      {Coins, 819, 90, 23, 3.75, 2, "kl ff cf af ghl ff ah ah go ff obo ff gff gf lff lf lf hhh", Timed | NoBurntFood},
      {Coins, 799, 80, 23, 3.75, 2, "gk ol cgf cl gg ha ho alf kk cf ako gkf ff bgg ff af ghk lf", Timed | NoBurntFood},
      {Likes, 14, 15, 23, 3.75, 2.5, "cc ko kf fff aa hf cl hhl bo hl acf go bl hab fff"},
      // level 13
      {Dishes, 31, 14, 23, 3.7, 3, "dd ee gl bk blo ea be eef cf ee df do chk eee", NoBurntFood},
      {Dishes, 37, 16, 23, 3.6, 2, "gg cce bd bd agl dca ff dcg gg kf cg bg ag kf ee dko", NoBurntFood},
      {Dishes, 35, 15, 23, 3.6, 2, "deh bd eho bff dkf kl bb ee gk bc ek cef fff bh gk", NoBurntFood},
      // level 14
      {Likes, 14, 16, 23, 3.7, 2, "aa ko gg ggf dgg kk ef dgk lhf clf ae kg ef cc hl df"},
      {Likes, 16, 75, 23, 3.75, 2, "ff bc dk obh ff eof cce ff cg cf deg bf hk ff ah be cho klf", Timed | NoBurntFood},
      {Coins, 998, 90, 23, 3.6, 2, "lo eel ff aa bc hf ff ff bkf dof do gf eg cf elf ck elf bhf", Timed | NoLostCustomer},
      // level 15
      {Coins, 878, 80, 23, 3.6, 2, "ii ce ff kof do hil eo ff glf bo alf ak oo gik hf kf ff bf", Timed | NoBurntFood},
      {Dishes, 28, 13, 23, 3.6, 2, "hkf ka ff lh kf ff bgf ff gh dff eh ik ab", NoDustbin},
      {Likes, 15, 65, 23, 3.6, 2, "cd ee ghl dgi lf ff af bf gif aho dff bb dg ff if", Timed},
      // level 16
      {Coins, 789, 75, 23, 3.6, 2, "bel of hh ff ag ih ceo ii bd cf bd ah ea kk hio bbg ell", Timed | NoBurntFood},
      {Dishes, 43, 18, 23, 3.6, 2, "bdk ahk ff ahf ae gg bgi io do ff ad glf egf agf do do aif dl", NoDustbin},
      {Likes, 11, 11, 23, 3.7, 2, "aa dif ff gl cdf il df oo cob go bi", NoBurntFood},
      // level 17
      {Likes, 16, 18, 23, 3.7, 2, "do cof cel ddk io kke kk df dg hl ce ei ll agf ah ddl kk ek"},
      {Coins, 884, 18, 23, 3.5, 2, "iii bif bg gg gk he gk egi gll hi hhf dd dgo aed cik aa ee cg", NoDustbin},
      {Likes, 16, 70, 23, 3.6, 2, "go ff ff hhl ei bef bef hh bc egf ef cl hoo ah di dl dd", Timed | NoBurntFood},
      // level 18
      {Coins, 824, 17, 23, 3.6, 2, "io gg ei cd ccf cdf kf daa def cd ho ooo oo bef il ci ikf", NoBurntFood},
      {Dishes, 39, 17, 23, 3.6, 2, "ae bbg df ac ccl bg ll abh il ff ach bh aa llf eeh ho ii", NoDustbin},
      {Likes, 15, 17, 23, 3.7, 2, "hio hf ff klo lo oo abb dc ck de ea di ab abh kl aci ff", NoDustbin},
      // level 19
      {Coins, 898, 90, 23, 3.5, 2.5, "jj dei ajf nn bhf ch mmf ei chf gg aaa nn hhf jjj if ccf agj jn iif p", Timed | NoDustbin},
      {Likes, 17, 19, 23, 3.6, 2, "ip hp cj np ff dj cp gl pp pp bb acn jmp aep cd pp emf jlf dkp"},
      {Coins, 908, 18, 23, 3.6, 2, "gk dld abg jnp eej nno acg aa oal eno hj dgf cgi dof egp chl dff iii", NoDustbin},
      // level 20
      {Dishes, 48, 20, 23, 3.6, 2, "dd ap pf mmb elf ad npf gd dl cgn abo bgf jhb jk dd gop dei kk dm ho", NoDustbin},
      {Likes, 18, 20, 23, 3.6, 2, "gg dil gp pf gj aa df kkn kel jll egi ek bd bj nn ahn jj im ep ej"},
      {Coins, 698, 13, 23, 3.6, 2.5, "oaf abl cef bbb ckp bkm hff bdf kc epi lmf clf aae", NoDustbin},
      // level 21
      {Coins, 724, 14, 23, 3.5, 2, "agh ee iii ejp pek dpf ilf mmo cjp oce ajn eej gin llp", NoDustbin},
      {Coins, 1098, 90, 23, 3.5, 2, "bdk ap ka dp dk dd df kl if djk oof pf af oo dkf ll gm inn de bno", Timed | NoDustbin},
      {Dishes, 21, 10, 23, 3.1, 2, "lo bik ko cn hf ff af cem cc ag", NoDustbin},
      // level 22
      {Dishes, 45, 19, 23, 3.6, 2, "aip bpp pd il aa lof dd ll gg dlf gp gl jpf kkm ia ap jkp di iof"},
      {Coins, 774, 16, 23, 3.5, 2, "ikf clm djm ie hhk bim eek gpf deh nn gmf hh af dk ehf hhf", NoDustbin},
      {Likes, 14, 60, 23, 3.7, 2, "an jf ll cno bmm cdf jo ki ff bp eio eo ci", Timed | NoLostCustomer},
      // level 23
      {Dishes, 28, 60, 22, 3.1, 2.5, "lo pkk no ado jf cdp ff jf il md eln ll cl", Timed | NoDustbin},
      {Coins, 1000, 20, 23, 3.5, 2.2, "enn olg cf ldf mne jmf dd cio inp ll ll bkm hod dbo bdm dgn cif dhm bmf adp", NoBurntFood},
      {Likes, 19, 21, 23, 3.4, 2, "dm pf ajm ghf hn bb ed aoi bag ak ff mf ael ca mj dej ci ff gp ap pi"},
      // level 24
      {Coins, 1098, 20, 23, 3.4, 2, "egp dgi adp lmn knf alp cff fff ehp mop kk odk bmm cij dko blf beg bce bc cem"},
      {Coins, 824, 16, 23, 3.4, 2, "ff ff bnn cpf chj bcd aop dll ikf dmn dlm eff lhf dem bff peo", NoDustbin},
      {Likes, 10, 12, 23, 3.6, 2, "dj ggf cc cl ilp cde pp jn ff ink jp ea", NoDustbin},
      // level 25
      {Dishes, 38, 15, 21, 3.4, 2, "ff lof bll gho aii bbg nf doo ah bhp lep nf ll nn eef"},
      {Dishes, 54, 22, 23, 3.4, 2, "lf kk enp io fff jpf hio djg mnf iop ff eo af cj go bcd lkf gl ao igk ff kmo", NoDustbin},
      {Coins, 519, 11, 23, 2.5, 2, "ach fff oo dk ajp gjo in iof cc dee ahf", NoDustbin},
      // level 26
      {Dishes, 49, 21, 20, 3.4, 2, "bb mf kk hp ck gmn djf hdp adp cd al kmp mlf if cgl pf ee ak lll aa jn", NoDustbin},
      {Likes, 9, 75, 22, 3.3, 2, "no abp dk bl gif aan ff ce kk go", Timed | NoDustbin},
      {Likes, 11, 13, 20, 3.4, 2, "ad gof of dd dlp ip adm gh cef mm lp bc ff", NoDustbin},
      // level 27
      {Coins, 1439, 25, 23, 3.2, 2, "dgp cee omo ilf ddn cde lpc ff lmf kkn dln agi dim bgi gio bbe hin gnf dio ddl ap cij chj bif ipf"},
      {Coins, 989, 17, 23, 3.4, 2, "moo acc lmp aho hh ckn aep plh mnp enn bb eei eeg ejl blf acd emb", NoBurntFood},
      {Coins, 659, 12, 23, 3.3, 2, "omn kin imf gpk aa ngf eeo egm dhb ccg cdp bnf", NoDustbin},
      // level 28
      {Likes, 17, 19, 23, 3.4, 2, "ejf le gf kp bff em kk enp ep jkf ci ff gk abf aa dk cd ll akn", NoBurntFood},
      {Likes, 13, 15, 23, 3.5, 2, "hh aaa jnm mi ee co lj chf ii bd jnf ep bbb hn", NoDustbin},
      {Coins, 925, 16, 23, 3.3, 2, "bgo cek ip ii bcf cgm dkf dni kof chi egi ikf bcp bjf bcf bcf", NoDustbin},
      // level 29
      {Coins, 1299, 22, 23, 3.3, 2, "ff pop ckf aaf egf oof beh djl dkn enp cjo cdg cip dhm den np hmf cko bbp bee cmm chp"},
      {Coins, 807, 14, 23, 3.3, 2, "bjo aco jop emf iif eeo dgo ihm ejp bep ddo cm hhl iii", NoBurntFood},
      {Coins, 610, 11, 23, 3.3, 2, "bhj dhk ekf bbg dgk bep cik fff eop ii chk"},
      // level 30
      {Dishes, 59, 25, 23, 3.3, 2, "hhh ep jof ml pi cd nn ben bk opf cop cj dd ga lof ggg ej ag eei ick egl bo hl pp abk", NoBurntFood},
      {Dishes, 32, 60, 23, 3.3, 2, "gg hi omf an hh abo ee pbl ef ef of nn opf me", Timed | NoBurntFood},
      {Likes, 12, 60, 23, 3.3, 2, "dh fff ff dj ck if jkm ik bi nf jj blo gif gl", Timed | NoBurntFood},
      // level 31
      {Coins, 1499, 26, 23, 3.3, 2, "cde eio djm jlo cdj ode cim bdn mff acf gmn ice ee kff gdf kko egf pnk iin aep dj jnf ijm aii jdc all", NoLostCustomer},
      {Coins, 716, 13, 23, 3.3, 2, "jcj aaa nof eef hmf dmf adm aci bin hoc eid km mgf", NoBurntFood},
      {Likes, 10, 11, 23, 3.3, 2, "en cgo bh eio dg ll in hj edf dn dd"},
      // level 32
      {Coins, 849, 15, 23, 3.2, 2, "ii dkl gpp eee oid ejo glg emo agh bel eeh oba hkn ijp aeh", NoLostCustomer},
      {Dishes, 35, 15, 23, 3.3, 2, "odf blo dd ll ej pf kk aen bm beg kl ahp de dnf cm"},
      {Likes, 11, 12, 23, 3.3, 2, "bjm fff om gl eh ei oo nlm jk kp aj ccd", NoDustbin},
      // level 33
      {Likes, 24, 26, 23, 3.3, 2.5, "cel dd cl hj ap gn ib djf ff of kh nn il bff cof dgp ib cg kk apc bi kl apf iaf ao pf"},
      {Likes, 17, 70, 23, 3.3, 2, "cc cdj ff elo ho jm cn ein hhj bh of gh lp gp cdl bf eg if chp ef cc bb ibb", Timed | NoDustbin},
      {Dishes, 31, 50, 23, 3.1, 2, "gf ah ghk df ccf jj hf ll ek lmo oi", Timed | NoDustbin},
      // level 34
      {Dishes, 39, 80, 23, 3.1, 2, "hf cc jj djl bm emm ho jk bb nef aam gh da lo", Timed | NoDustbin},
      {Dishes, 34, 75, 23, 3.1, 2, "bo olk kff lp bk df cc din kk bf pf", Timed | NoBurntFood},
      {Likes, 13, 13, 23, 3.3, 2, "dn ae ho oo bcc cdj aak gg bb jk je chn dl", NoBurntFood},
      // level 35
      {Coins, 624, 12, 23, 3.1, 2, "ddj eof bff bha ff dgk phi aii eip amp amp aof", NoDustbin},
      {Coins, 874, 60, 23, 3.1, 2, "bcj ff hj glm bi cd di ee bdg op ff ckf", Timed | NoDustbin},
      {Likes, 14, 15, 23, 3.2, 2, "il gdf epf pp dh cff en nik dd lo ee mn gg nff jg"},
      // level 36
      {Dishes, 31, 13, 23, 3.1, 2, "cp en fff ahp io hhk pi hh kmm kof kk bjp bf"},
      {Coins, 706, 13, 23, 3.1, 2, "ipf bdo bif deo ff bof kam bgk lno ijm elp dff eee"},
      {Dishes, 21, 11, 23, 2.5, 2, "ij ch jl bp cd ag kk ff ei oo dh", NoDustbin},
      // level 37
      {Coins, 748, 12, 21, 3.1, 2, "bdo dgf lmf djl ghf dgj ejk dno eee emo ee aoc", NoBurntFood},
      {Dishes, 31, 13, 23, 3.1, 2, "bkf hc ii al ll ace gp dln ef go bmf kop bko", NoDustbin},
      {Likes, 11, 11, 23, 3.2, 2, "cj af cif np bl mm ghn ll ae imm ak", NoDustbin},
      // level 38
      {Likes, 21, 23, 23, 3.2, 2, "bi klf epf ii km eaf cgo dko cg dp dh bo dj hh de cg ae el pp aim ipp lf ff", NoLostCustomer},
      {Dishes, 45, 18, 23, 3.1, 2, "jpp cmf kk cl ae abn adi kkl chl ce dim ff jj ckf bgh je kk nno", NoDustbin},
      {Likes, 14, 15, 23, 3.1, 2, "aaf dj il cf ppp jm mmm ij gi cem kmo c g dlo abn", NoBurntFood},
      // level 39
      {Coins, 579, 10, 23, 3.1, 2, "mm bbe mhf dgf ilb lpe bmn ckf aef eeh"},
      {Likes, 28, 29, 23, 3.1, 2, "hif be inf ce ggg jm aaa ni klf hhi ed acf om fff hf ii abd ccc pp ei jki bh if lji hh abc mf cho bn", NoLostCustomer},
      {Dishes, 24, 10, 20, 2.8, 2, "kl hi ali glo bn bho kl ff mnp cgf", NoDustbin},
      // level 40
      {Coins, 609, 11, 23, 3.1, 2, "ggh glf eio pp eko bgf ahl chl bpf dei elf", NoDustbin},
      {Dishes, 30, 12, 21, 3.1, 2, "ll adg eee cgk ao ddm nf bkn eip iil cc bf", NoDustbin},
      {Coins, 614, 11, 23, 3.1, 2, "ho ff nif hmn ed ff dhp ljk aa hhh cb"},
    },
  };
  // Take the first shift of level 2, "f f ka ff a a f cc". It has eight words, as its third number
  // says, and 11 letters for a goal of 9 dishes. The word ka is a raspberry macaron with a plain
  // biryani, since k is the eleventh dish, and ff is two faloodas. In Timed shifts the third
  // number is not a count: level 7 starts with 75 for 15 words. Conditions are joined with |, and
  // a shift without one just ends after its text. Level 19 starts at index 54, and hard and extra
  // need a character for each of the 40 levels.
  return data;
}
