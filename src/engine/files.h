#pragma once

#include <map>
#include <string>
#include <string_view>
#include <vector>

// Files by name on the search paths. Missing or broken ones give empty results and one line in the log.
namespace files {
std::string find(std::string_view name);  // full path, or ""
bool exists(std::string_view name);
std::string read(std::string_view name);
bool write(const std::string& path, std::string_view bytes);  // whole or not at all
std::string writablePath();                                   // ends in "/"
void setWritablePath(const std::string& folder);
void addSearchPath(const std::string& folder);
void setSearchPaths(std::vector<std::string> folders);
}  // namespace files

// A property list: a text, a list or a dictionary in the file's order.
struct Plist {
  std::string text;
  std::vector<Plist> list;
  std::vector<std::pair<std::string, Plist>> entries;

  static Plist parse(std::string_view xml);
  static Plist load(std::string_view name) { return parse(files::read(name)); }
  const Plist& operator[](std::string_view key) const;  // an empty one when absent
  int asInt() const;
  float asFloat() const;
  bool asBool() const;
  bool empty() const { return text.empty() && list.empty() && entries.empty(); }
};
