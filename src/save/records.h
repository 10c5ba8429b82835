#pragma once

#include <map>
#include <string>
#include <string_view>
#include <vector>

#include "save/answers.h"

// The online store as the host last delivered it: users, teams and chats. What the player changes stands here at once
// (social/records.cpp), is sent (save/online.h) and comes back through the host.

// One record: field name -> text. Numbers are decimal text.
struct Record : std::map<std::string, std::string, std::less<>> {
  using map::map;
  bool has(std::string_view field) const { return contains(field); }
  std::string get(std::string_view field) const;  // "" when absent
  int number(std::string_view field) const;       // 0 when absent or no number, -1 for all below
};
using Records = std::map<std::string, Record, std::less<>>;  // by id

struct Online {
  Records LBUserDetailsNew;
  Records LBTeamDetailsNew;
  bool isUserMAPUpdating = false, isTeamMAPUpdating = false;  // leave the records alone meanwhile
  bool areTeamsKnown = false;                                 // their list has come; there may be none
  Answers aboutUsers, aboutTeams;
  int changes = 0;  // grows with each delivery: any number of screens can tell that theirs are old
  std::map<std::string, std::string, std::less<>> OnlineUserList_Map;  // last sign of life, seconds since 1970
  std::vector<std::string> LBDataUpdateKey, LBDataUpdateValue;         // of our own record, sent after a won level

  const Record* user(std::string_view id) const;  // null when not delivered
  const Record* me() const;                       // this player
  const Record* team(std::string_view id) const;
  bool knowsOwnTeam() const;  // or that he has none

  // Lists of players and teams lack some at first, and those from before the last midnight, when runs end, are old. The
  // rest comes within seconds. So long nobody's place is known, nor what it brings.
  double fillsSince = 0;  // 0: they are full, and all screens know it
  void fill();            // from now on
  bool fills() const;
  void settle();  // on the map: when they are full, screens show what was won
};
extern Online online;
// Takes over a list of all players or teams. `own`: this player, or his team.
void takeList(Records& known, Records list, Answers& answers, const std::string& own);
constexpr int LEADERBOARD_OPENLEVEL = 1;

struct Message {
  std::string user, text;
  bool operator==(const Message&) const = default;
};
using Messages = std::map<std::string, Message>;  // in the order of their keys
// Keys are seconds. Who writes in the same one as somebody before him stands behind him, by "KEY USER".
std::string keyIn(const Messages& room, const std::string& key, const std::string& user);

// The team's, the global and the personal chat.
struct ChatRoom {
  Messages details;           // all that was delivered
  Messages temp;              // what the last delivery brought, for the screen
  Messages heartRequest;      // players who ask for lives
  bool updateInBox = false;   // `temp` is new: the screen that shows it lowers this
  bool listerOnline = false;  // from a room's second delivery on, who writes is online
  bool listner = false;       // the host listens to the room in this run
};
extern ChatRoom teamChat, globalChat, personalChat;

inline Messages &LBTChatDetailsNew = teamChat.details, &LBTChatTemp = teamChat.temp;
inline Messages &LBGLBChatDetailsNew = globalChat.details, &LBGLBChatTemp = globalChat.temp;
inline Messages &LBPRSNLChatDetailsNew = personalChat.details, &LBPRSNLChatTemp = personalChat.temp;
inline Messages& LBTChatHeartRequest = teamChat.heartRequest;
inline Messages& LBGLBChatHeartRequest = globalChat.heartRequest;
inline Messages& LBPRSNLChatHeartRequest = personalChat.heartRequest;
inline bool& IsChatUpdateInBox = teamChat.updateInBox;
inline bool& IsGLBChatUpdateInBox = globalChat.updateInBox;
inline bool& IsPRSNLChatUpdateInBox = personalChat.updateInBox;

// Field names by table: 0 team, 1 user, 2 sign-in details, 3 friend. "" for any other table.
std::string getStringForEnum(int table, int index);
