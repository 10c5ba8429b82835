#pragma once

#include <array>
#include <string>

// The trucks in the order in which they are played, and how many levels each has.
constexpr std::array truckLevels = {10, 20, 30, 30, 30, 40, 40, 30, 30, 30,  // 1 to 10
                                    30, 30, 40, 30, 40, 40, 30, 30, 30, 30,  // 11 to 20
                                    30, 30, 40, 30, 30, 30, 30, 30, 30, 30,  // 21 to 30
                                    30, 30, 30, 30, 30, 30, 40, 40, 40, 40, 40};
constexpr int TruckCount = int(truckLevels.size());

constexpr std::array<int, TruckCount> TruckSequence = [] {
  std::array<int, TruckCount> trucks{};
  for (int i = 0; i < TruckCount; ++i) trucks[i] = i + 1;
  return trucks;
}();

// The number of a truck's first level, counted over all trucks.
constexpr int TruckStartLevelNum(int truck) {
  int first = 1;
  for (int i = 0; i < truck - 1 && i < TruckCount; ++i) first += truckLevels[i];
  return first;
}

// The first 15 ship with the game; the others bring a pack of pictures to download.
constexpr bool TruckNumberDownloadable(int truck) { return truck > 15; }

// The level that is played, or was chosen on the map.
struct Level {
  int RunningTruck = 1, WhichLevel = 1, WhichSubLevel = 1;  // truck and level from 1, the shift 1 to 3
  bool IsHardLevelEnable = false, IsExtraShiftEnable = false;
  bool isNavigateToLevelScreen = false;  // a way back to the level map has begun
};
extern Level current;

std::string levelTitle();  // "LEVEL 12-2"; an extra shift goes without its number, and a bonus level is "Round 3"
