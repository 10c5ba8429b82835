#pragma once

#include <string>
#include <vector>

class Painter;

// Reads the screen as it stands and names each word that a player can't: "Friends" / leaves the screen.
std::vector<std::string> unreadable(Painter& painter);
