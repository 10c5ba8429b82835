/*
 * Answers the popup's taps, keeps its boosters and upgrade offer up to date, and leads into the
 * kitchen. A chosen booster is recorded twice, in its slot and in glv, and toggle() changes both
 * together; stock is paid for later, in takeBoosters(). Two ways lead on from there: Play, with a
 * loading screen, and a video watched to the end, which starts the level directly. Both pass
 * through takeBoosters(), where the entering flag makes sure that boosters are paid for once. The
 * free functions at the end let code that holds a plain Node reach the popup.
 */
#include <algorithm>

#include "bridge/host.h"
#include "core/account.h"
#include "core/analytics.h"
#include "core/goods/boosters.h"
#include "core/goods/lives.h"
#include "core/goods/timers.h"
#include "core/goods/wallet.h"
#include "core/progress/level.h"
#include "core/progress/progress.h"
#include "core/progress/result.h"
#include "core/progress/truck.h"
#include "core/progress/trucks.h"
#include "core/screens.h"
#include "core/sound.h"
#include "core/tags.h"
#include "core/ui/controls.h"
#include "core/ui/counter_panel.h"
#include "core/ui/effects.h"
#include "core/ui/loading.h"
#include "core/ui/screen.h"
#include "core/ui/widgets.h"
#include "engine/director.h"
#include "engine/format.h"
#include "events/kit/doors.h"
#include "hub/services.h"
#include "play/level/friends.h"
#include "play/level/keys.h"
#include "play/level/services.h"
#include "play/level/start.h"
#include "play/level/upgrade_offer.h"

namespace {

// What the goals mean: target, limit, rule.
const char* describeGoal(int code) {
  switch (code) {
    case GoalDishes:
      return "Dish You Need To Serve";
    case GoalLikes:
      return "Likes You Need To Collect";
    case GoalCoins:
      return "Coins You Need To Earn";
    case LimitTime:
      return "Maximum time in this level";
    case LimitCustomers:
      return "Maximum number of customers in this level";
    case RuleNoDustbin:
      return "Don't waste any food";
    case RuleNoLostCustomer:
      return "Keep customers happy nobody should leave";
    case RuleNoBurntFood:
      return "No food should be burn";
    default:
      return nullptr;
  }
}

}  // namespace

void LevelStart::update(float) {
  showFirstSync(this);
  // An offer that is hidden or not idle is left alone, so its entrance or a purchase isn't cut
  // short.
  if (offer && offer->visible && offer->idle() && offer->isOutdated()) renewOffer();  // bought on another phone
  if (demoClass::ISFBLogin()) removeChild(screens::LoginPanel);
  if (friends) friends->keepUpToDate();
  // Comes last, because it stops the updates and replaces the scene.
  if (demoClass::isItemUnlock(key::AdplayVideo.key)) takeVideoReward();
}

// build() clears the sign-in flag, so one left over from before can't leave the popup deaf.
bool LevelStart::listens() const { return Popup::listens() && !account.IsSignInRunning; }

void LevelStart::tapped(Vec2 point) {
  // A hint that waits for a tap on the popup itself takes the tap, wherever it lands.
  if (hints.isHintAvailable && hints.HintIdentity == control::LevelStart) return hub::hintCallback();
  for (size_t i = 0; i < goals.size(); ++i) {
    if (!isTapped(this, goals[i], point)) continue;
    ButtonSound();
    // Goals and types share their index, as addGoals() filled them. A type without a description
    // still makes the sound.
    if (const char* words = describeGoal(plan.LevelGoalType[i]))
      showDescriptionTag(mainLayer, words, goals[i]->position);
    return;
  }
}

void LevelStart::createFriendPopup() { friends = mainLayer->add<FriendsStrip>(); }

// ---- boosters

bool LevelStart::isGiven(int booster) {
  // Asks the events anew each time, unlike the member of the same name, which remembers an earlier
  // answer.
  const std::vector<int> given = boostersOfEvents();
  return std::ranges::count(given, booster) > 0;
}

// The order matters: a locked booster is explained first, an event's gift can't be put back, and
// one that is missing leads to the shop. What passes all three is toggled, and that alone moves a
// running hint on.
void LevelStart::tapBooster(BoosterSlot& slot) {
  if (slot.state == BoosterSlot::Locked) return explainLocked(this, slot);
  if (isGiven(slot.id)) {
    showDescriptionTag(mainLayer, "You got this booster activated free with Booster Rush event, Enjoy!",
                       slot.back->position);
    return;
  }
  if (slot.missing()) return openBoosterShop();
  toggle(slot);
  hub::hintCallback();
}

void LevelStart::toggle(BoosterSlot& slot) {
  if (slot.state == BoosterSlot::Locked) return;
  if (slot.state == BoosterSlot::Chosen) {
    slot.set(BoosterSlot::Free);
    // glv must follow the slot, since takeVideoReward() asks glv what goes along.
    glv.setBoosterDisable(slot.id);
  } else {
    slot.choose();
    glv.enableBooster(slot.id);
  }
}

// What was free and no longer is stays here: the player hasn't chosen to pay for it.
void LevelStart::followBoosters() {
  for (BoosterSlot& slot : boosters) {
    // Erasing the booster from the note makes the end of an event count once. On the pass after it
    // ends one entry is erased and the booster is put back; on later passes nothing is erased, so
    // the player can choose it again from stock. follow() is called for every slot, whatever the
    // first answer was.
    const bool eventOver = !isGiven(slot.id) && std::erase(given, slot.id) > 0, timeOver = slot.follow();
    // A gift that has ended stays chosen if a timer still makes it free, and the other way round.
    if ((eventOver || timeOver) && slot.state == BoosterSlot::Chosen && !isFree(slot)) toggle(slot);
  }
  if (marker) marker->visible = advised();
}

bool LevelStart::isFree(const BoosterSlot& slot) { return slot.infinite() || isGiven(slot.id); }

// The one that helps most against the rule, or else towards the target; -1: none.
int LevelStart::recommendBooster() {
  const int reach = getReachLevelGlobal();
  const auto isKnown = [=](int id) { return reach > Common::getBoostUnlockLevel(id); };
  if (plan.rule() < 0) return -1;
  // This booster is recommended from its unlock level on, while the two below need a level beyond
  // theirs.
  if (plan.rule() == RuleNoBurntFood)
    return reach >= Common::getBoostUnlockLevel(booster::NoBurn) ? booster::NoBurn : -1;
  if (plan.target() == GoalCoins && isKnown(booster::DoubleCoin)) return booster::DoubleCoin;
  return isKnown(booster::InstaCook) ? booster::InstaCook : -1;
}

// Null also when that booster goes along already.
BoosterSlot* LevelStart::advised() {
  const auto slot = std::ranges::find(boosters, glv.recomBoost, &BoosterSlot::id);
  // A locked slot gives null too, so a caller gets one that can be chosen.
  return slot != boosters.end() && slot->state == BoosterSlot::Free ? &*slot : nullptr;
}

void LevelStart::takeAdvice() {
  // advised() returns no slot that is chosen already, so the toggle here can only switch the
  // booster on.
  if (BoosterSlot* slot = advised()) slot->missing() ? openBoosterShop() : toggle(*slot);
}

void LevelStart::openBoosterShop() {
  if (ads.IsShowBannerAd) demoClass::hideBannerAd();
  screens::open(screens::Shop, {.parent = this, .z = 99999, .argument = 1});
}

// ---- the upgrade beside it

void LevelStart::offerUpgrade() {
  demoClass::hideBannerAd();
  ads.IsShowBannerAd = false;
  // The old offer goes first, so that there is one at a time.
  if (offer) offer->remove();
  offer = mainLayer->add<UpgradeOffer>(-1, -1, truckChoice.WhichUpgradeRecommend);
  button(
      offer->confirm,
      [this] {
        if (!offer->buy(this)) return;
        // Run by the main layer, not by the offer: renewOffer() removes the offer, and actions of
        // its own would end with it.
        mainLayer->run(sequence(wait(1.1f), call([this] {
                                  renewOffer();
                                  // There may be no further upgrade to offer, and then the pointer
                                  // is null.
                                  if (offer) RZPopupJellyEffect(offer, 0, 1);
                                }),
                                wait(0.4f)));
      },
      {0, 0}, 0);
}

void LevelStart::showOffer(float seconds) {
  offer->visible = true;
  // The first offer slides from x 380 to 0, out from behind the panel. Zero seconds are used for
  // the entrance without movement.
  offer->run(moveTo(seconds, {}));
}

void LevelStart::renewOffer() {
  // With nothing left to upgrade the offer goes and the banner takes over. Otherwise an even
  // counter brings a new offer, and an odd one changes nothing.
  if (!Common::isUpgradeAvailableForStartScreen(current.RunningTruck)) {
    if (offer) offer->remove();
    offer = {};
    demoClass::showBannerAd();
  } else if (levelScreens.PlayedLevelCounter % 2 == 0) {
    offerUpgrade();
  }
}

void LevelStart::upgradesClosed() {
  if (hintLayer) hintLayer->HideHint();
  // Upgrades may have been bought on that screen, so the offer is worked out again.
  renewOffer();
}

// ---- into the kitchen

void LevelStart::close() {
  // Once boosters have been paid for, the popup has to stay until the kitchen replaces it.
  if (entering) return;
  hub::startScreenClosed();
  Popup::close();
}

void LevelStart::play() {
  if (hints.HintIdentity == control::Play) {
    if (hints.SelectedHintActivity == booster::NoBurn) AddStepForEvent(journey::NoBurnTaught, 1, 2);
    if (hints.SelectedHintActivity == booster::DoubleCoin) AddStepForEvent(journey::DoubleCoinTaught, 1, 2);
    // After the two journey steps, which read the hint that this call may change.
    if (hints.isHintAvailable) hub::hintCallback();
  }
  if (key::OfferOnce == 0) key::OfferOnce = 1;
  // One life or a running timer for endless lives is enough. No life is taken here; without either
  // the shop for lives opens.
  if (getHearts() >= 1 || infiniteLivesSlot() != 0) return enterPlay();
  if (ads.IsShowBannerAd) demoClass::hideBannerAd();
  screens::open(screens::LivesShop, {.parent = this, .z = 10000});
}

void LevelStart::takeBoosters() {
  // Sets the flag and returns its old value. If a video's reward arrives after Play was tapped,
  // the second call stops here and nothing is paid twice.
  if (std::exchange(entering, true)) return;
  // A last look, since a gift may have ended after the latest timed check. It is put back here
  // instead of being charged.
  followBoosters();
  for (const BoosterSlot& slot : boosters) {
    if (slot.state != BoosterSlot::Chosen) continue;
    // Boosters from an event or on a timer go along without touching the stock.
    if (!isFree(slot)) Common::decBooster(slot.id, 1);
    glv.enableBooster(slot.id);
  }
  noteBoosterStock();
}

void LevelStart::enterPlay() {
  takeBoosters();
  if (!current.IsExtraShiftEnable)
    demoClass::sendGameAnalytics(
        format("LS_T_%.2d_%.2d_%.2d", current.RunningTruck, current.WhichLevel, current.WhichSubLevel), 0);
  // The loading screen opens after half a second, and the kitchen follows 3 seconds later.
  mainLayer->run(sequence(wait(0.5f), call([this] {
                            if (ads.IsShowBannerAd) demoClass::hideBannerAd();
                            current.isNavigateToLevelScreen = false;
                            openLoadingScreen(this);
                          }),
                          wait(3), call(enterKitchen)));
}

// Watched to the end: the level starts at once, and its booster comes along. One that does so anyway stays in stock.
void LevelStart::takeVideoReward() {
  // Cleared before anything else, and the updates stopped, so the next frame can't give the reward
  // again.
  key::AdplayVideo = false;
  updateEveryFrame(false);
  takeBoosters();
  const int won = freeBooster->booster();
  // takeBoosters() has settled what goes along, so glv can be asked now. If the same booster was
  // chosen from a stock of 2, it was paid for, leaving 1, and this brings it back to 2.
  if (glv.isBoosterEnable(won))
    Common::addBooster(won, 1);
  else
    glv.enableBooster(won);
  noteBoosterStock();
  enterKitchen();
}

void enterKitchen() {
  const int truck = current.RunningTruck;
  // This stands for the stored flag of the truck, so the assignment below is saved. It is set
  // while the truck's first level is the one reached.
  const auto collecting = key::isTestingDocSave(truck);
  if (getReachLevel(truck) == 1 && !collecting) collecting = true;
  // A truck without a kitchen leaves the present scene as it is.
  if (auto kitchen = trucks::kitchen(truck)) director::replace(std::move(kitchen));
}

// ---- for those who don't know the class

Node* openLevelStart(Node* hubPanel) { return openPopup<LevelStart>(hubPanel, 1000, 1233); }

void takeAdvisedBooster(Node* screen) {
  // The cast gives null for another kind of screen, or for none, and the call then does nothing.
  // The functions below work the same way.
  if (auto* start = dynamic_cast<LevelStart*>(screen)) start->takeAdvice();
}
void dropAdRope(Node* screen) {
  const Vec2 corner{WidthAdjust - NotchPixel, HeightAdjust};
  removeInAppRope(screen);  // it hangs in the same place
  if (auto* start = dynamic_cast<LevelStart*>(screen)) start->freeBooster->drop(corner + Vec2{910, 814});
}
void startHintTapped(Node* screen) {
  if (auto* start = dynamic_cast<LevelStart*>(screen)) start->nextHintStep();
}
void startUpgradesClosed(Node* screen) {
  if (auto* start = dynamic_cast<LevelStart*>(screen)) start->upgradesClosed();
}
