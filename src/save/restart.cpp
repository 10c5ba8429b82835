#include <utility>

#include "app/application.h"
#include "bridge/call.h"
#include "bridge/host.h"
#include "core/account.h"
#include "core/progress/level.h"
#include "engine/store.h"
#include "save/cloud.h"
#include "save/keys.h"
#include "save/online.h"

namespace DataSave {
namespace {

void forgetGame(const std::string& user) {
  removePhotos(user);
  demoClass::FBSignOut();  // else his next account would bear his name there
  store::clear();
}

}  // namespace

// The host deletes all that is kept online of the player, then calls RestartGame, or DataDeleteFailCallback. A phone's
// host may be too old to know this method: without it nobody can delete his account.
void RemoveAllDataFromServer() {
  if (key::LeavingAccount.get() != account.UserID) cloud.deleting = account.UserID;  // else the phone has forgotten it
  key::LeavingAccount = account.UserID;
  if (!host::call({"removeAllDocuments"}, {account.UserID})) dataDeleteFailed();
}

void dataDeleteFailed() {
  if (std::exchange(cloud.deleting, "").empty()) return;  // the next start tries again
  cloud.isDataDeleteFail = true;
  keepAccount();
}

void keepAccount() {
  key::LeavingAccount = "";
  setUserID(account.UserID);
  if (!online.me()) LBSetBothListener();
}

// The game ended before its account was deleted. The phone forgets it now, and the rest goes when the host has signed
// in.
void forgetLeavingGame() {
  const std::string leaving = key::LeavingAccount;
  if (leaving.empty() || !(key::UserLoginID == leaving)) return;
  forgetGame(leaving);
  key::LeavingAccount = leaving;
  demoClass::SilentSignIN();  // a new game begins without the title, which does so
}

void RestarGame() {
  const std::string user = std::exchange(account, {}).UserID, deleted = std::exchange(cloud.deleting, "");
  account.isSignIn_OutCalled = true;
  if (!deleted.empty() && (user == deleted || user.empty())) {  // else somebody else plays by now
    forgetGame(deleted);
    signedIn.FBUserDetails.clear();          // those of the next one may come late
    online.aboutUsers.told(deleted, false);  // who signs in again at once begins anew there, too
    online.LBUserDetailsNew.erase(deleted);
  } else if (!key::LeavingAccount.get().empty()) {
    key::LeavingAccount = "";
    return;  // this game was begun since
  }
  current = {};
  application::restart();
}

}  // namespace DataSave
