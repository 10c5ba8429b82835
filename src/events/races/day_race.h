#pragma once

#include <functional>

#include "events/kit/doors.h"
#include "events/kit/prizes.h"
#include "events/kit/rivals.h"
#include "events/kit/start.h"

// What lies over the side picture of a table for who has won a chest.
struct WinnerPanel {
  const char *veil = "", *box = "", *plate = nullptr;  // over the picture; around the place; under the captions
  Vec2 reward{}, rank{}, boxAt{}, chest{};
  float chestScale = 1;
};

// A race against rivals. The first of them get prizes.
struct DayRace {
  int event;
  const char* keys;  // "LF": kept under "LFEventStartLevel" and the like
  Setting<int> points;
  Setting<bool> done;  // claimed, or over without a prize
  Rivals rivals;
  std::vector<Prize> prizes;  // by place
  StartPage start{};
  int lives = 0;                                                            // minutes of endless ones, for joining
  const char *name = "", *report = "", *path = "", *side = "", *icon = "";  // of its table; "": it has another one
  WinnerPanel winner{};
  const char* sign = nullptr;  // there, under the player's own place
  const char* gain = nullptr;  // what a won level shows of it ...
  bool showsNone = false;      // ... also without a point
  int startTag = 0, tableTag = 0, panelTag = 0;
  int* levelScore = nullptr;                       // points of the running level
  int goal = 0;                                    // levels that end it; 0: it ends with its time
  std::function<std::vector<Racer>()> standing{};  // best first; else the player and all rivals, by their points

  bool renew() const;  // ends and begins its run by the date; true: a new one wants new rivals
  int score() const { return points; }
  void add(int more) const { points += more; }
  bool joined() const { return kept("StartLevel") > 0; }
  void join() const;                             // sets the rivals off, too
  void setOff() const;                           // until the end of the race: a prize that is won then stays won
  std::vector<EventGain> credit(int won) const;  // points of a level, to who takes part
  bool completed() const { return done; }
  void complete() const { done = true; }

  std::vector<Racer> racers() const;  // best first
  Face face(const Racer& racer) const;
  int place() const;           // 0: the player takes no part
  const Prize* prize() const;  // won and not claimed; null: none
  int popup() const;           // its tag; 0: the race is over

 private:
  Setting<int> kept(const char* what) const { return {std::string(keys) + "Event" + what}; }
};
std::vector<Prize> leaguePrizes();  // of the races that ask for more than a day
extern const DayRace likeFever, springSeason, keyLeague, carRace, dirozerRush;

// Lists the popups of a race and what it counts. The rest of its door is the same for all.
struct ListRace {
  ListRace(const DayRace& race, EventDoor counts);
};
