#pragma once

#include <string>
#include <vector>

#include "core/settings.h"
#include "save/records.h"

// A run of a team event, as the players' online records tell of it. For its prizes the team counts as it was at the
// end, whoever leaves it or joins another one before they are claimed, and whoever is in the next run already.
struct TeamRun {
  int event;
  const char* field;           // of a record: what its player has brought
  Setting<int> began;          // its prizes may be claimed when its clock has long stopped
  Setting<std::string> mates;  // who was in the player's team when he last saw it before the end

  void pay(const Setting<bool>& prize) const;  // marks it as paid, on all of his phones
  void sharePaid() const;                      // hears what they have marked: before a prize shows or a run begins
  void renew(const Record& first) const;       // brings his record in line with it; `first`: what he begins with

  const Record* team() const;  // for which he has won. Null: none
  std::string mine() const;    // what he has brought it. "": not known
  struct Share {
    std::string user, brought;
  };
  std::vector<Share> shares(const Record& team) const;  // of all who count for it

 private:
  std::vector<std::string> matesThen() const;  // none: it still runs, or the player has no team
};
