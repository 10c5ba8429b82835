#pragma once

#include <string>
#include <vector>

// Every text of the game's own that a player reads: assets/texts.txt. Translators work from it.
namespace texts {
bool isListed(const std::string& english);
std::string lineOf(std::string text);                    // as it stands there: a line break is "\n"
std::string textOf(std::string line);                    // ... and back
void tellUnlisted(const std::vector<std::string>& all);  // in the log: nobody will see their translations
}  // namespace texts
