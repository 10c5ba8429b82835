/*
 * Draws the page of free things and hands out what is taken there: a strip with a panel for each
 * reward day, a chest for the next milestone, and three boxes that each pay for a watched video.
 * build() only lays the widgets out; refresh() then sets ticks, buttons and the streak from the
 * saved settings. look() runs on the shop's tick, keeps the clocks going and pays for videos whose
 * flag has been set. The day is read once, in the constructor, and both the panels and claim() go
 * by that value.
 */
#include "hub/shop/free_page.h"

#include <algorithm>
#include <utility>

#include "bridge/host.h"
#include "core/app_keys.h"
#include "core/goods/boosters.h"
#include "core/goods/timers.h"
#include "core/keys.h"
#include "core/sound.h"
#include "core/tags.h"
#include "core/ui/effects.h"
#include "core/ui/flourish.h"
#include "core/ui/widgets.h"
#include "engine/chance.h"
#include "engine/format.h"
#include "hub/rewards/promise.h"
#include "hub/services.h"
#include "hub/shop/countdowns.h"
#include "hub/shop/daily_claim.h"
#include "hub/shop/daily_rewards.h"
#include "hub/shop/keys.h"
#include "hub/shop/shop.h"

using namespace goods;

namespace {

// Compared with a day that counts from 0, so the indices 0 to 5 pass, which the strip labels as
// Day 1 to Day 6.
constexpr int doubledDays = 6;  // the first ones of a streak can be doubled

constexpr Color3B grey{180, 180, 180};
constexpr Color4B green{3, 96, 14};

// ---- rewards for a video, every ten minutes
constexpr int pauseSeconds = 10 * 60;
// One box of the lower row. The key of watched goes out with the request for a video, and look()
// pays once that flag is set; slot is the timer that holds the pause.
struct VideoReward {
  const Setting<bool>& watched;
  int slot;
  Gift gift;
  const char* name;
  float x;
  At countAt;
};
// The index here is also the index in videoGifts, so both need the same count, three. The booster
// has to stay first, because addVideoGift() draws the shield for number 0.
const VideoReward videoRewards[] = {{key::WatchAdFreeBooster, 36, {NoBurn, 1}, "Booster", 281, {-35, 30, 1, 0}},
                                    {key::WatchAdFreeDiamond, 52, {Diamonds, 10}, "Diamond", 568, {-25, 4, 1, 0}},
                                    {key::WatchAdFreeCoin, 51, {Coins, 100}, "Coin", 854, {-35, 35, 1, 0}}};

std::string dayText(int day) { return format("%s %d", MultiLanguage("Day").c_str(), day); }

MSSprite* giftIcon(Node* parent, int code, At at) {
  const Good good = goodOf(code);
  const bool money = good == Good::Diamonds || good == Good::Coins;
  MSSprite* icon = picture(parent, DBGetGiftImage(code), at, {.fit = money ? 60.0f : 70.0f});
  if (money) addGliter(icon, {{34, 43}, {44, 62}, {64, 63}, {66, 48}, {51, 36}}, good == Good::Coins, 2);
  return icon;
}

// Colours the node and its direct children, not what hangs below those.
void tint(Node* node, Color3B colour) {
  node->color = colour;
  for (Node* child : node->children()) child->color = colour;
}

}  // namespace

FreePage::FreePage(RZ1ShopScreen& shop) : ScrollView({1136, 600}, false), shop(shop), today(rewardDay()) {}

void FreePage::build() {
  ScrollView::build();
  addDailyReward();
  addMilestone();
  for (size_t i = 0; i < videoGifts.size(); ++i) addVideoGift(i);
}

// ---- the daily reward

void FreePage::addDailyReward() {
  // Claim button and countdown button lie on the same spot; refresh() shows one of the two, and
  // the words about coming back go with the second.
  Node* page = inner();
  slice(page, "Sc9Shop_Free_Task_Box.png", {568, 425}, {807, 300});
  text(page, "Daily Reward", {518, 548}, 57, {415, 57}, {.colour = CMNTextColor});
  for (const float x : {183.0f, 778.0f}) slice(page, "DailyReward_Line.png", {x, 417}, {}, {.z = 5});

  strip = page->add<ScrollView>(0, -1, Size{595, 162}, false);
  strip->position = {181, 350};
  // Panel centres stand 108 apart, starting at 78, and 156 is twice 78, so the margin is the same
  // at both ends. With 7 days the strip would be 156 + 648 = 804 wide and the last centre at 726,
  // again 78 from the edge.
  strip->setInnerSize({156 + 108 * float(rewardDays - 1), 162});
  for (int day = 0; day < rewardDays; ++day) addDay(day);

  const auto wideButton = [&](const char* image) {
    return pushButton(page, image, {568, 323}, {244, 80}, {}, {.scale = 0.8f, .z = 5});
  };
  claimButton = wideButton("JQ1_RE_CMNBtn1.png");
  text(claimButton, "Claim", mid(0, 7), 62, {210, 60}, {.buttonStyle = 0});
  shop.onTap(claimButton, [this] {
    // claim() doesn't look at the clock setting itself, so whoever calls it has to check first, as
    // the shop does before it claims on closing.
    if (!device.IsDeviceTimeAuto) return demoClass::ShowTimePopup();
    claim();
  });
  timeButton = wideButton("JQ1_RE_CMNBtn2.png");
  time = text(timeButton, "", mid(0, 5), 62, {200, 60}, {.buttonStyle = -1});
  comeAgain = {text(page, MultiLanguage("Next Reward in") + " :", {446, 323}, 30, {200, 30},
                    {.colour = CMNTextColor, .anchor = {1, 0.5f}, .align = Align::Right}),
               text(page, "Come back tomorrow for next reward", {508, 510}, 25, {450, 25}, {.colour = CMNTextColor})};
}

void FreePage::addDay(int day) {
  // Decided once, while building. After a claim the panel keeps this picture and refresh() greys
  // it and shows its tick.
  const bool isToday = day == today && isDailyRewardWaiting();
  const char* image = isToday    ? "ShopN2_DRSelected.png"
                      : day == 0 ? "Shop_Free_Task_Panel1.png"
                                 : "Shop_Free_Task_Panel2.png";
  Button* panel = pushButton(strip->inner(), image, {78 + 108 * float(day), 81});
  text(panel, dayText(day + 1), top(0, -14), 25, {65, 30}, {.colour = isToday ? green : CMNTextColor});
  const Gifts gifts = dailyReward(day);
  // Several gifts are drawn as a closed box without an amount. Otherwise gifts[0] is read, so each
  // day needs at least one gift.
  if (gifts.size() > 1) {
    MSSprite* box = picture(panel, "Shop_GiftBottom.png", mid(3, -15), {.fit = 60});
    picture(box, "Shop_GiftCap.png", bottom(0, 58));
  } else {
    giftIcon(panel, gifts[0].code, mid(3));
    text(panel, format("%d", gifts[0].amount), bottom(0, 21), 35, {100, 35}, {.colour = CMNTextColor});
  }
  MSSprite* tick = picture(panel, "Shop_Free_Task_Tick.png", mid(), {.hidden = true});
  // A tap on a day claims nothing, it only bounces and sounds. Ticked days stay still, and so does
  // a panel that is still moving.
  panel->touched = [tick](Button* touched, Button::Phase phase) {
    if (phase != Button::Phase::Ended || tick->visible || !touched->idle()) return;
    TapEffect(touched);
    playSound("item lock sound.mp3");
  };
  // Both lists are filled in day order, so that the index is the day; refresh() and showToday()
  // count on it.
  days.push_back(panel);
  ticks.push_back(tick);
}

void FreePage::addMilestone() {
  Node* page = inner();
  // The next multiple of 7, as a day number that counts from 1. Indices 0 to 6 give 7, and index
  // 7, the eighth day, gives 14.
  const int milestone = (today / 7 + 1) * 7;
  chest = picture(page, "DailyReward_ChestBack.png", {873, 457}, {.z = 5});
  text(chest, "Next Milestone", top(0, 2), 25, {140, 25},
       {.colour = CMNTextColor, .anchor = {0.5f, 0}, .valign = VAlign::Bottom});
  figure(chest, "DailyReward_Box", bottom(-3, 30), {.scale = {-0.5f, 0.5f}, .z = 1})
      ->setAnimation(0, "animation", true);
  text(chest, dayText(milestone), bottom(0, 152), 31, {150, 30}, {.outline = CMNTextColor, .width = 2, .z = 2});
  Button* info = pushButton(chest, "CMNEvent_Info.png", {140, 114}, {}, {}, {.scale = 0.6f, .z = 5});
  shop.onTap(info, [=, this] {
    // The milestone counts from 1 and dailyReward() from 0, hence the minus one. Past the last
    // reward day there is nothing to show and the tap does nothing.
    if (milestone <= rewardDays) goodsBubble(inner(), {873, 480}, dailyReward(milestone - 1));
  });

  MSSprite* tag = picture(page, "DailyReward_StreakTag.png", {873, 325}, {.z = 5});
  text(page, "Best Streak", tag->position + Vec2{0, tag->height() / 2 + 12}, 26, {150, 25},
       {.colour = CMNTextColor, .z = 6});
  streak = text(tag, "", mid(0, 1), 40, {150, 40}, {.outline = CMNTextColor, .width = 2});
}

void FreePage::refresh() {
  // The streak can run on beyond the strip; without the limit the loop would index past the last
  // panel.
  const int claimed = std::min<int>(key::CurrentAccessDay, rewardDays);
  for (int day = 0; day < claimed; ++day) {
    tint(days[size_t(day)], grey);
    // The tick is a child of the panel and was greyed with it, so its colour is put back after
    // tint().
    ticks[size_t(day)]->color = {};
    ticks[size_t(day)]->visible = true;
  }
  claimButton->visible = isDailyRewardWaiting();
  timeButton->visible = !claimButton->visible;
  for (Label* words : comeAgain) words->visible = timeButton->visible;
  streak->setText(dayText(key::DailyRewardMaxStreak));
}

void FreePage::showToday() {
  // Only the first call scrolls; coming back to the tab later leaves the strip where the player
  // put it.
  if (std::exchange(todayShown, true)) return;
  // The jump gives the strip a place to start from, so that 0.2 seconds later it is seen moving to
  // today's panel.
  strip->jumpTo(100);
  strip->run(sequence(wait(0.2f), call([this] { strip->show(*days[size_t(today)], 1); })));
}

// False means nothing was waiting and nothing has changed. The shop relies on true when it closes:
// it then stays open for the gift.
bool FreePage::claim() {
  if (!isDailyRewardWaiting()) return false;
  const Gifts gifts = takeDailyReward();
  // Several gifts open from a box with doubling switched on whatever the day. A single one may be
  // doubled only on the early days, and today still means the day just claimed, whatever
  // takeDailyReward() has changed.
  if (gifts.size() > 1)
    openGift(&shop, 1000, screens::Gift, gifts, {.event = "Daily Reward", .box = "DailyReward_Box", .doubles = true});
  else
    showDailyReward(shop, gifts[0], today < doubledDays);
  return true;
}

// ---- for a video

void FreePage::addVideoGift(size_t number) {
  const VideoReward& reward = videoRewards[number];
  VideoGift& gift = videoGifts[number];
  gift.box = picture(inner(), format("Shop_Free_video_%sBox.png", reward.name), {reward.x, 150}, {.scale = 0.95f});
  MSSprite* image = picture(gift.box, format("Shop_Free_video_%s.png", reward.name), mid(0, 20));
  if (number == 0) {
    MSSprite* shield = picture(image, "RZ1_LSBoostIcon1_1_1.png", mid(0, -5), {.scale = 1.5f});
    shield->run(forever(animate(makeAnimation("RZ1_LSBoostIcon1_1_%d.png", 1, 18, 0.1f))));
  } else {
    const bool coins = goodOf(reward.gift.code) == Good::Coins;
    const std::vector<Vec2> points =
        coins ? std::vector<Vec2>{{83, 97}, {45, 105}, {65, 46}, {107, 16}, {16, 75}, {107, 126}, {21, 25}, {114, 75}}
              : std::vector<Vec2>{{97, 67}, {50, 74}, {30, 23}, {127, 24}, {88, 37}};
    // The glitter comes in two layers, the second after a random 0.5 to 0.8 seconds, so the boxes
    // don't twinkle in step.
    addGliter(image, points, false, coins ? 2 : 1.2f);
    image->run(sequence(wait(chance::between(0.5f, 0.8f)), call([=] { addGliter(image, points, coins, 2); })));
  }
  const std::string count = format("%d", reward.gift.amount);
  // The count is written twice on one spot: first with an outline of 6, then in colour with an
  // outline of 3, which leaves a rim around the red.
  text(image, count, reward.countAt, 60, {140, 70}, {.outline = {}, .width = 6, .z = 101});
  text(image, count, reward.countAt, 60, {140, 70},
       {.colour = {255, 242, 64}, .outline = {190, 0, 0}, .width = 3, .z = 101});

  gift.watch = pushButton(gift.box, "JQ1_RE_CMNBtn1.png", bottom(-3.5f, 30), {202, 75});
  gift.words = text(gift.watch, "Free", mid(23, 7), 50, {114, 55}, {.buttonStyle = 0});
  gift.icon = picture(gift.watch, "JQ1_RE_WatchAdIcon.png", left(35), {.fit = 60});
  Common::addVideoButtonEffect(gift.icon);
  // Holding a reference is fine here, as videoRewards lives as long as the program.
  shop.onTap(gift.watch, [&reward] { demoClass::showVideoAd(reward.watched.key); });
}

void FreePage::showVideoGift(size_t number) {
  const VideoGift& gift = videoGifts[number];
  // Seconds that remain of the 600 since look() saved this slot; 4 minutes after a reward that is
  // 360. At 0 the button works again.
  const int left = timeLeft(videoRewards[number].slot, pauseSeconds);
  gift.watch->enabled = gift.icon->visible = left == 0;
  gift.watch->setPicture(left > 0 ? "JQ1_RE_CMNBtn2.png" : "JQ1_RE_CMNBtn1.png");
  // Beside the video icon the word stands 23 to the right; the countdown has no icon and takes the
  // middle.
  gift.words->position = mid(left > 0 ? 0 : 23, 4).on(*gift.watch);
  gift.words->setText(left > 0 ? timeText(left, TimeForm::Minutes) : MultiLanguage("Free"));
}

void FreePage::look() {
  time->setText(timeToMidnight());
  if (!key::IsCMNGiftOpen) keepGiftPromise(DailyRewardVideo);  // he didn't wait for it
  for (size_t i = 0; i < videoGifts.size(); ++i) {
    const auto& [watched, slot, gift, name, x, countAt] = videoRewards[i];
    // Taking the flag makes one video pay once, although this runs on each tick. The time is saved
    // before showVideoGift(), so the button turns to its countdown in the same pass.
    if (take(watched)) {
      SaveTimeCommon(slot);
      give(gift.code, gift.amount, videoGifts[i].box, &shop);
      shop.goodsFly();
    }
    showVideoGift(i);
  }
}
