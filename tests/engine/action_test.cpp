/*
 * Runs actions and timers on a node and checks in which frame each takes effect. A test hangs them
 * on root, steps frames of a sixtieth of a second and compares the text that notes and timers
 * left, in the order they went off. take() hands over that text and starts afresh, so each check
 * sees only what came since the last.
 */
#include "tests/engine/stage.h"

namespace {

using ActionTest = StageTest;

TEST_F(ActionTest, ASequenceRunsInOrderAndIsOverBeforeTheNextTouch) {
  // A negative wait takes no time, nor does a move of 0 seconds. So a, b and the move all fall
  // into frame 60, and c comes 30 frames later.
  root->run(sequence(wait(1), note("a"), wait(-3), note("b"), moveTo(0, {5, 5}), wait(0.5f), note("c")));
  EXPECT_FALSE(root->idle());
  frames(59);
  EXPECT_EQ(take(), "");
  frames(1);
  EXPECT_EQ(take(), "ab");
  EXPECT_EQ(root->position, (Vec2{5, 5}));
  frames(30);
  EXPECT_EQ(take(), "c");
  EXPECT_TRUE(root->idle());
}

TEST_F(ActionTest, ACallbackMayStopStartAndRemove) {
  root->run(sequence(call([this] {
                       root->stopActions();
                       root->run(note("new"));
                     }),
                     note("old")));
  // Added after the sequence, yet stopped by its first callback too; left alone, its nine seconds
  // would keep root from being idle.
  root->run(wait(9), 7);
  frames(3);
  EXPECT_EQ(take(), "new");
  EXPECT_TRUE(root->idle());

  Watch<Node> watch(root);
  root->run(sequence(call([this] { root->remove(); }), note("old")));
  root->run(together(note("x"), wait(1)));
  frames(1);
  EXPECT_EQ(watch.get(), nullptr);
  EXPECT_EQ(take(), "");
}

TEST_F(ActionTest, StartValuesAreReadWhenAStepBegins) {
  const Action grow = sequence(wait(0.1f), scaleTo(0.1f, 2), moveBy(0.1f, {10, 0}), rotateBy(0.1f, 90));
  root->run(grow);
  frames(3);
  // Each of the four steps takes 6 frames. After 3 the wait still runs, so scaleTo will start from
  // this 4, and 6 frames later it is half done.
  root->scale = 4;
  frames(6);
  EXPECT_NEAR(root->scale.x, 3, 0.01f);  // halfway from 4 to 2
  root->position = {100, 0};
  frames(15);
  EXPECT_EQ(root->position, (Vec2{110, 0}));
  EXPECT_EQ(root->rotation, 90);
  root->run(grow);  // an action is a value: it starts anew each time
  frames(30);
  EXPECT_EQ(root->position, (Vec2{120, 0}));
}

TEST_F(ActionTest, WhatHasTurnedForDaysStillTurnsSmoothly) {
  // About 31 million degrees, where neighbouring floats lie 2 apart: steps of 0.15 degrees added
  // to such a number would be lost.
  root->rotation = 360 * 86400;
  root->run(rotateBy(1, 9));
  frames(10);
  EXPECT_NEAR(std::remainder(root->rotation, 360), 1.5f, 0.01f);
}

TEST_F(ActionTest, RepeatsMayEndASequenceAndNeverHangAFrame) {
  root->run(sequence(note("a"), repeat(2, note("b")), repeat(0, note("no")), forever(sequence(wait(0.1f), note("c")))));
  // Its note takes no time, so going on within the frame would mean four billion rounds. One round
  // a frame gives one x.
  root->run(repeat(4294967295u, note("x")));
  frames(2);
  EXPECT_EQ(take(), "abbxx");
  frames(11);
  EXPECT_EQ(take(), "xxxcxxxxxxcxx");
  EXPECT_EQ(root->actionCount(), 2);
}

TEST_F(ActionTest, EveryCurveEndsExactlyOnItsTarget) {
  using Ease = Action (*)(Action);
  const Ease eases[] = {backIn,    backOut,   backInOut,   sineIn, sineOut,
                        sineInOut, bounceOut, circularOut, expoIn, expoOut};
  for (const Ease ease : eases) {
    root->position = {100000, 100000};
    root->scale = 0.3f;
    // Ends between two frames, at 22.2, and has to land where it began; at 100000 a rest of
    // rounding would fail the exact comparison.
    root->run(jumpBy(0.37f, {}, 40, 2));
    root->run(ease(scaleTo(0.3f, 1.1f)));
    root->run(ease(sequence(rotateTo(0.1f, 350), fadeTo(0.1f, 254))));
    frames(30);
    EXPECT_EQ(root->position, (Vec2{100000, 100000}));
    EXPECT_EQ(root->scale, Scale(1.1f));
    EXPECT_EQ(root->rotation, 350);
    EXPECT_EQ(root->opacity, 254);
    EXPECT_TRUE(root->idle());
  }
}

TEST_F(ActionTest, PauseFreezesOnlyWhatExists) {
  root->run(sequence(wait(0.1f), note("old")));
  root->run(sequence(wait(0.1f), note("burnt")), 5);
  root->once(0.1f, "call", [this] { heard += "call"; });
  root->pause();
  root->pause();
  root->run(sequence(wait(0.1f), note("new")));
  root->add()->run(note("child"));
  frames(30);
  EXPECT_EQ(take(), "childnew");
  EXPECT_EQ(root->actionCount(), 2);
  root->stopAction(5);
  root->resume();
  root->resume();
  // The whole wait is still ahead of them, since no time passed for them during the pause.
  frames(6);
  EXPECT_EQ(take(), "oldcall");
}

TEST_F(ActionTest, TagsNameActions) {
  root->run(wait(1), 5);
  root->run(wait(1), 5);
  root->run(wait(1));
  root->stopAction(5);
  EXPECT_TRUE(root->hasAction(5));
  root->stopActions(5);
  root->stopActions(6);
  EXPECT_FALSE(root->hasAction(5));
  EXPECT_EQ(root->actionCount(), 1);
}

TEST_F(ActionTest, ClocksStartWhenTheNodeEntersTheStage) {
  auto scene = std::make_unique<Scene>();
  Node* node = scene->add();
  node->run(sequence(wait(0.1f), note("a")));
  node->once(0.1f, "b", [this] { heard += "b"; });
  frames(30);
  EXPECT_EQ(take(), "");
  director::replace(std::move(scene));
  frames(7);
  EXPECT_EQ(take(), "ab");
}

TEST_F(ActionTest, EachKeyHasOnePendingCall) {
  root->once(1, "done", [this] { heard += "late"; });
  root->once(0.1f, "done", [this] { heard += "soon"; });
  root->once(0, "next", [this] {
    heard += "next";
    // Taking its own key again from inside the call is allowed, and even a delay of 0 waits for
    // the next frame.
    root->once(0, "next", [this] { heard += "again"; });
  });
  frames(1);
  EXPECT_EQ(take(), "next");
  frames(1);
  EXPECT_EQ(take(), "again");
  frames(90);
  EXPECT_EQ(take(), "soon");

  root->every(0.05f, "tick", [this](float) {
    heard += "t";
    if (heard == "ttt") root->unschedule("tick");
  });
  frames(30);
  EXPECT_EQ(take(), "ttt");
  root->every(0.01f, "tick", [this](float) { heard += "t"; });
  // Two seconds hold 200 ticks of 0.01; a timer that caught up on all of them would flood the
  // frame.
  director::frame(2);  // a slow frame
  EXPECT_LT(take().size(), 6u);
}

}  // namespace
