#pragma once

// What tours and lessons point at and wait for, by number: button(take, answer, {}, control::FreeTreasure). Things in
// a kitchen have numbers of their own.
namespace control {

constexpr int rowOf(int event) { return 500 + event; }          // in the list of events; there it is its tag, too
constexpr int startOf(int event) { return 600 + event; }        // on the popup that invites to it
constexpr int buyOf(int booster) { return 1000 + booster; }     // in the shop
constexpr int chooseOf(int booster) { return 2000 + booster; }  // for the level that starts
constexpr int fireOf(int booster) { return 4000 + booster; }    // in the running level

enum {
  Anywhere = 2900,  // no control: a tap goes on wherever it lands

  // ---- on the hub and its maps
  Shop = 3000,
  Candies,
  Cards,
  Happiness,
  SecondLevel,
  SixthLevel,
  LostKeyLevel,

  // ---- on popups
  ShopCross,
  CandyCross,
  TakeCandies,
  HappinessGoal,
  FullDeliveryBox,
  DishWelcomeCross,
  DishSources,
  TreeExplained,
  FirstCap,
  SnowmanOrders,
  SnowmanOrder,
  FreeTreasure,
  CookPassClaim,

  // ---- at the start of a level, and while it is upgraded for it
  LevelStart,  // anywhere
  Play,
  Upgrade,
  FirstItem,
  SecondItem,
  ThirdItem,
  BuyUpgrade,
  LeaveUpgrades,
};

}  // namespace control

// What is taught, when it isn't a dish or a booster. Each kind of screen counts from 1010, and these numbers are saved.
namespace lesson {

enum { Happiness = 1010, FirstLevel, Keys, LostKey };  // tours of the hub; those of its events follow
enum { Upgrades = 1010 };                              // at the start of a level
enum { DoubleCoins = 1010 };                           // when it is won

}  // namespace lesson
