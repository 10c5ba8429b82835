/*
 * Runs an event with three independent rows of presents, each of which begins again when its steps
 * run out. One stored count per row tells how many steps are taken, and from it follows which
 * boxes are shown and which one has the button. A free step is claimed as soon as its button is
 * pressed; a video or a purchase is merely started there, and the popup's tick picks up the
 * result. The count goes up first, then the boxes move and the strip is built anew from it.
 */
#include <array>

#include "bridge/host.h"
#include "bridge/state.h"
#include "core/events.h"
#include "core/goods/offers.h"
#include "core/goods/timers.h"
#include "core/settings.h"
#include "core/tags.h"
#include "core/ui/controls.h"
#include "core/ui/counter_panel.h"
#include "core/ui/flourish.h"
#include "events/kit/doors.h"
#include "events/kit/run.h"
#include "events/targets/tracks.h"
#include "hub/services.h"

using namespace goods;

// Three rows of presents without an end. Each must be taken before the next one: most are free, some cost a video or
// money.

namespace {

constexpr int number = event::EndlessTreasure;
constexpr const char* video = "WatchAdFreeETTressure";

struct Step {
  enum Way { Free, Video, Money } way;
  Offer offer;  // of what is free only the goods count
  // Given on top of the goods; in the table below only Money steps have any.
  int cards = 0;
};
// The count runs on past the end of the steps and is wrapped only when read. In a row of 14 steps,
// 15 taken means 15 % 14 = 1, so the second step comes next.
struct Row {
  Setting<int> taken;
  std::vector<Step> steps;  // over and over again

  // Returns a reference into rows, which lives as long as the program. addButton() keeps such a
  // reference and deliver() compares addresses, so returning a copy would break both. The steps
  // must not be empty, since the remainder by zero is undefined.
  const Step& at(int place) const { return steps[size_t(place) % steps.size()]; }
  const Step& next() const { return at(taken); }
};
using enum Step::Way;
// Each Money step has a product number of its own, across all three rows. update() stops at the
// first step whose product was bought, so with a number used twice the later step would not get
// its turn.
const std::array<Row, 3> rows = {{
    {{"ETEventCount", anyCount},
     {{Free, {0, "", {{Coins, 100}}}},
      {Video, {0, "", {{InfiniteLives, 15}}}},
      {Money, {31, "$ 0.99", {{Diamonds, 120}, {InstaServe, 1}, {DoubleCoin, 1}}}},
      {Free, {0, "", {{NoBurn, 1}}}},
      {Free, {0, "", {{Diamonds, 5}}}},
      {Video, {0, "", {{MagicServe, 1}}}},
      {Money, {32, "$ 1.99", {{Diamonds, 320}, {MagicServe, 2}, {InstaCook, 2}, {InfiniteLives, 30}}}, 1},
      {Free, {0, "", {{Coins, 200}}}},
      {Free, {0, "", {{Candy, 2}}}},
      {Money, {33, "$ 4.99", {{Diamonds, 950}, {InstaServe, 3}, {MagicServe, 3}, {InfiniteLives, 60}}}, 2},
      {Free, {0, "", {{Diamonds, 10}}}},
      {Video, {0, "", {{InstaCook, 1}}}},
      {Money,
       {34, "$ 9.99", {{Diamonds, 1700}, {InstaServe, 5}, {MagicServe, 5}, {AutoServe, 5}, {InfiniteLives, 120}}},
       3},
      {Free, {0, "", {{Diamonds, 20}}}}}},
    {{"ETBoosterEventCount", anyCount},
     {{Free, {0, "", {{DoubleCoin, 1}}}},
      {Money, {37, "$ 0.99", {{InstaCook, 2}, {NoBurn, 2}, {DoubleCoin, 2}}}},
      {Free, {0, "", {{ExtraCustomer, 1}}}},
      {Video, {0, "", {{InstaServe, 1}}}},
      {Money, {38, "$ 1.99", {{InstaCook, 3}, {NoBurn, 3}, {AutoServe, 3}, {MagicServe, 3}}}},
      {Free, {0, "", {{ExtraTime, 1}}}},
      {Free, {0, "", {{InfiniteInstaCook, 3}}}},
      {Money, {39, "$ 4.99", {{InstaCook, 6}, {NoBurn, 6}, {AutoServe, 6}, {InstaServe, 6}, {MagicServe, 6}}}, 1},
      {Video, {0, "", {{ExtraChance, 1}}}},
      {Free, {0, "", {{InfiniteAutoServe, 3}}}},
      {Money, {40, "$ 9.99", {{InstaCook, 12}, {NoBurn, 12}, {AutoServe, 12}, {InstaServe, 12}, {MagicServe, 12}}}, 2},
      {Free, {0, "", {{AutoServe, 1}}}}}},
    {{"ETDiamondEventCount", anyCount},
     {{Free, {0, "", {{Diamonds, 3}}}},
      {Money, {41, "$ 0.99", {{Diamonds, 150}}}},
      {Free, {0, "", {{Diamonds, 5}}}},
      {Video, {0, "", {{Diamonds, 5}}}},
      {Money, {42, "$ 1.99", {{Diamonds, 400}}}},
      {Free, {0, "", {{Diamonds, 10}}}},
      {Money, {43, "$ 4.99", {{Diamonds, 1150}}}, 1},
      {Video, {0, "", {{Diamonds, 10}}}},
      {Free, {0, "", {{Diamonds, 15}}}},
      {Money, {44, "$ 9.99", {{Diamonds, 2100}}}, 2},
      {Free, {0, "", {{Diamonds, 25}}}}}},
}};

const std::vector<BonusTrack> none;

// The popup, or the game, was closed before the store answered: it opens by itself and hands out the goods.
bool isPaidFor() {
  // Checks every Money step, not just the next ones, because the row may stand at another step by
  // the time the store answers. Handing out is left to update().
  for (const Row& row : rows)
    for (const Step& step : row.steps)
      if (step.way == Money && Setting<bool>{productFlag(step.offer.product)}) return true;
  return false;
}

class EndlessTressureEvent : public TrackPopup {
 public:
  EndlessTressureEvent()
      : TrackPopup({.name = "EndlessTressureEvent",
                    .event = "EV_ET_PA",
                    .path = "Events:EndlessTreasure:PA",
                    .tellsHub = true,
                    .tick = 0.25f},
                   number,
                   {{{"Treasure", "ETLeft_Icon0.png", "Endless Treasure"},
                     {"Booster", "ETLeft_Icon1.png", "Booster Treasure"},
                     {"Gems", "ETLeft_Icon2.png", "Gems Treasure"}}},
                   none) {}

  // claim() and deliver() have raised the count by then, but the boxes on the screen move only
  // now.
  void received() override { moveOn(); }

 private:
  static constexpr int inSight = 4;
  // Gives x = 275, 497, 719 and 941. moveOn() shifts the boxes by the same 222; if the two
  // differed, they would jump when the strip is rebuilt.
  static Vec2 placeOf(int place) { return {275 + 222 * float(place), 300}; }

  void build() override {
    add<CommonCDPanel>(50);
    addWindow({608, 320}, {930, 596}, {}, {608, 60});
    text(mainLayer, "Take one present after the other: more and better ones follow!", {608, 505}, 35, {800, 38},
         {.colour = CMNTextColor});
    // Has to exist before a tab is shown, as showTrack() empties and refills it.
    strip = mainLayer->add<Layer>();
    stars = sparks(mainLayer, "EndlessGiftRewardParticle.plist", placeOf(0), 10);
    showTab(0);
  }

  int stepsDone() const override { return 0; }
  const Row& row() const { return rows[size_t(tab)]; }

  // Places may reach past the last step, and at() wraps them: with 13 of 14 steps taken, the boxes
  // show the steps 13, 0, 1 and 2.
  void showTrack() override {
    strip->removeChildren();
    for (int place = 0; place < inSight; ++place) addBox(place, row().at(row().taken + place));
  }

  void addBox(int place, const Step& step) {
    SC9Sprite* box = slice(strip, place ? "JQ1_RE_CMNInnerPart1.png" : "JQ1_RE_CMN_FB_Panel.png", placeOf(place),
                           {210, 330}, {.scale = place ? 0.9f : 1});
    const Gifts& goods = step.offer.goods;
    // A single gift is drawn large. Several get one call each, so that placeIn() can set every
    // position.
    if (goods.size() == 1)
      goodsIcons(box, goods, {.first = {105, 225}, .fit = 100, .amountAt = {0, -66}});
    else
      for (size_t i = 0; i < goods.size(); ++i)
        goodsIcons(box, {goods[i]},
                   {.first = placeIn(i, goods.size()), .fit = 56, .amountAt = {0, -37}, .amountSize = 25});
    if (place == 0)
      addButton(box, step);
    else
      picture(box, "RZ1_UPlock.png", bottom(0, 45));
  }

  // Two beside each other; the odd one stands in the middle below.
  static Vec2 placeIn(size_t index, size_t count) {
    // Lines are 78 apart, and the top one rises by 38 with each further line, which keeps the
    // group about centred. Three gifts start at 205 + 38 = 243, with two at x 59 and 151; the
    // third is alone at x 105, y 165.
    const bool alone = index + 1 == count && count % 2;
    const float top = 205 + 38 * float((count - 1) / 2);
    return {105 + (alone ? 0.0f : index % 2 ? 46.0f : -46.0f), top - 78 * float(index / 2)};
  }

  void addButton(SC9Sprite* box, const Step& step) {
    constexpr Size size{190, 70};
    SC9Sprite* take = step.way == Money ? buyButton(box, step.offer, bottom(0, 45), size)
                                        : textButton(box, "JQ1_RE_CMNBtn1.png", bottom(0, 45), size, "Free", 42);
    if (step.way == Video) {
      moveWords(take, 27, {108, 42});
      Common::addVideoButtonEffect(picture(take, "JQ1_RE_WatchAdIcon.png", left(40, 3), {.fit = 56}));
    }
    // Only a free step is settled here; for the others update() waits for the outcome. The step
    // may be held by reference because it is an element of rows and outlives the button.
    const auto answer = [this, &step] {
      hub::nextHintStep();
      if (step.way == Free) return claim(row());
      if (step.way == Video)
        demoClass::showVideoAd(video);
      else
        demoClass::getInApp(step.offer.product);
    };
    button(take, answer, {0, 0.5f}, control::FreeTreasure);
  }

  // ---- taking

  void claim(const Row& from) {
    // Fetched before the count goes up, since next() would then already give the following step.
    const Step& step = from.next();
    from.taken += 1;
    award(this, {step.offer.goods, step.cards}, {.event = GetEventName(number)});
  }

  void update(float seconds) override {
    TrackPopup::update(seconds);
    // moveOn() keeps this layer busy for half a second, so nothing new is handed out while the
    // boxes still move.
    if (!mainLayer->idle()) return;
    // The way is checked first, so the video's result is asked for only when the row in view has a
    // Video step next.
    if (row().next().way == Video && take(video)) return claim(row());
    // Searches all rows, whichever tab is open. The return leaves any second purchase to a later
    // tick.
    for (const Row& each : rows)
      for (const Step& step : each.steps)
        if (step.way == Money)
          if (const auto goods = bought(step.offer)) return deliver(each, step, *goods);
  }

  // A purchase of an earlier run brings its goods, too, but no step.
  void deliver(const Row& from, const Step& step, const Gifts& goods) {
    // Both sides refer into rows, so equal addresses mean the very same step, not one with equal
    // contents.
    if (&from.next() == &step) from.taken += 1;
    addCards({.cards = step.cards});
    openCart(this, goods);
  }

  // The empty box hops away, and the others come nearer.
  void moveOn() {
    stars->restart();
    stars->run(sequence(wait(0.5f), call([this] { stars->stopEmission(); })));
    const auto boxes = strip->children();
    for (size_t i = 0; i < boxes.size(); ++i)
      boxes[i]->run(i == 0 ? together(jumpBy(0.5f, {-500, 0}, 150), fadeTo(0.5f, 0)) : moveBy(0.4f, {-222, 0}));
    // Waits until the longest move is over, then replaces all boxes. The former second box comes
    // back as the first, now with a button, and a new one appears at the end.
    mainLayer->run(sequence(wait(0.5f), call([this] { showTrack(); })));
  }

  Layer* strip = nullptr;
  ParticleSystem* stars = nullptr;
};

const ListPopup<EndlessTressureEvent> listed{screens::EndlessTreasure};

// From a run's end on the calendar tells when the next one begins.
void activate() {
  if (opens(number))
    for (const Row& row : rows) row.taken = 0;
  if (isRunning(number)) return setTimerStatus(slot::TreasureRests, false);
  // Lets the end of a run be noted once: the mark is cleared below, so later calls stop here and
  // do not push the stored time forward.
  if (!isEventActive(number, false)) return;
  SaveTimeCommon(slot::TreasureRests);
  setEventActive(number, false);
}

// A purchase still to be delivered opens the popup even without a run, because its update() is
// what hands out the goods. Whether the event is new depends on the first row alone.
const ListEvent door{{.event = number,
                      .activate = activate,
                      .waiting = isPaidFor,
                      .popup = [] { return isRunning(number) || isPaidFor() ? int(screens::EndlessTreasure) : 0; },
                      .isNew = [] { return rows[0].taken == 0; }}};

}  // namespace
