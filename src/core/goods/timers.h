#pragma once

#include <ctime>
#include <string>

// Numbered clocks that outlive the app. A slot only knows when it was started; how long it lasts is its user's:
//
//   const int left = timeLeft(slot, length);
//   if (left == 0) endTimer(slot);
//
// Nothing stops a slot by itself: its status is still "running" when its time is over and nobody has looked. A wrong
// date for a while costs nothing: once it is right again, slots count from their true start. But one that was stopped
// has forgotten it, so where an end brings goods only a date that the phone sets itself may stop it.

void SaveTimeCommon(int slot);             // starts it, or starts it anew
void startTimerOn(int slot, int day = 0);  // at midnight of that day of the month, or of today: events count from there
void startTimerAgo(int slot, int seconds);  // as if it had been so long ago
double getSavedTimeCommon(int slot);        // seconds since then; 0 when never started
void setTimerStatus(int slot, bool running);
bool getTimerStatus(int slot);
int timeLeft(int slot, int length);  // whole seconds; 0 when over or not running
void endTimer(int slot);             // its time is over. Not while the date may be wrong

// Days are counted by the calendar: a day may have 23 hours or 25, and who flies east or west has two calendars.
std::tm dateOf(int slot);   // of its start, as clocks showed it where the player was then
int daysSince(int slot);    // from that date to today's; below 0 after a flight west
bool leftDayOut(int slot);  // no visit on the day after that date, by either calendar

// Events and the like run by the date: may it end them, and begin the next? Not while the player sets the clock by
// hand, as he may set it back. But who has lived by such a clock for a week, or always, has his events by it.
bool dateCounts();
void watchClock();  // at each visit to the hub

// What the player reads.
enum class TimeForm {
  Days,          // 2d 5h, on the last day 03h:07m
  Hours,         // the same, in the last hour 57m:55s
  HoursSeconds,  // 01h:57m:55s
  Minutes,       // 57m:55s
  Short          // 1h 57m, in the last hour 57m:55s
};
std::string timeText(int seconds, TimeForm form = TimeForm::Days);

// Slots that more than one file names. The events' own stand in core/event_facts.cpp.
namespace slot {
enum {
  Last = 99,  // free from 62 on
  InfiniteLives30 = 1,
  LifeRefill = 2,
  FreeSpin = 3,
  FreeCandy = 4,
  InfiniteLives120 = 5,
  InfiniteLives60 = 6,
  CookPass = 13,
  TreasureRests = 15,  // until the endless treasure opens again
  SpecialOffer = 18,
  SpecialOfferChange = 19,
  Background = 34,
  DailyReward = 35,  // from midnight of the last day that was claimed
  InfiniteNoBurn = 44,
  InfiniteInstaCook = 45,
  InfiniteDoubleCoin = 46,
  InfiniteAutoServe = 47,
  InfiniteLives = 48,
  WeeklyContest = 53,
  FirstStart = 57,  // of the game
};
}
