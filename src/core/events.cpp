#include "core/events.h"

#include <algorithm>
#include <map>
#include <vector>

#include "core/keys.h"
#include "core/keys_of_trucks.h"
#include "core/level.h"
#include "core/progress.h"
#include "core/rewards.h"
#include "core/text.h"
#include "core/timers.h"
#include "engine/clock.h"
#include "events/services.h"

namespace {

enum Number { MiniGameEvent = 5, HarvestEvent = 19, CardsEvent = 22, CoinHuntEvent = 24, LavaQuestEvent = 28 };
constexpr int AllKeys = -1;  // opens with the last key of the game

struct Event {
  int number;
  const char *name, *nameImage, *icon, *animation, *greyIcon;  // icons without the words all of them share
  int level, trucks;                                           // that unlock it
  int slot;                                                    // of the timer that must run as well; 0: none
};
constexpr Event list[] = {
    {1, "Signature Dish", "AELP_EN_SignatureDish.png", "SDish", "SignatureDishEvent", "SDish", 91, 4, 7},
    {2, "Chef's Tournament", "AELP_EN_ChefsTournament.png", "ChefTRM", "ChefTournament", "ChefTRM", 411, 5, 9},
    {3, "Chef's Delivery", "AELP_EN_ChefDelivery.png", "ChefDB", "ChefDeliveryEvent", "ChefDB", 11, 3, 0},
    {4, "Congratulations", "", "Level", "", "Level", 30, 3, 0},
    {5, "Congratulations", "", "Minigame", "", "Minigame", 30, 3, 0},
    {6, "Christmas Tree Event", "AELP_EN_Colorevent.png", "BPEvent", "BlossomTree", "BPEvent", 121, 6, 10},
    {7, "Roll The Dice", "AELP_EN_DiceEvent.png", "RDEvent", "RollDiceEvent", "RDEvent", 15, 7, 11},
    {8, "Pick Your Cap", "AELP_EN_PickYourPlate.png", "PPEvent", "Secret Hat", "PPEvent", 201, 8, 54},
    {9, "Market Event", "AELP_EN_GroceryEvent.png", "MEvent", "snowman", "MEvent", 231, 9, 12},
    {10, "ENDLESS TREASURE", "AELP_EN_EndlessTreasure.png", "EndlessEvent", "EndlessTreassure", "EndlessEvent", 32, 3,
     14},
    {11, "Team Tournament", "AELP_EN_TeamTournament.png", "TeamTournament", "TeamTournament", "TeamTournament", 41, 2,
     16},
    {12, "Cook Pass", "AELP_EN_CookPass.png", "CPEvent", "CookPassEvent", "CPEvent", 31, 3, 13},
    {13, "Chef's Fortune", "AELP_EN_ChefsFortune.png", "CFEvent", "ChefFortuneEventIcon", "CFEvent", 26, 2, 20},
    {14, "Car Race", "AELP_EN_CarRace.png", "CREvent", "CarRaceEvent", "CREvent", 91, 2, 21},
    {15, "Team Treasure", "AELP_EN_TeamTreasure.png", "TeamTreasure", "TeamTreasureEvent", "TeamTreasure", 25, 2, 22},
    {16, "Dish Harvest", "DHE_TitleText.png", "", "", "SDish", 12, 2, 0},
    {17, "Key League", "AELP_EN_KeyLeague.png", "KLEvent", "KeyLeagueEvent", "KLEvent", 70, 2, 23},
    {18, "Booster Rush", "AELP_EN_BoosterRush.png", "BREvent", "BoosterRushEvent", "BREvent", 45, 2, 25},
    {19, "Dirozer Harvest", "CHE_TitleText.png", "", "", "CHEvent", 29, 1, 26},
    {20, "Spring Season", "AELP_EN_SpringSeason.png", "SSEvent", "SpringSeasonEvent", "SSEvent", 100, 2, 27},
    {21, "Like Fever", "AELP_EN_LikeFever.png", "LFEvent", "LikeFeverEvent", "LFEvent", 121, 2, 28},
    {22, "Card Collection", "", "", "", "SDish", 100000, 3, 0},
    {23, "Build Up", "AELP_EN_BuildUpEvent.png", "BUEvent", "BuildUpEvent", "BUEvent", 156, 10, 37},
    {24, "", "", "", "", "CoinHunt", 56, 2, 0},
    {25, "Weekly Contest", "", "WeeklyContest", "", "SDish", 30, 3, 0},
    {26, "Play Time Reward", "", "PlayTime", "", "SDish", 30, 3, 0},
    {27, "Team Quest", "", "TeamQuest", "TeamQuest", "TeamQuest", 95, 3, 38},
    {28, "Lava Quest", "", "LavaQ", "lava quest", "LavaQ", 225, 5, 39},
    {29, "Dirozer Rush", "", "", "", "SDish", AllKeys, TruckCount, 41},
    {30, "Multi Player", "", "MultiP", "MultiPlayer", "MultiP", 30, 2, 42},
    {31, "Food Rush", "", "FoodRush", "Food Rush_Icon", "FoodRush", 2, 1, 59},
    {32, "Free Coins", "", "FreeCoins", "", "SDish", 5, 1, 0},
    {33, "Spin", "", "Spinner", "", "SDish", 5, 1, 0},
    {34, "Mystery Box", "", "MystryBox", "", "SDish", 30, 3, 0},
    {35, "Daily Task", "", "DailyTask", "Daily Reward Icon", "DailyTask", 3, 1, 0},
    {36, "Achievement", "", "Achievements", "", "SDish", 30, 3, 0},
    {37, "Lollipop", "", "Lollipopup", "", "SDish", 30, 3, 0},
    {38, "Daily Reward", "", "DailyReward", "", "SDish", 30, 3, 0},
    {39, "Gift Of The Day", "", "GiftOfDay", "", "SDish", 30, 3, 0},
    {501, "Key Collect", "", "", "", "SDish", 30, 3, 0},
};
constexpr Event unknown{0, "Congratulations", "", "", "", "SDish", 30, 3, 0};

const Event& find(int event) {
  const auto found = std::ranges::find(list, event, &Event::number);
  return found == std::end(list) ? unknown : *found;
}

std::string harvestIcon() {
  switch (const int target = CHEvent_getLevelWiseWhichTarget()) {
    case 1:
      return DBGetGiftImage(13);
    case 2:
      return DBGetGiftImage(1);
    case 3:
    case 4:
    case 5:
      return format("CHE_Target%dxCombo.png", target);
    default:
      return "DHE_StartProgressDish.png";
  }
}

}  // namespace

void setEventActive(int event, bool active) {
  key::IsEventDisable(event) = true;
  key::IsEventActivated(event) = active;
}
bool isEventDisable(int event) { return key::IsEventDisable(event); }

bool isEventActive(int event, bool withTimer) {
  if (!key::IsEventActivated(event)) return false;
  if (!withTimer) return true;
  if (event == MiniGameEvent) return key::MiniGame_Button_TotalSeconds > 0;
  if (event == HarvestEvent && CHEvent_getReachLevel() >= 26) return false;
  const int slot = find(event).slot;
  return slot == 0 || getTimerStatus(slot);
}

std::string GetEventName(int event) {
  if (event != CoinHuntEvent) return find(event).name;
  constexpr const char* days[] = {"Refreshing Day", "Coin Hunt Day", "Delicious Dish Day", "Like Marathon Day",
                                  "Magic Day",      "Hurry Up Day",  "Night Shift Day"};
  const int day = key::CoinHuntWhichDay;
  return day >= 0 && day < int(std::size(days)) ? days[day] : "Play Time Reward";
}

std::string GetEventNameIMG(int event) { return find(event).nameImage; }

std::string GetEventIconImage(int event) {
  if (event == HarvestEvent) return harvestIcon();
  if (event == CardsEvent) return "CCE_CardBTNIcon.png";
  if (event == CoinHuntEvent) return format("CoinHunt_TargetSmallIcon_Day%d.png", key::CoinHuntWhichDay.get());
  const std::string icon = find(event).icon;
  return icon.empty() ? "" : "AllEventListScroll_Icon" + icon + ".png";
}

std::string GetEventIconAniName(int event) {
  const std::string animation = find(event).animation;
  return animation.empty() ? GetEventIconImage(event) : animation;
}

std::string GetDisableEventIconImage(int event) {
  return std::string("AllEventListScroll_DisIcon") + find(event).greyIcon + ".png";
}

int GetEventUnlockLevelNum(int event) {
  const int level = find(event).level;
  return level == AllKeys ? getTotalKeys() : level;
}
int GetEventUnlockTruckNum(int event) { return find(event).trucks; }

std::string GetDisableEventUnlockTruckMSG(int event) {
  constexpr int inEnglish[] = {0, 4, 5, 22, 25, 26, 29, 32, 33, 34, 36, 37, 38, 39, 501};
  const int level = GetEventUnlockLevelNum(event);
  const bool translated = std::ranges::find(inEnglish, find(event).number) == std::end(inEnglish);
  std::string when = format("%d %s", level, (translated ? MultiLanguage("Level") : "Level").c_str());
  if (event == 11) when += " " + MultiLanguage("and Sign In Required");
  if (event == LavaQuestEvent) {
    if (getReachLevelGlobal() >= level)
      when = MultiLanguage("To Unlock, Play continue 20 minutes!");
    else
      when += " " + MultiLanguage("after 20 minutes of continue playing!");
  }
  return MultiLanguage("Unlock at") + " " + when;
}

// ---- open days

namespace {

enum class Month { Any, Of31Days, Shorter, NotOf30Days };

struct Run {
  int first, last = first;
  Month month = Month::Any;
};
const std::map<int, std::vector<Run>> openDays = {
    {8, {{1}, {3}, {5}, {7}, {15}, {17}, {19}, {21}, {24}, {28}, {31}, {30, 30, Month::Shorter}}},
    {10, {{1, 7}, {8, 14}, {15, 21}, {22, 28}}},
    {11, {{5, 7}, {12, 14}, {19, 21}, {26, 28}}},
    {12, {{1, 14}, {15, 31}}},
    {13, {{8, 14}, {22, 31}}},
    {14, {{2}, {4}, {23}, {31}, {29, 29, Month::Shorter}}},
    {15, {{1, 2}, {8, 9}, {15, 16}, {22, 23}}},
    {16, {{1, 7}, {15, 21}}},
    {17, {{6, 7}, {10, 11}, {20, 21}, {26, 27}, {30, 31, Month::Of31Days}}},
    {18, {{8}, {10}, {12}, {14}, {22}, {26}, {29, 29, Month::NotOf30Days}}},
    {20, {{1}, {25}}},
    {21, {{3}, {5}, {22}, {30, 30, Month::Of31Days}}},
    {24, {{8}, {9}, {10}, {11}, {12}, {13}, {14}}},
    {27, {{3, 4}, {17, 18}, {24, 25}}},
    {28, {{16}, {18}, {28}}},
    {30, {{15}, {17}, {19}, {24}, {29, 29, Month::Of31Days}, {30, 30, Month::Shorter}}},
};

bool isNow(Month month) {
  switch (month) {
    case Month::Of31Days:
      return Is31DaysMonth();
    case Month::Shorter:
      return !Is31DaysMonth();
    case Month::NotOf30Days:
      return Is31DaysMonth() || IsFebMonth();
    default:
      return true;
  }
}

}  // namespace

bool Is31DaysMonth() {
  const int month = sysclock::local().tm_mon + 1;
  return month <= 7 ? month % 2 == 1 : month % 2 == 0;
}
bool IsFebMonth() { return sysclock::local().tm_mon == 1; }
bool IsLeapYearFebMonth() { return IsFebMonth() && (sysclock::local().tm_year + 1900) % 4 == 0; }

int GetEventOpenDay(int event) {
  const int day = sysclock::local().tm_mday;
  if (event == 7) return IsFebMonth() && day > 28 ? -1 : 1;
  const auto runs = openDays.find(event);
  if (runs == openDays.end()) return -1;
  for (const Run& run : runs->second)
    if (day >= run.first && day <= run.last && isNow(run.month)) return run.first;
  return -1;
}
