#include "core/goods/timers.h"
#include "play/level/win.h"
#include "tests/events/event_test.h"

namespace {

using SavedValuesTest = EventTest;

// A damaged or foreign save may tell of steps that no event has. Whatever it says, the hub must open.
TEST_F(SavedValuesTest, StepsThatDontExistHarmNobody) {
  reach(240);
  for (const int step : {-3, 1000})
    for (const auto& [event, door] : eventDoors()) {
      SCOPED_TRACE(GetEventName(event) + " " + std::to_string(step));
      goTo(10);
      activateEvents();
      setEventActive(event, true);
      if (eventSlot(event)) startTimerOn(eventSlot(event), 10);
      for (const char* key :
           {"BPEventGiftBoxCollected", "CFEvent_CompleteLevel", "CFEvent_BoostRewardCollected",
            "CFEvent_DiamondRewardCollected", "DHEvent_ReachLevel", "DHEvent_PremRewardCollected", "CHEvent_ReachLevel",
            "TRM1GiftGetCount", "MiniGame_CompleteRewardLevels", "MiniGame_RunningLevels", "CoinHuntWhichDay",
            "CP_RunningSeason", "CPEvent_StarCount", "TeamQuestSelectedTask", "ETEventCount", "LavaQuest_ReachLevel"})
        store::set(key, step);
      for (const char* key : {"BPEventFlowerScore", "CFEventScore", "DHEvent_DishesCount"}) store::set(key, 500);
      for (const char* key : {"BPEventStarted", "DHEventStarted", "CPEventStarted"}) store::set(key, true);
      enter();
      if (!door.popup || !door.popup()) continue;
      for (const int tab : {0, 2}) {
        panel().OpenPopup(door.popup(), tab);
        run(3);
      }
      scoreEvents({});
    }
}

}  // namespace
