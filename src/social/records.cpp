#include <algorithm>
#include <cstdlib>
#include <string>
#include <vector>

#include "bridge/host.h"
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

// What a won level changed in the record of whoever was signed in last. He may have started without a connection.
Setting<int> missed(const std::string& field) {
  return {format("%s_Missed%s", key::UserLoginID.get().c_str(), field.c_str())};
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

void sendWins() {
  const DataSave::Texts &fields = online.LBDataUpdateKey, &values = online.LBDataUpdateValue;
  const bool arrives = isAnyLogin() && online.me() && demoClass::CheckInternetConnection();
  for (size_t i = 0; i < fields.size(); ++i) missed(fields[i]) = arrives ? 0 : std::atoi(values[i].c_str());
  DataSave::LBUpdateUser(account.UserID, fields, values);
}

// Where the record holds more, the player has won that on another phone.
void sendMissedWins() {
  Record more;
  for (const auto& [field, text] : *online.me()) {
    const int value = missed(field);
    if (value > online.me()->number(field)) more[field] = std::to_string(value);
    if (value) missed(field) = 0;
  }
  if (!more.empty()) changeUser(account.UserID, more);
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
