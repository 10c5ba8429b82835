#include "hub/services.h"

#include "hub/panel.h"
#include "hub/wallet_bar.h"

namespace hub {

namespace {
template <class Call>
void tell(Call call) {
  if (RZUI_TopPanel* panel = RZUI_TopPanel::onScreen()) call(*panel);
}
}  // namespace

void openPopup(int tag, int argument, const std::string& text) {
  tell([&](RZUI_TopPanel& panel) { panel.OpenPopup(tag, argument, text); });
}
void eventClosed(bool reopen) {
  tell([=](RZUI_TopPanel& panel) { panel.EventCloseBTNCallBack(reopen); });
}
void nextHintStep(int onTap, Node* tapped) {
  tell([=](RZUI_TopPanel& panel) { panel.nextHintStep(onTap, tapped); });
}
void hintCallback(int identity) {
  tell([=](RZUI_TopPanel& panel) { panel.HintCallback(identity); });
}
void findLevel() {
  tell([](RZUI_TopPanel& panel) { panel.Findlevel(); });
}
void startScreenClosed() {
  tell([](RZUI_TopPanel& panel) { panel.StartScreenCallBack(); });
}
void refreshWallets() {
  tell([](RZUI_TopPanel& panel) { panel.wallets->update(0); });
}
Node* counter(Node* layer, int kind) {
  const RZUI_TopPanel* panel = RZUI_TopPanel::near(layer);
  return panel ? panel->wallets->currencyBar(kind) : nullptr;
}

}  // namespace hub
