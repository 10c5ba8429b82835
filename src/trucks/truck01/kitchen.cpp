/*
 * Describes the first truck's kitchen as one value: which pieces cook, what each plate accepts,
 * which foods make up a dish and how the lessons teach it. Dough goes through a machine onto a
 * plate, where toppings turn dish 502 into 503 to 506, while the mixer fills the glasses for 501.
 * The value also carries the functions that build the scene and that play baking, mixing, opening
 * and burning, so the pictures and the rules meet here.
 */
#include "trucks/kitchen/kitchen.h"
#include "core/analytics.h"
#include "trucks/truck01/waffle.h"

// A dish is listed with all the foods on its plate, and a topping names the food it goes on:
// cheese names berries, so 504 is waffle, berries, cheese. A new topping needs an entry in both
// `adds` and `dishes`.
Rules truck1::kitchen() {
  // The numbers of machines, plates and glasses, 4, 4 and 3, have to agree with the rows that the
  // layout functions set up. In the lessons for 503 to 506, `prepared` holds the dish without its
  // last food: 506 starts with waffle and choco, and strawberries are left to add.
  return {
      .truck = 1,
      .name = "RZ1T1_Waffle",
      .scenery = scenery,
      .stations = {{502, setupWaffles}, {501, setupShake}},
      .tapOrder = {direct({{Glass, 3}}),
                   plain({Dough, Cheese, Berries, Choco, Strawberries, {Machine, 4}, {Plate, 4}})},

      .cookers =
          {{.kind = Pan,
            .slots = {Machine, 4},
            .item = item::WaffleMachine,
            .loads = {{Dough}},
            .inLesson = 2,
            .cooks = bake,
            .cooked = openMachine,
            .burnt = explainBurning},
           {.kind = Automatic, .slots = Mixer, .item = item::Mixer, .sound = "DRINK POUR_TRUCK 1.mp3", .cooks = mix}},

      .plates = {{.plates = {Glass, 3},
                  .adds = {{.from = Mixer, .food = shake, .enter = dropIn(30, 0.1f, 0.05f), .everyPlate = true}},
                  .dishes = {{501, {shake}}},
                  .canThrow = false,
                  .pickSound = "PICK 4_COMMON.mp3"},
                 {.plates = {Plate, 4},
                  .adds = {{{Machine, 4}, waffle, {}, {}, popIn()},
                           {Berries, berries, {waffle}, {}, dropIn(50, 0.2f), Spread},
                           {Choco, choco, {waffle}, {}, growIn(0.2f), Spread},
                           {Strawberries, strawberries, {choco}, {}, dropIn(40, 0.1f, 0.06f), Spread},
                           {Cheese, cheese, {berries}, {}, dropIn(40, 0.1f, 0, 45), Spread}},
                  .dishes = {{502, {waffle}},
                             {503, {waffle, berries}},
                             {504, {waffle, berries, cheese}},
                             {505, {waffle, choco}},
                             {506, {waffle, choco, strawberries}}},
                  .pickSound = "PICK 3_COMMON.mp3"}},

      .newItems = {{Berries, item::BlueBerry},
                   {Choco, item::ChocoCream},
                   {Cheese, item::Cheese},
                   {Strawberries, item::Strawberry}},
      .lessons =
          {{502,
            {order(Dough, 0, "Customer wants a Waffle. Let's get cooking!").reports(journey::WaffleTaught),
             waitFor(Machine), tapOn(Machine, 0), tapOn(Plate, 0), order(Glass, 2).reports(journey::ShakeTaught),
             pointAt(Dough)}},
           {.recipe = 503,
            .steps = {tapOn(Berries, -1, "Give this customer some Berry with Waffle.").reports(journey::BerriesTaught),
                      tapOn(Plate), pointAt(Dough)},
            .prepared = {waffle},
            .customer = 3},
           {.recipe = 504, .steps = {pointAt(Cheese)}, .prepared = {waffle, berries}, .customer = 3},
           {.recipe = 505,
            .steps = {tapOn(Choco, -1, "Give this customer some Choco Waffle.")
                          .reports(journey::DishesTaught, 3),  // its goal's card was the step
                      tapOn(Plate), pointAt(Dough)},
            .prepared = {waffle},
            .customer = 3},
           {.recipe = 506, .prepared = {waffle, choco}, .customer = 3}},
      .litWithOrder = 1,
      .litAlone = 1,
      .picksByTapOnly = true,
  };
}
