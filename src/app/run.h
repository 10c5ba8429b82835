#pragma once

#include <string>
#include <vector>

// Plays the game from start to end, in a window or without one. Returns the program's exit status.
int run(const std::vector<std::string>& options);
