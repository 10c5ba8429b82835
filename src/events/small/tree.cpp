/*
 * Gathers flowers from marked customers and trades them for five boxes, each of which adds a part
 * to the tree. During a level the flowers stay in a plain variable; a win adds them to the stored
 * score. isBoxFull() compares that score with the target of the next box, and claim() raises
 * boxesTaken and pays. When the prize has been received, grow() reads the raised count and drops
 * the new part into place. started separates the invitation from the tree and also decides whether
 * customers carry flowers.
 */
#include <algorithm>

#include "core/events.h"
#include "core/goods/playtime.h"
#include "core/settings.h"
#include "core/tags.h"
#include "core/ui/controls.h"
#include "core/ui/effects.h"
#include "core/ui/popup.h"
#include "core/ui/screen.h"
#include "core/ui/widgets.h"
#include "engine/format.h"
#include "engine/this_run.h"
#include "events/kit/doors.h"
#include "events/kit/idle.h"
#include "events/kit/prizes.h"
#include "events/kit/run.h"
#include "events/kit/start.h"

using namespace goods;

// Some customers carry a flower for the Christmas tree. Enough of them open boxes, and with each box the tree grows.

namespace {

constexpr int number = event::Tree;
constexpr const char* flower = "BPE_FlowerScore.png";

// The targets are totals, as the score isn't spent on a box: the second box needs 20 flowers more
// than the first. The marks are the percent of the bar's height at which the boxes stand.
const PrizeBar bar{{10, 30, 60, 100, 150}, {10, 30, 52, 73, 100}, {nullptr}};
const int minutes = getEventRDINFTimeABMidValue();
const Prize prizes[] = {
    {{{InfiniteLives, 10}, {InfiniteNoBurn, minutes}}},
    {{{InfiniteLives, 15}, {InstaServe, 1}, {InfiniteInstaCook, minutes}}},
    {{{InfiniteLives, 20}, {MagicServe, 1}, {InfiniteAutoServe, minutes}}},
    {{{InfiniteLives, 25}, {InstaServe, 1}, {InfiniteInstaCook, minutes}, {InfiniteAutoServe, minutes}}},
    {{{InfiniteLives, 30},
      {MagicServe, 1},
      {InstaServe, 1},
      {ExtraCustomer, 1},
      {InfiniteNoBurn, minutes},
      {InfiniteInstaCook, minutes},
      {InfiniteAutoServe, minutes}}}};

// Boxes are taken in order, so boxesTaken is at once the number taken and the index of the next
// one.
const Setting<int> score{"BPEventFlowerScore", anyCount},
    boxesTaken{"BPEventGiftBoxCollected", {0, int(bar.targets.size())}};
const Setting<bool> started{"BPEventStarted"};
const Setting<int> lastTruck{"BPEventActivateTruck"};

bool isBoxFull() {
  const int next = boxesTaken;
  // The bound is checked first: with five boxes taken, next is 5 and there is no such target. With
  // one taken and a score of 30 the second box is full.
  return next < int(bar.targets.size()) && score >= bar.targets[size_t(next)];
}

// ---- the invitation

// Down to the lower edge, also that of an unfolded phone.
void addTable(Node* parent, const char* image, float y) {
  MSSprite* table = picture(parent, image, {568, y});
  // How far the lower edge hangs above the screen's bottom. For a table 50 high at y 33 with a
  // HeightAdjust of 42 it is 33 - 25 + 42 = 50. The scale then becomes 2, and moving down by 25
  // leaves the upper edge where it was, at 58.
  const float gap = y - table->height() / 2 + HeightAdjust;
  if (gap <= 0) return;
  table->scale = {1, 1 + gap / table->height()};
  table->position.y -= gap / 2;
}

class TreeStart : public Popup {
 public:
  TreeStart()
      : Popup({.name = "BPE_StartPopup",
               .event = "EV_ChristmasTree_Start",
               .path = "Events:ChristmasTreeEvent:Start",
               .tellsHub = true,
               .tick = 0.25f,
               .backdrop = "BPE_PAPopupBG.png"}) {}

 private:
  void build() override {
    loadAllEventTexturePack();
    addTable(mainLayer, "BPE_StartPopupTable.png", 33);
    const Panel frame = panel(mainLayer, {572, 316}, {765, 465}, GetEventName(number), 50);
    frame.header->setSize({388, 82});
    // Placed after the header has its new size, because mid() is worked out from that size.
    frame.title->position = mid(0, 5).on(*frame.header);
    frame.title->setBox({350, 50});
    slice(frame.box, "JQ1_RE_CMNInnerPart2.png", {500, 220}, {395, 345});
    picture(mainLayer, "BPE_StartPopupDecorLight0.png", {782, 70})
        ->run(forever(sequence(animate(makeAnimation("BPE_StartPopupDecorLight%d.png", 0, 1, 0.5f)), wait(2))));
    constexpr Vec2 places[] = {{389, 247}, {166, 66}, {500, 117}, {447, 65}, {554, 50}};
    for (int i = 0; i < 5; ++i) picture(mainLayer, format("BPE_StartPopupDeco%d.png", i), places[i]);
    text(mainLayer, "Beat levels to Complete Christmas Tree and get cool rewards!", {690, 325}, 48, {368, 160},
         {.colour = CMNTextColor});
    clock = timerBox(mainLayer, {700, 425}, {185, 46});
    SC9Sprite* start = textButton(mainLayer, "JQ1_RE_CMNBtn1.png", {700, 195}, {250, 90}, "Start", 68);
    button(frame.cross, [this] { close(); }, {0.1f});
    button(
        start,
        [] {
          // Set before the tree opens. From here on popup() leads to the tree and customers may
          // carry flowers.
          started = true;
          hub::nextHintStep();
          hub::openPopup(screens::Tree);
        },
        {}, control::startOf(number));
    update(0);
  }

  void update(float) override { showEventTime(clock, number); }

  Label* clock = nullptr;
};

// ---- the tree

class TreePopup : public Popup {
 public:
  TreePopup()
      : Popup({.name = "BPE_PAPopup",
               .event = "EV_ChristmasTree_PA",
               .path = "Events:ChristmasTree:PA",
               .tellsHub = true,
               .tick = 0.25f}) {}

  void received() override { grow(); }

 private:
  void build() override {
    loadAllEventTexturePack();
    picture(mainLayer, "BPE_PAPopupBG.png", {568, 320});
    StringConvertToUpperCase(text(mainLayer, GetEventName(number), {564, 605}, 65, {540, 65},
                                  {.colour = {255, 242, 49}, .outline = {142, 49, 2}, .width = 3, .z = 5}));
    cook = figure(mainLayer, "Christmas2 PopUp Character", {218, 28}, {.scale = 1.23f});
    hideRoundBody(cook);
    addTable(mainLayer, "BPE_PATable.png", 6);
    // Six parts for five boxes: part 0 stands there from the start, and part n appears with the
    // n-th box. Part 5 has its own place, starAt.
    for (int part = 0; part < 6; ++part)
      tree[part] = picture(mainLayer, format("BPE_PAGiftBox_Tree%d.png", part), part < 5 ? treeAt : starAt,
                           {.z = 1, .hidden = part > boxesTaken});
    addBoxes();
    clock = timerBox(mainLayer, {150, 50}, {185, 46});
    clock->parent()->setZ(15);
    picture(clock->parent(), "BPE_TimerBackShadow.png", bottom(0, 9), {.z = -1});
    MSSprite* info = picture(mainLayer, "CMNEvent_Info.png", {40, 601}, {.z = 5});
    button(
        info, [this] { howToPlay(this, number); }, {0.2f, 0.3f}, control::TreeExplained);
    MSSprite* cross = closeCross(mainLayer);
    cross->setZ(5);
    button(cross, [this] { close(); }, {0.1f});
    update(0);
  }

  void addBoxes() {
    MSSprite* back = picture(mainLayer, "BPE_PAProgressBack.png", {966, 315});
    ProgressTimer* filled = fillBar(back, "BPE_PAProgress.png");
    // Together these make the bar fill upwards from its lower edge.
    filled->midpoint = {0.5f, 0};
    filled->change = {0, 1};
    filled->setPercent(bar.percent(score));
    for (int i = 0; i < 5; ++i) {
      const float share = bar.marks[size_t(i)] / 100;
      const bool last = i == 4;
      // The marks become shares of the height, 52 percent to 0.52. The last box stands at the very
      // top and is set lower, and it gets no point on the bar.
      boxes[i] = picture(back, imageOf(i), last ? At{98, -20, 0, 1} : At{93, -10, 0, share},
                         {.anchor = {0.5f, 0}, .scale = 0.9f, .z = 1});
      if (!last) picture(filled, "BPE_PAProgressPoint.png", {0, 0, 0.5f, share});
      text(back, format("%d", bar.targets[size_t(i)]), {filled->width() / 2 + 14, last ? -20.0f : 30.0f, 0.5f, share},
           40, {85, 40}, {.colour = CMNTextColor, .anchor = {0, 0.5f}, .align = Align::Left});
      // A tap counts on the next box alone, so one that is taken or still ahead does nothing.
      button(boxes[i], [this, i] {
        if (i == boxesTaken && isBoxFull()) claim();
      });
    }
    wobble();
  }

  // The comparison prints as 0 or 1 and so picks the closed or the open picture. The last box has
  // a set of its own.
  static std::string imageOf(int box) { return format("BPE_PAGiftBox%d_%d.png", box == 4 ? 1 : 2, box < boxesTaken); }

  // boxesTaken is a valid index here, as isBoxFull() is false once the five are taken.
  void wobble() {
    if (isBoxFull())
      boxes[boxesTaken]->run(
          forever(sequence(scaleTo(0.1f, {1.2f, 0.8f}), scaleTo(0.1f, {0.8f, 1.2f}), scaleTo(0.1f, 1), wait(1))));
  }

  bool takesPrize() override {
    if (!isBoxFull()) return false;
    claim();
    return true;
  }

  // Call it when isBoxFull() holds, as both callers check. The wobble may stop halfway, so the
  // scale is put back to the 0.9 of addBoxes(). The count is raised before the award, and grow()
  // relies on that.
  void claim() {
    const int box = boxesTaken;
    boxes[box]->stopActions();
    boxes[box]->scale = 0.9f;
    boxesTaken = box + 1;
    award(this, prizes[box], {.event = GetEventName(number)});
  }

  // By one part, which falls into its place.
  void grow() {
    // claim() has already raised the count: after the first box it is 1, so box 0 changes its
    // picture and part 1 comes down.
    const int part = boxesTaken;
    boxes[part - 1]->setPicture(imageOf(part - 1));
    const Vec2 end = tree[part]->position;
    // Lifted by 800 before it is made visible, so it doesn't flash up in its final place.
    tree[part]->position = end + Vec2{0, 800};
    tree[part]->visible = true;
    tree[part]->run(moveTo(0.65f, end));
    ParticleSystem* stars = sparks(mainLayer, "CMN_BoosterParticle1.plist", treeAt + Vec2{0, 550}, 100);
    stars->restart();
    stars->run(sequence(bezierTo(0.65f, stars->position, treeAt + Vec2{-250, 150}, treeAt), removeSelf()));
    // Part and stars take 0.65 s, so the next box, if the score already fills it, starts to wobble
    // just after they have landed.
    mainLayer->run(sequence(wait(0.7f), call([this] { wobble(); })));
  }

  void update(float) override {
    showEventTime(clock, number);
    moveSometimes(cook, 3);
  }

  static constexpr Vec2 treeAt{550, 356}, starAt{625, 93};
  MSSprite *tree[6] = {}, *boxes[5] = {};
  Skeleton* cook = nullptr;
  Label* clock = nullptr;
};

const ListPopup<TreeStart> listedStart{screens::TreeStart};
const ListPopup<TreePopup> listed{screens::Tree};

// ---- what it counts

int flowers = 0;  // of the running level
const OfThisRun flowersRun{flowers};

void activate() {
  // Stands before the early return, so that leftover flowers are dropped whether or not a new run
  // opens.
  flowers = 0;
  if (!opensOnNewTruck(number, lastTruck)) return;
  score = 0;
  boxesTaken = 0;
  started = false;
}

int popup() {
  // A full box keeps the popup open to the player after the event has ended.
  if (!isRunning(number) && !isBoxFull()) return 0;
  return started ? screens::Tree : screens::TreeStart;
}

// Customers get a flower while the event is started and the score is below 150, the last target.
// served.mark counts from 0, and the flower is the one mark in the list, so a customer who carried
// it adds 1.
const ListEvent door{
    {.event = number,
     .activate = activate,
     .waiting = isBoxFull,
     .popup = popup,
     .marks = [] { return started && score < bar.targets.back() ? CustomerMarks{{flower}} : CustomerMarks{}; },
     .customer = [](const ServedCustomer& served) { flowers += served.mark == 0; },
     .badge =
         [] {
           return started ? LevelBadge{flower, flowers, bottom(0, 35)} : LevelBadge{};
         },
     .won = [](const Win&) -> std::vector<EventGain> {
       if (flowers == 0) return {};
       // Reached for won levels alone, so the flowers of a lost one don't count. The score isn't
       // capped and may pass 150.
       score += flowers;
       return {{"AEGift_PlantFlower.png", flowers}};
     }}};

}  // namespace
