#include "social/players/search.h"

#include <algorithm>
#include <cctype>

#include "save/online.h"
#include "social/services.h"

void PlayerSearch::build() {
  slice(this, "FB_CT_SC9TNameBG.png", {568, y}, {660, 45});
  field = add<EditBox>(0, -1, Size{580, 37});
  field->position = {543, y};
  field->textColor = field->placeholderColor = {167, 131, 93};
  field->fontSize = 22;
  field->maxLength = 20;
  field->capitaliseWords = true;
  field->placeholder = hint;
  field->returned = [this](EditBox*) { begin(); };
  MSSprite* glass = picture(this, "TLV_FB_SearchGlassIcon.png", {870, y + 2});
  popup.button(glass, [this] { begin(); }, {0});
}

void PlayerSearch::begin() {
  constexpr size_t shortest = 3;
  const std::string& part = field->text();
  if (!part.empty() && part.size() < shortest) return showTeamMSG(&popup, "Please Enter Proper Name/ID");
  search(part);
}

bool isCalled(const std::string& user, const std::string& part) {
  const Record* record = online.user(user);
  if (!record || !record->has("DisplayName")) return false;
  const auto same = [](unsigned char a, unsigned char b) {
    return a == b || (a < 128 && b < 128 && std::tolower(a) == std::tolower(b));
  };
  return std::ranges::any_of(std::array{user, record->get("DisplayName")}, [&](const std::string& name) {
    return !std::ranges::search(name, part, same).empty() || part.empty();
  });
}
