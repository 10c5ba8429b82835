#include "social/teams/moves.h"

#include <algorithm>
#include <utility>

#include "bridge/host.h"
#include "core/account.h"
#include "core/progress/progress.h"
#include "core/settings.h"
#include "core/ui/loading.h"
#include "core/ui/popup.h"
#include "save/online.h"
#include "social/services.h"
#include "social/teams/members.h"

namespace {

// Sends a change, whose writes the store counts under that name.
void change(Popup* popup, const std::string& counter, int writes, const std::function<void()>& send,
            std::function<void()> then, std::function<void()> failed = {}) {
  Setting<int>{counter} = 0;
  demoClass::setMapUpdateCount(counter);
  send();
  const auto confirmed = [=] {
    return demoClass::isMapUpdateCount(counter) >= writes && !online.isUserMAPUpdating && !online.isTeamMAPUpdating;
  };
  await(popup, confirmed, std::move(then), std::move(failed));
}

// Those who have joined meanwhile.
DataSave::Texts whoElseIsIn(const std::string& id, const DataSave::Texts& users) {
  const Record* team = online.team(id);
  DataSave::Texts late = team ? whoIsIn(*team) : DataSave::Texts{};
  std::erase_if(late, [&](const std::string& user) { return std::ranges::count(users, user) > 0; });
  return late;
}

// A team has the id of its leader. When he has left, the best of the others takes it over: under his own id.
void passOn(Popup* popup, const std::string& id, const std::vector<Member>& members, std::function<void()> then) {
  const auto leader = std::ranges::find_if(members, [](const Member& each) { return each.record; });
  if (leader == members.end()) return then();  // the team stays as it is
  Record next = *online.team(id);
  next["TeamID"] = leader->user;
  next["Leader"] = leader->record->get("DisplayName");
  next["Country"] = leader->record->get("Country");
  next["Member"] = std::to_string(members.size());
  next["TeamScore"] = std::to_string(levelsOf(members));
  DataSave::Texts values, users;
  for (int field = 0; field < 12; ++field) values.push_back(next.get(getStringForEnum(0, field)));
  for (const Member& member : members) users.push_back(member.user);
  change(
      popup, "CreateNewTeam1", 1, [&] { DataSave::LBCreateTeamRunTime(values, users); },
      [=, heir = leader->user] {
        change(
            popup, "RemoveTeam2", 1,
            [&] {
              DataSave::LBRemoveTeamRunTime(id);
              DataSave::LBRemoveTeamChat(id);  // the copy lives on
              for (const std::string& user : whoElseIsIn(id, users)) DataSave::LBJoinTeam(heir, user);
            },
            then);
      });
}

// After the player has left.
void tidy(Popup* popup, const std::string& id, std::function<void()> then) {
  const Record* team = online.team(id);
  if (!team) return then();
  const std::vector<Member> members = membersOf(*team);
  if (members.empty())
    return change(
        popup, "RemoveTeam1", 1,
        [&] {
          DataSave::LBRemoveTeam(id);
          DataSave::LBRemoveTeamChat(id);
        },
        std::move(then));
  if (!std::ranges::count(members, id, &Member::user)) return passOn(popup, id, members, std::move(then));
  const DataSave::Texts values{std::to_string(members.size()), std::to_string(levelsOf(members))};
  change(
      popup, "UpdateTeam1", 1,
      [&] {
        DataSave::LBUpdateTeam(id, {"Member", "TeamScore"}, values);
      },
      [=] {
        if (!online.team(id)) DataSave::LBRemoveTeamRunTime(id);  // it has ended meanwhile, and this made a new one
        then();
      });
}

bool isIn(const std::string& id) {
  const Record *team = online.team(id), *own = online.me();
  return (team && team->has(account.UserID)) || (own && own->get("TeamID") == id);
}

bool knowsMembers(const std::string& id) {
  const Record* team = online.team(id);
  return !team || std::ranges::all_of(membersOf(*team), [](const Member& member) { return member.record; });
}

}  // namespace

std::string presentId(const std::string& id) {
  const Record* own = ownTeam();
  return own ? own->get("TeamID") : id;
}

void meetMembers(const std::string& id) {
  if (!knowsMembers(id)) DataSave::LBGetSpecificTeamUsers(id);
}

void leaveTeam(Popup* popup, const std::string& id, std::function<void()> then) {
  if (!isIn(id)) return tidy(popup, id, std::move(then));  // an attempt that broke off came that far
  fetchLives();                                            // the store sends only those of the present team
  change(
      popup, "RemoveMemberL", 1, [&] { DataSave::LBRemoveMemberFromTeam(id, account.UserID); },
      [=] { tidy(popup, id, then); });
}

void finishLeaving(Popup* popup) {
  const Record* own = online.me();
  const bool leads = own && own->get("TeamID") == account.UserID;
  if (own && !leads && demoClass::CheckInternetConnection()) tidy(popup, account.UserID, [] {});
}

// Two who act at the same moment may leave him on two lists, or on none. His own record decides. Where it names a team
// that is gone he is in the one that has him: it may have passed on without his record.
void settleTeam() {
  const Record* own = online.me();
  if (!own || !own->has("TeamID") || !online.areTeamsKnown) return;
  const std::string me = account.UserID, name = own->get("DisplayName");
  std::string his = own->get("TeamID");
  if (!online.knowsOwnTeam() && !online.aboutTeams.isGone(his)) DataSave::LBgetAllTeam();
  if (!online.knowsOwnTeam() || online.LBTeamDetailsNew.empty()) return;
  if (his != "0" && !online.team(his)) {
    const auto found =
        std::ranges::find_if(online.LBTeamDetailsNew, [&](const auto& team) { return team.second.has(me); });
    his = found == online.LBTeamDetailsNew.end() ? "0" : found->first;
    changeUser(me, {{"TeamID", his}});
  }
  for (const auto& [id, team] : online.LBTeamDetailsNew) {
    if (id != his && team.has(me)) DataSave::LBUnlistMember(id, me);
    if (id == his && (!team.has(me) || team.get(me) != name)) changeTeam(id, {{me, name}});
  }
}

void leaveOwnTeam(Popup* popup, std::function<void()> then) {
  if (getReachLevelGlobal() < LEADERBOARD_OPENLEVEL) return then();
  if (!connected()) return;
  const auto leave = [=] {
    const std::string me = account.UserID, team = online.me()->get("TeamID"), id = online.team(team) ? team : me;
    if (!online.team(id)) return then();
    meetMembers(id);
    constexpr float patience = 3;  // those who have left the game never come
    waitFor(
        popup, [=] { return knowsMembers(id); }, [=](bool) { leaveTeam(popup, id, then); }, patience);
  };
  const auto delivered = [] { return online.me() && online.areTeamsKnown; };
  if (delivered()) return leave();
  DataSave::LBSetBothListener();
  await(popup, delivered, leave);
}

void joinTeam(Popup* popup, const std::string& id, std::function<void()> then) {
  const std::string me = account.UserID;
  const auto isListed = [=] {
    const Record* team = online.team(id);
    return team && team->has(me);
  };
  const auto undo = [=] {  // the player's record may have got there without that of the team
    const Record* own = online.user(me);
    if (own && own->get("TeamID") == id && !isListed()) DataSave::LBUpdateUser(me, {"TeamID"}, {"0"});
  };
  const auto check = [=] {
    if (isListed()) return then();
    undo();
    openTeam(popup, id);  // says that it is gone
  };
  change(
      popup, "JoinTeam", 2, [&] { DataSave::LBJoinTeam(id, me); },
      [=] {
        await(
            popup, [=] { return isListed() || !online.team(id); }, check, undo);
      },
      undo);
}
