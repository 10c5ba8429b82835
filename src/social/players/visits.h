#pragma once

#include <string>
#include <vector>

// Who looked at a player's card, as his record keeps it: "[7],u1234,u5678", how often and the last ones by name.
struct Visits {
  int count = 0;
  std::vector<std::string> last;  // the newest at the end
};
Visits visitsOf(const std::string& list);

void leaveVisit(const std::string& user);  // this player has opened that card
