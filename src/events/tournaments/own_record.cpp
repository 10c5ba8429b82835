#include "events/tournaments/own_record.h"

#include "core/account.h"
#include "save/online.h"

const Record* ownRecord() { return online.isUserMAPUpdating ? nullptr : online.user(account.UserID); }

void change(const Numbers& fields) {
  if (!ownRecord()) return;
  DataSave::Texts names, values;
  for (const auto& [field, number] : fields) {
    names.push_back(field);
    values.push_back(online.LBUserDetailsNew[account.UserID][field] = std::to_string(number));
  }
  DataSave::LBUpdateUser(account.UserID, names, values);
}

void changeWithLevel(const std::string& field, int number) {
  if (!ownRecord()) return;
  online.LBUserDetailsNew[account.UserID][field] = std::to_string(number);
  online.LBDataUpdateKey.push_back(field);
  online.LBDataUpdateValue.push_back(std::to_string(number));
}
