#include <algorithm>
#include <cstdlib>
#include <optional>
#include <set>
#include <tuple>
#include <utility>

#include "core/account.h"
#include "core/goods/lives.h"
#include "core/goods/wallet.h"
#include "core/ids.h"
#include "core/lines.h"
#include "engine/this_run.h"
#include "save/records.h"
#include "social/chat/entries.h"
#include "social/services.h"

std::vector<MailSTR> MailData;
const OfThisRun mailDataRun{MailData};

// Lives come as notices in the three chats, MailSTR::room tells in which, and each is written back there once it was
// accepted. But chats are cleared, teams pass to another leader, and the player leaves teams and friends: so the phone
// keeps what waits for an account, and what that has accepted.
namespace {

constexpr Chat chats[] = {Chat::Team, Chat::Global, Chat::Personal};

Setting<std::string> waiting() { return {account.UserID + "_LivesWaiting"}; }
Setting<std::string> accepted() { return {account.UserID + "_LivesAccepted"}; }

std::optional<HeartNotice> heartForMe(const MailSTR& mail) {
  constexpr size_t longest = 1000;
  const std::string from = mail.key + mail.sender;
  if (!isWord(from) || from.size() + mail.text.size() > longest || mail.text.find_first_of(",\n") != mail.text.npos)
    return {};
  auto notice = heartNotice(mail.text);
  const bool mine = notice && isAnyLogin() && notice->asker == account.UserID && mail.sender != account.UserID;
  return mine ? notice : std::nullopt;
}

// One life for each sender and request, whatever chats it stands in.
std::string markOf(const MailSTR& mail, const HeartNotice& notice) { return mail.sender + "-" + notice.request; }

std::vector<MailSTR> keptMails() {
  std::vector<MailSTR> mails;
  for (const Words& line : linesOf(waiting(), 4))
    mails.push_back({line[3], line[2], line[1], std::atoi(line[0].c_str())});
  return mails;
}

void keep(const std::vector<MailSTR>& mails) {
  std::string lines;
  for (const MailSTR& mail : mails)
    lines = withLine(std::move(lines), {std::to_string(mail.room), mail.key, mail.sender, mail.text});
  if (!(waiting() == lines)) waiting() = lines;
}

}  // namespace

void fetchLives() {
  for (const Chat chat : chats) Room{chat}.fetchHearts();
}

void CheckMailBox() {
  MailData.clear();
  if (!isAnyLogin()) return;
  std::vector<MailSTR> mails = keptMails();
  for (const Chat chat : chats)
    for (const auto& [key, message] : Room{chat}.messages().heartRequest)
      mails.push_back({message.text, message.user, key.substr(0, key.find(' ')), int(chat)});

  std::set<std::string> known;  // those accepted on another phone first
  for (const bool taken : {true, false})
    for (const MailSTR& mail : mails) {
      const auto notice = heartForMe(mail);
      if (!notice || notice->accepted != taken || !known.insert(markOf(mail, *notice)).second) continue;
      if (!taken && !holds(accepted(), markOf(mail, *notice))) MailData.push_back(mail);
    }
  std::ranges::sort(MailData, {}, [](const MailSTR& mail) { return std::tie(mail.room, mail.key, mail.sender); });
  keep(MailData);
}

bool acceptHeart(MailSTR mail) {
  constexpr size_t most = 200;  // marks that are kept
  if (getHearts() >= TOTALMAXHEART || infiniteLivesSlot()) return false;
  auto notice = heartForMe(mail);
  if (!notice || holds(accepted(), markOf(mail, *notice))) return false;
  accepted() = withNewest(accepted(), markOf(mail, *notice), most);
  INCHearts(1);
  CheckMailBox();

  notice->accepted = true;
  const Chat chat{mail.room};
  Room{chat, notice->room}.rewrite(mail.sender, mail.key, textOf(*notice));
  // A team's chat has moved on with its next leader.
  const Record* own = online.me();
  const std::string team = own ? own->get("TeamID") : notice->room;
  if (chat == Chat::Team && team != "0" && team != notice->room && teamChat.heartRequest.contains(mail.key))
    Room{chat, team}.rewrite(mail.sender, mail.key, textOf(*notice));
  return true;
}
