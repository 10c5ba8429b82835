/*
 * Finds a friend request that waits for an answer and shows it in a bubble at a given point.
 * IsFriendReqPending() gives the id of who asks, openFriendRequest() opens the popup for such an
 * id, and either answer goes to MateRequestAction(). A tap beside the bubble closes it without an
 * answer, which leaves the request in the list.
 */
#include <sstream>

#include "core/account.h"
#include "core/players.h"
#include "core/tags.h"
#include "core/ui/popup.h"
#include "engine/format.h"
#include "save/records.h"
#include "social/services.h"

// A bubble over the hub's menu: somebody would like to be a mate. It comes again until it was answered.

std::string IsFriendReqPending() {
  // The last entry with a loaded record wins: "u1,u2,u3" gives u2 if u3 has none. Entries shorter
  // than two characters are passed over. The result is empty if no entry fits or the player's own
  // record isn't there.
  const Record* own = online.me();
  std::istringstream asking(own ? own->get("MateRecReqList") : "");
  std::string newest;
  for (std::string user; std::getline(asking, user, ',');)
    if (user.size() >= 2 && online.user(user)) newest = user;
  return newest;
}

namespace {

class FB_FriendReqNotify : public Popup {
 public:
  FB_FriendReqNotify(const std::string& user, Vec2 at)
      : Popup({.name = "FB_FriendReqNotify", .onBegan = true}), user(user), at(at) {}

 private:
  void build() override {
    // The bubble comes half a second after the popup. Until then it is null, and tapped() ignores
    // every tap.
    mainLayer->run(sequence(wait(0.5f), call([this] { showRequest(); })));
  }

  float enter() override { return 0; }
  void tapped(Vec2 point) override {
    if (bubble && !isTapped(this, bubble, point)) close();
  }

  void showRequest() {
    bubble = slice(mainLayer, "JQ1_RE_CMNRewardBack1.png", at, {430, 190}, {.anchor = {0.1f, 0}});
    picture(bubble, "JQ1_RE_CMNRewardArrow1.png", {65, 3}, {.scale = {1, -1}});
    const Face face = faceOf(user);
    portrait(bubble, {65, 128}, face, 125);
    // A negative gender means that there is no sign to draw.
    if (face.gender >= 0) picture(bubble, format("TLV_FB_GenderSign%d.png", face.gender), {135, 163}, {.scale = 0.8f});
    setHeaderLabelOutline(playerWords(bubble, face.name, 38, {210, 38}, {158, 163}));
    text(bubble, "We can make friends and travel the world together.", {128, 115}, 26, {275, 52},
         {.colour = CMNTextColor, .anchor = {0, 0.5f}, .align = Align::Left});
    addAnswer("JQ1_RE_CMNBtn3.png", "TLV_FB_ReqCancleSign.png", 145, false);
    addAnswer("JQ1_RE_CMNBtn1.png", "TLV_FB_ReqRightSign.png", 285, true);
  }

  void addAnswer(const char* image, const char* sign, float x, bool accept) {
    SC9Sprite* answer = slice(bubble, image, {x, 45}, {115, 65});
    picture(answer, sign, mid(), {.scale = 0.8f});
    button(answer,
           [=, this] {
             // The answer goes out before close(), because user belongs to the popup.
             MateRequestAction(user, accept);
             close();
           },
           {0.1f});
  }

  const std::string user;
  const Vec2 at;
  SC9Sprite* bubble = nullptr;
};

}  // namespace

Node* openFriendRequest(Node* hubPanel, const std::string& user, Vec2 at) {
  return openPopup<FB_FriendReqNotify>(hubPanel, 999, screens::FriendRequest, user, at);
}
