/*
 * Checks which listeners a touch reaches, in which order, and how it ends when things change
 * midway. Listeners write their name with a sign into `heard`, and `take` returns that trace and
 * clears it, so each expected string covers what happened since the last call.
 */
#include "engine/widgets.h"
#include "tests/engine/stage.h"

namespace {

struct TouchTest : StageTest {
  // The signs are + for began, - for ended and x for cancelled. The comma operator writes the
  // trace and then returns true, which accepts the touch.
  TouchListener* listen(Node* node, const std::string& name, bool swallow = false) {
    return node->onTouch({.began = [=, this](const Touch&) { return heard += name + "+", true; },
                          .ended = [=, this](const Touch&) { heard += name + "-"; },
                          .cancelled = [=, this](const Touch&) { heard += name + "x"; },
                          .swallow = swallow});
  }
  void tap() {
    director::touchBegan(0, {10, 10});
    director::touchEnded(0, {10, 10});
  }
};

TEST_F(TouchTest, GoesFromTheTopDownUntilSwallowedAndBeginsEverywhereBeforeItEnds) {
  listen(root->add(0), "kitchen", true);
  TouchListener* panel = listen(root->add(5), "panel");
  Node* top = root->add(-1);
  // Outranks the local order: `top` has -1 there and still comes before the panel with 5.
  top->globalZ = 1;
  TouchListener* hint = listen(top, "hint");
  listen(root->add(-2), "below", true);
  tap();
  EXPECT_EQ(take(), "hint+panel+kitchen+hint-panel-kitchen-");
  hint->enabled = false;
  // With the hint disabled the panel is first, and by swallowing the touch it keeps it from the
  // kitchen.
  panel->swallow = true;
  tap();
  EXPECT_EQ(take(), "panel+panel-");
}

TEST_F(TouchTest, ListenersMayComeAndGoDuringDelivery) {
  listen(root, "below");
  Node* popup = root->add(5);
  // Removes its own node while it is being called, then returns false, so it hears no end. The
  // listener added here has to wait for the next tap.
  popup->onTouch({.began = [=, this](const Touch&) {
    popup->remove();
    listen(root->add(-1), "new");
    return heard += "popup+", false;
  }});
  tap();
  EXPECT_EQ(take(), "popup+below+below-");
  tap();
  EXPECT_EQ(take(), "below+new+below-new-");
}

TEST_F(TouchTest, AListenerFollowsOneFinger) {
  listen(root, "a");
  listen(root, "b")->enabled = false;
  director::touchBegan(1, {});
  // A second finger is ignored while the first is held, and so is its end.
  director::touchBegan(2, {});
  director::touchEnded(2, {});
  EXPECT_EQ(take(), "a+");
  director::touchCancelled(1);
  EXPECT_EQ(take(), "ax");
}

TEST_F(TouchTest, ASecondFingerCountsWhereEachDoesAndReachesNothingBelowABusyScreen) {
  Node* kitchen = root->add(0);
  listen(kitchen, "kitchen")->fingers = Fingers::Each;
  director::touchBegan(1, {});
  director::touchBegan(2, {});
  director::touchEnded(1, {});
  director::touchEnded(2, {});
  EXPECT_EQ(take(), "kitchen+kitchen+kitchen-kitchen-");

  listen(root->add<Layer>(5), "popup", true);
  director::touchBegan(1, {});
  director::touchBegan(2, {});
  // The popup follows finger 1, so the end of finger 2 does not concern it. Nor did that finger
  // reach the kitchen below.
  director::touchEnded(2, {});
  EXPECT_EQ(take(), "popup+");
  director::pause();  // into the background: nobody tells how that touch ended
  director::resume();
  EXPECT_EQ(take(), "popupx");
  director::touchBegan(2, {});
  EXPECT_EQ(take(), "popup+");
  director::touchCancelled(2);

  root->add<ScrollView>(6, -1, Size{50, 50});
  // Clears the trace left by the cancelled touch, so that the check below sees the scroll view
  // alone.
  take();
  director::touchBegan(1, {10, 10});
  director::touchBegan(2, {20, 20});
  EXPECT_EQ(take(), "");
}

TEST_F(TouchTest, NoLoneEnd) {
  TouchListener* listener = listen(root, "a");
  listener->enabled = false;
  director::touchBegan(0, {});
  // Enabled after the touch began, the listener must not hear an end without a beginning. Below,
  // one disabled midway hears none either.
  listener->enabled = true;
  director::touchEnded(0, {});
  EXPECT_EQ(take(), "");

  director::touchBegan(0, {});
  listener->enabled = false;
  director::touchEnded(0, {});
  listener->enabled = true;
  EXPECT_EQ(take(), "a+");

  director::setInputEnabled(false);
  tap();
  director::setInputEnabled(true);
  EXPECT_EQ(take(), "");
}

TEST_F(TouchTest, PauseMutesTouchesButNotKeys) {
  listen(root, "a");
  root->onKey([this](Key) { heard += "back"; });
  root->pause();
  // Added after the pause, so it is not muted.
  listen(root, "later");
  tap();
  director::keyReleased(Key::Back);
  EXPECT_EQ(take(), "later+later-back");
  root->resume();
  tap();
  // After `resume` the first listener comes behind `later`, although it was added earlier.
  EXPECT_EQ(take(), "later+a+later-a-");
}

}  // namespace
