#pragma once

#include <string>
#include <vector>

class Node;

// What lower floors call of the events by name. What a level or the hub asks of each of them stands in
// events/kit/doors.h, the registry itself (numbers, unlock levels, activity) in core/events.h.

// ---- the list of running events, at the left edge of the hub's panel
struct EventRewards {
  bool isDHEventPAAutoOpen = false;  // one is on its way: no other popup opens by itself
};
extern EventRewards eventRewards;
Node* addEventList(Node* hubPanel);
void EventPopupOpen(Node* eventList, int event);  // as a tap on it there
bool hasRunningEvents(const Node* eventList);
void showDishHarvest(Node* eventList, bool show);  // it stands where the unfolded menu needs the room

// ---- cards
int CCEvent_getTotalSetDone();
int CCEvent_getTotalCardUnlockForAllTruck();
void CCEvent_GenerateRandomCard(int count);
void CCEvent_INCWildCardToken(int count);  // a hundred make a wild card
void CCEvent_INCWildCard(int count);

// ---- bonus levels
struct BonusLevel {
  bool IsBonusLevelEnable = false;
};
extern BonusLevel bonusLevel;
int BonusLevel_GetRoundNo();

// ---- the mini game
struct MiniGame {
  bool isMiniGameHintRunning = false;
};
extern MiniGame miniGame;
int getCompleteRewardLevel();

// ---- the team quest: what counts for its tasks outside of levels
enum QuestWork { HeartsSent = 11, KitchenUpgrades = 12 };
void INCTQuestScore(int amount, QuestWork work);
void forgetPaidTasks();  // who changes the team begins anew

// ---- single things
int CHEvent_getLevelWiseWhichTarget();  // harvest: 0 dishes, 1 coins, 2 customers, 3 to 5 combos; -1: over
const std::vector<std::string>& getBotPlayerNameList();  // of generated players
void setSDEIngredientValue(int ingredient, int add);     // 1 to 4, of the signature dish; at least what one find brings
