/*
 * Animates the cooking and the laying of food in truck 8. Cooking functions get a station or tray,
 * find its parts by tag and run timed actions on them; the functions beginning with add get one
 * food piece and its turn, and place it according to what already lies on the same plate. The
 * parts must have been made by the setup functions in layout.cpp, since most lookups are used
 * without a test for null. Actions go on after the function has returned.
 */
#include <algorithm>
#include <memory>

#include "engine/log.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck08/burger.h"

namespace truck8 {

// ---- punch and bread

void pourPunch(Kitchen&, Piece* machine, float seconds) {
  findPart(machine, Closed)->visible = false;
  findPart(machine, Open)->visible = true;
  // The gauge takes the whole pouring time for its way.
  findPart(machine, Gauge)->run(moveTo(seconds, {-3.5f, -15}));
  Piece* glass = findPart(machine, Filling);
  glass->visible = true;
  blow(glass, Stream, true);
  // The first lookup gives the clip, the second the punch in it. For 5 seconds, the punch waits 1
  // for the stream to arrive and rises for 4, so it ends with the cooking.
  findPart(glass->child(Punch), Punch)->run(sequence(wait(0.2f * seconds), show(), moveTo(0.8f * seconds, {})));
}

void fryBread(Kitchen&, Piece* fryer, float seconds) {
  blow(fryer, Bubbles, true);
  Piece* dough = findPart(fryer, Raw);
  layIn(dough, {0, 30}, 0, 0.15f);
  cookFade(dough, seconds, 0.9f * seconds);
}

// ---- jello

// The jug bends over the bowl and fills it again.
void pourSyrup(Kitchen&, Piece* bowl) {
  const std::vector<Piece*> jug = partsOf(bowl, Jug);
  // The jug pieces make the same moves, so the first one answers for all. A call during those 3
  // seconds does nothing, or two sets of moves would pull at the jug.
  if (!jug.front()->idle()) return;
  for (Piece* piece : jug)
    piece->run(sequence(together(rotateTo(0.5f, 70), moveTo(0.5f, {-50, 20})),
                        together(rotateTo(2, 80), moveTo(2, {-50, 30})),
                        together(rotateTo(0.5f, 0), moveTo(0.5f, {}))));
  // Eleven frames of 0.05 seconds take 0.55, about as long as the jug needs to bend.
  const AnimationRef tips = makeAnimation("RZ1T8_JelloStorage6_%d.png", 1, 11, 0.05f);
  // Reversed in a copy, because the same sequence still needs the original in its forward order.
  const auto back = std::make_shared<Animation>(*tips);
  std::ranges::reverse(back->frames);
  findPart(jug[1], JugLiquid)->run(sequence(animate(tips), wait(2), animate(back)));
  Piece *syrup = findPart(bowl, Syrup), *stream = findPart(bowl, SyrupPour);
  syrup->scale = 0.3f;
  // Grows during the 2 seconds in which the jug is bent, after the 0.5 it needs to get there. The
  // stream below keeps the same times.
  syrup->run(sequence(hide(), wait(0.5f), show(), scaleTo(2, 1)));
  stream->restore();
  stream->scale = 0;
  stream->run(sequence(wait(0.5f), show(),
                       together(moveTo(2, {93, 50}), sequence(scaleTo(0.2f, 0.86f), scaleTo(1.8f, 0.7f))), hide()));
}

void chill(Kitchen& k, Piece* tray, float) {
  const int i = tray->index;
  Piece* door = findPart(k.playArea, Door + i);
  // The swap to the closed picture comes first, drawn at a fifth of its width; it then spreads
  // from the hinge in 0.1 seconds. The glow waits just that long.
  door->setPicture(format("RZ1T8_JelloFridgeDoorClose%d.png", i + 1));
  door->scale = {0.2f, 1};
  door->run(scaleTo(0.1f, 1));
  findPart(k.playArea, DoorEdge + i)->visible = false;
  findPart(tray, Glow)->run(sequence(wait(0.1f), show()));
  Piece* soft = findPart(tray, Raw);
  grow(soft, 0.1f);
}

void openFridge(Kitchen& k, Piece* tray) {
  const int i = tray->index;
  Piece* door = findPart(k.playArea, Door + i);
  // Narrows the closed door, then in no time sets full width and changes the picture. The callback
  // runs later, so door and i are copied; k is held by reference and has to outlive the action.
  door->run(sequence(scaleTo(0.1f, {0.2f, 1}), scaleTo(0, 1), call([=, &k] {
                       door->setPicture(format("RZ1T8_JelloFridgeDoorOpen%d.png", i + 1));
                       findPart(k.playArea, DoorEdge + i)->visible = true;
                     })));
  findPart(tray, Glow)->run(sequence(fadeOut(0.5f), hide()));
}

static bool lies(const Node* plate, int food) {
  // A part that was never made counts as not lying there, and so does one whose actionStep is
  // still 0.
  const Piece* piece = findPart(plate, food);
  return piece && piece->actionStep > 0;
}

// Berries lie higher when there is cream below them: they have two sets of pictures.
static bool fits(const Piece* berry) {
  // A berry without a name fits anywhere. With cream on the plate the OnCream set fits and OnJello
  // does not; without cream it is the other way round.
  return berry->name.empty() || (berry->name == OnCream) == lies(berry->parent(), cream);
}

void addBerries(Piece* food, int nth) {
  // The second set starts its delays afresh: nth 4, 5 and 6 become 0, 1 and 2, so the hidden set
  // costs no time.
  dropIn(80, 0.15f, 0.08f)(food, nth % 4);
  food->visible = fits(food);
}

void addCream(Piece* food, int nth) {
  dropIn(80, 0.15f)(food, nth);
  // Berries that came before the cream have to change to the higher set; those now visible and at
  // rest hop once and land where they were.
  if (!lies(food->parent(), berries)) return;
  for (Piece* berry : partsOf(food->parent(), berries)) {
    berry->visible = fits(berry);
    if (berry->visible && berry->idle()) berry->run(jumpBy(0.15f, {}, 20));
  }
}

// ---- burgers

// It is thrown up when it is done and lands on its other side.
void grill(Kitchen&, Piece* meat, float seconds) {
  // For 7 seconds the flight is 0.35 each way. The meat leaves the grill at 6.65, stands on edge
  // at 7 and lands at 7.35.
  const float flight = 0.05f * seconds;
  blow(meat, Sparks, true);
  Piece *raw = findPart(meat, Raw), *cooked = findPart(raw, Cooked);
  raw->position = {0, 50};
  raw->rotation = 90;
  raw->run(together(moveTo(0.2f, {}), rotateTo(0.2f, 0)));
  // Jumping from 90 to -90 degrees happens while the meat is on edge, so it comes down with the
  // other side up.
  raw->run(sequence(wait(seconds - flight), together(moveTo(flight, {0, 80}), rotateTo(flight, 90)), rotateTo(0, -90),
                    together(moveTo(flight, {}), rotateTo(flight, 0))));
  // Ends what an earlier round may have left running. Cooked then appears at the top of the
  // flight, when the turn hides the change.
  cooked->stopActions();
  cooked->run(sequence(wait(seconds), fadeIn(0)));
  pulse(raw, 0.01f);
}

// The upper half of the bagel makes room for what comes between.
static void lift(const Piece* food, float time, float height) {
  // Both halves have the tag bun, so the name decides. The jump ends 10 higher than it began,
  // which makes the lift add up with each layer.
  for (Piece* half : partsOf(food->parent(), bun))
    if (half->name == Lid) half->run(jumpBy(time, {0, 10}, height));
}

void addPatty(Piece* food, int nth) {
  popIn()(food, nth);
  lift(food, 0.3f, 30);
}

void addLettuce(Piece* food, int nth) {
  growIn()(food, nth);
  lift(food, 0.1f, 20);
  // Bells laid before the lettuce lie at -10 and now hop up to 0, where addBells() puts them when
  // the lettuce is there first.
  if (!lies(food->parent(), bells)) return;
  for (Piece* bell : partsOf(food->parent(), bells)) bell->run(jumpTo(0.15f, {}, 20));
}

void addBells(Piece* food, int nth) {
  const Vec2 place{0, lies(food->parent(), lettuce) ? 0.0f : -10.0f};
  // Starts 50 above its place at scale 0, unseen until its turn. The third bell, with nth 2, waits
  // 0.16 seconds.
  food->position = place + Vec2{0, 50};
  food->scale = 0;
  food->run(sequence(wait(0.08f * float(nth)), scaleTo(0, 1), moveTo(0.15f, place)));
}

}  // namespace truck8
