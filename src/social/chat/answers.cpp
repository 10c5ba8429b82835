/*
 * Handles the player's replies in a chat: sending a life, taking a gift and answering a request to
 * join. For the first two, `use` marks the message as spent before coins are given, and isUsed
 * recognises it later by the stored marks or by the helpers in the message. The replies then go
 * out through the room or the team's record.
 */
#include <algorithm>

#include "core/account.h"
#include "core/goods/lives.h"
#include "core/goods/rewards.h"
#include "core/goods/wallet.h"
#include "core/ids.h"
#include "engine/format.h"
#include "events/services.h"
#include "save/online.h"
#include "social/chat/panel.h"
#include "social/services.h"

// What the player answers to others in a chat. Helping and gifts bring coins, once for each message: its sender may
// write it anew, or our own notice may get lost.

namespace {

const Setting<std::string> ChatRewards{"ChatRewards"};  // messages that have brought some, the newest ones

// Chat 1 and key "1700" give "1-1700". `use` appends the sender's id, which tells apart two
// messages with one key.
std::string markOf(Chat chat, const Entry& entry) { return format("%d-", int(chat)) + entry.key; }

}  // namespace

bool ChatPanel::isUsed(const Entry& entry) const {
  const std::string mark = markOf(room.chat, entry);  // all that older games kept
  // Any one of three signs is enough: the player is among the helpers, the mark without a sender
  // is kept, or the one with him.
  return std::ranges::count(entry.helpers, account.UserID) > 0 || holds(ChatRewards, mark) ||
         holds(ChatRewards, mark + entry.user);
}

bool ChatPanel::use(const Entry& entry) {
  constexpr size_t most = 200;
  // Checks and marks in one step: true comes back only for the call that may pay.
  if (isUsed(entry)) return false;
  ChatRewards = withNewest(ChatRewards, markOf(room.chat, entry) + entry.user, most);
  return true;
}

void ChatPanel::sendHeart(const Entry& request, Node* from) {
  if (!mayWrite()) return;
  // Comes before `use`, so a player without lives doesn't use up the request and can help later.
  if (getHearts() < 1 && !infiniteLivesSlot()) return showTeamMSG(&popup, "You don't have enough heart to send.");
  if (!use(request)) return;
  room.say(textOf({request.user, request.key, room.id}));
  give(goods::Coins, 500, from, &popup);
  showTeamMSG(&popup, "Congratulation! you got 500 coins for help.");
  // A count of "4" becomes "5", and a missing one "1".
  if (const Record* asker = online.user(request.user))
    DataSave::LBUpdateUser(request.user, {"LBHelpReceive"}, {format("%d", asker->number("LBHelpReceive") + 1)});
  INCTQuestScore(1, HeartsSent);
  INCUTeamHeartHelps();
  show();
}

void ChatPanel::takeGift(const Entry& gift, Node* from) {
  if (!mayWrite() || !use(gift)) return;
  Messages& messages = room.messages().details;
  // keyIn finds the sender's own entry when two wrote in the same second. `text` refers to the
  // stored message, so the line below changes the room itself.
  std::string& text = messages[keyIn(messages, gift.key, gift.user)].text;
  text += account.UserID + ",";  // here at once: the store doesn't send it again
  room.rewrite(gift.user, gift.key, text);
  give(goods::Coins, giftCoins, from, &popup);
  showTeamMSG(&popup, "Congratulation! you got reward from your Teammate.");
  show();
}

// ---- teams

std::string ChatPanel::teamOf(const std::string& inviter) {
  // Without a delivered TeamID the inviter's own id serves, as a leader's team bears his id.
  const Record* record = online.user(inviter);
  return record && record->has("TeamID") ? record->get("TeamID") : inviter;
}

void ChatPanel::answerJoinRequest(const std::string& user, bool welcome) {
  const Record *team = online.team(room.id), *asking = online.user(user);
  if (!connected() || !team || !asking) return;
  if (welcome) {
    // A player already in a team has his request removed below. With a full team the method
    // returns first, so the request stays for when a place is free.
    if (::teamOf(*asking) != "0")
      showTeamMSG(&popup, filledIn("%s has already joined another team.", ModifyString(faceOf(user).name, 20).c_str()));
    else if (!IsFBTeamAvailable(room.id))
      return showTeamMSG(&popup, "This Team is Full!");
    else
      DataSave::LBJoinTeam(room.id, user);
  }
  std::vector<std::string> others = ids(team->get("TeamRequest"));
  std::erase(others, user);
  changeTeam(room.id, {{"TeamRequest", listOf(others)}});
}
