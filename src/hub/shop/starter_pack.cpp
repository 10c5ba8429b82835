/*
 * Builds the popup that sells one pack: a window in the look of the pack's tier, its goods, a buy
 * button and a clapping cook. The text of the screen call is a pack's flag, which packOf() turns
 * into a reference that the popup keeps. The buy button only starts the purchase; update() asks
 * for its delivery, and received() then lets the popup go.
 */
#include "bridge/host.h"
#include "core/analytics.h"
#include "core/goods/boosters.h"
#include "core/progress/progress.h"
#include "core/tags.h"
#include "core/ui/counter_panel.h"
#include "core/ui/effects.h"
#include "core/ui/popup.h"
#include "core/ui/screen.h"
#include "engine/format.h"
#include "hub/deals/edge_sparks.h"
#include "hub/services.h"
#include "hub/shop/starter_packs.h"

namespace {

struct TierLook {
  const char *title, *window, *inner, *header, *cross;
};
// Indexed by StarterPack::tier, 0 to 2: a further tier needs its entry here, or build() reads past
// the end.
constexpr TierLook looks[] = {
    {"Starter Pack", "JQ1_RE_CMNSC9Box1.png", "JQ1_RE_CMNSC9BoxInner1.png", "JQ1_RE_CMNHeader1.png",
     "JQ1_RE_CMNClose1.png"},
    {"Premium Pack", "CMNSC9_PinkBack.png", "CMNSC9_PinkUp1.png", "CMNSC9_HeaderPink.png", "CMNSC9_ClosePink.png"},
    {"Exclusive Pack", "CMNSC9_PurpleBack.png", "CMNSC9_PurpleUp1.png", "CMNSC9_HeaderPurple.png",
     "CMNSC9_ClosePurple.png"}};

// On the first map where the pack opens by itself: what does the player do with it?
void report(int answer) {
  // The answer is 1 for the cross and 2 for the buy button; at other levels nothing is recorded.
  if (getReachLevelGlobal() == 7) AddStepForEvent(journey::StarterPackShown, answer, 2);
}

class StarterPackPopup : public Popup {
 public:
  explicit StarterPackPopup(const ScreenCall& call)
      : Popup({.name = "StarterPack", .onBegan = true, .tellsHub = true, .tick = 0.1f}), pack(packOf(call.text)) {}

  void received() override {
    mainLayer->run(sequence(wait(0.25f), call([this] { exit(); })));  // not close(): the player has seen enough
  }

 private:
  // A flag that no pack has falls back to the first pack, so the reference is bound in any case.
  // It points into the static list of starterPacks(), which outlives the popup.
  static const StarterPack& packOf(const std::string& flag) {
    const StarterPack* found = findStarterPack(flag);
    return found ? *found : starterPacks().front();
  }

  void build() override {
    add<CommonCDPanel>(50);
    const TierLook& look = looks[pack.tier];
    // A pack with one good has no rows of boosters below it, so its window is lower.
    const float height = single() ? 452 : 594;
    const Panel frame = panel(mainLayer, {568, 320}, {414, height}, look.title, 45);
    frame.box->setPicture(look.window);
    frame.inner->setPicture(look.inner);
    frame.header->setPicture(look.header);
    frame.header->setSize({270, 82});
    frame.title->position = mid(0, 5).on(*frame.header);
    frame.title->setBox({230, 50});
    frame.cross->setPicture(look.cross);
    if (pack.tier > 0) setButtonLabelOutline(frame.title, -1);
    picture(frame.box, single() ? "TLV_BoostIMGSmall.png" : "TLV_BoostIMGBig.png", {207, single() ? 322 : 455});

    showGoods();
    SC9Sprite* buy = buyButton(mainLayer, pack.offer, {568, single() ? 145 : 75}, {230, 75});
    button(frame.cross,
           [this] {
             report(1);
             close();
           },
           {0.1f});
    button(buy,
           [this] {
             // The pack can be bought already while received() waits its quarter second: a tap
             // then closes the popup instead of paying again.
             report(2);
             if (isBought(pack))
               close();
             else
               demoClass::getInApp(pack.offer.product);
           },
           {0, 0.5f});

    addCook();
    addEdgeSparks(mainLayer);
  }

  bool single() const { return pack.offer.goods.size() == 1; }

  void showGoods() {
    const Gifts& goods = pack.offer.goods;
    const auto show = [this](const Gift& good, Vec2 at, float fit, int size, float beside) {
      picture(mainLayer, getBoosterIMGBig(good.code, false), at, {.fit = fit});
      text(mainLayer, format("%d", good.amount), at + Vec2{beside, 0}, size, {90, float(size)},
           {.colour = CMNTextColor, .anchor = {0, 0.5f}, .align = Align::Left});
    };
    show(goods.front(), {510, single() ? 240.0f : 305.0f}, 67, 37, 45);
    // Five goods are the large first one and four boosters, two by two; otherwise there are three
    // columns. Of seven goods, i = 5 gets column 1 and row 1, so it stands at {550, 150}.
    const bool four = goods.size() == 5;
    const int columns = four ? 2 : 3;
    const Vec2 first = four ? Vec2{490, 230} : Vec2{430, 230};
    for (int i = 1; i < int(goods.size()); ++i) {
      const int column = (i - 1) % columns, row = (i - 1) / columns;
      show(goods[size_t(i)], first + Vec2{(four ? 130.0f : 120.0f) * float(column), -80.0f * float(row)}, 55, 35, 40);
    }
  }

  void addCook() {
    Skeleton* cook = figure(mainLayer, "Brannock2 PopUp Character", {162, -70 - HeightAdjust}, {.scale = 0});
    hideRoundBody(cook);
    cook->run(sequence(wait(0.05f), scaleTo(0.05f, 1)));
    // Track 1 plays these in turn: Idle once, Clap twice, then Idle_EB in a loop.
    cook->setAnimation(1, "Idle", false);
    cook->addAnimation(1, "Clap", false);
    cook->addAnimation(1, "Clap", false);
    cook->addAnimation(1, "Idle_EB", true);
  }

  void update(float) override {
    // Purchases wait until mainLayer has no action running, such as the wait in received().
    if (mainLayer->idle()) deliverPurchase(this);
  }

  const StarterPack& pack;
};

const ListPopup<StarterPackPopup> listed{screens::StarterPack};

}  // namespace
