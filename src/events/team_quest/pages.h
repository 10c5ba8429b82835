#pragma once

#include <functional>

#include "core/ui/popup.h"
#include "events/team_quest/quest.h"

// What the popup of the team quest shows on its two pages, and the card of a task.

class RowList;

constexpr Vec2 pageAt{688, 235};
void showTasks(Popup& popup, RowList& list, const teamQuest::Team& team, std::function<void(int task)> open);
void showMates(RowList& list, const teamQuest::Team& team);
void openTaskCard(Popup& popup, int task);
