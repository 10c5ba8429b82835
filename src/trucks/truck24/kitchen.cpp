/*
 * Describes the rules of truck 24 as plain data: which ids are cookers, which are plates, what may
 * be put on a plate and which dish number results. It joins three sets of names: ids for what
 * stands in the kitchen, item rows for the table behind them, and foods for what lies on a plate.
 * Baati and pakora go from a source through a pan to a plate and then take toppings, while soup
 * and juice are made and served in the same bowl or glass.
 */
#include "trucks/truck24/baati.h"

#include "trucks/kitchen/grid.h"

namespace truck24 {

// An entry pairs one id, or a run such as {Grill, 3}, with its row in table.cpp. A run counts on
// from its first id: Grill is 7, so its grills are 7, 8 and 9, and BaatiPlate can start at 10. A
// new id must not fall inside such a run. Glass and Bowl use the rows of the juice maker and the
// soup pan, not those of OrangeJuiceGlass and SoupBowl.
const GridThings things = {{Baati, item::BaatiStorage},
                           {Chili, item::RedChili},
                           {Dal, item::Dal},
                           {{Grill, 3}, item::Grill},
                           {{BaatiPlate, 3}, item::DalBaatiPlate},
                           {Pakora, item::BreadPakoraStorage},
                           {RedSauce, item::RedSauce},
                           {GreenSauce, item::GreenSauce},
                           {{PakoraPan, 3}, item::PakoraPan},
                           {{PakoraPlate, 3}, item::PakoraPlate},
                           {{Glass, 3}, item::OrangeJuiceMaker},
                           {{Bowl, 3}, item::SoupPan}};

// The dish numbers follow the order of the dishes in table.cpp, from 501 for the first to 510 for
// the tenth, so a dish moved there must be renumbered here. Baati from a grill makes 501, chili on
// top turns it into 502, and dal added to that gives 504.
Rules kitchen() {
  // Bowls and glasses appear both as cooker slots and as plates, and their food comes from the
  // same run of ids. The list after a topping names the food it goes with: chili and dal name
  // baati, and no dish has them without it. In the lessons, the number given to an order returns
  // in the tap that serves it, as the 3 of Baati does on BaatiPlate.
  return {
      .truck = 24,
      .name = "RZ1T24_DalBaati",
      .scenery = plainGrid<things>,
      .stations = {},
      .tapOrder = {plain({{PakoraPlate, 3}, Pakora, RedSauce, GreenSauce, {PakoraPan, 3}}),
                   plain({{BaatiPlate, 3}, Baati, Dal, Chili, {Grill, 3}}), direct({{Bowl, 3}}), direct({{Glass, 3}})},
      .cookers = {{.kind = Automatic, .slots = {Glass, 3}, .item = item::OrangeJuiceMaker, .inLesson = 3.5f},
                  {.kind = Automatic, .slots = {Bowl, 3}, .item = item::SoupPan, .inLesson = 3},
                  {.kind = Pan, .slots = {Grill, 3}, .item = item::Grill, .loads = {{Baati}}},
                  {.kind = Pan, .slots = {PakoraPan, 3}, .item = item::PakoraPan, .loads = {{Pakora}}}},
      .plates =
          {{.plates = {Bowl, 3}, .adds = {{{Bowl, 3}, soup}}, .dishes = {{510, {soup}}}, .canThrow = false},
           {.plates = {Glass, 3}, .adds = {{{Glass, 3}, juice}}, .dishes = {{505, {juice}}}, .canThrow = false},
           {.plates = {BaatiPlate, 3},
            .adds = {{{Grill, 3}, baati}, {Chili, chili, {baati}}, {Dal, dal, {baati}}},
            .dishes = {{501, {baati}}, {502, {baati, chili}}, {503, {baati, dal}}, {504, {baati, chili, dal}}}},
           {.plates = {PakoraPlate, 3},
            .adds = {{{PakoraPan, 3}, pakora}, {RedSauce, redSauce, {pakora}}, {GreenSauce, greenSauce, {pakora}}},
            .dishes = {{506, {pakora}},
                       {507, {pakora, redSauce}},
                       {508, {pakora, greenSauce}},
                       {509, {pakora, redSauce, greenSauce}}}}},
      .newItems = {{Chili, item::RedChili},
                   {Dal, item::Dal},
                   {RedSauce, item::RedSauce},
                   {GreenSauce, item::GreenSauce}},
      .lessons = {{501,
                   {order(Baati, 3, "Customer wants a Dal Baati. Let's get cooking!"), waitFor(Grill), tapOn(Grill),
                    tapOn(BaatiPlate, 3), order(Glass, 1)}},
                  {506,
                   {order(Pakora, 0, "Customer wants a Pakora. Let's get cooking!"), waitFor(PakoraPan),
                    tapOn(PakoraPan), tapOn(PakoraPlate, 0)}},
                  {510, {{.item = Bowl, .waits = true, .order = 1, .newCustomer = true}, tapOn(Bowl, 1)}}}};
}

}  // namespace truck24
