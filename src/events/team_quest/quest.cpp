/*
 * Gives the player one task at a time in a timed team event, counts what he does towards it and
 * adds the team's finished tasks up to stars. Task and score are kept both in settings on the
 * phone and in his online record, and task() and progress() reconcile the two. During a level the
 * door at the end feeds count(), which gathers into gained; only a win passes that on through
 * credit() to Score and the record. finish() marks a task as paid before it clears it, and
 * catchUp() uses that mark to repeat an update that the record missed.
 */
#include "events/team_quest/quest.h"

#include <algorithm>
#include <cstdlib>
#include <functional>
#include <sstream>
#include <utility>

#include "core/account.h"
#include "core/events.h"
#include "core/goods/boosters.h"
#include "core/ids.h"
#include "core/keys.h"
#include "core/progress/level_table.h"
#include "core/progress/result.h"
#include "core/tags.h"
#include "engine/format.h"
#include "engine/this_run.h"
#include "events/kit/doors.h"
#include "events/kit/run.h"
#include "events/kit/team_run.h"
#include "events/services.h"
#include "play/level/win.h"
#include "save/keys.h"
#include "save/online.h"
#include "social/services.h"

namespace {

constexpr int number = event::TeamQuest;
// The values index the icons in iconOf(), so the order here and there must agree. Hearts and
// Upgrades take theirs from elsewhere and have to be 11 and 12 to meet "Heart" and "Upgrade".
// Combo3 to Combo5 must stay consecutive, as the door works out the kind from the combo's length.
enum Kind {
  Likes,
  Dishes,
  Customers,
  Coins,
  Levels,
  MagicServe,
  NoBurn,
  AutoServe,
  DoubleCoin,
  InstaServe,
  Candy,
  Hearts = HeartsSent,
  Upgrades = KitchenUpgrades,
  Combo3,
  Combo4,
  Combo5
};

const Setting<int>& SelectedTask = key::TeamQuestSelectedTask;  // counted from 1, as in the records; 0: none
const Setting<int>& Score = key::TeamQuestScore;
const TeamRun run{number, "TeamQuestFinished", {"TeamQuestRunStart"}, {"TeamQuestMates"}};

// Null as long as there is no record of the player; callers check before they read from it.
const Record* own() { return online.me(); }

bool isOfThisRun(const Record& record) { return isOfRun(record, "TeamQuestTask", run.began); }

void publish(const Record& fields) { publishChoice(fields, run.began); }

// Of the account, not of the phone.
Setting<std::string> paidTasks() { return {key::UserLoginID.get() + "_TeamQuestPaidTasks"}; }

// The start of the run is part of the mark, so the same task can be paid again in a later run.
// Task 0 in a run that began at 1000 gives "1000-1".
std::string markOf(int task) { return format("%d-%d", int(run.began), task + 1); }

bool isPaid(int task) { return holds(paidTasks(), markOf(task)); }

// Turns a list counted from 1 into tasks counted from 0, without duplicates: "3,7,3,25," gives 2
// and 6. Text without a number reads as 0 and is dropped, so the "0" that stands for an empty
// field gives an empty list.
std::vector<int> tasksIn(const std::string& list) {
  // Two digits and a comma for each task, 60 characters. A list of all twenty needs 51, so a
  // proper one is not cut.
  constexpr size_t longest = 3 * teamQuest::taskCount;
  std::vector<int> found;
  std::istringstream text(list.substr(0, longest));
  for (std::string each; std::getline(text, each, ',');) {
    const int number = std::atoi(each.c_str());  // others may write anything there
    if (number < 1 || number > teamQuest::taskCount || std::ranges::count(found, number - 1)) continue;
    found.push_back(number - 1);
  }
  return found;
}

// Adds the task to the finished ones and frees the player for another in one update. A task
// already in the list isn't added twice, so catchUp() may repeat the call without making a second
// star.
void recordFinished(int task) {
  std::string finished = own() ? own()->get("TeamQuestFinished") : "";
  if (finished == "0") finished.clear();
  if (!std::ranges::count(tasksIn(finished), task)) finished += std::to_string(task + 1) + ",";
  publish({{"TeamQuestScore", "0"}, {"TeamQuestTask", "0"}, {"TeamQuestFinished", finished}});
}

}  // namespace

// Records and paid marks hold positions in this table, so moving or removing an entry changes what
// saved numbers mean. Read the first as: 20 likes, 150 coins, one member. A kind may occur more
// than once with another target.
const teamQuest::Task teamQuest::tasks[] = {
    {"Collect Likes!", Likes, 20, 150, 1},       {"Use InstaServe!", InstaServe, 3, 100, 1},
    {"Use Burnproof!", NoBurn, 5, 100, 1},       {"Use Autoserve!", AutoServe, 5, 250, 2},
    {"Play Levels!", Levels, 8, 150, 1},         {"Collect Combos!", Combo3, 25, 250, 2},
    {"Use Candy!", Candy, 10, 250, 1},           {"Use Magicdish!", MagicServe, 7, 200, 1},
    {"Collect Dishes!", Dishes, 40, 150, 2},     {"Earn Coins!", Coins, 5000, 150, 1},
    {"Collect Likes!", Likes, 30, 100, 2},       {"Upgrade Kitchen!", Upgrades, 5, 100, 1},
    {"Send Hearts!", Hearts, 2, 250, 2},         {"Collect Combos!", Combo4, 15, 200, 1},
    {"Use Doublecoin!", DoubleCoin, 5, 150, 2},  {"Serve Customers!", Customers, 50, 200, 1},
    {"Collect Combos!", Combo5, 10, 200, 2},     {"Upgrade Kitchen!", Upgrades, 10, 100, 2},
    {"Use InstaServe!", InstaServe, 10, 200, 2}, {"Collect Dishes!", Dishes, 80, 250, 2},
};

// The places of all tasks above add up to 30, the same as the last number of the first list. Keep
// that in mind when changing either.
const PrizeBar teamQuest::chests{{6, 15, 30}, {35, 65, 100}, key::TeamQuestRewardGift};
const std::vector<Prize> teamQuest::prizes{
    {{{goods::Coins, 75}}},
    {{{goods::Coins, 100}}},
    {{{goods::Coins, 150}, {goods::InfiniteNoBurn, 3}, {goods::InfiniteAutoServe, 3}}}};

std::string teamQuest::iconOf(int task) {
  constexpr const char* icons[] = {"Like",      "Dish",      "Customer",   "Coin",       "Level", "MagicDish",
                                   "Burnproof", "AutoServe", "DoubleCoin", "InstaServe", "Candy", "Heart",
                                   "Upgrade",   "3xCombo",   "4xCombo",    "5xCombo"};
  // Without a task, at -1, the picture for likes stands in.
  return std::string("TQuestTask_Icon") + icons[task < 0 ? Likes : tasks[task].kind] + ".png";
}

// ---- the player's own task

int teamQuest::task() {
  // A record of this run overrules the phone's setting. Whatever number comes out is checked
  // against the table, so callers get a valid index or -1.
  int chosen = SelectedTask;
  if (const Record* record = own(); record && isOfThisRun(*record)) chosen = record->number("TeamQuestTask");
  return chosen > 0 && chosen <= taskCount ? chosen - 1 : -1;
}

// Both the game and the record may be behind, and then they tell of another task.
int teamQuest::progress() {
  const Record* record = own();
  // The phone's score counts only if it belongs to the present task. With 12 here and 9 in the
  // record for the same task the result is 12; if SelectedTask names another task it is 9.
  const int present = task() + 1, here = SelectedTask == present ? Score : 0;
  const bool same = record && isOfThisRun(*record) && record->number("TeamQuestTask") == present;
  return std::max(here, same ? record->number("TeamQuestScore") : 0);
}

// The record has to be told too, as task() prefers it and would otherwise go on returning the
// previous choice.
void teamQuest::choose(int task) {
  SelectedTask = task + 1;
  Score = 0;
  publish({{"TeamQuestScore", "0"}, {"TeamQuestTask", std::to_string(task + 1)}});
}

bool teamQuest::isDone() {
  const int present = task();
  // The mark matters when the record is behind: it may still show a task at its target that has
  // been paid already.
  return present >= 0 && progress() >= tasks[present].target && !isPaid(present);
}

// The task is read first, since the lines below clear it. The mark comes before the record's
// update, so if that update is lost, isDone() stays false and catchUp() can send it again.
int teamQuest::finish() {
  if (!isDone()) return -1;
  const int done = task();
  paidTasks() = with(paidTasks(), markOf(done));
  SelectedTask = 0;
  Score = 0;
  recordFinished(done);
  return done;
}

void teamQuest::catchUp() {
  run.renew({{"TeamQuestScore", "0"}, {"TeamQuestTask", "0"}, {"TeamQuestFinished", "0"}});
  run.sharePaid();
  const int present = task();
  if (own() && isRunning(number) && present >= 0 && isPaid(present)) recordFinished(present);  // it got lost on its way
}

// ---- the team

bool teamQuest::Mate::has(int task) const { return std::ranges::count(finished, task) > 0; }

// Somebody who isn't among the mates gets an empty Mate with no finished tasks. Otherwise the
// result points into this Team, so keep the Team alive while using it.
const teamQuest::Mate& teamQuest::Team::me() const {
  static const Mate nobody;
  const auto found = std::ranges::find(mates, account.UserID, &Mate::user);
  return found == mates.end() ? nobody : *found;
}

// Counts those working on it as well as those who have finished it, each mate once. Several may
// have chosen at the same time, hence the limit: three holders of two places give 2.
int teamQuest::Team::taken(int task) const {
  const auto holders =
      std::ranges::count_if(mates, [=](const Mate& mate) { return mate.task == task || mate.has(task); });
  return std::min(int(holders), tasks[task].places);
}

teamQuest::Team teamQuest::team() {
  Team team;
  const Record* record = run.team();
  if (!record) return team;
  team.id = record->get("TeamID");
  for (const auto& [user, finished] : run.shares(*record)) {
    Mate mate{user, -1, tasksIn(finished)};
    const Record* known = online.user(user);
    // A single task is read as a list of one, which gives it the same range check; "0" or an
    // unknown user leaves the mate at -1.
    const std::vector<int> present = tasksIn(known ? inRun(*known, "TeamQuestTask", run.began) : "");
    if (!present.empty()) mate.task = present[0];
    team.stars += int(mate.finished.size());
    team.mates.push_back(std::move(mate));
  }
  // More stars than the last chest needs are not shown.
  team.stars = std::min(team.stars, chests.targets.back());
  std::ranges::stable_sort(team.mates, std::greater(), [](const Mate& mate) { return mate.finished.size(); });
  return team;
}

void teamQuest::collect(int chest) { run.pay(chests.collected(chest)); }

// ---- what it counts

namespace {

int gained = 0;  // in the running level
const OfThisRun gainedRun{gained};

// What doesn't suit the present task is dropped here, so handlers may report everything they see.
void count(int kind, int amount) {
  if (const int task = teamQuest::task(); task >= 0 && teamQuest::tasks[task].kind == kind) gained += amount;
}

// progress() must be read before SelectedTask changes, or a Score left from another task would
// pass for this one. With 4 on the phone, 7 in the record and an amount of 3, Score becomes 10.
void credit(int amount) {
  Score = teamQuest::progress();
  Score += amount;
  SelectedTask = teamQuest::task() + 1;
}

void activate() {
  gained = 0;
  run.sharePaid();
  if (opens(number)) {
    paidTasks() = "";
    SelectedTask = 0;
    Score = 0;
    teamQuest::chests.reset();
  }
  // Comes after the reset, so that it works from the cleared settings when the event has just
  // opened.
  teamQuest::catchUp();
}

// Likes, the level itself and coins are counted here, at the win; the other kinds were gathered
// while playing. Likes count only in levels that have them as their goal.
std::vector<EventGain> won(const Win& win) {
  if (plan.target() == GoalLikes) count(Likes, glv.goalArchieved);
  count(Levels, 1);
  count(Coins, win.coins);
  if (gained == 0) return {};
  // Emptied in the same step, so the amount can't be credited twice.
  credit(std::exchange(gained, 0));
  sendWithLevel("TeamQuestScore", Score, run.began);
  return {};
}

// The team's chests are only for those who have finished a task.
bool waits() {
  if (!isEventActive(number, false)) return false;
  if (teamQuest::isDone()) return true;
  const teamQuest::Team team = teamQuest::team();
  return !team.me().finished.empty() && teamQuest::chests.waiting(team.stars) >= 0;
}

void useBooster(int id) {
  constexpr std::pair<int, Kind> kinds[] = {{booster::NoBurn, NoBurn},         {booster::DoubleCoin, DoubleCoin},
                                            {booster::InstaServe, InstaServe}, {booster::MagicServe, MagicServe},
                                            {booster::Candy, Candy},           {booster::AutoServe, AutoServe}};
  for (const auto& [used, kind] : kinds)
    if (used == id) count(kind, 1);
}

// The popup stays reachable after the event's end as long as a finished task or a chest waits. A
// combo of 4 gives Combo3 + 4 - 3, which is Combo4. A lost level drops what was gained in it.
const ListEvent door{{.event = number,
                      .activate = activate,
                      .waiting = waits,
                      .popup = [] { return isRunning(number) || waits() ? screens::TeamQuest : 0; },
                      .icon = [] { return teamQuest::iconOf(teamQuest::task()); },
                      .dish = [] { count(Dishes, 1); },
                      .customer = [](const ServedCustomer&) { count(Customers, 1); },
                      .combo = [](int combo, int) { count(Combo3 + combo - 3, 1); },
                      .booster = useBooster,
                      .lost = [] { gained = 0; },
                      .won = won}};

}  // namespace

void forgetPaidTasks() { paidTasks() = ""; }

// For work done outside levels: it skips gained and goes into Score and the record at once. Work
// of another kind than the present task is ignored.
void INCTQuestScore(int amount, QuestWork work) {
  const int task = teamQuest::task();
  if (!isRunning(number) || task < 0 || teamQuest::tasks[task].kind != work) return;
  credit(amount);
  publish({{"TeamQuestScore", std::to_string(Score)}});
}
