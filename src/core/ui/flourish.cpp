/*
 * Puts ready-made motion on nodes that the callers supply: pops, flashes, looping frames, counting
 * labels. The functions build action sequences, hand them to a node and return at once; the motion
 * plays on afterwards, and callbacks inside the sequences use the captured pointers later. Scale
 * and rotation to return to are read while a sequence is being built, so a node caught in
 * mid-motion settles at the value it had at that moment.
 */
#include "core/ui/flourish.h"

#include <algorithm>
#include <array>
#include <cstdlib>

#include "core/keys.h"
#include "core/progress/level.h"
#include "core/sound.h"
#include "core/ui/layout.h"
#include "engine/chance.h"
#include "engine/format.h"
#include "engine/particles.h"

namespace {

// Adds to both axes instead of multiplying: 0.5 by 0.2 gives 0.7, so a small sprite swells more in
// proportion than a large one.
Scale larger(Scale scale, float by) { return {scale.x + by, scale.y + by}; }

}  // namespace

namespace Common {

void HintForItems(Node* parent, MSSprite* item) {
  const auto shown = key::HintForItems(current.RunningTruck, item->identity);
  if (shown) return;
  shown = true;

  const Vec2 at = parent->toLocal(item->worldPosition());
  // Both emitters belong to parent while the sequence that restarts them runs on item. They must
  // live until the second burst at 1.1 s; the first comes at 0.6 s, and the item is back to normal
  // at 2.0 s.
  auto first = sparks(parent, "UnlockEffectPA.plist", at, 99);
  auto second = sparks(parent, "UnlockEffectPA1.plist", at, 99);
  first->anchor = second->anchor = item->anchor;
  item->opacity = 254;  // out of play meanwhile
  item->run(sequence(wait(0.2f), scaleTo(0.4f, larger(item->scale, 0.2f)), call([=] { first->restart(); }), wait(0.5f),
                     call([=] { second->restart(); }), wait(0.5f), scaleTo(0.4f, item->scale),
                     call([=] { item->opacity = 255; })));
}

void PopupExitEffectCommon(Node* popup, Node* companion) {
  popup->stopActions();
  // The two scalings last 0.35 + 0.21 = 0.56 s, just as long as the jump, so the popup has shrunk
  // to no width when its fall ends. It then removes itself, so callers must not keep the pointer.
  popup->run(
      sequence(together(sequence(scaleTo(0.35f, 0.5f), scaleTo(0.21f, {0, 1.5f})), jumpBy(0.56f, {0, -500}, 500)),
               removeSelf()));
  if (companion) companion->run(sequence(fadeOut(0.1f), hide()));
}

void addVideoButtonEffect(Node* button) {
  // The idle check keeps a second call from stacking another endless loop, which would also take a
  // half-swollen scale as its rest size.
  if (!button || !button->idle()) return;
  // Angles are absolute, counted from the rotation at the call, so turn(0) brings the button back
  // exactly and no drift builds up over the rounds. The closing pause is drawn once, here, and
  // repeats unchanged in each round.
  const auto turn = [&](float by) { return rotateTo(0.1f, button->rotation + by); };
  button->run(forever(sequence(scaleTo(0.1f, larger(button->scale, 0.15f)), turn(-5), turn(5), turn(-5), turn(5),
                               turn(0), scaleTo(0.1f, button->scale), wait(chance::between(1.0f, 1.5f)))));
}

void addHardLevelEffect(Node* thumbnail) {
  if (!thumbnail) return;
  // The holder is itself transparent; it gives the turning glow and the flames their common place,
  // stretch and depth.
  auto holder = picture(thumbnail, "LS_HardLevelEffect.png", {75, 56}, {.scale = {1.8f, 1.5f}, .z = -4, .opacity = 0});
  picture(holder, "LS_HardLevelEffect.png", mid())->run(forever(rotateBy(3, 360)));
  auto flames = picture(holder, "HardlevelEffect_Anim0.png", mid(), {.scale = {1, 1.25f}, .z = 1});
  flames->run(forever(animate(makeAnimation("HardlevelEffect_Anim%d.png", 0, 9, 0.1f))));
}

void NewTruckOpenEffect(const std::vector<Vec2>& places, const std::vector<float>& scales, Node* parent, Vec2 burst,
                        const std::vector<MSSprite*>& pop) {
  constexpr std::array turns = {-10, 0, 5, 15, 35, 45};
  parent->run(wait(1));
  const AnimationRef opening = makeAnimation("NewTruckOpen_Anim%d.png", 0, 9, 0.1f);
  // The lists may be shorter than places: a missing scale counts as 1, a missing angle as 0.
  // Flashes start 0.12 s apart, so the third one (i = 2) appears after 0.44 s.
  for (size_t i = 0; i < places.size(); ++i) {
    auto flash = picture(parent, "NewTruckOpen_Anim0.png", places[i],
                         {.scale = i < scales.size() ? scales[i] : 1,
                          .z = 1000,
                          .rotation = i < turns.size() ? float(turns[i]) : 0,
                          .hidden = true});
    flash->run(sequence(wait(0.2f + 0.12f * float(i)), show(), animate(opening), hide(), removeSelf()));
  }
  auto* stars = sparks(parent, "Prtcl_NewTruckUnlockEffect.plist", burst, 2000);
  stars->run(sequence(wait(0.2f), call([=] {
                        stars->restart();
                        playSound("OFFER POPUP SPARKLE.mp3");
                      })));
  for (MSSprite* sprite : pop) {
    if (!sprite) continue;
    sprite->pause();  // what it did goes on afterwards
    sprite->visible = true;
    sprite->opacity = 255;
    sprite->run(sequence(wait(0.25f), scaleTo(0.15f, larger(sprite->scale, 0.14f)), scaleTo(0.25f, sprite->scale),
                         call([=] { sprite->resume(); })));
  }
}

int ChangeLabelVal(Label* label, int value, int mode, float delay) {
  constexpr int steps = 10;
  const int shown = std::atoi(label->text().c_str());
  // Whole-number division drops the rest, which the last step makes up. From 100 to 175 the step
  // is 7: nine steps reach 163, the tenth writes 175. Mode 1 counts down by a tenth of what is
  // shown, at least 1, whatever the target.
  const int step = mode == 1 ? -std::max(1, shown / steps) : (value - shown) / steps;
  for (int k = 0; k < steps; ++k) {
    label->run(sequence(wait(delay + 0.1f * float(k)), call([=] {
                          const int next = k == steps - 1 ? value : std::atoi(label->text().c_str()) + step;
                          label->setText(format("%d", next));
                        })));
  }
  return 1;
}

// Sets no starting opacity: the caller must have made the node transparent, or nothing is seen to
// change.
void OpenWithOpacity(Node* node, float delay) { node->run(sequence(wait(delay), fadeTo(0.5f, 255))); }

void addLightWithFrame(const std::string& prefix, Node* parent, Vec2 at, int first, int last, float frame, int z,
                       float scale) {
  // The prefix becomes part of a format pattern as well: "Lamp_" with first 0 shows Lamp_0.png and
  // then animates over "Lamp_%d.png". A percent sign in it would be read as a format.
  auto light = picture(parent, prefix + format("%d.png", first), at, {.scale = scale, .z = z});
  light->run(forever(animate(makeAnimation(prefix + "%d.png", first, last, frame))));
}

void addImageWithGlow(const std::string& image, const std::string& glowImage, Node* parent, Vec2 at, float pause, int z,
                      float scale) {
  picture(parent, image, at, {.scale = scale, .z = z});
  auto glow = picture(parent, glowImage, at, {.scale = scale, .z = z});
  // There is no wait after the fade-out, so the glow only blinks: with a pause of 0.5 one round
  // takes 0.54 s.
  glow->run(forever(sequence(fadeIn(0.02f), wait(pause), fadeOut(0.02f))));
}

Skeleton* addSkeleton(int character, Node* parent, const std::string& animation, Vec2 at, int z, float scaleX,
                      float scaleY) {
  constexpr std::array names = {"Fisher",
                                "Guitar Boy",
                                "Worker",
                                "Chef",
                                "Deer",
                                "Girl",
                                "Santa",
                                "Santa2",
                                "Stiting Man",
                                "Baby Girl",
                                "cat",
                                "brown bear",
                                "Bird",
                                "Stair_Girl",
                                "brown wolf",
                                "White Wolf",
                                "stand boy animation",
                                "Baby Dog",
                                "SmallBoy"};
  // Characters count from 1, so 3 picks names[2], "Worker". The range check keeps other numbers
  // from reading outside the array; the order of the names is therefore part of the interface.
  const char* name = character >= 1 && character <= int(names.size()) ? names[character - 1] : "";
  auto skeleton = figure(parent, name, at, {.scale = {scaleX, scaleY}, .z = z});
  skeleton->setAnimation(0, animation, true);
  return skeleton;
}

// Remembers no earlier state: resuming also calls resume() on a descendant that something else had
// paused before.
void pauseResumeRecursive(Node* node, bool pause) {
  if (pause)
    node->pause();
  else
    node->resume();
  for (Node* child : node->children()) pauseResumeRecursive(child, pause);
}

}  // namespace Common
