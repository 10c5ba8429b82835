/*
 * One popup draws the profile card of any player. The own card and another player's share the
 * layout down to the statistics; below them the own one gets its visitors and the other one the
 * action buttons. The card is drawn from the record found on opening, and without a record it
 * stays at frame and cross. Afterwards update() follows the online records by switching which
 * action buttons are visible, as relation() reads it from the own record.
 */
#include <algorithm>
#include <cstdlib>
#include <ctime>

#include "bridge/host.h"
#include "core/account.h"
#include "core/ids.h"
#include "core/players.h"
#include "core/profile.h"
#include "core/progress/progress.h"
#include "core/progress/streak.h"
#include "core/progress/truck.h"
#include "core/tags.h"
#include "core/ui/loading.h"
#include "core/ui/popup.h"
#include "core/ui/widgets.h"
#include "engine/clock.h"
#include "engine/format.h"
#include "events/services.h"
#include "hub/services.h"
#include "save/online.h"
#include "social/bubble.h"
#include "social/players/visits.h"
#include "social/services.h"

namespace {

constexpr Color4B brown{168, 91, 61};

// `own` stays null where the phone has no value to set against the record; addStatistics() then
// counts it as 0.
struct Statistic {
  const char *title, *field;
  int (*own)() = nullptr;  // as this phone knows it, sooner than the record
};
constexpr Statistic statistics[] = {{"Win Streak", "LBWinStreakCount", GETLevelMaximumWinStreakCount},
                                    {"Helps Made", "Helps", GetUTeamHeartHelps},
                                    {"Helps Received", "LBHelpReceive"},
                                    {"Truck Completed", "ReachTruck", Common::getReachTruck},
                                    {"Sets Completed", "LBCardSetDone", CCEvent_getTotalSetDone},
                                    {"Card Found", "LBTotalCardCollect", CCEvent_getTotalCardUnlockForAllTruck}};

// "5/2024"
std::string startOf(const Record& record) {
  constexpr double farFuture = 1e10;
  double start = std::atof(record.get("InstallDate").c_str());
  // atof gives 0 for text without a number, and the negated test also catches NaN. Such values and
  // those out of range fall back to the install time of this game.
  if (!(start >= 10 && start < farFuture)) start = getGameInstallTime();
  const std::tm day = sysclock::local(std::time_t(start));
  // tm counts months from 0 and years from 1900, so a month of 4 and a year of 124 give the
  // example above.
  return format("%d/%d", day.tm_mon + 1, day.tm_year + 1900);
}

// What a player shows of himself, and what can be asked of him.
class FB_UserProfile : public Popup {
 public:
  explicit FB_UserProfile(const ScreenCall& call)
      : Popup({.name = "FB_UserProfile", .tick = 0.25f}), user(call.text), own(user == account.UserID) {}

 private:
  // Asked is a request this player has sent, Asking one he has received. Unknown means there is no
  // own record; no entry in `actions` names it, so those buttons are all hidden then.
  enum Relation { Unknown, Stranger, Asked, Asking, Mate };

  void build() override {
    loadLeaderBoardTexturePack();
    const Panel frame = panel(mainLayer, {568, 320}, {690, 590}, "Profile", 50);
    button(frame.cross, [this] { close(); }, {0.1f});
    const Record* record = online.user(user);
    if (!record) return;
    leaveVisit(user);
    slice(mainLayer, "JQ1_RE_CMNInnerPart1.png", {568, 397}, {641, 276});
    slice(mainLayer, "JQ1_RE_CMNInnerPart1.png", {568, 132}, {643, 187});
    portrait(mainLayer, {333, 448}, faceOf(user), 190);
    addName(*record);
    addBadges(*record);
    addStart(*record);
    addTeam(*record);
    addStatistics(*record);
    if (own)
      addVisits(*record);
    else
      addActions();
    // Settles the visibility before the first tick, because several buttons are stacked on the
    // same place.
    update(0);
  }

  void addLine(const std::string& words, Vec2 left, int size, float width, Color4B colour) {
    playerWords(mainLayer, words, size, {width, float(size)}, left, colour);
  }

  void addName(const Record& record) {
    addLine(ModifyString(record.get("DisplayName"), 12), {435, 497}, 35, 300, CMNTextColor);
    addLine(filledIn("User Id: %s", record.get("ID").c_str()), {435, 468}, 28, 250, {0, 0, 0});
    MSSprite* copy = picture(mainLayer, "TLV_FB_ProfileCopyIcon.png", {702, 468});
    button(copy,
           [this] {
             demoClass::CopyToClipBoard(user);
             showTeamMSG(this, "User ID Copied");
           },
           {0, 1});
    picture(mainLayer, "TLV_FB_LocationIcon.png", {454, 434});
    addLine(record.get("Country"), {480, 431}, 28, 250, brown);
    if (!own) return;
    MSSprite* edit = picture(mainLayer, "TLV_FB_ProfileEditIcon.png", {393, 397});
    button(edit, [this] { openBeside(screens::Avatar); }, {0});
  }

  // A screen of the same parent takes this one's place.
  void openBeside(int tag, const std::string& text = {}) {
    screens::open(tag, {.parent = parent(), .z = 1000, .text = text});
    close();
  }

  void addBadges(const Record& record) {
    MSSprite* badge = picture(mainLayer, "TLV_FB_LvlBack.png", {808, 476});
    // The own level comes from the phone and not from the record.
    const int level = own ? getReachLevelGlobal() : levelOf(record);
    text(badge, MultiLanguage("Level") + format(" \n%d", level), mid(0, 2), 30, {80, 75},
         {.outline = {46, 63, 146}, .width = 1});
    // Gives -1 for a field that is missing or above its last known value: a gender of 2 counts as
    // not told and leads to the lock picture instead of an icon with that number.
    const auto told = [&](const char* field, int last) {
      const int value = record.has(field) ? record.number(field) : -1;
      return value <= last ? value : -1;
    };
    const int gender = told("LBGender", 1), sign = told("LBZodiacSign", 11);
    addSign("Gender", 299, gender < 0 ? "TLV_FB_GenderLock.png" : format("TLV_FB_GenderProfileIcon%d.png", gender),
            gender >= 0);
    addSign("Sign", 372, getZodiacSignIMG(sign), sign >= 0);
  }

  // A told value is drawn as an icon upon a plate. For one that is not told, the image itself
  // takes the place of the plate.
  void addSign(const char* caption, float x, const std::string& image, bool told) {
    MSSprite* sign = picture(mainLayer, told ? "TLV_FB_GenderBack.png" : image, {x, 306});
    if (told) picture(sign, image, mid());
    text(sign, caption, top(0, 13), 22, {70, 22}, {.colour = brown});
  }

  void addStart(const Record& record) {
    const std::string start = startOf(record);
    MSSprite* calendar = picture(mainLayer, "TLV_FB_CalenderIcon.png", {754, 373});
    Label* date =
        text(calendar, start, right(8), 28, {120, 28}, {.colour = brown, .anchor = {0, 0.5f}, .align = Align::Left});
    // `start` is captured by copy, since the tap comes after addStart() has returned.
    const auto tell = [=, this] {
      SC9Sprite* bubble = hangBubble(mainLayer, {804, 351}, {210, 50});
      text(bubble, MultiLanguage("Playing since") + " " + start, mid(), 30, {180, 30}, {.colour = CMNTextColor});
    };
    for (Node* node : {static_cast<Node*>(calendar), static_cast<Node*>(date)}) button(node, tell, {0, 1});
  }

  void addTeam(const Record& record) {
    // The area stays empty for a player without a team and also for one whose team record is not
    // here.
    const Record* team = online.team(record.get("TeamID"));
    if (!team) return;
    picture(mainLayer, format("FB_TeamBadge%d.png", team->number("TeamIcon")), {454, 380}, {.scale = 0.35f});
    addLine(ModifyString(team->get("TeamName"), 20), {490, 393}, 32, 220, {17, 45, 55});
    addLine(team->get("TeamDESC"), {490, 365}, 22, 235, brown);
  }

  void addStatistics(const Record& record) {
    auto* list = mainLayer->add<ScrollView>(0, -1, Size{623, 167}, false);
    list->position = {257, 46};
    list->swallow = false;  // the visitors hang over it
    // Columns start at 80 and stand 161 apart, so the sixth is at 885, inside the inner width of
    // 986. The view shows 623 of it and scrolls. Another statistic needs a larger inner width.
    list->setInnerSize({986, 167});
    float x = 80;
    for (int i = 0; const auto& [title, field, ownValue] : statistics) {
      // The picture's number is the row's place in `statistics`, beginning with 0, so reordering
      // the table would put titles under the wrong icons.
      MSSprite* icon = picture(list->inner(), format("TLV_FB_ProfileScrollIcon%d.png", i++), {x, 122});
      text(icon, title, bottom(0, -15), 22, {160, 22}, {.colour = CMNTextColor});
      SC9Sprite* box = slice(list->inner(), "TLV_FB_ProfileCountBox.png", {x, 24}, {105, 43});
      const int here = own && ownValue ? ownValue() : 0;  // the record may know more, from another phone
      // The higher value wins: 7 on the phone and 5 in the record show 7. On another player's card
      // `here` is 0, so the record's number stands.
      text(box, format("%d", std::max(here, record.number(field))), mid(), 33, {95, 33}, {.colour = CMNTextColor});
      x += 161;
    }
  }

  // ---- on the player's own card: who looked at it

  void addVisits(const Record& record) {
    Visits visits = visitsOf(record.get("LBVisiterList"));
    // Without named visitors the button shows "-" and gets no action, whatever count the list
    // gives.
    SC9Sprite* views = textButton(mainLayer, "JQ1_RE_CMNBtn4.png", {799, 307}, {142, 69},
                                  visits.last.empty() ? "-" : format("%d", visits.count), 40, -1);
    views->child("Label")->position.x += 20;
    picture(views, "TLV_FB_EyeIcon.png", left(35, 3));
    if (visits.last.empty()) return;
    if (visits.last.size() > 3) visits.last.resize(3);
    // Requested when the card opens, so that the records can be here by the time of the tap;
    // showVisitors() leaves out those that are not.
    for (const std::string& visitor : visits.last) DataSave::LBGetSpecificUserData(visitor);
    button(views, [=, this] { showVisitors(visits.last); }, {0, 0.3f});
  }

  void showVisitors(const std::vector<std::string>& visitors) {
    SC9Sprite* bubble = hangBubble(mainLayer, {795, 283}, {291, 110});
    text(bubble, "People viewed your profile!", mid(0, -35), 30, {250, 30}, {.colour = CMNTextColor});
    // A single face stands in the middle, three stand at -90, 0 and 90.
    float x = visitors.size() == 1 ? 0 : -90;
    for (const std::string& visitor : visitors) {
      if (online.user(visitor)) {
        Node* face = bubble->add();
        face->position = mid(x, 10).on(*bubble);
        face->setSize({83, 83});
        portrait(face, mid(), faceOf(visitor), 83);
        button(face, [=, this] { screens::open(screens::Profile, {.parent = this, .z = 100, .text = visitor}); },
               {0, 0.3f});
      }
      // Moves on even past a visitor without a record, so his place stays empty and the others
      // keep theirs.
      x += 90;
    }
  }

  // ---- on somebody else's: what this player may ask

  void addActions() {
    constexpr Vec2 first{799, 307}, second{648, 307}, third{531, 307};
    const auto worded = [this](const char* image, Vec2 at, const char* words) {
      return textButton(mainLayer, image, at, {142, 69}, words, 35, -1);
    };
    SC9Sprite* add = worded("JQ1_RE_CMNBtn1.png", first, "Add");
    SC9Sprite* sent = worded("JQ1_RE_CMNBtn2.png", first, "Sent");
    SC9Sprite* chat = worded("JQ1_RE_CMNBtn1.png", first, "Chat");
    SC9Sprite* remove = slice(mainLayer, "JQ1_RE_CMNBtn3.png", third, {68, 69});
    picture(remove, "TLV_FB_DeleteIcon.png", mid());
    MSSprite* accept = picture(mainLayer, "TLV_FB_RequestAcceptBTN.png", first + Vec2{37, 0});
    MSSprite* decline = picture(mainLayer, "TLV_FB_RequestCancleBTN.png", first - Vec2{39, 0});
    // Add, sent, chat and the pair of accept and decline lie around the first place, and their
    // relations keep them from showing together. A mate gets both chat and remove. "Drop In" is
    // not listed and therefore stays visible whatever the relation.
    actions = {{add, Stranger}, {sent, Asked}, {chat, Mate}, {remove, Mate}, {accept, Asking}, {decline, Asking}};

    // The handler leaves the buttons alone. The switch from "Add" to "Sent" is up to update(),
    // once MateSendReqList names the user.
    button(add, [this] { SendMateRequest(user); }, {0, 0.3f});
    button(worded("JQ1_RE_CMNBtn4.png", second, "Drop In"), [this] { visitTruck(); }, {0, 0.3f});
    button(chat, [this] { openBeside(screens::PersonalChat, user); }, {0});
    button(remove, [this] { endFriendship(); }, {0, 0.3f});
    button(accept, [this] { MateRequestAction(user, true); }, {0, 0.3f});
    button(decline, [this] { MateRequestAction(user, false); }, {0, 0.3f});
  }

  // The closest relation is tested first, so a mate who still stands in one of the request lists
  // counts as a mate.
  Relation relation() const {
    const Record* me = online.me();
    if (!me) return Unknown;
    if (holds(me->get("MateList"), user)) return Mate;
    if (holds(me->get("MateRecReqList"), user)) return Asking;
    return holds(me->get("MateSendReqList"), user) ? Asked : Stranger;
  }

  void update(float) override {
    // `records` starts at -1 to let the call from build() through; later ticks go on only after a
    // change.
    if (records == online.changes) return;
    records = online.changes;
    for (const auto& [node, when] : actions) node->visible = relation() == when;
  }

  void visitTruck() {
    const Record* record = online.user(user);
    const int truck = record && record->has("ReachTruck") ? record->number("ReachTruck") : 1;
    // Set before the World popup opens, so the value is in place while that builds. A missing
    // ReachTruck counts as truck 1, and the clamp turns 0 into 1 and anything above TruckCount
    // into TruckCount.
    key::UserProfileReachTruck = std::clamp(truck, 1, TruckCount);
    hub::openPopup(screens::World);
    if (parent() && parent()->tag == screens::World) close();  // that closes all other popups, but not its own
  }

  void endFriendship() {
    RemoveMate(user);
    add<FB_Loading>(1000, FB_Loading::Online);
    // A timer alone takes the loading cover away, not an answer. The buttons change separately,
    // when update() sees new records.
    background->run(sequence(wait(2), call([this] { removeChild(FB_Loading::Online); })));
  }

  // Ties a button to the one relation in which it shows. A second entry for the same node would
  // not add a relation, as the later entry overrides the earlier one in update().
  struct Action {
    Node* node;
    Relation when;
  };
  // Must stay declared before `own`, which is initialised from it, as members are initialised in
  // the order of their declaration.
  const std::string user;
  const bool own;
  std::vector<Action> actions;
  int records = -1;  // the state of the online records
};

const ListPopup<FB_UserProfile> listed{screens::Profile};

}  // namespace
