/*
 * Runs a chat on the screen: it lays out the list and the controls below it, then looks four times
 * a second whether the messages or the players' records have changed. If so, show() makes the
 * entries and rows anew from the room's messages and notes what it has seen, which update()
 * compares the next time. Saying something goes the other way: mayWrite() decides, room.say()
 * takes the words, and they are shown once they are among the room's messages.
 */
#include "social/chat/panel.h"

#include <algorithm>
#include <utility>

#include "core/account.h"
#include "core/goods/timers.h"
#include "core/ids.h"
#include "core/ui/widgets.h"
#include "save/keys.h"
#include "save/online.h"
#include "social/field.h"
#include "social/services.h"

namespace {

constexpr int requestSlot = 8, day = 86400;  // one heart request a day, in whatever chat
constexpr Size buttonSize{230, 85}, fieldSize{458, 45};

// The field lies where the two buttons are, so type() shows either the one or the others. The
// list's place is its middle.
struct Places {
  Vec2 list;
  Size view;
  Vec2 up, down;                // over the list
  Vec2 ask, chat, field, send;  // below it
};
constexpr Places team{{683, 345}, {705, 390}, {687, 510}, {687, 180}, {565, 99}, {885, 99}, {565, 101}, {918, 99}},
    everybody{{683, 376}, {705, 452}, {687, 560}, {687, 180}, {565, 99}, {885, 99}, {565, 101}, {918, 99}},
    two{{568, 340}, {835, 454}, {568, 535}, {568, 140}, {428, 65}, {708, 65}, {465, 65}, {810, 65}};

}  // namespace

// type() and show() use the nodes that the three calls before them make. Hearts are looked for in
// the whole chat once; after that update() looks at the new batch alone.
void ChatPanel::build() {
  const Places& at = room.chat == Chat::Team ? team : room.chat == Chat::Global ? everybody : two;
  addList(at.list, at.view, at.up, at.down);
  addField(at.field, at.send);
  addButtons(at.ask, at.chat);
  type(false);
  show();
  lookForHearts(room.messages().details);
  updateEvery(0.25f);
  awaitMessages();
}

// An empty chat looks the same until what was said before has had time to come.
void ChatPanel::awaitMessages() {
  answered = false;
  once(1, "answer", [this] {
    // Set before follow(), which may ask for the chat again and then has to clear it for another
    // second of waiting.
    answered = true;
    if (follow()) show();
  });
}

// One personal chat is kept at a time, and another one may have been opened over this one: then this one is asked for
// once more when it is seen again.
bool ChatPanel::follow() {
  if (room.chat != Chat::Personal || key::PeronalChatListner == room.id) return true;
  // While covered, this chat leaves the listener to the one above. Otherwise the two would take it
  // from each other at every tick.
  if (popup.isCovered()) return false;
  DataSave::LBPRSNLStartChatListner(room.id);
  awaitMessages();
  return true;
}

void ChatPanel::update(float) {
  showRequestTime();
  // The rows aren't replaced under a finger. Leaving before the flag below is cleared keeps the
  // news for a later tick.
  if (list->touched() || !follow()) return;
  ChatRoom& messages = room.messages();
  if (!answered && messages.details.empty()) return;
  const bool fresh = std::exchange(messages.updateInBox, false);
  // A changed record counts too: it may bring the name of a sender whose messages were held back.
  if (fresh || messages.details.size() != known || records != online.changes) show();
  if (fresh) lookForHearts(messages.temp);
}

void ChatPanel::addList(Vec2 at, Size view, Vec2 upAt, Vec2 downAt) {
  slice(this, "JQ1_RE_CMNInnerPart1.png", at, view);
  nothing = text(this, "There is no messages at this time.", at, 48, {view.width * 0.75f, 48},
                 {.colour = CMNTextColor, .hidden = true});
  view.height -= 12;
  list = add<RowList>(0, -1, view);
  list->position = at - view.centre();
  list->bounce = false;
  const auto addJump = [&](const char* words, Vec2 place, float percent) {
    Button* jump = pushButton(this, "TLV_FB_ChatTopBottomBTN.png", place, {100, 40}, {}, {.z = 10, .hidden = true});
    text(jump, words, mid(), 31, {90, 30});
    popup.button(jump, [=, this] { list->scrollTo(percent, 0.25f); }, {0, 0.3f});
    return jump;
  };
  list->happened = [this, up = addJump("Top", upAt, 0),
                    down = addJump("Bottom", downAt, 100)](ScrollView::Event event) {
    using enum ScrollView::Event;
    for (Button* jump : {up, down}) {
      if (event == Began) {
        jump->visible = entries.size() >= 4;
        // A timer left from the last scroll would hide the buttons in the middle of this one.
        jump->unschedule("hide");
      }
      if (event == Ended || event == AutoEnded) jump->once(4, "hide", [jump] { jump->visible = false; });
    }
    if (event == Began) type(false);
  };
}

// ---- what was said

void ChatPanel::show() {
  const Messages& messages = room.messages().details;
  known = messages.size();
  records = online.changes;
  entries = entriesOf(room.chat, messages);
  const Record* team = room.chat == Chat::Team ? online.team(room.id) : nullptr;
  std::erase_if(entries, [&](const Entry& entry) {
    if (entry.kind == Entry::Gift && !(team && team->has(entry.user))) return true;  // only members give
    if (room.chat == Chat::Personal && entry.user != account.UserID &&
        GetPersonalChatTID(account.UserID, entry.user) != room.id)
      return true;  // a late answer for another chat
    // Without a record there is no name or face to show, so the message waits. The set lets each
    // player be asked for once, not at every rebuild; the changed records then lead to another
    // show().
    if (online.user(entry.user)) return false;
    if (awaited.insert(entry.user).second) DataSave::LBGetSpecificUserData(entry.user);  // comes with the answer
    return true;
  });
  std::vector<std::string> joining;  // the leader is asked
  // A team's room has the id of its leader, so this holds for the leader alone.
  if (team && room.id == account.UserID) joining = ids(team->get("TeamRequest"));
  std::erase_if(joining, [](const std::string& user) { return !online.user(user); });

  list->fill([&] {
    // The function keeps a reference into the entries: whoever changes them must fill the list
    // again.
    for (const Entry& entry : entries) list->later(heightOf(entry.kind), [this, &entry] { addEntry(entry); });
    for (const std::string& user : joining) addJoinRequest(user);
  });
  const auto shown = key::LastMSG(room.id.c_str());
  // Saved when it differs, so the counter doesn't go up at every show(). Taking over the new count
  // keeps update() from answering this change with another rebuild.
  if (room.chat == Chat::Personal && !entries.empty() && shown.get() != entries.back().text) {
    shown = entries.back().text;
    records = ++online.changes;  // the list of friends shows it
  }
  nothing->visible = answered && entries.empty() && joining.empty() && room.chat != Chat::Global;
  const std::string last =
      (entries.empty() ? "" : entries.back().key + entries.back().user) + (joining.empty() ? "" : joining.back());
  // Jumps to the end if the last row is another one, not when a name or an older message came in.
  // The sender is part of the mark because two players may write in the same second.
  if (std::exchange(newest, last) != last) list->showEnd();
}

void ChatPanel::lookForHearts(const Messages& batch) {
  if (std::ranges::none_of(batch, [](const auto& each) { return heartNotice(each.second.text).has_value(); })) return;
  room.fetchHearts();
}

// ---- saying something

void ChatPanel::addField(Vec2 at, Vec2 sendAt) {
  fieldGround = slice(this, "FB_CT_SC9TNameBG.png", at, fieldSize);
  field = textField(this, at,
                    {.size = {fieldSize.width - 12, fieldSize.height - 12},
                     .hint = "Type Here...",
                     .ink = {71, 37, 10},
                     .most = 100});
  field->placeholderColor = {184, 161, 133};
  field->returned = [this](EditBox*) { send(); };
  sendButton = textButton(this, "JQ1_RE_CMNBtn4.png", sendAt, buttonSize, "Send", 45, -1);
  popup.button(sendButton, [this] { send(); }, {0, 0.3f});

  // A tap beside them puts the field away, but first it does what it was meant for.
  const auto beside = [this, at](const Touch& touch) {
    // The field's surroundings, 1.2 times as wide and 1.6 times as high: 549.6 by 72 around its
    // middle. Taps in there or on "Send" leave the field open.
    const Rect around{at - Vec2{fieldSize.width * 0.6f, fieldSize.height * 0.8f},
                      {fieldSize.width * 1.2f, fieldSize.height * 1.6f}};
    const Vec2 point = toLocal(touch.location);
    return field->shown() && !around.contains(point) && !isTapped(this, sendButton, point);
  };
  add(100)->onTouch({.began = beside,
                     .ended = [this](const Touch&) { once(0.1f, "put away", [this] { type(false); }); },
                     .swallow = false});
}

void ChatPanel::addButtons(Vec2 askAt, Vec2 chatAt) {
  const auto addButton = [this](const char* image, Vec2 at, const char* icon, const char* words) {
    SC9Sprite* button = slice(this, image, at, buttonSize);
    picture(button, icon, left(40));
    text(button, words, mid(22, 4), 45, {150, 45}, {.buttonStyle = -1});
    return button;
  };
  chatButton = addButton("JQ1_RE_CMNBtn4.png", chatAt, "FB_ChatIcon.png", "Chat");
  askButton = addButton("JQ1_RE_CMNBtn1.png", askAt, "FB_Chat_HeartIcon.png", "Request");
  waitButton = slice(this, "JQ1_RE_CMNBtn2.png", askAt, buttonSize);
  waitTime = text(waitButton, "", mid(0, 3), 45, {184, 45}, {.outline = {72, 62, 74}, .width = 2});
  popup.button(chatButton,
               [this] {
                 if (mayWrite()) type(true);
               },
               {0, 0.3f});
  popup.button(askButton, [this] { askForHearts(); }, {0, 0.3f});
}

void ChatPanel::type(bool on) {
  fieldGround->visible = field->visible = sendButton->visible = on;
  chatButton->visible = !on;
  // Comes last, as it reads whether the chat button is visible.
  showRequestTime();
}

void ChatPanel::showRequestTime() {
  const int left = timeLeft(requestSlot, day);
  askButton->visible = chatButton->visible && left == 0;
  waitButton->visible = chatButton->visible && left > 0;
  waitTime->setText(timeText(left, TimeForm::HoursSeconds));
}

// Asked when the field opens and again in send(), since the player may have been removed or
// blocked while typing. The first reason found is the one told.
bool ChatPanel::mayWrite() {
  if (!connected()) return false;
  const char* why = nullptr;
  if (!online.me())
    why = "Sync Your Data Properly Or Open Leaderboard again";
  else if (room.chat == Chat::Team && !isUserMemberOfTeam(account.UserID))
    why = "Please refresh data, you are not a member!";
  else if (room.chat == Chat::Team && isUserBlockedFromTeam(account.UserID))
    why = "You have been blocked by leader.";
  if (why) showTeamMSG(&popup, why);
  return !why;
}

void ChatPanel::send() {
  if (!mayWrite()) return;
  const std::string words = field->text();
  // The game's own phrases are refused anywhere in the text, as the chat would take some of them
  // for real requests or hearts. Refused words stay in the field.
  if (words.empty() || isCommand(words)) return showTeamMSG(&popup, "Please type proper message to send!");
  field->setText("");
  room.say(words);
}

void ChatPanel::askForHearts() {
  if (!mayWrite()) return;
  // The day starts before the request goes out, so the button is gone for a second tap. The words
  // below must match those in entries.cpp to the last dot, or they show as plain text.
  SaveTimeCommon(requestSlot);
  showRequestTime();
  room.say("Requesting hearts....");
}
