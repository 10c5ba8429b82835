/*
 * Lists the achievements with their progress, and pays out diamonds for a finished stage. The
 * order is worked out when the popup is made and kept in ids, from which show() fills the rows. A
 * claim pays, moves the achievement on and fills the list again, this time with a small animation
 * on the claimed row. The rows keep their places after that, unless the claim has set the stages
 * back to the first.
 */
#include <numeric>
#include <utility>
#include <vector>

#include "core/goods/boosters.h"
#include "core/goods/rewards.h"
#include "core/tags.h"
#include "core/ui/counter_panel.h"
#include "core/ui/popup.h"
#include "core/ui/rows.h"
#include "engine/format.h"
#include "hub/goals/achievements.h"
#include "hub/services.h"

namespace {

// Cuts off the fraction, so 99.9 counts as 99 and can't be claimed yet.
int percentOf(int id) { return int(getAchivmentPercentage(id, getRunningAchivment(id))); }

// The most advanced first, the complete ones last. Players know the order in which equals stand: keep its steps.
std::vector<int> inOrder() {
  std::vector<int> ids(AchievementCount);
  std::iota(ids.begin(), ids.end(), 0);
  const auto done = [&](int place) { return isAchivmentComplete(ids[size_t(place)]); };
  const auto swap = [&](int a, int b) { std::swap(ids[size_t(a)], ids[size_t(b)]); };
  // Looks backwards from just below the given place and swaps with the first match; without one
  // nothing moves.
  const auto swapWithLast = [&](int place, int before, bool complete) {
    for (int other = before - 1; other >= 0; --other)
      if (done(other) == complete) return swap(place, other);
  };
  // Sends complete ones towards the end, but can also pull one away from it. Of five with equal
  // progress, 0 and 4 complete, the order becomes 3 1 2 0 4 and then 3 1 4 0 2.
  for (int id = 0; id < AchievementCount; ++id)
    if (isAchivmentComplete(id)) swapWithLast(id, AchievementCount, false);
  // Complete ones keep their places here. The comparison is strict, so equal percentages cause no
  // swap.
  for (int a = 0; a < AchievementCount; ++a)
    for (int b = a + 1; b < AchievementCount; ++b)
      if (!done(a) && !done(b) && percentOf(ids[size_t(a)]) < percentOf(ids[size_t(b)])) swap(a, b);
  // Repairs what the first step left: 3 1 4 0 2 becomes 3 1 4 2 0 and then 3 1 2 4 0. Rewriting
  // this as one stable sort would change where equals stand.
  for (int place = AchievementCount - 1; place > 0; --place)
    if (!done(place)) swapWithLast(place, place, true);
  return ids;
}

class Achievement : public Popup {
 public:
  Achievement() : Popup({.name = "", .onBegan = true, .tellsHub = true}) {}

 private:
  void build() override {
    add<CommonCDPanel>(100);
    const Panel frame = panel(mainLayer, {568, 318}, {795, 560}, "Achievement", 50);
    button(frame.cross, [this] { close(); }, {0.3f});
    list = mainLayer->add<RowList>(0, -1, Size{740, 470});
    list->position = {198, 64};
    show();
  }

  void show(int claimed = -1) {  // that one just now
    list->fill([=, this] {
      for (const int id : ids) addRow(id, id == claimed);
    });
  }

  void claim(int id, Node* icon) {
    // Must come before claimAchivment(), which moves the running stage on and with it the reward.
    // The icon, too, belongs to a row that show() replaces.
    give(goods::Diamonds, getAchivmentReward(getRunningAchivment(id)), icon, this);
    claimAchivment(id);
    if (getRunningAchivment(id) == 0) ids = inOrder();  // that was the last of all: they have begun anew
    show(id);
  }

  void addRow(int id, bool justClaimed) {
    const int stage = getRunningAchivment(id), target = getAchivmentTarget(id, stage);
    const bool complete = isAchivmentComplete(id), claimable = !complete && percentOf(id) >= 100;
    SC9Sprite* row = slice(list->inner(), "JQ1_RE_CMNInnerPart2.png", Vec2{}, {713, 135}, {.z = 1});
    list->put(row, 143);
    text(row, GetACHTitle(id), top(-20, -25), 35, {400, 35}, {.colour = CMNTextColor});
    text(row, getAchivmentDESC(id, target), top(-20, -58), 28, {400, 28}, {.colour = {174, 109, 90}});
    addTrophy(row, id, justClaimed);
    picture(row, "Achi_LineSeperator.png", right(-160), {.z = 1});

    Node* back = picture(row, "Achi_ProgressBack.png", bottom(-20, 30), {.z = 1});
    ProgressTimer* filled = fillBar(back, "Achi_Progress.png");
    // After a claim the bar fills from 0 to the progress towards the new stage; in other rows it
    // stands there at once.
    filled->setPercent(justClaimed ? 0 : float(percentOf(id)));
    if (justClaimed) filled->run(progressTo(0.5f, float(percentOf(id))));
    text(back, format("%d/%d", getAchivmentValue(id, stage), target), mid(0, 2), 26, {200, 26},
         {.outline = {0, 84, 0}, .width = 1});

    if (complete) {
      SC9Sprite* badge = slice(row, "JQ1_RE_CMNBtn6.png", right(-76, -25), {142, 65});
      text(badge, "Claimed", mid(0, 5), 30, {125, 35}, {.buttonStyle = 3});
      return;
    }
    // Moves the reward up by 35 to make room for the button below it.
    const float up = claimable ? 35 : 0;
    MSSprite* icon = picture(row, getBoosterIMGBig(goods::Diamonds, false), right(-80, up), {.fit = 50, .z = 1});
    text(row, format("%d", getAchivmentReward(stage)), right(-48, up + 2), 30, {45, 36},
         {.colour = CMNTextColor, .anchor = {0, 0.5f}, .align = Align::Left});
    if (!claimable) return;
    Button* take = pushButton(row, "JQ1_RE_CMNBtn1.png", right(-76, -25), {142, 65});
    text(take, "Claim", mid(0, 5), 28, {137, 35}, {.buttonStyle = 0});
    button(take, [=, this] { claim(id, icon); }, {0});
  }

  void addTrophy(Node* row, int id, bool justClaimed) {
    const int icon = isAchivmentComplete(id) ? AchievementStages : getRunningAchivment(id);
    MSSprite* trophy = picture(row, format("Achi_TrophyIcon_%d.png", icon), {65, 70}, {.z = 1});
    MSSprite* stars = picture(trophy, "Achi_TrophyStarPanel.png", bottom(0, 15));
    MSSprite* last = nullptr;
    for (int stage = 0; stage < AchievementStages; ++stage)
      if (isAchivmentClaimed(id, stage)) last = picture(stars, "Achi_TrophyStar.png", {23 + 28 * stage, 22});
    if (!last || !justClaimed) return;
    last->scale = 0;
    last->run(together(scaleTo(0.1f, 1), rotateBy(0.1f, 360)));
  }

  std::vector<int> ids = inOrder();
  RowList* list = nullptr;
};

const ListPopup<Achievement> listed{screens::Achievements};

}  // namespace
