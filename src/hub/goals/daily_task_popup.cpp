/*
 * Shows the three daily tasks with their prizes, the chest for claiming them all and the countdown
 * to midnight. The rows hold no task data: showTask reads dailyTaskIn anew each time, so claims,
 * changes and renewals write first and then redraw. A change paid with diamonds goes straight to
 * replace, while one paid with a video leaves its slot in waiting until update sees the flag
 * changeWatched. byVideo decides which of the two prices the rows show, and must be set before
 * they are drawn.
 */
#include <array>
#include <utility>

#include "bridge/host.h"
#include "core/goods/boosters.h"
#include "core/goods/midnight.h"
#include "core/goods/playtime.h"
#include "core/goods/wallet.h"
#include "core/popups.h"
#include "core/tags.h"
#include "core/ui/counter_panel.h"
#include "core/ui/flourish.h"
#include "core/ui/fly.h"
#include "core/ui/popup.h"
#include "core/ui/widgets.h"
#include "engine/format.h"
#include "hub/goals/daily_tasks.h"
#include "hub/services.h"

namespace {

constexpr int changePrice = 5;  // diamonds, once a day; then it takes a video
// The advert gets this setting's key and update looks at the setting itself, which is how the two
// are linked.
const Setting<bool> changeWatched{"DailyChallangeRefresh"};

class RZDailyChallange : public Popup {
 public:
  RZDailyChallange() : Popup({.name = "RZDailyChallange", .onBegan = true, .tellsHub = true, .tick = 0.25f}) {}

 private:
  // showTask replaces coin on each redraw, so that pointer is good just until the next one; the
  // other nodes are made once in addRow.
  struct Row {
    SC9Sprite *ground, *claim, *change;
    Node *task, *video, *diamond, *price;
    MSSprite* coin = nullptr;
  };

  void build() override {
    // Comes before the rows are built, so that they show the new day's tasks if these can be drawn
    // now.
    renewDailyTasks();
    add<CommonCDPanel>(100);
    const Panel frame = panel(mainLayer, {568, 320}, {790, 579}, "DAILY TASK", 50);
    button(frame.cross, [this] { close(); }, {0.3f});
    time = timerBox(mainLayer, {665, 520}, {195, 51});
    text(time->parent(), "New Tasks in:", left(-25, 3), 29, {171, 29},
         {.colour = CMNTextColor, .anchor = {1, 0.5f}, .align = Align::Right});
    addChest();
    slice(mainLayer, "JQ1_RE_CMN_FB_Inner.png", {568, 230}, {713, 340});
    byVideo = key::isDailyChallangeCollectFromDiamond || getDiamond() < changePrice;
    for (int slot = 0; slot < DailyTaskSlots; ++slot) addRow(slot);
    showChest(0);
    update(0);
    openMoreGames(this);
  }

  // ---- the chest for all three

  void addChest() {
    Node* back = picture(mainLayer, "DC_MainBoxProgress.png", {523, 462}, {.z = 1});
    all = fillBar(back, "DC_MainBoxProgressUP.png");
    for (const float third : {1 / 3.0f, 2 / 3.0f}) picture(back, "DC_MainBoxProgressUPLine.png", {0, 0, third, 0.5f});
    text(mainLayer, "Finish 3 Tasks To Claim This Reward", {568, 422}, 29, {449, 29}, {.colour = {175, 110, 89}});
    chest = figure(mainLayer, "ChestBox", {840, 430}, {.scale = 0.39f, .z = 1});
    chest->setSkin("default");
    button(chest, [this] {
      if (claimed() < DailyTaskSlots) goodsBubble(mainLayer, {795, 535}, chestGoods());
    });
  }

  // Read by both the bubble and the gift, so what is promised is what is paid.
  static Gifts chestGoods() {
    return {{goods::InfiniteLives, 15}, {goods::InfiniteNoBurn, getEventRDINFTimeABMaxValue()}};
  }

  static int claimed() {
    int count = 0;
    for (int slot = 0; slot < DailyTaskSlots; ++slot) count += dailyTaskIn(slot).claimed;
    return count;
  }

  void showChest(float seconds) {
    const int count = claimed();
    // Made a float before dividing: one claimed task of three gives 33.3 percent.
    all->run(progressTo(seconds, float(count) * 100 / DailyTaskSlots));
    chest->setAnimation(0, count == DailyTaskSlots ? "ChestOpen_Idle" : "Chest_ClosedIdle", true);
  }

  // The gift pays out when it opens: so it does now, though it shows itself only once the coins have flown.
  void openChest() {
    raiseAchivment(achievement::DailyTasks);
    Node* gift =
        openGift(this, 100, screens::Gift, chestGoods(), {.event = "Daily Task", .box = "ChestBox", .skin = "default"});
    gift->visible = false;
    gift->run(sequence(wait(0.8f), show()));
    mainLayer->run(wait(1));
  }

  // ---- the tasks

  void addRow(int slot) {
    Row& row = rows[size_t(slot)];
    row.ground = slice(mainLayer, "JQ1_RE_CMN_FB_Panel.png", {568, 339 - 110 * slot}, {696, 105});
    row.task = row.ground->add();
    // Lies at the same place as the change button below; showTask makes at most one of them
    // visible.
    row.claim = textButton(row.ground, "JQ1_RE_CMNBtn1.png", right(-96), {153, 86}, "Claim", 35);
    row.change = slice(row.ground, "JQ1_RE_CMNBtn4.png", right(-96), {153, 86});
    text(row.change, "Refresh", mid(0, -13), 28, {135, 30}, {.buttonStyle = 4});
    row.video = picture(row.change, "JQ1_RE_WatchAdIcon.png", top(0, -24), {.fit = 48});
    Common::addVideoButtonEffect(row.video);
    row.diamond = picture(row.change, getBoosterIMGBig(goods::Diamonds, true), top(-13, -25), {.fit = 42});
    row.price = text(row.change, format("%d", changePrice), top(22, -25), 39, {40, 40}, {.buttonStyle = 4});
    button(row.claim, [=, this] { claim(slot); }, {0});
    button(row.change, [=, this] { change(slot); }, {0.3f, 0.2f});
    showTask(slot);
  }

  void showTask(int slot) {
    Row& row = rows[size_t(slot)];
    const DailyTaskState now = dailyTaskIn(slot);
    row.ground->setPicture(now.claimed ? "JQ1_RE_CMN_FB_Disable.png" : "JQ1_RE_CMN_FB_Panel.png");
    row.claim->visible = now.reached && !now.claimed;
    // isOtherTaskLeft guards replaceDailyTask, which needs another kind to draw from.
    row.change->visible = !now.reached && isOtherTaskLeft(slot);
    row.video->visible = byVideo;
    row.diamond->visible = row.price->visible = !byVideo;

    constexpr Color4B grey{89, 89, 89};
    const Color4B colour = now.claimed ? grey : CMNTextColor;
    const Ink ink{.colour = colour, .anchor = {0, 0.5f}, .align = Align::Left};
    Node* task = row.task;
    task->removeChildren();
    picture(task, now.task.icon, {55, 52});
    text(task, now.task.title, {112, 87}, 35, {265, 35}, ink);
    text(task, now.task.words, {112, 60}, 25, {260, 25},
         {.colour = now.claimed ? Color4B{141, 141, 141} : Color4B{175, 110, 89},
          .anchor = {0, 0.5f},
          .align = Align::Left});
    Node* back = picture(task, now.claimed ? "DC_ProgrBackDisa.png" : "DC_ProgrBack.png", {232, 27});
    // The value is capped at the target, so this stays within 100. Whole numbers round down, 37 of
    // 200 giving 18.
    if (!now.claimed) fillBar(back, "DC_ProgrFill.png")->setPercent(float(now.value * 100 / now.task.target));
    text(back, format("%d/%d", now.value, now.task.target), mid(0, 1), 32, {150, 32},
         {.outline = {0, 0, 0}, .width = 2});
    row.coin = picture(task, now.claimed ? "DC_CoinDisable.png" : getBoosterIMGBig(goods::Coins, false), {412, 52},
                       {.fit = 70});
    text(task, format("%d", dailyTaskCoins), {452, 52}, 35, {70, 35}, ink);
    if (now.claimed) picture(task, "DC_RightSign.png", {610, 52});
  }

  bool takesPrize() override {
    for (int slot = 0; slot < DailyTaskSlots; ++slot)
      if (const auto task = dailyTaskIn(slot); task.reached && !task.claimed) {
        claim(slot);
        return true;
      }
    return false;
  }

  void claim(int slot) {
    // Written first because showTask, showChest and claimed() below read it.
    key::FirstTimeComplet(slot) = true;
    // Comes before showTask, which removes the coin picture passed here.
    give(goods::Coins, dailyTaskCoins, rows[size_t(slot)].coin, this);
    showTask(slot);
    showChest(0.4f);
    if (claimed() == DailyTaskSlots) openChest();
    // This claim may have been the last thing that held back a new day. If so, the new tasks are
    // drawn now; otherwise renewDailyTasks returns false and the rows stay as they are.
    once(1, "new tasks", [this] {
      if (!renewDailyTasks()) return;
      // The renewal has given back the change for diamonds, so the balance alone decides.
      byVideo = getDiamond() < changePrice;
      showTasks();
      showChest(0);
    });
  }

  void showTasks() {
    for (int slot = 0; slot < DailyTaskSlots; ++slot) showTask(slot);
  }

  // ---- another task instead

  void change(int slot) {
    if (byVideo) {
      waiting = slot;
      // A flag already set stands for a video whose change is still to come: no second one is
      // shown, and the next update makes the change.
      if (!changeWatched) demoClass::showVideoAd(changeWatched.key);
      return;
    }
    // byVideo was set at an earlier moment, and the diamonds may have been spent since.
    if (getDiamond() < changePrice)
      return void(openMessage(this, "You do not have enough diamond to refresh this daily task"));
    key::isDailyChallangeCollectFromDiamond = byVideo = true;
    DiamondDeductEffect(rows[size_t(slot)].diamond, this, changePrice);
    replace(slot, 0.9f);
  }

  void update(float) override {
    time->setText(timeText(secondsToMidnight(), TimeForm::HoursSeconds));
    // A slot must be waiting before the flag is taken. The exchange clears the slot, so one video
    // makes one change.
    if (waiting >= 0 && take(changeWatched)) replace(std::exchange(waiting, -1), 0);
  }

  // The row folds, and opens with the new task.
  void replace(int slot, float after) {
    // The task changes in the settings at once, while the row keeps the old one on view until it
    // has folded.
    replaceDailyTask(slot);
    SC9Sprite* ground = rows[size_t(slot)].ground;
    const Vec2 at = ground->position;
    const auto fold = [=](float seconds, float height, float shift) {
      return together(scaleTo(seconds, {1, height}), moveTo(seconds, at + Vec2{0, shift}));
    };
    // showTasks runs while the row is folded to a fifth of its height, and redraws every row
    // because byVideo may have changed. With a wait of 0.9 the new text is in place after 1.1
    // seconds. place(at) then puts the row back at its own spot before it opens.
    ground->run(sequence(wait(after), fold(0.2f, 0.2f, -55), call([this] { showTasks(); }), place(at),
                         fold(0.1f, 0.5f, 25), fold(0.1f, 1, 0)));
    picture(ground, "DC_RefreshGlow.png", mid(0, 2), {.z = -1, .opacity = 0})
        ->run(sequence(wait(after + 0.25f), fadeTo(0.3f, 255), fadeTo(0.3f, 50), fadeTo(0.3f, 255), fadeTo(0.3f, 0),
                       removeSelf()));
    // The folding itself takes 0.2 + 0.1 + 0.1 seconds, hence 0.4 on top of the wait.
    mainLayer->run(wait(after + 0.4f));
  }

  std::array<Row, DailyTaskSlots> rows{};
  Label* time = nullptr;
  ProgressTimer* all = nullptr;
  Skeleton* chest = nullptr;
  bool byVideo = false;
  int waiting = -1;  // the slot for whose change a video plays
};

const ListPopup<RZDailyChallange> listed{screens::DailyTasks};

}  // namespace
