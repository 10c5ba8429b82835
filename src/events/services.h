#pragma once

#include <array>
#include <string>
#include <vector>

#include "engine/geometry.h"

class Node;

// What lower floors call of the timed events. The registry itself (ids, unlock levels, activity) is core/events.h.

// Points of the running level, shown at its end and then credited by the functions below.
struct EventLevelScores {
  int CoinHuntUserLevelScore = 0, FoodRushUserLevelScore = 0, CFEvent_UserScoreCounter = 0;
  int LFEventUserScore = 0, SSEventUserScore = 0, BPE_UserScoreCounter = 0, UserTRMScoreCount = 0;
  int MEvent_UserScoreCounter = 0;
  std::array<int, 10> MEvent_UserItemCounter{};
};
inline EventLevelScores eventScores;

bool isEventExclamation(int event);  // something to claim or to show

// ---- cards, tree, booster rush
struct DrawnCards {
  std::vector<int> CCERandomCard_TruckNo, CCERandomCard_CardNo;  // won, and not shown yet
};
inline DrawnCards drawnCards;
int CCEvent_getNewTagCounter_AllTruck();
int CCEvent_getTotalSetDone();
int CCEvent_getTotalCardUnlockForAllTruck();
int BPEventGetScore();
void BPEventSetScore(int add);
bool isBPEventStarted();     // by the player
bool BPEventWantsFlowers();  // started and not complete: some customers carry one
bool isBoosterRush();        // the event runs and its first target is reached
int BREventGetScore();
void BREventINCScore(int add);
int BREventGetTargetLevel();
std::vector<int> BREventGetStartScreenBoosterActivate();  // one flag a booster slot of the level start
void BREventResetDataOnLevelFail();
void createBREventBoosterLevelStart(Node* parent, Vec2 position);

// ---- cook pass
void CP_INCStar(int stars);
int getRunningSeason();

// ---- races against generated players
struct BonusLevel {
  bool IsBonusLevelEnable = false;
};
inline BonusLevel bonusLevel;
std::vector<std::string> getBotPlayerNameList();
void BonusEventINCScore(int add);
int BonusLevel_GetRoundNo();
int CREventIsUserJoinedGroup(const std::string& user);
void CREventINCScore(int add);
int LFEventIsUserJoinedGroup(const std::string& user);
int LFEventGetScore();
void LFEventINCScore(int add);
int SpringEventIsUserJoinedGroup(const std::string& user);
int SpringEventGetScore();
void SpringEventINCScore(int add);
int KLEventIsUserJoinedGroup(const std::string& user);
int KLEventGetScore();
void KLEventINCScore(int add);

// ---- score targets
int CFEvent_GetScore();
int CFEvent_GetCompleteLevel();
void CFEvent_INCScore(int add);
struct Gifts;                          // hub/services.h
void CHEvent_INCTarget_Temp(int add);  // "Temp": counted in the running level, and lost with it
int CHEvent_getTargetCounter_Temp();
void CHEvent_ResetTarget_Temp();
bool CHEvent_isCheckTargetDone();    // with that count the present step is done
Gifts CHEvent_RewardList(int step);  // steps from 1, here and below
int CHEvent_getReachLevel();
int CHEvent_getLevelWiseTarget(int step);
int CHEvent_getLevelWiseWhichTarget();  // -1: nothing is counted
void DHEvent_INCDishes_Temp(int add);
int DHEvent_getDishes_Temp();
void DHEvent_ResetDishes_Temp();
bool DHEvent_isCheckTargetDone();
Gifts DHEvent_RewardList(int step);
int DHEvent_getReachLevel();
int DHEvent_getLevelWiseTarget(int step);
void INCCoinHuntScore(int add);
void INCCoinHuntUserLevelScore(int kind, int add);
int CoinHunt_GetProgressPer();
bool IsCoinHuntChestAvail();
void INCFoodRushScore(int add);
void INCFoodRushUserLevelScore(int add);
bool IsFoodRushChestAvail();

// ---- treasure, quests and boards
int GetETEventCount();
int LavaQuest_getReachLevel();
int LavaQuest_getTempReachLevel();
void LavaQuest_INCTempReachLevel(int add);
void activateLavaQuestEvent_LevelFail();
bool isMEventStarted();  // by the player
void MEventINCItemValue(int item, int add);
int RD_GetEarnToken();
void RD_SetEarnToken(int add);
int getSDEIngredientTarget(int ingredient);  // 1 to 4; 0: not collected
int getSDEIngredientValue(int ingredient);
int getSDEIngredientEarnable(int ingredient);
void setSDEIngredientValue(int ingredient, int add);

// ---- mini game and duel
struct MiniGame {
  bool isMiniGameHintRunning = false;
};
inline MiniGame miniGame;
int getCompleteRewardLevel();
void MultiPlayer_INCOurPlayerScore(int add);
Node* openMultiPlayerGoal(Node* boosterPanel);  // the goal popup of a duel; null: none runs
Node* openMultiPlayerSidePopup(Node* parent);   // how the duel stands

// ---- tournaments
struct Tournament {
  int WhichTournamentStarted = 0, WhichTournamentReach = 0;  // below 1: none
};
inline Tournament tournament;
void INCTRMScore(int league, int add);
void INCTTournamentScore();
void INCTTSStar();

// ---- the list of running events, at the left edge of the hub's panel
struct EventRewards {
  bool isDHEventPAAutoOpen = false;  // one is on its way: no other popup opens by itself
};
inline EventRewards eventRewards;
Node* addEventList(Node* hubPanel);
void EventPopupOpen(Node* eventList, int event);  // as a tap on it there
bool hasRunningEvents(const Node* eventList);
void showDishHarvest(Node* eventList, bool show);  // it stands where the unfolded menu needs the room

void activateEvents();  // opens and closes each event by date and level, whenever the event list is built
