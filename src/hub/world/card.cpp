/*
 * Draws a truck's card, with look and figures chosen by its state, and plays a burst of light and
 * confetti on a card. truckCard() lays down box, name and picture, then a lock or a download
 * badge, then keys and levels. It gives the button no action; the caller attaches one.
 */
#include "hub/world/card.h"

#include "core/progress/keys_of_trucks.h"
#include "core/progress/progress.h"
#include "core/progress/truck.h"
#include "core/sound.h"
#include "core/ui/layout.h"
#include "engine/format.h"

namespace {

constexpr Color4B brown{152, 56, 22}, green{2, 88, 12}, slate{46, 52, 76};

void shade(Label* label, Color4B colour) {
  label->setOutline(colour, 1);
  label->setShadow(colour, {0, -2});
}

void addKeys(Node* card, int truck, CardState state) {
  // In the order of CardState, like the boxes in truckCard(): a new state needs an entry in both.
  constexpr const char* boards[] = {"WPKeyBoard3.png", "WPKeyBoard1.png", "WPKeyBoard2.png"};
  const bool locked = state == CardState::Locked;
  // A locked card counts all the player's keys against the number that unlocks the truck; the
  // others count the keys of that truck against its levels.
  const int has = locked ? getAllCollectedKeys() : getTruckCollectedKeys(truck);
  const int all = locked ? Common::getRequiredKeyToUnlockTruck(truck) : getTruckLevels(truck);
  MSSprite* board = picture(card, boards[int(state)], bottom(0, 70));
  picture(board, "N1_UITopPanelKeyIcon.png", left(-15), {.scale = 0.75f});
  text(board, format("%d / %d", has, all), mid(0, 1), 30, {95, 30}, {.colour = locked ? slate : Color4B{}});
}

void addLevels(Node* card, int truck, CardState state) {
  if (state == CardState::Locked)
    return void(text(card, "Need to unlock", bottom(0, 31), 45, {190, 45}, {.colour = slate}));
  const bool isCurrent = state == CardState::Current;
  // Levels are numbered on through the trucks: with 40 before this one and 20 of its own, it shows
  // 41-60.
  const int before = getLevelNumPref(truck);
  Label* levels =
      text(card, format("%s %d-%d", MultiLanguage("LEVEL").c_str(), before + 1, before + getTruckLevels(truck)),
           bottom(0, 31), 35, {170, 40}, {.colour = isCurrent ? Color4B{} : CMNTextColor});
  if (isCurrent) shade(levels, green);
}

void askForDownload(Node* card, Vec2 at) {
  MSSprite* badge = picture(card, "WPTruckDwnloadBack.png", at, {.opacity = 170});
  picture(badge, "WPTruckDwnloadIcon.png", mid());
  StringConvertToUpperCase(text(card, "Download", top(0, -40), 45, {200, 45}, {.buttonStyle = 2}));
}

}  // namespace

Button* truckCard(Node* list, int truck, CardState state) {
  constexpr const char* boxes[] = {"WPBox1.png", "WPBox2.png", "WPBox3.png"};
  // The place follows from the number: truck 1 is at 175, truck 3 at 737. The spacing must match
  // cardWidth in world.cpp. The number is also the tag, by which the world screen finds the card
  // again.
  Button* card = pushButton(list, boxes[int(state)], {281 * (truck - 1) + 175, 295}, {}, {}, {.z = 1, .tag = truck});
  if (state == CardState::Current) picture(card, "WPActivePenal.png", top(0, 20), {.z = -1});
  Label* name = text(card, format("%d. %s", truck, MultiLanguage(Common::getTruckName(truck)).c_str()), top(0, 24), 41,
                     {card->width() - 5, 41}, {.colour = {255, 255, 0}});
  shade(name, brown);

  const Vec2 middle{card->width() / 2, 260};
  picture(card, format("N1_JQ1GTruckCard%d.png", truck), middle, {.scale = 0.77f});
  // The lock goes first: a locked truck shows no download badge, even if it isn't downloaded.
  if (state == CardState::Locked) {
    picture(card, "WPTruckTransparent.png", middle, {.opacity = 170});
    picture(card, "WPLock.png", middle);
  } else if (!isTruckDownloaded(truck)) {
    askForDownload(card, middle);
  }
  addKeys(card, truck, state);
  addLevels(card, truck, state);
  return card;
}

void celebrate(Node* card) {
  playSound("sparkle.mp3");
  const Size size{card->width() + 50, card->height() + 50};
  SC9Sprite* glow = slice(card, "Sc9_WPBoxBackYellowBG.png", mid(), size, {.scale = 0, .z = 1, .opacity = 0});
  glow->run(sequence(together(scaleTo(0.6f, 1.1f), fadeTo(0.6f, 50)), fadeTo(0.3f, 0), removeSelf()));
  for (int file = 1; file <= 6; ++file) {
    ParticleSystem* confetti = sparks(card, format("ComParticleLeft%d.plist", file), mid(-5, -10), 10);
    confetti->duration = 0.15f;
    confetti->total = 350;
    confetti->life = 0.13f;
    confetti->lifeVar = 1;
    confetti->angleVar = 140;
    // Started anew after 0.2 s, when the 0.15 s set above as its duration are over.
    confetti->run(sequence(wait(0.2f), call([=] { confetti->restart(); })));
  }
}
