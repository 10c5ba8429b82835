/*
 * Describes the kitchen of truck 27 as data: which tags stand for which items, how food is cooked,
 * and how parts build up into dishes. The same tags run through the whole description, so a raw
 * thing named as a cooker's load is tapped, cooked in a slot, then added to a plate as a part. The
 * set of parts on the plate decides the dish number, and the lessons refer to dishes by that
 * number. Renaming or renumbering a tag or a dish therefore touches several lists at once.
 */
#include "trucks/truck27/taco.h"

#include "trucks/kitchen/grid.h"

namespace truck27 {

// Pairs what stands in the kitchen with the item row behind it. An entry such as {Glass, 3} covers
// three tags in a row, Glass to Glass + 2, so the tags in between must stay free for it. Jelly and
// its plate share one row. The table is used as a template argument below, so it must remain a
// variable with static storage.
const GridThings things = {{{Glass, 3}, item::Juicer},
                           {Jelly, item::Jelly},
                           {Grapes, item::Grapes},
                           {Pineapple, item::Pineapple},
                           {JellyPlate, item::Jelly},
                           {Meat, item::MeatRaw},
                           {Tortilla, item::TacosRaw},
                           {Sauce, item::TacosSauce},
                           {Onion, item::Onion},
                           {Cabbage, item::Cabbage},
                           {{Grill, 3}, item::MeatGriller},
                           {{TacoPlate, 3}, item::TacosPlate},
                           {Chicken, item::ChickenRaw},
                           {ChickenSauce, item::ChickenSauce},
                           {Chilli, item::Chilli},
                           {{Fryer, 3}, item::ChickenFryer},
                           {{ChickenPlate, 3}, item::ChickenPlate}};

// An entry in adds gives the source, the part it puts on, and the parts that must be there
// already. Onion needs sauce and sauce needs tortilla, so tortilla, meat, sauce, onion leads to
// dish 504, while sauce and cabbage don't wait for the meat. Glasses are filled where they stand,
// so they are cooker slots and plates at once and need no load. The jelly plate has no
// preconditions, and its seven dishes are the 2 x 2 x 2 - 1 ways to combine three parts. Dish
// numbers 501 to 516 are each used once.
Rules kitchen() {
  return {
      .truck = 27,
      .name = "RZ1T27_Tacos",
      .scenery = plainGrid<things>,
      .stations = {},
      .tapOrder = {direct({{Glass, 3}}), plain({Cabbage, {Grill, 3}, Sauce, Onion, {TacoPlate, 3}, Tortilla, Meat}),
                   plain({Chicken, {Fryer, 3}, {ChickenPlate, 3}, ChickenSauce, Chilli}),
                   plain({Jelly, Grapes, Pineapple, JellyPlate})},
      .cookers = {{.kind = Automatic, .slots = {Glass, 3}, .item = item::Juicer},
                  {.kind = Pan, .slots = {Grill, 3}, .item = item::MeatGriller, .loads = {{Meat}}},
                  {.kind = Pan, .slots = {Fryer, 3}, .item = item::ChickenFryer, .loads = {{Chicken}}}},
      .plates = {{.plates = {Glass, 3}, .adds = {{{Glass, 3}, juice}}, .dishes = {{505, {juice}}}, .canThrow = false},
                 {.plates = {TacoPlate, 3},
                  .adds = {{Tortilla, tortilla},
                           {{Grill, 3}, meat, {tortilla}},
                           {Sauce, sauce, {tortilla}},
                           {Cabbage, cabbage, {tortilla}},
                           {Onion, onion, {sauce}}},
                  .dishes = {{501, {tortilla, meat}},
                             {502, {tortilla, meat, sauce}},
                             {503, {tortilla, meat, cabbage}},
                             {504, {tortilla, meat, sauce, onion}}}},
                 {.plates = {ChickenPlate, 3},
                  .adds = {{{Fryer, 3}, chicken}, {ChickenSauce, chickenSauce, {chicken}}, {Chilli, chilli, {chicken}}},
                  .dishes = {{506, {chicken}},
                             {507, {chicken, chickenSauce}},
                             {508, {chicken, chilli}},
                             {509, {chicken, chickenSauce, chilli}}}},
                 {.plates = JellyPlate,
                  .adds = {{Jelly, jelly}, {Grapes, grapes}, {Pineapple, pineapple}},
                  .dishes = {{510, {jelly}},
                             {511, {grapes}},
                             {512, {jelly, grapes}},
                             {513, {pineapple}},
                             {514, {pineapple, grapes}},
                             {515, {pineapple, jelly}},
                             {516, {pineapple, jelly, grapes}}}}},
      .newItems =
          {{Cabbage, 16}, {Sauce, 9}, {Onion, 14}, {ChickenSauce, 10}, {Chilli, 13}, {Grapes, 12}, {Pineapple, 15}},
      .lessons = {{501,
                   {order(Tortilla, 3, "Customer wants Tacos. Let's get cooking!"), tapOn(Meat, 3), waitFor(Grill),
                    tapOn(Grill, 3), tapOn(TacoPlate, 3), order(Glass, 2)}},
                  {506,
                   {order(Chicken, 3, "Customer wants Crispy Chicken. Let's get cooking!"), waitFor(Fryer),
                    tapOn(Fryer, 3), tapOn(ChickenPlate, 3)}},
                  {510, {order(Jelly, 1, "Customer wants Jelly."), tapOn(JellyPlate, 1)}}},
      .ringInLessons = true};
}

}  // namespace truck27
