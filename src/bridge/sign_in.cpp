/*
 * Passes requests for sign-in, sharing, leaderboards and the clipboard to the host, and keeps the
 * flags and friend lists that go with them. Both sign-ins that the player starts go through
 * start(), so while one runs the other is refused; either sign-out ends the wait. Friends arrive
 * as raw rows in signedIn.FBUserFriendDetails, and GetFBUserFriendsDetails turns them into
 * FriendDetails.
 */
#include <algorithm>
#include <utility>

#include "bridge/call.h"
#include "bridge/host.h"
#include "bridge/keys.h"
#include "core/links.h"
#include "engine/director.h"
#include "engine/log.h"
#include "save/cloud.h"
#include "save/keys.h"
#include "save/online.h"

bool ISFBFirstLoginDone() { return key::ISFacebookFirstLogin; }

namespace demoClass {
namespace {

constexpr int GiveUp = 4109;  // an action on the running scene
// Seconds after which a sign-in without an answer no longer blocks the next.
constexpr float Patience = 10;

bool isOnline() {
  if (CheckInternetConnection()) return true;
  log_("internet Login 2");
  return false;
}

// One at a time. The host ends it, with or without success; should it forget, time does, or the next screen.
bool start() {
  if (!isOnline()) return ShowInternetMsg(), false;
  // Sets the flag and tests its old value in one step. A second tap gets false and leaves the
  // timer of the first alone.
  if (std::exchange(account.IsSignInRunning, true)) return false;
  if (Scene* scene = director::scene()) {
    // A timer left from an earlier attempt would clear the flag in the middle of this one.
    scene->stopAction(GiveUp);
    scene->run(sequence(wait(Patience), call([] { account.IsSignInRunning = false; })), GiveUp);
  }
  return true;
}

}  // namespace

void signIn() {
  if (!start()) return;
  account.SignedInAccountName.clear();  // the answer brings it
  ShowInAppLoading(0.5f);
  SetAppOpenAdsNeedToDisplay(2.5f);
  host::tell("signin");
}

// Blocks nothing: the player may begin meanwhile. Once a visit, as soon as there is a connection.
void SilentSignIN() {
  // Without a connection the flag stays unset, so a later call can try again.
  if (key::IsSilentlySignInOnce || !isOnline() || account.IsSignInRunning) return;
  key::IsSilentlySignInOnce = true;
  host::tell("signInSilently");
}

void signOut() {
  key::IsSilentlySignInOnce = true;  // he wants to stay out
  account.IsSignInRunning = false;
  // Saving comes before the host is told, as afterwards there may be no account to save for.
  if (CheckInternetConnection()) DataSave::saveAll();
  host::tell("signout");
}

void FBSignIn() {
  if (!start()) return;
  SetAppOpenAdsNeedToDisplay(2.5f);
  host::tell("FBSignIn");
}

void FBSignOut() {
  if (!ISFBLogin()) return;
  log_("##FB LogOut");
  for (std::string* text :
       {&signedIn.FBUserID, &signedIn.FBUserEmail, &signedIn.FBFirstName, &signedIn.FBLastName, &signedIn.FBUserPicURL})
    text->clear();
  // GetFBUserFriendsDetails only appends, so friends left here would mix with those of the next
  // login.
  signedIn.FriendDetails.clear();
  signedIn.FBFriendsListMAP.clear();
  key::ISFacebookLogin = false;
  account.IsSignInRunning = false;
  host::tell("FBSignOut");
}

bool ISFBLogin() { return key::ISFacebookLogin; }
bool ISFBFriendFetch() { return key::ISFacebookFriendsFetch; }

void SetFBLoginStatus(bool on) {
  key::ISFacebookLogin = on;
  // Logging out doesn't take this back.
  if (on) key::ISFacebookFirstLogin = true;
}

void SetFBFriendsStatus(bool on) { key::ISFacebookFriendsFetch = on; }

void FBrequest() { host::tell("FacebookRequest"); }
void FBGameRequestOnMessanger() { host::tell("FBGameRequestOnMessanger"); }
void openFacebook(const std::string& page) { host::tell("newFacebookIntent", page); }

// Friends of the social network who also play learn their id in the online store.
void UpdateFriendList() {
  for (const auto& [id, user] : online.LBUserDetailsNew) {
    auto found = signedIn.FBFriendsListMAP.find(user.get("FBLoginID"));
    // Only entries that already have the field get the id.
    if (found != signedIn.FBFriendsListMAP.end() && found->second.has("FBKEY_GID"))
      found->second["FBKEY_GID"] = user.get("ID");
  }
}

void GetFBUserFriendsDetails(int count) {
  key::IsFBUserFriendsUpdating = true;
  log_("Facebook Login GetFBUserFriendsDetails 1.0===%d", count);
  log_("Facebook Login GetFBUserFriendsDetails 1.1===%d", count);
  auto& friends = signedIn.FriendDetails;
  // The array holds 100 rows, so a larger count is cut to that.
  for (int i = 0; i < std::min(count, int(signedIn.FBUserFriendDetails.size())); ++i) {
    const std::vector<std::string>& row = signedIn.FBUserFriendDetails[size_t(i)];
    if (row.size() < 4) continue;
    log_("##FB> -------------------------------");
    for (int value = 0; value < 4; ++value) log_("##FB>> %s", row[size_t(value)].c_str());
    // A friend already listed by id isn't added again and keeps his old name and picture. The name
    // fills all three name fields.
    if (std::ranges::none_of(friends, [&](const FriendData& known) { return known.friendId == row[0]; }))
      friends.push_back({row[0], row[1], row[1], row[1], row[2]});
  }
  log_("Facebook Login FriendDetails ===%zu", friends.size());
  key::IsFBUserFriendsUpdating = false;
}

void submitScore(int score, const std::string& leaderboard) { host::tell("submitScore", leaderboard, score); }
void showLeaderboard(const std::string& leaderboard) { host::tell("showLeaderboard", leaderboard); }
void CopyToClipBoard(const std::string& text) { host::tell("copyToClipBoard", text); }

void Open_Share_Sheet() {
  SetAppOpenAdsNeedToDisplay(2.5f);
  host::tell("openShareDialogue", addressOf(Link::Store));
}

// Keeps the name of a counter, not its value; isMapUpdateCount reads the number stored under such
// a name.
void setMapUpdateCount(const std::string& counter) { key::MapValueUpdate = counter; }
int isMapUpdateCount(const std::string& counter) { return store::getInt(counter); }

}  // namespace demoClass
