/*
 * Opens a bubble with three buttons for a member and sends what the leader picks. The captions
 * come from the record as it is when the bubble opens. A press hides the bubble, then mayDecide
 * looks at the connection, the member and the team afresh, and only then does the action run. The
 * actions depend on that check: block and promote use the member's record without testing for
 * null. These two are switches, which read the state at the moment of the press.
 */
#include <algorithm>

#include "core/account.h"
#include "core/ids.h"
#include "core/ui/popup.h"
#include "core/ui/rows.h"
#include "save/online.h"
#include "social/services.h"
#include "social/teams/members.h"

namespace {

// Only the leader decides, and his team has his id.
bool mayDecide(Popup& popup, const std::string& user) {
  const Record* member = online.user(user);
  if (!connected() || !member || !online.team(account.UserID)) return false;
  const bool isMember = member->get("TeamID") == account.UserID;
  if (!isMember) showTeamMSG(&popup, "Please refresh data,Member has already left!");
  return isMember;
}

void kick(Popup& popup, const std::string& user) {
  DataSave::LBRemoveMemberFromTeam(account.UserID, user);
  // A team that is gone ends the wait as well, since nobody is on its list any more.
  await(&popup, [=] {
    const Record* team = online.team(account.UserID);
    return !team || !team->has(user);
  });
}

void block(Popup&, const std::string& user) {
  std::vector<std::string> by = ids(online.user(user)->get("BlockStatus"));
  // The number erased tells which way to switch: 1 means he was blocked and is now free, 0 means
  // the leader's id has to be added. If no id is left, listOf writes "0".
  if (std::erase(by, account.UserID) == 0) by.push_back(account.UserID);
  DataSave::LBUpdateUser(user, {"BlockStatus"}, {listOf(by)});
}

void promote(Popup& popup, const std::string& user) {
  // The new value is fixed before sending, so the wait compares with what was sent and not with a
  // mark that changes meanwhile.
  const std::string to = online.user(user)->get("CoLeader") == "1" ? "0" : "1";
  DataSave::LBUpdateUser(user, {"CoLeader"}, {to});
  await(&popup, [=] { return online.user(user) && online.user(user)->get("CoLeader") == to; });
}

}  // namespace

void openMemberActions(Popup& popup, Node* layer, Vec2 tip, const std::string& user) {
  constexpr Size size{220, 240};
  constexpr const char* name = "actions";
  const Record* member = online.user(user);
  if (!member) return;
  const bool blocked = holds(member->get("BlockStatus"), account.UserID), coLeads = member->get("CoLeader") == "1";
  // An earlier bubble goes first, so there is at most one in the layer.
  layer->removeChild(name);
  // The bubble hangs down from its tip by its height of 240. A tip at 100 is raised to 240, which
  // puts the lower edge at 0.
  tip.y = std::max(tip.y, size.height);  // in sight
  SC9Sprite* bubble =
      slice(layer, "JQ1_RE_CMNRewardBack2.png", tip, size, {.anchor = {0.5f, 1}, .scale = 0, .z = 100, .name = name});
  picture(bubble, "JQ1_RE_CMNRewardArrow2.png", top(0, -2));
  const auto addButton = [&](const char* image, const char* caption, float y,
                             void (*action)(Popup&, const std::string&)) {
    Button* button = pushButton(bubble, image, {110, y}, {175, 65});
    text(button, caption, mid(0, 4), 38, {150, 40}, {.buttonStyle = -1});
    // The bubble removes itself after two seconds, perhaps before this runs, so it is watched and
    // tested before it is hidden.
    popup.button(button,
                 [=, &popup, bubble = Watch<Node>(bubble)] {
                   if (bubble) bubble->visible = false;
                   if (mayDecide(popup, user)) action(popup, user);
                 },
                 {0, 0.3f});
  };
  addButton("JQ1_RE_CMNBtn3.png", "Kick", 192, kick);
  addButton("JQ1_RE_CMNBtn3.png", blocked ? "Unblock" : "Block", 121, block);
  addButton("JQ1_RE_CMNBtn1.png", coLeads ? "Demote" : "Promote", 50, promote);
  bubble->run(scaleTo(0.1f, 0.9f));
  bubble->run(sequence(wait(2), removeSelf()));
}
