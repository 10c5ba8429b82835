/*
 * Describes the kitchen of truck 3 as data: which slots cook, which plates take which food, and
 * which sets of food make a dish. Food moves from a source or cooker to a plate through the .adds
 * lists, and the foods gathered there are matched by the .dishes lists of the same plate group. A
 * food that is missing from either list can't become part of a dish, so the two have to be changed
 * together.
 */
#include "trucks/truck03/steak.h"

#include "trucks/kitchen/grid.h"

namespace truck3 {

// Ties slots to table rows. Glass shares the row of PunchPot and Cup that of Fryer, so those
// vessels have no row of their own. The list is a template argument of plainGrid below and
// therefore needs static storage.
const GridThings things = {{Dough, item::CakeRaw},
                           {Cream, item::Cream},
                           {Strawberry, item::Strawberry},
                           {{Oven, 3}, item::PuffOven},
                           {{PastryPlate, 3}, item::PuffPastryPlate},
                           {PunchPot, item::DrinkPot},
                           {{Glass, 3}, item::DrinkPot},
                           {Fryer, item::Fryer},
                           {{Cup, 3}, item::Fryer},
                           {Meat, item::MeatRaw},
                           {Fries, item::FrenchFries},
                           {Chutney, item::Chutney},
                           {{SteakPan, 3}, item::MeatPan},
                           {{SteakPlate, 3}, item::BeefSteakPlate}};

// The third entry of an add lists the foods that must already be on the plate. Strawberry asks for
// cream and cream for pastry, so pastries grow in one fixed order and give three dishes. Chutney
// and fries ask only for steak, so they can come in either order or alone, which gives four.
Rules kitchen() {
  return {.truck = 3,
          .name = "RZ1T3_Steak",
          .scenery = plainGrid<things>,
          .stations = {},
          .tapOrder = {direct({{Glass, 3}}), plain({{SteakPlate, 3}, Meat, Fries, Chutney, {SteakPan, 3}}),
                       plain({{PastryPlate, 3}, Strawberry, Cream, Dough, {Oven, 3}}), direct({{Cup, 3}})},
          .cookers = {{.kind = Automatic, .slots = PunchPot, .item = item::DrinkPot},
                      {.kind = Automatic, .slots = Fryer, .item = item::Fryer},
                      {.kind = Pan, .slots = {Oven, 3}, .item = item::PuffOven, .loads = {{Dough}}},
                      {.kind = Pan, .slots = {SteakPan, 3}, .item = item::MeatPan, .loads = {{Meat}}}},
          .plates = {{.plates = {Glass, 3},
                      .adds = {{.from = PunchPot, .food = punch, .everyPlate = true}},
                      .dishes = {{505, {punch}}},
                      .canThrow = false},
                     {.plates = {Cup, 3},
                      .adds = {{.from = Fryer, .food = potato, .everyPlate = true}},
                      .dishes = {{506, {potato}}},
                      .canThrow = false},
                     {.plates = {PastryPlate, 3},
                      .adds = {{{Oven, 3}, pastry}, {Cream, cream, {pastry}}, {Strawberry, strawberry, {cream}}},
                      .dishes = {{507, {pastry}}, {508, {pastry, cream}}, {509, {pastry, cream, strawberry}}}},
                     {.plates = {SteakPlate, 3},
                      .adds = {{{SteakPan, 3}, steak}, {Chutney, chutney, {steak}}, {Fries, fries, {steak}}},
                      .dishes = {{501, {steak}},
                                 {502, {steak, chutney}},
                                 {503, {steak, fries}},
                                 {504, {steak, chutney, fries}}}}},
          .newItems = {{Cream, item::Cream},
                       {Strawberry, item::Strawberry},
                       {Chutney, item::Chutney},
                       {Fries, item::FrenchFries}},
          .lessons = {{501,
                       {order(Meat, 3, "Customer wants a Grilled Beef Steak. Let's get cooking!"), waitFor(SteakPan),
                        tapOn(SteakPan), tapOn(SteakPlate, 3),
                        order(Dough, 1, "Customer wants a Puff Pastry. Let's get cooking!"), waitFor(Oven), tapOn(Oven),
                        tapOn(PastryPlate, 1), order(Glass, 2)}}}};
}

}  // namespace truck3
