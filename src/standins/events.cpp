/*
 * Lets the program link and run without the events by giving weak definitions of their functions.
 * Questions get a fixed neutral answer, such as 0, false, an empty list or a null node, and calls
 * that would add or reset something do nothing. No state is kept, so the order of calls doesn't
 * matter. A strong definition replaces one of these only if its name, namespace and parameter
 * types are the same; otherwise it is another function and the weak one stays in use.
 */
#include "events/services.h"
#include "hub/services.h"

// Weak definitions for what isn't built yet: each gives way to the real one at link time.
#define STANDIN [[gnu::weak]]

STANDIN bool isEventExclamation(int) { return false; }

// Counters stay at zero however often they are asked, so nothing here depends on saved progress.
STANDIN int CCEvent_getNewTagCounter_AllTruck() { return 0; }
STANDIN int CCEvent_getTotalSetDone() { return 0; }
STANDIN int CCEvent_getTotalCardUnlockForAllTruck() { return 0; }
STANDIN int BPEventGetScore() { return 0; }
STANDIN void BPEventSetScore(int) {}
STANDIN bool isBPEventStarted() { return false; }
STANDIN bool BPEventWantsFlowers() { return false; }
STANDIN bool isBoosterRush() { return false; }
// Score and increment belong together: after BREventINCScore(5) this still gives 0, because the
// points aren't stored.
STANDIN int BREventGetScore() { return 0; }
STANDIN void BREventINCScore(int) {}
STANDIN int BREventGetTargetLevel() { return 1; }
// Three zeros, not an empty list, so that a caller may read places 0 to 2.
STANDIN std::vector<int> BREventGetStartScreenBoosterActivate() { return {0, 0, 0}; }
STANDIN void BREventResetDataOnLevelFail() {}
STANDIN void createBREventBoosterLevelStart(Node*, Vec2) {}

STANDIN void CP_INCStar(int) {}
STANDIN int getRunningSeason() { return 0; }

STANDIN std::vector<std::string> getBotPlayerNameList() { return {}; }
STANDIN void BonusEventINCScore(int) {}
STANDIN int BonusLevel_GetRoundNo() { return 1; }
// These answer with an int, not a bool; 0 converts to false where a caller tests it.
STANDIN int CREventIsUserJoinedGroup(const std::string&) { return 0; }
STANDIN void CREventINCScore(int) {}
STANDIN int LFEventIsUserJoinedGroup(const std::string&) { return 0; }
STANDIN int LFEventGetScore() { return 0; }
STANDIN void LFEventINCScore(int) {}
STANDIN int SpringEventIsUserJoinedGroup(const std::string&) { return 0; }
STANDIN int SpringEventGetScore() { return 0; }
STANDIN void SpringEventINCScore(int) {}
STANDIN int KLEventIsUserJoinedGroup(const std::string&) { return 0; }
STANDIN int KLEventGetScore() { return 0; }
STANDIN void KLEventINCScore(int) {}

STANDIN int CFEvent_GetScore() { return 0; }
STANDIN int CFEvent_GetCompleteLevel() { return 0; }
STANDIN void CFEvent_INCScore(int) {}
STANDIN void CHEvent_INCTarget_Temp(int) {}
STANDIN int CHEvent_getTargetCounter_Temp() { return 0; }
STANDIN void CHEvent_ResetTarget_Temp() {}
STANDIN bool CHEvent_isCheckTargetDone() { return false; }
// The level is ignored, and the result is a default Gifts that names no reward.
STANDIN Gifts CHEvent_RewardList(int) { return {}; }
STANDIN int CHEvent_getReachLevel() { return 1; }
// The target is above zero while the temporary counter stays at 0, so progress reads as 0 of 100.
// That agrees with CHEvent_isCheckTargetDone, which answers false.
STANDIN int CHEvent_getLevelWiseTarget(int) { return 100; }
STANDIN int CHEvent_getLevelWiseWhichTarget() { return -1; }
STANDIN void DHEvent_INCDishes_Temp(int) {}
STANDIN int DHEvent_getDishes_Temp() { return 0; }
STANDIN void DHEvent_ResetDishes_Temp() {}
STANDIN bool DHEvent_isCheckTargetDone() { return false; }
STANDIN Gifts DHEvent_RewardList(int) { return {}; }
STANDIN int DHEvent_getReachLevel() { return 1; }
// As with CHEvent above, 0 dishes stand against a target of 100, and the target isn't done.
STANDIN int DHEvent_getLevelWiseTarget(int) { return 100; }
STANDIN void INCCoinHuntScore(int) {}
STANDIN void INCCoinHuntUserLevelScore(int, int) {}
STANDIN int CoinHunt_GetProgressPer() { return 0; }
STANDIN bool IsCoinHuntChestAvail() { return false; }
STANDIN void INCFoodRushScore(int) {}
STANDIN void INCFoodRushUserLevelScore(int) {}
STANDIN bool IsFoodRushChestAvail() { return false; }

STANDIN int GetETEventCount() { return 0; }
STANDIN int LavaQuest_getReachLevel() { return 0; }
STANDIN int LavaQuest_getTempReachLevel() { return 0; }
STANDIN void LavaQuest_INCTempReachLevel(int) {}
STANDIN void activateLavaQuestEvent_LevelFail() {}
STANDIN bool isMEventStarted() { return false; }
STANDIN void MEventINCItemValue(int, int) {}
STANDIN int RD_GetEarnToken() { return 0; }
STANDIN void RD_SetEarnToken(int) {}
STANDIN int getSDEIngredientTarget(int) { return 0; }
STANDIN int getSDEIngredientValue(int) { return 0; }
STANDIN int getSDEIngredientEarnable(int) { return 0; }
STANDIN void setSDEIngredientValue(int, int) {}

STANDIN int getCompleteRewardLevel() { return 0; }
STANDIN void MultiPlayer_INCOurPlayerScore(int) {}
// No node is made, so a caller must test the result before using it.
STANDIN Node* openMultiPlayerGoal(Node*) { return nullptr; }
STANDIN Node* openMultiPlayerSidePopup(Node*) { return nullptr; }

STANDIN void INCTRMScore(int, int) {}
STANDIN void INCTTournamentScore() {}
STANDIN void INCTTSStar() {}

// Null here goes with hasRunningEvents, which answers false for whatever node it is given.
STANDIN Node* addEventList(Node*) { return nullptr; }
STANDIN void EventPopupOpen(Node*, int) {}
STANDIN bool hasRunningEvents(const Node*) { return false; }
STANDIN void showDishHarvest(Node*, bool) {}
STANDIN void activateEvents() {}
