#pragma once

#include "core/goods/rewards.h"

// A reward for each day in a row on which the player comes, up to a hundred. Every seventh is a chest of two gifts.
constexpr int rewardDays = 100;

bool isDailyRewardWaiting();
int rewardDay();  // whose turn it is, from 0
Gifts dailyReward(int day);

// Uses up the day. Its goods are the caller's to give in the same frame.
Gifts takeDailyReward();
