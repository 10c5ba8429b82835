/*
 * Describes the kitchen of truck 33 as data rather than steps. Food travels from a source through
 * a cooker's loads into its slots, then through a plate's adds, and the foods gathered on the
 * plate select a dish number. The ids used here are those under which layout.cpp creates the
 * pieces, so both must change together.
 */
#include "trucks/truck33/meat.h"

#include "trucks/kitchen/grid.h"

namespace truck33 {

// Ties each id to a row of the item table; {KoftaPan, 3} stands for a row of three pieces, a bare
// id for one. Several ids may share a row, as Mixer and the glasses do. Note the shift for eggs:
// EggBoiler uses the row EggRaw, while the bowls use the row named EggBoiler. This has to stay an
// object at namespace scope because plainGrid takes it as a template argument.
const GridThings things = {{Kofta, item::KoftaRaw},
                           {Cream, item::KoftaCream},
                           {Cucumber, item::Cucumber},
                           {{KoftaPan, 3}, item::KoftaPan},
                           {{KoftaPlate, 3}, item::KoftaPlate},
                           {Meat, item::MeatRaw},
                           {Asparagus, item::MeatVeg},
                           {Egg, item::EggRaw},
                           {EggBoiler, item::EggRaw},
                           {{MeatPan, 3}, item::MeatPan},
                           {{MeatPlate, 3}, item::MeatPlate},
                           {{EggBowl, 3}, item::EggBoiler},
                           {CornDog, item::CorndogRaw},
                           {Fryer, item::CorndogFryer},
                           {{CornDogPlace, 3}, item::CorndogFryer},
                           {Mixer, item::MilkshakeMixer},
                           {{Glass, 3}, item::MilkshakeMixer}};

// Meat with egg shows the whole path. Meat loads a MeatPan, whose result puts meat on a MeatPlate.
// Egg loads the EggBoiler, which fills every bowl at once because of everyPlate. A bowl then adds
// egg, but only to a plate that already has meat, and {meat, egg} is dish 502. The bowl itself is
// listed with NoDish, so a boiled egg alone is not an order.
Rules kitchen() {
  // The third part of an add lists the foods that must be on the plate first. As the extras are
  // optional and may come in either order, the dishes list each combination: 501 to 504 for meat,
  // 506 to 509 for kofta. A new extra would double such a list. The Mixer is Automatic and
  // therefore has no loads. Lessons are keyed by dish number, so each key must occur among the
  // dishes, and the place numbers within one lesson belong together, such as order(Kofta, 2) with
  // tapOn(KoftaPlate, 2).
  return {.truck = 33,
          .name = "RZ1T33_Meat",
          .scenery = plainGrid<things>,
          .stations = {},
          .tapOrder = {direct({{Glass, 3}}), plain({Meat, Egg, EggBoiler}), direct({{EggBowl, 3}}),
                       plain({Asparagus, {MeatPan, 3}, {MeatPlate, 3}}),
                       plain({Kofta, Cream, Cucumber, {KoftaPan, 3}, {KoftaPlate, 3}}),
                       plain({CornDog, Fryer, {CornDogPlace, 3}})},
          .cookers = {{.kind = Automatic, .slots = Mixer, .item = item::MilkshakeMixer},
                      {.kind = Batch, .slots = EggBoiler, .item = item::EggBoiler, .loads = {{Egg}}},
                      {.kind = Pan, .slots = {MeatPan, 3}, .item = item::MeatPan, .loads = {{Meat}}, .inLesson = 1},
                      {.kind = Pan, .slots = {KoftaPan, 3}, .item = item::KoftaPan, .loads = {{Kofta}}, .inLesson = 1},
                      {.kind = Pan, .slots = Fryer, .item = item::CorndogFryer, .loads = {{CornDog}}, .inLesson = 1}},
          .plates =
              {{.plates = {Glass, 3},
                .adds = {{.from = Mixer, .food = milkshake, .everyPlate = true}},
                .dishes = {{505, {milkshake}}},
                .canThrow = false},
               {.plates = {EggBowl, 3},
                .adds = {{.from = EggBoiler, .food = boiledEgg, .everyPlate = true}},
                .dishes = {{NoDish, {boiledEgg}}},
                .canThrow = false,
                .pickSound = ""},
               {.plates = {MeatPlate, 3},
                .adds = {{{MeatPan, 3}, meat}, {{EggBowl, 3}, egg, {meat}}, {Asparagus, asparagus, {meat}}},
                .dishes = {{501, {meat}}, {502, {meat, egg}}, {503, {meat, asparagus}}, {504, {meat, egg, asparagus}}}},
               {.plates = {KoftaPlate, 3},
                .adds = {{{KoftaPan, 3}, kofta}, {Cream, cream, {kofta}}, {Cucumber, cucumber, {kofta}}},
                .dishes =
                    {{506, {kofta}}, {507, {kofta, cream}}, {508, {kofta, cucumber}}, {509, {kofta, cream, cucumber}}}},
               {.plates = {CornDogPlace, 3},
                .adds = {{.from = Fryer, .food = cornDog, .everyPlate = true}},
                .dishes = {{510, {cornDog}}},
                .canThrow = false}},
          .newItems = {{Cream, item::KoftaCream}, {Cucumber, item::Cucumber}, {Asparagus, item::MeatVeg}},
          .lessons = {{501,
                       {order(Meat, 1, "Customer wants a Meat. Let's get cooking!"), waitFor(MeatPan), tapOn(MeatPan),
                        tapOn(MeatPlate, 1), tapOn(Glass, 1)}},
                      {502,
                       {order(Meat, 1, "Customer wants a Meat with Eggs. Let's get cooking!"), waitFor(MeatPan),
                        tapOn(MeatPan), tapOn(Egg), waitFor(EggBoiler), tapOn(EggBowl), tapOn(MeatPlate, 1)}},
                      {506,
                       {order(Kofta, 2, "Customer wants a Kofta. Let's get cooking!"), waitFor(KoftaPan),
                        tapOn(KoftaPan), tapOn(KoftaPlate, 2)}},
                      {510,
                       {order(CornDog, 0, "Customer wants a Corndog. Let's get cooking!"), waitFor(Fryer), tapOn(Fryer),
                        tapOn(CornDogPlace, 0)}}},
          .picksByTapOnly = true};
}

}  // namespace truck33
