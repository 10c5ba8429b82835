#pragma once

#include <set>

// Events that the present game leaves out: they don't begin, and the list of events ends what an old saved game still
// runs. Who takes one off this list has all of it, but of the dice, the cap and the market, which have no screens.
extern std::set<int> asleep;
