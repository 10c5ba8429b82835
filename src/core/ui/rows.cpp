/*
 * Lays rows under each other in a scrolling window and builds the rows that show players and
 * teams. fill() runs the caller's function, in which put() places a row at once and later() only
 * reserves its space; both move the same mark, used, downwards. Once the height is known, the rows
 * are shifted to it. From then on update() has buildNear() make the reserved rows that come close.
 * The row builders work from left to right, moving x past the pictures, and give the words what
 * room is left.
 */
#include "core/ui/rows.h"

#include <algorithm>

#include "core/account.h"
#include "engine/format.h"
#include "save/online.h"

void RowList::fill(const std::function<void()>& addRows) {
  inner()->removeChildren();
  unseen.clear();
  used = 10;
  // While top is 0 the rows land below zero, as the height isn't known yet. A single row of 100
  // stands at 0 - 10 - 50 = -60; in a content 10 + 100 + 10 = 120 high, the shift brings it to 60.
  top = 0;
  addRows();
  setInnerSize({width(), used + 10});
  top = innerSize().height;
  for (Node* row : inner()->children()) row->position.y += top;
  buildNear();
}

void RowList::put(Node* row, float height) {
  row->position = {width() / 2, top - used - height / 2};
  used += height;
}

// The row has to put() this same height later, or it leaves a gap or overlaps; playerRow() and
// teamRow() take 100.
void RowList::later(float height, std::function<void()> row) {
  unseen.push_back({used, height, std::move(row)});
  used += height;
}

// A window's height ahead, so that a quick finger finds them there.
void RowList::buildNear() {
  // Both are distances from the content's top. With a window of 472, a content of 1000 and inner()
  // at -528, this gives -472 to 944: the window's own 0 to 472 and one height on either side.
  const float from = top + inner()->position.y - 2 * height(), to = from + 3 * height();
  std::erase_if(unseen, [&](const Unseen& each) {
    if (each.top > to || each.top + each.height < from) return false;
    // put() places at used, so that goes back to the reserved spot first. The row must not call
    // later() or fill(): they change unseen while erase_if walks through it.
    used = each.top;
    each.row();
    return true;
  });
}

void RowList::update(float seconds) {
  ScrollView::update(seconds);
  buildNear();
}

void RowList::showEnd() {
  jumpTo(100);
  buildNear();
}

void RowList::heading(const std::string& words) {
  put(text(inner(), words, Vec2{}, 30, {width(), 30},
           {.colour = {222, 181, 132}, .outline = {146, 94, 32}, .width = 2}),
      35);
}

RowList* rowList(Node* parent, Vec2 middle, Size view) {
  slice(parent, "JQ1_RE_CMN_FB_Inner.png", middle, {view.width + 15, view.height + 15});
  auto* list = parent->add<RowList>(0, -1, view);
  list->position = middle - view.centre();
  return list;
}

namespace {

constexpr float rowHeight = 96, pitch = 100;

struct Row {
  Button* ground;
  Color4B colour;  // of its letters and edges
  bool own;
  float x = 60;  // where the next thing in it stands
  float room = 220;
};

// White on a light ground: it needs a firm edge.
void addNumber(const Row& row, int number, At at, int size) {
  text(row.ground, format("%d", number), at, size, {105, float(size)}, {.outline = row.colour, .width = 2})
      ->setShadow(row.colour, {0, -2});
}

Row addRow(RowList& list, bool own, int place) {
  Row row{pushButton(list.inner(), own ? "JQ1_RE_CMN_FB_UPanel.png" : "JQ1_RE_CMN_FB_Panel.png", Vec2{},
                     {list.width() - 20, rowHeight}),
          own ? CMNFBTextColorGreen : CMNFBTextColorBrown, own};
  list.put(row.ground, pitch);
  if (place <= 0) return row;
  row.x = 132;
  if (place <= 3)
    picture(row.ground, format("FB_TP_MTRankBack%d.png", place - 1), left(48));
  else
    addNumber(row, place, left(48, 3), 55);
  return row;
}

Label* addWords(const Row& row, const std::string& words, float y, int size, Color4B colour) {
  return playerWords(row.ground, words, size, {row.room, float(size)}, left(row.x, y).on(*row.ground), colour);
}

void addScore(const Row& row, const RowLook& look) {
  if (look.icon) {
    MSSprite* box = picture(row.ground, row.own ? "FB_TP_MTUserSmallBox.png" : "FB_TP_MTSmallBox.png", right(-60));
    picture(box, look.icon, left(-5, 1), {.fit = 55});
    text(box, format("%d", look.score), mid(8, 1), 30, {box->width() - 35, 30},
         {.colour = row.own ? Color4B{} : CMNFBTextColorBlack});
  } else if (*look.caption) {
    text(row.ground, look.caption, right(-60, 22), 30, {105, 30}, {.colour = row.colour});
    addNumber(row, look.score, right(-60, -12), 38);
  }
}

}  // namespace

Button* playerRow(RowList& list, const Face& face, const RowLook& look) {
  Row row = addRow(list, face.me, look.place);
  portrait(row.ground, left(row.x, -3), face);
  row.x += 58;
  const float up = look.below.empty() ? 0 : 20;
  if (look.sign) picture(row.ground, look.sign, left(row.x + 12, -18), {.fit = 26});
  if (!look.below.empty()) {
    // A copy, so that the sign moves the second line only and not the name.
    Row second = row;
    if (look.sign) second.x += 30;
    addWords(second, look.below, -18, 26, row.colour);
  }
  if (face.gender >= 0) {
    picture(row.ground, format("TLV_FB_GenderSign%d.png", face.gender), left(row.x + 12, up), {.scale = 0.6f});
    row.x += 32;
  }
  const float score = look.icon || *look.caption ? 130 : 0;
  // In a row 640 wide with place, gender and score, x is 132 + 58 + 32 = 222. 640 - 130 - 222
  // leaves 288, so 220 stands; with 100 to spare it becomes 188.
  row.room = std::min(row.room, row.ground->width() - score - look.spare - row.x);
  Label* name = addWords(row, ModifyString(face.name, 12), up, 32, face.pass ? CPActiveNameColor : CMNFBTextColorBlack);
  if (face.pass) name->setOutline(CPNameOutlineColor, 1);
  addScore(row, look);
  return row.ground;
}

Button* teamRow(RowList& list, const std::string& id, const RowLook& look) {
  // An unknown team is shown from the empty record, so the lines below needn't ask for null.
  const Record none, *known = online.team(id), *me = online.me();
  const Record& team = known ? *known : none;
  // Without the test for an empty id, a player whose own TeamID is empty would match it.
  Row row = addRow(list, me && !id.empty() && me->get("TeamID") == id, look.place);
  picture(row.ground, format("FB_TeamBadge%d.png", team.number("TeamIcon")), left(row.x), {.fit = 80});
  row.x += 58;
  const float members = (look.icon || *look.caption ? -190 : -60) - look.spare;
  row.room = std::min(row.room, row.ground->width() + members - 65 - row.x);
  if (!look.below.empty()) addWords(row, look.below, -18, 26, row.colour);
  addWords(row, ModifyString(team.get("TeamName"), 20), look.below.empty() ? 0 : 18, 32, CMNFBTextColorBlack);
  text(row.ground, "Members", right(members, 22), 28, {115, 28}, {.colour = row.colour});
  picture(row.ground, row.own ? "FB_TP_MTUserSmallBox.png" : "FB_TP_MTSmallBox.png", right(members, -12));
  text(row.ground, format("%d/50", int(whoIsIn(team).size())), right(members, -12), 32, {100, 32},
       {.colour = row.own ? Color4B{} : CMNFBTextColorBlack});
  addScore(row, look);
  return row.ground;
}
