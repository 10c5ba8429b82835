/*
 * Answers how a player looks in lists and how things stand with him and his team, mostly from the
 * records that online holds. faceOf gathers a Face from defaults, the player's own settings and
 * the online record, and portrait draws it. Both tell a photo from a built-in picture by the file
 * name's prefix, so IsProfilePicAvailable must keep to that prefix. Hearts given to team mates are
 * counted locally first and published in a separate step.
 */
#include "core/players.h"

#include <algorithm>
#include <cstdlib>

#include "core/account.h"
#include "core/app_keys.h"
#include "core/ids.h"
#include "engine/clock.h"
#include "engine/format.h"
#include "engine/utf8.h"
#include "hub/services.h"
#include "save/online.h"
#include "save/records.h"

namespace {

constexpr int socialPhoto = 12, accountPhoto = 13;  // pictures from 0 on are built in

}  // namespace

std::string IsProfilePicAvailable(const std::string& user, int picture) {
  if (picture < 0 || picture > accountPhoto) return "FB_AvtarPIC0.png";
  // A photo needs an online record and a picture number of 12 or 13. Without a photo at hand the
  // built-in name is returned, which faceOf takes as the sign to fetch one.
  if (online.user(user) && picture >= socialPhoto) {
    std::string photo = profilePhoto(user, picture == socialPhoto ? Photo::Social : Photo::Account);
    if (!photo.empty()) return photo;
  }
  return format("FB_AvtarPIC%d.png", picture);
}

Face faceOf(const std::string& user) {
  constexpr int lastFrame = 18;
  Face face{.name = MultiLanguage("Waiting..."), .me = user == account.UserID};
  int avatar = 0;
  if (face.me) {
    face.name = getPlayerName().empty() ? MultiLanguage("You") : getPlayerName();
    avatar = getAvatarPic();
    face.frame = getAvatarFrame();
  }
  // The record comes last and so wins over the player's own settings, but only in the fields it
  // has. The frame is taken along with the picture, never alone.
  if (const Record* record = online.user(user)) {
    if (record->has("DisplayName")) face.name = record->get("DisplayName");
    if (record->has("AvtarPic")) {
      avatar = record->number("AvtarPic");
      face.frame = record->number("AvtarFrame");
    }
    if (record->has("LBGender")) face.gender = record->number("LBGender");
    face.pass = record->get("PassActive") == "1";
  }
  face.frame = std::clamp(face.frame, 0, lastFrame);
  face.picture = IsProfilePicAvailable(user, std::max(avatar, 0));
  if (avatar >= socialPhoto && face.picture.starts_with("FB_AvtarPIC")) createImageFromData(user);  // for the next time
  return face;
}

Node* portrait(Node* parent, At at, const Face& face, float size) {
  const bool photo = !face.picture.starts_with("FB_AvtarPIC");
  Node* both = parent->add();
  both->position = at.on(*parent);
  // A photo is drawn smaller to fit inside the frame: at size 97 it gets about 57 and its frame
  // 92, while a built-in picture and its frame get the full 97.
  picture(both, face.picture, mid(), {.fit = size * (photo ? 0.59f : 1)});
  picture(both, format("FB_AV_FrmPIC%d.png", face.frame), mid(), {.fit = size * (photo ? 0.95f : 1)});
  if (face.pass) {
    const int season = Setting<int>{"CP_RunningSeason"};
    picture(both, format("CPEventSeasonFRM%d.png", season), mid(), {.fit = size});
    picture(both, "CPEventProgressIcon1.png", mid(0.36f * size, -0.36f * size), {.fit = 0.32f * size});
  }
  return both;
}

std::string ModifyString(const std::string& name, int limit) {
  constexpr char cyrillic = '\xD0';
  const std::string start = beginningOf(name, limit);
  // A name that fits, or whose beginning has no letter with this lead byte, is done. Otherwise the
  // whole first word is tried with twice the limit: at limit 8, a first word of nine Cyrillic
  // letters stays whole.
  if (start == name || start.find(cyrillic) == start.npos) return start;
  // The search starts at 1 so that a blank in front doesn't leave an empty word.
  return beginningOf(name.substr(0, name.find(' ', 1)), 2 * limit);
}

// Cuts between letters, never inside one, as end moves on by whole UTF-8 letters. With a limit of
// 5, three wide letters leave 3, 1 and -1, so two are kept.
std::string beginningOf(const std::string& words, int letters) {
  size_t end = 0;
  while (end < words.size()) {
    letters -= static_cast<unsigned char>(words[end]) > 0xE2 ? 2 : 1;  // those of East Asia are wide
    if (letters < 0) break;
    end += utf8::firstLetter(std::string_view(words).substr(end));
  }
  return words.substr(0, end);
}

bool isUserMemberOfTeam(const std::string& user) {
  const Record* own = online.me();
  return online.user(user) && own && own->get("TeamID") != "0";
}

bool isUserBlockedFromTeam(const std::string& user) {
  const Record* record = online.user(user);
  if (!record || !record->has("BlockStatus") || !record->has("TeamID")) return false;
  const std::string team = record->get("TeamID");
  return team != "0" && holds(record->get("BlockStatus"), team);
}

bool isUserOnline(const std::string& user) {
  const auto seen = online.OnlineUserList_Map.find(user);
  if (seen == online.OnlineUserList_Map.end()) return false;
  const long long ago = static_cast<long long>(sysclock::seconds()) - std::atoll(seen->second.c_str());
  // A time ahead of this device's clock counts as offline, and so does text that isn't a number,
  // as it reads as 0.
  return ago >= 0 && ago < 900;
}

int LBGetOnlineUsersInTeam(const std::string& id) {
  const Record* team = online.team(id);
  if (!team) return 1;
  const auto members = whoIsIn(*team);
  return std::max(1, int(std::ranges::count_if(members, isUserOnline)));
}

int GetUTeamHeartHelps() {
  const Record* own = online.me();
  // The local count and the record may each lag behind the other; the larger one holds, so the
  // count doesn't fall back.
  return std::max(int(key::UserTeamHelps), own ? own->number("Helps") : 0);
}

void INCUTeamHeartHelps() {
  // The raised flag is what publishHeartHelps looks for; without it the new count would stay on
  // the device.
  key::IsHeartHelpsSent = true;
  key::UserTeamHelps = GetUTeamHeartHelps() + 1;
}

void publishHeartHelps() {
  if (take(key::IsHeartHelpsSent))
    DataSave::LBUpdateUser(account.UserID, {"Helps"}, {format("%d", GetUTeamHeartHelps())});
}
