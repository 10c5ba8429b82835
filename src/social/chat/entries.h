#pragma once

#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "social/chat/room.h"

// A chat as the player sees it, made from the messages of a room. Other players may send anything: what isn't word for
// word what the game says there is text.
struct Entry {
  enum Kind { Text, Joined, Left, Leads, HeartRequest, Gift, Invitation } kind = Text;
  std::string key, user, text;
  std::vector<std::string> helpers{};  // who has sent a heart, or claimed the gift
};
std::vector<Entry> entriesOf(Chat chat, const Messages& messages);  // the newest, in their order
bool isCommand(const std::string& text);                            // a text that only the game may send

// The notice of a heart that was sent: "Heart Sent(who asked){the request}[team or chat]".
struct HeartNotice {
  std::string asker, request, room;
  bool accepted = false;  // the life was taken: the text then ends in "Heart Accept"
};
std::optional<HeartNotice> heartNotice(std::string_view text);
std::string textOf(const HeartNotice& notice);
