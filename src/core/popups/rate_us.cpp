/*
 * Asks the player for a rating and acts on the answer. "Complain" opens a mail, while the stars
 * bring up the in-app review the first time and the store page from then on. The choices are kept
 * in key settings, which also decide what the next opening does. tell() reports them as 1 for the
 * stars, 2 for the cross, 3 for a complaint and 4 for a tap on the tick box.
 */
#include <array>

#include "bridge/host.h"
#include "core/analytics.h"
#include "core/app_keys.h"
#include "core/links.h"
#include "core/popups.h"
#include "core/progress/progress.h"
#include "core/sound.h"
#include "core/tags.h"
#include "core/ui/effects.h"
#include "core/ui/popup.h"
#include "core/ui/widgets.h"
#include "engine/chance.h"
#include "engine/format.h"

namespace {

class RZRateUS : public Popup {
 public:
  RZRateUS() : Popup({.name = "", .onBegan = true, .banner = true, .tellsHub = true}) {}

 private:
  void build() override {
    const Panel frame = panel(mainLayer, {568, 317}, {606, 425}, "Rate Us", 50);
    button(frame.cross, [this] {
      tell(2);
      close();
    });

    MSSprite* board = picture(mainLayer, "RE2_New_RateUsPenal.png", {567, 340});
    setHeaderLabelOutline(text(board, "Do you like the game?", {290, 174}, 40, {340, 40}));
    text(board, "Good rating will encourage us to give you more awesome content!", {317.5f, 42}, 65, {400, 70},
         {.colour = CMNTextColor});

    chef = figure(board, "Frostel2 PopUp Character", {35.54f, -32.52f}, {.scale = 0.53f});
    hideRoundBody(chef);
    chef->setAnimation(1, "Idle_EB", false);
    // These three follow the opening Idle_EB, and as long as any of them waits, IdleAnimation()
    // adds nothing.
    for (int i = 0; i < 3; ++i) chef->addAnimation(1, "Random1", false);
    every(0, "IdleAnimation", [this](float) { IdleAnimation(); });

    SC9Sprite* complain = textButton(mainLayer, "JQ1_RE_CMNBtn4.png", {431, 193}, {252, 75}, "Complain", 30, 4);
    complain->child("Label")->position = mid(25, 8).on(*complain);
    picture(complain, "RateUs_Dislike.png", left(42, -2));
    button(complain, [this] { openMail(); }, {0.2f, 0});

    SC9Sprite* stars = textButton(mainLayer, "JQ1_RE_CMNBtn1.png", {706, 193}, {252, 75},
                                  format("%d %s", 5, MultiLanguage("Star").c_str()), 35);
    stars->child("Label")->position = mid(27, 7).on(*stars);
    picture(stars, "RateUs_Like.png", left(50, 3));
    button(stars, [this] { rate(); }, {0.3f, 0});

    dontAsk = picture(mainLayer, "RE2_RateUsShape.png", {568, 124});
    text(dontAsk, "Don't ask again", mid(-15, 1), 25, {170, 29});
    tick = picture(picture(dontAsk, "RE2_RateUsBox.png", right(-30)), "RE2_RateUsTick.png", mid(), {.hidden = true});

    // Set up while the popup is built, ahead of the request in rate(). After the first request
    // rate() uses the store link, so nothing needs preparing.
    if (!key::RateusOpenOnce) demoClass::SetupInAppReview();
  }

  void IdleAnimation() {
    // Keeps the repeated calls from piling up animations: a new pair is added only when nothing
    // waits on track 1.
    if (chef->hasQueued(1)) return;
    // Idle_EB and Idle stand here twice, so an even draw gives each of them 2 in 5 and Random2 1
    // in 5.
    static constexpr std::array idle = {"Idle_EB", "Idle", "Random2", "Idle_EB", "Idle"};
    chef->addAnimation(1, chance::pick(idle), false);
    chef->addAnimation(1, "Idle", false);
  }

  void tapped(Vec2 point) override {
    // dontAsk is a plain picture and no button, so the tap is matched here by hand.
    if (!isTapped(this, dontAsk, point)) return;
    ButtonSound();
    tell(4);
    tick->visible = !tick->visible;
    // Stored at each tap and not on closing, so the choice holds however the popup goes away, and
    // a second tap takes it back.
    key::DontAskAgainRateus = tick->visible;
  }

  void openMail() {
    tell(3);
    if (key::isRateUSDntAsk) key::ValidForAutoShare = true;
    demoClass::ShowInAppLoading(1);
    demoClass::SetAppOpenAdsNeedToDisplay(2.5f);
    demoClass::OpenEmailComposer();
  }

  void rate() {
    tell(1);
    key::isRateUSDntAsk = true;
    key::ValidForAutoShare = true;
    // The flag splits the first call from the later ones; it is set before the review opens, so
    // one request uses it up whatever the player does there.
    if (key::RateusOpenOnce) {
      openLink(Link::Store);
    } else {
      key::RateusOpenOnce = true;
      demoClass::ShowInAppLoading(0.3f);
      demoClass::InAppReviewOpen();
    }
    remove();
  }

  // The hub opens this popup by itself at that level.
  static void tell(int answer) {
    // Answers given at any other level are not reported.
    if (getReachLevelGlobal() == 6) AddStepForEvent(journey::AskedToRate, answer, 2);
  }

  Skeleton* chef = nullptr;
  MSSprite *dontAsk = nullptr, *tick = nullptr;
};

}  // namespace

const ListPopup<RZRateUS> listed{screens::RateUs};
