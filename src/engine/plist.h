#pragma once

#include <string>
#include <string_view>
#include <vector>

// A property list: a text, a list or a dictionary in the file's order.
struct Plist {
  struct Entry;

  std::string text;
  std::vector<Plist> list;
  std::vector<Entry> entries;

  static Plist parse(std::string_view xml);
  static Plist load(std::string_view name);             // a file, see engine/files.h
  const Plist& operator[](std::string_view key) const;  // an empty one when absent
  int asInt() const;
  float asFloat() const;
  bool asBool() const;
  bool empty() const;
};

struct Plist::Entry {
  std::string key;
  Plist value;
};

inline bool Plist::empty() const { return text.empty() && list.empty() && entries.empty(); }
