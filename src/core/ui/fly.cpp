/*
 * Sends icons along curved ways between a node and the counters, with tails and streaks behind
 * them. The entry points turn world positions into the layer's own space, find the counter, and
 * let shared helpers build the curve, the sprite and its sequence; the sprites remove themselves
 * at the end. The deduct functions change the balance before anything flies, while the showing
 * ones at most tell the panel to count up on arrival. Sprites and streaks are children of the
 * layer, so their sequences end with it.
 */
#include "core/ui/fly.h"

#include "core/goods/wallet.h"
#include "core/sound.h"
#include "core/ui/counter_panel.h"
#include "core/ui/layout.h"
#include "core/ui/screen.h"
#include "engine/chance.h"
#include "engine/format.h"
#include "engine/particles.h"
#include "hub/services.h"

namespace {

constexpr int flyingZ = 100000;

// The values index currencies[] and are handed to hub::counter, so the order here and the rows of
// the table must change together.
enum Kind { Coins, Diamonds, Lives };

struct Trail {
  Color3B colour;
  float fade, width;
};
constexpr Color3B gold{255, 240, 0}, turquoise{30, 246, 254}, red{231, 19, 64};

struct Currency {
  void (*sparkle)();
  const char* image;
  float scale, globalZ;
  Vec2 jitter;  // of the start
  Trail trail;
  float textSize;
  Vec2 home;  // its counter, where no panel is in sight
};
constexpr Currency currencies[] = {
    {CoinAddSparkle, "RE2_MysteryGiftCoin.png", 0.5f, 2, {25, 25}, {gold, 0.5f, 60}, 70, {704, 616}},
    {DiamondAddSparkle, "RE2_MysteryGiftDiamond.png", 0.5f, 2, {15, 10}, {turquoise, 0.5f, 60}, 70, {503, 616}},
    {HeartAddSparkle, "RE2_UITPBoxItem_2.png", 1, 1, {}, {red, 0.3f, 40}, 50, {302, 616}},
};

// Moves a place given on the working area up by HeightAdjust; x stays. With an adjustment of 40,
// the coins' home (704, 616) becomes (704, 656).
Vec2 onArea(Vec2 point) { return {point.x, HeightAdjust + point.y}; }

CommonCDPanel* panelOn(Node* layer) { return layer->child<CommonCDPanel>("CommonCDPanel"); }

// Tries the layer's panel first, then the counter the hub knows, then the fixed place. A panel
// position of (0, 0) counts as unknown and falls through to the next source. The result is in the
// layer's space.
Vec2 counterOn(Node* layer, Kind kind, Vec2 otherwise) {
  if (const CommonCDPanel* panel = panelOn(layer)) {
    const Vec2 at = kind == Coins      ? panel->getCoinEndPosi()
                    : kind == Diamonds ? panel->getDiamondEndPosi()
                                       : panel->getHeartEndPosi();
    if (at != Vec2{}) return layer->toLocal(at);
  }
  if (const Node* counter = hub::counter(layer, kind)) return layer->toLocal(counter->worldPosition());
  return onArea(otherwise);
}

// Scatters a point evenly to both sides: x = 100 with a reach of 25 lands between 75 and 125. A
// zero reach, as for lives, leaves it where it was.
Vec2 near(Vec2 point, Vec2 reach) {
  return point + Vec2{chance::between(-reach.x, reach.x), chance::between(-reach.y, reach.y)};
}

// Holds the whole way so that a sprite and its streak can be given the same one and stay together.
struct Curve {
  Vec2 from, bend, to;
  Action fly(float seconds) const { return bezierTo(seconds, from, bend, to); }
};
// Bends down and to the left of the straight way, by `least` and up to `more` beyond it.
Curve curve(Vec2 from, Vec2 to, float least, float more) {
  // From (0, 0) to (400, 200) with 100 and 50, the middle is (200, 100) and the bend lies between
  // (50, -50) and (100, 0). Both shares are drawn separately, so repeated flights differ.
  const Vec2 middle = (from + to) / 2;
  return {from, middle - Vec2{least + more * chance::share(), least + more * chance::share()}, to};
}

MSSprite* flyer(Node* layer, const std::string& image, const Curve& way, float scale, float globalZ) {
  auto sprite = picture(layer, image, way.from, {.scale = scale, .z = flyingZ});
  sprite->globalZ = globalZ;
  return sprite;
}

void addTail(Node* sprite, At at = mid()) {
  auto tail = sprite->add<ParticleSystem>(0, -1, "CoinTailParticle.plist");
  tail->position = at.on(*sprite);
  // Divides the sprite's scale out again: on a coin of 0.5 the tail gets 3, which looks like 1.5
  // on the layer. The sprite's scale must not be 0 here, which is why hopAndFly, starting from 0,
  // could not use this as it stands.
  tail->scale = 1.5f / sprite->scale.x;
}

// The streak is a node of its own beside the sprite, so it needs the same way and the same seconds
// to follow it. It stays 0.1 s longer for its end to catch up.
void addStreak(Node* layer, const Curve& way, float seconds, const Trail& trail) {
  auto streak = layer->add<MotionStreak>(flyingZ, -1, trail.fade, trail.width, trail.colour);
  streak->position = way.from;
  streak->run(sequence(way.fly(seconds), wait(0.1f), removeSelf()));
}

void showAdded(Kind kind, Node* source, Node* layer, int amount) {
  const Currency& c = currencies[kind];
  c.sparkle();
  const Vec2 from = layer->toLocal(source->worldPosition());
  Curve way = curve(from, counterOn(layer, kind, c.home), 100, 50);
  // Only the start is scattered, after the bend has been worked out from the true position.
  way.from = near(from, c.jitter);
  auto sprite = flyer(layer, c.image, way, c.scale, c.globalZ);
  addTail(sprite);
  addStreak(layer, way, 0.9f, c.trail);
  auto label = text(sprite, format("+%d", amount), right(5), int(c.textSize), {310, c.textSize},
                    {.colour = {}, .outline = {0, 0, 0}, .width = 2, .anchor = {0, 0.5f}, .align = Align::Left});
  // Undoes the icon's scale, so that the text has its stated size at the start: 1 / 0.5 = 2 on a
  // coin.
  label->scale = 1 / c.scale;
  label->globalZ = 2;

  // Lives end here: no arrival sound and no counting on the panel. The last callback below
  // therefore sees coins or diamonds alone.
  if (kind == Lives) {
    sprite->run(sequence(way.fly(0.9f), fadeTo(0.1f, 0), removeSelf()));
    return;
  }
  sprite->run(sequence(together(way.fly(0.9f), scaleTo(0.8f, 0.3f)),
                       call([] { playSound("level complete coin add new.mp3"); }), fadeTo(0.1f, 0), call([=] {
                         // Looked up anew on arrival, a second after the start, because the panel
                         // may have come or gone meanwhile.
                         CommonCDPanel* panel = panelOn(layer);
                         if (panel && kind == Coins) panel->CoinAddAction(amount);
                         if (panel && kind != Coins) panel->DiamondAddAction(amount);
                       }),
                       removeSelf()));
}

void burst(Node* layer, Vec2 at) {
  auto stars = layer->add<ParticleSystem>(99999, -1, "RD_CoinAddStar1.plist");
  stars->position = at;
  stars->globalZ = 1;
  stars->run(sequence(wait(2), removeSelf()));
  // Lasts 0.4 s in all, as long as the wide glow takes to grow, so the growth and the removal end
  // together.
  const Action flash = sequence(fadeTo(0.2f, 255), fadeTo(0.2f, 0), removeSelf());
  picture(layer, "RD_CMNCoinGlow1.png", at, {.z = 99998, .opacity = 0})->run(flash);
  auto wide = picture(layer, "RD_CMNCoinGlow2.png", at, {.scale = 0.7f, .z = 99998, .opacity = 0});
  wide->run(flash);
  wide->run(scaleTo(0.4f, 1.2f));
}

// The reverse way: from a counter, already in the layer's space, to the source. Coins alone end in
// a burst, at the very point the curve ends.
void payOut(Kind kind, Node* source, Node* layer, Vec2 from) {
  const Curve way = curve(from, layer->toLocal(source->worldPosition()), 100, 50);
  auto sprite = flyer(layer, kind == Coins ? "RE2_UITPBoxItem_0.png" : "RE2_UITPBoxItem_1.png", way, 1, 2);
  addTail(sprite, bottom(0, 5));
  addStreak(layer, way, 0.7f, {kind == Coins ? gold : turquoise, 0.3f, 40});
  sprite->run(sequence(way.fly(0.7f), call([=] {
                         if (kind == Coins) burst(layer, way.to);
                       }),
                       fadeTo(0.1f, 0), removeSelf()));
}

void hopAndFly(Node* source, Node* layer, const std::string& image, Vec2 target, bool playSound) {
  if (playSound) Sound_CoinAdd();
  const Vec2 from = layer->toLocal(source->worldPosition());
  Curve way = curve(from, target, 50, 100);
  way.from = near(from, {15, 10});
  auto sprite = flyer(layer, image, way, 0, 1);
  // The hop has no sideways or upward offset, so the sprite is back at way.from when the curve
  // starts there and doesn't jump.
  sprite->run(sequence(together(scaleTo(0.1f, 0.7f), jumpBy(0.1f, {}, 10)), wait(0.1f), way.fly(0.5f), fadeTo(0.1f, 0),
                       wait(0.15f), removeSelf()));
}

constexpr Vec2 topMiddle{IPAD_WIDTH / 2, IPAD_HEIGHT - 50};

}  // namespace

void showCoinsAdded(Node* source, Node* layer, int amount) { showAdded(Coins, source, layer, amount); }
void showDiamondsAdded(Node* source, Node* layer, int amount) { showAdded(Diamonds, source, layer, amount); }
void showLivesAdded(Node* source, Node* layer, int amount) { showAdded(Lives, source, layer, amount); }

void CoinDeductEffect(Node* source, Node* layer, double amount, Vec2 start) {
  // The cast cuts off fractions: 12.9 takes 12.
  DECCoin(int(amount));
  CoinAddSparkle();
  // A given start, in the layer's space, counts only while the layer has no panel; otherwise coins
  // would leave from somewhere other than the visible counter.
  const bool givenStart = !panelOn(layer) && start != Vec2{};
  payOut(Coins, source, layer, givenStart ? start : counterOn(layer, Coins, currencies[Coins].home));
}

void DiamondDeductEffect(Node* source, Node* layer, double amount, Vec2) {
  DECDiamond(int(amount));
  CoinAddSparkle();
  payOut(Diamonds, source, layer, counterOn(layer, Diamonds, currencies[Diamonds].home));
}

void HeartDeductEffect(Node* source, Node* layer, double amount) {
  DECHearts(int(amount));
  Sound_CoinAdd();
  const Vec2 from = counterOn(layer, Lives, currencies[Lives].home);
  // A fixed number of hearts, whatever the amount. They leave 0.015 s apart, each on its own
  // random curve, and just the first and the last carry a tail.
  constexpr int count = 4;
  for (int i = 0; i < count; ++i) {
    const Curve way = curve(from, layer->toLocal(source->worldPosition()), 100, 50);
    auto heart = flyer(layer, "RZ1_UITopPanelHeart.png", way, 0.8f, 1);
    heart->visible = false;
    if (i == 0 || i == count - 1) addTail(heart);
    heart->run(sequence(wait(0.015f * float(i)), show(), way.fly(0.3f), fadeTo(0.1f, 0), wait(0.15f), removeSelf()));
  }
}

void ItemAddEffect(Node* source, Node* layer, const std::string& image, int, Vec2 target, bool playSound) {
  // Only x decides whether there is a target, so a target on the left edge (x = 0) also goes to
  // the diamond counter. The count parameter is ignored.
  hopAndFly(source, layer, image, target.x != 0 ? onArea(target) : counterOn(layer, Diamonds, topMiddle), playSound);
}

void ItemAddEffectNew(Node* source, Node* layer, const std::string& image, int, Node* target, bool playSound) {
  const Vec2 to = target ? layer->toLocal(target->worldPosition()) : counterOn(layer, Diamonds, topMiddle);
  hopAndFly(source, layer, image, to, playSound);
}

void ItemAddEffect2(Node* source, Node* layer, const std::string& image, Vec2 target, bool sparkle, bool streak) {
  if (sparkle) CoinAddSparkle();
  const Vec2 from = layer->toLocal(source->worldPosition());
  // Unlike in ItemAddEffect, a given target is used as it is, without HeightAdjust, and the
  // fallback is the top middle without looking for a counter.
  Curve way = curve(from, target.x != 0 ? target : onArea(topMiddle), 50, 100);
  way.from = near(from, {15, 10});
  auto sprite = flyer(layer, image, way, 0.9f, 2);
  addTail(sprite);
  if (streak) addStreak(layer, way, 0.9f, {gold, 0.5f, 60});
  sprite->run(sequence(together(way.fly(0.9f), scaleTo(0.8f, 0.6f)), call([=] {
                         if (sparkle) playSound("UI BOJECT ADD SPARKLE.mp3");
                       }),
                       fadeTo(0.1f, 0), removeSelf()));
}
