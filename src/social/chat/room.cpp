/*
 * Sends each chat operation to one of three parallel families of online calls, chosen by the kind
 * of chat. Team and personal calls carry the room's id, while the global ones do without it.
 */
#include "social/chat/room.h"

#include "core/account.h"
#include "save/online.h"
#include "social/services.h"

// The store depends on the kind alone and not on the id, so two personal rooms refer to the same
// object.
ChatRoom& Room::messages() const {
  return chat == Chat::Team ? teamChat : chat == Chat::Global ? globalChat : personalChat;
}

void Room::say(const std::string& text) const {
  switch (chat) {
    case Chat::Team:
      return DataSave::LBChatSendMsg(id, text, account.UserID);
    case Chat::Global:
      return DataSave::LBGLBChatSendMsg(text, account.UserID);
    case Chat::Personal:
      return DataSave::LBPRSNLChatSendMsg(id, text, account.UserID);
  }
}

void Room::rewrite(const std::string& user, const std::string& key, const std::string& text) const {
  switch (chat) {
    case Chat::Team:
      return DataSave::LBChatUpdateKey(id, user, {key}, {text});
    case Chat::Global:
      return DataSave::LBGLBChatUpdateKey(user, {key}, {text});
    case Chat::Personal:
      return DataSave::LBPRSNLChatUpdateKey(id, user, {key}, {text});
  }
}

void Room::fetchHearts() const {
  switch (chat) {
    case Chat::Team:
      return DataSave::LBChatReadAllHeartReqest();
    case Chat::Global:
      return DataSave::LBGLBChatReadAllHeartReqest();
    case Chat::Personal:
      return DataSave::LBPRSNLChatReadAllHeartReqest();
  }
}

// The smaller id goes first, so both players get the same result: "12" and "7" give "127" either
// way round, because strings compare character by character.
std::string GetPersonalChatTID(const std::string& one, const std::string& other) {
  return one < other ? one + other : other + one;
}
