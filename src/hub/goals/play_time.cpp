/*
 * Compares the minutes played with a list of marks and hands out the gifts that belong to them.
 * Two saved flags per mark, eligible and claimed, carry the state; isReady joins them with the
 * clock, and the strip, the claims and the event's door all ask it. Drawing the strip also saves
 * which marks are eligible. A claim sets the flags first and then redraws, and a tick redraws when
 * the next mark changes.
 */
#include <algorithm>
#include <iterator>

#include "bridge/host.h"
#include "core/analytics.h"
#include "core/events.h"
#include "core/goods/playtime.h"
#include "core/keys.h"
#include "core/tags.h"
#include "core/ui/counter_panel.h"
#include "core/ui/popup.h"
#include "core/ui/widgets.h"
#include "engine/format.h"
#include "events/kit/doors.h"
#include "hub/services.h"
#include "play/keys.h"

// Gifts for who goes on playing, at marks in minutes since the start of the game. What was reached and not taken stays
// owed, also after a restart.

namespace {

// Has to be in rising order for the searches below. A mark's place here is also the number of its
// saved flags, so a mark put in between would shift what was claimed.
const std::vector<int>& marks() { return playTime.TimePlayGapGL; }
// Rounds down: 119 seconds count as 1 minute.
int minutes() { return int(getGamePlaytime() / 60); }

// Codes and amounts belong together by position, so there must be an amount for each code. A
// minute without an entry gives an empty list.
Gifts giftsAt(int mark) {
  const auto found = playTime.TimePlayGiftList_Map.find(mark);
  Gifts gifts;
  if (found == playTime.TimePlayGiftList_Map.end()) return gifts;
  const auto& [codes, amounts] = found->second;
  for (size_t i = 0; i < codes.size(); ++i) gifts.push_back({goods::Code(codes[i]), amounts[i]});
  return gifts;
}

// Whole hours come in a box, and so does all that is late; the others fly straight to their counters.
bool isBoxed(int mark) { return mark >= 120 || mark == 60; }
int nextMark() {  // 0: all are reached
  // Finds the first mark above the minutes played, so a mark reached this very minute is no longer
  // the next one.
  const auto next = std::ranges::upper_bound(marks(), minutes());
  return next == marks().end() ? 0 : *next;
}
// At minute 59 this is 60, at minute 60 it is already 120, and from 480 on it stays 480.
int nextHour() { return std::min(60 * (minutes() / 60 + 1), 480); }

// Rounds the best time down to a mark: with marks at 5, 10 and 20, a best of 12 is kept as 10, and
// one of 3 as 0. Past the last mark nothing is rounded.
void keepBest() {  // as a mark
  setBestValueForPlayTime(minutes());
  const auto next = std::ranges::upper_bound(marks(), getBestValueForPlayTime());
  if (next != marks().end()) key::BestValueForPlayTime = next == marks().begin() ? 0 : *std::prev(next);
}

bool isReady(int index) {
  // The minutes start again with the game, so the saved flag speaks for marks reached in an
  // earlier run.
  const bool reached = minutes() >= marks()[size_t(index)] || key::isEligleForPTReward(index);
  return reached && !key::isPTRewardClaimed(index) && device.IsDeviceTimeAuto;
}
int firstReady() {  // -1: none
  for (int i = 0; i < int(marks().size()); ++i)
    if (isReady(i)) return i;
  return -1;
}

class OnlineReward : public Popup {
 public:
  OnlineReward() : Popup({.name = "OnlineReward", .onBegan = true, .tellsHub = true, .tick = 1}) {}

 private:
  void build() override {
    add<CommonCDPanel>(50)->createBoostPanel();
    const Panel frame = panel(mainLayer, {568, 320}, {828, 565}, "Play Time Rewards", 55);
    button(frame.cross, [this] { close(); }, {0.1f});
    infoButton(this, mainLayer, {200, 555}, event::PlayTime);
    text(mainLayer, MultiLanguage("Come back for your next reward") + ":", {693, 520}, 38, {450, 38},
         {.colour = CMNTextColor, .anchor = {1, 0.5f}, .align = Align::Right});
    time = timerBox(mainLayer, {795, 520}, {150, 45});
    best = addValue({290, 420}, {206, 145}, 0, "Best Streak");
    next = addValue({680, 420}, {544, 145}, -120, "Next Milestone");
    addNextGift();
    strip = mainLayer->add<ScrollView>(0, -1, Size{772, 280}, false);
    strip->position = {182, 74};
    strip->setInnerSize({pitch * float(marks().size()), 280});
    for (const float x : {184.0f, 953.0f}) slice(mainLayer, "DailyReward_Line.png", {x, 206});
    text(mainLayer, "You will have to start over, if you leave the game.", {568, 70}, 27, {550, 27},
         {.colour = CMNTextColor});
    // Fills the labels, the strip and the boxes, so all of the nodes above must exist by now, and
    // the scrolling to a ready box must wait until after it.
    show();
    if (const int ready = firstReady(); ready >= 0) strip->show(*boxes[size_t(ready)]);
    // Sets the time at once, or its box would stay without a value until the first tick.
    update(0);
  }

  // The label starts empty and show fills it. x moves caption and number off the middle, which in
  // the wide panel leaves room for the gift on the right.
  Label* addValue(Vec2 at, Size size, float x, const char* caption) {
    SC9Sprite* ground = slice(mainLayer, "JQ1_RE_CMNInnerPart1.png", at, size);
    text(ground, caption, top(x, -40), 35, {200, 35}, {.colour = CMNTextColor});
    Node* back = picture(ground, "TLV_PTRMinBack.png", mid(x, -25));
    return text(back, "", mid(0, 2), 35, {135, 35}, {.outline = CMNTextColor, .width = 2});
  }

  void addNextGift() {
    Skeleton* gift = figure(mainLayer, "DailyReward_Box", {838, 378}, {.scale = {-0.4f, 0.4f}});
    gift->setAnimation(0, "animation", true);
    MSSprite* info = picture(mainLayer, "CMNEvent_Info.png", {900, 456}, {.fit = 50});
    button(info, [this] { goodsBubble(mainLayer, {840, 470}, giftsAt(nextHour())); }, {0});
  }

  // ---- the marks

  static constexpr float pitch = 167;

  void show() {
    keepBest();
    shown = nextMark();
    best->setText(format("%d %s", getBestValueForPlayTime(), MultiLanguage("min").c_str()));
    next->setText(format("%d %s", nextHour(), MultiLanguage("mins").c_str()));
    // The old boxes go with the strip's children, so the pointers to them are dropped in the same
    // breath and addMark collects new ones in the order of the marks.
    strip->inner()->removeChildren();
    boxes.clear();
    for (int i = 0; i < int(marks().size()); ++i) addMark(i);
  }

  void addMark(int index) {
    const int mark = marks()[size_t(index)];
    const bool ready = isReady(index), claimed = key::isPTRewardClaimed(index);
    // Saves that the mark was reached, so that isReady still says yes when the minutes no longer
    // do.
    if (ready) key::isEligleForPTReward(index) = true;
    const Vec2 at{89 + pitch * float(index), 170};
    Button* box = pushButton(strip->inner(), format("TLV_PTRBox%d.png", claimed ? 3 : ready ? 2 : 1), at);
    boxes.push_back(box);
    const Color4B edge = claimed ? Color4B{89, 89, 89} : ready ? Color4B{15, 90, 12} : Color4B{133, 9, 5};
    text(box, format("%d %s", mark, MultiLanguage("mins").c_str()), top(0, -21), 32, {150, 32},
         {.outline = edge, .width = 1});
    const Gifts gifts = giftsAt(mark);
    if (isBoxed(mark)) {
      MSSprite* bottom = picture(box, "Shop_GiftBottom.png", mid(3, -15), {.fit = 70});
      picture(bottom, "Shop_GiftCap.png", {claimed ? 20.0f : 0, claimed ? 78.0f : 58, 0.5f, 0},
              {.rotation = claimed ? 40.0f : 0});
    } else if (!gifts.empty()) {
      picture(box, DBGetGiftImage(gifts[0].code), mid(), {.fit = 70});
      // An unboxed mark is expected to hold a single gift: the first is the one shown here and the
      // one that take gives.
      text(box, amountText(gifts[0].code, gifts[0].amount), bottom(0, 35), 37, {140, 37},
           {.colour = claimed ? edge
                      : ready ? Color4B{}
                              : CMNTextColor,
            .outline = edge,
            .width = ready ? 2 : 0});
    }
    if (claimed)
      return lettering(strip->inner(), "TLV_ClaimedIMG.png", "Claimed", at - Vec2{0, 127}, 32, {143, 40},
                       {.colour = CMNTextColor});
    button(box, [=, this] { tellContents(box, mark); }, {0});
    if (!ready) return;
    Button* claim = pushButton(strip->inner(), "JQ1_RE_CMNBtn1.png", at - Vec2{0, 127}, {143, 62});
    text(claim, "Claim", mid(2, 5), 38, {130, 38}, {.buttonStyle = 0});
    button(claim, [=, this] { take(index); }, {0});
  }

  void tellContents(const Node* box, int mark) {
    if (!device.IsDeviceTimeAuto) return demoClass::ShowTimePopup();
    // The box sits in a strip that scrolls, so its place is worked out at the tap, from world to
    // layer. Unboxed gifts already show what they are.
    if (isBoxed(mark)) goodsBubble(mainLayer, mainLayer->toLocal(box->worldPosition()) + Vec2{0, 75}, giftsAt(mark));
  }

  // ---- claims

  static void markClaimed(int index) {
    // Clearing the other flag alone would not do: while this game runs, the minutes still say that
    // the mark was reached.
    key::isPTRewardClaimed(index) = true;
    key::isEligleForPTReward(index) = false;
  }

  void take(int index) {
    if (!device.IsDeviceTimeAuto) return demoClass::ShowTimePopup();
    const int mark = marks()[size_t(index)];
    const Gifts gifts = giftsAt(mark);
    markClaimed(index);
    // Replaces every box, so the gift below must start from boxes[index] as it is after this call.
    show();
    if (isBoxed(mark))
      openBox(gifts);
    else
      give(gifts[0].code, gifts[0].amount, boxes[size_t(index)], this);
  }

  bool takesPrize() override {  // all at once
    Gifts owed;
    // Ends because markClaimed takes each mark out of firstReady's sight. The gifts of all ready
    // marks are joined, so one box holds them all.
    for (int i = firstReady(); i >= 0; i = firstReady()) {
      const Gifts more = giftsAt(marks()[size_t(i)]);
      owed.insert(owed.end(), more.begin(), more.end());
      markClaimed(i);
    }
    if (owed.empty()) return false;
    // Tells received to close the popup once the gifts are taken. After a single claim it stays
    // false and the popup remains open.
    leaving = true;
    openBox(owed);
    show();
    return true;
  }

  void openBox(const Gifts& gifts) {
    openGift(this, 1000, screens::Gift, gifts, {.event = "Play Time Reward", .box = "DailyReward_Box"});
  }

  void received() override {
    if (leaving) close();
  }

  void update(float) override {
    const int mark = nextMark();
    // Rebuilding the strip is kept for the moment a mark is passed; other ticks just change the
    // time. With the next mark at 10 and 550 seconds played, 50 are left.
    if (mark != shown) show();
    time->setText(mark ? timeText(60 * mark - int(getGamePlaytime()), TimeForm::Short) : MultiLanguage("Finished"));
  }

  Label *time = nullptr, *best = nullptr, *next = nullptr;
  ScrollView* strip = nullptr;
  std::vector<Node*> boxes;  // by mark
  int shown = 0;             // the next mark
  bool leaving = false;
};

const ListPopup<OnlineReward> listed{screens::OnlineReward};
// Asks firstReady like the popup does, so nothing waits while the device's time isn't automatic.
const ListEvent door{{.event = event::PlayTime,
                      .waiting = [] { return firstReady() >= 0; },
                      .popup = [] { return int(screens::OnlineReward); }}};

}  // namespace
