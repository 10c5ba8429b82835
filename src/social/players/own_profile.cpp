/*
 * Profile fields move between the phone's own storage and records of strings, driven by one table
 * that tells how each is read and written. chooseProfile() compares a wish with what the phone
 * holds, stores the differing fields and publishes just those. bringProfile() publishes whatever
 * differs from the unchosen values, and forgetProfile() puts those values back without publishing.
 */
#include "core/profile.h"
#include "hub/services.h"
#include "save/records.h"
#include "social/services.h"

namespace {

// A row needs a complete pair, either words with setWords or number with setNumber. The loops test
// the words side and otherwise call the number side without a further check.
struct Field {
  const char *name, *unchosen;
  std::string (*words)() = nullptr;  // as this phone keeps it: these or a number
  void (*setWords)(const std::string&) = nullptr;
  int (*number)() = nullptr;
  void (*setNumber)(int) = nullptr;
};
constexpr Field fields[] = {
    {.name = "DisplayName", .unchosen = "User", .words = getPlayerName, .setWords = setPlayerName},
    {.name = "AvtarPic", .unchosen = "0", .number = getAvatarPic, .setNumber = setAvatarPic},
    {.name = "AvtarFrame", .unchosen = "0", .number = getAvatarFrame, .setNumber = setAvatarFrame},
    {.name = "LBSlogan", .unchosen = "", .words = getUserSlogan, .setWords = setUserSlogan},
    {.name = "LBGender", .unchosen = "-1", .number = getUserGender, .setNumber = setUserGender},
    {.name = "LBZodiacSign", .unchosen = "-1", .number = getUserZodiac, .setNumber = setUserZodiac}};

Record unchosen() {
  Record all;
  for (const Field& field : fields) all[field.name] = field.unchosen;
  return all;
}

Record ownProfile() {
  Record all;
  for (const Field& field : fields) all[field.name] = field.words ? field.words() : std::to_string(field.number());
  return all;
}

// Only this: another phone may have changed the rest.
Record changed(Record now, const Record& before) {
  std::erase_if(now, [&](const auto& each) { return before.get(each.first) == each.second; });
  return now;
}

}  // namespace

void takeProfile(const Record& own) {
  for (const Field& field : fields) {
    const std::string words = own.get(field.name);
    // An empty LBSlogan is taken over, because its unchosen value is empty too, while an empty
    // DisplayName or LBGender is skipped.
    if (!own.has(field.name) || (words.empty() && *field.unchosen)) continue;  // nobody is without a name
    if (field.setWords)
      field.setWords(words);
    else
      field.setNumber(own.number(field.name));
  }
}

bool chooseProfile(const Record& profile) {
  // Has to be worked out before takeProfile() stores the choice; afterwards nothing would differ
  // and nothing would be published.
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
