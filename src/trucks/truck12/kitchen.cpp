/*
 * Sets the rules of truck 12, where drinks, ice cream and a shared set of pans work side by side.
 * The juicer and the fridge fill their own glasses and plates. The four pans take either potato or
 * batter, and what a pan was loaded with decides which food it gives to the plate. From there the
 * toppings split into two families, so a plate that starts as a spiral can't end as a pancake
 * dish. The ids join the grid, the cookers, the plates and the lessons.
 */
#include "trucks/truck12/potato.h"

#include "trucks/kitchen/grid.h"

namespace truck12 {

// Glasses, ice plates and plates share the item row of the juicer, fridge or pan that fills them,
// so each pair belongs to one item. The list has to keep static storage because plainGrid takes it
// as a template argument.
const GridThings things = {{Juicer, item::Mixer},     {Garnish, item::Garnish},      {{Glass, 3}, item::Mixer},
                           {Fridge, item::Fridge},    {{IcePlate, 3}, item::Fridge}, {Potato, item::PotatoRaw},
                           {Batter, item::RawBatter}, {Cream, item::Cream},          {Choco, item::Choco},
                           {Dip, item::ChileHerbDip}, {Sauce, item::Sauce},          {{SharedPan, 4}, item::Pan},
                           {{Plate, 4}, item::Pan}};

// Two links carry a food through the shared pans. loads turns a tapped Potato into rawSpiral, and
// holds then makes that pan give a spiral, while Batter goes the same way to a pancake. A new food
// for the pans needs both entries. Dip and sauce ask for a spiral, cream and choco for a pancake,
// so spiral with dip and sauce is 504, but no dish has both dip and cream.
Rules kitchen() {
  // The lessons show the difference between the cookers. A pan has to be tapped after the wait
  // before the plate is, but the fridge fills the ice plates through everyPlate, so its lesson
  // goes from the wait straight to the plate. The juicer is Automatic and is in no tap order.
  return {.truck = 12,
          .name = "RZ1T12_PotatoSpiral",
          .scenery = plainGrid<things>,
          .stations = {},
          .tapOrder = {plain({Glass + 2, Glass + 1, Glass, Garnish}), direct({{IcePlate, 3}, Fridge}, Fridge),
                       plain({{Plate, 4}, Potato, Batter, Cream, Choco, Dip, Sauce, {SharedPan, 4}})},
          .cookers = {{.kind = Automatic, .slots = Juicer, .item = item::Mixer},
                      {.kind = Batch, .slots = Fridge, .item = item::Fridge, .inLesson = 3.5f},
                      {.kind = Pan,
                       .slots = {SharedPan, 4},
                       .item = item::Pan,
                       .loads = {{Potato, rawSpiral}, {Batter, rawPancake}}}},
          .plates = {{.plates = {Glass, 3},
                      .adds = {{.from = Juicer, .food = fizz, .everyPlate = true}, {Garnish, garnish, {fizz}}},
                      .dishes = {{505, {fizz}}, {506, {fizz, garnish}}}},
                     {.plates = {IcePlate, 3},
                      .adds = {{.from = Fridge, .food = iceCream, .everyPlate = true}},
                      .dishes = {{511, {iceCream}}},
                      .canThrow = false},
                     {.plates = {Plate, 4},
                      .adds = {{.from = {SharedPan, 4}, .food = spiral, .holds = rawSpiral},
                               {.from = {SharedPan, 4}, .food = pancake, .holds = rawPancake},
                               {Dip, dip, {spiral}},
                               {Sauce, sauce, {spiral}},
                               {Cream, cream, {pancake}},
                               {Choco, choco, {pancake}}},
                      .dishes = {{501, {spiral}},
                                 {502, {spiral, dip}},
                                 {503, {spiral, sauce}},
                                 {504, {spiral, dip, sauce}},
                                 {507, {pancake}},
                                 {508, {pancake, cream}},
                                 {509, {pancake, choco}},
                                 {510, {pancake, cream, choco}}}}},
          .newItems = {{Cream, item::Cream},
                       {Choco, item::Choco},
                       {Dip, item::ChileHerbDip},
                       {Sauce, item::Sauce},
                       {Garnish, item::Garnish}},
          .lessons = {{501,
                       {order(Potato, 3, "Customer wants Potato Spiral. Let's get cooking!"), waitFor(SharedPan),
                        tapOn(SharedPan), tapOn(Plate)}},
                      {507,
                       {order(Batter, 3, "Customer wants PanCake. Let's get cooking!"), waitFor(SharedPan),
                        tapOn(SharedPan), tapOn(Plate)}},
                      {511,
                       {order(Fridge, 0, "Customer wants Snowy IceCream. Let's get cooking!"), waitFor(Fridge),
                        tapOn(IcePlate)}}},
          .hintHole = 0.8f};
}

}  // namespace truck12
