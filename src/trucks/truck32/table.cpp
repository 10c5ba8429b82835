/*
 * Holds the fixed data of truck 32: items, dishes, places on the screen and three shifts for each
 * of 30 levels. The sections lean on each other by position. Dishes name their ingredients by item
 * row, and the letters in a shift's text follow the order of the dishes, a for the first to j for
 * the tenth. So "ae" in level 1 is one group of Shrimp and Juice. Moving a dish changes the
 * meaning of every shift text, and moving an item needs the same move in item::Row.
 */
#include "trucks/table.h"
#include "trucks/truck32/shrimp.h"

// clang-format off
const TruckData& truck32::table() {
  using enum item::Row;
  // Built once, on the first call. The number after a picture is a level: a dish has the highest
  // of its ingredients, so shrimp (1) with mayonnaise (3) and cabbage (11) gets 11, and its
  // letter, d, first turns up in level 11. Keep new shift texts to letters whose level has been
  // reached. An item's first list starts at 0, and its later lists are empty or equally long.
  // Shifts flagged Timed have 50 to 80 as their second number, the others 8 to 30. Levels come
  // from position alone: level n starts at shift 3 * (n - 1), counted from 0.
  static const TruckData data = {
    .truck = 32, .name = "Shrimp", .pack = 3.2f, .cardPrize = {goods::Candy, 1},
    .unknownName = "",
    .items = {
      {"Shrimp Raw", "RZ1T32_I_ShrimpRaw.png", 1, {0, 1802, 5002}, {6, 8, 10}},
      {"Grill", "RZ1T32_I_ShrimpGrill.png", 1, {0, 2498, 7998}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
      {"Noodles Raw", "RZ1T32_I_NoodlesRaw.png", 3, {0, 1799, 4498}, {5, 7, 9}},
      {"Noodles Maker", "RZ1T32_I_NoodlesMaker.png", 3, {0, 2501, 8001}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
      {"Shrimp Plate", "RZ1T32_I_ShrimpPlate.png", 1, {0, 1798, 5999}, {}, {}, {}, {1, 2, 3}},
      {"Noodles Plate", "RZ1T32_I_NoodlesPlate.png", 3, {0, 1699, 5502}, {}, {}, {}, {1, 2, 3}},
      {"Jug", "RZ1T32_I_JuiceJug.png", 1, {0, 2002, 9002}, {}, {6, 4, 3}, {0, 0, 0}, {1, 2, 3}},
      {"Bread Oven", "RZ1T32_I_BreadOven.png", 1, {0, 2299, 6198}, {}, {6, 5, 4}, {0, 0, 0}, {1, 2, 3}},
      {"Juice Glass", "RZ1T32_I_JuiceGlass.png", 1, {0, 1799, 4502}, {6, 8, 10}},
      {"Bread Plate", "RZ1T32_I_BreadPlate.png", 1, {0, 1801, 5001}, {7, 9, 11}},
      {"Pastry Oven", "RZ1T32_I_PastryOven.png", 14, {0, 2199, 5999}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
      {"Pastry Plate", "RZ1T32_I_PastryPlate.png", 14, {0, 1702, 4498}, {7, 8, 9}},
      {"Mayonnaise", "RZ1T32_I_ShrimpMayonise.png", 3, {0, 3501}, {3, 5}},
      {"Sausage Raw", "RZ1T32_I_NoodlesSausage.png", 8, {0, 3399}, {3, 5}},
      {"Cabbage", "RZ1T32_I_ShrimpCabbage.png", 11, {0, 2699}, {2, 4}},
      {"Cream", "RZ1T32_I_PastryCream.png", 18, {0, 2502}, {2, 4}},
    },
    .dishes = {
      {"Shrimp", "RZ1T32_R_Shrimp.png", 1, {ShrimpRaw}},
      {"Shrimp With Mayonnaise", "RZ1T32_R_ShrimpMayonise.png", 3, {ShrimpRaw, Mayonnaise}},
      {"Shrimp With Cabbage", "RZ1T32_R_ShrimpCabbage.png", 11, {ShrimpRaw, Cabbage}},
      {"Shrimp With Mayonnaise And Cabbage", "RZ1T32_R_ShrimpBoth.png", 11, {ShrimpRaw, Mayonnaise, Cabbage}},
      {"Juice", "RZ1T32_R_Juice.png", 1, {JuiceGlass}},
      {"Bread", "RZ1T32_R_Bread.png", 1, {BreadPlate}},
      {"Noodles", "RZ1T32_R_Noodles.png", 3, {NoodlesRaw}},
      {"Noodles With Sausage", "RZ1T32_R_NoodlesSausage.png", 8, {NoodlesRaw, SausageRaw}},
      {"Pastry", "RZ1T32_R_Pastry.png", 14, {PastryPlate}},
      {"Pastry With Cream", "RZ1T32_R_PastryCream.png", 18, {PastryPlate, Cream}},
    },
    .key = "012111212112121201121221121112",
    .hard = "000003000303030300003033033000",
    .extra = "100000000000100000000010000000",
    .stations = {10, 20, 30},
    .places = {
      {209, 440}, {384, 440}, {559, 440}, {734, 440}, {909, 440}, {209, 242}, {384, 242}, {559, 242}, {734, 242},
      {909, 242}, {185, 36}, {340, 36}, {495, 36}, {650, 36}, {805, 36}, {960, 36},
    },
    .shifts = {
      // level 1
      {Coins, 75, 10, 25, 5, 2.5, "a f e a f e a f a fe"},
      {Coins, 69, 8, 22, 5, 2, "ae e f a f e fe a", NoLostCustomer},
      {Dishes, 9, 8, 24, 5.5, 2.5, "fe e a f f a a fe e"},
      // level 2
      {Coins, 79, 50, 25, 5.5, 2.5, "a fe a e f a f ae f", Timed | NoLostCustomer},
      {Dishes, 10, 10, 25, 5, 2.5, "fe e af a f e a f a f"},
      {Coins, 89, 8, 22, 5, 2, "ae f e ae f f ae fe", NoLostCustomer},
      // level 3
      {Coins, 159, 12, 22, 4.5, 2, "g f e a ae g bf fe a e g ag"},
      {Dishes, 17, 12, 20, 3.5, 1.8, "b ae ge gf afe abb ge bgg g gf gf g"},
      {Likes, 8, 12, 24, 5.5, 2.5, "a bg ag g gfe gf abe bgg f f be gge"},
      // level 4
      {Coins, 199, 12, 25, 5, 2.5, "ab e g be gf f g fe b ge f ab fe"},
      {Likes, 10, 14, 24, 5.5, 2.5, "g gf abf ge gg abg g af bf bge g ee"},
      {Dishes, 16, 12, 23, 5.5, 2.4, "be b ge e ge f g ae a e a bg fe"},
      // level 5
      {Dishes, 21, 12, 22, 5, 2, "a bge bgf gee gf ggg a a f e bbg f ag"},
      {Coins, 289, 14, 22, 4.5, 2, "gg ae ab g bgg ge fe bb gff gf ae a ge ge"},
      {Coins, 219, 12, 24, 4.5, 2, "age b ggf be agg ee ag f bgf be ge ag gfe", NoLostCustomer},
      // level 6
      {Dishes, 26, 17, 24, 5, 2.4, "a fe abf gg b ggf fe ag e g bg ge ab bf ag g gge"},
      {Likes, 11, 15, 21, 3.5, 2, "bg g fe b b g ge a a ge f e a g ge", NoLostCustomer},
      {Coins, 299, 12, 22, 4.5, 2, "gf a be fe abg e gf ag ab g fe e g", NoBurntFood},
      // level 7
      {Coins, 349, 14, 19, 3, 1.5, "bgf gf gf b e g ee ab g ag aaf bg gge g", NoBurntFood},
      {Dishes, 31, 15, 20, 3.5, 1.8, "gg abg bb age ge fe bg ae e gf gg ag ae bff gfe", NoLostCustomer},
      {Coins, 399, 12, 22, 4.5, 2, "e ge g b ggf a ggf abg b fe bge agf"},
      // level 8
      {Likes, 10, 16, 20, 3.5, 1.8, "h b ae hf ae he ah he ah ab f bh h h fe ee", NoDustbin},
      {Coins, 439, 60, 20, 3.5, 1.8, "bf ah bge bgf bhf ag ee bg gfe af gh h bh af bfe hhe fe", Timed},
      {Likes, 13, 15, 24, 4.5, 2, "gff abf e hee ab ah hhe bgh g a g b hf bfe g"},
      // level 9
      {Dishes, 32, 15, 24, 5.5, 2.5, "gh ab ge fe gf be be bgh hf fe hf fe ag abf be"},
      {Likes, 15, 17, 19, 3, 1.8, "a ag e b hfe fe ghh agf bbh h b gfe", NoLostCustomer},
      {Coins, 399, 75, 18, 3, 1.5, "f bh bbh g gh ae f hh age e bh ffe aa gf bhe", Timed | NoBurntFood},
      // level 10
      {Coins, 299, 15, 25, 5, 2.5, "gfe bf abg age be fe ghe ab bgh hf e ahe hhe bge fe"},
      {Likes, 11, 70, 24, 5, 2, "gh ge af bhh fe ab ff ag age ge bge bhh af hee bf fe ah", Timed | NoDustbin},
      {Coins, 424, 15, 20, 3.5, 1.8, "ge bf ah f h ag he gh abf bf bge he bf agh e a", NoBurntFood},
      // level 11
      {Coins, 349, 12, 22, 4.5, 2, "ag h f cgf be c cd e ghe bbc hf df bhh d dge", NoDustbin | PaysAnyway},
      {Dishes, 29, 75, 22, 4.5, 2, "cgh cbd df c dgh g bbe e ce h he af d bff gh", Timed | NoDustbin},
      {Coins, 449, 16, 20, 3.5, 1.8, "ge f bb df hhf ch acb a bge dhh d cg f c gee ad", NoBurntFood},
      // level 12
      {Coins, 549, 18, 19, 3, 1.5, "ge ab c ac bgh ff af fe hhh dh de agh b d b e cg cd", NoDustbin},
      {Dishes, 34, 18, 22, 4.5, 2, "cg ah b bhe cf de gf gee c dh adh c ahf e hf b g abd", NoLostCustomer},
      {Likes, 14, 15, 24, 5, 2, "d ae he ch bf hf c dh bg cg ce h fe d bf", NoBurntFood},
      // level 13
      {Likes, 14, 16, 22, 4.5, 2, "dge cf h ge ach b bg f cdg dh ae bbh c adf hf e"},
      {Coins, 549, 18, 20, 3.5, 1.8, "ff de ae dde ab ghe ab gf ge hf ghe bd cbe afe fe bge de ch"},
      {Dishes, 34, 15, 20, 3.5, 1.8, "fe dfe hf bb he dhe ghf age cb cg ghf de de cce bh", NoBurntFood},
      // level 14
      {Dishes, 27, 15, 22, 4.5, 2, "i af c d i hfi c ab dg be ifi age chi g dhe", NoDustbin},
      {Coins, 449, 70, 18, 3, 1.5, "ff e c af if dg i hi be iie ddi h cc bbh bde hi cg gg", Timed | NoDustbin},
      {Likes, 19, 20, 20, 3.5, 1.8, "hf b agi ci b f hi ci a bfe a i be e hfe di c g dd ge", NoBurntFood},
      // level 15
      {Dishes, 59, 26, 19, 3, 1.5, "bdg aa bie die dh ge e abi ghi cci a dh if he ee bhe cif gi gif fe chi ag he ff chf ee", NoDustbin},
      {Likes, 14, 15, 25, 5, 2.5, "dh agi ae di ce gi bfe cb de bcg fie aa ie hfi ghi", NoDustbin},
      {Coins, 719, 20, 19, 3, 1.5, "df ch bff ghe cbh de i gie bgi af bde ge adi cbi ife iie fe ah cg ahi", NoBurntFood},
      // level 16
      {Coins, 550, 75, 20, 3.5, 1.8, "if iii he ie d ie gi add fi ci bhi ci bg hi acf ai bgi", Timed | NoDustbin},
      {Coins, 599, 60, 19, 3, 1.5, "di i gii c gie c f abe d he hi bg ie dhi bhf acf c g bdf", Timed},
      {Coins, 499, 80, 22, 4.5, 2, "dde cg ie bff hhe ce hi ie gh hfe bb acg abe dg iie cd iif ie ag", Timed | NoDustbin},
      // level 17
      {Coins, 549, 15, 20, 3.5, 1.8, "dd aie age hie bh che dgh bde gie cie aci ff if ge abi"},
      {Dishes, 39, 20, 22, 4.5, 2, "c gf e dh bbi d bdi fe f dgi ace i cgi bgh f i ah aae hi cie", NoDustbin},
      {Likes, 11, 12, 22, 4.5, 2, "gf cd he ci bg f ae abi i hi i d"},
      // level 18
      {Likes, 14, 16, 19, 3, 1.8, "fj hje de ace bbj hf ci ge a ad hi ghe bij je dh hfe", NoDustbin},
      {Coins, 599, 14, 20, 3.5, 1.8, "ch hie di gh bge cje ffe gj afj bh ch dgi bde dh", NoLostCustomer},
      {Dishes, 39, 20, 20, 3.5, 1.8, "bcj gi d adg cci fij dh af i hj cf ade bh bhe a je e bg f g"},
      // level 19
      {Dishes, 37, 15, 19, 3, 1.5, "ge age dde afe acd agf bij bfj gif hhh cfe he je cie bh", NoDustbin},
      {Dishes, 43, 80, 20, 3.5, 1.8, "e jj fj i di df d fj ade hj ade ahe ghe ghe aie agh gij hf", Timed},
      {Dishes, 59, 21, 18, 3, 1.8, "ije gfe dje gfe gif hij hfj ghe ie dje ifj ffe dje dhj he dgj dhj hhj je ije fie"},
      // level 20
      {Dishes, 32, 16, 20, 3.5, 1.8, "gh bi cgi cd ab j ai b ce cg adf fe bdg hfj he dj"},
      {Likes, 16, 18, 19, 3, 1.8, "cf i cde hfi e j bie e ie ggj bh gh hfj c bd bf dgj d", NoLostCustomer},
      {Coins, 549, 15, 22, 4.5, 2, "gi e g cj bi aj he afe di ce hf ahf df cbg bdj", NoBurntFood},
      // level 21
      {Likes, 13, 15, 19, 3, 1.5, "ah fe ace bj gie j he hi d ac dff hj bf fie bh"},
      {Likes, 14, 16, 18, 3, 1.8, "dhe de ghe fe adj ad ife cgi hf bje cf ije chj abj ghe bhe", NoLostCustomer},
      {Likes, 9, 10, 21, 3.5, 2, "fee aae bjj dhf hie dff che gfe bcg aif", NoBurntFood},
      // level 22
      {Coins, 549, 14, 19, 3, 1.5, "hie je gfe df che dfj hf aie hj bcd ghe ai bde cge", NoDustbin},
      {Dishes, 39, 20, 20, 3.5, 1.8, "hij hj gi ac de bgf ah hfj g ae if e bbd a bf ce ge fj cd cdi", NoBurntFood},
      {Coins, 549, 14, 20, 3.5, 1.8, "gi cg fj cdf h ii h ghe gf j d cj dje fe", NoLostCustomer},
      // level 23
      {Coins, 540, 16, 19, 3, 1.5, "d bdh cje gg i h bfe ff cfj dg hee b cii gj cij bf je dh", NoDustbin | PaysAnyway},
      {Likes, 22, 24, 21, 3.5, 2, "aj cdf gh ab bgi di gh ce ge eee cdf hje fj ife be bhe ah gie ij cgh age cdj bfe dif", NoDustbin},
      {Coins, 499, 15, 19, 3, 1.5, "chf cg gf bdh ag if ade abf f gj ce dhe i ije bj", NoBurntFood},
      // level 24
      {Dishes, 59, 25, 20, 3.5, 1.8, "abe ghe aie acc de fe ghf bge ij die gjj bg bje agh cdf bj hh af ch df dh ci fe ij df", NoDustbin},
      {Coins, 699, 80, 22, 4.5, 2, "gfe dhe hhf cde cj hi ife cde bie dgj fe if cee bbj bde dj ch ghf", Timed},
      {Likes, 20, 20, 21, 3.5, 2, "ac ad bje ge c gj abj e hf hf ce gf dhi d aj bci hh fe bii dg", NoDustbin},
      // level 25
      {Dishes, 24, 10, 19, 3, 1.5, "iie gfj dhe bhi cf aa cje ge de bhf", NoDustbin},
      {Dishes, 29, 66, 25, 5.5, 2.5, "dhe gie abj ce abf bbe gif dhe gge de gh hij hf acc fj", Timed | NoDustbin},
      {Likes, 19, 20, 24, 5.5, 2.5, "aa jjj cce eee aie gf bf agf de ffe hi eee ag dde gj ch cd ff abd iij", NoDustbin},
      // level 26
      {Coins, 959, 30, 24, 4.5, 2, "cfi dhf b agj ci cge e hf i bdd ij bh a cgj g je d f ce he ggj he acd b j b i abf dhi aaf"},
      {Coins, 579, 16, 22, 5, 2, "bd cf gh adf abh ghe cge afj gie dj cb f if jj eee ii", NoLostCustomer},
      {Likes, 13, 14, 19, 3, 1.8, "chi ff agi ce bj aje dj bg hi bd bhf cgi fe ggh", NoBurntFood},
      // level 27
      {Dishes, 41, 15, 20, 3.5, 1.8, "afe ace bfe jje dhf ifj ghe age bde gje cii fe gi ag bhf"},
      {Coins, 799, 16, 18, 3, 1.5, "gie hje die fje ce ghe ddh bfe acj gie hje dhe je dde ahf bdf", NoLostCustomer},
      {Likes, 15, 15, 24, 5.5, 2.5, "ge hie dhe dhe dj gif ie gh hje hfj dje ge be ij fe", NoBurntFood},
      // level 28
      {Dishes, 44, 17, 22, 4.5, 2, "agf che ife bdf bj die gfe bf gie cje ce age dhe fj hfe add ch"},
      {Dishes, 64, 25, 22, 4.5, 2, "hfe hje cdf eee ghf ije cgj gif bcd ffe ghe dhf aie agi ghe b dd ije ab cd ae bhf hh gf dj", NoBurntFood},
      {Dishes, 24, 10, 25, 5, 2.5, "age acd hf bh af cf dgf ij iie ghe"},
      // level 29
      {Dishes, 29, 10, 24, 5.5, 2.5, "bgh hfe dgi bje cdf hfj gie cfe hje gfi", NoDustbin},
      {Likes, 23, 25, 19, 3, 1.5, "acf gfe bdd ghf ghj dgj bhj cie cfe cif hhf aif bcd bfe fff ahe ghe cde hfj age fje bdf ahe cde ghf"},
      {Coins, 579, 10, 18, 3, 1.5, "abd dhf hfj cfe ddh hfj cje hie ddf fje"},
      // level 30
      {Dishes, 28, 10, 20, 3.5, 1.8, "ace bgh dgi ahf dhj gge hfj abd jjj cbe", NoDustbin},
      {Likes, 9, 65, 19, 3, 1.5, "ace ade che gi gfi ghe bfj gf dh hff dge hj dfj ije bhi", Timed},
      {Coins, 887, 20, 22, 4.5, 2, "age bde bif ghf dhf ifj gif cdf cbe gje die gj dfj agg bcf he hhh afe dfe che"},
    },
  };
  // The object is static, so the reference stays good for the rest of the program and each call
  // returns the same one. Nothing is copied, and as it is const, callers cannot change what others
  // read.
  return data;
}
