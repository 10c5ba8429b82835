/*
 * Carries one customer's stay at a counter slot from order to exit, as a small state machine
 * driven by timed actions and a check on every frame. activatePopup resets what the last customer
 * left and schedules showItem, which opens the bubble and lets the patience bar drain. The bar's
 * percentage is the patience itself: update reads it to set the mood, the like marker and the loss
 * of the customer. Served dishes go through DeleteActivity, and the stay ends in leaveServed or
 * ProgressOver, which both free the place after a delay.
 */
#include "play/bubble.h"

#include <algorithm>

#include "core/goods/boosters.h"
#include "core/progress/level.h"
#include "core/progress/level_table.h"
#include "core/progress/result.h"
#include "core/progress/truck.h"
#include "core/sound.h"
#include "core/ui/effects.h"
#include "core/ui/hints.h"
#include "core/ui/layout.h"
#include "core/ui/screen.h"
#include "engine/chance.h"
#include "engine/format.h"
#include "hub/services.h"
#include "play/panel.h"

namespace {

bool likesCount() { return plan.target() == GoalLikes; }
bool alwaysCalm() { return current.RunningTruck == 1; }  // beginners lose nobody

}  // namespace

void CustPopup::build() {
  bubble = picture(this, "CMNCustPopup.png", {0, 0}, {.scale = 0, .z = 2});
  angryGlow = slice(bubble, "CharThinkRedEffect.png", mid(), {bubble->width() + 50, bubble->height() + 50},
                    {.z = -1, .hidden = true});
  angryGlow->run(forever(sequence(fadeTo(0.2f, 150), wait(0.1f), fadeTo(0.2f, 255))));

  eventIconBack = picture(bubble, "RZ_CustEventIconBack.png", {-15, -21, 0, 1}, {.z = 4, .hidden = true});
  eventIcon = picture(eventIconBack, "BPE_FlowerScore.png", mid(0, 4), {.fit = 53, .z = 4});

  for (int i = 0; i < 3; ++i)
    itemSprites[i] = picture(bubble, "T1DN_R_Donut1.png", parked, {.anchor = {0.5f, 0}, .z = 3 - i, .hidden = true});

  barBack = picture(bubble, "CMNCustPoPProgBack.png", {100, 100}, {.z = 10});
  patienceBar = barBack->add<ProgressTimer>(1, -1, ProgressTimer::Kind::Bar, "CMNCustPoPProg1.png");
  patienceBar->midpoint = {0.5f, 0};
  patienceBar->change = {0, 1};
  patienceBar->position = barBack->size().centre();
  patienceBar->setPercent(100);
  likeMarker = picture(barBack, "RZ1_Goal_Like.png", parked, {.z = 10, .hidden = true});
  candySprite = picture(barBack, "RZ1_CandyUse.png", parked, {.scale = 0.6f, .z = 10, .hidden = true});

  if (likesCount()) placeLikeMarker();
  updateEveryFrame();
}

// ---- coming and going

void CustPopup::activatePopup(std::vector<int> order, float delay) {
  stopActions();  // the last customer's way out
  state = Arriving;
  orderItems = std::move(order);
  earnCoin = earnTips = doubled = 0;
  // A refill cut short by stopActions never makes its final call, which clears this flag. Left
  // set, it would keep startProgress from running for the new customer.
  candyRefilling = false;
  mood = Calm;
  patienceBar->stopActions();
  patienceBar->setPercent(100);
  barBack->stopActions();
  barBack->scale = 1;
  if (likesCount()) placeLikeMarker();
  once(delay, "showItem", [this] { showItem(); });
}

void CustPopup::showItem() {
  // Comes before startProgress, which returns in any other state.
  state = Waiting;
  startProgress();

  // An icon of the previous order may still be waiting to hide itself and call ArrangeItem;
  // stopping it keeps that away from the new order. Opacity 255 marks an icon as not yet taken.
  for (MSSprite* icon : itemSprites) {
    icon->stopActions();
    icon->visible = false;
    icon->receipe = -1;
    icon->opacity = 255;
    icon->position = parked;
  }
  struct Stack {
    float height, bottom, gap;
  };
  // One entry for each number of dishes. With two, the first icon stands at 20; if it is 75 high,
  // its top is at 95 and the second stands at 95 + 15 = 110. An empty order never enters the loop,
  // so the index count - 1 isn't used.
  static constexpr Stack stacks[] = {{75, 74, 0}, {75, 20, 15}, {62, 2, 0}};
  const size_t count = std::min(orderItems.size(), itemSprites.size());
  for (size_t i = 0; i < count; ++i) {
    const Stack& stack = stacks[count - 1];
    MSSprite* icon = itemSprites[i];
    icon->setPicture(Common::getItemImageName(orderItems[i], 1));
    icon->receipe = orderItems[i];
    icon->scale = getAdjustScale1(icon, stack.height);
    icon->position = {50, i == 0 ? stack.bottom : itemSprites[i - 1]->box().top() + stack.gap};
    icon->visible = true;
  }

  playSound("thinking bubble.mp3");
  bubble->run(backOut(scaleTo(0.2f, 1)));
  once(1, "startProgress", [this] { startProgress(); });
}

void CustPopup::leaveServed(std::function<void()> walkOut) {
  state = Served;
  // The place stays taken until the end of this sequence. walkOut is called after 0.6 s, while the
  // bubble is still shrinking.
  run(sequence(wait(0.5f), call([this] {
                 bubble->stopActions();
                 bubble->run(backIn(scaleTo(0.3f, 0)));
               }),
               wait(0.1f), call(std::move(walkOut)), wait(2.7f + chance::share()), call([this] { state = Free; })));
}

void CustPopup::ProgressOver() {
  stopActions();
  // Patience can run out while the customer is still arriving, and a later showItem would turn
  // Lost back into Waiting.
  unschedule("showItem");
  PauseProgress();
  state = Lost;
  bubble->stopActions();
  bubble->run(backIn(scaleTo(0.3f, 0)));
  panel.removeCustomer(slot);
  run(sequence(wait(2), call([this] { state = Free; })));
}

// ---- the order

bool CustPopup::wants(int recipe) const { return std::ranges::count(orderItems, recipe) > 0; }

void CustPopup::DeleteActivity(int recipe) {
  // Takes one entry and one icon, so of two equal dishes the other stays wanted. The entry goes at
  // once, the icon only after 0.8 s.
  const auto entry = std::ranges::find(orderItems, recipe);
  const auto shown = std::ranges::find(itemSprites, recipe, [](const MSSprite* icon) { return icon->receipe; });
  if (entry == orderItems.end() || shown == itemSprites.end()) return;
  orderItems.erase(entry);
  MSSprite* icon = *shown;
  icon->opacity = 254;  // taken: the next dish of its kind flies to another icon
  icon->receipe = -1;
  icon->run(sequence(wait(0.8f), hide(), place(parked), call([this] { ArrangeItem(); })));
}

void CustPopup::ArrangeItem() {
  // Collects the icons still wanted, in the sequence of the order. Equal recipes match the same
  // icons on each pass, so the count check keeps an icon from being listed twice.
  std::vector<MSSprite*> left;
  for (int recipe : orderItems)
    for (MSSprite* icon : itemSprites)
      if (icon->receipe == recipe && !std::ranges::count(left, icon)) left.push_back(icon);
  if (orderItems.size() == 2 && left.size() == 2) {
    AdjustScale1(left[0], 85);
    left[0]->position = {50, 20};
    AdjustScale1(left[1], 75);
    left[1]->position = {50, 35 + std::min(75.f, left[0]->height())};
  } else if (orderItems.size() == 1 && !left.empty()) {
    AdjustScale1(left[0], 92);
    left[0]->position = {50, 74};
  }
}

Vec2 CustPopup::getServeItemPosition(int recipe) const {
  for (const MSSprite* icon : itemSprites)
    if (icon->receipe == recipe && icon->opacity == 255) return icon->worldPosition();
  return {};
}

// ---- patience

void CustPopup::update(float) {
  if (state == Free) return;
  const float left = patience();
  const Mood feels = alwaysCalm() || left >= 30 ? Calm : left >= 15 ? Sad : Angry;
  // Mood and loss are handled in different frames: patience that drops from 40 to 0 at once first
  // makes the customer Angry, and the next frame loses him.
  if (feels != mood) {
    if (mood == Angry) {
      barBack->stopActions();
      barBack->scale = 1;
    }
    mood = feels;
    panel.changeMood(slot, mood);
    changeProgressTexture();
  } else if (left <= 0 && (state == Arriving || state == Waiting) && !alwaysCalm()) {
    ProgressOver();
    breakAchivment(achievement::NobodyLost);
  }

  if (!likesCount()) return;
  // Opacity doubles as a flag: 255 means that the like can still be had. Setting 254 keeps the
  // jump from starting again on each frame, and patience back at the threshold restores the
  // marker.
  if (left < LikeThreshold && likeMarker->opacity == 255) {
    likeMarker->stopActions();
    likeMarker->opacity = 254;
    likeMarker->run(together(jumpBy(0.5f, {0, -20}, 50), scaleTo(0.2f, {0.9f, -0.9f}), fadeOut(0.7f)));
  } else if (left >= LikeThreshold && likeMarker->opacity != 255) {
    placeLikeMarker();
  }
}

void CustPopup::placeLikeMarker() {
  likeMarker->stopActions();
  likeMarker->scale = 1;
  likeMarker->opacity = 255;
  likeMarker->position = {barBack->width() / 2, barBack->height() * LikeThreshold / 100};
  likeMarker->visible = true;
}

void CustPopup::startProgress() {
  if (hints.isHintAvailable || state != Waiting || candyRefilling) return;
  changeProgressTexture();
  patienceBar->stopActions();
  // The time shrinks with the patience, so the speed stays the same: with a CustWaitTime of 40, a
  // bar at 75 percent takes 30 s to empty.
  patienceBar->run(progressTo(plan.CustWaitTime * patience() / 100, 0));
}

void CustPopup::INCProgressBy(float delta) {
  // The stopActions below would cut off the refill together with the call that ends it.
  if (candyRefilling) return;
  const float left = patience();
  patienceBar->stopActions();
  patienceBar->setPercent(left + delta);
  patienceBar->run(progressTo(plan.CustWaitTime * (left + delta) / 100, 0));
}

void CustPopup::resetProgress() {
  candyRefilling = false;
  angryGlow->visible = false;
  patienceBar->stopActions();
  patienceBar->setPercent(100);
  startProgress();
}

void CustPopup::candyAction() {
  candyRefilling = true;
  const float centre = barBack->width() / 2, top = barBack->height();
  // The candy starts at the upper edge of the fill, a quarter of the way up at 25 percent, and
  // rises for 1 s, as long as the bar's 0.1 + 0.9.
  candySprite->position = {centre, top * patience() / 100};
  candySprite->visible = true;
  candySprite->run(sequence(moveTo(1, {centre, top}), hide(), place(parked)));
  patienceBar->run(sequence(wait(0.1f), progressTo(0.9f, 100), call([this] { resetProgress(); })));
}

void CustPopup::changeProgressTexture() {
  patienceBar->setPicture(format("CMNCustPoPProg%d.png", mood));
  angryGlow->visible = mood == Angry;
  if (mood != Angry) return;
  const Action beat = sequence(scaleTo(0.2f, 1.1f), scaleTo(0.1f, 1));
  barBack->stopActions();
  barBack->run(forever(sequence(beat, beat, wait(0.2f))));
}

// ---- pay

void CustPopup::IncEarnCoin(int coin) {
  // Without a coin goal each call counts as Multiplier, whatever was passed. With the booster, a 5
  // adds 10 to earnCoin and 5 to doubled.
  if (plan.target() != GoalCoins) coin = plan.Multiplier;
  if (glv.isBoosterEnable(booster::DoubleCoin)) {
    doubled += coin;
    coin *= 2;
  }
  earnCoin += coin;
}

void CustPopup::IncEarnTips(int tips) {
  if (plan.target() != GoalCoins) return;
  // Cut to a whole number before it is doubled: 5 tips at 1.5 make 7, and 14 with the booster, not
  // 15.
  tips = int(plan.TipsMultiper * float(tips));
  earnTips += glv.isBoosterEnable(booster::DoubleCoin) ? 2 * tips : tips;
}

Vec2 CustPopup::takeLike() {
  const Vec2 from = likeMarker->worldPosition();
  likeMarker->visible = false;
  likeMarker->position = parked;
  return from;
}

void CustPopup::showMark(int event, int which, const std::string& picture) {
  markOf = event;
  mark = which;
  eventIconBack->visible = event != 0;
  if (event == 0) return;
  eventIcon->setPicture(picture);
  AdjustScale1(eventIcon, 53);
}
