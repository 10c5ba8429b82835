#include "core/account.h"

#include <utility>

#include "core/screens.h"
#include "core/tags.h"
#include "core/ui/hints.h"
#include "engine/node.h"
#include "engine/this_run.h"

Account account;
const OfThisRun accountRun{account};

SaveDue saveDue;
const OfThisRun saveDueRun{saveDue};

bool isAnyLogin() {
  if (!account.isSignIn) return false;
  const std::string leaving = key::LeavingAccount;
  return leaving.empty() || leaving != account.UserID;
}

// Not while a lesson runs: the map that follows would cut it off, and it isn't given twice.
void showFirstSync(Node* screen) {
  if (hints.isHintAvailable || !account.isSignIn || !std::exchange(account.isDataSyncFirstTime, false)) return;
  if (!screen->child(screens::SyncProgress)) screens::open(screens::SyncProgress, {.parent = screen, .z = 100000});
}
