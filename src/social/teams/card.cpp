/*
 * Shows the card of a team and carries out what is pressed on it. build makes the frame, the list
 * and the buttons once; show fills in the records and picks the buttons to be seen, and update
 * calls it again when the online records have changed. Join leads through several checks to
 * joining, to a request or to a change of team. After a successful move the card removes itself.
 */
#include <algorithm>

#include "core/account.h"
#include "core/ids.h"
#include "core/progress/progress.h"
#include "core/tags.h"
#include "core/ui/loading.h"
#include "core/ui/popup.h"
#include "core/ui/rows.h"
#include "core/ui/widgets.h"
#include "engine/format.h"
#include "save/online.h"
#include "social/services.h"
#include "social/teams/head.h"
#include "social/teams/members.h"
#include "social/teams/moves.h"

namespace {

// What a team says of itself, who is in it, and the way in and out. Its leaders look after it from here.
class FB_OTInfo : public Popup {
 public:
  // presentId("") gives the id of the player's present team. id must stay declared before isOwn:
  // members are set up in that order, and isOwn compares it.
  explicit FB_OTInfo(const ScreenCall& call)
      : Popup({.name = "FB_OTInfo", .tick = 0.25f}), id(call.text), isOwn(presentId("") == id) {}

 private:
  void build() override {
    loadLeaderBoardTexturePack();
    const Panel frame = panel(mainLayer, {569, 314}, {640, 589}, "About", 50);
    head = frame.box->add<Layer>();
    head->setSize(frame.box->size());
    list = rowList(mainLayer, {568, 262}, {579, 255});

    button(frame.cross, [this] { close(); }, {0.1f});
    addButtons();
    show();
    // The end of this wait has nothing to do, because update shows the records as they come.
    if (!isKnown()) {
      DataSave::LBGetSpecificTeamUsers(id);
      waitFor(
          this, [this] { return isKnown(); }, [](bool) {}, 1);  // who comes later is added then
    }
  }

  void addButtons() {
    joining = textButton(mainLayer, "JQ1_RE_CMNBtn1.png", {564, 79}, {230, 82}, "Join", 58);
    editing = textButton(mainLayer, "JQ1_RE_CMNBtn1.png", {368, 79}, {185, 82}, "Edit", 58);
    clearing = textButton(mainLayer, "JQ1_RE_CMNBtn4.png", {568, 79}, {202, 82}, "Clear Chat", 58, 4);
    leaving = textButton(mainLayer, "JQ1_RE_CMNBtn3.png", {768, 79}, {185, 82}, "Leave", 58, 5);
    // While the button reads "Requesting" a press does nothing.
    button(joining, [this] {
      if (!hasAsked()) join();
    });
    // The editor opens on the popup below, since this card closes right after.
    button(editing,
           [this] {
             editTeam(parent());
             close();
           },
           {0.1f});
    button(clearing, [this] { clearChat(); });
    button(leaving, [this] { askToLeave(this, id, [this] { leave(); }); }, {0, 0.3f});
  }

  void update(float) override {
    // While the list is touched it isn't rebuilt. The old count stays in records, so a later
    // update makes up for it.
    if (records != online.changes && !list->touched()) show();
  }

  bool isKnown() const {
    const Record* team = online.team(id);
    // A team that is gone counts as known: there are no members left to wait for.
    return !team || std::ranges::all_of(whoIsIn(*team), [](const std::string& user) { return online.user(user); });
  }

  // ---- what it shows

  void show() {
    // Noted first, so that update leaves the card alone until the next change.
    records = online.changes;
    // The id of his own team can change while the card is open: when the leader leaves, an heir
    // takes the team over under his own id. If the player has no team now, the old id stays.
    if (isOwn) id = presentId(id);
    // This comes before the return below, so that Join disappears when the team is gone.
    showButtons();
    const Record* known = online.team(id);
    if (!known) return;  // it has ceased to be: the card shows the last of it
    const Record& team = *known;
    const std::vector<Member> all = membersOf(team);
    head->removeChildren();
    addTeamHead(head, team, {74, 485}, 0.43f);
    addFact("Team Type:", ModifyString(team.get("TeamType"), 10), {51, 432});
    addFact("Team Score:", format("%d", levelsOf(all)), {51, 401});
    addFact("Required Level:", format("%d", team.number("RequiredLevel")), {362, 432});
    addFact("Weekly Helps:", format("%d", helpsOf(all)), {362, 401});
    list->fill([&] {
      // Rows are built later, when the record pointers may have ended, so each takes the user's id
      // and addMember looks the record up again. Only members with a record get a place, which
      // keeps the numbers without gaps.
      int place = 0;
      for (const Member& member : all)
        if (member.record) list->later(100, [=, this, user = member.user, place = ++place] { addMember(user, place); });
    });
  }

  void addFact(const char* caption, const std::string& fact, Vec2 at) {
    constexpr float gap = 5, room = 250;
    Label* name = text(head, caption, at, 27, {}, {.colour = CMNFBTextColorBrown, .anchor = {0, 0.5f}});
    Label* value = text(head, fact, at, 27, {}, {.colour = CMNFBTextColorBlack, .anchor = {0, 0.5f}});
    // Both labels shrink alike if they don't fit. With widths of 200 and 95 and the gap of 5 they
    // need 300, so the scale is 250 / 300 = 0.83, and the value starts about 171 to the right of
    // the name's start.
    const float fit = std::min(1.0f, room / (name->width() + gap + value->width()));
    name->scale = value->scale = fit;
    value->position.x += fit * (name->width() + gap);
  }

  void showButtons() {
    const Record* own = online.me();
    // Who leads counts as a member, even if his own record doesn't name the team.
    const bool leads = IsUserLeaderOrCoLeaderOfTeam(id), member = leads || (own && own->get("TeamID") == id);
    joining->visible = !member && online.team(id);
    editing->visible = clearing->visible = leads;
    leaving->visible = member;
    // A leader has three buttons and Leave is the right one; a plain member has only Leave, in the
    // middle.
    leaving->position.x = leads ? 768 : 568;
    joining->setPicture(hasAsked() ? "JQ1_RE_CMNBtn2.png" : "JQ1_RE_CMNBtn1.png");
    joining->child<Label>("Label")->setText(MultiLanguage(hasAsked() ? "Requesting" : "Join"));
  }

  bool hasAsked() const {
    const Record* team = online.team(id);
    return team && holds(team->get("TeamRequest"), account.UserID);
  }

  void addMember(const std::string& user, int place) {
    const Record* record = online.user(user);  // all may have come anew since
    if (!record) return;
    const bool leader = user == id, coLeader = record->get("CoLeader") == "1";
    RowLook look{.place = place, .score = levelOf(*record), .caption = "Levels"};
    if (leader || coLeader) {
      look.below = MultiLanguage(leader ? "Leader" : "Co-leader");
      look.sign = "FB_CM_LeaderBadge.png";
    }
    Button* row = playerRow(*list, faceOf(user), look);
    if (record->get("LBVIPMember") == "1") picture(row, "FB_VIPTag.png", right(-150));
    button(row, [=, this] { choose(row, user); }, {0, 0.1f});
  }

  void choose(const Node* row, const std::string& user) {
    if (user == account.UserID) return showTeamMSG(this, "This is you!");
    if (id != account.UserID)  // only its leader decides on members
      return void(screens::open(screens::Profile, {.parent = this, .z = 10000, .text = user}));
    // The bubble belongs to mainLayer and not to the row, so the point on the row is converted
    // into the layer's coordinates.
    openMemberActions(*this, mainLayer, mainLayer->toLocal(row->toWorld(mid(50).on(*row))), user);
  }

  // ---- in and out

  void refuse(const char* why) {
    showTeamMSG(this, why);
    mainLayer->run(wait(2));
  }

  // Level and room are checked before the player is asked about his present team, so that he
  // doesn't give it up for one that can't take him. A public team is joined at once; any other
  // type gets a request.
  void join() {
    const Record *team = online.team(id), *own = online.me();
    if (!connected()) return;
    if (!team || !own || !own->has("TeamID"))
      return showTeamMSG(this, "Sync Your Data Properly Or Open Leaderboard again");
    if (!team->has("RequiredLevel")) return;
    // Reaching the required level is enough: at 30 a team that requires 30 lets him go on, one
    // that requires 31 refuses.
    if (team->number("RequiredLevel") > getReachLevelGlobal()) return refuse("Your level is not high enough!");
    if (whoIsIn(*team).size() >= mostMembers) return refuse("This Team is Full!");
    // teamOf and not the bare field: who still names a team that is gone counts as being in none.
    if (teamOf(*own) != "0") return askToChange(this, id, [this] { leave(); });
    if (team->get("TeamType") == "Public") return joinTeam(this, id, [this] { leave(); });
    ask();
  }

  // Somebody else may write the list in the same moment, and this request is gone from it.
  void ask() {
    const Record* team = online.team(id);
    // ask calls itself again a second after the request was seen on the list. This line ends that:
    // the request is still there, the team is gone, or he is in a team by now.
    if (!team || hasAsked() || teamOf(*online.me()) != "0") return;
    std::vector<std::string> asking = ids(team->get("TeamRequest"));
    asking.push_back(account.UserID);
    // The field is written as a whole: the ids known here, with his own at the end.
    DataSave::LBUpdateTeam(id, {"TeamRequest"}, {listOf(asking)});
    await(
        this, [this] { return hasAsked(); }, [this] { once(1, "ask", [this] { ask(); }); });
  }

  // The player is in or out of the team: the screen below sees it by itself.
  void leave() {
    once(0.2f, "leave", [this] { remove(); });
  }

  void clearChat() {
    if (!connected()) return;
    fetchLives();  // some may wait there
    DataSave::LBRemoveTeamChat(id);
    // The condition is never met, so this is a plain wait of a second before the chat is marked as
    // read and the note appears.
    waitFor(
        this, [] { return false; },
        [this](bool) {
          DataSave::LBChatReadAllMsg(id);
          showTeamMSG(this, "Chat Cleared Successfully!");
        },
        1);
  }

  std::string id;
  const bool isOwn;  // when it was opened
  int records = 0;   // the state of the online records
  Layer* head = nullptr;
  RowList* list = nullptr;
  SC9Sprite *joining = nullptr, *editing = nullptr, *clearing = nullptr, *leaving = nullptr;
};

const ListPopup<FB_OTInfo> listed{screens::OtherTeam};

}  // namespace
