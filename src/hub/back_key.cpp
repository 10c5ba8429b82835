#include <algorithm>
#include <array>

#include "bridge/host.h"
#include "core/analytics.h"
#include "core/goods/economy.h"
#include "core/popups.h"
#include "core/progress/progress.h"
#include "engine/director.h"
#include "hub/keys.h"
#include "hub/panel.h"
#include "hub/services.h"
#include "play/level/services.h"

// The back key closes one popup at a time, the innermost first. With nothing open it asks whether to leave the game.

namespace {

constexpr int backKeyGuard = 6060;

// The popup on top of a screen; null: none. The world and the bonus level stay under what is played there.
Node* popupOn(const Node* screen) {
  const auto all = screen->children();
  const bool inPopup = dynamic_cast<const Popup*>(screen);  // what opens in it may have any tag
  const auto found = std::find_if(all.rbegin(), all.rend(), [=](const Node* child) {
    const bool tagged = (child->tag >= screens::Candy && child->tag <= screens::OtherGamesList) ||
                        (inPopup && dynamic_cast<const Popup*>(child));
    const bool stays = child->tag == screens::World || child->tag == screens::BonusLevel;
    return tagged && !stays && child->child("MainLayer");
  });
  return found == all.rend() ? nullptr : *found;
}

// Something is being paid out or loaded there.
bool waits(const Node* screen) {
  return std::ranges::any_of(std::array{screens::Gift, screens::Cart, screens::SyncProgress, screens::Loading},
                             [=](int tag) { return screen->child(tag); });
}

// Popups that opened by themselves early in the game are followed: was the player interested?
void report(int tag) {
  const int level = getReachLevelGlobal();
  const bool firstTruck = current.RunningTruck == TruckSequence[0];
  if (tag == screens::RateUs && level == 6) AddStepForEvent(20, 2, 2);
  if (tag == screens::StarterPack && level == 7) AddStepForEvent(23, 1, 2);
  if (tag == screens::FoodRush && firstTruck && take(key::isFDAutoOpen)) AddStepForEvent(29, 2, 2);
  if (tag != screens::NoAds) return;
  if (firstTruck && take(key::isNoAdsAutoOpen))
    AddStepForEvent(33, 1, 2);
  else if (take(key::isEventUnlockAutoOpen))
    AddStepForEvent(34, 2, 2);
}

void close(Node* popup) {
  report(popup->tag);
  if (isLevelStart(popup)) return dynamic_cast<Popup*>(popup)->close();  // unless the level is on its way
  RemovePopupOnKeyback(popup);
}

void closeInnermost(Node* popup) {
  auto* self = dynamic_cast<Popup*>(popup);
  if (waits(popup) || (self && self->takesBackKey())) return;
  Node* inner = popupOn(popup);
  if (!inner) return close(popup);
  const bool last = !popupOn(inner);
  closeInnermost(inner);
  if (popup->tag == screens::ExitGame) demoClass::showBannerAd();
  if (popup->tag == screens::LevelStart && inner->tag == screens::LivesShop && last)
    close(popup);  // no lives, no level
}

bool closeWorld(Node* world) {
  if (!world || !isWorldScreenOpen(world)) return false;
  Node* popup = popupOn(world);
  popup ? close(popup) : closeWorldScreen(world);
  return true;
}

}  // namespace

bool closePopupOn(Node* screen) {
  Node* popup = popupOn(screen);
  if (popup) closeInnermost(popup);
  return popup;
}

void RZUI_TopPanel::onBackKey() {
  if (!contentLayer->idle() || hints.isHintAvailable || waits(this)) return;
  if (child(screens::DownloadRunning) || child(screens::AppUpdate)) return;
  const bool buying = isInAppRunning();
  contentLayer->run(wait(buying ? 1 : 0.5f), backKeyGuard);
  if (buying) return;

  for (Node* screen : {parent(), static_cast<Node*>(director::scene()), static_cast<Node*>(this)})
    if (closePopupOn(screen)) return;
  if (!closeWorld(child(screens::World))) openExitGame(this, 1000000);
}
