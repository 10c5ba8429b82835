#include <algorithm>
#include <cmath>
#include <set>
#include <utility>

#include "core/account.h"
#include "core/ids.h"
#include "core/progress/progress.h"
#include "save/online.h"
#include "social/services.h"

namespace {

struct Edit {
  const char* field;
  std::string (*change)(const std::string& list, const std::string& id);
};

void edit(const std::string& user, const std::string& other, std::initializer_list<Edit> edits) {
  Record changed;
  for (const auto& [field, change] : edits) {
    const std::string before = online.user(user)->get(field), after = change(before, other);
    if (after != before) changed[field] = after;
  }
  if (!changed.empty()) changeUser(user, changed);
}

bool known(const std::string& user) { return online.user(user) && online.me(); }

// Of both players. The other one's record first: his phone trusts his own.
void editBoth(const std::string& user, std::initializer_list<Edit> edits) {
  edit(user, account.UserID, edits);
  edit(account.UserID, user, edits);
}

// Both may have asked.
void becomeMates(const std::string& user) {
  editBoth(user, {{"MateList", with}, {"MateSendReqList", without}, {"MateRecReqList", without}});
}

}  // namespace

void SendMateRequest(const std::string& user) {
  if (!known(user)) return;
  edit(user, account.UserID, {{"MateRecReqList", with}});
  edit(account.UserID, user, {{"MateSendReqList", with}});
}

void RemoveMate(const std::string& user) {
  if (!known(user)) return;
  editBoth(user, {{"MateList", without}, {"MateSendReqList", without}, {"MateRecReqList", without}});
  const std::string chat = GetPersonalChatTID(account.UserID, user);
  fetchLives();  // some may wait there
  DataSave::LBPRSNLRemoveChat(chat);
  key::LastMSG(chat.c_str()) = "";
}

void MateRequestAction(const std::string& user, bool accept) {
  if (!known(user)) return;
  if (accept) return becomeMates(user);
  edit(user, account.UserID, {{"MateSendReqList", without}});
  edit(account.UserID, user, {{"MateRecReqList", without}});
}

// A list is written as a whole, and somebody else may write it at the same moment. So what the player's own lists say
// is put right in those of the others.
void settleMates() {
  constexpr size_t most = 200;
  const Record* own = online.me();
  if (!own) return;
  const std::string& me = account.UserID;
  std::vector<std::string> mates = ids(own->get("MateList")), asked = ids(own->get("MateSendReqList"));
  if (asked.size() > most) asked.resize(most);
  for (const std::string& user : asked) {
    const Record* other = online.user(user);
    if (!other || std::ranges::count(mates, user)) continue;
    if (holds(other->get("MateList"), me))
      mates.push_back(user);
    else
      edit(user, me, {{"MateRecReqList", with}});
  }
  if (mates.size() > most) mates.erase(mates.begin(), mates.end() - most);
  for (const std::string& user : mates)
    if (user != me && online.user(user)) becomeMates(user);
}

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
