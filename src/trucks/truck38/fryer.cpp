/*
 * Builds the fryer with its three dishes, animates the frying, and runs down and refills the oil.
 * setupCornDog creates the fryer, its oil and the bottle, and all three dish setups then go
 * through setupFried to hang their pictures on it. While food fries, the raw food that the fryer
 * holds selects which bubbles blow. Oil use is counted in the percentage of the Oil ring; when
 * that is full, the oil's opacity drops below 255, which is what hasOil tests, and refill brings
 * it back.
 */
#include "core/ui/effects.h"
#include "engine/clip.h"
#include "engine/particles.h"
#include "engine/progress.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck38/corndog.h"

// One fryer for three dishes, and the oil that they use up.

namespace truck38 {

namespace {

// One use adds 100 / 10 = 10 percent to the ring, so the tenth use reaches 100 and starts a
// refill. The share is exact as a float here; with a number that doesn't divide evenly, the sum
// could end just short of 100 and take one more use.
constexpr int UsesPerFill = 10;

// What differs between the dishes; setupFried does the rest. heap lists the pictures on the tray
// of raw food, and line is the picture that masks the bubbles.
struct Fried {
  const char* name;  // in its files
  // raw and food are Food tags, before and after frying. tray is the id of the station with the
  // raw food, and place is the first of three ids in a row.
  int raw, food, tray, place;
  Vec2 trayAt, plateAt;
  std::vector<Part> heap;
  const char *line, *plate;
  int z, zStep;  // of the places on the plate
};

// Hangs one dish on the fryer, then adds its raw tray, its plate and the three places on that
// plate. The fryer is looked up and not created here, so setupCornDog must have made it already.
void setupFried(Kitchen& k, const Fried& dish) {
  const std::string files = std::string("RZ1T38_DSC_") + dish.name;
  Piece* fryer = k.item(Fryer);
  // The ready and burnt pictures are children of the raw one, so they move along when fry makes
  // the raw picture jitter.
  Piece* raw = part(fryer, files + "Raw.png", {.tag = dish.raw});
  part(raw, files + "Ready.png", {.tag = Cooked, .z = 0});
  part(raw, files + "Burn.png", {.tag = Burnt, .z = 0});
  // The clip gets the negated raw tag, for example -1023 for donuts, so that it can't be mistaken
  // for the raw picture, which is tagged 1023 on the same fryer. fry and stopFrying rebuild this
  // tag from fryer->holds.
  Node* line = clipped(fryer, dish.line, fryer->size().centre(), -dish.raw);
  for (const char* plist : {"CMNBubbleMin.plist", "CMNBubbleMax.plist"}) effect(line, plist, {}, Bubbles);

  parts(k.station(dish.tray, files + "Raw1.png", dish.trayAt, 1), files + "Raw%d.png", dish.heap);
  k.prop(dish.plate, dish.plateAt, 5);
  // All three places share one spot, because the pictures themselves differ: a place with index 0
  // gets the file ending in 1.png, index 1 the one ending in 2.png.
  const Spot spot{dish.plateAt.x, dish.plateAt.y};
  const InRow how{.z = dish.z, .item = item::DeepFryer, .zStep = dish.zStep};
  for (Piece* place : k.row({dish.place, 3}, files + "Dummy.png", {spot, spot, spot}, how))
    part(place, files + std::to_string(place->index + 1) + ".png", {.tag = dish.food});
}

// What keeps moving in the fryer is the oil.
Piece* oil(const Kitchen& k) { return findPart(k.item(Fryer), Steady); }

// Plays the pouring as four sequences that run side by side on the lid, the level, the bottle and
// the stream. Nothing but their durations keeps them in step, so a change to one has to be carried
// over to the others. The bottle takes 0.25 + 2 + 0.25 = 2.5 seconds.
void tipBottle(Kitchen& k) {
  Piece* bottle = k.item(OilBottle);
  Piece *level = findPart(bottle, Level), *lid = findPart(bottle, Lid);
  // The lid jumps off in 0.1 seconds and stays hidden for 2.5, so it comes back at 2.6, just after
  // the bottle is home at 2.5.
  lid->run(sequence(together(jumpTo(0.1f, {47, 16}, 50), rotateTo(0.1f, -25)), hide(), wait(2.5f), show(),
                    together(jumpTo(0.125f, {}, 50), rotateTo(0.125f, 0))));
  // The level changes its picture at 0.25 seconds, when the bottle has reached its first tilt, and
  // changes back at 2.25, when the bottle starts to rise again.
  level->run(sequence(wait(0.25f), call([=] { level->setPicture("RZ1T38_Oil_Bottle2_1.png"); }), wait(2),
                      call([=] { level->setPicture("RZ1T38_Oil_Bottle2.png"); })));
  bottle->run(sequence(together(moveTo(0.25f, {857, 237}), rotateTo(0.25f, -65)),
                       together(moveTo(2, {857, 247}), rotateTo(2, -90)),
                       together(moveTo(0.25f, bottle->home()), rotateTo(0.25f, 0))));
  Node* stream = k.playArea->child(OilPour);
  // The calls hold k by reference, so the Kitchen has to outlive the sequence.
  stream->run(sequence(wait(0.25f), call([&k] { blow(k.playArea, OilPour, true); }),
                       SoundAction("DRINK POUR_TRUCK 1.mp3", 2.25f), call([&k] { blow(k.playArea, OilPour, false); })));
}

// Lets the used oil sink and fade for 1 second, tips the bottle, and raises the new oil over 2
// seconds. The wait of 0.25 matches the delay before the stream starts in tipBottle. hasOil stays
// false until the fade in brings the opacity back to 255, about 3.25 seconds after the start.
void refill(Kitchen& k) {
  Piece* fat = oil(k);
  blow(fat->parent(), Steady, false);
  fat->run(sequence(together(fadeOut(1), scaleTo(1, {1, 0.8f})), call([&k] { tipBottle(k); }), wait(0.25f),
                    together(fadeIn(2), scaleTo(2, 1)), call([fat] { blow(fat->parent(), Steady, true); })));
}

}  // namespace

// Creates the fryer itself as well as its first dish, so it has to run before setupDonut and
// setupSausage. It also sets up the two rings, the oil and the bottle that useOil and refill work
// on.
void setupCornDog(Kitchen& k) {
  Piece* fryer = k.station(Fryer, "RZ1T38_DSC_Fryer1.png", {738, 181}, 10);
  k.ring(Fryer, {831, 128});
  k.ring(Oil, {805, 239});
  // With the anchor at y 0 that edge of the oil stays put while refill scales the height to 0.8
  // and back, so only the level seems to change.
  steady(fryer, "RZ1T38_DSC_FryerOilAnim%d.png", 10, {10, 12}, CornerOnCorner, 1)->anchor = {0.5f, 0};
  setupFried(k, {.name = "CornDog",
                 .raw = rawCornDog,
                 .food = cornDog,
                 .tray = CornDogs,
                 .place = CornDogPlace,
                 .trayAt = {884, 54},
                 .plateAt = {832, 311},
                 .heap = {{2}, {.files = 3, .name = Still}, {.files = 4, .hidden = true}, {{5, 6}}},
                 .line = "RZ1T38_DSC_CornDogLine.png",
                 .plate = "RZ1T38_DSC_CornDogPlate1.png",
                 .z = 7,
                 .zStep = -1});
  // The plate is drawn in two pictures, one at z 5 from setupFried and this one at z 8. The corn
  // dogs start at z 7 and so stand between them.
  k.prop("RZ1T38_DSC_CornDogPlate2.png", {832, 311}, 8);
  // These bubbles run from the start and carry the Steady tag, by which refill turns them off
  // while the oil is changed.
  effect(fryer, "CMNBubbleMin.plist", fryer->size().centre(), Steady)->restart();
  steamAndSmoke(fryer, fryer->size().centre());
  parts(fryer, {{{2, 3}}});

  k.prop("RZ1T38_Oil_BottleBase.png", {892, 195}, 12);
  Piece* bottle = k.station(OilBottle, "RZ1T38_Oil_Bottle1.png", {894, 193}, 12);
  // tipBottle finds the level and the lid by these tags. The lid's anchor is the point it turns
  // around when it comes off.
  parts(bottle, {{2, Level}, {.files = 3, .tag = Lid, .anchor = {0.5f, 0.7f}}, {4}});
  // The stream belongs to the play area and not to the bottle, so it doesn't tilt along. tipBottle
  // looks for it there under OilPour.
  effect(k.playArea, "RZ1T38_OilPour_Pour.plist", {815, 251}, OilPour, 1, 12);
}

// Adds to the fryer that setupCornDog made. The donuts start at z 5 and step up by 1, while corn
// dogs and sausages start at 7 and step down, so their overlap runs the other way.
void setupDonut(Kitchen& k) {
  setupFried(k, {.name = "Donut",
                 .raw = rawDonut,
                 .food = donut,
                 .tray = Donuts,
                 .place = DonutPlace,
                 .trayAt = {638, 49},
                 .plateAt = {620, 314},
                 .heap = {{{2, 4}}, {.files = 5, .name = Still}, {{6, 7}}, {.files = 8, .name = Still}},
                 .line = "RZ1T38_DSC_DonuteLine.png",
                 .plate = "RZ1T38_DSC_DonutPlate.png",
                 .z = 5,
                 .zStep = 1});
}

void setupSausage(Kitchen& k) {
  setupFried(k, {.name = "Sausage",
                 .raw = rawSausage,
                 .food = sausage,
                 .tray = Sausages,
                 .place = SausagePlace,
                 .trayAt = {756, 58},
                 .plateAt = {722, 312},
                 .heap = {{{2, 7}}},
                 .line = "RZ1T38_DSC_SausageLine.png",
                 .plate = "RZ1T38_DSC_SausagePlate.png",
                 .z = 7,
                 .zStep = -1});
}

// The fryer must already hold a raw food: front() needs a list that isn't empty, and the bubbles
// are found through fryer->holds. With donuts, holds is 1023 and the child -1023 starts to bubble,
// while the clips of the other two dishes stay as they are.
void fry(Kitchen& k, Piece* fryer, float seconds) {
  Piece* raw = k.foodIn(fryer).front();
  raw->opacity = 150;
  raw->run(fadeIn(seconds));
  jitter(raw, 1, 1);
  blow(fryer->child(-fryer->holds), Bubbles, true);
}

// Has to be called while holds still names the food that fry started with, since the clip to
// silence is found through it.
void stopFrying(Kitchen&, Piece* fryer) { blow(fryer->child(-fryer->holds), Bubbles, false); }

// ---- oil

bool hasOil(const Kitchen& k) { return oil(k)->opacity == 255; }

// Adds one use to the ring and shows it. Up to the ninth use after a fill it returns early; the
// tenth marks the oil as spent and starts the refill.
void useOil(Kitchen& k, Piece*) {
  MSSprite* ring = k.ringOf(Oil);
  auto* used = ring->child<ProgressTimer>(1030);
  ring->setPicture("CommonProgressBack4.png");
  ring->child<MSSprite>(1010)->setPicture("CommonProgressTop4.png");
  used->setPicture("CommonProgressFillNew4.png");
  used->setPercent(used->percent() + 100.0f / UsesPerFill);
  ring->scale = 1;
  if (used->percent() < 100) return;
  // An opacity of 254 looks the same as 255 but makes hasOil false at once. Without it, the fryer
  // would still count as full during the 0.1 seconds in which the ring shrinks, before refill
  // starts to fade the oil.
  oil(k)->opacity = 254;
  // The percentage goes back to 0 after the ring has shrunk, so the full ring is not seen jumping
  // to empty.
  ring->run(sequence(backIn(scaleTo(0.1f, 0)), call([=, &k] {
                       used->setPercent(0);
                       refill(k);
                     })));
}

}  // namespace truck38
