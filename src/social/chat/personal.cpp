/*
 * Shows the chat of two friends in a popup: it starts the listener for their common id, puts a
 * ChatPanel on it, and closes itself when the friendship ends.
 */
#include <utility>

#include "core/account.h"
#include "core/ids.h"
#include "core/tags.h"
#include "save/online.h"
#include "social/chat/panel.h"
#include "social/services.h"

namespace {

// The chat of two players.
class FB_PeronalChat : public Popup {
 public:
  explicit FB_PeronalChat(const ScreenCall& call)
      : Popup({.name = "FB_PeronalChat", .tick = 0.25f}), other(call.text) {}

 private:
  void build() override {
    const Panel frame = panel(mainLayer, {568, 315}, {892, 620}, "", 50);
    frame.title->setText(nameOf(other));
    button(frame.cross, [this] { close(); }, {0.1f});
    // show() works out the same id for each sender and drops what doesn't match, so it must be
    // made in the same way here.
    const std::string id = GetPersonalChatTID(account.UserID, other);
    DataSave::LBPRSNLStartChatListner(id);
    areMates = isMate();
    mainLayer->add<ChatPanel>(0, -1, *this, Room{Chat::Personal, id});
  }

  // Who ends a friendship takes the chat along: what is written here then reaches nobody.
  void update(float) override {
    if (isCovered()) return;
    const bool were = std::exchange(areMates, isMate());
    // Closes on the change from friends to none; a chat opened without a friendship stays.
    if (!were || areMates) return;
    showTeamMSG(parent(), "You are no longer friends.");
    close();
  }

  // While the player's own record is missing the last answer stands, so a gap in the data doesn't
  // end the chat.
  bool isMate() const { return online.me() ? holds(online.me()->get("MateList"), other) : areMates; }

  static std::string nameOf(const std::string& user) {
    const Record* record = online.user(user);
    return record && record->has("DisplayName") ? ModifyString(record->get("DisplayName"), 20) : MultiLanguage("Chat");
  }

  const std::string other;
  bool areMates = false;
};

const ListPopup<FB_PeronalChat> listed{screens::PersonalChat};

}  // namespace
