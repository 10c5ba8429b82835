#pragma once

#include "core/settings.h"
#include "events/kit/rivals.h"
#include "save/records.h"

// What each player brings his team in an event. Kept here, and in the online record for his mates to see.
struct TeamPoints {
  int event;
  const char* field;  // of the record
  Setting<int> own;
  Setting<int> began;          // the run: its prizes may be claimed when its clock has long stopped
  Setting<std::string> mates;  // when the player last saw it running: who leaves later still counts

  void reset() const;  // for a new run
  void renew() const;  // brings the record and what is kept here in line
  void add() const;    // one, for a won level

  int of(const std::string& user) const;
  int mine() const;
  int sum(const Record& team) const;
  std::vector<std::string> usersOf(const Record& team) const;  // all who count for it
  const Record* fullTeam() const;                              // the player's; null: none, or too small
  std::vector<Racer> members() const;                          // of the player's team, best first
};
constexpr size_t teamSize = 10;  // smaller teams don't take part
