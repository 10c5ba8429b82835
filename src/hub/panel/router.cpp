#include <algorithm>

#include "bridge/host.h"
#include "core/app_keys.h"
#include "core/events.h"
#include "core/progress/progress.h"
#include "core/progress/truck.h"
#include "core/tags.h"
#include "core/ui/screen.h"
#include "engine/chance.h"
#include "events/kit/doors.h"
#include "events/services.h"
#include "hub/goals/new_day.h"
#include "hub/keys.h"
#include "hub/panel/auto_open.h"
#include "hub/panel/next_level.h"
#include "hub/panel/panel.h"
#include "hub/panel/wallet_bar.h"
#include "hub/services.h"
#include "hub/tour/tour.h"
#include "hub/world/world.h"
#include "play/level/services.h"
#include "save/cloud.h"

// Opens popups by their tags, and the way into a level.

namespace {

constexpr int usualZ = 999;

// For the map below it, or a level.
void leaveWorld(RZUI_TopPanel& panel) {
  Node* world = panel.child(screens::World);
  if (!isWorldScreenOpen(world)) return;
  key::isOpenTruckSelection = false;  // else it would open what is due on top of that
  closeWorldScreen(world);
}

}  // namespace

void RZUI_TopPanel::closePopups(int kept) {
  if (child(screens::LevelStart)) StartScreenCallBack();  // it goes without having closed
  for (Node* child : children())
    if (screens::isPopup(child->tag) && child->tag != kept) child->remove();
}

bool RZUI_TopPanel::hasPopup() const {  // those that leave have no size any more
  return std::ranges::any_of(children(),
                             [](const Node* child) { return screens::isPopup(child->tag) && child->scale.x > 0; });
}

void RZUI_TopPanel::OpenPopup(int tag, int argument, const std::string& text) {
  closePopups();
  followTheDay();
  ScreenCall call{.parent = this, .z = usualZ, .tag = tag, .argument = argument, .text = text};
  switch (tag) {
    case screens::World:
      return openWorld();
    case screens::RateUs:  // the store asks first; our own popup comes when it is wanted again
      if (!key::RateusOpenOnce) {
        key::RateusOpenOnce = true;
        return demoClass::InAppReviewOpen();
      }
      break;
    case screens::DiamondReward:
      call.argument = chance::between(2, 3);
      break;
    case screens::StarterPack:
      call.z = 10000;
      if (argument >= 1 && text.empty()) call.text = getStarterPackStringID(argument);
      break;
    case screens::NewsFeed:  // a lives shop may hold another one, by its own tag
      call.tag = screens::MiniGame;
      break;
    case screens::BonusLevelStart:
      if (Node* world = child(screens::World)) world->position = parked;
      break;
    case screens::BonusLevel:
      wallets->wearBonusLook();
      return createBonusLevelPopup();
  }
  screens::open(tag, call);
}

void RZUI_TopPanel::openWorld() {
  Node* world = child(screens::World);
  if (!world) world = addWorldScreen(this);
  if (!world) return;
  if (key::isOpenTruckSelection) lookedAround = false;  // it came by itself, and more may follow
  world->position = {};
  enterWorldScreen(world);
}

// Lies under the panel, whose wallets stay in sight.
void RZUI_TopPanel::createBonusLevelPopup() {
  nextLevel->playButton->position = parked;
  parent()->removeChild(screens::BonusLevel);
  screens::open(screens::BonusLevel, {.parent = parent(), .z = z() - 1});
}

void RZUI_TopPanel::EventPopOpen(int event) {
  if (event == event::DishHarvest) return OpenPopup(screens::DishHarvest);
  if (event == event::CookingHarvest) return OpenPopup(screens::CookingHarvest);
  if (event == event::DailyReward) return OpenPopup(screens::Shop, 2);
  if (event == event::GiftOfTheDay) return OpenPopup(screens::Shop);
  if (Node* list = eventList()) EventPopupOpen(list, event);
}

// ---- into a level

void RZUI_TopPanel::OpenTruck(int truck) {
  if (child(screens::LevelStart)) return;
  activateEvents();  // what a prize held back until now begins with this level
  if (!Common::fetchTruck(truck)) return StartScreenCallBack();

  current.RunningTruck = truck;
  leaveWorld(*this);
  if (parent()) parent()->removeChild(screens::NotEnoughKeys);
  Common::setConfigObj(truck);
  current.IsHardLevelEnable = Common::CMNGetHardLevelIndex(current.WhichLevel, truck) == current.WhichSubLevel;
  closePopups(screens::FriendRequest);  // it came just before, and is seen when the start is closed
  openLevelStart(this);
  DataSave::saveAll();
}

// ---- after a popup

void RZUI_TopPanel::EventCloseBTNCallBack() {
  if (goesBack) return;
  if (child(screens::NoAds) && announceHarvest(*this)) return;
  if (openWaitingEvent(*this)) return;

  // The offers that open by themselves need a moment to leave.
  const bool offer = child(screens::StarterPack) || child(screens::NoAds) || child(screens::SpecialOffer);
  contentLayer->run(
      sequence(wait(offer && !key::IsPopupAutoOpenRunning ? 0.45f : 0.1f), call([this] { goOnToLevel(); })));
}

void RZUI_TopPanel::goOnToLevel() {
  if (hasPopup()) return;  // the one that closed has opened another one
  if (key::IsBoosterHintRemain || tour->waits()) CheckForhint();
  key::IsBoosterHintRemain = false;
  if (!hints.isHintAvailable && getTruckStatus(current.RunningTruck) == 1) Findlevel();
}

bool RZUI_TopPanel::Findlevel() {
  if (!map() || map()->truck() != current.RunningTruck || !map()->FindLatestLevel()) return false;
  leaveWorld(*this);
  return true;
}

void RZUI_TopPanel::findLevelAnywhere() {
  if (!Findlevel()) nextLevel->play();
}
