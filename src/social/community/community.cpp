/*
 * Runs the community popup: a column of tabs, and beside it one page at a time. Which tabs are
 * offered follows from the online records, which showTeam() reads when the popup is built, when
 * the records become known and whenever their change counter moves. A new or lost team swaps the
 * first tab for the last one and opens the page that belongs to it. All changes of page go through
 * open(), which removes the old page before it makes the next.
 */
#include <utility>

#include "core/account.h"
#include "core/links.h"
#include "core/players.h"
#include "core/tags.h"
#include "core/ui/counter_panel.h"
#include "core/ui/screen.h"
#include "core/ui/tab.h"
#include "core/ui/widgets.h"
#include "engine/format.h"
#include "save/online.h"
#include "social/community/pages.h"
#include "social/services.h"
#include "social/teams/moves.h"

namespace {

// Teams, friends and chats. Who is in a team sees its chat in the place of the teams to join.
class FB_Community : public Popup {
 public:
  FB_Community()
      : Popup({.name = "FB_Community",
               .event = "EV_LB_PA",
               .path = "Events:Leaderboard:PA",
               .tellsHub = true,
               .tick = 0.25f}) {}

  void editTeam() {
    // The form replaces the current page without marking a tab, and the callback leads back to the
    // team chat once the change has arrived. A player without a team gets no form.
    if (!ownTeam()) return;
    open(nullptr);
    page = addTeamForm(*this, pages, [this] { open(&tabs[TeamChat]); });
  }

 private:
  enum Which { Teams, Friends, GlobalChat, TeamChat };
  struct Tab {
    const char* name;
    int icon;
    float y;
    float panel;  // the height of the ground behind it
    Layer* (*page)(Popup& popup, Node* parent);
    MSSprite* button = nullptr;
    Label* label = nullptr;
  };

  void build() override {
    loadLeaderBoardTexturePack();
    add<CommonCDPanel>(100);
    SC9Sprite* box = slice(mainLayer, "JQ1_RE_CMNSC9Box1.png", {562, 332}, {1001, 610});
    ground = slice(box, "JQ1_RE_CMNSC9Box4.png", {1001, 0}, {753, 545}, {.anchor = {1, 0}});
    badge = picture(mainLayer, "FB_TeamBadge500.png", {198, 503});
    name = text(mainLayer, "", {187, 404}, 35, {160, 35}, {.outline = {158, 71, 0}, .width = 3});
    MSSprite* benefits = picture(mainLayer, "CMNEvent_Info.png", {294, 407}, {.scale = 0.8f});
    // Has to exist before showTeam() below, which opens the first page in it.
    pages = mainLayer->add<Layer>(1);
    for (Tab& tab : tabs) addTab(tab);

    button(closeCross(mainLayer), [this] { close(); }, {0.1f});
    button(badge, [this] {
      if (const Record* team = ownTeam())
        screens::open(screens::MyTeam, {.parent = this, .z = 100, .text = team->get("TeamID")});
    });
    button(benefits, [this] { screens::open(screens::TeamBenefits, {.parent = this, .z = 100}); });
    Node* support = supportLine(mainLayer, {NotchPixel - WidthAdjust + 22, 18 - HeightAdjust});
    support->anchor = {0, 0.5f};
    button(support, [] { openLink(Link::Support); });

    DataSave::LBSetOnlineUserInMap(account.UserID);
    // Shows at once what is known so far; the call in whenKnown corrects it later.
    showTeam();
    whenKnown(this, [this] {
      showTeam();  // a new team that came late isn't one that he has left
      finishLeaving(this);
      if (!online.knowsOwnTeam()) DataSave::LBgetAllTeam();  // the list of teams may have got lost
    });
  }

  void addTab(Tab& tab) {
    tab.button = picture(mainLayer, "FB_T_LeftThumbDisable.png", {325, tab.y}, {.anchor = {1, 0.5f}});
    picture(tab.button, format("FB_T_LeftThumbIcon%d.png", tab.icon), left(48, -1));
    tab.label = text(tab.button, tab.name, left(170), 35, {150, 35});
    button(tab.button,
           [this, &tab] {
             // Tabs are compared by address, which works because they live in a fixed array. A tap
             // on the open tab does nothing, so its page isn't rebuilt.
             if (&tab != current && connected()) open(&tab);
           },
           {0, 0.3f});
  }

  // null: a page that no tab stands for.
  void open(Tab* tab) {
    current = tab;
    for (Tab& each : tabs)
      markTab(each.button, each.label, &each == tab, "FB_T_LeftThumbEnable.png", "FB_T_LeftThumbDisable.png");
    // A page without a tab gets the tall ground of the chats.
    ground->setSize({753, tab ? tab->panel : 593});
    if (page) page->remove();
    page = tab ? tab->page(*this, pages) : nullptr;
  }

  // The player may join, found or leave a team in many places: only the records tell.
  void showTeam() {
    // Noted before anything else, so that a change made further down counts as new at the next
    // tick.
    records = online.changes;
    // Comes before the team is looked up, because it may set the player's TeamID.
    payForNewTeam(*this, badge);
    const Record* team = ownTeam();
    // Picture 500 is the one for a player without a team.
    badge->setPicture(format("FB_TeamBadge%d.png", team ? team->number("TeamIcon") : 500));
    name->setText(team ? ModifyString(team->get("TeamName"), 20) : "");
    const std::string id = team ? team->get("TeamID") : "0";
    // Stores the new id and compares it with the old one. A changed name or badge thus renews the
    // head but leaves the open page alone. At the first call teamId is still blank, which differs
    // from "0", so even a player without a team gets a page.
    if (std::exchange(teamId, id) == id) return;
    // These two tabs share the height 333, so exactly one of them may be visible.
    tabs[Teams].button->visible = !team;
    tabs[TeamChat].button->visible = team;
    open(&tabs[team ? TeamChat : Teams]);
  }

  void update(float) override {
    if (records != online.changes && mainLayer->idle()) showTeam();  // a button's answer may need its page
    publishHeartHelps();
    joinWeeklyContest();
  }

  // The order has to match Which, whose values are used as indices here.
  Tab tabs[4] = {{"Teams", 0, 333, 545, addTeamsPage},
                 {"Friends", 1, 230, 545, addFriendsPage},
                 {"Global Chat", 2, 127, 593, addGlobalChatPage},
                 {"Team Chat", 3, 333, 593, addTeamChatPage}};
  // Null while the form is open, so that a tap on any tab leaves it.
  const Tab* current = nullptr;
  Layer *pages = nullptr, *page = nullptr;
  SC9Sprite* ground = nullptr;
  MSSprite* badge = nullptr;
  Label* name = nullptr;
  std::string teamId;
  int records = 0;  // the state of the online records
};

const ListPopup<FB_Community> listed{screens::Community};

}  // namespace

void editTeam(Node* popup) {
  // The cast gives null for another kind of popup, and for a null pointer, so then nothing
  // happens.
  if (auto* community = dynamic_cast<FB_Community*>(popup)) community->editTeam();
}
