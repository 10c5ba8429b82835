#include "core/profile.h"
#include "hub/services.h"
#include "save/records.h"
#include "social/services.h"

namespace {

const Record& unchosen() {
  static const Record all{{"DisplayName", "User"}, {"AvtarPic", "0"},  {"AvtarFrame", "0"},
                          {"LBSlogan", ""},        {"LBGender", "-1"}, {"LBZodiacSign", "-1"}};
  return all;
}

Record ownProfile() {
  return {{"DisplayName", getPlayerName()},
          {"AvtarPic", std::to_string(getAvatarPic())},
          {"AvtarFrame", std::to_string(getAvatarFrame())},
          {"LBSlogan", getUserSlogan()},
          {"LBGender", std::to_string(getUserGender())},
          {"LBZodiacSign", std::to_string(getUserZodiac())}};
}

// Only this: another phone may have changed the rest.
Record changed(Record now, const Record& before) {
  std::erase_if(now, [&](const auto& each) { return before.get(each.first) == each.second; });
  return now;
}

}  // namespace

void takeProfile(const Record& own) {
  if (!own.get("DisplayName").empty()) setPlayerName(own.get("DisplayName"));
  if (own.has("AvtarPic")) setAvatarPic(own.number("AvtarPic"));
  if (own.has("AvtarFrame")) setAvatarFrame(own.number("AvtarFrame"));
  if (own.has("LBSlogan")) setUserSlogan(own.get("LBSlogan"));
  if (own.has("LBGender")) setUserGender(own.number("LBGender"));
  if (own.has("LBZodiacSign")) setUserZodiac(own.number("LBZodiacSign"));
}

bool chooseProfile(const Record& profile) {
  const Record choice = changed(profile, ownProfile());
  takeProfile(choice);
  if (!choice.empty()) publishChoice(choice);
  return !choice.empty();
}

void bringProfile() {
  const Record choice = changed(ownProfile(), unchosen());
  if (!choice.empty()) publishChoice(choice);
}

void forgetProfile() { takeProfile(unchosen()); }
