/*
 * Builds the picture of truck 9: the scene behind the counter, then the cake, chicken, soup and
 * fries corners. Each setup function places its cookers and plates under the ids of the rules and
 * hangs tagged parts on them. Parts tagged with a Food picture what a plate can hold, while parts
 * tagged Raw, Cooked or Burnt picture the state of a cooker. The starters in looks.cpp look up
 * these tags, so the two files have to agree. Effects tagged Steady are restarted here at once,
 * whereas the fryer's steam and the bubbles of fryer and chicken pans wait for a starter to blow
 * them.
 */
#include "core/ui/effects.h"
#include "engine/clip.h"
#include "engine/log.h"
#include "engine/particles.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck09/chicken.h"

namespace truck9 {

void scenery(Kitchen& k) {
  k.backdrop("RZ1T9_BG.png");
  // The number of each base picture is also its depth, so base 3 lies in front of base 1.
  for (int i : {1, 2, 3}) k.prop(format("RZ1T9_Base%d.png", i), {568, 320}, i);

  // Shared positions for the pieces of each side that are placed alike; pieces 1 and 2 on the left
  // and 3 on the right have their own.
  const Vec2 left{-175, 194}, right{1016, 210};
  parts(k.playArea, "RZ1T9_LD_%d.png",
        {{.files = 1, .at = {-170, 268}, .z = 5}, {.files = 2, .at = {-140, 152}, .z = 5}});
  parts(k.playArea, "RZ1T9_LD_%d.png", {{.files = {3, 5}, .at = left, .z = 5}});
  // Piece 6 is added by itself because its pointer is needed for the light below. The calls around
  // it keep the left side in file order, with 3 to 5 before it and 7 and 8 after it, all at the
  // same depth.
  Piece* lantern = part(k.playArea, "RZ1T9_LD_6.png", {.at = left, .z = 5});
  // The particles are clipped to the lantern's shape and centred on it, so the light stays inside
  // the lantern. The restart is needed because no starter in looks.cpp touches this effect.
  effect(clipped(lantern, "RZ1T9_LD_6_Clipping.png", lantern->size().centre()), "RZ1T9_LightParticle.plist", {-6, 48},
         Steady)
      ->restart();
  parts(k.playArea, "RZ1T9_LD_%d.png", {{.files = {7, 8}, .at = left, .z = 5}});

  part(k.playArea, "RZ1T9_RD_1.png", {.at = right, .z = 5});
  Piece* tree = part(k.playArea, "RZ1T9_RD_2.png", {.at = right, .z = 5});
  addGliter(tree, {{39, 162}, {120, 323}}, false, 3);
  addGliter(tree, {{174, 295}, {245, 226}, {171, 115}}, false, 3);
  part(k.playArea, "RZ1T9_RD_3.png", {.at = {1161, 140}, .z = 5});
}

// ---- cake

void setupCake(Kitchen& k) {
  // The oven is a single station, while the trays it fills are a row of three with ids 5 to 7.
  Piece* oven = k.station(CakeOven, "RZ1T9_Cake_Oven1.png", {1015, 102}, 2);
  k.ring(CakeOven, {961, 73});
  // Gives the oven its food pictures; bakeCake later finds the first state under the tag Raw.
  food(oven, {"RZ1T9_Cake_Oven2.png", "RZ1T9_Cake_Oven3.png", "RZ1T9_Cake_Oven4.png"}, {.anchor = {0.5f, 0.2f}});
  effect(oven, "CMNSteam.plist", {120, 50}, Steam, 0.7f);
  // The oven begins with its door open, so the light and the closed door are hidden. Both must
  // exist from the start, since bakeCake only shows and hides parts and creates none.
  parts(oven, {{5},
               {.files = 6, .tag = Light, .anchor = {0.55f, 0.22f}, .hidden = true},
               {.files = 7, .tag = Closed, .hidden = true},
               {8, Open}});

  // One spot for each tray. The third number is the scale, which shrinks as y grows, so trays
  // higher up look farther away.
  const std::vector<Spot> spots = {{1040, 185}, {997, 260, 0.92f}, {955, 337, 0.86f}};
  // Pictures 2 and 3 carry the cake tag and stand for the food, while picture 4 has no tag and
  // belongs to the tray itself.
  for (Piece* tray : k.row({CakeTray, 3}, "RZ1T9_Cake_Plate1.png", spots, {.z = 9, .item = item::Oven}))
    parts(tray, {{{2, 3}, cake}, {4}});
}

// ---- chicken

static void furnishChickenPan(Piece* pan) {
  // Depths build the pan from back to front: stove 3, food 4, front pieces 7 and 8, bubbles 12.
  // The bubbles therefore rise in front of the chicken and the pan.
  Piece* stove = part(pan, "RZ1T9_Chicken_Pan2.png", {.z = 3});
  loop(part(stove, "RZ1T9_Chicken_Pan2_1.png", {.tag = Steady, .at = {13, 17}, .z = 10}), "RZ1T9_Chicken_Pan2_%d.png",
       1, 11, 0.05f);
  // Supplies the part tagged Raw that fryChicken lays into the oil.
  food(pan, {"RZ1T9_Chicken_Pan3.png", "RZ1T9_Chicken_Pan4.png", "RZ1T9_Chicken_Pan5.png"}, {.z = 4});
  parts(pan, "RZ1T9_Chicken_Pan%d.png", {{.files = 6, .z = 7}, {.files = 7, .z = 8}});
  // The bubbles are cut to the pan's opening, five units above its centre, so they don't spill
  // over the rim. Clip and effect both carry the tag Bubbles, which fryChicken uses to start them.
  Node* oil = clipped(pan, "RZ1T9_Chicken_PanBubble.png", pan->size().centre() + Vec2{0, 5}, Bubbles);
  oil->setZ(12);
  effect(oil, "CMNBubbleMax.plist", {}, Bubbles, 0.7f, 12);
  steamAndSmoke(pan, {65, 56}, 0.8f);
}

// Places three pans with their rings, three plates, and the sources of raw chicken, cabbage and
// sauce. The plates and pans must keep their counts of three to match the runs in the rules.
void setupChicken(Kitchen& k) {
  const std::vector<Spot> panSpots = {{899, 185}, {864, 267, 0.9f}, {833, 342, 0.8f}};
  k.rings(ChickenPan, {{937, 157}, {906, 253}, {870, 334}});
  for (Piece* pan : k.row({ChickenPan, 3}, "RZ1T9_Chicken_Pan1.png", panSpots, {.z = 9, .item = item::ChickenPan})) {
    furnishChickenPan(pan);
  }
  const std::vector<Spot> spots = {{607, 136}, {602, 237, 0.9f}, {600, 324, 0.78f}};
  // The parts follow picture order, not serving order: cabbage, 3 to 5, is added before the
  // chicken, though by the rules it reaches the plate last. Pictures 2 and 7 have no tag, so they
  // don't depend on any food.
  for (Piece* plate : k.row({ChickenPlate, 3}, "RZ1T9_Chicken_Plate1.png", spots, {.z = 9, .item = item::ChickenPlate}))
    parts(plate, {{2}, {{3, 5}, cabbage}, {6, chicken}, {7}, {8, sauce}});

  k.prop("RZ1T9_BaseUpPart.png", {904, 57}, 2);
  // Raw chicken passes no item row, whereas cabbage and sauce below do. Those two are also among
  // the new items in the rules, unlike chicken, which the table has from level 1.
  k.source(Chicken, "RZ1T9_Chicken_Raw1.png", {796, 59}, 2,
           {{.files = 2, .name = Still}, {{3, 6}}, {.files = 7, .name = Still}});
  k.source(Cabbage, "RZ1T9_Chicken_Cabage1.png", {728, 305}, 9,
           {{.files = 2, .name = Still}, {{3, 5}}, {.files = 6, .name = Still}}, item::Cabbage);
  k.source(Sauce, "RZ1T9_Chicken_Sauce1.png", {748, 185}, 9, {{{2, 5}}}, item::Sauce);
}

// ---- soup

void setupSoup(Kitchen& k) {
  // The scale falls from 1 to 0.8 up the counter, in step with the chicken pans on the other side.
  const std::vector<Spot> panSpots = {{245, 158}, {278, 246, 0.9f}, {308, 327, 0.8f}};
  k.rings(SoupPan, {{291, 134}, {330, 230}, {362, 315}});
  for (Piece* pan : k.row({SoupPan, 3}, "RZ1T9_Soup_Pan1.png", panSpots, {.z = 9, .item = item::SoupPan})) {
    // Where the soup's surface lies in the pan; the burnt picture needs the same value to undo it.
    const Vec2 surface{21, 37};
    // Cooked and Burnt are children of the Raw piece, not of the pan. They move and grow with it,
    // and boilSoup has to search for Cooked inside Raw.
    Piece* raw = part(pan, "RZ1T9_Soup_Pan2_1.png", {.tag = Raw, .at = surface, .z = 3});
    part(raw, "RZ1T9_Soup_Pan3_1.png", {.tag = Cooked});
    // A child's place counts from its parent, so -21, -37 cancels the parent's 21, 37 and brings
    // the burnt picture back to 0, 0 of the pan.
    part(raw, "RZ1T9_Soup_Pan4.png", {.tag = Burnt, .at = Vec2{} - surface});
    part(pan, "RZ1T9_Soup_Pan5.png", {.z = 6});
    steamAndSmoke(pan, pan->size().centre() + Vec2{5, 10}, 0.75f);
  }
  const std::vector<Spot> spots = {{439, 165}, {452, 255, 0.89f}, {463, 336, 0.81f}};
  // Bread has two parts, picture 2 before the soup and picture 6 after it, so that the soup lies
  // between them. Both need the bread tag, or one would not follow the food.
  for (Piece* bowl : k.row({Bowl, 3}, "RZ1T9_Soup_Plate1.png", spots, {.z = 9, .item = item::SoupPlate}))
    parts(bowl, {{2, bread}, {.files = {3, 5}, .tag = soup, .anchor = {0.6f, 0.55f}}, {6, bread}, {{7, 10}, sausage}});

  k.source(Soup, "RZ1T9_Soup_Raw1.png", {226, 49}, 2, {{{2, 4}}, {.files = 5, .name = Still}});
  // Bread and sausage pass their item rows because they arrive later, at levels 3 and 7 of the
  // table. Soup, there from level 1, passes none.
  k.source(Bread, "RZ1T9_Soup_Bread1.png", {353, 57}, 12, {{{2, 6}}, {.files = 7, .name = Still}}, item::Bread);
  k.source(Sausage, "RZ1T9_Soup_Sausage1.png", {483, 56}, 11, {{{2, 3}}, {.files = {4, 5}, .name = Still}, {{6, 7}}},
           item::Sausage);
}

// ---- fries

void setupFries(Kitchen& k) {
  // The one fryer shared by the three cones. It has no cooker entry of its own in the rules; the
  // cones hold that role, and startFryer fetches this station by its id.
  Piece* fryer = k.station(Fryer, "RZ1T9_Fries_Pan1.png", {75, 46}, 9);
  parts(fryer, {{.files = 2, .z = 3}, {.files = 3, .z = 4}});
  loop(part(fryer, "RZ1T9_Fries_Pan3_1.png", {.tag = Steady, .at = {12, 58}, .z = 4}), "RZ1T9_Fries_Pan3_%d.png", 1, 11,
       0.04f);
  // Both clips below use the same basin picture and centre, so calm and boiling oil fill the same
  // area.
  const Vec2 middle = fryer->size().centre();
  const char* basin = "RZ1T9_Fries_PanClipping.png";
  Node* simmer = clipped(fryer, basin, middle, Steady);
  simmer->setZ(4);
  // The gentle bubbles run all the time, which is why they are restarted here and tagged Steady
  // rather than Bubbles.
  effect(simmer, "CMNBubbleMin.plist", {7, 41}, Steady, 0.9f)->restart();
  // Each starting depth leaves one step per picture: 5 plus 11 raw pieces gives 16, 16 plus 11
  // cooked pieces gives 27, and 27 plus 3 gives the 30 of the steam. Adding a picture to a group
  // means shifting the depths after it. The raw and cooked tags cover eleven pieces each, so
  // startFryer has to walk over them all.
  parts(fryer, {{.files = {4, 14}, .tag = Raw, .z = 5},
                {.files = {15, 25}, .tag = Cooked, .z = 16},
                {.files = {26, 28}, .z = 27}});
  // The strong bubbles sit at depth 26, just behind the front pieces at 27, and stay under their
  // own tag until startFryer blows them.
  Node* boil = clipped(fryer, basin, middle, Bubbles);
  boil->setZ(26);
  effect(boil, "CMNBubbleMax.plist", {7, 41}, Bubbles, 0.9f);
  effect(fryer, "CMNSteam.plist", {69, 99}, Steam, 0.85f, 30);

  const std::vector<Spot> spots = {{114, 187}, {158, 263, 0.9f}, {199, 334, 0.8f}};
  k.rings(Cone, {{41, 193}, {92, 281}, {132, 361}});
  // Cones use the fries pan's item row because a cone is also the cooker. Pictures 2 to 17 are the
  // fries, and 18 is part of the empty cone.
  for (Piece* cone : k.row({Cone, 3}, "RZ1T9_Fries_Plate1.png", spots, {.z = 9, .item = item::FriesPan})) {
    parts(cone, {{{2, 17}, fries}, {18}});
  }
}

}  // namespace truck9
