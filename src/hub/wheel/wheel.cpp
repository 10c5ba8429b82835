/*
 * Builds a wheel of prizes and turns it until a chosen segment stops under the pin. The disc is
 * made in build(), so show() and spin() come after it. The caller picks the winning segment;
 * spin() only animates towards it and then calls back.
 */
#include "hub/wheel/wheel.h"

#include <cmath>
#include <numbers>
#include <utility>

#include "core/goods/boosters.h"
#include "core/ui/effects.h"
#include "engine/chance.h"
#include "engine/format.h"

namespace {

constexpr float step = 360.0f / segments;

// 0 degrees gives {0, radius} and 90 gives {radius, 0}, hence sine for x and cosine for y.
Vec2 onCircle(float radius, float degrees) {  // from the top clockwise
  const float turn = degrees * std::numbers::pi_v<float> / 180;
  return {radius * std::sin(turn), radius * std::cos(turn)};
}

}  // namespace

void Wheel::build() {
  picture(this, rim, Vec2{});
  addLights();
  disc = picture(this, "TLV_LuckySpinRound.png", Vec2{});
  picture(this, "TLV_LuckySpinMiddleTopFRM1.png", Vec2{})
      ->run(forever(animate(makeAnimation("TLV_LuckySpinMiddleTopFRM%d.png", 1, 2, 0.2f))));
  picture(this, "TLV_LuckySpinSelection.png", {0, 135});
  pin = picture(this, "TLV_LuckySpinAroow.png", {0, 205}, {.anchor = {0.5f, 0.7f}, .z = 5});
  picture(this, "TLV_LuckySpinMiddleTop2.png", Vec2{}, {.z = 5});
}

void Wheel::addLights() {
  constexpr int count = 12;
  for (int i = 0; i < count; ++i) {
    const int kind = i % 3 ? 1 : 0;
    MSSprite* light =
        picture(this, format("TLV_LuckyOuterLight%d.png", kind), onCircle(215, 360.0f / count * float(i)));
    MSSprite* lit = picture(light, format("TLV_LuckyOuterLight%d_%d.png", 0, kind), mid(), {.hidden = true});
    // Light i starts 0.1 s after the one before it, then shines for 0.2 s in every 1.3 s. The
    // twelfth goes out at 1.3 s, just as the first comes on again.
    lit->run(sequence(wait(0.1f * float(i)),
                      call([lit] { lit->run(forever(sequence(::show(), wait(0.2f), hide(), wait(1.1f)))); })));
  }
}

void Wheel::show(Prizes table) {
  const Gifts all = prizesOf(table);
  for (int i = 0; i < segments; ++i) addSegment(i, all[size_t(i)]);
}

void Wheel::addSegment(int place, const Gift& prize) {
  // A reference to the slot, so that the next table can find and remove this node.
  Node*& segment = prizes[size_t(place)];
  if (segment) segment->remove();
  segment = disc->add();
  segment->position = disc->size().centre();
  segment->rotation = step * float(place);
  if (place == 0) {
    picture(segment, "TLV_JackPot.png", {0, 160}, {.fit = 80});
    return;
  }
  MSSprite* icon = picture(segment, getBoosterIMGBig(prize.code, false), {0, 150}, {.fit = 62});
  const Good good = goodOf(prize.code);
  if (good == Good::Diamonds || good == Good::Coins)
    addGliter(icon, {{20, 40}, {45, 55}, {60, 35}, {40, 20}}, good == Good::Coins, 1.5f);
  text(segment, format(lasts(prize.code) ? "%dm" : "%d", prize.amount), {0, 98}, 32, {66, 32},
       {.colour = {95, 35, 217}});
}

// ---- turning

void Wheel::spin(int segment, std::function<void()> stopped) {
  constexpr float whole = 360, windUp = 180;
  // Whole turns left from earlier spins would make the second turn below run backwards.
  disc->rotation = std::fmod(disc->rotation, whole);
  // Segment k lies k steps clockwise and needs the remaining steps to reach the top: with 8
  // segments, segment 3 sits at 135 and turns 225 more. The first two turns bring the disc
  // upright, so only this one decides where it stops.
  const float turns = whole * float(chance::between(9, 14)), last = step * float((segments - segment) % segments);
  disc->run(sequence(easeInOut(rotateBy(1, -windUp)), expoIn(rotateBy(1, whole + windUp - disc->rotation)),
                     expoOut(rotateBy(6, turns + last)), wait(0.3f), call(std::move(stopped))));
  swingPin();
}

void Wheel::swingPin() {
  constexpr struct {
    unsigned times;
    float degrees, seconds, ease;
  } swings[] = {{6, 15, 0.1f, 2}, {5, -20, 0.1f, 0.5f}, {10, -15, 0.1f, 1}, {10, -10, 0.1f, 1}, {2, -10, 0.2f, 1}};
  std::vector<Action> all;
  for (const auto& [times, degrees, seconds, ease] : swings) {
    all.push_back(
        repeat(times, sequence(easeInOut(rotateTo(seconds, degrees), ease), easeInOut(rotateTo(seconds, 0), ease))));
    // The pause comes once, after the wind-up swings. With it the pin moves for 7.6 s and rests
    // shortly before the disc does.
    if (all.size() == 1) all.push_back(wait(0.6f));
  }
  pin->run(inOrder(std::move(all)));
  pin->run(SoundAction("wheel spin.mp3", 6.8f, true));
}
