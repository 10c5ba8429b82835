#include "core/account.h"
#include "core/tags.h"
#include "save/online.h"
#include "social/chat/panel.h"
#include "social/services.h"

namespace {

// The chat of two players.
class FB_PeronalChat : public Popup {
 public:
  explicit FB_PeronalChat(const ScreenCall& call) : Popup({.name = "FB_PeronalChat"}), other(call.text) {}

 private:
  void build() override {
    const Panel frame = panel(mainLayer, {568, 315}, {892, 620}, nameOf(other), 50);
    button(frame.cross, [this] { close(); }, {0.1f});
    const std::string id = GetPersonalChatTID(account.UserID, other);
    DataSave::LBPRSNLStartChatListner(id);
    mainLayer->add<ChatPanel>(0, -1, *this, Room{Chat::Personal, id});
  }

  static std::string nameOf(const std::string& user) {
    const Record* record = online.user(user);
    return record && record->has("DisplayName") ? ModifyString(record->get("DisplayName"), 20) : "Chat";
  }

  const std::string other;
};

const ListPopup<FB_PeronalChat> listed{screens::PersonalChat};

}  // namespace
