/*
 * Holds the fixed data of truck 3: items with their prices, dishes with their ingredients, and the
 * goals of 30 levels with three shifts each. Nothing is computed here; a caller gets the finished
 * table by reference. Dishes refer to items by row number, so the item list must keep the order of
 * item::Row. In the shifts, rows marked Timed have a third number from 62 to 100 and the others
 * one from 7 to 20, so the flag and that number belong together when a row is edited. Flags are
 * joined with a bar, as in Timed | NoDustbin.
 */
#include "trucks/table.h"
#include "trucks/truck03/steak.h"

// clang-format off
const TruckData& truck3::table() {
  using enum item::Row;
  // Built on the first call and kept until the program ends. The using line above makes Cream mean
  // item row 7 here and not the station id 5. In each dish the number after the picture is the
  // highest such number among its ingredients: steak with chutney and fries takes 1, 5 and 10,
  // hence 10. Moving an ingredient's number means checking the dishes that use it. Values inside a
  // row go by position, so empty braces hold the place of a column without values; leaving them
  // out would shift the later ones into the wrong field.
  static const TruckData data = {
    .truck = 3, .name = "Grilled Steak", .dish = "Grilled Beef Steak", .pack = 1.6f, .cardPrize = {goods::InstaCook, 1},
    .unknownName = "Item",
    .items = {
      {"Meat Pan", "RZ1T3_M_MeatPan.png", 1, {0, 898, 3898}, {}, {5, 4, 3}, {18, 18, 15}, {1, 2, 3}},
      {"Puff Oven", "RZ1T3_M_PuffOven.png", 1, {0, 998, 3799}, {}, {5, 4, 3}, {18, 18, 15}, {1, 2, 3}},
      {"Drink Pot", "RZ1T3_M_DrinkPot.png", 1, {0, 1399, 3498}, {}, {6, 4, 3}, {}, {1, 2, 3}},
      {"Beef Steak Plate", "RZ1T3_S_SteakPlate.png", 1, {0, 898, 3198}, {}, {}, {}, {1, 2, 3}},
      {"Puff Pastry Plate", "RZ1T3_S_PuffPlate.png", 1, {0, 799, 2998}, {}, {}, {}, {1, 2, 3}},
      {"Meat Raw", "RZ1T3_S_MeatRaw.png", 1, {0, 898, 2699}, {7, 9, 11}},
      {"Cake Raw", "RZ1T3_S_PuffRaw.png", 1, {0, 797, 2497}, {7, 9, 11}},
      {"Cream", "RZ1T3_S_PuffCream.png", 3, {0, 798, 2398}, {5, 7, 9}},
      {"Chutney", "RZ1T3_S_SteakChutney.png", 5, {0, 899, 2199}, {5, 7, 9}},
      {"Fryer", "RZ1T3_M_Fryer.png", 18, {0, 998, 3497}, {}, {5, 4, 3}, {}, {1, 2, 3}},
      {"Strawberry", "RZ1T3_S_PuffStrawberry.png", 8, {0, 918, 2198}, {4, 6, 8}},
      {"French Fries", "RZ1T3_S_SteakChips.png", 10, {0, 998, 2197}, {4, 6, 8}},
      {"Smiley Potato Cup", "RZ1T3_S_PotatoSmiley.png", 18, {0, 997, 2499}, {8, 10, 12}},
      {"Christmas Punch Glass", "RZ1T3_S_CPGlass.png", 1, {0, 898, 2598}, {8, 10, 12}},
    },
    .dishes = {
      {"Beef Steak", "RZ1T3_R_Steak.png", 1, {MeatRaw}, BeefSteakPlate},
      {"Beef Steak With Chutney", "RZ1T3_R_SteakChutney.png", 5, {MeatRaw, Chutney}, BeefSteakPlate},
      {"Beef Steak With French Fries", "RZ1T3_R_SteakChips.png", 10, {MeatRaw, FrenchFries}, BeefSteakPlate},
      {"Beef Steak With Chutney and French Fries", "RZ1T3_R_SteakChipsChutney.png", 10, {MeatRaw, Chutney, FrenchFries}, BeefSteakPlate},
      {"Christmas Punch", "RZ1T3_R_ChristmasPunch.png", 1, {ChristmasPunchGlass}},
      {"Smiley Potato", "RZ1T3_R_PotatoSmiley.png", 18, {SmileyPotatoCup}},
      {"Puff Pastry", "RZ1T3_R_PuffPastry.png", 1, {CakeRaw}, PuffPastryPlate},
      {"Puff Pastry With Cream", "RZ1T3_R_PuffPastryCream.png", 3, {CakeRaw, Cream}, PuffPastryPlate},
      {"Puff Pastry With Cream and StrawBerry", "RZ1T3_R_PuffPastryCreamStrawberry.png", 8, {CakeRaw, Cream, Strawberry}, PuffPastryPlate},
    },
    .key = "000110121201110201201111012121",
    .hard = "000000330300003000000000003330",
    .extra = "000000100001000000001000000000",
    .stations = {10, 20, 30},
    .places = {
      {209, 445}, {384, 445}, {559, 445}, {734, 445}, {909, 445}, {209, 242}, {384, 242}, {559, 242}, {734, 242},
      {909, 242}, {209, 36}, {384, 36}, {559, 36}, {734, 36}, {909, 36},
    },
    .nudges = {{0, 15, -20}},
    .shifts = {
      // level 1
      {Coins, 49, 7, 22, 5.2, 3, "a g e a g ga e"},
      {Coins, 98, 8, 22, 5.5, 2, "a ge a gg ae e g ae"},
      {Coins, 118, 10, 22, 5.4, 3, "ag ge e g ae gg a ge e g"},
      // level 2
      {Coins, 75, 8, 22, 4.9, 2, "g e ae gg a g ae ge"},
      {Coins, 174, 12, 22, 5, 3, "g ae g aa ge ae ge a ga ee ae e"},
      {Coins, 250, 13, 22, 5, 2, "ag ge ae g e ae gg e aa ge gg age aae"},
      // level 3
      {Dishes, 10, 9, 25, 4.7, 2, "h a he ga ee ga ge he a"},
      {Dishes, 14, 10, 25, 5, 2.25, "gh a ee ah ge ae h ah ee gg", NoBurntFood},
      {Dishes, 15, 9, 25, 5, 2, "he aa ee ag he ag ah ee gh"},
      // level 4
      {Coins, 201, 75, 22, 4.6, 3, "h ae gg ee ah aa gh ae ge aa", Timed},
      {Coins, 200, 10, 24, 4.6, 2, "ee ge ah gh ee ae gh ae ee gh"},
      {Dishes, 18, 10, 24, 4.4, 3, "ag ghe ag ee hh ae ge a ah he", NoLostCustomer},
      // level 5
      {Coins, 195, 10, 24, 4.5, 2.5, "b gh bg ee be gh ae he b ee"},
      {Coins, 419, 80, 24, 4.5, 2, "ag ab he gh he ee b ae ee ag ge ge", Timed},
      {Likes, 10, 12, 25, 5, 2, "ge gh ae gb ee h gae he ee ab g ae", NoDustbin},
      // level 6
      {Coins, 280, 12, 22, 4.2, 2, "gg ae be hb ge be hh b ge ae b"},
      {Coins, 444, 14, 25, 3, 2, "ee he ab ge he ee gh gh ab he b he ae", NoLostCustomer},
      {Coins, 498, 15, 24, 4.25, 2.5, "ee gb he ae hb e gb ga be hb ga hh ae ae", NoBurntFood},
      // level 7
      {Likes, 7, 11, 26, 4.6, 2, "ga hb ee be hb ge a be gh be be hh"},
      {Likes, 10, 13, 26, 4.6, 2, "he ga hae be he bb ge ae he ga ga ee hb he"},
      {Likes, 11, 14, 26, 5, 3, "ee ha bb he be hb ae hae he h ee bb ae ge h", NoDustbin},
      // level 8
      {Dishes, 27, 14, 22, 4, 2.5, "ie hb ie aa be ii ae ee ge hbe hi bb gge ie"},
      {Dishes, 29, 15, 22, 4.3, 2, "ie be hb aa ie bb he ie gg abe ie ae ii bbe he", NoDustbin},
      {Coins, 580, 15, 24, 3.8, 2.5, "ie hb he ae ab ibe hb aa hie ee ie hi ee ae hi"},
      // level 9
      {Coins, 350, 14, 20, 3.9, 2.5, "gg aae ie hb be ee hb ie hb ae be gbe hh bb", NoBurntFood},
      {Likes, 10, 15, 23, 4, 2.25, "ee hi ab ha ge ie ab ib e ee hb ae h ga be"},
      {Coins, 628, 16, 20, 3.5, 2, "ab ee hb hi hie ia be ga ee iae be i he ibe ha ab", NoDustbin},
      // level 10
      {Dishes, 28, 15, 20, 3.8, 2, "ce hc de gge id eee cc he ad gg de he id ce hd"},
      {Dishes, 25, 14, 20, 4, 2, "hc ce ic eee cd ghi gc ac hi ce bb hd hce id"},
      {Dishes, 32, 16, 24, 4, 2, "ee cce dd ic hi cce hh ce hi ghi he ce he cd ghi ce", NoDustbin},
      // level 11
      {Dishes, 21, 11, 22, 3.9, 2, "ce id hae hc dd ii eee ga ie b id hd ce ie hh"},
      {Dishes, 25, 14, 24, 3.9, 2.25, "ghi ee ga bde he hi he cd ce hh ii gc he bd ee"},
      {Coins, 626, 16, 22, 2.5, 2, "hc be ae hi be gh be dd he ic cb he aae g hb he ee hh ce"},
      // level 12
      {Likes, 10, 15, 25, 3.9, 3, "de ie cc cde hc ee gc ga cde dd ii"},
      {Coins, 548, 15, 24, 3.8, 2.5, "gc ic he ghe cc he ii ga cd id hc ee hde id", NoBurntFood},
      {Likes, 16, 19, 25, 3.9, 3, "ghe ib d gae be ii hh b de he abc hie hd bde ge bc"},
      // level 13
      {Coins, 550, 14, 24, 3, 2, "ee ga cce cd hh cd hh be be gb ee hb ee ib"},
      {Coins, 699, 18, 20, 3.9, 2.25, "hb i ad he ce ee de hc cd ghe aa ee ce hh cd gae ae"},
      {Coins, 670, 16, 20, 3.8, 2, "hh ic ee ce cce hc ib hd hde ee he ic cc hc iie cd ee he"},
      // level 14
      {Coins, 500, 14, 22, 3.8, 2, "de ice hc ib d hae id gib bd id ibe ge de a"},
      {Coins, 630, 17, 20, 3.9, 2, "ic gh ac ie ee de ie cc hic ie ic ce ce bb hh ab bde ii"},
      {Coins, 700, 18, 20, 3.9, 2, "be hb hh hb ide hb ee be de ga de ie de ii he ic", NoLostCustomer},
      // level 15
      {Coins, 550, 14, 20, 3.7, 2, "cd he hi hi aae hc he ce he hi he cc ide ee ic de ae"},
      {Coins, 699, 15, 22, 3.7, 2, "bd ie be ee he hh bb ide gh aa he hc ac hie ie", NoBurntFood},
      {Likes, 9, 12, 22, 3.7, 2, "id hbe ii bd ee ghi ee bbd he ib bb hh ee id de he ga ide"},
      // level 16
      {Likes, 9, 17, 25, 3.9, 2.5, "hce hc id ee id ib bc hhe ee ee hb hb ii bde"},
      {Likes, 13, 15, 25, 3.9, 3, "id be hi be de bd hie id bd ib hie hb hb ee ii"},
      {Coins, 748, 18, 24, 3.75, 3, "hi bd eee hb ga be de ii hd ce hc he", NoLostCustomer},
      // level 17
      {Dishes, 28, 62, 22, 3.6, 2, "he ce ii hc ac eee a hde ii hc dde he ic c eee", Timed | NoDustbin},
      {Likes, 14, 80, 24, 3.6, 2, "hbe ga be ie hi ibe bd hh ie dd de hh ee be ie bb", Timed},
      {Coins, 879, 16, 20, 4.25, 2, "id bd hie bde he de hc ii id ghi hce e cde id cd hde", NoDustbin},
      // level 18
      {Coins, 700, 16, 23, 3.6, 2, "ef hbe hb id de de hi hc ice ic hi dd ie hbe ib dde"},
      {Coins, 760, 18, 20, 3.7, 2, "hf cc ii df hde ie id hce hf de ee df ibf ee hb bd ife hb"},
      {Coins, 878, 19, 20, 3.6, 2, "hdf hc cce hd fe cd ia hf de hi ic hde hi bd dfe hc ee if dfe", NoLostCustomer},
      // level 19
      {Dishes, 29, 14, 20, 3.5, 2, "ee ghf ga bf be de hfe ii dd fe hd cdf hi df", NoDustbin},
      {Coins, 768, 18, 22, 3.6, 2, "hb ee hf bbe ii df bdf id hh ce if ade", NoDustbin},
      {Coins, 670, 16, 22, 3.4, 2.5, "bb he be id hfe id ee bd iie bf fe iif hb df hie ib de fe cf"},
      // level 20
      {Coins, 530, 100, 20, 3.7, 2, "hi bdf hf hb he he cd gge hbe fe fe ie gd ghe", Timed},
      {Coins, 449, 75, 20, 3.5, 2, "bd hfe id hh abe hf de if hbf bde he hh hcf cde ff ic hd gie", Timed | NoDustbin},
      {Coins, 879, 19, 22, 3.5, 2, "eee ga hie ff bb id hb hfe id ff hie hd hh cce fe hib"},
      // level 21
      {Likes, 15, 20, 24, 3.5, 2, "ff he ib bfe de he id bf he ee ff hbe af hie id"},
      {Likes, 14, 18, 22, 3.4, 2.5, "hfe ii ee bd bdf ff bb hde hie hc ac hhf ff hd ic hce ee if"},
      {Likes, 12, 15, 21, 3.3, 2, "hf bde hi ff bde haf hi hb bde ff ee id hfe hc ae if ie cd"},
      // level 22
      {Coins, 580, 75, 20, 3.5, 2, "ae hf bde if ee gae hi df bde gh ff hc cde hi ee ha gae idf hi df", Timed | NoBurntFood},
      {Coins, 754, 18, 20, 3.4, 3, "be if dd ife ii bd hdf hf be ee ib he ab ff hi id hfe hb"},
      {Coins, 850, 18, 20, 3.5, 2, "cf ic ghe cc idf ee id dfe be hb ff hde hb ic id", NoDustbin},
      // level 23
      {Coins, 598, 15, 20, 3.4, 2, "hf if bde bf hie hde id hfe dde ff hi hdf iie bf be bdf hi gif"},
      {Coins, 700, 16, 20, 3.3, 2.5, "he acf fe ee icf cd hf gae ia cde hd eee ib iaf be hfe ee bde", NoLostCustomer},
      {Dishes, 30, 15, 20, 3.1, 2.5, "if cd hc ie ade be ff ib be hif ha be bdf hh idf cd"},
      // level 24
      {Coins, 828, 18, 22, 3.5, 2, "hb hbe de ide ff ic cde gfe dfe be eee fe if dfe eee", NoDustbin},
      {Dishes, 39, 18, 21, 3.3, 2, "ff hde if bd hd ife acd fe ghi ha ibf de bdf ie hde id", NoBurntFood},
      {Dishes, 34, 16, 20, 3.4, 2, "id hce hce gf ee aa cde ff hif cd hbf ge hi ade ib", NoBurntFood},
      // level 25
      {Coins, 800, 75, 22, 3.1, 2, "ff he eee ibe aa hd be hf idf hfe cdf he hie dfe gb", Timed},
      {Coins, 899, 17, 21, 3.1, 2.5, "hce ff hd ace if ide if bd hf gdf ii hde hbf df hif", NoDustbin},
      {Likes, 16, 17, 22, 3.3, 2.5, "hhf af abe id gae ee cbf dd hh bf if eee ae he hie hcf hc", NoDustbin},
      // level 26
      {Coins, 780, 100, 20, 3.3, 2, "hi bfe ee if bde aa ife cd df ghi ff ife bd hae ie hc iie cf", Timed},
      {Coins, 860, 90, 20, 3.2, 2.5, "ee bd hie hb af hc cde hie fff hb bfe id df eee hbf ie hfe", Timed},
      {Likes, 15, 17, 20, 3.4, 2, "iif ghe cce ga dd ff ggg bb ff hh ddd ii aa eee ff hh bbb", NoDustbin},
      // level 27
      {Coins, 990, 100, 23, 2.5, 2, "hh fff dd gg ccc ii eee dd hh bbb eee fff ii cb", Timed | NoDustbin},
      {Dishes, 23, 10, 20, 3, 2, "be hb hfe bce hhd ie cfe hf iff bd ghe ibe hf df ae hd gce cf fe", NoBurntFood},
      {Coins, 950, 85, 20, 3, 2, "gh cb hd if ff hc cdf be hi ib gh ee cf ff hb", Timed},
      // level 28
      {Dishes, 32, 14, 22, 3.1, 2.5, "hie fe ibf hf id ff iae hde ie bf abf ii gce hi icf de ice"},
      {Dishes, 40, 19, 21, 3.2, 2, "id ie dde id df id ide dfe id df"},
      {Likes, 14, 15, 25, 4, 2.5, "dfe hi ibe abe hi gi gf hce bce gd idf df gae ide hc eee", NoDustbin},
      // level 29
      {Coins, 840, 16, 23, 2.5, 2, "hi bd eee hc hf eee cde ff aae ggf cc ee df iii fe gfe gae"},
      {Likes, 12, 16, 22, 3, 2, "cbd ff ghi ad hf ii bd hbe hc ff eee ae gaf ib hie dfe gdf bf ha eee"},
      {Likes, 14, 18, 25, 3, 2, "ghi ee abd ii icf ff hdf hie dd iii ide"},
      // level 30
      {Likes, 15, 17, 23, 3, 2, "ade fff hbe gc fff bde ce iii ee idd hf if bde dd eee ii"},
      {Dishes, 41, 20, 20, 3.1, 2, "ccf if hce ee fff hb ide dd ii gaf id hie cd cbd hhh eee", NoDustbin},
      {Coins, 686, 11, 23, 2.6, 2.5, "hf ib ii df ace cde bf hh iie af gae ff dd idf ff hi hf ff"},
    },
  };
  // Every call returns the same object, so callers may keep the reference, and no call after the
  // first pays for building the lists. The data is const: progress such as bought upgrades or
  // earned coins has to be stored elsewhere.
  return data;
}
