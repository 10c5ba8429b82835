/*
 * Writes the numbers as texts into one record and publishes them together; without online.me()
 * nothing happens.
 */
#include "events/tournaments/own_record.h"

#include "save/records.h"
#include "social/services.h"

void change(const Numbers& fields) {
  if (!online.me()) return;
  Record texts;
  for (const auto& [field, number] : fields) texts[field] = std::to_string(number);
  publishChoice(texts);
}
