/*
 * Holds the data of truck 24 in one table: its items, its dishes and the shifts of its 30 levels,
 * three to a level. Other code reaches the items by position, through the rows of item::Row, so
 * the two lists must keep the same order. The dishes are likewise known by position, as 501 to 510
 * in kitchen.cpp and as the letters a to j in the shifts. In a shift's text a group of letters is
 * one customer's order: "ae" asks for a Dal Baati and an Orange Juice.
 */
#include "trucks/table.h"
#include "trucks/truck24/baati.h"

// clang-format off
const TruckData& truck24::table() {
  using enum item::Row;
  // The using line matters: Dal, RedSauce and GreenSauce are also ids of the kitchen, and inside
  // this function the rows hide them, so Dal means row 13 and not id 6. A dish's number after its
  // picture is the highest among its ingredients: 5 for red chili and 12 for dal give 12 for both.
  // An item's filled lists have equal length, three entries, or two for Dal. The first shift has 9
  // groups holding 11 dishes, against a goal of 10; a goal above what the groups hold can't be
  // met. Timed shifts have another number where the others give their groups.
  static const TruckData data = {
    .truck = 24, .name = "Dal Baati", .pack = 3.2f, .cardPrize = {goods::AutoServe, 1},
    .unknownName = "",
    .items = {
      {"Grill", "RZ1T24_I_DalBaatiGriller.png", 1, {0, 3499, 10001}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
      {"Dal Baati Plate", "RZ1T24_I_DalBaatiPlate.png", 1, {0, 2801, 7999}, {}, {}, {}, {1, 2, 3}},
      {"Pakora Pan", "RZ1T24_I_PakoraPan.png", 3, {0, 3001, 15001}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
      {"Orange Juice Maker", "RZ1T24_I_JuiceMacine.png", 1, {0, 2801, 9001}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
      {"Pakora Plate", "RZ1T24_I_PakoraPlate.png", 3, {0, 2499, 6998}, {}, {}, {}, {1, 2, 3}},
      {"Red Sauce", "RZ1T24_I_PakoraRedSauce.png", 7, {0, 1501, 3001}, {2, 4, 6}},
      {"Bread Pakora Storage", "RZ1T24_I_PakoraRaw.png", 3, {0, 1801, 4501}, {6, 8, 10}},
      {"Baati Storage", "RZ1T24_I_DalBaatiRaw.png", 1, {0, 2199, 3799}, {7, 9, 11}},
      {"Soup Pan", "RZ1T24_I_VegSoupPan.png", 10, {0, 3501, 7999}, {}, {6, 4, 3}, {0, 0, 0}, {1, 2, 3}},
      {"Soup Bowl", "RZ1T24_I_VegSoupBowl.png", 10, {0, 2199, 4501}, {7, 9, 11}},
      {"Orange Juice Glass", "RZ1T24_I_JuiceGlass.png", 1, {0, 1998, 4999}, {6, 8, 10}},
      {"Red Chili", "RZ1T24_I_DalBaatiRedChilli.png", 5, {0, 2499, 3999}, {2, 4, 6}},
      {"Green Sauce", "RZ1T24_I_PakoraGreenSauce.png", 15, {0, 2502, 5001}, {4, 6, 8}},
      {"Dal", "RZ1T24_I_DalBaatiDal.png", 12, {0, 4499}, {3, 5}},
    },
    .dishes = {
      {"Dal Baati", "RZ1T24_R_DalBaati.png", 1, {BaatiStorage}},
      {"Dal Baati With Red Chili", "RZ1T24_R_DalBaatiRedChilli.png", 5, {BaatiStorage, RedChili}},
      {"Dal Baati With Dal", "RZ1T24_R_DalBaatiDal.png", 12, {BaatiStorage, Dal}},
      {"Dal Baati With Red Chili And Dal", "RZ1T24_R_DalBaatiBoth.png", 12, {BaatiStorage, Dal, RedChili}},
      {"Orange Juice", "RZ1T24_R_Juice.png", 1, {OrangeJuiceGlass}},
      {"Bread Pakora", "RZ1T24_R_Pakora.png", 3, {BreadPakoraStorage}},
      {"Bread Pakora With Red Sauce", "RZ1T24_R_PakoraRedSauce.png", 7, {BreadPakoraStorage, RedSauce}},
      {"Bread Pakora With Green Sauce", "RZ1T24_R_PakoraGreenSauce.png", 15, {BreadPakoraStorage, GreenSauce}},
      {"Bread Pakora With Red And Green Sauce", "RZ1T24_R_PakoraBoth.png", 15, {BreadPakoraStorage, RedSauce, GreenSauce}},
      {"Soup", "RZ1T24_R_VegSoup.png", 10, {SoupBowl}},
    },
    .key = "000120102201020102111101201011",
    .hard = "000000030030030300303030303003",
    .extra = "001000000010000000000100000000",
    .stations = {10, 20, 30},
    .places = {
      {209, 440}, {384, 440}, {559, 440}, {734, 440}, {909, 440}, {240, 242}, {427, 242}, {645, 242}, {863, 242},
      {209, 36}, {384, 36}, {559, 36}, {734, 36}, {909, 36},
    },
    .shifts = {
      // level 1
      {Dishes, 10, 9, 20, 4, 3, "a e a ae e a a ee a"},
      {Dishes, 11, 9, 22, 4, 2.5, "ee ae a ae a e ee a a"},
      {Coins, 139, 10, 22, 4, 2, "ae ae a ee a aa e e ae e"},
      // level 2
      {Coins, 124, 9, 22, 4, 2, "ae aa ae e ae e a ee a"},
      {Coins, 154, 10, 22, 4, 2, "ae aa ee ae e aa e a ae a", NoLostCustomer},
      {Coins, 249, 11, 22, 4, 2, "f ae a ae e aa ae ee ae e aa", NoLostCustomer},
      // level 3
      {Coins, 149, 10, 22, 4, 3, "fe ee ff ae e a a a a af"},
      {Dishes, 14, 11, 20, 4, 2, "e aa af fe ee a a a ff f a", NoLostCustomer},
      {Likes, 10, 12, 22, 4, 2, "a a fa ee af ee ae a ff e af ae", NoDustbin},
      // level 4
      {Coins, 231, 15, 22, 3.9, 2, "ae aa af ae fe ff ff aa ae af e e f a f", NoDustbin},
      {Coins, 249, 12, 22, 3.9, 2, "ae ff fe aa fe ae f af aa ae a a", NoLostCustomer},
      {Likes, 10, 12, 22, 3.9, 2, "ee a aa fe a ff fe fe af f ae a", NoBurntFood},
      // level 5
      {Dishes, 21, 13, 22, 3.8, 2.5, "b ee ab f bb ba fe fa f bf ee e fe"},
      {Coins, 329, 13, 20, 3.8, 2, "be f aae b ff ab ee f bfe f aa abf e", NoLostCustomer},
      {Coins, 359, 13, 22, 3.8, 2, "ff b fe ab aa ff be bff af fe ab aee f", NoLostCustomer},
      // level 6
      {Coins, 374, 14, 22, 3.8, 2, "ae fe aa be af bf e bb ae fb af ff be ae", NoLostCustomer},
      {Dishes, 31, 15, 22, 3.8, 2, "fe ab ae af aa ab bb fe afe ae fae ee ae fe ff", NoLostCustomer},
      {Dishes, 29, 14, 27, 3.7, 3, "abe af af bf be fff bb fe afe e ae be af aa", NoDustbin},
      // level 7
      {Likes, 14, 15, 22, 3.75, 3, "g ae bfg be aa f bb ee be af fa fe ag bg ge", NoLostCustomer},
      {Coins, 399, 15, 25, 3.7, 3, "bf ag gg aa ee ff abb ab fe gb a ae af aee fge", NoLostCustomer},
      {Coins, 524, 16, 22, 3.7, 2, "fe ee ae ag bfb ga ag bf ee ae ae ee abe ge ff ge", NoLostCustomer},
      // level 8
      {Likes, 15, 17, 22, 3.6, 2, "aaf abg ge ab ae gg ae afg be aa fe fg abb ag fe aa gg", NoLostCustomer},
      {Likes, 16, 17, 23, 3.6, 2, "bge aaa ae ee fe be e b ab gg fe aa ba ag bg fge ge"},
      {Coins, 549, 17, 22, 3.6, 2, "abf ge afg age af bb fa aag bb fe fgg ee be b f ee a", NoDustbin},
      // level 9
      {Coins, 474, 14, 22, 3.6, 2, "bge ab ae ge fe fae aa af bg be gg ee abg ee", NoLostCustomer},
      {Dishes, 32, 15, 22, 3.7, 2, "gf abf ee bf fg bb fg gg fge fa aa be ae ab bee", NoLostCustomer},
      {Likes, 14, 16, 22, 3.7, 2, "bg ee bg bee bge be ee gg ae fg af bae aab be af aa", NoLostCustomer},
      // level 10
      {Dishes, 34, 16, 22, 3.5, 2, "jj bgj aee gg ge ag aa bf fe gg af bj ge fbe bb be", NoDustbin},
      {Coins, 459, 15, 22, 3.5, 2, "bb aa ee ffe je afg fg fg gj fjf ba ag aa bee aj", NoDustbin},
      {Coins, 629, 18, 22, 3.5, 2, "ee bf bj ga bge aj ee jg age bg aa fe fge abj bb bb fee ggj", NoDustbin},
      // level 11
      {Coins, 524, 17, 20, 3.5, 2, "abe jj af e fe fg ge abb aa bgj ee ag ee je b ab aj", NoLostCustomer | PaysAnyway},
      {Coins, 629, 18, 20, 3.5, 2, "af aa bf ee fge aje bg bb ge fjf ajj je gee gj aa bb gj fe", NoLostCustomer},
      {Likes, 11, 12, 22, 3.6, 2, "fe fe fe bf ge aj je bfj gg aa bgg jj", NoLostCustomer},
      // level 12
      {Coins, 569, 18, 22, 3.5, 2, "c gca je fj fe ff cc fge ag je ae fe jge aj ac gg dje cc", NoBurntFood},
      {Dishes, 41, 19, 20, 3.5, 2, "je jg je fca ee gj ad fff ce jce gc jj dd fg de dfg ge cd cc", NoLostCustomer},
      {Likes, 17, 18, 22, 3.5, 2, "ge bb jj fg ag da fg jj dje gj ag bgf aj ac fe be ffe dd", NoLostCustomer},
      // level 13
      {Dishes, 32, 70, 22, 3.5, 2, "ae age gje af ffj acc ff ee e ac dd gg fje df ja", Timed | NoLostCustomer},
      {Likes, 14, 70, 22, 3.5, 2, "fee afj djg de fg ff bb af ee ae bg ab ff be ad", Timed | NoBurntFood},
      {Coins, 689, 17, 22, 3.7, 2, "fe cj jj jj ff cfj df age bgj be eee ee cje df je ac dje fge ge", NoBurntFood},
      // level 14
      {Coins, 649, 18, 22, 3.5, 2, "abc df aa gj ee je ee gg fge ce afg fj aee ac jj dda cgj ce"},
      {Likes, 17, 18, 22, 3.5, 2, "aj je ff aa acj ge fg af bg fj dge dj ff je dg bb be jce", NoLostCustomer},
      {Dishes, 39, 19, 22, 3.5, 2, "hh ad eee je jja ij gi ai aa dh cc je dde cjj iie bd cc", NoLostCustomer},
      // level 15
      {Coins, 749, 20, 22, 3.5, 2, "ig bd aee fe cj fhj djj bde cc ic aj aje bie bb hie jfh hh hj cfe ae", NoLostCustomer},
      {Dishes, 47, 20, 25, 3.4, 3, "cj bh je ia bg jjd bj fje afe fhi ahe jd iae ee aa ace bie fe ff jj", NoDustbin},
      {Likes, 18, 20, 23, 3.4, 2, "aj di ae cee ag jaf hj cgj hh hhe ci je je jj dg aaj bce fh ff dd", NoLostCustomer},
      // level 16
      {Dishes, 51, 22, 22, 3.4, 2, "cje adh fhj bc ee ije ce bhj he he jj ee dh cd fce di ee he bbd hee ff bhe", NoBurntFood},
      {Coins, 998, 23, 22, 3.4, 2, "ajj fie bdf bg ij ai bjj fb djg de gg df ee bie fje iie gjj bb ije ee fee die ge", NoLostCustomer},
      {Coins, 950, 21, 22, 3.4, 2, "dj eee hh dge bf fie dj fie ghj jhg cfe cj dfj jee iah ci df ch ch jjj dj", NoLostCustomer},
      // level 17
      {Coins, 855, 22, 22, 3.5, 2, "ai fe ddf ij fh aie ij bcj jj jje hh cdf fbi aaf jj dee jj hee cj bij da cfe", NoBurntFood},
      {Likes, 15, 17, 23, 3.5, 2, "bgj gj ee ab bg aee ee age fj aj aa jj ge fj fg abj af", NoBurntFood},
      {Likes, 20, 22, 22, 3.5, 2, "ee be hi jj afj ag ge bb ffi fge jd de ee ijj iie ag jj bg hb dj gjj da", NoBurntFood},
      // level 18
      {Dishes, 60, 25, 22, 3.4, 2, "dg afe dfj fg he gje ee jj aaj dji cf aie dd ac cje acf aa hj cie jc je ii fee jjj de", NoBurntFood},
      {Likes, 15, 16, 22, 3.3, 2, "gg jgb aja ae bc bgh fff ac ie cfh bj hd ee gj bj ae"},
      {Coins, 1220, 27, 22, 3.4, 2, "gjj cie be ee jia ddi ddg iie acf age ee gjj ije gi aj jdg ff dj df jj de ee ijj dc bbg jj ie", NoDustbin},
      // level 19
      {Likes, 21, 23, 22, 3.4, 2, "ee fj cg bfi cjj bci be bfj jj cg je jig ee ie aac ff bg cg bdj dje iee bb jje", NoBurntFood},
      {Dishes, 44, 80, 22, 3.4, 2, "dd jj aie ghj de ab iae ci ii cj bcj aj gfe eee jfe cd de", Timed | NoDustbin},
      {Coins, 799, 20, 22, 3.3, 3, "he df cc ee acd ij jee jde ii aii bc aie hi chj dh jj dj cee fh ad", NoDustbin},
      // level 20
      {Coins, 1299, 28, 22, 3.3, 2, "jj eee jjj ce jde ee hjj jf ae aie ddj aj fga ghi ab cd jj dij ije dij bfi gj af gjg he dd dge ge"},
      {Likes, 18, 19, 23, 3.4, 2, "cgi jj de ch gj afe bh cg gj aa dj bie hi fa jj ge aje be bdi", NoLostCustomer},
      {Coins, 674, 15, 22, 3.3, 2, "dac jje cie gie hh jj je ee fe bdj bfj gh bfh c ff", NoLostCustomer},
      // level 21
      {Coins, 1249, 28, 22, 3.3, 2, "bc eee jj bd jj ie hbe dh jj ij jjj ge ide df dc be bdi ee gg agj bjj iee bfg ade hi di iee jb", NoBurntFood},
      {Dishes, 65, 27, 21, 3.4, 2, "jee ij ee chi bjj dg age cfe dfj ee cdi gh he jje gg adj j ee aje aad cab cjj ee ie ie dd dj", NoLostCustomer},
      {Likes, 13, 14, 22, 3.4, 2, "dhh fj bc fie dd hij be ee ji jee ghj gb gh jj", NoLostCustomer},
      // level 22
      {Coins, 1399, 30, 22, 3.3, 2, "jj bg ce ce gfc hje dje fie di dge ee ee gj aee dj bde hj ah jah bd gje cc hij hjj ce jee bj hh ah jj", NoBurntFood},
      {Dishes, 74, 30, 22, 3.3, 2, "ad hje fe ee jde jae je jj afh gg jge fee cae cfh jj jj fij cje jj ijj ff fe cce aci ghj dj jj ie ie adi", NoLostCustomer},
      {Likes, 16, 17, 22, 3.3, 2, "djj he jj jjj hj jje cj aci ccf ae aa cdf aj hh fi fee ij", NoDustbin},
      // level 23
      {Coins, 1089, 24, 22, 3.3, 2, "jj cj ff jj cfe jj iij bg idc aj ce bc jgf ce jj ai aij die bee dfj ae aee dje bfi", NoBurntFood},
      {Likes, 24, 26, 22, 3.3, 2, "je jj iee je he afh jj jj bc ije he ie jee bj gee fh ab bb ie gje df bbb bae bdf jfi ee", NoBurntFood},
      {Dishes, 27, 12, 20, 3.3, 2, "gj abd dgj je jj jj ae ee ij bd ccg ije", NoDustbin},
      // level 24
      {Coins, 989, 19, 24, 3.3, 3, "cjj jj je jjj jj bdg dee gi aci be jjj jje hbd jii de dh dhe ie ee"},
      {Likes, 15, 16, 22, 3.3, 2, "fje jj ae fij ah ii dh aaj ib jj bdf fij hjj bie cd cc", NoDustbin},
      {Dishes, 59, 24, 21, 3.3, 2, "bb ij aah jb ice jje hhj ee hje fj bbh hij ie dfj jj gj jjd ije dd hh jj dfe de bje", NoDustbin},
      // level 25
      {Likes, 24, 28, 24, 3.4, 2.5, "bie hd ffj fe ggg bd dgi ad ff je ifg ee jee aac aa fj jje jj jj df je bi je gh jdd hee aae cj", NoBurntFood},
      {Coins, 807, 18, 22, 3.3, 2, "ccf ai jje afg ci jj fj jcj jj ae jaj cge jee adj ijj gj ff jjj", NoDustbin},
      {Coins, 679, 15, 22, 3.2, 2, "gh bde jj ffg dj hii bce je fee je bdj ii dje ee jee"},
      // level 26
      {Coins, 649, 15, 22, 3.2, 2, "ifj fj adj aa jee gij jje ha gj dd fh ae cfg jjj cc", NoDustbin},
      {Dishes, 35, 14, 22, 3.1, 2, "cj ae ff dd fie jfi jje cfg je dfi ge agj ffe jjj", NoDustbin},
      {Likes, 15, 65, 24, 3.2, 2, "ci jj ddf jj je db iee ie dgj age dj ee je jj ijj bcj", Timed | NoBurntFood},
      // level 27
      {Likes, 22, 24, 24, 3.3, 2, "cd jid ab jj ee cjh dh gf aa hje ie jj cg jj jje ae je fje ae chj if fje cij bje", NoLostCustomer},
      {Coins, 1189, 23, 22, 3.2, 2, "bfj iii gfj bfe dgj bd agj gii ae af gjj ff dg dje ii hje bdj dge ij jj fij ff jij", NoBurntFood},
      {Dishes, 30, 13, 22, 3.2, 2, "fh ce ddi ii hj df ahe ccj jj jj ah age dij", NoDustbin},
      // level 28
      {Dishes, 26, 12, 28, 2.6, 2, "hh dde ee jj jj ee cc jj dd ggg bbb jj", NoLostCustomer},
      {Coins, 698, 12, 20, 3.1, 2, "gg bje gj bge ie jj ai ib igj jjj dde fgj", NoLostCustomer},
      {Likes, 11, 12, 22, 3.1, 2, "ah die bj bie bee dfj jj aj bdh bh ii je", NoLostCustomer},
      // level 29
      {Likes, 28, 29, 22, 3.3, 2, "acj ic bfj if eee fie ae bfe jj cd jee ee bcj ije ci ije ij jh gj ae bb jde dje ee fh eee bdf jj je", NoDustbin},
      {Coins, 530, 10, 22, 3.1, 2, "aai je afj fe bfj bdj ii ee ajj je", NoDustbin},
      {Dishes, 39, 16, 20, 3.1, 2, "fhh ce che jj cj aii jj dhe hjj ge fgj jc dfh ad ahi ee", NoDustbin},
      // level 30
      {Coins, 699, 13, 20, 3.1, 3, "df dj jje fjj fjj bbf fg jj hjj ff gj ii dii", NoLostCustomer},
      {Dishes, 44, 18, 20, 3.1, 2, "ie ii fgg fje ha gjf gh jj gje jj bj cdj djj jjj gah gd ijj je"},
      {Coins, 664, 14, 20, 3.1, 2, "abe ffe dj de ee djj aie abj jj ije aa jja gi je", NoLostCustomer},
    },
  };
  // The table is built once, on the first call, and lives until the program ends, so callers may
  // keep the reference. It is const and shared by them all; anything that changes during play has
  // to be kept elsewhere.
  return data;
}
