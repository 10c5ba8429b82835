#include "core/account.h"

#include <utility>

#include "core/screens.h"
#include "engine/node.h"

void showFirstSync(Node* screen) {
  if (!account.isSignIn || !std::exchange(account.isDataSyncFirstTime, false)) return;
  if (!screen->child(screens::SyncProgress)) screens::open(screens::SyncProgress, {.parent = screen, .z = 100000});
}
