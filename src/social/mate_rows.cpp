/*
 * Builds the buttons with which a player's row sends or answers a friend request, and the picture
 * shown in a list without rows. A tap only hands the user's id to SendMateRequest() or
 * MateRequestAction(); the row itself isn't changed here.
 */
#include "social/mate_rows.h"

#include "core/ui/popup.h"
#include "core/ui/rows.h"
#include "social/services.h"

namespace {

// The button has no action yet: addInvitation() gives it one, addState() disables it.
Button* addWord(Button* row, const char* image, const char* word) {
  Button* button = pushButton(row, image, right(-75), {141, 66});
  picture(button, "TLV_FB_ReqSendSign.png", left(30, 1));
  text(button, word, mid(20, 4), 35, {80, 35}, {.buttonStyle = 0});
  return button;
}

}  // namespace

void addInvitation(Popup& popup, Button* row, const std::string& user) {
  popup.button(addWord(row, "JQ1_RE_CMNBtn1.png", "Add"), [=] { SendMateRequest(user); });
}

void addState(Button* row, const char* state) { addWord(row, "JQ1_RE_CMNBtn2.png", state)->enabled = false; }

void addRequestAnswers(Popup& popup, Button* row, const std::string& user) {
  // The outer lambda is used up before the function returns and may refer to its locals. The inner
  // one runs at a later tap, so it copies user and accept.
  const auto addAnswer = [&](const char* image, const char* sign, float x, bool accept) {
    Button* answer = pushButton(row, image, right(x), {68, 66});
    picture(answer, sign, mid(0, 2), {.scale = 0.8f});
    popup.button(answer, [=] { MateRequestAction(user, accept); });
  };
  addAnswer("JQ1_RE_CMNBtn3.png", "TLV_FB_ReqCancleSign.png", -110, false);
  addAnswer("JQ1_RE_CMNBtn1.png", "TLV_FB_ReqRightSign.png", -40, true);
}

void addNobody(RowList& list) {
  MSSprite* icon = picture(list.inner(), "FB_FriendsAddIcon.png", Vec2{});
  text(icon, "No eligible Friends", bottom(0, -25), 35, {300, 35}, {.outline = {124, 90, 55}, .width = 1});
  list.put(icon, list.height() - 20);
}
