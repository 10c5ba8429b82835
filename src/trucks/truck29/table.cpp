/*
 * Holds the fixed data for truck 29: upgrades, dishes, the upgrade screen's points and ninety
 * shifts, three for each of thirty levels. The upgrade rows are addressed by number through
 * item::Row, the dishes list their ingredients by those names, and the shifts spell their orders
 * in letters that stand for dishes. An edit therefore has to be followed along that chain, from
 * row to dish to letter. The layout uses the same row numbers to tie stations to upgrades, so
 * reordering the items reaches beyond this table.
 */
#include "trucks/table.h"
#include "trucks/truck29/fish.h"

// clang-format off
const TruckData& truck29::table() {
  using enum item::Row;
  // The using enum above is more than a shortcut. This function belongs to truck29, where Glass,
  // Chips, Peas and Dough are also station ids; the names brought into the function hide those, so
  // {Glass} under Lemon Water means row 4 and not station 5. A dish opens with its latest
  // ingredient: Fish Combo is at 17 because Tamarind Sauce is, though Chips come at 5 and Peas at
  // 9. Order letters count through the 14 dishes from a to n, so a is Fried Fish and g, the
  // seventh, Lemon Water, the pair used in level 1.
  static const TruckData data = {
    .truck = 29, .name = "Fried Fish", .pack = 2.9f, .cardPrize = {goods::InstaCook, 1},
    .unknownName = "",
    .items = {
      {"Fish Plate", "RZ1T29_UP_FishPlate.png", 1, {0, 1998, 4998}, {}, {}, {}, {1, 2, 3}},
      {"Frypan", "RZ1T29_UP_FryPan.png", 1, {0, 2001, 3999}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
      {"Fish Raw", "RZ1T29_UP_FishRaw.png", 1, {0, 1799, 4002}, {8, 10, 12}},
      {"Jug", "RZ1T29_UP_Drinkjug.png", 1, {0, 2002, 4002}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
      {"Glass", "RZ1T29_UP_Glass.png", 1, {0, 1502, 3999}, {8, 10, 12}},
      {"Oven", "RZ1T29_UP_Oven.png", 3, {0, 1999, 3999}, {}, {6, 4, 3}, {20, 19, 18}, {1, 2, 3}},
      {"Deep Pan", "RZ1T29_UP_DeepPan.png", 7, {0, 1998, 4001}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
      {"Nachos Plate", "RZ1T29_UP_Nacoplate.png", 7, {0, 1499, 3502}, {7, 9, 11}},
      {"Dough", "RZ1T29_UP_PizzaRaw.png", 3, {0, 1802, 3998}, {8, 10, 12}},
      {"Chips", "RZ1T29_UP_Chips.png", 5, {0, 2199, 3999}, {2, 4, 6}},
      {"Chocolate Banana", "RZ1T29_UP_Choco.png", 11, {0, 3502}, {5, 7}},
      {"Tomato Dip", "RZ1T29_UP_TomatoDip.png", 13, {0, 3002}, {5, 7}},
      {"Peas", "RZ1T29_UP_Pea.png", 9, {0, 1799, 4001}, {3, 5, 7}},
      {"Marshmellow Jam", "RZ1T29_UP_Jam.png", 15, {0, 3499}, {5, 7}},
      {"Green Olives", "RZ1T29_UP_Olive.png", 19, {0, 3499}, {5, 7}},
      {"Tamarind Sauce", "RZ1T29_UP_Sauce.png", 17, {0, 2001, 4002}, {2, 4, 6}},
      {"Beavertails Plate", "RZ1T29_UP_PizzaPlate.png", 3, {0, 1999, 4999}, {}, {}, {}, {1, 2, 3}},
    },
    .dishes = {
      {"Fried Fish", "RZ1T29_R_Fish.png", 1, {FishRaw}},
      {"Fish With Chips", "RZ1T29_R_FishChips.png", 5, {FishRaw, Chips}},
      {"Fish With Chips And Peas", "RZ1T29_R_FishChipsPea.png", 9, {FishRaw, Chips, Peas}},
      {"Fish Combo", "RZ1T29_R_FishCombo.png", 17, {FishRaw, Chips, Peas, TamarindSauce}},
      {"Fish With Chips And Sauce", "RZ1T29_R_FishChipsSauce.png", 17, {FishRaw, Chips, TamarindSauce}},
      {"Fish With Peas", "RZ1T29_R_FishPea.png", 9, {FishRaw, Peas}},
      {"Lemon Water", "RZ1T29_R_LemonWater.png", 1, {Glass}},
      {"Beavertails", "RZ1T29_R_Pizza.png", 3, {Dough}},
      {"Beavertails With Chocolate", "RZ1T29_R_PizzaChoco.png", 11, {Dough, ChocolateBanana}},
      {"Beavertails With Jam", "RZ1T29_R_PizzaJam.png", 15, {Dough, MarshmallowJam}},
      {"Nachos", "RZ1T29_R_Nachos.png", 7, {NachosPlate}},
      {"Nachos With Tomato Dip", "RZ1T29_R_NachosTomato.png", 13, {NachosPlate, TomatoDip}},
      {"Nachos With Olives", "RZ1T29_R_NachosOlive.png", 19, {NachosPlate, GreenOlives}},
      {"Nachos Combo", "RZ1T29_R_NachosCombo.png", 19, {NachosPlate, GreenOlives, TomatoDip}},
    },
    .key = "001221102102021210120121020122",
    .hard = "000000300303030002030330020003",
    .extra = "010000000000000010000000000100",
    .stations = {10, 20, 30},
    .places = {
      {190, 440}, {350, 440}, {510, 440}, {670, 440}, {830, 440}, {990, 440}, {215, 242}, {395, 242}, {575, 242},
      {755, 242}, {935, 242}, {190, 39}, {350, 39}, {510, 39}, {670, 39}, {830, 39}, {990, 39},
    },
    .shifts = {
      // level 1
      {Coins, 89, 10, 22, 4, 2.5, "a g a g a a g g a g"},
      {Coins, 119, 8, 22, 5, 2, "ag g a a gg a ag ag", NoLostCustomer},
      {Dishes, 11, 8, 24, 5.5, 2.5, "a ag gg a g aa gg a"},
      // level 2
      {Coins, 99, 80, 25, 3.5, 2.5, "ag a gg a g g aa gg", Timed | NoLostCustomer},
      {Coins, 149, 10, 25, 5, 2.5, "ag a g g a aa gg ag a gg"},
      {Coins, 124, 10, 22, 5, 2, "g ag a g a g g aa gg a", NoLostCustomer},
      // level 3
      {Coins, 149, 12, 24, 3.5, 2, "h g a a h gg a h a g ahg a"},
      {Dishes, 17, 12, 22, 4, 1.8, "hg a h ag a hh g aa hg a hg ag"},
      {Likes, 8, 12, 24, 5.5, 2.5, "h ah ag h hg a ah gg a h ag hg"},
      // level 4
      {Dishes, 19, 12, 22, 5, 2, "hg aa h ag g ahh g a ag h ahg a"},
      {Coins, 249, 16, 22, 4.5, 2, "ahg h ag a g h ah gg hh aa gg a hg ag h aa"},
      {Likes, 9, 12, 24, 4.5, 2, "ag ah h g g a ah hg a ag hg a", NoLostCustomer},
      // level 5
      {Coins, 249, 12, 25, 5, 2.5, "b h ag hg bh g ab hh ag hg b bg"},
      {Dishes, 21, 14, 24, 5.5, 2.5, "ah bg hg ab h gg b ah hg a bg h hh bb"},
      {Dishes, 19, 75, 24, 5.5, 2.5, "bhg a hg g bg hh g ab g bh gg ah", Timed | NoBurntFood},
      // level 6
      {Coins, 449, 16, 20, 4.5, 1.5, "hg ab bhg a hh gg ab hg b ah bhg a ggg abh hh bg", NoBurntFood},
      {Dishes, 34, 15, 22, 4, 2, "gg ah bhg bg ah hg abg ah gg aaa hhh g bb ahg bhg", NoLostCustomer},
      {Coins, 399, 12, 22, 4.5, 2, "ahg bg ah bhg h ag bh ahg bbb ag bh hg"},
      // level 7
      {Coins, 398, 16, 22, 3.5, 2, "k bg ah k bh hg gg bk ahg k ak gg h bh ag ahk"},
      {Likes, 13, 15, 23, 3.5, 2, "b g k h bh kg hk bg hg h ak b ahg k ag", NoLostCustomer},
      {Coins, 374, 12, 22, 4.5, 2, "ak hg bkg b bg hg hk gg bk ag k hh", NoBurntFood},
      // level 8
      {Dishes, 30, 16, 23, 3.5, 1.8, "hk g kg bh hk g hkg ab ak bg hg bb kg hg aak hg", NoDustbin},
      {Coins, 374, 60, 23, 4, 1.8, "hk bg bhk bg hh kk ab gg bhg ak g ab kk hg abg", Timed},
      {Likes, 11, 15, 22, 4.5, 2, "ak hg bg h bk g k ahg bk k ah g ab hk kg"},
      // level 9
      {Coins, 449, 15, 21, 3.5, 2.5, "f hg ck af gg ch bh abc g kk hhg ac kg bh fbg"},
      {Likes, 8, 75, 21, 4, 2, "ck hg af kg hh cg kk ch gg chk", Timed | NoDustbin},
      {Coins, 599, 15, 23, 3.5, 1.8, "fbk cg hkg h kg hh abf gg kkk hg fg bc hkg ch kg", NoBurntFood},
      // level 10
      {Dishes, 35, 15, 21, 3.5, 2.5, "ah kg ch bhg kk chg fg hk fk chk ggg bfh abc hhg kg"},
      {Likes, 15, 17, 19, 3, 1.5, "h b kg hg c h k fg fkg ch ag k bg ah k fg hk", NoLostCustomer},
      {Coins, 899, 80, 21, 3, 1.5, "hk g bk fhg akg fh bkg hh gg fch fkg k", Timed | NoBurntFood},
      // level 11
      {Dishes, 24, 12, 18, 3, 2, "i ci akg hg bhk ig ck fh gg bch ig fck", NoDustbin},
      {Dishes, 44, 90, 20, 3, 2, "fhk bcg ckg ahi ahg ig ck ig ak hk bf iig aci fkg ikg bh fkg ccc kg hig", Timed | NoDustbin},
      {Coins, 749, 16, 20, 3.5, 1.8, "kg bc big ahh kg bfk cg ab fik bci afg ikg hhg cgg ac fk", NoBurntFood},
      // level 12
      {Dishes, 27, 12, 22, 4.5, 2, "af hkg bci hig ag hk ch fkg kg bhk bg ik"},
      {Coins, 799, 18, 21, 3.5, 1.8, "hk bi fhg ci abg hk akg fg gg hi afc kkk big gg fhk fg b chk"},
      {Dishes, 39, 15, 22, 4, 1.8, "ikg ack bhi bfg ahg hkg cg ikg cig ck fkg ikg abf bkg hg", NoBurntFood},
      // level 13
      {Coins, 749, 18, 20, 5, 1.5, "l hg ccc kl ci hg acg kl hi abf cil ggg iii fl hk fik bh fh", NoDustbin},
      {Dishes, 39, 18, 22, 4.5, 2, "fig cl bh llg bci fh ckg lg hi afg bk bh hg bk bg cg klg hl", NoLostCustomer},
      {Likes, 14, 15, 21, 3.5, 2, "fh cg bl kg ii al cg cg big fg al ci hg bk f", NoBurntFood},
      // level 14
      {Dishes, 34, 15, 22, 4.5, 2, "bik abg cl afg fcl ii ag hl cg hlg ig hk gg ch lll", NoDustbin},
      {Coins, 449, 70, 18, 3.5, 1.5, "fg bbh clg fhg ak ggg cil ig i bhk fbg ggg fl kl ilg cg kl hhl", Timed | NoDustbin},
      {Dishes, 51, 20, 22, 3.4, 1.8, "chl fkl big jlg cc chj cg ji bbl acg hig ahi fh afc aji cji fc kg bi fhk", NoBurntFood},
      // level 15
      {Coins, 774, 18, 21, 3.5, 1.8, "hj flg i cgg ck lg ci flg fhj jg bl i bk chg ji ag fgg akl", NoDustbin},
      {Dishes, 57, 20, 20, 4.5, 2, "hij ggg fbc kll aag jig fcl ajg chk kgg big cll abg hhh bbb kkk igg ail bkg igg", NoDustbin},
      {Dishes, 29, 12, 22, 4.5, 2, "fjg ci lg abk hji fb bcg hg alg aig cl ijg"},
      // level 16
      {Dishes, 64, 26, 22, 4, 1.5, "abf hji kkl ggg cl ci jkg hg bl cig akg fh gg cil ffc jg kl iii fg acg ikg bh cl flg bhk flg", NoDustbin},
      {Coins, 774, 15, 20, 3.5, 2.5, "fcg cig kkg bcg chk fi hl jjl bfg hkg ah ig aaa lll jig", NoLostCustomer},
      {Coins, 1049, 20, 20, 3, 1.5, "ck fil jkg big abf blg hg bck fjk ah hkg fj aig fhk jlg bcj ig llg fg ccc", NoDustbin},
      // level 17
      {Coins, 499, 75, 19, 4, 1.8, "e ckg fji klg fg dlg hji lgg eh fdg ajk big", Timed | NoDustbin},
      {Coins, 699, 60, 19, 3, 1.5, "el hjg bd ekg dh fjl egg chi ecj flg jl kgg ahi fil dij", Timed},
      {Dishes, 44, 80, 20, 3.5, 2, "fhk eig bkl fdj hij ggg bcd jjj ddd lll cjg ahk hhh kll abc aig cjl akg", Timed | NoDustbin},
      // level 18
      {Likes, 15, 16, 21, 3, 1.8, "kg fg ce jjj lg be g hk fg hh il dg al di gg eil", NoDustbin},
      {Coins, 799, 14, 20, 3.5, 1.8, "akg lg ecl aij hl fei cjg fg djk lg cig bj chk ejg", NoLostCustomer},
      {Dishes, 54, 20, 20, 3.5, 1.8, "hhh aaa kkk ggg ffi aej jkg fhg eig hjl elg fkg hg bel cig cjl fl ahg bj il"},
      // level 19
      {Dishes, 34, 16, 21, 4, 1.8, "m ch aeg l i ijn eg dg kn ajg eig bm kg fhg dn cmg"},
      {Likes, 16, 18, 19, 4, 1.8, "jm fg hj fn fg cg hi dk e n ig cg jn em him dg ng e", NoLostCustomer},
      {Coins, 849, 15, 22, 3.5, 2, "djn ggg hij ilm aee fhi hjg fml bn lg eig cjg dk iii ahk", NoBurntFood},
      // level 20
      {Coins, 899, 15, 18, 3, 1.5, "eji dng eim cjk bjg ehg cng jmn dhg hn fd fii bdn hjg kll", NoDustbin},
      {Coins, 999, 20, 22, 3.5, 1.8, "jkm ej clg hii eg fmn ijg fcg h cg i d bn fmg jl edk kng elm bhi bcd", NoBurntFood},
      {Coins, 649, 14, 20, 3.5, 1.8, "mng bk cel dh en jig fm aig k fji dg lm ng ch", NoLostCustomer},
      // level 21
      {Dishes, 34, 15, 21, 3, 1.5, "fim ahg eji jkg bec hn lg ig n ah cdg jmg cin bjl dj", NoDustbin},
      {Dishes, 39, 75, 20, 4, 1.8, "hji lmn bed ggg k fcj in n adg l cig en hg jm fii dl", Timed},
      {Likes, 19, 21, 20, 4, 1.8, "b m ji ng fh eg dj im kg eh jl lg ek ah jn kg jg dl ng f gg"},
      // level 22
      {Dishes, 61, 25, 20, 3.5, 1.8, "ei jlg hig em hlg cn eig ejn hii lmn eee ggg ik dg fm ei cdi fk gg bhl bcn hm jkn c fdm", NoDustbin},
      {Coins, 999, 80, 22, 4.5, 2, "kg ein mmn dg ceg bil ej dhm hi cjg hkg ae dll fg fng j", Timed},
      {Likes, 19, 20, 21, 3.5, 2, "bg ij in eg bl hjl cg jn ck jg dl dhg bi kg ei em dn mg ch fg", NoDustbin},
      // level 23
      {Dishes, 34, 15, 22, 3, 1.5, "be jl fj clg ei fhg mg in dn ikg bh jng acg hj dil"},
      {Likes, 15, 16, 22, 4, 1.8, "f g ahi n dg cm cj hk jg eh ag m ij c fg dh", NoLostCustomer},
      {Likes, 8, 10, 21, 3.5, 2, "jg bh ing dl ik jg ch di mn eg", NoBurntFood},
      // level 24
      {Likes, 28, 30, 20, 3.5, 2, "dig ehj ehg kmn egg dhm bbi iln fec jjj kln aaa ggg ajk fhj bhn cij ekg kmg cjn chk ilg ajg alg akn bhg djl mgg dhi fdm"},
      {Coins, 549, 16, 22, 3.5, 2, "b fn ahn kg jg im bdh aeg jn dg ei kl jg fm chl ei", NoLostCustomer},
      {Likes, 13, 14, 22, 3, 1.8, "ag ig fh dm cl mn eg hn jg dn bm bi fm fh", NoBurntFood},
      // level 25
      {Dishes, 47, 16, 22, 3, 1.5, "djg cjn fdg hkg ehi fil aig ehn bcd hij img klm ahk ggg ilm bdj", NoDustbin},
      {Likes, 22, 24, 21, 3.5, 2, "be hg an fi cg ji kg bg ch jg hl ak kg dg am ji g hl d j hm beg dn cig", NoDustbin},
      {Coins, 899, 15, 21, 3, 1.5, "ehm hjn eil igg ajm dng ahg fdj l bch ng bi jn cmg eh", NoBurntFood},
      // level 26
      {Dishes, 44, 17, 21, 3.5, 2, "ng edi ek ahg bjn fd chm jk eh ngg fek eig iii ejm abg lg cjl"},
      {Coins, 1299, 25, 20, 3.5, 2, "hhm fjk bcm hkn kgg djg eln ace fc cim fhn djg fen eem ig hj lg di en jg jkm hll dgg bg en", NoBurntFood},
      {Coins, 499, 10, 20, 3, 2.5, "fdi ejg fkn clg ahk bcj dig cng eig cim"},
      // level 27
      {Dishes, 24, 10, 22, 3, 1.5, "bj cjm em mg hng eh ing lg dhj fin", NoDustbin},
      {Coins, 599, 60, 20, 3.5, 2, "eg chj fn ek im ngg cdi hjl jm dig klg bmn abn feg", Timed | NoDustbin},
      {Likes, 19, 20, 19, 4, 2.5, "fn ng ck cng hj ehi km k ml b g edg big djj cln k fj e bl fhi", NoDustbin},
      // level 28
      {Dishes, 25, 10, 20, 3.5, 1.8, "ggg clm knn ecg iii flm ejg abe adg hji", NoDustbin},
      {Coins, 749, 60, 20, 3, 1.5, "bfn hm bg adi eik mlg ajn lg j hig ckg c fg ed jng", Timed},
      {Coins, 1199, 20, 18, 3.5, 2, "mng ejl bkg chg em fgg dn ehn bfe fin lg hjk iig cjm dlg hk him bcd ji dlg"},
      // level 29
      {Dishes, 27, 10, 20, 3, 2.5, "ehl ejg acg fem hij cmg dng aeh fk bij", NoDustbin},
      {Coins, 1298, 25, 19, 5, 1.5, "jm in fg fj n jjg klg e ckm bg bdg din em ig feh jn cd eh fg jlg chk cjg kml di lg", NoBurntFood},
      {Coins, 624, 10, 18, 3, 1.5, "fg ang hhh bn fce jj lgg dkm eji dig"},
      // level 30
      {Dishes, 39, 15, 20, 3.5, 1.8, "dj aec jng chg bm fdg ik eng bhm jlg hln ain fkm eci hg"},
      {Coins, 999, 16, 18, 3, 1.5, "fj bng en ejg lg fj chg ad bcg hl edm kmg eg adi cg ng", NoLostCustomer},
      {Likes, 15, 15, 20, 3.5, 2.5, "ng ed acj cg fj bg hl big n mg ij dg ahg ik m", NoBurntFood},
    },
  };
  // Goals have to stay within what the orders can give. The last Dishes shift of level 14 asks for
  // 51 and its twenty groups hold 53 letters, which leaves two to spare; the last shift of level
  // 30 wants 15 Likes from 15 groups, so there is no slack at all. Removing a group means lowering
  // the goal and, in a shift that is not Timed, the third number. The object is static and const:
  // it is filled on the first call, shared by all callers and never copied here, so they may keep
  // the reference.
  return data;
}
