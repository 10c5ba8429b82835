#pragma once

#include "events/kit/doors.h"
#include "events/kit/prizes.h"
#include "events/kit/rivals.h"
#include "events/kit/start.h"

// A race against rivals that lasts a day. Who stands first when it ends has won.
struct DayRace {
  int event;
  const char* keys;  // "LF": kept under "LFEventScore" and the like
  Rivals rivals;
  std::vector<Prize> prizes;  // by place
  StartPage start;
  const char *name, *report, *path, *side, *icon;  // of its table
  const char* gain;                                // what a won level shows of it ...
  bool showsNone = false;                          // ... also without a point
  int startTag, tableTag, panelTag;
  int& levelScore;  // points of the running level

  void activate() const;
  int score() const { return kept("Score"); }
  void add(int points) const { kept("Score") += points; }
  bool joined() const { return kept("StartLevel") > 0; }
  void join() const;
  std::vector<EventGain> credit() const;  // the running level's points, of who takes part
  bool completed() const { return done(); }
  void complete() const { done() = true; }

  std::vector<Racer> racers() const;  // best first
  Face face(const Racer& racer) const;
  int place() const;           // 0: without a point
  const Prize* prize() const;  // won and not claimed; null: none
  int popup() const;           // its tag; 0: the race is over

 private:
  Setting<int> kept(const char* what) const { return {std::string(keys) + "Event" + what}; }
  Setting<bool> done() const { return {"Is" + std::string(keys) + "EventCompleted"}; }
};
extern const DayRace likeFever, springSeason;

// Lists the popups of a race and what it counts. The rest of its door is the same for all.
struct ListRace {
  ListRace(const DayRace& race, EventDoor counts);
};
