/*
 * Builds the Connect button and the poster that advertises it: a heading, a picture and four
 * rewards in two rows of two. The poster adds the button as its last step, so a popup that shows
 * the poster needs no call of its own for it.
 */
#include "social/sign_in.h"

#include "bridge/host.h"
#include "core/ui/popup.h"
#include "core/ui/widgets.h"
#include "engine/format.h"

Node* addConnect(Popup& popup, Node* parent, Vec2 at) {
  Button* connect = pushButton(parent, "JQ1_RE_CMNBtn8.png", at, {230, 74});
  picture(connect, "JQ1_RE_CMNFBIcon1.png", left(42, 3), {.fit = 50});
  text(connect, "Connect", mid(25, 4), 40, {140, 40}, {.buttonStyle = -1});
  popup.button(connect, demoClass::FBSignIn, {0, 0.3f});
  return connect;
}

void addSignInPoster(Popup& popup, Node* parent, const char* image, Vec2 at, Vec2 connectAt) {
  text(parent, "Connect With Facebook", at + Vec2{0, 190}, 40, {600, 40}, {.colour = CMNTextColor});
  MSSprite* poster = picture(parent, image, at);
  struct Reward {
    std::string large;
    const char* small;
  };
  const Reward rewards[] = {{"100", "Coins"},
                            {amountText(goods::InfiniteLives, 30), "Life"},
                            {"", "Save game\nProgress!"},
                            {"", "Play with\nFriends!"}};
  for (int i = 0; i < 4; ++i) {
    // Even numbers stand left and odd ones right, the first two in the upper row: i = 2 gives
    // {160, 110}.
    const Vec2 place{i % 2 ? 440.0f : 160.0f, i < 2 ? 265.0f : 110.0f};
    picture(poster, format("FB_LoginRewardICon%d.png", i), place);
    // Without an amount the caption has two lines, so it is set smaller and 68 below the icon's
    // place, not 72.
    const bool two = rewards[i].large.empty();
    if (!two)
      text(poster, rewards[i].large, place - Vec2{0, 45}, 40, {200, 40},
           {.colour = {255, 230, 90}, .outline = {120, 50, 0}, .width = 2});
    setHeaderLabelOutline(
        text(poster, rewards[i].small, place - Vec2{0, two ? 68.0f : 72}, two ? 20 : 22, {200, 44}, {.spacing = -8}));
  }
  addConnect(popup, parent, connectAt);
}
