#include <algorithm>
#include <cctype>
#include <cmath>
#include <cstdio>
#include <map>

#include "bridge/state.h"
#include "engine/clock.h"
#include "engine/files.h"
#include "engine/format.h"
#include "engine/images.h"
#include "engine/log.h"
#include "engine/surface.h"
#include "engine/this_run.h"
#include "save/online.h"

// Ids and addresses here come from other players.

namespace {

constexpr size_t MostBytes = 4 << 20;
std::map<std::string, double> asked;  // when
const OfThisRun askedRun{asked};

// Lists ask each time they show somebody. But a connection comes back, while the game may run for weeks.
bool mayAsk(const std::string& path) {
  constexpr double pause = 3600;
  const double now = sysclock::seconds();
  const auto [last, isFirst] = asked.try_emplace(path, now);
  if (!isFirst && std::abs(now - last->second) < pause) return false;
  last->second = now;
  return true;
}

// Each player has files of his own, whatever his record says: nobody's picture may take the place of another's.
std::string pathOf(const std::string& user, Photo kind) {
  constexpr size_t longest = 200;
  std::string name;
  for (const char letter : user) {
    const auto byte = static_cast<unsigned char>(letter);
    name += std::isalnum(byte) || letter == '-' || letter == '_' ? std::string(1, letter) : format("%%%02X", byte);
  }
  if (name.empty() || name.size() > longest) return "";
  return files::writablePath() + name + (kind == Photo::Account ? "_Photo.png" : "_SocialPhoto.png");
}

images::Then keepFor(const std::string& user, const std::string& path) {
  return [=](const std::string& png) {
    if (online.user(user)) files::write(path, png);  // he may have left the game meanwhile
  };
}

// Older versions kept photos as large as they came.
bool isTooLarge(const std::string& path) {
  constexpr size_t head = 64;
  const Size size = Surface::sizeIn(files::read(path, head));
  return std::max(size.width, size.height) > images::largest;
}

}  // namespace

std::string profilePhoto(const std::string& user, Photo kind) {
  const std::string path = pathOf(user, kind);
  if (path.empty() || !files::exists(path)) return "";
  if (!isTooLarge(path)) return path;
  if (mayAsk(path)) images::shrink(path, keepFor(user, path));
  return "";
}

void saveLBUserProfilePic(const std::string& user, Photo kind) {
  const std::string path = pathOf(user, kind);
  const Record* record = online.user(user);
  const std::string address = record ? record->get(kind == Photo::Account ? "PhotoUrl" : "FBLoginPicUrl") : "";
  if (path.empty() || !address.starts_with("https://")) return;
  log_("Check Path : %s", path.c_str());
  if (!files::exists(path) && mayAsk(path)) images::download(address, MostBytes, keepFor(user, path));
}

void removePhotos(const std::string& user) {
  for (const Photo kind : {Photo::Social, Photo::Account}) {
    const std::string path = pathOf(user, kind);
    std::remove(path.c_str());
    asked.erase(path);  // he may sign in again
  }
}

bool createImageFromData(const std::string& user) {
  for (const Photo kind : {Photo::Social, Photo::Account}) saveLBUserProfilePic(user, kind);
  return online.user(user);
}
