/*
 * Puts the truck's pieces on screen, one setup function for each food line plus the fixed scenery.
 * Each setup places its cookers and plates, then hangs tagged parts on them, many of them hidden.
 * The tags are the link to looks.cpp, whose animations find the parts by tag and show, move or
 * fade them. Removing a tagged part or changing how many share a tag therefore affects the
 * animation too. Rows run from back to front with shrinking scales given by hand for each spot.
 */
#include "engine/clip.h"
#include "engine/log.h"
#include "engine/particles.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck10/soup.h"

namespace truck10 {

// Places only props that no rule refers to; pieces with an id belong to the setup functions below.
void scenery(Kitchen& k) {
  k.backdrop("RZ1T10_MainBG.png");
  // The three base pictures share one position and differ only in the last argument, which goes 1,
  // 2, 3 and layers them.
  for (int i : {0, 1, 2}) k.prop(format("RZ1T10_BasePart%d.png", i), {568, 320}, i + 1);
  k.prop("RZ1T10_LD.png", {-49, 288}, 1);
  k.prop("RZ1T10_RD1.png", {1204, 278}, 1);
  k.prop("RZ1T10_RD2.png", {1255, 86}, 1);
}

// ---- smoothies

void setupSmoothie(Kitchen& k) {
  // blend() is handed this piece and finds what it animates among the parts added below.
  Piece* machine = k.station(Mixer, "RZ1T10_SmoothieMachine_1.png", {138, 91}, 10);
  k.ring(Mixer, {154, 148});
  const char* pictures = "RZ1T10_SmoothieMachine_%d.png";
  // Shared by the fruit and the finished drink, so the drink fades in exactly over the fruit it
  // replaces.
  const Vec2 jar{9, 25};
  Piece* fruit = part(machine, "RZ1T10_SmoothieMachine_2.png", {.tag = Jar, .at = jar});
  // Picture 11 serves as the mask here, which keeps the tumbling fruit within the outline of the
  // drink. The clip node itself carries the tag Tumbling, and blend() goes through it to reach the
  // pieces inside, which have the same tag.
  Node* inside = clipped(fruit, "RZ1T10_SmoothieMachine_11.png", {72, 68}, Tumbling);
  parts(inside, pictures, {{.files = {3, 10}, .tag = Tumbling, .hidden = true}}, CentreAt);
  // Pictures 3 to 10 are used a second time, now outside the clip, for the fruit on its way down.
  // That makes eight Falling pieces to match the eight Tumbling ones, and blend() pairs them by
  // index.
  parts(machine, pictures,
        {{.files = {3, 10}, .tag = Falling, .hidden = true}, {.files = 11, .tag = Blend, .at = jar, .hidden = true}});
  part(machine, "RZ1T10_SmoothieShine1.png", {.tag = Shine, .at = {12, 32}, .hidden = true});
  // Pictures 13 to 20 give eight Sinking pieces, the same count as Falling and Tumbling. blend()
  // uses one index for the three sets, so they must grow or shrink together.
  parts(machine, pictures, {{12}, {.files = {13, 20}, .tag = Sinking, .hidden = true}, {21}});

  // The third value is the scale, left at its default for the first glass.
  const std::vector<Spot> spots = {{114, 207}, {173, 260, 0.95f}, {229, 308, 0.9f}};
  for (Piece* glass : k.row({Glass, 3}, "RZ1T10_SmoothieGlass_0.png", spots,
                            {.z = 6, .item = item::SmoothieMaker, .anchor = {0.52f, 0.25f}}))
    parts(glass, {{.files = 1, .tag = smoothie, .anchor = {0.5f, 0.2f}, .name = Grows}, {{2, 4}, smoothie}});
}

// ---- meat

void setupMeat(Kitchen& k) {
  const std::vector<Spot> panSpots = {{264, 154}, {297, 246, 0.9f}, {325, 329, 0.8f}};
  // One ring position for each pan spot, in the same order. The loop below indexes this list
  // without a bounds check, so a fourth pan needs a fourth entry.
  const std::vector<Vec2> rings = {{320, 189}, {350, 278}, {375, 363}};
  for (Piece* pan : k.row({MeatPan, 3}, "RZ1T10_MeatPan1.png", panSpots, {.z = 9, .item = item::MeatPan})) {
    // The ring takes the scale of its pan, so it shrinks along with the row.
    k.ring(pan->identity, rings[pan->index], pan->scale.x);
    // Stays hidden until roastMeat() shows it and plays its frames.
    part(pan, "RZ1T10_MeatPan2.png", {.tag = Oil, .at = {30, 56}, .hidden = true});
    // Supplies the food that roastMeat() looks up as Raw; the part() calls in this loop give out
    // only the tag Oil or none.
    food(pan, {"RZ1T10_MeatPan3.png", "RZ1T10_MeatPan4.png", "RZ1T10_MeatPan5.png"}, {.at = {24, 53}});
    steamAndSmoke(pan, pan->size().centre() + Vec2{0, 20});
    part(pan, "RZ1T10_MeatPan6.png", {.z = 2});
  }
  const std::vector<Spot> spots = {{420, 165}, {437, 257, 0.9f}, {450, 337, 0.8f}};
  for (Piece* plate : k.row({MeatPlate, 3}, "RZ1T10_MeatPlate1.png", spots, {.z = 6, .item = item::MeatPlate}))
    parts(plate, {{2, meat}, {.files = 3, .tag = chutney, .anchor = {0.79f, 0.67f}}, {{5, 8}, fries}});

  // Meat and Soup are the sources set up without an item row. Fries, Chutney, Egg and Bread pass
  // theirs, and Sauce gets its row through needs(); those five are also the newItems of kitchen().
  k.source(Meat, "RZ1T10_MeatRaw1.png", {288, 44}, 2, {{{2, 3}}, {.files = 4, .name = Still}, {5}});
  k.source(Fries, "RZ1T10_MeatFF1.png", {567, 191}, 5,
           {{.files = {2, 3}, .name = Still}, {{4, 8}}, {.files = {9, 10}, .name = Still}, {11}}, item::FrenchFries);
  k.source(Chutney, "RZ1T10_MeatChatny1.png", {503, 48}, 2, {{{2, 4}}}, item::Chutney);
}

// ---- tomato soup

static void furnishSoupPan(Piece* pan) {
  // Offsets used more than once below: the soup's surface, and the spot shared by the two ladles.
  const Vec2 surface{17, 41}, spoon{54, 64};
  part(pan, "RZ1T10_SoupPan2.png", {.z = 2});
  Piece* raw = part(pan, "RZ1T10_SoupPan3.png", {.tag = Raw, .at = surface});
  // A child of the raw soup and not of the pan, so it follows its parent, and boilSoup() has to
  // search for it inside Raw.
  part(raw, "RZ1T10_SoupPan9.png", {.tag = Cooked});
  // Subtracting surface cancels the offset of the parent: 17 - 17 and 41 - 41 put this picture at
  // the pan's own origin, although it hangs on the raw soup.
  part(raw, "RZ1T10_SoupPan10.png", {.tag = Burnt, .at = Vec2{} - surface});
  parts(pan, "RZ1T10_SoupPan%d.png", {{.files = {4, 8}, .tag = Tomatoes, .hidden = true}});
  // Fourteen bubbles, started one after another by boilSoup() in this order. Only the first entry
  // spells out Vec2, and the loop deduces the type of the list from it, so whichever entry comes
  // first must keep the name.
  for (const Vec2 at : {Vec2{46, 103},
                        {69, 97},
                        {86, 86},
                        {99, 69},
                        {33, 86},
                        {65, 70},
                        {57, 81},
                        {83, 70},
                        {21, 73},
                        {66, 47},
                        {35, 52},
                        {53, 59},
                        {87, 53},
                        {40, 69}})
    part(pan, "CmnFryBubble1.png", {.tag = Boil, .at = at, .hidden = true});
  steamAndSmoke(pan, pan->size().centre() + Vec2{0, 10});
  // The moving ladle. Its two pictures are children, so they travel with it.
  Piece* ladle = part(pan, "RZ1T10_SoupPan11.png", {.tag = Ladle, .at = spoon, .hidden = true});
  part(ladle, "RZ1T10_SoupPan13.png", {.at = {3, 7}, .anchor = {0.5f, 0}});
  part(ladle, "RZ1T10_SoupPan14.png", {.at = {11, -41}, .anchor = {0.5f, 1}, .hidden = true});
  // Sits at the same spot as Ladle, so swapping one for the other causes no jump. boilSoup() and
  // restLadle() do the swapping.
  part(pan, "RZ1T10_SoupPan12.png", {.tag = RestingLadle, .at = spoon, .hidden = true});
}

void setupSoup(Kitchen& k) {
  const std::vector<Spot> panSpots = {{874, 181}, {839, 273, 0.9f}, {811, 355, 0.8f}};
  // Hands over the ring positions in one call, in the order of panSpots, where setupMeat() sets
  // them pan by pan.
  k.rings(SoupPan, {{812, 220}, {780, 307}, {751, 384}});
  for (Piece* pan : k.row({SoupPan, 3}, "RZ1T10_SoupPan1.png", panSpots, {.z = 15, .item = item::TomatoSoupPan})) {
    furnishSoupPan(pan);
  }
  const std::vector<Spot> spots = {{714, 175}, {698, 264, 0.9f}, {683, 344, 0.8f}};
  for (Piece* bowl : k.row({SoupPlate, 3}, "RZ1T10_SoupPlate1.png", spots, {.z = 6, .item = item::TomatoSoupPlate}))
    parts(bowl, {{.files = {2, 3}, .tag = soup, .name = Grows},
                 {{4, 8}, soup},
                 {.files = 9, .tag = soup, .name = Grows},
                 {{10, 12}, egg},
                 {13, bread},
                 {.files = 14, .tag = bread, .anchor = {0.78f, 0.22f}},
                 {.files = 15, .tag = bread, .anchor = {0.6f, 0.2f}}});

  k.source(Soup, "RZ1T10_SoupRaw1.png", {817, 67}, 3, {{{2, 6}}, {.files = 7, .name = Still}});
  k.prop("RZ1T10_BasePart4.png", {845.5f, 106}, 3);
  k.source(Egg, "RZ1T10_SoupEgg1.png", {639, 52}, 2, {{2}, {.files = 3, .name = Still}, {{4, 7}}}, item::Egg);
  k.source(Bread, "RZ1T10_SoupBead1.png", {572, 315}, 4,
           {{.files = 2, .name = Still}, {{3, 6}}, {.files = 7, .name = Still}, {8}}, item::Bread);
}

// ---- sausages

void setupSausage(Kitchen& k) {
  // A single fryer serves the three plates below, so there is one station and one ring here
  // instead of a row.
  Piece* fryer = k.station(Fryer, "RZ1T10_SausageFrier1.png", {958, 7}, 2);
  k.ring(Fryer, {1030, 82});
  Piece* oil = part(fryer, "RZ1T10_SausageFrier2.png", {.tag = Steady, .at = {34, 109}});
  // Eleven frames of 0.03 seconds make a cycle of about a third of a second. It starts at setup
  // and so runs whether or not anything is frying.
  loop(oil, "RZ1T10_SausageFrier2_%d.png", 1, 11, 0.03f);
  // The clip uses the oil's own picture as its mask, so bubbles show only where there is oil.
  ParticleSystem* simmer =
      effect(clipped(oil, "RZ1T10_SausageFrier2.png", oil->size().centre()), "RZ1_BubbleMin.plist", {8, 43}, Steady);
  simmer->positionVar = simmer->positionVar + Vec2{20, 30};
  simmer->total += 20;
  // Comes after both changes, so the system begins again with the wider spread and the larger
  // total.
  simmer->restart();
  // Cooked and Burnt hang on this part, so the scaling and shaking that frySausages() applies to
  // Raw carry over to them.
  Piece* raw = part(fryer, "RZ1T10_SausageFrier3.png", {.tag = Raw, .anchor = {0.5f, 0.65f}});
  part(raw, "RZ1T10_SausageFrier4.png", {.tag = Cooked, .anchor = {0.5f, 0.65f}});
  part(raw, "RZ1T10_SausageFrier5.png", {.tag = Burnt});
  // One point for both effects, 20 to the right of the fryer's centre and 50 above it.
  const Vec2 above = fryer->size().centre() + Vec2{20, 50};
  effect(fryer, "CMNSteam.plist", above, Steam);
  effect(fryer, "CMNBubbleMax.plist", above, Bubbles);
  part(fryer, "RZ1T10_SausageFrier6.png");

  const std::vector<Spot> spots = {{991, 231}, {957, 292, 0.91f}, {928, 348, 0.85f}};
  for (Piece* plate : k.row({SausagePlate, 3}, "RZ1T10_SausagePlate1.png", spots, {.z = 7, .item = item::SausageFryer}))
    parts(plate, {{2, sausage}, {3, sauce}, {4}});
  // Sauce is a station and not a source, so its item row is attached by the separate needs() call.
  Piece* yellow = k.station(Sauce, "RZ1T10_SausageSause1.png", {1051, 177}, 4);
  part(yellow, "RZ1T10_SausageSause2.png");
  k.needs(yellow, item::Sauce);
  k.prop("RZ1T10_BasePart3.png", {1014, 133}, 4);
}

}  // namespace truck10
