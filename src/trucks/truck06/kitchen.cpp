/*
 * Describes how truck 6 plays, as one Rules value built from the slot ids, food ids and item rows
 * of sandwich.h. Bread and fish pass through pans onto their plates, where extras may follow,
 * while juice and ice cream go from a machine straight into glasses and bowls. Rice takes a longer
 * way: cooker, tray, plate. What lies on a plate is matched to a dish number, and the lessons use
 * the same numbers. The code only declares; drawing the slots is left to layout.cpp.
 */
#include "trucks/truck06/sandwich.h"

#include "trucks/kitchen/grid.h"

namespace truck6 {

// Ties each slot, or run of three slots, to the table row it belongs to. Bowl, Glass and RiceTray
// point at the row of their machine, because that is the row with the 1, 2, 3 triple; the rows
// IceCreamBowl, KiwiJuiceGlass and RiceStorage are not used here. The list is a template argument
// of plainGrid below, so it is bound at compile time.
const GridThings things = {{Bread, item::BreadStorage},
                           {Egg, item::Egg},
                           {Sauce, item::GreenSauce},
                           {{Toaster, 3}, item::Toaster},
                           {{SandwichPlate, 3}, item::SandwichPlate},
                           {Fish, item::FishStorage},
                           {Cucumber, item::Cucumber},
                           {RiceTray, item::RiceCooker},
                           {RiceCooker, item::RiceCooker},
                           {{Grill, 3}, item::Grill},
                           {{FishPlate, 3}, item::SizzlerPlate},
                           {IceMachine, item::IceCreamStorage},
                           {{Bowl, 3}, item::IceCreamStorage},
                           {Juicer, item::Juicer},
                           {{Glass, 3}, item::Juicer}};

// Dish numbers follow the order of the dishes in table.cpp, starting at 501: Kiwi Juice is fifth
// and so 505, Sizzler is seventh and so 507. Moving or inserting a dish there means renumbering
// the plates and lessons here.
Rules kitchen() {
  // The named fields must stay in the order Rules declares them. In adds, the last list names the
  // foods that must already be on the plate: egg needs bread, so bread then egg gives {bread,
  // egg}, dish 503, and sauce on top makes 504. Each set that can arise this way has its own dish,
  // so a new topping needs new sets as well. Lesson 508 obeys the same rule: the fish is taken
  // from the grill before the rice tray is tapped.
  return {
      .truck = 6,
      .name = "RZ1T6_Sandwich",
      .scenery = plainGrid<things>,
      .stations = {},
      .tapOrder = {direct({{Glass, 3}}), plain({{FishPlate, 3}, Fish, Cucumber, RiceTray, {Grill, 3}, RiceCooker}),
                   plain({{SandwichPlate, 3}, Bread, Sauce, Egg, {Toaster, 3}}),
                   direct({IceMachine, {Bowl, 3}}, IceMachine)},
      .cookers = {{.kind = Automatic, .slots = Juicer, .item = item::Juicer},
                  {.kind = Batch, .slots = IceMachine, .item = item::IceCreamStorage},
                  {.kind = Batch, .slots = RiceCooker, .item = item::RiceCooker},
                  {.kind = Pan, .slots = {Toaster, 3}, .item = item::Toaster, .loads = {{Bread}}},
                  {.kind = Pan, .slots = {Grill, 3}, .item = item::Grill, .loads = {{Fish}}}},
      .plates =
          {{.plates = {Glass, 3},
            .adds = {{.from = Juicer, .food = juice, .everyPlate = true}},
            .dishes = {{505, {juice}}},
            .canThrow = false},
           {.plates = {Bowl, 3},
            .adds = {{.from = IceMachine, .food = iceCream, .everyPlate = true}},
            .dishes = {{506, {iceCream}}},
            .canThrow = false},
           {.plates = {SandwichPlate, 3},
            .adds = {{{Toaster, 3}, bread}, {Sauce, sauce, {bread}}, {Egg, egg, {bread}}},
            .dishes = {{501, {bread}}, {502, {bread, sauce}}, {503, {bread, egg}}, {504, {bread, sauce, egg}}}},
           {.plates = {FishPlate, 3},
            .adds = {{{Grill, 3}, fish}, {RiceTray, rice, {fish}}, {Cucumber, cucumber, {fish}}},
            .dishes = {{507, {fish}}, {508, {fish, rice}}, {509, {fish, cucumber}}, {510, {fish, rice, cucumber}}}}},
      .shelves = {{.id = RiceTray, .from = RiceCooker, .item = item::RiceCooker, .portions = storedRice}},
      .newItems = {{Sauce, item::GreenSauce}, {Egg, item::Egg}, {Cucumber, item::Cucumber}},
      .lessons = {{501,
                   {order(Bread, 3, "Customer wants a Sandwich. Let's get cooking!"), waitFor(Toaster), tapOn(Toaster),
                    tapOn(SandwichPlate, 3), order(Glass, 2)}},
                  {507,
                   {order(Fish, 3, "Customer wants a Sizzler. Let's get cooking!"), waitFor(Grill), tapOn(Grill),
                    tapOn(FishPlate, 3)}},
                  {508,
                   {order(Fish, 0, "Customer wants a Sizzler with rice. Let's get cooking!"), waitFor(Grill),
                    tapOn(Grill), tapOn(RiceCooker), waitFor(RiceCooker), tapOn(RiceTray), tapOn(FishPlate, 0)}},
                  {506,
                   {order(IceMachine, 3, "Customer wants a IceCream. Let's get cooking!"), waitFor(IceMachine),
                    tapOn(Bowl, 3)}}}};
}

}  // namespace truck6
