/*
 * Checks how nested nodes map points to the screen and back, and that a scene replaced in the
 * middle of a frame is destroyed only when that frame ends.
 */
#include "tests/engine/stage.h"

namespace {

TEST_F(StageTest, MirroredAndTurnedBoxesAndPoints) {
  auto* parent = root->add();
  parent->position = {100, 50};
  parent->scale = 2;
  auto* node = parent->add();
  node->setSize({40, 20});
  node->scale = {-1, 1};
  node->position = {10, 10};
  EXPECT_EQ(node->box(), (Rect{{-10, 0}, {40, 20}}));
  // The node turns about its middle: its corner lies (-20, -10) from there, mirrored (20, -10),
  // which plus its position gives (30, 0). The parent doubles that and adds (100, 50).
  EXPECT_EQ(node->toWorld({0, 0}), (Vec2{160, 50}));
  const Vec2 back = node->toLocal({160, 50});
  EXPECT_NEAR(back.x, 0, 1e-4f);
  EXPECT_NEAR(back.y, 0, 1e-4f);
}

TEST_F(StageTest, TheOldSceneLivesUntilTheFrameEnds) {
  Watch<Node> old(root);
  root->run(call([this] {
    director::replace(std::make_unique<Scene>());
    // Touches the old scene after it was replaced, which would be a use after free if `replace`
    // destroyed it at once.
    root->position = {1, 1};
  }));
  frames(1);
  EXPECT_EQ(old.get(), nullptr);
  EXPECT_TRUE(director::scene()->onStage());
}

}  // namespace
