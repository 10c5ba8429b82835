/*
 * Holds the fixed numbers of truck 21: goods, dishes, screen places and 90 shifts in 30 levels.
 * Its order is shared with other code. The item rows follow item::Row in duck.h, from WhipCream as
 * 0 to Glass as 12. The dishes follow the numbers in kitchen.cpp, so Roll, the first, is 501 and
 * Apple Juice, the seventeenth, is 517. Shifts use letters for the same order, a to q. A dish put
 * in the middle would move every later number and letter, so a new one fits best at the end.
 */
#include "trucks/table.h"
#include "trucks/truck21/duck.h"

// clang-format off
const TruckData& truck21::table() {
  using enum item::Row;
  // Because using enum stands inside the function, Glass here means item row 12 and not piece 5,
  // which has the same name in this namespace. A dish's level is the highest among its items:
  // Dough 7 and CranberrySauce 3 give 7. In the shifts, feq is one order for the sixth, fifth and
  // seventeenth dish, two duck plates and a juice. The Timed shift of level 8 has a goal of 42,
  // though its 16 groups hold only 35 dishes, so its string is no upper limit. Both .items and
  // .places have 13 entries.
  static const TruckData data = {
    .truck = 21, .name = "Peking Duck", .pack = 2.3f, .cardPrize = {goods::ExtraChance, 1},
    .unknownName = "",
    .items = {
      {"Whip Cream", "RZ1T21_UP_Cream.png", 5, {0, 1002, 2999}, {3, 5, 7}},
      {"Roll Raw", "RZ1T21_UP_RollRaw.png", 1, {0, 1998, 3202}, {8, 10, 12}},
      {"Chiken", "RZ1T21_UP_DuckRaw.png", 1, {0, 1502, 4499}, {8, 10, 12}},
      {"Canberry Sauce", "RZ1T21_UP_CSauce.png", 3, {0, 2799}, {3, 5}},
      {"Chocolate", "RZ1T21_UP_Choco.png", 9, {0, 1998, 3001}, {5, 7, 9}},
      {"Asparagus", "RZ1T21_UP_Asparagus.png", 12, {0, 1402, 2499}, {2, 4, 6}},
      {"Dough", "RZ1T21_UP_BunRaw.png", 7, {0, 1401, 2802}, {2, 4, 6}},
      {"Mixture", "RZ1T21_UP_AppleMachine.png", 1, {0, 2999, 7499}, {}, {6, 4, 3}, {0, 0, 0}, {1, 2, 3}},
      {"Grill", "RZ1T21_UP_Grill.png", 1, {0, 2199, 8999}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
      {"Frypan", "RZ1T21_UP_FryPan.png", 1, {0, 2199, 8001}, {}, {7, 5, 3}, {20, 19, 18}, {2, 3, 4}},
      {"Roll Plate", "RZ1T21_UP_RollPlate.png", 1, {0, 2201, 6501}, {}, {}, {}, {1, 2, 3}},
      {"Duck Plate", "RZ1T21_UP_DuckPlate.png", 1, {0, 1801, 5499}, {}, {}, {}, {1, 2, 3}},
      {"Glass", "RZ1T21_UP_Glass.png", 1, {0, 2099, 4499}, {6, 8, 10}},
    },
    .dishes = {
      {"Roll", "RZ1T21_R_Roll.png", 1, {RollRaw}},
      {"Roll With Choco", "RZ1T21_R_RollChoco.png", 9, {RollRaw, Chocolate}},
      {"Roll With Cream", "RZ1T21_R_RollCream.png", 5, {RollRaw, WhipCream}},
      {"Roll With Choco And Cream", "RZ1T21_R_RollCombo.png", 9, {RollRaw, Chocolate, WhipCream}},
      {"Chicken With Sauce And Asparagus", "RZ1T21_R_DuckAspCSauce.png", 12, {Chicken, Asparagus, CranberrySauce}},
      {"Chicken", "RZ1T21_R_Duck.png", 1, {Chicken}},
      {"Chicken With Sauce", "RZ1T21_R_DuckCSauce.png", 3, {Chicken, CranberrySauce}},
      {"Chicken With Asparagus", "RZ1T21_R_DuckAsp.png", 12, {Chicken, Asparagus}},
      {"Chicken With Bread", "RZ1T21_R_DuckBun.png", 7, {Chicken, Dough}},
      {"Bread With Sauce", "RZ1T21_R_BunCSauce.png", 7, {Dough, CranberrySauce}},
      {"Bread With Asparagus", "RZ1T21_R_BunAsp.png", 12, {Dough, Asparagus}},
      {"Bread With Asparagus And Sauce", "RZ1T21_R_BunAspCSauce.png", 12, {Dough, Asparagus, CranberrySauce}},
      {"Fried Peking Bread", "RZ1T21_R_Bun.png", 7, {Dough}},
      {"Fried Peking Duck", "RZ1T21_R_DuckBunAspCSauce.png", 12, {Chicken, Dough, Asparagus, CranberrySauce}},
      {"Chicken With Bread And Sauce", "RZ1T21_R_DuckBunCSauce.png", 7, {Chicken, Dough, CranberrySauce}},
      {"Chicken With Bread And Asparagus", "RZ1T21_R_DuckBunAsp.png", 12, {Chicken, Dough, Asparagus}},
      {"Apple Juice", "RZ1T21_R_AppleJuice.png", 1, {Glass}},
    },
    .key = "010020101011201101100110012011",
    .hard = "000300033000003000000030300220",
    .extra = "000000001000100000000000000100",
    .stations = {10, 20, 30},
    .places = {
      {240, 440}, {460, 440}, {680, 440}, {900, 440}, {240, 242}, {460, 242}, {680, 242}, {900, 242}, {215, 39},
      {395, 39}, {575, 39}, {755, 39}, {935, 39},
    },
    .lift = 25,
    .shifts = {
      // level 1
      {Dishes, 9, 8, 22, 4.5, 3, "ff a q a fq q fa fq"},
      {Dishes, 11, 9, 22, 4.25, 2, "fq a aq q f q fa a fq"},
      {Coins, 149, 9, 22, 4, 2, "q fa q aq ff aq fq f aq"},
      // level 2
      {Dishes, 14, 9, 22, 4, 2, "aq ff fq a fq aq a ff aq", NoBurntFood},
      {Dishes, 14, 10, 22, 4, 2, "q fa fq a fq f qq f fa q"},
      {Likes, 9, 10, 22, 3.9, 2, "aa f fq q faq a fa a fq ff"},
      // level 3
      {Coins, 199, 10, 22, 3.9, 2, "gq a ff g aq fg fq aq g a"},
      {Dishes, 19, 11, 22, 3.75, 2, "gg aq fa g qq fq fa gq aa qq q"},
      {Likes, 11, 12, 22, 3.75, 2, "aa gq ff g aq qq a fg q aq fa q"},
      // level 4
      {Likes, 9, 11, 22, 3.8, 2, "g fa gq aa q qq fa gq qq fa g"},
      {Coins, 249, 10, 22, 3.75, 2.5, "faq g a fa qq gg a aq fq g", NoDustbin},
      {Likes, 11, 11, 22, 3.75, 2, "aq gg f q aq fa g aq g faq fq", NoDustbin},
      // level 5
      {Dishes, 17, 11, 22, 3.8, 3, "c cq fq g acq q gq c ff qq gc", NoDustbin},
      {Likes, 11, 13, 22, 3.7, 2, "gg cq aq g fq cc q gq gc aq qq ffa fq"},
      {Coins, 274, 11, 22, 3.6, 2, "cc ff gq aa q qq gq ac fg q qq"},
      // level 6
      {Coins, 299, 12, 22, 3.6, 2, "fgq c acq ff qq qq fa gc q qq gc fq"},
      {Dishes, 23, 12, 22, 3.6, 2, "ac fgq q qq gc fc gg aq cq ffq qq aq", NoDustbin},
      {Dishes, 26, 13, 22, 3.7, 2, "fa gcq fq cc qq gg aq fq c fa gcq qq ff", NoDustbin},
      // level 7
      {Coins, 329, 13, 22, 3.6, 2, "m mq cq maq gc mm acq gc ii aq fa icq cq"},
      {Dishes, 28, 13, 22, 3.6, 2, "mm aa icq mi qq ic aa mmm qq iq oaq gg cq"},
      {Coins, 349, 13, 22, 3.5, 2, "mmm cq ic mf gcq mm aq cq qq mi fgq cc aq", NoBurntFood},
      // level 8
      {Coins, 429, 14, 22, 3.5, 2, "icq mm cq qq icq fc oq acq fm qq gg ic aq cq", NoBurntFood},
      {Dishes, 42, 80, 22, 3.6, 2, "jj acq gq jc aa qq iiq qq ic oa mq qqq ja ii fq qq", Timed},
      {Likes, 13, 15, 22, 3.6, 2, "jq jcq cq aa jgq q gc mmq qq jc qq gc fmq ii cq"},
      // level 9
      {Coins, 469, 14, 22, 3.6, 2, "b jj ibq d jd bd iq mc moq bb ia gb gqq qq", NoBurntFood},
      {Likes, 14, 16, 22, 3.6, 2, "bb idq qq fff bb jj aq moq bd jj bq mab mj jcq qq id", NoLostCustomer},
      {Coins, 499, 14, 22, 3.6, 2, "ib jd maq bb qq mmm id ib ggq qq ma jb qq abq"},
      // level 10
      {Coins, 499, 16, 22, 3.6, 2, "fg miq cd fcq qq ga icq ii qq ic icq dq qq mj jcq faq"},
      {Coins, 599, 16, 22, 3.6, 2, "aaq mmq gg cd ja jg bb fiq iaq bd mi fiq qq acd qq gq"},
      {Likes, 16, 70, 22, 3.5, 2, "acd fi mi cq maq acd fg fo qq fiq jg qq bd mi idq qq iq", Timed},
      // level 11
      {Likes, 14, 15, 22, 3.5, 2, "jj bb mmm aa mi bd fgq go qq qq bbb qq gi qq aa", NoBurntFood},
      {Dishes, 35, 16, 22, 3.5, 2, "gb giq fa ibq aq qq ib fq qq ig qq aaa gg bbq oq gq", NoBurntFood},
      {Likes, 15, 16, 22, 3.6, 2, "fi mi bq dq ibq gg ibq qq mb jdq qq ma bb fi fa qq"},
      // level 12
      {Dishes, 36, 17, 22, 3.5, 2, "hh aa ffq he cc cdq he qq qq fed bq bdq hb qq heq ib n", NoDustbin},
      {Coins, 699, 18, 22, 3.5, 2, "fhe ac cdq n kk kd adq ll nq abd mi feq n bbq he ii bbq nd", NoBurntFood},
      {Coins, 809, 15, 22, 3.5, 2, "eq bbq mi mmm qq nq klq ib kl ndq ii idq qq qq pq"},
      // level 13
      {Coins, 849, 19, 22, 3.4, 2, "faq edq ee bbb qq nd qq nn bbq fa fge qq aaa nq kkk dq cq pcq cc"},
      {Coins, 949, 20, 22, 3.5, 2, "aa fdq ii ed mqq dd ii llq cc ndq nq klq aq nq ddd nq qq nq adq kk"},
      {Likes, 16, 75, 22, 3.6, 2, "qqq d nn ac ib fff ic qq ddq aq gbq ed aaq fbq ee qq gb ed", Timed},
      // level 14
      {Coins, 774, 18, 22, 3.5, 2, "klq nq abq lb id qq llq ii ddq aq nq fb ed aaq nq cd ccq pp"},
      {Likes, 17, 18, 22, 3.6, 2, "mkl aa nq ib ibq in qq dq lll dq ndq qq ff qqq nd qq edq in", NoBurntFood},
      {Coins, 799, 16, 22, 3.5, 2, "qq he enq ccc ic dd eeq aaa nn bbq iip qq dq qq eee ndq", NoBurntFood},
      // level 15
      {Dishes, 34, 14, 22, 3.3, 2, "fff cc qqq dd ii aaa nn qq bbb ffq ccq qq iiq cd"},
      {Coins, 1099, 22, 22, 3.4, 2, "fa ic ndq fq ocq qq id acq pq ddq nd fbq dd fgq eq faq nd qq ndq qq acd nq", NoBurntFood},
      {Coins, 769, 15, 22, 3.4, 2, "hc edq ddq ii aq adq lnq dq abq ge eq iq jjq qq add", NoDustbin},
      // level 16
      {Dishes, 44, 19, 22, 3.5, 2, "faq gb qq eed obq aq iq ndq fa ic ffq ii ddd oq nq pd pc adq qq"},
      {Coins, 1109, 20, 22, 3.5, 2, "jbq ld ii ddq nq aa iiq qq en bbb heq nd fge qq nd ggg nq bbq dq ii", NoBurntFood},
      {Likes, 15, 60, 22, 3.4, 2, "ge bd inq qq fa dd fff qq nd hhh qq ic oa qqq", Timed | NoLostCustomer},
      // level 17
      {Coins, 884, 17, 22, 3.4, 2, "fge qq ic ecq ndq ed hnq dd icq nq nq ddd qq ii aaq nd ndq", NoBurntFood},
      {Likes, 18, 20, 22, 3.5, 2, "ib ibq mq lll aq bd maq qq qq mkl paq cc mmq pq ncq aaq ic hd faq qq", NoBurntFood},
      {Coins, 504, 12, 22, 3.3, 2, "gg dd iiq fq nq aq lcq qq fen ec adq bq", NoDustbin},
      // level 18
      {Dishes, 48, 21, 22, 3.3, 2, "dq nq aaq mm ll aqq qqq ii nq bbq qq mo fnq qq ib ggq nq dq bbb fiq faq"},
      {Coins, 1199, 24, 22, 3.3, 2, "n ccq ic ndq ge fe cdq ec id qqq feq nd fbq qq eaq gb geq nq abd iq nd ddq qq paq"},
      {Dishes, 29, 60, 22, 3.3, 2, "mma ic pdq qq dq ll jcq aq ma lq nn dd qq", Timed | NoDustbin},
      // level 19
      {Dishes, 32, 14, 22, 3.3, 2, "acd qq iii qq aq bbq nn qqq aaa cc n fq ddd aq"},
      {Coins, 1211, 23, 22, 3.3, 2, "ff ggq ddd ee qq aaa ee ii qqq cq ccc kk llq qq nn dd heq ge qq ndq fa edq qq", NoBurntFood},
      {Dishes, 24, 11, 22, 3.2, 2, "i nq gb ibq he nd onq qq adq aa faq"},
      // level 20
      {Likes, 17, 19, 22, 3.4, 2, "faq iq ndq qq fn cq cc ggg dq cqq faq bq bbq id nqq ha nq ccq id", NoLostCustomer},
      {Likes, 20, 22, 22, 3.5, 2, "bq maq ll ndq qq ma ii bdq nq ddq kk ld miq qq maq na ddq n ccq iq ddq"},
      {Dishes, 34, 15, 22, 3.3, 2, "ff ibd lq nq abd bb nn mqq ld adq qq ooo qq dq ma"},
      // level 21
      {Likes, 15, 17, 22, 3.3, 2, "ii qq eeq fa aaq lq ll ddq aq ii dq mn qq ccq hhh ndq qq"},
      {Likes, 16, 18, 22, 3.3, 2, "edq cd faq kkk cq cc fin dq fq heq aq ccq ge heq iq icq qq nq", NoBurntFood},
      {Dishes, 39, 16, 27, 3.4, 2, "cq idq nq fhe qq ddd qq hhh qq edq iq qq aaq nq idq ccq", NoBurntFood},
      // level 22
      {Dishes, 57, 24, 22, 3.3, 2, "fac ec iiq dq geq qq ccq dd fiq fa ed hb mmm aq idd fge qq pq ibq bdq nq ii qq faq", NoBurntFood},
      {Coins, 698, 14, 22, 3.3, 2, "jg qqq idq ccc le nq cdq ff iq ddd oq pcq ii qq"},
      {Coins, 499, 13, 22, 3.3, 2, "aq adq qq ea inq bq edq mf hdq nq id ll idq", NoBurntFood},
      // level 23
      {Coins, 730, 20, 22, 3.3, 2, "ddd ii qq ff ee dq aaa nn qq ee hh ccc qq dd iii qq hcq nn eq ddd", NoBurntFood},
      {Likes, 11, 13, 22, 3.3, 2, "ff iib bq bbq nd hh qqq ee ddq nd fa cq gcq"},
      {Coins, 1198, 22, 22, 3.3, 2, "mkl qq ld faq nq nn aqq id nq qqq ccq ic nq eee nq qq ddq idq iq ccc nn dq", NoBurntFood},
      // level 24
      {Likes, 21, 23, 22, 3.4, 2, "aa ii ffq cq ddd qq hhh bb qqq ii kq ddd qq fff iq qq eee iq bbb qq n faq nn"},
      {Coins, 798, 16, 22, 3.3, 2, "ffm dq aaq ib ibq eq geq qq ldd gg nq ndq aa hcq qq enq", NoDustbin},
      {Likes, 9, 11, 22, 3.4, 2, "ld edd qq acd fa mfq qq he qqq ll nd", NoDustbin},
      // level 25
      {Coins, 748, 14, 22, 3.4, 2, "ccq kdq lc kaq nq ll ndq lq aaa nn kl pdq qq nq"},
      {Likes, 21, 23, 22, 3.4, 2, "ee bdq nb ff aaq ee qqq ii eeq qq fff dd ed faq iq hhh cc dq nnq cq dd bqq nq"},
      {Likes, 23, 26, 22, 3.4, 2, "nq aq hb edq qqq fa ebq nq pq jj qq dq ii bbq ff id fiq faq qq acd pd iq fa ncq qq nq", NoLostCustomer},
      // level 26
      {Coins, 1398, 24, 22, 3.3, 2, "acd iq pn aqq ec id ffq ddq qq fa nnq dq idq aq ecq na fdq qq iiq fe bb bdq fg ipq"},
      {Dishes, 37, 16, 22, 3.3, 2, "hh eeq bb qqq fa gbq ed aaq ff eeq qq hhq ic fb ddq nd"},
      {Coins, 498, 11, 22, 3.3, 2, "iq qq nd ecq ii cq qqq ic nd maq ndq"},
      // level 27
      {Likes, 22, 24, 22, 3.3, 2, "hk heq cq iid faq cc qq lll ad iia qq faq aa nnn bb bq eeq ic qqq ed inq aa iq faq", NoBurntFood},
      {Likes, 14, 65, 22, 3.2, 2, "ma kb ld nq bbq nn qq aaq ge edq nq iiq qq aaq ndq", Timed},
      {Dishes, 23, 10, 22, 3.1, 2, "ff qqq ii qq acd el inq qq le abd", NoBurntFood},
      // level 28
      {Coins, 709, 13, 22, 3.3, 2, "ic faq eq icq ffq fn cdq qq nd aaq cc ii ddq"},
      {Likes, 11, 11, 22, 3.4, 2, "ggb bd eq ndq qq eb aaq ib ndq fq qq", NoDustbin},
      {Dishes, 40, 17, 22, 3.3, 2, "fa acc hi fq dqq eeq ii qq ccq in fq ddq ma hb inq dd acq", NoDustbin},
      // level 29
      {Coins, 548, 10, 22, 3.1, 2, "ff mm ibq qq oo fa qq abd nb ndq", NoBurntFood},
      {Likes, 12, 12, 22, 3.2, 2, "ffq aaq nn ic nq cc fm mma ec nnq fa ecq", NoBurntFood},
      {Dishes, 43, 18, 22, 3.2, 2, "bbq nd fhq en abd mq ll qq ddd id eee fa cc qqq nq qq faq icq", NoBurntFood},
      // level 30
      {Dishes, 22, 11, 22, 3.1, 2, "fhe qq acd qq in ndq qq abd jl ln adq", NoDustbin},
      {Coins, 698, 11, 22, 3.1, 2, "ee ddd iq ilq qq nn abq ib qq idq aq"},
      {Dishes, 36, 16, 22, 3.1, 2, "n d ibq qqq lq inq eqq fa hb edq ii ad aaq nq iii aq", NoBurntFood},
    },
  };
  // Only the first call builds the data, and a second thread that calls in the meantime waits
  // until it is complete. Later calls cost no more than handing out the same reference, so there
  // is no need to copy the tables to save time. Pointers and references into the lists stay valid
  // as well, since the object is const and is never rebuilt.
  return data;
}
