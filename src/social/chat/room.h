#pragma once

#include <string>

#include "save/records.h"

enum class Chat { Team, Global, Personal };

// One chat, and what the online store offers for it.
struct Room {
  Chat chat;
  std::string id{};  // of the team, or of the two players; "" in the global chat

  ChatRoom& messages() const;
  void say(const std::string& text) const;  // as this player
  void rewrite(const std::string& user, const std::string& key, const std::string& text) const;
  void fetchHearts() const;  // those that others sent to this player in chats of this kind
};
