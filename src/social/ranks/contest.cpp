#include "social/ranks/contest.h"

#include <algorithm>
#include <ctime>
#include <functional>
#include <set>
#include <utility>

#include "bridge/host.h"
#include "core/account.h"
#include "core/goods/timers.h"
#include "core/ids.h"
#include "engine/chance.h"
#include "engine/clock.h"
#include "save/online.h"
#include "social/services.h"

using namespace goods;

namespace key {
const Setting<int> WeeklySCORE{"WeeklySCORE"};
const Setting<bool> isWeeklyClaimed{"isWeeklyClaimed"}, WeeklyContestTimerActivated{"WeeklyContestTimerActivated"};
}  // namespace key

namespace {

constexpr size_t mostPlayers = 10, noGroup = 4;
constexpr int mostPoints = 1'000'000;  // the online score is only a text

std::string own(const char* field) {
  const Record* record = online.me();
  return record ? record->get(field) : "";
}

}  // namespace

// ---- the week

void activateWeeklyContest(bool newGroup) {
  if (!isAnyLogin() || getTimerStatus(contest::slot)) return;
  const std::tm now = sysclock::local();
  const int sinceSunday = ((now.tm_wday * 24 + now.tm_hour) * 60 + now.tm_min) * 60 + now.tm_sec;
  startTimerAgo(contest::slot, sinceSunday);
  key::WeeklySCORE = 0;
  key::isWeeklyClaimed = false;
  key::WeeklyContestTimerActivated = true;
  if (newGroup)
    changeUser(account.UserID, {{"FBWeeklyGRP", WeeklyEventGetLvlGrpNumberToJoin()}, {"FB_LBWeeklySCORE", "0"}});
}

void joinWeeklyContest() {
  if (getTimerStatus(contest::slot) || !IsUserFirstFBLoginDone()) return;
  if (demoClass::ISFBLogin() && !demoClass::ISFBFriendFetch()) return;  // friends come into the group first
  if (own("FBWeeklyGRP").size() <= noGroup || key::isWeeklyClaimed)
    activateWeeklyContest(true);
  else if (!key::WeeklyContestTimerActivated)  // the group was made on another device
    activateWeeklyContest(false);
}

bool IsUserFirstFBLoginDone() {
  constexpr size_t shortest = 6;
  return own("FBLoginID").size() >= shortest;
}

// ---- the group

std::string WeeklyEventGetLvlGrpNumberToJoin() {
  std::vector<std::string> group{account.UserID};
  const auto join = [&](const std::string& user) {
    if (group.size() < mostPlayers && !std::ranges::count(group, user)) group.push_back(user);
  };
  std::set<std::string> friends;
  for (std::string& id : ids(own("FBFriendList"))) friends.insert(std::move(id));
  for (const auto& [id, each] : signedIn.FBFriendsListMAP)
    if (each.has("FBKEY_ID")) friends.insert(each.get("FBKEY_ID"));
  for (const auto& [user, record] : online.LBUserDetailsNew)
    if (record.has("FBLoginID") && friends.contains(record.get("FBLoginID"))) join(user);
  if (const Record* team = ownTeam())
    for (const std::string& member : getTeamMember(*team)) join(member);
  for (const bool everybody : {false, true})
    for (const auto& [user, record] : online.LBUserDetailsNew) {
      if (group.size() == mostPlayers) break;
      if (everybody || chance::between(0, 1)) join(user);
    }
  return listOf(group);
}

std::vector<std::string> weeklyRanking() {
  std::vector<std::string> group = ids(own("FBWeeklyGRP")), players;
  if (group.size() > mostPlayers) group.resize(mostPlayers);
  for (const std::string& user : group) {
    if (online.user(user)) players.push_back(user);
    DataSave::LBGetSpecificUserData(user);
  }
  std::ranges::stable_sort(players, std::greater(),
                           [](const std::string& user) { return online.user(user)->number("FB_LBWeeklySCORE"); });
  return players;
}

int weeklyPlace() {
  const std::vector<std::string> players = weeklyRanking();
  const auto found = std::ranges::find(players, account.UserID);
  return found == players.end() ? 0 : int(found - players.begin()) + 1;
}

// ---- the score

int WeeklyGetScore() {
  const Record* record = online.me();
  return std::clamp(std::max<int>(key::WeeklySCORE, record ? record->number("FB_LBWeeklySCORE") : 0), 0, mostPoints);
}

void WeeklyINCScore(int amount) {
  if (getTimerStatus(contest::slot) && timeLeft(contest::slot, contest::week) == 0) return;
  key::WeeklySCORE = WeeklyGetScore() + amount;
  sendWithLevel("FB_LBWeeklySCORE", key::WeeklySCORE);
}

// ---- the prize

Gifts weeklyPrize(int place) {
  switch (place) {
    case 1:
      return {{InfiniteLives, 40},    {Candy, 1},    {MagicServe, 1}, {InstaServe, 1}, {DoubleCoin, 1},
              {InfiniteAutoServe, 3}, {ExtraTime, 1}};
    case 2:
      return {{InfiniteLives, 30}, {Candy, 1}, {InfiniteNoBurn, 3}};
    case 3:
      return {{InfiniteLives, 20}, {Candy, 1}};
    default:
      return {};
  }
}

bool isWeekOver() {
  return key::WeeklyContestTimerActivated && !getTimerStatus(contest::slot) && !key::isWeeklyClaimed;
}

Gifts claimWeek() {
  if (!isWeekOver()) return {};
  Gifts prize = weeklyPrize(weeklyPlace());
  key::isWeeklyClaimed = true;
  activateWeeklyContest(true);
  return prize;
}
