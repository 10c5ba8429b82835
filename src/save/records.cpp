/*
 * Holds the players, teams and chat rooms known in this run and answers questions about them.
 * Records map field names to texts; getStringForEnum gives those names by table and index, and get
 * and number read a field without failing when it is absent. takeList joins a delivered list with
 * the known records, and its Answers tell which entries are newer than the list or gone. A list
 * that brings much at once calls fill, after which fills holds for ten seconds and settle
 * announces the end through the changes counter.
 */
#include "save/records.h"

#include <algorithm>
#include <charconv>
#include <cmath>
#include <set>
#include <span>
#include <utility>

#include "core/account.h"
#include "engine/clock.h"
#include "engine/this_run.h"

Online online;
const OfThisRun onlineRun{online};

ChatRoom teamChat, globalChat, personalChat;
const OfThisRun chatRuns[]{OfThisRun(teamChat), OfThisRun(globalChat), OfThisRun(personalChat)};

// The words that library, host and online service share. Misspelled ones stay: another letter is another field.
namespace {
// A name's place is the index that getStringForEnum takes, so a name put in the middle would shift
// all that follow. Here TeamID is 0 and LastUpdateTime 12.
constexpr const char* enum_TeamDetail[] = {"TeamID",   "Leader",      "TeamName",      "Member",        "Country",
                                           "TeamIcon", "TeamType",    "TeamScore",     "RequiredLevel", "Help",
                                           "TeamDESC", "TeamRequest", "LastUpdateTime"};
// The Reserved names hold places open, and their numbers are their indexes: Reserved18 stands at
// 18, so TeamTrmScore is 19, and LastUpdateTime comes at 66.
constexpr const char* enum_LBUserDetail[] = {"ID",
                                             "DisplayName",
                                             "EmailId",
                                             "PhotoUrl",
                                             "Country",
                                             "ReachLevel",
                                             "ReachTruck",
                                             "TeamID",
                                             "AvtarPic",
                                             "AvtarFrame",
                                             "LeagueGroup",
                                             "LeagueRunning",
                                             "LeagueReach",
                                             "League1Score",
                                             "League2Score",
                                             "League3Score",
                                             "League4Score",
                                             "League5Score",
                                             "Reserved18",
                                             "TeamTrmScore",
                                             "CarRaceStartLvl",
                                             "CarRaceLvlGrp",
                                             "CarRaceRank",
                                             "CarRaceScore",
                                             "TTreasureScore",
                                             "KeyLeagueScore",
                                             "KeyLeagueStartLvl",
                                             "KeyLeagueLvlGrp",
                                             "SprinSeasonScore",
                                             "SprinSeasonStartLvl",
                                             "SprinSeasonLvlGrp",
                                             "LikeFeverScore",
                                             "LikeFeverStartLvl",
                                             "LikeFeverLvlGrp",
                                             "FBLoginID",
                                             "FBLoginName",
                                             "FBLoginPicUrl",
                                             "FBFriendList",
                                             "FBWeeklyGRP",
                                             "FB_LBWeeklySCORE",
                                             "CoLeader",
                                             "BlockStatus",
                                             "Helps",
                                             "WinTroffy",
                                             "TeamQuestScore",
                                             "TeamQuestTask",
                                             "TeamQuestFinished",
                                             "TeamQuestStartTime",
                                             "BonusLvlScore",
                                             "BonusLvlGrp",
                                             "BonusLvlStartTime",
                                             "MateList",
                                             "MateSendReqList",
                                             "MateRecReqList",
                                             "LBGender",
                                             "LBSlogan",
                                             "LBZodiacSign",
                                             "InstallDate",
                                             "LBVisiterList",
                                             "LBHelpReceive",
                                             "LBCardSetDone",
                                             "LBTotalCardCollect",
                                             "LBWinStreakCount",
                                             "Reserved63",
                                             "Reserved64",
                                             "Reserved65",
                                             "LastUpdateTime"};
constexpr const char* enum_UserLoginInfo[] = {"id", "name", "first_name", "email", "photo_url", "country"};
constexpr const char* enum_FBFriendKey[] = {"FBKEY_ID", "FBKEY_NAME", "FBKEY_URL", "FBKEY_GID"};
}  // namespace

std::string getStringForEnum(int table, int index) {
  // The order here gives the table numbers: 0 teams, 1 users, 2 login, 3 friends.
  const std::span<const char* const> tables[] = {enum_TeamDetail, enum_LBUserDetail, enum_UserLoginInfo,
                                                 enum_FBFriendKey};
  // The table is checked before its size is read. Table 0 with index 12 gives "LastUpdateTime",
  // with 13 an empty text.
  if (table < 0 || table > 3 || index < 0 || index >= int(tables[table].size())) return {};
  return tables[table][index];
}

// An absent field and an empty one look the same to the caller.
std::string Record::get(std::string_view field) const {
  auto found = find(field);
  return found == end() ? std::string() : found->second;
}

int Record::number(std::string_view field) const {
  auto found = find(field);
  int value = 0;
  // from_chars leaves the 0 when the text is no number or doesn't fit an int, and stops at the
  // first other character: "12x" gives 12, "3000000000" gives 0. The clamp then turns "-50" into
  // -1 and "2147483000" into 2147000000.
  if (found != end()) std::from_chars(found->second.data(), found->second.data() + found->second.size(), value);
  constexpr int most = 2147000000;  // others may write any number: it leaves room for our sums
  return std::clamp(value, -1, most);
}

// Keeps one player's message from taking the place of another's. A key that is free, or already
// this user's, stays as it is, so his own message can be written again; if "m1" belongs to
// somebody else, user "b" gets "m1 b".
std::string keyIn(const Messages& room, const std::string& key, const std::string& user) {
  const auto first = room.find(key);
  return first == room.end() || first->second.user == user ? key : key + " " + user;
}

const Record* Online::me() const { return user(account.UserID); }
// Null when there is no such record. The pointer leads into the map, so it must not be kept beyond
// the life of that entry.
const Record* Online::user(std::string_view id) const {
  auto found = LBUserDetailsNew.find(id);
  return found == LBUserDetailsNew.end() ? nullptr : &found->second;
}

const Record* Online::team(std::string_view id) const {
  auto found = LBTeamDetailsNew.find(id);
  return found == LBTeamDetailsNew.end() ? nullptr : &found->second;
}

// True once it is certain how the player stands: in no team, in one whose record is here, or in
// one that is gone. Without his own record or the teams nothing can be said yet.
bool Online::knowsOwnTeam() const {
  if (!me() || !areTeamsKnown) return false;
  const std::string id = me()->get("TeamID");
  if (id.empty() || id == "0" || team(id)) return true;
  // When its leader and another one are in it by their own records, it can't be gone.
  const auto isIn = [&](const auto& player) { return player.second.get("TeamID") == id; };
  // A team's id is looked up among the players, as that of its leader. isIn counts the leader too,
  // so more than 1 means at least one other member.
  const Record* leader = user(id);
  const bool lives = leader && leader->get("TeamID") == id && std::ranges::count_if(LBUserDetailsNew, isIn) > 1;
  return !lives && aboutTeams.isGone(id);
}

void Online::fill() { fillsSince = sysclock::seconds(), ++changes; }

bool Online::fills() const {
  constexpr int seconds = 10;
  // The absolute difference also ends the time when the clock was set back: an hour's jump gives
  // 3600, not less than 10.
  return std::abs(sysclock::seconds() - fillsSince) < seconds;
}

void Online::settle() {
  // Back to 0, so that each filling raises changes only once at its end, however often this is
  // called.
  if (fillsSince > 0 && !fills()) fillsSince = 0, ++changes;
}

void takeList(Records& known, Records list, Answers& answers, const std::string& own) {
  if (list.empty()) return answers.answered(own, false);   // they can't all be gone
  // With 9 records in the list, up to 5 known ones still count as a filling (10 <= 10); with 6 it
  // is an ordinary refresh.
  if (2 * known.size() <= list.size() + 1) online.fill();  // his own and single ones may have come long before it
  // The ids are copied first, since the loop below takes entries out of both maps. own is among
  // them even if neither map has it, so that its absence is noted as well.
  std::set<std::string> all{own};
  for (const Records* records : {&known, &list})
    for (const auto& [id, record] : *records) all.insert(id);
  for (const std::string& id : all) {
    // A single answer younger than the list wins: the list's copy goes, and the known record can
    // take its place below.
    if (answers.isNewer(id))
      list.erase(id);
    else
      answers.answered(id, list.contains(id));
    // A missing record stays until it counts as gone. With A and B known and B and C in the list,
    // A moves over, and B is the list's. For an id that known lacks, extract gives an empty node
    // and insert does nothing.
    if (!list.contains(id) && !answers.isGone(id)) list.insert(known.extract(id));
  }
  known = std::move(list);
}
