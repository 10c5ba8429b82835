/*
 * Lets the player start a duel and, while one runs, shows both sides with their score. build()
 * makes the parts that both states share, then showSearch() or showDuel() sets up the one that
 * holds. The Start button goes through challenge(), which sees to the price and begins the duel,
 * to search(), a timed show that calls reveal() and meet() and ends in the view of a running duel.
 * update() keeps the clock and the two figures going meanwhile.
 */
#include <memory>

#include "core/account.h"
#include "core/events.h"
#include "core/goods/boosters.h"
#include "core/goods/wallet.h"
#include "core/popups.h"
#include "core/tags.h"
#include "core/ui/controls.h"
#include "core/ui/counter_panel.h"
#include "core/ui/effects.h"
#include "core/ui/fly.h"
#include "core/ui/loading.h"
#include "core/ui/popup.h"
#include "core/ui/widgets.h"
#include "engine/clip.h"
#include "engine/format.h"
#include "events/duel/look.h"
#include "events/kit/idle.h"
#include "events/kit/run.h"
#include "hub/services.h"

namespace {

constexpr const char* goal = "Win more levels than your opponent to win!";

// Finds a rival; while the duel runs it shows how it stands.
class DuelStart : public Popup {
 public:
  DuelStart()
      : Popup({.name = "MultiPlayerStartPopup",
               .event = "EV_MultiPlayer_Start",
               .path = "Events:MultiPlayer:Start",
               .tellsHub = true,
               .tick = 0.25f}) {}

 private:
  void build() override {
    loadAllEventTexturePack();
    loadLeaderBoardTexturePack();
    add<CommonCDPanel>(50);
    const Panel frame = panel(mainLayer, {568, 312}, {558, 604}, "Lighting Clash", 50);
    addScene();
    MSSprite* tag = picture(mainLayer, "MultiP_Startpop_Tag.png", {272, 529}, {.z = 2});
    text(tag, "Reward", mid(0, 14), 28, {110, 28}, {.colour = CMNTextColor})->rotation = 9;
    text(tag, format("%d", duel::coins), mid(0, -14), 28, {110, 28}, {.colour = CMNTextColor})->rotation = 9;
    clock = timerBox(mainLayer, {578, 248});
    bar = addScoreBar(mainLayer, {568, 195});
    addDuelist(bar, left(15), faceOf(account.UserID), true, 0.47f, true, 1);
    info =
        text(mainLayer, "Find An opponent And Double your Coins!", {568, 141}, 26, {270, 56}, {.colour = CMNTextColor});
    play = textButton(mainLayer, "JQ1_RE_CMNBtn1.png", {568, 68}, {245, 78}, "Play", 54);
    addStart();
    button(frame.cross, [this] { close(); }, {0.1f});
    button(play,
           [this] {
             exit();
             hub::findLevel();
           },
           {0.2f});
    // Both faces change nodes made above, such as the bar, the trophy and the two buttons, so they
    // come last. update(0) then fills the clock without waiting for the first tick.
    if (duel::isOn())
      showDuel();
    else
      showSearch();
    update(0);
    moveInAppRope(this, {}, 0);
  }

  void addScene() {
    scene = picture(mainLayer, "MultiP_Bg1.png", {568, 401});
    // The background picture serves as the stencil: the coloured halves show only where its alpha
    // is above 0.7, so they don't stick out while they slide in.
    auto* lights = scene->add<ClippingNode>(0, -1, std::make_unique<MSSprite>("MultiP_Bg1.png"));
    lights->alphaThreshold = 0.7f;
    lights->position = mid().on(*scene);
    // Side 0 comes from the left and side 1 from the right in meet(); both end at the middle of
    // the clipping node.
    for (int side = 0; side < 2; ++side)
      halves[side] = picture(lights, side ? "MultiP_Bg1_1.png" : "MultiP_Bg1_2.png", Vec2{});
    light = picture(scene, "MultiP_Bg1_Light.png", mid());
    trophy = addTrophy(scene);
    cook = figure(scene, "Tandrel2 PopUp Character", {96, 2}, {.scale = 0.6f, .z = 1});
    hideRoundBody(cook);
    cook->setAnimation(1, "Idle_EB", true);
    // The negative x scale mirrors him.
    opponent = figure(scene, "OppCharacter", {414, 2}, {.scale = {-1, 1}, .z = 1});
    opponent->setAnimation(1, "Idle", true);
    versus = picture(scene, "MultiP_Startpop_VS.png", top(0, -70), {.z = 1});
  }

  // Start lies where the Play button is, and only one of the two is visible at a time. The word
  // ends 33 left of the diamond and the price begins 33 right of it. Free, these stand at -33, 0
  // and 33 from the middle; with a price all move by 15, to -18, 15 and 48.
  void addStart() {
    start = slice(mainLayer, "JQ1_RE_CMNBtn1.png", {568, 68}, {290, 78});
    const bool free = duel::isFree();
    const float aside = free ? 0 : 15;
    text(start, "Start", mid(-33 + aside, 5), 50, {110, 50},
         {.buttonStyle = 0, .anchor = {1, 0.5f}, .align = Align::Right});
    picture(start, getBoosterIMGBig(goods::Diamonds, false), mid(aside, 3), {.fit = 45});
    text(start, free ? "Free!" : format("%d", duel::price), mid(33 + aside, 5), 50, {100, 50},
         {.buttonStyle = 0, .anchor = {0, 0.5f}, .align = Align::Left});
    button(
        start, [this] { challenge(); }, {0, 0.3f}, control::startOf(event::Duel));
  }

  // ---- its two faces

  void showSearch() {
    // Play comes back in showDuel(), the light, the sign and the halves in meet().
    play->visible = light->visible = versus->visible = false;
    for (Node* node : {halves[0], halves[1]}) node->visible = false;
    trophy.glow->visible = trophy.cup->visible = false;
    // It stands where showDuel() puts the rival, so that in reveal() one fades out as the other
    // appears.
    unknown = picture(bar, "MultiP_PlayerFrameAni1.png", right(-15), {.scale = 0.53f, .z = 2});
    picture(unknown, "MultiP_Character.png", mid(), {.name = "who"});
  }

  // Reached from build() when a duel is on already, and from reveal() after a search. It must not
  // touch `unknown`, which the first way never makes.
  void showDuel() {
    start->visible = false;
    play->visible = true;
    info->setText(MultiLanguage(goal));
    rival = addDuelist(bar, right(-15), duel::rival(), false, 0.47f, true, 1);
    showScores(bar, duel::score());
  }

  void challenge() {
    hub::nextHintStep();
    // Too few diamonds end it here, before the duel has begun, and Start stays for another try.
    if (!duel::isFree()) {
      if (getDiamond() < duel::price) return void(openMessage(this, "You do not have enough diamond to play"));
      DiamondDeductEffect(start, this, duel::price);
    }
    // Before the show, because showDuel() asks for the rival when the five seconds are over.
    duel::begin();
    search();
  }

  // The rival is found already; the search only shows it.
  void search() {
    constexpr float seconds = 5;
    start->visible = false;
    auto* loading = add<FB_Loading>(1000, FB_Loading::Online);
    loading->setLbldescText("Finding Player");
    // The global z goes before the order among siblings and lifts the frame over the loading
    // layer; reveal() sets it back.
    unknown->globalZ = 1;
    unknown->child("who")->visible = false;
    unknown->run(forever(animate(makeAnimation("MultiP_PlayerFrameAni%d.png", 1, 9, 0.05f))));
    // The text shrinks away here and grows again in reveal(), so nobody sees it change in between.
    info->run(scaleTo(0.4f, 0));
    // After 5 seconds the rival is revealed, at 6.45 the halves set off, and at 6.75, when their
    // 0.3 seconds are over, the light, the sign and the trophy appear. Change the last wait
    // together with the time in meet(). `loading` is captured by value, as the local is gone by
    // then.
    mainLayer->run(sequence(wait(seconds), call([=, this] {
                              loading->remove();
                              reveal();
                            }),
                            wait(1.45f), call([this] { meet(); }), wait(0.3f), call([this] {
                              light->run(scaleTo(0.1f, 1));
                              versus->run(scaleTo(0.1f, 1));
                              trophy.present();
                            })));
  }

  void reveal() {
    // The frame animation repeats forever and would go on beside the fade.
    unknown->stopActions();
    unknown->globalZ = 0;
    unknown->run(sequence(fadeTo(0.5f, 0), hide()));
    showDuel();
    // Read only after showDuel(), which has just made the rival. From 0.47 he would swell to 0.62
    // and shrink back.
    const float size = rival->scale.x;
    rival->run(sequence(scaleTo(0.25f, size + 0.15f), scaleTo(0.25f, size)));
    info->run(scaleTo(0.4f, 1));
  }

  // The two colours slide together behind the players.
  void meet() {
    for (int side = 0; side < 2; ++side) {
      halves[side]->visible = true;
      halves[side]->position.x = side ? 300 : -300;
      halves[side]->run(moveTo(0.3f, {}));
    }
    // Visible but of no size: search() lets them grow once the halves have met.
    for (Node* node : {light, versus}) {
      node->visible = true;
      node->scale = 0;
    }
  }

  // ---- time

  void update(float) override {
    // The two figures rest in different animations: the cook in the default "Idle_EB", the
    // opponent in "Idle", as addScene() set them.
    moveSometimes(cook, 4);
    moveSometimes(opponent, 4, "Idle");
    // One label for two times: what is left of a running duel, otherwise what is left of the
    // event.
    if (!duel::isOver() && duel::isOn())
      clock->setText(timeText(duel::secondsLeft(), TimeForm::HoursSeconds));
    else
      showEventTime(clock, event::Duel);
  }

  // `unknown` stays null when the popup opens on a running duel, and `rival` until showDuel().
  MSSprite *scene = nullptr, *halves[2] = {}, *light = nullptr, *versus = nullptr, *bar = nullptr, *unknown = nullptr,
           *rival = nullptr;
  Trophy trophy{};
  Skeleton *cook = nullptr, *opponent = nullptr;
  SC9Sprite *play = nullptr, *start = nullptr;
  Label *clock = nullptr, *info = nullptr;
};

const ListPopup<DuelStart> listed{screens::DuelStart};

}  // namespace
