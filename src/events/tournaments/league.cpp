/*
 * Keeps the player's part in a tournament of five leagues: he joins a group, gathers points by
 * playing, is ranked against the others and moves up or down. League, group and scores stand in
 * the online records, while the phone keeps the collected boxes, the points not yet sent and
 * whether the season is settled. activate() starts the season's timer, join() enters a group,
 * add() sends points after a win and settle() leaves the group again. Much here hangs on
 * running(), which is 0 outside a league.
 */
#include "events/tournaments/league.h"

#include <algorithm>

#include "core/account.h"
#include "core/events.h"
#include "core/goods/timers.h"
#include "core/settings.h"
#include "core/tags.h"
#include "engine/chance.h"
#include "engine/clock.h"
#include "engine/format.h"
#include "engine/this_run.h"
#include "events/kit/doors.h"
#include "events/kit/run.h"
#include "events/tournaments/own_record.h"
#include "save/records.h"
#include "social/services.h"

using namespace goods;

namespace {

constexpr int number = event::Tournament, leagues = 5, groups = 10, groupSize = 10;
// unsent holds points won while there was no record of the player; add() sends them along later.
const Setting<int> collected{"TRM1GiftGetCount", anyCount}, unsent{"TRMUnsentPoints", anyCount};
const Setting<bool> isSettled{"IsTRMSettled"};  // though the record may not say so yet

// By league and place.
const std::vector<Prize> prizeTable[] = {
    {{{{MagicServe, 3}, {InstaServe, 3}, {NoBurn, 3}, {ExtraTime, 3}}},
     {{{MagicServe, 2}, {InstaCook, 2}, {ExtraChance, 2}}},
     {{{InstaServe, 2}, {NoBurn, 2}, {ExtraCustomer, 2}}},
     {{{DoubleCoin, 2}, {InstaCook, 2}}, 5},
     {{{InstaServe, 1}, {DoubleCoin, 1}, {ExtraChance, 1}, {ExtraTime, 1}}},
     {{{DoubleCoin, 1}, {InstaCook, 1}, {ExtraCustomer, 1}}}},
    {{{{MagicServe, 3}, {InstaServe, 3}, {DoubleCoin, 3}, {InstaCook, 3}, {ExtraCustomer, 3}}, 2, 20},
     {{{InstaServe, 2}, {NoBurn, 2}, {ExtraTime, 2}}, 0, 5},
     {{{MagicServe, 2}, {InstaCook, 2}, {ExtraChance, 2}}},
     {{{InstaServe, 2}, {NoBurn, 2}, {ExtraChance, 2}}, 0, 5},
     {{{DoubleCoin, 1}, {NoBurn, 1}, {InstaCook, 1}, {ExtraCustomer, 1}}},
     {{{InstaServe, 1}, {DoubleCoin, 1}, {ExtraChance, 1}}, 0, 5}},
    {{{{MagicServe, 4}, {InstaServe, 4}, {DoubleCoin, 4}, {InstaCook, 4}, {ExtraChance, 4}}, 4, 20},
     {{{InstaServe, 3}, {NoBurn, 3}, {ExtraChance, 3}, {ExtraCustomer, 3}}},
     {{{MagicServe, 3}, {DoubleCoin, 3}, {InstaCook, 3}, {ExtraTime, 3}}},
     {{{InstaServe, 2}, {NoBurn, 2}, {InstaCook, 2}}},
     {{{DoubleCoin, 2}, {InstaCook, 2}, {ExtraTime, 2}}},
     {{{MagicServe, 1}, {DoubleCoin, 1}, {InstaCook, 1}}}},
    {{{{Coins, 2000}, {MagicServe, 4}, {NoBurn, 4}, {InstaCook, 4}, {ExtraChance, 4}, {ExtraTime, 4}}, 0, 20, 1},
     {{{Coins, 1000}, {InstaServe, 3}, {InstaCook, 3}, {ExtraTime, 3}, {ExtraCustomer, 3}}},
     {{{Coins, 500}, {DoubleCoin, 3}, {NoBurn, 3}, {ExtraChance, 3}}, 0, 5},
     {{{MagicServe, 3}, {DoubleCoin, 3}, {InstaCook, 3}, {ExtraTime, 3}}},
     {{{InstaServe, 2}, {NoBurn, 2}, {ExtraChance, 2}, {ExtraCustomer, 2}}, 0, 5},
     {{{MagicServe, 2}, {DoubleCoin, 2}, {ExtraTime, 2}}}},
    {{{{Coins, 3000}, {InstaServe, 4}, {DoubleCoin, 4}, {NoBurn, 4}, {InstaCook, 4}, {ExtraChance, 4}, {ExtraTime, 4}},
      4,
      20},
     {{{Coins, 2000}, {MagicServe, 4}, {DoubleCoin, 4}, {InstaCook, 4}, {ExtraCustomer, 4}}, 2},
     {{{Coins, 1000}, {InstaServe, 4}, {NoBurn, 4}, {ExtraChance, 4}}, 0, 5},
     {{{MagicServe, 3}, {InstaServe, 3}, {NoBurn, 3}, {ExtraChance, 3}, {ExtraCustomer, 3}}},
     {{{DoubleCoin, 3}, {InstaCook, 3}, {ExtraTime, 3}}, 0, 5},
     {{{MagicServe, 3}, {InstaServe, 3}, {ExtraChance, 3}}}},
};

std::string scoreField(int league) { return format("League%dScore", league); }

int numberOf(const Record& record, const std::string& field) {
  constexpr int highest = 1000000;  // what others write of themselves may be any number
  return std::clamp(record.number(field), 0, highest);
}

// Groups are numbered anew in each league, so both numbers must match.
bool isIn(const Record& player, int league, int group) {
  return player.number("LeagueRunning") == league && player.number("LeagueGroup") == group;
}

// The player's own state in the records; his scores begin anew.
void enter(int group, int running, int reached) {
  // Used both for joining and, with group and league 0, for leaving. Points still unsent are
  // dropped, so that they can't slip into the next season.
  Numbers fields{{"LeagueGroup", group}, {"LeagueRunning", running}, {"LeagueReach", reached}};
  for (int each = 1; each <= leagues; ++each) fields.push_back({scoreField(each), 0});
  change(fields);
  unsent = 0;
}

}  // namespace

namespace league {

const League all[] = {
    {"Apprentice", "Serve customers to win The Tournament and earn prizes!", "Serve customers to improve your score!"},
    {"Line Cook", "Serve dishes to win The Tournament and earn prizes!", "Serve dishes to improve your score!"},
    {"Prep Cook", "Make combos to win The Tournament and earn prizes!", "Make combos to improve your score!"},
    {"Sous Chef", "Collect tips to win The Tournament and earn prizes!", "Collect tips to improve your score!"},
    {"Head Chef", "Serve customers to win The Tournament and earn prizes!", "Serve customers to improve your score!"},
};
// Targets must rise: openBox() goes through them in order, and the leaderboard takes the last one
// as the full length of its bar.
const std::vector<Box> boxes{{125, {{ExtraCustomer, 1}, {Candy, 1}, {NoBurn, 1}}},
                             {500, {{ExtraCustomer, 2}, {Candy, 2}, {NoBurn, 2}}},
                             {1250, {{ExtraCustomer, 3}, {Candy, 3}, {NoBurn, 3}}}};

// 0 means that there is no record yet. With a record it is at least 1, even if the field still
// says 0.
int reached() {
  const Record* own = online.me();
  return own ? std::clamp(own->number("LeagueReach"), 1, leagues) : 0;
}

// Once settled, the answer is 0 even while the record still names the old league. Otherwise the
// same season could be settled or paid again.
int running() {
  const Record* own = online.me();
  return own && !isSettled ? std::clamp(own->number("LeagueRunning"), 0, leagues) : 0;
}

// The time has run out but the result hasn't been settled. It stays so until settle().
bool isOver() { return running() > 0 && !isRunning(number); }

int score() {
  const int league = running();
  // A league other than 0 proves that there is a record, so me() needs no check here.
  return league ? numberOf(*online.me(), scoreField(league)) : 0;
}

// Only players of the same league and group, taken from the records loaded so far. Outside a
// league the list is empty.
std::vector<Racer> racers() {
  std::vector<Racer> group;
  const int league = running();
  if (league == 0) return group;
  const int own = online.me()->number("LeagueGroup");
  for (const auto& [user, record] : online.LBUserDetailsNew)
    if (isIn(record, league, own)) group.push_back({user, numberOf(record, scoreField(league))});
  rank(group);
  return group;
}

int place() { return placeOf(racers(), account.UserID); }

// Outside a league this gives the first league's prizes, so the index stays valid.
const std::vector<Prize>& prizes() { return prizeTable[std::max(running(), 1) - 1]; }

// Null while the season runs and for places beyond the table, such as the seventh. The result
// points into the constant table and remains valid after settle().
const Prize* prize() {
  if (!isOver()) return nullptr;
  const int won = place();
  return won > 0 && won <= int(prizes().size()) ? &prizes()[size_t(won) - 1] : nullptr;
}

// Does nothing without a record or while a league is still running. Takes the first group with
// fewer than ten players; if all ten groups are full, it draws one at random, which then grows
// beyond ten.
void join() {
  const int league = reached();
  if (league == 0 || running() > 0) return;
  int group = 1;
  const auto isFull = [&] {
    return std::ranges::count_if(online.LBUserDetailsNew,
                                 [&](const auto& user) { return isIn(user.second, league, group); }) >= groupSize;
  };
  while (group <= groups && isFull()) ++group;
  enter(group <= groups ? group : chance::between(1, groups), league, league);
  collected = 0;
  // Must be cleared for a new season, or running() would go on saying 0 although the record names
  // a league.
  isSettled = false;
}

// Sends the new total, not the difference: with 40 in the record, 5 unsent and 3 new points it
// sends 48. Without a record the points are kept for later; with one but no league they are
// dropped.
void add(int points) {
  if (!online.me()) return void(unsent += points);
  if (const int league = running()) sendWithLevel(scoreField(league), score() + unsent + points);
  unsent = 0;
}

void settle() {
  const int league = reached(), players = int(racers().size());
  if (running() == 0 || players == 0) return;
  // Place as a percentage of the group. Among ten players places 1 and 2 move up, 3 to 7 stay, and
  // 8 to 10 move down.
  const int share = 100 * place() / players;
  const int next = share <= 20 ? league + 1 : share >= 80 ? league - 1 : league;
  // Place and league are worked out before this, as it clears the group they depend on. The limits
  // keep the best of the highest league and the last of the lowest where they are.
  enter(0, 0, std::clamp(next, 1, leagues));
  isSettled = true;
}

// The next box to collect, only in the first league. With 500 points and none collected it is 0,
// after that 1, and then -1 until 1250 points are reached.
int openBox() {
  const int next = collectedBoxes();
  return running() == 1 && next < int(boxes.size()) && score() >= boxes[size_t(next)].target ? next : -1;
}
int collectedBoxes() { return collected; }
void collectBox() { collected = collectedBoxes() + 1; }

}  // namespace league

// ---- what it counts

namespace {

int points = 0;  // of the running level
const OfThisRun pointsRun{points};

// The season counts from the day before the 1st, at the present hour. The last one waits until the player has seen how
// he did.
void activate() {
  points = 0;
  constexpr int lastDay = 20;
  const int today = sysclock::local().tm_mday;
  // From the 21st on no season begins. Without a record there is nothing to join, and a league
  // still running means that the last result hasn't been settled.
  if (!mayBegin(number) || today > lastDay || league::reached() == 0 || league::running() > 0) return;
  // On the 5th the timer is set as if started five days ago, so players who come late in the month
  // share the same end.
  startTimerAgo(eventSlot(number), today * 86400);
  switchOn(number);
  // Reads the raw field, because reached() already turns a 0 into 1 and would hide it.
  if (online.me()->get("LeagueReach") == "0") change({{"LeagueReach", 1}});
}

// An open box goes before the prize, as it can be collected only on the leaderboard. Without a
// league the start popup is offered, provided that the event runs and there is a record.
int popup() {
  if (league::prize() && league::openBox() < 0) return screens::TournamentChampion;
  if (league::running() > 0) return screens::Tournament;
  return isRunning(number) && league::reached() > 0 ? screens::TournamentStart : 0;
}

// Each league counts something else: the first and fifth customers, the second dishes, the third
// combos of whatever length, the fourth tips. A comparison adds 1 if it holds and 0 otherwise.
// After a win add() is called even with no points, which lets unsent ones go out.
const ListEvent door{{.event = number,
                      .activate = activate,
                      .waiting = [] { return league::openBox() >= 0 || league::isOver(); },
                      .popup = popup,
                      .dish = [] { points += league::running() == 2; },
                      .customer =
                          [](const ServedCustomer& served) {
                            const int league = league::running();
                            if (league == 1 || league == 5) ++points;
                            if (league == 4) points += served.tips;
                          },
                      .combo = [](int, int) { points += league::running() == 3; },
                      .badge = []() -> LevelBadge {
                        const int league = league::running();
                        if (league == 0) return {};
                        return {format("TRMStartPopup_Target%dIcon.png", league), points, mid(0, 1)};
                      },
                      .won =
                          [](const Win&) {
                            league::add(points);
                            return std::vector<EventGain>{};
                          }}};

}  // namespace
