#pragma once

#include <string>
#include <vector>

#include "events/kit/prizes.h"

// For two days the members of a team work on tasks, one each at a time. A finished one is a star for the team, and its
// stars open chests for everybody who has finished one himself. What the others do stands in their online records.
namespace teamQuest {

struct Task {
  const char* words;
  int kind, target, coins;
  int places;  // so many members may hold it in one run
};
constexpr int taskCount = 20;
extern const Task tasks[taskCount];
extern const PrizeBar chests;
extern const std::vector<Prize> prizes;
std::string iconOf(int task);

// ---- the player's own task, counted from 0; -1: none
int task();
int progress();
void choose(int task);  // in place of the present one; begins at 0
bool isDone();          // it has reached its target and isn't paid
int finish();           // that task, once: pay it in this frame. -1: none
void catchUp();         // brings his record in line with this run

// ---- the team
struct Mate {
  std::string user;
  int task = -1;
  std::vector<int> finished{};

  bool has(int task) const;  // finished it
};
struct Team {
  std::string id{};
  std::vector<Mate> mates{};  // the most stars first
  int stars = 0;

  const Mate& me() const;
  int taken(int task) const;  // of its places
};
Team team();
void collect(int chest);  // marks it. Give it in the same frame

}  // namespace teamQuest
