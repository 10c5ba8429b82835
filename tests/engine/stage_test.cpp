#include <gtest/gtest.h>

#include "engine/director.h"

namespace {

struct StageTest : testing::Test {
  void SetUp() override {
    director::reset();
    director::replace(std::make_unique<Scene>());
    root = director::scene()->add();
  }
  void TearDown() override { director::reset(); }
  void frames(int count) {
    while (count-- > 0) director::frame(1 / 60.0f);
  }
  Node* root;
  std::string heard;
  Action note(const char* what) {
    return call([=, this] { heard += what; });
  }
};

TEST_F(StageTest, SequenceRunsInOrderAndIsOverBeforeTheNextTouch) {
  root->run(sequence(wait(1), note("a"), note("b"), wait(0.5f), note("c")));
  EXPECT_FALSE(root->idle());
  frames(59);
  EXPECT_EQ(heard, "");
  frames(1);
  EXPECT_EQ(heard, "ab");
  frames(30);
  EXPECT_EQ(heard, "abc");
  EXPECT_TRUE(root->idle());
}

TEST_F(StageTest, ACallbackMayStopItsOwnNode) {
  root->run(sequence(call([this] {
                       root->stopActions();
                       root->run(note("new"));
                     }),
                     note("old")));
  frames(3);
  EXPECT_EQ(heard, "new");
  root->run(sequence(call([this] { root->remove(); }), note("old")));
  Watch<Node> watch(root);
  frames(1);
  EXPECT_EQ(watch.get(), nullptr);
  EXPECT_EQ(heard, "new");
}

TEST_F(StageTest, AnEmptyEndlessPassRunsOnceAFrame) {
  root->run(forever(note("x")));
  frames(3);
  EXPECT_EQ(heard, "xxx");
}

TEST_F(StageTest, ActionsEndExactlyOnTheirTarget) {
  root->position = {100000, 100000};
  root->run(jumpBy(0.37f, {}, 40, 2));
  root->run(backOut(scaleTo(0.3f, 1.1f)));
  root->run(sineInOut(rotateTo(0.3f, 350)));
  frames(30);
  EXPECT_EQ(root->position, (Vec2{100000, 100000}));
  EXPECT_EQ(root->scale, Scale(1.1f));
  EXPECT_EQ(root->rotation, 350);
}

TEST_F(StageTest, PauseFreezesOnlyWhatExists) {
  root->run(sequence(wait(0.1f), note("old")));
  root->once(0.1f, "call", [this] { heard += "call"; });
  root->pause();
  root->run(sequence(wait(0.1f), note("new")));
  frames(30);
  EXPECT_EQ(heard, "new");
  root->resume();
  frames(6);
  EXPECT_EQ(heard, "newoldcall");
}

TEST_F(StageTest, AskingAgainReplacesThePendingCall) {
  root->once(1, "done", [this] { heard += "late"; });
  root->once(0.1f, "done", [this] { heard += "soon"; });
  frames(120);
  EXPECT_EQ(heard, "soon");
}

TEST_F(StageTest, TouchesGoFromTheTopDownUntilSwallowed) {
  const auto listen = [this](Node* node, const char* name, bool swallow) {
    return node->onTouch({.began = [=, this](const Touch&) { return heard += name, true; },
                          .moved = {},
                          .ended = [=, this](const Touch&) { heard += std::string(name) + "-"; },
                          .cancelled = {},
                          .swallow = swallow});
  };
  listen(root->add(0), "kitchen", true);
  listen(root->add(5), "panel", false);
  auto* top = root->add(-1);
  top->globalZ = 1;
  listen(top, "top", false)->enabled = false;
  listen(root->add(-2), "below", true);
  director::touchBegan(0, {10, 10});
  EXPECT_EQ(heard, "panelkitchen");
  director::touchEnded(0, {10, 10});
  EXPECT_EQ(heard, "panelkitchenpanel-kitchen-");
}

TEST_F(StageTest, MirroredAndTurnedBoxesAndPoints) {
  auto* parent = root->add();
  parent->position = {100, 50};
  parent->scale = 2;
  auto* node = parent->add();
  node->setSize({40, 20});
  node->scale = {-1, 1};
  node->position = {10, 10};
  EXPECT_EQ(node->box(), (Rect{{-10, 0}, {40, 20}}));
  EXPECT_EQ(node->toWorld({0, 0}), (Vec2{160, 50}));
  const Vec2 back = node->toLocal({160, 50});
  EXPECT_NEAR(back.x, 0, 1e-4f);
  EXPECT_NEAR(back.y, 0, 1e-4f);
}

TEST_F(StageTest, TheOldSceneLivesUntilTheFrameEnds) {
  Watch<Node> old(root);
  root->run(call([this] {
    director::replace(std::make_unique<Scene>());
    root->position = {1, 1};
  }));
  frames(1);
  EXPECT_EQ(old.get(), nullptr);
  EXPECT_TRUE(director::scene()->onStage());
}

}  // namespace
