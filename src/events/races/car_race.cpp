/*
 * Sets up the car race on top of DayRace, with an order of its own for the racers. activate()
 * starts a run with fresh rivals, and creditLevel() adds one point for a won level. On reaching
 * the goal it stores the place in finalPlace, and from then on standing() puts the player there.
 * claimCarRace() and endDecidedCarRace() bring a run to its close.
 */
#include <algorithm>

#include "core/account.h"
#include "core/tags.h"
#include "events/kit/run.h"
#include "events/races/car_race.h"

using namespace goods;

// Fifteen levels, five cars. Who has come to the end keeps his place, however far the others drive on.
namespace {

// finalPlace counts from 1, and 0 means not at the goal yet. Its key is the one that DayRace
// builds from "CR", "Event" and "UserRank", so renew() clears it for a new run.
const Setting<int> finalPlace{"CREventUserRank"}, wins{"UserWinCREventCounter", anyCount};

// Short of the goal more levels lead. Between two who have both reached it the score no longer
// counts, but the smaller time per level does.
bool ahead(const Racer& a, const Racer& b) {
  if (a.score < carRace.goal || b.score < carRace.goal) return a.score > b.score;
  const auto pace = [](const Racer& racer) { return carRace.rivals.read("LevelSecond", racer.rival); };
  return pace(a) < pace(b);  // came first
}

// The player is inserted, not sorted in. With rivals at 15, 9, 7 and 3 and 9 of his own he goes
// before the equal 9 and is second; rivals at the goal stay ahead even when he has 15 himself.
// Once finalPlace is set, say to 3, he goes to index 2 whatever the rivals do.
std::vector<Racer> standing() {
  std::vector<Racer> all;
  for (int rival = 1; rival < carRace.rivals.count; ++rival) all.push_back({"", carRace.rivals.score(rival), rival});
  std::ranges::stable_sort(all, ahead);
  const int own = carRace.score();
  const auto before =
      std::ranges::find_if(all, [own](const Racer& rival) { return rival.score < carRace.goal && rival.score <= own; });
  const long place = finalPlace > 0 ? finalPlace - 1 : before - all.begin();
  all.insert(all.begin() + std::min(place, long(all.size())), {account.UserID, own});
  return all;
}

// Who has won before meets quicker ones.
void activate() {
  if (!carRace.renew()) return;
  // carRace is const, so the changed paces go into a copy, which then makes the rivals.
  Rivals rivals = carRace.rivals;
  if (wins > 0) rivals.paces = 10;
  rivals.make(wins > 0 ? 3 : 0);
}

std::vector<EventGain> creditLevel(const Win&) {
  if (!carRace.joined()) return {};
  carRace.add(1);
  // Equality holds just once, on the step from 14 to 15, so later wins can't overwrite the place.
  // At that moment finalPlace is still 0 and place() is worked out from the scores.
  if (carRace.score() == carRace.goal) finalPlace = carRace.place();
  return {};
}

}  // namespace

const DayRace carRace{
    .event = event::CarRace,
    .keys = "CR",
    .points = {"CarRaceScore", anyCount},
    .done = {"IsCRRankRewardClaimed"},
    .rivals = {"CR", 5, 40, 30, 30},
    .prizes =
        {{{{InfiniteLives, 40},
           {Candy, 1},
           {MagicServe, 1},
           {InstaServe, 1},
           {DoubleCoin, 1},
           {InfiniteNoBurn, 3},
           {InstaCook, 1},
           {AutoServe, 1}},
          6},
         {{{InfiniteLives, 30}, {Candy, 1}, {MagicServe, 1}, {InstaServe, 1}, {InfiniteInstaCook, 3}, {AutoServe, 1}},
          4},
         {{{InfiniteLives, 20}, {Candy, 1}, {MagicServe, 1}, {InstaServe, 1}, {InstaCook, 1}, {InfiniteAutoServe, 3}},
          2,
          20}},
    .start = {.name = "CarRaceStart",
              .event = "EV_CRace_Start",
              .path = "Events:CarRace:Start",
              .number = event::CarRace,
              .size = {496, 610},
              .infoAt = {342, 600},
              .picture = "CREvent_StartPopupBG.png",
              .pictureAt = {568, 376},
              .words = "Beat 15 levels before others to win amazing rewards!",
              .wordsAt = {568, 163},
              .wordsBox = {400, 56},
              .timerAt = {580, 215}},
    .startTag = screens::CarRaceStart,
    .tableTag = screens::CarRace,
    .panelTag = screens::CarRacePlayers,
    .goal = 15,
    .standing = standing,
};

void claimCarRace() {
  carRace.complete();
  wins += 1;
}

void endDecidedCarRace() {
  constexpr int racers = 3;
  const auto all = carRace.racers();
  // Strictly past the goal: 15 doesn't count yet, 16 does. The player is among those counted.
  const auto past = std::ranges::count_if(all, [](const Racer& racer) { return racer.score > carRace.goal; });
  if (!carRace.joined() || past < racers || carRace.prize()) return;
  // Comes first, because activate() does nothing unless renew() finds that a run opens.
  beginAgain(event::CarRace);
  activate();
}

namespace {
const ListRace listed{carRace, {.activate = activate, .won = creditLevel}};
}
