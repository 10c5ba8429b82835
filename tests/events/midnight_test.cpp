/*
 * Wins prizes, lets the event end and days go by, and checks that the prize is still there and is
 * paid once. The first test takes each event through the same course: startOn(), join(),
 * winLevels(), time past the end, take(), and then the next run. It compares worth() before and
 * after, and between the ways to leave a popup. The player's online record outlives a restart in
 * `record`, which end() fills and restart() puts back. The second test looks at the moment when a
 * claimed run gives way to the next.
 */
#include <memory>

#include "app/sight.h"
#include "core/event_facts.h"
#include "core/goods/timers.h"
#include "engine/chance.h"
#include "events/kit/run.h"
#include "events/list/asleep.h"
#include "events/services.h"
#include "play/level/win.h"
#include "save/records.h"
#include "tests/events/event_test.h"
#include "tests/road/player.h"

namespace {

// What was won waits for its winner: over midnight, over the next runs, and whichever way he leaves its popup.
class MidnightTest : public EventTest {
 protected:
  // Claims has to stay first: what it brings is the measure for the other ways. Ways is only their
  // number.
  enum Way { Claims, Cross, BackKey, GameEnds, Ways };
  static constexpr const char* names[Ways] = {"its button", "the cross", "the back key", "the game's end"};

  void startOn(int monthDay) {
    // GoogleTest calls SetUp once for a test, while the loops below need a new game for each
    // round.
    SetUp();
    reach(450);  // every event is open
    key::Setting_HintEnable = false;
    goTo(monthDay);
    restart();
  }
  void restart() {
    forgetRun();
    director::replace(std::make_unique<Scene>());
    signIn();
    Record& team = online.LBTeamDetailsNew["ours"] = {{"TeamID", "ours"}, {"me01", "Me"}};
    online.LBUserDetailsNew["me01"] = record;
    for (const char* mate : {"a", "b", "c", "d", "e", "f", "g", "h", "i"}) team[mate] = mate;
    setGamePlayStarTime();
    CreateNewDailyChallange();
    sysclock::advance(1300);  // which the lava quest asks for
    visitMap();
  }
  void visitMap() {
    enter();
    for (const char* offer : {"ActiveDailyChallenge", "ShopGiftOfTheDayAvailable", "IsSpinAvailable"})
      store::set(offer, false);  // which a popup that closes would lead to
    activateEvents();
  }
  void end() {  // the game
    // Has to be read before restart(), which writes `record` over the online one.
    record = online.LBUserDetailsNew["me01"];
    restart();
  }

  // startOn() needs a first day to go to and winLevels() calls won() unchecked, so an event
  // without either is left out.
  static std::vector<int> eventsWithPrizes() {
    std::vector<int> events;
    for (const auto& [event, door] : eventDoors())
      if (door.won && door.waiting && factsOf(event).days[0].first && !asleep.contains(event)) events.push_back(event);
    return events;
  }

  // Presses the first of the three labels that it sees and stops there. A popup with none of them
  // is left as it is.
  void join(int event) {
    panel().OpenPopup(popupOf(event));
    run(2);
    for (const char* go : {"Start", "Continue", "Ok"})
      if (sees(go)) return play(format("press %s\nrun 3", go));
  }
  // Talks to this one door, so the other events gain nothing. An event that counts dishes,
  // customers or boosters gets 60 times 5, or 300 of each.
  static void winLevels(int event) {
    const EventDoor& door = doorOf(event);
    Win win;
    win.coins = 3000;
    win.key = true;
    for (int level = 0; level < 60; ++level) {
      for (int i = 0; i < 5; ++i) {
        if (door.dish) door.dish();
        if (door.customer) door.customer({50, 20, true, 0});
        if (door.booster) door.booster(booster::InstaServe);
      }
      door.won(win);
      door.activate();
    }
  }

  // Opens its popup and leaves it, until nothing is left to take.
  void take(int event, Way way) {
    Player player;
    chance::seed(1);  // of some prizes the amount is drawn
    panel().OpenPopup(popupOf(event));
    run(3);
    if (way == GameEnds) return end();
    // The limit of 30 taps ends the loop even if a popup never closes.
    for (int taps = 0; taps < 30 && panel().hasPopup(); ++taps, run(3)) {
      // The back key is not pressed while "Tap To Claim" shows, and the cross only where there is
      // one; otherwise the player acts as with Claims.
      if (way == BackKey && !sees("Tap To Claim"))
        play("back");
      else if (way == Cross && !sight::buttons("JQ1_RE_CMNClose1.png").empty())
        play("press JQ1_RE_CMNClose1.png");
      else
        player.act();
    }
  }
  static void expectNextRun(int event) {
    // Goes on by one day at least, so the run that has just ended is not taken for the next.
    do sysclock::advance(86400);
    while (GetEventOpenDay(event) < 0);
    activateEvents(), activateEvents();
    EXPECT_TRUE(isRunning(event));
    EXPECT_FALSE(isEventExclamation(event));
  }

  Record record{{"TeamID", "ours"}};  // the player's own
};

TEST_F(MidnightTest, WhatWasWonWaitsForItsWinner) {
  // 33 days are longer than any month, so the event's first day has come round again before the
  // prize is taken.
  const struct {
    bool wins;
    int daysAway;
  } cases[] = {{false, 0}, {true, 0}, {true, 33}};
  startOn(1);
  for (const int event : eventsWithPrizes())
    for (const auto& [wins, daysAway] : cases) {
      std::string claimed;
      for (int way = Claims; way < Ways; ++way) {
        SCOPED_TRACE(format("%s after %d days, left by %s", GetEventName(event).c_str(), daysAway, names[way]));
        startOn(factsOf(event).days[0].first);
        EXPECT_TRUE(isRunning(event));
        join(event);
        if (wins) winLevels(event);
        // A minute past the end of the run.
        sysclock::advance(timeLeft(eventSlot(event), secondsOf(event)) + 60);
        const std::string before = worth();
        const bool waits = isEventExclamation(event) && popupOf(event);
        visitMap();
        for (int day = 0; day < daysAway; ++day) {
          sysclock::advance(86400);
          end();
        }
        EXPECT_TRUE(doorOf(event).putAside || isEventExclamation(event) == waits) << "`popup` leads to what waits";
        for (int visit = 0; visit < 3; ++visit) take(event, Way(way));
        EXPECT_TRUE(way == GameEnds || !isEventExclamation(event));
        // After GameEnds the prize may still wait, so one plain claim follows. For the other ways
        // it must bring nothing more.
        take(event, Claims);
        if (way == Claims) claimed = worth();
        EXPECT_EQ(worth(), claimed);
        // The worth changes exactly if something waited: a prize without a sign fails here, and so
        // does a sign without a prize.
        EXPECT_EQ(worth() != before, waits);
        expectNextRun(event);
      }
    }
}

// The player has claimed it and goes on to a level: that counts for today's run already.
TEST_F(MidnightTest, TheNextRunBeginsWithTheLevelAfterThePrize) {
  startOn(8);
  const Setting<int> day{"CoinHuntWhichDay"};
  store::set("CoinHuntUserScore", 10000);
  goTo(9);
  visitMap();
  take(event::CoinHunt, Cross);
  // The claim alone does not move the day on; opening the truck does.
  EXPECT_EQ(day, 1);
  panel().OpenTruck(current.RunningTruck);
  EXPECT_EQ(day, 2);
}

}  // namespace
