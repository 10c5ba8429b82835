#include "events/kit/team_run.h"

#include <algorithm>
#include <cstdlib>
#include <map>

#include "core/account.h"
#include "core/events.h"
#include "core/ids.h"
#include "events/kit/run.h"
#include "save/keys.h"
#include "save/online.h"
#include "social/services.h"

// Who is in the team is noted at each visit while the run lasts, and once after its end: then it stays.
void TeamRun::renew(const Record& first) const {
  if (const int start = key::SaveTimerSavedTimeStamp(eventSlot(event))) began = start;
  if (!online.me() || online.isUserMAPUpdating || began == 0) return;
  beginRun(first, began);
  if (!online.knowsOwnTeam()) return;
  const bool runs = isRunning(event);
  if (!runs && !endRun(field, began)) return;
  const auto cameLater = [&](const Record* player) {
    return !runs && player && inRun(*player, field, began) != mostInRun(*player, field, began);
  };
  std::vector<std::string> users = matesThen();
  if (const Record* team = ownTeam())
    for (const std::string& user : whoIsIn(*team))
      if (!std::ranges::count(users, user) && !cameLater(online.user(user))) users.push_back(user);
  mates = listOf(users);
}

// What one of the player's phones has paid is paid on all of them. A list that got lost is written again.
void TeamRun::sharePaid() const {
  constexpr size_t most = 20;
  if (!online.me() || began == 0) return;
  const std::string before = online.me()->get("WinTroffy");
  std::string list = before;
  for (const auto& [of, paid] : key::teamPrizes) {
    if (of != event) continue;
    const std::string name = "-" + paid.key;
    const bool isListed = std::ranges::any_of(ids(list), [&](const std::string& mark) {
      return mark.ends_with(name) && isSameRun(std::atoi(mark.c_str()), began);
    });
    if (isListed)
      paid = true;
    else if (paid)
      list = withNewest(list, std::to_string(began) + name, most);
  }
  if (list != before) changeUser(account.UserID, {{"WinTroffy", list}});
}

void TeamRun::pay(const Setting<bool>& prize) const {
  prize = true;
  sharePaid();
}

std::vector<std::string> TeamRun::matesThen() const {
  std::vector<std::string> users = ids(mates);
  const bool his = std::ranges::count(users, account.UserID) > 0;  // not of another player on this phone
  return his && !isRunning(event) ? users : std::vector<std::string>{};
}

// After the end it is where most of them are: he may have left it, and its id changes with the leader.
const Record* TeamRun::team() const {
  std::map<const Record*, int> found;
  for (const std::string& user : matesThen())
    if (const Record* record = online.user(user))
      if (const Record* team = online.team(record->get("TeamID"))) ++found[team];
  if (found.empty()) return ownTeam();
  return std::ranges::max_element(found, {}, [](const auto& each) { return each.second; })->first;
}

std::string TeamRun::mine() const {
  const Record* own = online.me();
  return !own ? "" : isRunning(event) ? inRun(*own, field, began) : mostInRun(*own, field, began);
}

std::vector<TeamRun::Share> TeamRun::shares(const Record& team) const {
  const std::vector<std::string> then = &team == this->team() ? matesThen() : std::vector<std::string>{};
  const auto brought = then.empty() ? inRun : mostInRun;
  std::vector<Share> all;
  for (const std::string& user : then.empty() ? whoIsIn(team) : then) {
    const Record* record = online.user(user);
    all.push_back({user, record ? brought(*record, field, began) : ""});
  }
  return all;
}
