#pragma once

#include "core/ui/layout.h"
#include "save/records.h"

// What both cards of a team show of it above all else: badge, name, description and how many are in it.
void addTeamHead(Node* box, const Record& team, Vec2 badge, float scale);
