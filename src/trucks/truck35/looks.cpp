/*
 * Animates the cooking of truck 35: stirring the drink, baking pastry, grilling ham, and frying
 * eggs and sausages. Each function gets the piece and the cooking time in seconds, looks up the
 * parts that layout.cpp tagged, and starts actions on them without waiting for the end. Step
 * lengths are fractions of the cooking time, so a shorter time speeds up the whole sequence
 * instead of cutting it off.
 */
#include "core/sound.h"
#include "core/ui/effects.h"
#include "engine/chance.h"
#include "trucks/kitchen/egg.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck35/ham.h"

namespace truck35 {

// ---- frozen drink

// Once around the jar, as a hand stirs.
static const std::vector<Vec2> round = {
    {0, 0},    {1, 0},    {2, 0},    {3, 0},    {4, 1},    {5, 2},    {6, 2},    {7, 2},    {8, 2},    {9, 3},
    {11, 3},   {13, 4},   {15, 4},   {16, 4},   {16, 4},   {17, 4},   {18, 4},   {20, 4},   {23, 3},   {24, 3},
    {26, 3},   {27, 2},   {28, 2},   {29, 2},   {31, 2},   {33, 2},   {35, 2},   {38, 2},   {39, 2},   {41, 2},
    {43, 1},   {45, 0},   {45, -1},  {45, -3},  {45, -4},  {45, -6},  {45, -7},  {45, -8},  {45, -9},  {45, -10},
    {45, -11}, {45, -12}, {43, -15}, {41, -17}, {39, -19}, {39, -21}, {37, -22}, {36, -23}, {35, -24}, {34, -25},
    {32, -26}, {31, -26}, {29, -27}, {28, -27}, {27, -27}, {26, -28}, {23, -30}, {21, -31}, {17, -32}, {12, -32},
    {10, -32}, {8, -32},  {5, -32},  {3, -32},  {2, -33},  {0, -33},  {-1, -32}, {-3, -31}, {-4, -29}, {-6, -27},
    {-7, -26}, {-8, -23}, {-9, -21}, {-9, -18}, {-8, -16}, {-8, -15}, {-8, -14}, {-7, -12}, {-7, -11}, {-6, -10},
    {-5, -9},  {-4, -8},  {-3, -6},  {-2, -5},  {-1, -4},  {-1, -3},  {0, -3},   {0, -1},   {0, 0}};

void stirDrink(Kitchen&, Piece* jar, float seconds) {
  // The steps add up to the cooking time: three rounds make 0.7, two moments 0.14 and one pour
  // 0.16, together 1. At 6 seconds that is 4.2 + 0.42 × 2 + 0.96 = 6. A changed share must be
  // taken from another.
  const float stirring = 0.7f / 3 * seconds, moment = 0.07f * seconds, pouring = 0.16f * seconds;
  Piece* ladle = findPart(jar, Ladle);
  // Position 0 is the drink lying in the ladle and 1 the stream, in the order in which setupDrink
  // adds them. The lambdas copy this list of pointers, because they run after the function has
  // returned.
  const std::vector<Node*> drink = ladle->children();
  const auto fill = [=] {
    ladle->setPicture("RZ1T35_DrinkJar40.png");
    drink[0]->visible = true;
  };
  const auto pour = [=] {
    drink[1]->visible = true;
    drink[0]->run(scaleTo(pouring, 0));
    drink[1]->run(sequence(rotateTo(pouring, 50), hide()));
  };
  // The path is relative and ends at {0, 0}, so a round leaves the ladle where it began and
  // repeats do not drift. The pour is started by a call just before the tilt, so stream and tilt
  // run side by side for the same time. The ladle must be back at the origin before the last two
  // rounds.
  ladle->run(sequence(splineBy(stirring, round), call(fill), moveTo(moment, {0, 90}), call(pour),
                      rotateTo(pouring, -50), together(rotateTo(moment, 0), moveTo(moment, {})),
                      call([=] { ladle->setPicture("RZ1T35_DrinkJar4.png"); }), splineBy(stirring, round),
                      splineBy(stirring, round)));
}

// ---- pastry

void bakePastry(Kitchen&, Piece* oven, float seconds) {
  playSound("OVENDOOR_TRUCK2.mp3");
  TapEffect(oven);
  turnOven(findPart(oven, Door), "RZ1T35_Oven4.png", findPart(oven, Glow), true);
  Piece* pastries = findPart(oven, Raw);
  // The scale is set to 0 first so that the pastries grow from nothing; at 6 seconds this takes
  // 0.3 seconds.
  pastries->scale = 0;
  pastries->run(backOut(scaleTo(0.05f * seconds, 1)));
}

// ---- ham

// The lid presses the ham down, and a last puff comes when it is lifted.
void grillHam(Kitchen&, Piece* grill, float seconds) {
  Piece* ham = findPart(grill, Raw);
  ham->scale = 0;
  ham->run(together(scaleTo(0.05f * seconds, 1), jumpBy(0.08f * seconds, {}, 20)));
  cookFade(ham, 0.7f * seconds, 0.4f * seconds);

  cover(findPart(grill, Lid), 0.07f * seconds, seconds, 0.05f * seconds, {7, 19});
  // The puff waits on the grill itself, apart from the actions of the ham and the lid. At 7
  // seconds it comes after 6.51, close to the end.
  grill->run(sequence(wait(0.93f * seconds), call([=] { blow(grill, Puff, true); })));
}

void fryEggs(Kitchen&, Piece* pan, float seconds) {
  crackEgg(pan, seconds, "RZ1T35_EggRaw%d.png", "RZ1T35_EggReady%d.png", 16);
}

// ---- sausages

void frySausage(Kitchen&, Piece* pan, float seconds) {
  Piece *oil = findPart(pan, Oil), *sausage = findPart(pan, Raw);
  oil->visible = true;
  loop(oil, "RZ1T35_PanOil%d.png", 1, 10, 0.1f);
  // The oil shrinks to 0.85 between 0.1 and 0.5 of the time, so at 7 seconds from 0.7 to 3.5
  // seconds.
  oil->run(sequence(wait(0.1f * seconds), scaleTo(0.4f * seconds, 0.85f)));
  blow(oil, Bubbles, true);
  cookFade(sausage, 0.8f * seconds, 0.3f * seconds);
  // A random value for each call keeps pans that fry at the same time from pulsing alike.
  pulse(sausage, -0.01f, chance::between(1.0f, 1.2f));
}

}  // namespace truck35
