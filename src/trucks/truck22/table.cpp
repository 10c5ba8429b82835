/*
 * Holds the fixed data of the truck: its items, its dishes and thirty levels of three shifts each.
 * The lists refer to one another by position. item::Row numbers the items, the dishes name their
 * ingredients by those rows, and the order strings of the shifts name dishes by letter, from a for
 * Fish Curry to i for Celery Soup. Moving an item therefore means moving its name in item::Row
 * too, and moving a dish changes what its letter means in the order strings.
 */
#include "trucks/table.h"
#include "trucks/truck22/curry.h"

// clang-format off
const TruckData& truck22::table() {
  using enum item::Row;
  // With using enum, Eggs means item::Eggs here, not the part tag. Within an item, each filled
  // list is as long as the one starting with 0: two values for Veggies, three for the others. The
  // number after the picture is a level: Eggs, Egg Boiler and dish d all say 5, and d is first
  // ordered at level 5. In the first shift the goal is 9 dishes, and its nine groups hold ten, as
  // ab counts twice. The third value there is the number of groups, but not in Timed shifts, where
  // 70 stands beside eighteen.
  static const TruckData data = {
    .truck = 22, .name = "Fish Curry", .pack = 3.6f, .cardPrize = {goods::DoubleCoin, 1},
    .unknownName = "Item",
    .items = {
      {"Tonkatsu Plate", "RZ1T22_M_TTPlate.png", 3, {0, 1799, 5999}, {}, {}, {}, {1, 2, 3}},
      {"Fish Curry Pan", "RZ1T22_M_FCPan.png", 1, {0, 2001, 6998}, {}, {6, 4, 3}, {20, 19, 18}, {1, 2, 3}},
      {"Bread Tava", "RZ1T22_M_FCBreadTava.png", 1, {0, 1901, 6499}, {}, {6, 4, 3}, {20, 19, 18}},
      {"Strawberry Mixture", "RZ1T22_M_SDMixer.png", 1, {0, 3002, 7999}, {}, {6, 4, 3}, {0, 0, 0}, {1, 2, 3}},
      {"Tonkatsu Raw", "RZ1T22_S_TTRaw.png", 3, {0, 1498, 4498}, {8, 10, 12}},
      {"Fish Curry Plate", "RZ1T22_M_FCPlate.png", 1, {0, 2198, 7001}, {}, {}, {}, {1, 2, 3}},
      {"Eggs", "RZ1T22_S_TTEggStorage.png", 5, {0, 1302, 3002}, {2, 4, 6}},
      {"Egg Boiler", "RZ1T22_M_TTEggPan.png", 5, {0, 1998, 5999}, {}, {6, 4, 3}, {0, 0, 0}, {1, 2, 3}},
      {"Strawberry Daiquiri", "RZ1T22_M_SDGlass.png", 1, {0, 2101, 4499}, {6, 8, 10}},
      {"Cheese Wontons Fryer", "RZ1T22_M_CWFryer.png", 10, {0, 2199, 5001}, {}, {6, 4, 3}, {0, 0, 0}, {1, 2, 3}},
      {"Veggies", "RZ1T22_S_TTVeggies.png", 7, {0, 1499}, {4, 6}},
      {"Fish Curry Bread", "RZ1T22_S_FCBread.png", 1, {0, 1998, 4002}, {5, 7, 9}},
      {"Cheese Wontons Sauce", "RZ1T22_S_CWSauce.png", 16, {0, 2001, 3998}, {1, 3, 5}},
      {"Cheese Wontons Raw", "RZ1T22_S_CWRaw.png", 10, {0, 1802, 3601}, {6, 8, 10}},
      {"Celery Soup", "RZ1T22_M_SoupBowl.png", 14, {0, 2401, 4801}, {7, 9, 10}},
      {"Fish Raw", "RZ1T22_S_FCRaw.png", 1, {0, 1798, 2798}, {8, 10, 12}},
      {"Celery Soup Pot", "RZ1T22_M_SoupPot.png", 14, {0, 3501, 6499}, {}, {6, 4, 3}, {0, 0, 0}, {1, 2, 3}},
      {"Tonkatsu Pan", "RZ1T22_M_TTPan.png", 3, {0, 3002, 8502}, {}, {7, 5, 3}, {20, 19, 18}},
    },
    .dishes = {
      {"Fish Curry", "RZ1T22_R_FC.png", 1, {FishRaw, FishCurryBread}},
      {"Strawberry Daiquiri", "RZ1T22_R_SD.png", 1, {StrawberryDaiquiri}},
      {"Tonkatsu", "RZ1T22_R_TT.png", 3, {TonkatsuRaw}},
      {"Tonkatsu With Eggs", "RZ1T22_R_TTEgg.png", 5, {TonkatsuRaw, Eggs}},
      {"Tonkatsu With Eggs And Beans", "RZ1T22_R_TTEggBeans.png", 7, {TonkatsuRaw, Eggs, Veggies}},
      {"Tonkatsu With Eggs And Tomatoes", "RZ1T22_R_TTEggTomato.png", 7, {TonkatsuRaw, Eggs, Veggies}},
      {"Cheese Wontons", "RZ1T22_R_CW.png", 10, {CheeseWontonsRaw}},
      {"Cheese Wontons With Sauce", "RZ1T22_R_CWSauce.png", 16, {CheeseWontonsRaw, CheeseWontonsSauce}},
      {"Celery Soup", "RZ1T22_R_Soup.png", 14, {CelerySoup}},
    },
    .key = "001010110021010201221002101012",
    .hard = "000000330030300000303030303303",
    .extra = "010000000000001000000010000000",
    .stations = {10, 20, 30},
    .places = {
      {209, 445}, {354, 445}, {499, 445}, {644, 445}, {789, 445}, {934, 445}, {200, 242}, {340, 242}, {480, 242},
      {615, 242}, {780, 242}, {950, 242}, {209, 36}, {354, 36}, {499, 36}, {644, 36}, {789, 36}, {934, 36},
    },
    .nudges = {{2, 0, -20}},
    .shifts = {
      // level 1
      {Dishes, 9, 9, 22, 4.5, 3, "a b a b a b ab b a"},
      {Dishes, 11, 9, 22, 4.25, 2, "ab b a b ab b a b ab"},
      {Likes, 7, 9, 22, 4.25, 2, "a b ab a b b b a ab"},
      // level 2
      {Coins, 99, 8, 22, 4, 2.5, "bb a b b ab a aa b"},
      {Coins, 129, 9, 22, 4, 2, "ab ab aa a b a bb b b", NoDustbin},
      {Likes, 9, 10, 22, 4, 2, "ab a b bb ab aa b aa ab ab", NoDustbin},
      // level 3
      {Coins, 174, 10, 22, 4, 2.5, "c cb cc ab c cb cc c ac cb"},
      {Coins, 199, 10, 22, 4, 2, "ac ac cc ac cc b bb cb cb ac", NoDustbin},
      {Dishes, 14, 10, 22, 4, 2, "c cc cb ac ac b ac ab b cc"},
      // level 4
      {Dishes, 14, 11, 22, 4, 2, "cb cc c ac bb c ac a a a aa"},
      {Coins, 249, 11, 22, 4, 2, "ac ab ac bb bb cb aab a ac aa cb", NoBurntFood},
      {Likes, 10, 12, 22, 4, 2, "cc ab cc c abb a cb abb a bb ac ab", NoBurntFood},
      // level 5
      {Dishes, 19, 12, 22, 4, 3, "d ac d cd ad dd cd dd db cc ac da", NoDustbin},
      {Coins, 298, 12, 22, 3.8, 2, "c abb bb adb d bbb dab cc a d db cd", PaysAnyway},
      {Likes, 11, 12, 22, 3.75, 2, "adb dc ab d dd db b aad d aa ddb dd"},
      // level 6
      {Likes, 11, 12, 22, 3.8, 2, "bb a ddb cc b dd a acc aad cdd cd ad"},
      {Coins, 332, 13, 22, 3.8, 2, "bb ab ca dd db db ab dd db ad db c ab", NoDustbin},
      {Likes, 15, 70, 22, 3.9, 2, "ad ddd ccb d db bbb ac bb bb cb d cb ab bb db d ad dbb", Timed},
      // level 7
      {Likes, 13, 75, 22, 3.75, 2.5, "e ff ab bb fb acb ee a feb ab fbb aae ebb d cb eee", Timed | NoLostCustomer},
      {Likes, 11, 13, 22, 3.8, 2, "bb cb cb af aeb bb cd fb dde fb bb cb cb", NoLostCustomer},
      {Coins, 399, 15, 22, 3.75, 2, "aa ca c e bb cb d ce b df ef f a ff dd", NoDustbin},
      // level 8
      {Coins, 549, 15, 22, 3.6, 2, "ef cd ad ab ff cc ab ab df db dd ee cf fb fb", PaysAnyway},
      {Coins, 598, 16, 22, 3.6, 2, "ab a fc fb ee dfb a cce ade ef aa fb fe cc ac bb"},
      {Coins, 554, 13, 26, 3.6, 2, "eb eb dd ff bb af fb df cfb ffa dfb cdd cf", NoBurntFood},
      // level 9
      {Coins, 420, 14, 22, 3.7, 2, "fb bb cd cc bb ad ad b ef b f a cb f", NoDustbin},
      {Likes, 12, 14, 22, 3.8, 2, "bb db fb bbb cdf eb cdf de afb ffb ce ee cdd d", NoLostCustomer},
      {Coins, 499, 15, 22, 3.5, 2, "bb cb e e cb ad ad df eb eb bb cc cf d ee", NoBurntFood | PaysAnyway},
      // level 10
      {Dishes, 34, 16, 22, 3.6, 3, "g da fa egb ag fe ab cgb da aa ea gb aab ef fag gb", NoBurntFood},
      {Likes, 14, 15, 23, 3.5, 2, "ebb eb bb ggb eeg ebb dcg eg ee adg ab gb ff gg db", NoDustbin},
      {Coins, 598, 15, 22, 3.6, 2, "ad fb bb bb ab ce af aab cgb cc ead gg cb ea cf"},
      // level 11
      {Dishes, 41, 18, 22, 3.5, 2, "bbb cee dg ceb ae cgb ab afb ddb ce aec ad ceb gg abb aab bbb ff"},
      {Coins, 884, 19, 22, 3.5, 2, "ggf ggb af afb cef ddd ac ff cbb gg agb ff de aad db fge gea gb dd", PaysAnyway},
      {Coins, 798, 18, 22, 3.5, 2, "a ddd cfb cg eed fa edb acf aeb bb cc ceg cgb fbb eg ae ab ff", NoBurntFood | PaysAnyway},
      // level 12
      {Likes, 16, 19, 22, 3.5, 2, "ebb ef gg df ee dg ce aab cc df cef acg de efd dd ae ceb ab dd"},
      {Coins, 698, 16, 22, 3.5, 2, "cf dd dd eg ac ed cb dde ff dee ab ad eb ea bb dc"},
      {Coins, 899, 18, 22, 3.5, 2, "aad aa cef ab db ff ddb acg efb ee eef ae ff cce ag db cd aad", PaysAnyway},
      // level 13
      {Dishes, 38, 17, 22, 3.5, 2, "cf cf ed aa dbb bb eb bb ebb df cb df cf bbb ffb db db", NoBurntFood},
      {Coins, 649, 17, 22, 3.5, 2, "fb bb db ad eg cd gb aa aa cg eb db de ec ce db ee"},
      {Likes, 16, 18, 22, 3.5, 2, "ab ac ab dd ace gd ae gg cc bb gaa ade cb df fc cgb eg adf", NoLostCustomer},
      // level 14
      {Dishes, 43, 19, 22, 3.5, 2, "i bbb ceb ci ef ci cib ccf ae eib cbb bbb ii bb cb gb fb ca cff", NoBurntFood},
      {Coins, 798, 19, 22, 3.5, 2, "eb ai gi ab gdg ae ee ag ii eg eb ca db dd ee deb de aa da", NoBurntFood | PaysAnyway},
      {Likes, 15, 16, 22, 3.6, 2, "ii acg gb ibb ic ab bb acb ei acd ad ac eb ee dd efi"},
      // level 15
      {Coins, 998, 20, 22, 3.5, 2, "ff dee ace ce ei iii eg cfb adb ee cd gdb efg af dab dd fa efb adb aei", NoBurntFood},
      {Coins, 1098, 20, 22, 3.5, 2, "abb ddg dde fcd ee fib agg ff ddg cib cdb ade aa add cei eei bbb ad eeb dfi"},
      {Likes, 13, 14, 22, 3.5, 2, "fb ib di fb ad cf cfb cfg eee cc ib bb cgb fg"},
      // level 16
      {Likes, 17, 19, 22, 3.5, 2, "hh cb fd gg ii gb gii gg gi adf ibb eb acg eg ihb di cc acc ci"},
      {Dishes, 53, 22, 22, 3.5, 2, "gb ffi dh cf ahh dd bbb ad dcb cc adh dhi hh chi fcb hi gi hh fhi ac adh eb", NoDustbin},
      {Coins, 1198, 22, 22, 3.5, 2, "cde afg eef ggh iii cdh dgh cei aeb ef acd aeb ceg dgh aeh aci ebb eh afg dd adg dhh"},
      // level 17
      {Coins, 1499, 28, 22, 3.5, 2, "aaf eff cib eff eg ddd fgg cdb efe dii cfa hh deb ehi bbb fhb ddf ff ffi fib dgh fff icb bb cde dh ahh eib"},
      {Dishes, 65, 26, 22, 3.5, 2, "cdb gg ddb hgi hhb dib agg dag fg db acb egb cb ace hed ddb ccb gg ee aa gi bb hh cbb hb ad", NoDustbin},
      {Likes, 19, 20, 22, 3.5, 2, "ii adg bb acb ef efg ee ib ii fg eh dfi ci cfb cd hb aa cb ib ccb"},
      // level 18
      {Coins, 1200, 24, 22, 3.5, 2, "ade cab fg ahi di ceg gi aii ii def ifg aeg ge bb acg fe hii dhb de aaf dfg ff icb efb", NoBurntFood},
      {Dishes, 59, 24, 22, 3.5, 2, "hb ee abb dbb df agg ch cf dib ebb db af iee ei aa gg eii deg cdi dhb dd hbb hdf efb", NoBurntFood},
      {Coins, 1224, 25, 22, 3.4, 2, "hfb ce cch hia ab cdd ff gg gdb fb eee dac cfg ff ccb aib af ae ff fb ffh fg acg ahb cdf", PaysAnyway},
      // level 19
      {Coins, 924, 18, 22, 3.5, 2, "ghb cb dfh ff dfg dg gib efg adi af ehi efg fg adb ehh afi aaa aa", PaysAnyway},
      {Dishes, 74, 29, 22, 3.4, 2, "eh ffh dfh hh dfg ag cc fib gb ghh ag bbb ghb gb deh fhh hfb afh ddb eb gb deg ggg ccb adb gh ee db hbb"},
      {Dishes, 47, 19, 22, 3.4, 2, "cei ee hbb db agb aeb adf ii bbb hh hb dhb fhb hb dib dh fb gii ad", NoBurntFood},
      // level 20
      {Likes, 21, 23, 22, 3.5, 2, "df fb fib ddd cf fd dd fg ag geb deb dhb ai gi ci cff fg bb aa cb ff dfb aa"},
      {Likes, 19, 80, 22, 3.5, 2, "ee ib agg ceg bb ae fii hb hh ch dfh fb cb bb hae hh gib eb ce ci", Timed},
      {Coins, 894, 16, 22, 3.5, 2, "aef iii hh cei ddh aaf egb aaa aef aii efb cdf dhb db eeb cei", NoDustbin},
      // level 21
      {Coins, 1799, 29, 22, 3.4, 2, "bbb aeg ffb egg bb ahi cde dee egb iie aag aae eed bb agh acf ade dah ace ebb aeb dbb gff deb ebb fh ibb aab ggh"},
      {Dishes, 74, 30, 22, 3.4, 2, "ahb eig hib eg aa gb gbb gi db ae ebb bb aeh bb db igd fgh dii dbb dd df bb ai ghb ibb hbb ai eef ibb hh", NoDustbin},
      {Likes, 18, 20, 22, 3.3, 2, "fbb dd cgh egb di af dee fb hh bb eb aeg ab eg ccc cd bb gh cf eb", NoBurntFood},
      // level 22
      {Coins, 1099, 22, 22, 3.5, 2, "gcb egh hh hh ac abb aei fib efg dbb aeh dgi aa ffc ef dd chi ccd ahb aae aa ee", PaysAnyway},
      {Dishes, 64, 25, 22, 3.4, 2, "cce fb adg gg ihb de hci bb ch ef cai ee aef dgb dhi ahb aei ibb aef dff acf hdc ae fbb bb", NoDustbin},
      {Likes, 14, 16, 22, 3.4, 2, "bbb ff cib ib db gi eb gb adb fi fb acb efb bb bb ci"},
      // level 23
      {Coins, 1199, 21, 22, 3.4, 2, "dfi aff dd bbb fab cfh eff eff fhi dfg fff dfg agc afg ddg agb fgi dbb ab adh ffe", NoBurntFood},
      {Dishes, 45, 18, 22, 3.4, 2, "gg agi gbb bb aeb cf ccb ggg fc eg aag fgb aef cb aha ii fb eib", NoDustbin},
      {Coins, 1349, 22, 22, 3.5, 2, "ehh aaf dbb dei cce ff aab dac fgb hig dfb ade ade acb ceb ceb hbb aaa acg dg geb ddh"},
      // level 24
      {Likes, 24, 26, 22, 3.5, 2, "ib aae afb cc di cg ii cb dgi ehi fb dd fca di df ii dfh dh gb gbb ad dg aa hb dgh gi", NoBurntFood},
      {Likes, 20, 22, 22, 3.4, 2, "eh fg bb aie cfb dh cg cfb bb db ghi hi fh ab egh ccg ab ffb dd ch aa cc", NoBurntFood},
      {Dishes, 22, 10, 22, 3.3, 2, "ghb hb ii hb cb cf ceb dgh ii cd", NoBurntFood},
      // level 25
      {Coins, 929, 15, 22, 3.4, 2, "acd ehi aee cfh aag ffh dib aaf fbb eib eib eee eb eeg fff", NoBurntFood},
      {Likes, 15, 16, 22, 3.3, 2, "gb ce aci fb ff ah dgb hi ii cg hh eeg acb eb hib gg"},
      {Likes, 25, 28, 22, 3.3, 2, "eh afb cg ab dh hb fgi hh gi af eb ff gg fb ceb fe efb ee bb ee hb gii ahb cd efb ae eh fgi", NoBurntFood},
      // level 26
      {Dishes, 37, 15, 22, 3.1, 2, "cd ef dfg cce dgb hhg ahh ii gab dd bb ad ahh bb chb"},
      {Likes, 16, 17, 22, 3.3, 2, "ee dib cgh ggb ghh bb fef ib ei ee ab ai af hi fb ab dh", NoDustbin},
      {Coins, 1143, 19, 22, 3.5, 2, "cdg dgh ibb hii efi fib ee gii egb eeg ade dbb aeh ff efb dfb dde aaf dcf", NoDustbin},
      // level 27
      {Coins, 674, 13, 22, 3.1, 2, "ghh df gf dd def dfi cef acf ac fib aaa bbb cbb"},
      {Coins, 949, 16, 22, 3.1, 2, "eff hhi aci aef eib fh fgi fdf acb bb deb aeb aci cfb adf aaa", NoDustbin},
      {Likes, 27, 29, 22, 3.4, 2, "eb af hi dib dii cg bb ee hb ac afb ac dd ab hb fib gb bb chi bb dei gb eb cdb ag ceb dfh hd ff", NoBurntFood},
      // level 28
      {Dishes, 68, 28, 22, 3.2, 2, "dde af ccb efh bb fhb ccb fgg dg ide fcb gi cgb dd ghi ffg dib eg dh ddb h hf aa dei ff ibb de gg", NoDustbin},
      {Likes, 26, 28, 22, 3.4, 2, "aag dd dg ee gbb gef eh ee gib gb gb hb ff ab bb ab dh af dd iie cde cb ad adg cfg aai ab cd", NoBurntFood},
      {Likes, 12, 13, 22, 3.3, 2, "hi af iaf gcc fh eb aa ggb aa ghh cd ee if", NoBurntFood},
      // level 29
      {Coins, 660, 11, 22, 3.2, 2, "cc adf def afb iah cfb aeb ddf abb gfb aaa", NoBurntFood},
      {Likes, 20, 21, 22, 3.3, 2, "cb cfg gi ah ee fb cd db bb gc bbb hh fh eeb adb ddb cc dd di dfb dh", NoBurntFood},
      {Dishes, 29, 12, 22, 2.75, 2, "cgg fhb fhb dd aef fi fh dd acb hb hh egi"},
      // level 30
      {Coins, 749, 12, 22, 3.1, 2, "aef ggg dab gic dhi fhd hh dga ccf cde efh cef", NoDustbin},
      {Dishes, 49, 19, 22, 3.1, 2, "ddf dha hh bb cdf fgh ace eff bb db hi abb hbb eb egb dd cie hhh dfb", NoLostCustomer},
      {Likes, 11, 11, 22, 3.3, 2, "cci ff aab eig hh fa da iii bbb hhh da", NoDustbin},
    },
  };
  // The data is built on the first call and kept until the program ends, so callers may hold on to
  // the reference, and each call returns the same object. It is const, so progress made during
  // play has to be stored elsewhere. Two dishes, e and f, have the same ingredients, since beans
  // and tomatoes are both Veggies, so the ingredient list alone cannot tell them apart.
  return data;
}
