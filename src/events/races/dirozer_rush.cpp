/*
 * Runs the weekly race over bonus rounds, in groups of up to ten players whose records are online.
 * activate() begins a week and brings the phone and the online record together; creditRound() adds
 * a won round, notes the place and sends the score. standing() builds the order from the group's
 * records and fills it up with made-up rivals. Where those records can't be used, lastStanding()
 * rebuilds an order around the place that placeInRush() noted last.
 */
#include "events/races/dirozer_rush.h"

#include <algorithm>
#include <cmath>
#include <ctime>
#include <map>

#include "core/account.h"
#include "core/goods/timers.h"
#include "core/keys.h"
#include "core/progress/keys_of_trucks.h"
#include "core/tags.h"
#include "engine/clock.h"
#include "engine/this_run.h"
#include "events/kit/run.h"
#include "events/races/popups.h"
#include "events/services.h"
#include "social/services.h"

BonusLevel bonusLevel;
const OfThisRun bonusLevelRun{bonusLevel};

const Setting<bool> rushStarted{"BonusLevelEventStarted"};

namespace {

constexpr int week = 7 * 24 * 3600, groupSize = 10, leastRacers = 5;
// What placeInRush() saw last: the player's place, and how many real players the group had. 0
// means nothing noted yet.
const Setting<int> lastPlace{"BonusLvlUserRank", {0, groupSize}}, lastMembers{"BonusLvlMembers", {0, groupSize}};

const Record* own() { return isAnyLogin() ? online.me() : nullptr; }

int weekStart() { return key::SaveTimerSavedTimeStamp(eventSlot(event::BonusLevel)); }

// How many weeks after that one the record's began. Sunday begins at another time for each country.
int weeksAfter(int start, const Record& record) {
  // Rounded to the nearest week, so hours between time zones vanish: a start 7 days and 5 hours
  // later gives 1, one 5 hours earlier gives 0.
  return int(std::lround((record.number("BonusLvlStartTime") - double(start)) / week));
}

bool takesPart(const Record& record) {
  return record.has("BonusLvlGrp") && record.number("ReachLevel") >= getTotalKeys();
}

// Without the others' records only the player's own place is known, and it must not change: it may bring a prize.
std::vector<Racer> lastStanding() {
  const int place = lastPlace, score = dirozerRush.score();
  if (place < 1) return {};
  std::vector<Racer> all;
  // Enough rivals to reach the noted place, and at least five racers in all: place 3 takes four
  // rivals, place 8 takes seven.
  for (int rival = 1; rival < std::max(place, leastRacers); ++rival)
    all.push_back({"", dirozerRush.rivals.score(rival), rival});
  rank(all);
  for (size_t i = 0; i < all.size(); ++i) {
    int& other = all[i].score;
    // Scores are bent to fit the place. At place 3 with 12 points, rivals at 20, 9, 8 and 5 become
    // 20, 12, 8 and 5, and the player goes in third.
    other = int(i) < place - 1 ? std::max(other, score) : std::min(other, score);
  }
  all.insert(all.begin() + place - 1, {account.UserID, score});
  return all;
}

// Only who is signed in has a place.
std::vector<Racer> standing() {
  const Record* me = own();
  if (!me) return lastStanding();
  std::vector<Racer> all{{account.UserID, dirozerRush.score()}};
  const int group = me->number("BonusLvlGrp");
  const bool runs = isRunning(event::BonusLevel);  // in some countries the next week begins hours earlier
  // Group 0 stands for none; then the player meets only made-up rivals.
  if (group > 0)
    for (const auto& [id, record] : online.LBUserDetailsNew) {
      if (all.size() == groupSize) break;
      if (id == account.UserID || !takesPart(record) || record.number("BonusLvlGrp") != group) continue;
      const int weeks = weeksAfter(me->number("BonusLvlStartTime"), record);
      // Points from another week count as 0. Once the run is over, members whose record is already
      // of a later week are left out.
      if (weeks <= 0 || runs) all.push_back({id, weeks == 0 ? record.number("BonusLvlScore") : 0});
    }
  // After the end the others go on to a group of the next week, maybe of the same number. No rivals take their places.
  if (!runs && int(all.size()) < lastMembers) return lastStanding();
  // Numbering starts at the size of the group: three real players are joined by rivals 3 and 4.
  for (int rival = int(all.size()); rival < leastRacers; ++rival)
    all.push_back({"", dirozerRush.rivals.score(rival), rival});
  rank(all);
  return all;
}

void send(int group) {
  // The three values go together: the start time says to which week the score and the group
  // belong.
  changeUser(account.UserID, {{"BonusLvlScore", std::to_string(dirozerRush.score())},
                              {"BonusLvlGrp", std::to_string(group)},
                              {"BonusLvlStartTime", std::to_string(weekStart())}});
}

void beginWeek() {
  dirozerRush.points = 0;
  dirozerRush.done = false;
  // Both notes must go, or standing() could fall back on last week's place.
  lastPlace = 0;
  lastMembers = 0;
  dirozerRush.rivals.make();
  dirozerRush.setOff();
}

void activate() {
  if (getAllCollectedKeys() < getTotalKeys()) return;
  const std::tm today = sysclock::local();
  // Day of the month minus weekday gives the last Sunday: Wednesday the 17th yields 14. Early in a
  // month it can drop below 1: Tuesday the 1st yields -1, a day of the month before.
  if (opensFrom(event::BonusLevel, today.tm_mday - today.tm_wday, 7)) beginWeek();
  if (!getTimerStatus(eventSlot(event::BonusLevel))) return;
  const Record* me = own();
  if (!me) return;
  // The record is of another week: its points must not be taken over, so it is overwritten with
  // this week's score and no group.
  if (weeksAfter(weekStart(), *me) != 0) return send(0);
  dirozerRush.points = std::max(dirozerRush.score(), me->number("BonusLvlScore"));  // won on another phone
}

std::vector<EventGain> creditRound(const Win&) {
  if (!bonusLevel.IsBonusLevelEnable || !isRunning(event::BonusLevel)) return {};
  dirozerRush.add(1);
  // After the point is added, so that the noted place already includes it.
  placeInRush();
  if (isAnyLogin()) sendWithLevel("BonusLvlScore", dirozerRush.score(), weekStart());
  return {};
}

}  // namespace

// No goal is set, so prize() waits for the end of the week.
const DayRace dirozerRush{
    .event = event::BonusLevel,
    .keys = "Bonus",
    .points = {"BonusEventScore", anyCount},
    .done = {"isBonusEventCompleted"},
    .rivals = {"Bonus", 10, 60, 180, 180, 28800},
    .prizes = leaguePrizes(),
    .name = "BonusPARankPopup",
    .report = "EV_BonusRank_PA",
    .path = "Events:BonusRank:PA",
    .side = "BonusLvl_Rank_SideBG.png",
    .icon = "BonusLvl_Rank_Trophy.png",
    .sign = "BonusLvl_Rank_Img.png",
    .tableTag = screens::BonusLevelRanks,
    .standing = standing,
};

void placeInRush() {
  // Notes nothing once the run is over. That freezes the last place of the week, from which
  // lastStanding() works.
  if (!own() || online.fills() || !isRunning(event::BonusLevel)) return;
  const std::vector<Racer> all = dirozerRush.racers();
  lastPlace = placeOf(all, account.UserID);
  // Real players, the user included, have -1 as their rival number; made-up ones have 1 or more.
  lastMembers = int(std::ranges::count(all, -1, &Racer::rival));
}

bool rushHasGroup() {
  const Record* me = own();
  // Also true without a record, when there is nothing to look up.
  return !me || me->number("BonusLvlGrp") > 0;
}

// The first one with room, or a new one.
void joinRushGroup() {
  std::map<int, int> members;
  for (const auto& [id, record] : online.LBUserDetailsNew)
    if (takesPart(record)) ++members[record.number("BonusLvlGrp")];
  // Groups count from 1, as 0 means none. With 10, 10 and 4 members the third is taken; a number
  // not met before counts as empty, so the search ends.
  int group = 1;
  while (members[group] >= groupSize) ++group;
  send(group);
}

// The round to be played next: with no points yet it is 1.
int BonusLevel_GetRoundNo() { return dirozerRush.score() + 1; }

namespace {

bool isWaiting() { return dirozerRush.prize() != nullptr; }

int popup() {
  if (isWaiting()) return screens::BonusLevelRanks;  // and then the next week begins
  // The start page shows until the rush is marked as started or a round has been won.
  return rushStarted || dirozerRush.score() > 0 ? screens::BonusLevel : screens::BonusLevelStart;
}

const ListEvent door{
    {.event = event::BonusLevel, .activate = activate, .waiting = isWaiting, .popup = popup, .won = creditRound}};
const ListTable listed{dirozerRush};

}  // namespace
