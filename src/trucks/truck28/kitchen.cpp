/*
 * Sets out how the truck's kitchen works as data: which machine feeds which plates, what may go on
 * top, and which sets of food make a dish. Coffee, cupcakes and sandwiches go from their machine
 * to their plates and take toppings there. Fish goes from its source to a grill and then to a
 * plate, and rice passes through a tray on the way. The ids used here are those under which the
 * layout builds the pieces.
 */
#include "trucks/truck28/fish.h"

#include "trucks/kitchen/grid.h"

namespace truck28 {

// Links the things in the kitchen to the item rows they depend on. Several ids may share a row:
// the cupcake plates go with the oven, the sandwich plates with the sandwich machine and the cups
// with the coffee maker, while the fish plates have a row of their own. The table is a template
// argument of plainGrid below, so it must keep static storage and cannot become an ordinary local
// variable.
const GridThings things = {{SmoothCream, item::SmoothingCream}, {RedCream, item::RedCream},
                           {CupcakeOven, item::Oven},           {{CupcakePlate, 3}, item::Oven},
                           {Fish, item::FishStorage},           {Barbecue, item::BBQ},
                           {Tamarind, item::TamarindSauce},     {RiceTray, item::RiceMaker},
                           {RiceMaker, item::RiceMaker},        {{Grill, 3}, item::Grill},
                           {{FishPlate, 3}, item::FishPlate},   {SandwichMachine, item::SandwichMachine},
                           {Apple, item::SauceAndApple},        {{SandwichPlate, 3}, item::SandwichMachine},
                           {CoffeeMaker, item::CoffeeMaker},    {{Cup, 3}, item::CoffeeMaker},
                           {Marshmallow, item::Marshmallow}};

// In adds, the third list names food that must already be on the plate, so marshmallow needs
// coffee and rice needs fish. Coffee, cupcakes and sandwiches set everyPlate, while fish from a
// grill does not. A dish is a set of foods: a fish plate with tamarind and then rice goes from 503
// to 504, and a bare cupcake matches no dish until a cream is added. Rice has two codes,
// storedRice for the portions on the tray and rice for what lies on the plate. A new topping needs
// an entry in adds, dishes that contain it, and pictures with its tag in the layout.
Rules kitchen() {
  return {
      .truck = 28,
      .name = "RZ1T28_BBQ",
      .scenery = plainGrid<things>,
      .stations = {},
      .tapOrder = {plain({{Cup, 3}, Marshmallow}), plain({{CupcakePlate, 3}, RedCream, SmoothCream, CupcakeOven}),
                   plain({{FishPlate, 3}, Fish, {Grill, 3}, RiceTray, RiceMaker, Tamarind, Barbecue}),
                   plain({{SandwichPlate, 3}, SandwichMachine, Apple})},
      .cookers = {{.kind = Automatic, .slots = CoffeeMaker, .item = item::CoffeeMaker},
                  {.kind = Batch, .slots = CupcakeOven, .item = item::Oven},
                  {.kind = Batch, .slots = RiceMaker, .item = item::RiceMaker},
                  {.kind = Batch, .slots = SandwichMachine, .item = item::SandwichMachine},
                  {.kind = Pan, .slots = {Grill, 3}, .item = item::Grill, .loads = {{Fish}}}},
      .plates = {{.plates = {Cup, 3},
                  .adds = {{.from = CoffeeMaker, .food = coffee, .everyPlate = true},
                           {Marshmallow, marshmallow, {coffee}}},
                  .dishes = {{508, {coffee}}, {509, {coffee, marshmallow}}}},
                 {.plates = {CupcakePlate, 3},
                  .adds = {{.from = CupcakeOven, .food = cupcake, .everyPlate = true},
                           {SmoothCream, smoothCream, {cupcake}},
                           {RedCream, redCream, {cupcake}}},
                  .dishes = {{510, {cupcake, smoothCream}}, {511, {cupcake, redCream}}}},
                 {.plates = {SandwichPlate, 3},
                  .adds = {{.from = SandwichMachine, .food = sandwich, .everyPlate = true}, {Apple, apple, {sandwich}}},
                  .dishes = {{512, {sandwich}}, {513, {sandwich, apple}}}},
                 {.plates = {FishPlate, 3},
                  .adds = {{{Grill, 3}, fish},
                           {Barbecue, barbecue, {fish}},
                           {Tamarind, tamarind, {fish}},
                           {RiceTray, rice, {fish}}},
                  .dishes = {{501, {fish}},
                             {502, {fish, rice}},
                             {503, {fish, tamarind}},
                             {504, {fish, tamarind, rice}},
                             {505, {fish, barbecue, rice}},
                             {506, {fish, barbecue, tamarind}},
                             {507, {fish, barbecue, tamarind, rice}}}}},
      .shelves = {{.id = RiceTray, .from = RiceMaker, .item = item::RiceMaker, .portions = storedRice}},
      .newItems = {{Marshmallow, item::Marshmallow},
                   {SmoothCream, item::SmoothingCream},
                   {RedCream, item::RedCream},
                   {CupcakeOven, item::Oven},
                   {Apple, item::SauceAndApple},
                   {SandwichMachine, item::SandwichMachine},
                   {Barbecue, item::BBQ},
                   {Tamarind, item::TamarindSauce},
                   {RiceMaker, item::RiceMaker}},
      .lessons = {{501,
                   {order(Fish, 2, "Customer wants a Fish. Let's get cooking!"), waitFor(Grill), tapOn(Grill),
                    tapOn(FishPlate, 2), order(Cup, 3, "Customer wants a Coffee!")}}}};
}

}  // namespace truck28
