/*
 * Finds teams by a part of their name or id and lists them as rows, without the player's own.
 * search reads the field, asks teamsCalled and refills the list from the top. Meanwhile update
 * watches the online records and removes the popup once the player has got into another team than
 * the one he had when it opened.
 */
#include "core/account.h"
#include "core/tags.h"
#include "core/ui/popup.h"
#include "core/ui/rows.h"
#include "core/ui/widgets.h"
#include "save/records.h"
#include "social/field.h"
#include "social/services.h"
#include "social/team_rows.h"

namespace {

class FB_FindTeam : public Popup {
 public:
  FB_FindTeam() : Popup({.name = "FB_FindTeam", .tick = 0.25f}) {}

 private:
  void build() override {
    loadLeaderBoardTexturePack();
    const Panel frame = panel(mainLayer, {568, 320}, {650, 490}, "Find Team", 50);
    list = rowList(mainLayer, {567, 260}, {590, 312});
    slice(mainLayer, "FB_CT_SC9TNameBG.png", {562, 467}, {225, 45});
    text(mainLayer, "Team Name/ID:", {442, 467}, 35, {175, 35},
         {.colour = CMNTextColor, .anchor = {1, 0.5f}, .align = Align::Right});
    name = textField(mainLayer, {562, 467}, {.size = {213, 37}, .hint = "Enter Name...", .ink = {150, 67, 33}});
    button(frame.cross, [this] { close(); }, {0.1f});
    button(textButton(mainLayer, "JQ1_RE_CMNBtn7.png", {772, 467}, {165, 68}, "Search", 36, 2), [this] { search(); },
           {0, 0.3f});
  }

  void search() {
    const std::string part = soughtIn(*name);
    // The length is counted in bytes: two characters are refused when each takes one byte.
    if (part.size() < 3) return showTeamMSG(this, "Please Enter at-least 3 Character.");
    const std::vector<std::string> found = teamsCalled(part);
    const std::string own = teamId();
    list->fill([&] {
      // The row's callback takes its own copy of the id, because `found` is gone when search
      // returns.
      for (const std::string& team : found)
        if (team != own) list->later(100, [=, this] { addTeam(*this, *list, team); });
    });
    list->jumpTo(0);
  }

  // Goes when the player has joined a team from its card.
  void update(float) override {
    // The id alone isn't enough: the team's record must exist and list the player too, so the
    // popup stays until both agree.
    const Record* team = ownTeam();
    if (team && team->has(account.UserID) && teamId() != before) remove();
  }

  // A player without a record counts as being in team "0", so his first team differs from `before`
  // and closes the popup.
  static std::string teamId() {
    const Record* own = online.me();
    return own ? own->get("TeamID") : "0";
  }

  const std::string before = teamId();
  RowList* list = nullptr;
  EditBox* name = nullptr;
};

const ListPopup<FB_FindTeam> listed{screens::FindTeam};

}  // namespace
