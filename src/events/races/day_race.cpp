/*
 * Holds the rules that the races share. Points, claims and the level at joining live in settings,
 * which is why even changing methods are const. renew() clears them for a new run, join() enters
 * the player and sets the rivals off, and credit() adds points. racers() gives the order, from
 * which place(), prize() and popup() follow.
 */
#include "events/races/day_race.h"

#include <algorithm>

#include "core/account.h"
#include "core/events.h"
#include "core/goods/timers.h"
#include "core/progress/progress.h"
#include "events/kit/run.h"

bool DayRace::renew() const {
  if (levelScore) *levelScore = 0;
  if (!opens(event)) return false;
  // With StartLevel at 0 joined() is false again, so the player has to enter anew.
  for (const auto& count : {points, kept("StartLevel"), kept("UserRank")}) count = 0;
  done = false;
  return true;
}

void DayRace::join() const {
  if (!joined()) setOff();
  // At least 1, because joined() takes 0 as not joined: at level 1 the difference alone would be
  // 0. It is written after the test above, so a second join doesn't set the rivals off again.
  kept("StartLevel") = std::max(getReachLevelGlobal() - 1, 1);
}

void DayRace::setOff() const { rivals.setOff(timeLeft(eventSlot(event), secondsOf(event))); }

std::vector<EventGain> DayRace::credit(int won) const {
  // Points already won also count as taking part. A level without points passes only where
  // showsNone asks for it.
  if (!(joined() || score() > 0) || (won == 0 && !showsNone)) return {};
  add(won);
  if (!gain) return {};
  return {{gain, won}};
}

std::vector<Racer> DayRace::racers() const {
  if (standing) return standing();
  std::vector<Racer> all{{account.UserID, score()}};
  for (int rival = 1; rival < rivals.count; ++rival) all.push_back({"", rivals.score(rival), rival});
  rank(all);
  return all;
}

Face DayRace::face(const Racer& racer) const { return racer.rival < 0 ? faceOf(racer.user) : rivals.face(racer.rival); }

int DayRace::place() const { return placeOf(racers(), account.UserID); }

const Prize* DayRace::prize() const {
  // With a goal the player's own score ends the race for him; without one, the end of its time
  // does.
  const bool over = goal ? score() >= goal : !isRunning(event);
  if (!over || completed() || score() < 1) return nullptr;
  const int won = place();
  // First place is entry 0. Place 0 and places beyond the list get null; otherwise the pointer
  // leads into the race's own list.
  return won > 0 && won <= int(prizes.size()) ? &prizes[size_t(won) - 1] : nullptr;
}

int DayRace::popup() const {
  // An unclaimed prize keeps the popup within reach after the race.
  if (!isRunning(event) && !prize()) return 0;
  return joined() ? tableTag : startTag;
}

std::vector<Prize> leaguePrizes() {
  return {{{{goods::Coins, 3000}}, 4, 0, 1}, {{{goods::Coins, 2000}}, 4},      {{{goods::Coins, 1000}}, 2},
          {{{goods::MagicServe, 2}}, 0, 20}, {{{goods::AutoServe, 2}}, 0, 10}, {{{goods::InstaCook, 2}}, 0, 5}};
}
