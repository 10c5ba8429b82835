/*
 * Deals three different exercises for a day, keeps them in numbered settings and pays for each one
 * that is seen through. drawHappinessGoals, called when a new day begins, writes the kind and
 * clears the done flag of each slot. The list popup reads both when it is built. Its button opens
 * a countdown, and only the countdown's end calls back into the list, which then saves, pays and
 * greys the row.
 */
#include "hub/goals/happiness.h"

#include <algorithm>
#include <array>
#include <functional>
#include <numeric>
#include <utility>

#include "core/goods/rewards.h"
#include "core/settings.h"
#include "core/tags.h"
#include "core/ui/controls.h"
#include "core/ui/counter_panel.h"
#include "core/ui/popup.h"
#include "engine/chance.h"
#include "engine/format.h"
#include "hub/services.h"

// Three small exercises a day, for the player's own good.

namespace {

struct Goal {
  const char* words;
  int seconds;
};
// The place in this table is what the settings hold, and it also picks the icon: entry 0 goes with
// RZ1_HG_Icon_1.png. A row put in the middle would change exercises already dealt and shift the
// icons.
constexpr Goal table[] = {
    {"Breathe deeply for 30 seconds", 30}, {"Think 3 things you're grateful for", 10},
    {"Laugh for 10 seconds", 10},          {"Think about 3 of your close friends", 15},
    {"Think about your parents", 15},      {"Think about your favourite food", 10},
    {"Think about your loved ones", 10},   {"Name 2 things that motivates you", 15},
};
constexpr int kinds = int(std::size(table)), slots = 3, coinsEach = 100;

// The value indexes the table unchecked, so it has to stay within 0 and 7.
const Settings<int, int> kindIn{"HappinessGoal_%d", {0, kinds - 1}};
const Settings<bool, int> done{"HappinessGoalFirstTimeComplet_%d"};

// Counts one of them down. Closed before its end it changes nothing.
class Exercise : public Popup {
 public:
  Exercise(const Goal& goal, std::function<void()> finished)
      : Popup({.name = "", .onBegan = true, .tick = 1}), goal(goal), finished(std::move(finished)) {}

 private:
  void build() override {
    slice(mainLayer, "Sc9Pop_BG.png", {568, 352}, {485, 337});
    text(mainLayer, goal.words, {568, 397}, 45, {350, 104}, {.colour = CMNTextColor});
    MSSprite* clock = picture(mainLayer, "RZ1_HG_Clock_TimePanel.png", {574, 258});
    picture(clock, "RZ1_HG_Clock.png", left(25, 8));
    time = text(clock, format("%d", remaining), mid(20), 40, {120, 41}, {.colour = {55, 43, 0}});
    button(picture(mainLayer, "RZ1UI_Com_CloseNew.png", {789, 501}), [this] { close(); });
  }

  // From 10 the label runs 9, 8 and so on down to 0, and the tick after that ends the exercise, so
  // the 0 is still seen.
  void update(float) override {
    if (remaining > 0) return time->setText(format("%d", --remaining));
    // Ticks stop first, so that none can come while the popup closes and pay a second time.
    updateEvery(1, false);
    finished();
    close();
  }

  // Has to refer to an entry of the table, which outlives the popup. It stands before remaining,
  // which takes its first value from it.
  const Goal& goal;
  const std::function<void()> finished;
  int remaining = goal.seconds;
  Label* time = nullptr;
};

class RZHappinessGoal : public Popup {
 public:
  RZHappinessGoal() : Popup({.name = "RZHappinessGoal", .onBegan = true, .tellsHub = true}) {}

 private:
  void build() override {
    add<CommonCDPanel>(50);
    SC9Sprite* box = slice(mainLayer, "Sc9Pop_BG.png", {568, 295}, {777, 517});
    SC9Sprite* plate = slice(box, "Sc9Pop_TitleBack.png", top(0, -21), {465, 100}, {.anchor = {0.5f, 0}});
    StringConvertToUpperCase(text(plate, "Happiness Goals", mid(0, -8), 50, {270, 50}, {.colour = {76, 156, 72}}));
    for (int slot = 0; slot < slots; ++slot) addGoal(slot);
    button(picture(mainLayer, "RZ1UI_Com_CloseNew.png", {930, 540}), [this] { close(); }, {0.2f});
  }

  void addGoal(int slot) {
    const int kind = kindIn(slot);
    Row& row = rows[size_t(slot)];
    MSSprite* ground = picture(mainLayer, "RZ1_HG_MainPanel.png", {568, 430 - 140 * slot});
    picture(ground, format("RZ1_HG_Icon_%d.png", kind + 1), left(61, 1));
    const Ink ink{.colour = CMNTextColor, .anchor = {0, 0.5f}, .align = Align::Left};
    text(ground, table[kind].words, left(115), 35, {250, 80}, ink);
    row.coin = picture(ground, "RZ1_HG_CoinICON.png", right(-290));
    text(ground, format("%d", coinsEach), right(-262), 33, {60, 33}, ink);
    row.ready = slice(ground, "Sc9Pop_BlueBTN.png", right(-105), {200, 89});
    row.label = text(row.ready, "Ready", mid(0, 3), 41, {140, 41}, {.outline = {0, 68, 134}, .width = 2});
    // Needs row.ready and row.label, so it comes after both are set.
    if (done(slot)) showDone(slot);
    button(
        row.ready, [=, this] { begin(slot); }, {}, slot == 0 ? control::HappinessGoal : -1);
  }

  void begin(int slot) {
    // A finished row keeps its button, so this check is what stops a second payment.
    if (done(slot)) return;
    openPopup<Exercise>(this, 100, -1, table[kindIn(slot)], [=, this] { finish(slot); });
    if (slot == 0) hub::hintCallback();
  }

  void finish(int slot) {
    done(slot) = true;
    give(goods::Coins, coinsEach, rows[size_t(slot)].coin, this);
    incDailyChallangeValue(daily::CoinsEarned, coinsEach);
    showDone(slot);
  }

  void showDone(int slot) {
    const Row& row = rows[size_t(slot)];
    row.ready->setPicture("Sc9Pop_GrayBTN.png");
    row.label->setText(MultiLanguage("Done"));
    row.label->setOutline({27, 34, 35}, 2);
  }

  struct Row {
    MSSprite* coin;
    SC9Sprite* ready;
    Label* label;
  };
  std::array<Row, slots> rows{};
};

const ListPopup<RZHappinessGoal> listed{screens::HappinessGoals};

}  // namespace

void drawHappinessGoals() {
  std::array<int, kinds> all;
  std::iota(all.begin(), all.end(), 0);
  // Shuffling all eight and taking the first three can't give one twice: 5, 2, 7, 0 and so on
  // deals 5, 2 and 7.
  chance::shuffle(all);
  for (int slot = 0; slot < slots; ++slot) {
    kindIn(slot) = all[size_t(slot)];
    done(slot) = false;
  }
}
