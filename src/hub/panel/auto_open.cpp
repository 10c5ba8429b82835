/*
 * Decides which popup the player sees unasked, by walking lists of rules that both test their
 * condition and act on it. openWhatIsDue holds the walk and the conditions that bar it altogether;
 * it tries the lists first and then, and after them the one its caller hands over. autoOpenPopup
 * hands over the whole of last, opensBeforeLevel the same list without its final rule. The rules
 * keep what they have shown in flags and counters of key, which they mostly change after the popup
 * has been accepted, so that a missing screen doesn't use up the chance. The end of a full-screen
 * advertisement has its own path in AdCloseTimeStartPackOpen.
 */
#include "hub/panel/auto_open.h"

#include <algorithm>
#include <iterator>
#include <span>
#include <utility>

#include "bridge/host.h"
#include "core/account.h"
#include "core/analytics.h"
#include "core/event_facts.h"
#include "core/events.h"
#include "core/goods/timers.h"
#include "core/popups.h"
#include "core/progress/keys_of_trucks.h"
#include "core/progress/progress.h"
#include "core/progress/truck.h"
#include "core/tags.h"
#include "core/ui/controls.h"
#include "engine/chance.h"
#include "events/kit/doors.h"
#include "events/kit/run.h"
#include "events/services.h"
#include "hub/deals/special_offer.h"
#include "hub/goals/achievements.h"
#include "hub/keys.h"
#include "hub/panel/menu.h"
#include "hub/panel/offer_buttons.h"
#include "hub/panel/panel.h"
#include "hub/services.h"
#include "hub/shop/starter_packs.h"
#include "social/services.h"

// When a map comes up, at most one popup opens by itself. Each rule here opens its own if it is due; the first one that
// did ends the search.

namespace {

using Panel = RZUI_TopPanel;
using Rule = Panel::Rule;

// False when there is no such screen: the next rule has its chance.
bool open(Panel& panel, int tag, int argument = 0, const std::string& text = {}) {
  if (!screens::has(tag)) return false;
  panel.OpenPopup(tag, argument, text);
  return true;
}

// Answers true at once, though the popup comes 0.1 seconds later. The sequence runs on the content
// layer, which the back key wants idle, so that key does nothing until the closing wait is over as
// well.
bool openLater(Panel& panel, int tag) {
  if (!screens::has(tag)) return false;
  panel.contentLayer->run(sequence(wait(0.1f), call([&panel, tag] { panel.OpenPopup(tag); }), wait(0.2f)));
  return true;
}

// False when nothing waits there, or it asks for an account or a connection: it would say so again after each level.
bool openPrize(Panel& panel, int event) {
  if (!isEventExclamation(event)) return false;
  if (factsOf(event).signIn && !(isAnyLogin() && demoClass::CheckInternetConnection())) return false;
  panel.EventPopOpen(event);
  return true;
}

}  // namespace

// On a truck with 40 levels both the station break and the number of collected keys have to be 40.
// Without a map the answer is false, and the 0 levels are not compared.
bool lastGateOpens(const RZUI_TopPanel& panel) {
  const HubMap* map = panel.map();
  const int levels = map ? getTruckLevels(map->truck()) : 0;
  return map && map->StationBreak() == levels && getTruckCollectedKeys(map->truck()) == levels;
}

// Another mini game, or an entry of the game's icon on the home screen.
void openWhatWasAsked(RZUI_TopPanel& panel) {
  // The mini game comes first and returns, so an entry chosen on the home screen stays stored
  // until the next call.
  if (take(key::AutoOpenMiniGame)) {
    miniGame.isMiniGameHintRunning = false;
    return panel.OpenPopup(screens::MiniGame);
  }
  enum { PlayLevels = 1, SpecialOffer, CollectReward, SwitchNotifications = 7, SendBug };
  // The choice is set back to 0 as it is read, so one tap on an entry is answered once. The
  // numbers are those of the entries and have a gap: 1 to 3, then 7 and 8. A value below 1 means
  // that nothing was chosen.
  const int chosen = std::exchange(device.WHICHSHORTCUT_CLICKED, 0);
  if (chosen < PlayLevels) return;
  const std::string event = "AppShortCut_Selected_" + getAppShortCutName(chosen);
  demoClass::sendTruckDataStar(event, 0);
  demoClass::sendGameAnalytics(event, 0);
  if (chosen == PlayLevels) panel.findLevelAnywhere();
  if (chosen == SpecialOffer) panel.OpenPopup(screens::SpecialOffer);
  if (chosen == CollectReward) panel.OpenPopup(screens::FreeDiamonds);
  if (chosen == SwitchNotifications) panel.OpenPopup(screens::Settings);
  if (chosen == SendBug) panel.OpenPopup(screens::Support);
}

// With an unlock level of 12, for example, levels 9 to 11 qualify. open stands last in its
// condition, so the flag below is set only when the screen exists; otherwise a later visit tries
// again.
bool announceHarvest(RZUI_TopPanel& panel) {
  using event::DishHarvest;
  const int level = getReachLevelGlobal();
  if (level < 9 || level >= GetEventUnlockLevelNum(DishHarvest) || isEventActive(DishHarvest, false)) return false;
  if (key::FirstTimeOpenEvent || !open(panel, screens::EventUnlockInfo, DishHarvest)) return false;
  key::FirstTimeOpenEvent = true;
  if (!key::isEventUnlockAutoOpen) AddStepForEvent(journey::HarvestAnnounced, 0, 1);
  key::isEventUnlockAutoOpen = true;
  return true;
}

bool openWaitingEvent(RZUI_TopPanel& panel) {
  using namespace event;
  if (hints.isHintAvailable || getReachLevelGlobal() < 6 || !device.IsDeviceTimeAuto) return false;
  // The order is the priority: the first of these events with a prize that can be collected now
  // opens its popup. One that needs an account or a connection is passed over when either is
  // missing, and the next has its turn.
  constexpr int inTurn[] = {EndlessTreasure, SignatureDish,  DeliveryBox, Tree,        CookPass,     CoinHunt,
                            DishHarvest,     CookingHarvest, DailyTasks,  DailyReward, GiftOfTheDay, FoodRush};
  return std::ranges::any_of(inTurn, [&](int event) { return openPrize(panel, event); });
}

namespace {

// ---- first: rewards, and what happened since the last visit

// The gift for a new truck. On the map of the one before it the last gate gives it.
bool downloadGift(Panel& panel) {
  // A negative value means that no gift waits; 0 already counts as one.
  if (download.AutoDownloadWhichTruck < 0) return false;
  panel.run(sequence(wait(0.2f), call([&panel] { panel.OpenPopup(screens::Gift); })));
  // Cleared now and not when the popup opens 0.2 seconds later, or another search in between would
  // order the gift twice. AdCloseTimeStartPackOpen reads the same value to see whether a gift is
  // due.
  download.AutoDownloadWhichTruck = -1;
  return true;
}

bool rateUs(Panel& panel) {
  if (key::DontAskAgainRateus || key::FirstTimeRateUsOpen || getReachLevelGlobal() != 6) return false;
  AddStepForEvent(journey::AskedToRate, 0, 1);
  key::FirstTimeRateUsOpen = true;
  panel.OpenPopup(screens::RateUs);
  return true;
}

bool foodRush(Panel& panel) {
  // openLater has to stay last in this condition: it orders the popup as soon as it is evaluated,
  // so the other checks must have passed before.
  if (!isEventExclamation(event::FoodRush) || key::IsFoodRushFirstTimeOpen || !openLater(panel, screens::FoodRush))
    return false;
  key::IsFoodRushFirstTimeOpen = true;
  if (current.RunningTruck == TruckSequence[0]) {
    key::isFDAutoOpen = true;
    AddStepForEvent(journey::FoodRushShown, 0, 1);
  }
  return true;
}

bool openNews(Panel& panel, int event) {
  // An event may have no function for news, and one that has it may answer 0 for nothing to show.
  // In both cases the rule fails and the search goes on.
  const auto& news = doorOf(event).news;
  const int tag = news ? news() : 0;
  return tag && open(panel, tag);
}

// What a run has left behind that is over: its next one waits until the player has taken it.
bool lastPrize(Panel& panel) {
  return std::ranges::any_of(eventDoors(), [&](const auto& each) {
    const int event = each.first;
    // An event whose lasts is 0 has no end to wait for and doesn't count as over.
    const bool isOver = factsOf(event).lasts > 0 && !isRunning(event);
    return isOver && popupOf(event) && openPrize(panel, event);
  });
}

bool lavaQuest(Panel& panel) {
  if (!openNews(panel, event::LavaQuest)) return false;
  key::LavaQuestEventStarted = true;
  key::LavaQuestEventAutoOpen = true;
  return true;
}

// Opens for two reasons, told apart by the argument. When demoClass answers false it opens with 0.
// When it answers true it opens with 1, provided that a reward is set and the stored version
// differs from the running one. The flag that ends the rule is set once the popup has opened, so
// the question is asked again on later visits until then.
bool appUpdate(Panel& panel) {
  if (key::CheckIsNewVersionOfAppInstalled) return false;
  const bool upToDate = demoClass::isNewVersionOfAppInstalled();
  if (upToDate && !(key::AppUpdateReward && key::AppUpdateVersion.get() != device.CurrentVersion)) return false;
  if (!open(panel, screens::AppUpdate, upToDate)) return false;
  key::CheckIsNewVersionOfAppInstalled = true;
  return true;
}

bool welcomeReward(Panel& panel) {
  if (!key::WelComeScreenOpen || !key::WeeklyReward || !device.IsDeviceTimeAuto) return false;
  return openLater(panel, screens::WelcomeReward);  // which ends it with its gift
}

// ---- then: comfort after a lost level, reminders, offers

std::map<int, int> getInAppPopupListAfterFail() {  // tag -> argument
  constexpr int ownTab = 2;
  std::map<int, int> popups;
  if (isEventOn(event::CookPass)) popups[screens::CookPass] = ownTab;
  if (isEventOn(event::ChefFortune)) popups[screens::ChefFortune] = ownTab;
  if (key::spinwheelbooster <= 0) popups[screens::SpinWheel] = ownTab;
  return popups;
}

bool afterLostLevel(Panel& panel) {
  if (!key::isLevelFail && !key::IsFromQuitPopup) return false;
  // Cleared before anything is chosen, so quitting a level gives one attempt even if no popup
  // comes of it. isLevelFail is left as it stands.
  key::IsFromQuitPopup = false;
  auto popups = getInAppPopupListAfterFail();
  // With none of the three popups on offer, the draw is among those with something to claim, which
  // the panel keeps.
  if (popups.empty()) popups = panel.claimablePopups;
  if (popups.empty()) return false;
  // The offset goes up to size - 1: 2 for three popups, which is the last of them. The empty map
  // has returned above, so the upper end can't become -1.
  const auto [tag, argument] = *std::next(popups.begin(), chance::between(0, int(popups.size()) - 1));
  return open(panel, tag, argument);
}

bool notifications(Panel& panel) {
  if (device.isNotificationAllowed || Common::getReachTruck() < 2 || !key::isNotificationOpen ||
      key::LevelPlayForNotify < 5)
    return false;
  // The count starts again at 0, so the alert can't return before it has reached 5 once more.
  key::LevelPlayForNotify = 0;
  openAlert(&panel, Alert::Notifications, 10001);
  return true;
}

bool wonAchievement(Panel& panel) {
  const int id = isAchivmentAvailableForAutoOpen();
  if (id == -1) return false;
  // Though const, this is no copy: it stands for the stored flag, and the assignment below marks
  // the present stage of the achievement as announced. A plain bool here would let the same banner
  // come again on the next visit.
  const auto announced = key::IsNewACHPopupCalled(id, getRunningAchivment(id));
  if (announced) return false;
  announced = true;
  AchievementUnlocked(&panel, GetACHTitle(id));
  // Keeps the content layer busy for 4 seconds while the banner is shown. The second sequence
  // looks for the banner after 0.8 seconds and gives it 3.5 more; at about 4.3 seconds the panel
  // goes on, provided that it is left alone.
  panel.contentLayer->run(wait(4));
  panel.contentLayer->run(sequence(wait(0.8f), call([&panel] {
                                     if (Node* banner = panel.child(screens::Achieved))
                                       banner->run(sequence(wait(3.5f), call([&panel] {
                                                              if (panel.isLeftAlone()) panel.EventCloseBTNCallBack();
                                                            })));
                                   })));
  return true;
}

bool starterPack(Panel& panel) {
  const std::string product = getStarterPackSeqNo();
  // "NO" is the answer for no pack. The step is reported after open has succeeded, so it counts
  // packs that were shown and not those that were merely due.
  if (product == "NO" || getReachLevelGlobal() != 7 || !open(panel, screens::StarterPack, 0, product)) return false;
  AddStepForEvent(journey::StarterPackShown, 0, 1);
  return true;
}

bool noConnection(Panel& panel) {
  if (!take(key::ShowInterNetPopup)) return false;
  openAlert(&panel, Alert::GoOnline, 10001);
  return true;
}

// ---- last: the way on

bool world(Panel& panel) {
  if (!key::isOpenTruckSelection || !panel.child(screens::World)) return false;
  // Before the second truck there is nothing to select, so the wish is dropped and the following
  // rules have their chance.
  if (Common::getReachTruck() < 2) {
    key::isOpenTruckSelection = false;
    return false;
  }
  // Who has finished all trucks goes on with the rush.
  const int rush = isEventOn(event::BonusLevel) ? popupOf(event::BonusLevel) : 0;
  if (rush) key::isOpenTruckSelection = false;
  panel.OpenPopup(rush ? rush : int(screens::World));
  return true;
}

bool secondSpin(Panel& panel) {
  // With getTimerStatus true and a saved time of 120, which is below the pause of 300, just the
  // flag is cleared. With 300 or more, or without that status, the wheel opens and the flag stays.
  // Both ways end the search.
  constexpr int pause = 300;
  if (!key::SpinWheelOpenSecondTime) return false;
  if (!getTimerStatus(slot::FreeSpin) || getSavedTimeCommon(slot::FreeSpin) >= pause)
    return openLater(panel, screens::SpinWheel);
  key::SpinWheelOpenSecondTime = false;
  return true;
}

bool specialOffer(Panel& panel) {
  // The offer is due from a count of 5, or at any count while OfferOnce is 1. Showing it sets 2
  // and 0, so from then on the count has to reach 5 again.
  if (key::PlayedLevelForOffer <= 4 && key::OfferOnce != 1) return false;
  if (Common::getReachTruck() < 2 || timeLeft(slot::SpecialOffer, specialOfferSeconds) == 0) return false;
  if (!open(panel, screens::SpecialOffer)) return false;
  key::OfferOnce = 2;
  key::PlayedLevelForOffer = 0;
  return true;
}

bool mysteryBox(Panel& panel) {
  if (getReachLevelGlobal() != 6 || key::FirstTimeMysteryBoxOpen || !open(panel, screens::MysteryBox)) return false;
  key::FirstTimeMysteryBoxOpen = true;
  return true;
}

bool cards(Panel& panel) { return openNews(panel, event::Cards); }
bool news(Panel& panel) {  // of all events that have any left
  return std::ranges::any_of(eventDoors(), [&](const auto& each) { return openNews(panel, each.first); });
}

bool friendRequest(Panel& panel) {
  const std::string user = IsFriendReqPending();
  // A text of fewer than two characters counts as no request.
  if (user.size() >= 2 && isAnyLogin()) openFriendRequest(&panel, user, panel.menu->teamPlace());
  return false;  // a notice at the edge is in nobody's way
}

// Chosen anew: the last tap on the map may have been at a level that is locked, or finished.
bool nextLevel(Panel& panel) { return getTruckStatus(current.RunningTruck) == 1 && panel.Findlevel(); }

// The order within the three lists is the priority. What stands in this one is tried even while an
// advertisement is displayed; the other two are skipped then.
constexpr Rule first[] = {downloadGift, rateUs,    foodRush,  announceHarvest,
                          lavaQuest,    appUpdate, lastPrize, welcomeReward};
constexpr Rule then[] = {afterLostLevel, notifications, wonAchievement, starterPack, noConnection};
// nextLevel has to stay at the end: opensBeforeLevel cuts off the final entry by its position,
// whatever it is.
constexpr Rule last[] = {world,         secondSpin, specialOffer,     mysteryBox, cards,
                         friendRequest, news,       openWaitingEvent, nextLevel};

}  // namespace

std::map<int, int> getClaimablePopupList() {
  constexpr struct {
    int event, tag, argument;
  } list[] = {{event::DailyTasks, screens::DailyTasks, 0},     {event::DailyReward, screens::Shop, 2},
              {event::FreeRewards, screens::FreeRewards, 0},   {event::SpinWheel, screens::SpinWheel, 0},
              {event::Achievements, screens::Achievements, 0}, {event::GiftOfTheDay, screens::Shop, 0}};
  // Two events share the shop. If both the daily reward and the gift of the day wait, the shop
  // keeps argument 2 from the daily reward, as emplace doesn't replace an entry.
  std::map<int, int> popups;
  for (const auto& [event, tag, argument] : list)
    if (isEventExclamation(event)) popups.emplace(tag, argument);  // of two for one popup the first counts
  return popups;
}

void RZUI_TopPanel::autoOpenPopup() { openWhatIsDue(last); }

// A quick player taps the play button before the map has looked for what is due. That comes now, not on top of the
// level's start.
bool RZUI_TopPanel::opensBeforeLevel() {
  if (eventRewards.isDHEventPAAutoOpen) return true;
  // A search that has been made for this map is not repeated. On trucks other than 2 the lesson of
  // the first level must have been passed as well.
  if (lookedAround || !map() || key::IsAdDisplayed ||
      (map()->truck() != 2 && key::UIScreenHint(lesson::FirstLevel) <= 0))
    return false;
  // Of the nine rules in last the first eight are tried. Finding the next level is left out, as
  // the player is about to start one. An achievement banner on the panel doesn't hold up the
  // level, so the answer is false with it.
  return openWhatIsDue(std::span(last).first(std::size(last) - 1)) && !child(screens::Achieved);
}

bool RZUI_TopPanel::openWhatIsDue(std::span<const Rule> wayOn) {
  // Set before the checks that may bar the search, so a barred search counts as made, too, and
  // opensBeforeLevel won't repeat it.
  lookedAround = true;
  if (hints.isHintAvailable || eventRewards.isDHEventPAAutoOpen || child(screens::Achieved)) return false;
  if (getReachLevelGlobal() >= 5 && !device.IsDeviceTimeAuto) return false;
  if (hasPopup() || lastGateOpens(*this)) return false;

  const auto anyOf = [this](std::span<const Rule> rules) {
    return std::ranges::any_of(rules, [this](Rule rule) { return rule(*this); });
  };
  // Read before the rules run, so nothing they do can change which lists are tried. The flag stays
  // set until AdCloseTimeStartPackOpen clears it.
  const bool advertisement = key::IsAdDisplayed;
  bool opened = anyOf(first);
  if (advertisement) return opened;
  opened = opened || anyOf(then);
  // A popup from the first two lists also cancels a pending truck selection, or the world would
  // open on a later visit. The short circuits matter here: once a rule has opened something, the
  // lists after it aren't touched.
  if (opened) key::isOpenTruckSelection = false;
  opened = opened || anyOf(wayOn);
  if (opened) HidePlayBTNHint();
  return opened;
}

void RZUI_TopPanel::AdCloseTimeStartPackOpen() {
  if (!take(key::IsFullAdClose)) return;
  key::IsAdDisplayed = false;
  // With a hint, a waiting gift or a level below 9 there is no offer. The panel goes on after a
  // second, if neither a hint nor a popup is there by then.
  if (hints.isHintAvailable || download.AutoDownloadWhichTruck >= 0 || getReachLevelGlobal() < 9) {
    contentLayer->run(sequence(wait(1), call([this] {
                                 if (!hints.isHintAvailable && !hasPopup()) EventCloseBTNCallBack();
                               })));
    return;
  }
  offers->showNoAds();
  const int closed = key::FullAdCloseCounter;
  // The offer comes after advertisement 1 and then at 3, 6, 9 and so on; after 2, 4 or 5 it is
  // left out. open stands last, so it is tried when the count fits and the popup isn't there yet.
  if ((closed != 1 && closed % 3 != 0) || child(screens::NoAds) || !open(*this, screens::NoAds)) {
    if (key::IsBoosterHintRemain) CheckForhint();  // it waited for the advertisement
    return;
  }
  if (current.RunningTruck != TruckSequence[0]) return;
  // The back key takes this flag when it closes the offer, and reports the second step to match
  // the one below.
  key::isNoAdsAutoOpen = true;
  AddStepForEvent(journey::NoAdsShown, 0, 1);
}
