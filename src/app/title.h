#pragma once

#include <vector>

#include "core/ui/layout.h"

// The title that a returning player sees: play, sign in, support, settings.
class RZMainScreen : public Layer {
 public:
  void build() override;

 private:
  void addTitle();
  void addPlayButton();
  void addSignIn();
  void addCorners();
  void openFromShortCut();
  void update(float) override;
  void showSignIn(bool signedIn);
  bool onTouchesBegan(const Touch& touch) override;
  void onBackKey();

  void play();
  void signInOrOut();

  Layer* content = nullptr;  // while it runs any action, nothing answers
  MSSprite *playButton = nullptr, *signInButton = nullptr, *supportButton = nullptr, *settingsButton = nullptr;
  MSSprite* logo = nullptr;
  Label *status = nullptr, *player = nullptr;
  std::vector<Node*> burst;
  bool showsSignedIn = false;
};
