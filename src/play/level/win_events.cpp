#include <utility>

#include "core/account.h"
#include "core/events.h"
#include "core/progress.h"
#include "core/result.h"
#include "core/rewards.h"
#include "core/timers.h"
#include "core/truck.h"
#include "engine/chance.h"
#include "engine/log.h"
#include "events/services.h"
#include "hub/services.h"
#include "play/level/services.h"
#include "play/level/win.h"
#include "social/services.h"

namespace {

bool runs(int event, int slot) { return isEventActive(event, false) && getTimerStatus(slot); }

// One of the four kinds of which the player still needs some; 0: none.
template <class Open>
int draw(Open open) {
  std::vector<int> kinds;
  for (int kind = 1; kind <= 4; ++kind)
    if (open(kind)) kinds.push_back(kind);
  return kinds.empty() ? 0 : chance::pick(kinds);
}

void scoreKey(const Win& win) {
  if (win.reachBefore > 4) SETMysteryKeyAchieved(GetMysteryKeyAchieved() + 1);
  if (runs(11, 16)) INCTTournamentScore();
  if (runs(17, 23) && (KLEventIsUserJoinedGroup(account.UserID) >= 1 || KLEventGetScore() > 0)) KLEventINCScore(1);
}

void scoreTeamQuest(const Win& win) {
  if (!plan.LevelGoalType.empty() && plan.LevelGoalType[0] == GoalLikes) INCTQuestTaskScoreLocal(0, glv.goalArchieved);
  INCTQuestTaskScoreLocal(4, 1);
  INCTQuestTaskScoreLocal(3, win.coins);
  if (teamQuest.TeamQuestScoreLocal > 0) INCTQuestScore(teamQuest.TeamQuestScoreLocal, -1, false);
}

}  // namespace

std::vector<EventGain> scoreEvents(const Win& win) {
  EventLevelScores& level = eventScores;
  const std::string& me = account.UserID;
  std::vector<EventGain> gains;
  const auto show = [&](const std::string& image, int amount, int event) { gains.push_back({image, amount, event}); };

  if (win.key) scoreKey(win);
  if (win.reachBefore >= GetEventUnlockLevelNum(24)) INCCoinHuntScore(level.CoinHuntUserLevelScore);
  if (runs(2, 9)) INCTRMScore(tournament.WhichTournamentStarted, level.UserTRMScoreCount);
  if (isEventActive(3, false))
    if (const int box = draw([](int b) { return DeliveryBoxScoreGet(b) < DeliveryBoxTarget(b); })) {
      const int cards = chance::between(2, 4);
      show(DBGetGiftImage(box + 17), cards, 3);
      DeliveryBoxScoreINC(box, cards);
    }
  if (level.BPE_UserScoreCounter > 0) {
    show("AEGift_PlantFlower.png", level.BPE_UserScoreCounter, 6);
    BPEventSetScore(std::exchange(level.BPE_UserScoreCounter, 0));
  }
  if (runs(1, 7))
    if (const int dish = draw([](int i) { return getSDEIngredientValue(i) < getSDEIngredientTarget(i); })) {
      show(DBGetGiftImage(dish + 13), getSDEIngredientEarnable(dish), 1);
      setSDEIngredientValue(dish, 0);
    }
  if (runs(15, 22)) {
    show("TTSE_PA_PrgStar.png", 1, 15);
    INCTTSStar();
  }
  if (runs(12, 13)) {
    show("CPEventProgressIcon0.png", 1, 12);
    show("CPEventProgressIcon1.png", 1, 12);
    show(format("CPEventProgressIcon2_%d.png", getRunningSeason()), 1, 12);
    CP_INCStar(1);
  }
  if (runs(7, 11)) {
    const int tokens = chance::between(1, 3);
    show("RDE_TokenIcon.png", tokens, 7);
    RD_SetEarnToken(tokens);
  }
  if (level.MEvent_UserScoreCounter > 0) {
    for (int item = 1; item <= 5; ++item)
      if (level.MEvent_UserItemCounter[item] > 0) MEventINCItemValue(item, level.MEvent_UserItemCounter[item]);
    level.MEvent_UserScoreCounter = 0;
    level.MEvent_UserItemCounter = {};
  }
  if (runs(13, 20) && level.CFEvent_UserScoreCounter > 0) {
    show("CFEvent_ScoreIcon.png", level.CFEvent_UserScoreCounter, 13);
    CFEvent_INCScore(std::exchange(level.CFEvent_UserScoreCounter, 0));
  }
  if (runs(18, 25)) BREventINCScore(1);
  if (runs(20, 27) && (SpringEventIsUserJoinedGroup(me) >= 1 || SpringEventGetScore() > 0)) {
    show("SSEvent_Leaf.png", level.SSEventUserScore, 20);
    SpringEventINCScore(level.SSEventUserScore);
  }
  if (runs(21, 28) && (LFEventIsUserJoinedGroup(me) >= 1 || LFEventGetScore() >= 1) && level.LFEventUserScore > 0) {
    show("LFEvent_Like.png", level.LFEventUserScore, 21);
    LFEventINCScore(level.LFEventUserScore);
  }
  if (runs(14, 21) && CREventIsUserJoinedGroup(me) >= 1) CREventINCScore(1);
  if (getTimerStatus(53)) WeeklyINCScore(1);
  if (runs(27, 38)) scoreTeamQuest(win);
  if (win.reachBefore >= GetEventUnlockLevelNum(31) && getTimerStatus(59))
    INCFoodRushScore(level.FoodRushUserLevelScore);
  if (runs(28, 39) && !getTimerStatus(40)) LavaQuest_INCTempReachLevel(1);
  if (bonusLevel.IsBonusLevelEnable && runs(29, 41)) BonusEventINCScore(1);

  // The event list plays them again, one a event, when the map is back.
  levelScreens.AllEventIconAddEffectLSIMG.clear();
  levelScreens.AllEventIconAddEffectLSValue.clear();
  for (const EventGain& gain : gains) {
    levelScreens.AllEventIconAddEffectLSIMG.try_emplace(gain.event, gain.image);
    levelScreens.AllEventIconAddEffectLSValue.try_emplace(gain.event, gain.amount);
  }
  return gains;
}
