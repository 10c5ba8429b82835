/*
 * Tests the lesson overlay that darkens the screen, points at a target and holds back taps. The
 * fixture puts the overlay on a kitchen that writes down what it is told, with a touch listener
 * below that counts the taps let through. A step takes time to appear, so tests run about a second
 * after ShowHint before they expect it to react. The later tests place steps all over the canvas
 * and compare the boxes of bubble, hand, words and target.
 */
#include "core/ui/hints.h"

#include "app/sight.h"
#include "core/goods/boosters.h"
#include "core/popups.h"
#include "core/ui/controls.h"
#include "engine/label.h"
#include "engine/skeleton.h"
#include "engine/store.h"
#include "tests/game.h"

namespace {

// Records the calls of the overlay in order, so \"closed skipped \" also proves which came first.
// The kind can be changed to act as another host.
class Kitchen : public Layer, public HintHost {
 public:
  Kind hintHost() const override { return kind; }
  void hintsSkipped() override { heard += "skipped "; }
  void hintClosed() override { heard += "closed "; }
  Kind kind = Kind::Kitchen;
  std::string heard;
};

struct HintsTest : GameTest {
  void SetUp() override {
    GameTest::SetUp();
    kitchen = screen->add<Kitchen>();
    // Always returns true and so claims the touch, while reached counts how many got past the
    // overlay.
    below = kitchen->onTouch(
        {.began = [this](const Touch&) { return ++reached > 0; }, .moved = {}, .ended = {}, .cancelled = {}});
    overlay = kitchen->add<Walkthrough>(10000, Walkthrough::Tag);
    hints.isHintAvailable = true;
  }
  Kitchen* kitchen;
  TouchListener* below;
  Walkthrough* overlay;
  int reached = 0;
};

// Nothing else would answer taps any more.
TEST_F(HintsTest, ALessonEndsWithItsScreen) {
  // While the lesson lasts, this decides which taps are allowed. Removing the kitchen must lift
  // that, or tap 5 would still be refused.
  hints.HintIdentity = control::Anywhere;
  kitchen->remove();
  run(0.1f);
  EXPECT_FALSE(hints.isHintAvailable);
  EXPECT_TRUE(checkForHintTap(5));
}

TEST_F(HintsTest, TapsPassOnceTheStepIsShown) {
  overlay->ShowHint({.at = {300, 400}, .message = "Tap the dough"});
  // The step is not yet shown, so the overlay keeps even a tap on the target itself.
  play("tap 300 400");
  EXPECT_EQ(reached, 0);
  play("run 1\ntap 300 400");
  EXPECT_EQ(reached, 1);
  EXPECT_TRUE(sees("Tap the dough"));
  overlay->ShowHint({.at = {500, 400}, .message = "Now the pan"});
  run(1);
  EXPECT_FALSE(sees("Tap the dough"));
  EXPECT_EQ(kitchen->heard, "");
}

TEST_F(HintsTest, ATapAnywhereClosesOnlyAStepThatSaysSo) {
  overlay->ShowHint({.at = {300, 400}, .message = "Look"});
  play("run 1\ntap 800 300");
  EXPECT_TRUE(hints.isHintAvailable);
  // The same tap beside the target did nothing to the step before; tapCloses makes the difference.
  overlay->ShowHint({.at = {300, 400}, .tapText = true, .tapCloses = true, .message = "Look"});
  play("run 1\ntap 800 300");
  EXPECT_EQ(kitchen->heard, "closed ");
  EXPECT_FALSE(hints.isHintAvailable);
  EXPECT_EQ(kitchen->childCount(), 0u);
}

TEST_F(HintsTest, SkippingALessonGivesItsBoostersOnce) {
  // Expecting 3 both times means the first skip gives three boosters and the second adds none.
  for (const int expected : {3, 3}) {
    hints.SelectedHintActivity = booster::InstaCook;
    overlay->ShowHint({.at = {300, 400}, .message = "Look"});
    play("run 1\npress Skip\nrun 0.2");
    EXPECT_EQ(Common::getBoosterCount(booster::InstaCook), expected);
    EXPECT_EQ(hints.SelectedHintActivity, -1);
    EXPECT_TRUE(store::getBool("IsAllHintSkipped"));
    EXPECT_EQ(kitchen->childCount(), 0u);
    // Skipping saved this and removed the overlay. Both are restored so that the second round
    // really goes through a lesson again.
    store::set("IsAllHintSkipped", false);
    overlay = kitchen->add<Walkthrough>(10000, Walkthrough::Tag);
  }
  EXPECT_EQ(kitchen->heard, "skipped skipped ");
}

// Else the screen that waits for its end would wait for ever.
TEST_F(HintsTest, AStepCanBeSkippedOnceItIsThere) {
  overlay->ShowHint({.at = {300, 400}, .tapText = true, .tapCloses = true, .message = "Welcome"});
  // Pressed before the step has appeared, Skip does nothing. Later it closes the step first and
  // then reports the skip.
  play("press Skip\nrun 0.2");
  EXPECT_EQ(kitchen->heard, "");
  play("run 1\npress Skip\nrun 0.2");
  EXPECT_EQ(kitchen->heard, "closed skipped ");
}

TEST_F(HintsTest, ABoosterPanelKeepsTheOverlay) {
  kitchen->kind = HintHost::Kind::BoosterPanel;
  overlay->ShowHint({.at = {300, 400}, .message = "Look"});
  // For a booster panel a skip is reported, but it isn't saved as a skip of all hints and the
  // overlay stays in place.
  play("run 1\npress Skip\nrun 0.2\nexpect IsAllHintSkipped false");
  EXPECT_EQ(kitchen->childCount(), 1u);
  EXPECT_EQ(kitchen->heard, "skipped ");
}

TEST_F(HintsTest, AnAlertIsAnsweredFirst) {
  // This step closes on a tap anywhere, so if the press on the alert's button leaked through, the
  // kitchen would hear \"closed\". It must hear nothing, and the step must come back once the
  // alert is gone.
  overlay->ShowHint({.at = {568, 222}, .tapText = true, .tapCloses = true, .message = "Look"});
  run(1);
  openMessage(kitchen, "No connection");
  run(1);
  EXPECT_TRUE(sees("No connection"));
  EXPECT_FALSE(sees("Look") || sees("Skip"));
  play("press OK\nrun 1");
  EXPECT_FALSE(sees("No connection"));
  EXPECT_TRUE(sees("Look"));
  EXPECT_EQ(kitchen->heard, "");
}

// Wherever that stands.
TEST_F(HintsTest, BubbleAndHandLeaveTheTargetAndTheWordsFree) {
  // A node's box is in the space of its parent, so the parent's transform turns it into world
  // coordinates, where boxes can be compared.
  const auto boxOf = [](const Node& node) { return node.parent()->toWorldTransform().bounds(node.box()); };
  for (const Scale hole : {Scale{0.5f}, {0.8f, 0.5f}, {1, 1}})
    for (float x = 60; x < IPAD_WIDTH; x += 60)
      for (float y = 50; y < IPAD_HEIGHT; y += 50) {
        overlay->ShowHint({.at = {x, y}, .hole = hole, .message = "Hi! Endless Event Unlocked!"});
        run(1);
        const Node* bubble = sight::buttons("RZ1HintPopup.png").at(0);
        const auto* words = dynamic_cast<const Label*>(sight::buttons("Hi! Endless Event Unlocked!").at(0));
        // The hole plus a margin of 0.1, in units of 160: a hole of 0.5 makes a square of 96
        // around the target.
        const Size target{(hole.x + 0.1f) * 160, (hole.y + 0.1f) * 160};
        EXPECT_FALSE(boxOf(*bubble).meets({Vec2{x, y} - target.centre(), target})) << x << ' ' << y << " bubble";
        // Uses the area the letters really fill, since the label's box may be larger than its
        // words.
        const Rect letters = words->toWorldTransform().bounds(words->block().draw(0.25f).area);
        EXPECT_FALSE(boxOf(*overlay->hand).meets(letters)) << x << ' ' << y << " hand";
        // Both opposite corners of the words have to lie on the canvas, so no text is cut off at
        // an edge.
        const Rect canvas{{}, director::canvas()};
        EXPECT_TRUE(canvas.contains(letters.origin) && canvas.contains({letters.right(), letters.top()}))
            << x << ' ' << y;
      }
}

// As when a lesson shows an order and what it needs. In the middle there is no room beside both.
TEST_F(HintsTest, TheBubbleCoversNeitherOfTwoHoles) {
  const auto boxOf = [](const Node& node) { return node.parent()->toWorldTransform().bounds(node.box()); };
  // The item's square has 0.9 * 160 = 144 to a side, its hole of 0.8 with the margin. The order's
  // area is 128 by 192, its hole without one.
  const Size ring{0.9f * 160, 0.9f * 160}, order{0.8f * 160, 1.2f * 160};
  for (float x = 100; x < IPAD_WIDTH; x += 300)
    for (const float y : {60.0f, 200.0f})
      for (const Vec2 customer : {Vec2{250, 540}, {500, 540}, {750, 540}, {950, 540}}) {
        overlay->ShowHint(
            {.at = {x, y}, .hole = 0.8f, .message = "Tap", .second = customer, .secondHole = {0.8f, 1.2f}});
        run(1);
        const Rect bubble = boxOf(*sight::buttons("RZ1HintPopup.png").at(0));
        EXPECT_FALSE(bubble.meets({Vec2{x, y} - ring.centre(), ring})) << x << ' ' << y << " item";
        EXPECT_FALSE(bubble.meets({customer - order.centre(), order})) << x << ' ' << y << ' ' << customer.x;
      }
}

TEST_F(HintsTest, AStepWithNothingButAHandCannotBeSkipped) {
  overlay->ShowHint({.at = {300, 400}, .dark = false, .bubble = false});
  run(1);
  EXPECT_FALSE(sees("Skip"));
}

}  // namespace
