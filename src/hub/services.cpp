/*
 * Passes requests from the rest of the game on to the hub's panel. Commands go through tell(),
 * which finds the panel on screen and runs the given call on it at once. Queries look the panel up
 * themselves and need an answer for when there is none: false, or null for a counter.
 */
#include "hub/services.h"

#include "hub/panel/panel.h"
#include "hub/panel/wallet_bar.h"

namespace hub {

namespace {
// The panel is looked up anew for each call, so no pointer to it is kept that could outlive it.
template <class Call>
void tell(Call call) {
  if (RZUI_TopPanel* panel = RZUI_TopPanel::onScreen()) call(*panel);
}
}  // namespace

void openPopup(int tag, int argument, const std::string& text) {
  // Capturing by reference is enough, since tell() runs the call before it returns and does not
  // store it.
  tell([&](RZUI_TopPanel& panel) { panel.OpenPopup(tag, argument, text); });
}
void eventClosed() {
  tell([](RZUI_TopPanel& panel) { panel.EventCloseBTNCallBack(); });
}
void nextHintStep() {
  tell([](RZUI_TopPanel& panel) { panel.nextHintStep(); });
}
void hintCallback() {
  tell([](RZUI_TopPanel& panel) { panel.HintCallback(); });
}
void findLevel() {
  tell([](RZUI_TopPanel& panel) { panel.findLevelAnywhere(); });
}
void startScreenClosed() {
  tell([](RZUI_TopPanel& panel) { panel.StartScreenCallBack(); });
}

void addPanel(Node* map) { map->add<RZUI_TopPanel>(100); }
bool busy() {
  const RZUI_TopPanel* panel = RZUI_TopPanel::onScreen();
  return panel && !panel->contentLayer->idle();
}
bool hasPopup() {
  const RZUI_TopPanel* panel = RZUI_TopPanel::onScreen();
  return panel && panel->hasPopup();
}
void openTruck(int truck) {
  tell([=](RZUI_TopPanel& panel) { panel.OpenTruck(truck); });
}
void autoOpenPopup() {
  tell([](RZUI_TopPanel& panel) {
    if (!panel.lookedAround && !panel.hasPopup()) panel.autoOpenPopup();  // nothing covers what the player has opened
  });
}
void checkForHint() {
  tell([](RZUI_TopPanel& panel) { panel.CheckForhint(); });
}
void showPlayButton(bool on) {
  tell([=](RZUI_TopPanel& panel) { on ? panel.ShowPlayBTN() : panel.HidePlayBTN(); });
}
void truckOpened() {
  tell([](RZUI_TopPanel& panel) { panel.UnlockTruckTimeActivateMiniGamme(); });
}

Node* counter(Node* layer, int kind) {
  // Starts from the given layer instead of asking onScreen() as the functions above do.
  const RZUI_TopPanel* panel = RZUI_TopPanel::near(layer);
  return panel ? panel->wallets->currencyBar(kind) : nullptr;
}

}  // namespace hub
