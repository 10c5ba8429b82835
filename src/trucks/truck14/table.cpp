/*
 * Holds the play data of truck 14 in one constant: the items to upgrade, the dishes made from
 * them, and three shifts for each of 30 levels. The lists are tied together by position. A dish
 * gives the row numbers of its items, and each letter in a shift's text stands for a dish, from a
 * for the first row to i for the ninth. Moving a row in one list therefore changes the meaning of
 * whatever points into it, with no error from the compiler.
 */
#include "trucks/table.h"
#include "trucks/truck14/roll.h"

// clang-format off
const TruckData& truck14::table() {
  using enum item::Row;
  // The using line above makes Roll mean item row 6 in this function, hiding the station Roll,
  // which is 13. The filled lists of an item run side by side, one entry per upgrade step: the
  // second step of Pan pairs 1999 with 5, 19 and 2. The number after an item's or dish's picture
  // is a level, and a dish has the highest one among its items. Bread Roll Combo uses rows with 1,
  // 3 and 7, so it has 7, and its letter c first turns up in level 7. A new order must not use a
  // letter before that level.
  static const TruckData data = {
    .truck = 14, .name = "Bread", .pack = 3, .cardPrize = {goods::Candy, 1},
    .unknownName = "",
    .items = {
      {"Pan", "RZ1T14_UP_FryPan.png", 1, {0, 1999, 5999}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
      {"Grill", "RZ1T14_UP_Grill.png", 1, {0, 1898, 5999}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
      {"Bowl", "RZ1T14_UP_FloatBowl.png", 1, {0, 1998, 5499}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
      {"Deep Pan", "RZ1T14_UP_DeepPan.png", 3, {0, 1798, 5498}, {}, {6, 4, 2}, {0, 0, 0}, {1, 2, 3}},
      {"Bread Roll Plate", "RZ1T14_UP_RollPlate.png", 1, {0, 1799, 3998}, {}, {}, {}, {1, 2, 3}},
      {"Prawn Plate", "RZ1T14_UP_PrawnPlate.png", 1, {0, 1999, 4499}, {}, {}, {}, {1, 2, 3}},
      {"Roll", "RZ1T14_UP_RollRaw.png", 1, {0, 1499, 3999}, {6, 8, 10}},
      {"Prawn", "RZ1T14_UP_PrawnRaw.png", 1, {0, 1598, 4199}, {6, 8, 10}},
      {"Sauce", "RZ1T14_UP_RSauce.png", 5, {0, 1299, 3499}, {4, 6, 8}},
      {"Oven", "RZ1T14_UP_Oven.png", 14, {0, 2098, 5498}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
      {"Float Glass", "RZ1T14_UP_FloatGlass.png", 1, {0, 1599, 4499}, {7, 9, 11}},
      {"Cream", "RZ1T14_UP_YCream.png", 7, {0, 1198, 2998}, {2, 4, 6}},
      {"Mayo", "RZ1T14_UP_Mayo.png", 9, {0, 1198, 2499}, {2, 4, 6}},
      {"Pie Plate", "RZ1T14_UP_PiePlate.png", 14, {0, 2199, 4498}, {6, 8, 10}},
      {"Tomato Dip", "RZ1T14_UP_TDipStorage.png", 3, {0, 1398, 3499}, {4, 6, 8}},
    },
    .dishes = {
      {"Bread Roll", "RZ1T14_R_Roll.png", 1, {Roll}},
      {"Bread Roll With Dip", "RZ1T14_R_RollDip.png", 3, {Roll, TomatoDip}},
      {"Bread Roll Combo", "RZ1T14_R_RollCombo.png", 7, {Roll, TomatoDip, Cream}},
      {"Ice Cream Float", "RZ1T14_R_Float.png", 1, {FloatGlass}},
      {"Prawn", "RZ1T14_R_Prawn.png", 1, {Prawn}},
      {"Prawn With Mayo", "RZ1T14_R_PrawnMayo.png", 9, {Prawn, Mayo}},
      {"Prawn Combo", "RZ1T14_R_PrawnCombo.png", 9, {Prawn, Mayo, Sauce}},
      {"Prawn Sauce", "RZ1T14_R_PrawnRSauce.png", 5, {Prawn, Sauce}},
      {"Cream Pie", "RZ1T14_R_Pie.png", 14, {PiePlate}},
    },
    .key = "001110200122111121202111120121",
    .hard = "000000300030000030003000030303",
    .extra = "100000000000000000100010000000",
    .stations = {10, 20, 30},
    .places = {
      {209, 442}, {385, 442}, {563, 442}, {739, 442}, {914, 442}, {209, 239}, {385, 239}, {563, 239}, {739, 239},
      {914, 239}, {209, 34}, {385, 34}, {563, 34}, {739, 34}, {914, 34},
    },
    .shifts = {
      // level 1
      {Coins, 49, 6, 23, 5, 3, "a de a d ae d"},
      {Coins, 74, 7, 23, 5, 2, "a d ae e ad e ae"},
      {Coins, 124, 8, 23, 4.75, 2, "d ae de a d ad ee a", NoBurntFood},
      // level 2
      {Coins, 99, 9, 23, 4.5, 2.5, "ad dd ad a dd d d a a"},
      {Coins, 124, 9, 23, 4.5, 2.5, "d ed dd d ed ed ad ed dd"},
      {Coins, 149, 9, 23, 4.5, 2, "ed ed dd ad ed dd dd ad ad"},
      // level 3
      {Dishes, 10, 8, 23, 4.3, 3, "b ed a be ed a ed b"},
      {Dishes, 11, 9, 23, 4, 2, "d e a ee a d d d ee", NoDustbin},
      {Dishes, 14, 10, 23, 4.1, 2, "b a e ee b bb be b d dd", NoDustbin},
      // level 4
      {Coins, 249, 65, 23, 4.25, 2, "ed bd be d e ab e a aa dd", Timed | NoDustbin},
      {Coins, 199, 10, 23, 4.2, 2, "bd ad bd bd b ab ed be dd dd", NoDustbin},
      {Likes, 8, 10, 23, 4.2, 3, "d d d ed bd dd ed d dd ed", NoDustbin},
      // level 5
      {Dishes, 14, 10, 23, 4, 3, "h b aa d a hd a aa hd b"},
      {Dishes, 15, 10, 23, 3.9, 2, "ad d ea ad h hh aa a h h", NoDustbin},
      {Likes, 9, 11, 23, 3.8, 2.5, "d dd hd hd hd h aa h dd bd ed"},
      // level 6
      {Coins, 221, 11, 23, 3.8, 2, "dd h bb bh d h eh ad dd h d"},
      {Likes, 10, 12, 23, 3.9, 2, "ee dd be hd d hd ae bd ed ed dd h"},
      {Likes, 11, 12, 23, 3.9, 2, "ah bd ed bd d ah d ah dd dd aa ad", NoDustbin},
      // level 7
      {Coins, 449, 70, 23, 3.8, 2.5, "c aa hd ad ee cd hd ed ba ac ed ce dd ce bd", Timed | NoLostCustomer},
      {Dishes, 27, 60, 23, 3.6, 2.5, "hd ah cc ac dd cd hd dd bc eh d", Timed | NoLostCustomer},
      {Dishes, 35, 70, 23, 3.7, 2, "h hd ad bb ae ed bb cd bc dd ab bd hd eh dd", Timed | NoLostCustomer},
      // level 8
      {Coins, 474, 14, 23, 3.8, 2, "ba bc bb bcd bd cc bc ad ae dd ah cd bb hd", NoDustbin},
      {Dishes, 27, 14, 23, 3.7, 2, "aah eh be hd ha ed dd ah dd eh cc ad cd d", NoDustbin},
      {Likes, 11, 13, 23, 3.7, 2, "ce cd cd bh dd dd ah ab ed hc cc ed cd"},
      // level 9
      {Coins, 399, 13, 23, 3.7, 2, "f cc c ch cg gg ac hh d hd g fg ha", PaysAnyway},
      {Coins, 449, 14, 23, 3.6, 2, "gg ef gd cg hd fd ce c fb gg c a dd hd"},
      {Coins, 399, 13, 23, 3.6, 2, "cc dd d gh c g bg c cg bb gh bd ef", NoDustbin},
      // level 10
      {Coins, 574, 15, 23, 3.6, 2.5, "gd fd gh egd gc dd hf ce ddd bc ah bf dd gg fh"},
      {Coins, 769, 70, 23, 3.4, 2, "dd bd bd ad ae gg bf bh ca cd ee fg egg ad dd agh", Timed | NoLostCustomer},
      {Likes, 12, 60, 23, 3.5, 2, "bd fd chd gh fd bf ah fd ddd gd cc dd bf fe", Timed},
      // level 11
      {Dishes, 27, 13, 23, 3.6, 2, "be dd hd cf ab hd bc cef ed gg ad ga ddd", NoDustbin},
      {Dishes, 32, 14, 23, 3.5, 2.5, "gg cd egh ae hag abd eg eg ga ed aaa bc ee aeh"},
      {Coins, 497, 14, 23, 3.5, 2, "bg cc ah ef ag hh bf be gd ag ff gd ce bh", NoBurntFood},
      // level 12
      {Likes, 15, 16, 23, 3.5, 2, "agd aeb ae ed dd bb dd gdd bc cd eg ac ced ab gfa dd"},
      {Coins, 749, 16, 23, 3.4, 2, "bbf bbb egd fac cg ac cf bbd cgd ee hh abh cc abe bcc bcd"},
      {Likes, 14, 17, 23, 3.4, 2, "cf dd gg gd beh bhd cf gd bfh bch dd ad ab fh bd dd bed"},
      // level 13
      {Dishes, 32, 15, 23, 3.4, 2, "cbb bd ee f fh ae abg af bb cc ee fgd aeg af gd", NoDustbin},
      {Dishes, 34, 15, 23, 3.5, 2, "fg dd bdd fd dd gc gdd dd gd bc ach bh ee bhd ceg"},
      {Likes, 14, 16, 23, 3.5, 2, "bff ac hh bd dd hbd bd gh dd dd cf cdd gdd fd ggd fd"},
      // level 14
      {Coins, 574, 70, 23, 3.3, 2.5, "i aa cgd hh id abc gd dd hi bbd ae ccd gg id aaa dd ffd cc", Timed | NoLostCustomer},
      {Coins, 649, 20, 23, 3.3, 2.5, "cc gh eh bb e ad hd bd ab ih dd fd g bf hh ed id cg gh bb", PaysAnyway},
      {Dishes, 34, 16, 23, 3.5, 2, "gh eh eg ee hic ad ea cg ei ii hi aeg ff aig dd id"},
      // level 15
      {Likes, 17, 20, 23, 3.5, 2, "ee aa bgh ii bc ce eed gi ia ece cgi fd eid hd bh ffg ii ae id he", NoDustbin},
      {Coins, 924, 18, 23, 3.3, 2, "ice bcc cbc afi ggd cfd abg ghi cgi aii bb fad ggh ffd bbb efd bch cfg"},
      {Likes, 16, 18, 23, 3.5, 2, "fi dd bei ac id ae efi gfe ch hai gd cc ee eb fd bid ach ah"},
      // level 16
      {Dishes, 29, 60, 23, 3.1, 2, "ff fdd fd ii ah ee egf id add i beh fbd", Timed | NoLostCustomer},
      {Dishes, 43, 19, 23, 3.3, 2, "cd cgi edd cdd cfd bcf be dd cg ce gi hid bd fd hh ci ad cc bb", NoDustbin},
      {Likes, 17, 19, 23, 3.5, 2, "hh cc ad hh abe ei ee ffh cdd cd ah hbg fe bd hh ed ef fhi ggd"},
      // level 17
      {Coins, 1044, 80, 21, 3.1, 2, "fh abc ei fi ai gg cf ec acd eg bb bbd abi ee hhh bg fhd fi", Timed | NoLostCustomer},
      {Dishes, 53, 22, 20, 3.1, 2.5, "chd ce bcg dd bce eid fd ff be gd efi bci fd abg age eh fc bcd bbb fg cf aa", NoDustbin},
      {Likes, 14, 65, 23, 3.5, 2, "ef cg ig ai ch bei acd bh ee gid ff ei bfi aa aa cce", Timed | NoDustbin},
      // level 18
      {Coins, 949, 18, 23, 3.1, 2, "ahd ecf bb ccd bff bfh cfg bcg ggg cdd agd bef egd chd ghh fdd acd acd", PaysAnyway},
      {Coins, 1099, 20, 23, 3.3, 2.5, "dd afg bbb bfd gg abg bgh ghd afg bgd fdd gcd bfh aba bii cfd acd bcc hid bdd"},
      {Dishes, 35, 70, 23, 3.2, 2, "hh ahd bb fg aci ac cfd cg cc gd ab ed fid ef", Timed | NoDustbin},
      // level 19
      {Coins, 899, 18, 21, 3.1, 2, "had aa bfh ach gh cgh ghd egh abh bfi ccg agd beg gid aff fff fca abd", NoBurntFood | PaysAnyway},
      {Dishes, 29, 60, 21, 3, 2.25, "gbc ei bhd dd gh ei dd fi ffa bd fff gd", Timed | NoDustbin},
      {Coins, 574, 13, 23, 3.2, 2, "cfh egd bgd bc cc gg fid eh ag ii fhi eed chd", PaysAnyway},
      // level 20
      {Dishes, 30, 13, 23, 3.2, 2, "fh gi aa ahh aac ffg ei dd beg ee bd ad bfd", NoBurntFood},
      {Dishes, 43, 70, 23, 3.2, 2, "ba cgi ddd cc fd ac cd bhb dd fh bf ceg bd cef cd bgd dd bd hh", Timed | NoDustbin},
      {Coins, 844, 16, 23, 3.2, 2, "hdd ehd bff cfd hcd ggg chd ggi ahi bce chd cch ff agd cff cgd", NoLostCustomer},
      // level 21
      {Dishes, 47, 20, 23, 3.1, 2.25, "ffi fii dd cff af afd gd efd ege id bb id afd bee ag aa cg ii bd hd", NoBurntFood},
      {Coins, 1399, 90, 23, 3, 2, "gd eh ac bf iid ed eg af ddd hh hh gi aac bb eeh ig ch gd beh bbc", Timed | NoLostCustomer},
      {Likes, 14, 14, 23, 3.1, 2.25, "bgd fd dd ag cfd ce bd eb gdd aa abd cc fh ia", NoBurntFood},
      // level 22
      {Likes, 17, 19, 23, 3.3, 2, "iai dd ce hd ii ibh gg ad bb bh fgh af id dd hia hd agd hd hdd", NoDustbin},
      {Likes, 17, 80, 23, 3.2, 2, "hdd eh ad bhd agh ed dd ia aa gbd dd ef dd hd bid", Timed | NoBurntFood},
      {Dishes, 39, 65, 23, 3.1, 2, "cd dd fi aaf bh hh ig efg bh beg ih egg bb gd", Timed},
      // level 23
      {Coins, 699, 15, 23, 3.1, 2.5, "ced cc fgh abc bdd edd hh bb aag iad bid cfg hd bbg gdd", NoBurntFood},
      {Dishes, 59, 25, 23, 3.1, 2, "aaa fff iii dd bb ggd cd ci ee bbi id gid hh aad dd cc hid hh iid bh cg ci iid cd bhd", NoBurntFood},
      {Likes, 9, 11, 23, 3.1, 2, "gg hbd id gcd ef ac dd ee edd eh ehd", NoBurntFood},
      // level 24
      {Likes, 14, 16, 23, 3.2, 2.5, "aed ehi dd hhi aa ah hb ab ef ee ii fd afc hf cid hi", NoDustbin},
      {Likes, 17, 19, 23, 3.2, 2, "add cc ae bce cd aad ag ed hf ieb cid bd dd gd bb aaa ei ci dd"},
      {Likes, 11, 12, 23, 3.1, 2, "fi gg gab cfd gg bb bg bbd cg ce acf id"},
      // level 25
      {Dishes, 28, 14, 23, 2.7, 2, "aa aa ed cb hi ed hd ag hd hf ad eed ci ii", NoBurntFood},
      {Likes, 14, 16, 23, 3, 2, "chi dd ed bce id bi cc ef hdd gi ac dd agh gd aa bhd", NoDustbin},
      {Coins, 674, 13, 23, 2.9, 2.5, "cad cfd bhd bef bfd afg ceg aac gcc ccg gad cei hh"},
      // level 26
      {Dishes, 29, 12, 23, 3, 2, "bfh aa gi aff ced gi ee fi iid ddd ef chd", NoDustbin},
      {Coins, 1358, 90, 23, 3, 2, "hhd dd aa fid ae eh ag ac aa bfg dd ac gbd bbd bc ebd cf cd", Timed | NoDustbin},
      {Dishes, 29, 13, 23, 2.6, 2, "bh bh gg aed ha cc ce hh bi gid heh cch fd", NoDustbin},
      // level 27
      {Dishes, 29, 12, 22, 3.1, 2, "bgi dd chi agg ggd be cfh cfi ag f bbb gd", NoBurntFood},
      {Coins, 540, 11, 21, 2.9, 2, "ced bgd bhd hbi bcg egd ceg cdd cc bed ddd", NoLostCustomer | PaysAnyway},
      {Likes, 14, 65, 21, 2.9, 2, "ff ae ace bgi cc cfe bg ei dd ad ad ecd ed gba ag bf dd", Timed | NoDustbin},
      // level 28
      {Likes, 19, 21, 23, 3.1, 2, "chi hb ia bhh cci bc fg cf dd dd hh hh fbi beh id abb bbg he fd dd id"},
      {Coins, 499, 11, 23, 3.1, 2, "ehi ghd h aa bdd ced egg bb cch bdd bbb", NoDustbin | PaysAnyway},
      {Likes, 12, 12, 23, 3, 2, "fi acg aag cb gh fh bb dd bbi gd gg ebg", NoBurntFood},
      // level 29
      {Likes, 15, 60, 23, 2.9, 2, "dd bd ee ac cid gd fh ad ccf idd dd ae ehh cdd ci dd ih aaa", Timed | NoLostCustomer},
      {Coins, 674, 12, 23, 3, 2, "bhh cgg bcd ghh ggg cce bcf iec ceh eg hhd ddd", PaysAnyway},
      {Likes, 10, 11, 21, 3.1, 2, "gg ced aa iec fhd hh hi ac eg bd fgg", NoDustbin},
      // level 30
      {Coins, 681, 13, 23, 3, 2, "aii bbb bfd afd efd gg bid ccd cbg ahi gff bgg ggd", NoBurntFood},
      {Dishes, 28, 12, 21, 2.9, 2, "bci ea fch dd fh bf gi cc bb bgd ecd efd", NoLostCustomer},
      {Dishes, 24, 45, 21, 2.7, 2, "eef ch af bbd dd ii ch ab abe ed", Timed | NoBurntFood},
    },
  };
  // To read a shift, take the first one of level 1: its text "a de a d ae d" has six words,
  // matching its third number, and the word de asks for dishes d and e, a float and prawns. With
  // Timed that number no longer counts words: level 4 opens with 65 for ten of them. The first
  // shift of level 3 orders 12 dishes for a goal of 10, so shortening a text can put its goal out
  // of reach. Shifts carry no level number, just their place: level 14 starts at index 39, so keep
  // three per level. The strings key, hard and extra have one character per level.
  return data;
}
