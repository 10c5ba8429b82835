/*
 * States the rules of truck 26's kitchen as data: what each cooker takes in, which foods a plate
 * accepts, which dish the result is, and the steps of the lessons. Raw food goes from its source
 * to a cooker and from there to a plate, where toppings can follow. Ids say which piece is meant
 * and item rows say which table entry it goes by. The pairs have to agree with the items given to
 * the rows in layout.cpp.
 */
#include "trucks/truck26/crab.h"

#include "trucks/kitchen/grid.h"

namespace truck26 {

// Pairs a piece, or a row written as first id and count, with its item. Some pieces share one: the
// noodle plates go by Boiler like their pan, the glasses by JuiceJug and the cupcake plates by
// Fridge. The row item::NoodlePlate belongs to the raw Noodles instead, so matching these by name
// would be a mistake. plainGrid takes the table as a template argument, so it cannot become a
// local built at run time.
const GridThings things = {{Noodles, item::NoodlePlate},
                           {NoodlePan, item::Boiler},
                           {Cheese, item::Cheese},
                           {{NoodlePlate, 3}, item::Boiler},
                           {Jug, item::JuiceJug},
                           {{Glass, 3}, item::JuiceJug},
                           {CupcakeOven, item::Fridge},
                           {{CupcakePlate, 3}, item::Fridge},
                           {Krasato, item::KrasatoStorage},
                           {Dip, item::Dip},
                           {{Tray, 3}, item::Griller},
                           {{KrasatoPlate, 3}, item::KrasatoPlate},
                           {Crab, item::CrabStorage},
                           {Spinach, item::Spinach},
                           {Sauce, item::Sauce},
                           {{CrabPan, 3}, item::Crab},
                           {{CrabPlate, 3}, item::CrabPlate}};

// The jug, the cupcake oven and the noodle pan serve their whole plate row through everyPlate; the
// trays and crab pans go without it. In a lesson, the number given to order comes back in the
// tapOn for the plate: 1 for crab, 2 for krasato, 3 for cupcakes and 0 for noodles.
Rules kitchen() {
  // The third entry of an add lists what must already be on the plate, so spinach and sauce both
  // wait for crab. The dishes cover every order of topping: crab alone is 501, sauce next makes
  // 502 and spinach after it 504, while spinach first passes through 503. A new topping needs a
  // dish for each mix it can form. The lessons are keyed by these same dish numbers.
  return {
      .truck = 26,
      .name = "RZ1T26_Crab",
      .scenery = plainGrid<things>,
      .stations = {},
      .tapOrder = {direct({{Glass, 3}}), direct({{CupcakePlate, 3}, CupcakeOven}, CupcakeOven),
                   plain({{CrabPan, 3}, Spinach, Sauce, Crab, {CrabPlate, 3}}),
                   plain({{KrasatoPlate, 3}, Krasato, Dip, {Tray, 3}}),
                   plain({Noodles, NoodlePan, {NoodlePlate, 3}, Cheese})},
      .cookers = {{.kind = Automatic, .slots = Jug, .item = item::JuiceJug},
                  {.kind = Batch, .slots = CupcakeOven, .item = item::Fridge, .needsRoom = true},
                  {.kind = Batch, .slots = NoodlePan, .item = item::Boiler, .loads = {{Noodles}}, .inLesson = 3.5f},
                  {.kind = Pan, .slots = {Tray, 3}, .item = item::Griller, .loads = {{Krasato}}},
                  {.kind = Pan, .slots = {CrabPan, 3}, .item = item::Crab, .loads = {{Crab}}}},
      .plates =
          {{.plates = {Glass, 3},
            .adds = {{.from = Jug, .food = juice, .everyPlate = true}},
            .dishes = {{505, {juice}}},
            .canThrow = false},
           {.plates = {CupcakePlate, 3},
            .adds = {{.from = CupcakeOven, .food = cupcake, .everyPlate = true}},
            .dishes = {{508, {cupcake}}},
            .canThrow = false},
           {.plates = {NoodlePlate, 3},
            .adds = {{.from = NoodlePan, .food = noodles, .everyPlate = true}, {Cheese, cheese, {noodles}}},
            .dishes = {{509, {noodles}}, {510, {noodles, cheese}}}},
           {.plates = {KrasatoPlate, 3},
            .adds = {{{Tray, 3}, krasato}, {Dip, dip, {krasato}}},
            .dishes = {{506, {krasato}}, {507, {krasato, dip}}}},
           {.plates = {CrabPlate, 3},
            .adds = {{{CrabPan, 3}, crab}, {Spinach, spinach, {crab}}, {Sauce, sauce, {crab}}},
            .dishes = {{501, {crab}}, {502, {crab, sauce}}, {503, {crab, spinach}}, {504, {crab, spinach, sauce}}}}},
      .newItems = {{Sauce, item::Sauce}, {Spinach, item::Spinach}, {Cheese, item::Cheese}, {Dip, item::Dip}},
      .lessons = {{501,
                   {order(Crab, 1, "Customer wants Crab. Let's get cooking!"), waitFor(CrabPan), tapOn(CrabPan),
                    tapOn(CrabPlate, 1), order(Glass, 2, "Customer wants Orange Juice.")}},
                  {506,
                   {order(Krasato, 2, "Customer wants Krasato. Let's get cooking!"), waitFor(Tray), tapOn(Tray),
                    tapOn(KrasatoPlate, 2)}},
                  {508,
                   {order(CupcakeOven, 3, "Customer wants CupCake. Let's get cooking!"), waitFor(CupcakeOven),
                    tapOn(CupcakePlate, 3)}},
                  {509,
                   {order(Noodles, 0, "Customer wants Noodles. Let's get cooking!"), waitFor(NoodlePan),
                    tapOn(NoodlePlate, 0)}}}};
}

}  // namespace truck26
