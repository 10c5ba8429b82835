#pragma once

#include <functional>
#include <map>
#include <string>
#include <utility>
#include <vector>

#include "core/events.h"
#include "core/goods/rewards.h"
#include "core/ui/layout.h"

struct Win;  // play/level/win.h

struct ServedCustomer {
  int coins, tips;
  bool liked;  // counts towards the level's likes
  int mark;    // which of the event's pictures he carried; -1: none
};
struct CustomerMarks {
  std::vector<std::string> pictures{};  // one is drawn for each; none: nobody carries any
  bool everybody = false;               // else two to four of a level's, and each one event's
};
struct LevelBadge {
  std::string icon{};  // "": none
  int count = 0;
  At at = mid();
  float scale = 0.8f;
};
// What is lost with the running level.
struct Stake {
  std::string picture{};
  int count = 0;           // 0: nothing
  bool holdsBack = true;   // warns who gives up; else it is only listed beside others
  bool showsCount = true;  // at its picture
  // Where steps bring rewards:
  int target = 0;  // of the present step
  int banked = 0;  // for it, by the levels before
  // By this level: what was reached before can't be lost.
  bool reached() const { return banked < target && banked + count >= target; }
  Gifts reward{};
  std::string counted = "dishes";
};
struct EventGain {
  std::string image;
  int amount;
  int event = 0;
};
struct Progress {
  float percent = 0;
  int score = 0, target = 0;  // of the present step
};
struct HubIcon {
  const char* picture = nullptr;  // null: none now
  float scale = 0.95f;
  std::function<void(Button*)> dress{};
};

// What the hub and the levels ask and tell an event. It says so once, in its own file, and leaves out what it doesn't
// need:
//
//   int likes = 0;  // of the running level
//   const ListEvent door{{.event = event::LikeFever,
//                         .activate = [] { likes = 0; ... },
//                         .customer = [](const ServedCustomer& served) { likes += served.liked; },
//                         .won = [](const Win&) { return credit(likes); }}};
struct EventDoor {
  int event = 0;

  // ---- the hub
  std::function<void()> activate{};      // begins and ends its run by date and level; at each visit to the hub
  std::function<bool()> waiting{};       // there is something to claim, or to show: no new run begins over it ...
  std::function<void()> putAside{};      // ... unless this keeps it for the player, where he finds it later
  std::function<int()> popup{};          // the tag of the one that a tap opens now; 0: the event is over
  std::function<int()> news{};           // the same of one that opens by itself after a level; 0: none
  std::function<bool()> isNew{};         // to the player: its tour is still of use
  std::function<bool()> finished{};      // all its steps are done
  std::function<Progress()> progress{};  // for its bar in the list of events
  std::function<std::string()> icon{};   // where it changes with its steps; else core/events.h has it
  std::function<int()> place{};          // the player's in a race that shows it in the list
  std::function<HubIcon()> hubIcon{};    // at the hub's right edge; a tap opens `popup`

  // The rest only while the event is on (core/events.h), but for `lost`.
  // ---- the level start
  std::function<Node*(Node* levelStart)> beside{};       // adds its panel there; of several events the first one does
  std::function<std::vector<int>()> boosters{};          // go along without being paid for, for some seconds
  std::function<void(Node* levelStart)> showBoosters{};  // tells where they come from
  std::function<Node*(Node* boosterPanel)> goals{};      // opens its own popup in place of the level's goals

  // ---- the level. Its own count of it begins at zero with the visit to the hub before.
  std::function<CustomerMarks()> marks{};                 // at the customers' orders
  std::function<void()> dish{};                           // served
  std::function<void(const ServedCustomer&)> customer{};  // all dishes served
  std::function<void(int combo, int coins)> combo{};      // of 3 to 5 dishes
  std::function<void(int id)> booster{};                  // used, in the level or for it
  std::function<LevelBadge()> badge{};                    // at the top left

  // ---- its end
  std::function<Stake()> stake{};
  std::function<void()> lost{};                             // also while the event is not on
  std::function<std::vector<EventGain>(const Win&)> won{};  // credits the level's count; returns what flies to the list
  std::function<void()> paidAgain{};                        // the level's coins, for a video
  std::function<Node*(Node* levelComplete)> standings{};    // adds its panel there
};
struct ListEvent {
  explicit ListEvent(EventDoor door);
};
void replaceEvent(EventDoor door);  // in this run only: for tests

const std::map<int, EventDoor>& eventDoors();
const EventDoor& doorOf(int event);  // an empty one when nobody has listed it

void activateEvents();
bool isEventExclamation(int event);  // something to claim or to show
int popupOf(int event);

// Tells all events that are on:  tellEvents(&EventDoor::booster, id);
template <class... Told, class... What>
void tellEvents(std::function<void(Told...)> EventDoor::*hook, const What&... what) {
  for (const auto& [event, door] : eventDoors())
    if (door.*hook && isEventOn(event)) (door.*hook)(what...);
}
// Their answers:  for (const auto& [event, stake] : askEvents(&EventDoor::stake)) ...
template <class Answer, class... Told, class... What>
std::vector<std::pair<int, Answer>> askEvents(std::function<Answer(Told...)> EventDoor::*hook, const What&... what) {
  std::vector<std::pair<int, Answer>> answers;
  for (const auto& [event, door] : eventDoors())
    if (door.*hook && isEventOn(event)) answers.emplace_back(event, (door.*hook)(what...));
  return answers;
}
// The first node that one of them adds to this one; null: none does.
Node* addOfEvents(std::function<Node*(Node*)> EventDoor::*hook, Node* parent);
std::vector<int> boostersOfEvents();
