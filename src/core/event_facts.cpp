/*
 * Holds one constant table with a row for each event, and answers from it what is known of one
 * event and which events meet a condition. A field that a row leaves out keeps the default of
 * EventFacts, and the fields must be named in the order in which EventFacts declares them. Since
 * the table is constant, its rules are checked while it is compiled, and a repeated number or
 * clock slot stops the build. The order of the rows matters to eventsWith, which keeps it for
 * events that its caller doesn't put first.
 */
#include "core/event_facts.h"

#include <algorithm>
#include <iterator>

#include "core/events.h"
#include "core/goods/timers.h"
#include "core/progress/level.h"

namespace {

using namespace event;
using enum EventFacts::Days::Month;
using enum EventFacts::Row;

// In seconds, for the lasts field of the rows: 3 * hour is 10800 and 6 * day is 518400. The
// longest, 28 * day, is 2419200 and fits an int easily.
constexpr int hour = 3600, day = 24 * hour;
// The texts from here on are shared between rows, so a change to one shows in several events. This
// one promises another round with a new restaurant, so it suits only events that do come back
// then.
constexpr const char* newTruck = "You have finished this event and will open again when you unlock new restaurant.";
// Promises no return, unlike the texts before and after it. An event that gets this one as its
// over text leaves open whether it comes again.
constexpr const char* finished = "You have finished this event.";
// For events that come round again by themselves, such as Car Race and Key League, without the
// player having to unlock anything.
constexpr const char* nextTime = "You have finished this event, come again next time.";
// Both Tournament and TeamTournament use it. TeamTreasure has a text of its own, because this one
// speaks of a tournament.
constexpr const char* tournamentOver = "Tournament is finished try again next time.";
// Also used by TeamTreasure, though that isn't called a tournament, so a new wording has to suit
// all three events. TeamQuest brings its own sentence.
constexpr const char* joinTournament = "Please sign in to participate in tournament.";
// This and the next differ only in their first word. Rows whose prize isn't won by reaching a
// target, such as SpinWheel or DailyReward, write their own prizeNews instead.
constexpr const char* hurray = "Hurray!! Completed the target, let's Collect REWARDS!!";
constexpr const char* wow = "Wow!! Completed the target, let's Collect REWARDS!!";

// clang-format off
constexpr EventFacts list[] = {
  {.number = SignatureDish, .name = "Signature Dish", .title = "AELP_EN_SignatureDish.png", .icon = "SDish",
   .figure = "SignatureDishEvent",
   .level = 91, .trucks = 4,
   .slot = 7, .lasts = 6 * day,
   .row = UntilClaimed, .over = newTruck, .prizeNews = hurray, .startNews = true},
  {.number = Tournament, .name = "Chef's Tournament", .title = "AELP_EN_ChefsTournament.png", .icon = "ChefTRM",
   .figure = "ChefTournament",
   .level = 411, .trucks = 5, .trueClock = true, .signIn = joinTournament,
   .slot = 9, .lasts = 20 * day,
   .row = UntilClaimed, .over = tournamentOver, .prizeNews = wow, .startNews = true},
  {.number = DeliveryBox, .name = "Chef's Delivery", .title = "AELP_EN_ChefDelivery.png", .icon = "ChefDB",
   .figure = "ChefDeliveryEvent",
   .level = 11,
   .row = WhileOn, .prizeNews = wow, .startNews = true},
  {.number = NewLevel, .icon = "Level"},
  {.number = MiniGame, .icon = "Minigame"},
  {.number = Tree, .name = "Christmas Tree Event", .title = "AELP_EN_Colorevent.png", .icon = "BPEvent",
   .figure = "BlossomTree",
   .level = 121, .trucks = 6,
   .slot = 10, .lasts = 25 * day,
   .row = UntilClaimed, .over = newTruck, .prizeNews = hurray, .startNews = true},
  {.number = Dice, .name = "Roll The Dice", .title = "AELP_EN_DiceEvent.png", .icon = "RDEvent",
   .figure = "RollDiceEvent",
   .level = 15, .trucks = 7,
   .slot = 11, .lasts = 28 * day, .days = {{1, 28}, {1, 31, NotFebruary}},
   .over = newTruck, .startNews = true},
  {.number = Cap, .name = "Pick Your Cap", .title = "AELP_EN_PickYourPlate.png", .icon = "PPEvent",
   .figure = "Secret Hat",
   .level = 201, .trucks = 8, .trueClock = true,
   .slot = 54, .lasts = day,
   .days = {{1}, {3}, {5}, {7}, {15}, {17}, {19}, {21}, {24}, {28}, {31}, {30, 30, Shorter}},
   .over = finished, .startNews = true},
  {.number = Market, .name = "Market Event", .title = "AELP_EN_GroceryEvent.png", .icon = "MEvent",
   .figure = "snowman",
   .level = 231, .trucks = 9,
   .slot = 12, .lasts = 6 * day,
   .over = newTruck, .startNews = true},
  {.number = EndlessTreasure, .name = "ENDLESS TREASURE", .title = "AELP_EN_EndlessTreasure.png",
   .icon = "EndlessEvent", .figure = "EndlessTreassure",
   .level = 32,
   .slot = 14, .lasts = 7 * day, .renews = true, .days = {{1, 7}, {8, 14}, {15, 21}, {22, 28}},
   .row = WhileOn, .over = finished, .startNews = true},
  {.number = TeamTournament, .name = "Team Tournament", .title = "AELP_EN_TeamTournament.png",
   .icon = "TeamTournament", .figure = "TeamTournament",
   .level = 41, .trucks = 2, .trueClock = true, .signIn = joinTournament,
   .team = "Create Your Own Team or Join Other Team To Participate in Tournament.",
   .slot = 16, .lasts = 3 * day, .days = {{5, 7}, {12, 14}, {19, 21}, {26, 28}},
   .row = UntilClaimed, .rowLevel = 42, .over = tournamentOver, .prizeNews = wow},
  {.number = CookPass, .name = "Cook Pass", .title = "AELP_EN_CookPass.png", .icon = "CPEvent",
   .figure = "CookPassEvent",
   .level = 31,
   .slot = slot::CookPass, .lasts = 14 * day, .renews = true, .days = {{1, 14}, {15, 31}},
   .row = WhileOn, .over = finished, .prizeNews = wow, .startNews = true},
  {.number = ChefFortune, .name = "Chef's Fortune", .title = "AELP_EN_ChefsFortune.png", .icon = "CFEvent",
   .figure = "ChefFortuneEventIcon",
   .level = 26, .trucks = 2,
   .slot = 20, .lasts = 7 * day, .renews = true, .days = {{8, 14}, {22, 31}},
   .row = UntilClaimed, .over = newTruck, .prizeNews = hurray, .startNews = true},
  {.number = CarRace, .name = "Car Race", .title = "AELP_EN_CarRace.png", .icon = "CREvent",
   .figure = "CarRaceEvent",
   .level = 91, .trucks = 2, .trueClock = true,
   .slot = 21, .lasts = day, .days = {{2}, {4}, {23}, {31}, {29, 29, Shorter}},
   .row = UntilClaimed, .over = nextTime, .prizeNews = wow, .startNews = true},
  {.number = TeamTreasure, .name = "Team Treasure", .title = "AELP_EN_TeamTreasure.png", .icon = "TeamTreasure",
   .figure = "TeamTreasureEvent",
   .level = 25, .trucks = 2, .signIn = joinTournament,
   .team = "Create Your Own Team or Join Other Team To Participate in Team Treasure.",
   .slot = 22, .lasts = 2 * day, .days = {{1, 2}, {8, 9}, {15, 16}, {22, 23}},
   .row = UntilClaimed, .rowLevel = 26, .over = "Team Treasure is finished try again next time.",
   .prizeNews = hurray, .startNews = true},
  {.number = DishHarvest, .name = "Dish Harvest", .title = "DHE_TitleText.png", .greyIcon = "SDish",
   .level = 12, .trucks = 2, .slot = 24, .lasts = 7 * day, .renews = true, .days = {{1, 7}, {15, 21}}},
  {.number = KeyLeague, .name = "Key League", .title = "AELP_EN_KeyLeague.png", .icon = "KLEvent",
   .figure = "KeyLeagueEvent",
   .level = 70, .trucks = 2, .trueClock = true,
   .slot = 23, .lasts = 2 * day, .days = {{6, 7}, {10, 11}, {20, 21}, {26, 27}, {30, 31, Of31Days}},
   .row = UntilClaimed, .over = nextTime, .prizeNews = wow, .startNews = true, .race = true},
  {.number = BoosterRush, .name = "Booster Rush", .title = "AELP_EN_BoosterRush.png", .icon = "BREvent",
   .figure = "BoosterRushEvent",
   .level = 45, .trucks = 2,
   .slot = 25, .lasts = day, .days = {{8}, {10}, {12}, {14}, {22}, {26}, {29, 29, NotOf30Days}},
   .row = WhileOn, .over = nextTime, .startNews = true},
  {.number = CookingHarvest, .name = "Dirozer Harvest", .title = "CHE_TitleText.png", .greyIcon = "CHEvent",
   .level = 29, .trucks = 1,
   .slot = 26, .lasts = 7 * day,
   .row = UntilClaimed, .over = finished},
  {.number = SpringSeason, .name = "Spring Season", .title = "AELP_EN_SpringSeason.png", .icon = "SSEvent",
   .figure = "SpringSeasonEvent",
   .level = 100, .trucks = 2, .trueClock = true,
   .slot = 27, .lasts = day, .days = {{1}, {25}}, .clock = TimeForm::Short,
   .row = UntilClaimed, .over = nextTime, .prizeNews = wow, .startNews = true, .race = true},
  {.number = LikeFever, .name = "Like Fever", .title = "AELP_EN_LikeFever.png", .icon = "LFEvent",
   .figure = "LikeFeverEvent",
   .level = 121, .trucks = 2, .trueClock = true,
   .slot = 28, .lasts = day, .days = {{3}, {5}, {22}, {30, 30, Of31Days}}, .clock = TimeForm::Short,
   .row = UntilClaimed, .over = nextTime, .prizeNews = hurray, .startNews = true, .race = true},
  {.number = Cards, .name = "Card Collection", .greyIcon = "SDish", .level = 100000},
  {.number = BuildUp, .name = "Build Up", .title = "AELP_EN_BuildUpEvent.png", .icon = "BUEvent",
   .figure = "BuildUpEvent",
   .level = 156, .trucks = 10,
   .slot = 37},
  {.number = CoinHunt, .name = "", .greyIcon = "CoinHunt",
   .level = 56, .trucks = 2,
   .slot = 61, .lasts = day, .renews = true, .days = {{8}, {9}, {10}, {11}, {12}, {13}, {14}},
   .row = UntilClaimed, .over = finished, .prizeNews = hurray},
  {.number = WeeklyContest, .name = "Weekly Contest", .icon = "WeeklyContest", .greyIcon = "SDish"},
  {.number = PlayTime, .name = "Play Time Reward", .icon = "PlayTime", .greyIcon = "SDish"},
  {.number = TeamQuest, .name = "Team Quest", .icon = "TeamQuest", .figure = "TeamQuest",
   .level = 95, .signIn = "Please sign in to participate in the Event.",
   .team = "Create Your Own Team or Join Other Team To Participate in Team Quest.",
   .slot = 38, .lasts = 2 * day, .days = {{3, 4}, {17, 18}, {24, 25}},
   .row = UntilClaimed, .over = nextTime, .prizeNews = hurray, .startNews = true},
  {.number = LavaQuest, .name = "Lava Quest", .icon = "LavaQ", .figure = "lava quest",
   .level = 225, .trucks = 5,
   .slot = 39, .lasts = day, .days = {{16}, {18}, {28}},
   .row = UntilClaimed, .over = newTruck},
  {.number = BonusLevel, .name = "Dirozer Rush", .greyIcon = "SDish", .level = EventFacts::lastKey, .trucks = TruckCount,
   .slot = 41, .lasts = 7 * day, .renews = true},
  {.number = Duel, .name = "Multi Player", .icon = "MultiP", .figure = "MultiPlayer",
   .level = 30, .trucks = 2,
   .slot = 42, .lasts = day, .days = {{15}, {17}, {19}, {24}, {29, 29, Of31Days}, {30, 30, Shorter}},
   .row = UntilClaimed, .over = finished, .prizeNews = "Hurray!! You won the battle, let's Collect REWARDS!!",
   .startNews = true},
  {.number = FoodRush, .name = "Food Rush", .icon = "FoodRush", .figure = "Food Rush_Icon",
   .level = 2, .trucks = 1,
   .slot = 59, .lasts = 3 * hour, .clock = TimeForm::Hours,
   .row = UntilClaimed, .over = finished, .prizeNews = hurray, .startNews = true},
  {.number = FreeRewards, .name = "Free Coins", .icon = "FreeCoins", .greyIcon = "SDish", .level = 5, .trucks = 1,
   .prizeNews = "Wow!! Completed the timer, let's Collect REWARDS!!"},
  {.number = SpinWheel, .name = "Spin", .icon = "Spinner", .greyIcon = "SDish", .level = 5, .trucks = 1,
   .prizeNews = "Hurray!! New Spin Available, let's Spin and Collect REWARDS!!"},
  {.number = MysteryBox, .name = "Mystery Box", .icon = "MystryBox", .greyIcon = "SDish", .prizeNews = wow},
  {.number = DailyTasks, .name = "Daily Task", .icon = "DailyTask", .figure = "Daily Reward Icon",
   .level = 3, .trucks = 1, .prizeNews = hurray},
  {.number = Achievements, .name = "Achievement", .icon = "Achievements", .greyIcon = "SDish",
   .prizeNews = "Wow!! Completed the Achievement, let's Collect REWARDS!!"},
  {.number = Candy, .name = "Lollipop", .icon = "Lollipopup", .greyIcon = "SDish",
   .prizeNews = "let's Collect Lollipop!!"},
  {.number = DailyReward, .name = "Daily Reward", .icon = "DailyReward", .greyIcon = "SDish",
   .prizeNews = "let's Collect Daily REWARDS!!"},
  {.number = GiftOfTheDay, .name = "Gift Of The Day", .icon = "GiftOfDay", .greyIcon = "SDish",
   .prizeNews = "let's Collect Daily Gift of the day!!"},
  {.number = Keys, .name = "Key Collect", .greyIcon = "SDish"},
};
// clang-format on

constexpr bool twoShare(int EventFacts::*number) {
  // The pointer to a member lets one function check either field. Rows are told apart by address,
  // so none is compared with itself. 0 stands for a field not set and may occur often: NewLevel
  // and MiniGame both have no slot and don't clash. Each pair is met twice, which costs only
  // compile time.
  for (const EventFacts& one : list)
    for (const EventFacts& other : list)
      if (&one != &other && one.*number != 0 && one.*number == other.*number) return true;
  return false;
}
// factsOf stops at the first match, so a second row with the same number would never be read,
// while eventsWith would list the event twice.
static_assert(!twoShare(&EventFacts::number), "two rows for one event");
// A new event needs a slot that no other row has. Giving it 7, for example, would clash with
// SignatureDish and stop the build here.
static_assert(!twoShare(&EventFacts::slot), "two events on one clock");
// slot::Last itself is still allowed. CoinHunt has 61, so Last can't be lower than that, and an
// event with a slot beyond Last needs Last raised first. Rows without a slot pass with 0.
static_assert(std::ranges::all_of(list, [](const EventFacts& event) { return event.slot <= slot::Last; }));

// What factsOf gives for a number that has no row. Apart from the grey icon, which many rows use
// too, it has only defaults.
constexpr EventFacts unknown{.greyIcon = "SDish"};

}  // namespace

// The result refers to constant data that lasts for the whole run, so a caller may keep the
// reference, and there is no null to check for.
const EventFacts& factsOf(int event) {
  // Goes through the rows from the top and compares their number field, so the table needn't be
  // sorted by number.
  const auto found = std::ranges::find(list, event, &EventFacts::number);
  return found == std::end(list) ? unknown : *found;
}

// has picks the events, first only orders them: an event named in first that has turns down isn't
// in the result. Since has is a plain function pointer, a lambda given for it can't capture
// anything. An empty first leaves the order of the table.
std::vector<int> eventsWith(bool (*has)(const EventFacts&), std::initializer_list<int> first) {
  std::vector<int> events;
  // Called once for each row, in the order of the table, which the sort below relies on for events
  // that first doesn't name.
  for (const EventFacts& each : list)
    if (has(each)) events.push_back(each.number);
  // Sorts by where each event stands in first. One that isn't there gets the end pointer, which is
  // greater than the others, so it goes behind them, and the stable sort keeps such events in
  // table order. With first = {Dice, Cap}, the list SignatureDish, Dice, Cap becomes Dice, Cap,
  // SignatureDish. Capturing first by value copies only the handle and not its elements, so all
  // the pointers compared lie in the same array.
  std::ranges::stable_sort(events, {}, [first](int event) { return std::ranges::find(first, event); });
  return events;
}
