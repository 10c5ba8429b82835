/*
 * Describes the kitchen as data: which stations stand in the grid, what cooks where, what may go
 * on which plate and which sets of food make a dish. The few functions hold what the data can't
 * say, namely the heat under the boiler. That heat is a single flag, isItemReady on the Minus
 * piece, which turnUp sets, turnDown clears and the boiler's rules read through isHot and heat.
 * Stations, food and table rows are named by the enums of seafood.h, and these numbers tie the
 * rules to the table.
 */
#include "trucks/truck39/seafood.h"

#include "trucks/kitchen/grid.h"

namespace truck39 {

// Pairs stations with the row of the item table that they go with. {CookieBowl, 3} covers three
// ids, 5 to 7. Several stations may share a row: Plus, Minus and Sizzler go with the Boiler, the
// bowls with the Toaster and the glasses with the jar. The list is handed to plainGrid as a
// template argument, so it has to stay an object at namespace scope and can't become a local of
// kitchen.
const GridThings things = {{Toaster, item::Toaster},
                           {{CookieBowl, 3}, item::Toaster},
                           {Cream, item::Cream},
                           {Strawberry, item::Strawberry},
                           {Jar, item::CherryShakeJar},
                           {{Glass, 3}, item::CherryShakeJar},
                           {Bread, item::BreadRaw},
                           {Cheese, item::Cheese},
                           {{BreadPan, 3}, item::Pan},
                           {{BreadPlate, 3}, item::CheeseBreadPlate},
                           {Plus, item::Boiler},
                           {Minus, item::Boiler},
                           {Boiler, item::Boiler},
                           {Sizzler, item::Boiler},
                           {Mushroom, item::Mushroom},
                           {Broccoli, item::Broccoli},
                           {ChilliSauce, item::ChilliSauce},
                           {CrabStore, item::CrabStorage},
                           {FishStore, item::FishStorage},
                           {ShrimpStore, item::ShrimpStorage}};

// Here the heat is only on or off: the pot can't boil over.
static bool isHot(const Kitchen& k) { return k.item(Minus)->isItemReady; }
// Names the station to tap before the boiler can cook: Plus while the heat is off, and 0 when
// nothing is wanted. It has no case for Minus, since heat left on can't become too much here.
static int heat(const Kitchen& k) { return isHot(k) ? 0 : Plus; }
// The flag goes up before the start, because the boiler's usable rule is isHot and would still
// find a cold pot the other way round. A tap while the heat is already on just asks for the start
// again.
static void turnUp(Kitchen& k, Piece*) {
  k.item(Minus)->isItemReady = true;
  k.start(Boiler);
}
// Clears the flag and leaves the boiler itself untouched; the change is noticed when isHot or heat
// is next asked.
static void turnDown(Kitchen&, Piece* minus) { minus->isItemReady = false; }

// The adds of a plate say what may go on it and on top of what. A cookie bowl takes cream, then a
// cookie on the cream, then a strawberry on the cookie; it is dish 503 after the second step and
// 504 after the third. The pans work alike: cheese loads only where rawBread already lies. The
// dish numbers 501 to 516 follow the order of the dishes in the table, so a dish added or moved
// there has to be matched here.
Rules kitchen() {
  // On the sizzler, mushroom, broccoli and sauce need Anything to lie there already, so the
  // seafood has to come first. Each of the dishes 505 to 516 has exactly one kind of seafood. Crab
  // and fish can be served plain, but shrimp alone makes no dish: it needs at least mushroom or
  // chilli sauce. All three shelves are filled from the one boiler, and their portions are the
  // tags that setupStore gives to the stored food. The lesson for 501 waits for BreadPan before it
  // asks for Cheese, in keeping with the rule that cheese needs bread below it.
  return {
      .truck = 39,
      .name = "RZ1T39_SeaFood",
      .scenery = plainGrid<things>,
      .stations = {},
      .tapOrder = {direct({{Glass, 3}}), plain({{CookieBowl, 3}, Cream, Strawberry, Toaster}),
                   plain({Bread, Cheese, {BreadPan, 3}, {BreadPlate, 3}}),
                   plain({Plus, Minus, Boiler, Sizzler, Mushroom, Broccoli, ChilliSauce, CrabStore, FishStore,
                          ShrimpStore})},
      .cookers = {{.kind = Automatic, .slots = Jar, .item = item::CherryShakeJar},
                  {.kind = Pan, .slots = Toaster, .item = item::Toaster},
                  {.kind = Pan,
                   .slots = {BreadPan, 3},
                   .item = item::Pan,
                   .loads = {{Bread, rawBread}, {Cheese, rawCheese, rawBread}}},
                  {.kind = Automatic,
                   .slots = Boiler,
                   .item = item::Boiler,
                   .needsRoom = true,
                   .usable = isHot,
                   .asksFor = heat}},
      .plates = {{.plates = {Glass, 3},
                  .adds = {{.from = Jar, .food = shake, .everyPlate = true}},
                  .dishes = {{502, {shake}}},
                  .canThrow = false},
                 {.plates = {CookieBowl, 3},
                  .adds = {{Cream, cream},
                           {.from = Toaster, .food = cookie, .on = {cream}, .everyPlate = true},
                           {Strawberry, strawberry, {cookie}}},
                  .dishes = {{503, {cream, cookie}}, {504, {cream, cookie, strawberry}}}},
                 {.plates = {BreadPlate, 3}, .adds = {{{BreadPan, 3}, cheeseBread}}, .dishes = {{501, {cheeseBread}}}},
                 {.plates = Sizzler,
                  .adds = {{CrabStore, crab, {}, {Anything}},
                           {FishStore, fish, {}, {Anything}},
                           {ShrimpStore, shrimp, {}, {Anything}},
                           {Mushroom, mushroom, {Anything}},
                           {Broccoli, broccoli, {Anything}},
                           {ChilliSauce, chilliSauce, {Anything}}},
                  .dishes = {{505, {crab, mushroom, broccoli, chilliSauce}},
                             {506, {crab, mushroom, broccoli}},
                             {507, {crab, mushroom}},
                             {508, {crab}},
                             {509, {fish, broccoli, chilliSauce}},
                             {510, {fish, mushroom}},
                             {511, {fish, broccoli}},
                             {512, {fish}},
                             {513, {shrimp, mushroom, broccoli, chilliSauce}},
                             {514, {shrimp, mushroom, chilliSauce}},
                             {515, {shrimp, chilliSauce}},
                             {516, {shrimp, mushroom}}},
                  .anyMix = true}},
      .shelves = {{.id = CrabStore, .from = Boiler, .item = item::Boiler, .portions = storedCrab},
                  {.id = FishStore, .from = Boiler, .item = item::Boiler, .portions = storedFish},
                  {.id = ShrimpStore, .from = Boiler, .item = item::Boiler, .portions = storedShrimp}},
      .ownTaps = {{Plus, turnUp}, {Minus, turnDown}},
      .newItems = {{Broccoli, item::Broccoli},
                   {Mushroom, item::Mushroom},
                   {ChilliSauce, item::ChilliSauce},
                   {Strawberry, item::Strawberry}},
      .lessons = {{501,
                   {order(Plus, 1, "Tap the Button to turn up the heat it has to be hot to cook the seafood"),
                    waitFor(Boiler), tapOn(Minus, 1, "Watch the heat Meter! tap to turn down the heat"),
                    tapOn(FishStore), tapOn(Sizzler, 1),
                    order(Bread, 0, "Customer wants a Grilled Cheese Bread. Let's get cooking!"), waitFor(BreadPan),
                    tapOn(Cheese), waitFor(BreadPan), tapOn(BreadPan), tapOn(BreadPlate, 0), tapOn(Glass, 0)}},
                  {503,
                   {order(Cream, 3, "Customer wants Cream Cookies. Let's get cooking!"), tapOn(Toaster),
                    waitFor(Toaster), tapOn(Toaster), tapOn(CookieBowl, 3)}}},
      .ringInLessons = true};
}

}  // namespace truck39
