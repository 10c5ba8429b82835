#include "social/mate_rows.h"

#include "core/popup.h"
#include "social/services.h"

void addInvitation(Popup& popup, Button* row, const std::string& user, bool sent) {
  Button* add = pushButton(row, sent ? "JQ1_RE_CMNBtn2.png" : "JQ1_RE_CMNBtn1.png", right(-75), {141, 66});
  picture(add, "TLV_FB_ReqSendSign.png", left(30, 1));
  text(add, sent ? "Sent" : "Add", mid(20, 4), 35, {80, 35}, {.buttonStyle = 0});
  add->enabled = !sent;
  popup.button(add, [=] { SendMateRequest(user); });
}

void addRequestAnswers(Popup& popup, Button* row, const std::string& user) {
  const auto addAnswer = [&](const char* image, const char* sign, float x, bool accept) {
    Button* answer = pushButton(row, image, right(x), {68, 66});
    picture(answer, sign, mid(0, 2), {.scale = 0.8f});
    popup.button(answer, [=] { MateRequestAction(user, accept); });
  };
  addAnswer("JQ1_RE_CMNBtn3.png", "TLV_FB_ReqCancleSign.png", -110, false);
  addAnswer("JQ1_RE_CMNBtn1.png", "TLV_FB_ReqRightSign.png", -40, true);
}
