/*
 * Shows the player's own team and offers the way out. build lays the frame, the Leave button and
 * an empty layer once; show fills that layer from the online records, and update calls it again
 * when their change counter has moved. Leaving goes through askToLeave, and the popup is removed
 * only after its callback has come.
 */
#include "core/players.h"
#include "core/tags.h"
#include "core/ui/popup.h"
#include "core/ui/widgets.h"
#include "engine/format.h"
#include "social/teams/head.h"
#include "social/teams/members.h"
#include "social/teams/moves.h"

namespace {

// The player's own team, and the way out of it.
class FB_MTInfo : public Popup {
 public:
  explicit FB_MTInfo(const ScreenCall& call) : Popup({.name = "FB_MTInfo", .tick = 0.25f}), id(call.text) {}

 private:
  void build() override {
    loadLeaderBoardTexturePack();
    const Panel frame = panel(mainLayer, {569, 320}, {650, 516}, "About", 50);
    slice(frame.box, "JQ1_RE_CMNInnerPart1.png", bottom(0, 247), {600, 254});
    box = frame.box->add<Layer>();
    box->setSize(frame.box->size());
    SC9Sprite* leave = textButton(mainLayer, "JQ1_RE_CMNBtn3.png", {568, 129}, {225, 81}, "Leave", 55, 5);
    button(frame.cross, [this] { close(); }, {0.1f});
    button(leave,
           [this] {
             // The team is looked up again at the tap, so nothing is asked when its record is
             // gone. The callback then waits 0.2 before the popup is removed.
             if (online.team(id)) askToLeave(this, id, [this] { once(0.2f, "leave", [this] { remove(); }); });
           },
           {0, 0.3f});
    show();
  }

  void update(float) override {
    if (records != online.changes) show();
  }

  void show() {
    records = online.changes;
    // This comes before the lookup because the id changes with the leader. The member keeps the
    // new id, so the Leave button uses it too.
    id = presentId(id);
    const Record* team = online.team(id);
    // Without a record the earlier rows stay, since the layer is cleared further down. The counter
    // is already noted, so update tries again only after another change.
    if (!team) return;
    const std::vector<Member> members = membersOf(*team);
    box->removeChildren();
    addTeamHead(box, *team, {80, 418}, 0.54f);
    addRow("Team ID", id.substr(0, 6), 336);
    addRow("Team Type", ModifyString(team->get("TeamType"), 10), 290);
    addRow("Required Level", format("%d", team->number("RequiredLevel")), 248);
    addRow("Team Score", format("%d", levelsOf(members)), 206);
    addRow("Weekly Helps", format("%d", helpsOf(members)), 161);
  }

  void addRow(const char* caption, const std::string& fact, float y) {
    text(box, caption, {58, y}, 29, {200, 29},
         {.colour = CMNFBTextColorBlack, .anchor = {0, 0.5f}, .align = Align::Left});
    text(box, fact, {550, y}, 29, {95, 29}, {.colour = CMNFBTextColorBrown});
    picture(box, "FB_MTI_DLine.png", {377, y - 2}, {.scale = {0.83f, 1}});
  }

  std::string id;
  int records = 0;  // the state of the online records
  Layer* box = nullptr;
};

const ListPopup<FB_MTInfo> listed{screens::MyTeam};

}  // namespace
