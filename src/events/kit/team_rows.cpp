/*
 * Builds the rows of a team's list and the prize boxes in them. addMembers() keeps the order it is
 * given, so the members must come sorted by falling score.
 */
#include "events/kit/team_rows.h"

#include <utility>

#include "core/ui/widgets.h"
#include "events/kit/prizes.h"
#include "save/records.h"
#include "social/services.h"

void addNoShareNotice(RowList& list) {
  SC9Sprite* notice = slice(list.inner(), "TTS_PA_NotGettingPanel.png", Vec2{}, {460, 46});
  text(notice, "Not Getting rewards without contribution", mid(0, 2), 30, {424, 30}, {.colour = {202, 56, 36}});
  list.put(notice, 61);
}

void addMembers(RowList& list, const Record& team, const std::vector<Racer>& members, const char* icon,
                const std::function<void(Button* row, int place)>& dress) {
  bool noticed = false;
  int place = 0;
  for (const Racer& member : members) {
    // Only the first member without a point brings the notice: scores 40, 12, 0, 0 put it between
    // 12 and the first 0, and the places still count 1 to 4.
    if (member.score == 0 && !std::exchange(noticed, true)) addNoShareNotice(list);
    Face face = faceOf(member.user);
    if (team.has(member.user)) face.name = team.get(member.user);  // his own record may not have come
    face.gender = -1;
    if (dress) face.name = ModifyString(face.name, 9);  // beside it stands more
    const bool leads = team.get("TeamID") == member.user;
    Button* row = playerRow(
        list, face,
        {.place = ++place, .below = leads ? MultiLanguage("Leader") : "", .score = member.score, .icon = icon});
    if (dress) dress(row, place);
  }
}

void addPrize(Popup& popup, Node* layer, Button* row, const std::string& box, const Prize& prize) {
  Button* button = pushButton(row, box, right(-180), {70, 70});
  // The prize is captured by reference and read at the tap, so it must outlive the button; a
  // temporary would dangle.
  popup.button(button, [=, &prize] {
    goodsBubble(layer, layer->toLocal(button->worldPosition()) + Vec2{0, 35}, prize.gifts);
  });
}
