/*
 * Opens the sync progress popup on a signed-in player's first sync, unless the screen already has
 * it.
 */
#include "core/account.h"

#include <utility>

#include "core/screens.h"
#include "engine/node.h"

void showFirstSync(Node* screen) {
  constexpr int syncProgress = 1244;
  // The flag is cleared only once the player is signed in.
  if (!account.isSignIn || !std::exchange(account.isDataSyncFirstTime, false)) return;
  if (!screen->child(syncProgress)) screens::open(syncProgress, {.parent = screen, .z = 100000});
}
