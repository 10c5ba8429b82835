/*
 * Tests the spinning wheels, from the angle at which a wheel stops to the accounts of free and
 * paid spins. A press uses up the spin and credits its prize almost at once; the turning and the
 * claim that follow are only for show. The tests therefore compare balances right after the press
 * and again after the claim.
 */
#include <cmath>

#include "bridge/state.h"
#include "core/goods/boosters.h"
#include "core/goods/wallet.h"
#include "core/tags.h"
#include "engine/format.h"
#include "hub/wheel/wheel.h"
#include "tests/hub/hub_test.h"

namespace {

class WheelTest : public HubTest {
 protected:
  void open(int tab = 0) {
    // Removes the previous wheel, so open() can be called repeatedly without screens piling up.
    screen->removeChildren();
    screens::open(screens::SpinWheel, {.parent = screen, .argument = tab});
    run(1);
  }
  static std::string wealth() {  // all that the wheels hold
    std::string all = format("%d %d", getCoin(), getDiamond());
    for (int id = booster::ExtraCustomer; id <= booster::AutoServe; ++id)
      all += format(" %d/%d", Common::getBoosterCount(id), infiniteBoosterLeft(id) / 60);
    return all;
  }
  const Setting<int> moreSpins{"LikeSpinCount"};
};

TEST_F(WheelTest, ThePrizeComesToStandUnderThePin) {
  auto* wheel = screen->add<Wheel>(0, -1, "TLV_SpinBack.png");
  wheel->position = {568, 320};
  wheel->show(Prizes::Boosters);
  // The same segment twice in a row checks that a wheel already in place still turns and stops
  // correctly.
  for (const int segment : {0, 3, 3, 9, 1}) {
    bool stopped = false;
    wheel->spin(segment, [&] { stopped = true; });
    run(8.5f);
    ASSERT_TRUE(stopped);
    const Vec2 jackpot = wheel->toLocal(pictureOn(*wheel, "TLV_JackPot.png")->worldPosition());
    // With x before y, the angle is measured clockwise from the top. The jackpot lies on segment 0
    // and each segment spans 36 degrees, so after stopping at segment 3 it stands at -108, and
    // -108 + 108 gives 0. For segment 9 the sum is 36 + 324 = 360, which the remainder also turns
    // into 0.
    const float clockwise = std::atan2(jackpot.x, jackpot.y) * 180 / float(M_PI);
    EXPECT_NEAR(std::remainder(clockwise + 36 * float(segment), 360), 0, 0.1) << segment;
  }
}

// The spin is used up and the prize credited in one frame: a game that ends while the wheel turns loses neither.
TEST_F(WheelTest, TheFreeSpinOfTheDay) {
  key::IsSpinAvailable = true;
  moreSpins = 1;
  open();
  const std::string poor = wealth();
  device.IsDeviceTimeAuto = false;
  play("press Free Spin\nrun 1");
  // With the automatic time off the daily spin is refused. The message has to be removed before
  // the next press can reach the button.
  EXPECT_EQ(wealth(), poor);
  device.IsDeviceTimeAuto = true;
  director::scene()->removeChild(screens::Message);
  play("press Free Spin\nrun 0.05");
  const std::string rich = wealth();
  EXPECT_NE(rich, poor);
  EXPECT_FALSE(key::IsSpinAvailable);
  // The daily spin goes first; the extra one is still there, which is why "Free Spin" is offered
  // again after the claim.
  EXPECT_EQ(moreSpins.get(), 1);
  play("run 9\ntap 568 300\nrun 1.2");  // too early
  EXPECT_TRUE(sees("Tap To Claim"));
  play("tap 568 300\nrun 4");
  // The claim adds nothing, since the prize was already credited at the press.
  EXPECT_EQ(wealth(), rich);
  EXPECT_TRUE(sees("Free Spin"));

  play("press Free Spin\nrun 12\ntap 568 300\nrun 4");
  EXPECT_EQ(moreSpins.get(), 0);
  EXPECT_FALSE(sees("Free Spin"));
  EXPECT_TRUE(sees("$0.99"));
}

TEST_F(WheelTest, TheJackpotIsNotForFree) {
  moreSpins = 60;
  // Ends only because each free spin is deducted at the press. The wheel is opened anew each time
  // instead of waiting for it to stop.
  while (moreSpins > 0) {
    open();
    play("press Free Spin\nrun 0.05");
  }
  EXPECT_LT(getCoin(), 10000);
}

TEST_F(WheelTest, ABoughtSpinTurnsItsOwnWheel) {
  open(7);  // no such tab: the first one
  EXPECT_TRUE(sees("$0.99"));
  const std::string diamondSpin = productFlag(45), boosterSpin = productFlag(46);
  // Both purchases are reported at once. The first is used up and credited within 0.3 seconds,
  // while the second keeps its flag until the first prize has been claimed.
  store::set(diamondSpin, true);
  store::set(boosterSpin, true);
  run(0.3f);
  EXPECT_FALSE(store::getBool(diamondSpin));
  EXPECT_TRUE(store::getBool(boosterSpin));  // one after the other
  const int diamonds = getDiamond();
  EXPECT_GE(diamonds, 50);
  EXPECT_TRUE(sees("$4.99"));
  play("run 12");
  EXPECT_TRUE(sees(format("%d", diamonds)));
  play("tap 568 300\nrun 4");
  EXPECT_FALSE(store::getBool(boosterSpin));
  // The second spin belongs to the booster wheel, so the diamonds don't change and that wheel's
  // own counter goes up.
  EXPECT_EQ(getDiamond(), diamonds);
  EXPECT_EQ(Setting<int>{"spinwheelbooster"}.get(), 1);
}

TEST_F(WheelTest, ASpinThatWasPaidForLateOpensTheWheel) {
  enter();
  // No wheel is open when the purchase arrives, so the map has to notice the flag and open the
  // screen itself.
  store::set(productFlag(45), true);
  run(2);
  EXPECT_TRUE(panel().child(screens::SpinWheel));
  EXPECT_GE(getDiamond(), 50);
}

}  // namespace
