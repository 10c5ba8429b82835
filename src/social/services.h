#pragma once

#include <functional>
#include <string>
#include <vector>

#include "core/settings.h"
#include "engine/geometry.h"

class Node;
class Popup;
struct Record;

// What others call of teams, chats and friends.

void WeeklyINCScore(int amount);  // while its week runs
void joinWeeklyContest();         // starts its week, once the player has signed in to the social network
void showTeamMSG(Node* owner, const std::string& text, Vec2 position = {});  // a short note for 2 s
bool connected();                                                            // false: the player was told so
// Waits under an overlay until something is done. If no answer comes a message says so, and only `failed` follows.
void await(Popup* popup, std::function<bool()> done, std::function<void()> then = {},
           std::function<void()> failed = {});
void whenKnown(Popup* popup, std::function<void()> then);  // the player's own record: nothing online works without it

// ---- online records. A change stands here at once, before the answer comes, and online soon after
void changeUser(const std::string& user, const Record& fields);
void changeTeam(const std::string& team, const Record& fields);
// What the player wins and chooses also waits on this phone, for his account, until a delivery of his record has it.
// changeUser ends that: it is for what begins anew.
void publishChoice(const Record& fields, int start = 0);
void sendWithLevel(const std::string& field, int value, int start = 0);  // with all else that a won level changes
void sendWins();                                                         // all of that
void sendWhatWaits();                                                    // once more
void settleWaiting(const Record& delivered);                             // his record, as it came
// Some fields count for one run of an event: its `start` goes with them. Records of older games don't name it. What the
// last runs brought stays in the record, for others may come late to their prizes. "": not known.
void beginRun(Record fields, int start);           // of the player, unless he is in it already, or in a later one
bool endRun(const std::string& field, int start);  // true: now. What he does from here on changes nothing
bool isSameRun(int start, int other);              // midnight isn't the same moment everywhere
bool isOfRun(const Record& record, const std::string& field, int start);
std::string inRun(const Record& record, const std::string& field, int start);      // for his present team
std::string mostInRun(const Record& record, const std::string& field, int start);  // or for the one that he has left
int levelOf(const Record& player);                                                 // others may write anything there
std::string listOf(const std::vector<std::string>& users);                         // "u1234,u5678,", and "0" for nobody

// ---- how others see this player: name, picture, frame, slogan, gender and sign, as fields of his record. What he has
// chosen himself stays his and goes into the record; only who never chose gets what the account has
bool chooseProfile(const Record& profile);  // false: it is that already
void takeProfile(const Record& own);        // the phone shows him as all others see him
void bringProfile();                        // into the first account on this phone: what he chose before
void forgetProfile();                       // another account signs in

// ---- teams
const Record* ownTeam();                                     // this player's; null: none, or it hasn't arrived
std::string teamOf(const Record& player);                    // its id; "0": none. Whose team is gone is in none
bool IsUserLeaderOrCoLeaderOfTeam(const std::string& team);  // this player
struct TeamScore {
  std::string team;
  int score = 0;  // the levels of all members
};
std::vector<TeamScore> teamsByScore();                          // the best first
std::vector<std::string> teamsCalled(const std::string& part);  // their name or id, in any case; the fullest first
void openTeam(Node* popup, const std::string& team);            // its card, unless it is the player's own
void leaveOwnTeam(Popup* popup, std::function<void()> then);    // as by its "Leave" button; who has none goes on
void settleTeam();           // when all records have come: he is on the list of his own team only, by his name
void editTeam(Node* popup);  // the community's page for the team's leader; on other popups nothing happens

// ---- mates: friends made in the game. Both players' records change, here at once, online soon after
void SendMateRequest(const std::string& user);
void RemoveMate(const std::string& user);  // and the chat with him
void MateRequestAction(const std::string& user, bool accept);
void settleMates();                                   // when all records have come
void repeatDeeds();                                   // of the last moments, when the player's own record comes
std::vector<std::string> possibleMates(size_t most);  // of about the same level, with whom there is nothing yet
std::string IsFriendReqPending();                     // who asks; "": nobody
Node* openFriendRequest(Node* hubPanel, const std::string& user, Vec2 at);  // tag 1335

// ---- lives that other players sent
struct MailSTR {
  std::string text, sender, key;
  int room = 0;  // 0 team, 1 global, 2 personal chat
};
extern std::vector<MailSTR> MailData;
void fetchLives();    // asks for all of them
void CheckMailBox();  // rebuilds the list above from all chats
// Credits the life, once. False: lives are full or infinite, or it was accepted before.
bool acceptHeart(MailSTR mail);
// The same for the button in a list of mails: a heart flies from there to the popup's counters, or a note says why not.
void acceptMail(Popup* popup, const MailSTR& mail, Node* from);
std::string dayOf(const MailSTR& mail);  // "14-11-2023"

// ---- chats
std::string GetPersonalChatTID(const std::string& one, const std::string& other);  // of the chat between two players
// The last message of a personal chat, by the chat's id: for the lists of friends.
namespace key {
inline const Settings<std::string, const char*> LastMSG{"%s_LastMSG"};
}
