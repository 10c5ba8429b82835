#pragma once

#include <string>
#include <utility>
#include <vector>

// This player's online record: changed here at once, for all others soon.
using Numbers = std::vector<std::pair<std::string, int>>;
void change(const Numbers& fields);
