#include <algorithm>
#include <cstdlib>
#include <iterator>
#include <map>
#include <sstream>
#include <string>
#include <string_view>
#include <vector>

#include "core/account.h"
#include "engine/format.h"
#include "save/keys.h"
#include "save/online.h"
#include "social/services.h"

namespace {

// Of what isn't delivered there is nothing to change.
void change(Records& records, const std::string& id, const Record& fields,
            void (*send)(const std::string&, DataSave::Texts, DataSave::Texts)) {
  const auto record = records.find(id);
  if (record == records.end()) return;
  DataSave::Texts names, values;
  for (const auto& [field, value] : fields) {
    record->second[field] = value;
    names.push_back(field);
    values.push_back(value);
  }
  ++online.changes;
  send(id, names, values);
}

// Fields that count for one run of an event, or for one week, and the one that says for which. Some also belong to the
// team for which the player won them.
struct Counted {
  std::string_view field;
  const char* start;
  bool ofTeam = false;
};
constexpr Counted counted[] = {{"TeamTrmScore", "TeamTrmStartTime", true},
                               {"TTreasureScore", "TTreasureStartTime", true},
                               {"TeamQuestScore", "TeamQuestStartTime", true},
                               {"TeamQuestTask", "TeamQuestStartTime", true},
                               {"TeamQuestFinished", "TeamQuestStartTime", true},
                               {"FB_LBWeeklySCORE", "FBWeeklyStartTime"},
                               {"BonusLvlScore", "BonusLvlStartTime"}};

const Counted* countedAs(const std::string& field) {
  const auto found = std::ranges::find(counted, field, &Counted::field);
  return found == std::end(counted) ? nullptr : found;
}

// Runs begin at midnight, which isn't the same moment everywhere.
constexpr int sameRun = 86400;

// ---- what waits

// Something that a player has won or chosen.
struct News {
  std::string text;
  int start = 0;        // of the run for which it counts
  bool chosen = false;  // it replaces what the record has, while of what was won the larger counts

  bool isNewIn(const Record& record, const std::string& field) const {
    if (!record.has(field)) return true;
    if (start) {
      const int later = start - record.number(countedAs(field)->start);
      if (std::abs(later) > sameRun) return later > 0;
    }
    return chosen ? text != record.get(field) : std::atoi(text.c_str()) > record.number(field);
  }
};
using Waiting = std::map<std::string, News>;  // by field

// Of whoever was signed in last: he may have started without a connection.
Setting<std::string> ofPlayer(const char* what) { return {key::UserLoginID.get() + what}; }

// A line for each: "won 1764892800 TeamTrmScore 3".
Waiting readWaiting() {
  Waiting all;
  std::istringstream lines(ofPlayer("_Waiting").get());
  for (std::string how, field; lines >> how;) {
    News news;
    news.chosen = how == "chosen";
    lines >> news.start >> field;
    lines.ignore();
    std::getline(lines, news.text);
    if (!countedAs(field)) news.start = 0;  // a damaged line
    all[field] = news;
  }
  return all;
}

void keepWaiting(const Waiting& all) {
  std::string lines;
  for (auto [field, news] : all) {
    std::ranges::replace(news.text, '\n', ' ');  // others' ids may be in it: none begins a line of its own
    lines += format("%s %d ", news.chosen ? "chosen" : "won", news.start) + field + " " + news.text + "\n";
  }
  if (const auto saved = ofPlayer("_Waiting"); saved.get() != lines) saved = lines;
}

Record fieldsOf(const Waiting& all) {
  Record fields;
  for (const auto& [field, news] : all) fields.merge(ofRun({{field, news.text}}, news.start));
  return fields;
}

void changeOwn(const Record& fields) {
  change(online.LBUserDetailsNew, account.UserID, fields, DataSave::LBUpdateUser);
}

}  // namespace

void changeUser(const std::string& user, const Record& fields) {
  if (user == account.UserID) {
    Waiting all = readWaiting();
    std::erase_if(all, [&](const auto& each) { return fields.has(each.first); });
    keepWaiting(all);
  }
  change(online.LBUserDetailsNew, user, fields, DataSave::LBUpdateUser);
}

void changeTeam(const std::string& team, const Record& fields) {
  change(online.LBTeamDetailsNew, team, fields, DataSave::LBUpdateTeam);
}

void publishChoice(const Record& fields, int start) {
  Waiting all = readWaiting();
  for (const auto& [field, text] : fields) all[field] = {text, countedAs(field) ? start : 0, true};
  keepWaiting(all);
  changeOwn(fields);
}

void sendWithLevel(const std::string& field, int value, int start) {
  const News news{std::to_string(value), start};
  if (online.me() && !news.isNewIn(*online.me(), field)) return;  // won on another phone
  Waiting all = readWaiting();
  all[field] = {news.text, start, all[field].chosen};
  keepWaiting(all);
  for (const auto& [name, text] : fieldsOf({{field, news}})) {
    if (online.me() && online.me()->get(name) == text) continue;  // it names that run already
    if (online.me()) online.LBUserDetailsNew[account.UserID][name] = text;
    online.LBDataUpdateKey.push_back(name);
    online.LBDataUpdateValue.push_back(text);
  }
}

void sendWins() {
  if (!online.LBDataUpdateKey.empty())
    DataSave::LBUpdateUser(account.UserID, online.LBDataUpdateKey, online.LBDataUpdateValue);
}

void sendWhatWaits() {
  const Record fields = fieldsOf(readWaiting());
  if (!fields.empty()) changeOwn(fields);
}

void settleWaiting(const Record& delivered) {
  if (!online.me()) return;
  Record& own = online.LBUserDetailsNew[account.UserID];
  const Setting<std::string> lastTeam = ofPlayer("_LastTeam");
  const std::string team = own.get("TeamID"), last = lastTeam;
  const bool hasMoved = !last.empty() && last != team;
  if (last != team) lastTeam = team;
  Waiting all = readWaiting();
  std::erase_if(all, [&](const auto& each) {
    const auto& [field, news] = each;
    const bool ofLastTeam = hasMoved && countedAs(field) && countedAs(field)->ofTeam;
    return ofLastTeam || !news.isNewIn(delivered, field);
  });
  keepWaiting(all);
  for (const auto& [field, text] : fieldsOf(all)) own[field] = text;
}

Record ofRun(Record fields, int start) {
  if (start) fields[countedAs(fields.begin()->first)->start] = std::to_string(start);
  return fields;
}

bool isOfRun(const Record& record, const std::string& field, int start) {
  const char* named = countedAs(field)->start;
  if (record.has(named)) return record.number(named) >= start - sameRun;
  return &record != online.me() && record.number("LastUpdateTime") >= start;
}

int levelOf(const Record& player) {
  constexpr int highest = 9999;
  return std::clamp(player.number("ReachLevel"), 0, highest);
}

std::string listOf(const std::vector<std::string>& users) {
  std::string list;
  for (const std::string& user : users) list += user + ",";
  return list.empty() ? "0" : list;
}
