/*
 * Holds the numbers of truck 35: upgrade items, dishes made from them, the layout points and
 * ninety shifts, three to each of thirty levels. The function fills one static object and returns
 * it by const reference. Layout.cpp ties its pieces to the same items through item::Row, so the
 * order of the item rows matters to both the dishes here and the pieces on the screen.
 */
#include "trucks/table.h"
#include "trucks/truck35/ham.h"

// clang-format off
const TruckData& truck35::table() {
  using enum item::Row;
  // A dish stores row numbers, not names: {SausageRaw, Cheese} is {6, 12}, so a row inserted in
  // the middle needs its enumerator at the same place in item::Row. In an item, the first list
  // holds prices and starts at 0, and each other filled list has as many entries: Bread has two
  // prices and {3, 5}, Grill three prices and three lists of three. Adding a step means extending
  // all of them. Empty braces keep a list's place when a later one is filled, as in Sausage Plate;
  // trailing lists can be left out.
  static const TruckData data = {
    .truck = 35, .name = "Ham Meat", .pack = 2, .cardPrize = {goods::AutoServe, 1},
    .unknownName = "",
    .items = {
      {"Grill", "RZ1T35_UP_Grill.png", 1, {0, 2602, 10002}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
      {"Drink Pot", "RZ1T35_UP_DrinkBowl.png", 1, {0, 2302, 6999}, {}, {6, 5, 4}, {0, 0, 0}, {1, 2, 3}},
      {"Fry Pan", "RZ1T35_UP_FryPan.png", 3, {0, 2499, 8998}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
      {"Meat Raw", "RZ1T35_UP_MeatRaw.png", 1, {0, 1698, 4499}, {8, 10, 12}},
      {"Glass", "RZ1T35_UP_Glass.png", 1, {0, 1801, 3998}, {6, 8, 10}},
      {"Deep Pan", "RZ1T35_UP_EggPan.png", 5, {0, 2499, 5502}, {}, {5, 4, 3}, {0, 0, 0}, {1, 2, 3}},
      {"Sausage Raw", "RZ1T35_UP_SausageRaw.png", 3, {0, 2698, 4499}, {8, 10, 12}},
      {"Oven", "RZ1T35_UP_Oven.png", 11, {0, 2002, 8002}, {}, {6, 4, 3}, {0, 0, 0}, {1, 2, 3}},
      {"Egg Plate", "RZ1T35_UP_EggPlate.png", 5, {0, 1799}, {5, 7}},
      {"Pastry Plate", "RZ1T35_UP_PastryPlate.png", 11, {0, 1802, 4499}, {6, 8, 10}},
      {"Bread", "RZ1T35_UP_Bread.png", 9, {0, 3399}, {3, 5}},
      {"Grapes", "RZ1T35_UP_Grpas.png", 15, {0, 2499}, {2, 4}},
      {"Cheese", "RZ1T35_UP_Cheese.png", 13, {0, 2602}, {2, 4}},
      {"Green Chutney", "RZ1T35_UP_GreenChutney.png", 7, {0, 2599}, {3, 5}},
      {"Sausage Plate", "RZ1T35_UP_SausagePlate.png", 3, {0, 1501, 6002}, {}, {}, {}, {1, 2, 3}},
      {"Meat Plate", "RZ1T35_UP_MeatPlate.png", 1, {0, 1798, 5998}, {}, {}, {}, {1, 2, 3}},
    },
    .dishes = {
      {"Sausage", "RZ1T35_R_Sausage.png", 3, {SausageRaw}},
      {"Sausage With Chutney", "RZ1T35_R_SausageGreen.png", 7, {SausageRaw, GreenChutney}},
      {"Sausage With Cheese", "RZ1T35_R_SausageCheese.png", 13, {SausageRaw, Cheese}},
      {"Sausage Combo", "RZ1T35_R_SausageCombo.png", 13, {SausageRaw, Cheese, GreenChutney}},
      {"Meat", "RZ1T35_R_Meat.png", 1, {MeatRaw}},
      {"Meat With Egg", "RZ1T35_R_MeatEgg.png", 5, {MeatRaw, EggPlate}},
      {"Meat With Bread", "RZ1T35_R_MeatBread.png", 9, {MeatRaw, Bread}},
      {"Meat With Grapes", "RZ1T35_R_Meatgraps.png", 15, {MeatRaw, Grapes}},
      {"Meat With Bread And Egg", "RZ1T35_R_MeatBreadEgg.png", 9, {MeatRaw, Bread, EggPlate}},
      {"Meat With Bread And Grapes", "RZ1T35_R_MeatBreadGraps.png", 15, {MeatRaw, Bread, Grapes}},
      {"Meat With Grapes And Egg", "RZ1T35_R_MeatEggGraps.png", 15, {MeatRaw, Grapes, EggPlate}},
      {"Frozen Blue", "RZ1T35_R_Drink.png", 1, {Glass}},
      {"Chocolate Pastry", "RZ1T35_R_Pastry.png", 11, {PastryPlate}},
    },
    .key = "012211202112121210121221121122",
    .hard = "000000020000030030030003303003",
    .extra = "001000000000000000010001000000",
    .stations = {10, 20, 30},
    .places = {
      {190, 440}, {380, 440}, {570, 440}, {760, 440}, {950, 440}, {190, 242}, {380, 242}, {570, 242}, {760, 242},
      {950, 242}, {190, 39}, {350, 39}, {510, 39}, {670, 39}, {830, 39}, {990, 39},
    },
    .shifts = {
      // level 1
      {Coins, 99, 10, 25, 5, 2.5, "e l e el el l e e e ll"},
      {Coins, 129, 8, 22, 5, 2, "el el ee e l el ll e", NoLostCustomer},
      {Dishes, 11, 8, 24, 5.5, 2.5, "el ll el e el ee l e"},
      // level 2
      {Coins, 119, 75, 25, 5.5, 2.5, "l ee l l e ll e el el el", Timed | NoLostCustomer},
      {Dishes, 12, 10, 25, 5, 2.5, "e el e el l ll e l el l"},
      {Coins, 119, 8, 22, 5, 2, "el l l el l e el ee", NoLostCustomer},
      // level 3
      {Coins, 174, 12, 22, 4, 2, "al l e el a l ae e ae ll ae al"},
      {Dishes, 17, 12, 20, 3.5, 1.8, "e l ael e al e al el a l el ae"},
      {Likes, 10, 12, 20, 4, 2.5, "el l al e a ll ae l a ae el l"},
      // level 4
      {Dishes, 20, 12, 22, 5, 2, "el al ae l al ae l ee aa e ll ael"},
      {Coins, 374, 14, 20, 3.5, 2, "el a ael e aa lll a ael el l aa ll ee al"},
      {Coins, 224, 12, 19, 3, 2, "a el el al e ae ll al e a al el", NoLostCustomer},
      // level 5
      {Coins, 249, 12, 20, 3, 2, "f al l f ll aa fl ae fl al el ae"},
      {Likes, 13, 14, 18, 3, 2, "al ef a ll f l a ae ll a ff ll ae fl"},
      {Dishes, 21, 70, 24, 5.5, 2.5, "fl ef a al ae el ef ael ll al el af", Timed | NoBurntFood},
      // level 6
      {Coins, 349, 14, 19, 3, 1.5, "af el ll ae af al el fl ae el af al af afl", NoBurntFood},
      {Dishes, 34, 15, 20, 3.5, 1.8, "ee al fl el ll af ael el afl ae ael lll af al eel", NoLostCustomer},
      {Coins, 424, 12, 22, 4.5, 2, "efl af el aa el fl aa al fl aa eel afl"},
      // level 7
      {Coins, 399, 16, 20, 4, 2, "bf l abl el al el ab ff ll a ef el bel f ll bl"},
      {Likes, 13, 15, 21, 3.5, 2, "fl bl ef ll b l fl b l bl el af al ael fl", NoLostCustomer},
      {Coins, 349, 12, 20, 4, 2, "ae bf ll ll af b bl efl bl fl be efl", NoBurntFood},
      // level 8
      {Likes, 14, 16, 20, 3.5, 1.8, "fl bl a el l af fl ab fl e bl fl be al ef ll", NoDustbin},
      {Likes, 17, 70, 20, 3.5, 1.8, "f al b afl fl al l el b fl bb el el", Timed},
      {Likes, 13, 15, 20, 4, 2, "be ll bl bf ae l bf l el bf ll ae ll a ef"},
      // level 9
      {Coins, 499, 15, 20, 3.5, 2, "il be b fl agl bf ll gl bl egi bl bg ll ii al"},
      {Likes, 8, 70, 21, 3, 2, "fg al bl fg b af ll il a bgl", Timed | NoDustbin},
      {Coins, 549, 15, 20, 3.5, 1.8, "bi ll bil agl l b el efi abl il l ag al fl gi", NoBurntFood},
      // level 10
      {Dishes, 36, 15, 20, 3, 2, "fl gl bfl bgl al bl gl abl il lll bfl ael al ael gl"},
      {Likes, 16, 17, 19, 3, 2, "bi il ail l e bl a gl el il bb al gf al el b bi", NoLostCustomer},
      {Coins, 789, 75, 18, 3, 1.5, "ee ll bb ii ll fg ab lll fgi bb ll gg ab ll ef", Timed | NoBurntFood},
      // level 11
      {Dishes, 29, 12, 22, 4.5, 2, "bm gi ll bgl fml bm ail eml el bml bil fm"},
      {Dishes, 35, 75, 22, 4.5, 2, "ei ml bil am el bfl aem bfl fm bl gm am bgl bil agm", Timed | NoDustbin},
      {Coins, 699, 16, 20, 3.5, 1.8, "bm aml fgi bml ll be im efl gm bl afm gml fl bm agm el", NoBurntFood},
      // level 12
      {Likes, 10, 12, 22, 4.5, 2, "bf eml bgl el bb em ll fm gl bim ml aa"},
      {Coins, 749, 18, 20, 3.5, 1.8, "im ll bm fil ab mm gl bml el afm bil gm ael il aml gm bgl bf"},
      {Dishes, 39, 15, 20, 3.5, 1.8, "ll bfm gl bim iml el bgl fml fgm eel mm bfl gml bil bgm", NoBurntFood},
      // level 13
      {Coins, 774, 18, 19, 3, 1.5, "cgl bim bfl dm dgl cml cil gm ll cd fl ml bd fl cil gm bm dfl", NoDustbin},
      {Dishes, 39, 18, 20, 3, 2, "ei dml cb bfl ggm bl mm cd im il cl dm ml dfl el bm bgl em", NoLostCustomer},
      {Likes, 14, 15, 20, 4, 2, "bb im ll ae bm fl gm am dg dl gml im ci fl cm", NoBurntFood},
      // level 14
      {Dishes, 34, 15, 22, 3, 2, "bl dfl mm ggf bl fml ael ml ael gml il dm il em af", NoDustbin},
      {Coins, 699, 70, 18, 3, 1.5, "dgm cgl bm eil cl m ag iml fm el abd iml", Timed | NoDustbin},
      {Likes, 18, 20, 20, 3.5, 1.8, "cd ml df cl em el cl agm ml bl iml ae mm cf ml bel dm bl fl bim", NoBurntFood},
      // level 15
      {Coins, 724, 15, 20, 3.5, 1.8, "cj ck bl gl aaa kml hml ekl mml dg bi hi de fm hl"},
      {Dishes, 57, 20, 22, 3, 2, "mm fjl dl cel efm kml cml chl hml bgl cml bfl mmm bml kml bdl dhm aml dfl gfj", NoDustbin},
      {Dishes, 30, 12, 22, 4, 2, "jm cfl cdm dgl de hml hk ml gl mm cbd iml"},
      // level 16
      {Coins, 724, 75, 20, 3.5, 2, "ddd kl dm cm hm ml fh dl km ael dgl cml abm bhl fhi ajm", Timed | NoDustbin},
      {Coins, 599, 14, 19, 3, 1.5, "cj gl cm dfl ai bm bkm cl dfl mmm egh abc jm eml"},
      {Dishes, 55, 80, 19, 3.5, 2, "bfm ml dim bl bg gm hl cm fhj gml dl hml dkl mm dim lll ajl", Timed | NoDustbin},
      // level 17
      {Dishes, 64, 26, 19, 3, 1.5, "dil km cbd djm hkl cjm cbl em djm cm el hl efm gl il dkm cl km lll jm bgl fm bm dil fm bel", NoDustbin},
      {Likes, 13, 15, 25, 3, 2.5, "dkm cl jm dhl mm al jl bm ml al dm e iml el bjl", NoDustbin},
      {Coins, 925, 20, 19, 3, 1.5, "bd fml cjl mm ch jml bfl bkm gfh mm ddd gml lll kml cm ae ml ci el dh", NoBurntFood},
      // level 18
      {Dishes, 33, 16, 21, 3.5, 1.8, "ael hfj cdm ml ll mm aa hg cm il m ccc ll bi mm bf"},
      {Likes, 16, 18, 19, 3, 1.8, "ekm hl cgl cem fl fl de jm fm dg ml dl km dl cil ml dm ml", NoLostCustomer},
      {Coins, 824, 15, 18, 4, 2, "cm jml dil jl hml ll eml ahl al bfm cl egk cl dgm bil", NoBurntFood},
      // level 19
      {Likes, 16, 16, 19, 3, 2, "dm jm ll dj bm ll hg ae am ll cb km fm dfl hl dm", NoDustbin},
      {Coins, 699, 14, 20, 3.5, 2, "gm efg bil ckm jl dhm ckl dil ej mmm bh lll aml hml", NoLostCustomer},
      {Dishes, 54, 20, 20, 3.5, 2, "hfg cml ekl abd lll mm ael bgm chm fml cgl chl bm ghi cbd mmm lll em ckl h"},
      // level 20
      {Coins, 799, 15, 19, 3, 2, "dl dkm acd kl mm bhl bl im am cgl mmm jjk lll ch iml", NoDustbin},
      {Coins, 1074, 20, 20, 3.5, 2, "cgl gf ac hml eml del hl bkm eml dl km jm hl dl cim bml fml km cfm bgl", NoBurntFood},
      {Coins, 724, 14, 20, 3.5, 2, "gl km bgl fm iml cbd bfl ajm am ml el dl dj ml", NoLostCustomer},
      // level 21
      {Dishes, 34, 15, 18, 3, 1.5, "ael gm dl ji gml dm ll cd ehk bl ml cd eml jml al", NoDustbin},
      {Dishes, 54, 75, 20, 3.5, 2, "fl dml ah dgl cml ajl cem ml em gl dil dkm hml bml bim", Timed},
      {Likes, 21, 21, 18, 3, 2, "mm eg cb hl dl ag kl mm dj el dgl mm ll ck am kml mm bf bil ml hl"},
      // level 22
      {Dishes, 59, 25, 20, 3.5, 1.8, "fl mmm gml dim del bim em jl gm cm chl fl fml cgl djl im ckl ml hkm fi km hm ll bm dl", NoDustbin},
      {Coins, 1019, 80, 22, 3, 2, "dfm bkl chm cgl bhm cjl dem gjl akm ael ehj iml cim dgl fim dhl", Timed},
      {Likes, 20, 20, 21, 3.5, 2, "jm chl hm dkl eg ml mm cfl ajm cfl cl cml kl im bd il im gl bd ml", NoDustbin},
      // level 23
      {Dishes, 34, 15, 19, 3, 2, "gm bcd ml kl hm cjl ml ael el djl dm gml fi im bl"},
      {Likes, 15, 16, 18, 3, 2, "ll im ak del hm cm jl bl cl bm add kml eml fm dl ml", NoLostCustomer},
      {Likes, 10, 10, 19, 3.5, 2, "dm al gk em bf ml dgm cl km hml", NoBurntFood},
      // level 24
      {Likes, 28, 30, 18, 3, 2, "gm cl bl ck m ad fml bl ce gm jl bm cl mm el ml h bg ml dgl mm j il fl jm kl am hl hl afl"},
      {Coins, 749, 16, 20, 4, 2, "cl bcd ekl mmm il fl fm cl ml hg bl add egj jl al gml", NoLostCustomer},
      {Likes, 13, 14, 19, 3, 2, "bml ek dm jl mm dl gij bl cm bl dh ml gh cl", NoBurntFood},
      // level 25
      {Dishes, 47, 16, 19, 3, 1.5, "fml bkl fml dkl gml iml cjl cml chl jml ehh dml abd ggg mmm aml", NoDustbin},
      {Likes, 22, 24, 21, 3.5, 2, "hm dl dm jl ll eg am dm cl cf ml bm bm ll im fl hk cm ml jl fl bk cgm iml", NoDustbin},
      {Coins, 849, 15, 19, 3, 1.5, "ffk dml dl agm il mmm jik abc lll em hl cjm ml km chl", NoBurntFood},
      // level 26
      {Dishes, 44, 17, 19, 4, 2, "jm cf fl kml am cl dml chm cml dgm del iml chm hjk bml kml ael"},
      {Coins, 1499, 25, 18, 4, 2, "ddd ikj lll mmm eml bml eml fff chl mmm lll acd dgm dkl hml dkm cf fm iml fl cjm gl eml bim jl", NoBurntFood},
      {Coins, 599, 10, 25, 5, 2, "dgm iml mmm eee mmm kl cjl hl bfl acd"},
      // level 27
      {Dishes, 24, 10, 19, 3, 2, "em dkl cjl am ll gij mmm dl fm bcd", NoDustbin},
      {Coins, 574, 65, 25, 5.5, 2, "mm il ael dfm l hml de gml fm dl cim agl mm cl bbb jml", Timed | NoDustbin},
      {Likes, 19, 20, 19, 3, 2, "em bl hm jl hm dl kml fl bk el jl mm fl cil fml bm cdl hm gml dil", NoDustbin},
      // level 28
      {Dishes, 29, 10, 20, 3, 2, "fml aml bml cel bml hgk jml cil aml dml", NoDustbin},
      {Coins, 974, 60, 19, 3, 1, "dkl cm fff dl him ml jl ckm fm eml dml gml", Timed},
      {Coins, 1150, 20, 18, 3, 2, "gm ml dfl bkl kml bem cem cfl dh gkl dim am bj mmm dh ml el iml dil cjl"},
      // level 29
      {Dishes, 27, 10, 17, 3, 2, "dml hkj aml iml gm lll bj eml fml cml", NoDustbin},
      {Coins, 1499, 25, 19, 3, 1.5, "mmm dfl il cl dm km dl jml gm ml hl djm fik hm hl kml efi gml cbd bkm cl fml dem gl jik", NoBurntFood},
      {Coins, 549, 10, 18, 3, 1.5, "ai eml jl dml fl hml bkl cml ml cg"},
      // level 30
      {Dishes, 39, 15, 20, 3.5, 2, "cml ml dim agl bl fml hl el eml ml bhl akm kml cjl jml"},
      {Coins, 799, 16, 18, 3, 2, "bh fm jm hl dl im fl cel km cl aj gml bl cgm im bkl", NoLostCustomer},
      {Likes, 15, 15, 19, 3, 2, "gl cm em bbb fl ml dh cjl aa ll cm kml il dm kl", NoBurntFood},
    },
  };
  // Letters count this truck's own thirteen dishes, a to m, so e is Meat and l is Frozen Blue, and
  // a string copied from another truck would ask for different food. In level 1 the third shift
  // wants 11 dishes; its eight groups hold 2 + 2 + 2 + 1 + 2 + 2 + 1 + 1 = 13 letters, which
  // leaves two to spare. Count the letters again after editing a string, so that a Dishes goal
  // stays within reach. Flags are joined with |, and a shift without a special rule leaves the
  // field out.
  return data;
}
