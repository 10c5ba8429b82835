#include <optional>
#include <set>
#include <utility>

#include "core/account.h"
#include "core/goods/lives.h"
#include "core/goods/wallet.h"
#include "engine/this_run.h"
#include "save/records.h"
#include "social/chat/entries.h"
#include "social/services.h"

std::vector<MailSTR> MailData;
const OfThisRun mailDataRun{MailData};

// Lives come as notices in the three chats, MailSTR::room tells in which. Each is written back once it was accepted.
namespace {

std::optional<HeartNotice> heartForMe(const Message& message, Chat chat) {
  auto notice = heartNotice(message.text);
  if (!notice || account.UserID.empty() || notice->asker != account.UserID || message.user == account.UserID) return {};
  const bool known = chat == Chat::Team ? online.team(notice->room) != nullptr : online.user(message.user) != nullptr;
  return known ? notice : std::nullopt;
}

}  // namespace

void CheckMailBox() {
  MailData.clear();
  for (const Chat chat : {Chat::Team, Chat::Global, Chat::Personal}) {
    const Messages& hearts = Room{chat}.messages().heartRequest;
    std::set<std::pair<std::string, std::string>> known;  // sender and request: one life for each
    for (const bool accepted : {true, false})
      for (const auto& [key, message] : hearts) {
        const auto notice = heartForMe(message, chat);
        if (!notice || notice->accepted != accepted || !known.emplace(message.user, notice->request).second) continue;
        if (!accepted) MailData.push_back({message.text, message.user, key, int(chat)});
      }
  }
}

bool acceptHeart(const MailSTR& mail) {
  if (getHearts() >= TOTALMAXHEART || infiniteLivesSlot()) return false;
  const Chat chat{mail.room};
  Messages& hearts = Room{chat}.messages().heartRequest;
  const auto found = hearts.find(mail.key);
  auto notice = found == hearts.end() ? std::nullopt : heartForMe(found->second, chat);
  if (!notice || notice->accepted) return false;
  notice->accepted = true;
  found->second.text = textOf(*notice);
  Room{chat, notice->room}.rewrite(mail.sender, mail.key, found->second.text);
  INCHearts(1);
  return true;
}
