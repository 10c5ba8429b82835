/*
 * Builds a button for the account and one for leaving the social network, then checks the login
 * state every 0.1 seconds. The parts are made once in build(); after that show() changes their
 * visibility, text and place. Two flags keep what was shown last, so update() calls show() only on
 * a change.
 */
#include "hub/settings/sign_in_row.h"

#include "bridge/host.h"

void SignInRow::build() {
  google = slice(this, "Sc9Pop_SettingGoogle.png", Vec2{}, {333, 60});
  picture(google, "RE2_STPLP_NewLogin_GIcon1.png", left(38, 3));
  invitation = text(google, "Sign in with Google", mid(20, 2), 34, {232, 34});
  signOut = text(google, "Sign Out", {41, 10}, 20, {78, 20});
  user = text(google, "", mid(25, 2), 36, {240, 36});
  popup.button(google, [this] { signInOrOut(); }, {0, 0.5f});

  facebook = slice(this, "Sc9Pop_SettingFacebook.png", {181, 0}, {218, 60});
  picture(facebook, "Sc9Pop_SettingFBIcon.png", left(38, 1));
  text(facebook, "Sign Out", mid(23, 2), 34, {140, 34});
  popup.button(facebook, [] { demoClass::FBSignOut(); }, {0.3f, 0.2f});

  // Needed although both flags start as false: for a signed-out player update(0) sees no change,
  // and the captions of both states would stay visible together.
  show(false, false);
  update(0);
  updateEvery(0.1f);
}

void SignInRow::update(float) {
  account.isSignIn_OutCalled = false;
  const bool signedIn = account.isSignIn && !account.UserID.empty();
  const bool social = signedIn && demoClass::ISFBLogin();
  if (signedIn != showsSignedIn || social != showsSocial) show(signedIn, social);
}

void SignInRow::show(bool signedIn, bool social) {
  showsSignedIn = signedIn;
  showsSocial = social;
  invitation->visible = !signedIn;
  signOut->visible = user->visible = signedIn;
  user->setText(account.UserID);
  facebook->visible = social;
  // Centred when alone. Beside the other button it moves 107 to the left, so the pair looks
  // centred as a whole.
  google->position = {social ? -107.0f : 0, 0};
}

void SignInRow::signInOrOut() { account.isSignIn ? demoClass::signOut() : demoClass::signIn(); }
