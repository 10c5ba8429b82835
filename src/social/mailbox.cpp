#include "core/account.h"
#include "core/lives.h"
#include "core/wallet.h"
#include "save/online.h"
#include "social/services.h"

// Who helps with a life writes into the chat: "Heart Sent(who asked){the request}[team or chat]". Once that life is
// accepted the text ends in "Heart Accept".
namespace {

constexpr const char *sent = "Heart Sent", *accepted = "Heart Accept";
enum Room { Team, Global, Personal };
ChatRoom* const rooms[] = {&teamChat, &globalChat, &personalChat};

std::string roomId(const std::string& text) {
  const size_t from = text.find('[') + 1, to = text.find(']', from);
  return from == 0 || to == text.npos ? "" : text.substr(from, to - from);
}

bool isForMe(const Message& message, int room) {
  const std::string& text = message.text;
  if (!text.starts_with(sent) || text.find(accepted) != text.npos) return false;
  if (account.UserID.empty() || text.find("(" + account.UserID + ")") == text.npos) return false;
  return room == Team ? online.team(roomId(text)) != nullptr : online.user(message.user) != nullptr;
}

}  // namespace

void CheckMailBox() {
  MailData.clear();
  for (const int room : {Team, Global, Personal})
    for (const auto& [key, message] : rooms[room]->heartRequest)
      if (isForMe(message, room)) MailData.push_back({message.text, message.user, key, room});
}

bool acceptHeart(const MailSTR& mail) {
  if (getHearts() >= TOTALMAXHEART || infiniteLivesSlot()) return false;
  Messages& messages = rooms[mail.room]->heartRequest;
  const auto found = messages.find(mail.key);
  if (found == messages.end() || !isForMe(found->second, mail.room)) return false;
  const std::string text = found->second.text += accepted;
  const DataSave::Texts names{mail.key}, values{text};
  switch (mail.room) {
    case Team:
      DataSave::LBChatUpdateKey(roomId(text), mail.sender, names, values);
      break;
    case Global:
      DataSave::LBGLBChatUpdateKey(mail.sender, names, values);
      break;
    default:
      DataSave::LBPRSNLChatUpdateKey(roomId(text), mail.sender, names, values);
  }
  INCHearts(1);
  return true;
}
