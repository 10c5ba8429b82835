/*
 * Plays the flight of a new booster's picture from the middle of the screen to its target, with
 * rays, stars, a tail and a streak. The parts run on separate timers that are tuned to each other,
 * so a change to one time needs the others checked. Picture and streak remove themselves at the
 * end.
 */
#include "core/sound.h"
#include "core/ui/layout.h"
#include "core/ui/screen.h"
#include "engine/log.h"
#include "engine/particles.h"
#include "hub/tour/tour.h"

namespace {

constexpr float leaves = 1.5f, flight = 0.7f;  // seconds

void addRays(Node* sprite) {
  for (const int ray : {0, 1}) {
    // Rays get z -4 and -3, the stars -2 and -1, which puts them all behind the picture.
    MSSprite* light = picture(sprite, format("RE2_SpinCollectRay_%d.png", ray), mid(), {.z = ray - 4});
    light->run(sequence(wait(1.45f), fadeOut(1)));
    if (ray == 1) light->run(forever(rotateBy(30, 360)));
  }
}

void addStars(Node* sprite) {
  for (const int kind : {1, 2}) {
    auto* stars = sprite->add<ParticleSystem>(kind - 3, -1, format("RD_LCCoinBackStar%d.plist", kind));
    stars->position = sprite->size().centre();
    stars->positionVar = {35, 35};
    stars->total = 35;
    stars->lifeVar = 1;
    stars->glow = true;
    stars->run(sequence(wait(leaves + 0.45f), call([stars] { stars->stopEmission(); })));
  }
  // Silent at first; it takes over at 1.95 seconds, in mid-flight, just when the stars stop.
  auto* tail = sprite->add<ParticleSystem>(-1, -1, "CoinTailParticle.plist");
  tail->position = sprite->size().centre();
  tail->stopEmission();
  tail->run(sequence(wait(leaves + 0.45f), call([tail] { tail->restart(); })));
}

}  // namespace

void BoosterUnlockEffect(Node* panel, const std::string& image, Vec2 target, float size) {
  const Vec2 middle{IPAD_WIDTH / 2, IPAD_HEIGHT / 2};
  MSSprite* sprite = picture(panel, image, middle, {.scale = 0, .z = 10000});
  sprite->globalZ = 2;
  // The steps before the move add up to `leaves`: 0.25 + 1 + 0.25 = 1.5 seconds, when the streak
  // sets off too.
  sprite->run(sequence(wait(0.25f), backOut(scaleTo(1, size)), wait(0.25f),
                       together(moveTo(flight, target), scaleTo(0.75f, 0.55f)), fadeOut(0.1f), removeSelf()));
  sprite->run(sequence(wait(0.25f), call([] { playSound("CANDY UNLOCK SPARKLE.mp3"); })));
  addRays(sprite);
  addStars(sprite);

  auto* streak = panel->add<MotionStreak>(9999, -1, 0.5f, 60.0f, Color3B{255, 240, 0});
  streak->globalZ = 1;
  streak->position = middle;
  streak->run(sequence(wait(leaves), moveTo(flight, target), wait(0.1f), removeSelf()));
}
