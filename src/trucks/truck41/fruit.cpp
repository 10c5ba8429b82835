/*
 * Builds the juice corner of the kitchen and runs its supply of fruit. Each filling that really
 * starts adds one to the basket's actionStep and takes some fruit out of the picture; the last one
 * sets the bell ringing. A tap on the ringing bell sends the deer across the screen, and the
 * basket is restored once its box has landed. The basket's actionStep and the bell's isItemReady
 * are the shared state: squeezing, calling the deer and the choice of what to tap next all read
 * them.
 */
#include <algorithm>

#include "core/progress/truck.h"
#include "core/ui/effects.h"
#include "core/ui/screen.h"
#include "engine/chance.h"
#include "engine/log.h"
#include "engine/skeleton.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck41/noodles.h"

// One basket of fruit for three juices. When it is empty a bell rings, and calls the deer that brings more.

namespace truck41 {

namespace {

// The highest tag in heap[] of setupBasket. squeeze scales the fillings used so far to this range,
// so the constant and the tags must change together.
constexpr int Heaps = 9;  // that vanish one by one
// 200 to the right of the screen, at the height where the deer later stops, so that it walks in
// level.
constexpr Vec2 deerComesFrom{IPAD_WIDTH + 200, 265};

// Looks up the capacity for the fruit's current level anew on each call, so no copy of it can go
// stale after an upgrade.
int fillings() {
  const Item record = BaseConfig->getItemDetails(item::Fruit);
  return ofLevel(record, record.capacity);
}

// actionStep counts the fillings already taken: with a capacity of 9 there is fruit at 8 and none
// at 9.
bool hasFruit(const Kitchen& k) { return k.item(Fruit)->actionStep < fillings(); }
// The first glass stands for all three: either it is busy itself or one of the others is at work.
bool juicing(const Kitchen& k) { return k.item(Glass)->isBusy || k.othersWork(k.item(Glass)); }

// Switches the sign and the state together, so a bell that rocks is also one that callDeer
// accepts.
void ring(Piece* bell, bool on) {
  auto* figure = bell->child<Skeleton>(BellFigure);
  bell->isItemReady = on;
  figure->setAnimation(1, on ? "animation" : "Idle", true);
  // The old rocking has to end before the angle is reset, or it would go on turning the figure and
  // the bell could stop aslant.
  figure->stopActions();
  figure->rotation = 0;
  if (on) rock(figure, 10, 0.1f);
}

void setupBasket(Kitchen& k) {
  Piece* basket = k.station(Fruit, "RZ1T41_JuiceRaw1.png", {984, 33}, 10);
  // Entry i is the tag of picture i + 2. Pieces with the same tag vanish together: both pictures
  // tagged 5 go in one step. Picture 15 below gets no tag from this list.
  const int heap[] = {9, 8, 7, 6, 5, 5, 4, 4, 3, 1, 2, 3, 1};
  for (int i = 0; i < 13; ++i) part(basket, format("RZ1T41_JuiceRaw%d.png", i + 2), {.tag = heap[i]});
  part(basket, "RZ1T41_JuiceRaw15.png");
  k.needs(basket, item::Fruit);

  // The box waits unseen at the point where the deer's load is when it stops; callDeer shows it
  // there and lowers it into the basket.
  Piece* box = k.station(FruitBox, "RZ1T41_JuiceRaw2.png", {970, 462}, 50);
  box->scale = 0.8f;
  box->visible = false;

  // The figure moves, and its place is tapped.
  Piece* bell = k.station(Bell, "RZ1T41_Bell.png", {946, 135}, 10, {0.5f, 0});
  // The size has to be read while the bell still has its picture. It is then set by hand, so the
  // piece keeps an area to tap although only the figure inside is drawn.
  const Size place = bell->size();
  bell->setPicture(nullptr);
  bell->setSize(place);
  bell->add<Skeleton>(0, BellFigure, "Bell.skel", "Bell.atlas")->position = {place.width / 2, 0};

  // One figure serves all visits. It is hidden between them and put back at its starting point by
  // callDeer.
  auto* deer = k.add<Skeleton>(5, DeerFigure, "Deer_Truck.skel", "Deer_Truck.atlas");
  deer->setAnimation(1, "Idle", true);
  deer->scale = 0.65f;
  deer->position = deerComesFrom;
  deer->visible = false;
}

}  // namespace

void setupJuice(Kitchen& k) {
  Piece* juicer = k.station(Juicer, "RZ1T41_JuiceMachine1.png", {997, 211}, 10, {0.4f, 0.1f});
  parts(juicer, {{.files = {2, 10}, .tag = Pulp, .z = 10, .hidden = true}, {.files = 11, .z = 10}});
  k.needs(juicer, item::Juicer);

  const Spot spots[] = {{961, 306, 0.9f}, {883, 304, 0.9f}, {914, 232}};
  const Vec2 rings[] = {{988, 341}, {898, 327}, {933, 239}};
  for (int i = 0; i < 3; ++i) {  // each has its own juice, so all are there from the start
    // The three glasses take the ids Glass, Glass + 1 and Glass + 2, so these must stay free for
    // them.
    Piece* glass = k.station(Glass + i, "RZ1T41_JuiceGlass1.png", {spots[i].x, spots[i].y}, 7 + i, {0.45f, 0.2f});
    glass->index = i;
    glass->scale = spots[i].scale;
    k.ring(Glass + i, rings[i]);
    // Picture and juice both follow from i, which needs raspberry, orange and kiwi to be
    // consecutive: glass 1 gets picture 3 and the tag raspberry + 1.
    part(glass, format("RZ1T41_JuiceGlass%d.png", i + 2), {.tag = raspberry + i, .anchor = {0.4f, 0.25f}});
  }

  // At level 0 the first picture is used, since there is none numbered 0; level 2 gives
  // JuiceStorage2. The board depends on the juicer, while the places on it depend on the storage
  // item.
  Piece* board = k.prop(format("RZ1T41_JuiceStorage%d.png", std::max(1, k.levelOf(item::JuiceStorage))), {757, 345}, 4);
  k.needs(board, item::Juicer);
  // Relative to the board, not to the screen, because the row is placed on it.
  const std::vector<Spot> places = {{104, -3, 0.85f}, {50, -3, 0.85f}, {-4, -3, 0.85f}};
  for (Piece* glass : k.row({JuicePlace, 3}, "RZ1T41_JuiceGlass1.png", places,
                            {.z = 2, .item = item::JuiceStorage, .anchor = {0.5f, 0.25f}, .zStep = 1, .on = board})) {
    parts(glass, {{2, raspberry}, {3, orange}, {4, kiwi}});
    glass->ignoreAnchor = true;
    glass->rotation = -10;
    glass->visible = false;  // there only with a juice in it
  }
  setupBasket(k);
}

// ---- fruit

void squeeze(Kitchen& k, Piece* basket) {
  if (!hasFruit(k) || juicing(k)) return;
  // start gives no result that is used here, so the state is read again afterwards. A tap that
  // starts nothing returns before the count and costs no fruit.
  k.start(Glass);
  if (!juicing(k)) return;  // all are full
  ++basket->actionStep;
  // Turns the fillings used into a tag. With 9 fillings the third gives 3 * 9 / 9 = 3, and both
  // pieces tagged 3 vanish. The last filling gives 9 whatever the capacity. hasFruit has already
  // ruled out a capacity of zero, so the division is defined.
  for (Piece* fruit : partsOf(basket, basket->actionStep * Heaps / fillings())) fruit->visible = false;
  if (!hasFruit(k)) ring(k.item(Bell), true);
}

void callDeer(Kitchen& k, Piece* bell) {
  if (!bell->isItemReady) return;
  // Switched off before the deer sets out, so a second tap on the way does nothing.
  ring(bell, false);
  auto* deer = k.child<Skeleton>(DeerFigure);
  Piece *basket = k.item(Fruit), *box = k.item(FruitBox);
  const Action walk = call([=] { deer->setAnimation(0, "Walk", true); });
  // Runs when the deer has stopped. The box in its hands is hidden in the same moment as the
  // separate box appears, so the load seems to change hands.
  const auto unload = [=] {
    deer->setAnimation(0, "Idle", true);
    HideSlot(deer, "FullBox");
    // Basket and box are restored only after the box has moved for one second. Until then hasFruit
    // stays false and no juice can be started.
    box->run(sequence(show(), moveTo(1, {963, 76}), call([=] {
                        box->restore();
                        basket->restore();
                      })));
  };
  // A deer still on its way out is stopped first, so that two walks never pull at its position.
  deer->stopActions();
  deer->position = deerComesFrom;
  // The wait of 2 seconds covers the one second in which the box comes down. The steps run after
  // this function has returned, which is why the lambdas hold copies of the pointers. The way out
  // ends one figure width left of the screen's edge.
  deer->run(sequence(walk, show(), moveTo(1, {985, 265}), call(unload), wait(2), walk,
                     moveTo(4, {-deer->box().size.width, 265}), hide(), call([=] { ShowSlot(deer, "FullBox"); })));
}

int asksForFruit(const Kitchen& k) {
  // The bell comes first, as the basket is empty while it rings. While the deer is bringing fruit
  // neither condition holds and the answer is 0, meaning nothing to tap.
  if (k.item(Bell)->isItemReady) return Bell;
  return hasFruit(k) && !juicing(k) ? Fruit : 0;
}

// ---- the juicer

void runJuicer(Kitchen& k, Piece* glass, float seconds) {
  // If another glass is at work the juicer is running already; going on would start its sound and
  // pulse a second time.
  if (k.othersWork(glass)) return;
  Piece* juicer = k.item(Juicer);
  juicer->run(SoundAction("MIXER RUN_TRUCK 7.mp3", seconds));
  pulse(juicer, -0.03f, 0.07f);
  float after = 0;
  // The pieces drop one after another, starting at 0, 0.015, 0.03 seconds and so on, from random
  // heights between 80 and 130. Each falls for a tenth of the run: 0.5 seconds when the juicer
  // runs for 5.
  for (Piece* fruit : partsOf(juicer, Pulp)) {
    fruit->position = {10, chance::between(80.0f, 130.0f)};
    fruit->run(sequence(wait(after), show(), moveTo(0.1f * seconds, {}), hide()));
    after += 0.015f;
  }
}

}  // namespace truck41
