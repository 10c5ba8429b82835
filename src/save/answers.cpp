#include "save/answers.h"

#include <cmath>

#include "engine/clock.h"
#include "save/cloud.h"

namespace {

constexpr int enough = 3;  // answers

}  // namespace

void Answers::changed(const std::string& id) {
  changes[id] = sysclock::seconds();
  found(id);
}

void Answers::ended(const std::string& id) {
  changed(id);
  missing[id] = {enough, sysclock::seconds()};
}

void Answers::found(const std::string& id) { missing.erase(id); }

void Answers::missed(const std::string& id) {
  Gap& gap = missing[id];
  if (gap.answers++ == 0) gap.since = sysclock::seconds();
}

bool Answers::isNewer(const std::string& id) const {
  const auto change = changes.find(id);
  return change != changes.end() && std::abs(sysclock::seconds() - change->second) < DataSave::Patience;
}

bool Answers::isGone(const std::string& id, int seconds) const {
  const auto found = missing.find(id);
  if (found == missing.end() || found->second.answers < enough) return false;
  return std::abs(sysclock::seconds() - found->second.since) >= seconds;
}
