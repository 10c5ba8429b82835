/*
 * Compares assets/texts.txt with the texts in the program, in both directions. The source tree is
 * read as plain text and its string literals are collected; help entries and truck tables are
 * asked directly. Two tests report texts that the list lacks, the third lists entries that nobody
 * uses, and each failure prints the lines to add or remove.
 */
#include <filesystem>
#include <fstream>
#include <regex>
#include <set>

#include "core/progress/level.h"
#include "core/ui/text_list.h"
#include "engine/art/names.h"
#include "engine/files.h"
#include "events/cards/collection.h"
#include "hub/settings/help_file.h"
#include "tests/game.h"
#include "trucks/all.h"
#include "trucks/table.h"

// assets/texts.txt holds what players read, and nothing else. EveryWord looks at what the screens say; here it is what
// few of them show.

namespace {

using Texts = std::set<std::string>;

std::string trimmed(const std::string& text) {
  // A text of nothing but spaces becomes empty.
  const size_t first = text.find_first_not_of(' ');
  return first == text.npos ? "" : text.substr(first, text.find_last_not_of(' ') + 1 - first);
}

// Without comments and what goes to the log. Literals that follow each other are one.
std::string codeOf(const std::filesystem::path& file) {
  std::ifstream stream(file);
  std::string code;
  // Reading stops at a truck's item table, so its items and dishes stay out while what stands
  // before it is kept.
  for (std::string line; std::getline(stream, line) && !line.starts_with("    .items");) {
    if (line.find("log_(") != line.npos || line.find("fprintf(") != line.npos || line.starts_with("#include")) continue;
    // The space after the slashes matters: an address inside a literal has slashes too, and
    // mustn't be cut there.
    line = trimmed(line.substr(0, line.find("// ")));
    // Dropping the closing and the opening quote joins "ab" and "cd" on the next line into "abcd",
    // which is how the compiler sees them.
    if (code.ends_with('"') && line.starts_with('"'))
      code.pop_back(), line.erase(0, 1);
    else
      code += '\n';
    code += line;
  }
  return code;
}

// What stands in quotes in the code above the engine, without the trucks' items and dishes.
const Texts& quotes() {
  // The whole tree is scanned once, and both tests that need it share the result.
  static const Texts all = [] {
    Texts found;
    const std::filesystem::path source = std::filesystem::path(files::own("texts.txt")).parent_path() / "../src";
    const std::regex quote(R"re("((?:[^"\\\n]|\\.)*)")re"), escaped(R"(\\")");
    for (const auto& file : std::filesystem::recursive_directory_iterator(source)) {
      if (!file.is_regular_file() || file.path().string().find("/engine/") != std::string::npos) continue;
      const std::string code = codeOf(file.path());
      // Only escaped quotes are undone. Other escapes, such as that for a line break, stay as
      // written in the source, which is also the form of a line in the list.
      for (std::sregex_iterator each(code.begin(), code.end(), quote), end; each != end; ++each)
        found.insert(trimmed(std::regex_replace(each->str(1), escaped, "\"")));
    }
    return found;
  }();
  return all;
}

Texts helpTexts() {
  Texts all;
  for (const auto& [section, entries] : helpFile().entries) {
    all.insert(section);
    for (const auto& [title, words] : entries.entries) all.insert({title, words.text});
  }
  return all;
}

// The names of dishes are for the code: nobody reads them.
Texts tableTexts() {
  Texts all;
  for (int truck = 1; truck <= TruckCount; ++truck) {
    for (const TruckItem& item : truckData(truck).items)
      if (!item.prices.empty()) all.insert(item.name);
    for (int card = 0; card < fullSet; ++card) all.insert(CCE_GetTruckFoodName({truck, card}));
  }
  return all;
}

// Gives the missing texts in the list's own line form, ready to be pasted; an empty result means
// that all are listed.
std::string unlisted(const Texts& all) {
  std::string lines;
  for (const std::string& text : all)
    if (!text.empty() && !texts::isListed(text)) lines += texts::lineOf(text) + "\n";
  return lines;
}

struct TextsTest : GameTest {};

TEST_F(TextsTest, WhatStandsInTablesIsListed) {
  Texts all = tableTexts();
  all.merge(helpTexts());
  for (int truck = 1; truck <= TruckCount; ++truck) all.insert({truckData(truck).name, truckData(truck).dish});
  const std::string lines = unlisted(all);
  EXPECT_TRUE(lines.empty()) << "add these lines to assets/texts.txt:\n" << lines;
}

TEST_F(TextsTest, SentencesInTheCodeAreListed) {
  // For the log, the host and other phones.
  const Texts unread{
      "Action Scale",         "Box Open",          "Box Open2",    "Car Race Win", "Card Collection", "Collect Reward",
      "Don't Loose Customer", "Don't Use Dustbin", "Heart Accept", "Heart Sent",   "Key Collect",     "Key League Win",
      "Memory checkAutoTime", "No Burn Food",      "Secret Hat"};
  // A sentence starts with a capital, a digit or a plus, has a space and two letters in a row, and
  // none of the signs typical of code. "Box Open" fits this too, so such exceptions have to be
  // named in `unread`.
  const std::regex sentence("(?=.*[A-Za-z]{2})[A-Z0-9+][^_{}=<>]* [^_{}=<>]*"),
      name(R"(\w+ [A-Z]\. \w+|LB\w+ LB\w+|.*\.{4}|.*--.*)");
  Texts sentences;
  for (const std::string& text : quotes()) {
    // Names of pictures and animations may contain spaces and look like sentences.
    const bool isFile = names::isAsked(text) || names::isAsked(text + ".skel");
    // The quotes are in source form, so textOf turns them into what is shown before they are
    // looked up.
    if (!isFile && !unread.contains(text) && std::regex_match(text, sentence) && !std::regex_match(text, name))
      sentences.insert(texts::textOf(text));
  }
  const std::string lines = unlisted(sentences);
  EXPECT_TRUE(lines.empty()) << "add these lines to assets/texts.txt, or to `unread` what no player reads:\n" << lines;
}

TEST_F(TextsTest, WhatIsListedIsSaid) {
  // These never stand in the code as whole literals, so the search can't find them.
  Texts said{"New Games",       "Other Games",   "Similar Games",  // from the net, and from other phones
             "joined the team", "left the team", "has left the team", "has become the new leader"};
  said.insert(quotes().begin(), quotes().end());
  said.merge(tableTexts());
  // Help texts come in their shown form and need lineOf to match the raw lines of the list.
  for (const std::string& text : helpTexts()) said.insert(texts::lineOf(text));
  std::string lines;
  for (const std::string& line : files::rows(files::own("texts.txt")))
    if (!said.contains(line)) lines += line + "\n";
  EXPECT_TRUE(lines.empty()) << "take these lines out of assets/texts.txt, nobody says them:\n" << lines;
}

}  // namespace
