/*
 * Builds the popup that comes before a shift and brings it onto the screen. build() lays out the
 * shifts, goals, boosters and buttons, and last the hand, whose place is taken from the Play
 * button. enter() then decides between two entrances: a still one when a hint is running, and the
 * usual one, which ends in entered(), where events add their panel and their gifts. These steps
 * share the booster row, the hint state and the wish for a banner, and several run after a delay,
 * so they look at that state when they fire.
 */
#include "play/level/start.h"

#include "bridge/host.h"
#include "core/account.h"
#include "core/goods/boosters.h"
#include "core/goods/economy.h"
#include "core/goods/timers.h"
#include "core/progress/progress.h"
#include "core/progress/result.h"
#include "core/progress/truck.h"
#include "core/screens.h"
#include "core/sound.h"
#include "core/tags.h"
#include "core/ui/controls.h"
#include "core/ui/counter_panel.h"
#include "core/ui/effects.h"
#include "core/ui/screen.h"
#include "core/ui/widgets.h"
#include "engine/format.h"
#include "engine/particles.h"
#include "engine/this_run.h"
#include "events/kit/doors.h"
#include "events/services.h"
#include "hub/services.h"
#include "play/items.h"
#include "play/level/description.h"
#include "play/level/keys.h"
#include "play/level/services.h"
#include "play/level/skin.h"
#include "play/level/upgrade_offer.h"
#include "play/popups.h"

LevelScreens levelScreens;
const OfThisRun levelScreensRun{levelScreens};

LevelStart::LevelStart() : Popup({.name = ""}) {}
LevelStart::~LevelStart() { demoClass::hideBannerAd(); }

void LevelStart::build() {
  account.IsSignInRunning = false;
  // The wish for a banner, which callbacks here check before they show or hide one. offerUpgrade()
  // withdraws it.
  ads.IsShowBannerAd = !hints.isHintAvailable;
  key::isUpgradeDoneFirstTime = false;
  key::StartScreenHint(1015) = 0;
  add<CommonCDPanel>(50);
  Common::CMNCfgOnLevelScreen(current.RunningTruck, true);
  Common::CMNSetLevelTarget(current.WhichLevel, current.WhichSubLevel);

  Panel frame = panel(mainLayer, {568, 310}, {521, 601}, levelTitle(), 50);
  // The frame has its usual pictures already, so a null skin needs no further work.
  if (const Skin* skin = skinOfShift()) dress(frame, *skin, skin->inner);
  // An extra shift has a star in place of the three circles. A bonus level keeps the circles even
  // when the extra flag is set.
  if (current.IsExtraShiftEnable && !bonusLevel.IsBonusLevelEnable)
    picture(frame.box, "LSPopExtraShiftStar.png", {265, 465}, {.z = 1});
  else
    addShifts();
  addGoals();
  addBoosters();
  addButtons();
  addHand();
  button(
      frame.cross, [this] { close(); }, {0.3f}, 0);
  freeBooster = add<FreeBooster>(1000);
  button(freeBooster->button,
         [this] {
           // Taps are ignored while the free booster is busy, so a second tap can't ask for
           // another video then.
           if (!freeBooster->idle()) return;
           freeBooster->unschedule("AdPlayRefreshBooster");  // a video takes a moment to begin, and brings this one
           demoClass::showVideoAd(key::AdplayVideo.key);
         },
         {0, 0});

  if (take(key::AdplayVideo)) Common::addBooster(freeBooster->booster(), 1);  // the game ended before the level began

  // The offer comes at every second value of the counter: at 0, 2 and 4, but not at 1 or 3.
  // renewOffer() keeps to the same rhythm.
  if (Common::isUpgradeAvailableForStartScreen(current.RunningTruck) && levelScreens.PlayedLevelCounter % 2 == 0) {
    offerUpgrade();
    // It waits here, hidden, until showOffer() slides it out to its place.
    offer->position = {380, 0};  // behind the panel
    offer->visible = false;
  }
  if (!key::AdPlayEnable) moveInAppRope(this, {}, 0);  // the free booster hangs in the same place
  updateEveryFrame();
}

void LevelStart::addShifts() {
  // In shift 2 this is 1: the first circle is filled, and the other two show a diamond and the
  // numbers 2 and 3.
  const int done = current.WhichSubLevel - 1;  // an event's round is any shift, whatever the player has done there
  const int keyShift = Common::CMNGetKeyIndex(current.RunningTruck, current.WhichLevel);
  constexpr float x[] = {431, 563, 694};
  for (int i = 0; i < 3; ++i) {
    MSSprite* circle = picture(mainLayer, "LSLvlStarBack.png", {x[i], 468}, {.z = 5 - i});
    if (i < done) {
      picture(circle, "LSLvlStarFront.png", mid(), {.z = 5});
      continue;
    }
    MSSprite* diamond = picture(circle, getBoosterIMGBig(goods::Diamonds, true), mid(), {.fit = 55});
    addGliter(diamond, {{74, 65}, {64, 47}, {53, 80}, {88, 69}, {65, 73}}, false, 1);
    setHeaderLabelOutline(text(circle, format("%d", i + 1), mid(15, -15), 45, {45, 45}, {.z = 2}));
    // Both indices count from 0. A shift that is done has left the loop body above, so it shows no
    // key.
    if (i == keyShift) {
      MSSprite* badge = picture(circle, "LSLvlStarKeyBack.png", {78, 71}, {.anchor = {0, 0.2f}, .z = 3});
      picture(badge, "Small_LvlKeyAnim1.png", mid(2), {.fit = 50, .rotation = 32})
          ->run(forever(animate(makeAnimation("Small_LvlKeyAnim%d.png", 1, 10, 0.1f))));
    }
  }
}

void LevelStart::addGoals() {
  slice(mainLayer, "JQ1_RE_CMNInnerPart1.png", {569, 343}, {472, 108});
  const size_t count = plan.LevelGoalType.size();
  // A third goal is the rule. It needs room, so the other two move left, from 444 and 652 to 389
  // and 582, and a second dividing line is drawn.
  const bool rule = count > 2;
  const float x[] = {rule ? 389.0f : 444, rule ? 582.0f : 652, 749};
  // Bounded by the array and by the plan: goals the plan doesn't have stay null, which the glitter
  // below checks for.
  for (size_t i = 0; i < goals.size() && i < count; ++i) {
    goals[i] =
        picture(mainLayer, getGoalImageName(plan.LevelGoalType[i], i == 2), {x[i], 343}, {.fit = i == 2 ? 80.0f : 75});
    // The rule has no number beside it, and the value list may be shorter than the list of types.
    if (i < 2 && i < plan.LevelGoalValue.size())
      text(mainLayer, format("%d", plan.LevelGoalValue[i]), {x[i] + 45, 343}, 40, {90, 40},
           {.colour = CMNTextColor, .anchor = {0, 0.5f}, .align = Align::Left});
  }
  if (goals[0]) addGliter(goals[0], {{50, 39}, {24, 38}, {39, 58}, {34, 18}}, true, 1);
  picture(mainLayer, "JQ1_RE2_SS_GoalLine.png", {rule ? 526 : 576, 344});
  if (rule) picture(mainLayer, "JQ1_RE2_SS_GoalLine.png", {690, 344});
}

void LevelStart::addBoosters() {
  picture(mainLayer, "NewLStart_BoosterLine.png", {568, 271});
  text(mainLayer, "Boosters", {493, 272}, 32, {104, 32},
       {.colour = CMNTextColor, .anchor = {0, 0.5f}, .align = Align::Left});
  Node* info = picture(mainLayer, "NewLStart_BoosterInfoBtn.png", {620, 271});
  button(
      info,
      [this] {
        if (ads.IsShowBannerAd) demoClass::hideBannerAd();
        openBoosterDescription(this, {90, 119}, "Insta Cook", [] {
          if (ads.IsShowBannerAd) demoClass::showBannerAd();
        });
      },
      {0.3f, 0.5f}, 0);

  // The row must be stored before the buttons are made: their callbacks keep references to the
  // slots inside this member.
  boosters = addBoosterRow(mainLayer, {388, 192});
  for (int i = 0; i < 4; ++i) {
    BoosterSlot& slot = boosters[i];
    // The identity ties the slot to its control number, which the button is given as well.
    slot.back->identity = control::chooseOf(slot.id);
    button(
        slot.back, [this, &slot] { tapBooster(slot); }, {0, 0}, slot.back->identity);
  }
  // Four times a second is enough to notice that a timer or an event has run out while the popup
  // is open.
  every(0.25f, "InfiniteBoostTimerCheck", [this](float) { followBoosters(); });

  // advised() looks this number up among the slots, so it has to be set first.
  glv.recomBoost = recommendBooster();
  const BoosterSlot* slot = advised();
  if (!slot) return;
  marker = picture(mainLayer, "NewLSUPRecomendBG.png", slot->back->position + Vec2{0, 30}, {.z = 5});
  text(marker, "Use", mid(0, 8), 30, {80, 30}, {.outline = {154, 54, 76}, .width = 2});
  const auto hop = [] { return sequence(jumpBy(1, {}, 9), wait(1.3f)); };
  // Three motions run side by side. The turn takes three thirds of a second and the hop one
  // second, each followed by a pause of 1.3, so both repeat every 2.3 seconds and stay in step.
  // The pulse goes on through the pauses.
  marker->run(forever(sequence(scaleTo(0.2f, {1.1f, 1}), scaleTo(0.2f, 1))));
  marker->run(forever(sequence(rotateTo(1 / 3.0f, -10), rotateTo(1 / 3.0f, 10), rotateTo(1 / 3.0f, 0), wait(1.3f))));
  marker->run(forever(hop()));
}

void LevelStart::addButtons() {
  // A beginner has nothing to upgrade.
  const bool beginner = Common::getReachTruck() <= 1 && getReachLevel(current.RunningTruck) <= 2;
  // For a beginner the button is wider, 325 instead of 225, and stands in the middle, as its
  // neighbour is hidden.
  playButton = slice(mainLayer, "JQ1_RE_CMNBtn1.png", {beginner ? 569 : 694, 73}, {beginner ? 325.0f : 225, 84});
  playButton->identity = control::Play;
  text(playButton, "Play", mid(0, 7), 40, {180, 50}, {.buttonStyle = 0});
  button(
      playButton, [this] { play(); }, {0, 0.5f}, control::Play);

  // Made even when hidden, so the member is never null for the lesson that points at it.
  upgradeButton = slice(mainLayer, "JQ1_RE_CMNBtn4.png", {444, 73}, {225, 84}, {.hidden = beginner});
  upgradeButton->identity = control::Upgrade;
  text(upgradeButton, "Upgrade", mid(0, 7), 40, {180, 50}, {.buttonStyle = 4});
  button(
      upgradeButton,
      [this] {
        if (ads.IsShowBannerAd) demoClass::hideBannerAd();
        screens::open(screens::Upgrades, {.parent = this, .z = 1000});
        // Outside the lesson this call does nothing, so it needs no check here.
        nextHintStep();
      },
      {0, 0}, control::Upgrade);
}

void LevelStart::addHand() {
  hand = pointingHand(mainLayer, playButton->position + Vec2{60, 10}, 15);
  hand->scale = 0.85f;
  hand->visible = false;
  handFigure = hand->child<Skeleton>("Hand");
  // On these first shifts the hand points at Play from the start. pointAtPlay() uses both the hand
  // and its figure, so they must exist by now.
  if ((current.WhichLevel == 16 || current.WhichLevel == 18) && current.WhichSubLevel == 1) pointAtPlay();
}

// ---- entering

float LevelStart::enter() {
  // Has to come before the choice below, because it may start the lesson and set the flag that is
  // tested next.
  if (isSettingHintEnable() && !hints.isHintAvailable) CheckForhint();
  float seconds = 0;
  // During a hint the popup stands in place at once, so that the places pointed at don't move.
  // entered() is not run then: there is no side panel, no booster chosen in advance and no drop of
  // the free one.
  if (hints.isHintAvailable) {
    PopupIn_SFX();
    if (offer) showOffer(0);
    background->run(sequence(wait(0.1f), fadeTo(0.3f, 255)));
  } else {
    seconds = Popup::enter();
    run(sequence(wait(seconds), call([this] { entered(); })));
  }
  // The extra tenth lets entered() run first, as it settles revealsFreeBooster, which the advice
  // depends on.
  mainLayer->run(sequence(wait(seconds + 0.1f), call([this] { adviseBooster(); })));
  celebrateUnlocked(1);
  celebrateUnlocked(3);
  mainLayer->run(sequence(wait(0.5f), call([] {
                            // Asked when the delay is over, not when it is set up.
                            if (ads.IsShowBannerAd) demoClass::showBannerAd();
                          })));
  return seconds;
}

void LevelStart::entered() {
  if (offer) showOffer(0.35f);
  addSidePanel();
  tellEvents(&EventDoor::showBoosters, this);
  // A note of what was given at this moment. followBoosters() compares it with the events' later
  // answers to see which gifts have ended.
  given = boostersOfEvents();
  for (BoosterSlot& slot : boosters) {
    // On the level that unlocks a booster the player is to choose it himself.
    const bool known = getReachLevelGlobal() > Common::getBoostUnlockLevel(slot.id);
    const bool free = isGiven(slot.id) || (known && slot.infinite());
    // The state is tested because toggle() works both ways and would put back a booster that is
    // chosen already.
    if (slot.state == BoosterSlot::Free && free) toggle(slot);
  }
  // Run at once, so the marker disappears without waiting for the timer if the advised booster has
  // just been chosen.
  followBoosters();
  // A reveal takes the place of the drop below, and also keeps adviseBooster() quiet.
  revealsFreeBooster = key::AdPlayEnable && revealBoosterAd(this);
  if (key::AdPlayEnable && !revealsFreeBooster) freeBooster->drop({910, 955});
}

// An event's panel, or else the way to sign in.
void LevelStart::addSidePanel() {
  if (addOfEvents(&EventDoor::beside, this)) return;
  // Opens when either of the two login checks fails. update() takes the panel away again once the
  // second one succeeds.
  if (!isAnyLogin() || !demoClass::ISFBLogin()) screens::open(screens::LoginPanel, {.parent = this, .z = 100});
}

// The first shift that a booster may be taken into.
void LevelStart::celebrateUnlocked(int place) {
  const BoosterSlot& slot = boosters[place];
  // This stands for the stored key, not for a copy of its value: the assignment below is what
  // makes the celebration happen once for each booster.
  const auto seen = key::BoosterUnlocked(slot.id);
  if (current.WhichLevel != Common::getBoostUnlockLevel(slot.id) || current.WhichSubLevel != 1 || seen) return;
  seen = true;
  mainLayer->run(sequence(wait(0.25f), call([this, &slot] {
                            pointAtPlay();
                            auto* burst = slot.back->add<ParticleSystem>(100, -1, "UnlockEffectPA.plist");
                            burst->position = slot.back->size().centre();
                          })));
}

void LevelStart::adviseBooster() {
  if (key::isLevelFail && advised() && !revealsFreeBooster) openBoosterAdvice(this);
  // Cleared even if no advice was given, so one failed level leads to one attempt at most.
  key::isLevelFail = false;
}
