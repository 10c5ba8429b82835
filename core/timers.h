#pragma once

// Numbered clocks that outlive the app. A slot only knows when it was started; how long it lasts is its user's:
//
//   if (getTimerStatus(slot) && getSavedTimeCommon(slot) < length) ... else setTimerStatus(slot, false);

void SaveTimeCommon(int slot);        // starts it, or starts it anew
double getSavedTimeCommon(int slot);  // seconds since then; 0 when never started or when the clock was set back
void setTimerStatus(int slot, bool running);
bool getTimerStatus(int slot);
int timeLeft(int slot, int length);  // whole seconds; 0 when over or not running

// Slots that more than one file names. The events' own stand with the events.
namespace slot {
enum {
  InfiniteLives30 = 1,
  LifeRefill = 2,
  FreeCandy = 4,
  InfiniteLives120 = 5,
  InfiniteLives60 = 6,
  SpecialOffer = 18,
  SpecialOfferChange = 19,
  Background = 34,
  InfiniteNoBurn = 44,
  InfiniteInstaCook = 45,
  InfiniteDoubleCoin = 46,
  InfiniteAutoServe = 47,
  InfiniteLives = 48,
};
}
