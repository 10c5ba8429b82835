/*
 * Describes the work of truck 8 as data, with no control flow of its own. Food travels from a
 * source through a cooker to a plate: Jello loads the fridges, a fridge gives jello to a
 * JelloPlate, and cream or berries go on top. The foods on a plate are then matched with the
 * numbered dishes. Ids, food tags and item rows come from burger.h, so the three kinds of number
 * must not be mixed.
 */
#include "trucks/truck08/burger.h"

#include "trucks/kitchen/grid.h"

namespace truck8 {

// Stands at namespace scope because plainGrid takes it as a template argument, which a local
// variable could not be. Things that belong together share a row: PunchPot and the three glasses
// both point to item::Dispenser.
const GridThings things = {
    {PunchPot, item::Dispenser}, {{Glass, 3}, item::Dispenser}, {Fryer, item::Fryer},
    {{Loaf, 3}, item::Fryer},    {Jello, item::JelloSyrup},     {Cream, item::Cream},
    {Berries, item::Berries},    {{Fridge, 3}, item::Fridge},   {{JelloPlate, 3}, item::JelloPlate},
    {Patty, item::Patty},        {Bun, item::BagelBun},         {Lettuce, item::Lettuce},
    {Bells, item::JingleBells},  {{Grill, 3}, item::Grill},     {{BurgerPlate, 3}, item::BagelPlate}};

// Dishes 501 to 510 follow the order of the dishes in table(), from Jello to Christmas Bread, so
// both lists have to be changed together. The foods in the last braces of an entry in adds agree
// with the dishes: lettuce lists patty, patty lists bun, and 506 is bun, patty and lettuce.
Rules kitchen() {
  // Designated initializers have to keep the order in which Rules declares its members.
  return {
      .truck = 8,
      .name = "RZ1T8_Burger",
      .scenery = plainGrid<things>,
      .stations = {},
      .tapOrder = {direct({{Loaf, 3}, Fryer}, Fryer), direct({{Glass, 3}}),
                   plain({{JelloPlate, 3}, Jello, Cream, Berries, {Fridge, 3}}),
                   plain({{Grill, 3}, Bun, Lettuce, Bells, Patty, {BurgerPlate, 3}})},
      .cookers = {{.kind = Automatic, .slots = PunchPot, .item = item::Dispenser},
                  {.kind = Batch, .slots = Fryer, .item = item::Fryer, .inLesson = 3.5f},
                  {.kind = Pan, .slots = {Fridge, 3}, .item = item::Fridge, .loads = {{Jello}}, .freezes = true},
                  {.kind = Pan, .slots = {Grill, 3}, .item = item::Grill, .loads = {{Patty}}}},
      .plates =
          {{.plates = {Glass, 3},
            .adds = {{.from = PunchPot, .food = punch, .everyPlate = true}},
            .dishes = {{509, {punch}}},
            .canThrow = false},
           {.plates = {Loaf, 3},
            .adds = {{.from = Fryer, .food = bread, .everyPlate = true}},
            .dishes = {{510, {bread}}},
            .canThrow = false},
           {.plates = {JelloPlate, 3},
            .adds = {{{Fridge, 3}, jello}, {Cream, cream, {jello}}, {Berries, berries, {jello}}},
            .dishes = {{501, {jello}}, {502, {jello, cream}}, {503, {jello, berries}}, {504, {jello, cream, berries}}}},
           {.plates = {BurgerPlate, 3},
            .adds = {{Bun, bun}, {{Grill, 3}, patty, {bun}}, {Lettuce, lettuce, {patty}}, {Bells, bells, {patty}}},
            .dishes = {{505, {bun, patty}},
                       {506, {bun, patty, lettuce}},
                       {507, {bun, patty, bells}},
                       {508, {bun, patty, lettuce, bells}}}}},
      .newItems = {{Lettuce, item::Lettuce},
                   {Bells, item::JingleBells},
                   {Cream, item::Cream},
                   {Berries, item::Berries}},
      .lessons = {
          {505,
           {order(Bun, 3, "Customer wants a Bagel Burger. Let's get cooking!"), tapOn(Patty), waitFor(Grill),
            tapOn(Grill), tapOn(BurgerPlate, 3), order(Glass, 2)}},
          {501,
           {order(Jello, 0, "Customer wants a Jello. Let's get cooking!"), waitFor(Fridge), tapOn(Fridge),
            tapOn(JelloPlate, 0)}},
          {510,
           {order(Fryer, 0, "Customer wants a Christmas Bread. Let's get cooking!"), waitFor(Fryer), tapOn(Loaf, 0)}}}};
}

}  // namespace truck8
