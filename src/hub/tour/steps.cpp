/*
 * Holds the script of each guided tour as plain data: which control a step waits for, what is said
 * and how the hole and the hand are placed. Small builders make the steps, so that a plan reads as
 * a sequence, and tourPlans() gathers them in one static table. The tour's runner finds a plan by
 * its id and walks through its steps from first to last. Nothing here checks that a step's control
 * exists; the runner skips a step whose control stays away.
 */
#include "hub/tour/steps.h"

#include <algorithm>

#include "core/events.h"
#include "core/goods/boosters.h"
#include "core/ui/controls.h"

namespace {

// Leaves waitsFor at its default: the runner works out the row's identity from the plan's event,
// so this step belongs only in plans that have one.
TourStep row(const char* words, Scale hole = {0.8f, 0.5f}) {
  return {.place = TourStep::Row, .words = words, .hole = hole};
}
// The identity in waitsFor serves twice: the runner looks for the control by it, and screens
// compare it to know which button the tour is waiting for. Without words there is no bubble, just
// the hole and the hand.
TourStep tap(int waitsFor, const char* words = "", Scale hole = 0.5f, Vec2 hand = {}, int turn = -1) {
  return {.place = TourStep::Control, .waitsFor = waitsFor, .words = words, .hole = hole, .hand = hand, .turn = turn};
}
// The identity tells whether the sign can be tapped, while the level tells where on the map the
// hint points. They have to mean the same sign.
TourStep sign(int waitsFor, int level) { return {.place = TourStep::Sign, .waitsFor = waitsFor, .level = level}; }
// Needs no control, so it is shown without any search and a tap anywhere leads on.
TourStep say(const char* words, Vec2 at = {768, 320}) {
  return {.place = TourStep::Anywhere, .words = words, .at = at};
}
// With the default identity the tour rests until a screen calls for the next step. With a
// control's identity it also goes on by itself once that control has been out of reach for about
// two seconds.
TourStep unseen(int waitsFor = control::Anywhere) { return {.place = TourStep::Unseen, .waitsFor = waitsFor}; }
// Works only as the first step, with exactly two shop steps behind it: the runner gives the
// booster away and jumps to index 3. In the plan of NoBurn that passes over buy() and leaveShop()
// and lands on the button that chooses the booster.
TourStep present() { return {.place = TourStep::Present}; }
// Takes the step by value and returns the changed copy, so it can wrap any of the builders above.
TourStep flying(TourStep step) {
  step.flies = true;
  return step;
}

// ---- in the shop and at the level start
TourStep shopButton() { return flying(tap(control::Shop)); }
// The identity is made from the booster, so the same step fits each booster's card in the shop.
TourStep buy(int booster) { return tap(control::buyOf(booster), "", {0.8f, 0.4f}, {40, -5}); }
// ShopCross is more than a place to point at: when a booster's tour waits for it,
// RZUI_TopPanel::HintCallback() opens the truck where the booster is unlocked. The steps that
// follow rely on that level start.
TourStep leaveShop() { return tap(control::ShopCross, "", 0.5f, {-10, -5}); }
// The wider hole, such as {1.7, 0.6}, is for plans that need more room around the button; hand and
// turn stay the same.
TourStep play(Scale hole = {1.5f, 0.5f}) { return tap(control::Play, "", hole, {55, -5}, -20); }

// Holes for the long buttons of events and popups; they differ only in width.
constexpr Scale wide{1, 0.5f}, wider{1.2f, 0.5f};
constexpr const char* start = "Start Playing The New Event!";

}  // namespace

// An id is both the key for tourPlan() and the key under which the player's save remembers that a
// tour was shown. Changing one makes the tour appear again, and of two equal ids only the first
// would be found. The order matters as well: when several events are due at once, the earlier plan
// is started and the later ones wait for their turn. A plan with event 0 does not come due through
// this table; it has to be started by its id.
const std::vector<TourPlan>& tourPlans() {
  using namespace booster;
  // Built once and left unchanged, because the runner keeps a pointer to the plan and its timers
  // keep references to single steps. Steps are taken strictly in order, so one that needs an open
  // popup must stand behind the step that opens it. The dish event shows this: the start button
  // comes first, then an unseen step while the welcome popup gets ready, then the popup's cross,
  // and last a button that can be reached once the popup has gone.
  static const std::vector<TourPlan> all = {
      // ---- boosters
      {InstaCook,
       0,
       {flying(present()), buy(InstaCook), leaveShop(),
        tap(control::chooseOf(InstaCook), "InstaCook Booster! It will cook food instantly!", 0.5f, {20, 20}, -40),
        play()}},
      {NoBurn,
       0,
       {present(), buy(NoBurn), leaveShop(),
        tap(control::chooseOf(NoBurn), "Let's use BURN PROOF Booster! Impossible to burn a dish with it!", 0.75f,
            {0, 10}, -40),
        play({1.7f, 0.6f})}},
      {DoubleCoin,
       0,
       {present(), buy(DoubleCoin), leaveShop(),
        tap(control::chooseOf(DoubleCoin), "Let's use DOUBLE COIN Booster, to DOUBLE every coin you earn!", 0.75f,
            {0, 10}, -40),
        play({1.7f, 0.6f})}},
      {InstaServe, 0, {shopButton(), buy(InstaServe), leaveShop(), play()}},
      {MagicServe, 0, {shopButton(), buy(MagicServe), leaveShop(), play()}},
      {Candy,
       0,
       {flying(tap(control::Candies, "Lollipops will help you to increase 'Waiting Time' of your customer", 0.6f)),
        tap(control::TakeCandies, "", {2, 0.5f}, {60, 15}), tap(control::CandyCross), play({1.1f, 0.5f})}},
      {AutoServe,
       0,
       {flying(present()), buy(AutoServe), leaveShop(),
        tap(control::chooseOf(AutoServe), "AutoServe Booster! It will Serve Order automatically!", 0.5f, {20, 20}, -40),
        play()}},

      // ---- levels and keys
      {lesson::Happiness,
       0,
       {flying(say("We want you to be happy and have fun in life!", {568, 320})), tap(control::Happiness, "", 0.6f),
        say("100 coins for each activity!", {568, 451}), tap(control::HappinessGoal, "", 0.8f)}},
      {lesson::FirstLevel, 0, {sign(control::SecondLevel, 2), tap(control::Play, "", {1.5f, 0.5f}, {50, 0})}},
      {lesson::Keys,
       0,
       {say("KEYS are required to unlock New levels", {568, 320}), sign(control::SixthLevel, 6),
        tap(control::Play, "", wide)}},
      {lesson::LostKey,
       0,
       {say("Play levels to collect the keys and earn more coins!", {568, 320}), sign(control::LostKeyLevel, 0),
        tap(control::Play, "Replay level until you get the key!", wide)}},

      // ---- events
      {1014,
       event::DeliveryBox,
       {row("Hi! it's Chef with special delivery!"), say("Find tickets while playing!"),
        say("Collect enough tickets to open Bag!"), say("Keep finding tickets to open bags and earn rewards!"),
        tap(control::FullDeliveryBox, "Collect rewards!", wide)}},
      {1015,
       event::Tournament,
       {row("Hi! it's Chef tournament, join it and earn rewards!"),
        say("Serve customers to win The Tournament and earn prizes!"),
        tap(control::startOf(event::Tournament),
            "join the tournament and stay at top of the leaderboard by playing more levels!", wide),
        row("Now you can see your position in the leaderboard!")}},
      {1016,
       event::SignatureDish,
       {row("Hi! it's Signature Dish Event!"), say("Welcome to the Signature Dish event!"),
        tap(control::startOf(event::SignatureDish), "Complete all the steps and earn amazing rewards!", wide),
        unseen(control::DishWelcomeCross), tap(control::DishWelcomeCross, "", 0.6f),
        tap(control::DishSources, "", 0.6f)}},
      {1017,
       event::Tree,
       {row("Hi! Christmas Event Unlocked!"),
        say("Welcome to Christmas Event, Complete Christmas Tree and get amazing rewards!"),
        tap(control::startOf(event::Tree),
            "Start event and play as much as levels and get Card to Complete Christmas Tree!", wide),
        unseen(), tap(control::TreeExplained)}},
      {1018,
       event::Dice,
       {row("Hi! Roll The Dice Event Unlocked!"), unseen(),
        say("You must have enough Spoons to Roll The Dice, You can earn it by playing levels."),
        tap(control::startOf(event::Dice), "Now roll the dice and get amazing rewards.", wide)}},
      {1019,
       event::Cap,
       {row("Hi! New Event Unlocked!"),
        tap(control::startOf(event::Cap), "Start Playing The New Event! You Will Get One Free Play Everyday.", wide),
        unseen(control::LevelStart),
        say("Play until the jackpot level and earn amazing rewards. Stay away from empty cap to reach at jackpot "
            "level."),
        tap(control::FirstCap, "Pick Any One Cap And Earn Amazing Rewards!", {1, 0.8f})}},
      {1020,
       event::Market,
       {row("Hi! Snowman Event Unlocked!"), tap(control::startOf(event::Market), start, wide),
        tap(control::SnowmanOrders), unseen(),
        tap(control::SnowmanOrder, "Tap On The Order And Make The Snowman!", 1)}},
      {1021, event::EndlessTreasure, {row("Hi! Endless Event Unlocked!"), tap(control::FreeTreasure, "", wide)}},
      {1022,
       event::CookPass,
       {row("Hi! Cook Pass Event Unlocked!"), tap(control::startOf(event::CookPass), start, wider),
        tap(control::CookPassClaim, "", {0.7f, 0.5f})}},
      {1023,
       event::ChefFortune,
       {row("Hi! Chef's Fortune Event Unlocked!"),
        say("Welcome to Chef's Fortune Event, Achieve the target and get amazing rewards!")}},
      {1024, event::CarRace, {row("Hi! Car Race Event Unlocked!")}},
      {1025, event::TeamTreasure, {row("Hi! it's Team Treasure, Participate in it and earn rewards!")}},
      {1026,
       event::DishHarvest,
       {tap(control::rowOf(event::DishHarvest), "Hi! Dish Harvest Event Unlocked!", {1.6f, 0.5f}, {60, -15}, -20),
        tap(control::startOf(event::DishHarvest), start, wide, {50, 0})}},
      {1027, event::CookingHarvest, {row("Hi! Dirozer Harvest Event Unlocked!", {1.6f, 0.5f})}},
      {1028, event::KeyLeague, {row("Hi! Key League Event Unlocked!")}},
      {1029,
       event::BoosterRush,
       {row("Hi! Booster Rush Event Unlocked!"),
        say("Welcome to Booster Rush Event, Beat levels on you first try and achieve target to get amazing "
            "rewards!")}},
      {1030, event::SpringSeason, {row("Hi! Spring Season Event Unlocked!")}},
      {1031, event::LikeFever, {row("Hi! Like Fever Event Unlocked!")}},
      {1032, event::TeamTournament, {row("Hi! it's Team tournament, join it and earn rewards!")}},
      {1035, 0, {tap(control::Cards, "Hi! New Event Unlocked!")}},
      {1036,
       event::TeamQuest,
       {row("Hi! Team Quest Event Unlocked!"), unseen(),
        say("Welcome to Team Quest, Select and complete quest to earn rewards!", {568, 320})}},
      {1037,
       event::LavaQuest,
       {row("Hi! Lava Quest Event Unlocked!"), tap(control::startOf(event::LavaQuest), start, wider)}},
      {1038, event::Duel, {row("Hi! Multi Player Event Unlocked!"), tap(control::startOf(event::Duel), start, wider)}},
      {1039, event::FoodRush, {row("Hi! Food Rush Event Unlocked!")}},
  };
  return all;
}

const TourPlan* tourPlan(int id) {
  // Searches from the front by the id member. The pointer goes into the static table and so stays
  // valid; callers have to expect null for an id without a plan.
  const auto found = std::ranges::find(tourPlans(), id, &TourPlan::id);
  return found == tourPlans().end() ? nullptr : &*found;
}
