/*
 * Checks two short effects: the sparkle of a new item and a label that counts to its new value.
 * Both are looked at halfway and after their end.
 */
#include "core/ui/flourish.h"

#include "core/ui/sprites.h"
#include "engine/label.h"
#include "tests/game.h"

namespace {

using FlourishTest = GameTest;

// Opacity 255 means "in play": an item that keeps 254 can never be used again.
TEST_F(FlourishTest, ANewItemSparklesOnceAndIsInPlayAfterwards) {
  auto item = screen->add<MSSprite>(0, -1, "AEGift_Coin.png");
  item->identity = 13;
  Common::HintForItems(screen, item);
  run(0.5f);
  EXPECT_EQ(item->opacity, 254);
  run(2);
  EXPECT_EQ(item->opacity, 255);
  EXPECT_EQ(item->scale, Scale(1));
  // The second hint must start no action, so the item stays idle.
  Common::HintForItems(screen, item);
  EXPECT_TRUE(item->idle());
}

TEST_F(FlourishTest, ANumberCountsToItsNewValue) {
  auto label = screen->add<Label>(0, -1, "100", "PaytoneOne-Regular.ttf", 30.0f);
  Common::ChangeLabelVal(label, 40, 1, 0);
  run(0.15f);
  EXPECT_EQ(label->text(), "80");
  run(1);
  EXPECT_EQ(label->text(), "40");
  // Counting up also moves in steps: 100 of the 500 are done after 0.15 s.
  Common::ChangeLabelVal(label, 540, 0, 0);
  run(0.15f);
  EXPECT_EQ(label->text(), "140");
  run(1);
  EXPECT_EQ(label->text(), "540");
}

}  // namespace
