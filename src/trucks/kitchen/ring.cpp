/*
 * Keeps one ring for each cooker id in clocks, together with the scale it has when shown. ring()
 * builds it at scale 0; starting to cook or burn turns it to the fitting look, fills it and lets
 * it grow, and stopping shrinks it again. A station without a ring is passed over, so callers
 * needn't check.
 */
#include "core/ui/layout.h"
#include "engine/format.h"
#include "engine/progress.h"
#include "play/items.h"
#include "trucks/kitchen/kitchen.h"

// The ring beside a cooker shows how far the food is, then how near it is to burning. It only shows: what happens to
// the food runs on the cooker.

namespace {
enum { Top = 1010, Fire = 1020, Fill = 1030, Glow = 1040, Frost = 1050 };

// The values are part of the file names: Burns, 2, leads to "CommonProgressBack2.png".
enum Look { Cooks = 1, Burns, Freezes };

ProgressTimer* turnTo(MSSprite* ring, Look look) {
  ring->setPicture(format("CommonProgressBack%d.png", look));
  ring->child<MSSprite>(Top)->setPicture(look == Freezes ? "CommonProgressTop3.png" : "CommonProgressTop1.png");
  auto* fill = ring->child<ProgressTimer>(Fill);
  fill->stopActions();
  fill->setPicture(format("CommonProgressFillNew%d.png", look));
  fill->setPercent(0);
  return fill;
}

void putOut(MSSprite* ring) {
  for (int tag : {Fire, Glow}) {
    Node* light = ring->child(tag);
    // Glow is built only for cookers that freeze, so other rings have none.
    if (!light) continue;
    light->stopActions();
    light->visible = false;
  }
  blow(ring, Frost, false);
}

void freeze(MSSprite* ring) {
  Node* glow = ring->child(Glow);
  glow->visible = true;
  // Equal limits make an even rhythm of one second each way.
  flicker(glow, 150, 255, 1, 1);
  blow(ring, Frost, true);
}

}  // namespace

void Kitchen::ring(int cooker, Vec2 at, float size) {
  MSSprite* back = picture(playArea, "CommonProgressBack1.png", at, {.scale = 0, .z = 110});
  auto* fill = back->add<ProgressTimer>(1, Fill, ProgressTimer::Kind::Ring, "CommonProgressFillNew1.png");
  fill->position = back->size().centre();
  picture(back, "CommonProgressTop1.png", mid(), {.z = 10, .tag = Top});
  picture(back, "CommonProgressFire1.png", {30, 49}, {.z = -1, .tag = Fire, .hidden = true});
  // The cooker must be known by now, or its ring gets no Glow, which freeze() uses without a
  // check.
  if (const Cooker* fridge = cookerOf(cooker); fridge && fridge->freezes) {
    picture(back, "RZ1_FreezProcessGlow.png", mid(), {.z = -1, .tag = Glow, .hidden = true});
    effect(back, "RZ1_DirozerFreezProcess.plist", back->size().centre() + Vec2{0, 10}, Frost, 1, -1);
  }
  clocks[cooker] = {back, size};
}

void Kitchen::rings(int firstCooker, const std::vector<Vec2>& places, float size) {
  for (const Vec2 at : places) ring(firstCooker++, at, size);
}

MSSprite* Kitchen::ringOf(int id) const {
  const auto found = clocks.find(id);
  return found == clocks.end() ? nullptr : found->second.first;
}

void Kitchen::startItemProgress(Piece* pan, float seconds, bool mayBurn) {
  MSSprite* ring = ringOf(pan->identity);
  if (!ring) return;
  burning.ProgressITEM.insert_or_assign(pan, std::pair{ring, mayBurn});
  BurnEffectStopCommon(ring);
  ring->stopActions();
  ring->scale = 0;
  // In lessons the ring may stay at scale 0, while the fill runs on unseen.
  if (!hints.isHintAvailable || rules.ringInLessons) ring->run(backOut(scaleTo(0.2f, clocks[pan->identity].second)));
  putOut(ring);
  turnTo(ring, Cooks)->run(sequence(progressTo(seconds, 100), call([=] { ring->run(backIn(scaleTo(0.1f, 0))); })));
}

void Kitchen::startBurnProgress(Piece* pan, int seconds, bool frost) {
  MSSprite* ring = ringOf(pan->identity);
  if (!ring) return;
  BurnEffectCommon(ring);
  // Drops the shrinking that the end of cooking may have begun, so it can't work against the new
  // growth.
  ring->stopActions();
  ring->run(sequence(backIn(scaleTo(0.1f, 0)), backOut(scaleTo(0.1f, clocks[pan->identity].second))));
  turnTo(ring, frost ? Freezes : Burns)->run(progressTo(float(seconds), 100));
  if (frost) return freeze(ring);
  Node* fire = ring->child(Fire);
  loop(fire, "CommonProgressFire%d.png", 1, 10, 0.03f);
  // The flames already loop while hidden. If the percentage were 60, a burn of 10 seconds would
  // show them after 6.
  fire->run(sequence(wait(float(seconds * FireAniStartPercentage / 100)), show()));
}

void Kitchen::stopItemProgress(const MSSprite* item) {
  MSSprite* ring = ringOf(item->identity);
  if (!ring) return;
  ring->stopActions();
  ring->run(backIn(scaleTo(0.2f, 0)));
  // Stops the call at the end of the fill too, which would otherwise shrink the ring later.
  ring->child(Fill)->stopActions();
  putOut(ring);
}
