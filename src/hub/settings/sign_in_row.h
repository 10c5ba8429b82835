#pragma once

#include "core/ui/popup.h"

// The account's button, and beside it the way out of the social network. Follows what the host reports.
class SignInRow : public Node {
 public:
  explicit SignInRow(Popup& popup) : popup(popup) {}
  void build() override;
  void update(float) override;

 private:
  void show(bool signedIn, bool social);
  void signInOrOut();

  Popup& popup;
  SC9Sprite *google = nullptr, *facebook = nullptr;
  Label *invitation = nullptr, *user = nullptr, *signOut = nullptr;
  bool showsSignedIn = false, showsSocial = false;
};
