/*
 * Plays touches on buttons, a scroll view and a text field and compares what they report with an
 * expected string. A touch goes to the director, the widget it meets calls back, the callback
 * appends a few characters to the shared log heard, and take() hands over what has gathered since
 * the last take(). So an expected string fixes the order of the reports as well as their number.
 * frames() lets time pass, which coasting, bouncing and timed scrolling need.
 */
#include "engine/widgets.h"

#include "tests/engine/stage.h"

namespace {

struct WidgetsTest : StageTest {
  static constexpr int finger = -1;  // the mouse
  // The phase picks a character: + pressed, . moved, - let go over the button, x let go elsewhere
  // or taken away by a scroll. The callback keeps the pointer name and not the text, so the text
  // must live as long as the button.
  Button* button(Node* parent, const char* name, Vec2 at, Size size) {
    auto* button = parent->add<Button>(0, -1, "JQ1_RE_CMNBtn1.png");
    button->setSize(size);
    button->position = at;
    button->touched = [=, this](Button*, Button::Phase phase) { heard += name + std::string(1, "+.-x"[int(phase)]); };
    return button;
  }
  void tap(Vec2 at) {
    director::touchBegan(finger, at);
    director::touchEnded(finger, at);
  }
  void drag(Vec2 from, Vec2 to) {
    director::touchBegan(finger, from);
    for (int i = 1; i <= 5; ++i) {
      frames(1);
      director::touchMoved(finger, from + (to - from) * (float(i) / 5));
    }
    director::touchEnded(finger, to);
  }
};

TEST_F(WidgetsTest, AButtonEndsOnlyUnderTheFinger) {
  Button* a = button(root, "a", {100, 100}, {50, 50});
  button(root, "below", {100, 100}, {80, 80})->setZ(-1);
  tap({110, 110});
  EXPECT_EQ(take(), "a+a-");
  // The steps are 38 apart and soon leave the button, which is 50 wide. It still hears all five
  // moves, and the release outside cancels it.
  drag({110, 110}, {300, 110});
  EXPECT_EQ(take(), "a+a.a.a.a.a.ax");
  a->swallow = false;
  tap({110, 110});
  EXPECT_EQ(take(), "a+below+a-below-");
  a->enabled = false;
  tap({110, 110});
  EXPECT_EQ(take(), "below+below-");
  root->visible = false;
  tap({110, 110});
  EXPECT_EQ(take(), "");
}

struct ListTest : WidgetsTest {
  void SetUp() override {
    WidgetsTest::SetUp();
    list = root->add<ScrollView>(0, -1, Size{200, 300});
    list->position = {100, 100};
    // A width of 100 is raised to the window's 200. At the top the inner node stands at 300 - 1000
    // = -700, so row i lies at y = 100 - 700 + 950 - 100 * i on the stage: row 0 at 350, row 2 at
    // 150.
    list->setInnerSize({100, 1000});
    for (int i = 0; i < 10; ++i) {
      rows[i] = std::to_string(i);
      button(list->inner(), rows[i].c_str(), {100, 950 - 100.0f * float(i)}, {200, 100});
    }
    list->happened = [this](ScrollView::Event event) {
      // Here ( is a drag that begins to scroll, [ the finger letting go of it, and .] the end of a
      // movement that ran by itself.
      if (event != ScrollView::Event::Moved) heard += "TBLR([.."[int(event)];
      if (event == ScrollView::Event::AutoEnded) heard += "]";
    };
  }
  ScrollView* list = nullptr;
  // The buttons' callbacks point into these strings, so they must stay unchanged while the list
  // stands.
  std::string rows[10];
};

TEST_F(ListTest, OpensAtTheTopAndHidesOtherRows) {
  EXPECT_EQ(list->innerSize(), (Size{200, 1000}));
  EXPECT_EQ(list->percent(), 0);
  tap({200, 350});
  EXPECT_EQ(take(), "0+0-");
  tap({200, 50});  // where the fourth row goes on below the window
  tap({200, 450});
  EXPECT_EQ(take(), "");
  list->jumpTo(100);
  tap({200, 150});
  EXPECT_EQ(take(), "B9+9-");
}

TEST_F(ListTest, ADragScrollsAndCancelsTheButton) {
  drag({200, 150}, {200, 250});
  EXPECT_EQ(take(), "2+(2x[");
  EXPECT_NEAR(list->inner()->position.y, -600, 1);
  frames(90);  // it coasts on
  EXPECT_GT(list->inner()->position.y, -599);
  EXPECT_EQ(take(), ".]");
  list->enabled = false;
  drag({200, 150}, {200, 155});
  EXPECT_EQ(take().back(), '-');
}

// Lists that show news wait while a finger is on them.
TEST_F(ListTest, LetsGoOfAFingerWhoseRowHasGone) {
  director::touchBegan(finger, {200, 350});
  EXPECT_TRUE(list->touched());
  list->inner()->removeChildren();
  frames(1);
  EXPECT_FALSE(list->touched());
}

TEST_F(ListTest, BouncesBackIntoItsRange) {
  drag({200, 350}, {200, 150});
  EXPECT_LT(list->inner()->position.y, -700);
  frames(5);
  tap({200, 350});  // doesn't keep it there
  EXPECT_LT(list->inner()->position.y, -700);
  frames(90);
  EXPECT_EQ(list->inner()->position.y, -700);
  drag({200, 350}, {200, 150});
  // The range now begins at 300 - 500 = -200, and the bounce under way has to end there instead of
  // at -700.
  list->setInnerSize({200, 500});  // rows have gone
  frames(90);
  EXPECT_EQ(list->inner()->position.y, -200);
  list->setInnerSize({200, 1000});
  list->bounce = false;
  drag({200, 350}, {200, 150});
  EXPECT_EQ(list->inner()->position.y, -700);
}

TEST_F(ListTest, ScrollsByItself) {
  list->scrollTo(50, 0.5f);
  frames(15);
  EXPECT_GT(list->percent(), 25);
  frames(16);
  EXPECT_EQ(list->percent(), 50);
  list->scrollTo(0, 0);
  EXPECT_EQ(take(), ".]T.]");
  list->setInnerSize({0, 0});
  EXPECT_EQ(list->innerSize(), (Size{200, 300}));
  EXPECT_EQ(list->inner()->position, (Vec2{0, 0}));
}

TEST_F(WidgetsTest, ATextFieldTakesWhatFits) {
  auto* box = root->add<EditBox>(0, -1, Size{200, 40});
  box->position = {200, 100};
  box->maxLength = 7;
  box->capitaliseWords = true;
  box->ended = [this](EditBox*) { heard += "ended "; };
  box->returned = [this](EditBox* sender) { heard += sender->text(); };
  EXPECT_EQ(EditBox::editing(), nullptr);
  tap({200, 100});
  ASSERT_EQ(EditBox::editing(), box);
  // The limit counts characters, not bytes: a, n, space, ä, 🍩, b and c make seven, the line break
  // is dropped and d finds no room. A backspace takes a whole character, so three of them remove
  // c, b and 🍩.
  box->type("an ä🍩\nbcd");
  EXPECT_EQ(box->text(), "An ä🍩bc");
  for (int i = 0; i < 3; ++i) box->backspace();
  EXPECT_EQ(box->text(), "An ä");
  box->finish(true);
  EXPECT_EQ(take(), "ended An ä");
  tap({200, 100});
  // A tap elsewhere ends the editing without calling returned, unlike finish(true) above.
  tap({500, 500});
  EXPECT_EQ(EditBox::editing(), nullptr);
  EXPECT_EQ(take(), "ended ");
  box->edit();
  root->visible = false;
  EXPECT_EQ(EditBox::editing(), nullptr);
}

}  // namespace
