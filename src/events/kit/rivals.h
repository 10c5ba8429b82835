#pragma once

#include <algorithm>
#include <string>
#include <vector>

#include "core/players.h"

// Players that the game makes up. Their scores are never stored: they grow with the clock.
struct Rivals {
  const char* keys;            // "LF": kept under "LFBotPlayer%d_Name" and the like
  int count;                   // that are made; screens may show fewer
  int quickest;                // seconds for a level; no faster than the player, either
  int slower, spread;          // seconds more, and how much they differ
  int standStill = 0;          // seconds after which they rest; 0: at the end of the race
  const char* step = nullptr;  // key of what each level brings them, 5 to 10; null: 1
  int paces = 13;              // of the steps between the best and the worst, so many may be drawn

  void make(int favourites = 0) const;  // anew; so many of them get one of the four best paces
  void setOff(int seconds) const;       // from now on, for so long at the most; 0: without an end
  int score(int rival) const;
  int read(const char* what, int rival) const;  // "Name", "Avtar", "Frame", "LevelSecond", "Rank"
  Face face(int rival) const;
};

struct Racer {
  std::string user;
  int score = 0, rival = -1;  // -1: a real player

  int lane() const { return std::max(rival, 0); }  // of a road: the player drives on the first
};
void rank(std::vector<Racer>& racers);                                   // best first
int placeOf(const std::vector<Racer>& ranked, const std::string& user);  // from 1; 0: not among them
