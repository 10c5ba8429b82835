#include "events/list/open.h"

#include <algorithm>

#include "bridge/host.h"
#include "bridge/state.h"
#include "core/account.h"
#include "core/tags.h"
#include "core/ui/hints.h"
#include "events/kit/doors.h"
#include "events/services.h"
#include "hub/panel/online.h"
#include "hub/panel/panel.h"
#include "social/services.h"

namespace {

using namespace event;

constexpr const char* newTruck = "You have finished this event and will open again when you unlock new restaurant.";
constexpr const char* finished = "You have finished this event.";
constexpr const char* nextTime = "You have finished this event, come again next time.";
constexpr const char* tournamentOver = "Tournament is finished try again next time.";
constexpr const char* joinTournament = "Please sign in to participate in tournament.";

struct Way {
  int event;
  int hint = 0;                  // that a tour waits for
  const char* over = nullptr;    // said when it has no popup now
  bool ownClock = true;          // open to who sets the clock by hand
  const char* signIn = nullptr;  // who isn't signed in can't take part
  const char* team = nullptr;    // nor who has no team
};
constexpr Way ways[] = {
    {SignatureDish, 2044, newTruck},
    {Tournament, 2043, tournamentOver, false, joinTournament},
    {DeliveryBox, 2042},
    {Tree, 2045, newTruck},
    {Dice, 2046, newTruck},
    {Cap, 2047, finished, false},
    {Market, 2048, newTruck},
    {EndlessTreasure, 2063, finished},
    {TeamTournament, 2062, tournamentOver, false, joinTournament,
     "Create Your Own Team or Join Other Team To Participate in Tournament."},
    {CookPass, 2065, finished},
    {ChefFortune, 2068, newTruck},
    {CarRace, 2071, nextTime, false},
    {TeamTreasure, 2072, "Team Treasure is finished try again next time.", true, joinTournament,
     "Create Your Own Team or Join Other Team To Participate in Team Treasure."},
    {KeyLeague, 2078, nextTime, false},
    {BoosterRush, 2079, nextTime},
    {CookingHarvest, 2077, finished},
    {SpringSeason, 2080, nextTime, false},
    {LikeFever, 2081, nextTime, false},
    {Cards},
    {CoinHunt, 0, finished},
    {TeamQuest, 2084, nextTime, true, "Please sign in to participate in the Event.",
     "Create Your Own Team or Join Other Team To Participate in Team Quest."},
    {LavaQuest, 2086, newTruck},
    {Duel, 2088, finished},
    {FoodRush, 2091, finished},
    {FreeRewards},
    {SpinWheel},
    {MysteryBox},
    {DailyTasks},
    {Achievements},
    {Candy},
    {DailyReward},
    {GiftOfTheDay},
};

const Way* wayTo(int event) {
  const auto found = std::ranges::find(ways, event, &Way::event);
  return found == std::end(ways) ? nullptr : &*found;
}

void say(RZUI_TopPanel& hub, const char* words) {
  if (hints.isHintAvailable) hub.removeHint();  // its tour can't go on
  hub.OpenPopup(screens::Message, 0, words);
}

void enter(RZUI_TopPanel& hub, const Way& way) {
  constexpr int dailyRewards = 2;
  const int tag = popupOf(way.event);
  if (!tag && !way.over) return;
  if (!tag) return say(hub, way.over);
  if (way.team && !ownTeam()) return say(hub, way.team);
  hub.OpenPopup(tag, way.event == DailyReward ? dailyRewards : 0);
  hub.nextHintStep();
}

}  // namespace

bool answersTap(int event) {
  const Way* way = wayTo(event);
  return way && checkForHintTap(way->hint);
}

void openEvent(RZUI_TopPanel& hub, int event) {
  if (!answersTap(event)) return;
  const Way& way = *wayTo(event);
  if (!way.ownClock && !device.IsDeviceTimeAuto) return demoClass::ShowTimePopup();
  if (!way.signIn) return enter(hub, way);
  if (!isAnyLogin()) return say(hub, way.signIn);
  whenRecordsArrive(hub, [&hub, &way] { enter(hub, way); });
}

void EventPopupOpen(Node* eventList, int event) {
  if (RZUI_TopPanel* hub = eventList ? RZUI_TopPanel::near(eventList) : nullptr) openEvent(*hub, event);
}
