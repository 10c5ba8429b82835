#include "social/teams/members.h"

#include <algorithm>
#include <functional>
#include <numeric>

#include "save/online.h"

namespace {
constexpr int highest = 10000;  // what others write of themselves may be any number
}

int levelOf(const Record& player) { return std::clamp(player.number("ReachLevel"), 0, highest); }

std::vector<Member> membersOf(const Record& team) {
  std::vector<Member> members;
  for (const std::string& user : getTeamMember(team)) {
    Member member{.user = user, .record = online.user(user)};
    if (member.record && member.record->has("ReachLevel")) {
      member.level = levelOf(*member.record);
      member.helps = std::clamp(member.record->number("Helps"), 0, highest);
    }
    members.push_back(std::move(member));
  }
  std::ranges::stable_sort(members, std::greater(), &Member::level);
  return members;
}

int levelsOf(const std::vector<Member>& members) {
  return std::accumulate(members.begin(), members.end(), 0,
                         [](int sum, const Member& each) { return sum + each.level; });
}

int helpsOf(const std::vector<Member>& members) {
  return std::accumulate(members.begin(), members.end(), 0,
                         [](int sum, const Member& each) { return sum + each.helps; });
}

std::string listOf(const std::vector<std::string>& users) {
  std::string list;
  for (const std::string& user : users) list += user + ",";
  return list.empty() ? "0" : list;
}
