/*
 * Fetches the list of the publisher's other games, keeps the last usable one in the settings and
 * turns it into sections of games. A download replaces the kept text only if it parses as an
 * array; the single elements are checked later, each time the list is read. Reading the list also
 * starts the download of pictures that are missing or whose address has changed.
 */
#include "hub/news/other_games.h"

#include <rapidjson/document.h>

#include <algorithm>
#include <cctype>
#include <set>

#include "bridge/host.h"
#include "core/settings.h"
#include "engine/files.h"
#include "engine/http.h"
#include "engine/images.h"
#include "engine/log.h"
#include "engine/this_run.h"
#include "hub/services.h"

// The list comes from the net: an element that isn't as it should be is left out.
namespace {

// Stand-ins until the publisher's file stores are known.
constexpr const char *store1 = "https://files.example.com/", *store2 = "https://files2.example.com/";
constexpr const char *fileName = "MoreApp.json", *ownPackage = "com.quelbrin.marrowvale";
// One mebibyte, the limit for the list and for each picture.
constexpr size_t mostBytes = 1 << 20;

const Setting<std::string> MoreAppJsonContent{"MoreAppJsonContent"};
const Settings<std::string, const char*> AppIconUrl{"App%s_IconUrl"};

struct Run {
  bool hasList = false;
  std::set<std::string> asked;  // addresses of pictures
};
Run thisRun;
const OfThisRun ofThisRun{thisRun};

// After an error the document is null, so the callers' IsArray() check covers broken text too. The
// strings are copied into the document, which may therefore outlive the text.
rapidjson::Document parse(const std::string& text) {
  rapidjson::Document document;
  document.Parse<rapidjson::kParseIterativeFlag>(text.data(), text.size());  // however deep it nests
  if (document.HasParseError()) log_("Error parsing JSON: %d", document.GetParseError());
  return document;
}

// The element must be an object. A missing member and one that isn't text both give "".
std::string member(const rapidjson::Value& element, const char* name) {
  const auto found = element.FindMember(name);
  const bool isText = found != element.MemberEnd() && found->value.IsString();
  return isText ? std::string(found->value.GetString(), found->value.GetStringLength()) : "";
}

// Ids become parts of file names, packages of addresses.
bool isPlain(const std::string& id) {
  // The test for ASCII comes first because isalnum depends on the locale. A slash fails, so an id
  // can't add a folder to the path.
  return !id.empty() && std::ranges::all_of(id, [](unsigned char c) {
    return c < 0x80 && (std::isalnum(c) || c == '.' || c == '-' || c == '_');
  });
}

// Returns at once with what is on disk: an older picture while the new one is on its way, or the
// general one if there is none.
std::string pictureOf(const std::string& id, const std::string& address) {
  const std::string path = files::writablePath() + id + "_MoreAppIcon.png";
  const auto kept = AppIconUrl(id.c_str());
  const bool current = files::exists(path) && kept == address;
  // The insertion succeeds only the first time, so an address is asked for once in a run, even if
  // that fails.
  if (!current && address.starts_with("https://") && thisRun.asked.insert(address).second)
    images::download(address, mostBytes, [=](const std::string& png) {
      // The address is noted only after the file is written; otherwise a failed write would pass
      // for a current picture.
      if (files::write(path, png)) kept = address;
    });
  return files::exists(path) ? path : "MoreGamesIconButton1515.png";
}

}  // namespace

void DownloadMoreAppJson(const std::string& address) {
  if (!demoClass::CheckInternetConnection()) return;
  const bool whole = address.find("://") != address.npos;
  http::get(
      whole ? address : store1 + address,
      [](bool ok, const std::string& document) {
        // Called only for its side effect, to start the downloads of the pictures.
        if (ok && keepOtherGames(document)) otherGames();
      },
      mostBytes);
}

void askForOtherGames() {
  if (!thisRun.hasList) DownloadMoreAppJson(std::string(store2) + fileName);
}

bool keepOtherGames(std::string document) {
  if (!parse(document).IsArray()) return false;
  MoreAppJsonContent = document;
  return thisRun.hasList = true;
}

OtherGames otherGames() {
  const std::string last = MoreAppJsonContent;
  // Until a list has been kept, the file of that name is read instead.
  const rapidjson::Document document = parse(last.empty() ? files::read(fileName) : last);
  OtherGames games;
  if (!document.IsArray()) return games;
  for (const auto& element : document.GetArray()) {
    if (!element.IsObject()) continue;
    const std::string id = member(element, "id"), section = member(element, "section_id");
    const std::string package = member(element, "package_name");
    // The list screen cuts off the first two letters of a section, which needs at least two.
    // Elements whose package contains this game's own are dropped as well.
    if (!isPlain(id) || section.size() < 2 || package.find(ownPackage) != package.npos) continue;
    games[section].push_back(
        {member(element, "app_name"), isPlain(package) ? package : "", pictureOf(id, member(element, "app_icon_url"))});
  }
  return games;
}
