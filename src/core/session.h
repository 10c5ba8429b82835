#pragma once

#include "engine/clock.h"

// This run of the game, from its start to its end.
struct Session {
  bool LoadDefaultPlistOnce = true;      // start-up has prepared the saved state; false: the splash is about to
  bool isAppComeFromBackground = false;  // back after more than 3 seconds away; cleared by who answers it

  sysclock::Time GamePlayStartTime;  // pauses push it forward: now less this is the time played
  sysclock::Time GamePauseStart;
  bool isPauseTimeSet = false;
  sysclock::Time InternetStarTime;  // when the hub last saw a connection, or told that there is none
};
extern Session session;
