/*
 * Holds the fixed data of truck 16 and hands it out through table(). Items come first, dishes are
 * then composed from those items, and the shifts are made up of orders for the dishes, three
 * shifts to each of forty levels. In a shift without Timed the second number is its count of order
 * groups: the first has 5 and lists "f b fb f b". With Timed that place holds something else, such
 * as 60 beside ten groups. A Dishes goal must stay within the letters on offer: the very last
 * shift asks for 30 and lists 31.
 */
#include "trucks/table.h"
#include "trucks/truck16/tart.h"

// clang-format off
const TruckData& truck16::table() {
  using enum item::Row;
  // Designated fields must keep the order in which TruckData declares them. Inside an item row
  // values go by position, so an empty {} holds the place of an unused list. A dish carries the
  // highest number among its items: 1, 5 and 13 give 13 for the waffle with cookie and chocolate.
  // Order letters run from a to m, as many as there are dishes, and fit their list order: h and i,
  // the eighth and ninth, first occur in level 13. Inserting a dish in the middle would upset
  // that. The key, hard and extra strings have forty characters, one for each level.
  static const TruckData data = {
    .truck = 16, .name = "Tart", .pack = 3.4f, .cardPrize = {goods::MagicServe, 1},
    .unknownName = "",
    .items = {
      {"Cherry", "RZ1T16_S_TartCherry.png", 19, {0, 2499}, {2, 4}},
      {"Asparagus", "RZ1T16_S_CutletAsparagus.png", 15, {0, 3498}, {2, 4}},
      {"Chocolate", "RZ1T16_S_WaffleChocolate.png", 13, {0, 1498, 2998}, {1, 3, 5}},
      {"Waffle Raw", "RZ1T16_S_WaffleRaw.png", 1, {0, 1498, 5499}, {8, 10, 12}},
      {"Cutlet Raw", "RZ1T16_S_CutletRaw.png", 3, {0, 1698, 4399}, {7, 9, 11}},
      {"Cream", "RZ1T16_M_TartCream.png", 23, {0, 1998}, {2, 3}},
      {"Dip", "RZ1T16_M_CutletDip.png", 8, {0, 3999}, {2, 4}},
      {"Cookie", "RZ1T16_S_WaffleTree.png", 5, {0, 1199, 2998}, {2, 4, 6}},
      {"Rice", "RZ1T16_S_CutletRice.png", 3, {0, 1999}, {3, 5, 7}},
      {"Waffle Machine", "RZ1T16_M_WaffleMachine.png", 1, {0, 1998, 8999}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
      {"Cutlet Fryer", "RZ1T16_M_CutletFryer.png", 3, {0, 2198, 9499}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
      {"Rice Cooker", "RZ1T16_M_CutletRiceCooker.png", 3, {0, 1798, 7498}, {}, {6, 4, 3}, {0, 0, 0}, {1, 2, 3}},
      {"Tart Oven", "RZ1T16_M_TartOven.png", 1, {0, 2199, 8160}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
      {"Soup Pot", "RZ1T16_M_SoupPot.png", 10, {0, 2199, 7698}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
      {"Waffle Plate", "RZ1T16_M_WafflePlate.png", 1, {0, 1999, 5998}, {}, {}, {}, {1, 2, 3}},
      {"Cutlet Plate", "RZ1T16_M_CutletPlate.png", 3, {0, 1998, 6499}, {}, {}, {}, {1, 2, 3}},
      {"Tart Plate", "RZ1T16_M_TartPlate.png", 1, {0, 2099, 6998}, {6, 8, 10}},
      {"Soup Plate", "RZ1T16_M_SoupPlate.png", 10, {0, 2098, 5998}, {5, 7, 9}},
    },
    .dishes = {
      {"Chestnut Soup", "RZ1T16_R_Soup.png", 10, {SoupPlate}},
      {"Tart", "RZ1T16_R_Tart.png", 1, {TartPlate}},
      {"Tart With Cherry", "RZ1T16_R_TartCherry.png", 19, {TartPlate, Cherry}},
      {"Tart With Cream", "RZ1T16_R_TartCream.png", 23, {TartPlate, Cream}},
      {"Tart with Cherry and Cream", "RZ1T16_R_TartCherryCream.png", 23, {TartPlate, Cherry, Cream}},
      {"Waffle", "RZ1T16_R_Waffle.png", 1, {WaffleRaw}},
      {"Waffle Cookie", "RZ1T16_R_WaffleTree.png", 5, {WaffleRaw, Cookie}},
      {"Waffle with Chocolate", "RZ1T16_R_WaffleChocolate.png", 13, {WaffleRaw, Chocolate}},
      {"Waffle with Cookie and Chocolate", "RZ1T16_R_WaffleTreeChocolate.png", 13, {WaffleRaw, Cookie, Chocolate}},
      {"Cutlet Rice", "RZ1T16_R_CutletRice.png", 3, {CutletRaw, Rice}},
      {"Cutlet Rice with Asparagus", "RZ1T16_R_CutletRiceAsparagus.png", 15, {CutletRaw, Rice, Asparagus}},
      {"Cutlet Rice with Dip", "RZ1T16_R_CutletRiceDip.png", 8, {CutletRaw, Rice, Dip}},
      {"Cutlet Rice with Asparagus and Dip", "RZ1T16_R_CutletRiceAsparagusDip.png", 15, {CutletRaw, Rice, Asparagus, Dip}},
    },
    .key = "0021011120102011102010110102110102012202",
    .hard = "0000003000303030000010000130030003000002",
    .extra = "0010000000001000000000000000100000001000",
    .stations = {10, 20, 30, 40},
    .places = {
      {180, 445}, {330, 445}, {480, 445}, {630, 445}, {780, 445}, {940, 445}, {180, 242}, {330, 242}, {480, 242},
      {630, 242}, {780, 242}, {930, 242}, {180, 36}, {330, 36}, {480, 36}, {630, 36}, {780, 36}, {930, 36},
    },
    .shifts = {
      // level 1
      {Dishes, 5, 5, 23, 5, 3, "f b fb f b"},
      {Dishes, 6, 6, 23, 4.5, 2, "fb f b fb f b"},
      {Coins, 99, 7, 23, 4.5, 3, "fb f f b ff b fb"},
      // level 2
      {Coins, 50, 6, 23, 4.5, 2.5, "fb f b ff b fb"},
      {Coins, 79, 7, 23, 4.5, 2, "b f fb b f fb b"},
      {Coins, 99, 7, 23, 4.2, 3, "f j fb j b fb j"},
      // level 3
      {Dishes, 8, 7, 23, 4.4, 3, "j f jb f bb j fb"},
      {Dishes, 10, 8, 23, 4.3, 2, "jb f j fb j bb fj f"},
      {Coins, 219, 60, 23, 4.3, 2, "jb f fj bb j b fj j fb jb", Timed | NoLostCustomer},
      // level 4
      {Coins, 194, 60, 23, 4.1, 2, "jb f bb jj fb b j ff bb j", Timed | NoLostCustomer},
      {Likes, 12, 60, 23, 4.2, 2, "fb j jb f bb fj b jb f jb", Timed | NoLostCustomer},
      {Coins, 174, 8, 23, 4.2, 2, "fj b fj b jb f bb fg"},
      // level 5
      {Coins, 170, 9, 23, 4, 2.5, "g jb b gj fb jb g fb j"},
      {Coins, 209, 10, 23, 4, 2, "gg j bb j fg jb g j bb fj", NoDustbin},
      {Coins, 374, 75, 23, 4, 2, "fb gb j fj g jb ff b gb j gj f", Timed},
      // level 6
      {Dishes, 16, 11, 23, 3.8, 2, "ff jb g gj b jb fg b jj g gj"},
      {Dishes, 27, 60, 23, 3.8, 2, "gg bb j jb fgb gj b fj gb jb", Timed},
      {Likes, 10, 12, 23, 3.9, 2, "gb jj gg bb j ff jj b jb fg jj b"},
      // level 7
      {Coins, 299, 70, 23, 4.1, 2, "fb gb j fj g bb g fj b gb j fg b jb", Timed},
      {Dishes, 15, 10, 23, 3.9, 2, "fg j bb gj fb b j fg b gj"},
      {Coins, 350, 11, 23, 3.8, 2, "jj g bb fg jb j gg b jb fg jb", NoDustbin},
      // level 8
      {Dishes, 17, 12, 23, 3.8, 2, "l gj l bb fg lb gb j ff l gb jlb"},
      {Likes, 11, 12, 23, 3.9, 2, "lb fgb j ff l bb jl gg j ff gl lb"},
      {Likes, 10, 13, 23, 3.8, 2, "l gj ff bb jl fg b jb l gg bb lb fg"},
      // level 9
      {Coins, 395, 75, 23, 3.8, 2, "b fj glb bb ff l fgb jb l bb gj ff jj gb l", Timed},
      {Coins, 364, 12, 23, 3.9, 2, "ff jj bb gjb l fl ggb jb ff gj l gb"},
      {Coins, 443, 13, 23, 3.7, 2, "lb gb l fff jb l ggb jj b glb lb glb a"},
      // level 10
      {Dishes, 26, 13, 23, 3.7, 2, "a fg jlb ba gl fja gb ll ba fgb lb gg ja"},
      {Coins, 374, 13, 23, 3.7, 2, "jj fga gb jlb g ff ll gga fb ba gl fg jb"},
      {Coins, 649, 75, 23, 3.7, 2, "ggb fb jj la ba ffb lb ja gj ggb jj ff ba lba lb", Timed},
      // level 11
      {Coins, 524, 14, 23, 3.7, 2, "jlb ga ffb l jj ba gj fgb a jlb ga jb gl jlb", NoDustbin},
      {Coins, 609, 90, 23, 3.6, 2, "gjb ba ll fff ba la gj bba fg jb jl gb gja bb ff gj jla bb", Timed | NoDustbin},
      {Likes, 14, 15, 23, 3.7, 2, "ba ffb lb gj jba jb fj gl bb gga ba gl glb gb ba", NoDustbin},
      // level 12
      {Likes, 12, 60, 23, 3.7, 2, "gb ja lb fg jl gba l ff bb gla jl fga jb", Timed},
      {Likes, 13, 14, 23, 3.7, 2, "gg jja fb bb gl fga bb la gj fgb lb fa l ga"},
      {Dishes, 29, 14, 23, 3.6, 2, "fga jb glb gb ga ll fff ja bb gj gl fa jj b"},
      // level 13
      {Dishes, 30, 14, 23, 3.6, 2, "h jjb ha bb il fl ba jjb fhi la jb il hhb ba", NoDustbin},
      {Coins, 399, 60, 23, 3.7, 2, "i hj ba llb hh ia bb hja l hjb il iba bb ff", Timed | NoBurntFood},
      {Dishes, 33, 15, 23, 3.6, 2, "hi jlb ba hj il jjb hh ia la hjb gh bb fi llb ja", NoDustbin},
      // level 14
      {Dishes, 30, 15, 23, 3.6, 2, "gg jjb bb iia jl gj ba gi fba il hj hba jl hjb ba", NoBurntFood},
      {Coins, 679, 80, 23, 3.6, 2, "hha bb jjb ba aa fhi jl aa fjb gg lba bb gj jja gi la", Timed | PaysAnyway},
      {Likes, 15, 70, 23, 3.6, 3, "gi jl ffb jj il ba ba gjb aa ii ll bb aa hh jjb a", Timed | NoBurntFood},
      // level 15
      {Coins, 649, 16, 23, 3.6, 2, "k hkb hh jka bb ia fh hjb jk hi hba km jba hh bb ma", NoLostCustomer},
      {Dishes, 31, 70, 23, 3.6, 2, "kk hja bb ffa mb ma hhb jj ik bba hij ik ba", Timed | NoDustbin},
      {Dishes, 20, 10, 23, 3.5, 3, "hj ik aa bb kk ii hj ba aa bb", NoDustbin},
      // level 16
      {Coins, 750, 17, 23, 3.6, 2, "ib jlm ga gib jj la glb bb lm fga ba mm ggg ba lmb gj jja", NoDustbin},
      {Dishes, 39, 17, 23, 3.5, 2, "jkm ha hib ba hj hhb il lma bb hla bb ff jjj gk gga jm gib"},
      {Dishes, 35, 15, 23, 3.6, 2, "fga jl bb jmb ba gj mba gb mb gia jj fga kb mb gga"},
      // level 17
      {Dishes, 41, 75, 23, 3.6, 2.5, "jj fhi kb hba km ja iba bb hha ik ma gj imb bb gga", Timed},
      {Dishes, 37, 16, 23, 3.6, 2, "jkb hh ba ikb hj ii mba bb fgi ba jk gi jba ba bb gjb", NoBurntFood},
      {Coins, 498, 11, 23, 3.5, 2, "gjb jl gga bb lm aa bbb im gg kka mb"},
      // level 18
      {Likes, 15, 16, 23, 3.7, 2, "km hi hba hj jb hi jk kba im kb bb jk gi lma bb gja"},
      {Coins, 599, 75, 23, 3.5, 2, "jk fh kma hi jb km gia ba fgi km jj gga bb ba im", Timed},
      {Dishes, 38, 17, 23, 3.4, 2, "fhi la bb il jl hba lm hja ba il lm hj bb ffa jl ma ib", NoDustbin},
      // level 19
      {Dishes, 41, 18, 23, 3.6, 2.5, "cc jk hhi ca hk jjb ca hib hj kca hh ica mm hhh aa bc jlm ic", NoDustbin},
      {Likes, 16, 75, 23, 3.6, 2, "ff jjb gk ca ggg mb jca kk hhh cc iba km hjb hib aa glm", Timed | NoBurntFood},
      {Likes, 17, 18, 23, 3.5, 2, "jkb fff ca jjj ba hh lm ggg jl imb aa cc mm gia gj ii mc jca"},
      // level 20
      {Dishes, 40, 18, 23, 3.5, 2, "hba jl im bbb ga gjc fc kka ggg ja gj kmb cc ffa ik ca mmb hh", NoDustbin},
      {Dishes, 35, 15, 23, 3.5, 2, "bc jlm ii ffa jl mm hhh aa jjb cc iii km ca fgi ca"},
      {Dishes, 25, 12, 23, 3.4, 2, "gba jk km ca gi im bc fff jj ca mm hh"},
      // level 21
      {Coins, 1001, 20, 23, 3.5, 2, "gj ikb fjb ca kk fgi kk ii ccc mmm aa hhh ll iic bb aa ima lc glb ba", NoDustbin},
      {Coins, 924, 17, 23, 3.4, 2, "gi kmb gj im iba kca aa jk gj ffb jm bc gga ii jjj aa imc", PaysAnyway},
      {Likes, 11, 13, 23, 3.5, 2, "jc hk kma hha bb ca hhh mm jj ia bbc ll ica"},
      // level 22
      {Coins, 774, 18, 23, 3.6, 2, "ca jk mba hhh ib hj jk ika bc mba gj ggb ll gba im gm bca ia"},
      {Coins, 824, 90, 23, 3.6, 2, "hj il hjb ca iii cc jja hb hja kk ib ffa km ggg ca bb fi jma", Timed},
      {Coins, 584, 12, 23, 3.5, 2, "jl hia bc lm gja hh jca ib mba fh jl bc", NoDustbin},
      // level 23
      {Likes, 14, 70, 23, 3.5, 2, "dd ggg kk md ga jm da iii km gjd bb ga fff aa ee", Timed | NoBurntFood},
      {Dishes, 47, 20, 23, 3.5, 2, "de gia jlm ff iid de gl ee jja iii ll ffa dd ee jmm il gga aa jjj ic", NoDustbin},
      {Dishes, 35, 60, 23, 3.4, 2, "jj ggk bd de mmm fgi ce aa jjd ee iik dd mma cea", Timed | NoBurntFood},
      // level 24
      {Coins, 1199, 23, 21, 3.2, 2, "bde jkl hh ika bb gga kl ggb dd jkl aa iii kl bde hj hhb jj bdc aa kka jj hib ma", NoDustbin},
      {Coins, 774, 16, 23, 3.5, 2, "jl fff bd lla ce jj ggg jm bce lk gg jjb je ik ja dd", NoBurntFood},
      {Likes, 19, 20, 23, 3.4, 2, "gj jkl jj gia ll fib hia jlb hhh me ba bcd kc jjb jk jka dd gga cc jma", NoLostCustomer},
      // level 25
      {Likes, 18, 21, 21, 3.2, 2, "fff dd jka kd hhh im jj ddd de kma ce kk gga de kma aa kk gha dd jmc jkl"},
      {Dishes, 54, 22, 23, 3.5, 2, "jjj da ggg gja de gi jjj ca hii cde lmm hi bde ja mm fhh kk bce ba ima fj fgj", NoBurntFood},
      {Coins, 599, 12, 23, 3.4, 2, "jj bda ee gi jka ggb ea fgj jk kba bb jm", PaysAnyway},
      // level 26
      {Likes, 14, 14, 23, 3.5, 2, "ggd jl fff lm iea da gib ca ime hj hhd la iea ma", NoBurntFood},
      {Coins, 1298, 25, 23, 3.4, 2, "da fh jkb ca km hhd de ima hj kmd im ggb gj dea kkk ea gja bb gj iii le lma dd hha mc", NoDustbin},
      {Dishes, 29, 13, 23, 3.2, 3, "ce lm hlc de fhi ib ima m gga aa im jj dea", NoDustbin},
      // level 27
      {Dishes, 48, 95, 23, 3.5, 2, "gba ga fgl ij lmc ggg aa jde lm iii bbb fj iii km eea kk fff mm iii kl", Timed | NoDustbin},
      {Coins, 1110, 22, 23, 3.5, 2, "bde fg jk bd imc fg hj km bd jke fgh fk jmb ce hik jjj fg gga jlk im bea aa", NoDustbin},
      {Likes, 11, 11, 23, 3.5, 2, "be hid ff fgi aa lm klm jk jl hic dea", NoDustbin},
      // level 28
      {Coins, 699, 14, 23, 3.3, 2, "jjb dd hhh km im il gla aa ma bde jll gia de bea"},
      {Likes, 15, 65, 23, 3.5, 2, "hhb bb da mmm ii jj hhh de ikb ce hm gd gea jk", Timed},
      {Coins, 849, 16, 23, 3.2, 2, "he lea aa lma cc ma hie jj il hhd ee ma hje im im dea"},
      // level 29
      {Dishes, 42, 18, 23, 3.3, 2, "m gk dea im gga jlm ee gl ima bce il hhj cc kkk ii jda gd ii"},
      {Dishes, 63, 26, 23, 3.5, 2, "gj il bde aa jjj gga il lmb dd iii lll aaa im ee mmm da bde fa ggj jj iib kk hi bea hk ea", NoBurntFood},
      {Likes, 20, 21, 23, 3.4, 2, "jm fib aa aa bde gl im gjj cca aa bd im gkk ca fia ba ee fj hjj ib da"},
      // level 30
      {Dishes, 55, 23, 23, 3.3, 2, "ii gjc lla ba glb aa im mca aa ggl lma ff imb im hka kkk aa hhh dd kmd im hke aa", NoBurntFood},
      {Coins, 769, 20, 23, 3.3, 2, "fff jjj gl bb ce gl ima aa aa iii jm ddd ee kk ggi aa mma ee gkc im", NoBurntFood | PaysAnyway},
      {Likes, 10, 10, 23, 3.2, 2, "le gld dd aaa ca jjj hi bde aa im"},
      // level 31
      {Dishes, 43, 80, 23, 3.3, 2, "bde ik km ggg be maa ik iic ee fj ff jjj ea hhh lle ma", Timed},
      {Coins, 1399, 26, 23, 3.3, 3, "hjb hhl ld ie lma dea hl jma iii aa jjj dd gga ii kca kmb gj gia ea ikd mb gja km gib lb iia"},
      {Dishes, 29, 13, 23, 3, 3, "aa fhh lda lm hi bc lm iid jjj hj ea aa im", NoBurntFood},
      // level 32
      {Coins, 774, 16, 23, 3.1, 2, "hj im bce ha jlc hj hid ll aa iea dea im im gjd ika ia"},
      {Coins, 899, 18, 23, 3.1, 2, "ccc aaa gj ik kma gg ik mda ia fga de fj fgi jm dea im kme da", NoBurntFood},
      {Dishes, 27, 12, 23, 2.8, 3, "fff bb ggg aa kk ddd aa ii jjj dd aaa ll", NoBurntFood},
      // level 33
      {Dishes, 31, 65, 23, 3.1, 2, "jl hhd im hlc ee aa eee il jma fj imb ea kba", Timed | NoDustbin},
      {Dishes, 34, 60, 23, 3.2, 2, "gj jca mca hh aaa ik kea dd fja fea kea im bdc", Timed | NoDustbin},
      {Likes, 12, 13, 23, 3.2, 2, "hb ikm aaa he hk im jja ie im ffj mca aa ce"},
      // level 34
      {Coins, 799, 14, 23, 3.1, 2, "gk gib ee mea aaa km gie mc bde aaa ii mm imb ba"},
      {Coins, 898, 15, 23, 3.1, 2, "fff ee ima kmb ke gea bb iik hm kda iea im ccc hh jla"},
      {Coins, 1111, 75, 23, 3.1, 2, "fff ie ll mme hhh ija bb aaa lm ila fme ea ima jde gj iia jm gke", Timed | NoLostCustomer},
      // level 35
      {Likes, 16, 70, 23, 3.3, 2, "ggb aa jjj ii bbb aaa dd lll hh ii mmm cc aaa kkk iii aaa dd", Timed},
      {Likes, 24, 26, 23, 3.1, 2, "gja il gca lm gia ce gkb jj ee ima fa jea ll hha eee ii jm hhb ca jk im bce aa aa hk mma", NoDustbin},
      {Dishes, 24, 11, 23, 2.6, 2, "ee jj im hjb hc bc ime aa kk ddd aa"},
      // level 36
      {Coins, 659, 13, 23, 3.1, 2, "bb ila hj ee imd jj ggg iea aa kca me hhh kb", NoDustbin},
      {Dishes, 27, 12, 23, 2.9, 2, "aaa fi jlb ee gl gme lm gia aa aa jjb fb"},
      {Likes, 14, 65, 23, 3.1, 2, "bbb aa hj ime fj ikc hk aaa ff jjj bbb ie mca ff lle", Timed | NoBurntFood},
      // level 37
      {Dishes, 49, 20, 23, 3.1, 2, "hlc jl hi jba le fia lm hhd dd iii jjj ij cca gg jea hk km cca hj aaa", NoLostCustomer},
      {Likes, 17, 75, 23, 3.2, 2, "jjb ea hhb ee kba km iia je kka fh bb im ffd jj ccc aaa gl gle", Timed | NoBurntFood},
      {Dishes, 21, 10, 23, 2.6, 2, "ce km hi aa aa hj ik bde aaa mm", NoDustbin},
      // level 38
      {Coins, 649, 11, 23, 3, 2, "ea fjd hi kkd im aa bbb jm fgc aaa gle", NoBurntFood},
      {Dishes, 41, 18, 23, 3.1, 2, "aa gg klm jj hi bcd lk jj ghi aa aa jlk jkl ee gg hi mca aa", NoBurntFood},
      {Coins, 698, 14, 23, 2.5, 2, "m ff aa aa ddd lm hl hea gj im km fi kk aa", PaysAnyway},
      // level 39
      {Dishes, 29, 60, 22, 3, 2, "hi jk mea kk aa hhi fi bde ba il lma lea fb", Timed | NoDustbin},
      {Coins, 798, 60, 21, 3, 2, "e hk aa gg jlk id kea gj gm jj fm eee hh fg jd", Timed},
      {Likes, 21, 22, 23, 3.2, 2, "bb ghi jj aa cc ggg ll jkl bdc aa fhg kk mm eee hh ii ffg bb jjj aa dd fjb"},
      // level 40
      {Coins, 729, 12, 23, 3.1, 2, "gga jkl ie gj ima bde he jda kl fgb fk gma", NoDustbin},
      {Coins, 805, 14, 23, 3.1, 2, "fib jk flb gj aaa fgh jlk be aaa il ba im jmb be", NoDustbin},
      {Dishes, 30, 12, 23, 2.5, 2, "cc fga hia jjj jkl im hi jkl bb aaa hi cde"},
    },
  };
  // The table is built on the first call and, being a local static, exactly once even if several
  // threads ask at the same time. Every call returns the same object, which lives until the
  // program ends, so callers may keep the reference or pointers into it. It is const, so anything
  // that changes during play has to be stored elsewhere.
  return data;
}
