#pragma once

#include "engine/geometry.h"

class Node;

// Levels won in a row.
void INCLevelWinStreakCount(int wins);
int GETLevelWinStreakCount();
int GETLevelMaximumWinStreakCount();  // the best ever
void ResetLevelWinStreakCount();
void AddLWinStreakSecondChance(Node* node, Vec2 position, float rotation);  // the tag "Your Streak"
