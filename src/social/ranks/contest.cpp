/*
 * Runs one player's weekly contest from joining to prize. The week's start, score and claim are
 * kept in local settings and mirrored in the player's online record, and joinWeeklyContest(),
 * called again and again by the leaderboard, reconciles the two with the clock. Wins go through
 * WeeklyINCScore(), which takes the larger of both scores as its base. When the timer has ended,
 * weeklyRanking() freezes the standings, and claimWeek() reads the place from them before it lets
 * the next week begin.
 */
#include "social/ranks/contest.h"

#include <algorithm>
#include <cmath>
#include <cstdlib>
#include <ctime>
#include <functional>
#include <set>
#include <utility>

#include "bridge/host.h"
#include "core/account.h"
#include "core/goods/timers.h"
#include "core/ids.h"
#include "core/lines.h"
#include "engine/chance.h"
#include "engine/clock.h"
#include "engine/this_run.h"
#include "save/cloud.h"
#include "save/keys.h"
#include "save/online.h"
#include "social/services.h"

using namespace goods;

namespace key {
const Setting<std::string> WeeklyStandings{"WeeklyStandings"};  // at its end: a line "anna 9" for each
}  // namespace key

namespace {

constexpr size_t mostPlayers = 10, noGroup = 4;
constexpr int mostPoints = 1'000'000;  // the online score is only a text

std::string own(const char* field) {
  const Record* record = online.me();
  return record ? record->get(field) : "";
}

// ---- the week

constexpr const char *score = "FB_LBWeeklySCORE", *start = "FBWeeklyStartTime";

double awaitedSince = 0;
const OfThisRun awaitedRun{awaitedSince};

// `since` is the second at which the week began, so a latecomer gets only the rest of it: who
// joins on Wednesday at noon starts a timer that is already 302400 of its 604800 seconds old. All
// that belongs to the former week is wiped here, its standings too.
void begin(int since) {
  startTimerAgo(contest::slot, int(sysclock::seconds()) - since);
  key::WeeklyBegan = since;
  key::WeeklySCORE = 0;
  key::isWeeklyClaimed = false;
  key::WeeklyContestTimerActivated = true;
  key::WeeklyStandings = "";
}

// The last local midnight from Saturday to Sunday. On Wednesday at 12:00:00 it subtracts (3 * 24 +
// 12) * 3600 = 302400 seconds.
int sunday() {
  const std::tm now = sysclock::local();
  return int(sysclock::seconds()) - (((now.tm_wday * 24 + now.tm_hour) * 60 + now.tm_min) * 60 + now.tm_sec);
}

// They come into the group first. But who connects to the network may keep them to himself: then none arrive.
bool awaitsFriends() {
  // abs() ends the wait also when the clock is set far back; a plain difference would stay
  // negative and hold the player up until the clock had caught up.
  if (!demoClass::ISFBLogin() || demoClass::ISFBFriendFetch()) return false;
  if (awaitedSince == 0) awaitedSince = sysclock::seconds();
  return std::abs(sysclock::seconds() - awaitedSince) < DataSave::Patience;
}

// Local Sundays differ by some hours between time zones, so only a start more than 302400 seconds
// after the other counts as another week.
bool isLater(int week, int than) { return week > than + contest::week / 2; }

// No score for this week gives an empty text and so 0; "2000000" counts as 1000000 and "-5" as 0.
int scoreOf(const Record& player) {
  return std::clamp(std::atoi(inRun(player, score, key::WeeklyBegan).c_str()), 0, mostPoints);
}

}  // namespace

void activateWeeklyContest(bool newGroup) {
  if (!isAnyLogin() || getTimerStatus(contest::slot)) return;
  if (!isLater(sunday(), key::WeeklyBegan)) return;  // it has ended before a flight west
  // begin() has to come before beginRun(), which is handed the WeeklyBegan set here. beginRun()
  // puts the old score among the past results before "0" replaces it, and changes nothing if the
  // record already names this week or a later one.
  begin(sunday());
  if (!newGroup) return void(key::WeeklySCORE = std::atoi(own(score).c_str()));  // made by an older game
  publishChoice({{"FBWeeklyGRP", WeeklyEventGetLvlGrpNumberToJoin()}});
  beginRun({{score, "0"}}, key::WeeklyBegan);
}

void joinWeeklyContest() {
  if (!IsUserFirstFBLoginDone() || awaitsFriends()) return;
  if (key::WeeklyBegan > sysclock::seconds()) {  // the date was wrong
    begin(sunday());
    beginRun({{score, "0"}}, key::WeeklyBegan);
  }
  // Without a record the login id is empty and the first check has returned, so me() isn't null
  // here.
  const int there = online.me()->number(start);
  if (isLater(there, key::WeeklyBegan) && there <= sysclock::seconds()) begin(there);  // it began on another phone
  if (timeLeft(contest::slot, contest::week) == 0) endTimer(contest::slot);
  // A short text such as "0", which listOf() gives for an empty list, is no group.
  const bool grouped = own("FBWeeklyGRP").size() > noGroup;
  if (getTimerStatus(contest::slot)) {
    if (!grouped) publishChoice({{"FBWeeklyGRP", WeeklyEventGetLvlGrpNumberToJoin()}});
  } else if (!grouped || key::isWeeklyClaimed || !key::WeeklyContestTimerActivated) {
    activateWeeklyContest(!grouped || key::isWeeklyClaimed);
  }
}

bool IsUserFirstFBLoginDone() {
  constexpr size_t shortest = 6;
  return own("FBLoginID").size() >= shortest;
}

// ---- the group

std::string WeeklyEventGetLvlGrpNumberToJoin() {
  std::vector<std::string> group{account.UserID};
  // Ignores doubles and whoever comes after the tenth, so the callers below needn't check either.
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
    for (const std::string& member : whoIsIn(*team)) join(member);
  // The first round leaves some out by chance, so that not always the first of the map are taken;
  // the second fills what is still free. With fewer than ten known players the group stays
  // smaller.
  for (const bool everybody : {false, true})
    for (const auto& [user, record] : online.LBUserDetailsNew) {
      if (group.size() == mostPlayers) break;
      if (everybody || chance::between(0, 1)) join(user);
    }
  return listOf(group);
}

std::vector<Racer> weeklyRanking() {
  std::vector<Racer> players;
  for (const Words& line : linesOf(key::WeeklyStandings, 2))
    if (online.user(line[0])) players.push_back({line[0], std::atoi(line[1].c_str())});
  if (!players.empty()) return players;

  std::vector<std::string> group = ids(own("FBWeeklyGRP"));
  if (group.size() > mostPlayers) group.resize(mostPlayers);
  for (const std::string& user : group) {
    if (const Record* record = online.user(user))
      players.push_back({user, user == account.UserID ? WeeklyGetScore() : scoreOf(*record)});
    DataSave::LBGetSpecificUserData(user);
  }
  std::ranges::stable_sort(players, std::greater(), &Racer::score);
  // Only a complete group is frozen. With nine of ten records here nothing is saved, and the next
  // call tries again.
  if (isWeekOver() && players.size() == group.size()) {
    std::string lines;
    for (const Racer& each : players) lines = withLine(lines, {each.user, std::to_string(each.score)});
    key::WeeklyStandings = lines;
  }
  return players;
}

int weeklyPlace() { return placeOf(weeklyRanking(), account.UserID); }

// ---- the score

int WeeklyGetScore() {
  // Either side may be ahead: with 7 here and 9 in the record from another phone it is 9, and the
  // next win makes it 10.
  const Record* record = online.me();
  return std::max(std::clamp<int>(key::WeeklySCORE, 0, mostPoints), record ? scoreOf(*record) : 0);
}

void WeeklyINCScore(int amount) {
  if (timeLeft(contest::slot, contest::week) == 0) return;
  key::WeeklySCORE = WeeklyGetScore() + amount;
  sendWithLevel(score, key::WeeklySCORE, key::WeeklyBegan);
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
  return key::WeeklyContestTimerActivated && !getTimerStatus(contest::slot) && !key::isWeeklyClaimed && !online.fills();
}

Gifts claimWeek() {
  // The place must be read before the next week starts, because begin() empties the standings. The
  // claim is marked even if no new week can start yet, so a second call returns nothing.
  if (!isWeekOver()) return {};
  Gifts prize = weeklyPrize(weeklyPlace());
  key::isWeeklyClaimed = true;
  activateWeeklyContest(true);
  return prize;
}
