/*
 * Shows a banner for an unlocked achievement that comes, stays and goes by itself.
 * AchievementUnlocked waits half a second on the given node and then builds a layer with dimmer,
 * confetti, box and stars. Nothing hands over from one part to the next: each runs its own timed
 * actions from the same start, so a change to one duration must be matched in the others.
 */
#include "core/popups.h"
#include "core/sound.h"
#include "core/tags.h"
#include "core/ui/hints.h"
#include "core/ui/layout.h"
#include "core/ui/screen.h"
#include "engine/format.h"
#include "engine/particles.h"

namespace {

void showStars(Node* box) {
  for (const float x : {38.0f, 447.0f}) {
    // The stars start unseen and wait 0.4 seconds, until the box has finished its slide of 0.3.
    auto star = picture(box, "New_ACU_Star.png", {x, 101}, {.scale = 1.5f, .opacity = 0});
    star->run(sequence(wait(0.4f), together(fadeIn(0.1f), sequence(scaleTo(0.15f, 0.8f), scaleTo(0.15f, 1)))));
  }
}

void throwConfetti(Node* layer) {
  for (int file = 1; file <= 6; ++file) {
    for (const bool right : {true, false}) {
      auto confetti = layer->add<ParticleSystem>(0, -1, format("ComParticleLeft%d.plist", file));
      confetti->position = {right ? 797.0f : 344.0f, -HeightAdjust};
      // Both sides use the same six files; the left one is mirrored. An angle of 60 becomes 120,
      // and the sideways pull changes its sign.
      if (!right) {
        confetti->angle = 180 - confetti->angle;
        confetti->gravity.x = -confetti->gravity.x;
      }
      confetti->total = 350;
      // Held back until the restart 0.3 seconds later, when the box arrives.
      confetti->stopEmission();
      confetti->run(sequence(wait(0.3f), call([=] { confetti->restart(); })));
    }
  }
}

void showBanner(Node* node, const std::string& title) {
  auto layer = node->add<Layer>(1000000, screens::Achieved);
  layer->name = "UnlockLayer";
  const Size whole = Size{IPAD_WIDTH1, IPAD_HEIGHT1} * 1.1f;
  auto dimmer = slice(layer, "Sc9_Complete_PopupBg.png", {568, 320}, whole, {.opacity = 200});
  dimmer->run(sequence(wait(4), hide()));
  throwConfetti(layer);

  auto box = slice(layer, "JQ1_RE_CMNSC9Box1.png", {568, -180}, {486, 136}, {.scale = 0.8f, .name = "AchPopup"});
  figure(box, "Achivement_Horn", mid(14, -110), {.z = -1})->setAnimation(0, "animation", false);
  slice(box, "JQ1_RE_CMNSC9Box4.png", mid(), box->size());
  auto head = text(box, "Achievement Unlocked!", top(0, -35), 60, {270, 55}, {.colour = CMNTextColor});
  head->scale = 0;
  head->run(sequence(wait(0.5f), scaleTo(0.1f, 1.3f), backOut(scaleTo(0.15f, 0.9f)), backOut(scaleTo(0.15f, 1))));
  text(box, title, mid(0, -20), 60, {270, 55}, {.colour = CMNTextColor});
  showStars(box);

  // The box is gone after 0.3 + 3 + 0.5 = 3.8 seconds and the dimmer hides at 4. The layer removes
  // itself at 4.5, and everything in it goes too, so it must stay the longest.
  box->run(sequence(together(backOut(moveTo(0.3f, {568, 320})), scaleTo(0.3f, 1)), wait(3),
                    backIn(moveTo(0.5f, {568, -380}))));
  layer->run(sequence(wait(0.3f), call([] { playSound("achievement sparkle.mp3"); }), wait(4.2f), removeSelf()));
}

}  // namespace

void AchievementUnlocked(Node* node, const std::string& title) {
  // The hint is looked for after the wait, not at the call, since one may have appeared meanwhile.
  // The title is captured as a copy because the caller's string may be gone by then.
  node->run(sequence(wait(0.5f), call([=] {
                       if (!hints.isHintAvailable) showBanner(node, title);
                     })));
}
