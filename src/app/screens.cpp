/*
 * Hands the screen registry one opener per tag, so that other code can ask for a popup by its tag
 * without including that popup's own header. An opener runs when its screen is asked for: it gets
 * a ScreenCall and picks from it what its popup takes, such as the parent, the drawing order z, a
 * text or a number. Fields that an opener doesn't pass on have no effect on that screen.
 */
#include "app/screens.h"

#include "app/application.h"
#include "core/loading.h"
#include "core/popup.h"
#include "core/popups.h"
#include "core/screens.h"
#include "core/truck.h"
#include "hub/services.h"
#include "hub/upgrades.h"
#include "play/popups.h"
#include "save/delete_data.h"
#include "save/sync_progress.h"

void listScreens() {
  screens::add(screens::Upgrades,
               [](const ScreenCall& call) { return openPopup<upgradePop>(call.parent, call.z, call.tag); });
  screens::add(screens::Message, [](const ScreenCall& call) { return openMessage(call.parent, call.text, call.z); });
  screens::add(screens::RateUs, [](const ScreenCall& call) { return openRateUs(call.parent, call.z); });
  screens::add(screens::NotEnoughKeys, [](const ScreenCall& call) {
    const int keys = Common::getRequiredKeyToUnlockTruck(call.argument);
    return openNotEnoughKeys(call.parent, call.argument, keys, false);
  });
  screens::add(screens::FindJob, [](const ScreenCall& call) { return openFindJob(call.parent, hub::findLevel); });
  screens::add(screens::BoosterBag, [](const ScreenCall& call) { return openBoosterBag(call.parent); });
  screens::add(screens::Loading, [](const ScreenCall& call) { return openLoadingScreen(call.parent); });
  screens::add(screens::SyncProgress, [](const ScreenCall& call) {
    // The parent may be the title itself or a direct child of it; both count as being on the
    // title.
    const bool onTitle = application::isTitle(call.parent) || application::isTitle(call.parent->parent());
    return call.parent->add<SyncProgress>(call.z, screens::SyncProgress, onTitle);
  });
  screens::add(screens::ExitGame, [](const ScreenCall& call) { return openExitGame(call.parent, call.z); });
  screens::add(screens::StarterPack, [](const ScreenCall& call) { return openStarterPack(call.parent, call.text); });
  screens::add(screens::DeleteData, [](const ScreenCall& call) { return openDeleteData(call.parent, call.z); });
}
