#pragma once

#include <string>
#include <string_view>
#include <vector>

// Files by name on the search paths. Missing or broken ones give empty results and one line in the log.
namespace files {
std::string find(std::string_view name);  // full path, or ""
std::string own(std::string_view name);   // of the engine's own tables, emoji and fonts: wherever the game's art lies
bool exists(std::string_view name);
std::string read(std::string_view name, size_t most = std::string::npos);  // a longer file without its middle
std::vector<std::string> rows(std::string_view table);                     // its lines, without empty ones and comments
bool write(const std::string& path, std::string_view bytes);               // whole or not at all
std::string writablePath();                                                // ends in "/"
void setWritablePath(const std::string& folder);
void addSearchPath(const std::string& folder);
void setSearchPaths(std::vector<std::string> folders);
void blame(std::string_view file, const std::string& why = "is broken");  // names it in the log, once
}  // namespace files
