/*
 * Describes the rules of truck 25 as plain data: its cookers, its plates, the foods they take and
 * the dishes these make. Wraps are cooked one to an oven and then topped. Toast, soup, cake and
 * khachapuri are made in batches that fill a whole row of plates at once. Soup takes a longer way:
 * from the pot to a row of stores, and from there onto toast.
 */
#include "trucks/truck25/wrap.h"

#include "trucks/kitchen/grid.h"

namespace truck25 {

// Names without item:: are ids of the kitchen, those with it are rows of the truck's table.
// Several ids may share a row: the soup stores go with the soup pot, and the cake and egg plates
// with the cake oven, so they depend on that one item. A count such as {Oven, 3} covers that many
// ids in sequence, which the id list has to leave free.
const GridThings things = {{Toaster, item::Toaster},
                           {{ToastPlate, 3}, item::BreadPlate},
                           {SoupPot, item::SoupPot},
                           {{SoupStore, 3}, item::SoupPot},
                           {Chicken, item::ChickenRaw},
                           {Spinach, item::Spinach},
                           {Lemon, item::Lemon},
                           {Sauce, item::Sauce},
                           {{Oven, 3}, item::Oven},
                           {{WrapPlate, 3}, item::ChickenPlate},
                           {Cake, item::CakeRaw},
                           {Egg, item::EggRaw},
                           {CakeOven, item::CakeOven},
                           {Strawberry, item::Strawberry},
                           {{CakePlate, 2}, item::CakeOven},
                           {{EggPlate, 2}, item::CakeOven}};

// The cake oven serves two kinds of plate. Its load decides which: Cake puts rawCake in it and Egg
// puts rawEgg, and holds lets only the matching row take the result. The toaster and the soup pot
// have no loads, since a tap on them starts them, as the lessons show.
Rules kitchen() {
  // The soup stores are plates that serve nobody: their only content is listed as NoDish, and
  // ToastPlate takes soup from them once it holds toast, which turns 506 into 507. Spinach is part
  // of each wrap dish with a topping, so wrap and lemon alone match none until spinach joins and
  // makes 503; sauce on top of that gives 505. The first lesson teaches the wrap and then plain
  // toast, so 506 has no lesson of its own.
  return {
      .truck = 25,
      .name = "RZ1T25_WrapChicken",
      .scenery = plainGrid<things>,
      .stations = {},
      .tapOrder = {plain({{ToastPlate, 3}, {SoupStore, 3}, Toaster, SoupPot}),
                   plain({{WrapPlate, 3}, Spinach, Lemon, Sauce, Chicken, {Oven, 3}}),
                   plain({{CakePlate, 2}, {EggPlate, 2}, Cake, Egg, Strawberry})},
      .cookers = {{.kind = Pan, .slots = Toaster, .item = item::Toaster},
                  {.kind = Batch, .slots = SoupPot, .item = item::SoupPot, .inLesson = 3.5f},
                  {.kind = Pan, .slots = {Oven, 3}, .item = item::Oven, .loads = {{Chicken}}},
                  {.kind = Batch,
                   .slots = CakeOven,
                   .item = item::CakeOven,
                   .loads = {{Cake, rawCake}, {Egg, rawEgg}},
                   .inLesson = 3}},
      .plates =
          {{.plates = {SoupStore, 3},
            .adds = {{.from = SoupPot, .food = storedSoup, .everyPlate = true}},
            .dishes = {{NoDish, {storedSoup}}},
            .canThrow = false,
            .pickSound = ""},
           {.plates = {ToastPlate, 3},
            .adds = {{.from = Toaster, .food = toast, .everyPlate = true}, {{SoupStore, 3}, soup, {toast}}},
            .dishes = {{506, {toast}}, {507, {toast, soup}}}},
           {.plates = {WrapPlate, 3},
            .adds = {{{Oven, 3}, wrap}, {Spinach, spinach, {wrap}}, {Lemon, lemon, {wrap}}, {Sauce, sauce, {wrap}}},
            .dishes = {{501, {wrap}},
                       {502, {wrap, spinach}},
                       {503, {wrap, spinach, lemon}},
                       {504, {wrap, spinach, sauce}},
                       {505, {wrap, spinach, lemon, sauce}}}},
           {.plates = {CakePlate, 2},
            .adds = {{.from = CakeOven, .food = cake, .everyPlate = true, .holds = rawCake},
                     {Strawberry, strawberry, {cake}}},
            .dishes = {{508, {cake}}, {509, {cake, strawberry}}}},
           {.plates = {EggPlate, 2},
            .adds = {{.from = CakeOven, .food = khachapuri, .everyPlate = true, .holds = rawEgg}},
            .dishes = {{510, {khachapuri}}}}},
      .newItems = {{Lemon, item::Lemon},
                   {Sauce, item::Sauce},
                   {Spinach, item::Spinach},
                   {Strawberry, item::Strawberry}},
      .lessons = {
          {501,
           {order(Chicken, 3, "Customer wants Prosciutto Wrapped Chicken. Let's get cooking!"), waitFor(Oven),
            tapOn(Oven, 3), tapOn(WrapPlate, 3), order(Toaster, 2, "Customer wants Toast Bread. Let's get cooking!"),
            waitFor(Toaster), tapOn(Toaster, 2), tapOn(ToastPlate, 2)}},
          {507,
           {order(Toaster, 2, "Customer wants Toast Bread With Soup. Let's get cooking!"), waitFor(Toaster),
            tapOn(Toaster, 2), tapOn(SoupPot, 2), waitFor(SoupPot), tapOn(SoupStore, 2), tapOn(ToastPlate, 2)}},
          {508, {order(Cake, 1, "Customer wants Cake. Let's get cooking!"), waitFor(CakeOven), tapOn(CakePlate, 1)}},
          {510,
           {order(Egg, 3, "Customer wants Khachapuri. Let's get cooking!"), waitFor(CakeOven), tapOn(EggPlate, 3)}}}};
}

}  // namespace truck25
