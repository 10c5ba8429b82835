#pragma once

#include "core/settings.h"

class Label;

// A timed event runs on its timer slot (core/event_facts.h), from midnight of its open day on. While the date
// doesn't count (core/goods/timers.h) no run begins, ends or is over. And none begins while something of the last one
// waits for the player: its row stays until he has taken it.
bool opens(int event);       // starts it on its open day, stops it outside; true: a new run has begun, reset its keys
bool isRunning(int event);   // switched on, and its clock runs
bool isHeldBack(int event);  // by what was won in the last run
int secondsOf(int event);    // how long the present run lasts: two events last to the end of the month

// For events that begin otherwise. First: has the player got that far, and is no run on? It ends the one that is over.
// Then they start its clock and switch it on.
bool mayBegin(int event, bool closed = false);  // closed: no run may go on, either
void switchOn(int event);
inline const Settings<bool, int> AutoOpenEvent{"AutoOpenEvent%d"};  // a run has begun, and nobody has told the player
bool opensOnNewTruck(int event, const Setting<int>& lastTruck);     // from now on; once for each truck that is reached

void showEventTime(Label* label, int event);  // what is left of the run, or "Finished"
