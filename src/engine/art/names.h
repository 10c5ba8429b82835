#pragma once

#include <string>
#include <string_view>
#include <vector>

// Every file that the game asks for: assets/names.txt. What artists named otherwise would lie there unseen.
namespace names {
bool isAsked(std::string_view file);
std::string told(const std::vector<std::string>& files);  // the first of them, and how many more
void tellOthers(const std::string& folder);               // one line in the log about what lies there for nobody
}  // namespace names
