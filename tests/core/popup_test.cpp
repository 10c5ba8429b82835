/*
 * Plays scripted touches and back keys against a small popup and reads from its `heard` string
 * which handlers answered, and in what order. Times in the scripts matter: a popup ignores touches
 * while it enters, and the back key for longer still. Other tests put a message, a hint or a
 * second popup on top to see who gets the touch.
 */
#include "core/ui/popup.h"

#include "core/popups.h"
#include "core/ui/hints.h"
#include "core/ui/widgets.h"
#include "tests/game.h"

namespace {

class Question : public Popup {
 public:
  Question() : Popup({.name = "Question", .backKey = true}) {}
  std::string heard;
  Label* faint = nullptr;

 private:
  void build() override {
    const Panel frame = panel(mainLayer, {568, 320}, {600, 400}, "Question");
    faint = text(frame.box, "faint", mid(), 30, {200, 30});
    faint->opacity = 128;
    // It lies exactly where Yes does, so a tap shows whether invisible buttons are passed over.
    SC9Sprite* hidden = textButton(mainLayer, "JQ1_RE_CMNBtn1.png", {568, 200}, {200, 80}, "Hidden", 30);
    hidden->visible = false;
    button(hidden, [this] { heard += "hidden "; });
    SC9Sprite* yes = textButton(mainLayer, "JQ1_RE_CMNBtn1.png", {568, 200}, {200, 80}, "Yes", 30);
    // The endless pulse keeps the button's size changing while it is tapped.
    yes->run(forever(sequence(scaleTo(0.5f, 1.1f), scaleTo(0.5f, 1))));
    // The final 7 is the number that a hint's HintIdentity is compared with.
    button(
        yes, [this] { heard += "yes "; }, {}, 7);
    button(frame.cross, [this] { close(); }, {0.1f});
  }
  void tapped(Vec2) override { heard += "beside "; }
};

using PopupTest = GameTest;

TEST_F(PopupTest, OneTapAtATimeOnceItHasEntered) {
  auto* question = openPopup<Question>(screen, 10, 5);
  // The first tap comes during the entrance and is lost; of the next two, only one is answered.
  play("run 0.1\ntap 568 200\nrun 0.3\ntap 568 200\ntap 568 200\nrun 0.3");
  EXPECT_EQ(question->heard, "yes ");
  play("run 0.4\ntap 568 300\nrun 0.1\ntap 568 200\nrun 1");
  EXPECT_EQ(question->heard, "yes beside yes ");
}

TEST_F(PopupTest, ASwipeIsNoTap) {
  auto* question = openPopup<Question>(screen, 10, 5);
  // One drag ends on the button and the other begins there; an answer needs both ends on it.
  play("run 0.5\ndrag 568 400 568 200 0.2\nrun 1\ndrag 568 200 568 400 0.2\nrun 1");
  EXPECT_EQ(question->heard, "");
  play("drag 530 200 600 190 0.2\nrun 1");  // within the button
  EXPECT_EQ(question->heard, "yes ");
}

TEST_F(PopupTest, AThumbMayRestOnTheGlass) {
  auto* question = openPopup<Question>(screen, 10, 5);
  run(0.5f);
  // The resting finger has id 1 and is never lifted, so the tap must be followed apart from it.
  director::touchBegan(1, {50, 300});
  play("tap 568 200\nrun 1");
  EXPECT_EQ(question->heard, "yes ");
}

TEST_F(PopupTest, WhatComesOverAFingerKeepsItsTap) {
  auto* question = openPopup<Question>(screen, 10, 5);
  run(0.5f);
  director::touchBegan(0, {568, 200});
  openMessage(question, "An alert");
  run(1);
  director::touchEnded(0, {568, 200});
  run(1);
  EXPECT_EQ(question->heard, "");
}

TEST_F(PopupTest, AHintLetsOnlyItsOwnButtonAnswer) {
  auto* question = openPopup<Question>(screen, 10, 5);
  hints.isHintAvailable = true;
  // No button has number 8, so even the cross is shut off and both touches are heard as beside.
  hints.HintIdentity = 8;
  play("run 0.5\ntap 568 200\npress JQ1_RE_CMNClose1.png\nrun 1");
  EXPECT_EQ(question->heard, "beside beside ");
  hints.HintIdentity = 7;
  openMessage(question, "An alert lies above the hint");
  play("run 1\npress Ok\nrun 1\ntap 568 200\nrun 1");
  EXPECT_EQ(question->heard, "beside beside yes ");
}

TEST_F(PopupTest, TwoThatOpenTogetherKeepTheirOwnOpacities) {
  auto* first = openPopup<Question>(screen, 10, 5);
  // The second popup opens while the first is still entering. Both must bring their
  // half-transparent label back to 128, not to full or to a value caught halfway.
  run(0.1f);
  auto* second = openPopup<Question>(screen, 11, 6);
  run(0.5f);
  EXPECT_EQ(first->faint->opacity, 128);
  EXPECT_EQ(second->faint->opacity, 128);
}

TEST_F(PopupTest, TheBackKeyClosesItAfterASecond) {
  openPopup<Question>(screen, 10, 5);
  play("run 0.9\nback\nrun 1");
  EXPECT_NE(screen->child(5), nullptr);
  play("back\nrun 1");
  EXPECT_EQ(screen->child(5), nullptr);
}

TEST_F(PopupTest, StandsInTheMiddleOfAWideScreen) {
  fitCanvas({2400, 1080});
  auto* onScene = openPopup<Question>(director::scene(), 10, 5);
  screen->position = {WidthAdjust, HeightAdjust};
  auto* onScreen = openPopup<Question>(screen, 10, 5);
  EXPECT_EQ(onScene->toWorld({}), onScreen->toWorld({}));
  // At a height of 640 the canvas is 2400 / 1080 * 640 = 1422.22 wide; half of what exceeds 1136
  // is 143.11.
  EXPECT_NEAR(onScreen->toWorld({}).x, 143.11f, 0.01f);
}

}  // namespace
