/*
 * Answers, for an event's number, with the words, pictures and arrows that explain it. Most events
 * are plain rows of a table and are handed out as copies. The coin hunt is put together from its
 * saved day, and the cooking harvest gets the words of its second step from the current target. An
 * event that isn't known gives an explanation without steps, which the callers in popup.cpp take
 * as a sign to show nothing.
 */
#include "hub/how_to_play/explanations.h"

#include <algorithm>

#include "core/events.h"
#include "core/keys.h"
#include "engine/log.h"
#include "events/services.h"

namespace {

// Built at the first call and kept. Each row holds the event, the start of its picture names, the
// steps and the arrows. The order of the steps matters twice: it numbers the pictures, and
// decorate in popup.cpp reaches for certain steps by index, such as the second one of the tree and
// the third of the lava quest. The play time row has two arrows for two steps, since its second
// arrow leads back.
const std::vector<Explanation>& table() {
  static const std::vector<Explanation> all = {
      {event::DeliveryBox,
       "DeliveryBE_HintPic",
       {{"Serve Customers", {200, 210}}, {"Earn Tickets", {599, 470}}, {"Open Delivery Box", {950, 219}}},
       {{{280, 430}, 0}, {{900, 390}, 85}}},
      {event::Tree,
       "BPE_HintPic",
       {{"Serve Customers", {190, 196}}, {"Make Christmas Tree", {569, 442}}, {"Win Amazing Rewards", {953, 209}}},
       {{{299, 390}, 0}, {{812, 401}, 85}}},
      {event::Dice,
       "RDE_HintPic",
       {{"Complete Any Level", {189, 196}},
        {"Collect Spoon", {370, 482}},
        {"Roll The Dice", {803, 483}},
        {"Win Amazing Rewards", {972, 206}}},
       {{{218, 349}, -10}, {{541, 491}, 40}, {{958, 332}, 110}}},
      {event::Cap,
       "PPE_HintPic",
       {{"Pick a Cap", {200, 220}}, {"Try not to find the bunny", {568, 480}}, {"Earn rewards!", {950, 235}}},
       {{{280, 430}, 0}, {{850, 410}, 85}}},
      {event::Market,
       "MEvent_HintPic",
       {{"Serve Customers", {222, 208}}, {"Make Snowman", {545, 425}}, {"Win Amazing Rewards", {947, 218}}},
       {{{298, 388}, 0}, {{812, 394}, 85}}},
      {event::CookPass,
       "CPE_HintPic",
       {{"Beat Level", {190, 195}}, {"Achieve Target", {576, 440}}, {"Get Rewards!", {952, 209}}},
       {{{300, 390}, 0}, {{811, 403}, 85}}},
      {event::ChefFortune,
       "CFEvent_HintPic",
       {{"Serve Customers", {220, 252}}, {"Achieve Target", {572, 477}}, {"Win Amazing Rewards!", {888, 245}}},
       {{{355, 428}, 0}, {{800, 406}, 85}}},
      {event::CarRace,
       "CREvent_HintPic",
       {{"Beat Levels", {189, 196}}, {"Win The Race", {563, 441}}, {"Win Amazing Rewards!", {948, 199}}},
       {{{225, 390}, 0}, {{908, 401}, 85}}},
      {event::TeamTreasure,
       "TTSE_HintPic",
       {{"Beat Level", {244, 254}}, {"Collect Enough Star", {568, 472}}, {"Get Rewards!", {949, 189}}},
       {{{300, 390}, 0}, {{812, 401}, 85}}},
      {event::DishHarvest,
       "DHE_HintPic",
       {{"Beat Levels", {190, 196}}, {"Collect Dishes", {587, 483}}, {"Win Amazing Rewards", {957, 188}}},
       {{{301, 391}, 0}, {{812, 402}, 85}}},
      {event::KeyLeague,
       "KLEvent_HintPic",
       {{"Beat Levels", {204, 209}}, {"Earn Keys", {565, 441}}, {"Win Amazing Rewards!", {946, 188}}},
       {{{300, 390}, 0}, {{812, 401}, 85}}},
      {event::CookingHarvest,
       "DHE_HintPic",
       {{"Beat Levels", {190, 196}}, {"Collect Dishes", {587, 483}}, {"Win Amazing Rewards", {957, 188}}},
       {{{301, 391}, 0}, {{812, 402}, 85}}},
      {event::SpringSeason,
       "SSEvent_HintPic",
       {{"Activate Spring Leaf", {204, 209}},
        {"Use Boosters To Collect Leaves", {568, 452}},
        {"Win Amazing Rewards!", {946, 199}}},
       {{{300, 390}, 0}, {{812, 401}, 85}}},
      {event::LikeFever,
       "LFEvent_HintPic",
       {{"Beat Levels", {180, 200}}, {"Collect Likes", {559, 446}}, {"Win Amazing Rewards!", {951, 185}}},
       {{{300, 390}, 0}, {{812, 401}, 85}}},
      {event::Cards,
       "CCE_HintPic",
       {{"Collect card from Events and Chests!", {165, 210}},
        {"Complete Sets!", {568, 447}},
        {"Claim Rewards!", {962, 201}}},
       {{{300, 390}, 0}, {{812, 400}, 85}}},
      {event::WeeklyContest,
       "FB_WKHint",
       {{"Beat Levels", {189, 196}}, {"Take The Lead!", {563, 441}}, {"Get Rewards", {940, 219}}},
       {{{225, 390}, 0}, {{908, 401}, 85}}},
      {event::PlayTime,
       "TLV_PlayTimeHint",
       {{"Play Continue", {231, 336}}, {"Win Amazing Price", {918, 341}}},
       {{{571, 463}, 45}, {{566, 169}, 225}}},
      {event::TeamQuest,
       "TeamQuest_HintPic",
       {{"Choose your Quest!", {237, 230}}, {"Achieve your goal!", {568, 407}}, {"Get Rewards!", {930, 227}}},
       {{{360, 390}, 0}, {{775, 380}, 85}}},
      {event::LavaQuest,
       "LavaQuest_HintPic",
       {{"Start With 200 Players!", {199, 200}}, {"Beat levels!", {571, 442}}, {"Win Amazing Rewards!", {940, 196}}},
       {{{300, 391}, 0}, {{811, 402}, 85}}},
      {event::BonusLevel,
       "BonusEvent_HintPic",
       {{"Beat Levels", {190, 196}}, {"Earn Trophy", {565, 441}}, {"Win Amazing Rewards!", {957, 188}}},
       {{{300, 390}, 0}, {{812, 401}, 85}}},
      {event::FoodRush,
       "FoodRushEvent_HintPic",
       {{"Beat Levels", {191, 200}}, {"Serve Customers", {568, 447}}, {"Win Amazing Rewards", {958, 200}}},
       {{{308, 398}, 0}, {{802, 394}, 85}}},
      {event::Keys,
       "UiTopKey_HintPic",
       {{"Serve Customers", {236, 251}}, {"Beat Levels", {568, 450}}, {"Earn Keys", {889, 239}}},
       {{{280, 430}, 0}, {{840, 398}, 100}}},
  };
  return all;
}

// Seven days, seven ways to find what it hunts.
Explanation coinHunt() {
  // Picks one of three layouts: day 0, days 4 to 6, and the rest. In each of them the target is
  // the last step but one, because showTarget in popup.cpp puts its count there.
  const int day = key::CoinHuntWhichDay;
  const std::string name = "CoinHuntEvent_HintPic", first = name + "0.png";
  const std::string found = format("CoinHunt_TargetSmallIcon_Day%d.png", day);
  const char *target = "Achieve Target", *rewards = "Win Amazing Rewards";
  // Just three steps, so the later two name their pictures: by their index they would get 1 and 2
  // instead of 2 and 3.
  if (day == 0)
    return {event::CoinHunt,
            name,
            {{"Beat Levels", {190, 196}}, {target, {585, 484}, name + "2.png"}, {rewards, {982, 212}, name + "3.png"}},
            {{{219, 347}, -10}, {{957, 331}, 105}}};
  // The day's own way to play comes first, so day 5 gives "Use No Burn Booster" with the icon of
  // Day5. Beating levels moves to second place and has to name picture 0 itself. The last two
  // steps get 2 and 3 by their index.
  if (day >= 4 && day <= 6) {
    const char* ways[] = {"Use Insta Serve Booster", "Use No Burn Booster", "Serve Customers"};
    return {event::CoinHunt,
            name,
            {{ways[day - 4], {248, 150}, found, 1.2f},
             {"Beat Levels", {378, 464}, first, 0.9f},
             {target, {827, 466}},
             {rewards, {982, 212}}},
            {{{220, 346}, -15}, {{570, 493}, 45}, {{959, 332}, 110}}};
  }
  // Days 1 to 3 come here, and so does a number outside the week, which hunts coins. The second
  // step shows the day's icon; the other three take their pictures by index.
  const char* finds = day == 2 ? "Earn Dishes" : day == 3 ? "Earn Likes" : "Earn Coins";
  return {event::CoinHunt,
          name,
          {{"Play Levels", {190, 196}}, {finds, {379, 478}, found, 1.2f}, {target, {827, 466}}, {rewards, {982, 212}}},
          {{{220, 347}, -15}, {{571, 491}, 40}, {{959, 331}, 110}}};
}

const char* harvestOf(int target) {
  constexpr const char* words[] = {"Collect Dishes", "Collect Coins",  "Serve Customers",
                                   "Collect Combos", "Collect Combos", "Collect Combos"};
  // A target outside 0 to 5 falls back to the dishes: 2 gives "Serve Customers", 7 gives "Collect
  // Dishes".
  return words[target >= 0 && target < int(std::size(words)) ? target : 0];
}

}  // namespace

Explanation explanationOf(int event) {
  // Comes before the search, as the table has no row for the coin hunt.
  if (event == event::CoinHunt) return coinHunt();
  const auto found = std::ranges::find(table(), event, &Explanation::event);
  if (found == table().end()) return {};
  // A copy, so that new words for the harvest don't change the table that later calls read.
  Explanation explanation = *found;
  // Asked again at every call, so the words follow the target of the moment. The row must keep its
  // collecting step in second place.
  if (event == event::CookingHarvest) explanation.steps[1].words = harvestOf(CHEvent_getLevelWiseWhichTarget());
  return explanation;
}
