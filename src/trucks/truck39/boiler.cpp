/*
 * A timer on the gauge calls watch ten times a second, and watch brings the pot into line with the
 * heat: it lights or puts out the blue flames and starts or ends the boiling over. The buttons set
 * the gauge running up or down through turn, which also calls watch so that a tap shows at once.
 * The state lives in the pieces themselves: in the gauge's percentage, in the direction of its
 * running action and in which flames are visible. setupBoiler has to run before the others, since
 * they look up pieces and parts by the numbers given there.
 */
#include "core/goods/boosters.h"
#include "core/progress/result.h"
#include "core/progress/truck.h"
#include "core/ui/effects.h"
#include "core/ui/hints.h"
#include "engine/format.h"
#include "engine/progress.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck39/seafood.h"

// A pot whose heat the player turns up and down. It boils in the middle of the gauge. When it gets hotter and nobody
// turns it down in time, all that is in it burns.

namespace truck39 {

namespace {

// Both limits belong to the hot range: 20 and 80 still count as hot in isHot, and boiling over
// begins only above 80.
constexpr float Warm = 20, TooHot = 80;  // percent
constexpr float TurningTime = 16;        // seconds, however far the heat has to go
// The directions double as tags of the gauge's action, so hasAction(Down) tells whether the heat
// is falling at the moment.
enum Turn { Up = 1, Down };

// The 1 is the number under which setupBoiler adds the bar to its background; the two must stay
// the same.
ProgressTimer* heat(const Kitchen& k) { return k.item(HeatGauge)->child<ProgressTimer>(1); }
// The visibility of the red flames is the record that the pot is boiling over. watch compares
// against it, so anything that shows or hides them also changes what watch does next.
bool boilsOver(const Kitchen& k) { return k.item(RedFlames)->visible; }

// What swims in the pot moves the faster, the hotter it is.
void stir(const Kitchen& k, float delay) {
  // One picture series for each Raw part of the pot, in the order in which partsOf gives them.
  // setupBoiler makes three such parts; a fourth would need a fourth entry here, or the index
  // would run past the end of the array.
  const char* pictures[] = {"RZ1T39_SF_CrabAnim%d.png", "RZ1T39_SF_FishAnim%d.png", "RZ1T39_SF_JingaAnim%d.png"};
  int which = 0;
  for (Piece* food : partsOf(k.item(Boiler), Raw)) {
    // stir is called again when the pace changes, so the old loop has to go before the new one
    // starts, or two loops would set pictures on the same piece.
    food->stopActions();
    loop(food, pictures[which++], 0, 30, delay);
  }
}

// The visible Steady flames are also the flag by which watch knows that the pot is lit, so they
// change here together with the icon, which shows only while the pot is cold. Lighting sets the
// food moving with a delay of 0.08; putting the flames out stops it where it is.
void light(Kitchen& k, bool on) {
  Piece* pot = k.item(Boiler);
  findPart(pot, Steady)->visible = on;
  k.item(HeatIcon)->visible = !on;
  if (on) return stir(k, 0.08f);
  for (Piece* food : partsOf(pot, Raw)) food->stopActions();
}

// The tongue stays at scale zero until its turn comes and then grows with the first lick. The
// endless licking is started from a call, since it could never finish as a step of the outer
// sequence. One round takes 0.35 seconds: three licks of 0.05 and two waits of 0.1.
void flare(Piece* tongue, float after) {
  const auto lick = [](float degrees, float size) { return together(rotateTo(0.05f, degrees), scaleTo(0.05f, size)); };
  tongue->scale = 0;
  tongue->run(sequence(wait(after), call([=] {
                         tongue->run(
                             forever(sequence(lick(10, 0.95f), wait(0.1f), lick(-10, 1.1f), wait(0.1f), lick(0, 1))));
                       })));
}

// Meant to run once, when watch sees the change, and not on each tick, or the countdown and the
// sound would start over again and again. The seconds come from the Boiler row of the table for
// its level, and the same number sets both the time until burning and the length of the sound.
void boilOver(Kitchen& k) {
  Piece *pot = k.item(Boiler), *flames = k.item(RedFlames);
  const Item record = BaseConfig->getItemDetails(item::Boiler);
  const int seconds = ofLevel(record, record.burnTime);
  // The order matters: a reset after burnIn would fall on the burning time just set.
  k.resetItem(pot);
  k.burnIn(pot, seconds);
  pot->run(SoundAction("SOUP BOIL_TRUCK 13.mp3", float(seconds)));
  blow(pot, Steam, true);
  stir(k, 0.025f);
  pulse(k.item(Minus), 0.1f, 0.5f);
  flames->visible = true;
  flames->opacity = 0;
  // flicker works between 175 and 255, so it waits until the fade from zero is over; both at once
  // would pull the opacity two ways.
  flames->run(sequence(fadeIn(0.5f), call([=] { flicker(flames, 175, 255, 1.5f, 2); })));
  float after = 0;
  // The delay is raised before it is passed on, so the first of the 17 tongues flares after 0.1
  // seconds and the last after 1.7, and the fire spreads.
  for (Piece* tongue : partsOf(flames, Flame)) flare(tongue, after += 0.1f);
}

// Takes back what boilOver did: the flames go out, Minus stops pulsing, and the reset of the pot
// ends its countdown to burning. The gauge is left alone and runs on.
void calm(Kitchen& k) {
  k.item(RedFlames)->restore();
  k.item(Minus)->restore();
  k.resetItem(k.item(Boiler));
}

// Flames and boiling over are touched only when what is shown differs from what the gauge says, so
// this can be called at any moment and as often as needed. A burnt pot is passed over for as long
// as it is burnt. The clamp, the reading and the tests have to keep this order.
void watch(Kitchen& k) {
  Piece *pot = k.item(Boiler), *plus = k.item(Plus);
  if (pot->isBurned) return;
  ProgressTimer* gauge = heat(k);
  // With the NoBurn booster the gauge stops at the limit: at 80.6 it is set back to 80, and as
  // boiling over needs more than 80, it can't begin.
  if (gauge->percent() > TooHot && glv.isBoosterEnable(booster::NoBurn)) {
    gauge->stopActions();
    gauge->setPercent(TooHot);
  }
  // Read only now, after the booster may have lowered the gauge; an earlier reading of 80.6 would
  // still count as too hot.
  const float degrees = gauge->percent();
  // Falling heat doesn't count even above the limit, so a tap on Minus at 90 ends the boiling over
  // at once, and a tap on Plus on the way down brings it back. While a hint is available the pot
  // doesn't boil over either.
  const bool over = degrees > TooHot && !gauge->hasAction(Down) && !hints.isHintAvailable;
  if (over != boilsOver(k)) over ? boilOver(k) : calm(k);
  if (const bool warm = degrees >= Warm; warm != findPart(pot, Steady)->visible) light(k, warm);
  // idle keeps the pulse from being started anew ten times a second while the heat stays at zero.
  if (degrees == 0 && plus->idle()) pulse(plus, 0.1f, 0.5f);
  // Called without a test of the heat, on each pass that gets this far; whether the pot can cook
  // now is left to the kitchen.
  k.start(Boiler);
}

// Sends the gauge to the end that belongs to the button. Nothing happens on a burnt pot or when
// the gauge is already at that end. A second tap in the same direction starts the 16 seconds
// afresh from where the gauge stands, so the heat then moves more slowly: Plus tapped again at 50
// leaves 50 percent for 16 seconds, about 3 a second instead of 6.
void turn(Kitchen& k, Piece* button, Turn way) {
  const float end = way == Up ? 100 : 0;
  ProgressTimer* gauge = heat(k);
  if (k.item(Boiler)->isBurned || gauge->percent() == end) return;
  // The old run has to stop before the new one starts, or the gauge would hold an Up and a Down
  // action together and hasAction would be true for both.
  gauge->stopActions();
  gauge->run(progressTo(TurningTime, end), way);
  // watch comes before restore: at zero heat it sets an idle Plus pulsing, and after restore it
  // could start that pulse again on the button just tapped.
  watch(k);
  button->restore();
  TapEffect(button);
}

}  // namespace

void setupBoiler(Kitchen& k) {
  k.station(Minus, "RZ1T39_SF_StoveMinus.png", {154, 59}, 9);
  k.station(Plus, "RZ1T39_SF_StovePlus.png", {391, 59}, 9);

  Piece* pot = k.station(Boiler, "RZ1T39_SF_BoilerPot1.png", {270, 105}, 10);
  k.ring(Boiler, {342, 119});
  const Vec2 places[] = {{35, 89}, {102, 84}, {37, 51}};
  // Three pictures for each food: the raw one, its burnt version and one in front. For i = 1 these
  // are files 5, 6 and 7, with the raw food at z 6 and the front at z 8, so that each food lies
  // between two layers.
  for (int i = 0; i < 3; ++i) {
    Piece* food =
        part(pot, format("RZ1T39_SF_BoilerPot%d.png", 2 + 3 * i), {.tag = Raw, .at = places[i], .z = 3 + 3 * i});
    food->visible = true;
    // The burnt picture is a child of the food, and burnPot looks for it there. The negated place
    // cancels the food's own offset, (-35, -89) against (35, 89), so the picture is laid out from
    // the pot's origin again.
    part(food, format("RZ1T39_SF_BoilerPot%d.png", 3 + 3 * i), {.tag = Burnt, .at = Vec2{} - places[i]});
    part(pot, format("RZ1T39_SF_BoilerPot%d.png", 4 + 3 * i), {.z = 5 + 3 * i});
  }
  steamAndSmoke(pot, pot->size().centre() + Vec2{0, 10});
  // Hidden to begin with, which watch reads as not lit, in keeping with a cold gauge.
  steady(pot, "RZ1T39_Boiler_BlueFlame%d.png", 20, {14, 18}, CornerOnCorner, 11, 0.03f)->visible = false;
  part(pot, "RZ1T39_SF_BoilerPot11.png", {.z = 12});

  Piece* flames = k.station(RedFlames, "RZ1T39_Boiler_RedFlame1.png", {269, 95}, 10);
  flames->visible = false;
  // The anchor is the point about which a piece grows and turns, so these are the roots from which
  // flare lets the tongues shoot up. There must be one for each of the 17 pictures, files 2 to 18;
  // file 1 is the station itself.
  const Vec2 roots[] = {{0.85f, 0.32f}, {0.8f, 0.25f}, {0.75f, 0.2f}, {0.63f, 0.1f},  {0.57f, 0.05f}, {0.51f, 0.05f},
                        {0.45f, 0.05f}, {0.4f, 0.05f}, {0.35f, 0.1f}, {0.3f, 0.05f},  {0.25f, 0.1f},  {0.2f, 0.15f},
                        {0.15f, 0.2f},  {0.68f, 0.1f}, {0.9f, 0.4f},  {0.12f, 0.25f}, {0.08f, 0.35f}};
  for (int i = 0; i < 17; ++i)
    part(flames, format("RZ1T39_Boiler_RedFlame%d.png", i + 2), {.tag = Flame, .anchor = roots[i]});

  Piece* back = k.station(HeatGauge, "RZ1T39_SF_StoveProgressBack.png", {260, 14}, 10);
  auto* gauge = back->add<ProgressTimer>(1, 1, ProgressTimer::Kind::Bar, "RZ1T39_SF_StoveProgress.png");
  gauge->position = back->size().centre();
  // The bar fills from its left edge and only in width: at 50 percent the left half shows.
  gauge->midpoint = {0, 0.5f};
  gauge->change = {1, 0};
  // The timer keeps a reference to the kitchen, so the gauge mustn't outlive it.
  gauge->every(0.1f, "watch", [&k](float) { watch(k); });
  k.station(HeatIcon, "CommonHeatIcon.png", {192, 119}, 12);
}

void turnUp(Kitchen& k, Piece* plus) { turn(k, plus, Up); }
void turnDown(Kitchen& k, Piece* minus) { turn(k, minus, Down); }

// Both limits count as hot. After Minus is tapped at 90 percent the red flames are gone at once,
// but the pot isn't hot again until the gauge has come down to 80.
bool isHot(const Kitchen& k) {
  const float degrees = heat(k)->percent();
  return degrees >= Warm && degrees <= TooHot && !boilsOver(k);
}

// The hand keeps clear of both ends.
int asksForHeat(const Kitchen& k) {
  // The result is the id of the piece to tap next, or 0 when the heat needs nothing. A burnt pot
  // goes first. Plus is asked for below 20 and Minus already above 60, which at the full 6.25
  // percent a second leaves 3.2 seconds before 80 is reached. Neither is asked for once the gauge
  // is moving the right way.
  const ProgressTimer* gauge = heat(k);
  if (k.item(Boiler)->isBurned) return Boiler;
  if (gauge->percent() < Warm && !gauge->hasAction(Up)) return Plus;
  return gauge->percent() > 60 && !gauge->hasAction(Down) ? Minus : 0;
}

// A visible heat icon means that the pot isn't lit, and then the food stays still. Otherwise its
// loop starts again at the usual pace.
void simmer(Kitchen& k, Piece*) {
  if (!k.item(HeatIcon)->visible) stir(k, 0.08f);
}

// Leaves flames, icon and gauge as they are in a cold pot, so that watch finds nothing to correct
// once the pot is no longer burnt, and the player has to heat it from zero. calm wouldn't do here,
// because it also resets the pot that has just burnt.
void burnPot(Kitchen& k, Piece* pot) {
  k.item(RedFlames)->restore();
  k.item(Minus)->restore();
  light(k, false);
  for (Piece* food : partsOf(pot, Raw)) findPart(food, Burnt)->visible = true;
  // Stopped before it is set, or the running action would carry the gauge on from zero.
  heat(k)->stopActions();
  heat(k)->setPercent(0);
}

}  // namespace truck39
