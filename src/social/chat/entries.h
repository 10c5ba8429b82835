#pragma once

#include <string>
#include <vector>

#include "save/records.h"

// A chat as the player sees it, made from the messages of a room.
struct Entry {
  enum Kind { Text, Joined, Left, HeartRequest, Gift, Invitation } kind = Text;
  std::string key, user, text;
  std::vector<std::string> helpers;  // who has sent a heart, or claimed the gift
};
std::vector<Entry> entriesOf(const Messages& messages, size_t most = 1000);  // the newest, in their order
bool isCommand(const std::string& text);                                     // a text that only the game may send
