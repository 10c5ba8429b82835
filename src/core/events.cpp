#include "core/events.h"

#include <algorithm>
#include <map>
#include <vector>

#include "core/goods/timers.h"
#include "core/keys.h"
#include "core/progress/keys_of_trucks.h"
#include "core/progress/level.h"
#include "core/progress/progress.h"
#include "core/ui/text.h"
#include "engine/clock.h"
#include "events/kit/doors.h"

namespace {

using namespace event;

constexpr int AllKeys = -1;  // opens with the last key of the game

struct Event {
  int number;
  const char *name, *nameImage, *icon, *animation, *greyIcon;  // icons without the words all of them share
  int level, trucks;                                           // that unlock it
  int slot;                                                    // of its clock; 0: none
};
constexpr Event list[] = {
    {SignatureDish, "Signature Dish", "AELP_EN_SignatureDish.png", "SDish", "SignatureDishEvent", "SDish", 91, 4, 7},
    {Tournament, "Chef's Tournament", "AELP_EN_ChefsTournament.png", "ChefTRM", "ChefTournament", "ChefTRM", 411, 5, 9},
    {DeliveryBox, "Chef's Delivery", "AELP_EN_ChefDelivery.png", "ChefDB", "ChefDeliveryEvent", "ChefDB", 11, 3, 0},
    {NewLevel, "Congratulations", "", "Level", "", "Level", 30, 3, 0},
    {MiniGame, "Congratulations", "", "Minigame", "", "Minigame", 30, 3, 0},
    {Tree, "Christmas Tree Event", "AELP_EN_Colorevent.png", "BPEvent", "BlossomTree", "BPEvent", 121, 6, 10},
    {Dice, "Roll The Dice", "AELP_EN_DiceEvent.png", "RDEvent", "RollDiceEvent", "RDEvent", 15, 7, 11},
    {Cap, "Pick Your Cap", "AELP_EN_PickYourPlate.png", "PPEvent", "Secret Hat", "PPEvent", 201, 8, 54},
    {Market, "Market Event", "AELP_EN_GroceryEvent.png", "MEvent", "snowman", "MEvent", 231, 9, 12},
    {EndlessTreasure, "ENDLESS TREASURE", "AELP_EN_EndlessTreasure.png", "EndlessEvent", "EndlessTreassure",
     "EndlessEvent", 32, 3, 14},
    {TeamTournament, "Team Tournament", "AELP_EN_TeamTournament.png", "TeamTournament", "TeamTournament",
     "TeamTournament", 41, 2, 16},
    {CookPass, "Cook Pass", "AELP_EN_CookPass.png", "CPEvent", "CookPassEvent", "CPEvent", 31, 3, 13},
    {ChefFortune, "Chef's Fortune", "AELP_EN_ChefsFortune.png", "CFEvent", "ChefFortuneEventIcon", "CFEvent", 26, 2,
     20},
    {CarRace, "Car Race", "AELP_EN_CarRace.png", "CREvent", "CarRaceEvent", "CREvent", 91, 2, 21},
    {TeamTreasure, "Team Treasure", "AELP_EN_TeamTreasure.png", "TeamTreasure", "TeamTreasureEvent", "TeamTreasure", 25,
     2, 22},
    {DishHarvest, "Dish Harvest", "DHE_TitleText.png", "", "", "SDish", 12, 2, 24},
    {KeyLeague, "Key League", "AELP_EN_KeyLeague.png", "KLEvent", "KeyLeagueEvent", "KLEvent", 70, 2, 23},
    {BoosterRush, "Booster Rush", "AELP_EN_BoosterRush.png", "BREvent", "BoosterRushEvent", "BREvent", 45, 2, 25},
    {CookingHarvest, "Dirozer Harvest", "CHE_TitleText.png", "", "", "CHEvent", 29, 1, 26},
    {SpringSeason, "Spring Season", "AELP_EN_SpringSeason.png", "SSEvent", "SpringSeasonEvent", "SSEvent", 100, 2, 27},
    {LikeFever, "Like Fever", "AELP_EN_LikeFever.png", "LFEvent", "LikeFeverEvent", "LFEvent", 121, 2, 28},
    {Cards, "Card Collection", "", "", "", "SDish", 100000, 3, 0},
    {BuildUp, "Build Up", "AELP_EN_BuildUpEvent.png", "BUEvent", "BuildUpEvent", "BUEvent", 156, 10, 37},
    {CoinHunt, "", "", "", "", "CoinHunt", 56, 2, 61},
    {WeeklyContest, "Weekly Contest", "", "WeeklyContest", "", "SDish", 30, 3, 0},
    {PlayTime, "Play Time Reward", "", "PlayTime", "", "SDish", 30, 3, 0},
    {TeamQuest, "Team Quest", "", "TeamQuest", "TeamQuest", "TeamQuest", 95, 3, 38},
    {LavaQuest, "Lava Quest", "", "LavaQ", "lava quest", "LavaQ", 225, 5, 39},
    {BonusLevel, "Dirozer Rush", "", "", "", "SDish", AllKeys, TruckCount, 41},
    {Duel, "Multi Player", "", "MultiP", "MultiPlayer", "MultiP", 30, 2, 42},
    {FoodRush, "Food Rush", "", "FoodRush", "Food Rush_Icon", "FoodRush", 2, 1, 59},
    {FreeRewards, "Free Coins", "", "FreeCoins", "", "SDish", 5, 1, 0},
    {SpinWheel, "Spin", "", "Spinner", "", "SDish", 5, 1, 0},
    {MysteryBox, "Mystery Box", "", "MystryBox", "", "SDish", 30, 3, 0},
    {DailyTasks, "Daily Task", "", "DailyTask", "Daily Reward Icon", "DailyTask", 3, 1, 0},
    {Achievements, "Achievement", "", "Achievements", "", "SDish", 30, 3, 0},
    {Candy, "Lollipop", "", "Lollipopup", "", "SDish", 30, 3, 0},
    {DailyReward, "Daily Reward", "", "DailyReward", "", "SDish", 30, 3, 0},
    {GiftOfTheDay, "Gift Of The Day", "", "GiftOfDay", "", "SDish", 30, 3, 0},
    {Keys, "Key Collect", "", "", "", "SDish", 30, 3, 0},
};
constexpr Event unknown{0, "Congratulations", "", "", "", "SDish", 30, 3, 0};

const Event& find(int event) {
  const auto found = std::ranges::find(list, event, &Event::number);
  return found == std::end(list) ? unknown : *found;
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
  if (event == MiniGame) return key::MiniGame_Button_TotalSeconds > 0;
  if (event == DishHarvest || event == CoinHunt) return true;  // they stay in the list when their clock has stopped
  const EventDoor& door = doorOf(event);
  return isEventOn(event) && !(door.finished && door.finished());
}

int eventSlot(int event) { return find(event).slot; }

bool isEventOn(int event) {
  const int slot = eventSlot(event);
  return key::IsEventActivated(event) && (slot == 0 || getTimerStatus(slot));
}

std::string GetEventName(int event) {
  if (event != CoinHunt) return find(event).name;
  constexpr const char* days[] = {"Refreshing Day", "Coin Hunt Day", "Delicious Dish Day", "Like Marathon Day",
                                  "Magic Day",      "Hurry Up Day",  "Night Shift Day"};
  const int day = key::CoinHuntWhichDay;
  return day >= 0 && day < int(std::size(days)) ? days[day] : "Play Time Reward";
}

std::string GetEventNameIMG(int event) { return find(event).nameImage; }

std::string GetEventIconImage(int event) {
  if (const EventDoor& door = doorOf(event); door.icon) return door.icon();
  if (event == Cards) return "CCE_CardBTNIcon.png";
  if (event == CoinHunt) return format("CoinHunt_TargetSmallIcon_Day%d.png", key::CoinHuntWhichDay.get());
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
  constexpr int inEnglish[] = {0,           NewLevel,     MiniGame,  Cards,      WeeklyContest, PlayTime,
                               BonusLevel,  FreeRewards,  SpinWheel, MysteryBox, Achievements,  Candy,
                               DailyReward, GiftOfTheDay, Keys};
  const int level = GetEventUnlockLevelNum(event);
  const bool translated = std::ranges::find(inEnglish, find(event).number) == std::end(inEnglish);
  std::string when = format("%d %s", level, (translated ? MultiLanguage("Level") : "Level").c_str());
  if (event == TeamTournament) when += " " + MultiLanguage("and Sign In Required");
  if (event == LavaQuest) {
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
    {Cap, {{1}, {3}, {5}, {7}, {15}, {17}, {19}, {21}, {24}, {28}, {31}, {30, 30, Month::Shorter}}},
    {EndlessTreasure, {{1, 7}, {8, 14}, {15, 21}, {22, 28}}},
    {TeamTournament, {{5, 7}, {12, 14}, {19, 21}, {26, 28}}},
    {CookPass, {{1, 14}, {15, 31}}},
    {ChefFortune, {{8, 14}, {22, 31}}},
    {CarRace, {{2}, {4}, {23}, {31}, {29, 29, Month::Shorter}}},
    {TeamTreasure, {{1, 2}, {8, 9}, {15, 16}, {22, 23}}},
    {DishHarvest, {{1, 7}, {15, 21}}},
    {KeyLeague, {{6, 7}, {10, 11}, {20, 21}, {26, 27}, {30, 31, Month::Of31Days}}},
    {BoosterRush, {{8}, {10}, {12}, {14}, {22}, {26}, {29, 29, Month::NotOf30Days}}},
    {SpringSeason, {{1}, {25}}},
    {LikeFever, {{3}, {5}, {22}, {30, 30, Month::Of31Days}}},
    {CoinHunt, {{8}, {9}, {10}, {11}, {12}, {13}, {14}}},
    {TeamQuest, {{3, 4}, {17, 18}, {24, 25}}},
    {LavaQuest, {{16}, {18}, {28}}},
    {Duel, {{15}, {17}, {19}, {24}, {29, 29, Month::Of31Days}, {30, 30, Month::Shorter}}},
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
  if (event == Dice) return IsFebMonth() && day > 28 ? -1 : 1;
  const auto runs = openDays.find(event);
  if (runs == openDays.end()) return -1;
  for (const Run& run : runs->second)
    if (day >= run.first && day <= run.last && isNow(run.month)) return run.first;
  return -1;
}
