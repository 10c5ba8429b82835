#pragma once

// The truck, level and shift that are played or shown.
struct Level {
  int RunningTruck = 1;   // 1 to 41
  int WhichLevel = 1;     // the truck's own, from 1
  int WhichSubLevel = 1;  // the shift, 1 to 3
  bool IsHardLevelEnable = false, IsExtraShiftEnable = false;
};
inline Level current;
