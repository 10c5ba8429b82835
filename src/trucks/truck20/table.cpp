/*
 * Holds the fixed numbers of truck 20 as one read-only object: what can be bought, which items
 * each dish needs, and the orders of 90 shifts, three for each of 30 levels. The lists lean on
 * each other by position. A dish names its items by row, and a shift names its dishes by letter,
 * where a is the first dish and h the eighth. A row added, dropped or moved among the items or
 * dishes therefore changes what other entries mean, and whatever points at it has to change in the
 * same step.
 */
#include "trucks/table.h"
#include "trucks/truck20/chicken.h"

// clang-format off
const TruckData& truck20::table() {
  using enum item::Row;
  // Filled lists in an item row have equal length, three entries or two as for Rice, and an empty
  // {} keeps later lists in their own field. A dish's level is the highest among its items: Rice
  // 1, ChickenRaw 1, Noodles 9 and Lemon 5 give 9. Each group of letters in a shift is one order:
  // the first shift has eight, matching its third number, and ten letters against a goal of 9. A
  // Timed shift differs: 75 stands beside 18 groups. Letters wait for their dish's level, so h
  // starts at level 15.
  static const TruckData data = {
    .truck = 20, .name = "Crispy Chicken", .pack = 3, .cardPrize = {goods::Coins, 2000},
    .unknownName = "",
    .items = {
      {"Chicken Pan", "RZ1T20_M_ChickenPan.png", 1, {0, 2199, 8002}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
      {"Chicken Plate", "RZ1T20_S_ChickenPlate.png", 1, {0, 2199, 6501}, {}, {}, {}, {1, 2, 3}},
      {"Griller", "RZ1T20_M_KebabGriller.png", 3, {0, 2199, 9002}, {}, {7, 5, 3}, {20, 19, 18}, {2, 3, 4}},
      {"Kebab Plate", "RZ1T20_S_KebabPlate.png", 3, {0, 1802, 5999}, {}, {}, {}, {1, 2, 3}},
      {"Cappuccino Coffee Maker", "RZ1T20_M_CoffeeMaker.png", 1, {0, 2202, 7499}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
      {"Chicken Raw", "RZ1T20_S_ChickenRaw.png", 1, {0, 1799, 3301}, {2, 4, 6}},
      {"Pastry Oven", "RZ1T20_M_PastryOven.png", 15, {0, 2202, 5999}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
      {"Paneer", "RZ1T20_S_KebabPaneerRaw.png", 3, {0, 1501, 3499}, {8, 10, 12}},
      {"Meat", "RZ1T20_S_KebabChickenRaw.png", 7, {0, 1299, 2998}, {7, 9, 11}},
      {"Rice", "RZ1T20_S_KebabRice.png", 1, {0, 2499}, {7, 9}},
      {"Lemon", "RZ1T20_S_KebabLemon.png", 5, {0, 1998, 3001}, {5, 7, 9}},
      {"Pastry Plate", "RZ1T20_S_PastryPlate.png", 15, {0, 2401}, {7, 9}},
      {"Noodles", "RZ1T20_S_ChickenNoodles.png", 9, {0, 1999, 3201}, {5, 7, 9}},
      {"Cappuccino Cup", "RZ1T20_S_CoffeeCup.png", 1, {0, 2201, 3998}, {6, 8, 10}},
    },
    .dishes = {
      {"Crispy Chicken", "RZ1T20_R_CrispyChicken.png", 1, {Rice, ChickenRaw}},
      {"Crispy Chicken With Noodles", "RZ1T20_R_CrispyChickenNoodles.png", 9, {Rice, ChickenRaw, Noodles}},
      {"Crispy Chicken With Lemon", "RZ1T20_R_CrispyChickenLemon.png", 5, {Rice, ChickenRaw, Lemon}},
      {"Crispy Chicken With Noodles and Lemon", "RZ1T20_R_CrispyChickenNoodlesLemon.png", 9, {Rice, ChickenRaw, Noodles, Lemon}},
      {"Cappuccino", "RZ1T20_R_Coffee.png", 1, {CappuccinoCup}},
      {"Paneer Kebab", "RZ1T20_R_PaneerKebab.png", 3, {Paneer}},
      {"Chicken Kebab", "RZ1T20_R_ChickenKebab.png", 7, {Meat}},
      {"Purple Velvet Pastry", "RZ1T20_R_Pastry.png", 15, {PastryPlate}},
    },
    .key = "010102010210021220201212012111",
    .hard = "000000033030303003003030300013",
    .extra = "000010000000001000001000000000",
    .stations = {10, 20, 30},
    .places = {
      {220, 445}, {395, 445}, {570, 445}, {745, 445}, {920, 445}, {220, 242}, {445, 242}, {670, 242}, {895, 242},
      {220, 36}, {395, 36}, {570, 36}, {745, 36}, {920, 36},
    },
    .shifts = {
      // level 1
      {Dishes, 9, 8, 22, 4.5, 3, "a e ae e a e ae a"},
      {Coins, 100, 8, 22, 4, 2, "ae e a e a ae e a"},
      {Likes, 9, 9, 22, 4, 2.5, "ae a ee a e ae a ee a"},
      // level 2
      {Coins, 130, 8, 22, 4, 2.5, "ae a ee a a ee a ae"},
      {Coins, 175, 9, 22, 4.2, 2, "ae e a e ae aa e a ae"},
      {Coins, 200, 9, 22, 4, 2, "ee a ae e aa e aa e ee"},
      // level 3
      {Coins, 140, 9, 22, 4, 3, "f e aa ff ee af f ae fe"},
      {Coins, 200, 10, 22, 3.75, 2, "ff ae e af fe e ff e ae a"},
      {Dishes, 16, 10, 22, 3.75, 2, "fe aa ff ae e fe a ae fe f", NoBurntFood},
      // level 4
      {Dishes, 15, 10, 22, 3.6, 2, "af e ff ae e ff aa e fe af"},
      {Likes, 11, 11, 22, 3.6, 2, "ff a ae e afe f ae f fe a ff"},
      {Likes, 12, 12, 22, 3.6, 2, "f af ae fe a a ff ee af e ff aa"},
      // level 5
      {Coins, 300, 12, 22, 3.5, 2, "c ff ce e af c ff cfe ee af ff ce", NoDustbin},
      {Dishes, 22, 12, 22, 3.6, 2, "cc ff e ae fe ff ce afe e ac f cfe"},
      {Likes, 12, 12, 22, 3.6, 2, "ac f fe c af ee ff a c cfe af ff"},
      // level 6
      {Coins, 400, 13, 22, 3.5, 2, "cc e ffe ae ff ee ac ee ee af ff ace fe"},
      {Likes, 12, 12, 22, 3.5, 2, "afe ff ce cf ee e ff ae ce ee cf af"},
      {Coins, 425, 12, 22, 3.6, 2, "ffe ee ce af ee ee ac ce af cf ee cfe"},
      // level 7
      {Dishes, 25, 12, 22, 3.5, 2, "gg ee af ce ge e fge cc fe ee cg aae", NoDustbin},
      {Coins, 390, 13, 22, 3.5, 2, "gg cce af ee gf af cc ee a fff ee ee gge", NoDustbin},
      {Coins, 440, 13, 22, 3.6, 2, "gf ace ee ge fg ce ac fg ge aa c cge ee", NoDustbin},
      // level 8
      {Dishes, 27, 13, 22, 3.6, 2, "cc fge ag fe ee gf ee age e gf fg aa ge", NoDustbin},
      {Dishes, 30, 14, 22, 3.5, 2, "ag afe ee cg af ee ac gg ee fe cc fg ee afe"},
      {Coins, 525, 15, 22, 3.5, 2, "ace ff cf afe gg ee cce ge fg ae cc gg ffe ce ee", NoBurntFood},
      // level 9
      {Coins, 500, 15, 22, 3.5, 2, "bb gf ae bge gg df ee fe gge de bd gf ee aae cg", NoBurntFood},
      {Dishes, 33, 16, 22, 3.5, 2, "d fg bge de fg fge ee fg bg de ee fg abd gf ee gg", NoBurntFood},
      {Coins, 616, 15, 22, 3.5, 2, "ab dfg ee ff gg bb fe dde gg ae de fgf ee afe dg"},
      // level 10
      {Coins, 660, 16, 22, 3.5, 2, "bc dfe ee fg bd ff gge ae de fg cd ee dge bb fg ge", NoDustbin},
      {Likes, 20, 75, 22, 3.5, 2, "fge de cc ge ff ge cd ee aag bf gge bg bd eee ee gf ag gge", Timed | NoLostCustomer},
      {Dishes, 43, 80, 22, 3.5, 2, "cg ffe ee gg gge aa fge fg cc age de ff gg bbe ee", Timed | NoBurntFood},
      // level 11
      {Likes, 14, 15, 22, 3.6, 2.5, "dg ff cge fe ee aa dg ff bge bb gg bd fff ee ae", NoLostCustomer},
      {Dishes, 35, 16, 22, 3.5, 2, "fg bge df ee bd ge gf bde gg ff ab age ad ge ee dfe", NoDustbin},
      {Likes, 16, 16, 22, 3.5, 2, "bd fg gfe aa gg dd ee ff gge cc fge ee d ee af cg", NoBurntFood},
      // level 12
      {Likes, 17, 17, 22, 3.5, 2, "cge ff ffe dd ee ee dd ffe gg aaa de ee af cge gg af cge"},
      {Coins, 750, 18, 22, 3.6, 2, "ggg ee abd ee fff gg bde ee gfe ab gg aaa fg gf dde fg dfe ee", NoBurntFood},
      {Dishes, 46, 75, 22, 3.6, 2, "abd ge fff ab dg gge ff aaa ee fge cc dge af cg fge", Timed | NoDustbin},
      // level 13
      {Coins, 700, 17, 22, 3.5, 2, "aaa ff cc ee cge de bbg de fff aaa ccf gg ff gge ad gfe eee", NoBurntFood},
      {Dishes, 40, 17, 22, 3.4, 2, "bf ggg ee bde aa af gge ff afe ee dd age ee fgf cg cc dge", NoDustbin},
      {Likes, 16, 16, 22, 3.6, 2, "fgf cd eee ee acd aa ffe ggg de cd cg ffe ge eee dg af", NoBurntFood},
      // level 14
      {Dishes, 42, 18, 22, 3.5, 2, "ae gg bde ff bge fg abd fg fg eee ddd ee dge ee af cg cc ggg"},
      {Coins, 777, 18, 22, 3.4, 2, "acd gge ff eee ee dd aa fff gg ce cd afe gg fe dde be fgf dd", NoBurntFood},
      {Likes, 18, 19, 22, 3.5, 2, "ee gfg af bd bge fgg ee abd fe bfe de ee ff eee dg dd gfg ee ae"},
      // level 15
      {Coins, 850, 19, 22, 3.4, 2, "he cde gf gfe he acd fg ee dhe he cg cce gg ffe ah ch gfe gf dd", NoBurntFood},
      {Dishes, 46, 19, 22, 3.4, 2.5, "gh afe fg ahe gf dg afh be bd fhe gf eee af bhe he ggf dg afh ce", NoDustbin},
      {Coins, 1160, 90, 22, 3.5, 2, "ah bde hh gg ff aaa gh fh eee ddd cc fgf cd dhe ad dhe ee fhe dfg abe", Timed | NoBurntFood},
      // level 16
      {Dishes, 54, 22, 22, 3.4, 2, "eee ff ggg dh bf fgh fh bde ff ee bd ace gh gf ahe he cd ace gg ffh ahe ddd"},
      {Coins, 1100, 22, 22, 3.4, 2, "ahe cg ff gge dh ade cg cge he ahe dd bge fe fff bd afh ee gfh ee dh ah dfe"},
      {Likes, 22, 22, 22, 3.4, 2, "ah ade gf fg abd ge gfh fg aaa de fh ge dhe ac dge afh ee eee de hh ah afg"},
      // level 17
      {Coins, 1000, 20, 22, 3.4, 2, "dfe he cf dgh ee he cde df fh ggg fh dge ff dhe ggg cd dfe fe fgh de"},
      {Likes, 19, 19, 22, 3.5, 2, "ad ffe gh cge ee fg bh ghe ccc ee dgh he ag dfe bd fgh gg eee ah", NoLostCustomer},
      {Dishes, 42, 20, 22, 3.2, 2, "aa ff hh dd gg bb eee hh gg aa cc dd ggg hh fff gg dd aa ee hh", NoDustbin},
      // level 18
      {Dishes, 30, 12, 22, 3, 2, "ah ggg hh fff dd ee ccc eee hh gfg hh dhe", NoBurntFood},
      {Coins, 1500, 25, 22, 3.3, 2, "bbb hh gfe bfg dh hh ffe df ggg bd dfe ch cdg gf fff ddd hh hh afe fff cg hhe df agh dd", NoDustbin},
      {Likes, 18, 18, 22, 3.3, 2, "d hh fge bg dhe fg bf hhe eee bd ab gge hh agh gg acd hh fff", NoLostCustomer},
      // level 19
      {Dishes, 60, 24, 22, 3.4, 2, "che df ag hh cde ggg de fff cge aa hh fgf ag ghe df bbe ee gfg dh agh bbb ee ggg ff"},
      {Coins, 1300, 24, 22, 3.4, 2, "he ccc df age bb gh fgh dg ffh cc ff dfe gh dfe ghe bf bde bg aaa gf bfe hh dh eee"},
      {Coins, 1025, 18, 22, 3.3, 2, "cg dfe ee eee ch cdh dg ffg de ghe abd ce he ggg df dge fh dfh", NoBurntFood},
      // level 20
      {Likes, 16, 16, 22, 3.3, 2, "gfe ac dhe aa fgh ee gg hh ffh dd ae bbf gh gge bf agh", NoLostCustomer},
      {Coins, 1660, 27, 22, 3.3, 2, "cg dge fh agh dd eee gf acd fh dgh dfe he fff cg agf ghe ff bbe aa ggg he bfh eee df gh aaa ff", NoLostCustomer},
      {Likes, 18, 60, 22, 3.3, 2, "bfe cb dhe ee fgh hh ag ggg he ag bde hh ghe abe bge", Timed | NoDustbin},
      // level 21
      {Dishes, 62, 25, 22, 3.3, 2, "hh fff ggg cc aaa ee eee dd fgh cg bbb df aae df hh gge dd hhe hh aaa bd ggh ff hh ffh"},
      {Likes, 21, 80, 22, 3.4, 2, "afe bb dge hh ddh dg fff hh bd age ee hh bge ee bge ggg dh aae he hh fg", Timed | NoLostCustomer},
      {Dishes, 44, 18, 22, 3.3, 2, "gf cdh ag cgh ee hhh ac df dge hh bdh ae afg gf fgh ee cge df", NoDustbin},
      // level 22
      {Likes, 24, 24, 22, 3.3, 2, "acd fe ggg he hh hhe bf dde gf ggg bce dh fge gg aah gge ee fff cg cge hh he dge ee", NoLostCustomer},
      {Likes, 24, 25, 22, 3.3, 2, "cge gf cch bd eee bf bge aa ggg af cge gh ggh af acd de bbe df gge fg aaa hhe fge cc ddh", NoBurntFood},
      {Dishes, 27, 12, 24, 3, 3, "bf cg dhe dd ee hh hh bd cd eee ad gfg"},
      // level 23
      {Dishes, 35, 75, 22, 3.4, 2, "ge gh fff bc dhe ab cd fge hh cg cde ag ddd fg he ee", Timed | NoBurntFood},
      {Coins, 1330, 24, 22, 3.3, 2, "af cg he gfg ddd ee fgh ee eee ee dfh fg fgf ah cce bd fgh hh fg bhe aa gg ffh dhe", NoDustbin},
      {Likes, 14, 14, 22, 3.3, 2, "bh abd de aa afe cb de gfe fg bge ge hhe bh eee", NoLostCustomer},
      // level 24
      {Dishes, 38, 16, 22, 3.2, 2, "dh hhe ff gg ee hh ccc gf gfg dh fe fgh gh fge ace fg"},
      {Likes, 13, 13, 22, 3.3, 2, "abf acg hh he fg bf cg ddd fe ghe ge ag ggh"},
      {Coins, 665, 15, 22, 3.2, 2, "bff cgg dd ahe ee hh bbf ccg de dg hh aae bf dhe ee"},
      // level 25
      {Dishes, 50, 20, 22, 3.3, 2, "afe hh cge eee ee dd fge eee he aae gg afe cg ee eee ge ggg cd acd hhe", NoLostCustomer},
      {Likes, 12, 13, 22, 3.3, 2, "aa ggg cc ff ee gfe ee dd cc gge hh cgh acd", NoBurntFood},
      {Dishes, 35, 14, 22, 3.1, 2, "hhe ag cbe dg ce ggg fe hh gfg ade dg abd cc dgf", NoDustbin},
      // level 26
      {Coins, 850, 14, 22, 3.2, 2, "gg eee bh bde bf ffe dg ggg bdf cdg he acd ee fg"},
      {Dishes, 32, 13, 22, 3.2, 2, "eee gg ff gfe dh cc hhh cg cgg dff hh fgf ge"},
      {Likes, 23, 23, 22, 3.2, 2, "fg ce cbd fe gge af cge gf cc ggg df ae hhe ff abd dg ggh fg aaf ccg de gh hhe"},
      // level 27
      {Dishes, 42, 18, 22, 3.3, 2, "gg ff bf dge fg fge gf ace ee fge acd ggg he fff fe ah ghe bfe"},
      {Coins, 615, 15, 22, 3.2, 2, "ggg fff he cc dge hh hhh fg fge bf dd gge ff cge hh"},
      {Likes, 16, 65, 22, 3.2, 2, "cf aaa cd fg gge gf cde cg gf cge", Timed},
      // level 28
      {Coins, 675, 11, 22, 3.2, 2, "fe cge bd cge eee af cg hhh dg ggh bff", NoDustbin},
      {Dishes, 60, 25, 22, 3.2, 2, "cc ggg ddd ff ff ccc gg gg hhh aaa hh fff gg bbb dd hh aa ggg ff ddd hh eee ee cc bb", NoDustbin},
      {Dishes, 24, 10, 22, 3.2, 2, "ahe gfg dh dg eee fg fg cge fe dd", NoDustbin},
      // level 29
      {Coins, 380, 10, 22, 3, 2, "ee cg dfe fg gfe hhh hhe af cgf dfg", NoDustbin},
      {Likes, 17, 18, 22, 3.2, 2, "ccg ddf ee ggg fe he cg dfe fg ghe fg ach cf dge gfh ae abe fg"},
      {Likes, 30, 30, 22, 3.4, 2, "abd ff gge bf dge ff gg abd gf fge hhh he fgf ad cde eee af cge dd fge dge aa ggh ae ddd cg ggg hh hh aae"},
      // level 30
      {Coins, 506, 12, 22, 3.1, 2, "cg ddg bf bde fg ffe ab bhe gf hh hhe af"},
      {Likes, 11, 11, 22, 3.3, 2, "aa bfe cd cge cc hhe gg ffe cd fge fgh"},
      {Dishes, 27, 12, 22, 3.2, 2, "abe fg gf ace hh ee eee df fhe ggg dd dfe", NoBurntFood},
    },
  };
  // The reference points at the function's own static, which is built once and lives until the
  // program ends, so a caller may keep it and must not delete it. The object is const and shared,
  // so a player's progress, such as an upgrade already bought, cannot be stored in it and has to
  // live elsewhere.
  return data;
}
