/*
 * Reads property lists in XML into nested Plist values. load() passes a file's text to parse(),
 * where a Reader walks through it once from front to back: tag() finds the next element, and
 * value() builds a Plist from it, calling itself for what lies inside. Any trouble sets one flag
 * that is never cleared, and parse() then gives an empty list instead of half of one.
 */
#include "engine/plist.h"

#include <cstdlib>

#include "engine/files.h"

namespace {

// value() calls itself once per level, so this bounds the stack. The outermost value has depth 0;
// one at depth 65 breaks the list.
constexpr int deepest = 64;

// Writes one to four bytes: 0x20AC becomes E2 82 AC. Numbers from 0x110000 on add nothing.
void appendUtf8(std::string& text, unsigned long c) {
  const auto more = [&](int shift) { return char(0x80 | (c >> shift & 0x3F)); };
  if (c < 0x80)
    text += char(c);
  else if (c < 0x800)
    text += {char(0xC0 | c >> 6), more(0)};
  else if (c < 0x10000)
    text += {char(0xE0 | c >> 12), more(6), more(0)};
  else if (c < 0x110000)
    text += {char(0xF0 | c >> 18), more(12), more(6), more(0)};
}

std::string unescaped(std::string_view raw) {
  constexpr std::pair<std::string_view, char> signs[] = {
      {"amp", '&'}, {"lt", '<'}, {"gt", '>'}, {"quot", '"'}, {"apos", '\''}};
  std::string text;
  for (size_t i = 0; i < raw.size(); ++i) {
    // An ampersand with no semicolon anywhere behind it stays as plain text.
    const size_t end = raw[i] == '&' ? raw.find(';', i) : raw.npos;
    if (end == raw.npos) {
      text += raw[i];
      continue;
    }
    const std::string name(raw.substr(i + 1, end - i - 1));
    for (const auto& [word, sign] : signs)
      if (name == word) text += sign;
    if (name.starts_with("#x"))
      appendUtf8(text, std::strtoul(name.c_str() + 2, nullptr, 16));
    else if (name.starts_with("#"))
      appendUtf8(text, std::strtoul(name.c_str() + 1, nullptr, 10));
    // The loop's own step then passes the semicolon. An unknown name adds nothing and disappears.
    i = end;
  }
  return text;
}

// Knows the few elements that property lists have and skips the rest of XML.
struct Reader {
  struct Tag {
    std::string_view name;  // "dict" or "/dict"; empty at the end
    bool alone = false;     // <true/>
  };

  // Views into the caller's text, as are the names of tags, so that text must outlive the reader.
  std::string_view rest;
  bool broken = false;

  std::string_view until(std::string_view mark) {
    const size_t at = rest.find(mark);
    broken |= at == rest.npos;
    const std::string_view passed = rest.substr(0, at);
    // After a failure nothing is left, so each later search fails too and the loops below come to
    // an end.
    rest.remove_prefix(broken ? rest.size() : at + mark.size());
    return passed;
  }

  Tag tag() {
    while (until("<"), !broken) {
      if (rest.starts_with("!--")) {
        until("-->");
        continue;
      }
      const std::string_view inside = until(">");
      if (inside.starts_with('?') || inside.starts_with('!')) continue;
      // The search starts at 1 to keep the slash in "/dict", while the one in "true/" ends the
      // name.
      return {inside.substr(0, inside.find_first_of(" \t\r\n/", 1)), inside.ends_with('/')};
    }
    return {};
  }

  std::string content() {
    // Ends at the next closing tag, whatever its name.
    std::string text = unescaped(until("</"));
    until(">");
    return text;
  }

  Plist value(Tag kind, int depth) {
    Plist value;
    if (depth > deepest || kind.name.empty() || kind.name[0] == '/') {
      broken = true;
    } else if (kind.name == "true" || kind.name == "false") {
      value.text = kind.name;
      if (!kind.alone) content();
    } else if (kind.alone) {
      return value;
    } else if (kind.name == "dict") {
      for (Tag next = tag(); !broken && next.name != "/dict"; next = tag()) {
        // Keys and values must alternate. A closing tag where a value belongs is caught by the
        // check at the top of value().
        broken |= next.name != "key";
        std::string key = content();
        value.entries.push_back({std::move(key), this->value(tag(), depth + 1)});
      }
    } else if (kind.name == "array") {
      for (Tag next = tag(); !broken && next.name != "/array"; next = tag())
        value.list.push_back(this->value(next, depth + 1));
    } else {
      value.text = content();
    }
    return value;
  }
};

}  // namespace

Plist Plist::parse(std::string_view xml) {
  if (xml.empty()) return {};
  Reader reader{xml};
  Reader::Tag first = reader.tag();
  if (first.name == "plist") first = reader.tag();
  Plist value = reader.value(first, 0);
  return reader.broken ? Plist() : value;
}

Plist Plist::load(std::string_view name) {
  Plist list = parse(files::read(name));
  // A missing file is no complaint here. A list whose outermost value isn't a dictionary has no
  // entries and is blamed too.
  if (const std::string file = files::find(name); list.entries.empty() && !file.empty())
    files::blame(file, "is no list in XML, or an empty one");
  return list;
}

const Plist& Plist::operator[](std::string_view key) const {
  // Static, so the reference outlives the call and lookups can be chained through absent keys. Of
  // equal keys the first wins.
  static const Plist none;
  for (const auto& [name, value] : entries)
    if (name == key) return value;
  return none;
}

// Text that doesn't start with a number gives 0.
int Plist::asInt() const { return std::atoi(text.c_str()); }
float Plist::asFloat() const { return std::strtof(text.c_str(), nullptr); }
bool Plist::asBool() const { return text == "true" || text == "YES" || asInt() != 0; }
