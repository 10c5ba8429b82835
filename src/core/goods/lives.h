#pragma once

// Lives come back one by one; for a while they can be infinite.

float InitEnergyTimer();                  // pays out the lives that are due; seconds until the next one, 0 when full
void SET_INFHeartTimer(int minutes);      // grants infinite lives on top of what is left; below 1: 15 minutes
int Get_INFHeartTimer();                  // minutes last granted
int get_INFHeartRemainingTime(int slot);  // seconds left of the infinite-lives slots 1, 5, 6 and 48
int infiniteLivesSlot();                  // the one that makes lives infinite now; 0: none. Stops those that are over
