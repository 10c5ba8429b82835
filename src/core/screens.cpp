#include "core/screens.h"

#include <map>

namespace screens {

namespace {
std::map<int, ScreenOpener>& table() {
  static std::map<int, ScreenOpener> openers;
  return openers;
}
}  // namespace

void add(int tag, ScreenOpener opener) { table()[tag] = std::move(opener); }
void forget() { table().clear(); }
bool has(int tag) { return table().contains(tag); }

Node* open(int tag, ScreenCall call) {
  const auto found = table().find(tag);
  if (found == table().end() || !call.parent) return nullptr;
  if (call.tag == 0) call.tag = tag;
  return found->second(call);
}

}  // namespace screens
