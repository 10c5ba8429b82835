/*
 * Describes how truck 7 plays, as data: which spot belongs to which item, how food is cooked, what
 * may go on which plate and which filled plate counts as which dish. Food goes from a source such
 * as Pork or Waffle into a pan, or comes from a cooker that lists no loads, and then onto a plate
 * where the adds build up a dish. The layout uses the same slot and food names to place and tag
 * its pictures, so the two have to change together.
 */
#include "trucks/truck07/waffle.h"

#include "trucks/kitchen/grid.h"

namespace truck7 {

// A pair such as {WaffleMachine, 3} covers a row of three, as many as the spots the layout hands
// to k.row. Confit plates and glasses stand under ConfitPan and JuiceMixer, the items of the
// cookers that fill them, and the layout names the same items for those rows. The object is also a
// template argument of plainGrid, which calls for static storage, so it can't become an ordinary
// local of kitchen().
const GridThings things = {{Fryer, item::ConfitPan},
                           {{ConfitPlate, 3}, item::ConfitPan},
                           {Waffle, item::WaffleDough},
                           {Choco, item::ChocoCream},
                           {IceCream, item::IceCream},
                           {{WaffleMachine, 3}, item::WaffleMachine},
                           {{WafflePlate, 3}, item::WafflePlate},
                           {Pork, item::PorkRaw},
                           {Fruits, item::Fruits},
                           {Spinach, item::Spinach},
                           {{PorkPan, 3}, item::PorkPan},
                           {{PorkPlate, 3}, item::PorkPlate},
                           {Juicer, item::JuiceMixer},
                           {{Glass, 3}, item::JuiceMixer}};

// Returns a fresh value on each call, so a caller can't alter the rules another one holds.
// Designated fields have to stay in the order their structs declare them, or this won't compile.
Rules kitchen() {
  // In adds, the third list names the food that has to be on the plate first: choco and iceCream
  // ask for waffle, fruits and spinach for pork. Two optional toppings on one base make 2 x 2 = 4
  // possible plates, and dishes names all four: waffle 502, with iceCream 503, with choco 504,
  // with both 505. A third topping on the same base would make eight, each needing its own dish.
  return {
      .truck = 7,
      .name = "RZ1T7_WaffleIceCream",
      .scenery = plainGrid<things>,
      .stations = {},
      .tapOrder = {direct({{Glass, 3}}), plain({Waffle, IceCream, Choco, {WaffleMachine, 3}, {WafflePlate, 3}}),
                   plain({Fruits, Spinach, Pork, {PorkPan, 3}, {PorkPlate, 3}}),
                   direct({{ConfitPlate, 3}, Fryer}, Fryer)},
      .cookers =
          {{.kind = Automatic, .slots = Juicer, .item = item::JuiceMixer, .early = true},
           {.kind = Batch, .slots = Fryer, .item = item::ConfitPan, .needsRoom = true},
           {.kind = Pan, .slots = {WaffleMachine, 3}, .item = item::WaffleMachine, .loads = {{Waffle}}, .inLesson = 1},
           {.kind = Pan, .slots = {PorkPan, 3}, .item = item::PorkPan, .loads = {{Pork}}, .inLesson = 1}},
      .plates =
          {{.plates = {Glass, 3},
            .adds = {{.from = Juicer, .food = juice, .everyPlate = true}},
            .dishes = {{510, {juice}}},
            .canThrow = false},
           {.plates = {ConfitPlate, 3},
            .adds = {{.from = Fryer, .food = confit, .everyPlate = true}},
            .dishes = {{501, {confit}}},
            .canThrow = false},
           {.plates = {WafflePlate, 3},
            .adds = {{{WaffleMachine, 3}, waffle}, {Choco, choco, {waffle}}, {IceCream, iceCream, {waffle}}},
            .dishes =
                {{502, {waffle}}, {503, {waffle, iceCream}}, {504, {waffle, choco}}, {505, {waffle, choco, iceCream}}}},
           {.plates = {PorkPlate, 3},
            .adds = {{{PorkPan, 3}, pork}, {Fruits, fruits, {pork}}, {Spinach, spinach, {pork}}},
            .dishes = {{506, {pork}}, {507, {pork, fruits}}, {508, {pork, spinach}}, {509, {pork, fruits, spinach}}}}},
      .newItems = {{IceCream, item::IceCream},
                   {Choco, item::ChocoCream},
                   {Fruits, item::Fruits},
                   {Spinach, item::Spinach}},
      .lessons = {{502,
                   {order(Waffle, 3, "Customer wants a Waffle Icecream. Let's get cooking!"), waitFor(WaffleMachine),
                    tapOn(WaffleMachine), tapOn(WafflePlate, 3), order(Glass, 0, "Customer wants a Juice!")}},
                  {506,
                   {order(Pork, 0, "Customer wants a Pork Chop. Let's get cooking!"), waitFor(PorkPan), tapOn(PorkPan),
                    tapOn(PorkPlate, 0)}}},
      .picksByTapOnly = true};
}

}  // namespace truck7
