#include <algorithm>

#include "core/account.h"
#include "core/events.h"
#include "core/progress/progress.h"
#include "events/kit/doors.h"
#include "events/kit/run.h"
#include "hub/news/rewards.h"
#include "hub/news/tabs.h"
#include "hub/panel/panel.h"

namespace {

using namespace event;

struct Reward {
  int event;
  const char* words;
};
constexpr const char *hurray = "Hurray!! Completed the target, let's Collect REWARDS!!",
                     *wow = "Wow!! Completed the target, let's Collect REWARDS!!";
constexpr Reward rewards[] = {
    {SignatureDish, hurray},
    {DeliveryBox, wow},
    {Tournament, wow},
    {Tree, hurray},
    {CookPass, wow},
    {ChefFortune, hurray},
    {CarRace, wow},
    {TeamTreasure, hurray},
    {KeyLeague, wow},
    {BoosterRush, hurray},
    {SpringSeason, wow},
    {LikeFever, hurray},
    {CoinHunt, hurray},
    {SpinWheel, "Hurray!! New Spin Available, let's Spin and Collect REWARDS!!"},
    {MysteryBox, wow},
    {DailyTasks, hurray},
    {Achievements, "Wow!! Completed the Achievement, let's Collect REWARDS!!"},
    {DailyReward, "let's Collect Daily REWARDS!!"},
    {GiftOfTheDay, "let's Collect Daily Gift of the day!!"},
    {Candy, "let's Collect Lollipop!!"},
    {FreeRewards, "Wow!! Completed the timer, let's Collect REWARDS!!"},
    {TeamQuest, hurray},
    {Duel, "Hurray!! You won the battle, let's Collect REWARDS!!"},
    {FoodRush, hurray},
};

constexpr int running[] = {CookPass,        Tree,        DeliveryBox, Dice,         Cap,     Market,    SignatureDish,
                           EndlessTreasure, BoosterRush, ChefFortune, TeamTreasure, CarRace, KeyLeague, LikeFever,
                           SpringSeason,    Tournament,  TeamQuest,   Duel,         FoodRush};

bool isWaiting(int event) {
  if (event == CoinHunt && !isEventOn(event)) return false;
  const bool byLevel = event == FreeRewards || event == SpinWheel || event == DailyTasks;
  return (!byLevel || getReachLevelGlobal() >= GetEventUnlockLevelNum(event)) && isEventExclamation(event);
}

bool isListed(int event) {
  const EventDoor& door = doorOf(event);
  const bool race = event == KeyLeague || event == LikeFever || event == SpringSeason;  // known from the first point on
  return (event == Cap ? isEventActive(event, false) : isEventOn(event)) && popupOf(event) &&
         (!runOf(event).account || isAnyLogin()) && (!race || !door.isNew || door.isNew());
}

std::string startOf(int event) {
  const std::string name = event == Tree ? "Colour" : event == Market ? "Market" : GetEventName(event);
  const char* words = "Event Started! Let's play this event and Earn Exciting Rewards!";
  return event == FoodRush ? MultiLanguage(name) + " " + MultiLanguage(words) : name + " " + words;
}

// Events, each with the way to its popup.
class EventTab : public NewsTab {
 public:
  using NewsTab::NewsTab;

 protected:
  void addEvent(int event, const std::string& words, int size, const char* go) {
    Button* row = addRow(95);
    const Ink atLeft{.colour = CMNFBTextColorBrown, .anchor = {0, 0.5f}, .align = Align::Left};
    picture(row, GetEventIconImage(event), left(55), {.fit = 90});
    text(row, GetEventName(event), {116, -21, 0, 1}, 33, {500, 33}, atLeft)->textColor = CMNFBTextColorBlack;
    text(row, words, left(116, -16), size, {560, 50}, atLeft);
    feed.button(addButton(row, right(-85), go), [this, event] {
      if (RZUI_TopPanel* hub = RZUI_TopPanel::near(&feed)) hub->EventPopOpen(event);
    });
  }
};

class Rewards : public EventTab {
 public:
  using EventTab::EventTab;
  void build() override {
    addList();
    list->fill([this] {
      for (const Reward& each : rewards) {
        if (!isWaiting(each.event)) continue;
        addEvent(each.event, each.words, 21, "Collect");
        ++waiting;
      }
      if (waiting == 0) addNote("Your Rewards Box is empty");
    });
  }
};

class Events : public EventTab {
 public:
  using EventTab::EventTab;
  void build() override {
    addList();
    list->fill([this] {
      bool none = true;
      for (const int event : running) {
        if (!isListed(event)) continue;
        addEvent(event, startOf(event), 22, "Play");
        none = false;
      }
      if (none) addNote("No new message available!");
    });
  }
};

}  // namespace

bool hasRewards() {
  return std::ranges::any_of(rewards, [](const Reward& each) { return isWaiting(each.event); });
}

NewsTab* addRewards(Node* parent, Popup& feed) { return parent->add<Rewards>(0, -1, feed); }
NewsTab* addEvents(Node* parent, Popup& feed) { return parent->add<Events>(0, -1, feed); }
