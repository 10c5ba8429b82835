/*
 * Shows the dish ladder as a scrolling track with a box per step and three tabs, the first for the
 * ladder's own prizes and the others for the bonus tracks. build creates the bar and the boxes
 * once; showTrack then fills them with the goods of the chosen tab. Shortly after opening, collect
 * starts a timed chain of unlock, present and pay, which repeats until no reached step is left.
 * The state itself lives in dishHarvest, so after climb the boxes and the bar have to be drawn
 * again.
 */
#include <algorithm>
#include <optional>

#include "core/events.h"
#include "core/goods/rewards.h"
#include "core/sound.h"
#include "core/tags.h"
#include "core/ui/counter_panel.h"
#include "core/ui/widgets.h"
#include "engine/format.h"
#include "events/services.h"
#include "events/targets/dish_harvest.h"
#include "events/targets/step_bar.h"

using namespace goods;

namespace {

using dishHarvest::steps;
constexpr int number = event::DishHarvest;
constexpr float column = 177;  // width of a step on the track
constexpr Size view{824, 340};
// Comes on top of the prize of step 25, see pay.
const Gifts grandPrize{{Coins, 1000}};

class DishHarvest_PAPopup : public TrackPopup {
 public:
  DishHarvest_PAPopup()
      : TrackPopup({.name = "DishHarvest_PAPopup",
                    .event = "EV_DH_PA",
                    .path = "Events:DishHarvest:PA",
                    .tellsHub = true,
                    .tick = 0.25f},
                   number,
                   {{{"Dish", "DHEvent_TabIcon0.png", "Dish Harvest"},
                     {"Premium", "DHEvent_TabIcon1.png", "Dish Harvest Premium"},
                     {"Diamond", "DHEvent_TabIcon2.png", "Diamond Harvest"}}},
                   dishHarvest::bonus) {}
  ~DishHarvest_PAPopup() override { eventRewards.isDHEventPAAutoOpen = false; }

 private:
  struct Box {
    Button* box;
    // Null until the first showTrack, which replaces this node each time to get rid of the former
    // tab's icons.
    Node* goods;  // on it
    MSSprite *lock, *tick, *sign, *glow;
  };

  void build() override {
    loadAllEventTexturePack();
    auto* counters = add<CommonCDPanel>(50);
    counters->createBoostPanel();
    counters->createHeartPanel();
    addWindow({568, 314}, {910, 593}, {163, 565}, {568, 535});
    slice(mainLayer, "NewSc9Pop_SubScriptionRCBack.png", {568, 455}, {850, 165});
    bar.emplace(mainLayer, At{568, 443},
                StepBar::Look{.back = "DHE_StartProgressBack.png", .fill = "DHE_StartProgres.png"},
                "DHE_StartProgressDish.png");
    for (const float x : {154.0f, 981.0f}) picture(mainLayer, "DHE_PALine.png", {x, 210});
    scroll = mainLayer->add<ScrollView>(0, -1, view, false);
    scroll->position = Vec2{568, 220} - view.centre();
    scroll->setInnerSize({column * steps, view.height});
    // Steps are added in order, so that step n is found at boxes[n - 1]. They and the bar must be
    // there before showTrack can run.
    for (int step = 1; step <= steps; ++step) addStep(step);
    scrollTo(dishHarvest::step(), 0.1f);
    showTab(0);
    mainLayer->run(sequence(wait(0.3f), call([this] { collect(); })));
  }

  void addStep(int step) {
    Node* track = scroll->inner();
    // Centre of the step's column: 88.5 for step 1, 265.5 for step 2.
    const float x = column * (float(step) - 0.5f);
    Box box{};
    box.box = pushButton(track, "DHE_PABox.png", {x, 126}, {}, {}, {.z = 1});
    box.tick = picture(box.box, "DHE_PARightMark.png", mid(0, 5), {.z = 3});
    box.lock = picture(box.box, "DHE_PALock.png", {-22, 20, 1}, {.z = 3});
    box.sign = picture(track, "DHE_PAProgUnselected.png", {x, 272}, {.z = 2});
    box.glow = picture(box.sign, "DHE_PAProgGlow.png", mid(), {.z = -1});
    box.glow->run(forever(rotateBy(2.5f, 360)));
    text(box.sign, format("%d", step), mid(0, 3), 40, {46, 40}, {.outline = {0, 102, 191}, .width = 2});
    if (step < steps) picture(track, "DHE_PAProgLine.png", {x + 29, 272}, {.anchor = {0, 0.5f}, .z = 1});
    // Captures the number and not the Box, whose address changes when the vector grows.
    button(box.box, [this, step] { explain(step); }, {0, 0.2f});
    boxes.push_back(box);
  }

  int stepsDone() const override { return dishHarvest::step() - 1; }
  Gifts goodsOf(int step) const {
    // A step beyond the last goes to prize on any tab, which returns an empty one there; the bonus
    // tracks have no entry for it. pay asks for it after step 25.
    if (tab == 0 || step > steps) return dishHarvest::prize(step).gifts;
    return dishHarvest::bonus[size_t(tab) - 1].prizes[size_t(step) - 1];
  }

  void showTrack() override {
    for (int step = 1; step <= steps; ++step) {
      Box& box = boxes[size_t(step) - 1];
      if (box.goods) box.goods->remove();
      box.goods = box.box->add<Node>(2);
      showGoods(box.goods, box.box->size(), goodsOf(step));
      showState(step);
    }
    bar->show(dishHarvest::progress(), goodsOf(dishHarvest::step()));
  }

  // One fills the box; several stand under each other, with their amounts at their right.
  static void showGoods(Node* parent, Size box, const Gifts& gifts) {
    const Ink ink{.colour = {255, 255, 53}, .outline = {160, 24, 0}, .width = 3};
    const float count = float(gifts.size());
    if (gifts.size() == 1) return goodsIcons(parent, gifts, {box.centre() + Vec2{0, 12}, {}, 100, {0, -50}, 42, ink});
    // The rows share 150 units and are centred as a group: with 4 goods each row is 37.5 high, and
    // the first stands 56.25 above the middle.
    const float height = 150 / count;
    goodsIcons(parent, gifts,
               {box.centre() + Vec2{-28, height * (count - 1) / 2}, {0, -height}, 0.85f * height, {58, 0}, 30, ink});
  }

  void showState(int step) {
    const Box& box = boxes[size_t(step) - 1];
    const bool done = step <= stepsDone();
    box.tick->visible = done;
    box.lock->visible = !done;
    // The step in progress glows but keeps its lock until it is paid. With all steps done, none
    // glows.
    box.glow->visible = step == stepsDone() + 1;
    box.sign->setPicture(done ? "DHE_PAProgSelected.png" : "DHE_PAProgUnselected.png");
  }

  void scrollTo(int step, float seconds) {
    const float room = column * steps - view.width;
    // Centres the step and converts that to a percentage of the scrollable width, 4425 - 824 =
    // 3601. Step 5 gives 384.5 / 3601, about 10.7. Steps near the ends can't be centred and would
    // give values below 0 or above 100, hence the clamp.
    scroll->scrollTo(std::clamp(100 * (column * (float(step) - 0.5f) - view.width / 2) / room, 0.0f, 100.0f), seconds);
  }

  void explain(int step) {
    if (step <= stepsDone()) return;
    const Box& box = boxes[size_t(step) - 1];
    // The box lies in the scrolled track and the bubble on mainLayer, so the position is converted
    // by way of world coordinates.
    goodsBubble(mainLayer, mainLayer->toLocal(box.box->worldPosition()) + Vec2{0, 60}, goodsOf(step),
                "Serve more dishes to unlock this stage!");
    shake(box.lock);
  }
  static void shake(Node* lock) {
    // A tap while the lock is still moving is ignored, so shakes don't pile up, nor does one
    // disturb a running unlock.
    if (!lock->idle()) return;
    lock->run(sequence(scaleTo(0.15f, 1.25f), repeat(4, sequence(rotateTo(0.1f, -10), rotateTo(0.1f, 10))),
                       together(rotateTo(0.15f, 0), scaleTo(0.15f, 1))));
  }

  // ---- the steps that are reached are paid by themselves, one after the other

  void collect() {
    const int step = dishHarvest::step();
    // The chain ends here when no step is reached or another tab is shown. A step left unpaid
    // stays reached.
    if (tab != 0 || !dishHarvest::isReached()) return;
    unlock(boxes[size_t(step) - 1].lock);
    // The step is captured by value, so present and pay handle the one that was unlocked. With a
    // total of 250 at step 1, steps 1 and 2 are paid in turn, and the chain stops at step 3 with
    // 37 of 200.
    mainLayer->run(sequence(wait(0.5f), call([=, this] { present(step); }), wait(0.5f), call([=, this] { pay(step); }),
                            wait(1.1f), call([this] { collect(); })));
  }

  static void unlock(MSSprite* lock) {
    // Lasts 0.9 seconds in all, just short of the 1.0 after which pay hides the lock through
    // showState.
    lock->run(sequence(rotateBy(0.1f, -10), rotateBy(0.1f, 10), call([=] { lock->setPicture("DHE_PAUnLock.png"); }),
                       together(jumpBy(0.35f, {0, 50}, 100), rotateTo(0.15f, 15)),
                       together(moveBy(0.35f, {0, -150}), fadeOut(0.35f), scaleTo(0.35f, 1.1f)), hide()));
  }

  void present(int step) {
    scrollTo(step, 0.01f);
    playSound("OFFER-POPUP-SPARKLE.mp3");
    for (const char* blast : {"RD_OfferBlast1.plist", "RD_OfferBlast2.plist"})
      sparks(scroll->inner(), blast, boxes[size_t(step) - 1].box->position, 100)->restart();
  }

  void pay(int step) {
    const Prize& prize = dishHarvest::prize(step);
    // The ladder moves on before the goods are given and before anything is redrawn: showState and
    // the bar read the new step, so this one gets its tick and the next one its glow.
    dishHarvest::climb();
    addCards(prize);
    for (const auto& [code, amount] : prize.gifts) give(code, amount, boxes[size_t(step) - 1].box, this);
    report(format("EV_DH_RC_Level%d", step), format("Events:DishHarvest:Reward_Level%d", step));
    showState(step);
    if (step < steps) showState(step + 1);
    bar->show(dishHarvest::progress(), goodsOf(step + 1));
    sparks(mainLayer, "MSPlayBlast.plist", bar->back->position, 100)->restart();
    if (step == steps) {
      report("EV_DH_RC_GrandPrize", "Events:DishHarvest:Reward_GrandPrize");
      award(this, {grandPrize}, {.event = GetEventName(number)});
    }
  }

  std::vector<Box> boxes;
  std::optional<StepBar> bar;
  ScrollView* scroll = nullptr;
};

const ListPopup<DishHarvest_PAPopup> listed{screens::DishHarvest};

}  // namespace
