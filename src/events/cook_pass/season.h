#pragma once

#include "engine/geometry.h"

// A season of the cook pass lasts half a month. Each won level brings a star, and stars lead from stage to stage: from
// 0, which everybody has, to 30. Beyond it they only raise the grand prizes.
constexpr int lastStage = 30;

int CP_getLevelWiseStar(int stage);    // stars that it takes
int CP_getEventReachLevel();           // how many stages are reached; the next one is being filled ...
int CP_getProgressStarDECLevelWise();  // ... and has so many stars
bool CP_IsExclamtionMarkAvailable();   // a reached stage has something to claim
void activateCookPassEvent();          // begins and ends seasons
void setMostLives();                   // the player may hold more of them during a season

// Each season has a look of its own.
struct SeasonLook {
  const char* name;
  Color3B background, glow;
  Vec2 passAt;  // its picture on the pass
  float passTurn;
};
int getRunningSeason();  // from 0; the last one, when none runs
const SeasonLook& seasonLook();
