#pragma once

#include "events/kit/prizes.h"
#include "events/kit/rivals.h"

// The chef's tournament: for 20 days players of one league compete in groups of ten, and the ends of the table change
// the league. What others must see of it stands in the online records.
namespace league {

struct League {
  const char *name, *invitation, *task;
};
extern const League all[5];  // from the lowest, which is league 1

int reached();  // 0: not known yet
int running();  // the league in whose tournament the player is; 0: in none
bool isOver();  // he is, and its time is up
int score();
std::vector<Racer> racers();  // his group, best first
int place();
const std::vector<Prize>& prizes();  // of the running league by place
const Prize* prize();                // won and not collected; null: none

void join();           // the first group with a free place
void add(int points);  // of a won level
void settle();         // leaves the tournament for the league that the place leads to

// The lowest league has boxes on the way, which open one after the other.
struct Box {
  int target;
  Gifts gifts;
};
extern const std::vector<Box> boxes;
int openBox();  // -1: none
int collectedBoxes();
void collectBox();  // marks the open one

}  // namespace league
