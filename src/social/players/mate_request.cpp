#include "core/account.h"
#include "core/ids.h"
#include "core/popup.h"
#include "core/rows.h"
#include "core/screens.h"
#include "save/online.h"
#include "social/mate_rows.h"
#include "social/services.h"

namespace {

class FB_MateRequest : public Popup {
 public:
  FB_MateRequest() : Popup({.name = "FB_MateRequest", .tick = 0.25f}) {}

 private:
  void build() override {
    loadLeaderBoardTexturePack();
    const Panel frame = panel(mainLayer, {568, 315}, {719, 622}, "Friend Request", 50);
    button(frame.cross, [this] { close(); }, {0.1f});
    list = rowList(mainLayer, {568, 268}, {660, 472});
    whenKnown(this, [this] { show(); });
  }

  void update(float) override {
    if (shown != online.changes && !list->touched()) show();
  }

  void show() {
    shown = online.changes;
    const Record* own = online.user(account.UserID);
    if (!own) return;
    if (!suggested) suggested = possibleMates(50);
    list->fill([&] {
      for (const std::string& user : ids(own->get("MateRecReqList")))
        if (Button* row = addRow(user)) addRequestAnswers(*this, row, user);
      for (const std::string& user : *suggested)
        if (!holds(own->get("MateList"), user))
          if (Button* row = addRow(user)) addInvitation(*this, row, user, holds(own->get("MateSendReqList"), user));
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

  RowList* list = nullptr;
  int shown = 0;  // the state of the online records
  std::optional<std::vector<std::string>> suggested;
};

}  // namespace

const ListPopup<FB_MateRequest> listed{screens::MateRequests};
