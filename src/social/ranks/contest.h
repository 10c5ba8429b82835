#pragma once

#include <string>
#include <vector>

#include "core/goods/rewards.h"
#include "core/goods/timers.h"
#include "events/kit/rivals.h"

// The weekly contest: a point for each won level, among ten players, from Sunday to Sunday. It wants a sign-in to the
// social network.
namespace contest {
constexpr int slot = ::slot::WeeklyContest, week = 7 * 86400;
}

void activateWeeklyContest(bool newGroup);       // starts this week, unless one runs or nobody is signed in
std::string WeeklyEventGetLvlGrpNumberToJoin();  // "me,anna,bert,": friends first, then team mates, then anybody
int WeeklyGetScore();
bool IsUserFirstFBLoginDone();  // to the social network, at some time

// The player's group, the best first; who isn't known yet is asked for. Once the week is over it stays as it is.
std::vector<Racer> weeklyRanking();
int weeklyPlace();             // of this player, from 1; 0: not among them
Gifts weeklyPrize(int place);  // none beyond the third
bool isWeekOver();             // and its prize waits, once all scores are there
Gifts claimWeek();             // that prize, once: the next week begins. Give it in the same frame
