/*
 * Describes the kitchen of truck 5 as data: which items its things depend on, how taps are sorted,
 * what cooks where, and which foods on a plate make which dish. Punch and churros are made for all
 * their plates at once, while pies are baked in up to four ovens and topped one plate at a time.
 * kitchen() gathers this into one Rules value, and the list of things reaches the scenery through
 * a template argument. The Ids, foods and item rows used here have to agree with the layout code,
 * which creates the pieces.
 */
#include "trucks/truck05/pie.h"

#include "trucks/kitchen/grid.h"

namespace truck5 {

// A pair such as {Oven, 4} covers a run of Ids, here 13 to 16, which is why Pie is 17 in the enum.
// A longer run needs a gap as long, or it takes in the next thing. The glasses hang on the
// juicer's item and the churros plates on the fryer's, so each group goes with its machine. The
// list has to stay at namespace scope, since plainGrid takes it as a template argument and a local
// variable would not compile there.
const GridThings things = {{Juicer, item::OrangePunchJuicer},
                           {{Glass, 3}, item::OrangePunchJuicer},
                           {Fryer, item::ChurrosFryer},
                           {Churros, item::ChurrosRaw},
                           {{ChurrosPlate, 3}, item::ChurrosFryer},
                           {{Oven, 4}, item::PieOven},
                           {Pie, item::PieRaw},
                           {Cream, item::PieCream},
                           {Blueberries, item::Blueberry},
                           {Cranberries, item::Cranberry},
                           {{PiePlate, 4}, item::PiePlate}};

// Builds the rules afresh on each call and returns them by value, so the caller owns its copy.
Rules kitchen() {
  // Every topping needs a pie on the plate first, but not the cream: pie and blueberries make 505,
  // and with cream they make 507. No dish holds both berries. The numbers 501 to 508 follow the
  // order of the dish rows in the table, so a new row in the middle shifts those after it. The
  // lesson belongs to 503, the plain pie, and its steps run in the order a player works: order,
  // wait for the oven, tap it, tap the plate, then the next order.
  return {.truck = 5,
          .name = "RZ1T5_Pie",
          .scenery = plainGrid<things>,
          .stations = {},
          .tapOrder = {direct({{Glass, 3}}), direct({{ChurrosPlate, 3}, Churros}, Churros),
                       plain({{Oven, 4}, Pie, Cream, Blueberries, Cranberries, {PiePlate, 4}})},
          .cookers = {{.kind = Automatic, .slots = Juicer, .item = item::OrangePunchJuicer},
                      {.kind = Batch, .slots = Fryer, .item = item::ChurrosFryer, .loads = {{Churros}}},
                      {.kind = Pan, .slots = {Oven, 4}, .item = item::PieOven, .loads = {{Pie}}}},
          .plates = {{.plates = {Glass, 3},
                      .adds = {{.from = Juicer, .food = punch, .everyPlate = true}},
                      .dishes = {{501, {punch}}},
                      .canThrow = false},
                     {.plates = {ChurrosPlate, 3},
                      .adds = {{.from = Fryer, .food = churros, .everyPlate = true}},
                      .dishes = {{502, {churros}}},
                      .canThrow = false},
                     {.plates = {PiePlate, 4},
                      .adds = {{{Oven, 4}, pie},
                               {Cream, cream, {pie}},
                               {Blueberries, blueberries, {pie}},
                               {Cranberries, cranberries, {pie}}},
                      .dishes = {{503, {pie}},
                                 {504, {pie, cream}},
                                 {505, {pie, blueberries}},
                                 {506, {pie, cranberries}},
                                 {507, {pie, cream, blueberries}},
                                 {508, {pie, cream, cranberries}}}}},
          .newItems = {{Cream, item::PieCream}, {Blueberries, item::Blueberry}, {Cranberries, item::Cranberry}},
          .lessons = {{503,
                       {order(Pie, 3, "Customer wants a Pie. Let's get cooking!"), waitFor(Oven), tapOn(Oven),
                        tapOn(PiePlate, 3), order(Glass, 1, "Customer wants an Orange Punch")}}}};
}

}  // namespace truck5
