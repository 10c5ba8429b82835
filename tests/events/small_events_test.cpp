/*
 * Plays some of the smaller events through their doors, without playing real levels. begin()
 * enters the hub, switches an event on and starts its timer by hand. The tests then call the
 * door's won() and lost(), or tell the events of customers, and look at the store, the boosters
 * and the popups. Presents are taken in the hub, where closing a popup may bring the next one
 * first.
 */
#include "core/goods/boosters.h"
#include "core/goods/timers.h"
#include "core/keys.h"
#include "engine/clock.h"
#include "events/kit/doors.h"
#include "events/kit/run.h"
#include "events/services.h"
#include "play/level/win.h"
#include "tests/events/event_test.h"

namespace {

class SmallEventsTest : public EventTest {
 protected:
  void SetUp() override {
    EventTest::SetUp();
    key::Setting_HintEnable = false;
    reach(240);
  }
  void begin(int event) {  // nothing else does, of most of them
    enter();
    setEventActive(event, true);
    // The event's time counts from this moment.
    SaveTimeCommon(eventSlot(event));
  }
  void openFromHub(int event) {
    panel().OpenPopup(popupOf(event));
    run(1);
  }
  // All events hear of the customers, but only this one is told of the win. Returns the amount of
  // its first gain, or 0 if there is none.
  static int serve(int event, int customers) {  // with the event's mark
    for (int i = 0; i < customers; ++i)
      tellEvents(&EventDoor::customer, ServedCustomer{.coins = 5, .tips = 0, .liked = false, .mark = 0});
    const auto gains = doorOf(event).won({});
    return gains.empty() ? 0 : gains[0].amount;
  }
};

TEST_F(SmallEventsTest, LevelsInARowBringBoostersUntilOneIsLost) {
  begin(event::BoosterRush);
  const auto after = [](int levels) {
    // A lost level ends the row, so each call counts from 0.
    doorOf(event::BoosterRush).lost();
    for (int level = 0; level < levels; ++level) doorOf(event::BoosterRush).won({});
    return boostersOfEvents();
  };
  using namespace booster;
  EXPECT_EQ(after(9), (std::vector<int>{}));
  EXPECT_EQ(after(10), (std::vector<int>{NoBurn}));
  EXPECT_EQ(after(25), (std::vector<int>{NoBurn, InstaCook}));
  EXPECT_EQ(after(60), (std::vector<int>{NoBurn, InstaCook, AutoServe}));
  // 60 levels were won, but the score stops at 45.
  EXPECT_EQ(store::getInt("BREventScore"), 45);
  // A day later the event is over, and the boosters of the row go with it.
  sysclock::advance(86400);
  enter();
  EXPECT_EQ(popupOf(event::BoosterRush), 0);
  EXPECT_EQ(boostersOfEvents(), (std::vector<int>{}));
}

TEST_F(SmallEventsTest, EachBoxOfTheTreeIsPaidOnce) {
  begin(event::Tree);
  EXPECT_TRUE(doorOf(event::Tree).marks().pictures.empty());  // nobody has joined yet
  openFromHub(event::Tree);
  play("press Start\nrun 1.5");
  EXPECT_FALSE(doorOf(event::Tree).marks().pictures.empty());
  EXPECT_EQ(serve(event::Tree, 30), 30);
  EXPECT_TRUE(isEventExclamation(event::Tree));
  const int before = Common::getBoosterCount(booster::InstaServe);
  for (int box = 1; box <= 2; ++box) {
    play("press JQ1_RE_CMNClose1.png\nrun 0.5");  // brings the present instead
    // The box is counted before its present is taken, so it can't be opened twice.
    EXPECT_EQ(store::getInt("BPEventGiftBoxCollected"), box);
    takeGift();
  }
  EXPECT_EQ(Common::getBoosterCount(booster::InstaServe), before + 1);
  // Both boxes are paid, so this time the cross does close the popup.
  play("press JQ1_RE_CMNClose1.png\nrun 1");
  EXPECT_FALSE(panel().hasPopup());
}

TEST_F(SmallEventsTest, FourDishesMakeAMeal) {
  begin(event::SignatureDish);
  for (int level = 0; level < 100; ++level) doorOf(event::SignatureDish).won({});
  EXPECT_EQ(store::getInt("SDEIngredientValue1"), 70);
  // The limit of 70 holds for a value that is set directly as well, not only for what levels
  // bring.
  setSDEIngredientValue(1, 500);
  EXPECT_EQ(store::getInt("SDEIngredientValue1"), 70);
  openFromHub(event::SignatureDish);
  const int before = Common::getBoosterCount(booster::MagicServe);
  for (int present = 1; present <= 5; ++present) {
    play("press JQ1_RE_CMNClose1.png\nrun 0.5");
    // The booster is booked as the present appears, before takeGift().
    EXPECT_EQ(Common::getBoosterCount(booster::MagicServe), before + present);
    takeGift();
  }
  EXPECT_EQ(popupOf(event::SignatureDish), 0);
}

TEST_F(SmallEventsTest, LevelsBringSpoonsAndWhatTheMarketWants) {
  begin(event::Dice);
  begin(event::Market);
  // Stands in for joining through the popup.
  store::set("MEventStarted", true);
  EXPECT_EQ(doorOf(event::Market).marks().pictures.size(), 5u);
  serve(event::Market, 2);
  // A win without customers: the 2 from before must neither grow nor be counted again.
  serve(event::Market, 0);
  EXPECT_EQ(store::getInt("MEventItem1Value"), 2);
  EXPECT_FALSE(isEventExclamation(event::Market));
  setEventActive(event::Dice, true);
  for (int level = 0; level < 10; ++level) serve(event::Dice, 0);
  // Ten wins, so at least one token for each on average; the exact number is left open.
  EXPECT_GE(store::getInt("RDTotalTokens"), 10);
}

}  // namespace
