#pragma once

#include <string>
#include <vector>

#include "events/kit/doors.h"

// What a won level changes in the saved game. All of it is written in the frame that ends the level, so that a game
// that is closed on the next screen has lost nothing.

struct Win {
  std::string title;  // of the level; the next bonus round has another one
  bool key = false;   // the shift held the level's key
  int coins = 0, diamonds = 0;
  int doubled = 0;               // coins that the booster added; part of `coins`
  int reachBefore = 0;           // the furthest global level up to now
  std::vector<EventGain> gains;  // what timed events gained, as far as it is shown
};
Win recordWin();
void payAgain(const Win& win);   // for a video
void reportWin(const Win& win);  // to the analytics

std::vector<EventGain> scoreEvents(const Win& win);
