/*
 * Plays complete levels in a real kitchen and checks that they are won, also under interruptions
 * and with each booster. enter() configures level and shift, builds the kitchen and fetches its
 * layer and panel. playOn() then taps one needed item at a time until the result is written to
 * glv.goalArchieved, which ended() watches.
 */
#include "core/goods/boosters.h"
#include "core/session.h"
#include "core/ui/layout.h"
#include "play/items.h"
#include "play/level/services.h"
#include "tests/play/level_test.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck01/waffle.h"

// Truck 1's kitchen from the goal popup to the end, played by taps on what the idle hint would point at.

namespace {

class WholeLevelTest : public LevelTest {
 protected:
  void enter(int level, int shift) {
    current = {.RunningTruck = 1, .WhichLevel = level, .WhichSubLevel = shift};
    Common::CMNCfgOnLevelScreen(1, false);
    Common::CMNSetLevelTarget(level, shift);
    // Several tests enter one level after another. An old result of 0 or more would count as
    // ended, and playOn() wouldn't tap at all.
    glv.goalArchieved = -1;
    enterKitchen();
    run(0.1f);
    layer = dynamic_cast<KitchenLayer*>(director::scene()->children()[0]);
    panel = layer->child<PATopPanel>(playtag::topPanel);
  }
  // Makes one tap at most: on the missing item of the first wanted dish that has one. Its centre
  // is converted to world coordinates, since touches arrive in those.
  void tapNextItem() {
    for (int recipe : panel->wantedDishes()) {
      const MSSprite* item = layer->getRecipeMissingItem(recipe);
      if (!item) continue;
      const Vec2 at = item->parent()->toWorld(item->box().centre());
      director::touchBegan(0, at);
      return director::touchEnded(0, at);
    }
  }
  // Until the level ends; now and then something else happens.
  void playOn(const std::function<void(int)>& also = {}) {
    // The cap of 500 taps keeps a stuck level from running forever; the missing end screen then
    // fails the test.
    for (int tap = 0; tap < 500 && !ended(); ++tap) {
      tapNextItem();
      run(0.9f);
      if (also) also(tap);
    }
  }
  Node* endScreen() const { return layer->child(playtag::endScreen); }

  KitchenLayer* layer = nullptr;
};

TEST_F(WholeLevelTest, WonByWork) {
  for (const auto& [level, shift] : {std::pair{2, 1}, {6, 2}, {9, 2}}) {
    SCOPED_TRACE(level);
    enter(level, shift);
    playOn();
    ASSERT_TRUE(endScreen());
    EXPECT_FALSE(isSecondChance(endScreen()));
    EXPECT_GE(glv.goalArchieved, panel->targetValue);
    EXPECT_EQ(glv.earnCoin, panel->earnedCoins);
  }
}

TEST_F(WholeLevelTest, TheFirstTapCooks) {
  enter(4, 1);
  play("run 3\ntap 151 57\nrun 0.1");  // the goals have just closed
  EXPECT_TRUE(dynamic_cast<Kitchen*>(layer)->item(truck1::Machine)->isBusy);
}

TEST_F(WholeLevelTest, BackKeyAndAbsencePauseAtAnyMoment) {
  enter(6, 2);
  playOn([&](int tap) {
    // Of four taps, the first is followed by a return from the background, the second by the back
    // key, the third by the pause button and the fourth by nothing.
    if (tap % 4 == 0) session.isAppComeFromBackground = true;
    if (tap % 4 == 1) director::keyReleased(Key::Back);
    if (tap % 4 == 2) play("tap 42 604");
    run(0.5f);
    if (!sees("Continue")) return;  // the goals are being told, or the level has just ended
    const int before = panel->goalProgress;
    // Twenty seconds under the pause must not change the progress. Every third tap number resumes
    // with the button, the others with the back key.
    run(20);
    EXPECT_EQ(panel->goalProgress, before);
    tap % 3 ? director::keyReleased(Key::Back) : play("press Continue");
    run(1.8f);
    EXPECT_FALSE(sees("Continue")) << tap;
  });
  ASSERT_TRUE(endScreen());
  EXPECT_FALSE(isSecondChance(endScreen()));
}

TEST_F(WholeLevelTest, WonWithEachBooster) {
  for (int id : {booster::InstaCook, booster::NoBurn, booster::DoubleCoin, booster::AutoServe, booster::Candy,
                 booster::InstaServe, booster::MagicServe}) {
    SCOPED_TRACE(id);
    // Clears the previous booster, and so has to come before the next is enabled; otherwise coins
    // doubled earlier could spoil the last check.
    glv.resetAll();
    glv.enableBooster(id);
    enter(7, 1);
    playOn([&](int tap) {
      // At taps 8, 17, 26 and so on one is added and used at once, so the ones meant for use
      // during play get their turn.
      if (tap % 9 == 8) Common::addBooster(id, 1), panel->useBooster(id);
    });
    ASSERT_TRUE(endScreen());
    EXPECT_FALSE(isSecondChance(endScreen()));
    EXPECT_EQ(glv.doubleCoinEarn > 0, id == booster::DoubleCoin);
  }
}

}  // namespace
