#pragma once

#include "core/goods/rewards.h"
#include "core/settings.h"

// What a season brings. Each of its three passes has two rewards a stage, and a grand prize that grows beyond the last.
namespace cookPass {

enum Pass { Cook, Gem, Season };
constexpr Pass passes[] = {Cook, Gem, Season};
enum Track { Free, Special };
constexpr int beyond = 31;  // the grand prize is claimed as if it were the free reward of one more stage

const Gifts& reward(Pass pass, Track track, int stage);
void giveCards(Track track, int stage);  // that come with a reward
Gift grandPrize(Pass pass);              // an amount of 0: the last stage isn't reached
Setting<bool> claimed(Pass pass, Track track, int stage);
void forgetClaims();

// All that is reached and not claimed. It counts as claimed from now on: give it, or keep it, in the same frame. Its
// cards are in the album already.
Gifts takeUnclaimed(bool grandPrizes);
void keep(const Gifts& leftovers);  // of a season that is over, until the player comes for them
bool hasKept();
Gifts takeKept();

}  // namespace cookPass
