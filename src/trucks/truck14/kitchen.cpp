/*
 * Describes how truck 14 plays, as data for the shared kitchen code: which pieces can be tapped,
 * what cooks where, what may go on which plate, which dishes result and what the lessons teach.
 * Food goes from a source or cooker to a plate, and the set of foods on the plate decides the
 * dish. Tomato dip takes one step more, from the pot to the tray and from there to the roll plate.
 * The piece names must agree with those used when the kitchen is laid out, since they are the link
 * between the rules and the pictures.
 */
#include "trucks/truck14/roll.h"

#include "trucks/kitchen/grid.h"

namespace truck14 {

// Ties the pieces to the shop items they belong to; {Grill, 3} means a group of three pieces.
// Several pieces can share an item: the pot and the tray both use DeepPan, the oven and the pie
// plates both use Oven, and the float machine and its glasses both use Bowl. A change to such an
// item therefore concerns more than one piece. The list is a template argument of plainGrid below,
// so an ordinary local variable inside kitchen() couldn't replace it.
const GridThings things = {{Prawns, item::Grill},
                           {Sauce, item::Sauce},
                           {Mayonnaise, item::Mayo},
                           {{Grill, 3}, item::Grill},
                           {{PrawnPlate, 3}, item::PrawnPlate},
                           {Roll, item::Pan},
                           {Cream, item::Cream},
                           {DipPot, item::DeepPan},
                           {DipTray, item::DeepPan},
                           {{RollPan, 3}, item::Pan},
                           {{RollPlate, 3}, item::BreadRollPlate},
                           {Oven, item::Oven},
                           {{PiePlate, 3}, item::Oven},
                           {FloatMachine, item::Bowl},
                           {{Glass, 3}, item::Bowl}};

// The dish lists cover each mix that the adds rules allow, so a plate can't end up with food that
// matches no dish. Mayonnaise and sauce each need only prawns, so they can come in either order
// and give four mixes, 505 to 508. Cream needs dip and dip needs a roll, which leaves just 501,
// 502 and 503. When you add a topping, add a dish for every new mix it makes possible.
Rules kitchen() {
  // The steps of a lesson have to follow the same rules, or the player would be told to do
  // something the kitchen refuses. In lesson 502 the roll is put on its plate before the dip is
  // fetched, because dip needs a roll under it. The player then taps the pot, waits for it and
  // taps the tray, since the plates take dip from the tray and not from the pot.
  return {
      .truck = 14,
      .name = "RZ1T14_BreadRoll",
      .scenery = plainGrid<things>,
      .stations = {},
      .tapOrder = {direct({{Glass, 3}}), plain({{Grill, 3}, {PrawnPlate, 3}, Prawns, Sauce, Mayonnaise}),
                   plain({Roll, {RollPan, 3}, {RollPlate, 3}, DipPot, DipTray, Cream}),
                   direct({{PiePlate, 3}, Oven}, Oven)},
      .cookers = {{.kind = Automatic, .slots = FloatMachine, .item = item::Bowl},
                  {.kind = Batch, .slots = DipPot, .item = item::DeepPan, .inLesson = 3},
                  {.kind = Batch, .slots = Oven, .item = item::Oven, .inLesson = 3.5f},
                  {.kind = Pan, .slots = {RollPan, 3}, .item = item::Pan, .loads = {{Roll}}},
                  {.kind = Pan, .slots = {Grill, 3}, .item = item::Grill, .loads = {{Prawns}}}},
      .plates = {{.plates = {Glass, 3},
                  .adds = {{.from = FloatMachine, .food = drink, .everyPlate = true}},
                  .dishes = {{504, {drink}}},
                  .canThrow = false},
                 {.plates = {PiePlate, 3},
                  .adds = {{.from = Oven, .food = pie, .everyPlate = true}},
                  .dishes = {{509, {pie}}},
                  .canThrow = false},
                 {.plates = {PrawnPlate, 3},
                  .adds = {{{Grill, 3}, prawns}, {Mayonnaise, mayonnaise, {prawns}}, {Sauce, sauce, {prawns}}},
                  .dishes = {{505, {prawns}},
                             {506, {prawns, mayonnaise}},
                             {507, {prawns, mayonnaise, sauce}},
                             {508, {prawns, sauce}}}},
                 {.plates = {RollPlate, 3},
                  .adds = {{{RollPan, 3}, roll}, {DipTray, dip, {roll}}, {Cream, cream, {dip}}},
                  .dishes = {{501, {roll}}, {502, {roll, dip}}, {503, {roll, dip, cream}}}}},
      .shelves = {{.id = DipTray, .from = DipPot, .item = item::DeepPan, .portions = storedDip}},
      .newItems = {{Sauce, item::Sauce}, {Mayonnaise, item::Mayo}, {Cream, item::Cream}, {DipPot, item::DeepPan}},
      .lessons = {{501,
                   {order(Roll, 3, "Customer wants a Bread Roll. Let's get cooking!"), waitFor(RollPan), tapOn(RollPan),
                    tapOn(RollPlate, 3), order(Prawns, 2, "Customer wants a Grilled Prawns. Let's get cooking!"),
                    waitFor(Grill), tapOn(Grill), tapOn(PrawnPlate, 2), tapOn(Glass, 2)}},
                  {502,
                   {order(Roll, 3, "Customer wants a Bread Roll With Tomato Dip. Let's get cooking!"), waitFor(RollPan),
                    tapOn(RollPan), tapOn(DipPot), waitFor(DipPot), tapOn(DipTray), tapOn(RollPlate, 3)}},
                  {509,
                   {order(Oven, 3, "Customer wants a Cream Pie. Let's get cooking!"), waitFor(Oven),
                    tapOn(PiePlate, 3)}}},
      .hintHole = 0.8f};
}

}  // namespace truck14
