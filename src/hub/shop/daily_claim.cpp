/*
 * Gives a daily reward, plays the opening of a box around it and lets the player claim it once or
 * twice over. The goods are handed out in build(), before the first frame of the show; the buttons
 * that appear later mostly steer how they fly to the counters. Claim leads to collect(1), while
 * the video button makes a promise that update() looks for every 0.2 seconds and answers with
 * collect(2). Both ways end in close(), which tells the shop.
 */
#include "hub/shop/daily_claim.h"

#include <initializer_list>

#include "bridge/host.h"
#include "core/goods/boosters.h"
#include "core/keys.h"
#include "core/sound.h"
#include "core/tags.h"
#include "core/ui/counter_panel.h"
#include "core/ui/flourish.h"
#include "core/ui/fly.h"
#include "core/ui/widgets.h"
#include "engine/format.h"
#include "hub/rewards/promise.h"
#include "hub/shop/shop.h"

namespace {

constexpr Vec2 middle{568, 320};

class DailyClaim : public Popup {
 public:
  DailyClaim(RZ1ShopScreen& shop, const Gift& gift, bool doubles)
      : Popup({.name = "", .tick = 0.2f}),
        shop(shop),
        gift(gift),
        doubles(doubles),
        isDiamonds(goodOf(gift.code) == Good::Diamonds) {
    // Stays set for as long as the popup exists; the destructor clears it, however the popup goes
    // away.
    key::IsCMNGiftOpen = true;
  }
  ~DailyClaim() override { key::IsCMNGiftOpen = false; }

  void close() override {
    Popup::close();
    shop.received();
  }

 private:
  void build() override {
    // Given before the animation, so leaving halfway doesn't cost the player the reward.
    give(gift.code, gift.amount);
    holdBack(1);

    const auto part = [this](const std::string& image, int z) {
      // The parts start transparent, and enter() and reveal() fade them in at their own times.
      return picture(mainLayer, image, middle, {.z = z, .opacity = 0});
    };
    glow = part("Shop_Free_Task_Claim0.png", 11);
    rays = part("Shop_Free_Task_Claim1.png", 12);
    waves = part("Shop_Free_Task_Claim4.png", 13);
    box = part("Shop_Free_Task_Claim2.png", 14);
    bigRing = part("Shop_Free_Task_Claim3.png", 15);
    smallRing = part("Shop_Free_Task_Claim3.png", 16);
    reward = part(isDiamonds ? "Shop_Free_Task_ClaimDiamond.png" : DBGetGiftImage(gift.code), 17);
    amount = text(reward, format("%d", gift.amount), mid(20, -20), 75, {140, 75},
                  {.colour = {255, 255, 0}, .outline = CMNTextColor, .width = 4, .hidden = true});
    burst = sparks(mainLayer, "ShopRewardClaimParticle.plist", middle, 11);
    addButtons();
  }

  void addButtons() {
    // Alone, Claim stands at 573.78. With a second button the two stand 150 to either side of that
    // point, at 423.78 and 723.78.
    single = textButton(mainLayer, "JQ1_RE_CMNBtn1.png", {doubles ? 423.78f : 573.78f, 95}, {202, 75}, "Claim", 40);
    // Made even if no doubling is offered, because collect() handles both buttons; reveal() then
    // leaves it hidden.
    twofold = textButton(mainLayer, "JQ1_RE_CMNBtn7.png", {723.78f, 95}, {202, 75}, "2X Reward", 40, 2);
    moveWords(twofold, 20, {127, 60});
    Common::addVideoButtonEffect(picture(twofold, "JQ1_RE_WatchAdIcon.png", left(24), {.fit = 60}));
    for (SC9Sprite* each : {single, twofold}) {
      each->scale = 1.25f;
      each->visible = false;
    }
    button(single, [this] { collect(1); }, {0, 0.4f});
    button(twofold,
           [this] {
             // The promise is made before the video starts, so it is already there when update()
             // looks for the result.
             promiseGift(DailyRewardVideo, {gift});
             demoClass::showVideoAd(DailyRewardVideo);
           },
           {0, 0.4f});
  }

  // Tells the counters how many diamonds are still to fly. A gift of 25 holds back 25 at first and
  // 50 after the video; other goods hold back 0.
  void holdBack(int times) { shop.counters->holdBack(0, isDiamonds ? gift.amount * times : 0); }

  // ---- the box leaps in and opens

  float enter() override {
    background->run(fadeTo(0.35f, 255));
    playSound("daily reward collect spk.mp3");
    // Restarted after the 0.35 seconds of the flight, so that the sparks burst when the box lands.
    burst->run(sequence(wait(0.35f), call([this] { burst->restart(); })));
    box->position = {568, -380};
    box->scale = 3;
    // Turn, jump and the two scale steps of 0.175 all take 0.35 seconds together. reveal() comes
    // after them in the sequence, so its own scaling doesn't compete with this one.
    box->run(sequence(together(rotateBy(0.35f, 60), circularOut(jumpTo(0.35f, middle, 300)), fadeIn(0.1f),
                               sequence(scaleTo(0.175f, 1.2f), scaleTo(0.175f, 1))),
                      call([this] { reveal(); })));
    // As long as the box's flight above; change them together.
    return 0.35f;
  }

  void reveal() {
    constexpr float stage = 0.35f;
    box->run(sequence(wait(0.1f), scaleTo(stage, 1.15f), scaleTo(stage, 1)));
    box->run(sequence(wait(2 * stage), forever(sequence(rotateTo(4, -10), rotateTo(4, 10)))));
    glow->run(sequence(wait(stage), forever(sequence(fadeTo(2, 255), fadeTo(2, 50)))));
    rays->run(fadeIn(0.1f));
    // Each round first puts scale and opacity back, since the round before left the picture large
    // and transparent.
    waves->run(sequence(wait(stage), forever(sequence(call([this] {
                                                        waves->scale = 0.85f;
                                                        waves->opacity = 255;
                                                      }),
                                                      together(scaleTo(2, 1.3f), fadeOut(2))))));
    bigRing->scale = 1.2f;
    bigRing->opacity = 80;
    bigRing->run(together(scaleTo(2, 6), fadeOut(2)));
    smallRing->run(sequence(wait(stage / 1.5f), fadeIn(0.1f), together(scaleTo(2, 1.8f), fadeOut(2))));
    reward->run(sequence(wait(stage), fadeIn(0.1f)));
    amount->run(sequence(wait(stage), show()));
    single->visible = true;
    twofold->visible = doubles;
  }

  // ---- and the player takes it

  void update(float) override {
    // Runs on every tick and goes on only when the video's promise is kept.
    if (!keepGiftPromise(DailyRewardVideo)) return;
    // Raised to two portions before collect(2), so that the counter waits for the second one as
    // well.
    holdBack(2);
    collect(2);
  }

  void collect(int times) {
    updateEvery(0.2f, false);  // a video that ends now is the shop's business
    if (isDiamonds)
      showDiamondsAdded(reward, &shop, gift.amount * times);
    else
      give(gift.code, 0, reward, &shop);  // it only flies
    // Hidden at once, while the rest takes its time to fade; what flies now is drawn by the calls
    // above.
    for (Node* each : std::initializer_list<Node*>{reward, single, twofold}) each->visible = false;
    burst->stopEmission();
    for (Node* each : std::initializer_list<Node*>{glow, rays, waves, box, bigRing, smallRing, background}) {
      // The endless actions from reveal() must end first, or glow and waves would go on setting
      // their opacity against the fade.
      each->stopActions();
      each->run(sequence(wait(0.5f), fadeOut(0.2f)));
    }
    // Waits for the fade to finish: 0.5 seconds of delay and 0.2 of fading.
    mainLayer->run(sequence(wait(0.7f), call([this] { close(); })));
  }

  RZ1ShopScreen& shop;
  const Gift gift;
  const bool doubles, isDiamonds;
  MSSprite *glow = nullptr, *rays = nullptr, *waves = nullptr, *box = nullptr, *bigRing = nullptr, *smallRing = nullptr,
           *reward = nullptr;
  Label* amount = nullptr;
  ParticleSystem* burst = nullptr;
  SC9Sprite *single = nullptr, *twofold = nullptr;
};

}  // namespace

// The caller passes the gift without giving it, since the popup does that itself in build(). The
// shop has to outlive the popup, which keeps a reference to it.
void showDailyReward(RZ1ShopScreen& shop, const Gift& gift, bool doubles) {
  constexpr int belowItsCounters = 40;
  openPopup<DailyClaim>(&shop, belowItsCounters, screens::Gift, shop, gift, doubles);
}
