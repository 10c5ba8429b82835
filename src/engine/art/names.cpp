/*
 * Compares a folder with the names in names.txt and logs what the game doesn't ask for. The names
 * are read once and kept sorted for the binary search. tellOthers() first gathers the strangers,
 * then strikes out those with merely different capitals, which get a message of their own, and
 * those that a list in the same folder mentions.
 */
#include "engine/art/names.h"

#include <strings.h>

#include <algorithm>
#include <filesystem>

#include "engine/files.h"
#include "engine/log.h"

namespace names {

namespace {

const std::vector<std::string>& all() {
  static const std::vector<std::string> sorted = [] {
    std::vector<std::string> rows = files::rows(files::own("names.txt"));
    if (!std::ranges::is_sorted(rows)) std::ranges::sort(rows);  // who adds a name needn't look for its place
    return rows;
  }();
  return sorted;
}

std::string stemOf(const std::string& file) { return file.substr(0, file.find('.')); }

// Sheets and particles may call their picture as they like.
bool isNamedIn(const std::vector<std::string>& lists, const std::string& file) {
  // With the dot behind it, cake finds cake.png in a list, but not cake_big.png.
  return std::ranges::any_of(lists, [stem = stemOf(file) + "."](const std::string& list) {
    return list.ends_with("/" + stem + "plist") || files::read(list).find(stem) != std::string::npos;
  });
}

}  // namespace

bool isAsked(std::string_view file) {
  std::string name(file);
  // Pictures are looked up as png, so cake.webp counts as asked for if cake.png is.
  if (name.ends_with(".webp")) name.replace(name.size() - 4, 4, "png");
  return std::ranges::binary_search(all(), name);
}

std::string told(const std::vector<std::string>& files) {
  constexpr size_t most = 12;
  std::string line;
  for (size_t i = 0; i < std::min(files.size(), most); ++i) line += (i ? ", " : "") + files[i];
  return files.size() > most ? line + " and " + std::to_string(files.size() - most) + " more" : line;
}

// The folder has to end with a slash, since names are put right behind it.
void tellOthers(const std::string& folder) {
  std::vector<std::string> lists, others;
  std::error_code none;
  for (const auto& entry : std::filesystem::directory_iterator(folder, none)) {
    const std::string name = entry.path().filename();
    if (name.ends_with(".plist")) lists.push_back(entry.path());
    if (!isAsked(name) && name[0] != '.') others.push_back(entry.is_directory() ? name + "/" : name);
  }
  std::erase_if(others, [&](const std::string& name) {
    const auto meant =
        std::ranges::find_if(all(), [&](const auto& each) { return !strcasecmp(each.c_str(), name.c_str()); });
    if (meant != all().end()) files::blame(folder + name, "has other capitals than " + *meant);
    // A list can't be excused this way: it would find its own name.
    return meant != all().end() || (!name.ends_with(".plist") && isNamedIn(lists, name));
  });
  // What is still here is named by no list. If the game asks for a list of that name, it is the
  // list that is missing.
  for (std::string& name : others)
    if (isAsked(stemOf(name) + ".plist")) name += " (without its list)";
  std::ranges::sort(others);
  if (!others.empty()) log_("files: nobody asks for these in %s: %s", folder.c_str(), told(others).c_str());
}

}  // namespace names
