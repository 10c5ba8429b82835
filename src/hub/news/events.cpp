/*
 * Builds two tabs of the news feed from the tables of event facts: one lists events with a prize
 * to collect, the other lists events that have started. Both go through a fixed list of
 * candidates, drop those that fail a test, and add a row whose button opens the event's popup
 * through the hub. Only the prize tab counts its rows in waiting, which the feed shows on the
 * tab's badge.
 */
#include <algorithm>

#include "core/account.h"
#include "core/event_facts.h"
#include "core/events.h"
#include "core/progress/progress.h"
#include "events/kit/doors.h"
#include "hub/news/rewards.h"
#include "hub/news/tabs.h"
#include "hub/panel/panel.h"

namespace {

using namespace event;

// An event without prizeNews has no place here, since that text becomes the words of its row.
std::vector<int> prizes() {
  return eventsWith(
      [](const EventFacts& event) { return event.prizeNews != nullptr; },
      {SignatureDish, DeliveryBox,    Tournament,   Tree,      CookPass,    ChefFortune, CarRace,    TeamTreasure,
       KeyLeague,     TeamTournament, SpringSeason, LikeFever, CoinHunt,    SpinWheel,   MysteryBox, DailyTasks,
       Achievements,  DailyReward,    GiftOfTheDay, Candy,     FreeRewards, TeamQuest,   Duel,       FoodRush});
}
std::vector<int> starts() {
  return eventsWith(
      [](const EventFacts& event) { return event.startNews; },
      {CookPass, Tree, DeliveryBox, Dice, Cap, Market, SignatureDish, EndlessTreasure, BoosterRush, ChefFortune,
       TeamTreasure, CarRace, KeyLeague, LikeFever, SpringSeason, Tournament, TeamQuest, Duel, FoodRush});
}

// Three events must also have reached their unlock level before their exclamation mark counts; for
// the others the mark alone decides.
bool isWaiting(int event) {
  const bool byLevel = event == FreeRewards || event == SpinWheel || event == DailyTasks;
  return (!byLevel || getReachLevelGlobal() >= GetEventUnlockLevelNum(event)) && isEventExclamation(event);
}

// Cap is asked through isEventActive, the rest through isEventOn. An event that needs a sign-in is
// left out while nobody is signed in. A race is left out when its door has an isNew test that says
// no; a race without that test passes, so the test must be checked for before it is called.
bool isListed(int event) {
  const EventDoor& door = doorOf(event);
  const EventFacts& facts = factsOf(event);
  return (event == Cap ? isEventActive(event, false) : isEventOn(event)) && popupOf(event) &&
         (!facts.signIn || isAnyLogin()) && (!facts.race || !door.isNew || door.isNew());
}

std::string startOf(int event) {
  const std::string name = event == Tree ? "Colour" : event == Market ? "Market" : GetEventName(event);
  return filledIn("%s Event Started! Let's play this event and Earn Exciting Rewards!", MultiLanguage(name).c_str());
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
    // The hub is looked up at the tap, not when the row is made; if none is found, the tap opens
    // nothing.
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
      for (const int event : prizes()) {
        if (!isWaiting(event)) continue;
        addEvent(event, factsOf(event).prizeNews, 21, "Collect");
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
      for (const int event : starts()) {
        if (!isListed(event)) continue;
        addEvent(event, startOf(event), 22, "Play");
        none = false;
      }
      if (none) addNote("No new message available!");
    });
  }
};

}  // namespace

// Uses the same list and test as the Rewards tab, so it agrees with the rows shown there, and
// stops at the first match.
bool hasRewards() { return std::ranges::any_of(prizes(), isWaiting); }

NewsTab* addRewards(Node* parent, Popup& feed) { return parent->add<Rewards>(0, -1, feed); }
NewsTab* addEvents(Node* parent, Popup& feed) { return parent->add<Events>(0, -1, feed); }
