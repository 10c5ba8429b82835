#include "events/cook_pass/rewards.h"

#include <algorithm>

#include "engine/format.h"
#include "events/cook_pass/season.h"
#include "events/kit/prizes.h"
#include "events/services.h"

using namespace goods;

namespace cookPass {

namespace {

// A row for each stage. Of each pass the free reward, then the special one.
// clang-format off
const Gifts table[][6] = {
    {{{InfiniteLives, 10}}, {{InfiniteLives, 10}}, {{Diamonds, 3}}, {{Diamonds, 50}},
     {{InfiniteLives, 15}, {InfiniteInstaCook, 1}}, {{InfiniteLives, 15}}},
    {{{InfiniteNoBurn, 1}}, {{ExtraChance, 2}}, {{Diamonds, 3}, {Coins, 100}}, {{Diamonds, 50}},
     {{InfiniteAutoServe, 2}}, {{ExtraChance, 2}}},
    {{{InfiniteLives, 20}, {InfiniteAutoServe, 1}}, {{DoubleCoin, 2}, {ExtraTime, 2}}, {{Diamonds, 3}},
     {{Diamonds, 50}}, {{InfiniteLives, 15}}, {{DoubleCoin, 2}}},
    {{{InfiniteNoBurn, 1}}, {{ExtraCustomer, 2}}, {{Diamonds, 3}, {Coins, 100}}, {{Diamonds, 50}}, {{InstaCook, 1}},
     {{InstaServe, 2}}},
    {{{InfiniteAutoServe, 1}}, {{ExtraTime, 2}}, {{Diamonds, 3}}, {{Diamonds, 50}}, {{InfiniteNoBurn, 2}},
     {{MagicServe, 2}}},
    {{{InfiniteInstaCook, 1}}, {{InfiniteLives, 10}, {ExtraChance, 2}, {ExtraCustomer, 2}}, {{Diamonds, 3}},
     {{Diamonds, 50}}, {{DoubleCoin, 1}}, {{InstaServe, 2}, {ExtraTime, 2}}},
    {{{InfiniteLives, 20}}, {{ExtraTime, 2}}, {{Diamonds, 3}, {Coins, 100}}, {{Diamonds, 50}}, {{InfiniteNoBurn, 1}},
     {{MagicServe, 2}}},
    {{{InfiniteInstaCook, 1}}, {{ExtraCustomer, 2}}, {{Diamonds, 3}, {Coins, 100}}, {{Diamonds, 50}},
     {{InfiniteAutoServe, 1}}, {{InstaServe, 2}}},
    {{{InfiniteAutoServe, 1}}, {{DoubleCoin, 2}}, {{Diamonds, 3}, {Coins, 100}}, {{Diamonds, 50}},
     {{InfiniteLives, 15}}, {{DoubleCoin, 2}}},
    {{{InfiniteInstaCook, 1}}, {{ExtraChance, 2}}, {{Diamonds, 3}, {Coins, 100}}, {{Diamonds, 50}},
     {{InfiniteInstaCook, 1}}, {{ExtraCustomer, 2}}},
    {{{InfiniteNoBurn, 1}}, {{InfiniteLives, 10}, {DoubleCoin, 2}}, {{Diamonds, 3}}, {{Diamonds, 50}},
     {{MagicServe, 1}, {InfiniteInstaCook, 1}}, {{DoubleCoin, 2}}},
    {{{InfiniteLives, 20}}, {{AutoServe, 2}}, {{Diamonds, 3}, {Coins, 100}}, {{Diamonds, 50}}, {{InfiniteNoBurn, 1}},
     {{MagicServe, 2}}},
    {{{InfiniteInstaCook, 1}}, {{NoBurn, 2}}, {{Diamonds, 3}, {Coins, 100}}, {{Diamonds, 50}},
     {{InfiniteAutoServe, 1}}, {{ExtraTime, 2}}},
    {{{InfiniteNoBurn, 1}}, {{AutoServe, 2}}, {{Diamonds, 3}}, {{Diamonds, 50}},
     {{InfiniteLives, 20}, {InfiniteInstaCook, 1}}, {{InfiniteLives, 30}, {ExtraChance, 2}}},
    {{{InfiniteInstaCook, 1}}, {{InstaCook, 2}, {ExtraCustomer, 2}}, {{Diamonds, 3}, {Coins, 100}}, {{Diamonds, 50}},
     {{InstaServe, 1}}, {{InstaServe, 2}}},
    {{{InfiniteAutoServe, 1}}, {{InfiniteLives, 10}, {DoubleCoin, 2}, {ExtraChance, 2}}, {{Diamonds, 3}},
     {{Diamonds, 50}}, {{MagicServe, 1}, {InfiniteNoBurn, 2}}, {{DoubleCoin, 2}, {ExtraCustomer, 2}}},
    {{{InfiniteInstaCook, 1}}, {{ExtraTime, 2}}, {{Diamonds, 3}, {Coins, 100}}, {{Diamonds, 50}},
     {{InfiniteAutoServe, 1}}, {{MagicServe, 2}}},
    {{{InfiniteLives, 20}}, {{AutoServe, 2}, {ExtraCustomer, 2}}, {{Diamonds, 3}}, {{Diamonds, 50}},
     {{InfiniteLives, 20}}, {{InstaServe, 2}}},
    {{{InfiniteInstaCook, 1}}, {{DoubleCoin, 2}}, {{Diamonds, 3}, {Coins, 100}}, {{Diamonds, 50}},
     {{InfiniteAutoServe, 1}}, {{DoubleCoin, 2}}},
    {{{InfiniteNoBurn, 1}}, {{DoubleCoin, 2}}, {{Diamonds, 3}}, {{Diamonds, 50}}, {{InfiniteInstaCook, 1}},
     {{DoubleCoin, 2}}},
    {{{InfiniteInstaCook, 1}}, {{InfiniteLives, 10}, {ExtraChance, 2}}, {{Diamonds, 3}}, {{Diamonds, 50}},
     {{DoubleCoin, 1}, {InfiniteAutoServe, 5}}, {{ExtraTime, 2}}},
    {{{InfiniteAutoServe, 1}}, {{ExtraTime, 2}}, {{Diamonds, 3}}, {{Diamonds, 50}}, {{InfiniteNoBurn, 10}},
     {{MagicServe, 2}}},
    {{{InfiniteInstaCook, 1}}, {{ExtraCustomer, 2}}, {{Diamonds, 3}, {Coins, 100}}, {{Diamonds, 50}},
     {{InfiniteLives, 25}, {InfiniteAutoServe, 5}}, {{InfiniteLives, 45}, {InstaServe, 2}}},
    {{{InfiniteNoBurn, 1}}, {{ExtraTime, 2}}, {{Diamonds, 3}, {Coins, 100}}, {{Diamonds, 50}},
     {{MagicServe, 1}, {InfiniteInstaCook, 5}}, {{MagicServe, 2}}},
    {{{InfiniteLives, 25}}, {{DoubleCoin, 2}, {ExtraChance, 2}}, {{Diamonds, 3}}, {{Diamonds, 50}},
     {{InfiniteNoBurn, 5}}, {{DoubleCoin, 2}}},
    {{{InfiniteInstaCook, 1}}, {{InfiniteLives, 10}}, {{Diamonds, 3}}, {{Diamonds, 50}},
     {{InfiniteLives, 25}, {InfiniteAutoServe, 5}}, {{DoubleCoin, 2}}},
    {{{InfiniteNoBurn, 1}}, {{ExtraCustomer, 2}}, {{Diamonds, 3}, {Coins, 100}}, {{Diamonds, 50}},
     {{InfiniteInstaCook, 5}}, {{InstaServe, 2}}},
    {{{InfiniteAutoServe, 1}}, {{ExtraChance, 2}}, {{Diamonds, 3}, {Coins, 100}}, {{Diamonds, 50}},
     {{InfiniteNoBurn, 10}}, {{ExtraChance, 2}}},
    {{{InfiniteNoBurn, 1}}, {{ExtraTime, 2}}, {{Diamonds, 3}}, {{Diamonds, 50}}, {{InfiniteInstaCook, 5}},
     {{MagicServe, 2}}},
    {{{InfiniteAutoServe, 1}}, {{ExtraCustomer, 2}}, {{Diamonds, 3}, {Coins, 100}}, {{Diamonds, 50}},
     {{InstaServe, 1}, {InfiniteNoBurn, 5}}, {{InstaServe, 2}}},
    {{{InfiniteLives, 30}, {InfiniteInstaCook, 1}}, {{InfiniteLives, 10}, {ExtraCustomer, 2}}, {{Diamonds, 3}},
     {{Diamonds, 50}}, {{MagicServe, 1}, {DoubleCoin, 1}, {AutoServe, 5}},
     {{InfiniteLives, 60}, {InstaServe, 2}, {DoubleCoin, 2}}},
};
// clang-format on

// Some rewards bring cards, too, whatever the pass.
struct Extra {
  Track track;
  int stage;
  void (*give)(int count);
  int count;
};
constexpr Extra extras[] = {
    {Free, 5, CCEvent_GenerateRandomCard, 2},     {Free, 15, CCEvent_INCWildCardToken, 20},
    {Free, 20, CCEvent_GenerateRandomCard, 4},    {Free, 30, CCEvent_INCWildCard, 1},
    {Special, 5, CCEvent_GenerateRandomCard, 4},  {Special, 10, CCEvent_INCWildCardToken, 40},
    {Special, 20, CCEvent_GenerateRandomCard, 6}, {Special, 30, CCEvent_INCWildCard, 1},
};

constexpr int mostCode = 25;  // of the gifts above
const Settings<int, int> kept{"CPEventUnclaimed%d", anyCount};

}  // namespace

const Gifts& reward(Pass pass, Track track, int stage) { return table[stage][2 * pass + track]; }

void giveCards(Track track, int stage) {
  for (const Extra& extra : extras)
    if (extra.track == track && extra.stage == stage) extra.give(extra.count);
}

Gift grandPrize(Pass pass) {
  const int steps = std::max(CP_getEventReachLevel() - lastStage, 0);
  return pass == Gem ? Gift{Diamonds, 5 * steps} : Gift{Coins, 250 * steps};
}

Setting<bool> claimed(Pass pass, Track track, int stage) {
  constexpr const char* names[] = {"CPEvent", "CPGemEvent", "CPSeasonEvent"};
  return {format("%s%sRewardClaim%d", names[pass], track == Free ? "Free" : "Special", stage)};
}

void forgetClaims() {
  for (const Pass pass : passes)
    for (const Track track : {Free, Special})
      for (int stage = 0; stage <= beyond; ++stage) claimed(pass, track, stage) = false;
}

// ---- what the player left behind

Gifts takeUnclaimed(bool grandPrizes) {
  Gifts sum;
  const auto take = [&](const Setting<bool>& claim, const Gifts& gifts) {
    if (claim) return false;
    claim = true;
    add(sum, gifts);
    return true;
  };
  const int reached = std::min(CP_getEventReachLevel(), lastStage + 1);
  for (const Pass pass : passes) {
    for (const Track track : {Free, Special})
      for (int stage = track == Special ? 1 : 0; stage < reached; ++stage)  // the first special one is the pass itself
        if (take(claimed(pass, track, stage), reward(pass, track, stage))) giveCards(track, stage);
    if (const Gift prize = grandPrize(pass); grandPrizes && prize.amount > 0)
      take(claimed(pass, Free, beyond), {prize});
  }
  return sum;
}

void keep(const Gifts& leftovers) {
  for (const auto& [code, amount] : leftovers) kept(code) += amount;
}

bool hasKept() {
  for (int code = 1; code <= mostCode; ++code)
    if (kept(code) > 0) return true;
  return false;
}

Gifts takeKept() {
  Gifts all;
  for (int code = 1; code <= mostCode; ++code) {
    if (kept(code) > 0) all.push_back({Code(code), kept(code)});
    kept(code) = 0;
  }
  return all;
}

}  // namespace cookPass
