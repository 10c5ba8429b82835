/*
 * Keeps the player's count in two places: the online record leads, and own stands in while that
 * record is empty. Both add() and renew() start from the record where it has a value, so points
 * made elsewhere aren't lost. Standings and sums are built from the members' records.
 */
#include "events/tournaments/team_points.h"

#include <algorithm>
#include <cstdlib>

#include "core/account.h"
#include "social/services.h"

namespace {

// Text that is no number gives 0, "-5" gives 0 and "99999" gives 10000.
int number(const std::string& points) {
  constexpr int highest = 10000;  // what others write of themselves may be any number
  return std::clamp(std::atoi(points.c_str()), 0, highest);
}

}  // namespace

void TeamPoints::reset() const {
  own = 0;
  renew();
}

// There may be more from another phone, and a new team begins at 0.
void TeamPoints::renew() const {
  run.renew({{run.field, std::to_string(own)}});
  own = mine();
}

void TeamPoints::add() const {
  own = mine() + 1;
  sendWithLevel(run.field, own, run.began);
}

int TeamPoints::mine() const {
  const std::string points = run.mine();
  return points.empty() ? int(own) : number(points);
}

int TeamPoints::sum(const std::vector<Racer>& members) {
  int points = 0;
  for (const Racer& member : members) points += member.score;
  return points;
}

// Only the player's own empty record falls back on own; another member's counts 0.
std::vector<Racer> TeamPoints::members(const Record& team) const {
  std::vector<Racer> all;
  for (const auto& [user, points] : run.shares(team))
    all.push_back({user, user == account.UserID && points.empty() ? int(own) : number(points)});
  rank(all);
  return all;
}

const Record* TeamPoints::fullTeam() const {
  const Record* team = run.team();
  return team && run.shares(*team).size() >= teamSize ? team : nullptr;
}
