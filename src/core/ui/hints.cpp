/*
 * Runs the tutorial overlay: it darkens the screen around one or two holes, points a hand, shows a
 * speech bubble and decides whether a tap goes on, closes the lesson or skips all of them. build()
 * creates the parts once and parks them; ShowHint and ShowLikeHint first clear the last step
 * through HideHint, then place the parts and let the hand or prompt follow after a short delay.
 * The global hints record says which control may be tapped, and the Lesson node that holds the
 * parts resets it when the last overlay goes. The screen below hears of taps, closing and skipping
 * through HintHost.
 */
#include "core/ui/hints.h"

#include <algorithm>
#include <utility>
#include <vector>

#include "core/analytics.h"
#include "core/app_keys.h"
#include "core/events.h"
#include "core/goods/boosters.h"
#include "core/goods/timers.h"
#include "core/progress/level.h"
#include "core/progress/progress.h"
#include "core/progress/result.h"
#include "core/sound.h"
#include "core/tags.h"
#include "core/ui/controls.h"
#include "core/ui/effects.h"
#include "core/ui/layout.h"
#include "core/ui/open_alert.h"
#include "core/ui/popup.h"
#include "core/ui/screen.h"
#include "engine/clip.h"
#include "engine/director.h"
#include "engine/progress.h"
#include "engine/this_run.h"

Hints hints;
// Must stay below hints: globals of one file are constructed in the order they are defined, and
// this one refers to it.
const OfThisRun hintsRun{hints};

// With no lesson on, taps on any control pass; during one, just those on the control it names.
bool checkForHintTap(int identity) { return !hints.isHintAvailable || identity == hints.HintIdentity; }

// Searches depth first. A popup is asked for its own button before its children are walked, and as
// the search calls itself for each child, popups further down are asked too. Gives null when
// nothing matches, and doesn't look at visibility.
Node* controlOf(Node* screen, int identity) {
  if (auto* popup = dynamic_cast<Popup*>(screen))
    if (Node* button = popup->hinted(identity)) return button;
  for (Node* child : screen->children()) {
    const auto* sprite = dynamic_cast<ItemState*>(child);
    if (sprite && sprite->identity == identity) return child;
    if (Node* below = controlOf(child, identity)) return below;
  }
  return nullptr;
}

namespace {

// Holds all that an overlay shows. With the last one its lesson ends, whatever took it away: nothing would answer taps
// any more.
struct Lesson : Node {
  Lesson() { ++overlays; }
  void build() override { updateEveryFrame(); }
  // Hides the overlay while an alert is open. onTouchesBegan checks this same flag, so a hidden
  // lesson lets taps reach the alert.
  void update(float) override { visible = !OpenAlert::count; }
  ~Lesson() override {
    // When a new overlay is built before the old one is destroyed, the count falls from 2 to 1 and
    // the new lesson keeps its state.
    if (--overlays > 0) return;
    hints.isHintAvailable = hints.IsWalkThroughCreated = false;
    hints.SelectedHintActivity = hints.HintIdentity = -1;
  }
  static inline int overlays = 0;
};

constexpr const char* serveDishes = "Serve Dishes to complete level";
constexpr int darkness = 150;
constexpr float chefSize = 0.57f;  // 0.85 for the real one, whose head alone is seen: all of him would hide an order

// Steps of the first journey, told when they show and when the player skips them. A kitchen tells its own.
void reportShown() {
  struct Row {
    int activity, identity, step;
  };
  constexpr Row rows[] = {
      {lesson::Upgrades, control::Upgrade, journey::UpgradesTaught},
      {booster::NoBurn, control::chooseOf(booster::NoBurn), journey::NoBurnTaught},
      {booster::DoubleCoin, control::chooseOf(booster::DoubleCoin), journey::DoubleCoinTaught},
      {booster::MagicServe, control::Anywhere, journey::MagicServeTaught},
  };
  // A hint without a row here isn't reported. The closing 1 stands against the 2 that
  // reportSkipped sends for the same steps.
  for (const Row& row : rows)
    if (row.activity == hints.SelectedHintActivity && row.identity == hints.HintIdentity)
      AddStepForEvent(row.step, 0, 1);
}

// Reads the current lesson from hints, so it has to run before skipAllHints resets them.
void reportSkipped(HintHost::Kind host) {
  const int activity = hints.SelectedHintActivity, identity = hints.HintIdentity;
  const auto skipped = [](int step, int subStep) { AddStepForEvent(step, subStep, 2); };
  if (activity == booster::MagicServe && (identity == control::Anywhere || identity == control::fireOf(activity)))
    skipped(journey::MagicServeTaught, 2);
  if (host == HintHost::Kind::Hub) {
    if (activity == booster::DoubleCoin) skipped(journey::DoubleCoinTaught, 2);
    if (activity == booster::NoBurn) skipped(journey::NoBurnTaught, 2);
  }
  if (host == HintHost::Kind::LevelStart && activity == lesson::Upgrades) {
    if (identity == control::Upgrade || identity == control::FirstItem) skipped(journey::UpgradesTaught, 2);
    if (identity == control::ThirdItem) skipped(journey::UpgradesTaught, 4);
    if ((identity == control::BuyUpgrade || identity == control::LeaveUpgrades) &&
        (glv.upgradeItem == 1 || glv.upgradeItem == 2))
      skipped(journey::UpgradesTaught, 2);
  }
}

// Area shared by two boxes. Each side is cut off at 0 before multiplying: boxes apart by 10 and by
// 20 would otherwise yield 200 from two negative sides. An overlap of 40 by 20 gives 800.
float common(const Rect& a, const Rect& b) {
  const float width = std::min(a.right(), b.right()) - std::max(a.left(), b.left());
  const float height = std::min(a.top(), b.top()) - std::max(a.bottom(), b.bottom());
  return std::max(width, 0.0f) * std::max(height, 0.0f);
}

// Who skips the lesson about a booster still gets the ones that it would have given.
void grantSkippedBoosters(Node* parent) {
  const int activity = hints.SelectedHintActivity;
  if (std::ranges::count(booster::actingInLevel, activity)) {
    giveNewBooster(activity);
  } else if (activity == booster::Candy) {
    // An open candy popup handles the skip itself; the candies are given directly just when there
    // is none.
    if (auto* popup = parent->child<HintHost>(screens::Candy)) return popup->hintsSkipped();
    giveFirstCandies();
  }
}

}  // namespace

// ---- building

MSSprite* pointingHand(Node* parent, Vec2 tip, int z) {
  // The transparent holder carries the position: its anchor near the upper left corner lies on the
  // tip, so scaling and turning happen around the point shown. The visible hand is the skeleton
  // inside, which build() finds by its name.
  MSSprite* holder = picture(parent, "RZ1HintHand1.png", tip, {.anchor = {0.05f, 0.85f}, .z = z, .opacity = 0});
  figure(holder, "HintHand", mid(70, -115), {.name = "Hand"})->setAnimation(0, "animation", true);
  return holder;
}

void Walkthrough::build() {
  position = workingArea(parent());
  // Parent of all the parts, so hiding or destroying it takes them along together.
  auto* all = add<Lesson>();
  listen(true);
  director::setInputEnabled(true);

  const auto newHole = [] { return std::make_unique<MSSprite>("RZ1HintCircleClip.png"); };
  // Inverted clipping draws what lies outside the stencil, which makes a hole. The node owns the
  // stencil; the raw pointer is kept to move it later. Nesting one clip in the other cuts both
  // holes into the same dark layer.
  const auto clip = [&](Node* under, MSSprite*& hole) {
    auto stencil = newHole();
    hole = stencil.get();
    auto* cut = under->add<ClippingNode>(0, -1, std::move(stencil));
    cut->inverted = true;
    cut->alphaThreshold = 0.2f;
    return cut;
  };
  Node* both = clip(clip(all, hole), secondHole);
  dark = both->add<ColorLayer>(0, -1, Color4B{0, 0, 0}, Size{1700, 960});
  dark->position = {-WidthAdjust, -HeightAdjust};

  ring = all->add<ProgressTimer>(10, -1, ProgressTimer::Kind::Ring, "RZ1HintCircle.png");
  spinner = picture(ring, "RZ1HintCircle2.png", mid(), {.z = -1});

  bubble = picture(all, "RZ1HintPopup.png", parked, {.z = 10});
  message = text(bubble, "", mid(40), 30, {300, 150}, {.colour = CMNTextColor});
  chef = figure(bubble, "Tandrel2 PopUp Character", {-35, -3}, {.scale = 0, .z = 2});
  HideSlot(chef, "Body");
  HideSlot(chef, "appron");
  every(0.3f, "IdleAnimation", [this](float) {
    // Refills the queue once it is empty, so the idle animations follow one another without piling
    // up.
    if (chef->hasQueued(0)) return;
    for (const char* idle : {"Idle_EB", "Idle", "Idle"}) chef->addAnimation(0, idle, false);
  });

  tapLabel = text(all, "Tap anywhere to continue", parked, 50, {500, 50},
                  {.outline = CMNTextColor, .width = 3, .z = 50, .hidden = true});
  // Drawn behind the words through its z of -1. promptForTap reaches it as the label's first
  // child, so nothing else should be put in front of it in that list.
  auto* band = tapLabel->add<ColorLayer>(-1, -1, Color4B{0, 0, 0, 180}, Size{2 * IPAD_WIDTH, 60});
  band->position = tapLabel->size().centre() - band->size().centre();

  handAnchor = pointingHand(all, parked, 15);
  hand = handAnchor->child<Skeleton>("Hand");

  likes = picture(all, "RZ1LikePopup.png", parked, {.z = 10});
  picture(likes, "RZ1LikePopupIcon.png", {201, 365});
  text(likes, "Collect Likes", {331, 373}, 30, {206, 50}, {.colour = {76, 156, 72}});
  text(likes, "Serve order as fast as you can to collect you customer's like.", {327, -40}, 60, {885, 50},
       {.name = "HintDescText"});

  skip = slice(all, "HintSkipBTNBack.png", parked, {150, 54}, {.z = 1000});
  skip->globalZ = 20;
  text(skip, "Skip", mid(0, 2), 35, {115, 34}, {.buttonStyle = -1})->globalZ = 21;

  // Has to precede HideHint, which does nothing while this is false.
  hints.IsWalkThroughCreated = true;
  HideHint();
}

// ---- showing

void Walkthrough::cutHole(Vec2 at, Scale size) {
  // Ring and hole share place and scale; closeIn relies on that when it takes the final size from
  // the ring alone.
  hole->position = ring->position = at;
  hole->scale = ring->scale = size;
}

// Beside the hole, towards the middle of the screen. Where that covers a hole, right beside, above or below one.
void Walkthrough::placeBubble(const MSSprite* beside, float below) {
  const Rect box = beside->box();
  const Size size = bubble->size();
  // Least distance of the bubble's centre from either side. With a bubble 400 wide it is 350; for
  // a control at x = 900 whose box starts at 850, the usual place is then max(750, 350) = 750.
  const float room = size.width / 2 + 150;
  const bool onLeft = beside->position.x > IPAD_WIDTH / 2;
  Vec2 usual{onLeft ? std::max(box.left() - 100, room) : std::min(box.right() + 100, IPAD_WIDTH - room),
             beside->position.y > 300 ? box.bottom() - below : box.top() + 100};
  if (usual.y < 200) usual.y += 100;
  usual.y = std::min(usual.y, 400.0f);
  if (hints.HintIdentity == control::rowOf(event::CookPass)) usual.x += 200;
  if (hints.HintIdentity == control::fireOf(booster::MagicServe)) usual.x -= 100;

  constexpr float gap = 20;
  std::vector<Vec2> places = {usual};
  for (const MSSprite* each : {beside, static_cast<const MSSprite*>(hole)}) {
    // Distance between centres at which bubble and hole just clear each other by the gap: a hole
    // 200 wide and a bubble 400 wide give 100 + 200 + 20 = 320. Places that would leave the screen
    // aren't added.
    const Vec2 apart = each->box().size.centre() + size.centre() + Vec2{gap, gap}, at = each->position;
    for (const float x : {at.x - apart.x, at.x + apart.x})
      if (x >= room && x <= IPAD_WIDTH - room) places.push_back({x, usual.y});
    for (const float y : {at.y - apart.y, at.y + apart.y})
      if (y >= size.height / 2 && y <= IPAD_HEIGHT - size.height / 2) places.push_back({usual.x, y});
  }
  const auto covered = [&](Vec2 place) {
    const Rect bubbleBox{place - size.centre(), size};
    return common(bubbleBox, hole->box()) + common(bubbleBox, secondHole->box());
  };
  // The first of equal places wins, and the usual one comes first, so the bubble moves just when
  // another place covers less of the holes.
  bubble->position = *std::ranges::min_element(places, {}, covered);
  placeChef(onLeft);
}

// At the left end of the bubble, or mirrored at the right one.
void Walkthrough::placeChef(bool left) {
  // A negative scale mirrors him. It is kept in a field because he unfolds later, after the bubble
  // has opened. The words move 50 away from his side.
  chefFaces = left ? chefSize : -chefSize;
  chef->position = {left ? -35 : bubble->width() + 35, -7};
  message->position = bubble->size().centre() + Vec2{left ? 50.0f : -50.0f, 0};
}

void Walkthrough::ShowHint(HintStep step) {
  if (!hints.IsWalkThroughCreated) return;
  // Clears the last step, including its pending "point", before anything new is placed.
  HideHint();
  reportShown();
  const Vec2 at = toLocal(step.at);
  dark->opacity = step.dark ? darkness : 0;

  if (step.bubbleOnly)
    bubble->position = at;
  else
    cutHole(at, {step.hole.x + 0.1f, step.hole.y + 0.1f});

  // A hand alone brings no Skip button, and neither does a player who has skipped all hints
  // already.
  if (step.dark || step.bubble || step.bubbleOnly) skip->visible = !key::IsAllHintSkipped;
  // A target in the lower right, such as (900, 100), would lie under the button, so it goes to the
  // left edge instead.
  const bool inTheWay = at.x >= 768 && at.y <= 170;
  skip->position = {inTheWay ? NotchPixel - WidthAdjust + 110 : WidthAdjust - NotchPixel + 1025, 40 - HeightAdjust};

  placeChef(true);
  // Needs hole and scale to be final, as it measures their boxes; closeIn, which blows the hole up
  // to four times its size, must come later. A second hole calls for a new placing once it has its
  // own position.
  if (step.bubble && !step.bubbleOnly) placeBubble(hole, 150);
  if (step.second) {
    secondHole->position = toLocal(*step.second);
    secondHole->scale = step.secondHole;
    placeBubble(secondHole, 100);
  }

  message->setText(MultiLanguage(step.message));
  // Stays at 0 unless step.bubble is set, so bubbleOnly needs that flag too before the bubble can
  // be seen.
  bubble->scale = 0;
  if (step.bubble)
    enterCard(bubble, call([this] {
                chef->scale = {1, 0};
                chef->run(backOut(scaleTo(0.3f, {chefFaces, chefSize})));
              }));
  if (!step.bubbleOnly) closeIn(step.ring);
  // Taps are held back while this is pending. It is scheduled before letTouchesThrough, which has
  // the same delay and reads the tapGoesOn set here.
  once(0.25f, "point", [this, step, at] { point(step, at); });
  // A hand alone holds nobody up: each tap of a quick player shows it anew.
  if (step.dark || step.bubble || step.bubbleOnly)
    letTouchesThrough();
  else
    touchListener->swallow = false;
}

// Ring and hole come from four times their size, then the ring begins to turn.
void Walkthrough::closeIn(bool showsRing) {
  ring->visible = showsRing;
  // Read before the loop enlarges the ring, otherwise both would shrink back to four times their
  // size.
  const Scale size = ring->scale;
  for (Node* node : {static_cast<Node*>(ring), static_cast<Node*>(hole)}) {
    node->scale = {size.x * 4, size.y * 4};
    node->run(scaleTo(0.3f, size));
  }
  // An empty ring shows nothing during the 0.3 s of closing in; turnRing then fills it.
  ring->setPercent(0);
  ring->run(sequence(wait(0.3f), call([this] { turnRing(); })));
}

void Walkthrough::turnRing() {
  ring->setPercent(100);
  spinner->visible = true;
  spinner->run(forever(rotateBy(7, 360)));
}

// Waits, unfolds flat and then to full height, 0.6 s in all, before the given action runs.
void Walkthrough::enterCard(Node* card, Action then) {
  card->scale = 0;
  card->run(sequence(wait(0.3f), scaleTo(0.1f, {1, 0.2f}), scaleTo(0.2f, 1), std::move(then)));
}

void Walkthrough::point(const HintStep& step, Vec2 at) {
  if (step.hand) {
    Vec2 offset = step.handOffset;
    if (hints.IsLevelScreenRunning && offset == Vec2{}) offset = {30, 0};
    const Vec2 tip = at + offset;
    // The screen's lower edge is at -HeightAdjust here, so this means less than 100 above it. The
    // hand then sits 20 higher and closer to its tip.
    const bool low = tip.y < 100 - HeightAdjust;
    handAnchor->position = tip + Vec2{0, low ? 20.0f : 0.0f};
    handAnchor->scale = low ? 0.5f : 0.6f;
    // Cancels the holder's scale: 0.8 / 0.5 = 1.6 inside a holder of 0.5 is 0.8 again. The hand
    // keeps its size and just its distance from the tip changes.
    hand->scale = 0.8f / handAnchor->scale.x;
    // Near the right edge the hand is turned to stay on screen, by 90 in the upper part and 180
    // below. A handTurn other than -1 overrides this.
    handAnchor->rotation = tip.x <= 1036 ? 0 : tip.y > 520 ? 90 : 180;
    if (step.handTurn != -1) handAnchor->rotation = float(step.handTurn);
  }
  // The prompt goes to the other half of the screen: a target at y = 200 puts it at 590, one at
  // 400 puts it at 90.
  if (step.tapText) promptForTap(at.y < 320 ? 590 : 90);
  // A step without tapCloses leaves this flag as it was, while tapGoesOn is set afresh by each
  // step.
  if (step.tapCloses) tapAnywhereCloses = true;
  tapGoesOn = step.tapGoesOn;
}

void Walkthrough::promptForTap(float y) {
  const bool overPopup = std::ranges::any_of(
      parent()->children(), [](const Node* node) { return dynamic_cast<const Popup*>(node) && node->scale.x > 0; });
  tapLabel->children().front()->visible = overPopup;  // the band: the popup may have words there
  tapLabel->position = {568, y};
  tapLabel->run(sequence(wait(2), show()));
}

void Walkthrough::letTouchesThrough() {
  // After the delay the overlay still swallows touches if a tap is meant to go on to the next
  // step; otherwise they also reach the control under the hole.
  once(0.25f, "letTouchesThrough", [this] { touchListener->swallow = tapGoesOn; });
}

void Walkthrough::ShowLikeHint(Vec2 target, Scale size) {
  if (!hints.IsWalkThroughCreated) return;
  HideHint();
  dark->opacity = darkness;
  cutHole(toLocal(target), size);
  ring->visible = true;
  ring->setPercent(0);
  ring->run(sequence(progressTo(0.7f, 100), call([this] { turnRing(); })));

  likes->position = {568, 360};
  enterCard(likes, wait(0));
  Node* words = likes->child("HintDescText");
  // The words wait until the card has unfolded, which takes the same 0.6 s.
  words->visible = false;
  words->run(sequence(wait(0.6f), show()));

  tapAnywhereCloses = true;
  // Uses the name "point" as ShowHint does, so taps are held back until it has run and HideHint
  // can cancel it.
  once(0.25f, "point", [this] { promptForTap(60); });
  letTouchesThrough();
}

void Walkthrough::HideHint() {
  if (!hints.IsWalkThroughCreated) return;
  hideSkip();
  // Without this, the hand or prompt of the old step would still appear after the parts have been
  // parked.
  unschedule("point");
  dark->opacity = 0;
  chef->stopActions();
  chef->scale = {1, 0};
  // The parts are moved out of the way and kept for the next step, not destroyed. Their actions
  // stop first, or a running one could go on changing them.
  for (Node* node : std::initializer_list<Node*>{handAnchor, hole, secondHole, bubble, likes, ring, tapLabel}) {
    node->stopActions();
    node->position = parked;
  }
  spinner->stopActions();
  spinner->visible = tapLabel->visible = false;
}

void Walkthrough::hideSkip() { skip->visible = false; }

// ---- ending

HintHost* Walkthrough::host() const { return dynamic_cast<HintHost*>(parent()); }

bool Walkthrough::asksToServe() const {
  // Compares with the translated sentence, because that is what ShowHint wrote into the bubble.
  return getReachLevelGlobal() == 7 && message->text() == MultiLanguage(serveDishes);
}

bool Walkthrough::onTouchesBegan(const Touch& touch) {
  if (!bubble->parent()->visible) return false;
  if (scheduled("point")) return true;  // the step isn't there yet: what its end resumes would stand still
  // TapEffect makes the button busy, so the idle check turns a quick second tap away from starting
  // the skip twice.
  if (skip->visible && skip->idle() && isTapped(this, skip, toLocal(touch.location))) {
    TapEffect(skip);
    ButtonSound();
    once(0.1f, "skipAllHints", [this] { skipAllHints(); });
  } else if (std::exchange(tapGoesOn, false)) {
    letTouchesThrough();
    if (HintHost* screen = host()) screen->hintTapped();
  } else if (tapAnywhereCloses) {
    if (asksToServe()) AddStepForEvent(journey::DishesTaught, 1, 2);
    // Cleared before hintClosed, so the screen already finds its controls free when it is called.
    hints.isHintAvailable = false;
    if (HintHost* screen = host()) screen->hintClosed();
    remove();
  }
  return true;
}

void Walkthrough::skipAllHints() {
  HintHost* screen = host();
  const auto kind = screen ? screen->hintHost() : HintHost::Kind::Other;
  // This and the reports read the lesson and the message, so they come before hints is reset
  // below.
  grantSkippedBoosters(parent());
  reportSkipped(kind);
  if (tapAnywhereCloses && asksToServe()) AddStepForEvent(journey::DishesTaught, 2, 2);

  // Describes the screen, not the lesson, so it is carried over the reset.
  const bool onLevelScreen = hints.IsLevelScreenRunning;
  hints = {};
  hints.IsLevelScreenRunning = onLevelScreen;
  // On a booster panel an overlay with this tag remains, and later hints aren't switched off for
  // good.
  const bool stays = kind == HintHost::Kind::BoosterPanel && tag == Tag;
  if (!stays) key::IsAllHintSkipped = true;

  // The screen's callbacks may remove this overlay. The watch tells whether it still exists, so
  // that remove() isn't called on a destroyed object.
  const Watch<Walkthrough> self(this);
  if (screen && tapAnywhereCloses) screen->hintClosed();
  if (screen) screen->hintsSkipped();
  if (!stays && self) remove();
}
