#include "events/tournaments/own_record.h"

#include "save/records.h"
#include "social/services.h"

const Record* ownRecord() { return online.isUserMAPUpdating ? nullptr : online.me(); }

void change(const Numbers& fields) {
  if (!ownRecord()) return;
  Record texts;
  for (const auto& [field, number] : fields) texts[field] = std::to_string(number);
  publishChoice(texts);
}
