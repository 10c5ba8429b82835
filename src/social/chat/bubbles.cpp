/*
 * Builds the rows of a chat: the bubble of one entry with its name, words, time and buttons.
 * addEntry() picks a builder by kind, and that builder calls addBubble() before it adds anything
 * else, as the rest is placed on the node it returns. heightOf() tells the list how high such a
 * row will be before it exists, so it and addBubble() must reckon alike. The buttons keep copies
 * of what they need, since the entries may have been made anew before a tap.
 */
#include <algorithm>
#include <cstdlib>
#include <ctime>

#include "core/account.h"
#include "core/goods/wallet.h"
#include "core/tags.h"
#include "engine/clock.h"
#include "engine/format.h"
#include "engine/utf8.h"
#include "save/records.h"
#include "social/chat/panel.h"
#include "social/services.h"

// How each kind of message looks in a chat.

namespace {

constexpr Size smallButton{145, 66};

struct Bubble {
  const char *own, *other;  // their bubbles; the same one stands in the middle
  float gap = 35;           // below it
};
// The kind is the index, so the rows stand in the order of Entry::Kind: Text is 0, Invitation is
// 6. A new kind needs its row at the same place, or those behind it get the wrong picture and the
// last one reads past the end.
const Bubble& lookOf(Entry::Kind kind) {
  static constexpr Bubble looks[] = {
      {"FB_TMChatBoxR1.png", "FB_TMChatBoxL1.png"},
      {"FB_TMChatJoinBox1.png", "FB_TMChatJoinBox1.png", 15},
      {"FB_TMChatJoinBox2.png", "FB_TMChatJoinBox2.png", 15},
      {"FB_TMChatJoinBox2.png", "FB_TMChatJoinBox2.png", 15},
      {"FB_ChatHeartReqBackR.png", "FB_ChatHeartReqBackL.png"},
      {"FB_ChatCPEventRewardBG.png", "FB_ChatCPEventRewardBG.png"},
      {"FB_ChatTeamInviteInChatR.png", "FB_ChatTeamInviteInChatL.png"},
  };
  return looks[kind];
}

std::string nameOf(const std::string& user) { return ModifyString(faceOf(user).name, 20); }

// A long link has no blank to break at.
std::string inLines(const std::string& text) {
  constexpr int most = 30;  // letters
  std::string lines;
  // Counts the letters since the last break and puts a new line before the 31st, which then counts
  // as the first. A link of 65 letters becomes lines of 30, 30 and 5. The text is walked by whole
  // letters, so no break falls inside one of several bytes.
  for (size_t at = 0, length = 0; at < text.size();) {
    const size_t letter = utf8::firstLetter(std::string_view(text).substr(at));
    length = text[at] == ' ' || letter > 2 ? 0 : length + 1;  // Chinese, Thai and emoji break by themselves
    if (length > most) lines += '\n', length = 1;
    lines.append(text, at, letter);
    at += letter;
  }
  return lines;
}

bool isMine(const Entry& entry) { return entry.user == account.UserID; }

// To the left of a point: the hour of today, or the date. Keys are seconds since 1970.
void addTime(Node* box, const std::string& key, Vec2 at, Color4B colour) {
  const std::tm then = sysclock::local(std::time_t(std::atoll(key.c_str()))), now = sysclock::local();
  // Today is the calendar day in local time, not the last 24 hours: what was said at 23:59 shows
  // its date two minutes later. tm_mon counts from 0 and tm_year from 1900, so 4 and 126 give
  // "5-2026".
  const bool today = then.tm_year == now.tm_year && then.tm_yday == now.tm_yday;
  const std::string time = today ? format("%dh:%dm", then.tm_hour, then.tm_min)
                                 : format("%d-%d-%d", then.tm_mday, then.tm_mon + 1, then.tm_year + 1900);
  Label* label = createLabelSystemFONT(box, time, 20, {90, 20}, at, colour);
  label->anchor = {1, 0.5f};
  label->align = Align::Right;
}

Button* smallButtonOn(Node* box, At at, const char* caption, bool used = false) {
  Button* button = pushButton(box, used ? "JQ1_RE_CMNBtn2.png" : "JQ1_RE_CMNBtn1.png", at, smallButton);
  text(button, caption, mid(0, 4), 35, {120, 35}, {.buttonStyle = -1});
  button->enabled = !used;
  return button;
}

}  // namespace

// Must give what addBubble() hands to put(), or the rows don't fit their places. The own picture
// is measured for both sides, so the two pictures of a kind have to be equally high. Without a
// picture the gap alone is left.
float ChatPanel::heightOf(Entry::Kind kind) {
  const Picture* bubble = pictures::find(lookOf(kind).own);
  return lookOf(kind).gap + (bubble ? bubble->size.height : 0);
}

void ChatPanel::addEntry(const Entry& entry) {
  switch (entry.kind) {
    case Entry::Text:
      return addText(entry);
    case Entry::Joined:
    case Entry::Left:
    case Entry::Leads:
      return addNotice(entry);
    case Entry::HeartRequest:
      return addHeartRequest(entry);
    case Entry::Gift:
      return addGift(entry);
    case Entry::Invitation:
      return addInvitation(entry);
  }
}

// At the side of its sender, whose face stands beside it; what concerns all is in the middle.
MSSprite* ChatPanel::addBubble(const Entry& entry) {
  constexpr float edge = 110;
  const Bubble& look = lookOf(entry.kind);
  const bool own = isMine(entry);
  MSSprite* bubble = picture(list->inner(), own ? look.own : look.other, Vec2{});
  list->put(bubble, bubble->height() + look.gap);
  // Raised by half the gap, the bubble has the whole of it below: a gap of 35 means 17.5 up. This
  // corrects the place that put() has given, so it comes after it.
  bubble->position.y += look.gap / 2;
  if (look.own == look.other) return bubble;
  // The 110 at the side are for the face: it is 100 wide with its middle 50 outside the bubble,
  // which leaves 10 to the edge of the list.
  const float aside = edge + bubble->width() / 2;
  bubble->position.x = own ? list->width() - aside : aside;
  if (entry.kind == Entry::Invitation && room.chat == Chat::Personal) return bubble;
  Button* face =
      pushButton(bubble, "FB_AV_FrmPIC0.png", own ? right(50, -13) : left(-50, -13), {100, 100}, {}, {.opacity = 0});
  portrait(face, mid(), faceOf(entry.user), 100);
  popup.button(face,
               [this, user = entry.user] {
                 // The record is looked up again at the tap; without one nothing opens.
                 if (online.user(user)) screens::open(screens::Profile, {.parent = &popup, .z = 100, .text = user});
               },
               {0, 0.3f});
  return bubble;
}

void ChatPanel::addNotice(const Entry& entry) {
  constexpr std::string_view leader = "Leader ";
  // The words end before the first dot, and so does what is looked up in the translations. "Leader
  // has left the team...." from Ann becomes "Leader Ann" and "has left the team": the title is
  // moved before the name and translated by itself.
  std::string who = nameOf(entry.user), did = entry.text.substr(0, entry.text.find('.'));
  if (did.starts_with(leader)) {
    who = MultiLanguage("Leader") + " " + who;
    did.erase(0, leader.size());
  }
  MSSprite* box = addBubble(entry);
  createLabelSystemFONT(box, who + " " + MultiLanguage(did), 30, {380, 30}, mid().on(*box),
                        entry.kind == Entry::Joined ? Color4B{20, 128, 25} : Color4B{243, 81, 62});
}

void ChatPanel::addText(const Entry& entry) {
  MSSprite* box = addBubble(entry);
  if (const Record* writer = online.user(entry.user); writer && writer->get("LBVIPMember") == "1")
    picture(box, isMine(entry) ? "FB_TMChatBoxVIPFRMR1.png" : "FB_TMChatBoxVIPFRML1.png", mid());
  const float top = box->height(), x = isMine(entry) ? 15 : 35;
  playerWords(box, nameOf(entry.user), 28, {180, 28}, {x, top - 19})->setOutline({32, 69, 95}, 3);
  playerWords(box, inLines(entry.text), 20, {370, 56}, {x, top - 63}, {65, 49, 29});
  addTime(box, entry.key, {box->width() - (isMine(entry) ? 30 : 14), top - 19}, {101, 97, 89});
}

void ChatPanel::addHeartRequest(const Entry& entry) {
  const Record* asker = online.user(entry.user);
  const bool own = isMine(entry), personal = room.chat == Chat::Personal;
  const int most = personal ? 1 : asker && asker->get("PassActive") == "1" ? mostLivesWithPass : mostLives;
  // addHeart() sets no limit to the helpers, so there may be more than the asker has room for. Cut
  // here, the count doesn't pass the limit, and the test for "Full" below can be an equality.
  const int hearts = std::min(int(entry.helpers.size()), most);
  MSSprite* box = addBubble(entry);
  const float width = box->width(), top = box->height();
  Label* name =
      playerWords(box, nameOf(entry.user), 28, {180, 28}, {own ? width - 215 : 35, top - 24}, {248, 241, 198});
  name->setOutline({82, 44, 44}, 3);  // light words on a light bubble
  if (own) name->align = Align::Right;
  playerWords(box, MultiLanguage("Requesting hearts"), 30, {200, 30}, {own ? 15 : width - 215, top - 27}, {80, 45, 44});
  text(box, "Heart received.", {width / 2 - 28, top - 70}, 25, {170, 25}, {.colour = {147, 70, 63}});

  MSSprite* back = picture(box, "FB_ChatHeartReqPrgBack.png", {width / 2 - (own ? 25 : 35), 45});
  fillBar(back, "FB_ChatHeartReqPrg.png")->setPercent(100.0f * float(hearts) / (personal ? 1 : 5));
  picture(back, "FB_ChatHeartReqHeart.png", left());
  text(back, format("%d/%d", hearts, most), mid(), 28, {100, 28}, {.outline = {33, 119, 24}, .width = 2});

  // Who asked can't help himself and gets a button to the news feed in place of "Send".
  if (own) {
    Button* info = pushButton(box, "CMNEvent_Info.png", {width - 80, 41}, {}, {}, {.scale = 0.5f});
    return popup.button(info, [this] { screens::open(screens::NewsFeed, {.parent = &popup, .z = 10000}); });
  }
  const bool used = isUsed(entry);
  // "Sent" goes before "Full": who has helped still sees that when the last heart has come. Either
  // one disables the button.
  Button* send = smallButtonOn(box, {width - 80, 48},
                               used             ? "Sent"
                               : hearts == most ? "Full"
                                                : "Send",
                               used || hearts == most);
  popup.button(send, [this, entry, send] { sendHeart(entry, send); }, {0, 0.3f});
}

// The entry's text isn't drawn: behind the fixed words it holds the ids of those who have claimed,
// which entryOf() has already put into the helpers.
void ChatPanel::addGift(const Entry& entry) {
  MSSprite* box = addBubble(entry);
  const float middle = box->width() / 2, top = box->height();
  playerWords(box, nameOf(entry.user), 40, {200, 40}, {middle - 90, top - 24}, {255, 213, 52})
      ->setOutline({155, 24, 37}, 2);
  text(box, "Activated Cook Pass", {middle, top - 50}, 35, {180, 30}, {.colour = {245, 232, 192}});
  text(box, "Your gift", {middle - 45, 34}, 26, {100, 25}, {.colour = {245, 232, 192}});
  MSSprite* pass = picture(box, "FB_CPE_HintPass.png", left(70), {.scale = 0.8f});
  text(pass, "Cook Pass", mid(), 25, {95, 45}, {.colour = {94, 0, 0}});
  MSSprite* coin = picture(box, "UITopPanelCoin.png", {middle + 25, 34}, {.scale = 0.7f});
  text(coin, format("%d", giftCoins), right(35), 30, {80, 30}, {.colour = {255, 213, 52}});
  const bool used = isUsed(entry);
  Button* take = smallButtonOn(box, right(-80), used ? "Claimed" : "Claim", used);
  popup.button(take, [this, entry, take] { takeGift(entry, take); }, {0, 0.3f});
}

void ChatPanel::addInvitation(const Entry& entry) {
  const bool own = isMine(entry);
  const Record* team = online.team(teamOf(entry.user));
  MSSprite* box = addBubble(entry);
  const float width = box->width(), top = box->height(), x = own ? 15 : 40;
  playerWords(box, nameOf(entry.user), 28, {220, 28}, {x, top - 24})->setOutline({0, 0, 66}, 2);
  // The team's record may not be at hand; the invitation is then drawn with an empty name.
  const std::string name = team ? ModifyString(team->get("TeamName"), 20) : "";
  Label* invitation = playerWords(box,
                                  MultiLanguage("Team") + " " + name + " " + MultiLanguage("is looking for members.") +
                                      "\n" + MultiLanguage("Get free dice here."),
                                  25, {230, 75}, {x, top - 78}, {27, 0, 0});
  invitation->valign = VAlign::Top;
  picture(box, "FB_ChatTeamInviteInIcon.png", {x, 25}, {.anchor = {0, 0.5f}});
  text(box, "Team", {x + 45, 27}, 25, {170, 25}, {.colour = {46, 0, 0}, .anchor = {0, 0.5f}, .align = Align::Left});
  addTime(box, entry.key, {width - (own ? 40 : 15), 27}, {90, 71, 42});
  Button* view = smallButtonOn(box, {width - (own ? 115 : 90), top / 2 + 20}, "View");
  popup.button(view,
               [this, user = entry.user] {
                 if (connected()) openTeam(&popup, teamOf(user));
               },
               {0.2f, 0.5f});
}

// Needs a user whose record is at hand, as it is read without a test: show() drops the others
// beforehand. These rows aren't entries, so heightOf() has no part in them and their height is
// given here.
void ChatPanel::addJoinRequest(const std::string& user) {
  const Record* asking = online.user(user);
  MSSprite* box = picture(list->inner(), "FB_PrivateTeamJoinReqBox.png", Vec2{});
  list->put(box, box->height() + 15);
  const std::string who =
      ModifyString(asking->get("DisplayName"), 20) + filledIn("(lv.%d)", asking->number("ReachLevel"));
  createLabelSystemFONT(box, who, 25, {350, 25}, top(0, -18).on(*box), {80, 45, 44});
  text(box, "want's to join the team, approve?", top(0, -42), 24, {350, 24}, {.colour = {80, 45, 44}});
  // Used up within this call, so it may hold its surroundings by reference. The inner function
  // runs at a later tap and therefore copies the id and the answer.
  const auto addAnswer = [&](const char* image, const char* caption, float x, bool welcome) {
    Button* answer = pushButton(box, image, bottom(x, 45), smallButton);
    text(answer, caption, mid(0, 3), 43, {110, 43}, {.buttonStyle = -1});
    popup.button(answer, [=, this] { answerJoinRequest(user, welcome); }, {0, 0.3f});
  };
  addAnswer("JQ1_RE_CMNBtn3.png", "No", -85, false);
  addAnswer("JQ1_RE_CMNBtn1.png", "Yes", 85, true);
}
