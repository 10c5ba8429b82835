#pragma once

#include <string>

#include "engine/geometry.h"

class Node;

// What lower floors call of teams, chats and friends.

struct TeamQuest {
  int TeamQuestScoreLocal = 0;  // points of the running level
};
inline TeamQuest teamQuest;

void INCTQuestTaskScoreLocal(int task, int amount);
void INCTQuestScore(int amount, int task, bool sendNow);
void WeeklyINCScore(int amount);
void CheckMailBox();               // rebuilds the mail list from the heart messages
std::string IsFriendReqPending();  // who asks; "": nobody
Node* openFriendRequest(Node* hubPanel, const std::string& user, Vec2 at);  // tag 1335
void showTeamMSG(Node* owner, const std::string& text, Vec2 position);      // a short note for 2 s
