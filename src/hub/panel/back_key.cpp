#include <algorithm>
#include <array>
#include <ranges>

#include "bridge/host.h"
#include "core/analytics.h"
#include "core/goods/economy.h"
#include "core/popups.h"
#include "core/progress/progress.h"
#include "core/tags.h"
#include "engine/director.h"
#include "hub/keys.h"
#include "hub/panel/panel.h"
#include "hub/services.h"
#include "hub/world/world.h"

// The back key closes one popup at a time, the innermost first. With nothing open it asks whether to leave the game.

namespace {

constexpr int backKeyGuard = 6060;

// The popup on top of a screen; null: none. The world and the bonus level stay under what is played there.
Popup* popupOn(const Node* screen) {
  const bool inPopup = dynamic_cast<const Popup*>(screen);  // what opens in it may have any tag
  for (Node* child : screen->children() | std::views::reverse) {
    const bool tagged = inPopup || screens::isPopup(child->tag);
    const bool stays = child->tag == screens::World || child->tag == screens::BonusLevel;
    if (auto* popup = dynamic_cast<Popup*>(child); popup && tagged && !stays) return popup;
  }
  return nullptr;
}

// Something is being paid out or loaded there.
bool waits(const Node* screen) {
  return std::ranges::any_of(std::array{screens::Gift, screens::Cart, screens::SyncProgress, screens::Loading},
                             [=](int tag) { return screen->child(tag); });
}

// Popups that opened by themselves early in the game are followed: was the player interested? Their crosses tell it
// themselves.
void report(int tag) {
  const int level = getReachLevelGlobal();
  if (tag == screens::RateUs && level == 6) AddStepForEvent(journey::AskedToRate, 2, 2);
  if (tag == screens::StarterPack && level == 7) AddStepForEvent(journey::StarterPackShown, 1, 2);
  if (tag != screens::NoAds) return;
  if (current.RunningTruck == TruckSequence[0] && take(key::isNoAdsAutoOpen))
    AddStepForEvent(journey::NoAdsShown, 1, 2);
  else if (take(key::isEventUnlockAutoOpen))
    AddStepForEvent(journey::HarvestAnnounced, 2, 2);
}

// False: it waits, and nothing has happened.
bool closeInnermost(Popup* popup) {
  if (waits(popup) || popup->takesBackKey()) return false;
  if (Popup* inner = popupOn(popup)) {
    const bool last = !popupOn(inner);
    if (!closeInnermost(inner)) return false;
    if (popup->tag == screens::ExitGame) demoClass::showBannerAd();
    if (popup->tag == screens::LevelStart && inner->tag == screens::LivesShop && last) popup->close();  // no level then
    return true;
  }
  if (!popup->child("MainLayer")->idle()) return false;  // taps have to wait, too
  report(popup->tag);
  ButtonSound();
  popup->close();
  return true;
}

bool closeWorld(Node* world) {
  if (!isWorldScreenOpen(world)) return false;
  if (!closePopupOn(world)) closeWorldScreen(world);
  return true;
}

}  // namespace

bool closePopupOn(Node* screen) {
  Popup* popup = popupOn(screen);
  if (popup) closeInnermost(popup);
  return popup;
}

void RZUI_TopPanel::onBackKey() {
  if (!contentLayer->idle() || hints.isHintAvailable || waits(this)) return;
  if (child(screens::DownloadRunning) || child(screens::AppUpdate)) return;
  const bool buying = isInAppRunning();
  contentLayer->run(wait(buying ? 1 : 0.5f), backKeyGuard);
  if (buying) return;

  goesBack = true;
  const bool closed = std::ranges::any_of(std::array<Node*, 3>{parent(), director::scene(), this}, closePopupOn);
  goesBack = false;
  if (!closed && !closeWorld(child(screens::World))) openExitGame(this, 1000000);
}
