/*
 * Plays the carnival's mini game from its offer in the hub to its result, and checks levels,
 * presents, clock and price. A play replaces the director's scene, so the first child of the
 * current scene tells whether the hub's map or a play is showing. serveAll() acts as a player: it
 * searches the node tree for a wish, finds the plate with the same picture and taps it, until the
 * result appears. The tests of the price return to the hub with enter() between plays, and
 * diamonds and stored marks carry over.
 */
#include "events/carnival/carnival.h"

#include <algorithm>
#include <utility>

#include "core/goods/boosters.h"
#include "core/goods/wallet.h"
#include "core/keys.h"
#include "core/tags.h"
#include "engine/clock.h"
#include "engine/sprite.h"
#include "events/services.h"
#include "tests/hub/hub_test.h"

namespace {

class CarnivalTest : public HubTest {
 protected:
  void SetUp() override {
    HubTest::SetUp();
    reach(31);
  }
  Node* stage() const { return director::scene()->children().front(); }
  bool playing() const { return stage()->child(screens::MiniGameResult) == nullptr; }

  // Serves what the guests wish for, as long as it takes.
  void serveAll() {
    // A step is a quarter of a second, so 150 of them end the loop after 37.5 seconds even if no
    // result has come.
    for (int second = 0; second < 150 && playing(); ++second) {
      if (const Node* food = wishedFood(*stage())) {
        const Vec2 at = food->worldPosition() + Vec2{0, 30};
        director::touchBegan(0, at);
        director::touchEnded(0, at);
      }
      if (sees("25/25")) play("back");  // too early: the result is on its way
      run(0.25f);
    }
    run(1);
  }

  // Searches depth first for a wish, which is known by its scale: a sprite at about 0.7 under a
  // parent at 1. A wish with no plate ready doesn't end the search, and null means that nothing
  // can be served at the moment.
  const Node* wishedFood(const Node& node) const {
    for (const Node* child : node.children()) {
      const auto* sprite = dynamic_cast<const Sprite*>(child);
      if (sprite && child->parent()->scale.x == 1 && child->scale.x > 0.69f && child->scale.x < 0.71f)
        if (const Node* plate = plateWith(sprite->pictureName())) return plate;
      if (const Node* found = wishedFood(*child)) return found;
    }
    return nullptr;
  }
  // A plate is a direct child of the stage with a tag of 0 or more. One that is hidden or not idle
  // is passed over, so the caller tries again a step later.
  const Node* plateWith(const std::string& picture) const {
    for (const Node* child : stage()->children()) {
      const auto* sprite = dynamic_cast<const Sprite*>(child);
      if (sprite && child->tag >= 0 && child->visible && child->idle() && sprite->pictureName() == picture)
        return child;
    }
    return nullptr;
  }
};

TEST_F(CarnivalTest, GrowsAndBringsEachPresentOnce) {
  constexpr int customers[] = {25, 27, 28, 30, 31, 33, 34, 36, 37, 39, 40, 42, 43, 45, 46};
  for (const int expected : customers) {
    const int level = carnival::level();
    EXPECT_EQ(carnival::customersOf(level), expected);
    // The level was read before win() moves it on, so the present is compared with the level just
    // won. The guests grow by 2 and 1 in turn: 25, 27, 28, 30.
    EXPECT_EQ(carnival::win() != nullptr, std::ranges::count(carnival::rewardLevels, level) > 0) << level;
  }
  EXPECT_EQ(carnival::level(), carnival::levels);
  EXPECT_EQ(carnival::win(), nullptr);
  carnival::openResult(screen, true, 0);
  run(1);
  EXPECT_FALSE(sees("Play Again"));  // it opens for its presents only
  EXPECT_EQ(getCompleteRewardLevel(), 5);
}

TEST_F(CarnivalTest, NobodyLeavesBeforeTheRulesWereTold) {
  miniGame.isMiniGameHintRunning = true;
  director::replace(carnival::play());
  play("run 2\nback\nrun 1");
  EXPECT_FALSE(sees("RZ1_Loading_Truck.png"));
  play("press Skip\nrun 1\nback\nrun 1");
  EXPECT_TRUE(sees("RZ1_Loading_Truck.png"));
}

TEST_F(CarnivalTest, WhoServesAllIsPaidWithTheWin) {
  director::replace(carnival::play());
  run(0.1f);
  serveAll();
  EXPECT_TRUE(sees("Play Again"));
  EXPECT_EQ(carnival::level(), 2);
  EXPECT_EQ(Common::getBoosterCount(booster::Candy), 3);
}

TEST_F(CarnivalTest, AWrongTapCostsTwoSeconds) {
  director::replace(carnival::play());
  run(1.1f);  // nobody has come to the counter yet
  EXPECT_TRUE(sees("01m:14s"));
  const Vec2 plate{498, 240};
  // No frame runs between the taps, so the clock has to change within the tap itself: from 74
  // seconds to 72 and then to 70.
  for (const char* left : {"01m:12s", "01m:10s"}) {  // a second one at once, too
    director::touchBegan(0, plate);
    director::touchEnded(0, plate);
    EXPECT_TRUE(sees(left));
  }
}

TEST_F(CarnivalTest, TheFirstPlayIsFreeAndLaterOnesArePaidForOnce) {
  key::HGameDiamond = 75;
  const auto start = [this](const std::string& how) {
    enter();
    panel().OpenPopup(screens::MiniGame);
    play("run 1\npress " + how + "\nrun 2");
    return map != stage();  // the play has begun
  };
  EXPECT_TRUE(start("Play"));
  EXPECT_EQ(getDiamond(), 75);
  enter();
  panel().OpenPopup(screens::MiniGame);
  // The price is 35, and 75 - 35 = 40 are left. The hub is entered again before the play has
  // begun, so the next start takes nothing: it has been paid for.
  play("run 1\npress Play With\nrun 0.1");
  EXPECT_EQ(getDiamond(), 40);
  EXPECT_TRUE(start("Play"));  // the game was closed before that play began
  EXPECT_EQ(getDiamond(), 40);
  EXPECT_TRUE(start("Play With\nback"));  // too late
  EXPECT_EQ(getDiamond(), 5);
  // 5 diamonds are less than the price of 35, so the shop opens over the offer and nothing is
  // taken.
  EXPECT_FALSE(start("Play With"));
  EXPECT_EQ(getDiamond(), 5);
  EXPECT_TRUE(panel().child(screens::MiniGame)->child(screens::Shop));
}

TEST_F(CarnivalTest, AfterAPlayForAVideoTheNextOneHasToWait) {
  store::set("MiniGamePlayedOnceFree", true);
  enter();
  panel().OpenPopup(screens::MiniGame);
  run(1);
  EXPECT_TRUE(sees("Free Play"));
  store::set("MiniGamePlayWithVideo", true);  // it was watched
  run(2);
  EXPECT_NE(stage(), map);
  // The hours add up: after one the free play isn't offered, after 1 + 2 = 3 it is.
  for (const auto& [hours, offered] : {std::pair{1, false}, {2, true}}) {
    sysclock::advance(hours * 3600);
    enter();
    panel().OpenPopup(screens::MiniGame);
    run(1);
    EXPECT_EQ(sees("Free Play"), offered);
  }
}

}  // namespace
