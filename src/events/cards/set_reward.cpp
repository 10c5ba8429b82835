/*
 * Shows the nine cards of a full set with its reward, and pays at the tap. build places everything
 * with staggered delays, enter adds the sparkle and the sound, and a tap goes to close, which
 * marks the set, gives the reward, refreshes the album below and removes the popup two seconds
 * later. The album is held by reference and must outlive it.
 */
#include "core/goods/boosters.h"
#include "core/sound.h"
#include "core/ui/counter_panel.h"
#include "core/ui/effects.h"
#include "engine/format.h"
#include "events/cards/album.h"
#include "events/cards/drawing.h"

namespace {

// A full set, and its reward at the next tap.
class CCEvent_RewardClaim : public Popup {
 public:
  CCEvent_RewardClaim(CCEvent_PAPopup& album, int truck)
      : Popup({.name = "CCEvent_RewardClaim"}), album(album), truck(truck) {}

 private:
  void build() override {
    auto* counters = add<CommonCDPanel>(50);
    counters->createBoostPanel();
    counters->createHeartPanel();
    RZPopupJellyEffect(text(mainLayer, "Set Completed!", {568, 601}, 40, {300, 40}), 0.1f);
    for (int number = 0; number < fullSet; ++number) addToFan(number);

    const auto [code, amount] = CCEvent_getReward(truck);
    RZPopupJellyEffect(text(mainLayer, "Your Reward!", {568, 242}, 34, {200, 34}), 0.4f);
    reward = picture(mainLayer, getBoosterIMGBig(code, false), {567, 173}, {.fit = 88});
    RZPopupJellyEffect(reward, 0.44f);
    MSSprite* ribbon = picture(mainLayer, "CCE_PA_RewardRibbon.png", {567, 141});
    text(ribbon, format("%d", amount), mid(0, -5), 35, {94, 35}, {.buttonStyle = -1});
    RZPopupJellyEffect(ribbon, 0.44f);
    // The prompt comes last, after the 0.44 seconds of the reward.
    RZPopupJellyEffect(promptForTap(mainLayer), entering);
  }

  float enter() override {
    PopupIn_SFX();
    background->run(fadeTo(0.3f, 255));
    mainLayer->run(sequence(wait(0.25f), call([this] {
                              LevelCompleteParticle(this, 100);
                              playSound("level completed_final.mp3");
                            })));
    mainLayer->run(wait(entering));
    return entering;
  }

  // Two rows, which come up from the middle of the lower one.
  void addToFan(int number) {
    // Five cards above, four below: card 4 is at x = 815, card 5 starts the lower row at 384.
    const bool above = number < 5;
    const float x = above ? 323 + 123 * float(number) : 384 + 123.7f * float(number - 5);
    // Cards 6 and 7, the middle of the lower row, come first; the upper corners, 0 and 4, last.
    constexpr float delays[fullSet] = {0.36f, 0.32f, 0.24f, 0.32f, 0.36f, 0.28f, 0.2f, 0.2f, 0.28f};
    RZPopupJellyEffect(
        addCard(mainLayer, {truck, number}, {x, above ? 464.0f : 387}, {.scale = 0.39f, .z = fullSet - number}),
        delays[number]);
  }

  void tapped(Vec2) override { close(); }

  void close() override {
    mainLayer->run(wait(10));
    // Set before the refresh, which would otherwise draw the button for opening again. Until here
    // the set counts as waiting, so its reward stays claimable.
    key::IsSetDone(truck) = true;
    const auto [code, amount] = CCEvent_getReward(truck);
    give(code, amount, reward, this);
    album.refresh(truck);
    run(sequence(wait(2), removeSelf()));
  }

  static constexpr float entering = 0.64f;
  CCEvent_PAPopup& album;
  const int truck;
  MSSprite* reward = nullptr;
};

}  // namespace

void openSetReward(CCEvent_PAPopup& album, int truck) { openPopup<CCEvent_RewardClaim>(&album, 100, -1, album, truck); }
