/*
 * Builds the pages of the global chat and the team chat, each around a ChatPanel that is bound to
 * a Room. The global page asks for messages only while its store is empty, and shows the tips once
 * there are some. The team page asks for its messages whenever it is built, then polls: the
 * invitation countdown is renewed on every update, the head only after the online records have
 * changed.
 */
#include "core/account.h"
#include "core/goods/timers.h"
#include "core/players.h"
#include "core/tags.h"
#include "core/ui/loading.h"
#include "core/ui/widgets.h"
#include "engine/format.h"
#include "save/online.h"
#include "social/chat/panel.h"
#include "social/community/pages.h"
#include "social/services.h"

// ---- with everybody

namespace {

const Setting<bool> IsShowGLBChatTip{"IsShowGLBChatTip"};  // it was shown

// Once: what one doesn't do in a public chat. Nothing else can be tapped before "Got it".
void showTips(Node* parent) {
  // The setting is stored as the tips appear and not at "Got it", so leaving the page early
  // doesn't bring them back.
  if (IsShowGLBChatTip) return;
  IsShowGLBChatTip = true;
  auto* tips = parent->add<Layer>(10);
  tips->listen(true);
  slice(tips, "SC9_GLBChatTipBG.png", {685, 177}, {715, 250});
  const auto addLine = [=](const std::string& words, float y, int size) {
    text(tips, words, {350, y}, size, {620, float(size)}, {.anchor = {0, 0.5f}, .align = Align::Left});
  };
  addLine("Chat Tips:", 275, 40);
  float y = 237;
  int number = 0;
  for (const char* tip :
       {"Don't reveal any personal details!", "Report inappropriate content!", "Be polite with other players!"}) {
    // The number stays outside the translation, so the bare tip is what MultiLanguage looks up.
    // The lines stand at y 237, 203 and 169.
    addLine(format("%d. ", ++number) + MultiLanguage(tip), y, 34);
    y -= 34;
  }
  Button* done = pushButton(tips, "JQ1_RE_CMNBtn1.png", {685, 98}, {230, 85}, [tips](Button*) { tips->remove(); });
  text(done, "Got it", mid(0, 4), 45, {184, 45}, {.buttonStyle = -1});
}

}  // namespace

Layer* addGlobalChatPage(Popup& popup, Node* parent) {
  const Room room{Chat::Global};
  // Captures the room by value, because waitFor may still call this after the function has
  // returned.
  const auto isThere = [=] { return !room.messages().details.empty(); };
  auto* page = parent->add<Layer>();
  page->add<ChatPanel>(0, -1, popup, room);
  // The wait belongs to the popup, so the page may be gone by the time messages arrive, for
  // instance after a change of tab. The watched pointer is tested for that.
  const auto greet = [page = Watch(page)](bool) {
    if (page) showTips(page);
  };
  if (isThere()) {
    greet(true);
  } else {
    DataSave::LBGLBChatReadAllMsg();
    waitFor(&popup, isThere, greet, 1);
  }
  return page;
}

// ---- with the team

namespace {

class TeamChat : public Layer {
 public:
  explicit TeamChat(Popup& popup) : popup(popup) {}

  void build() override {
    const Record* own = online.me();
    // Read once: the page keeps serving this team until it is built again. Without an own record
    // the id is "0", which stands for no team.
    id = own ? own->get("TeamID") : "0";
    DataSave::LBChatReadAllMsg(id);
    add<ChatPanel>(0, -1, popup, Room{Chat::Team, id});
    addHead();
    addShare();
    // Fills the page at once instead of a quarter of a second later. It has to follow addHead()
    // and addShare(), which create the widgets it writes to.
    update(0);
    updateEvery(0.25f);
    run(forever(sequence(call([this] { countOnline(); }), wait(2))));
  }

 private:
  void update(float) override {
    // Seconds until everybody may be invited again. The button is disabled meanwhile and shows the
    // rest: 5430 gives "1h 30m", 3599 gives "59m 59s".
    const int left = timeLeft(shareSlot, sharePause);
    everybody->enabled = left == 0;
    everybody->setPicture(left ? "JQ1_RE_CMNBtn2.png" : "JQ1_RE_CMNBtn1.png");
    everybodyLabel->setText(left == 0      ? MultiLanguage("Global")
                            : left >= 3600 ? format("%dh %dm", left / 3600, left / 60 % 60)
                                           : format("%dm %ds", left / 60, left % 60));
    // The head needs new text only when the records have changed. The counter is noted before the
    // team is looked up, so an unknown team is tried again at the next change, not at every tick.
    if (records == online.changes) return;
    records = online.changes;
    const Record* team = online.team(id);
    if (!team) return;
    badge->setPicture(format("FB_TeamBadge%d.png", team->number("TeamIcon")));
    name->setText(ModifyString(team->get("TeamName"), 20));
  }

  void countOnline() {
    // The first number comes from the online map of users, the second from the team's record, so
    // nothing is written until that record is known.
    if (const Record* team = online.team(id))
      here->setText(filledIn("Online: %d/%d", LBGetOnlineUsersInTeam(id), int(whoIsIn(*team).size())));
  }

  void addHead() {
    badge = picture(this, "FB_TeamBadge0.png", {402, 572}, {.scale = 0.4f});
    const auto addLine = [this](float y, int size, Size box, Color4B colour) {
      return text(this, "", {442, y}, size, box, {.colour = colour, .anchor = {0, 0.5f}, .align = Align::Left});
    };
    name = addLine(586, 35, {280, 35}, CMNFBTextColorBlack);
    here = addLine(559, 22, {150, 22}, {38, 126, 27});
    const auto openCard = [this](int tag) {
      if (online.team(id)) screens::open(tag, {.parent = &popup, .z = 100, .text = id});
    };
    popup.button(picture(this, "CMNEvent_Info.png", {350, 589}, {.scale = 0.5f}), [=] { openCard(screens::MyTeam); });
    popup.button(textButton(this, "JQ1_RE_CMNBtn4.png", {862, 572}, {106, 60}, "View", 38, 4),
                 [=] { openCard(screens::OtherTeam); });
  }

  // The leader invites everybody or friends, members only friends.
  void addShare() {
    SC9Sprite* share = slice(this, "JQ1_RE_CMNBtn1.png", {977, 572}, {106, 60});
    picture(share, "TLV_FB_ReqSendSignBig.png", mid(0, 3));
    SC9Sprite* bubble = slice(this, "JQ1_RE_CMNRewardBack2.png", {977, 455}, {190, 150}, {.z = 20, .hidden = true});
    slice(bubble, "JQ1_RE_CMNRewardArrow2.png", top(0, 8));
    const auto invite = [this] { screens::open(screens::InviteToTeam, {.parent = &popup, .z = 100}); };
    popup.button(share,
                 [=, this] {
                   // Leaders and co-leaders choose in the bubble between everybody and friends.
                   // For others the same button goes straight to the friends.
                   if (IsUserLeaderOrCoLeaderOfTeam(id))
                     bubble->visible = true;
                   else
                     invite();
                 },
                 {0, 0.1f});
    everybody = pushButton(bubble, "JQ1_RE_CMNBtn1.png", mid(0, 30), {164, 57});
    everybodyLabel = text(everybody, "Global", mid(0, 3), 35, {140, 35}, {.buttonStyle = 0});
    popup.button(everybody,
                 [] {
                   if (!connected()) return;
                   // Starts the pause that update() counts down, which disables this button from
                   // the next update on.
                   SaveTimeCommon(shareSlot);
                   // Sent untranslated: the four dots at the end mark a request, which the list of
                   // friends translates for each reader.
                   DataSave::LBGLBChatSendMsg("Requesting teamjoin....", account.UserID);
                 },
                 {0, 0.3f});
    Button* friends = pushButton(bubble, "JQ1_RE_CMNBtn7.png", mid(0, -30), {164, 57});
    text(friends, "Friends", mid(0, 3), 35, {140, 35}, {.buttonStyle = 2});
    popup.button(friends, invite, {0, 0.3f});
    // Any tap closes it; one on it chooses first.
    const auto close = [=, this](const Touch& touch) {
      // A tap beside the bubble hides it at once. A tap on it leaves it up for another 0.1
      // seconds, so that the button under the finger can still answer before everything is hidden.
      bubble->visible = isTapped(this, bubble, toLocal(touch.location));
      bubble->once(0.1f, "close", [=] { bubble->visible = false; });
    };
    // Takes part in a touch only while the bubble is open. It doesn't swallow the touch, or the
    // buttons below would get none.
    add(100)->onTouch({.began = [=](const Touch&) { return bubble->visible; }, .ended = close, .swallow = false});
  }

  // The pause is in seconds, so two hours.
  static constexpr int shareSlot = 49, sharePause = 7200;
  Popup& popup;
  std::string id;
  int records = -1;
  MSSprite* badge = nullptr;
  Label *name = nullptr, *here = nullptr, *everybodyLabel = nullptr;
  Button* everybody = nullptr;
};

}  // namespace

Layer* addTeamChatPage(Popup& popup, Node* parent) { return parent->add<TeamChat>(0, -1, popup); }
