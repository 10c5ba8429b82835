#include <algorithm>
#include <cstdlib>
#include <iterator>
#include <map>
#include <sstream>
#include <string>
#include <string_view>
#include <utility>
#include <vector>

#include "core/account.h"
#include "core/lines.h"
#include "core/progress/progress.h"
#include "core/progress/truck.h"
#include "engine/clock.h"
#include "events/services.h"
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
// team for which the player won them. What the last runs brought stays in `past`: "1765152000:51 1764547200:60 ".
struct Counted {
  std::string_view field;
  const char *start, *past = nullptr;
  bool ofTeam = false;
};
constexpr Counted counted[] = {{"TeamTrmScore", "TeamTrmStartTime", "TeamTrmPast", true},
                               {"TTreasureScore", "TTreasureStartTime", "TTreasurePast", true},
                               {"TeamQuestScore", "TeamQuestStartTime", nullptr, true},
                               {"TeamQuestTask", "TeamQuestStartTime", nullptr, true},
                               {"TeamQuestFinished", "TeamQuestStartTime", "TeamQuestPast", true},
                               {"FB_LBWeeklySCORE", "FBWeeklyStartTime", "FBWeeklyPast"},
                               {"BonusLvlScore", "BonusLvlStartTime"}};

const Counted* countedAs(const std::string& field) {
  const auto found = std::ranges::find(counted, field, &Counted::field);
  return found == std::end(counted) ? nullptr : found;
}

constexpr int sameRun = 86400;

// A phone that showed a wrong date may have named a run that is still to come. That is none.
int begun(int start) { return start <= sysclock::seconds() + sameRun ? start : 0; }

// ---- what waits

// Something that a player has won or chosen.
struct News {
  std::string text;
  int start = 0;        // of the run for which it counts
  bool chosen = false;  // it replaces what the record has, while of what was won the larger counts

  bool isNewIn(const Record& record, const std::string& field) const {
    if (!record.has(field)) return true;
    if (start) {
      const int here = begun(start), there = begun(record.number(countedAs(field)->start));
      if (!isSameRun(here, there)) return here > there;
    }
    return chosen ? text != record.get(field) : std::atoi(text.c_str()) > record.number(field);
  }
};
using Waiting = std::map<std::string, News>;  // by field

// Of whoever was signed in last: he may have started without a connection.
Setting<std::string> ofPlayer(const char* what) { return {key::UserLoginID.get() + what}; }

Waiting readWaiting() {
  Waiting all;
  for (const Words& line : linesOf(ofPlayer("_Waiting"), 4)) {
    const int start = countedAs(line[2]) ? std::atoi(line[1].c_str()) : 0;
    all[line[2]] = {line[3], start, line[0] == "chosen"};
  }
  return all;
}

void keepWaiting(const Waiting& all) {
  std::string lines;
  for (const auto& [field, news] : all)
    lines = withLine(lines, {news.chosen ? "chosen" : "won", std::to_string(news.start), field, news.text});
  if (const auto saved = ofPlayer("_Waiting"); saved.get() != lines) saved = lines;
}

// With the field that names the run.
Record ofRun(Record fields, int start) {
  if (start) fields[countedAs(fields.begin()->first)->start] = std::to_string(start);
  return fields;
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

bool isSameRun(int run, int other) { return std::abs(int64_t{run} - other) <= sameRun; }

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
  // The game may have got further than the record: with another account, or on another phone.
  if (const Record* own = online.me(); own && own->has("ReachLevel") && levelOf(*own) < getReachLevelGlobal()) {
    sendWithLevel("ReachLevel", getReachLevelGlobal());
    sendWithLevel("ReachTruck", Common::getReachTruck());
  }
  const Record fields = fieldsOf(readWaiting());
  if (!fields.empty()) changeOwn(fields);
}

void settleWaiting(const Record& delivered) {
  if (!online.me()) return;
  Record& own = online.LBUserDetailsNew[account.UserID];
  const Setting<std::string> lastTeam = ofPlayer("_LastTeam");
  const std::string team = own.get("TeamID"), last = lastTeam;
  // Who joins a team begins there with nothing. When its leader leaves it only gets another id.
  const auto hasWon = [&](const Counted& each) { return each.ofTeam && own.number(each.field) > 0; };
  const bool isNew = std::ranges::none_of(counted, hasWon), hasMoved = isNew && !last.empty() && last != team;
  if (const std::string now = isNew ? "" : team; last != now) lastTeam = now;
  if (hasMoved) forgetPaidTasks();
  Waiting all = readWaiting();
  std::erase_if(all, [&](const auto& each) {
    const auto& [field, news] = each;
    const bool ofLastTeam = hasMoved && countedAs(field) && countedAs(field)->ofTeam;
    return ofLastTeam || !news.isNewIn(delivered, field);
  });
  keepWaiting(all);
  for (const auto& [field, text] : fieldsOf(all)) own[field] = text;
  repeatDeeds();
}

namespace {

// Two results of one run: he has joined another team since its end, and begins there with nothing. The newest first.
std::vector<std::string> resultsOf(const Record& record, const std::string& field, int start) {
  std::vector<std::string> found;
  if (isOfRun(record, field, start)) found.push_back(record.get(field));
  const char* past = countedAs(field)->past;
  std::string text = past ? record.get(past) : "";
  if (field == "FB_LBWeeklySCORE") std::ranges::replace(text, ',', ' ');  // between the weeks, in an older game
  std::istringstream runs(text);
  int began = 0;
  char colon = 0;
  for (std::string result; runs >> began >> colon >> result;)
    if (isSameRun(began, start)) found.push_back(result);
  return found;
}

void keepResult(const std::string& field) {
  constexpr size_t longest = 400;
  const Record& own = *online.me();
  const Counted& each = *countedAs(field);
  const std::string result = own.get(field);
  const int start = own.number(each.start);
  if (!each.past || result.empty() || start <= 0) return;
  const std::vector<std::string> known = resultsOf(own, field, start);
  const std::string kept = known.size() > 1 ? known[1] : "0";  // behind the present one
  if (result == kept) return;
  const std::string runs = format("%d:", start) + result + " " + own.get(each.past);
  publishChoice({{each.past, runs.substr(0, runs.rfind(' ', longest) + 1)}});
}

}  // namespace

void beginRun(Record fields, int start) {
  if (!online.me()) return;
  const Record& own = *online.me();
  const int last = begun(own.number(countedAs(fields.begin()->first)->start));
  if (begun(start) <= last || isSameRun(start, last)) return;
  for (auto& [field, text] : fields) {
    const std::string before = inRun(own, field, start);
    if (!before.empty()) text = before;  // he comes back from a wrong date
    keepResult(field);
  }
  changeUser(account.UserID, ofRun(fields, start));
}

bool endRun(const std::string& field, int start) {
  const Record* own = online.me();
  if (!own || !isOfRun(*own, field, start)) return false;
  const bool isNews = resultsOf(*own, field, start).size() == 1;
  keepResult(field);
  return isNews;
}

bool isOfRun(const Record& record, const std::string& field, int start) {
  const Counted& each = *countedAs(field);
  if (record.has(each.start)) return isSameRun(record.number(each.start), start);
  return &record != online.me() && record.number("LastUpdateTime") >= start;
}

std::string inRun(const Record& record, const std::string& field, int start) {
  if (isOfRun(record, field, start)) return record.get(field);
  const std::vector<std::string> results = resultsOf(record, field, start);
  return results.empty() ? "" : results.front();
}

std::string mostInRun(const Record& record, const std::string& field, int start) {
  const auto length = [](const std::string& each) { return std::pair(each.size(), each); };  // 9 < 12 < 3,9,
  const std::vector<std::string> results = resultsOf(record, field, start);
  return results.empty() ? "" : *std::ranges::max_element(results, {}, length);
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
