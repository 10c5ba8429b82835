#pragma once

#include <functional>
#include <string>

#include "core/rows.h"
#include "social/chat/entries.h"

// A chat as a part of a popup: what was said, and a field to say something.
class ChatPanel : public Layer {
 public:
  struct Room {
    const ChatRoom& messages;
    std::function<void(const std::string& text)> send;
    size_t most = 1000;  // entries shown
  };
  ChatPanel(Room room, Size view) : room(std::move(room)), view(view) {}
  void build() override;

 private:
  void update(float) override;
  void show();
  void addEntry(const Entry& entry);
  void send();

  const Room room;
  const Size view;
  Messages shown;
  int players = 0;  // the state of the online records then
  RowList* list = nullptr;
  EditBox* field = nullptr;
};
