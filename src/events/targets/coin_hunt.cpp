/*
 * Runs a week-long event in which the day index stored in CoinHuntWhichDay selects one task, whose
 * three targets belong to three prize boxes. While a level runs, the callbacks of door hand their
 * numbers to count, which adds those of the present task to gained. Winning the level moves gained
 * into the saved score through credit, so what is done in a level that isn't won leaves the score
 * as it was. The popup, the hub icon and door all measure that one score against today().bar.
 * activate has to store the day and clear the score before a new week is counted.
 */
#include <algorithm>
#include <array>

#include "core/events.h"
#include "core/goods/boosters.h"
#include "core/keys.h"
#include "core/progress/result.h"
#include "core/tags.h"
#include "core/ui/counter_panel.h"
#include "core/ui/widgets.h"
#include "engine/chance.h"
#include "engine/format.h"
#include "engine/this_run.h"
#include "events/kit/doors.h"
#include "events/kit/run.h"
#include "events/targets/boxes.h"
#include "play/level/win.h"

// For a week each month every day has a task of its own, with three boxes.

namespace {

constexpr int number = event::CoinHunt;
const Settings<bool, int> collected{"CoinHuntGift_%d"};
const Setting<int> score{"CoinHuntUserScore", anyCount};
const Setting<float> lastPercent{"CoinHuntSavedProgress", {0, 100}};

// The values double as indexes into days, since CoinHuntWhichDay is compared with them in count
// and used as an index in today. Both lists must keep the same order: Likes is 3, and days[3] asks
// for likes.
enum Task { Levels, Coins, Dishes, Likes, InstaServe, NoBurn, Customers };  // by the day
struct Day {
  const char* words;
  PrizeBar bar;
};
// Shared by all seven days, so the boxes can stand at fixed places whatever the targets are. The
// marks don't follow the ratio of the targets: 10 of 60 levels is about 17 percent, but its mark
// is 25. Must stay above days, whose initialisers read it.
const std::vector<float> marks{25, 55, 100};
// Every day needs three targets, because addBox reads indexes 0 to 2, and they must rise, because
// credit takes the last one as the cap.
const std::array<Day, 7> days{{{"Beat levels to get your reward!", {{10, 30, 60}, marks, collected}},
                               {"Earn coins to get your reward!", {{10000, 30000, 50000}, marks, collected}},
                               {"Earn dishes to get your reward!", {{200, 600, 1200}, marks, collected}},
                               {"Earn likes to get your reward!", {{25, 75, 150}, marks, collected}},
                               {"Use Insta Serve Booster to get your reward!", {{3, 10, 17}, marks, collected}},
                               {"Use No Burn Booster to get your reward!", {{3, 10, 17}, marks, collected}},
                               {"Serve customers to get your reward!", {{75, 225, 450}, marks, collected}}}};
const std::vector<Prize> prizes{{{{goods::InfiniteLives, 15}, {goods::Coins, 150}, {goods::InstaServe, 1}}},
                                {{{goods::InfiniteLives, 30}, {goods::MagicServe, 1}, {goods::InstaServe, 1}}},
                                {{{goods::InfiniteLives, 60},
                                  {goods::Coins, 300},
                                  {goods::MagicServe, 1},
                                  {goods::InstaServe, 1},
                                  {goods::NoBurn, 1}},
                                 2}};

// A stored day outside 0 to 6 falls back to the first entry, so the array is never read out of
// bounds.
const Day& today() {
  const int day = key::CoinHuntWhichDay;
  return days[day >= 0 && day < int(days.size()) ? size_t(day) : 0];
}

// ---- the popup

class CoinHuntEvent : public BoxesPopup {
 public:
  CoinHuntEvent()
      : BoxesPopup({.name = "CoinHuntEvent",
                    .event = "EV_WHunt_PA",
                    .path = "Events:CoinHunt:PA",
                    .tellsHub = true,
                    .tick = 0.25f},
                   {number, today().bar, score, lastPercent, prizes, "CoinHuntEventChest",
                    "Come back tomorrow for thrilling Tasks and exciting Rewards!", "EV_WHunt_RC",
                    "Events:CoinHunt:RewardCollect", true}) {}

 private:
  void build() override {
    loadAllEventTexturePack();
    add<CommonCDPanel>(1)->createBoostPanel();
    const Panel frame = panel(mainLayer, {568, 315}, {635, 589}, GetEventName(number));
    Node* scene = slice(mainLayer, "JQ1_RE_CMNInnerPart1.png", {568, 436}, {292, 196});
    picture(scene, format("CoinHunt_TargetBigIcon_Day%d.png", key::CoinHuntWhichDay.get()), mid());
    clock = timerBox(scene, bottom(15, 15), {146, 46});
    text(mainLayer, today().words, {568, 300}, 37, {520, 35}, {.colour = CMNTextColor});
    addBar();
    // The boxes must exist before refresh, which goes through chests and rays, and clock must be
    // set before update(0), which fills the label without waiting for the first tick.
    for (int each = 0; each < 3; ++each) addBox(each);
    addButtons(frame, {708, 518});
    refresh();
    update(0);
    moveInAppRope(this, {50, 0}, 0);
    mainLayer->setZ(1);  // what a box holds is read in front of the rope
  }

  void addBar() {
    Node* back = picture(mainLayer, "CHUNT_ProgressBackNew.png", {568, 200});
    ProgressTimer* bar = fillBar(back, "CHUNT_ProgressNew.png");
    // Maps a percentage to a point above the bar: on a bar 400 wide, 25 percent gives x = 100.
    const auto above = [bar](float percent) { return Vec2{bar->width() * percent / 100, bar->height() + 28}; };
    MSSprite* tick = picture(bar, "CHUNT_ProgressTickNew.png", above(lastPercent), {.z = 1});
    text(tick, format("%d", score.get()), mid(0, 8), 35, {85, 34}, {.outline = {14, 127, 46}, .width = 2});
    fill(bar);
    // lastPercent is read a second time here, after fill(bar). The first reading placed the tick,
    // this one is where it slides to after a second; taken before fill, both would be the same
    // point.
    tick->run(sequence(wait(1), moveTo(1, above(lastPercent))));
    picture(back, GetEventIconImage(number), left(5), {.fit = 60});
  }

  void addBox(int which) {
    constexpr float places[] = {482, 617, 795};
    const Vec2 at{places[which], 201};
    rays[which] = picture(mainLayer, "CHUNT_BoxRays.png", at, {.scale = 0.9f, .z = 1});
    // The turning goes on while the rays are hidden; refresh just switches their visibility.
    rays[which]->run(forever(rotateBy(10, 360)));
    chests[which] = picture(mainLayer, format("CHUNT_GiftBox%d_0.png", which), at, {.fit = 65, .z = 1});
    text(mainLayer, format("%d", boxes.bar.targets[size_t(which)]), at - Vec2{0, 47}, 27, {110, 25},
         {.colour = CMNTextColor});
    makeBox(chests[which], which, at + Vec2{0, 40});
  }

  void refresh() override {
    for (int each = 0; each < 3; ++each) {
      const bool ready = isReady(each);
      if (collected(each)) chests[each]->setPicture(format("CHUNT_GiftBox%d_1.png", each));
      rays[each]->visible = ready;
      // Acts just on a change: a ready chest that stands still starts to wobble, and a moving one
      // that is no longer ready is stopped. A chest already wobbling is left alone, so repeated
      // refreshes don't restart it.
      if (ready == chests[each]->idle()) wobble(chests[each], ready);
    }
    BoxesPopup::refresh();
  }

  static void wobble(Node* chest, bool on) {
    chest->stopActions();
    // Comes before the scale is read, as a wobble cut short leaves the chest stretched and s would
    // then start from a wrong size. The 65 matches the fit in addBox.
    AdjustScale1(chest, 65);
    const float s = chest->scale.x;
    // The random pause is drawn once, when the sequence is built, so each chest keeps its own
    // rhythm and they drift apart.
    if (on)
      chest->run(forever(sequence(scaleTo(0.2f, {s + 0.075f, s - 0.03f}), scaleTo(0.2f, {s - 0.03f, s + 0.075f}),
                                  scaleTo(0.2f, s), wait(chance::between(0.15f, 0.25f)))));
  }

  void update(float) override { showEventTime(clock, number); }

  MSSprite *chests[3] = {}, *rays[3] = {};
  Label* clock = nullptr;
};

const ListPopup<CoinHuntEvent> listed{screens::CoinHunt};

// ---- what it counts

int gained = 0;  // in the running level
const OfThisRun gainedRun{gained};

// Callers report whatever happened; amounts for other tasks than today's are dropped here.
void count(Task task, int amount) {
  if (key::CoinHuntWhichDay == task) gained += amount;
}
// Stops at the last target: on the coins day 49000 + 2500 is stored as 50000. gained is not
// cleared, which lets paidAgain add the same amount once more.
void credit() { score = std::min(score + gained, today().bar.targets.back()); }

void activate() {
  constexpr int weekBefore = 7;
  gained = 0;
  if (!opens(number)) return;
  // Open day 7 gives 0 and day 10 gives 3, the likes task. It is stored before today() is called
  // below, because today() reads this key.
  key::CoinHuntWhichDay = (GetEventOpenDay(number) - weekBefore) % int(days.size());
  today().bar.reset();
  lastPercent = 0;
  score = 0;
}

std::vector<EventGain> won(const Win& win) {
  count(Levels, 1);
  count(Coins, win.coins);
  // Adds 1 or 0, so No Burn counts once per won level, however often it was used in it.
  count(NoBurn, glv.hadBooster(booster::NoBurn));  // whoever paid for it
  credit();
  return {};
}

bool isWaiting() { return today().bar.waiting(score) >= 0; }

// At the hub's right edge, too.
void dress(Button* icon) {
  picture(icon, GetEventIconImage(number), mid(0, 4), {.fit = 60, .z = 1});
  SC9Sprite* panel = slice(icon, "RE2_UIT_CandyTimerPanel.png", bottom(0, 2), {100, 55}, {.z = 2});
  fillBar(picture(panel, "AllEventListScroll_IconCFEventUp.png", mid(0, 13)),
          "AllEventListScroll_IconCFEventScorePrg.png")
      ->setPercent(today().bar.percent(score));
  Label* time = text(panel, "", mid(0, -9), 25, {90, 25}, {.outline = {0, 76, 119}, .width = 2});
  MSSprite* mark = picture(icon, "UIT_Exclamation.png", corner(-10, -20), {.scale = 0.9f, .z = 3});
  mark->run(forever(sequence(scaleTo(0.2f, 1), scaleTo(0.2f, 0.9f), wait(0.5f))));
  // Captures the labels by value, as it goes on running after dress has returned. The bar's
  // percentage is not part of it and stays as it was when the icon was dressed.
  const auto show = [=](float) {
    showEventTime(time, number);
    mark->visible = isWaiting();
  };
  show(0);
  icon->every(0.5f, "hunt", show);
}

// The popup stays reachable after the event has ended for as long as a box is waiting; 0 means
// there is nothing to open.
const ListEvent door{{.event = number,
                      .activate = activate,
                      .waiting = isWaiting,
                      .popup = [] { return isRunning(number) || isWaiting() ? screens::CoinHunt : 0; },
                      .progress =
                          [] {
                            return Progress{today().bar.percent(score), score, today().bar.targets.back()};
                          },
                      .hubIcon =
                          [] {
                            return HubIcon{"AllEventListScroll_IconCFEventBack.png", 0.95f, dress};
                          },
                      .dish = [] { count(Dishes, 1); },
                      .customer =
                          [](const ServedCustomer& served) {
                            count(Customers, 1);
                            count(Likes, served.liked);
                          },
                      .booster =
                          [](int id) {
                            // Insta Serve is counted at each use, unlike No Burn, which won looks
                            // up at the end of the level.
                            if (id == booster::InstaServe) count(InstaServe, 1);
                          },
                      .won = won,
                      .paidAgain =
                          [] {
                            // On the coins day the level's coins are credited a second time: with
                            // 400 gained, a score of 1000 becomes 1400 on the win and 1800 here.
                            if (key::CoinHuntWhichDay == Coins) credit();
                          }}};

}  // namespace
