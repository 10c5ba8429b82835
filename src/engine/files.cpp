/*
 * Turns names into paths and reads and writes whole files. Reading goes through `find`, which
 * tries the search folders and then the writable one, while `write` takes its path as given. All
 * of it shares one set of places, and each file is blamed in the log once until that list is
 * cleared. Failures give empty or false results and no exception of the file streams.
 */
#include "engine/files.h"

#include <algorithm>
#include <cctype>
#include <cstdio>
#include <filesystem>
#include <fstream>
#include <map>
#include <mutex>
#include <set>
#include <sstream>

#include "engine/log.h"
#include "engine/this_run.h"

namespace files {

namespace {

struct Places {
  std::vector<std::string> search{ASSET_FOLDER};
  std::string writable = "./";
  std::set<std::string, std::less<>> blamed;
  std::mutex blaming;  // sheets are read beside the game
};

Places& places() {
  static Places places;
  return places;
}

const OfThisRun blamedRun{[] {
  const std::lock_guard lock(places().blaming);
  places().blamed.clear();
}};

// Whole paths: what was found is then read as it stands, also beside the game.
std::string asFolder(std::string path) {
  if (!path.empty()) path = std::filesystem::absolute(path);
  if (path.empty() || path.back() != '/') path += '/';
  return path;
}

bool isFile(const std::string& path) {
  // With an error code, a path that cannot be looked at is just no file; without it, the call
  // could throw.
  std::error_code none;
  return std::filesystem::is_regular_file(path, none);
}

std::string lowercase(std::string name) {
  for (char& c : name) c = char(std::tolower(static_cast<unsigned char>(c)));
  return name;
}

// Some machines on which art is made take "plate.png" for "Plate.png"; phones don't.
void blameCapitals(const std::string& name) {
  // A folder is listed at the first miss and then kept, so files that come later are not noticed
  // here.
  static std::map<std::string, std::map<std::string, std::string>> folders;  // their files by lowercase name
  for (const std::string& folder : places().search) {
    const auto [entry, isNew] = folders.try_emplace(folder);
    std::error_code none;
    if (isNew)
      for (const auto& file : std::filesystem::directory_iterator(folder, none))
        entry->second.emplace(lowercase(file.path().filename()), file.path());
    if (const auto found = entry->second.find(lowercase(name)); found != entry->second.end())
      blame(found->second, "has other capitals than " + name);
  }
}

}  // namespace

// The first hit wins: an earlier search folder hides a later one, and all of them hide the
// writable folder. A name that starts with "/" is taken as it stands and tried nowhere else.
std::string find(std::string_view name) {
  if (name.empty()) return "";
  std::string path(name);
  if (path[0] == '/') return isFile(path) ? path : "";
  for (const std::string& folder : places().search)
    if (path = folder + std::string(name); isFile(path)) return path;
  path = places().writable + std::string(name);
  if (isFile(path)) return path;
  blameCapitals(std::string(name));
  return "";
}

std::string own(std::string_view name) { return ASSET_FOLDER + std::string(name); }
bool exists(std::string_view name) { return !find(name).empty(); }

// Only the file counts for "once": a second reason for the same one is not logged.
void blame(std::string_view file, const std::string& why) {
  const std::lock_guard lock(places().blaming);
  if (places().blamed.emplace(file).second) log_("files: %.*s %s", int(file.size()), file.data(), why.c_str());
}

std::string read(std::string_view name, size_t most) {
  const std::string path = find(name);
  std::ifstream file(path, std::ios::binary | std::ios::ate);
  if (path.empty() || !file) {
    log_("files: there is no %.*s", int(name.size()), name.data());
    return "";
  }
  const std::streamoff length = file.tellg();
  std::string bytes(std::min(size_t(length), most), 0);
  // Half from the start and the rest from the end: of 10 bytes with `most` 5, these are bytes 0 to
  // 1 and 7 to 9. A file that fits is read whole, as the two parts then meet.
  const std::streamoff half = std::streamoff(bytes.size()) / 2, rest = std::streamoff(bytes.size()) - half;
  file.seekg(0).read(bytes.data(), half);
  file.seekg(length - rest).read(bytes.data() + half, rest);
  return bytes;
}

std::vector<std::string> rows(std::string_view table) {
  std::vector<std::string> rows;
  std::istringstream text(read(table));
  for (std::string line; std::getline(text, line);) {
    if (line.ends_with('\r')) line.pop_back();  // of Windows
    // Only a "#" in the first column makes a comment; after a space it belongs to the row.
    if (!line.empty() && line[0] != '#') rows.push_back(std::move(line));
  }
  return rows;
}

bool write(const std::string& path, std::string_view bytes) {
  const std::string draft = path + ".new";
  std::ofstream file(draft, std::ios::binary | std::ios::trunc);
  file.write(bytes.data(), std::streamsize(bytes.size()));
  file.close();
  // Looked at after closing, since the last bytes may fail only then. The old file stays untouched
  // until the rename puts the finished draft in its place.
  if (file && std::rename(draft.c_str(), path.c_str()) == 0) return true;
  log_("files: could not write %s", path.c_str());
  std::remove(draft.c_str());
  return false;
}

std::string writablePath() { return places().writable; }

void setWritablePath(const std::string& folder) {
  std::error_code failed;
  std::filesystem::create_directories(folder, failed);
  if (failed) log_("files: could not make the folder %s", folder.c_str());
  places().writable = asFolder(folder);
}

void addSearchPath(const std::string& folder) { places().search.push_back(asFolder(folder)); }

// Replaces the whole list, the asset folder it starts with included; `own` still finds that one.
void setSearchPaths(std::vector<std::string> folders) {
  for (std::string& folder : folders) folder = asFolder(std::move(folder));
  places().search = std::move(folders);
}

}  // namespace files
