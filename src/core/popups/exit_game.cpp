/*
 * Asks whether to leave the game and shows what the player would give up. build() sets up a chef
 * who speaks the question, the minutes played so far and two buttons. "No" closes the popup; "Yes"
 * runs leave(), which sends the closing events and then ends the game. A timer keeps the chef
 * moving for as long as the popup is open.
 */
#include "bridge/host.h"
#include "core/analytics.h"
#include "core/keys.h"
#include "core/popups.h"
#include "core/screens.h"
#include "core/tags.h"
#include "core/ui/effects.h"
#include "core/ui/popup.h"
#include "core/ui/widgets.h"
#include "engine/chance.h"
#include "engine/director.h"
#include "engine/format.h"

namespace {

class RZExitGame : public Popup {
 public:
  RZExitGame() : Popup({.name = "", .banner = true}) {}

 private:
  void build() override {
    const Panel frame = panelWithoutCross(mainLayer, {568, 318}, {548, 410}, "EXIT GAME");
    frame.title->position.y += 2;
    slice(mainLayer, "JQ1_RE_CMNInnerPart1.png", {568, 343}, {472, 236});

    chef = figure(mainLayer, "Frostel2 PopUp Character", {414, 197}, {.scale = 0.55f});
    hideRoundBody(chef);
    // Called once directly, as the timer would leave the chef still for the first second.
    IdleAnimation();
    every(1, "IdleAnimation", [this](float) { IdleAnimation(); });

    SC9Sprite* speech = slice(mainLayer, "JQ1_RE_CMNRewardBack2.png", {638, 392}, {309, 112});
    picture(speech, "JQ1_RE_CMNRewardArrow2.png", left(2), {.rotation = -90});
    text(speech, "Hey, Chef! Are you sure you want to leave?", mid(), 25, {270, 65}, {.colour = CMNTextColor});
    showLoss(slice(mainLayer, "JQ1_RE_CMNRewardBack2.png", {638, 282}, {309, 91}));

    button(textButton(mainLayer, "JQ1_RE_CMNBtn1.png", {693, 175}, {234, 79}, "No", 52), [this] { close(); });
    button(textButton(mainLayer, "JQ1_RE_CMNBtn3.png", {443, 175}, {234, 79}, "Yes", 52, 5), [] { leave(); }, {0.1f});
    openMoreGames(this);
  }

  // The reward for the minutes played, which leaving forfeits.
  static void showLoss(SC9Sprite* box) {
    text(box, "You will loose upcoming Rewards!", top(0, -19), 25, {290, 25}, {.colour = CMNTextColor});
    slice(box, "DailyReward_Line.png", {154.5f, 55}, {}, {.rotation = 90, .opacity = 150});
    picture(box, "TLV_QuitPopupCancle.png", {90, 30}, {.scale = 0.8f});
    const Ink line{.colour = CMNTextColor, .anchor = {0, 0.5f}, .align = Align::Left};
    text(box, "Play time reward", {118, 40}, 22, {180, 22}, line);
    // Seconds become rounded minutes: 100 seconds read as 2.
    text(box, format("%.0f %s", getGamePlaytime() / 60, MultiLanguage("minutes").c_str()), {118, 21}, 22, {150, 22},
         line)
        ->textColor = {8, 101, 4};
  }

  // Plays two clips in a row, the rarer pair about once in five. The wait shows nothing: as long
  // as both clips together, it keeps the chef busy, so the ticks in between return at the first
  // line and don't cut the clips off.
  void IdleAnimation() {
    if (!chef->idle()) return;
    const bool rare = chance::between(1, 5) == 1;
    const char *now = rare ? "Random2" : "Idle", *next = rare ? "Idle" : "Idle_EB";
    chef->setAnimation(1, now, false);
    chef->addAnimation(1, next, false);
    chef->run(wait(GetAnimationDuration(chef, now) + GetAnimationDuration(chef, next)));
  }

  // The events have to be sent before director::end().
  static void leave() {
    const auto tell = [](const std::string& event) { demoClass::sendTruckDataStar(event, 0); };
    // The buckets are five minutes wide in the name: bucket 3 is sent as "User_Played_15min".
    tell(format("User_Played_%dmin", 5 * getGamePlayTimeBucket(float(getGamePlaytime()))));
    // A category above 0 is still waiting to be told. It is marked as done and then set back to 0,
    // so it isn't sent again from here.
    if (const int category = key::WhichAdUserFirebaseEvent; category > 0) {
      key::IsUserCategoryFirebaseEventDone(category) = true;
      tell(key::AdUserCategoryEvent);
      key::WhichAdUserFirebaseEvent = 0;
    }
    tell("User_RZExitGame");
    director::end();
  }

  Skeleton* chef = nullptr;
};

}  // namespace

Popup* openExitGame(Node* parent, int z) { return openPopup<RZExitGame>(parent, z, screens::ExitGame); }
const ListPopup<RZExitGame> listed{screens::ExitGame};
