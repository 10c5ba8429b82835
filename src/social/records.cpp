#include <algorithm>
#include <string>
#include <vector>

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

}  // namespace

void changeUser(const std::string& user, const Record& fields) {
  change(online.LBUserDetailsNew, user, fields, DataSave::LBUpdateUser);
}

void changeTeam(const std::string& team, const Record& fields) {
  change(online.LBTeamDetailsNew, team, fields, DataSave::LBUpdateTeam);
}

void sendWithLevel(const std::string& field, int value) {
  online.LBDataUpdateKey.push_back(field);
  online.LBDataUpdateValue.push_back(std::to_string(value));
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
