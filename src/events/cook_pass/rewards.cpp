#include "events/cook_pass/rewards.h"

#include <algorithm>

#include "engine/log.h"
#include "events/cook_pass/season.h"
#include "events/kit/prizes.h"
#include "hub/keys.h"

namespace cookPass {

namespace {

// A row for each stage. Of each pass the free reward, then the special one.
const Gifts table[][6] = {
    {{{11, 10}}, {{11, 10}}, {{12, 3}}, {{12, 50}}, {{11, 15}, {22, 1}}, {{11, 15}}},
    {{{23, 1}}, {{3, 2}}, {{12, 3}, {13, 100}}, {{12, 50}}, {{25, 2}}, {{3, 2}}},
    {{{11, 20}, {25, 1}}, {{6, 2}, {2, 2}}, {{12, 3}}, {{12, 50}}, {{11, 15}}, {{6, 2}}},
    {{{23, 1}}, {{1, 2}}, {{12, 3}, {13, 100}}, {{12, 50}}, {{4, 1}}, {{8, 2}}},
    {{{25, 1}}, {{2, 2}}, {{12, 3}}, {{12, 50}}, {{23, 2}}, {{9, 2}}},
    {{{22, 1}}, {{11, 10}, {3, 2}, {1, 2}}, {{12, 3}}, {{12, 50}}, {{6, 1}}, {{8, 2}, {2, 2}}},
    {{{11, 20}}, {{2, 2}}, {{12, 3}, {13, 100}}, {{12, 50}}, {{23, 1}}, {{9, 2}}},
    {{{22, 1}}, {{1, 2}}, {{12, 3}, {13, 100}}, {{12, 50}}, {{25, 1}}, {{8, 2}}},
    {{{25, 1}}, {{6, 2}}, {{12, 3}, {13, 100}}, {{12, 50}}, {{11, 15}}, {{6, 2}}},
    {{{22, 1}}, {{3, 2}}, {{12, 3}, {13, 100}}, {{12, 50}}, {{22, 1}}, {{1, 2}}},
    {{{23, 1}}, {{11, 10}, {6, 2}}, {{12, 3}}, {{12, 50}}, {{9, 1}, {22, 1}}, {{6, 2}}},
    {{{11, 20}}, {{7, 2}}, {{12, 3}, {13, 100}}, {{12, 50}}, {{23, 1}}, {{9, 2}}},
    {{{22, 1}}, {{5, 2}}, {{12, 3}, {13, 100}}, {{12, 50}}, {{25, 1}}, {{2, 2}}},
    {{{23, 1}}, {{7, 2}}, {{12, 3}}, {{12, 50}}, {{11, 20}, {22, 1}}, {{11, 30}, {3, 2}}},
    {{{22, 1}}, {{4, 2}, {1, 2}}, {{12, 3}, {13, 100}}, {{12, 50}}, {{8, 1}}, {{8, 2}}},
    {{{25, 1}}, {{11, 10}, {6, 2}, {3, 2}}, {{12, 3}}, {{12, 50}}, {{9, 1}, {23, 2}}, {{6, 2}, {1, 2}}},
    {{{22, 1}}, {{2, 2}}, {{12, 3}, {13, 100}}, {{12, 50}}, {{25, 1}}, {{9, 2}}},
    {{{11, 20}}, {{7, 2}, {1, 2}}, {{12, 3}}, {{12, 50}}, {{11, 20}}, {{8, 2}}},
    {{{22, 1}}, {{6, 2}}, {{12, 3}, {13, 100}}, {{12, 50}}, {{25, 1}}, {{6, 2}}},
    {{{23, 1}}, {{6, 2}}, {{12, 3}}, {{12, 50}}, {{22, 1}}, {{6, 2}}},
    {{{22, 1}}, {{11, 10}, {3, 2}}, {{12, 3}}, {{12, 50}}, {{6, 1}, {25, 5}}, {{2, 2}}},
    {{{25, 1}}, {{2, 2}}, {{12, 3}}, {{12, 50}}, {{23, 10}}, {{9, 2}}},
    {{{22, 1}}, {{1, 2}}, {{12, 3}, {13, 100}}, {{12, 50}}, {{11, 25}, {25, 5}}, {{11, 45}, {8, 2}}},
    {{{23, 1}}, {{2, 2}}, {{12, 3}, {13, 100}}, {{12, 50}}, {{9, 1}, {22, 5}}, {{9, 2}}},
    {{{11, 25}}, {{6, 2}, {3, 2}}, {{12, 3}}, {{12, 50}}, {{23, 5}}, {{6, 2}}},
    {{{22, 1}}, {{11, 10}}, {{12, 3}}, {{12, 50}}, {{11, 25}, {25, 5}}, {{6, 2}}},
    {{{23, 1}}, {{1, 2}}, {{12, 3}, {13, 100}}, {{12, 50}}, {{22, 5}}, {{8, 2}}},
    {{{25, 1}}, {{3, 2}}, {{12, 3}, {13, 100}}, {{12, 50}}, {{23, 10}}, {{3, 2}}},
    {{{23, 1}}, {{2, 2}}, {{12, 3}}, {{12, 50}}, {{22, 5}}, {{9, 2}}},
    {{{25, 1}}, {{1, 2}}, {{12, 3}, {13, 100}}, {{12, 50}}, {{8, 1}, {23, 5}}, {{8, 2}}},
    {{{11, 30}, {22, 1}},
     {{11, 10}, {1, 2}},
     {{12, 3}},
     {{12, 50}},
     {{9, 1}, {6, 1}, {7, 5}},
     {{11, 60}, {8, 2}, {6, 2}}},
};

constexpr int mostCode = 25;  // of the gifts above
const Settings<int, int> kept{"CPEventUnclaimed%d"};

}  // namespace

const Gifts& reward(Pass pass, Track track, int stage) { return table[stage][2 * pass + track]; }

Gift grandPrize(Pass pass) {
  const int steps = std::max(CP_getEventReachLevel() - lastStage, 0);
  return pass == Gem ? Gift{12, 5 * steps} : Gift{13, 250 * steps};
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
  if (!key::CPEventStarted) return sum;
  const auto take = [&](const Setting<bool>& claim, const Gifts& gifts) {
    if (claim) return;
    claim = true;
    add(sum, gifts);
  };
  const int reached = std::min(CP_getEventReachLevel(), lastStage + 1);
  for (const Pass pass : passes) {
    for (const Track track : {Free, Special})
      for (int stage = 0; stage < reached; ++stage) take(claimed(pass, track, stage), reward(pass, track, stage));
    if (const Gift prize = grandPrize(pass); grandPrizes && prize.amount > 0)
      take(claimed(pass, Free, beyond), {prize});
  }
  return sum;
}

void keep(const Gifts& leftovers) {
  for (const auto& [code, amount] : leftovers) kept(code) += amount;
}

Gifts takeKept() {
  Gifts all;
  for (int code = 1; code <= mostCode; ++code) {
    if (kept(code) > 0) all.push_back({code, kept(code)});
    kept(code) = 0;
  }
  return all;
}

}  // namespace cookPass
