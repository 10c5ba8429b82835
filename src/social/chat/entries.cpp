#include "social/chat/entries.h"

#include <algorithm>
#include <utility>

#include "bridge/state.h"
#include "core/ids.h"
#include "engine/clock.h"

namespace {

struct Sign {
  std::string_view words;
  Entry::Kind kind;
  bool inTeam, elsewhere;  // where the game says it
};
constexpr Sign signs[] = {{"joined the team....", Entry::Joined, true, false},
                          {"Leader has left the team....", Entry::Left, true, false},
                          {"left the team....", Entry::Left, true, false},
                          {"has become the new leader....", Entry::Leads, true, false},
                          {"Requesting hearts....", Entry::HeartRequest, true, true},
                          {"Requesting teamjoin....", Entry::Invitation, false, true}};
constexpr std::string_view gift = "Pass Purchased Active....";  // then who has claimed it: "u1234,u5678,"
constexpr std::string_view sent = "Heart Sent", accepted = "Heart Accept";
constexpr std::string_view brackets = "(){}[],";  // no part of an id

// Takes what stands between two signs off the front.
std::optional<std::string> between(std::string_view& text, char open, char close) {
  const size_t end = text.find(close);
  if (text.empty() || text.front() != open || end == text.npos) return {};
  const std::string inside(text.substr(1, end - 1));
  text.remove_prefix(end + 1);
  return inside;
}

Entry entryOf(Chat chat, const std::string& key, const Message& message) {
  constexpr size_t most = 1000;  // bytes that are looked at
  const auto& [user, text] = message;
  Entry entry{Entry::Text, key.substr(0, key.find(' ')), user, text.substr(0, most)};
  std::ranges::replace(entry.text, '\n', ' ');
  if (user.find_first_of(brackets) != user.npos) return entry;
  for (const Sign& sign : signs)
    if (text == sign.words && (chat == Chat::Team ? sign.inTeam : sign.elsewhere)) entry.kind = sign.kind;
  if (chat == Chat::Team && text.starts_with(gift)) {
    entry.kind = Entry::Gift;
    entry.helpers = ids(text.substr(gift.size()));
  }
  return entry;
}

// Once for each sender, and not from who asked.
void addHeart(std::vector<Entry>& entries, const std::string& sender, const HeartNotice& heart) {
  const auto request = std::ranges::find_if(
      entries, [&](const Entry& entry) { return entry.key == heart.request && entry.user == heart.asker; });
  if (request == entries.end() || request->kind != Entry::HeartRequest) return;
  if (request->user != sender && !std::ranges::count(request->helpers, sender)) request->helpers.push_back(sender);
}

// What is looked at. Keys are seconds by their senders' clocks. Where many talk, one that is ahead would have the last
// word until that date comes, and leave the others no room: so the last ten that it says stand before the last three of
// theirs. But only a clock that the phone sets itself can tell who is ahead.
std::vector<const Messages::value_type*> inOrder(Chat chat, const Messages& messages) {
  constexpr int newest = 1000;
  constexpr long day = 86400;
  const bool canTell = chat != Chat::Personal && device.IsDeviceTimeAuto;
  const auto ahead = canTell ? messages.upper_bound(std::to_string(long(sysclock::seconds()) + day)) : messages.end();
  const auto back = [](auto end, auto first, int steps) {
    while (steps-- > 0 && end != first) --end;
    return end;
  };
  const auto last = back(ahead, messages.begin(), 3);
  std::vector<const Messages::value_type*> all;
  for (const auto& [first, end] : {std::pair(back(last, messages.begin(), newest), last),
                                   std::pair(back(messages.end(), ahead, 10), messages.end()), std::pair(last, ahead)})
    for (auto message = first; message != end; ++message) all.push_back(&*message);
  return all;
}

}  // namespace

bool isCommand(const std::string& text) {
  return text.find(sent) != text.npos || text.find(gift) != text.npos ||
         std::ranges::any_of(signs, [&](const Sign& sign) { return text.find(sign.words) != text.npos; });
}

std::vector<Entry> entriesOf(Chat chat, const Messages& messages) {
  const size_t most = chat == Chat::Global ? 50 : 1000;
  std::vector<Entry> entries;
  std::vector<std::pair<std::string, HeartNotice>> hearts;  // by their senders, whose clocks may be slow
  for (const auto* message : inOrder(chat, messages)) {
    const auto& [key, said] = *message;
    if (const auto heart = heartNotice(said.text)) {
      hearts.emplace_back(said.user, *heart);
      continue;
    }
    Entry entry = entryOf(chat, key, said);
    if (entry.kind == Entry::Left)  // who has left asks for nothing any more
      std::erase_if(entries, [&](const Entry& earlier) {
        return earlier.user == entry.user && (earlier.kind == Entry::HeartRequest || earlier.kind == Entry::Gift);
      });
    entries.push_back(std::move(entry));
  }
  for (const auto& [sender, heart] : hearts) addHeart(entries, sender, heart);
  if (entries.size() > most) entries.erase(entries.begin(), entries.end() - long(most));
  return entries;
}

std::optional<HeartNotice> heartNotice(std::string_view text) {
  if (!text.starts_with(sent)) return {};
  text.remove_prefix(sent.size());
  const auto asker = between(text, '(', ')'), request = between(text, '{', '}');
  if (!asker || !request) return {};
  const auto room = between(text, '[', ']');
  return HeartNotice{*asker, *request, room.value_or(""), text.find(accepted) != text.npos};
}

std::string textOf(const HeartNotice& notice) {
  std::string text = std::string(sent) + "(" + notice.asker + "){" + notice.request + "}";
  if (!notice.room.empty()) text += "[" + notice.room + "]";
  if (notice.accepted) text += accepted;
  return text;
}
