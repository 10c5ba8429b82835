/*
 * Shows how an invitation leads to a reward and offers the buttons to send one. The steps and the
 * arrows between them are only pictures. Each way to invite hands the tap straight to a function
 * of demoClass, and the info button hangs out a bubble with the conditions.
 */
#include "bridge/host.h"
#include "core/tags.h"
#include "core/ui/popup.h"
#include "engine/format.h"
#include "social/bubble.h"

namespace {

// Three steps to a reward, and three ways to invite somebody into the game.
class FB_InviteFriend : public Popup {
 public:
  FB_InviteFriend() : Popup({.name = "FB_InviteFriend"}) {}

 private:
  void build() override {
    const Panel frame = panel(mainLayer, {568, 314}, {741, 616}, "Invite Friends", 50);
    slice(mainLayer, "JQ1_RE_CMNInnerPart1.png", {569, 339}, {702, 447});
    addStep(0, "Invite!", {402, 464}, 245);
    addStep(1, "Friend Joined!", {742, 327}, 90);
    addStep(2, "Win Rewards", {402, 197}, 245);
    picture(mainLayer, "CMNEvent_HintArraw0.png", {673, 421}, {.rotation = 90});
    picture(mainLayer, "CMNEvent_HintArraw0.png", {670, 223}, {.rotation = 190});
    MSSprite* info = picture(mainLayer, "CMNEvent_Info.png", {247, 582}, {.scale = 0.7f});

    button(frame.cross, [this] { close(); }, {0.1f});
    button(info, [this] { showConditions(); }, {0, 2.2f});
    addWay("JQ1_RE_CMNBtn8.png", 340, "JQ1_RE_CMNFBIcon1.png", "Share", demoClass::FBrequest);
    addWay("JQ1_RE_CMNBtn8.png", 568, "FB_MsngerIcon.png", "Messanger", demoClass::FBGameRequestOnMessanger);
    addWay("JQ1_RE_CMNBtn1.png", 795, "FB_ShareIcon.png", "Invite", demoClass::Open_Share_Sheet);
  }

  // The number picks the picture. captionX counts from the left edge of that picture and not of
  // the screen, as the caption is its child: 245 in the first and last step, 90 in the middle one.
  void addStep(int number, const char* caption, Vec2 at, float captionX) {
    MSSprite* step = picture(mainLayer, format("TLV_FB_InviteFriendBigThumb%d.png", number), at);
    text(step, caption, {captionX, 78}, 30, {145, 75}, {.colour = CMNTextColor, .spacing = -5});
  }

  void addWay(const char* image, float x, const char* icon, const char* caption, void (*invite)()) {
    SC9Sprite* way = slice(mainLayer, image, {x, 67}, {220, 76});
    // The first letter of the icon's file name picks the style of the caption:
    // "JQ1_RE_CMNFBIcon1.png" gives 2, "FB_ShareIcon.png" gives 0. Renaming an icon can therefore
    // change how its caption looks.
    text(way, caption, mid(22, 5), 42, {145, 42}, {.buttonStyle = *icon == 'J' ? 2 : 0});
    picture(way, icon, left(35, 4), {.fit = 46});
    button(way, invite, {0, 0.3f});
  }

  void showConditions() {
    SC9Sprite* note = hangBubble(mainLayer, {251, 549}, {445, 225}, 0.1f);
    // The lines stand at 185, 120 and 55, measured from the bottom of the bubble. A fourth would
    // come to -10 and lie outside, so it needs a taller bubble or smaller steps.
    float y = 185;
    for (const char* condition :
         {"Your friend need to approve the friend request.", "Your friend need to complete the in-game tutorial.",
          "You will get rewards for new players only."}) {
      picture(note, "TLV_FB_InviteFriendDot.png", {20, y});
      text(note, condition, {40, y}, 25, {380, 50},
           {.colour = CMNTextColor, .anchor = {0, 0.5f}, .align = Align::Left, .spacing = -5});
      y -= 65;
    }
  }
};

const ListPopup<FB_InviteFriend> listed{screens::InviteFriends};

}  // namespace
