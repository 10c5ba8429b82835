/*
 * Puts numbers that no game would reach into the saved settings and checks that hub, popups and
 * levels bear them. The first test sets chosen keys while the game runs. The second changes the
 * SQLite file itself, so the numbers come in by loading. Its order matters: start() and seeAll()
 * first let the game write its settings, damage() closes the store and overwrites them, and the
 * next start() reads them back.
 */
#include <sqlite3.h>

#include <filesystem>
#include <limits>

#include "app/defaults.h"
#include "core/goods/timers.h"
#include "core/progress/trucks.h"
#include "play/level/win.h"
#include "tests/events/event_test.h"

namespace {

using SavedValuesTest = EventTest;

// Both tests write these keys. In damage() that gives each of them a row, since an UPDATE changes
// only rows that exist.
constexpr const char* steps[] = {"BPEventGiftBoxCollected",
                                 "CFEvent_CompleteLevel",
                                 "CFEvent_BoostRewardCollected",
                                 "CFEvent_DiamondRewardCollected",
                                 "DHEvent_ReachLevel",
                                 "DHEvent_PremRewardCollected",
                                 "CHEvent_ReachLevel",
                                 "TRM1GiftGetCount",
                                 "MiniGame_CompleteRewardLevels",
                                 "MiniGame_RunningLevels",
                                 "CoinHuntWhichDay",
                                 "CP_RunningSeason",
                                 "CPEvent_StarCount",
                                 "TeamQuestSelectedTask",
                                 "ETEventCount",
                                 "LavaQuest_ReachLevel",
                                 "LavaQuest_TempReachLevel",
                                 "MiniGame_Video_StartTimeSeconds"};

// A damaged or foreign save may tell of steps that no event has. Whatever it says, the hub must open.
TEST_F(SavedValuesTest, StepsThatDontExistHarmNobody) {
  reach(240);
  // One number below the first step, one far beyond the last, and the largest int, which overflows
  // as soon as 1 is added.
  for (const int step : {-3, 1000, 2147483647})
    for (const auto& [event, door] : eventDoors()) {
      SCOPED_TRACE(GetEventName(event) + " " + std::to_string(step));
      goTo(10);
      activateEvents();
      setEventActive(event, true);
      // A slot of 0 means that the event has no timer to start.
      if (eventSlot(event)) startTimerOn(eventSlot(event), 10);
      for (const char* key : steps) store::set(key, step);
      for (const char* key : {"BPEventFlowerScore", "CFEventScore", "DHEvent_DishesCount"}) store::set(key, 500);
      for (const char* key : {"BPEventStarted", "DHEventStarted", "CPEventStarted"}) store::set(key, true);
      enter();
      // An event without a popup, or whose popup is 0 at the moment, has nothing to open.
      if (!door.popup || !door.popup()) continue;
      for (const int tab : {0, 2}) {
        panel().OpenPopup(door.popup(), tab);
        run(3);
      }
      // A win makes the events count on from the odd numbers.
      scoreEvents({});
    }
}

// As above, for all that was ever saved. The sanitizers (SANITIZE=1 ./test AnyNumber) find what no player sees.
class AnyNumberTest : public EventTest {
 protected:
  void TearDown() override {
    EventTest::TearDown();
    store::open("");
    // Otherwise the next run of the test would begin with the damaged save.
    std::filesystem::remove_all(folder);
  }

  void start() {
    forgetRun();
    // A failed ASSERT leaves only start(), not the test that called it.
    ASSERT_TRUE(store::open(folder));
    goTo(10);
    InitDefaultConfiguration();
    for (const auto& [event, door] : eventDoors()) {
      setEventActive(event, true);
      if (eventSlot(event)) startTimerOn(eventSlot(event), 10);
    }
  }

  void seeAll() {
    director::replace(trucks::map(2));
    run(2);
    // Tries each tag up to 1999 and skips those that are no popup or have no screen. SCOPED_TRACE
    // names the tag if something fails.
    for (int tag = screens::Candy; tag < 2000; ++tag) {
      if (!screens::isPopup(tag) || !screens::has(tag)) continue;
      SCOPED_TRACE(tag);
      hub::openPopup(tag);
      run(0.5f);
    }
    play("level 2 3 1 2\nrun 10\nwin\nrun 30");
  }

  void damage(int number) {
    for (const char* key : steps) store::set(key, number);  // some of them are seldom written
    // The store has to let go of the file before a second connection writes to it.
    store::close();
    sqlite3* file = nullptr;
    sqlite3_open((folder + "/settings.db").c_str(), &file);
    // Rows of type bool and string keep their values; all others get the number.
    const std::string change = format("UPDATE settings SET value = %d WHERE type NOT IN ('bool', 'string')", number);
    EXPECT_EQ(sqlite3_exec(file, change.c_str(), nullptr, nullptr, nullptr), SQLITE_OK);
    sqlite3_close(file);
  }

  const std::string folder = testing::TempDir() + "damaged-save";
};

TEST_F(AnyNumberTest, AnywhereHarmsNobody) {
  start();
  reach(240);
  seeAll();
  // Both ends of int, where one step further overflows, and -1, which is no valid index. Each
  // round damages the file that the round before has left.
  for (const int number : {std::numeric_limits<int>::max(), std::numeric_limits<int>::min(), -1}) {
    SCOPED_TRACE(number);
    damage(number);
    start();
    seeAll();
  }
}

}  // namespace
