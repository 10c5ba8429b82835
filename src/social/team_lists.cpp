/*
 * Answers questions about teams from the online records held on this phone: which team a player is
 * in, who leads it, which are the best and which fit a search. Each answer is worked out anew and
 * nothing is kept, so it is as fresh as the last delivery. openTeam turns an id into a card, or
 * into a note if there is nothing to open.
 */
#include <algorithm>
#include <functional>
#include <utility>

#include "core/account.h"
#include "core/screens.h"
#include "core/tags.h"
#include "engine/utf8.h"
#include "save/online.h"
#include "social/services.h"

namespace {

int levelsOf(const Record& team) {
  int sum = 0;
  // Members whose records haven't arrived add nothing, so the sum can still grow.
  for (const std::string& member : whoIsIn(team))
    if (const Record* record = online.user(member)) sum += levelOf(*record);
  return sum;
}

}  // namespace

const Record* ownTeam() {
  const Record* own = online.me();
  return own ? online.team(own->get("TeamID")) : nullptr;
}

std::string teamOf(const Record& player) {
  const std::string id = player.get("TeamID");
  // Until the teams are known a missing one proves nothing, and the id is given as it stands.
  return online.areTeamsKnown && !online.team(id) ? "0" : id;
}

bool IsUserLeaderOrCoLeaderOfTeam(const std::string& team) {
  const Record* own = online.me();
  // A team has its leader's id, so equal ids mean that he leads. The co-leader's mark counts only
  // for the team he is in.
  return own && (team == account.UserID || (own->get("CoLeader") == "1" && own->get("TeamID") == team));
}

std::vector<TeamScore> teamsByScore() {
  std::vector<TeamScore> teams;
  for (const auto& [id, team] : online.LBTeamDetailsNew) teams.push_back({id, levelsOf(team)});
  std::ranges::stable_sort(teams, std::greater(), &TeamScore::score);
  return teams;
}

std::vector<std::string> teamsCalled(const std::string& part) {
  struct Found {
    std::string team;
    size_t members;
  };
  const std::wstring wanted = utf8::lowercase(part);
  std::vector<Found> found;
  // The line break keeps name and id apart, so that no search matches the end of one with the
  // start of the other. An empty search finds every team that has a name.
  for (const auto& [id, team] : online.LBTeamDetailsNew)
    if (team.has("TeamName") && utf8::lowercase(team.get("TeamName") + "\n" + id).find(wanted) != wanted.npos)
      found.push_back({id, whoIsIn(team).size()});
  std::ranges::stable_sort(found, std::greater(), &Found::members);
  std::vector<std::string> teams;
  for (Found& each : found) teams.push_back(std::move(each.team));
  return teams;
}

void openTeam(Node* popup, const std::string& id) {
  const Record *team = online.team(id), *own = online.me();
  if (!team) return showTeamMSG(popup, "Team dosn't exist right now!");
  if (own && own->get("TeamID") == id) return showTeamMSG(popup, "This is your team.");
  screens::open(screens::OtherTeam, {.parent = popup, .z = 100, .text = id});
}
