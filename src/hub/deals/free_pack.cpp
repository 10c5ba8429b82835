/*
 * Offers 10 diamonds or 500 coins for a video, in two popups built on one base that draws the
 * panel and holds the amount. Both look twice a second for the video's result but pay differently:
 * the hub's popup passes the amount on to the reward popup, while the one from openFreePack()
 * credits the goods itself and then goes away.
 */
#include "hub/deals/free_pack.h"

#include "bridge/host.h"
#include "core/goods/rewards.h"
#include "core/tags.h"
#include "core/ui/counter_panel.h"
#include "core/ui/flourish.h"
#include "core/ui/popup.h"
#include "core/ui/widgets.h"
#include "engine/format.h"
#include "hub/deals/treasure.h"
#include "hub/keys.h"
#include "hub/panel/panel.h"
#include "hub/services.h"

namespace {

constexpr Color4B gold{255, 242, 64}, rust{195, 57, 7};

// Coins or diamonds for a video.
class FreePack : public Popup {
 protected:
  FreePack(const Traits& traits, const char* video, bool diamonds)
      : Popup(traits), video(video), diamonds(diamonds), amount(diamonds ? 10 : 500) {}

  void build() override {
    const Panel frame = panel(mainLayer, {568, 320}, {496, 544}, "Free Pack");
    MSSprite* box = picture(mainLayer, "RE2_SOD_Box.png", {568, 400});
    treasure = addTreasure(box, diamonds, mid(0, 8), 0.8f);
    const Ink ink{.colour = gold, .outline = rust, .width = 3, .z = 10};
    StringConvertToUpperCase(text(box, "Free!", top(0, -14), 55, {200, 55}, ink));
    text(box, format("%d", amount), bottom(0, 22), 50, {200, 50}, ink);

    const std::string goods = diamonds ? "Diamond for FREE!" : "Coin for FREE!";
    text(mainLayer,
         format("%s %d %s", MultiLanguage("Watch a recommended ad to get").c_str(), amount,
                MultiLanguage(goods).c_str()),
         {568, 245}, 30, {425, 75}, {.colour = CMNTextColor, .spacing = -2});
    Label* no = text(mainLayer, "No Thanks", {568, 86}, 40, {240, 42}, {.colour = CMNTextColor});
    StringConvertToUpperCase(no);

    button(frame.cross, [this] { close(); }, {0, 1.2f});
    button(no, [this] { exit(); }, {0, 1.2f});  // nothing else opens: he has said no
  }

  // Each derived build() calls this after FreePack::build(), so that the button can have its own
  // words, size and delay.
  void addWatch(const std::string& words, float width, int fontSize, Wait wait) {
    SC9Sprite* watch = textButton(mainLayer, "JQ1_RE_CMNBtn1.png", {568, 160}, {width, 85}, words, fontSize);
    StringConvertToUpperCase(moveWords(watch, -32, {260, 45}));
    Common::addVideoButtonEffect(picture(watch, "JQ1_RE_WatchAdIcon.png", right(-45, 3), {.fit = 65, .z = 2}));
    button(
        watch, [this] { demoClass::showVideoAd(video); }, wait);
  }

  // Names the video when it is shown and again when its result is looked for, so both must use
  // this one value.
  const char* const video;
  const bool diamonds;
  const int amount;
  MSSprite* treasure = nullptr;
};

// The hub's: another popup hands the diamonds over, and offers as many for a second video.
class RZShortOnDiamond : public FreePack {
 public:
  RZShortOnDiamond()
      : FreePack({.name = "RZShortOnDiamond", .onBegan = true, .banner = true, .tellsHub = true, .tick = 0.5f},
                 "RE2_RZShortOnDiamondVideo", true) {}

 private:
  // The hub is marked before the base class exits, while parent() can still be reached.
  void exit() override {
    if (auto* hub = dynamic_cast<RZUI_TopPanel*>(parent())) hub->refusedVideo = true;
    FreePack::exit();
  }

  void build() override {
    FreePack::build();
    addWatch("Get Free Diamonds", 352, 45, {0.4f, 0});
    moveInAppRope(this, {}, 0);
  }

  void update(float) override {
    if (!take(video)) return;
    // There is no give() here: the reward popup credits the amount when it opens, and a second
    // credit would pay twice. It hangs on this popup's parent, so it stays when this one is
    // removed.
    screens::open(screens::DiamondReward, {.parent = parent(), .argument = amount});
    remove();
  }
};

// For who can't afford an upgrade: once a run.
class RZShortOnAutoWatchAd : public FreePack {
 public:
  explicit RZShortOnAutoWatchAd(bool diamonds)
      : FreePack({.name = "RZShortOnAutoWatchAd", .tick = 0.5f}, "RE2_RZShortOnAutoWatchAd1", diamonds) {}

 private:
  void build() override {
    add<CommonCDPanel>(50);
    FreePack::build();
    const std::string words = MultiLanguage("Get Free") + " " + MultiLanguage(diamonds ? "Diamond" : "Coin");
    addWatch(words, 360, 40, {0.2f, 1});
  }

  void update(float) override {
    if (!take(video)) return;
    (diamonds ? key::AutoVideoDiamondOnce : key::AutoVideoCoinOnce) = true;
    give(diamonds ? goods::Diamonds : goods::Coins, amount, treasure, this);
    // Leaves 1.9 seconds for the goods to fly from the treasure before it disappears with the
    // popup.
    mainLayer->run(sequence(wait(1.9f), call([this] { remove(); })));
  }
};

const ListPopup<RZShortOnDiamond> listed{screens::FreeDiamonds};

}  // namespace

Node* openFreePack(Node* parent, bool diamonds) {
  // The tag is the same for coins and diamonds, and the same one the hub's popup is listed under.
  return openPopup<RZShortOnAutoWatchAd>(parent, 10000, screens::FreeDiamonds, diamonds);
}
