/*
 * Builds the picture of truck 37: the background, then the stations, sources and rows of plates,
 * pans and glasses for each kind of food. Each setup function places a base picture and hangs
 * smaller ones on it, with a tag where the animations in looks.cpp have to find them again. The z
 * values decide what covers what, so food at 0 lies below a rim or front at 2. Parts that show
 * only during an animation start hidden or at scale 0. Some animations also rely on the turns,
 * home places and order of children set here.
 */
#include "engine/particles.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck37/fish.h"

namespace truck37 {

void scenery(Kitchen& k) {
  k.backdrop("RZ1T37_MainBG.png");
  k.prop("RZ1T37_BasePart0.png", {568, 320}, 1);
}

// ---- omelettes

void setupOmelette(Kitchen& k) {
  // The same picture is laid on the stove prop a second time, and only that copy flickers, so the
  // stove below stays visible throughout.
  const char* stove = "RZ1T37_OmletPanStove0.png";
  flicker(part(k.prop(stove, {107, 11}, 1), stove), 0, 150, 0.3f, 0.3f);
  Piece* pan = k.station(OmelettePan, "RZ1T37_OmletPan0.png", {104, 34}, 4);
  k.ring(OmelettePan, {37, 66});
  // Two pictures, raw and ready, and no burnt one: an omelette cannot be shown as burnt. The food
  // sits at z 0 so that the pan's front picture at z 2 covers its lower edge.
  food(pan, {"RZ1T37_OmletInPan_Raw.png", "RZ1T37_OmletInPan_Ready.png"}, {.anchor = {0.5f, 0.65f}, .z = 0});
  effect(pan, "CMNSteam.plist", {73, 92}, Steam);
  part(pan, "RZ1T37_OmletPan1.png", {.z = 2});

  // The spots run up the screen, and the third number falls with the distance, from 0.95 to 0.85.
  const std::vector<Spot> spots = {{63, 167}, {113, 251, 0.95f}, {157, 333, 0.85f}};
  // The row is tied to the pan's item and not to item::OmelettePlate. The pan's table row is the
  // one that ends in {1, 2, 3}, as do the rows named by the other groups of three in this layout.
  for (Piece* plate : k.row({OmelettePlate, 3}, "RZ1T37_OmletPlate0.png", spots, {.z = 3, .item = item::OmelettePan}))
    parts(plate, {{{1, 8}, omelette}});
}

// ---- fruit drink

void setupDrink(Kitchen& k) {
  // The glass beside the jug is two pictures at the same place, its back at z 3 and its front at
  // 6. The jug rests at z 7 and pourDrink drops it to 4 while it pours, so it passes between the
  // two; a new z for one of them must keep that order.
  const Vec2 beside{1005, 50};
  Piece* glassBack =
      part(k.playArea, "RZ1T37_DrinkMachineGlass0.png", {.tag = JugGlass, .at = beside, .z = 3}, CentreAt);
  // The glass starts empty: pourDrink grows this part from a height of 0 and emptyJugGlass sets it
  // back.
  part(glassBack, "RZ1T37_DrinkMachineGlass2.png", {.tag = Filling, .anchor = {0.53f, 0.43f}})->scale = 0;
  // The chained assignment gives back and front the same scale of 0.7; if they differed, the two
  // halves of the glass would no longer meet.
  glassBack->scale = k.prop("RZ1T37_DrinkMachineGlass1.png", beside, 6)->scale = 0.7f;

  Piece* jug = k.station(Jug, "RZ1T37_DrinkMachine0.png", {1071, 52}, 7);
  k.ring(Jug, {1025, 120});
  // The numbers complete the jug's own picture name: 6 is RZ1T37_DrinkMachine6.png, which
  // pourDrink swaps for another while pouring. The entries 4 to 5, 6, 7, 8 to 12 and 1 to 3 use
  // each of the twelve pictures once, with 1 to 3 in front.
  parts(jug, {{.files = {4, 5}, .z = 0},
              {.files = 6, .tag = Spout, .z = 0},
              {.files = 7, .z = 0},
              {.files = {8, 12}, .tag = Steady, .z = 0},
              {.files = {1, 3}, .z = 2}});
  // Only the parts tagged Steady, pictures 8 to 12, shake; the body of the jug keeps still.
  for (Piece* fruit : partsOf(jug, Steady)) jitter(fruit, 1, 0, 0.15f);
  // The turn of 25 cancels the jug's tilt of -25 during pourDrink, so the stream falls straight
  // down. Its anchor is at the top, which keeps it at the spout when its height is scaled.
  part(jug, "RZ1T37_DrinkMachine_Pour.png",
       {.tag = Stream, .at = {9, 122}, .anchor = {0.5f, 1}, .z = 3, .turn = 25, .hidden = true}, CentreAt);

  const std::vector<Spot> spots = {{1068, 187}, {1022, 267, 0.9f}, {975, 340, 0.8f}};
  for (Piece* glass : k.row({Glass, 3}, "RZ1T37_DrinkGlass0.png", spots, {.z = 3, .item = item::MixedFruitDrinkJug}))
    parts(glass, {{.files = {1, 2}, .tag = drink, .name = Grows}, {{3, 6}, drink}});
}

// ---- waffles

static void setupIceCream(Kitchen& k) {
  // The three scoops share one tag but have their own anchors, so they lie side by side in the
  // bowl. BowlFull stays hidden until fillIceBowl shows it along with a scoop. Pictures 2 and 3 at
  // z 2 form the front that covers the scoops.
  k.source(IceBowl, "RZ1T37_WaffleIceCreamBowl0.png", {932, 170}, 1,
           {{.files = 1, .z = 0, .name = Still},
            {.files = 4, .tag = BowlFull, .z = 0, .name = Still, .hidden = true},
            {.files = 5, .tag = scoop, .anchor = {0.5f, 0.67f}, .z = 0},
            {.files = 6, .tag = scoop, .anchor = {0.7f, 0.64f}, .z = 0},
            {.files = 7, .tag = scoop, .anchor = {0.57f, 0.51f}, .z = 0},
            {.files = {2, 3}, .z = 2, .name = Still}},
           item::IceCreamMachine);

  Piece* machine = k.station(IceMachine, "RZ1T37_WaffleIceCreamMachine0.png", {888, 53}, 5);
  k.ring(IceMachine, {816, 76});
  part(machine, "RZ1T37_WaffleIceCreamMachine1.png", {.z = 0});
  // Milk and finished ice cream, without a burnt picture. freezeMilk grows the first of them from
  // scale 0 while the glass pours.
  food(machine, {"RZ1T37_WaffleIceCreamMachine5.png", "RZ1T37_WaffleIceCreamMachine6.png"},
       {.anchor = {0.63f, 0.45f}, .z = 0});
  effect(machine, "CMNSteam.plist", {124, 74}, Steam);
  parts(machine,
        {{.files = {2, 3}, .z = 2}, {.files = 4, .tag = Lid, .at = {20, -5}, .z = 2, .turn = 20, .hidden = true}});
  // Restarted at once because this smoke belongs to the machine at rest, unlike the steam above,
  // which is only put in place here.
  effect(machine, "RZ1T37_IceSmoke.plist", {87, 25}, Steady, 1, 3)->restart();
  // The milk glass is a hidden part of the machine with pictures of its own, so freezeMilk can
  // move and tilt the whole glass as one piece.
  Piece* glass = part(machine, "RZ1T37_WaffleIceCreamMachineGlass0.png",
                      {.tag = MilkGlass, .at = {94, 31}, .z = 4, .hidden = true}, CentreOnCentre);
  part(glass, "RZ1T37_WaffleICMachineGlass_Liq0.png", {.tag = Milk, .at = {48, 45}, .z = 0}, CentreAt);
  part(glass, "RZ1T37_WaffleIceCreamMachineGlass1.png");
  // Turned by 20 against the glass's tilt of -20 in freezeMilk, so this picture stands level while
  // the glass leans. It is shown only once the tilt is reached.
  part(glass, "RZ1T37_WaffleIceCreamMachineGlass2.png",
       {.tag = Tilted, .at = {26, 64}, .anchor = {1, 1}, .z = 2, .turn = 20, .hidden = true}, CentreAt);
  // A station is not given an item when it is made, so it is tied to one here. For a source such
  // as the bowl above, the item is the last argument.
  k.needs(machine, item::IceCreamMachine);
}

static void setupOvens(Kitchen& k) {
  const std::vector<Spot> spots = {{655, 187}, {646, 278, 0.9f}, {640, 360, 0.8f}};
  // One ring place for each oven, in the same order as the spots: the first ring at {695, 175}
  // belongs to the oven at {655, 187}.
  k.rings(WaffleOven, {{695, 175}, {678, 270}, {673, 353}});
  for (Piece* oven : k.row({WaffleOven, 3}, "RZ1T37_WaffleOven0.png", spots, {.z = 4, .item = item::WaffleOven})) {
    // The third picture is the burnt waffle. Ovens and fish pans are the two kinds of cooker here
    // that have one, and both get smoke as well as steam.
    food(oven, {"RZ1T37_WaffleInOven_Raw.png", "RZ1T37_WaffleInOven_Ready.png", "RZ1T37_WaffleInOven_Burn.png"},
         {.anchor = {0.43f, 0.4f}, .z = 0});
    part(oven, "RZ1T37_WaffleOven1.png", {.tag = Cover});
    steamAndSmoke(oven, {66, 50});
    Piece* spoon = part(oven, "RZ1T37_WaffleOvenSpoon0.png", {.tag = Spoon, .at = {-20, 95}, .hidden = true}, CentreAt);
    // bakeWaffle picks the spoon's two pictures by position, not by tag: child 0 is this dough,
    // which shrinks, and child 1 the hidden one, which shows while it pours. They have to stay the
    // spoon's only children, in this order.
    part(spoon, "RZ1T37_WaffleOvenSpoon1.png", {.anchor = {0.85f, 0.2f}});
    part(spoon, "RZ1T37_WaffleOvenSpoon2.png", {.at = {83, 6}, .anchor = {0.5f, 1}, .hidden = true}, CentreAt);
    // The door starts with its open picture; bakeWaffle swaps the picture to shut and open it, so
    // the part itself never moves.
    part(oven, "RZ1T37_WaffleOvenDoor_Open.png", {.tag = Door, .z = 2});
  }
}

void setupWaffle(Kitchen& k) {
  Piece* dough = k.station(Dough, "RZ1T37_WaffleDough0.png", {665, 62}, 5);
  // The ladle rests on frame 0 of its stirring animation, and stirDough puts that same frame back
  // when it is done.
  part(dough, "RZ1T37_WaffleDoughAnim0.png", {.tag = Ladle, .at = {10, 10}, .z = 0}, CentreOnCentre);
  part(dough, "RZ1T37_WaffleDough1.png");
  k.source(Cheese, "RZ1T37_WaffleCheese0.png", {874, 342}, 1, {{{1, 4}}}, item::Cheese);
  k.source(Cream, "RZ1T37_WaffleCream0.png", {910, 265}, 1, {{{1, 2}}}, item::WaffleCream);
  setupIceCream(k);

  setupOvens(k);
  const std::vector<Spot> spots = {{796, 186}, {772, 268, 0.9f}, {750, 345, 0.8f}};
  // Shared by both waffle pictures, 2 at the back and 3 further forward, so that they line up as
  // one waffle with ice cream and cream between them.
  const Vec2 middle{0.41f, 0.62f};
  // Both waffle pictures have the tag waffle and so count as one food. The cream's place of {0,
  // -30} is where it lies on a bare waffle; layCream and layIceCream move it to {} when there is
  // ice cream, 30 higher.
  for (Piece* plate : k.row({WafflePlate, 3}, "RZ1T37_WafflePlate0.png", spots, {.z = 3, .item = item::WafflePlate}))
    parts(plate, {{.files = 2, .tag = waffle, .anchor = middle, .z = 0},
                  {.files = 4, .tag = iceCream, .anchor = {0.62f, 0.47f}, .z = 0},
                  {.files = 6, .tag = cream, .at = {0, -30}, .z = 0},  // higher on ice cream
                  {.files = 3, .tag = waffle, .anchor = middle},
                  {.files = 1, .z = 2},
                  {.files = 5, .tag = cheese, .anchor = {0.26f, 0.37f}, .z = 3}});
}

// ---- fish

static void setupSauce(Kitchen& k) {
  // The three portions share the tag storedSauce, with an anchor each, so that they stand apart in
  // the storage.
  Piece* store = k.station(SauceStore, "RZ1T37_FishSauceStorage0.png", {193, 151}, 1);
  parts(store, {{.files = 1, .tag = storedSauce, .anchor = {0.57f, 0.73f}},
                {.files = 2, .tag = storedSauce, .anchor = {0.27f, 0.5f}},
                {.files = 3, .tag = storedSauce, .anchor = {0.57f, 0.39f}}});

  k.prop("RZ1T37_FishSaucePanStove.png", {280, -33}, 1);
  Piece* maker = k.station(SauceMaker, "RZ1T37_FishSaucePan0.png", {270, 31}, 5);
  k.ring(SauceMaker, {210, 66});
  // Raw and ready sauce use the same point, so the ready picture covers the raw one exactly when
  // boilSauce lets it appear.
  const Vec2 surface{75, 99};
  steady(maker, "RZ1T37_FishSaucePan_RawAnim%d.png", 15, surface, CentreAt, 0, 0.07f);
  // Hidden until boilSauce starts its loop and makes it appear late in the cooking. The raw sauce
  // below keeps moving by itself all the time.
  part(maker, "RZ1T37_FishSaucePan_ReadyAnim0.png", {.tag = ReadySauce, .at = surface, .z = 0, .hidden = true},
       CentreAt);
  effect(maker, "CMNSteam.plist", {73, 92}, Steam);
  part(maker, "RZ1T37_FishSaucePan1.png", {.z = 2});
  // Trembles between 1 above and 1 below its zero point, 0.3 seconds a round. The moves go to
  // fixed places instead of adding up, so the part cannot drift away however long it runs.
  part(maker, "RZ1T37_FishSaucePan2.png", {.tag = Steady, .z = 2})
      ->run(forever(sequence(moveTo(0.15f, {0, 1}), moveTo(0.15f, {0, -1}))));
}

static void setupFishPans(Kitchen& k) {
  const std::vector<Spot> spots = {{483, 166}, {491, 255, 0.9f}, {496, 334, 0.8f}};
  k.rings(FishPan, {{434, 178}, {435, 266}, {445, 346}});
  for (Piece* pan : k.row({FishPan, 3}, "RZ137_FishPan.png", spots, {.z = 3, .item = item::FishPan})) {
    // The oil moves whether or not a fish is in the pan, as it belongs to the pan and not to the
    // food laid over it.
    steady(pan, "RZ1T37_FishPanOilAnim%d.png", 10, {}, CentreOnCentre, 0, 0.07f);
    food(pan, {"RZ137_FishInPan_Raw.png", "RZ137_FishInPan_Ready.png", "RZ137_FishInPan_Burn.png"}, {.z = 0});
    steamAndSmoke(pan, {66, 50});
  }
}

void setupFish(Kitchen& k) {
  Piece* tray = k.station(Fish, "RZ1T37_FishRaw0.png", {488, 42}, 5);
  // Pictures 4 and 5 are the two fish that flopFish makes jump. At z 0 they stay behind pictures 2
  // and 3, the front of the tray.
  parts(tray, {{.files = 1, .z = 0}, {.files = {4, 5}, .tag = Flopping, .z = 0}, {{2, 3}}});
  effect(tray, "RZ1T37_IceSmoke.plist", {75, 37}, Steady, 1, 2)->restart();
  // Picture 5 is split off from its neighbours only to be named Still like picture 1; the eight
  // others, 2 to 4 and 6 to 10, are left without that name.
  k.source(Cucumber, "RZ1T37_FishCucumber0.png", {258, 332}, 1,
           {{.files = {2, 4}, .z = 0},
            {.files = 5, .z = 0, .name = Still},
            {.files = {6, 10}, .z = 0},
            {.files = 1, .name = Still}},
           item::Cucumber);
  // Mayonnaise has no single portions to show, so it is a plain station with a front picture and
  // is tied to its item by needs.
  Piece* bowl = k.station(Mayonnaise, "RZ1T37_FishMayo0.png", {230, 240}, 1);
  part(bowl, "RZ1T37_FishMayo1.png");
  k.needs(bowl, item::Mayonnaise);
  setupSauce(k);

  setupFishPans(k);
  const std::vector<Spot> spots = {{338, 168}, {360, 267, 0.9f}, {383, 351, 0.8f}};
  // Fish, mayonnaise and sauce are one picture each, while the cucumber is six pictures, 4 to 9,
  // under a single tag.
  for (Piece* plate : k.row({FishPlate, 3}, "RZ1T37_FishPlate0.png", spots, {.z = 3, .item = item::FishPlate}))
    parts(plate, {{.files = 1, .tag = fish, .anchor = {0.41f, 0.62f}},
                  {.files = 2, .tag = mayonnaise, .anchor = {0.67f, 0.85f}},
                  {.files = 3, .tag = sauce, .anchor = {0.77f, 0.54f}},
                  {{4, 9}, cucumber}});
}

}  // namespace truck37
