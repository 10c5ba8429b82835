#pragma once

#include <string>
#include <vector>

// Players and teams in one text, as online records keep them: ",u1234,u5678". Never search in the text itself: an id
// may be a part of another one.
std::vector<std::string> ids(const std::string& list);  // each once; what is too short for an id is none
bool holds(const std::string& list, const std::string& id);
std::string with(const std::string& list, const std::string& id);                     // at its end, unless it is there
std::string withNewest(const std::string& list, const std::string& id, size_t most);  // the oldest make room
std::string without(const std::string& list, const std::string& id);
