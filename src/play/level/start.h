#pragma once

#include <array>
#include <vector>

#include "core/ui/hints.h"
#include "core/ui/popup.h"
#include "play/level/booster_row.h"
#include "play/level/free_booster.h"

class FriendsStrip;
class UpgradeOffer;

// Between the level map and a level: its shifts and goals, the boosters to take along, and "Play".
class LevelStart : public Popup, public HintHost {
 public:
  LevelStart();
  ~LevelStart() override;

  void close() override;     // not any more once the way into the kitchen has begun
  void takeAdvice();         // chooses the recommended booster
  void upgradesClosed();     // the upgrade screen on top of this one
  void nextHintStep();       // of the lesson about upgrades
  void createFriendPopup();  // the strip of friends, which is switched off

  FreeBooster* freeBooster = nullptr;
  bool revealsFreeBooster = false;
  Kind hintHost() const override { return Kind::LevelStart; }

 private:
  // start.cpp: what it shows, and how it enters
  void build() override;
  void addShifts();
  void addGoals();
  void addBoosters();
  void addButtons();
  void addHand();
  float enter() override;
  void entered();
  void addSidePanel();
  void celebrateUnlocked(int place);
  void adviseBooster();

  // start_play.cpp: what its buttons do, and the way into the kitchen
  void update(float seconds) override;
  void tapped(Vec2 point) override;
  bool listens() const override;
  void tapBooster(BoosterSlot& slot);
  void toggle(BoosterSlot& slot);
  void followBoosters();
  static bool isGiven(int booster);  // by an event
  static bool isFree(const BoosterSlot& slot);
  static int recommendBooster();
  BoosterSlot* advised();
  void openBoosterShop();
  void play();
  void enterPlay();
  void takeBoosters();
  void takeVideoReward();
  void offerUpgrade();
  void showOffer(float seconds);
  void renewOffer();

  // start_hints.cpp
  void CheckForhint();
  void pointAt(int control, HintStep step, float delay = 0);
  void pointAtItem(int control, Vec2 at, float delay);
  void pointAtWayBack();
  void pointAtPlay();

  BoosterRow boosters;
  MSSprite* marker = nullptr;  // over the one that is advised
  std::vector<int> given;      // by events, when the popup opened
  std::array<MSSprite*, 3> goals{};
  SC9Sprite *playButton = nullptr, *upgradeButton = nullptr;
  Watch<UpgradeOffer> offer;
  FriendsStrip* friends = nullptr;
  MSSprite* hand = nullptr;
  Skeleton* handFigure = nullptr;
  Watch<Walkthrough> hintLayer;
  int hintStep = 0;
  bool entering = false;  // a level: nothing else may happen to this popup
};
