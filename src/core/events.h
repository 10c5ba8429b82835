#pragma once

#include <string>

// Every timed event and every feature of the event list, by number: its names and pictures, when it opens, whether it
// runs. The events' own rules are in events/.
namespace event {
enum {
  SignatureDish = 1,
  Tournament,
  DeliveryBox,
  NewLevel,
  MiniGame,
  Tree,
  Dice,
  Cap,
  Market,
  EndlessTreasure,
  TeamTournament,
  CookPass,
  ChefFortune,
  CarRace,
  TeamTreasure,
  DishHarvest,
  KeyLeague,
  BoosterRush,
  CookingHarvest,
  SpringSeason,
  LikeFever,
  Cards,
  BuildUp,
  CoinHunt,
  WeeklyContest,
  PlayTime,
  TeamQuest,
  LavaQuest,
  BonusLevel,
  Duel,
  FoodRush,
  FreeRewards,
  SpinWheel,
  MysteryBox,
  DailyTasks,
  Achievements,
  Candy,
  DailyReward,
  GiftOfTheDay,
  Keys = 501
};
}

void setEventActive(int event, bool active);
bool isEventActive(int event, bool withTimer);  // with its timer slot, or the stored switch alone
bool isEventDisable(int event);                 // has been switched at least once, on or off
int eventSlot(int event);                       // of its clock; 0: none
bool isEventOn(int event);                      // switched on, and its clock has not been stopped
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
