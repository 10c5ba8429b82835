/*
 * Turns a team's online record into a list row, or adds nothing if the team isn't there; its Join
 * button opens the card just as the row does and joins nobody by itself.
 */
#include "social/team_rows.h"

#include "core/ui/popup.h"
#include "core/ui/rows.h"
#include "save/records.h"
#include "social/services.h"

void addTeam(Popup& popup, RowList& list, const std::string& id) {
  const Record* team = online.team(id);
  if (!team) return;
  Button* row = teamRow(list, id, {.below = beginningOf(team->get("TeamDESC"), 24), .spare = 149});
  Button* join = pushButton(row, "JQ1_RE_CMNBtn4.png", right(-74), {130, 74});
  text(join, "Join", mid(0, 4), 50, {115, 50}, {.buttonStyle = 4});
  for (Button* button : {row, join}) popup.button(button, [=, &popup] { openTeam(&popup, id); }, {0, 0.3f});
}
