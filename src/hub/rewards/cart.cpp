/*
 * Shows bought goods arriving in a shopping cart. The base class credits them; this class notes
 * bought money, fills the basket and rolls it in. The goods then rise out of the basket into a
 * grid, and deliver() sends them on to their counters, calling back takeOff() for each and leave()
 * at the end. Items and trails are filled together and share their indices.
 */
#include "core/goods/boosters.h"
#include "core/sound.h"
#include "core/ui/screen.h"
#include "core/ui/widgets.h"
#include "engine/format.h"
#include "hub/keys.h"
#include "hub/rewards/delivery.h"
#include "hub/services.h"

namespace {

// In the basket's own space: where the goods lie in it, and where they wait above it.
constexpr Vec2 slots[] = {{245, 210}, {316, 210}, {172, 210}, {190, 230}, {190, 230}, {295, 230},
                          {328, 224}, {166, 215}, {247, 205}, {305, 195}, {200, 190}, {252, 181}};
// Each good moves from slots[i] to grid[i], the first one from (245, 210) to (209, 550). Both
// tables need at least `most` entries, as build() adds up to that many items.
constexpr Vec2 grid[] = {{209, 550}, {334, 550}, {84, 550},  {459, 550}, {-41, 550}, {209, 410},
                         {334, 410}, {84, 410},  {459, 410}, {-41, 410}, {140, 290}, {275, 290}};

class CMNCart : public Delivery {
 public:
  explicit CMNCart(const Gifts& goods) : Delivery({.name = "CMNCart"}, key::isInAppRunning, goods) {}

 private:
  void build() override {
    // Must come first: it creates the counters and the cook that rollIn() and deliver() move.
    Delivery::build();
    landing = "UI BOJECT ADD SPARKLE.mp3";
    recordPurchase();
    trolley = picture(mainLayer, "RD_ShopCart0.png", {-250, 150});
    const auto part = [](Node* parent, int number, int z) {
      return picture(parent, format("RD_ShopCart%d.png", number), {0, 0}, {.anchor = {0, 0}, .z = z});
    };
    basket = part(trolley, 1, 0);
    part(basket, 2, 0);
    part(basket, 3, 20);  // in front of the goods
    part(basket, 4, 20);
    smoke = sparks(trolley, "RD_ShopCartSmokeNEW.plist", {160, 40}, -1);
    smoke->grouped = false;
    for (const Gift& gift : goods)
      if (items.size() < most) addItem(gift);
    rollIn();
  }

  // Adds coins and diamonds to their running totals; a purchase of boosters alone changes nothing
  // here. It goes through all goods, also those that get no picture.
  void recordPurchase() {
    for (const auto& [code, amount] : goods) {
      const Good good = goodOf(code);
      if (good != Good::Coins && good != Good::Diamonds) continue;
      key::isUserPurchasedINAPP = true;
      (good == Good::Coins ? key::INApp_coin : key::INApp_diamond) += amount;
    }
  }

  void addItem(const Gift& gift) {
    const Good good = goodOf(gift.code);
    const std::string image = good == Good::Lives             ? "RE2_InfinityHeartBorder.png"
                              : rewardName(gift.code).empty() ? DBGetGiftImage(gift.code)
                                                              : getBoosterImage_UI(gift.code, true);
    // The number of items so far is the index of the next free slot, so the item may be added to
    // the list only after this.
    MSSprite* item = picture(basket, image, slots[items.size()], {.fit = 110});
    const Vec2 beside = good == Good::Coins      ? Vec2{-75, 40}
                        : good == Good::Diamonds ? Vec2{-55, 30}
                        : lasts(gift.code)       ? Vec2{-55, 0}
                                                 : Vec2{};
    Label* amount =
        text(item, amountText(gift.code, gift.amount, "%d Min"), bottom(beside.x, 30 + beside.y), 45, {150, 45},
             {.outline = {150, 34, 9}, .width = 3, .anchor = {0, 1}, .align = Align::Left, .valign = VAlign::Top});
    amount->opacity = 0;
    // Undoes the scale that fitting gave the picture: in a picture scaled to 0.5 the label gets 2
    // and appears at its own size. The trail below is corrected in the same way.
    amount->scale = 1 / item->scale.x;
    ParticleSystem* trail = sparks(item, "RD_BoosterTailParticle.plist", mid(), -1);
    trail->grouped = false;
    trail->scale = 1.5f / item->scale.x;
    trails.push_back(trail);
    items.push_back({gift.code, item, amount});
  }

  // The trolley stops after 0.5 seconds and the goods rise from 0.7 on, each 0.1 after the one
  // before. With three goods the last arrives at 0.7 + 0.2 + 0.7 = 1.6 seconds and deliver()
  // follows at 1.9. Whoever changes one of these times must adjust the others.
  void rollIn() {
    background->run(fadeTo(0.3f, 255));
    smoke->restart();
    playSound("TROLLY IN.mp3");
    trolley->run(sequence(moveTo(0.5f, {IPAD_WIDTH / 2, 150}), call([this] { brake(); })));
    enterCook(0.25f);
    const size_t count = items.size();
    for (size_t i = 0; i < count; ++i) {
      const float after = 0.1f * float(i);
      const Vec2 from = slots[i], to = grid[i];
      // Every second good makes a sound, and so does the last: of four, those with index 0, 2 and
      // 3.
      const bool sounds = i % 2 == 0 || i + 1 == count;
      items[i].picture->run(sequence(wait(0.7f + after), bezierTo(0.7f, from, to + Vec2{-30, 150}, to), call([sounds] {
                                       if (sounds) playSound("TROLLY OBJECT PLACE.mp3");
                                     })));
      items[i].amount->run(sequence(wait(0.9f + after), fadeTo(0.5f, 255)));
    }
    mainLayer->run(sequence(wait(1.6f + 0.1f * float(count)), call([this] { deliver(); })));
  }

  // The goods are children of the basket and move with it; their own jolt, 0.03 seconds later,
  // makes them rattle inside. It ends 0.19 seconds after the stop, just before the first good
  // rises at 0.2.
  void brake() {
    smoke->stopEmission();
    const Action jolt = sequence(moveBy(0.08f, {10, 0}), moveBy(0.08f, {-10, 0}));
    basket->run(jolt);
    for (const Item& item : items) item.picture->run(sequence(wait(0.03f), jolt));
  }

  void takeOff(size_t index) override { trails[index]->restart(); }

  void leave() override {
    Delivery::leave();
    smoke->restart();
    // Takes 0.5 seconds, which fits into the 0.55 that deliver() waits between leave() and
    // close().
    trolley->run(moveTo(0.5f, {IPAD_WIDTH1 + 250, 150}));
  }

  MSSprite *trolley = nullptr, *basket = nullptr;
  ParticleSystem* smoke = nullptr;
  std::vector<ParticleSystem*> trails;  // of the items
};

}  // namespace

Node* openCart(Node* parent, const Gifts& goods, int z, int tag) {
  // Entries without a positive amount are dropped before the popup is made, so they neither take a
  // slot nor reach the crediting.
  Gifts bought = goods;
  std::erase_if(bought, [](const Gift& gift) { return gift.amount < 1; });
  return openPopup<CMNCart>(parent, z, tag, bought);
}
