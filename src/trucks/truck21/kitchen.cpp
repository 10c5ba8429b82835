/*
 * Describes how truck 21 is played as one Rules value: which pieces exist, what each cooker takes,
 * what goes onto each plate and which finished plates count as dishes. Food runs along three
 * separate lines. The juicer fills glasses, rolls go over the grill to roll plates, and duck and
 * buns share the pans on the way to duck plates. The lines meet only in the shared numbering:
 * pieces use the ids of duck.h, upgrades use the rows of table.cpp, and dishes use 501 to 517 in
 * the order of that table.
 */
#include "trucks/truck21/duck.h"

#include "trucks/kitchen/grid.h"

namespace truck21 {

// Pairs each piece on the counter with the table row that governs it. Both enums contain names
// such as Glass, Grill and Asparagus, so the item:: prefix decides which number is meant:
// Asparagus is piece 20 but row 5. A pair such as {SharedPan, 4} covers four slots, and the ids
// leave room for them: SharedPan is 21 and DuckPlate starts at 25. The object stays at namespace
// scope because plainGrid takes it as a template argument, which a local variable could not be.
const GridThings things = {
    {Juicer, item::Mixture},           {{Glass, 3}, item::Mixture},  {Roll, item::Grill},
    {Cream, item::WhipCream},          {Choco, item::Chocolate},     {{Grill, 3}, item::Grill},
    {{RollPlate, 3}, item::RollPlate}, {Duck, item::Chicken},        {Bun, item::Dough},
    {Sauce, item::CranberrySauce},     {Asparagus, item::Asparagus}, {{SharedPan, 4}, item::Frypan},
    {{DuckPlate, 3}, item::DuckPlate}};

// Builds a fresh Rules value on each call, so a caller can change its copy without touching the
// next one. The designated fields have to stay in the order in which Rules declares them, or the
// code will not compile.
Rules kitchen() {
  // Every mix a plate can reach has a dish. Roll plates demand roll before choco or cream, which
  // leaves four mixes, 501 to 504. Duck plates take sauce and asparagus over Anything, so over
  // duck, bun or both: three bases times four toppings make the twelve dishes 505 to 516. Because
  // one pan fries either food, .holds tells a plate whether it receives duck or bun. A new topping
  // needs dishes for all its mixes. The newItems are the five ingredients whose level in the table
  // is above 1.
  return {
      .truck = 21,
      .name = "RZ1T21_PekingDuck",
      .scenery = plainGrid<things>,
      .stations = {},
      .tapOrder = {direct({{Glass, 3}}), plain({{RollPlate, 3}, Cream, Choco, Roll, {Grill, 3}}),
                   plain({{DuckPlate, 3}, Bun, Sauce, Asparagus, Duck, {SharedPan, 4}})},
      .cookers =
          {{.kind = Automatic, .slots = Juicer, .item = item::Mixture, .inLesson = 3},
           {.kind = Pan, .slots = {Grill, 3}, .item = item::Grill, .loads = {{Roll}}},
           {.kind = Pan, .slots = {SharedPan, 4}, .item = item::Frypan, .loads = {{Duck, rawDuck}, {Bun, rawBun}}}},
      .plates = {{.plates = {Glass, 3},
                  .adds = {{.from = Juicer, .food = juice, .everyPlate = true}},
                  .dishes = {{517, {juice}}},
                  .canThrow = false},
                 {.plates = {RollPlate, 3},
                  .adds = {{{Grill, 3}, roll}, {Choco, choco, {roll}}, {Cream, cream, {roll}}},
                  .dishes = {{501, {roll}}, {502, {roll, choco}}, {503, {roll, cream}}, {504, {roll, choco, cream}}}},
                 {.plates = {DuckPlate, 3},
                  .adds = {{.from = {SharedPan, 4}, .food = duck, .holds = rawDuck},
                           {.from = {SharedPan, 4}, .food = bun, .holds = rawBun},
                           {Sauce, sauce, {Anything}},
                           {Asparagus, asparagus, {Anything}}},
                  .dishes = {{505, {duck, sauce, asparagus}},
                             {506, {duck}},
                             {507, {duck, sauce}},
                             {508, {duck, asparagus}},
                             {509, {duck, bun}},
                             {510, {bun, sauce}},
                             {511, {bun, asparagus}},
                             {512, {bun, sauce, asparagus}},
                             {513, {bun}},
                             {514, {duck, bun, sauce, asparagus}},
                             {515, {duck, bun, sauce}},
                             {516, {duck, bun, asparagus}}}}},
      .newItems = {{Asparagus, item::Asparagus},
                   {Sauce, item::CranberrySauce},
                   {Choco, item::Chocolate},
                   {Cream, item::WhipCream},
                   {Bun, item::Dough}},
      .lessons = {{506,
                   {order(Duck, 3, "Customer wants a Fried Peking Duck. Let's get cooking!"), waitFor(SharedPan),
                    tapOn(SharedPan, 3), tapOn(DuckPlate, 3),
                    order(Roll, 0, "Customer wants a Chun Chun Sweet Powai. Let's get cooking!"), waitFor(Grill),
                    tapOn(Grill, 0), tapOn(RollPlate, 0), order(Glass, 1)}}},
      .hintHole = 0.8f};
}

}  // namespace truck21
