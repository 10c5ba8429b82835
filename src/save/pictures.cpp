#include <algorithm>
#include <set>

#include "bridge/state.h"
#include "engine/files.h"
#include "engine/http.h"
#include "engine/images.h"
#include "engine/log.h"
#include "engine/this_run.h"
#include "save/online.h"

// Ids and addresses here come from other players.

namespace {

constexpr size_t LongestName = 100, MostBytes = 4 << 20;
std::set<std::string> asked;  // lists ask each time they show somebody
const OfThisRun askedRun{asked};

std::string pathOf(std::string id) {
  std::replace_if(
      id.begin(), id.end(), [](unsigned char c) { return !std::isalnum(c) && c != '-' && c != '_'; }, '_');
  return files::writablePath() + id.substr(0, LongestName) + "_Photo.png";
}

}  // namespace

std::string profilePhoto(const std::string& id) {
  const std::string path = pathOf(id);
  return !id.empty() && files::exists(path) ? path : "";
}

void saveLBUserProfilePic(const std::string& user, bool social, bool fromFriendList) {
  if (user.empty()) return;
  const Record* record = online.user(user);
  std::string owner = user, address;
  if (social && record && record->has("FBLoginID")) owner = record->get("FBLoginID");

  log_("Check Path : %s", pathOf(owner).c_str());
  if (!profilePhoto(owner).empty()) return;

  if (social && fromFriendList) {
    auto found = signedIn.FBFriendsListMAP.find(user);
    if (found != signedIn.FBFriendsListMAP.end()) address = found->second.get("FBKEY_URL");
  } else if (record) {
    address = record->get(social ? "FBLoginPicUrl" : "PhotoUrl");
  }
  if (!address.starts_with("https://") || !asked.insert(pathOf(owner)).second) return;

  http::get(
      address,
      [=](bool ok, const std::string& bytes) {
        std::string id = user;
        if (social && !fromFriendList) {
          const Record* now = online.user(user);
          id = now ? now->get("FBLoginID") : "";
        }
        if (ok && !id.empty()) images::saveAsPng(bytes, pathOf(id));
      },
      MostBytes);
}

bool createImageFromData(const std::string& user) {
  const Record* record = online.user(user);
  if (!record) return false;
  if (record->has("FBLoginPicUrl")) saveLBUserProfilePic(user, true, false);
  if (record->has("PhotoUrl")) saveLBUserProfilePic(user, false, false);
  return true;
}
