#include <algorithm>
#include <optional>
#include <tuple>
#include <utility>
#include <vector>

#include "bridge/host.h"
#include "bridge/keys.h"
#include "bridge/reports.h"
#include "core/ids.h"
#include "core/lines.h"
#include "engine/clock.h"
#include "engine/log.h"
#include "hub/services.h"
#include "save/cloud.h"
#include "save/keys.h"
#include "save/online.h"
#include "social/services.h"

// Records that the host delivers: who signed in, friends, online users, teams and chats.
namespace AndroidJNI {
namespace {

constexpr size_t FriendsInRecord = 50;

// Of a name that comes twice the first value counts.
Record recordOf(const Fields& fields) { return {fields.begin(), fields.end()}; }

void copyField(const Record& from, const char* field, std::string& to) {
  if (from.has(field)) to = from.get(field);
}

void fetchOwnPhotos(const std::string& user) {
  if (user == account.UserID) createImageFromData(user);
}

// An account that has never had a picture gets its own.
void followProfile(const char* log) {
  const Record& own = *online.me();
  takeProfile(own);
  const bool known = key::SetProfilePICForceFully;
  key::SetProfilePICForceFully = true;
  if (known || own.has("AvtarPic")) return;
  const int avatar = own.has("FBLoginID") ? 12 : 13;  // the social network's photo, or the account's
  log_("Avtar Force Set %s%d", log, avatar == 12 ? 2 : 4);
  setAvatarPic(avatar);
  publishChoice({{"AvtarPic", std::to_string(avatar)}});
}

// Friends and the weekly contest know the player by it.
void tellSocialId() {
  if (isAnyLogin())
    publishChoice({{"FBLoginID", signedIn.FBUserID},
                   {"FBLoginName", signedIn.FBFirstName},
                   {"FBLoginPicUrl", signedIn.FBUserPicURL}});
}

// Lists come quickly, from a cache that may still be filling: who isn't in them is asked for by name and waited for.
// Who has had a record is waited for longer, and so is everyone while no list has held anybody. Offline there are only
// caches, and a first record would wait to take the place of his own.
bool isNewPlayer() {
  constexpr int byName = 5;  // seconds
  const bool hasHadOne = key::HasRecord(account.UserID.c_str()), isEmpty = online.LBUserDetailsNew.empty();
  if ((hasHadOne && isEmpty) || !demoClass::CheckInternetConnection()) return false;
  return online.aboutUsers.isGone(account.UserID, hasHadOne || isEmpty ? DataSave::Patience : byName);
}

void findOwnRecord() {
  if (isNewPlayer()) return DataSave::LBSaveUserFirstTime();
  DataSave::LBGetSpecificUserData(account.UserID);
  if (!online.aboutUsers.isGone(account.UserID)) DataSave::LBgetAllData();
}

// Makes the player's own record if there is none, and adds what an old one lacks.
void tendOwnRecord() {
  if (!isAnyLogin()) return;
  const Record* own = online.me();
  if (!own) return findOwnRecord();
  key::HasRecord(account.UserID.c_str()) = true;
  DataSave::setDefaultTRMData();
}

// With lists only, not with each change: another phone of his may be signed in from another country, and the two would
// correct each other for ever.
void bringInLine() {
  const Record& own = *online.me();
  const std::string country = signedIn.FBUserDetails.get("country");  // not every host knows it
  if (!country.empty() && country != own.get("Country")) DataSave::LBUpdateUser(account.UserID, {"Country"}, {country});
  if (!signedIn.FBUserID.empty() && own.get("FBLoginID") != signedIn.FBUserID) tellSocialId();
}

// Players write their own records, also the id in it.
std::string idIn(const Fields& fields, const char* field) {
  const auto found = std::ranges::find(fields, field, &Fields::value_type::first);
  return found != fields.end() && isWord(found->second) ? found->second : "";
}

// None may stand in for another one's. But a host need not name the rows of a whole list.
Records recordsOf(const Rows& rows, const char* field) {
  const auto isNamed = [&](const Row& row) { return !row.id.empty() && row.id == idIn(row.fields, field); };
  const bool named = std::ranges::any_of(rows, isNamed);
  Records all;
  for (const Row& row : rows)
    if (const std::string id = idIn(row.fields, field); !id.empty() && (!named || row.id == id))
      all.emplace(id, recordOf(row.fields));
  return all;
}

void updateUsers(const Rows& users, const char* log) {
  log_("LBUser %s==lbusercount====%zu", log, users.size());
  const bool known = !online.LBUserDetailsNew.empty(), wasKnown = online.me();
  if (!known) online.fill();  // a single one may come before the list
  for (const Row& row : users) {
    if (row.id.empty()) break;
    Record user;
    if (auto found = online.LBUserDetailsNew.extract(row.id)) user = std::move(found.mapped());
    for (const auto& [name, value] : row.fields) user[name] = value;
    ++online.changes;
    const std::string id = user.get("ID");
    if (!isWord(id) || (id != row.id && (id == account.UserID || online.user(id)))) continue;  // not his
    online.aboutUsers.told(id, true);
    online.LBUserDetailsNew[id] = std::move(user);
    if (id == account.UserID) {
      settleWaiting(recordOf(row.fields));
      followProfile("Update ");
    }
    if (known) DataSave::LBSetOnlineUserInMap(id);
    fetchOwnPhotos(id);
  }
  if (!wasKnown) settleTeam();
}

// ---- chats

struct Chat {
  ChatRoom& room;
  const char* log;
  void (*show)(const Messages&);
};
const Chat team{teamChat, "LBChat LBChat", DataSave::LBChatShort};
const Chat global{globalChat, "LBGLBChat LBGLBChat", DataSave::LBGLBChatShort};
const Chat personal{personalChat, "LBChat LBPRSNLChat", DataSave::LBPRSNLChatShort};

// A message never changes once it is known.
void addMessages(const Chat& chat, const Row& row, Messages& fresh) {
  for (const auto& [key, text] : row.fields) {
    const auto [message, isNew] =
        chat.room.details.emplace(keyIn(chat.room.details, key, row.id), Message{row.id, text});
    if (isNew) fresh.insert(*message);
    // As the store answers when it is asked for lives. Without it the hub marks the mailbox only once that was opened.
    Messages& lives = chat.room.heartRequest;
    if (text.starts_with("Heart Sent") && text.find(account.UserID) != text.npos)
      lives[keyIn(lives, key, row.id)] = {row.id, text};
  }
}

void chatDetails(const Chat& chat, const Rows& rows) {
  log_("%sDetails==lbusercount====%zu", chat.log, rows.size());
  Messages fresh;
  for (const Row& row : rows) addMessages(chat, row, fresh);
  if (!fresh.empty()) chat.show(chat.room.details);
  log_("%sDetails Size : %zu", chat.log, chat.room.details.size());
}

void chatUpdate(const Chat& chat, const Rows& rows) {
  log_("%sUpdateDetails==lbusercount====%zu", chat.log, rows.size());
  Messages fresh;
  for (const Row& row : rows) {
    if (row.id.empty()) break;
    if (chat.room.listerOnline) DataSave::LBSetOnlineUserInMap(row.id);
    addMessages(chat, row, fresh);
  }
  chat.room.listerOnline = true;
  chat.show(fresh);
  log_("%sUpdateDetails Size : %zu", chat.log, chat.room.details.size());
}

void heartRequests(const Chat& chat, const Rows& rows) {
  log_("%sReadAllHeartReqest==lbusercount====%zu", chat.log, rows.size());
  Messages& known = chat.room.heartRequest;
  for (const Row& row : rows)
    for (const auto& [key, text] : row.fields) known[keyIn(known, key, row.id)] = {row.id, text};
  CheckMailBox();
  log_("%sReadAllHeartReqest Size : %zu", chat.log, chat.room.heartRequest.size());
}

}  // namespace

// ---- who signed in

void FBUserDetails(const Fields& details) {
  signedIn.FBUserDetails = recordOf(details);
  copyField(signedIn.FBUserDetails, "id", account.UserID);
  account.LBUserID = account.UserID.substr(0, account.UserID.find('.'));
  copyField(signedIn.FBUserDetails, "name", account.FirstName);
  const std::string id = signedIn.FBUserDetails.get("id");
  if (!id.empty() && id == key::UserLoginID.get()) GetSignedInAccountName(id);  // some hosts name nobody twice
}

void GetFBSignedInAccountName(const std::string& name) { signedIn.FBUserID = name; }

void FBLoginUserDetails(const Fields& details) {
  const Record& login = signedIn.FBLoginUserDetails = recordOf(details);
  copyField(login, "id", signedIn.FBUserID);
  copyField(login, "name", signedIn.FBFirstName);
  copyField(login, "name", signedIn.FBLastName);
  copyField(login, "email", signedIn.FBUserEmail);
  copyField(login, "photo_url", signedIn.FBUserPicURL);

  const auto& [id, name, photo] = std::tie(signedIn.FBUserID, signedIn.FBFirstName, signedIn.FBUserPicURL);
  signedIn.FBFriendsListMAP = {
      {id, {{"FBKEY_ID", id}, {"FBKEY_NAME", name}, {"FBKEY_URL", photo}, {"FBKEY_GID", "0"}}}};
  tellSocialId();
  demoClass::SetFBLoginStatus(true);
  DataSave::networkConnected();
}

void FBFriendUserDetails(const std::vector<std::vector<std::optional<std::string>>>& friends) {
  log_("Facebook Login FBFriendUserDetails %zu", friends.size());
  std::string ids;
  for (size_t i = 0; i < friends.size(); ++i) {
    Record record;
    for (size_t j = 0; j < friends[i].size() && j < 4; ++j) {
      const auto& value = friends[i][j];
      if (!value) continue;
      record.emplace(getStringForEnum(3, int(j)), *value);
      if (i < signedIn.FBUserFriendDetails.size()) signedIn.FBUserFriendDetails[i].push_back(*value);
    }
    if (!record.has("FBKEY_ID")) continue;
    record.emplace("FBKEY_GID", "0");
    const std::string id = record.get("FBKEY_ID");
    if (i < FriendsInRecord) ids += id + ",";
    signedIn.FBFriendsListMAP.emplace(id, std::move(record));
  }
  demoClass::SetFBFriendsStatus(true);
  const Record* own = online.me();
  if (own && own->has("FBFriendList") && own->get("FBFriendList") != ids)
    DataSave::LBUpdateUser(account.UserID, {"FBFriendList"}, {ids});
}

// ---- online users

void LBUserDetails(const Rows& users) {
  log_("readLeaderboard LBUserDetails==lbusercount====%zu", users.size());
  online.isUserMAPUpdating = true;
  const bool wasKnown = online.me();
  Records list = recordsOf(users, "ID");
  const auto found = list.find(account.UserID);
  const Record own = found == list.end() ? Record{} : found->second;
  takeList(online.LBUserDetailsNew, std::move(list), online.aboutUsers, account.UserID);
  if (online.me()) {
    fetchOwnPhotos(account.UserID);
    settleWaiting(own);
    sendWhatWaits();
    followProfile("");
    bringInLine();
  }
  tendOwnRecord();
  online.isUserMAPUpdating = false;
  ++online.changes;
  if (online.me()) {
    settleMates();
    if (!wasKnown) settleTeam();
    fetchLives();
  }
  log_("readLeaderboard LBUserDetails Size : %zu", online.LBUserDetailsNew.size());
}

void LBUserUpdateDetails(const Rows& users) {
  online.isUserMAPUpdating = true;
  updateUsers(users, "LBUserUpdateDetails");
  online.isUserMAPUpdating = false;
}

void LBCurrentUserUpdateDetails(const Rows& users) {
  online.isUserMAPUpdating = true;
  updateUsers(users, "LBCurrentUserUpdateDetails");
  if (online.me() || isNewPlayer()) tendOwnRecord();  // else only lists ask for him: this may be the answer
  online.isUserMAPUpdating = false;
}

// ---- teams. An update brings the whole record, unlike a user's.

namespace {

// He joined a team, or asked to, in the moment in which it ended: that made a new one, of nothing else.
void removeRemains(const Rows& teams) {
  for (const Row& row : teams) {
    const Record record = recordOf(row.fields);
    const bool his = record.has(account.UserID) || holds(record.get("TeamRequest"), account.UserID);
    if (his && !record.has("TeamID") && !online.team(row.id)) DataSave::LBRemoveTeamRunTime(row.id);
  }
}

}  // namespace

void LBTeamDetails(const Rows& teams) {
  log_("readLeaderboard LBTeamDetails==lbusercount====%zu", teams.size());
  online.isTeamMAPUpdating = true;
  const std::string own = online.me() ? online.me()->get("TeamID") : "";
  takeList(online.LBTeamDetailsNew, recordsOf(teams, "TeamID"), online.aboutTeams, own);
  removeRemains(teams);
  online.isTeamMAPUpdating = false;
  online.areTeamsKnown = true;
  ++online.changes;
  settleTeam();
  log_("readLeaderboard LBTeamDetails Size : %zu", online.LBTeamDetailsNew.size());
}

void LBTeamUpdateDetails(const Rows& teams) {
  log_("LBTeam LBTeamUpdateDetails==lbusercount====%zu", teams.size());
  online.isTeamMAPUpdating = true;
  for (const Row& row : teams) {
    if (row.id.empty()) break;
    online.LBTeamDetailsNew.erase(row.id);
    online.LBTeamDetailsNew.merge(recordsOf({row}, "TeamID"));  // which leaves those of others alone
    online.aboutTeams.told(row.id, online.team(row.id));
    removeRemains({row});
    ++online.changes;
  }
  online.isTeamMAPUpdating = false;
}

void LBTeamRemoveDetails(const Texts& teams) {
  log_("LBTeam LBTeamRemoveDetails==lbusercount====%zu", teams.size());
  online.isTeamMAPUpdating = true;
  for (const std::string& id : teams) {
    if (id.empty()) break;
    online.aboutTeams.told(id, false);
    online.LBTeamDetailsNew.erase(id);
    ++online.changes;
  }
  online.isTeamMAPUpdating = false;
}

// ---- chats

void LBChatDetails(const Rows& rows) { chatDetails(team, rows); }
void LBChatUpdateDetails(const Rows& rows) { chatUpdate(team, rows); }
void LBChatReadAllHeartReqest(const Rows& rows) { heartRequests(team, rows); }
void LBGLBChatDetails(const Rows& rows) { chatDetails(global, rows); }
void LBGLBChatUpdateDetails(const Rows& rows) { chatUpdate(global, rows); }
void LBGLBChatReadAllHeartReqest(const Rows& rows) { heartRequests(global, rows); }
void LBPRSNLChatDetails(const Rows& rows) { chatDetails(personal, rows); }
void LBPRSNLChatUpdateDetails(const Rows& rows) { chatUpdate(personal, rows); }
void LBPRSNLChatReadAllHeartReqest(const Rows& rows) { heartRequests(personal, rows); }

}  // namespace AndroidJNI
