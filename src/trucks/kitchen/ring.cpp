#include "core/layout.h"
#include "engine/log.h"
#include "engine/progress.h"
#include "play/items.h"
#include "trucks/kitchen/kitchen.h"

// The ring beside a cooker shows how far the food is, then how near it is to burning. It only shows: what happens to
// the food runs on the cooker.

namespace {
enum { Top = 1010, Fire = 1020, Fill = 1030 };

ProgressTimer* turnTo(MSSprite* ring, int look) {
  ring->setPicture(format("CommonProgressBack%d.png", look));
  ring->child<MSSprite>(Top)->setPicture("CommonProgressTop1.png");
  auto* fill = ring->child<ProgressTimer>(Fill);
  fill->stopActions();
  fill->setPicture(format("CommonProgressFillNew%d.png", look));
  fill->setPercent(0);
  return fill;
}

void putOut(MSSprite* ring) {
  Node* fire = ring->child(Fire);
  fire->stopActions();
  fire->visible = false;
}

}  // namespace

void Kitchen::ring(int cooker, Vec2 at, float size) {
  MSSprite* back = picture(playArea, "CommonProgressBack1.png", at, {.scale = 0, .z = 110});
  auto* fill = back->add<ProgressTimer>(1, Fill, ProgressTimer::Kind::Ring, "CommonProgressFillNew1.png");
  fill->position = back->size().centre();
  picture(back, "CommonProgressTop1.png", mid(), {.z = 10, .tag = Top});
  picture(back, "CommonProgressFire1.png", {30, 49}, {.z = -1, .tag = Fire, .hidden = true});
  rings[cooker] = {back, size};
}

MSSprite* Kitchen::ringOf(int id) const {
  const auto found = rings.find(id);
  return found == rings.end() ? nullptr : found->second.first;
}

void Kitchen::startItemProgress(Piece* pan, float seconds, bool mayBurn) {
  MSSprite* ring = ringOf(pan->identity);
  if (!ring) return;
  burning.ProgressITEM.insert_or_assign(pan, std::pair{ring, mayBurn});
  BurnEffectStopCommon(ring);
  ring->stopActions();
  ring->scale = 0;
  if (!hints.isHintAvailable || rules.ringInLessons) ring->run(backOut(scaleTo(0.2f, rings[pan->identity].second)));
  putOut(ring);
  turnTo(ring, 1)->run(sequence(progressFromTo(seconds, 0, 100), call([=] { ring->run(backIn(scaleTo(0.1f, 0))); })));
}

void Kitchen::startBurnProgress(Piece* pan, int seconds) {
  MSSprite* ring = ringOf(pan->identity);
  if (!ring) return;
  BurnEffectCommon(ring);
  ring->stopActions();
  ring->run(sequence(backIn(scaleTo(0.1f, 0)), backOut(scaleTo(0.1f, rings[pan->identity].second))));
  Node* fire = ring->child(Fire);
  loop(fire, "CommonProgressFire%d.png", 1, 10, 0.03f);
  fire->run(sequence(wait(float(seconds * FireAniStartPercentage / 100)), show()));
  turnTo(ring, 2)->run(progressFromTo(float(seconds), 0, 100));
}

void Kitchen::stopItemProgress(MSSprite* item) {
  MSSprite* ring = ringOf(item->identity);
  if (!ring) return;
  ring->stopActions();
  ring->run(backIn(scaleTo(0.2f, 0)));
  ring->child(Fill)->stopActions();
  putOut(ring);
}
