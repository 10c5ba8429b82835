#pragma once

#include <set>
#include <utility>

#include "core/ui/popup.h"
#include "core/ui/rows.h"
#include "social/chat/entries.h"

// A chat as a part of a popup: what was said, a field to say something, and a button that asks for hearts.
class ChatPanel : public Layer {
 public:
  ChatPanel(Popup& popup, Room room) : popup(popup), room(std::move(room)) {}
  void build() override;

 private:
  void update(float) override;
  void show();
  void awaitMessages();
  bool follow();  // false: the messages at hand are those of another personal chat
  void lookForHearts(const Messages& batch);

  // ---- saying something
  void addList(Vec2 at, Size view, Vec2 up, Vec2 down);
  void addField(Vec2 at, Vec2 send);
  void addButtons(Vec2 ask, Vec2 chat);
  void type(bool on);  // the field in place of the buttons
  void send();
  void askForHearts();
  void showRequestTime();
  bool mayWrite();  // else the player is told why not

  // ---- the looks of what was said: bubbles.cpp
  static float heightOf(Entry::Kind kind);
  void addEntry(const Entry& entry);
  MSSprite* addBubble(const Entry& entry);
  void addNotice(const Entry& entry);
  void addText(const Entry& entry);
  void addHeartRequest(const Entry& entry);
  void addGift(const Entry& entry);
  void addInvitation(const Entry& entry);
  void addJoinRequest(const std::string& user);

  // ---- the buttons in it: answers.cpp
  bool isUsed(const Entry& entry) const;  // this player has helped, or has taken the gift
  bool use(const Entry& entry);           // false: for the second time
  static constexpr int giftCoins = 250;
  static std::string teamOf(const std::string& inviter);
  void sendHeart(const Entry& request, Node* from);
  void takeGift(const Entry& gift, Node* from);
  void answerJoinRequest(const std::string& user, bool welcome);

  Popup& popup;
  const Room room;
  std::vector<Entry> entries;
  std::set<std::string> awaited;  // players whose records were asked for
  std::string newest;             // the key of the last message shown
  size_t known = 0;               // messages
  bool answered = false;          // what was said before has had time to come
  int records = 0;                // the state of the online records then
  RowList* list = nullptr;
  Label *nothing = nullptr, *waitTime = nullptr;
  EditBox* field = nullptr;
  Node *fieldGround = nullptr, *sendButton = nullptr, *chatButton = nullptr, *askButton = nullptr,
       *waitButton = nullptr;
};
