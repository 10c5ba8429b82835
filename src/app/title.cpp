/*
 * Builds the title and answers its touches and the back key. The content layer is both the parent
 * of the buttons and the lock: while it runs an action, touches and the back key are ignored and a
 * shortcut waits, so a step that must not be disturbed runs a wait on it. A tap on support or
 * settings opens the screen after a short pause, and update follows the account, changing the
 * sign-in button when its state changes.
 */
#include "app/title.h"

#include <memory>

#include "app/entry.h"
#include "bridge/host.h"
#include "core/analytics.h"
#include "core/popups.h"
#include "core/screens.h"
#include "core/sound.h"
#include "core/tags.h"
#include "core/ui/effects.h"
#include "core/ui/hints.h"
#include "core/ui/screen.h"
#include "engine/clip.h"
#include "engine/director.h"
#include "engine/format.h"
#include "engine/particles.h"
#include "hub/services.h"

namespace {

constexpr int backKeyGuard = 6060;

}  // namespace

void RZMainScreen::build() {
  position = workingArea(parent());
  once(1, "screenView", [] { demoClass::sendTruckDataScreenView("RZMainScreen", "RZMainScreen"); });
  PrepareGameEntry();
  listen(true);
  KeyListener* keys = onKey([this](Key key) {
    if (key == Key::Back) onBackKey();
  });
  keys->enabled = false;
  once(1, "EnabledKeyBack", [keys] { keys->enabled = true; });
  once(0.2f, "music", [] { playMusic("MAIN SCREEN MUSIC.mp3"); });
  once(2, "volume", [] {  // a loading screen turned it down
    setMusicVolume(volumes.music);
    setEffectVolume(volumes.effects);
  });

  picture(this, "MainScreen_BG.png", {568, 320});
  content = add<Layer>();
  addTitle();
  addPlayButton();
  addSignIn();
  addCorners();
  // Until this second is over content isn't idle, so touches do nothing; the play and sign-in
  // buttons appear at 1.2 seconds, and till then answers turns them down for being hidden.
  content->run(sequence(wait(1), call(demoClass::SilentSignIN)));
  openFromShortCut();
  if (Node* others = screens::open(screens::OtherGames, {.parent = this, .z = 100}))
    if (Node* button = others->child("Button")) button->position = bottomRight(1060, 75);  // clear of the settings
  updateEveryFrame();
}

// ---- what there is to see

void RZMainScreen::addTitle() {
  if (LanguageID == 0) {
    Skeleton* title = figure(content, "TITLE", {741.25f, 242.71f}, {.scale = 0.92f, .z = 2, .hidden = true});
    title->run(sequence(wait(0.2f), show(), call([title] {
                          title->setAnimation(0, "animation", false);
                          title->addAnimation(0, "animation2", true);
                        })));
    return;
  }
  MSSprite* title =
      picture(content, format("MainScreenMultiLang_%d.png", LanguageID), {733.88f, 504.32f}, {.scale = 0, .z = 2});
  // Grows in from nothing after 0.7 seconds, then dips to 0.9 and back once every 2 + 0.25 + 0.1 =
  // 2.35 seconds.
  title->run(sequence(wait(0.7f), backOut(scaleTo(0.5f, 1)),
                      forever(sequence(wait(2), scaleTo(0.25f, 0.9f), scaleTo(0.1f, 1)))));
}

void RZMainScreen::addPlayButton() {
  playButton = picture(content, "MainScreen_PlayBTN.png", {731, 248}, {.z = 10, .hidden = true});
  StringConvertToUpperCase(text(playButton, "Play", mid(0, 6), 78, {240, 78}, {.outline = {0, 77, 0}, .width = 2}));
  playButton->run(sequence(wait(1.2f), show()));
  // Two beats of 0.2 seconds and a rest of 1 make a round of 1.4 seconds. It has no end of its
  // own, so the button isn't idle until play stops its actions.
  playButton->run(forever(sequence(repeat(2, sequence(scaleTo(0.1f, 1.2f), scaleTo(0.1f, 1.1f))), wait(1))));

  const auto emitter = [this](Node* parent, const char* plist, Vec2 at, int z) {
    auto* particles = parent->add<ParticleSystem>(z, -1, plist);
    particles->position = at;
    particles->stopEmission();
    burst.push_back(particles);
  };
  emitter(this, "MSPlayBlastStar.plist", playButton->position, 12);
  // The sparks leave the button itself clear.
  auto* around = add<ClippingNode>(11, -1, std::make_unique<MSSprite>("MSParticleClip1.png"));
  around->position = playButton->position;
  // Inverted, the stencil cuts the sparks out where its picture covers them; the emitters' places
  // are counted from this node, which lies on the button.
  around->inverted = true;
  around->alphaThreshold = 0.7f;
  emitter(around, "MSPlayBlast.plist", {-6, 42}, 0);
  emitter(around, "MSPlayBlast.plist", {-6, -50}, 0);
  emitter(around, "MSPlayBlast2.plist", {155, 0}, 0);
  emitter(around, "MSPlayBlast2.plist", {-155, 0}, 0);
}

void RZMainScreen::addSignIn() {
  signInButton = picture(content, "MainScreen_GLoginBTN.png", {731, 138}, {.z = 10, .hidden = true});
  signInButton->run(sequence(wait(1.2f), show()));
  logo = picture(signInButton, "STP_SignInBTNLogo.png", left(45, 3));
  const Color4B outline{140, 7, 7};
  status =
      text(signInButton, "Save Progress", mid(30, 3), 50, {175, 50}, {.outline = outline, .width = 2, .spacing = -10});
  player = text(signInButton, "", mid(30, 3), 46, {320, 46}, {.outline = outline, .width = 2, .hidden = true});
}

void RZMainScreen::addCorners() {
  // Moves things outwards from the working area, less the notch: with WidthAdjust 100 and
  // NotchPixel 30, support stands at x 0 and settings at 1130.
  const float leftEdge = NotchPixel - WidthAdjust, rightEdge = WidthAdjust - NotchPixel;
  const Ink outlined{.outline = {0, 0, 0}, .width = 2};
  if (!device.CurrentVersion.empty())
    text(this, "v." + device.CurrentVersion, {rightEdge + 1115, HeightAdjust + 561}, 35, {100, 40}, outlined)
        ->anchor = {1, 1};
  supportButton = picture(content, "MainScreen_Support.png", {leftEdge + 70, HeightAdjust + 590}, {.z = 10});
  text(supportButton, "Live Support", bottom(0, -10), 30, {134, 30}, outlined);
  settingsButton = picture(content, "UITP_CommonButton.png", {rightEdge + 1060, HeightAdjust + 596});
}

void RZMainScreen::openFromShortCut() {
  const int shortCut = device.WHICHSHORTCUT_CLICKED;
  if (shortCut != 7 && shortCut != 8) return;  // the others lead to the hub
  // Cleared before anything opens, because update calls this again on idle frames and would open
  // the same screen over and over.
  device.WHICHSHORTCUT_CLICKED = 0;
  const std::string name = format("AppShortCut_Selected_%s", getAppShortCutName(shortCut).c_str());
  demoClass::sendTruckDataStar(name, 0);
  demoClass::sendGameAnalytics(name, 0);
  // The waits keep content busy until 0.2 seconds after the opening, so a touch in the meantime
  // does nothing.
  content->run(sequence(wait(0.1f), call([this, shortCut] {
                          if (shortCut == 7)
                            screens::open(screens::Settings, {.parent = this, .z = 999});
                          else
                            screens::open(screens::Support, {.parent = this, .z = 100});
                        }),
                        wait(0.2f)));
}

// ---- signing in and out

void RZMainScreen::update(float) {
  if (content->idle() && director::topScreen() == this) openFromShortCut();  // the game may run already
  showFirstSync(this);
  if (account.isSignIn != showsSignedIn) showSignIn(account.isSignIn);
}

void RZMainScreen::showSignIn(bool signedIn) {
  // Kept so that update calls this on a change of state, not on each frame.
  showsSignedIn = signedIn;
  signInButton->setPicture(signedIn ? "MainScreen_GLoginBTNBig.png" : "MainScreen_GLoginBTN.png");
  // Keeps the button busy for 2 seconds, so onTouchesBegan turns it down for that long; after
  // signing in, the whole title is held for one second too.
  signInButton->run(wait(2));
  if (signedIn) content->run(wait(1));
  // The new picture may differ in size, so the places that were reckoned on the button are
  // reckoned anew.
  logo->position = left(signedIn ? 33 : 45, 3).on(*signInButton);
  status->visible = !signedIn;
  player->visible = signedIn;
  status->position = player->position = mid(30, 3).on(*signInButton);
  player->setText(account.UserID);
}

void RZMainScreen::signInOrOut() {
  signInButton->run(wait(2));
  if (account.isSignIn)
    demoClass::signOut();
  else
    demoClass::signIn();
}

// ---- answers

void RZMainScreen::play() {
  playButton->stopActions();
  TapEffect(playButton);
  ButtonSound();
  for (Node* particles : burst) static_cast<ParticleSystem*>(particles)->restart();
  demoClass::loadVideoAd();
  StartPlayFromEntry(content, this, 0.3f, 4);
}

bool RZMainScreen::onTouchesBegan(const Touch& touch) {
  if (!content->idle() || account.IsSignInRunning) return true;
  const Vec2 point = toLocal(touch.location);
  const auto answers = [&](Node* button) { return button->visible && isTapped(this, button, point); };
  const auto press = [](Node* button) {
    TapEffect(button);
    ButtonSound();
  };
  // Asked without idle(), unlike the next two: the endless pulse would make that false, and the
  // button could not be pressed.
  if (answers(playButton)) {
    play();
  } else if (answers(signInButton) && signInButton->idle()) {
    press(signInButton);
    signInOrOut();
  } else if (answers(supportButton) && supportButton->idle()) {
    press(supportButton);
    content->run(sequence(wait(0.2f), call([this] { screens::open(screens::Support, {.parent = this, .z = 100}); })));
  } else if (answers(settingsButton)) {
    press(settingsButton);
    content->run(sequence(wait(0.25f), call([this] { screens::open(screens::Settings, {.parent = this, .z = 999}); }),
                          wait(0.2f)));
  }
  return true;
}

// Closes what is on top, or asks whether to leave.
void RZMainScreen::onBackKey() {
  if (!content->idle() || hints.isHintAvailable || child(screens::SyncProgress)) return;
  // A second press within 0.3 seconds finds content busy and is ignored, so a quick double press
  // can't close two popups.
  content->run(wait(0.3f), backKeyGuard);
  // The first call that closes something ends the test, so one press closes on the scene or on the
  // title, not on both; the question comes when there was nothing to close.
  if (!closePopupOn(director::scene()) && !closePopupOn(this)) openExitGame(this);
}
