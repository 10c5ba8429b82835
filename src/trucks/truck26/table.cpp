/*
 * Holds the fixed data of truck 26 in one constant table: what can be bought, which dishes can be
 * made from it, and the ninety shifts that make up thirty levels. The three parts lean on each
 * other. A dish names the items it is made of, and a shift spells its orders in letters that stand
 * for dishes by their place in the dish list. Moving a dish therefore changes the meaning of the
 * order strings, and moving an item's level affects the dishes that use it. No game logic runs
 * here; a call just hands out the table.
 */
#include "trucks/table.h"
#include "trucks/truck26/crab.h"

// clang-format off
const TruckData& truck26::table() {
  using enum item::Row;
  // Built once, on the first call. A dish's level is the highest among its parts: crab 1, sauce 11
  // and spinach 5 give 11. Within an item, the lists that aren't empty are equally long, so a new
  // grade needs an entry in each. Letters count from the first dish, so "ae" is a crab and an
  // orange juice, and j, the tenth, first appears in level 18. The opening shift has 8 groups,
  // matching its third number, and ten letters against a target of 9. Shift rows carry no level
  // number, just their position, three to a level.
  static const TruckData data = {
    .truck = 26, .name = "Crab", .pack = 3.7f, .cardPrize = {goods::NoBurn, 1},
    .unknownName = "",
    .items = {
      {"Crab", "RZ1T26_M_CrabPan.png", 1, {0, 1002, 9001}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
      {"Crab Storage", "RZ1T26_S_CrabRaw.png", 1, {0, 1198, 3001}, {8, 10, 12}},
      {"Griller", "RZ1T26_M_KrasatoGriller.png", 3, {0, 1499, 8001}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
      {"Juice Jug", "RZ1T26_M_JuiceJug.png", 1, {0, 1201, 7499}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
      {"Juice Glass", "RZ1T26_S_JuiceGlass.png", 1, {0, 1799, 5001}, {8, 10, 12}},
      {"Krasato Storage", "RZ1T26_S_KrasatoRaw.png", 3, {0, 998, 2999}, {8, 10, 12}},
      {"Fridge", "RZ1T26_M_CupCakeFridge.png", 9, {0, 1799, 5999}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
      {"CupCake Plate", "RZ1T26_S_CupCakePlate.png", 9, {0, 1801, 5001}, {8, 10, 12}},
      {"Boiler", "RZ1T26_M_NoodleBoiler.png", 15, {0, 1999, 5499}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
      {"Noodle Plate", "RZ1T26_S_NoodlePlate.png", 15, {0, 1801}, {8, 10}},
      {"Spinach", "RZ1T26_S_CrabSpinach.png", 5, {0, 901, 2499}, {2, 4, 8}},
      {"Dip", "RZ1T26_S_KrasatoDip.png", 7, {0, 799, 1799}, {5, 7, 8}},
      {"Sauce", "RZ1T26_S_CrabSause.png", 11, {0, 1099}, {4, 6}},
      {"Cheese", "RZ1T26_S_NoodlesCheese.png", 18, {0, 2499}, {5, 7}},
      {"Krasato Plate", "RZ1T26_S_KrasatoPlate.png", 3, {0, 2002, 5001}, {}, {}, {}, {1, 2, 3}},
      {"Crab Plate", "RZ1T26_S_CrabPlate.png", 1, {0, 1802, 5499}, {}, {}, {}, {1, 2, 3}},
    },
    .dishes = {
      {"Crab", "RZ1T26_R_Crab.png", 1, {CrabStorage}},
      {"Crab With Sauce", "RZ1T26_R_CrabSause.png", 11, {CrabStorage, Sauce}},
      {"Crab With Spinach", "RZ1T26_R_CrabSpinach.png", 5, {CrabStorage, Spinach}},
      {"Crab With Spinach and Sauce", "RZ1T26_R_CrabSpinachSause.png", 11, {CrabStorage, Sauce, Spinach}},
      {"Orange Juice", "RZ1T26_R_OrangeJuice.png", 1, {JuiceGlass}},
      {"Krasato", "RZ1T26_R_Krasato.png", 3, {KrasatoStorage}},
      {"Krasato Dip", "RZ1T26_R_KrasatoDip.png", 7, {KrasatoStorage, Dip}},
      {"CupCake", "RZ1T26_R_CupCake.png", 9, {CupCakePlate}},
      {"Noodles", "RZ1T26_R_Noodles.png", 15, {NoodlePlate}},
      {"Noodles With Cheese", "RZ1T26_R_NoodlesCheese.png", 18, {NoodlePlate, Cheese}},
    },
    .key = "001210101001100201200120102110",
    .hard = "000030000000300300303030303030",
    .extra = "000001000000000000010000000100",
    .stations = {10, 20, 30},
    .places = {
      {180, 445}, {370, 445}, {560, 445}, {750, 445}, {940, 445}, {180, 242}, {330, 242}, {480, 242}, {630, 242},
      {780, 242}, {930, 242}, {180, 36}, {370, 36}, {560, 36}, {750, 36}, {940, 36},
    },
    .shifts = {
      // level 1
      {Dishes, 9, 8, 23, 4.2, 3, "a e a ae e a ae e"},
      {Dishes, 11, 9, 22, 4, 2, "ae e a e ae a e ae e"},
      {Dishes, 13, 10, 22, 4, 2, "aa e e ae a ae e aa e ae"},
      // level 2
      {Coins, 99, 9, 22, 4, 2, "ae e a ae e aa e ae a"},
      {Coins, 124, 10, 22, 4, 2, "aa e ae e aa e ae a ae ee"},
      {Dishes, 12, 10, 26, 4.5, 2, "a e ae a ee aa e aa ee a"},
      // level 3
      {Dishes, 13, 10, 22, 3.9, 2.5, "f e ae f aa f ae a fe ae"},
      {Coins, 149, 11, 27, 4, 2, "fe a ae fe a f ae fe a fe af"},
      {Dishes, 15, 11, 22, 3.9, 2, "af e ae e ff ae a ee af ae f"},
      // level 4
      {Dishes, 17, 11, 22, 3.9, 2, "af e e fe aa f ee af ae fe af"},
      {Coins, 221, 11, 27, 4.5, 3, "aa f ee af ae f ae ff ee ae f", NoBurntFood},
      {Likes, 9, 12, 22, 4, 2, "af e ae a fe aa f fe ae fe aa e"},
      // level 5
      {Dishes, 17, 12, 22, 3.8, 2.5, "c fe ce f ae c fe a ff c ee ac"},
      {Dishes, 19, 12, 22, 3.8, 2, "ce fe aa ae e cf ee aa fe cc e f"},
      {Coins, 274, 11, 22, 3.9, 2, "ac fe ee ce ffe aa ce ee ff cce e", NoDustbin},
      // level 6
      {Likes, 10, 13, 22, 3.9, 2, "aa fe ce ff ee ac fe e cf fe aa fe e", NoDustbin},
      {Coins, 273, 14, 22, 3.9, 2, "cc e ff ae aa fe e cfe ee f aa e cf ae", NoDustbin},
      {Likes, 12, 14, 22, 3.9, 2, "cf ee c f fe aae c fe cf ae ee ac f fe"},
      // level 7
      {Dishes, 26, 14, 22, 3.8, 2.5, "g aa ee ge cc gg ee fe aa ce gg ae ee cg"},
      {Likes, 13, 15, 22, 3.8, 2.5, "ge a ce cg ee ff ae cg ee cc ff e cg ee fe"},
      {Coins, 444, 15, 22, 3.8, 2, "aa ee gge cc g cg ae ee gg ee ge af ge ee f"},
      // level 8
      {Coins, 399, 15, 22, 3.8, 2, "cc e gg aae fe cf ee ge aa cge aa g ae ee cg"},
      {Dishes, 29, 15, 22, 3.8, 2, "afe e cc gg ae cg ee ac ge af ee ac fg ee cc"},
      {Coins, 409, 15, 22, 3.8, 2, "aa fe fg cce ee ee aa fg ac ee ge ee cf cg ee", NoBurntFood},
      // level 9
      {Dishes, 31, 16, 22, 3.8, 2.5, "h afe ge cc he gg ee h ffe ce aa he cg ge af he", NoBurntFood},
      {Coins, 549, 16, 22, 3.9, 2, "aa he gg ee ce cg he cc ge ch ee ff he aae ge ce", NoBurntFood},
      {Coins, 574, 18, 21, 3.8, 2, "h ace fg ee ee cg fh af cce ee he ee aa cg fhe ee cc gg", NoLostCustomer},
      // level 10
      {Coins, 554, 17, 23, 3.8, 2.5, "cc gg he cge aa cg gg he ff he aa ge cg afe ee gg hh", NoLostCustomer},
      {Dishes, 34, 16, 22, 3.75, 2, "ghe aa fge cc ee fg ac hhe ge aa ch fe ace gg he af", NoBurntFood},
      {Coins, 524, 14, 22, 3.75, 2, "cc ff ahe ac fg af cg hhe ee aaa he ae be cfh", NoBurntFood},
      // level 11
      {Coins, 749, 17, 22, 3.75, 2, "ab de ff ahe bf ff ahe ge bb dhe fg bd ghe ee ab dg ghe", NoBurntFood},
      {Coins, 629, 17, 22, 3.7, 2, "bd ffe he gg aae he fge bb fhe bb gge aa de fhe he ee gge", NoBurntFood},
      {Dishes, 38, 17, 20, 3.6, 2, "cde ee fh aaa gg he cd fg ahe cc ggg he dd ee aah ee ace", NoLostCustomer},
      // level 12
      {Coins, 749, 18, 22, 3.5, 2, "bb hhe af ee fh abd he gg aaa he ff cd fge hh cg dd gge dhe", NoBurntFood},
      {Coins, 499, 12, 22, 3.25, 2, "fg ab eee hh acd fg bf hhe bb aae gg fff", NoDustbin},
      {Coins, 749, 18, 21, 3.25, 2, "ffh dd cc eee gg gg cce dh dg gge cd fge hh gg cce cg cge dg", NoBurntFood},
      // level 13
      {Dishes, 44, 19, 22, 3.5, 2, "cge he afh cc gg aaa hh ggg ee ee fff hh ddd hh eee af bg gge ee", NoBurntFood},
      {Likes, 14, 17, 22, 3.5, 2, "ee gge hh ccc gg fhe gg ccc gh ff ch dg cde gh bbe hh dge", NoBurntFood},
      {Dishes, 43, 18, 22, 3.4, 2, "aae ff bg bde cc eee dg hh eee ff gg ee hhe ee ddd fff cd cge", NoLostCustomer},
      // level 14
      {Likes, 16, 18, 22, 3.75, 2, "he gge de aa ghe bf aa ffe he ee fg bde ah gge bg dd ghe e", NoBurntFood},
      {Dishes, 39, 18, 22, 3.6, 2, "cc ghe cg ee cge fff ee ccc hh eee aa ggg ee hh bb ff dd he", NoBurntFood},
      {Coins, 799, 18, 22, 3.6, 2, "gg hhe bbe aa ff he dd ffe ee hhe ff aa cfe gg hh bg he eee", NoBurntFood},
      // level 15
      {Dishes, 34, 15, 22, 3.5, 2.5, "i afe cg hhe ih ff cie ee fff hh dd cci gg hh gih", NoDustbin},
      {Coins, 949, 20, 22, 3.5, 2, "fi gge cc bbe ih ee eee ad agi cg hi bbe bf ggi hh bhi gg hhe dg bfi", NoLostCustomer},
      {Likes, 18, 20, 23, 3.5, 2, "hh cce fi ggg ee af bd ih cce he cf die gg hh ee cci he dge he gi", NoDustbin},
      // level 16
      {Dishes, 54, 22, 22, 3.5, 2, "bg bie bg hhe gi aaa fh ggi ff cch dde ggg ci cde ggi dg ddh he eee ie hh cg", NoBurntFood},
      {Dishes, 57, 25, 21, 2.8, 2, "ce gi cg ii eee dg afe aa dg gi hhe gi che cc dge fi gh eee ff gg dd cc eee hi cfi", NoBurntFood},
      {Coins, 774, 16, 22, 3.4, 2, "dd ggi hh hh ii cce dh ggi he cg hhe ii bge ee dg ih", NoDustbin},
      // level 17
      {Coins, 908, 19, 22, 3.5, 2, "cfi ce hhe aaf dd gh dg gge dh fff cc ihe ddd gh dge gg hi gge ee", NoBurntFood},
      {Coins, 1009, 22, 22, 3.25, 2, "aa ih ff ddi ee ff abd ee ggg ie bge ee hhh gi dde ih ccc ge cge gh gi ddh", NoBurntFood},
      {Likes, 14, 16, 23, 3.5, 2, "gi ch cce fg ach cge ff ghe ih gie ff aaa ie hhe gge ie", NoDustbin},
      // level 18
      {Coins, 1149, 25, 21, 3.3, 2, "ij ee bgg he eee bg dge ij aaa gh ch ih fff dge cj eee hh hj cge cd ggg ee dih aae dgh", NoBurntFood},
      {Dishes, 55, 24, 22, 3, 2, "fi bge gg bbh ci fj ee abd ee gh hh bg bde hh aj aae ih dg dge hj ddd ee cg cfj", NoBurntFood},
      {Coins, 1249, 25, 22, 3.3, 2, "eee ii bfe dg gge jje bb gge hhe gj aa cce fff ih hj fgh cj dg ije hh bg dde hh afi je"},
      // level 19
      {Dishes, 61, 26, 22, 3.3, 2, "ch cge gj aaa ee cd gge ee hhe cj ih cc gge ffe hh gi gje dd fgg bi ee bge ii ii aaa fff", NoLostCustomer},
      {Coins, 1374, 26, 22, 3.3, 2, "bb aae ii hhh ee gge hj bf dgi hi ggg hh bbb gj eee ee ggg fi ccc cg ii hhh af cge dgj he", NoBurntFood},
      {Likes, 11, 13, 23, 3.3, 2, "cfe jj cc he cci jje dg bje hh fi cce hh fg"},
      // level 20
      {Coins, 1349, 28, 22, 3.3, 2, "ci dhe fge gh cg cc dje hh eee fg acd cg hhe dg cce eee dg jj hhe cg dd hje ggg hi eee ggi hh hhe", NoLostCustomer},
      {Dishes, 59, 25, 22, 3.3, 2, "ee bbe ad fge ih bg dgh ii abe dg fff jj hhe bg dhj aa dhe aa fge eee hi cce aa ggh j", NoBurntFood},
      {Likes, 19, 21, 23, 3.3, 2, "aaa gg ddd ie hhh gj cc eee gg cf ee ee cj che hh fi gje ee chh fe cg eee", NoBurntFood},
      // level 21
      {Dishes, 47, 20, 22, 3.3, 2, "cce gi hje gg ccd hh ggj ii cce gge dd eee ee aaa hj hh ggg cg ccc dd", NoDustbin},
      {Coins, 1299, 27, 22, 3.3, 2, "cge dg hi gje hh cc dd eee gg ffi aaa jj fgh bd bb ggh ij bge ee ee bh dgj ee bg aai he fff"},
      {Likes, 16, 19, 22, 3.3, 2, "ie hhe ag dfe cc aa hh eee ac cd fge hi cg hj eee gg ije cf he", NoLostCustomer},
      // level 22
      {Coins, 1089, 23, 22, 3.3, 2, "ii cfe cc gge ee aa ffe ee ggg je hh aie ee afe dd dhe ii bbb ii hhe dg ggi dd", NoLostCustomer},
      {Dishes, 63, 25, 22, 3.4, 2, "cge dh dge ff aaa ee hhe bb dge hh ii gge cc fge eee ad gie hj bbb hhe aae gg eee cc cce", NoLostCustomer},
      {Dishes, 29, 13, 22, 3, 2, "hh aaa ii ggg bb jj ff iii cc eee ee ddd gg", NoDustbin},
      // level 23
      {Dishes, 40, 16, 20, 3.2, 2, "bh dge ee bbe hh ffe dd hie jj eee acd ij ghe aaa ccc ggg", NoLostCustomer},
      {Coins, 1499, 29, 22, 3.4, 2, "aai ee ffi cf dgi fge he ggh dh ihe ci dje hh ffe gge ff hh cge dd aae dd iie ff gge add hh aae dgj cch", NoLostCustomer},
      {Coins, 674, 16, 22, 3.2, 2, "bbh ff bge jj aaa hh ghj ih abd dg ffe hj ii aaa fff ih", NoLostCustomer},
      // level 24
      {Likes, 19, 22, 22, 3.3, 2, "cg ffe dd iie cc hh gj cgi ee cch hh cge ee ije dg aaa je hi ffe gh de ae", NoLostCustomer},
      {Coins, 1090, 22, 21, 3.3, 2, "ffe gh bbb jj hhe abe bf dde ie ghe fe cfe ee cc bdi hj hhe cc dgi gj cfe gg", NoDustbin},
      {Likes, 17, 18, 23, 3.4, 2, "fe cf dge hh cg ii gge dg dd hhe hj gi ffe aaa hh ee ii hh", NoLostCustomer},
      // level 25
      {Dishes, 48, 19, 22, 3.3, 2, "fff cc aaa hhh iii ccc dd eee eee ff hh acd gg ggg hi hhh cc dgi eee", NoBurntFood},
      {Coins, 899, 18, 21, 3.3, 2, "bbi he ffi gj dg bfe hh bdi gj hhe aaa fff ee cfi ch dg hhe ffe", NoBurntFood},
      {Likes, 13, 15, 22, 3.3, 2, "cfe ii cc dge fg hh jje ih ffe ee jj iie hh hh cfe", NoBurntFood},
      // level 26
      {Coins, 1399, 28, 22, 3.3, 2, "eee gg bbi ffi hh dg bbh ggj ee eee bf iie aa ddd ee ggi cc fff hhh iii ccc gh cff jj hhe hie gi ggg", NoLostCustomer},
      {Likes, 20, 23, 25, 3.4, 2, "gg cce ii dde ccc hh cge ddh ee ffi aae hh bb gge bh gje ge cce ii fff hhh dg gje", NoLostCustomer},
      {Dishes, 29, 13, 21, 3, 2, "bg dhj ee gj ffe bg ff hhe aa cce fi dj ccc", NoDustbin},
      // level 27
      {Coins, 574, 12, 22, 3.3, 2, "cfe gg ccc aaa gg hh jjj ee hhh ee hh iii", NoLostCustomer},
      {Dishes, 27, 12, 22, 3.1, 2, "bbb ee ggg ii jj hh hh ihe ff iij gg hi", NoDustbin},
      {Likes, 11, 12, 22, 3.2, 2, "ii hhh bd fg eee hj hh iii fff ee dd hhh", NoDustbin},
      // level 28
      {Coins, 774, 16, 21, 3.1, 2, "ffi ee bbb gg hh hh ii jje ddd ggg hh hhe ii jj fhe hi", NoLostCustomer},
      {Coins, 624, 13, 22, 3.1, 2, "cce ff jjj hh cf ii jje hhh gg gi ccc ih jj", NoLostCustomer},
      {Likes, 18, 21, 23, 3.3, 2, "ge hh cf dge cc ee jj iie hh cfe gg cde jj cfe ee hh ii hi eee aa gg"},
      // level 29
      {Coins, 514, 10, 21, 3.1, 2, "aaa fff ee iii hhh cg dde ee iie hhe", NoDustbin},
      {Likes, 21, 23, 24, 3.4, 2, "aae dg ff hh iii hh ee fg ddd hh ee cf cfe jjj ee hhe ee cc ggg dd ee ii ih", NoDustbin},
      {Dishes, 21, 10, 21, 2.8, 2, "bb ee ijj dg gg aa cge ii hh hi", NoLostCustomer},
      // level 30
      {Coins, 599, 11, 21, 3.1, 2, "aaa hh fff dd ggg hhh ih jjj cc dde ff", NoDustbin},
      {Likes, 13, 15, 24, 3.3, 2, "ffe ii gge aaa hhe bg ddh ee ffi ee cc eee jj hhh cf"},
      {Dishes, 27, 11, 21, 3.1, 2, "hhe cf dge ee aaa ih acd fg jjj hhh ee"},
    },
  };
  // Callers get a reference to the one shared object, which lives until the program ends, so they
  // may keep it without copying. Being const, it can be read from several places at once after it
  // has been built.
  return data;
}
