#include "core/account.h"

#include <utility>

#include "core/screens.h"
#include "core/tags.h"
#include "engine/node.h"
#include "engine/this_run.h"

Account account;
const OfThisRun accountRun{account};

SaveDue saveDue;
const OfThisRun saveDueRun{saveDue};

void showFirstSync(Node* screen) {
  if (!account.isSignIn || !std::exchange(account.isDataSyncFirstTime, false)) return;
  if (!screen->child(screens::SyncProgress)) screens::open(screens::SyncProgress, {.parent = screen, .z = 100000});
}
