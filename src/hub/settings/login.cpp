/*
 * Offers sign-in in two places: a side panel beside the level start, and a popup with one button
 * for each service. Both start the sign-in through the bridge and do not wait for its result. The
 * side panel decides at each tap which sign-in is next, while the popup asks again and again
 * whether the player is signed in and then removes itself.
 */
#include <initializer_list>

#include "bridge/host.h"
#include "core/players.h"
#include "core/progress/progress.h"
#include "core/sound.h"
#include "core/tags.h"
#include "core/ui/effects.h"
#include "core/ui/popup.h"
#include "core/ui/screen.h"
#include "hub/services.h"

// What invites the player to sign in.
namespace {

// Translates each word by itself and puts it on its own line: "Connect" and "with" give two lines.
// The break goes before a word, and only if there is text already, so none stands at the start or
// the end.
std::string lines(std::initializer_list<const char*> words) {
  std::string all;
  for (const char* word : words) all += (all.empty() ? "" : "\n") + MultiLanguage(word);
  return all;
}

// Beside the level start: first the account, then the social network.
class LoginSidePanel : public Layer {
 public:
  void build() override {
    // Moves the whole layer, so the positions below are the same on every screen width.
    position = workingArea(parent()) + Vec2{WidthAdjust - NotchPixel, 0};
    slice(this, "JQ1_RE_CMNSC9Box1.png", {IPAD_WIDTH + 82, 320}, {230, 1040}, {.anchor = {1, 0.5f}});
    SC9Sprite* inner = slice(this, "JQ1_RE_CMNSC9BoxInner4.png", {1160, 298}, {170, 590}, {.anchor = {1, 0.5f}});
    setHeaderLabelOutline(text(this, "Friends", {1070, 620}, 40, {126, 40}, {.spacing = -10}));
    addPlayer(slice(inner, "SidePanelProfileBack.png", top(-10, -70), {130, 115}));
    text(inner, lines({"Want to", "Challange", "your", "Friends?"}), mid(-10, 15), 35, {130, 130},
         {.colour = CMNTextColor, .spacing = -10});
    // Read once for the words and the icon. The tap below asks anew, so after a sign-in it already
    // goes on to Facebook even while the panel still shows the old words.
    const bool signedIn = isAnyLogin();
    text(inner, lines({"Connect", "with", signedIn ? "Facebook!" : "Google!"}), mid(-10, -130), 25, {130, 100},
         {.colour = CMNFBTextColorBlack, .spacing = -10});
    Button* connect =
        pushButton(inner, "BTN_LoginSidePanelGoogle.png", bottom(-10, 65), {130, 100}, [](Button* button) {
          // An earlier tap is still being answered; without this a quick second one would start
          // the sign-in twice.
          if (!button->idle()) return;
          TapEffect(button);
          ButtonSound();
          if (!isAnyLogin()) return demoClass::signIn();
          // With both sign-ins done a tap has only its effect and sound.
          if (!demoClass::ISFBLogin()) demoClass::FBSignIn();
        });
    text(connect, "Connect", bottom(0, 30), 65, {110, 65});
    picture(connect, signedIn ? "Icon_LoginSidePanelFB.png" : "Icon_LoginSidePanelGoogle.png", mid(0, 20));
  }

 private:
  static void addPlayer(Node* card) {
    const std::string face = IsProfilePicAvailable(account.UserID, getAvatarPic());
    // Pictures are told apart by file name alone: those that begin with "FB_AvtarPIC" are fitted
    // to 60, others to 50.
    picture(card, face, top(5, -32), {.fit = face.starts_with("FB_AvtarPIC") ? 60.0f : 50.0f});
    picture(card, "LS_Frnd_RankBG0.png", {20, -30, 0, 1}, {.scale = 0.75f});
    text(card, "You", mid(5, -12), 25, {100, 25}, {.colour = CMNTextColor});
    SC9Sprite* level = slice(card, "JQ1_RE_CMNInnerPart5.png", bottom(0, 20), {111, 32});
    text(level, filledIn("Lv. %d", getReachLevelGlobal()), mid(), 25, {100, 25}, {.colour = CMNTextColor});
  }
};

const ListScreen sidePanel{screens::LoginPanel, [](const ScreenCall& call) {
                             return call.parent->add<LoginSidePanel>(call.z, screens::LoginPanel);
                           }};

// Both ways to sign in. It goes by itself once the player is.
class LoginOption : public Popup {
 public:
  // The tick makes update() run about every tenth of a second, which is how the popup notices a
  // sign-in.
  LoginOption() : Popup({.name = "LoginOption", .tick = 0.1f}) {}

 private:
  void build() override {
    const Panel frame = panel(mainLayer, {568, 320}, {570, 352}, "Log In");
    text(mainLayer, "Log In to save your game progress.", {568, 405}, 38, {528, 38}, {.colour = CMNTextColor});
    text(mainLayer, "Or", {568, 279}, 25, {50, 50}, {.colour = CMNTextColor});
    button(frame.cross, [this] { close(); }, {0.1f, 1.2f});
    addButton("Google", 214, demoClass::signIn);
    addButton("Apple", 340, withApple);
  }

  // The service's name also chooses the pictures: "Google" leads to "Sc9Pop_SettingGoogle.png"
  // and, by its first letter, "RE2_STPLP_NewLogin_GIcon1.png". Another service needs both files.
  // `signIn` is a plain function pointer, so a lambda with captures does not fit.
  void addButton(const std::string& service, float y, void (*signIn)()) {
    SC9Sprite* way = slice(mainLayer, "Sc9Pop_Setting" + service + ".png", {568, y}, {400, 65}, {.z = 10});
    text(way, filledIn("Sign in with %s", service.c_str()), mid(25, 3), 35, {315, 47});
    picture(way, "RE2_STPLP_NewLogin_" + service.substr(0, 1) + "Icon1.png", left(40, 2));
    button(way, signIn, {0, 0});
  }

  // Only phones of that make have it.
  static void withApple() {
    if (!demoClass::CheckInternetConnection()) return demoClass::ShowInternetMsg();
    demoClass::SetAppOpenAdsNeedToDisplay(2.5f);
  }

  void update(float) override {
    // Asks for any login, so it does not matter which button, or which other screen, brought it
    // about.
    if (isAnyLogin()) remove();
  }
};

const ListPopup<LoginOption> listed{screens::Login};

}  // namespace
