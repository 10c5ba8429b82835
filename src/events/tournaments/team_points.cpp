#include "events/tournaments/team_points.h"

#include <algorithm>

#include "core/account.h"
#include "events/tournaments/own_record.h"
#include "save/online.h"
#include "social/services.h"

void TeamPoints::reset() const {
  own = 0;
  outdated = true;
  renew();
}

void TeamPoints::renew() const {
  if (!outdated || !ownRecord()) return;
  change({{field, own}});
  outdated = false;
}

void TeamPoints::add() const {
  own = std::max(own.get(), mine()) + 1;  // there may be more from another phone
  changeWithLevel(field, own);
  if (ownRecord()) outdated = false;
}

int TeamPoints::of(const std::string& user) const {
  constexpr int highest = 10000;  // what others write of themselves may be any number
  if (user == account.UserID && outdated) return own;
  const Record* record = online.user(user);
  return record ? std::clamp(record->number(field), 0, highest) : 0;
}

int TeamPoints::mine() const { return of(account.UserID); }

int TeamPoints::sum(const Record& team) const {
  int points = 0;
  for (const std::string& member : getTeamMember(team)) points += of(member);
  return points;
}

std::vector<Racer> TeamPoints::members() const {
  std::vector<Racer> all;
  if (const Record* team = ownTeam())
    for (const std::string& member : getTeamMember(*team)) all.push_back({member, of(member)});
  rank(all);
  return all;
}

const Record* fullTeam() {
  const Record* team = ownTeam();
  return team && getTeamMember(*team).size() >= teamSize ? team : nullptr;
}
