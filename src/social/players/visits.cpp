/*
 * A player's record keeps his visitors as text, which visitsOf() takes apart. leaveVisit() adds
 * this player at the end and writes the text back through changeUser().
 */
#include "social/players/visits.h"

#include <algorithm>
#include <charconv>

#include "core/account.h"
#include "core/ids.h"
#include "core/settings.h"
#include "save/records.h"
#include "social/services.h"

namespace {

constexpr int most = 999999;
constexpr size_t named = 3;
const Setting<bool> ProfileVisited{"ProfileVisited"};  // this installation has counted as a view somewhere

}  // namespace

Visits visitsOf(const std::string& list) {
  const size_t open = list.find('['), close = list.find(']');
  if (open == list.npos || close == list.npos || close < open) return {};
  Visits visits{0, ids(list.substr(close + 1))};
  const char *first = list.data() + open + 1, *last = list.data() + close;
  // The number must fill the brackets completely: "[7]" gives 7, "[7x]" gives 0.
  if (std::from_chars(first, last, visits.count).ptr != last) visits.count = 0;
  visits.count = std::clamp(visits.count, 0, most);
  return visits;
}

void leaveVisit(const std::string& user) {
  const Record* card = online.user(user);
  if (!card || account.UserID.empty() || user == account.UserID) return;
  auto [count, last] = visitsOf(card->get("LBVisiterList"));
  // Whoever is still named in the list is neither counted nor moved to the end again.
  if (std::ranges::count(last, account.UserID)) return;
  last.push_back(account.UserID);
  // Drops the oldest names: u1, u2, u3 and the new u4 leave u2, u3, u4.
  if (last.size() > named) last.erase(last.begin(), last.end() - long(named));
  if (!ProfileVisited && count > 0) {
    ++count;
    ProfileVisited = true;
  }
  // The count never falls below the number of names: the first visitor of a card without a list
  // writes [1].
  std::string list = format("[%d]", std::max(count, int(last.size())));
  for (const std::string& visitor : last) list += "," + visitor;
  changeUser(user, {{"LBVisiterList", list}});
}
