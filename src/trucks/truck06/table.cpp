/*
 * Holds the numbers, texts and level plans of truck 6 in one constant record. The lists depend on
 * each other by position: items follow item::Row, dishes name their ingredients and plate by those
 * rows, and kitchen() numbers the dishes from 501 in the order given here. There are fifteen
 * places for the fifteen items. The shifts come in threes, one group for each of forty levels, and
 * the strings key, hard and extra are forty characters long to match. Adding a level or an item
 * therefore touches more than one list.
 */
#include "trucks/table.h"
#include "trucks/truck06/sandwich.h"

// clang-format off
const TruckData& truck6::table() {
  using enum item::Row;
  // The using enum above brings the row names into this function, where they hide slot ids of the
  // same name: Egg means row 12 here, not slot 5. Triples in an item row belong together by
  // position, so the second step of the toaster reads 1999, 5, 19 and 2. In the untimed shifts of
  // levels 1 to 20 the third value equals the number of letter groups, as with 6 and "a e a e aa
  // ae" in the first; change both together. Timed shifts have 50 to 80 there, whatever the number
  // of groups.
  static const TruckData data = {
    .truck = 6, .name = "Sandwich", .pack = 3.4f, .cardPrize = {goods::DoubleCoin, 1},
    .unknownName = "Item",
    .items = {
      {"Toster", "RZ1T6_I_SWToster.png", 1, {0, 1999, 4799}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
      {"Grill", "RZ1T6_I_FishGrill.png", 3, {0, 1798, 4498}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
      {"Juicer", "RZ1T6_I_JuiceMachine.png", 1, {0, 2499, 5199}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
      {"Sandwich Plate", "RZ1T6_I_SWPlate.png", 1, {0, 1799, 4399}, {}, {}, {}, {1, 2, 3}},
      {"Sizzler Plate", "RZ1T6_I_FishPlate.png", 3, {0, 1599, 3998}, {}, {}, {}, {1, 2, 3}},
      {"Bread Storage", "RZ1T6_I_SWRaw.png", 1, {0, 1598, 4198}, {6, 8, 10}},
      {"Fish Storage", "RZ1T6_I_FishRaw.png", 3, {0, 1599, 3998}, {6, 8, 10}},
      {"Green Sauce", "RZ1T6_I_SWGreenSauce.png", 5, {0, 1198, 3299}, {3, 5, 7}},
      {"Rice Storage", "RZ1T6_I_FishRiceStorage.png", 7, {0, 1199, 3398}, {3, 5, 7}},
      {"Kiwi Juice Glass", "RZ1T6_I_JuiceGlass.png", 1, {0, 2198, 4399}, {7, 9, 11}},
      {"Cucumber", "RZ1T6_I_FishVegi.png", 11, {0, 1398, 3198}, {2, 4, 6}},
      {"Ice Cream Storage", "RZ1T6_I_ICStorage.png", 20, {0, 2199, 4799}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
      {"Egg", "RZ1T6_I_SWEgg.png", 9, {0, 1398, 3099}, {2, 4, 6}},
      {"Ice Cream Bowl", "RZ1T6_I_ICBowl.png", 20, {0, 1999, 3998}, {6, 8, 10}},
      {"Rice Cooker", "RZ1T6_I_FishRiceMaker.png", 7, {0, 1198, 2998}, {}, {6, 4, 3}, {}, {1, 2, 3}},
    },
    .dishes = {
      {"Sandwich", "RZ1T6_R_Sandwich.png", 1, {BreadStorage}, SandwichPlate},
      {"Sandwich With Green Sauce", "RZ1T6_R_SandwichGS.png", 5, {BreadStorage, GreenSauce}, SandwichPlate},
      {"Sandwich With Egg", "RZ1T6_R_SandwichEgg.png", 9, {BreadStorage, Egg}, SandwichPlate},
      {"Sandwich With Green Sauce And Egg", "RZ1T6_R_SandwichGSEgg.png", 9, {BreadStorage, GreenSauce, Egg}, SandwichPlate},
      {"Kiwi Juice", "RZ1T6_R_Juice.png", 1, {KiwiJuiceGlass}},
      {"Ice Cream", "RZ1T6_R_IceCream.png", 20, {IceCreamBowl}},
      {"Sizzler", "RZ1T6_R_Fish.png", 3, {FishStorage}, SizzlerPlate},
      {"Sizzler With Rice", "RZ1T6_R_FishRice.png", 7, {FishStorage, RiceStorage}, SizzlerPlate},
      {"Sizzler With Cucumber", "RZ1T6_R_FishVegi.png", 11, {FishStorage, Cucumber}, SizzlerPlate},
      {"Sizzler With Rice And Cucumber", "RZ1T6_R_FishRiceVegi.png", 11, {FishStorage, RiceStorage, Cucumber}, SizzlerPlate},
    },
    .key = "0010010102221001020111102101011101201220",
    .hard = "0000030003000000000000300000000003030303",
    .extra = "0000100000000000001001000000001000000000",
    .stations = {10, 20, 30, 40},
    .places = {
      {209, 440}, {384, 440}, {559, 440}, {734, 440}, {909, 440}, {209, 242}, {384, 242}, {559, 242}, {734, 242},
      {909, 242}, {209, 36}, {384, 36}, {559, 36}, {734, 36}, {909, 36},
    },
    .nudges = {{3, 0, -10}, {4, 0, -5}, {5, 0, -10}, {8, 0, -10}, {9, 0, -5}, {10, 0, -10}},
    .shifts = {
      // level 1
      {Coins, 49, 6, 22, 5.25, 2.5, "a e a e aa ae"},
      {Coins, 74, 7, 20, 5.25, 3, "a ae e e aa a ae"},
      {Coins, 79, 7, 20, 5, 2.5, "ae e e aa aa ae e"},
      // level 2
      {Coins, 69, 7, 20, 5.25, 2.5, "e a e ee e e aa"},
      {Coins, 98, 7, 20, 5.2, 2.5, "ae ae aa ae a ae ee", NoLostCustomer},
      {Coins, 145, 8, 20, 5.1, 3, "a ae g ae aa e ge ae", NoLostCustomer},
      // level 3
      {Dishes, 9, 7, 20, 5.1, 2.5, "g e ge aa e ge ag"},
      {Dishes, 17, 65, 18, 5, 2.5, "e e ee g ae e aa gg ge ge", Timed | NoLostCustomer},
      {Dishes, 13, 9, 20, 5, 2.5, "ag a ga a g e gg aa ae"},
      // level 4
      {Coins, 130, 9, 20, 4.5, 2.5, "ae ag ee ag a a gg ge a"},
      {Coins, 198, 10, 20, 4.75, 2.5, "ge ee ee ae ee ee ee ae ge ee"},
      {Coins, 299, 10, 20, 4.6, 2.5, "ae ee ee ae ee ge ae ee ge ae", NoDustbin},
      // level 5
      {Coins, 224, 10, 20, 4.6, 2, "b ee be bb ab be bg be bb be"},
      {Coins, 249, 10, 20, 4.6, 2.5, "ge ae bb ab be be be bb be be"},
      {Dishes, 17, 10, 18, 4.5, 3, "ag g bb be ge aa ab be g bg", NoDustbin},
      // level 6
      {Likes, 9, 11, 20, 4.75, 2.5, "ee a ge gg be aa be be be ae ge", NoDustbin},
      {Likes, 11, 12, 22, 4.6, 3, "bg be ae e ee ge ee ge ge a be ee"},
      {Likes, 12, 12, 21, 4.5, 2.5, "ge bb ae ee gg ge aaa ee be bg gg bbe", NoDustbin},
      // level 7
      {Coins, 250, 11, 20, 4.6, 2, "h ae he h ha hh bg he a he bb", NoBurntFood},
      {Coins, 414, 70, 20, 4.7, 2.5, "ae bb aa aa gh hh he he h bg ae ge gh he", Timed | NoDustbin},
      {Dishes, 21, 11, 22, 4.6, 2, "hh ab he gh bb ae ae he gg gh hhe", NoLostCustomer},
      // level 8
      {Coins, 300, 12, 20, 4.6, 2.5, "h ab aa bg he ee ae ae bg bb b bg", NoBurntFood | PaysAnyway},
      {Coins, 373, 75, 22, 4.6, 3, "ee ag bg be ae ag ge ae be hh ee ab ag ae", Timed | NoDustbin},
      {Likes, 11, 13, 21, 4.5, 2, "bh aa ba ae ag hh bh ag ab gh bh ee ae", NoDustbin},
      // level 9
      {Dishes, 25, 12, 20, 4.6, 2, "c cae cgg ae bcg gh bb ae aa cc ag cch", NoDustbin},
      {Dishes, 24, 13, 20, 4.6, 2.5, "ge ae he ce ge be bb ee ce he ae he ee", NoDustbin},
      {Dishes, 27, 13, 20, 4.5, 2.5, "ge aa ge ace ee bee ge bc bg gh ccc ch be", NoBurntFood},
      // level 10
      {Likes, 10, 13, 24, 4.5, 3, "d ab adg ee bd ch cee hh ge cg ag bbg bb"},
      {Likes, 13, 14, 21, 4.6, 2.5, "ce ca bde ee dge cd bbd dd gh ad he ee he ac", NoDustbin},
      {Dishes, 23, 60, 20, 4.2, 2.5, "dd he ee gge bde dd bh he ce ge ah bd", Timed | NoBurntFood},
      // level 11
      {Coins, 449, 14, 20, 4.5, 2.5, "ie ce ge di bb ge bb he dh bg dd he gi bi"},
      {Coins, 366, 12, 20, 4.3, 2, "gj bj ii be jj de ge e ib ae jj d", NoBurntFood},
      {Coins, 449, 75, 18, 4.3, 3, "j aaa je gg dj je gh cc age ag jj dd ag aae", Timed | NoLostCustomer},
      // level 12
      {Dishes, 29, 14, 20, 4, 2, "ee jj aci ag jj ah dij ce ae bd ie ai ag abc", NoDustbin},
      {Dishes, 25, 60, 18, 4, 2.5, "ee dgj aje ab bhe he ab ac dhe be bj hhe aa ee", Timed | NoLostCustomer},
      {Dishes, 30, 13, 18, 3.8, 2, "gce ee ijj bbi dj gg cje bgi he ee ai ae dde", NoDustbin},
      // level 13
      {Coins, 399, 11, 18, 4.4, 2.5, "hje cgh ae jj ac cc ii cdi ij je ab", PaysAnyway},
      {Coins, 448, 13, 23, 4.3, 3, "bb ag hj bd aj di che ahg hj ee cd ai bb", PaysAnyway},
      {Likes, 12, 60, 22, 4.2, 2, "je ii gij cje ade ch di de dd ade dg ee gjc", Timed | NoBurntFood},
      // level 14
      {Coins, 549, 70, 20, 4, 2.5, "de hj ee jj hhh aie ade dg dg cj ide acj ge ee abe", Timed | NoLostCustomer},
      {Coins, 599, 70, 18, 3.9, 3, "hh jd cj bce cdg aae dd cdi dh ee bb ije ijj hi ge", Timed},
      {Dishes, 34, 15, 18, 3.7, 2.5, "cca ac eee gj gc gge ge cie ie be de ae jj gg hij", NoDustbin},
      // level 15
      {Coins, 498, 14, 20, 4, 2.5, "bb aje bi de ij hj bia bb ch ij ge ee ad db"},
      {Coins, 599, 15, 18, 3.8, 2.5, "ii ddh hj jih bd dd dhe jj hce adj ja cd ha ee bee", NoDustbin},
      {Coins, 474, 12, 20, 3.8, 2.5, "be dgh dhb die bd bgh ch gg ee ad ij dee", NoDustbin},
      // level 16
      {Dishes, 33, 15, 20, 4.4, 2.5, "dd bhi eee hi dhe ee ae ie hie ae cj jj jee ah bh", NoBurntFood},
      {Dishes, 30, 14, 18, 4.3, 2.5, "ij ce bce ab bee be gj cc hj dj gje ee de eee", NoLostCustomer},
      {Dishes, 31, 13, 20, 4.1, 2.5, "dij bce ace ihe dge dhe ce ce ie ddc jj ee ee"},
      // level 17
      {Coins, 624, 15, 20, 4.4, 2.5, "dj gg ci bbi ii cij jj ddj dje gj dg cgh aij ah hhi"},
      {Coins, 649, 15, 18, 4.25, 2.5, "dd cdj ee cj che dh ddg ba chh bd cch bje ee dbc hij", NoDustbin},
      {Dishes, 30, 12, 20, 4.2, 2.5, "jj cc bee gj ade gh abi dd cdj ahe bi ggd", NoDustbin},
      // level 18
      {Coins, 654, 16, 20, 4.4, 3, "cde ce bd eee ag bh jj dje bje dd cjj bje db aie ee ai", NoDustbin},
      {Coins, 704, 15, 20, 4.2, 2.5, "hhe gj ccj bbi dd gje abj bbe ide dbe bgh hh ddh dde hee", NoDustbin},
      {Likes, 9, 65, 22, 4.1, 2, "gh ae ii ee cc hdg bg ci di hda jd ghh gg gc dch", Timed | NoDustbin},
      // level 19
      {Likes, 15, 15, 22, 4.5, 2, "ide je dii ee bcd ce bb iii jj ab cce aj hcg bde g"},
      {Likes, 15, 16, 22, 4.25, 3, "aee gdd bbb ac hh aae ee ee bdh aca bh ch hi be dh ac", NoDustbin},
      {Likes, 9, 60, 22, 4.2, 2.5, "je jje hc jj cci bce ij ee acd ae ga ee ih bdg", Timed | NoLostCustomer},
      // level 20
      {Dishes, 36, 16, 20, 4.2, 3, "f bh dje fe bbb ge iii fe ddd gj af age gi bbj dj fe", NoLostCustomer},
      {Dishes, 39, 17, 20, 4.1, 2, "ce dbf ee bde ca jee fg dd dij fg ace jgc gg af cc hh ach"},
      {Dishes, 27, 60, 20, 3.8, 3, "aa gb gj gj aje bhj ee ff bgd fe fj aee", Timed | NoLostCustomer},
      // level 21
      {Likes, 7, 65, 23, 4, 3, "dd je ffj ie hje be gha dg de hae ii cj aa fee", Timed | NoLostCustomer},
      {Likes, 15, 17, 25, 4.1, 2.5, "hh agg ddh bhi hbe ce ie bj bd cd bij dfe ee gh jj ee dj", NoDustbin},
      {Likes, 12, 13, 23, 4.1, 3, "fg di aie ee ife bge cee dd fh fi ee hie dj"},
      // level 22
      {Coins, 665, 16, 20, 4.1, 2, "dge chj cdj ghi hh ee fcc fie ia bh bcj bh fg cfi ahj jig"},
      {Coins, 739, 18, 20, 4.25, 2, "dfg bi bhj ahe de cfe cch dcj hi bci ff bi dje ace cde aa cg dd", NoDustbin},
      {Coins, 399, 13, 22, 4.2, 3, "hh ce ce cf ee dh df a df ah jj ce cj"},
      // level 23
      {Coins, 724, 18, 20, 4.1, 2, "ajj jj ihe he dd bg cj ih de hhi bhi abc he age fhe hh fgi fij", NoDustbin},
      {Coins, 749, 19, 25, 4, 2, "dg hj abd cd jdb dfj di abe bce aba gjj ee cdf ee ee cd ghe bb ee"},
      {Dishes, 30, 13, 20, 3.8, 2.5, "ifi acf afg dii ee ac fg je ee ge cge bhj ff", NoBurntFood},
      // level 24
      {Dishes, 31, 60, 19, 4.4, 2, "iie hj gg di gii ifh bci hj cc ci bfe fe bbd ag aa", Timed | NoLostCustomer},
      {Dishes, 39, 17, 20, 4, 2, "ggc bb die ci he afj gh hh bi ge fe abe ee adg dhe cgi jd"},
      {Dishes, 41, 18, 20, 3.8, 2.5, "fg hee cdg ee ee fh je ace de fdc ajj eee cc gfe fh cg cc aj"},
      // level 25
      {Coins, 678, 75, 20, 3.9, 2, "bhj die ee ee hij je aa fe fi ffi ee je df dh hhe ge", Timed},
      {Coins, 919, 18, 20, 4.1, 2.5, "bdi jje gie dee gje bhe cdj ee bjj adf ee gfi cfe hhi hhi jj ddf abg", NoDustbin},
      {Dishes, 32, 70, 20, 3.8, 2.5, "agh de ije hj he bce gh cfe ff ee je aa ai cc", Timed | NoLostCustomer},
      // level 26
      {Dishes, 37, 16, 20, 3.9, 2.5, "aj ee hee de ee fg dg cde fe cc gj dfh ee jee hii aje"},
      {Coins, 749, 17, 20, 3.9, 2, "bge bij dd bg aje djg bcc fgi dgg ee bbi eee ghh dh bhj bdj adf", NoDustbin},
      {Likes, 16, 80, 22, 3.8, 2, "cje dd ae ce ee cd hh iee ee ee cdi che ce afg dfh ie fi cj", Timed},
      // level 27
      {Dishes, 37, 17, 18, 3.9, 2.5, "bg fe ee dg je ee gee age ce bb ae bb fee ada df he gh", NoDustbin},
      {Dishes, 32, 70, 20, 3.9, 2.5, "fe de hh gee bee bfh ge cc fi fg ff fi aie bee ii", Timed | NoLostCustomer},
      {Dishes, 27, 12, 21, 3.9, 2.5, "ije cc cij cj dd bie di aa ifj bd gi bgh", NoDustbin},
      // level 28
      {Likes, 17, 20, 22, 4, 2, "ff age bh hje df eee bd bhe jf age ffe gj di aa iii ci dj jfe afe df", NoDustbin},
      {Likes, 14, 16, 22, 3.6, 2.5, "bcf gg bhe fh jah fi dd bhe bj ab fe dd hee dh ggi hh", NoLostCustomer},
      {Likes, 11, 12, 22, 3.9, 2, "dd gi ff ee bg cde abe adh fe hi ge bhe"},
      // level 29
      {Dishes, 45, 19, 17, 3.6, 2, "ggg dg he age ee jj cje hh ij gh cde acg gij ie hij ee gii ggj ad", NoDustbin},
      {Dishes, 40, 16, 20, 3.5, 2, "ije fgj ch ee ffe bde dd ee ch dj fje fie dde ah ife bje", NoBurntFood},
      {Dishes, 23, 10, 18, 3.6, 2, "fie ae bce agj bi hh cg ddf fi dd", NoLostCustomer},
      // level 30
      {Coins, 549, 60, 20, 3.6, 2, "ch cg ee ad fde dfe ci che ce ee gj bb bbe bii", Timed | NoDustbin},
      {Coins, 769, 70, 18, 3.6, 2, "aa ee bee dde gii di bfi jee gie ce gg ee dh be bi", Timed | NoDustbin},
      {Dishes, 25, 10, 18, 3.6, 2, "bcg bie cf bcd ai bhe ghi ee ccc cdh", NoBurntFood},
      // level 31
      {Dishes, 35, 15, 21, 3.9, 2.5, "ccd bb cj ee ge dh dje age ee cgg de djh hie eee he"},
      {Coins, 439, 50, 24, 4, 2, "gg je adf fgg jg abe ie cc bg ch ff baj fhj", Timed | NoLostCustomer | PaysAnyway},
      {Dishes, 24, 10, 24, 3.9, 3, "gcf bb jjj bci fii cge bcj hj ae hh"},
      // level 32
      {Coins, 624, 60, 20, 3.6, 2, "ghe ae he ac aa jhe ff ae ace ae cdf hh df fg", Timed},
      {Coins, 769, 16, 19, 3.5, 2, "ddj jj dee bgi ddf ggj hh jfj bie agj ge bie ahj ddh fhi gjj", NoBurntFood},
      {Likes, 9, 11, 21, 3.6, 2, "hie je jjj fj ee ii fe dh ce cge dj"},
      // level 33
      {Coins, 888, 17, 19, 3.4, 3, "jj afe dd ddj bde dfe bee ii dgh ddi bi eee ahe je dfe bif bcd", NoDustbin},
      {Coins, 1048, 20, 19, 3.4, 2, "bhj be iij bij hie bhj eee cdd jj dd ai bi fce gh ffh cji bff di gbg ad"},
      {Coins, 498, 55, 20, 3.5, 2, "bb ge de he dg ce bf cc ee cf dgg cj dg", Timed},
      // level 34
      {Likes, 16, 16, 20, 3.6, 2, "aa ach aa ad ii jfg ie jaa cfe cfe hda agj e bb ge hi"},
      {Likes, 15, 17, 21, 3.5, 2.5, "cd bie be jj ji be bhe hb ee ae afe ag fie ddc bb bb bbh", NoDustbin},
      {Likes, 12, 14, 21, 3.6, 2.5, "ee cd dh bfi ee bhe bc bj ade ff agi ai dh ffj", NoBurntFood},
      // level 35
      {Dishes, 37, 16, 18, 3.6, 2, "ge ee jbh ch ae bi fgi abe ije ce ee fij dd fi ee fe", NoLostCustomer},
      {Dishes, 30, 13, 21, 3.6, 2, "ffj bgi gg fi bh jd ch ge bhi eee ai aa cie"},
      {Coins, 599, 13, 20, 3.4, 2.5, "fje jjj dh cce cde iie bde bgg abc je dge adi hhh"},
      // level 36
      {Dishes, 32, 60, 20, 3.6, 2, "aae ie hae cc ge cc age bge ce ahi aa ee bi dg", Timed},
      {Dishes, 34, 15, 20, 3.4, 2, "cg ddd cge ie bee ff ddg dfe be ee bg de dd be cj", NoLostCustomer},
      {Dishes, 31, 15, 20, 3.5, 2.5, "fe he ee fj fb ac ee fe ee cdd af aa dee ci bg", NoDustbin},
      // level 37
      {Dishes, 34, 60, 19, 3.5, 2, "cci ad ccj cc ee je hi cje df hhj ac ge fhe hh", Timed | NoLostCustomer},
      {Coins, 659, 13, 18, 3.4, 2.5, "be adg ddb dgj dfg hhe bag bde ccj iie bje bbb bje", NoBurntFood},
      {Likes, 15, 17, 21, 3.1, 3, "gh hh eee cf cgj dfg ce aad ee ag fg ae ghe ge ae hc ee"},
      // level 38
      {Likes, 13, 75, 22, 3.5, 2, "ge ai ii ach hjg di jje ee afe cg ee ij de dje ade hh", Timed},
      {Likes, 12, 60, 22, 3.4, 2.5, "ad aa abe de ccf dd fg ag acg bj fgh ee fhe", Timed | NoLostCustomer},
      {Likes, 11, 12, 20, 3.6, 2, "ii cdf aj cf be dfg aj cij ach ae ee ab", NoBurntFood},
      // level 39
      {Dishes, 30, 12, 16, 3.3, 1.5, "ee ije adh aie dhj jdg ee bb ce aj cgg che", NoDustbin},
      {Dishes, 26, 10, 20, 3.1, 2, "bij age ace bj bff hhh ee ffh aij ghe", NoBurntFood},
      {Likes, 11, 11, 20, 2.2, 2, "e fgj ffi fhi ace i cie cc bce cgj a"},
      // level 40
      {Coins, 580, 14, 20, 3.3, 2, "je aa aj he ff dge de dde hgb fe dd dij ch bdi", NoDustbin},
      {Coins, 475, 9, 18, 3.3, 2, "cjj dfj ie hdc bje eee jj gi bcj"},
      {Coins, 500, 11, 18, 3.4, 1.5, "aa gge ee fff aa ag fff eee ff aaf ggf", NoDustbin},
    },
  };
  // The record is static, so it is built on the first call and the reference stays valid for the
  // rest of the run. Later calls return the same object without building it again, and being const
  // it can be shared by its readers.
  return data;
}
