/*
 * Passes chat requests for the team, the global and the personal room to the host, and puts what
 * comes back into the room's inbox. Reading and sending also make sure that the host listens,
 * since messages are delivered that way. A room is listened to once, as its listner flag
 * remembers; for team and personal chats another id resets the flag and empties the messages. New
 * messages replace temp and raise updateInBox for whoever shows them.
 */
#include <utility>

#include "bridge/call.h"
#include "core/account.h"
#include "core/progress/progress.h"
#include "engine/log.h"
#include "save/keys.h"
#include "save/online.h"

// A sent message shows up when the host delivers it, like everybody else's.
namespace DataSave {
namespace {

// The host listens to one room of a kind at a time; another id moves it there.
bool startsListening(ChatRoom& room, const Setting<std::string>& listened, const std::string& id) {
  // The messages and flags belong to the room listened to so far, so they are dropped before the
  // new id is stored.
  if (!(listened == id)) {
    room.listner = room.listerOnline = false;
    room.details.clear();
    listened = id;
  }
  // True for the first call after a change of room or while the flag is down; a repeated call for
  // the same room gives false, and the host isn't asked twice.
  return !std::exchange(room.listner, true);
}

void hand(ChatRoom& room, const Messages& fresh, const char* tempLog, const char* doneLog) {
  // An empty batch leaves the last one and its flag as they are.
  if (fresh.empty()) return;
  log_("LBChat %s===%zu", tempLog, fresh.size());
  // The batch replaces the one before, it isn't added to it.
  room.temp = fresh;
  room.updateInBox = true;
  log_("LBChat %s===%zu", doneLog, room.temp.size());
}

// Heart requests need a sign-in, a high enough level and an own record among the online players.
bool knownOnline() { return isAnyLogin() && getReachLevelGlobal() >= LEADERBOARD_OPENLEVEL && online.me(); }

}  // namespace

// ---- the team's

void LBStartTeamChatListner(const std::string& team) {
  if (!startsListening(teamChat, key::TeamChatListner, team)) return;
  log_("LBChat LBStartTeamChatListner ======");
  host::tell("LBStartTeamChatListner", team);
}

void LBChatReadAllMsg(const std::string& team) {
  if (!isAnyLogin()) return;
  // Emptied before the host is asked, so the full list that is read doesn't come on top of old
  // messages.
  teamChat.details.clear();
  host::tell("LBChatReadAllMsg", team);
  LBStartTeamChatListner(team);
}

void LBChatSendMsg(const std::string& team, const std::string& text, const std::string& user) {
  if (!isAnyLogin()) return;
  // Listening starts before the message leaves, because the sender too sees it only when it is
  // delivered.
  LBStartTeamChatListner(team);
  // The last two lists belong together, entry by entry: here one name and its text.
  host::tell("LBChatSendMsg", team, user, Texts{user}, Texts{text});
}

void LBChatUpdateKey(const std::string& team, const std::string& message, const Texts& names, const Texts& values) {
  if (isAnyLogin()) host::tell("LBChatUpdateKey", team, message, names, values);
}

void LBChatRemoveKey(const std::string& team, const std::string& message, const Texts& names) {
  host::tell("LBChatRemoveKey", team, message, names);
}

void LBRemoveTeamChat(const std::string& team) {
  if (!isAnyLogin()) return;
  const Record* record = online.team(team);
  // A team without a record here is still removed, with an empty list of members.
  host::tell("LBRemoveTeamChat", team, record ? getTeamMember(*record) : Texts{});
}

void LBChatShort(const Messages& fresh) { hand(teamChat, fresh, "LBChatMap", "LBTChatDetailsNew"); }

void LBChatReadAllHeartReqest() {
  if (knownOnline()) host::tell("LBChatReadAllHeartReqest", account.UserID);
}

// ---- the global one

void LBGLBStartChatListner() {
  // There is just one global room, so the flag is enough and no id has to be compared.
  if (std::exchange(globalChat.listner, true)) return;
  log_("LBChat LBGLBStartChatListner ======");
  host::tell("LBGLBStartChatListner");
}

void LBGLBChatReadAllMsg() {
  if (!isAnyLogin()) return;
  // As with the team's chat: empty first, then read, then listen.
  globalChat.details.clear();
  host::tell("LBGLBChatReadAllMsg");
  LBGLBStartChatListner();
}

void LBGLBChatSendMsg(const std::string& text, const std::string& user) {
  if (!isAnyLogin()) return;
  LBGLBStartChatListner();
  host::tell("LBGLBChatSendMsg", user, Texts{user}, Texts{text});
}

void LBGLBChatUpdateKey(const std::string& message, const Texts& names, const Texts& values) {
  if (isAnyLogin()) host::tell("LBGLBChatUpdateKey", message, names, values);
}

void LBGLBChatRemoveKey(const std::string& message, const Texts& names) {
  host::tell("LBGLBChatRemoveKey", message, names);
}

void LBGLBRemoveChat() {
  if (isAnyLogin()) host::tell("LBGLBRemoveChat");
}

void LBGLBChatShort(const Messages& fresh) { hand(globalChat, fresh, "LBGLBChatTemp", "LBGLBChatDetailsNew"); }

void LBGLBChatReadAllHeartReqest() {
  if (knownOnline()) host::tell("LBGLBChatReadAllHeartReqest", account.UserID);
}

// ---- with one other player

void LBPRSNLStartChatListner(const std::string& room) {
  // Opening the chat with another player moves the listening there and drops the messages of the
  // one before.
  if (!startsListening(personalChat, key::PeronalChatListner, room)) return;
  log_("LBChat LBPRSNLStartChatListner ======");
  host::tell("LBPRSNLStartChatListner", room);
}

void LBPRSNLChatReadAllMsg(const std::string& room) {
  if (!isAnyLogin()) return;
  personalChat.details.clear();
  host::tell("LBPRSNLChatReadAllMsg", room);
  LBPRSNLStartChatListner(room);
}

void LBPRSNLChatSendMsg(const std::string& room, const std::string& text, const std::string& user) {
  if (!isAnyLogin()) return;
  // If this room isn't the one listened to, sending moves the listening here and empties the list.
  LBPRSNLStartChatListner(room);
  host::tell("LBPRSNLChatSendMsg", room, user, Texts{user}, Texts{text});
}

void LBPRSNLChatUpdateKey(const std::string& room, const std::string& message, const Texts& names,
                          const Texts& values) {
  if (isAnyLogin()) host::tell("LBPRSNLChatUpdateKey", room, message, names, values);
}

void LBPRSNLChatRemoveKey(const std::string& room, const std::string& message, const Texts& names) {
  host::tell("LBPRSNLChatRemoveKey", room, message, names);
}

void LBPRSNLRemoveChat(const std::string& room) {
  if (!isAnyLogin()) return;
  // The messages held belong to the room listened to. Removing a different room must leave them
  // alone.
  if (key::PeronalChatListner == room) personalChat.details.clear();
  host::tell("LBPRSNLRemoveChat", room);
}

void LBPRSNLChatShort(const Messages& fresh) { hand(personalChat, fresh, "LBPRSNLChatTemp", "LBPRSNLChatDetailsNew"); }

void LBPRSNLChatReadAllHeartReqest() {
  // Asks by the player's own id, not by room, so it works whichever chat is open.
  if (knownOnline()) host::tell("LBPRSNLChatReadAllHeartReqest", account.UserID);
}

}  // namespace DataSave
