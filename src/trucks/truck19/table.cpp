/*
 * Describes truck 19 as one constant table: its upgradable items, the dishes made from them, and
 * thirty levels of three shifts each. The parts refer to each other by position and not by name. A
 * dish lists its ingredients as rows of .items, and the order strings of the shifts name dishes by
 * letter, counting from a for the first entry in .dishes. Moving, adding or removing an entry in
 * one list therefore changes the meaning of the others.
 */
#include "trucks/table.h"
#include "trucks/truck19/pork.h"

// clang-format off
const TruckData& truck19::table() {
  using enum item::Row;
  // Built on the first call and shared by later ones. The using enum line above matters here: it
  // makes CupcakePlate, PancakePlate and RiceMaker mean the rows in item, hiding the station ids
  // of the same names. Without it CupcakePlate would be 29, the station id, and not row 14.
  static const TruckData data = {
    .truck = 19, .name = "Sour Pork", .dish = "SourPork", .pack = 2.8f, .cardPrize = {goods::NoBurn, 1},
    .unknownName = "",
    .items = {
      {"Grill", "RZ1T19_I_SPGriller.png", 1, {0, 2198, 7499}, {}, {6, 4, 3}, {20, 19, 18}, {1, 2, 3}},
      {"Pan", "RZ1T19_I_PancakePan.png", 1, {0, 2199, 7799}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
      {"Pancake Plate", "RZ1T19_I_PancakePlate.png", 1, {0, 2199, 5999}, {}, {}, {}, {1, 2, 3}},
      {"Juice Machine", "RZ1T19_I_JuiceMachine.png", 3, {0, 1999, 6998}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
      {"Sour Pork Storage", "RZ1T19_I_SPStorage.png", 1, {0, 1498, 3998}, {8, 10, 12}},
      {"Rice Maker", "RZ1T19_I_SPRiceMaker.png", 3, {0, 2099, 5998}, {}, {6, 4, 3}, {0, 0, 0}, {1, 2, 3}},
      {"Pancake Batter", "RZ1T19_I_PancakeRaw.png", 1, {0, 1999, 3499}, {8, 10, 12}},
      {"Raspberry Mocktail Glass", "RZ1T19_I_JuiceGlass.png", 3, {0, 1799, 4499}, {7, 9, 11}},
      {"Oven", "RZ1T19_I_CupcakeOven.png", 15, {0, 1999, 6499}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
      {"Tomato Sauce", "RZ1T19_I_SPSauce.png", 7, {0, 1499, 2998}, {2, 4, 6}},
      {"Strawberry Storage", "RZ1T19_I_PancakeStrawberry.png", 5, {0, 3499}, {3, 5}},
      {"Grapes Storage", "RZ1T19_I_SPGrapes.png", 12, {0, 1599}, {2, 4}},
      {"Chocolate", "RZ1T19_I_PancakeChocolate.png", 9, {0, 2999}, {2, 4}},
      {"Rice Storage", "RZ1T19_I_SPRiceStorage.png", 3, {0, 1099, 3199}, {2, 4, 6}},
      {"Cupcake Plate", "RZ1T19_I_CupcakePlate.png", 15, {0, 1998, 3999}, {6, 8, 10}},
    },
    .dishes = {
      {"Sour Pork", "RZ1T19_R_SP.png", 1, {SourPorkStorage}},
      {"Sour Pork With Sauce", "RZ1T19_R_SPSauce.png", 7, {SourPorkStorage, TomatoSauce}},
      {"Sour Pork With Sauce And Grapes", "RZ1T19_R_SPSauceGrapes.png", 12, {SourPorkStorage, TomatoSauce, GrapesStorage}},
      {"Sour Pork With Sauce And Grapes And Rice", "RZ1T19_R_SPAll.png", 12, {SourPorkStorage, TomatoSauce, GrapesStorage, RiceStorage}},
      {"Sour Pork With Sauce And Rice", "RZ1T19_R_SPSauceRice.png", 7, {SourPorkStorage, TomatoSauce, RiceStorage}},
      {"Sour Pork With Rice", "RZ1T19_R_SPRice.png", 3, {SourPorkStorage, RiceStorage}},
      {"Sour Pork With Grapes", "RZ1T19_R_SPGrapes.png", 12, {SourPorkStorage, GrapesStorage}},
      {"Sour Pork With Rice And Grapes", "RZ1T19_R_SPRiceGrapes.png", 12, {SourPorkStorage, GrapesStorage, RiceStorage}},
      {"Pancake", "RZ1T19_R_Pancake.png", 1, {PancakeBatter}},
      {"Pancake With Strawberry", "RZ1T19_R_PancakeStrawberry.png", 5, {PancakeBatter, StrawberryStorage}},
      {"Pancake With Chocolate", "RZ1T19_R_PancakeChocolate.png", 9, {PancakeBatter, Chocolate}},
      {"Pancake With Strawberry And Chocolate", "RZ1T19_R_PancakeBoth.png", 9, {PancakeBatter, StrawberryStorage, Chocolate}},
      {"Raspberry Mocktail", "RZ1T19_R_Juice.png", 3, {RaspberryMocktailGlass}},
      {"Cupcake", "RZ1T19_R_Cupcake.png", 15, {CupcakePlate}},
    },
    .key = "001012021101102010220102102101",
    .hard = "000000200001002000020000200203",
    .extra = "100000000000000010000100000000",
    .stations = {10, 20, 30},
    .places = {
      {209, 440}, {384, 440}, {559, 440}, {734, 440}, {909, 440}, {209, 242}, {384, 242}, {559, 242}, {734, 242},
      {909, 242}, {209, 36}, {384, 36}, {559, 36}, {734, 36}, {909, 36},
    },
    .nudges = {{0, 0, 10}, {12, 0, -20}},
    .shifts = {
      // level 1
      {Coins, 64, 7, 22, 4.5, 3, "a i a i aa i a"},
      {Coins, 79, 7, 22, 4.5, 2, "i aa i a ai a ii"},
      {Coins, 174, 8, 22, 3.8, 2, "aa i ai a ai i ii aa"},
      // level 2
      {Dishes, 9, 8, 22, 4, 2, "aa i ai a i a ai i"},
      {Dishes, 12, 9, 22, 4, 2, "aa i aa i i a ai i aa"},
      {Dishes, 14, 10, 26, 4, 3, "aa i ai a ii a i aa ii a"},
      // level 3
      {Dishes, 13, 9, 22, 4, 3, "f i am f im ai a fm ii"},
      {Dishes, 14, 10, 22, 4, 2, "fm i am i fi ff i im m af", NoDustbin},
      {Likes, 9, 10, 22, 4, 2, "a fi mm i im f am i fm im", NoDustbin},
      // level 4
      {Coins, 160, 65, 22, 3.8, 2, "ai im f am i fm i aa i f ii f", Timed},
      {Coins, 174, 10, 22, 3.8, 2, "im f ai m fi fm i mm ii f"},
      {Coins, 199, 12, 22, 3.8, 2, "ff m ii f mm i aa m im im f aa"},
      // level 5
      {Coins, 178, 11, 22, 3.8, 2.5, "j aa i ff j mm mm j ff m fj"},
      {Coins, 329, 75, 22, 3.8, 2, "jj f fm m fj aa jm fm ii fm j mm ai m fj", Timed | NoDustbin},
      {Likes, 11, 12, 22, 3.8, 2, "aa m ij af m jj f aa mm fj mm jm", NoDustbin},
      // level 6
      {Dishes, 17, 10, 22, 3.7, 2, "mm f jj aa im af ij m fj am"},
      {Dishes, 23, 12, 22, 3.7, 2, "ai am fj mm aa ii jm ff a mm aim aa", NoDustbin},
      {Coins, 399, 15, 22, 3.7, 2, "aam jj mm ff im jm ai mm fj j ii ff im fj fm", NoBurntFood},
      // level 7
      {Dishes, 24, 12, 30, 3.8, 2.5, "b ijm bb jm ii jm aam bj m ijm be bm"},
      {Dishes, 13, 13, 22, 3.7, 2, "bb iim em mm aa jj em bb iim mm bj be m", NoDustbin},
      {Likes, 14, 14, 22, 3.8, 2, "fj bf m jj aam fb mm bf m mm iii bf em m", NoLostCustomer},
      // level 8
      {Coins, 425, 14, 22, 3.7, 2, "bfm jj aam j ii bf ejm mm ii em ai bjm m ej"},
      {Coins, 449, 15, 22, 3.6, 2, "bf aim jj j em bbm ff mm ijm bf mm e aim jj bm", NoBurntFood},
      {Likes, 13, 14, 22, 3.8, 2, "ii mm ff ijm e mm ffm bi jj em bjm mm fm e", NoLostCustomer},
      // level 9
      {Dishes, 33, 16, 22, 3.5, 2.5, "k bk im fb kkm aa bi bfm mm ikm e bfi mm kk fk ee", NoDustbin},
      {Likes, 14, 15, 22, 3.7, 2, "kk fb aim bf kkm l abe kk mm em em bf mm fbm l"},
      {Likes, 13, 60, 22, 3.8, 2, "l mm ffm bb iii em ikl mm be kk im bf el m", Timed | NoBurntFood},
      // level 10
      {Likes, 15, 16, 22, 3.6, 2, "f kk mm bb elm ff kl bfm el mm ii alm bb fj jj el"},
      {Likes, 17, 18, 22, 3.6, 2, "fb aim ii ff bbm jj mm bbb jj ll mm fb el em ee mm ai kk", NoDustbin},
      {Coins, 599, 16, 22, 3.6, 2, "ff kk bbm mm mm kkm em ff ll kkm bf ae mm kkk lm am"},
      // level 11
      {Dishes, 32, 17, 22, 3.8, 2, "l bb mm kkm be iim bf em ik lm kkm fi bb lm iim ff ai", NoDustbin},
      {Likes, 16, 17, 22, 3.6, 2, "jm abm ij be im jl bf jjm mm bb bj am el mm jjm e fm", NoLostCustomer},
      {Coins, 524, 14, 22, 3.6, 2, "af be ikm bk mm em fb kl mm aim bbm mm kk el", NoDustbin},
      // level 12
      {Coins, 550, 18, 22, 3.5, 2.5, "gg aam mm kk fg ff kkm gh lm agh kl gi gh llm km hhm gm kkm", NoLostCustomer},
      {Dishes, 36, 16, 22, 3.5, 2, "h gjm jm bg jlm bg jjm ai fh cjm jj bc mm jlm eh ijl", NoDustbin},
      {Coins, 649, 16, 22, 3.4, 2, "gc jlm ch ghm ll mm ccm mm jj hh ee jm ll fbm gf jj"},
      // level 13
      {Dishes, 41, 18, 22, 3.5, 2, "jj ff mm bbb jl hhm mm ccc jj ll mm eee im ii ffm kk mm gkm"},
      {Likes, 16, 17, 22, 3.5, 2, "ff hlm mm jjm il hc afm l dm jj be ij ffm jj agh mm d", NoLostCustomer},
      {Dishes, 25, 12, 23, 3.1, 3, "klm gc ik fe kl el fk mmm ll d eh aim"},
      // level 14
      {Coins, 659, 18, 22, 3.5, 2, "gg kkm hh ll ccm bg mm mm hh clm d jjj ee ll mm mm hkm d", NoBurntFood},
      {Likes, 16, 70, 22, 3.5, 2, "kk bc fhm mm klm cc hh iii mm d kk afg mm bfm mm ec ekm ll", Timed | NoBurntFood},
      {Coins, 699, 16, 22, 3.4, 2, "abc ij jlm d ee mm ll ii fh hkm kl gh gbm mm mm", NoBurntFood},
      // level 15
      {Dishes, 33, 15, 22, 3.4, 2.5, "nm bf ce kk inm fe lnm hk nm mm cl bnm ii dm eln", NoBurntFood},
      {Coins, 750, 90, 22, 3.5, 2, "ghn mm jj inm ai hh bfm lm dm dnm cn hl fhm jn jlm mm afe ln gh jjj", Timed | NoDustbin},
      {Likes, 20, 90, 22, 3.4, 2, "bgm ln kk cd em ed nm klm mm ghm dl mmm gh lnm im dm ii fh jjj dn", Timed | NoLostCustomer},
      // level 16
      {Dishes, 43, 18, 22, 3.5, 2, "jj ccm hj lnm ej en jl ehm nm mm bgf ll inm gfb kl hk dlm fnm", NoDustbin},
      {Likes, 17, 18, 22, 3.4, 2, "bfg km ll ehm kk fgn nm ch kkm nm mm dnm mm bc lm ik ch lm", NoBurntFood},
      {Dishes, 35, 15, 22, 3.4, 2, "gg hlm bj jnm fl ej dn fgb ll nm chm ll mm hen kkk", NoDustbin},
      // level 17
      {Coins, 650, 18, 22, 3.4, 2, "hlm be jlm ej hjn mm ecm mm ij fln gf dm jl el fjn jm hdm mm"},
      {Coins, 807, 20, 22, 3.4, 2, "d jj nm fh gcm jn hl iii dk enm ccm ll fjm ej llm dn hh lnm lm hj", NoDustbin},
      {Dishes, 34, 15, 22, 3.4, 2, "fh llm gn ckm kl gn hcm mm mm ln aim hm kkk nm km"},
      // level 18
      {Dishes, 51, 21, 22, 3.3, 2, "klm nm eh kkk dd ghe bkm hln nmm fl fh ekm ed bcm jj hh dnm jl jk iii dnm", NoBurntFood},
      {Coins, 1219, 25, 20, 3, 2, "iii nm aab lm hh iij nn mmm mm bc ge ijl nn mmm jj fe nn kkk mmm gl dl nn cc dm mmm", NoDustbin},
      {Likes, 14, 60, 21, 3.1, 2, "gcm kk lnm hl aaa kl afh nn ikl nm mmm mm dn dl ii bfg ghm", Timed},
      // level 19
      {Likes, 18, 20, 20, 3.1, 2, "d fg ghj nm bgf ij ehm nn jl aim hck gd ehh kkk ikl jk hl ghm en dnm", NoDustbin},
      {Coins, 1144, 22, 22, 3.3, 2, "l gk cln kk hem fgm kl dln nm fh lm bed nm lm dlm dm ijl nm fj jjn ej hl", NoBurntFood},
      {Dishes, 38, 65, 22, 3.3, 2, "bg gf jjj mm nm jn edm hcd jl gen ijl en nm bim fgn ggm", Timed},
      // level 20
      {Dishes, 33, 14, 22, 3.3, 2, "ch mmm jj eh llm ejn cj dl nnn mm mmm jn hj mmm", NoBurntFood},
      {Dishes, 58, 24, 22, 3.3, 2.25, "cj hh jjl dn nnm jjj dl nn chm ff jn ijn dm ll ik afm fk knm gc fkm fh dln ikl nn", NoDustbin},
      {Coins, 774, 16, 22, 3.2, 2, "mm ae iln hl fkm mmm d fh mmm nm kl nnn dm el elm dm", NoBurntFood},
      // level 21
      {Coins, 1044, 25, 22, 3.3, 2, "gh jl hlm nn ijl afh jm dlm jj cd hl bjj nn mmm lm dd ijl mm gf bfn il kkm dm bk fkk"},
      {Likes, 20, 21, 20, 3.2, 2, "nn fem bce hem bc lll ij jkm fhe kln nmm eln cl nnm kk fk hkm mmm nmm gh nn", NoDustbin},
      {Dishes, 29, 14, 20, 3, 2, "nm bk hd iii dn ahm dl ch kn nn mm dl ek ll", NoBurntFood},
      // level 22
      {Likes, 17, 18, 22, 3.3, 2, "fk hl aim mm fhe kn kln mmm mm hn iii dn ee jjm dn bj fjn mmm", NoBurntFood},
      {Dishes, 43, 18, 22, 3.3, 2, "ai fkn mm nnm hl el kkn fh lnm hk dl een km lnm nn mmm fg ehn", NoBurntFood},
      {Coins, 675, 13, 22, 3.3, 2, "ain jj ggn dl be el jjm cn dlm fn fn mmm fj", NoBurntFood},
      // level 23
      {Coins, 899, 18, 22, 3.2, 2, "l he nnm jj dl ghn fj ijl nm fgb il nnm bk el fkn mmm eh dl"},
      {Dishes, 32, 14, 22, 3.3, 2, "fbm dk nn kl aim hd lnm ed mmm jj cj fff ij nnm"},
      {Coins, 629, 14, 22, 3.2, 2, "ch kkn kl dn ekm hk iii dn ai bkm lll dn mmm dl", NoDustbin},
      // level 24
      {Dishes, 37, 16, 22, 3.1, 2, "nn ehm ej jjj af eln mm fh hln nn nn jjm afh nn dl fj"},
      {Coins, 849, 16, 22, 3.2, 2, "bkn el lnm bd nn hej fnm nn mmm nn dm he jl fbh gm llm", NoBurntFood},
      {Likes, 15, 65, 22, 3.2, 2, "l dn gcn mm bfg lnm en nn mm mmm ffm jj iin dl kkm", Timed},
      // level 25
      {Likes, 18, 75, 22, 3.3, 2, "bj fhn nn mmm he dl ijn bi eee ll km nn gfn mm nn gf dl mmm", Timed | NoLostCustomer},
      {Coins, 1250, 23, 22, 3.2, 2, "hh knm ck cl nnm ijn fgb ll aim nn nnm mm ed dn nnm fj hlm nn fjm hn mmm nm dln", NoBurntFood},
      {Coins, 794, 14, 22, 3.1, 2, "fgb kn hlm nn dl lln ch nn mmm fk hk elm ai nnn"},
      // level 26
      {Coins, 649, 14, 22, 3, 2, "fj dd ikl ek dlm gf gkm nn nnn hdm kl hl fek im"},
      {Coins, 779, 15, 22, 3.1, 2, "d ln jjn cd clm mm ed nnn nn fhm nnn nn hd llm ll", NoDustbin},
      {Likes, 11, 12, 22, 3.1, 2, "mmm mm hd edn nnn nn dl lll ed dj jl ehn", NoDustbin},
      // level 27
      {Likes, 18, 19, 22, 3.2, 2, "fe fj nnn ej eln nn fh hlm jj lnm jn dm dnm hm dlm jj aim hd nnn"},
      {Coins, 824, 15, 22, 3.2, 2, "dl fkm ln dlm cc fi kln fh dkm ln cdm nn dln jm fjm"},
      {Dishes, 30, 13, 22, 3, 2, "dk dln nm ge dln nnm ai kl ffn eh ln jj dnm", NoDustbin},
      // level 28
      {Coins, 798, 13, 25, 3, 3, "dj iii ee ei lln ffn mm mmm hj ijn nnn gfb in"},
      {Likes, 17, 17, 22, 3.1, 2, "kn nnn dn fnm kl nn bc dln fc ghm dl aam jn fg dlm ikl nm", NoDustbin},
      {Dishes, 30, 13, 22, 3, 2, "nm che lm jjm fe jlm ii bg jjj ad nn nnm lm", NoBurntFood},
      // level 29
      {Likes, 12, 16, 22, 3, 2, "af ikl ij jkl lnm iln nn che mm dn ghe hmm ad hdn fj dln"},
      {Coins, 724, 12, 22, 3.1, 2, "nn mmm dl bgf kk jl ehc nn mmm dk di alm", NoDustbin},
      {Coins, 944, 14, 22, 3, 2, "iii dd nnn mmm jj hhh jj fff lll dd ee kkk nnn mm", NoDustbin},
      // level 30
      {Coins, 804, 13, 22, 3.1, 2, "ej gnm iii nn ddd ln fen nn mmm jj gl dd jl"},
      {Likes, 15, 60, 18, 3, 2, "fh mmm nn fed nn ijl kk hc ikl dm ln nnm fhd mm nnm jjl fgn dlm", Timed | NoBurntFood},
      {Dishes, 45, 17, 22, 3, 2, "bkn ln fek kkn jk jkn fk ghe fkn mmm mmm gdl fd lnm nnn dn nn", NoLostCustomer},
    },
  };
  // The caller gets a reference to the one table, with no copy made, and it stays valid until the
  // program ends.
  return data;
}
