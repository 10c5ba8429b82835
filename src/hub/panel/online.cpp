/*
 * Opens screens that need the player's online record, fetching it first when it is missing. The
 * openers hand whenRecordsArrive() a callback, which it runs once things have settled, or it shows
 * a connection message instead.
 */
#include "hub/panel/online.h"

#include <utility>

#include "bridge/host.h"
#include "core/tags.h"
#include "core/ui/layout.h"
#include "core/ui/loading.h"
#include "hub/keys.h"
#include "hub/panel/panel.h"
#include "save/online.h"

namespace {

void tellNoConnection(RZUI_TopPanel& panel) {
  if (hints.isHintAvailable) panel.removeHint();  // its tour would lead here again and again
  panel.OpenPopup(screens::Message, 0, "Please Check Your Internet Connection And Try Again..!");
}

bool hasRecord() { return online.me(); }

}  // namespace

void whenRecordsArrive(RZUI_TopPanel& panel, std::function<void()> then) {
  if (!demoClass::CheckInternetConnection()) return tellNoConnection(panel);
  // Run on contentLayer, so taps are ignored until half a second after the callback.
  if (hasRecord()) return panel.contentLayer->run(sequence(call(std::move(then)), wait(0.5f)));

  DataSave::LBSetBothListener();
  const auto arriving = [] { return online.isUserMAPUpdating || online.isTeamMAPUpdating; };
  const auto settled = [=] {
    return arriving() ? !demoClass::CheckInternetConnection() : hasRecord();  // a new player may have none
  };
  // Records still arriving when the wait ends count as a lost connection. Otherwise then() runs,
  // perhaps without a record, so a callback that needs one has to check.
  waitFor(&panel, settled, [=, &panel](bool) { arriving() ? tellNoConnection(panel) : then(); });
}

void openOnline(RZUI_TopPanel& panel, int tag) {
  whenRecordsArrive(panel, [&panel, tag] {
    loadLeaderBoardTexturePack();
    key::isUserLeave = false;
    panel.OpenPopup(tag);
  });
}

void openProfile(RZUI_TopPanel& panel) {
  loadLeaderBoardTexturePack();
  // A record already at hand is enough; the connection isn't checked.
  if (hasRecord()) return panel.OpenPopup(screens::Avatar);
  whenRecordsArrive(panel, [&panel] {
    if (hasRecord()) return panel.OpenPopup(screens::Avatar);
    panel.OpenPopup(screens::Message, 0, "Please sync your leaderboard progress properly!");
  });
}
