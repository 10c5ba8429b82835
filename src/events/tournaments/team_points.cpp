#include "events/tournaments/team_points.h"

#include <algorithm>

#include "core/account.h"
#include "core/events.h"
#include "core/keys.h"
#include "events/tournaments/own_record.h"
#include "save/online.h"
#include "social/services.h"

bool TeamPoints::inRecord() const { return ownRecord() && isOfRun(*ownRecord(), field, began); }

void TeamPoints::reset() const {
  own = 0;
  renew();
}

void TeamPoints::renew() const {
  if (const int start = key::SaveTimerSavedTimeStamp(eventSlot(event))) began = start;
  if (!ownRecord() || began == 0) return;  // none has begun yet
  if (inRecord())
    own = mine();  // there may be more from another phone, and a new team begins at 0
  else
    changeUser(account.UserID, ofRun({{field, std::to_string(own)}}, began));
}

void TeamPoints::add() const {
  own = mine() + 1;
  sendWithLevel(field, own, began);
}

int TeamPoints::of(const std::string& user) const {
  constexpr int highest = 10000;  // what others write of themselves may be any number
  if (user == account.UserID && !inRecord()) return own;
  const Record* record = online.user(user);
  return record && isOfRun(*record, field, began) ? std::clamp(record->number(field), 0, highest) : 0;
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
