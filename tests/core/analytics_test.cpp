/*
 * Pins the buckets into which amounts and times are sorted for analytics, and the category a
 * player gets from ads watched, purchases and minutes played. The buckets depend on the arguments
 * given here, while the category is worked out from saved counts and the clock, which the test
 * sets before each call.
 */
#include "core/analytics.h"

#include "core/keys.h"
#include "engine/clock.h"
#include "tests/game.h"

namespace {

constexpr double noon = 1764590400;  // where a fresh game's clock stands

using AnalyticsTest = GameTest;

TEST_F(AnalyticsTest, BucketsKeepTheirEdges) {
  struct Case {
    int (*bucket)(int);
    std::vector<std::pair<int, int>> edges;
  };
  // An edge belongs to the bucket below it: 100 coins are still in bucket 1, and 101 are in bucket
  // 2. Pairs on both sides of an edge show at once if a comparison loses its equals sign.
  for (const Case& c : std::vector<Case>{
           {getCoinBucket,
            {{0, 1},
             {100, 1},
             {101, 2},
             {1000, 10},
             {3000, 20},
             {6001, 31},
             {10000, 40},
             {10500, 41},
             {10501, 42},
             {11000, 43}}},
           {getBoosterBucket,
            {{5, 1},
             {6, 2},
             {100, 6},
             {124, 7},
             {125, 8},
             {151, 9},
             {300, 14},
             {1000, 28},
             {11000, 36},
             {15000, 37},
             {28001, 51}}},
           {getDiamondBucket,
            {{125, 7}, {151, 8}, {300, 13}, {1000, 27}, {11001, 36}, {15001, 37}, {28000, 49}, {28001, 50}}},
           {getUpgradeCoinBucket,
            {{0, 0}, {1, 1}, {250, 2}, {3000, 9}, {4000, 10}, {20000, 17}, {20001, 18}, {85000, 30}, {85001, 31}}},
           {getUpgradeDiamondBucket, {{0, 0}, {1000, 27}, {3501, 30}, {4750, 30}, {50000, 30}, {85001, 31}}}})
    for (const auto& [amount, bucket] : c.edges) EXPECT_EQ(c.bucket(amount), bucket) << amount;

  EXPECT_EQ(getTargetBucket(10, 1), 2);
  EXPECT_EQ(getTargetBucket(100, 3), 1);
  for (const auto& [seconds, bucket] :
       std::vector<std::pair<float, int>>{{10, 1}, {10.5f, 2}, {61, 7}, {220, 14}, {221, 15}})
    EXPECT_EQ(getTimeBucket(seconds), bucket) << seconds;
  EXPECT_EQ(getGamePlayTimeBucket(300), 1);
  EXPECT_EQ(getGamePlayTimeBucket(301), 2);
  EXPECT_EQ(getLevelPlayTimeBucket(61), 2);
}

TEST_F(AnalyticsTest, PlayersAreSortedByAdsPurchasesAndTime) {
  struct Case {
    int ads, purchases, minutes, category;
  };
  // The start of play is taken while the clock stands at noon. Each case then freezes it at noon
  // plus its minutes, so 24 minutes means exactly 1440 seconds played.
  setGamePlayStarTime();
  // Category 1 is the most active and 0 means nothing stands out. One purchase, 25 ads or 59
  // minutes give 1; 20, 15, 10 and 5 ads give 2 to 5; and with no ads or purchases, 24 minutes are
  // enough for 5 but 10 are not.
  for (const Case& c : {Case{0, 0, 10, 0},
                        {0, 1, 10, 1},
                        {25, 0, 10, 1},
                        {20, 0, 10, 2},
                        {15, 0, 10, 3},
                        {10, 0, 10, 4},
                        {5, 0, 10, 5},
                        {0, 0, 24, 5},
                        {0, 0, 34, 4},
                        {0, 0, 44, 3},
                        {0, 0, 54, 2},
                        {0, 0, 59, 1}}) {
    key::UserSessionWatchAdCount = c.ads;
    key::UserInPurchaseCount = c.purchases;
    sysclock::freeze(noon + c.minutes * 60);
    setAdUserPlayerEvent();
    EXPECT_EQ(key::WhichAdUserFirebaseEvent, c.category) << c.ads << " " << c.minutes;
  }
  // The last case of the loop ended in category 1, which gives the event its number.
  EXPECT_EQ(key::AdUserCategoryEvent.get(), "AdUser_Player_1");
}

}  // namespace
