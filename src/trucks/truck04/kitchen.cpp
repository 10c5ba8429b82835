/*
 * Describes how truck 4 is played, as data: which station belongs to which table item, what cooks
 * where, and which foods on a plate make which dish. The kitchen function returns one filled-in
 * Rules value, and station ids tie its sections together. A typical path runs from a raw supply
 * such as Meat to a cooker such as Grill, then to a plate that gathers toppings. Juice goes
 * straight from the jug to the glasses.
 */
#include "trucks/truck04/meat.h"

#include "trucks/kitchen/grid.h"

namespace truck4 {

// Pairs stations with item rows; an id with a 3 stands for a row of three. The glasses share the
// jug's item, having none of their own. The list is a template argument of plainGrid below, so it
// must stay at namespace scope and cannot become a local of kitchen().
const GridThings things = {
    {Meat, item::MeatRaw},        {Sauce, item::GreenSauce},         {Cheese, item::Cheese},
    {{Grill, 3}, item::Griller},  {{MeatPlate, 3}, item::MeatPlate}, {Jug, item::JuiceJug},
    {{Glass, 3}, item::JuiceJug}, {Sandwich, item::Bread},           {Cream, item::WhipCream},
    {Pork, item::Pork},           {{SandwichPan, 3}, item::FryPan},  {{SandwichPlate, 3}, item::SandwichPlate}};

// Builds a new Rules value on each call. In the plate sections a topping names its base in braces:
// sauce and cheese name meat, cream and pork name sandwich, and every dish with a topping lists
// that base too. So meat alone is 501, meat with cheese 503, and meat with both toppings 504. The
// lessons use the same dish numbers, 501 and 505, and a new topping needs an entry in adds as well
// as the dishes that contain it.
Rules kitchen() {
  return {
      .truck = 4,
      .name = "RZ1T4_GrilledMeat",
      .scenery = plainGrid<things>,
      .stations = {},
      .tapOrder = {plain({{Grill, 3}, {MeatPlate, 3}, Meat, Sauce, Cheese}),
                   plain({{SandwichPan, 3}, {SandwichPlate, 3}, Sandwich, Cream, Pork}),
                   direct({Jug, {Glass, 3}}, Jug)},
      .cookers = {{.kind = Batch, .slots = Jug, .item = item::JuiceJug, .needsRoom = true, .inLesson = 3.5f},
                  {.kind = Pan, .slots = {Grill, 3}, .item = item::Griller, .loads = {{Meat}}},
                  {.kind = Pan, .slots = {SandwichPan, 3}, .item = item::FryPan, .loads = {{Sandwich}}}},
      .plates = {{.plates = {Glass, 3},
                  .adds = {{.from = Jug, .food = juice, .everyPlate = true}},
                  .dishes = {{505, {juice}}},
                  .canThrow = false},
                 {.plates = {MeatPlate, 3},
                  .adds = {{{Grill, 3}, meat}, {Sauce, sauce, {meat}}, {Cheese, cheese, {meat}}},
                  .dishes = {{501, {meat}}, {502, {meat, sauce}}, {503, {meat, cheese}}, {504, {meat, sauce, cheese}}}},
                 {.plates = {SandwichPlate, 3},
                  .adds = {{{SandwichPan, 3}, sandwich}, {Cream, cream, {sandwich}}, {Pork, pork, {sandwich}}},
                  .dishes = {{506, {sandwich}},
                             {507, {sandwich, cream}},
                             {508, {sandwich, pork}},
                             {509, {sandwich, cream, pork}}}}},
      .newItems = {{Sauce, item::GreenSauce}, {Cheese, item::Cheese}, {Pork, item::Pork}, {Cream, item::WhipCream}},
      .lessons = {{501,
                   {order(Meat, 0, "Customer wants a Grill Meat. Let's get cooking!"), waitFor(Grill), tapOn(Grill),
                    tapOn(MeatPlate, 0), order(Sandwich, 3), waitFor(SandwichPan), tapOn(SandwichPan),
                    tapOn(SandwichPlate, 3)}},
                  {505, {order(Jug, 3), waitFor(Jug), tapOn(Glass)}}},
      .ringInLessons = true};
}

}  // namespace truck4
