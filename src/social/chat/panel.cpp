#include "social/chat/panel.h"

#include "core/account.h"
#include "core/players.h"
#include "save/online.h"
#include "social/services.h"

void ChatPanel::build() {
  list = add<RowList>(0, -1, view);
  list->position = {0, 60};
  slice(this, "FB_CT_SC9TNameBG.png", {229, 25}, {458, 45});
  field = add<EditBox>(1, -1, Size{446, 33});
  field->position = {229, 25};
  field->placeholder = "Type Here...";
  field->fontSize = 22;
  field->maxLength = 100;
  field->returned = [this](EditBox*) { send(); };
  Button* sendButton = pushButton(this, "JQ1_RE_CMNBtn4.png", Vec2{580, 25}, {200, 70}, [this](Button*) { send(); });
  text(sendButton, "Send", mid(0, 5), 45, {160, 45}, {.buttonStyle = 4});
  show();
  updateEvery(0.25f);
}

void ChatPanel::update(float) {
  if (players != online.changes || room.messages.details != shown) show();
}

void ChatPanel::show() {
  shown = room.messages.details;
  players = online.changes;
  const bool atEnd = list->percent() >= 99 || list->inner()->childCount() == 0;
  list->fill([this] {
    for (const Entry& entry : entriesOf(shown, room.most)) addEntry(entry);
  });
  if (atEnd) list->jumpTo(100);
}

void ChatPanel::addEntry(const Entry& entry) {
  if (!online.user(entry.user)) return DataSave::LBGetSpecificUserData(entry.user);
  const bool own = entry.user == account.UserID;
  auto* box = slice(list->inner(), own ? "JQ1_RE_CMN_FB_UPanel.png" : "JQ1_RE_CMN_FB_Panel.png", Vec2{}, {500, 90});
  list->put(box, 100);
  box->position.x += own ? 80.0f : -80.0f;
  portrait(box, own ? right(-50) : left(50), faceOf(entry.user), 80);
  createLabelSystemFONT(box, faceOf(entry.user).name, 22, {300, 22}, mid(0, 25).on(*box), CMNFBTextColorBrown);
  createLabelSystemFONT(box, entry.text, 24, {300, 50}, mid(0, -10).on(*box), CMNFBTextColorBlack);
}

void ChatPanel::send() {
  const std::string words = field->text();
  if (words.empty() || isCommand(words)) return showTeamMSG(this, "Please type proper message to send!", {});
  field->setText("");
  room.send(words);
}
