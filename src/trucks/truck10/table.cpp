/*
 * Holds the truck's fixed figures: the items, the dishes made from them, and three shifts for each
 * of thirty levels. Items are found by position, so this list and item::Row must change together.
 * A dish's third value is the highest third value among its ingredients: soup with egg and bread
 * has 11, from 1, 4 and 11. The shifts spell their orders with one letter for each dish row, from
 * a for the first to k for the eleventh, so inserting a dish in the middle would change the
 * meaning of the strings.
 */
#include "trucks/table.h"
#include "trucks/truck10/soup.h"

// clang-format off
const TruckData& truck10::table() {
  using enum item::Row;
  // The using enum line brings the row names into this function, where they hide the piece ids of
  // the same name: Egg in a dish means row 8, not id 18. In the shifts, spaces part the orders. "f
  // a f fa a f" is six orders, the fourth for soup and a smoothie, and the third value beside it
  // is 6. Shifts marked Timed have 55 to 90 in that place, the others 6 to 20. The string may be
  // longer or shorter than that number: one shift of level 15 has 20 with 17 orders.
  static const TruckData data = {
    .truck = 10, .name = "Tomato Soup", .pack = 2.7f, .cardPrize = {goods::AutoServe, 1},
    .unknownName = "Item",
    .items = {
      {"TomatoSoup Pan", "T10_M_TomatoSoupPan.png", 1, {0, 1499, 5999}, {}, {7, 5, 3}, {20, 18, 19}, {1, 2, 3}},
      {"Meat Pan", "T10_M_MeatPan.png", 2, {0, 1798, 6498}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
      {"TomatoSoup Plate", "T10_M_TomatoSoupPlate.png", 1, {0, 1399, 4498}, {}, {}, {}, {1, 2, 3}},
      {"Smoothie Maker", "T10_M_SmoothieMaker.png", 1, {0, 1599, 6499}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
      {"Meat Plate", "T10_M_MeatPlate.png", 2, {0, 1598, 4998}, {}, {}, {}, {1, 2, 3}},
      {"TomatoSoup Raw", "T10_M_TomatoSoupRaw.png", 1, {0, 1099, 3299}, {8, 10, 12}},
      {"Meat Raw", "T10_M_MeatRaw.png", 2, {0, 799, 3798}, {8, 10, 12}},
      {"Sausage Frier", "T10_M_SausageFrier.png", 9, {0, 1498, 3999}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
      {"Egg", "T10_M_TomatoSoupEgg.png", 4, {0, 899, 3198}, {3, 5, 7}},
      {"Smoothie Glass", "T10_M_SmoothieGlass.png", 1, {0, 1298, 3199}, {10, 12, 14}},
      {"French Fries", "T10_M_MeatFF.png", 6, {0, 1199, 2798}, {3, 5, 7}},
      {"Bread", "T10_M_TomatoSoupBread.png", 11, {0, 998, 2999}, {2, 4, 6}},
      {"Chutney", "T10_M_MeatChatny.png", 13, {0, 799, 2498}, {3, 4, 6}},
      {"Sausage Plate", "T10_M_SausagePlate.png", 9, {0, 1598, 3598}, {9, 11, 13}},
      {"Sauce", "T10_M_SausageSause.png", 16, {0, 1799}, {2, 4}},
    },
    .dishes = {
      {"Smoothie", "T10_R_Drink.png", 1, {SmoothieGlass}},
      {"Meat", "T10_R_Meat.png", 2, {MeatRaw}, MeatPlate},
      {"Meat with French Fries", "T10_R_MeatFF.png", 6, {MeatRaw, FrenchFries}, MeatPlate},
      {"Meat with Chutney", "T10_R_MeatChatny.png", 13, {MeatRaw, Chutney}, MeatPlate},
      {"Meat with French Fries and Chutney", "T10_R_MeatFFChatny.png", 13, {MeatRaw, FrenchFries, Chutney}, MeatPlate},
      {"Tomato Soup", "T10_R_TomatoSoup.png", 1, {TomatoSoupRaw}, TomatoSoupPlate},
      {"Tomato Soup with Bread", "T10_R_TomatoSoupBread.png", 11, {TomatoSoupRaw, Bread}, TomatoSoupPlate},
      {"Tomato Soup with Egg", "T10_R_TomatoSoupEgg.png", 4, {TomatoSoupRaw, Egg}, TomatoSoupPlate},
      {"Tomato Soup with Egg and Bread", "T10_R_TomatoSoupEggBread.png", 11, {TomatoSoupRaw, Egg, Bread}, TomatoSoupPlate},
      {"Sausage", "T10_R_Sausage.png", 9, {SausagePlate}},
      {"Sausage With Sauce", "T10_R_SausageSause.png", 16, {SausagePlate, Sauce}},
    },
    .key = "001101110101020011202012012101",
    .hard = "000000300030030300030003003000",
    .extra = "100000000000000000100001000000",
    .stations = {10, 20, 30},
    .places = {
      {209, 445}, {384, 445}, {559, 445}, {734, 445}, {909, 445}, {209, 242}, {384, 242}, {559, 242}, {734, 242},
      {949, 242}, {209, 36}, {384, 36}, {559, 36}, {734, 36}, {909, 36},
    },
    .nudges = {{0, 0, -10}, {1, 0, -10}, {8, 0, -30}, {10, 0, -10}},
    .shifts = {
      // level 1
      {Coins, 49, 6, 22, 5, 3, "f a f fa a f"},
      {Coins, 79, 7, 22, 5, 3, "f fa a f a a fa"},
      {Coins, 98, 8, 22, 4.8, 2, "f a fa a ff f f aa"},
      // level 2
      {Coins, 79, 8, 22, 4.75, 3, "b a bb f ba a bb b"},
      {Coins, 109, 9, 22, 4.6, 2.5, "b b b a bb a bb ba ba"},
      {Coins, 148, 9, 22, 4.6, 2, "a bb ba fa a f a a aa"},
      // level 3
      {Dishes, 10, 8, 22, 4.6, 2.5, "a aa aa b ba a f fa"},
      {Dishes, 11, 9, 22, 4.5, 2.5, "a aa aa b fa b b a fa", NoBurntFood},
      {Dishes, 12, 10, 22, 4.1, 2.5, "ba a ff f aa bf a bf a f"},
      // level 4
      {Coins, 109, 9, 22, 4.4, 2.5, "h a hh fa b bb b bh h", NoBurntFood},
      {Coins, 174, 9, 22, 4.3, 2, "fh ha h bb fh bb ba a a"},
      {Coins, 199, 10, 22, 4.3, 2, "b ha aa bh ba aa f bb a fh", NoDustbin},
      // level 5
      {Likes, 9, 65, 22, 4.2, 2, "a fa aa bb ha bf b ba fh bb", Timed | NoLostCustomer},
      {Likes, 11, 65, 25, 4.1, 3, "a fa fa ba ha aa a ba fa fb aa aa", Timed | NoLostCustomer},
      {Likes, 14, 70, 22, 4.1, 2, "b ffa hh fb ha aa ha bb b ffa fb ha ba ff hb", Timed | NoLostCustomer},
      // level 6
      {Coins, 219, 10, 22, 4, 2, "c ca fa ba bf bh fa ha hh cc"},
      {Coins, 399, 60, 22, 3.9, 2.5, "bc cf ca ha ch ch aa ca aa aa fa b", Timed},
      {Likes, 11, 60, 22, 3.9, 2, "cc fa bc cc bh bh ca cf hf ca cc fh", Timed | NoLostCustomer},
      // level 7
      {Coins, 554, 70, 22, 3.8, 2, "b aaa ha ff hba a aa bfa bca ba f ca", Timed},
      {Coins, 524, 60, 22, 3.8, 2, "bf aa hha b bbf b baa bb bb cha ba bfa ha", Timed | NoDustbin},
      {Dishes, 30, 70, 22, 3.75, 2, "chb bf bhh bbf hh cha c hh ha bcc fc hh", Timed | NoBurntFood},
      // level 8
      {Dishes, 23, 12, 22, 3.7, 2, "aa baa caa bcf fb ff a caa f fa bb bh hca fa cc", NoDustbin},
      {Dishes, 27, 13, 22, 3.6, 2, "baa aaa ha fa bb ha ba haa ba f bb cca", NoDustbin},
      {Dishes, 25, 12, 22, 3.6, 2, "hha cc bbc cch ff aaa fbh h a a ba bc ba ff", NoDustbin},
      // level 9
      {Coins, 525, 13, 22, 3.6, 3, "j ccc cjj ca ja fj jj c jhh jj f fha bca", NoDustbin},
      {Coins, 659, 80, 22, 3.5, 2.5, "hh cja hj ha ff j cc j bca ca aaa cfj ja hba fhh", Timed | NoLostCustomer},
      {Likes, 11, 13, 22, 3.6, 2, "jj aa bc caa fhj ch c bj cfa j bbf ccc cf"},
      // level 10
      {Coins, 514, 13, 22, 3.6, 2, "ba ba hja bb ja a baa bbf haa aa fja cfj jj", NoDustbin},
      {Dishes, 32, 14, 24, 3.5, 3, "cc bb fja hha fj bhb fa ch ch jj ccc jaa fha fa", NoBurntFood},
      {Likes, 12, 14, 22, 3.5, 2, "ja aaa faa bh b fja jj bb caa fhh cfj ca cc b", NoBurntFood},
      // level 11
      {Coins, 599, 15, 22, 3.6, 2.5, "g gh gia bf ggi gib ca iii gg fi cc ghi ha cfj iia", NoLostCustomer},
      {Coins, 776, 85, 22, 3.5, 2, "ba fgi cca gi aa bba gc ic gja aa ia fia ja gg ca bca ij bj ia cca", Timed},
      {Dishes, 32, 14, 22, 3.5, 2.5, "cfa ja fa aaa ci ia h ggg ii bca ba gha cga ga", NoDustbin},
      // level 12
      {Dishes, 35, 15, 18, 3.5, 2, "cc ija ii ghj gg ghi ii cca h gi cg gja jaa ij bga", NoDustbin},
      {Dishes, 35, 16, 22, 3.6, 2.5, "bhh baa bjj iaa bc ff bb fi c iii fha c chj ii fi ffh"},
      {Likes, 10, 12, 22, 3.5, 2, "bb c baa fh cgh a cc baa hgb ia jha ca"},
      // level 13
      {Coins, 599, 15, 22, 3.4, 2.5, "dd ii gda ee jj jj da dja ie ga ff fbj jj iea dj", NoDustbin | PaysAnyway},
      {Coins, 649, 65, 22, 3.5, 2, "fa aa ddd iia fa bga ge gaa eca gj eaa bfi bj aa", Timed | NoLostCustomer},
      {Dishes, 34, 15, 22, 3.4, 2, "ffe dd eia da ff gja ba a aa dff ij dfj bb baa bdd"},
      // level 14
      {Coins, 1119, 80, 22, 3.5, 2, "ee dga haa bea bfa hii ej cdg dga ee ei ba deh cc bcj be ih efh", Timed | NoLostCustomer},
      {Dishes, 39, 17, 22, 3.4, 2, "cja dja bj dfh cc j dfa bb cga dj cea fg jj daa efh f dj bga gh ha", NoDustbin},
      {Likes, 15, 16, 22, 3.4, 2, "bee bii eja ff ci a gj ba cgi bia eba aa ija", NoDustbin},
      // level 15
      {Coins, 899, 90, 23, 3.5, 3, "aa jaa gia a bef gha ga bbc ch dg fa gja gg aa aaa jga ja jaa", Timed},
      {Dishes, 42, 20, 22, 3.4, 2, "ea ii fa bhj eia eee ghf ci fga ggg hfa eg hij f ge eib gi", NoBurntFood},
      {Likes, 11, 13, 22, 3.4, 2, "cca g bh cca beg ffi ce aa ba h dd hfh fhi cfa aa eba"},
      // level 16
      {Coins, 799, 18, 22, 3.5, 2.5, "kk hhh ka eee ja ck ie iia aaa aa ka fka ii cea hhh kk ika ii", NoBurntFood},
      {Coins, 1099, 90, 22, 3.4, 2.5, "kaa dgj ck gg dg ga bda baa bca bb hik f ka jk cek ija ika aa ga efi", Timed | NoLostCustomer},
      {Dishes, 29, 12, 22, 3.3, 2.5, "efa gef aa aa ea dfa dja kk dfk fj dka bcj", NoDustbin},
      // level 17
      {Likes, 15, 19, 22, 3.4, 2.5, "bid jka bhk ej kaa bg ii dha hja bbg eaa dd hj aa k dj", NoDustbin},
      {Likes, 16, 18, 22, 3.4, 2, "ga dff j gg aa hk fa ehh ka gia ja cja daa bb faa bdg haa efa bbb", NoBurntFood},
      {Likes, 14, 15, 22, 3.3, 2, "kaa dd bck fj cda i g ik eja aa"},
      // level 18
      {Dishes, 37, 16, 22, 3.4, 2.5, "dka aa dgk cgj ega cke dd aa dha hi fa bef ia bd ehh bk dff jj", NoDustbin},
      {Dishes, 43, 19, 22, 3.4, 2, "b haa djk hi hia hi gha b aa jaa gg gja kk hka jj ea bha bja", NoBurntFood},
      {Dishes, 19, 10, 22, 3.1, 2, "chk k jba cdk fa fd hi kk cgi ha iaa bf cja aa eda", NoBurntFood},
      // level 19
      {Coins, 888, 18, 22, 3.4, 2.5, "eia bgj chi bk chj cek e ea ei aa ee ghk eka ee jka"},
      {Likes, 15, 16, 22, 3.4, 2, "chi bda bd dgk gea ei iia bga aa aa ba kk i bea ddd kaa bg ce", NoBurntFood},
      {Dishes, 33, 70, 22, 3.3, 2, "cga jj cda chj ii dif g bj hj ebk i bek", Timed | NoDustbin},
      // level 20
      {Coins, 749, 15, 22, 3.3, 3, "bia a ii aa dek bde cgi cd egh c jdj da hh ddf dha bia ja fh", NoBurntFood},
      {Coins, 974, 18, 22, 3.4, 3, "eik dea egg aa g eia ee aa eeh cca kfb de kbe da c fa", NoBurntFood},
      {Dishes, 26, 55, 22, 3.3, 2, "jj hha kea ie bg bdh cg kaa aa k bgh ka fia ehj hi", Timed | NoBurntFood},
      // level 21
      {Dishes, 37, 16, 22, 3.4, 2, "gff bbh be aa fdk bfi bi e ek cka cf ga cej bh aaa gja di aaa"},
      {Coins, 1109, 85, 22, 3.4, 2, "ff dgg dea b kk cf gia dfa bck fa fha h hk hka", Timed | NoLostCustomer},
      {Likes, 13, 70, 22, 3.3, 2, "i cf bja cdf hi aaa bci bh cja ff fg aa cfj", Timed},
      // level 22
      {Coins, 949, 18, 22, 3.3, 2, "g efa deg bei gkh hh ei hkk hh bg dea ii ehi gk ejf gh", NoDustbin},
      {Coins, 749, 14, 25, 3.3, 2, "gi cj dh hk kge aa ffa cka cgi bji iii kk bea be hik", NoDustbin},
      {Coins, 674, 13, 23, 3.3, 3, "bde efi gja ga dgj e aa cc bf hhk cg cee eh kci iia gg ei hja dh"},
      // level 23
      {Coins, 1164, 90, 22, 3.4, 2.5, "def egj hh eka i ff aa cgi gd kcf iaa", Timed},
      {Dishes, 29, 13, 22, 3.2, 2, "hja gba cfa bc ej fja aa dd eja eh ce bb k bfi cjk", NoDustbin},
      {Likes, 17, 19, 22, 3.4, 2, "jj fk f gii dd ggh a cej bc hja dg fcf ha gg fka hj caa bga c", NoBurntFood},
      // level 24
      {Likes, 11, 11, 20, 3.3, 2.5, "fh ce dj a cjj eee gaa bii ggi bfa bb ga fa ch g ia jj bga bjk egg", NoDustbin},
      {Dishes, 31, 15, 22, 3.3, 2, "cg ffk cc bba j bja dd kka ea hfc aa bfj ja", NoDustbin},
      {Likes, 18, 19, 22, 3.3, 2.25, "ii kgh hhh cj bg daa ii gh g gcj aa ifk cef hda ee efk i ea", NoLostCustomer},
      // level 25
      {Dishes, 31, 13, 22, 3.2, 2, "eaa kk gga iii ja dde c d fd edf cgi fia ea fa", NoLostCustomer},
      {Coins, 1399, 90, 22, 3.3, 2, "dj de dgj faa gce aa hh bbg bka dha jj faa", Timed},
      {Likes, 11, 12, 21, 3.2, 3, "caa iaa bb baa aaa fa ca eek cf bia aa"},
      // level 26
      {Dishes, 31, 14, 24, 3.25, 2, "kk bck bbi ce hik jk eka fa geg ej aa dig gdh", NoDustbin},
      {Dishes, 29, 12, 22, 3.2, 2, "faa dbk ii ka hka aa aa ce dgi da caa gg c dg bjj fja bka dh ggh eeg", NoBurntFood},
      {Likes, 9, 11, 21, 3.3, 2, "dee i ej cja aaa fi jfj fc cda ia aaa bh", NoDustbin},
      // level 27
      {Likes, 12, 13, 20, 3.2, 3, "bef dbk eh dfj jj egh ef e kaa bgi aa ka"},
      {Dishes, 25, 12, 22, 2.8, 2, "hki hh bia cfj df ea kk hfd bdk chi df h", NoDustbin},
      {Likes, 15, 75, 22, 3.3, 2.25, "dei fid caa a hfd bbb hj jk fh ega aa", Timed | NoBurntFood},
      // level 28
      {Coins, 654, 12, 22, 3.1, 2, "e hja eee ce jk cha ee jd gfj dh iia aa cik", NoDustbin},
      {Coins, 649, 12, 22, 3.2, 2.2, "hcc e fg iii hhh dd h dfi cf dg bc eeh"},
      {Coins, 641, 11, 22, 3.2, 2.5, "chi gj cek cgh beg dj k cc dk eee hj dga e da iia dek"},
      // level 29
      {Coins, 664, 11, 22, 3.1, 2, "gjk dhh ii ic ja gg eia dek bea hi"},
      {Likes, 16, 17, 23, 3.2, 3, "ee gha be ca fbj chj ghk eh ek fh jfa ddg gg hjj dik jj"},
      {Dishes, 20, 10, 22, 2.6, 2.2, "cej dd ce ffa aa jhc dgi fja ek jh"},
      // level 30
      {Coins, 575, 10, 22, 3, 2, "bb eca ii ijk ia da ddh dga eg dej cjh"},
      {Likes, 15, 16, 22, 3.2, 2, "ja bij ff ha bja ff bf jek kaa ij dfj cek cdf jk ff djb ccc", NoLostCustomer},
      {Likes, 10, 10, 22, 3.2, 2, "gc gc ie jj aaa eea ii kk iea ja", NoLostCustomer},
    },
  };
  // The object is built on the first call and lasts until the program ends, so callers may keep
  // the reference. When editing the shifts, note that a letter first appears at the level given in
  // its dish row: g, soup with bread, has 11 and is first ordered in level 11, and k, sausage with
  // sauce, first in level 16.
  return data;
}
