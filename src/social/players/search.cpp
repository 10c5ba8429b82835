/*
 * Return in the field and a tap on the glass both lead to begin(), which passes an accepted text
 * to the owner's callback. The owner can then test players against it with isCalled().
 */
#include "social/players/search.h"

#include "engine/utf8.h"
#include "save/records.h"
#include "social/field.h"
#include "social/services.h"

void PlayerSearch::build() {
  slice(this, "FB_CT_SC9TNameBG.png", {568, y}, {660, 45});
  field =
      textField(this, {543, y}, {.size = {580, 37}, .hint = hint, .ink = {167, 131, 93}, .font = HouseFont, .z = 0});
  field->returned = [this](EditBox*) { begin(); };
  MSSprite* glass = picture(this, "TLV_FB_SearchGlassIcon.png", {870, y + 2});
  popup.button(glass, [this] { begin(); }, {0});
}

void PlayerSearch::begin() {
  constexpr size_t shortest = 3;
  const std::string part = soughtIn(*field);
  // Empty text passes, because it ends a search; text of one or two is refused with a message.
  if (!part.empty() && part.size() < shortest) return showTeamMSG(&popup, "Please Enter Proper Name/ID");
  search(part);
}

bool isCalled(const std::string& user, const std::string& part) {
  const Record* record = online.user(user);
  if (!record || !record->has("DisplayName")) return false;
  // The line break keeps a match from running out of the id into the name: id "u12" with name "34"
  // does not fit "1234".
  const std::wstring names = utf8::lowercase(user + "\n" + record->get("DisplayName"));
  return names.find(utf8::lowercase(part)) != names.npos;
}
