#pragma once

class Label;

// A timed event runs on its timer slot (core/events.h), from midnight of its open day on.
struct EventRun {
  int event = 0, seconds = 0;
  bool account = false;  // only for players who are signed in
  bool renews = false;   // a run that is over gives way at once; else the next visit to the hub begins the new one
};
const EventRun& runOf(int event);  // its numbers are 0 for an event without a clock

bool opens(int event);      // starts it on its open day, stops it outside; true: a new run has begun, reset its keys
bool isRunning(int event);  // switched on, and its clock runs
int secondsOf(int event);   // how long the present run lasts: two events last to the end of the month

void showEventTime(Label* label, int event);  // what is left of the run, or "Finished"
