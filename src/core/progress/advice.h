#pragma once

#include <string>
#include <vector>

// What the loading screen may tell the player at that level, counted over all trucks; for `step` see
// LoadingScreens::LoadingTextStep. A text that stands there twice comes twice as often.
std::vector<std::string> adviceFor(int level, int step);
