/*
 * Joins a team's list of users with their online records, sorted by level; the two sums work on
 * that result alone. Members without a usable record stay in with zeros, so the size still counts
 * them.
 */
#include "social/teams/members.h"

#include <algorithm>
#include <functional>
#include <numeric>
#include <utility>

#include "save/online.h"
#include "social/services.h"

std::vector<Member> membersOf(const Record& team) {
  constexpr int mostHelps = 10000;
  std::vector<Member> members;
  for (const std::string& user : whoIsIn(team)) {
    Member member{.user = user, .record = online.user(user)};
    if (member.record && member.record->has("ReachLevel")) {
      member.level = levelOf(*member.record);
      // Bounds what one record can add to the team's sum: -5 counts as 0, and 25000 as 10000.
      member.helps = std::clamp(member.record->number("Helps"), 0, mostHelps);
    }
    members.push_back(std::move(member));
  }
  // Equal levels keep the order of the team's list. passOn relies on this sorting: its heir is the
  // first member with a record.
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
