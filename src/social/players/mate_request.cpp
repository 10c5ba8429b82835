#include <algorithm>

#include "core/account.h"
#include "core/ids.h"
#include "core/loading.h"
#include "core/popup.h"
#include "core/popups.h"
#include "core/progress.h"
#include "core/rows.h"
#include "core/screens.h"
#include "core/widgets.h"
#include "save/online.h"
#include "social/services.h"

namespace {

// Players of about the same level with whom there is nothing yet.
std::vector<std::string> strangers(const Record& own) {
  constexpr size_t most = 50;
  constexpr int farthest = 20;
  std::vector<std::string> found;
  for (const auto& [user, record] : online.LBUserDetailsNew) {
    const bool near = std::abs(record.number("ReachLevel") - getReachLevelGlobal()) <= farthest;
    const bool known = user == account.UserID || holds(own.get("MateList"), user) ||
                       holds(own.get("MateSendReqList"), user) || holds(own.get("MateRecReqList"), user);
    if (record.has("ReachLevel") && near && !known && found.size() < most) found.push_back(user);
  }
  return found;
}

class FB_MateRequest : public Popup {
 public:
  FB_MateRequest() : Popup({.name = "FB_MateRequest", .tick = 0.25f}) {}

 private:
  void build() override {
    loadLeaderBoardTexturePack();
    const Panel frame = panel(mainLayer, {568, 315}, {719, 622}, "Friend Request", 50);
    button(frame.cross, [this] { close(); }, {0.1f});
    list = rowList(mainLayer, {568, 268}, {660, 472});
    if (online.user(account.UserID)) return show();
    DataSave::LBSetBothListener();
    waitFor(
        this, [] { return online.user(account.UserID) != nullptr; },
        [this](bool came) {
          if (!came) openMessage(this, "Please Check Your Internet Connection And Try Again..!");
        });
  }

  void update(float) override {
    if (shown != online.changes) show();
  }

  void show() {
    shown = online.changes;
    const Record* own = online.user(account.UserID);
    if (!own) return;
    if (!suggested) suggested = strangers(*own);
    list->fill([&] {
      for (const std::string& user : ids(own->get("MateRecReqList")))
        if (Button* row = addRow(user)) {
          addButton(row, "JQ1_RE_CMNBtn3.png", "TLV_FB_ReqCancleSign.png", -110,
                    [=] { MateRequestAction(user, false); });
          addButton(row, "JQ1_RE_CMNBtn1.png", "TLV_FB_ReqRightSign.png", -40, [=] { MateRequestAction(user, true); });
        }
      for (const std::string& user : *suggested)
        if (!holds(own->get("MateList"), user))
          if (Button* row = addRow(user)) addInvitation(row, user, holds(own->get("MateSendReqList"), user));
    });
  }

  Button* addRow(const std::string& user) {
    const Record* record = online.user(user);
    if (!record) {
      DataSave::LBGetSpecificUserData(user);  // the row comes with the answer
      return nullptr;
    }
    Button* row = playerRow(*list, faceOf(user), {.below = ModifyString(record->get("LBSlogan"), 12)});
    const std::string level = record->get("ReachLevel");
    text(row, "Levels", right(-200, 22), 28, {105, 30}, {.colour = CMNTextColor});
    text(row, level, right(-200, -12), 38, {105, 38}, {.outline = CMNFBTextColorBrown, .width = 1});
    button(row, [=, this] { screens::open(screens::Profile, {.parent = this, .z = 100, .text = user}); });
    return row;
  }

  void addButton(Button* row, const char* image, const char* sign, float x, std::function<void()> answer) {
    Button* small = pushButton(row, image, right(x), {68, 66});
    picture(small, sign, mid(0, 2), {.scale = 0.8f});
    button(small, std::move(answer));
  }

  void addInvitation(Button* row, const std::string& user, bool sent) {
    Button* add = pushButton(row, sent ? "JQ1_RE_CMNBtn2.png" : "JQ1_RE_CMNBtn1.png", right(-75), {141, 66});
    picture(add, "TLV_FB_ReqSendSign.png", left(30, 1));
    text(add, sent ? "Sent" : "Add", mid(20, 4), 35, {80, 35}, {.buttonStyle = 0});
    add->enabled = !sent;
    button(add, [=] { SendMateRequest(user); });
  }

  RowList* list = nullptr;
  int shown = 0;  // the state of the online records
  std::optional<std::vector<std::string>> suggested;
};

}  // namespace

const ListPopup<FB_MateRequest> listed{screens::MateRequests};
