#include <utility>

#include "app/application.h"
#include "bridge/call.h"
#include "core/account.h"
#include "core/progress/level.h"
#include "engine/store.h"
#include "save/cloud.h"
#include "save/online.h"

namespace DataSave {

// The host deletes all that is kept online of the player, then calls RestartGame, or DataDeleteFailCallback. A phone's
// host may be too old to know this method: without it nobody can delete his account.
void RemoveAllDataFromServer() {
  cloud.isDataDeleting = true;
  key::LeavingAccount = account.UserID;
  if (!host::call({"removeAllDocuments"}, {account.UserID})) dataDeleteFailed();
}

void dataDeleteFailed() {
  cloud.isDataDeleting = false;
  cloud.isDataDeleteFail = true;
  keepAccount();
}

void keepAccount() {
  key::LeavingAccount = "";
  if (!online.me()) LBSetBothListener();
}

void RestarGame() {
  if (std::exchange(cloud.isDataDeleting, false)) {
    removePhotos(account.UserID);
    store::clear();
  }
  current = {};
  account = {};
  account.isSignIn_OutCalled = true;
  application::restart();
}

}  // namespace DataSave
