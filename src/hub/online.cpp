/*
 * Holds an action back until the player's record is there, and runs it at once if it already is.
 * openOnline sends its popup through whenRecordsArrive, which polls once a second behind a loading
 * screen and ends in the action or in a message about the connection. openProfile doesn't wait:
 * without a record it tells the player so.
 */
#include "hub/online.h"

#include "bridge/host.h"
#include "core/layout.h"
#include "core/loading.h"
#include "hub/keys.h"
#include "hub/panel.h"
#include "save/online.h"

namespace {

constexpr int waitingForRecords = 1510;

void tellNoConnection(RZUI_TopPanel& panel) {
  panel.OpenPopup(screens::Message, 0, "Please Check Your Internet Connection And Try Again..!");
}

bool hasRecord() { return online.user(account.UserID); }

}  // namespace

void whenRecordsArrive(RZUI_TopPanel& panel, std::function<void()> then) {
  if (!demoClass::CheckInternetConnection()) return tellNoConnection(panel);
  Layer* lock = panel.contentLayer;
  if (hasRecord()) return lock->run(sequence(call(std::move(then)), wait(0.5f)));

  // The lambdas below keep references to the panel, while look and finish have their own copies of
  // the action.
  DataSave::LBSetBothListener();
  panel.add<FB_Loading>(1000, FB_Loading::Online);
  const auto look = [&panel, lock, then = std::move(then)] {
    const bool arriving = online.isUserMAPUpdating || online.isTeamMAPUpdating;
    // Polling goes on while records are arriving and the connection holds. If the connection goes
    // first, the message comes at once; if the updates end, 4 more seconds pass before the action
    // runs. As the first look comes after 1 second, that is 5 seconds at the earliest.
    if (arriving && demoClass::CheckInternetConnection()) return;
    lock->stopAction(waitingForRecords);
    const auto finish = [&panel, arriving, then] {
      panel.removeChild(FB_Loading::Online);
      arriving ? tellNoConnection(panel) : then();
    };
    lock->run(sequence(wait(arriving ? 0 : 4), call(finish)));
  };
  lock->run(forever(sequence(wait(1), call(look))), waitingForRecords);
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
  if (hasRecord()) return panel.OpenPopup(screens::Avatar);
  panel.OpenPopup(screens::Message, 0, "Please sync your leaderboard progress properly!");
}
