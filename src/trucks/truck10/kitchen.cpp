/*
 * Describes how the truck cooks and serves: which piece feeds which plate, and which foods on a
 * plate make which dish. Food goes from a source or cooker, through the adds of a plate group,
 * into a set of foods that the dishes list turns into a dish number. The ids and foods come from
 * soup.h, and the same ids name the pieces that layout.cpp puts on screen. Dish numbers 501 to 511
 * follow the dish rows of table.cpp in order, so 508 is the eighth row, soup with egg.
 */
#include "trucks/truck10/soup.h"

#include "trucks/kitchen/grid.h"

namespace truck10 {

// Ties piece ids to item rows. An entry with a count covers that many ids in a row, so {Glass, 3}
// stands for ids 5, 6 and 7. The glasses share the row of the smoothie machine and the sausage
// plates that of the fryer, as they do in layout.cpp. kitchen() passes this object as a template
// argument, so it must be a named object with static storage and cannot become an ordinary local
// there.
const GridThings things = {{Mixer, item::SmoothieMaker},
                           {{Glass, 3}, item::SmoothieMaker},
                           {Meat, item::MeatRaw},
                           {Fries, item::FrenchFries},
                           {Chutney, item::Chutney},
                           {{MeatPan, 3}, item::MeatPan},
                           {{MeatPlate, 3}, item::MeatPlate},
                           {Soup, item::TomatoSoupRaw},
                           {Egg, item::Egg},
                           {Bread, item::Bread},
                           {{SoupPan, 3}, item::TomatoSoupPan},
                           {{SoupPlate, 3}, item::TomatoSoupPlate},
                           {Fryer, item::SausageFryer},
                           {Sauce, item::Sauce},
                           {{SausagePlate, 3}, item::SausageFryer}};

// Builds the rules afresh and returns them by value, so a caller owns its copy. The entries lean
// on each other: an id used as a cooker slot turns up again as the .from of a plate group, and a
// food named in a dish must be one that the same group can add.
Rules kitchen() {
  // To follow one dish: a MeatPan adds meat to a MeatPlate, then Fries adds fries and Chutney adds
  // chutney, and the set {meat, fries, chutney} is dish 505. Both extras name meat, the base food
  // found in each dish of that group; soup and sausage play the same part in theirs. everyPlate is
  // set for Mixer and Fryer, single stations that face three plates, while the pans come three to
  // three plates. The lessons are keyed by 506, 502 and 510, the plain dishes without extras.
  return {
      .truck = 10,
      .name = "RZ1T10_TomatoSoup",
      .scenery = plainGrid<things>,
      .stations = {},
      .tapOrder = {direct({{Glass, 3}}), plain({Meat, Fries, Chutney, {MeatPan, 3}, {MeatPlate, 3}}),
                   plain({Fryer, Sauce, {SausagePlate, 3}}), plain({Soup, {SoupPan, 3}, Egg, Bread, {SoupPlate, 3}})},
      .cookers = {{.kind = Automatic, .slots = Mixer, .item = item::SmoothieMaker},
                  {.kind = Batch, .slots = Fryer, .item = item::SausageFryer, .inLesson = 3.5f},
                  {.kind = Pan, .slots = {MeatPan, 3}, .item = item::MeatPan, .loads = {{Meat}}},
                  {.kind = Pan, .slots = {SoupPan, 3}, .item = item::TomatoSoupPan, .loads = {{Soup}}}},
      .plates =
          {{.plates = {Glass, 3},
            .adds = {{.from = Mixer, .food = smoothie, .everyPlate = true}},
            .dishes = {{501, {smoothie}}},
            .canThrow = false},
           {.plates = {MeatPlate, 3},
            .adds = {{{MeatPan, 3}, meat}, {Fries, fries, {meat}}, {Chutney, chutney, {meat}}},
            .dishes = {{502, {meat}}, {503, {meat, fries}}, {504, {meat, chutney}}, {505, {meat, fries, chutney}}}},
           {.plates = {SoupPlate, 3},
            .adds = {{{SoupPan, 3}, soup}, {Egg, egg, {soup}}, {Bread, bread, {soup}}},
            .dishes = {{506, {soup}}, {507, {soup, bread}}, {508, {soup, egg}}, {509, {soup, egg, bread}}}},
           {.plates = {SausagePlate, 3},
            .adds = {{.from = Fryer, .food = sausage, .everyPlate = true}, {Sauce, sauce, {sausage}}},
            .dishes = {{510, {sausage}}, {511, {sausage, sauce}}}}},
      .newItems = {{Fries, item::FrenchFries},
                   {Chutney, item::Chutney},
                   {Sauce, item::Sauce},
                   {Egg, item::Egg},
                   {Bread, item::Bread}},
      .lessons = {{506,
                   {order(Soup, 3, "Customer wants a Tomato Soup. Let's get cooking!"), waitFor(SoupPan),
                    tapOn(SoupPan), tapOn(SoupPlate, 3), order(Glass, 1, "Customer wants a Smoothie!")}},
                  {502,
                   {order(Meat, 0, "Customer wants a Meat. Let's get cooking!"), waitFor(MeatPan), tapOn(MeatPan),
                    tapOn(MeatPlate, 0)}},
                  {510,
                   {order(Fryer, 3, "Customer wants a Sausage. Let's get cooking!"), waitFor(Fryer),
                    tapOn(SausagePlate, 3)}}},
      .ringInLessons = true};
}

}  // namespace truck10
