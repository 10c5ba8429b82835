/*
 * Sets the rules of truck 11: which pieces are tapped in what order, what the cookers make, which
 * food may go on which plate and which mixes count as dishes. Food reaches a plate in two ways,
 * from a cooker named in from or from a topping that is tapped. Chicken takes one step more, since
 * its dish is put together on the plate first and baked afterwards. The ids tie the pieces to the
 * rules, and the item rows tie both to the table in table.cpp.
 */
#include "trucks/truck11/chicken.h"

#include "trucks/kitchen/grid.h"

namespace truck11 {

// A pair such as {Glass, 3} stands for a run of ids, here 6, 7 and 8, which is why WrapPan starts
// at 9 in the enum. Glasses and wrap plates use the row of the machine that fills them. The list
// is a template argument of plainGrid, so it needs static storage and can't become a plain local
// of kitchen().
const GridThings things = {{Mixer, item::KiwiPunchMachine},
                           {Cherry, item::Cherry},
                           {{Glass, 3}, item::KiwiPunchMachine},
                           {WrapPan, item::WrappedChickenPan},
                           {Spinach, item::Spinach},
                           {Mustard, item::MustardSauce},
                           {{WrapPlate, 3}, item::WrappedChickenPan},
                           {{Oven, 3}, item::ChickenOven},
                           {Chicken, item::ChickenRaw},
                           {Dip, item::BrownDip},
                           {Fries, item::Fries},
                           {Rice, item::Rice},
                           {Beans, item::Beans},
                           {{ChickenPlate, 3}, item::ChickenPlate}};

// The last list of a topping names what must already be on the plate: fries need chicken, and
// mustard needs a wrap. The dishes then decide which mixes have an id. Chicken with dip and fries
// is 504, but chicken with dip and rice has none, nor has a wrap without spinach or mustard. The
// ids follow the order of the dishes in table.cpp, counted from 501, so 508 is the row with index
// 7, Wrapped Chicken.
Rules kitchen() {
  // The first lesson covers two dishes in one go: raw chicken goes on a plate, a tap on the plate
  // leads to the oven, and the wrap follows with its spinach. Mixer and pan need no tap after the
  // wait, because everyPlate brings their food to the plates.
  return {
      .truck = 11,
      .name = "RZ1T11_Chicken",
      .scenery = plainGrid<things>,
      .stations = {},
      .tapOrder = {plain({{Glass, 3}, Mixer, Cherry}),
                   plain({Chicken, Dip, Fries, Rice, Beans, {ChickenPlate, 3}, {Oven, 3}}),
                   plain({WrapPan, Spinach, Mustard, {WrapPlate, 3}})},
      .cookers = {{.kind = Batch, .slots = Mixer, .item = item::KiwiPunchMachine},
                  {.kind = Batch, .slots = WrapPan, .item = item::WrappedChickenPan},
                  {.kind = Pan, .slots = {Oven, 3}, .item = item::ChickenOven, .inLesson = 1}},
      .plates = {{.plates = {Glass, 3},
                  .adds = {{.from = Mixer, .food = punch, .everyPlate = true}, {Cherry, cherry, {punch}}},
                  .dishes = {{510, {punch}}, {511, {punch, cherry}}}},
                 {.plates = {WrapPlate, 3},
                  .adds = {{.from = WrapPan, .food = wrap, .everyPlate = true},
                           {Spinach, spinach, {wrap}},
                           {Mustard, mustard, {wrap}}},
                  .dishes = {{508, {wrap, spinach}}, {509, {wrap, mustard}}}},
                 {.plates = {ChickenPlate, 3},
                  .adds = {{Chicken, chicken},
                           {Dip, dip, {chicken}},
                           {Fries, fries, {chicken}},
                           {Rice, rice, {chicken}},
                           {Beans, beans, {chicken}}},
                  .dishes = {{501, {chicken}},
                             {502, {chicken, dip}},
                             {503, {chicken, fries}},
                             {504, {chicken, dip, fries}},
                             {505, {chicken, rice}},
                             {506, {chicken, beans}},
                             {507, {chicken, rice, beans}}},
                  .bakedIn = Oven}},
      .newItems = {{Rice, item::Rice},
                   {Fries, item::Fries},
                   {Beans, item::Beans},
                   {Dip, item::BrownDip},
                   {Cherry, item::Cherry},
                   {Mustard, item::MustardSauce},
                   {Spinach, item::Spinach}},
      .lessons = {
          {501,
           {order(Chicken, 3, "Customer wants a Chicken Combo. Let's get cooking!"), tapOn(ChickenPlate), waitFor(Oven),
            tapOn(Oven), order(WrapPan, 1, "Customer wants a Wrapped Chicken. Let's get cooking!"), waitFor(WrapPan),
            tapOn(Spinach), tapOn(WrapPlate)}},
          {510, {order(Mixer, 0, "Customer wants a Kiwi Punch. Let's get cooking!"), waitFor(Mixer), tapOn(Glass)}}}};
}

}  // namespace truck11
