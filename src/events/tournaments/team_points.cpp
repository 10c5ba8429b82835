#include "events/tournaments/team_points.h"

#include <algorithm>
#include <cstdlib>
#include <sstream>

#include "core/account.h"
#include "core/events.h"
#include "core/keys.h"
#include "events/kit/run.h"
#include "events/tournaments/own_record.h"
#include "save/online.h"
#include "social/services.h"

void TeamPoints::reset() const {
  own = 0;
  renew();
}

void TeamPoints::renew() const {
  if (const int start = key::SaveTimerSavedTimeStamp(eventSlot(event))) began = start;
  if (!ownRecord() || began == 0) return;  // none has begun yet
  // There may be more from another phone, and a new team begins at 0.
  own = mine();
  beginRun({{field, std::to_string(own)}}, began);
  if (!ownTeam() || !isRunning(event)) return;
  std::string users;
  for (const std::string& user : getTeamMember(*ownTeam())) users += user + " ";
  mates = users;
}

void TeamPoints::add() const {
  own = mine() + 1;
  sendWithLevel(field, own, began);
}

int TeamPoints::of(const std::string& user) const {
  constexpr int highest = 10000;  // what others write of themselves may be any number
  const Record* record = online.user(user);
  const std::string points = record ? inRun(*record, field, began) : "";
  return user == account.UserID && points.empty() ? int(own) : std::clamp(std::atoi(points.c_str()), 0, highest);
}

int TeamPoints::mine() const { return of(account.UserID); }

int TeamPoints::sum(const Record& team) const {
  int points = 0;
  for (const std::string& member : usersOf(team)) points += of(member);
  return points;
}

std::vector<std::string> TeamPoints::usersOf(const Record& team) const {
  std::vector<std::string> users = getTeamMember(team);
  if (&team != ownTeam() || isRunning(event) || mine() == 0) return users;
  std::istringstream then(mates.get());
  for (std::string user; then >> user;)
    if (!std::ranges::count(users, user)) users.push_back(user);
  return users;
}

std::vector<Racer> TeamPoints::members() const {
  std::vector<Racer> all;
  if (const Record* own = ownTeam())
    for (const std::string& member : usersOf(*own)) all.push_back({member, of(member)});
  rank(all);
  return all;
}

const Record* TeamPoints::fullTeam() const {
  const Record* own = ownTeam();
  return own && usersOf(*own).size() >= teamSize ? own : nullptr;
}
