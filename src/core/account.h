#pragma once

#include <set>
#include <string>

#include "core/settings.h"

// Who is signed in, and which cloud documents wait to be written. The bridge and the cloud save keep both.
struct Account {
  bool isSignIn = false, IsSignInRunning = false, isDataSyncFirstTime = false;
  bool isSignIn_OutCalled = false;  // a sign-in or sign-out was reported; the settings clear it
  bool isGameCenterLogin = false, isGoogleSignInDone = false;
  std::string UserID;    // "": nobody
  std::string LBUserID;  // the same up to its first dot
  std::string FirstName, SignedInAccountName;
};
extern Account account;

struct SaveDue {
  bool IsUpdateGDataBase = false;      // wallets, boosters, truck status, language
  std::set<int> IsUpdateTDataBase;     // trucks whose levels, keys or items changed
  bool IsUpdateInAppDataBase = false;  // purchase counters
};
extern SaveDue saveDue;

namespace key {
inline const Setting<std::string> LeavingAccount{"LeavingAccount"};  // its player has it deleted
}
// Nobody is, either, while his account is being deleted: nothing is read or written for it, also after a new start.
bool isAnyLogin();

class Node;
// After a sign-in that the player asked for, or of an account that is new here: he sees that what it has comes to this
// phone.
void showFirstSync(Node* screen);
