/*
 * Opens a box from which gifts jump, and lets the player claim them, if offered, twice over for
 * watching a video. The base class has already credited the gifts once when the box appears;
 * claiming starts the flight to the counters. After build() a timed chain opens the box and calls
 * reveal(), which shows either the choice of two buttons or the line to tap. While the choice
 * stands, update() polls for the end of the video. Goods, items and shines run in the same order,
 * and index i means the same gift in each.
 */
#include <algorithm>
#include <utility>

#include "bridge/host.h"
#include "bridge/state.h"
#include "core/goods/boosters.h"
#include "core/keys.h"
#include "core/progress/level.h"
#include "core/screens.h"
#include "core/sound.h"
#include "core/tags.h"
#include "core/ui/effects.h"
#include "core/ui/flourish.h"
#include "core/ui/widgets.h"
#include "engine/format.h"
#include "hub/rewards/delivery.h"
#include "hub/rewards/promise.h"
#include "hub/services.h"
#include "hub/world/world.h"

using namespace goods;

namespace {

// Pairs a box with the animation that opens it; boxes not in the table use the fallback of
// openingOf().
struct Opening {
  const char *box, *animation;
};
constexpr Opening openings[] = {{"Gift Box", "Box Open2"}, {"ChestBox", "Chest_Open"}};

const char* openingOf(const std::string& box) {
  for (const Opening& each : openings)
    if (box == each.box) return each.animation;
  return "BoxOpen";
}

// Rows of four, each filled from its middle outwards.
Vec2 placeOf(size_t index, size_t count) {
  // A row of n gifts takes its x values from columns[n - 1], and the number of rows chooses the
  // heights. For index 5 of 6 the row is 1 with two gifts in it, so the place is columns[1][1] and
  // heights[1][1]: (458, 180). The tables hold for 1 to 12 gifts; the caller has to cap the count.
  constexpr float columns[][4] = {{568}, {678, 458}, {568, 788, 348}, {678, 458, 898, 238}};
  constexpr float heights[][3] = {{310}, {355, 180}, {530, 355, 180}};
  if (count == 2) return {index ? 388.0f : 748.0f, 310};  // alone they take more room
  const size_t row = index / 4, inRow = std::min<size_t>(count - 4 * row, 4);
  return {columns[inRow - 1][index % 4], heights[(count - 1) / 4][row]};
}

class CMNGift : public Delivery {
 public:
  CMNGift(const Gifts& goods, const GiftLook& look, std::function<void()> after = {})
      : Delivery({.name = "CMNGift"}, key::IsCMNGiftOpen, asGiven(goods, look.doubles ? 2 : 1)),
        look(look),
        after(std::move(after)) {
    // Settles a video that ended before this gift was made. Otherwise the first update() would
    // find it and show this gift as doubled.
    keepGiftPromise(GiftVideo);
  }

  void close() override {
    Delivery::close();
    // Runs after the base class has told the opener; an empty function is allowed.
    if (after) after();
  }

 private:
  // The rays and stars behind one gift. They stay invisible or still until reveal() and go out in
  // takeOff().
  struct Shine {
    MSSprite *back, *front;
    ParticleSystem *stars1, *stars2;
  };

  void build() override {
    Delivery::build();
    background->opacity = 255;
    const bool compact = goods.size() <= 4;
    Label* title = text(mainLayer, look.event.empty() ? "Congratulations!" : look.event, {568, compact ? 590 : 610}, 43,
                        {470, 43}, {.outline = {0, 0, 0}, .width = 2});
    StringConvertToUpperCase(title);
    // With more than eight gifts the top row lies at 530, where the header would be at 525.
    const bool threeRows = goods.size() > 8;  // they need the header's place
    MSSprite* header = picture(mainLayer, "RD_CMNRewardHeader.png", {568, compact ? 495 : 525}, {.hidden = threeRows});
    picture(header, "RD_CMNRewardHeaderBackGlow.png", mid(), {.z = -1});
    text(header, "Please take your reward", mid(0, 28), 43, {470, 43},
         {.colour = {255, 253, 64}, .outline = {123, 11, 5}, .width = 2});

    // Without a box in the look it is the "Gift Box" in skin "Box5". A named box uses the skin of
    // the look, and if that is empty its skin is not set at all.
    const std::string name = look.box.empty() ? "Gift Box" : look.box;
    box = figure(mainLayer, name, {568, 129}, {.scale = 0.8f});
    const std::string skin = look.box.empty() ? "Box5" : look.skin;
    if (!skin.empty()) box->setSkin(skin);
    box->setAnimation(0, "Idle", true);
    for (const Gift& gift : goods)
      if (items.size() < most) addItem(gift);
    addButtons(compact);

    RZPopupJellyEffect(box, 0.1f, 0.8f);
    enterCook(0);
    demoClass::hideBannerAd();
    mainLayer->run(sequence(wait(1.1f), call([=, this] { box->setAnimation(0, openingOf(name), false); }), wait(0.55f),
                            call([] { playSound("box open.mp3"); }), wait(0.14f), call([this] { reveal(); })));
  }

  void addItem(const Gift& gift) {
    // The count is capped like the number of items: 15 goods are laid out as 12, and placeOf()
    // stays within its tables.
    const Vec2 at = placeOf(items.size(), std::min(goods.size(), most));
    const auto stars = [&](const char* plist) {
      ParticleSystem* system = sparks(mainLayer, plist, at);
      system->positionVar = {35, 35};
      system->total = 35;
      system->lifeVar = 1;
      return system;
    };
    Shine shine{picture(mainLayer, "RE2_SpinCollectRay_0.png", at, {.scale = 0}),
                picture(mainLayer, "RE2_SpinCollectRay_1.png", at, {.scale = 0}), stars("RD_LCCoinBackStar1.plist"),
                stars("RD_LCCoinBackStar2.plist")};
    shine.front->run(forever(sequence(fadeTo(1, 150), fadeTo(1, 255))));
    shine.front->run(forever(rotateBy(30, 360)));
    shines.push_back(shine);

    const Good good = goodOf(gift.code);
    const std::string image = good == Good::Lives ? "RE2_InfinityHeartBorder.png" : DBGetGiftImage(gift.code);
    // Starts at the box with scale 0; reveal() makes it grow while it jumps to its place.
    MSSprite* item = picture(mainLayer, image, {568, 230}, {.scale = 0, .z = 1});
    if (good == Good::Diamonds) addGliter(item, {{32, 48}, {45, 62}, {65, 64}, {68, 49}, {48, 40}}, false, 1.5f);
    if (good == Good::Coins) addGliter(item, {{29, 46}, {46, 69}, {75, 60}, {50, 30}, {75, 33}}, true, 1.5f);
    Label* amount = text(item, amountOf(gift), bottom(0, 10), 45, {150, 45},
                         {.outline = {0, 0, 0}, .width = 2, .anchor = {0.5f, 1}, .valign = VAlign::Top});
    // The item's scale is still 0 here and can't be divided by, so the label is corrected for the
    // scale it will have after reveal().
    amount->scale = 1 / getAdjustScale1(item, 110);
    items.push_back({gift.code, item, amount});
  }

  std::string amountOf(const Gift& gift) const {
    return amountText(gift.code, gift.amount * (doubled ? 2 : 1), "%d Min");
  }

  void addButtons(bool compact) {
    tapGlow = slice(mainLayer, "RD_CMNRewardTapGlow.png", {568, compact ? 80 : 50}, {}, {.z = 12, .hidden = true});
    text(tapGlow, "Tap To Claim", mid(0, 2), 40, {tapGlow->width() - 35, 40}, {.outline = {0, 0, 0}, .width = 2});
    // Without the offer, or with no video ready, `single` and `twice` stay null and polling is not
    // started. reveal() and claim() check for that; update() uses both pointers unchecked and
    // relies on it.
    if (!look.doubles || !demoClass::isRewardVideoAvail()) return;
    const float y = compact ? 84 : 54;

    single = textButton(mainLayer, "JQ1_RE_CMNBtn1.png", {426, y}, {270, 85}, "Claim", 57, -1);
    twice = textButton(mainLayer, "JQ1_RE_CMNBtn7.png", {711, y}, {270, 85},
                       format("2X %s", MultiLanguage("Reward").c_str()), 50, -1);
    moveWords(twice, -32, {176, 45});
    Common::addVideoButtonEffect(picture(twice, "JQ1_RE_WatchAdIcon.png", right(-30), {.scale = 0.5f}));
    single->visible = twice->visible = false;
    button(single, [this] { claim(); }, {0.01f, 0});
    button(twice,
           [this] {
             // The promise is stored before the video begins, as its end is noticed only through
             // the stored state. It holds the goods once: with 500 coins already credited, another
             // 500 make the 1000 shown later.
             promiseGift(GiftVideo, goods);
             demoClass::showVideoAd(GiftVideo);
           },
           {0, 1});
    updateEvery(0.25f);
  }

  // ---- the box opens

  void reveal() {
    playSound("daily reward collect spk.mp3");
    for (size_t i = 0; i < items.size(); ++i) {
      const float after = 0.08f * float(i);
      // The callback below keeps a reference to this element. That holds because `shines` grows
      // only in addItem(), during build().
      const Shine& shine = shines[i];
      // The rays start 0.4 seconds after their gift and take 0.1, so they are full just as it
      // lands after 0.5.
      for (MSSprite* ray : {shine.back, shine.front}) ray->run(sequence(wait(0.4f + after), scaleTo(0.1f, 0.75f)));
      MSSprite* item = items[i].picture;
      const Vec2 place = shine.back->position;
      item->run(sequence(wait(after), together(scaleTo(0.5f, getAdjustScale1(item, 110)), jumpTo(0.5f, place, 200)),
                         call([&shine] {
                           shine.stars1->restart();
                           shine.stars2->restart();
                         })));
    }
    // For three gifts the fade starts at 0.34 seconds, after the last has set off at 0.16.
    box->run(sequence(wait(0.08f * float(items.size()) + 0.1f), fadeOut(0.3f)));
    if (!single) return popIn(tapGlow);
    popIn(single);
    popIn(twice);
  }

  static void popIn(Node* button) {
    button->visible = true;
    button->scale = 0;
    // The wait at the end keeps the node busy 0.3 seconds longer. tapped() asks for idle(), so a
    // hasty tap in the first 0.6 seconds claims nothing.
    button->run(sequence(bounceOut(scaleTo(0.3f, 1)), wait(0.3f)));
  }

  // ---- the player takes it

  void update(float) override {
    // True once the video has ended and its goods were credited, so only the display is left to
    // change. The wallets now hold both portions, hence the 2 for holdBack(). The buttons give way
    // to the tap line, which still waits for the player.
    if (!keepGiftPromise(GiftVideo)) return;
    doubled = true;
    holdBack(2);
    single->visible = twice->visible = false;
    tapGlow->visible = true;
    // Goes over the items, not the goods, as there may be more goods than pictures.
    for (size_t i = 0; i < items.size(); ++i) items[i].amount->setText(amountOf(goods[i]));
  }

  void tapped(Vec2) override {
    // While the two buttons are offered tapGlow is hidden, so a tap beside them does nothing.
    if (tapGlow->visible && tapGlow->idle()) claim();
  }

  void claim() {
    updateEvery(0.25f, false);  // a video that ends now is the next gift's business
    // Also the guard against a second claim, since tapped() wants this visible. The buttons hide a
    // little later and may not exist.
    tapGlow->visible = false;
    for (SC9Sprite* each : {single, twice})
      if (each) each->run(sequence(wait(0.3f), hide()));
    deliver();
  }

  // Called by fly() as the item sets off. Everything but diamonds gets the coin sparkle, lives and
  // boosters too.
  void takeOff(size_t index) override {
    if (goodOf(items[index].code) == Good::Diamonds)
      DiamondAddSparkle();
    else
      CoinAddSparkle();
    const Shine& shine = shines[index];
    shine.back->visible = shine.front->visible = false;
    shine.stars1->stopEmission();
    shine.stars2->stopEmission();
  }

  const GiftLook look;
  const std::function<void()> after;
  std::vector<Shine> shines;  // of the items
  Skeleton* box = nullptr;
  SC9Sprite *tapGlow = nullptr, *single = nullptr, *twice = nullptr;
  bool doubled = false;
};

}  // namespace

Node* openGift(Node* parent, int z, int tag, const Gifts& gifts, const GiftLook& look) {
  return openPopup<CMNGift>(parent, z, tag, gifts, look);
}

Node* openTruckGift(Node* parent, int z) {
  // The running state and the stored setting are reset together so that they agree.
  download.AutoDownloadWhichTruck = -1;
  key::AutoDownloadWhichTruck = -1;
  return openPopup<CMNGift>(parent, z, screens::Gift, Gifts{{Diamonds, 30}, {Coins, 500}, {InfiniteLives, 60}},
                            GiftLook{}, [] {
                              // Runs once the gift has closed. At the last truck there is no next
                              // one to show, so the world stays shut; otherwise its flag is set
                              // before the popup opens.
                              if (current.RunningTruck == TruckCount) return;
                              worldScreen.IsTruckCompleteWorldOpen = true;
                              hub::openPopup(screens::World);
                            });
}

namespace {
// Lets the gift be opened by its screen name as well; the call then supplies only the parent.
const ListScreen listed{screens::Gift, [](const ScreenCall& call) { return openTruckGift(call.parent, 1000); }};
}
