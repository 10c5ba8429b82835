/*
 * Goes through the popups that can hold a prize, lets something wait in each, and checks that
 * closing the popup pays it exactly once, by the cross as well as by the back key. Each row of
 * prizes pairs a popup's tag with a function that wins something there. The test starts a new
 * player for each row and way, compares worth() before and after leave(), and then leaves the same
 * popup a second time, when nothing more may come.
 */
#include <memory>

#include "app/sight.h"
#include "core/goods/playtime.h"
#include "core/tags.h"
#include "events/kit/run.h"
#include "events/races/day_race.h"
#include "hub/goals/daily_tasks.h"
#include "hub/goals/delivery_box.h"
#include "play/level/win.h"
#include "tests/events/event_test.h"

namespace {

// Nobody leaves a prize behind: whoever closes its popup gets it, once.
class LeavingTest : public EventTest {
 protected:
  struct Prize {
    int tag;        // of its popup
    // A plain function pointer, so the lambdas of the table cannot capture anything; they reach
    // the game through its globals and the static helpers of this class.
    void (*win)();  // something that waits there
  };
  static const Prize prizes[];

  static void isOver(const DayRace& race, int points) {
    race.join();
    race.points = points;
  }
  // Makes a team of ten in which each of the nine mates starts with the same given record. The
  // events are activated last, when the team is already there.
  static void inTeam(const Record& mates) {
    signIn();
    Record& team = online.LBTeamDetailsNew["ours"] = {{"TeamID", "ours"}, {"me01", "Me"}};
    online.LBUserDetailsNew["me01"]["TeamID"] = "ours";
    for (const char* mate : {"a", "b", "c", "d", "e", "f", "g", "h", "i"}) {
      team[mate] = mate;
      online.LBUserDetailsNew[mate] = mates;
      online.LBUserDetailsNew[mate]["LastUpdateTime"] = "2000000000";
    }
    activateEvents();
  }

  void startAnew() {
    SetUp();
    reach(450);
    key::Setting_HintEnable = false;
    goTo(2);
    activateEvents();
  }
  // Until it has closed. What lies in a box has to be taken out, and a prize without a cross goes by any tap.
  void leave(int tag, const std::string& way) {
    panel().OpenPopup(tag);
    run(5);
    // One popup may lead to another, such as a box with a gift, so there are up to twelve rounds
    // of five seconds. The limit ends the loop if a popup never closes, and the check below then
    // fails.
    for (int times = 0; times < 12 && panel().hasPopup(); ++times, run(5)) {
      const bool can = way == "back" || !sight::buttons("JQ1_RE_CMNClose1.png").empty();
      play(sees("Tap To Claim") ? "press Tap To Claim" : can ? way : "tap 568 320");
    }
    EXPECT_FALSE(panel().hasPopup()) << tag << " by " << way;
  }
};

// The rows set stored values directly instead of playing for them. A new popup with a prize needs
// a row here to be covered.
const LeavingTest::Prize LeavingTest::prizes[] = {
    {screens::CardAlbum,
     [] {
       for (int number = 0; number < 9; ++number) CCEvent_setCardStatus({1, number});
     }},
    {screens::DuelWin, [] { store::set("MultiPlayerWinORFailPopupShow", true); }},
    {screens::LikeFever, [] { isOver(likeFever, 100000); }},
    {screens::BonusLevelRanks,
     [] {
       isOver(dirozerRush, 100000);
       store::set("BonusLvlUserRank", 1);
     }},
    {screens::CarRace, [] { isOver(carRace, carRace.goal); }},
    {screens::CoinHunt, [] { store::set("CoinHuntUserScore", 60); }},
    {screens::FoodRush, [] { store::set("FoodRushUserScore", 300); }},
    {screens::ChefFortune, [] { store::set("CFEvent_CompleteLevel", 2); }},
    {screens::DishHarvest, [] { store::set("DHEvent_ReachLevel", 3); }},
    {screens::TeamQuest,
     [] {
       goTo(3);
       inTeam({});
       online.LBUserDetailsNew["me01"]["TeamQuestFinished"] = "1,2,3,4,5,6,7,";
     }},
    {screens::TeamTreasure,
     [] {
       inTeam({{"TTreasureScore", "200"}});
       doorOf(event::TeamTreasure).won({});
     }},
    {screens::CookPass, [] { store::set("CPEvent_StarCount", 20); }},
    {screens::CookPassStart, [] { store::set(format("CPEventUnclaimed%d", goods::Coins), 70); }},  // of the last season
    {screens::DailyTasks,
     [] {
       for (int kind = 0; kind < 40; ++kind) incDailyChallangeValue(kind, 10000);
     }},
    {screens::DeliveryBox, [] { DeliveryBoxScoreINC(2, deliveryBoxTarget(2)); }},
    {screens::Tree, [] { store::set("BPEventFlowerScore", 30); }},
    {screens::SignatureDish, [] { store::set("SDEIngredientValue1", 70); }},
    {screens::OnlineReward, [] { sysclock::advance(50 * 60); }},
};

TEST_F(LeavingTest, WhoeverClosesAPopupTakesItsPrizeOnce) {
  for (const auto& [tag, win] : prizes) {
    std::string first;
    for (const char* way : {"press JQ1_RE_CMNClose1.png", "back"}) {
      startAnew();
      // The first visit comes before worth() is taken, so that what it may bring by itself is not
      // mistaken for the prize.
      enter();
      const std::string before = worth();
      win();
      // Enters again, so that the map and its panel are built with the prize already waiting.
      enter();
      leave(tag, way);
      const std::string after = worth();
      EXPECT_NE(after, before) << tag << " by " << way;
      leave(tag, way);
      EXPECT_EQ(worth(), after) << tag << " by " << way;
      if (first.empty()) first = after;
      // Both ways must leave the player with the same goods: the back key may not pay less than
      // the cross, nor more.
      EXPECT_EQ(after, first) << tag;
    }
  }
}

}  // namespace
