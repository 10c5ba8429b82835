/*
 * Translates the game's texts, makes labels from them and formats numbers. loadTranslations()
 * fills a table from English to a list by language, and MultiLanguage() looks words up in it by
 * LanguageID; what isn't found stays English. Labels for the game's own texts go through that
 * table, while createLabelSystemFONT() and playerWords() show the words they get untranslated, but
 * cut to a bearable length. Language and table should be set before labels are made, as a label is
 * given finished text.
 */
#include "core/ui/text.h"

#include <algorithm>
#include <cctype>
#include <map>
#include <vector>

#include "core/account.h"
#include "core/app_keys.h"
#include "core/ui/text_list.h"
#include "engine/device.h"
#include "engine/files.h"
#include "engine/format.h"
#include "engine/log.h"
#include "engine/plist.h"
#include "engine/this_run.h"
#include "engine/utf8.h"

int LanguageID = 0;
const OfThisRun languageRun{LanguageID};

namespace {

std::map<std::string, std::vector<std::string>, std::less<>> towerPositions;  // English -> by language

constexpr float SystemFontMost = 44;

Label* translated(Node* parent, const std::string& text, float size, int z = 0, int tag = -1) {
  return parent->add<Label>(z, tag, MultiLanguage(text), LanguageID == 0 ? HouseFont : SystemFontName, size);
}

Label* boxed(Label* label, Size box, Vec2 position, Color4B colour) {
  label->setBox(box);
  label->position = position;
  label->textColor = colour;
  return label;
}

std::string_view trimmed(std::string_view text) {
  constexpr const char* blanks = " \t\r\n";
  // For nothing but blanks both searches give npos: the first is held to the size, the second
  // wraps to 0, and the result is empty. It is a view into the caller's text.
  text.remove_prefix(std::min(text.find_first_not_of(blanks), text.size()));
  return text.substr(0, text.find_last_not_of(blanks) + 1);
}

// Empty: there is none.
std::string translationOf(std::string_view english) {
  const auto found = towerPositions.find(english);
  // Language 0 is looked up too, so the first entry of a list can replace the English words. A
  // list that is too short counts as no translation.
  const bool known = found != towerPositions.end() && LanguageID >= 0 && size_t(LanguageID) < found->second.size();
  return known ? found->second[size_t(LanguageID)] : "";
}

// "%d" and the like, each with its sign
std::string signsIn(std::string_view text) {
  std::string signs;
  // Goes on two characters further, so that the second half of "%%" doesn't start a sign: "%d of
  // %s, 5%%" gives "%d%s%%".
  for (size_t at = text.find('%'); at != text.npos; at = text.find('%', std::min(at + 2, text.size())))
    signs += text.substr(at, 2);
  return signs;
}

// Values are printed into some texts; a translation that takes others would end the game.
bool takesTheSame(std::string_view english, std::string_view translation) {
  const std::string signs = signsIn(english);
  // Order counts, as values are passed by position: "%s: %d" can't stand for "%d %s". Texts
  // without %d or %s, such as "50% off", aren't compared.
  const bool isForm = signs.find("%d") != signs.npos || signs.find("%s") != signs.npos;
  return translation.empty() || !isForm || signsIn(translation) == signs;
}

// Others wrote it: it may have any length and any number of lines.
std::string readable(std::string text, bool oneLine) {
  constexpr int most = 150;  // letters
  size_t end = 0;
  // Adds up bytes letter by letter, so the cut never falls inside a letter. For shorter texts the
  // loop runs on at the end and counts on firstLetter() giving 0 there.
  for (int i = 0; i < most; ++i) end += utf8::firstLetter(std::string_view(text).substr(end));
  text.resize(end);
  if (oneLine) std::ranges::replace(text, '\n', ' ');
  return text;
}

void outline(Label* label, Color4B colour, Color4B shadow) {
  label->setOutline(colour, 1);
  label->setShadow(shadow, {0, -2});
}

}  // namespace

// ---- languages

void loadTranslations(const std::string& plist) {
  // Before the test for the file, so that without one everything is English.
  towerPositions.clear();
  if (!files::exists(plist)) return;
  int unreadable = 0;
  std::vector<std::string> keys;
  for (const auto& [key, languages] : Plist::load(plist).entries) {
    const std::string english = texts::textOf(std::string(trimmed(key)));
    keys.push_back(english);
    std::vector<std::string>& translations = towerPositions[english];
    // Keys that differ only in the blanks around them meet here; the later one wins.
    translations.clear();
    for (const Plist& each : languages.list) {
      std::string text = texts::textOf(std::string(trimmed(each.text)));
      if (!utf8::isWellFormed(text)) {
        ++unreadable;
        // Emptied but still pushed below: a text's place in the list is its language, and leaving
        // one out would shift those behind it.
        text.clear();
      } else if (!takesTheSame(english, text)) {
        log_("texts: \"%s\" needs the %% signs of \"%s\"", text.c_str(), english.c_str());
        text.clear();
      }
      translations.push_back(std::move(text));
    }
  }
  texts::tellUnlisted(keys);
  if (unreadable) log_("texts: %s isn't saved as UTF-8; %d of its texts stay English", plist.c_str(), unreadable);
}

std::string MultiLanguage(std::string text) {
  const std::string_view words = trimmed(text);  // the blanks around them belong to the game
  const std::string translation = translationOf(words);
  if (!translation.empty()) text.replace(size_t(words.data() - text.data()), words.size(), translation);
  return text;
}

// A translation that equals the English counts as none.
bool isTranslated(const std::string& english) { return MultiLanguage(english) != english; }

// The translation is the format, so the values have to fit the signs of the English text;
// loadTranslations() has dropped translations that differ in them. A plain pointer, because
// va_start allows no reference.
std::string filledIn(const char* english, ...) {
  va_list values;
  va_start(values, english);
  std::string text = formatAll(MultiLanguage(english).c_str(), values);
  va_end(values);
  return text;
}

// The numbers are places in the lists of the translation file, so they can't be reordered alone.
// Unknown codes give English.
int languageOf(const std::string& code) {
  static const std::map<std::string, int, std::less<>> codes = {
      {"en", 0},  {"fr", 1},   {"de", 2},  {"nl", 3},  {"zh", 4},  {"it", 5},  {"id", 6},   {"ind", 6},  {"ko", 7},
      {"ar", 8},  {"arb", 8},  {"vi", 9},  {"es", 10}, {"fa", 11}, {"pt", 12}, {"ja", 13},  {"ru", 14},  {"hi", 15},
      {"el", 16}, {"grc", 16}, {"tr", 17}, {"th", 18}, {"hu", 19}, {"ms", 20}, {"zsm", 20}, {"fil", 21}, {"tl", 22},
      {"pa", 23}, {"ha", 24},  {"my", 25}, {"uk", 26}, {"ro", 27}, {"ta", 28}, {"bn", 29},  {"te", 30},  {"pl", 31}};
  const auto found = codes.find(code);
  return found == codes.end() ? 0 : found->second;
}

void setDeviceLanaguge() {
  LanguageID = languageOf(device::language());
  key::HLanguageID = LanguageID;
}

// Saves the choice but leaves LanguageID alone: texts made after this still come in the old
// language, and GetMultilanguage() may differ from it.
void SetMultilanguage(int id) {
  key::HLanguageID = id;
  key::IsLanguageChosen = true;
  saveDue.IsUpdateGDataBase = true;
}

int GetMultilanguage() { return key::HLanguageID; }

// ---- labels

Label* createLabelTTF(Node* parent, const std::string& text, int size, Size box, Vec2 position, Color4B colour,
                      float lineSpacing) {
  Label* label = boxed(translated(parent, text, float(size)), box, position, colour);
  if (LanguageID == 0) label->lineSpacing = lineSpacing;
  return label;
}

Label* createLabelSystemFONT(Node* parent, const std::string& text, int size, Size box, Vec2 position, Color4B colour) {
  // A box lower than two lines holds one: at size 30 a height of 50 turns line breaks into blanks,
  // while 60 keeps them, and so does 0.
  const std::string words = readable(text, box.height > 0 && box.height < 2 * float(size));
  auto* label = parent->add<Label>(0, -1, words, SystemFontName, std::min(float(size), SystemFontMost));
  return boxed(label, box, position, colour);
}

Label* playerWords(Node* parent, const std::string& text, int size, Size box, Vec2 left, Color4B colour) {
  Label* label = createLabelSystemFONT(parent, text, size, box, left, colour);
  label->anchor = {0, 0.5f};
  label->align = Align::Left;
  return label;
}

Label* createLabel(Node* parent, const std::string& text, Vec2 position, float size, int tag) {
  Label* label = translated(parent, text, std::min(size, SystemFontMost), 1, tag);
  label->anchor = {0.5f, 0.7f};
  label->position = position;
  return label;
}

void StringConvertToUpperCase(Label* label) {
  if (LanguageID != 0 || !label) return;
  std::string text = label->text();
  // The cast matters: toupper() is undefined for negative values, which bytes beyond ASCII can be
  // where char is signed.
  for (char& c : text) c = char(std::toupper(static_cast<unsigned char>(c)));
  label->setText(text);
}

void setButtonLabelOutline(Label* label, int style) {
  if (!label) return;
  switch (style) {
    case 0:
      return outline(label, {0, 80, 17}, {0, 80, 17});
    case 2:
      return outline(label, {0, 46, 115}, {0, 46, 115});
    case 4:
      return outline(label, {130, 50, 10}, {130, 50, 10});
    case 5:
      return outline(label, {145, 0, 0}, {145, 0, 0});
    // Styles 1 and 3 come here as well.
    default:
      return outline(label, {0, 0, 0}, {0, 0, 0, 150});
  }
}

void setHeaderLabelOutline(Label* label) {
  if (label && !label->text().empty()) outline(label, {5, 96, 0}, {5, 96, 0});
}

// ---- numbers

std::string convertToInrFormat(const std::string& text) {
  const size_t start = text.find_first_not_of(" \t\r\n");
  std::string digits;
  // Stops at the first character that is no digit: "12a3" gives 12, "-5" gives 0. For blank text
  // start is npos and the loop doesn't run.
  for (size_t i = start; i < text.size() && std::isdigit(static_cast<unsigned char>(text[i])); ++i) digits += text[i];
  if (digits.empty()) return "0";
  // The last three digits stay together, the others go in pairs.
  for (int at = int(digits.size()) - 3; at > 0; at -= 2) digits.insert(size_t(at), 1, ',');
  return digits;
}
