#pragma once

#include <initializer_list>
#include <optional>
#include <vector>

#include "core/goods/timers.h"

// What is known of an event beforehand: its row in core/event_facts.cpp. What it does stands in its own file
// (events/kit/doors.h). Features of the hub that are opened like an event have a row, too.
struct EventFacts {
  struct Days {  // of a month
    enum Month { Any, Of31Days, Shorter, NotOf30Days, NotFebruary };
    int first = 0, last = first;
    Month month = Any;
  };
  enum Row { None, WhileOn, UntilClaimed };

  int number = 0;
  const char* name = "Congratulations";
  const char* title = "";                      // a picture of its name
  const char *icon = "", *greyIcon = nullptr;  // without the words that all share; no grey one: named like the icon
  const char* figure = "";                     // moves in place of the icon

  // ---- who can play it
  static constexpr int lastKey = -1;
  int level = 30;                // that unlocks it, counted over all trucks; `lastKey`: with the last key of the game
  int trucks = 3;                // only told, by GetEventUnlockTruckNum
  bool trueClock = false;        // not who sets the clock by hand
  const char* signIn = nullptr;  // nor who isn't signed in: this is said to him
  const char* team = nullptr;    // nor who has no team

  // ---- when
  int slot = 0;         // of its clock (free ones: core/goods/timers.h); 0: none
  int lasts = 0;        // seconds, where it has no open days; else a run ends after the last of them
  bool renews = false;  // a run that is over gives way at once; else the next visit to the hub begins the new one
  Days days[12] = {};   // on which it is open; each run begins with the first of them
  TimeForm clock{};     // that shows what is left

  // ---- what the hub tells
  Row row = None;                   // in the list at its left edge
  int rowLevel = 0;                 // from which it has one, where that is later than `level`
  const char* over = nullptr;       // on a tap, when it has no popup now
  const char* prizeNews = nullptr;  // when there is something to claim
  bool startNews = false;           // that it runs
  bool race = false;                // the same only until the first point, and its tour to who is signed in
};

const EventFacts& factsOf(int event);                 // of an unknown number: an empty row
std::optional<EventFacts::Days> openDays(int event);  // that today is one of, as far as this month has them

// The events of which this is true: first those that are named, in that order, then the others.
std::vector<int> eventsWith(bool (*has)(const EventFacts&), std::initializer_list<int> first);
