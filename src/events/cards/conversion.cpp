/*
 * Plays the change of a wild card into a chosen card. The card is booked at once, and the rest is
 * show: the wild card rises to the middle, spins, reveals the face and flies to its truck. The
 * times at the top drive several animations that run side by side and must add up alike. flyTo
 * ends the show by unlocking the strip, refreshing the truck and removing the stage.
 */
#include <utility>

#include "core/progress/progress.h"
#include "core/sound.h"
#include "core/ui/effects.h"
#include "engine/format.h"
#include "events/cards/album.h"
#include "events/cards/drawing.h"

// A wild card turns into one that the player misses, before his eyes, and flies to its truck.

namespace {

constexpr float rise = 0.4f, rest = 0.3f, spin = 1.8f, admire = 0.8f, fly = 0.7f;

// Each look stays 1.8 / 36 = 0.05 seconds. The pictures come as 2 to 6 and then 1, so a round ends
// on the one it began with.
Action changeLook(MSSprite* wild) {
  constexpr int looks = 6, rounds = 6;
  std::vector<Action> steps;
  for (int look = 1; look <= looks; ++look) {
    steps.push_back(call([=] { wild->setPicture(format("CCE_PA_Card_Wild_%d.png", look % looks + 1)); }));
    steps.push_back(wait(spin / (looks * rounds)));
  }
  return repeat(rounds, inOrder(std::move(steps)));
}

// It turns so quickly that only a blur is seen behind it.
void addBlur(Node* wild) {
  MSSprite* blur = picture(wild, "CCE_PA_Card_Wild_Blur2.png", mid(), {.z = -1});
  // Three turns of 0.3 seconds, run twice, fill the 1.8 seconds of the spin.
  const Action turns = repeat(3, sequence(scaleTo(0.15f, {0.2f, 1}), scaleTo(0.15f, 1)));
  blur->run(sequence(turns, call([blur] { blur->setPicture("CCE_PA_Card_Wild_Blur1.png"); }), turns));
  blur->run(sequence(wait(spin - 0.3f), fadeTo(0.3f, 0), removeSelf()));
}

}  // namespace

void CCEvent_PAPopup::WildCardToConvertCardAction(const Card& into) {
  if (!useWildCard(into)) return;
  showWildCards();
  // Stays off until flyTo has landed the card.
  strip->enabled = false;
  constexpr float before = rise + rest + spin + admire;
  mainLayer->run(wait(before + fly));

  auto* stage = add<Layer>(100);
  SC9Sprite* dark = slice(stage, "Sc9_Complete_PopupBg.png", {568, 320}, background->size(), {.opacity = 0});
  // 0.25 + 2.85 + 0.2 makes 3.3 seconds, so the dark is gone just when the flight starts.
  dark->run(sequence(fadeTo(0.25f, 255), wait(before - 0.45f), fadeTo(0.2f, 0)));

  MSSprite* wild = picture(stage, "CCE_PA_Card_Wild_1.png", wildCards->position, {.scale = 0.15f});
  MSSprite* face = addCard(wild, into, mid(), {.scale = 1.01f, .z = 1, .hidden = true});
  wild->run(sequence(together(easeInOut(jumpTo(rise, {568, 320}, 100), 0.5f), scaleTo(rise, 1)), wait(rest),
                     call([=] { addBlur(wild); }), together(SoundAction("CardSpin.mp3", spin, true), changeLook(wild)),
                     call([=] { face->visible = true; }), wait(0.3f), backIn(scaleTo(admire - 0.3f, 0.85f)),
                     call([=, this] { flyTo(into.truck, stage, wild); })));
}

void CCEvent_PAPopup::flyTo(int truck, Node* stage, Node* card) {
  Button* button = spots[size_t(getTruckIndex(truck))].button;
  // Shown first, because the goal is then read from where the button stands.
  strip->show(*button);
  const Vec2 to = stage->toLocal(button->worldPosition());
  card->run(scaleTo(fly, 0.2f));
  card->run(sequence(backIn(moveTo(fly, to)), call([=, this] {
                       strip->enabled = true;
                       refresh(truck);
                       sparks(button, "CCE_StarParticle.plist", mid(), 100000)->restart();
                       playSound("PARTICLE 1.mp3");
                       button->run(sequence(scaleTo(0.3f, 0.9f), scaleTo(0.3f, 1)));
                       stage->remove();
                     })));
}
