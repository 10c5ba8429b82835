/*
 * Builds the scene of the truck, one setup function for each group of dishes. Each creates its
 * stations, hangs pictures and effects on them under tags, adds the ingredient sources and ends
 * with the row of plates, glasses or bowls the food goes to. Pictures that belong to a later stage
 * of cooking are attached here too, some of them hidden, and the functions in looks.cpp find them
 * by tag and animate them. Changing a tag, a parent or a starting state here therefore changes
 * what those animations act on.
 */
#include "engine/log.h"
#include "engine/particles.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck22/curry.h"

namespace truck22 {

void scenery(Kitchen& k) {
  k.backdrop("RZ1T22_MainBG.png");
  k.prop("RZ1T22_BasePart0.png", {568, 320}, 1);
  k.prop("RZ1T22_BasePart1.png", {568, 320}, 2);
}

// ---- the drink

void setupDrink(Kitchen& k) {
  Piece* mixer = k.station(Mixer, "RZ1T22_SDMixer0.png", {79, 11}, 6, {0.5f, 0.44f});
  k.ring(Mixer, {121, 102});
  // Mash is visible from the start while Drink waits hidden at the same point, so mix can fade one
  // into the other without moving either.
  part(mixer, "RZ1T22_SDMixerLiqRaw_Anim0.png", {.tag = Mash, .at = {81, 220}, .z = 0}, CentreAt);
  part(mixer, "RZ1T22_SDMixerLiqReady_Anim0.png", {.tag = Drink, .at = {81, 220}, .z = 0, .hidden = true}, CentreAt);
  part(mixer, "RZ1T22_SDMixer1.png", {.z = 2});
  // The off-centre anchor is the point the jar turns about when mix rocks it.
  part(mixer, "RZ1T22_SDMixer2.png", {.tag = Jar, .anchor = {0.42f, 0.89f}, .z = 2});
  part(mixer, "RZ1T22_SDMixerOff.png", {.tag = Switch, .z = 2});
  part(mixer, "RZ1T22_SDMixerStrawberry.png", {.z = 2});

  // The third value is the scale of the piece, so the second and third glass are drawn at 0.9 and
  // 0.8 of full size. The other rows follow the same pattern.
  const std::vector<Spot> spots = {{102, 221}, {146, 288, 0.9f}, {184, 350, 0.8f}};
  // The glasses are tied to the StrawberryMixture row, not to StrawberryDaiquiri. The mixture's
  // row in table() ends in {1, 2, 3}, which goes up to the three glasses laid out here, and the
  // daiquiri's row has no such list.
  for (Piece* glass : k.row({Glass, 3}, "RZ1T22_SDGlass0.png", spots, {.z = 4, .item = item::StrawberryMixture}))
    parts(glass, {{.files = 1, .tag = daiquiri, .anchor = {0.5f, 0.2f}, .name = Grows}, {2, daiquiri}});
}

// ---- wontons

void setupWontons(Kitchen& k) {
  Piece* fryer = k.station(Fryer, "RZ1T22_CWFryer0.png", {263, 68}, 1);
  k.ring(Fryer, {208, 105});
  const Vec2 oil{91, 77};
  steady(fryer, "RZ1T22_CWFryer_OilAnim%d.png", 10, oil);
  // The basket is the fryer's Raw part, and fryWontons treats each of its children as a wonton and
  // casts it to Piece. Anything else hung on the basket would be dropped in and cooked as well.
  Piece* basket = part(fryer, "RZ1T22_CWFryerItemBack.png", {.tag = Raw, .z = 0}, CentreOnCentre);
  // One centre for each wonton, used for its raw and its cooked picture alike. The loop below runs
  // to 4, so the two have to change together.
  const Vec2 centres[] = {{0.56f, 0.47f}, {0.33f, 0.47f}, {0.38f, 0.67f}, {0.6f, 0.66f}};
  for (int i = 0; i < 4; ++i) {
    Piece* raw = part(basket, format("RZ1T22_CWInFryer_Raw%d.png", i), {.tag = Raw, .anchor = centres[i]});
    // The cooked picture is a child of the raw one, so it follows the wonton as it drops and
    // rocks.
    part(raw, format("RZ1T22_CWInFryer_Ready%d.png", i), {.tag = Cooked, .anchor = centres[i]});
  }
  // The steam starts a little off the oil's centre: {91, 77} less {0, 10} gives {91, 67}.
  effect(fryer, "CMNSteam.plist", oil - Vec2{0, 10}, Steam);
  // Tagged Bubbles so that fryWontons can switch the effect on when frying begins.
  effect(fryer, "T22Prtcl_CWFryerOilBubble.plist", oil, Bubbles);
  part(fryer, "RZ1T22_CWFryer1.png", {.z = 2});

  k.source(Sauce, "RZ1T22_CWSauce0.png", {308, 329}, 2, {{.files = 1, .name = Still}, {{2, 4}}},
           item::CheeseWontonsSauce);

  const std::vector<Spot> spots = {{303, 144}, {235, 199, 0.9f}, {326, 245, 0.9f}};
  // Files 1 to 4 are the wontons, as many as the basket holds, and file 5 is the sauce under a tag
  // of its own, because the dish is sold with and without it.
  for (Piece* plate : k.row({WontonPlate, 3}, "RZ1T22_CWPlate0.png", spots, {.z = 4, .item = item::CheeseWontonsFryer}))
    parts(plate, {{.files = 1, .tag = wonton, .anchor = {0.76f, 0.71f}},
                  {.files = 2, .tag = wonton, .anchor = {0.49f, 0.65f}},
                  {.files = 3, .tag = wonton, .anchor = {0.76f, 0.48f}},
                  {.files = 4, .tag = wonton, .anchor = {0.5f, 0.32f}},
                  {5, sauce}});
}

// ---- tonkatsu

static void setupEggs(Kitchen& k) {
  Piece* boiler = k.station(EggBoiler, "RZ1T22_TTEggBoiler0.png", {430, 51}, 6);
  k.ring(EggBoiler, {382, 80});
  steady(boiler, "RZ1T22_TTEggBoiler_WaterAnim%d.png", 15, {85, 73});
  // This is the part tag Eggs, not item::Eggs. bobEggs and boilEggs go through the children of
  // this piece, so it should hold nothing but the eggs.
  Piece* eggs = part(boiler, "RZ1T22_TTEggInBoiler_ItemBack.png", {.tag = Eggs});
  const Vec2 foam[] = {{66, 90}, {109, 75}, {66, 60}};
  for (int i = 0; i < 3; ++i) {
    Piece* raw = part(eggs, format("RZ1T22_TTEggInBoiler_Raw%d.png", i));
    part(raw, format("RZ1T22_TTEggInBoiler_Ready%d.png", i), {.tag = Cooked});
    // The foam hangs on the egg itself and so moves along when bobEggs moves the egg.
    steady(raw, "RZ1T22_TTEggBoiler_UpWaterAnim%d.png", 7, foam[i], CentreAt, 1);
  }
  effect(boiler, "CMNSteam.plist", {85, 48}, Steam, 1, 2);
  // Started here at once, so the water already boils with no eggs cooking. The fryer's bubbles
  // differ: they wait for fryWontons.
  effect(boiler, "T22Prtcl_CWFryerOilBubble.plist", {85, 58}, Steady)->restart();
  part(boiler, "RZ1T22_TTEggBoiler1.png", {.z = 3});
  // The boiler and the tray below both name item::EggBoiler, so they depend on the same row of the
  // table, which carries level 5 there.
  k.needs(boiler, item::EggBoiler);

  k.source(EggTray, "RZ122_TTEggStorage0.png", {446, 163}, 4,
           {{.files = 1, .tag = storedEgg, .anchor = {0.34f, 0.74f}},
            {.files = 2, .tag = storedEgg, .anchor = {0.6f, 0.5f}},
            {.files = 3, .tag = storedEgg, .anchor = {0.31f, 0.34f}},
            {4},
            {.files = 5, .z = 2}},
           item::EggBoiler);
}

void setupTonkatsu(Kitchen& k) {
  Piece* pan = k.station(TonkatsuPan, "RZ1T22_TTPan0.png", {593, 37}, 6);
  k.ring(TonkatsuPan, {541, 72});
  const Vec2 oil{81, 80};
  steady(pan, "RZ1T22_TTPanOilAnim%d.png", 10, oil);
  // The order of the pictures is raw, ready, burnt. The piece that comes back is the raw food,
  // which fryTonkatsu later finds under the tag Raw.
  Piece* raw = food(pan, {"RZ1T22_TTInPan_Raw.png", "RZ1T22_TTInPan_Ready.png", "RZ1T22_TTInPan_Burn.png"});
  // Attached to the food and not to the pan, so the oil on top pulses together with the meat.
  part(raw, "RZ1T22_TTInPanOilUp.png");
  steamAndSmoke(pan, oil - Vec2{0, 10});
  effect(pan, "T22Prtcl_CWFryerOilBubble.plist", oil, Steady)->restart();
  part(pan, "RZ1T22_TTPan1.png", {.z = 3});

  // The eggs are only used on tonkatsu plates, so they are set up from here and need no call of
  // their own.
  setupEggs(k);
  // Tomatoes and beans are two sources but one item, Veggies, so whatever the table says about
  // that row holds for both.
  k.source(Tomatoes, "RZ1T22_TTTomato0.png", {451, 255}, 3, {{.files = 1, .name = Still}, {{2, 7}}}, item::Veggies);
  k.source(Beans, "RZ1T22_TTBeans0.png", {458, 327}, 2, {{.files = 1, .name = Still}, {{2, 12}}}, item::Veggies);

  const std::vector<Spot> spots = {{599, 159}, {590, 252, 0.9f}, {590, 333, 0.8f}};
  // The file numbers run on from one food to the next: 1 to 3 are egg, 4 to 7 tonkatsu, 8 to 10
  // tomato and 11 to 16 beans. The pictures of a food share its tag, so a picture added to one
  // group shifts the numbers of those after it.
  for (Piece* plate : k.row({TonkatsuPlate, 3}, "RZ1T22_TTPlate0.png", spots, {.z = 4, .item = item::TonkatsuPlate}))
    parts(plate, {{{1, 3}, egg},
                  {4, tonkatsu},
                  {.files = 5, .tag = tonkatsu, .anchor = {0.7f, 0.66f}},
                  {.files = 6, .tag = tonkatsu, .anchor = {0.6f, 0.46f}},
                  {.files = 7, .tag = tonkatsu, .anchor = {0.43f, 0.32f}},
                  {8, tomato},
                  {.files = 9, .tag = tomato, .anchor = {0.17f, 0.45f}},
                  {.files = 10, .tag = tomato, .anchor = {0.26f, 0.26f}},
                  {{11, 16}, beans}});
}

// ---- fish curry

void setupCurry(Kitchen& k) {
  Piece* fish = k.station(Fish, "RZ1T22_FCRaw0.png", {906, 53}, 1);
  parts(fish, {{.files = {1, 2}, .name = Still}, {{3, 8}}});

  Piece* tava = k.station(Tava, "RZ1T22_FCBreadTava.png", {750, 40}, 5);
  k.ring(Tava, {705, 86});
  const Vec2 oil{87, 80};
  // 150 is also the opacity toastBread fades the butter back to, so the tava looks the same before
  // the bread goes in and after it is done.
  part(tava, "RZ1T22_FCBreadTavaOil1_Anim0.png", {.tag = Butter, .at = oil, .z = 0}, CentreAt)->opacity = 150;
  part(tava, "RZ1T22_FCBreadTavaOil2_Anim0.png", {.tag = MeltedButter, .at = oil, .z = 0, .hidden = true}, CentreAt);
  food(tava, {"RZ1T22_FCBreadInTava_Raw.png", "RZ1T22_FCBreadInTava_Ready.png", "RZ1T22_FCBreadInTava_Burn.png"});
  steamAndSmoke(tava, oil - Vec2{0, 20});

  const std::vector<Spot> panSpots = {{910, 173}, {877, 250, 0.9f}, {850, 320, 0.8f}};
  // One ring position for each pan, in the order of panSpots. The loop looks them up by
  // pan->index, so a pan without an entry here would read past the end.
  const std::vector<Vec2> rings = {{860, 183}, {833, 261}, {805, 332}};
  for (Piece* pan : k.row({CurryPan, 3}, "RZ1T22_FCPan0.png", panSpots, {.z = 4, .item = item::FishCurryPan})) {
    // The ring takes the pan's own scale, so it shrinks to 0.9 and 0.8 along with the second and
    // third pan.
    k.ring(pan->identity, rings[pan->index], pan->scale.x);
    const Vec2 middle{64, 69};
    // The cooked and burnt pictures below are children of the raw fish, so placing this one piece
    // places all three. cookCurry relies on that when it looks for Cooked inside the Raw part.
    Piece* fishes = part(pan, "RZ1T22_FCPanRaw_Anim0.png", {.tag = Raw, .at = middle, .z = 0}, CentreAt);
    part(fishes, "RZ1T22_FCPanReady_Anim0.png", {.tag = Cooked});
    part(fishes, "RZ1T22_FCInPan_Burn.png", {.tag = Burnt});
    steamAndSmoke(pan, middle - Vec2{0, 20});
    part(pan, "RZ1T22_FCPan1.png", {.z = 2});
  }

  const std::vector<Spot> spots = {{765, 165}, {745, 251, 0.9f}, {727, 333, 0.8f}};
  // Files 1 and 2 carry no food tag because they belong to the plate. The curry lies at z 0 and
  // the bread at z 2, which keeps the bread on top whichever is served first.
  for (Piece* plate : k.row({CurryPlate, 3}, "RZ1T22_FCPlate0.png", spots, {.z = 4, .item = item::FishCurryPlate}))
    parts(plate, {{.files = 1, .z = 0},
                  {2},
                  {.files = {3, 10}, .tag = curry, .z = 0},
                  {.files = {11, 12}, .tag = bread, .z = 2}});
}

// ---- celery soup

void setupSoup(Kitchen& k) {
  k.prop("RZ1T22_SoupStove.png", {1071, 45}, 2);
  Piece* pot = k.station(SoupPot, "RZ1T22_SoupPot0.png", {1071, 45}, 5);
  k.ring(SoupPot, {1002, 99});
  const Vec2 surface{83, 137};
  steady(pot, "RZ1T22_SoupRaw_Anim%d.png", 15, surface);
  // The finished soup sits hidden on the same surface point as the raw soup until tasteSoup lets
  // it appear.
  part(pot, "RZ1T22_SoupReady_Anim0.png", {.tag = Celery, .at = surface, .z = 0, .hidden = true}, CentreAt);
  // The bound is inclusive, so this adds thirteen pictures, numbered 0 to 12.
  for (int i = 0; i <= 12; ++i) jitter(part(pot, format("RZ1T22_SoupIngrediant%d.png", i), {.tag = Steady, .z = 0}), 1);
  // The two liquid pictures below are children of the spoon, so they rise and tilt with it in
  // tasteSoup.
  Piece* spoon = part(pot, "RZ1T22_SoupPot2.png", {.tag = Spoon, .z = 0});
  // The anchor lies on the picture's edge, so when tasteSoup scales it to 0 the liquid shrinks
  // towards that edge and not into its middle.
  part(spoon, "RZ1T22_SoupPot_SpoonLiq1.png",
       {.tag = SpoonFull, .at = {104, 127}, .anchor = {0.6f, 0}, .hidden = true});
  part(spoon, "RZ1T22_SoupPot_SpoonLiq2.png",
       {.tag = SpoonPour, .at = {104, 130}, .anchor = {0.5f, 1}, .turn = -23, .hidden = true});
  effect(pot, "CMNSteam.plist", surface - Vec2{0, 10}, Steam);
  // At z 2 this covers the soup, the ingredients and the spoon, which are all at z 0, so they seem
  // to be inside the pot.
  part(pot, "RZ1T22_SoupPot1.png", {.z = 2});

  const std::vector<Spot> spots = {{1021, 198}, {978, 268, 0.9f}, {943, 331, 0.8f}};
  // The bowls name CelerySoupPot, whose row ends in {1, 2, 3}, and not CelerySoup. File 4 and
  // files 5 to 11 share the soup tag, but file 4 alone has the name Grows.
  for (Piece* bowl : k.row({Bowl, 3}, "RZ1T22_SoupPlate0.png", spots, {.z = 4, .item = item::CelerySoupPot}))
    parts(bowl,
          {{.files = 1, .z = 0}, {.files = {2, 3}, .z = 2}, {.files = 4, .tag = soup, .name = Grows}, {{5, 11}, soup}});
}

}  // namespace truck22
