/*
 * Draws the weekly page of the leaderboard and lets the player claim his prize. Four times a
 * second update() moves the contest on, sets the clock and compares the state and the online
 * records with those last drawn. If either differs, show() throws away the whole ground and builds
 * it anew from weeklyRanking(): podium, rows and the button that fits the state.
 */
#include "bridge/host.h"
#include "core/account.h"
#include "core/events.h"
#include "core/goods/timers.h"
#include "core/tags.h"
#include "core/ui/popup.h"
#include "core/ui/rows.h"
#include "core/ui/widgets.h"
#include "engine/format.h"
#include "hub/services.h"
#include "save/records.h"
#include "social/bubble.h"
#include "social/ranks/contest.h"
#include "social/ranks/pages.h"
#include "social/services.h"
#include "social/sign_in.h"

namespace {

// The weekly contest: three on the podium, the others below, and the prize when the week is over.
class WeeklyRanks : public Layer {
 public:
  explicit WeeklyRanks(Popup& popup) : popup(popup) {}

  void build() override {
    update(0);
    updateEvery(0.25f);
  }

 private:
  // now() never returns Nothing. It is only the first value of `state`, so that the update(0) in
  // build() surely draws the page.
  enum State { Nothing, SignedOut, Running, WaitsForClock, Over };

  State now() const {
    if (!demoClass::ISFBLogin() && !IsUserFirstFBLoginDone()) return SignedOut;
    // A timer that has ended means Over, also after the claim if the next week couldn't start yet;
    // isWeekOver() then decides whether there is something to claim.
    if (!getTimerStatus(contest::slot)) return Over;
    return timeLeft(contest::slot, contest::week) > 0 ? Running : WaitsForClock;  // it may have been set by hand
  }

  void update(float) override {
    // Comes first, because it may start or end the timer that now() reads below.
    joinWeeklyContest();
    if (clock) tick();
    // A new state is drawn at once, while changed records wait until the list is no longer
    // touched.
    if (state != now() || (records != online.changes && !(list && list->touched()))) show();
  }

  void tick() {
    constexpr int hour = 3600, day = 24 * hour;
    const int left = timeLeft(contest::slot, contest::week);
    // 200000 seconds show as "2d 7h" and 5000 as "1h 23m". The last minute shows "0h 0m", and
    // "Finished" comes only at 0.
    if (left >= day)
      clock->setText(format("%dd %dh", left / day, left / hour % 24));
    else if (left > 0)
      clock->setText(format("%dh %dm", left / hour, left / 60 % 60));
    else
      clock->setText(MultiLanguage("Finished"));
  }

  void show() {
    records = online.changes;
    state = now();
    if (ground) ground->remove();
    ground = add<Layer>();
    // Both belonged to the ground just removed. They stay null on the sign-in poster, and the
    // clock also without players, which is why update() asks before it uses them.
    clock = nullptr;
    list = nullptr;
    if (state == SignedOut) return addSignInPoster(popup, ground, "TLV_FBLoginBack.png", {568, 325}, {569, 57});
    slice(ground, "JQ1_RE_CMN_FB_Inner.png", {568, 302}, {705, 507});
    const std::vector<Racer> players = weeklyRanking();
    if (!players.empty()) addHead();
    // The winner stands in the middle, the second on the left, the third on the right.
    constexpr Vec2 places[] = {{568, 412}, {350, 406}, {786, 406}};
    for (size_t i = 0; i < players.size() && i < 3; ++i) addToPodium(players[i], int(i) + 1, places[i]);
    list = ground->add<RowList>(0, -1, Size{700, 274});
    list->position = Vec2{568, 188} - list->size().centre();
    list->fill([&] {
      for (size_t i = 3; i < players.size(); ++i) addRow(players[i], int(i) + 1);
    });
    // Both buttons lie at the foot of the page, so only one is shown, and the claim goes before
    // the connection.
    if (isWeekOver() || state == WaitsForClock)
      addClaim();
    else if (!demoClass::ISFBLogin())
      addConnect(popup, ground, {569, 57});
  }

  void addHead() {
    slice(ground, "JQ1_RE_CMN_FB_Panel.png", {568, 436}, {684, 223});
    MSSprite* tag = picture(ground, "TLV_WKTag.png", {568, 530});
    text(tag, "Weekly Contest", mid(0, 3), 33, {220, 33}, {.outline = {156, 0, 38}, .width = 1});
    infoButton(&popup, ground, {255, 525}, event::WeeklyContest);
    clock = timerBox(ground, {845, 525}, {125, 45});
    tick();
  }

  void addToPodium(const Racer& player, int place, Vec2 at) {
    // Not null, since weeklyRanking() returns only players whose record is here. The team may well
    // be missing.
    const Record* record = online.user(player.user);
    const Record* team = online.team(record->get("TeamID"));
    MSSprite* box = picture(ground, format("TLV_WKNumberBox%d.png", place), at);
    picture(box, format("TLV_WKNumberTag%d.png", place), {12, -8, 0, 1}, {.z = 1});
    portrait(box, {42, 122}, faceOf(player.user), 65);
    addName(box, record->get("DisplayName"), 12, {80, 136}, 20, {46, 55, 101});
    if (team) {
      picture(box, format("FB_TeamBadge%d.png", team->number("TeamIcon")), {90, 112}, {.scale = 0.15f});
      addName(box, team->get("TeamName"), 20, {104, 112}, 18, {70, 0, 2});
    }
    if (place == 1) picture(box, "TLV_WKGiftGlow1.png", {102, 66});
    MSSprite* gift = picture(box, "TLV_WKGift1.png", {102, 66});
    MSSprite* panel = picture(box, "TLV_WKScorePanel.png", {102, 20});
    createLabelSystemFONT(panel, MultiLanguage("Score") + format(" : %d", player.score), 30, {150, 30},
                          mid().on(*panel), {91, 36, 2});
    // The bubble hangs on this layer and not on the ground, so a redraw doesn't take it away.
    // `place` and `at` are copied for the later tap.
    popup.button(gift, [=, this] { goodsBubble(this, at + Vec2{0, 10}, weeklyPrize(place)); }, {0, 0.3f});
    popup.button(box, [=, this, id = record->get("TeamID")] { offerTeam(id, at); }, {0, 0.3f});
  }

  // The width is what remains up to x = 195: a name at 80 gets 115, a team's name at 104 gets 91.
  static void addName(Node* box, const std::string& name, size_t limit, Vec2 at, int size, Color4B colour) {
    playerWords(box, ModifyString(name, limit), size, {195 - at.x, float(size)}, at, colour);
  }

  void offerTeam(const std::string& team, Vec2 at) {
    // Reached by a tap on the box, also for a player without a team; then no bubble appears.
    if (!online.team(team)) return;
    SC9Sprite* bubble = hangBubble(this, at, {181, 90});
    Button* view = pushButton(bubble, "JQ1_RE_CMNBtn1.png", mid(), {155, 70});
    text(view, "View Team", mid(0, 3), 35, {130, 35}, {.buttonStyle = 0});
    popup.button(view, [=, this] { openTeam(&popup, team); }, {0, 0.3f});
  }

  void addRow(const Racer& player, int place) {
    Button* row = addRankedPlayer(*list, player.user, place, player.score);
    // The id of the team is taken when the row is made, but looked up at the tap. The player's own
    // row does nothing.
    popup.button(row,
                 [this, user = player.user, team = online.user(player.user)->get("TeamID")] {
                   if (user != account.UserID && online.team(team)) openTeam(&popup, team);
                 },
                 {0, 0.3f});
  }

  void addClaim() {
    const int place = weeklyPlace();
    const bool wins = place >= 1 && place <= 3;
    Button* claim = pushButton(ground, "JQ1_RE_CMNBtn1.png", {565, 44}, {213, 74});
    text(claim, wins ? "Claim" : "Continue", mid(0, 4), 40, {180, 40}, {.buttonStyle = -1});
    // The clock is checked before claimWeek(), because that call closes the week for good. It
    // tests again whether the week is over, so in WaitsForClock a tap can bring nothing. Behind
    // the third place the prize is empty: no gift opens, yet the week counts as claimed. The next
    // tick then draws the new state.
    popup.button(claim,
                 [this] {
                   if (!device.IsDeviceTimeAuto) return demoClass::ShowTimePopup();
                   const Gifts prize = claimWeek();
                   if (!prize.empty()) openGift(&popup, 1000, screens::Gift, prize, {.event = "Weekly Contest"});
                 },
                 {0, 0.3f});
  }

  Popup& popup;
  State state = Nothing;
  int records = 0;          // the state of the online records
  Layer* ground = nullptr;  // holds all but the bubbles, which outlast it
  Label* clock = nullptr;
  RowList* list = nullptr;
};

}  // namespace

Layer* addWeeklyRanks(Popup& popup, Node* parent) { return parent->add<WeeklyRanks>(0, -1, popup); }
