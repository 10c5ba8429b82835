#pragma once

#include <string>
#include <utility>
#include <vector>

struct Record;

// This player's online record: changed here at once, for all others soon.
const Record* ownRecord();  // null: not delivered, or just being renewed
using Numbers = std::vector<std::pair<std::string, int>>;
void change(const Numbers& fields);
