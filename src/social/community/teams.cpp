/*
 * Fills three sub-tabs: a form that creates a team, a list of teams open to the player, and a
 * search by name. Both lists draw their rows through addTeam() from the data in online. The
 * suggestions follow that data by themselves, while the search results change only when the player
 * submits a name or clears the field.
 */
#include "core/account.h"
#include "core/progress/progress.h"
#include "core/ui/rows.h"
#include "core/ui/widgets.h"
#include "save/online.h"
#include "social/community/pages.h"
#include "social/field.h"
#include "social/services.h"
#include "social/team_rows.h"

namespace {

// ---- teams that the player may join

class SuggestedTeams : public Layer {
 public:
  explicit SuggestedTeams(Popup& popup) : popup(popup) {}

  void build() override {
    list = rowList(this, {685, 302}, {690, 479});
    nothing =
        text(this, "No teams are available create your own...", {685, 302}, 35, {480, 80}, {.colour = CMNTextColor});
    show();
    updateEvery(0.25f);
  }

 private:
  // Runs four times a second. Only a changed number of teams rebuilds the list, and while the list
  // is touched the rebuild is put off: known keeps its old value until show() runs, so a later
  // tick catches up.
  void update(float) override {
    if (known != online.LBTeamDetailsNew.size() && !list->touched()) show();
  }

  void show() {
    constexpr size_t most = 25;
    known = online.LBTeamDetailsNew.size();
    std::vector<std::string> open;
    // The order of teamsByScore() decides which teams get the 25 places. A team must be available
    // and require no higher level than the player has reached: at level 40, one that requires 40
    // is listed and one that requires 41 isn't.
    for (const TeamScore& each : teamsByScore())
      if (open.size() < most && IsFBTeamAvailable(each.team) &&
          online.team(each.team)->number("RequiredLevel") <= getReachLevelGlobal())
        open.push_back(each.team);
    list->fill([&] {
      for (const std::string& team : open) addTeam(popup, *list, team);
    });
    nothing->visible = open.empty();
  }

  Popup& popup;
  RowList* list = nullptr;
  Label* nothing = nullptr;
  size_t known = 0;  // teams
};

// ---- a search by name

class TeamSearch : public Layer {
 public:
  explicit TeamSearch(Popup& popup) : popup(popup) {}

  void build() override {
    slice(this, "JQ1_RE_CMNInnerPart1.png", {685, 303}, {710, 495});
    slice(this, "FB_CT_SC9TNameBG.png", {574, 493}, {443, 45});
    name = textField(this, {547, 493}, {.size = {390, 33}, .hint = "Enter Team Name...", .ink = {167, 132, 90}});
    name->returned = [this](EditBox*) { search(); };
    MSSprite* cancel = picture(this, "FB_SearchTeamCancle.png", {770, 493}, {.z = 2});
    popup.button(cancel, [this] { clear(); }, {0, 0.3f});
    popup.button(textButton(this, "JQ1_RE_CMNBtn1.png", {915, 491}, {228, 86}, "Search", 40, -1), [this] { search(); },
                 {0, 0.3f});
    picture(this, "FB_SearchTeamSeperatorLine.png", {683, 426});
    hint = text(this, "Check suggested teams for you.", {683, 380}, 35, {670, 35}, {.colour = CMNTextColor});
    const Size view{690, 355};
    list = add<RowList>(0, -1, view);
    list->position = Vec2{685, 241} - view.centre();
  }

 private:
  void clear() {
    name->setText("");
    // An empty result empties the list and brings the hint back.
    show({});
  }

  void search() {
    const std::string part = soughtIn(*name);
    // Trailing blanks are already gone, so "ab " counts as two characters and is refused. The old
    // results stay in the list.
    if (part.size() < 3) return showTeamMSG(&popup, "Please Enter at-least 3 Character.");
    show(teamsCalled(part));
  }

  void show(const std::vector<std::string>& found) {
    hint->visible = found.empty();
    const Record* own = online.me();
    const std::string mine = own ? own->get("TeamID") : "";
    list->fill([&] {
      // The inner lambda copies team, since found may be gone by the time later() runs it. The
      // player's own team is left out.
      for (const std::string& team : found)
        if (team != mine) list->later(100, [=, this] { addTeam(popup, *list, team); });
    });
    list->jumpTo(0);
  }

  Popup& popup;
  EditBox* name = nullptr;
  Label* hint = nullptr;
  RowList* list = nullptr;
};

}  // namespace

Layer* addTeamsPage(Popup& popup, Node* parent) {
  auto* page = parent->add<Layer>();
  addSubTabs(popup, page, {499, 592}, 187, {182, 64},
             {{"Create", addTeamForm(popup, page)},
              {"Join", page->add<SuggestedTeams>(0, -1, popup)},
              {"Search", page->add<TeamSearch>(0, -1, popup)}});
  return page;
}
