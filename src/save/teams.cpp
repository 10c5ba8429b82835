/*
 * Turns team actions such as founding, joining, leaving and dissolving into messages for the host.
 * Each action updates the members' own records through LBUpdateUser or LBDataSaveOnServer and the
 * team's record through parallel lists of names and values. The delivered records in `online` are
 * read to count members, find their names and choose the chat for a notice. A team's id is also
 * the user id of its leader, which several methods rely on.
 */
#include <set>

#include "bridge/call.h"
#include "core/account.h"
#include "core/progress/progress.h"
#include "engine/log.h"
#include "save/keys.h"
#include "save/online.h"

// A change of a team touches its record, those of its members, and leaves a notice in its chat.
namespace DataSave {
namespace {

constexpr int Team = 0, NamedFields = 12;  // of a team's record; then follows one field for each member
constexpr size_t MostMembers = 50;

std::string displayName(const std::string& user) {
  const Record* record = online.user(user);
  return record ? record->get("DisplayName") : "";
}

// "0" stands for no team. LBUpdateUser skips a member whose record wasn't delivered.
void leaveTeam(const std::string& member) { LBUpdateUser(member, {"TeamID", "CoLeader"}, {"0", "0"}); }

Texts namedFields(const Texts& values) {
  Texts names;
  // Stops at the shorter of the two: 5 values give 5 names, and 14 values give 12.
  for (int field = 0; field < NamedFields && field < int(values.size()); ++field)
    names.push_back(getStringForEnum(Team, field));
  return names;
}

void submit(const std::string& team, const Texts& names, const Texts& values) {
  host::tell("LBSubmitTeam", team, team, names, values);
}

}  // namespace

void LBgetAllTeam() {
  if (isAnyLogin() && getReachLevelGlobal() >= LEADERBOARD_OPENLEVEL) host::tell("readLeaderboardTeam");
}

void LBCreateTeam(const Texts& values) {
  // values[0] is the id and values[1] is read below, so fewer than two can't found a team.
  if (values.size() < 2 || !isAnyLogin()) return;
  const std::string& team = values[0];
  Texts names = namedFields(values), texts(values.begin(), values.begin() + long(names.size()));
  // The founder is the first member: his id as the field name, values[1] as its text. With 12
  // values the lists end up with 13 entries each.
  names.push_back(team);
  texts.push_back(values[1]);
  LBUpdateUser(team, {"TeamID"}, {team});
  submit(team, names, texts);
}

// Founds a team with members who are there already. Unlike LBCreateTeam it doesn't list the leader
// by itself: he must be among `members`.
void LBCreateTeamRunTime(const Texts& values, const Texts& members) {
  if (values.size() < 2 || !isAnyLogin()) return;
  const std::string& team = values[0];
  Texts names = namedFields(values), texts(values.begin(), values.begin() + long(names.size()));
  for (const std::string& member : members) {
    LBUpdateUser(member, {"TeamID", "CoLeader"}, {team, "0"});
    names.push_back(member);
    texts.push_back(displayName(member));
  }
  // The old chat lies under this player's id, the new one under the id of the new team.
  LBCopyTeamChatDoc(account.UserID, team);
  submit(team, names, texts);
}

void LBCopyTeamChatDoc(const std::string& from, const std::string& to) {
  // The notice goes into the old room before the host is asked to copy it, in the name of the new
  // leader.
  if (online.team(from)) LBChatSendMsg(from, "has become the new leader....", to);
  host::tell("LBCopyTeamChatDoc", from, to);
}

void LBJoinTeam(const std::string& team, const std::string& user) {
  const Record* record = online.team(team);
  if (team.empty() || user.empty() || !isAnyLogin() || !record || !record->has("TeamID")) return;
  // Counts him only if he isn't listed yet: 7 members and a newcomer make 8, but joining twice
  // leaves 8.
  const size_t members = getTeamMember(*record).size() + !record->has(user);
  log_("readLeaderboard LBJoinTeam===Mmber==%s -------- MemberId", std::to_string(members).c_str());
  LBChatSendMsg(team, "joined the team....", user);
  submit(team, {"Member", user}, {std::to_string(members), displayName(user)});
  // Event scores begin at zero in the new team. This way the host is told even when the user's
  // record wasn't delivered, where LBUpdateUser would do nothing.
  LBDataSaveOnServer(
      user, user, {"TeamID", "TeamTrmScore", "TTreasureScore", "TeamQuestScore", "TeamQuestTask", "TeamQuestFinished"},
      {team, "0", "0", "0", "0", "0"});
}

void LBUpdateTeam(const std::string& team, Texts names, Texts values) {
  if (team.empty() || !isAnyLogin()) return;
  stampUpdate(names, values);
  host::tell("LBUpdateTeam", team, names, values);
}

void LBRemoveTeam(const std::string& team) {
  if (!isAnyLogin()) return;
  // Takes only those who whoIsIn still counts, so a player who has moved on to another known team
  // keeps his new TeamID.
  if (const Record* record = online.team(team))
    for (const std::string& member : whoIsIn(*record)) leaveTeam(member);
  LBRemoveTeamRunTime(team);
}

void LBRemoveTeamRunTime(const std::string& team) {
  if (isAnyLogin()) host::tell("LBRemoveTeam", team);
}

void LBRemoveMemberFromTeam(const std::string& team, const std::string& member) {
  if (!isAnyLogin()) return;
  leaveTeam(member);
  const Record* self = online.me();
  if (self && self->has("TeamID")) {
    const std::string own = self->get("TeamID");
    // Equal ids mean that the leader himself goes. The notice stands in the chat of this player's
    // own team, in the name of the one who left.
    if (team == member)
      LBChatSendMsg(own, "Leader has left the team....", member);
    else if (online.team(own))
      LBChatSendMsg(own, "left the team....", member);
  }
  key::isUserLeave = true;
  LBUnlistMember(team, member);
}

void LBUnlistMember(const std::string& team, const std::string& member) {
  host::tell("LBRemoveMemberFromTeam", team, member);
}

}  // namespace DataSave

std::vector<std::string> getTeamMember(const Record& team) {
  // Built once. Whatever field isn't one of these names, places 0 to 12, is taken for a member's
  // id.
  static const auto named = [] {
    std::set<std::string> names;
    for (int i = 0; i <= DataSave::NamedFields; ++i) names.insert(getStringForEnum(DataSave::Team, i));
    return names;
  }();
  std::vector<std::string> members;
  for (const auto& [field, text] : team)
    if (!named.contains(field)) members.push_back(field);
  return members;
}

// Two who act at the same moment may leave a player on a second list, until his phone puts that right. While a team
// passes on, its members' records name one that isn't there yet.
std::vector<std::string> whoIsIn(const Record& team) {
  std::vector<std::string> members = getTeamMember(team);
  // A member without a delivered record counts as in. One whose record says "0" or names another
  // delivered team is dropped, and one whose record names an unknown team stays.
  std::erase_if(members, [id = team.get("TeamID")](const std::string& user) {
    const Record* record = online.user(user);
    const std::string his = record ? record->get("TeamID") : id;
    return his != id && (his == "0" || online.team(his));
  });
  return members;
}

bool IsFBTeamAvailable(const std::string& team) {
  const Record* record = online.team(team);
  // 49 members leave one place, 50 leave none. A record without "Member" isn't open to anybody.
  return record && record->has("Member") && whoIsIn(*record).size() < DataSave::MostMembers;
}
