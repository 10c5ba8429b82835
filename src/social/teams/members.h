#pragma once

#include <string>
#include <vector>

#include "engine/geometry.h"
#include "save/records.h"

class Node;
class Popup;

struct Member {
  std::string user;
  const Record* record = nullptr;  // null: it hasn't arrived. The next delivery ends it
  int level = 0, helps = 0;        // lives given to others this week
};
std::vector<Member> membersOf(const Record& team);  // the highest level first
int levelsOf(const std::vector<Member>& members);
int helpsOf(const std::vector<Member>& members);

constexpr int mostMembers = 50;

// What the leader of a team may do with a member: a bubble with buttons, for two seconds.
void openMemberActions(Popup& popup, Node* layer, Vec2 tip, const std::string& user);
