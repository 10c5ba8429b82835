#pragma once

#include <string>

// Every timed event and every feature of the event list, by number: its names and pictures, when it opens, whether it
// runs. The events' own rules are in events/.
void setEventActive(int event, bool active);
bool isEventActive(int event, bool withTimer);  // with its timer slot, or the stored switch alone
bool isEventDisable(int event);                 // has been switched at least once, on or off
std::string GetEventName(int event);
std::string GetEventNameIMG(int event);
std::string GetEventIconImage(int event);
std::string GetEventIconAniName(int event);  // a skeleton, or a picture when it holds ".png"
std::string GetDisableEventIconImage(int event);
int GetEventUnlockLevelNum(int event);  // global level
int GetEventUnlockTruckNum(int event);
std::string GetDisableEventUnlockTruckMSG(int event);

// Events run on fixed days of the month: the day on which the present run began, or -1.
int GetEventOpenDay(int event);
bool Is31DaysMonth();
bool IsFebMonth();
bool IsLeapYearFebMonth();
