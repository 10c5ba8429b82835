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

}  // namespace

void SendMateRequest(const std::string& user) {
  if (!known(user)) return;
  edit(user, account.UserID, {{"MateRecReqList", with}});
  edit(account.UserID, user, {{"MateSendReqList", with}});
}

void RemoveMate(const std::string& user) {
  if (!known(user)) return;
  for (const auto& [one, other] : {std::pair(account.UserID, user), std::pair(user, account.UserID)})
    edit(one, other, {{"MateList", without}, {"MateSendReqList", without}, {"MateRecReqList", without}});
  const std::string chat = GetPersonalChatTID(account.UserID, user);
  DataSave::LBPRSNLRemoveChat(chat);
  key::LastMSG(chat.c_str()) = "";
}

void MateRequestAction(const std::string& user, bool accept) {
  if (!known(user)) return;
  if (accept) {
    edit(user, account.UserID, {{"MateList", with}, {"MateSendReqList", without}});
    edit(account.UserID, user, {{"MateList", with}, {"MateRecReqList", without}});
  } else {
    edit(user, account.UserID, {{"MateSendReqList", without}});
    edit(account.UserID, user, {{"MateRecReqList", without}});
  }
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
