#pragma once

#include "events/kit/rivals.h"
#include "events/kit/team_run.h"

// What a team event counts: each player's points in the present run, here and in his online record. A team has the sum
// of its members'.
struct TeamPoints {
  TeamRun run;
  Setting<int> own;

  void reset() const;  // for a new run
  void renew() const;  // brings the record and what is kept here in line
  void add() const;    // one point

  int mine() const;
  std::vector<Racer> members(const Record& team) const;  // best first
  static int sum(const std::vector<Racer>& members);
  const Record* fullTeam() const;  // the player's; null: none, or too small
};
constexpr size_t teamSize = 10;  // smaller teams don't take part
