#include "social/chat/entries.h"

#include <algorithm>

#include "core/ids.h"

namespace {

struct Sign {
  const char* words;
  Entry::Kind kind;
};
constexpr Sign signs[] = {
    {"joined the team....", Entry::Joined},         {"left the team....", Entry::Left},
    {"has become the new leader....", Entry::Left}, {"Requesting hearts....", Entry::HeartRequest},
    {"Pass Purchased Active....", Entry::Gift},     {"Requesting teamjoin....", Entry::Invitation}};
constexpr std::string_view heartSent = "Heart Sent(";  // (who asked){key of the request}[team]

std::string between(const std::string& text, char open, char close) {
  const size_t from = text.find(open) + 1, to = text.find(close, from);
  return from == 0 || to == text.npos ? "" : text.substr(from, to - from);
}

}  // namespace

bool isCommand(const std::string& text) {
  return text.find("Heart Sent") != text.npos ||
         std::ranges::any_of(signs, [&](const Sign& sign) { return text.find(sign.words) != text.npos; });
}

std::vector<Entry> entriesOf(const Messages& messages, size_t most) {
  std::vector<Entry> entries;
  for (const auto& [key, message] : messages) {
    const auto& [user, text] = message;
    if (text.starts_with(heartSent)) {
      const auto request = std::ranges::find(entries, between(text, '{', '}'), &Entry::key);
      if (request != entries.end() && request->user == between(text, '(', ')') && request->user != user &&
          !std::ranges::count(request->helpers, user))
        request->helpers.push_back(user);
      continue;
    }
    Entry entry{Entry::Text, key, user, text, {}};
    for (const Sign& sign : signs)
      if (text.find(sign.words) != text.npos) entry.kind = sign.kind;
    if (entry.kind == Entry::Gift) entry.helpers = ids(text.substr(text.rfind('.') + 1));
    entries.push_back(entry);
  }
  if (entries.size() > most) entries.erase(entries.begin(), entries.end() - long(most));
  return entries;
}
