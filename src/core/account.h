#pragma once

#include <set>
#include <string>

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

inline bool isAnyLogin() { return account.isSignIn; }

class Node;
void showFirstSync(Node* screen);  // after a sign-in that the player asked for, or of an account that is new here
