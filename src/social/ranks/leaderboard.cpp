/*
 * Shows the leaderboard popup, with one page under three tabs. build() makes the frame and the
 * tabs, then waits until the data is known before it opens the teams. open() marks the chosen tab
 * and puts its page in place of the former one. A tick four times a second keeps the weekly
 * contest going and watches the player's team.
 */
#include <utility>

#include "core/account.h"
#include "core/links.h"
#include "core/players.h"
#include "core/tags.h"
#include "core/ui/popup.h"
#include "core/ui/screen.h"
#include "core/ui/tab.h"
#include "hub/services.h"
#include "save/online.h"
#include "social/ranks/pages.h"
#include "social/services.h"

namespace {

// Who is the best: this week, among the teams, among all players. One page at a time exists, made anew when it opens.
class FB_TeamPopup : public Popup {
 public:
  FB_TeamPopup()
      : Popup({.name = "FB_TeamPopup",
               .event = "EV_LB_PA",
               .path = "Events:Leaderboard:PA",
               .tellsHub = true,
               .tick = 0.25f}) {}

  // Helps given since the last tick would otherwise wait, as update() publishes them only while
  // the popup is open.
  void close() override {
    publishHeartHelps();
    Popup::close();
  }

 private:
  struct Tab {
    const char* name;
    Layer* (*page)(Popup& popup, Node* parent);
    MSSprite* button = nullptr;
    Label* label = nullptr;
  };

  void build() override {
    loadLeaderBoardTexturePack();
    SC9Sprite* box = slice(mainLayer, "JQ1_RE_CMNSC9Box1.png", {568, 330}, {755, 610});
    slice(box, "JQ1_RE_CMNSC9Box4.png", bottom(), {755, 550}, {.anchor = {0.5f, 0}});
    float x = 405;
    for (Tab& tab : tabs) {
      tab.button = picture(mainLayer, "FB_T_UPThumbDisable.png", {x, 594});
      tab.label = text(tab.button, tab.name, mid(0, 5), 42, {150, 42});
      // The handler may keep a reference to the tab, because `tabs` is a member and lives as long
      // as the popup.
      button(tab.button,
             [this, &tab] {
               if (&tab != current && connected()) open(tab);
             },
             {0, 0.3f});
      x += 164;
    }
    pages = mainLayer->add<Layer>(1);
    button(picture(mainLayer, "JQ1_RE_CMNClose1.png", {985, 597}), [this] { close(); }, {0.1f});
    Node* support = supportLine(mainLayer, {NotchPixel - WidthAdjust + 22, 18 - HeightAdjust});
    support->anchor = {0, 0.5f};
    button(support, [] { openLink(Link::Support); });
    moveInAppRope(this, {120, 0}, 0);

    DataSave::LBSetOnlineUserInMap(account.UserID);
    whenKnown(this, [this] { open(tabs[Teams]); });
  }

  void open(const Tab& tab) {
    current = &tab;
    for (const Tab& each : tabs)
      markTab(each.button, each.label, &each == &tab, "FB_T_UPThumbEnable.png", "FB_T_UPThumbDisable.png");
    // The old page goes first, so that its update stops before the new one is built.
    pages->removeChildren();
    tab.page(*this, pages);
  }

  void update(float) override {
    publishHeartHelps();
    joinWeeklyContest();
    const Record* own = online.me();
    const std::string now = own ? own->get("TeamID") : "";
    // exchange() stores the new id at once, so one change opens the page once. While `current` is
    // null the id is only noted: the first reading is no change of team.
    if (std::exchange(team, now) != now && current) open(tabs[Teams]);  // joined, founded or left
  }

  // These are the indices into `tabs`, so both must keep the same order.
  enum { Weekly, Teams, Players };
  Tab tabs[3] = {{"Weekly", addWeeklyRanks}, {"Teams", addTeamRanks}, {"Players", addPlayerRanks}};
  const Tab* current = nullptr;
  Layer* pages = nullptr;
  std::string team;  // of this player
};

const ListPopup<FB_TeamPopup> listed{screens::Team};

}  // namespace
