/*
 * Hands out coins or diamonds for a watched video and offers the same amount again for a second
 * one. The goods are credited on opening, while the counters hold them back until the player
 * claims them and sees them fly. A tick looks twice a second for the result of the second video.
 */
#include "bridge/host.h"
#include "core/goods/rewards.h"
#include "core/settings.h"
#include "core/tags.h"
#include "core/ui/counter_panel.h"
#include "core/ui/flourish.h"
#include "core/ui/fly.h"
#include "core/ui/popup.h"
#include "core/ui/widgets.h"
#include "engine/format.h"
#include "hub/deals/treasure.h"

namespace {

constexpr const char* onceMore = "RZRZDiamondRewardPopup1";  // the video

// Diamonds for a video that was watched. They are credited when it opens; the button shows them fly.
class RZDiamondRewardPopup : public Popup {
 public:
  // Only the text "coins" selects coins; any other text means diamonds.
  explicit RZDiamondRewardPopup(const ScreenCall& call)
      : Popup({.name = "RZDiamondRewardPopup", .onBegan = true, .tick = 0.5f}),
        diamonds(call.text != "coins"),
        amount(call.argument) {}

 private:
  void build() override {
    counters = add<CommonCDPanel>(50);
    give(code(), amount);
    holdBack(amount);

    panelWithoutCross(mainLayer, {568, 320}, {490, 419}, "Reward");
    icon = addTreasure(mainLayer, diamonds, {568, 372});
    const std::string number = format("%d", amount);
    const At place{-12, 14, 1, 0};
    // The number is drawn twice: a larger copy with a wide outline lies behind the yellow one.
    text(icon, number, place, 70, {160, 70}, {.outline = {}, .width = 6, .z = 1});
    text(icon, number, place, 62, {150, 62}, {.colour = {255, 242, 64}, .outline = {190, 0, 0}, .width = 2, .z = 1});
    text(mainLayer, "Please collect the Reward", {568, 262}, 40, {430, 42}, {.colour = CMNTextColor});

    button(textButton(mainLayer, "JQ1_RE_CMNBtn1.png", {451, 180}, {218, 84}, "Claim", 50), [this] { claim(); },
           {0.4f, 0});
    const std::string both = MultiLanguage("Claim") + " & " + MultiLanguage("Watch");
    SC9Sprite* again = textButton(mainLayer, "JQ1_RE_CMNBtn7.png", {685, 180}, {218, 84}, both, 30, 2);
    moveWords(again, -27, {140, 45});
    Common::addVideoButtonEffect(picture(again, "JQ1_RE_WatchAdIcon.png", right(-38, 3), {.fit = 55}));
    button(again, [] { demoClass::showVideoAd(onceMore); }, {0.4f, 0});
  }

  int code() const { return diamonds ? goods::Diamonds : goods::Coins; }

  // Only the flight is started here, as the goods are credited already; the popup stays open 1.9
  // seconds for it.
  void claim() {
    (diamonds ? showDiamondsAdded : showCoinsAdded)(icon, this, amount);
    mainLayer->run(sequence(wait(1.9f), call([this] { close(); }), wait(1)));
  }

  void update(float) override {
    if (!take(onceMore)) return;
    give(code(), amount, icon, this);
    // With a reward of 10 the count is 20: the whole sum, not only the ten just added.
    holdBack(2 * amount);  // the first ones still wait for "Claim"
  }

  // Coins come first and diamonds second; the kind that isn't rewarded gets 0.
  void holdBack(int count) { counters->holdBack(diamonds ? 0 : count, diamonds ? count : 0); }

  const bool diamonds;
  const int amount;
  CommonCDPanel* counters = nullptr;
  MSSprite* icon = nullptr;
};

const ListPopup<RZDiamondRewardPopup> listed{screens::DiamondReward};

}  // namespace
