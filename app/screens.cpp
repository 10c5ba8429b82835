/*
 * Binds four tags to popup openers. Each hands on only the call's fields it needs; the loading
 * screen, for one, takes no z.
 */
#include "app/screens.h"

#include "core/loading.h"
#include "core/popup.h"
#include "core/popups.h"
#include "core/screens.h"

void listScreens() {
  screens::add(1225, [](const ScreenCall& call) { return openMessage(call.parent, call.text, call.z); });
  screens::add(1229, [](const ScreenCall& call) { return openRateUs(call.parent, call.z); });
  screens::add(1243, [](const ScreenCall& call) { return openLoadingScreen(call.parent); });
  screens::add(1259, [](const ScreenCall& call) { return openExitGame(call.parent, call.z); });
}
