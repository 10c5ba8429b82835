#pragma once

#include <string>

class Button;
class Layer;
class Node;
class Popup;
class RowList;

// The pages of the leaderboard.
Layer* addWeeklyRanks(Popup& popup, Node* parent);
Layer* addTeamRanks(Popup& popup, Node* parent);
Layer* addPlayerRanks(Popup& popup, Node* parent);

Button* addRankedPlayer(RowList& list, const std::string& user, int place, int score);  // with his team
