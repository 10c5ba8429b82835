/*
 * Checks the play-time gifts, which are keyed by their mark; each pairs a list of goods with a
 * list of amounts, matched by position.
 */
#include "core/goods/playtime.h"

#include "tests/game.h"

namespace {

using PlayTimeTest = GameTest;

TEST_F(PlayTimeTest, RewardsFollowTheirMarks) {
  setTimePlayGap();
  getTimePlayRewardList(playTime.TimePlayGapGL);
  const auto& gifts = playTime.TimePlayGiftList_Map;
  EXPECT_EQ(gifts.size(), 13u);
  using Gift = std::pair<std::vector<int>, std::vector<int>>;
  EXPECT_EQ(gifts.at(30), (Gift{{13}, {200}}));
  EXPECT_EQ(gifts.at(90), (Gift{{25}, {3}}));
  EXPECT_EQ(gifts.at(480), (Gift{{25, 22}, {3, 3}}));
}

}  // namespace
