/*
 * Builds and sends the player's record in the online store, and asks the host for the records of
 * others. Field names come from a numbered table, and firstValue gives the starting text for each
 * place in it. A new player sends the whole set, an older record only what it lacks, and later
 * changes pass through LBUpdateUser, which adds the time. Names and values travel as parallel
 * lists, so both must be built with the same choice of fields.
 */
#include "bridge/call.h"
#include "bridge/state.h"
#include "core/account.h"
#include "core/profile.h"
#include "core/progress/progress.h"
#include "core/progress/truck.h"
#include "engine/clock.h"
#include "engine/format.h"
#include "engine/log.h"
#include "engine/store.h"
#include "hub/services.h"
#include "save/keys.h"
#include "save/online.h"

namespace DataSave {
namespace {

constexpr int User = 1;  // the table of a user's fields, which follow by their place in it
enum AccountField { Id, Name, Email, PhotoUrl, Country };
enum UserField { ReachLevel = 5, ReachTruck, AvtarPic = 8, LeagueGroup = 10, LeagueReach = 12, BonusLvlStart = 50 };
// Unnumbered names count on from the one before: LBSlogan is 55, LBZodiacSign 56, InstallDate 57
// and LBVisiterList 58.
enum ProfileField { MateList = 51, LBGender = 54, LBSlogan, LBZodiacSign, InstallDate, LBVisiterList, Streak = 62 };

bool storeOpen() { return isAnyLogin() && getReachLevelGlobal() >= LEADERBOARD_OPENLEVEL; }

// Places 34 to 37 are left out: of 64 fields 60 are sent. LBDataEntry and LBSaveUserFirstTime both
// ask here, which keeps names and values in step.
bool isSentAtFirst(int field) { return field <= 33 || (field >= 38 && field <= 63); }

// What a new player's record starts with.
std::string firstValue(int field) {
  constexpr const char* signIn[] = {"id", "name", "email", "photo_url", "country"};
  if (field == Id) return account.UserID;
  // Must stand before the check for Country, which would send the empty name.
  if (field == Name && signedIn.FBUserDetails.get("name").empty()) return getPlayerName();  // not every account has one
  if (field <= Country) return signedIn.FBUserDetails.get(signIn[field]);
  if (field == ReachLevel) return std::to_string(getReachLevelGlobal());
  if (field == ReachTruck) return std::to_string(Common::getReachTruck());
  if (field == AvtarPic) return "13";  // the account's photo
  if (field == LeagueReach) return "1";
  if (field == LBGender || field == LBZodiacSign) return "-1";
  if (field == InstallDate) {
    const double installed = getGameInstallTime();
    // Without a known install time the present second counts as the install date.
    return installed == 0 ? std::to_string(int(sysclock::seconds())) : format("%f", installed);
  }
  // Gender, 54, lies in this range but was answered above with "-1". Moving this line up would
  // make it empty.
  if ((field >= MateList && field <= LBSlogan) || field == LBVisiterList) return "";
  return "0";
}

// Sends first values for what the record lacks between two fields. What it holds stays.
void complete(const Record& record, int first, int last) {
  Texts names, values;
  for (int field = first; field <= last; ++field) {
    const std::string name = getStringForEnum(User, field);
    // A value already there is never replaced, so calling this again doesn't reset progress.
    if (!isSentAtFirst(field) || name.starts_with("Reserved") || record.has(name)) continue;
    names.push_back(name);
    values.push_back(firstValue(field));
  }
  LBUpdateUser(account.UserID, names, values);
}

}  // namespace

void stampUpdate(Texts& names, Texts& values) {
  // An update without fields gets no time either.
  if (names.empty()) return;
  const std::string now = std::to_string(int(sysclock::seconds()));
  log_("TimeStamp===%s", now.c_str());
  names.push_back("LastUpdateTime");
  values.push_back(now);
}

void LBSetBothListener() {
  if (!storeOpen()) return;
  key::UserLeaderboardOpenCounter += 1;
  // Raised before the host is told, so the records count as in flux from the moment of asking.
  online.isUserMAPUpdating = true;
  host::tell("LBSetBothListner");
}

void LBgetAllData() {
  if (storeOpen()) host::tell("readLeaderboard");
}

void LBGetSpecificUserData(const std::string& user) {
  if (!online.user(user)) host::tell("LBGetSpecificUserData", user);
}

void LBGetSpecificTeamUsers(const std::string& team) { host::tell("LBGetSpecificTeamUsers", team); }

void LBUpdateUser(const std::string& user, Texts names, Texts values) {
  // Works only on delivered records: a change for an unknown user is dropped without a word. The
  // lists are copies, since the time is appended to them.
  if (user.empty() || !isAnyLogin() || !online.user(user)) return;
  stampUpdate(names, values);
  host::tell("LBUpdateUser", user, names, values);
}

// Adds no time and checks neither login nor a delivered record, so it can also create a first
// record.
void LBDataSaveOnServer(const std::string& document, const std::string& user, const Texts& names, const Texts& values) {
  if (!document.empty() && !user.empty()) host::tell("LBSubmitScore", document, user, names, values);
}

Texts LBDataEntry() {
  Texts names;
  for (int field = 0; field <= 63; ++field)
    if (isSentAtFirst(field)) names.push_back(getStringForEnum(User, field));
  return names;
}

void LBSaveUserFirstTime() {
  if (!isAnyLogin()) return;
  Texts values;
  for (int field = 0; field <= 63; ++field)
    if (isSentAtFirst(field)) values.push_back(firstValue(field));
  LBDataSaveOnServer(account.UserID, account.UserID, LBDataEntry(), values);
}

// Records of players who joined before a feature lack its fields. Each group came with one version of the game and is
// known by one field; who lacks that lacks all that came later.
void setDefaultTRMData() {
  const Record* record = online.me();
  if (!record) return;
  struct Group {
    int first, marker;
  };
  constexpr Group groups[] = {{LeagueGroup, LeagueReach},
                              {19, 19},
                              {20, 20},
                              {24, 24},
                              {25, 25},
                              {28, 28},
                              {31, 31},
                              {38, 38},
                              {40, 40},
                              {44, 44}};
  // The groups stand in rising order, and the first missing marker decides. A record with 12 and
  // 19 but without 20 is filled from 20 to 50, which covers all later groups, hence the break.
  for (const Group& group : groups) {
    if (record->has(getStringForEnum(User, group.marker))) continue;
    complete(*record, group.first, BonusLvlStart);
    break;
  }
  // Places 51 to 62 lie beyond the groups and are judged by the install date alone.
  if (!record->has("InstallDate")) complete(*record, MateList, Streak);
}

void LBSetOnlineUserInMap(const std::string& user) {
  const std::string now = std::to_string(int(sysclock::seconds()));
  log_("OnlineUserList_Map==docName====%s----TimeStamp===%s", user.c_str(), now.c_str());
  online.OnlineUserList_Map[user] = now;
}

void LBDataUpdateSuccessCB() {
  // The setting holds the name of a counter in the store, and that counter is raised, not the
  // setting.
  const std::string counter = key::MapValueUpdate;
  store::set(counter, store::getInt(counter) + 1);
}

void LBDataUpdateFailCB() { log_("readLeaderboard LBDataUpdateFailCB"); }
void LBUserUpdateSuccessCB() { log_("readLeaderboard LBUserUpdateSuccessCB"); }
void LBUserUpdateFailCB() { log_("readLeaderboard LBUserUpdateFailCB"); }

}  // namespace DataSave
