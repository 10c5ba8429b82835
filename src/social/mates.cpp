/*
 * Keeps friendships and requests in three lists of each user's record. Requests, answers and
 * removals go through edit() for both players, which passes only changed lists to changeUser().
 * For a short while repeatDeeds() renews what the player has just done, and settleMates() brings
 * the player's own lists in line with what the others' records say.
 */
#include <algorithm>
#include <cmath>
#include <set>
#include <utility>

#include "core/account.h"
#include "core/ids.h"
#include "core/progress/progress.h"
#include "engine/clock.h"
#include "engine/this_run.h"
#include "save/online.h"
#include "social/services.h"

namespace {

struct Edit {
  const char* field;
  // Gives back a new list and leaves the old one alone, so that edit() can compare the two.
  std::string (*change)(const std::string& list, const std::string& id);
};
using Edits = std::vector<Edit>;

// Applies the edits to the lists of user, with other as the id, and sends them in one
// changeUser(). A list that comes out the same is left out, so repeating an edit costs no write.
// The result tells whether anything was sent. The user must have a record, as it is read without a
// test.
bool edit(const std::string& user, const std::string& other, const Edits& edits) {
  Record changed;
  for (const auto& [field, change] : edits) {
    const std::string before = online.user(user)->get(field), after = change(before, other);
    if (after != before) changed[field] = after;
  }
  if (!changed.empty()) changeUser(user, changed);
  return !changed.empty();
}

// A change concerns two records, so both must be loaded before either is touched.
bool known(const std::string& user) { return online.user(user) && online.me(); }

const Edits mates{
    {"MateList", with}, {"MateSendReqList", without}, {"MateRecReqList", without}};  // both may have asked
const Edits strangers{{"MateList", without}, {"MateSendReqList", without}, {"MateRecReqList", without}};

// A list is written as a whole, and somebody else may write it at the same moment. So what the player has just become
// he becomes again when his own record comes without it.
struct Deed {
  std::string user;
  const Edits* edits;
  double when;
};
std::vector<Deed> deeds;
const OfThisRun deedsRun{deeds};

// Edits both sides, then remembers the deed for repeatDeeds(). Only the address of edits is kept,
// so it must be one of the lasting constants above and not a temporary.
void become(const Edits& edits, const std::string& user) {
  edit(user, account.UserID, edits);
  edit(account.UserID, user, edits);
  deeds.push_back({user, &edits, sysclock::seconds()});
}

}  // namespace

// Enters the request twice: as received with the other user and as sent with the player. No deed
// is kept for it.
void SendMateRequest(const std::string& user) {
  if (!known(user)) return;
  edit(user, account.UserID, {{"MateRecReqList", with}});
  edit(account.UserID, user, {{"MateSendReqList", with}});
}

void RemoveMate(const std::string& user) {
  if (!known(user)) return;
  become(strangers, user);
  const std::string chat = GetPersonalChatTID(account.UserID, user);
  fetchLives();  // some may wait there
  DataSave::LBPRSNLRemoveChat(chat);
  key::LastMSG(chat.c_str()) = "";
}

void MateRequestAction(const std::string& user, bool accept) {
  if (!known(user)) return;
  if (accept) return become(mates, user);
  // A refusal clears the request on both sides and, unlike an acceptance, isn't remembered as a
  // deed.
  edit(user, account.UserID, {{"MateSendReqList", without}});
  edit(account.UserID, user, {{"MateRecReqList", without}});
}

void repeatDeeds() {
  constexpr double moment = 2;
  const double now = sysclock::seconds();
  // A deed of second 100 is still repeated at 101.5 and dropped at 102.5. Because of abs() it is
  // also dropped if the clock was set back to 90, where it would otherwise stay too long.
  std::erase_if(deeds, [=](const Deed& deed) { return std::abs(now - deed.when) > moment; });
  for (const Deed& deed : deeds) edit(account.UserID, deed.user, *deed.edits);
}

// What one of two records says holds for both, and each phone completes only its player's own.
void settleMates() {
  const std::string& me = account.UserID;
  if (!online.me()) return;
  const auto listed = [](const char* list) {
    const std::vector<std::string> users = ids(online.me()->get(list));
    return std::set<std::string>(users.begin(), users.end());
  };
  const auto friends = listed("MateList"), asked = listed("MateSendReqList"), asking = listed("MateRecReqList");
  // Counts down only for users whose entry led to a write, so one call makes at most 200 of them.
  int room = 200;  // others may write anything
  for (const auto& [user, his] : online.LBUserDetailsNew) {
    if (user == me || room == 0) continue;
    Edits edits;
    // One record that names the other is enough for a friendship. The edit is needed if the friend
    // is missing from the player's list or still stands among the requests.
    if (friends.contains(user) || holds(his.get("MateList"), me)) {
      if (!friends.contains(user) || asked.contains(user) || asking.contains(user)) edits = mates;
    } else {
      // Requests are mirrored: what he has received from the player is entered as sent, and what
      // he has sent to the player as received.
      if (!asked.contains(user) && holds(his.get("MateRecReqList"), me)) edits.push_back({"MateSendReqList", with});
      if (!asking.contains(user) && holds(his.get("MateSendReqList"), me)) edits.push_back({"MateRecReqList", with});
    }
    if (edit(me, user, edits)) --room;
  }
}

// Gives up to most users who are neither the player nor already friends, asked or asking. At level
// 100 those of levels 80 to 120 qualify. Without an own record the empty one is read, so only the
// player is excluded.
std::vector<std::string> possibleMates(size_t most) {
  constexpr int farthest = 20;
  const Record none, *known = online.me();
  const Record& own = known ? *known : none;
  std::set<std::string> taken{account.UserID};
  for (const char* list : {"MateList", "MateSendReqList", "MateRecReqList"})
    for (std::string& user : ids(own.get(list))) taken.insert(std::move(user));
  std::vector<std::string> found;
  for (const auto& [user, record] : online.LBUserDetailsNew)
    if (found.size() < most && record.has("ReachLevel") && !taken.contains(user) &&
        std::abs(record.number("ReachLevel") - getReachLevelGlobal()) <= farthest)
      found.push_back(user);
  return found;
}
