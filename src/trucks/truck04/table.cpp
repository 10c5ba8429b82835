/*
 * Holds the fixed data of truck 4: the items with their values in groups of three, the dishes made
 * from them, and thirty levels of three shifts each. The parts lean on each other by position and
 * by name. A dish lists its ingredients as item rows, with the plate it is served on after them if
 * it has one, and the shifts carry a goal, some numbers, a string of orders and optional flags.
 * All of it is built on the first call to table(), and later calls hand back the same object.
 */
#include "trucks/table.h"
#include "trucks/truck04/meat.h"

// clang-format off
const TruckData& truck4::table() {
  using enum item::Row;
  // The item rows must stay in the order of item::Row, because the dishes refer to them by that
  // number. The using line above matters too: MeatPlate is also an Id of this truck, with value
  // 10, and the local name makes it row 2 here. Empty braces in an item row hold a place, so the
  // groups after them still land in the right field. Order letters run from a to i, as many as the
  // nine dishes: g, the seventh, first turns up in level 5, and the seventh dish carries a 5.
  static const TruckData data = {
    .truck = 4, .name = "Meat", .pack = 2.6f, .cardPrize = {goods::ExtraChance, 1},
    .unknownName = "Item",
    .items = {
      {"Griller", "RZ1T4_UP_Grill.png", 1, {0, 1198, 4598}, {}, {5, 4, 3}, {20, 19, 18}, {1, 2, 3}},
      {"Fry Pan", "RZ1T4_UP_FryPan.png", 1, {0, 1498, 4799}, {}, {5, 4, 3}, {20, 19, 18}, {1, 2, 3}},
      {"Meat Plate", "RZ1T4_UP_MPlate.png", 1, {0, 1499, 4199}, {}, {}, {}, {1, 2, 3}},
      {"Sandwich Plate", "RZ1T4_UP_SandPlate.png", 1, {0, 1197, 3999}, {}, {}, {}, {1, 2, 3}},
      {"Green Sauce", "RZ1T4_UP_GSauce.png", 3, {0, 1098, 3297}, {5, 7, 9}},
      {"Whip Cream", "RZ1T4_UP_Cream.png", 5, {0, 1397, 3897}, {5, 7, 9}},
      {"Meat Raw", "RZ1T4_UP_MRaw.png", 1, {0, 1198, 3499}, {8, 10, 12}},
      {"Bread", "RZ1T4_UP_Bread.png", 1, {0, 1399, 3697}, {8, 10, 12}},
      {"Juice Jug", "RZ1T4_UP_JJug.png", 8, {0, 1397, 4098}, {}, {7, 5, 3}, {}, {1, 2, 3}},
      {"Cheese", "RZ1T4_UP_Cheese.png", 11, {0, 1196, 3198}, {4, 6, 8}},
      {"Pork", "RZ1T4_UP_Pork.png", 13, {0, 1199, 3499}, {5, 7, 9}},
      {"Juice Glass", "RZ1T4_UP_JGlass.png", 8, {0, 1499, 2998}, {10, 12, 14}},
    },
    .dishes = {
      {"Grilled Meat", "RZ1T4_R_Meat.png", 1, {MeatRaw}, MeatPlate},
      {"Grilled Meat With Sauce", "RZ1T4_R_MeatGSauce.png", 3, {MeatRaw, GreenSauce}, MeatPlate},
      {"Grilled Meat With Cheese", "RZ1T4_R_MeatCheese.png", 11, {MeatRaw, Cheese}, MeatPlate},
      {"Grilled Meat Combo", "RZ1T4_R_MeatCombo.png", 11, {MeatRaw, GreenSauce, Cheese}, MeatPlate},
      {"Jingle Juice", "RZ1T4_R_SandJuice.png", 8, {JuiceGlass}},
      {"Sandwich", "RZ1T4_R_Sand.png", 1, {Bread}, SandwichPlate},
      {"Sandwich With Cream", "RZ1T4_R_SandCream.png", 5, {Bread, WhipCream}, SandwichPlate},
      {"Sandwich With Pork", "RZ1T4_R_SandPork.png", 13, {Bread, Pork}, SandwichPlate},
      {"Sandwich Combo", "RZ1T4_R_SandCombo.png", 13, {Bread, WhipCream, Pork}, SandwichPlate},
    },
    .key = "001012121211221222110112212211",
    .hard = "000003003000003033030000000300",
    .extra = "010000000000000010001000000000",
    .stations = {10, 20, 30},
    .places = {
      {240, 442}, {458, 442}, {673, 442}, {885, 442}, {240, 239}, {458, 239}, {673, 239}, {885, 239}, {240, 34},
      {458, 34}, {673, 34}, {885, 34},
    },
    .shifts = {
      // level 1
      {Coins, 59, 6, 22, 5.2, 3, "a f a f af a"},
      {Coins, 68, 7, 24, 5.2, 2.5, "ff a f ff a af f"},
      {Coins, 79, 8, 22, 4.75, 2, "ff f f af a a a ff"},
      // level 2
      {Coins, 94, 9, 22, 5.1, 2, "f aa aa a f af a f a", PaysAnyway},
      {Coins, 90, 8, 22, 5.1, 2, "ff a ff a f af a a"},
      {Coins, 128, 9, 20, 4.7, 2, "ff f a af f a aa a f"},
      // level 3
      {Coins, 99, 11, 22, 4.7, 2, "a ff a f f a f a aa aa a"},
      {Coins, 120, 10, 22, 4.6, 2, "b bf af f bb f af a bf f"},
      {Coins, 199, 11, 20, 4.6, 2.5, "bb ab f b b b ff f bf b ff", PaysAnyway},
      // level 4
      {Likes, 8, 10, 22, 5, 2, "aa bf b f bf a f f a aa"},
      {Likes, 9, 11, 26, 5, 3, "af f ff b f bb b f f f bb"},
      {Likes, 10, 12, 24, 5.5, 3, "b f bf bf b aa ff a f b bf aa"},
      // level 5
      {Dishes, 9, 9, 20, 4.5, 2, "g ag f bg a f aa bg bb"},
      {Dishes, 13, 10, 20, 4.6, 2, "g bg f a f bbg a af bg aa"},
      {Dishes, 12, 10, 20, 4.5, 2, "fg aa a ag g bg bg bg aa bf"},
      // level 6
      {Coins, 235, 12, 22, 4.4, 2, "ab bb gf bf aa fg ab gg fg g f ab", PaysAnyway},
      {Coins, 370, 85, 20, 4.5, 2, "fg af ab ag a bb af fg ba aa bb bg", Timed},
      {Coins, 470, 13, 22, 4.6, 2, "bb af ba ag ba bb fg bf gg gb ag bg bg"},
      // level 7
      {Coins, 232, 10, 20, 4.5, 2, "bf gg bb a aa af ag bg f ag"},
      {Coins, 348, 70, 20, 4.5, 2, "gb a fg bb ff ff g gb bg b b ag", Timed | NoDustbin},
      {Coins, 399, 12, 22, 4.5, 2, "ag b aa b bf gg bg af bg bg g aa", NoLostCustomer},
      // level 8
      {Dishes, 20, 12, 22, 4.4, 2, "e ae fg af be ab ge af gg be bb fe"},
      {Dishes, 19, 12, 20, 4.2, 2, "fae be ff bb fa ee ag ab ab fe fg b"},
      {Dishes, 21, 11, 20, 4, 2.5, "gge be ae ee fe ae bg af ff ff fg", NoDustbin},
      // level 9
      {Likes, 12, 13, 21, 4.5, 3, "ae ff ge fe fa fg af ge fe ee gg be af"},
      {Likes, 12, 15, 24, 4.5, 2, "be ae fe bb ee ge bee gg ee bfb b ge ge ae e", NoDustbin},
      {Likes, 15, 15, 24, 4.3, 3, "bg bf bg aee b ee be gg ag ee fe ffe af fa ee", NoDustbin},
      // level 10
      {Coins, 420, 85, 22, 4, 2, "aa fg aa bf ge ee be ff af ae ge ge af fe", Timed},
      {Coins, 398, 13, 20, 4.2, 3, "be ge af gee bb ab be ba fe aa fe ee be", NoBurntFood},
      {Coins, 410, 13, 20, 4.4, 2, "ee fe fg fge ab bg bb af ge ae be ge ff"},
      // level 11
      {Coins, 520, 14, 20, 3.9, 2, "de ade gg bd de dg fe ae dg ff de bg ff afe"},
      {Dishes, 27, 14, 22, 4, 2, "ad bd ag fe aa ae df dfb bf bg ee ee bfg de", NoDustbin},
      {Likes, 13, 15, 22, 4, 3, "ad ae dg ag da dd ee be df fa de aa bb ad ab"},
      // level 12
      {Coins, 585, 85, 22, 4, 2, "ae bf bf afg abe bb ee ee bf fe ee fee gd gd ad", Timed},
      {Coins, 640, 15, 20, 4, 2, "ee de ae ae ee fb ag dd fge bbe ad be be ff de"},
      {Dishes, 28, 14, 20, 4, 2, "aa fg gfe af ee af be fe dd gd dfe bg bde ab"},
      // level 13
      {Dishes, 29, 14, 22, 3.9, 2, "i ie afe gi ee abd gi ae di ff gi afe bie dde"},
      {Dishes, 28, 15, 20, 4.2, 3, "ie fgg ii di bb gd bb ff be bi die be fda ab ibe"},
      {Dishes, 33, 15, 22, 4.1, 3, "hi fe bhe di afe di bh hie aae bh di ee aa hie fh", NoDustbin},
      // level 14
      {Coins, 656, 15, 20, 3.9, 2.5, "de dg bie gg abi gf fge be ae ee bi di ab dd aa"},
      {Likes, 12, 15, 22, 3.9, 2.5, "af fff aaa ee ad de ie ccc gge ddd ee ee fg die cg", NoDustbin},
      {Coins, 650, 14, 20, 4.1, 2, "bge ii die ba af bde ff gg be ga fdf af ge ge"},
      // level 15
      {Likes, 13, 15, 24, 4, 2.5, "df ii de ee be aae be ge bf ee ee ga af ae aee", NoDustbin},
      {Likes, 14, 16, 22, 4, 3, "ii be ba ii bi fe ai dfg adi ff ae bdf gi di fe ee", NoDustbin},
      {Likes, 15, 16, 24, 3.9, 2, "gie de ie ad ae aa de aa af bg dg gie ae aa fa gg", NoBurntFood},
      // level 16
      {Coins, 700, 16, 20, 3.8, 3, "df de ide ie ee bf if ae aaa dd iie be fe ddd fi ai"},
      {Likes, 14, 16, 22, 3.9, 2.5, "af de ge eee bee bb fdb di dg fge ie bb db fie bg aa", NoBurntFood},
      {Dishes, 31, 14, 20, 3.8, 2.5, "fg fee aee cgc ff ee de de ie acd ii fee ie aa", NoDustbin},
      // level 17
      {Coins, 620, 69, 22, 3.8, 3, "bb aa ffe fie dfg ge ge ai ae ee dd gee ae ia da", Timed},
      {Coins, 700, 16, 20, 3.8, 2.5, "ee ag ba gg aae bd aa bf be ge ee gie di gie fe gf"},
      {Dishes, 33, 14, 20, 3.8, 3, "dii adh df ie id bhe dfh eee afi bbh ah dd ee ae", NoBurntFood},
      // level 18
      {Dishes, 29, 13, 20, 3.6, 3, "dee ee fa aie ag age bf aie bgi gg fee ii ig", NoDustbin},
      {Dishes, 23, 60, 20, 3.6, 2, "fie he ee dfe ee dd afh hag ab be be", Timed | NoBurntFood},
      {Dishes, 32, 16, 20, 3.5, 2.5, "cd cd hie ee bf he cfe bbb bee bcc cf ie bc bdg bb ee"},
      // level 19
      {Coins, 550, 72, 20, 3.7, 3, "fee bc ie ee hf ee aa ag ige he ff cie he de bee", Timed},
      {Coins, 750, 16, 22, 3.6, 3, "iee ff ce dh ee ie ce be bfe di aa ai adf ie ahi ccc"},
      {Likes, 13, 17, 22, 3.6, 2, "cc afi ge cd ie cd bfe ade ee ch dfh ee de cc ab ge bcg"},
      // level 20
      {Coins, 850, 16, 22, 3.5, 2, "hg he ie die ee cfg gi ff fe cc ge ac agg gg hie bgi"},
      {Coins, 888, 18, 22, 3.5, 2, "ff ae dg ie hh fh ghe bge dd dg hhi df he ade aa ee gh bg"},
      {Dishes, 36, 75, 20, 3.4, 3, "ii ade ce cf dg ge dd df dd ge afe gge ag dgi cf aa bi ge", Timed | NoLostCustomer},
      // level 21
      {Coins, 727, 16, 22, 3.6, 2, "aie be cc aa bee ahe hh df eee cie ce fe af ce ie bd"},
      {Coins, 723, 75, 22, 3.6, 3, "ee aa afi if ie fe eee ab fh adi ba fe fhe bha ee", Timed | NoDustbin},
      {Likes, 12, 14, 20, 3.5, 2.5, "dfi ie die fe ffe ee fee ddf ee dii ie af ae ee", NoDustbin},
      // level 22
      {Dishes, 37, 18, 22, 3.4, 2, "ie bg bfi fie bb gf ii aa he ff dh he ac bhe cc dg ce fii"},
      {Dishes, 36, 17, 20, 3.4, 3, "hie bee ab ee cce ee de ae hb af aa bid fgd dh bd ee ge", NoLostCustomer},
      {Dishes, 32, 14, 22, 3.4, 3, "cg ie bee ee aci bd af aa hii ce cee dh bbb fhe", NoLostCustomer},
      // level 23
      {Coins, 724, 75, 20, 3.5, 2.5, "die ccf ee fe cfi ad ae dh ade adf ahe ee cc ee ie ce", Timed | NoDustbin},
      {Coins, 599, 70, 20, 3.4, 2.5, "ha ee ce ahf ii ee bd ee die de cdh ab ad bdi bfe ie cd", Timed | NoLostCustomer},
      {Dishes, 35, 16, 20, 3.4, 3, "ce cd be ge fhi cc ai ggh be fi cc ie ad ee gge hh", NoBurntFood},
      // level 24
      {Coins, 730, 17, 20, 3.3, 2.5, "de bff abe ae ai hf ddh dee ie di ii hee be fi ii hh dd", NoBurntFood},
      {Coins, 599, 15, 20, 3.1, 2.5, "ee ii adi fe adf die dee aa fe iie dae aaf ae ii df"},
      {Dishes, 33, 15, 20, 3.2, 2.5, "aa die fie hh ce df ae gg hh ag abd abi gc he bcg", NoDustbin},
      // level 25
      {Likes, 14, 18, 22, 3.6, 2, "fe bd bfe ci ce aaa ca bd bb aaa dd gg bi di bd hhe ab fe"},
      {Likes, 13, 14, 22, 3.5, 2.5, "fe bh ab gee bh ce af hd ff bgi gg df bdf ii", NoBurntFood},
      {Likes, 14, 15, 21, 3.5, 3, "ae fg ee fee fg igc ie ad dd ci ad ee af ce gg", NoDustbin},
      // level 26
      {Dishes, 29, 13, 22, 3, 2.5, "fi bbi hh he ai ee dhe ffe adf aa hie dii aah"},
      {Dishes, 31, 14, 20, 3.2, 3, "ie gg dd dh abc ee fgg fie dae bce bhe de iee cf", NoBurntFood},
      {Dishes, 33, 14, 23, 3, 2, "ae aii fe aci che ab cfe df gg ii bgi ig dd ai", NoBurntFood},
      // level 27
      {Likes, 13, 15, 25, 3.2, 2.5, "dg di cc iii ad gee df ae ade ae ee cc af acg cge"},
      {Likes, 9, 13, 25, 3.3, 2.5, "dia fe fe dff ad ifc ee ce ee dhh ee ce fe"},
      {Likes, 8, 12, 25, 3.3, 2, "ah dch hee die ab iie bch cc ff hh ae ffh"},
      // level 28
      {Likes, 10, 15, 25, 3.5, 2.5, "de afb ii hh ii ge cd ee bc bcd hie cee age ce bi"},
      {Coins, 499, 11, 20, 3.3, 2, "cc cge ba cii afh fhe ee ccd cc ce cch", NoBurntFood},
      {Likes, 15, 19, 25, 3.1, 3, "cee ge cgh bbe ee ee ab ee ee aah age bie acd cd fe fee aie ii ac"},
      // level 29
      {Likes, 14, 18, 22, 3, 2, "ce bch ee bii ah aa ib ff de ddh cci cc abe ie fb dee dd fe"},
      {Likes, 14, 18, 25, 3, 2, "ee abe bi dd dh dfe aaf fii aa adf de bh ae dfg hh dg bdi af"},
      {Likes, 14, 18, 25, 3, 2, "ag de dfe af de ibe ii bde cie dc gi di cc hh fi hh fce ag"},
      // level 30
      {Coins, 505, 10, 18, 3, 2, "af aie de eee ee dda aie ade ae fii", PaysAnyway},
      {Dishes, 33, 14, 18, 2.9, 2, "aff cd dfh ii adi fi ade ach dd ee ie bbe ad df", NoDustbin},
      {Likes, 7, 10, 25, 3, 2, "ii dd di ee de iii ee ddd ee iii"},
    },
  };
  // The reference stays good for the rest of the run because data is static. It is const and
  // shared by all callers, so whatever changes during play has to be kept somewhere else.
  return data;
}
