#pragma once

#include <map>
#include <string>
#include <vector>

// The publisher's other games, as a downloaded list names them.
struct OtherGame {
  std::string name, package;  // a tap opens the package's page in the store; "": none
  std::string picture;
};
using OtherGames = std::map<std::string, std::vector<OtherGame>>;  // by section, whose first two letters only sort it

OtherGames otherGames();                    // of the last list that came whole; asks for pictures that are missing
bool keepOtherGames(std::string document);  // false: it is no such list, and the one before stays
void askForOtherGames();                    // once more, unless a list has come in this run
