/*
 * Builds the play area of truck 18: the backdrop, the cooking stations, the rows of plates and
 * pans, and the ingredient sources. The setup functions hang smaller pictures on larger pieces and
 * mark them with tags or names. Those marks are the link to looks.cpp, which finds the pieces
 * again when it animates a pour, a bake or a pull of the sausages. The item values passed along
 * are row numbers in table.cpp. Some parts, such as the oven light and the lemonade stream, are
 * made hidden and wait for an animation to show them.
 */
#include "engine/clip.h"
#include "engine/log.h"
#include "engine/particles.h"
#include "trucks/kitchen/egg.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck18/salmon.h"

namespace truck18 {

void scenery(Kitchen& k) {
  k.backdrop("RZ1T18_BG.png");
  k.prop("RZ1T18_Base1.png", {568, 320}, 1);
  k.prop("RZ1T18_Base2.png", {576, 227}, 4);
}

// ---- lemonade

void setupLemonade(Kitchen& k) {
  k.prop("RZ1T18_MixturePlate.png", {982, 314}, 5);
  Piece* mixer = k.station(Mixer, "RZ1T18_Mixture1.png", {982, 314}, 5);
  k.ring(Mixer, {988, 331});
  // pourLemonade looks this part up by its Liquid tag and plays the pouring frames on it, so the
  // tag has to stay.
  part(mixer, "RZ1T18_Mixture2.png", {.tag = Liquid, .at = {17, 22}});
  parts(mixer, {{{3, 4}}});

  const std::vector<Spot> spots = {{923, 239}, {858, 259}, {819, 313}};
  // The row is tied to item::Mixture, not item::Glass, so it follows the mixer's row in the table.
  // The list of spots needs one entry for each of the three glasses.
  for (Piece* glass :
       k.row({Glass, 3}, "RZ1T18_Glass1.png", spots, {.z = 9, .item = item::Mixture, .anchor = {0.5f, 0.1f}})) {
    // A single number is one picture and a pair is a range. Pictures 2, 4 and 5 carry the drink
    // tag, while 3 has none and belongs to the glass itself.
    parts(glass, {{2, drink},
                  {3},
                  {.files = 4, .tag = drink, .anchor = {0.2f, 0.7f}},
                  {.files = 5, .tag = drink, .anchor = {0.7f, 0.65f}}});
    glass->visible = glass->index == 0;  // the others come with their drink
  }

  Piece* first = k.item(Glass);
  // Only the first glass gets the clip and the stream, because the mixer pours over that one. The
  // clip confines the rising liquid to the shape of the picture.
  Node* inside = clipped(first, "RZ1T18_DrinkClip.png", {37, 46}, Liquid);
  // The clip and the liquid inside it share the Liquid tag, and poured() in looks.cpp goes through
  // both in turn. The liquid starts {-9, -58} away from the clip's origin, and pourLemonade shows
  // it and moves it to {0, 0}.
  part(inside, "RZ1T18_DrinkClip.png", {.tag = Liquid, .at = {-9, -58}, .hidden = true}, CentreAt);
  part(first, "RZ1T18_PourIMG.png", {.tag = Stream, .at = {39, 14}, .anchor = {0.8f, 0.95f}, .hidden = true});
}

// ---- fish

static void setupOvens(Kitchen& k) {
  for (int i = 1; i <= 4; ++i) k.prop(format("RZ1T18_OvenBase%d.png", i), {740, 77}, i);
  const std::vector<Spot> spots = {{875, 41}, {755, 41}, {635, 41}};
  // These tables are indexed by oven->index, so they need an entry for each of the three ovens.
  const Vec2 rings[] = {{852, 71}, {726, 71}, {579, 71}}, shelves[] = {{8, 15}, {5, 12}, {-3, 10}};
  const Spot lights[] = {{-2, -7, 0.8f}, {-8, -7, 0.8f}, {-16, -7, 0.75f}};
  for (Piece* oven : k.row({Oven, 3}, "RZ1T18_Oven1.png", spots, {.z = 1, .item = item::Oven, .zStep = 1})) {
    const int i = oven->index;
    // An oven that is not visible gets a lock picture in its place and nothing more. It has no
    // ring, light or door, so bakeFish and openOven, which look up the light and the door, are
    // meant for the other ovens.
    if (!oven->visible) {
      k.prop(format("RZ1T18_OvenLock%d.png", i + 1), oven->position, oven->z());
      continue;
    }
    // The row gives all three ovens the first picture, so the right one is set here: index 2 gets
    // RZ1T18_Oven3.png.
    oven->setPicture(format("RZ1T18_Oven%d.png", i + 1));
    k.ring(oven->identity, rings[i]);
    food(oven, {"RZ1T18_OvenItem2.png", "RZ1T18_OvenItem3.png", "RZ1T18_OvenItem4.png"}, {.at = shelves[i]});
    steamAndSmoke(oven, {75, 25}, 0.85f);
    part(oven, "RZ1T18_OvenLight.png", {.tag = Light, .at = {lights[i].x, lights[i].y}, .hidden = true})->scale =
        lights[i].scale;
    // The door is a prop of the play area and not a part of the oven, which lets it lie at its own
    // depth above the bases. Its tag holds the oven's index: oven 2 has picture O3, depth 7 and
    // tag 12, and turnOven finds it by that tag.
    k.prop(format("RZ1T18_OvenDoor_O%d.png", i + 1), oven->position, i + 5)->tag = Door + i;
  }
}

void setupFish(Kitchen& k) {
  setupOvens(k);
  const std::vector<Spot> spots = {{748, 156}, {729, 244, 0.9f}, {712, 327, 0.8f}};
  for (Piece* plate : k.row({FishPlate, 3}, "RZ1T18_FishPlate1.png", spots, {.z = 9, .item = item::FishPlate}))
    parts(plate, {{{2, 3}, cheese},
                  {.files = 4, .tag = chutney, .anchor = {0.45f, 0.65f}},
                  {{5, 6}, pineapple},
                  {.files = 7, .tag = fish, .name = Grows},
                  {.files = 8, .tag = fish, .anchor = {0.5f, 0.6f}},
                  {.files = 9, .tag = fish, .anchor = {0.49f, 0.56f}},
                  {.files = 10, .tag = fish, .anchor = {0.47f, 0.55f}}});

  k.source(Fish, "RZ1T18_FishRaw1.png", {974, 49}, 1, {{2}, {.files = 3, .name = Still}});
  k.source(Cheese, "RZ1T18_Cheese1.png", {935, 163}, 10,
           {{.files = 2, .name = Still}, {{3, 4}}, {.files = 5, .name = Still}}, item::Cheese);
  k.source(Chutney, "RZ1T18_GChutney1.png", {585, 337}, 8, {{.files = 2, .name = Still}, {{3, 4}}}, item::GreenChutney);
  k.source(Pineapple, "RZ1T18_Pineapple1.png", {584, 242}, 9, {{.files = 2, .name = Still}, {{3, 5}}}, item::Pineapple);
}

// ---- eggs

static void setupPans(Kitchen& k) {
  const std::vector<Spot> spots = {{295, 171}, {323, 262, 0.9f}, {348, 342, 0.81f}};
  const std::vector<Vec2> rings = {{351, 167}, {373, 258}, {391, 341}};
  for (Piece* pan : k.row({EggPan, 3}, "RZ1T18_Pan1.png", spots, {.z = 10, .item = item::FryPan})) {
    // The rings shrink along with the pans: 1, 0.9 and 0.8 for indexes 0, 1 and 2.
    k.ring(pan->identity, rings[pan->index], 1 - 0.1f * float(pan->index));
    const Vec2 middle{24, 22};
    Piece* raw = part(pan, "RZ1T18_Pan2.png", {.tag = Raw, .at = middle});
    part(raw, "RZ1T18_Pan3.png", {.tag = Cooked});
    // This part hangs on the raw egg, which itself sits at {24, 22}. The negative offset cancels
    // that, so the burnt picture lines up with the pan.
    part(raw, "RZ1T18_Pan4.png", {.tag = Burnt, .at = -middle});
    steamAndSmoke(pan, {79, 31}, 0.9f);
    hangEgg(pan, "RZ1T18_BEgg%d.png", {40, 55});
  }
}

static void setupBeans(Kitchen& k) {
  Piece* pot = k.station(Beans, "RZ1T18_Beans1.png", {455, 45}, 4);
  Piece* soup = part(pot, "RZ1T18_BeanFrm1.png", {.tag = Steady, .at = {10, 31}});
  loop(soup, "RZ1T18_BeanFrm%d.png", 1, 16, 0.1f);
  bubble(soup, {{20, 20}, {105, 60}}, {253, 211, 100}, 0.06f, 0.08f);
  // The steam is started at once, as the beans simmer from the beginning.
  effect(pot, "CMNSteam.plist", {80, 65}, Steady, 1, 4)->restart();
  part(pot, "RZ1T18_Beans2.png", {.z = 5, .name = Still});
  k.needs(pot, item::Beans);
}

void setupEggs(Kitchen& k) {
  setupPans(k);
  const std::vector<Spot> spots = {{439, 159}, {452, 247, 0.9f}, {464, 331, 0.8f}};
  for (Piece* plate : k.row({EggPlate, 3}, "RZ1T18_EggPlate1.png", spots, {.z = 9, .item = item::EggPlate}))
    parts(plate, {{2, egg}, {3, sausage}, {4, beans}});

  Piece* box = k.station(Egg, "RZ1T18_EggRaw1.png", {290, 36}, 10);
  // The remainder test gives the name Still to pictures 2, 5, 8 and 11. The other six get an empty
  // name.
  for (int i = 2; i <= 11; ++i) part(box, format("RZ1T18_EggRaw%d.png", i), {.name = i % 3 == 2 ? Still : ""});
  setupBeans(k);
  // Pictures 2 to 4 are the ones that pullSausages moves. It skips picture 5 because of the name
  // Still.
  k.source(Sausage, "RZ1T18_Sausage1.png", {592, 152}, 10, {{{2, 4}}, {.files = 5, .name = Still}}, item::Sausage);
}

// ---- sweets

void setupSweets(Kitchen& k) {
  k.source(Marshmallow, "RZ1T18_MarshMellow1.png", {121, 39}, 1,
           {{.files = 2, .name = Still}, {{3, 8}}, {.files = {9, 10}, .name = Still}}, item::Marshmallow);
  k.source(Biscuit, "RZ1T18_Biscuit1.png", {125, 160}, 9, {{{2, 7}}, {.files = 8, .name = Still}}, item::Biscuit);
  k.source(Choco, "RZ1T18_Chocolate1.png", {161, 240}, 8, {{{2, 5}}, {.files = 6, .name = Still}}, item::Chocolate);
  // One plate holds all three sweets. The pictures without a tag, 4, 12 and 16, lie between and
  // after the tagged ranges, so the order of the list matters when pictures are added.
  parts(k.station(SweetPlate, "RZ1T18_ComboPlate1.png", {210, 325}, 7),
        {{{2, 3}, choco}, {4}, {{5, 11}, biscuit}, {12}, {{13, 15}, marshmallow}, {16}});
}

}  // namespace truck18
