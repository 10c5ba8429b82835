#pragma once

class Label;

// A timed event runs on its timer slot (core/event_facts.h), from midnight of its open day on. While the date
// doesn't count (core/goods/timers.h) no run begins, ends or is over.
bool opens(int event);      // starts it on its open day, stops it outside; true: a new run has begun, reset its keys
bool isRunning(int event);  // switched on, and its clock runs
int secondsOf(int event);   // how long the present run lasts: two events last to the end of the month

void showEventTime(Label* label, int event);  // what is left of the run, or "Finished"
