#pragma once

#include <functional>
#include <vector>

#include "core/ui/popup.h"

// The pages of the community. One at a time exists, made anew when it is opened.

Layer* addTeamsPage(Popup& popup, Node* parent);  // to found, join or search a team
Layer* addFriendsPage(Popup& popup, Node* parent);
Layer* addGlobalChatPage(Popup& popup, Node* parent);
Layer* addTeamChatPage(Popup& popup, Node* parent);

// The form of a new team, or, with something to do after the change, that of the player's own.
Layer* addTeamForm(Popup& popup, Node* parent, std::function<void()> changed = {});
void payForNewTeam(Popup& popup, Node* from);  // once it is there

void pickBadge(Popup& popup, int badge, std::function<void(int badge)> chosen);

// Buttons over a page, each with a part of it.
struct SubTab {
  const char* name;
  Layer* part;
};
void addSubTabs(Popup& popup, Node* parent, Vec2 first, float step, Size size, const std::vector<SubTab>& tabs);
