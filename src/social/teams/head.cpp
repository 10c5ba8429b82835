/*
 * Lays out the head of a team's card between two edges: the words start beside the badge, further
 * off the larger its scale, and end before the member count at the right.
 */
#include "social/teams/head.h"

#include "engine/format.h"
#include "save/online.h"
#include "social/teams/members.h"

void addTeamHead(Node* box, const Record& team, Vec2 at, float scale) {
  // With the badge at 74, a scale of 0.43 and a box 640 wide, the words start at 119.15 and the
  // count stands at 532, which leaves the words 352.85.
  const float x = at.x + 105 * scale, right = box->width() - 108;
  picture(box, format("FB_TeamBadge%d.png", team.number("TeamIcon")), at, {.scale = scale});
  playerWords(box, team.get("TeamName"), 34, {right - 60 - x, 34}, {x, at.y + 16}, CMNFBTextColorBlack);
  playerWords(box, team.get("TeamDESC"), 27, {right - 60 - x, 27}, {x, at.y - 14}, CMNFBTextColorBrown);
  SC9Sprite* count = slice(box, "FB_TP_MTSmallBox.png", {right, at.y - 12}, {91, 35});
  text(count, "Members", top(0, 14), 28, {105, 28}, {.colour = CMNFBTextColorBlue});
  text(count, format("%d/%d", int(whoIsIn(team).size()), mostMembers), mid(), 28, {80, 28},
       {.colour = CMNFBTextColorBlack});
}
