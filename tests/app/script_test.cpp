/*
 * Feeds short texts to the script player and compares what it prints, errors included, with what a
 * user of the commands should read. Buttons are put on a bare stage and add their text to a shared
 * string when released, so a test can tell which were really pressed. The clock is frozen, and
 * time moves on only through the script.
 */
#include "app/script.h"

#include <sstream>
#include <utility>

#include "core/session.h"
#include "engine/clock.h"
#include "engine/label.h"
#include "engine/store.h"
#include "engine/widgets.h"
#include "tests/engine/stage.h"
#include "tests/game.h"

namespace {

struct ScriptTest : StageTest {
  void SetUp() override {
    freshGame();
    StageTest::SetUp();
    sysclock::freeze(1000);
    session.LoadDefaultPlistOnce = false;  // else "away" logs what it asks the phone
  }
  // What the script printed; its error message comes last.
  std::string play(const std::string& text) {
    std::istringstream lines(text);
    testing::internal::CaptureStdout();
    testing::internal::CaptureStderr();
    // An error ends the script with the name given here and the line, as in "s:1: ...". The
    // callback turns each wait into a single frame of that length.
    script::play(lines, "s", [](float seconds) { director::frame(seconds); });
    std::string said = testing::internal::GetCapturedStdout();
    return said + testing::internal::GetCapturedStderr();
  }
  Button* button(const char* text, Vec2 at) {
    auto* button = root->add<Button>(0, -1, "JQ1_RE_CMNBtn1.png");
    button->position = at;
    button->touched = [=, this](Button*, Button::Phase phase) {
      if (phase == Button::Phase::Ended) heard += text;
    };
    button->add<Label>(0, -1, text, "PaytoneOne-Regular.ttf", 20)->position = button->size().centre();
    return button;
  }
};

TEST_F(ScriptTest, PressesOnlyWhatAPlayerSees) {
  button("Play", {200, 100});
  button("Play", {600, 100})->scale = 0;
  button("Play", {100000, 100000});
  button("Play", {600, 300})->visible = false;
  button("Level 2", {200, 300})->name = "two";
  // A button is found by its text or its name, and case doesn't matter: "level 2" matches the text
  // and "TWO" the name, so Level 2 is heard twice.
  EXPECT_EQ(play("# comment\n\npress play\npress level 2\npress TWO"), "");
  EXPECT_EQ(take(), "PlayLevel 2Level 2");
  EXPECT_EQ(play("press Play 2"), "s:1: of \"Play\" there are 1 to be seen\n");
  button("Far", {100000, 100000});
  EXPECT_EQ(play("press far"), "s:1: of \"far\" there are 0 to be seen: covered, or off the screen\n");
  EXPECT_EQ(play("press near"), "s:1: of \"near\" there are 0 to be seen\n");
  button("Play", {600, 500});
  EXPECT_EQ(play("press Play 2"), "");
  // Moving by one unit each way still counts as a tap. The press, the drag and the tap thus give
  // one Play each.
  EXPECT_EQ(play("drag 600 500 601 501 0.1\ntap 600 500"), "");
  EXPECT_EQ(take(), "PlayPlayPlay");
  auto* screen = root->add<Layer>();
  // A listening layer covers the buttons below it. Its own label can be pressed, but Play at the
  // same place now counts as covered.
  screen->listen(true);
  screen->add<Label>(0, -1, "Hello", "PaytoneOne-Regular.ttf", 20)->position = {600, 500};
  EXPECT_EQ(play("press hello\npress Play"), "s:2: of \"Play\" there are 0 to be seen: covered, or off the screen\n");
}

// 16777217 is 2^24 + 1, the first whole number a float can't hold, so it shows that an int is not
// stored by way of a float. An absent key passes as 0. The script stops at its eleventh line,
// which is why the last get prints nothing.
TEST_F(ScriptTest, ReadsAndChangesWhatIsStored) {
  EXPECT_EQ(
      play("set coins int 16777217\nget coins\nset \"my name\" string An na\nget \"my name\"\nexpect absent 0\n"
           "expect \"my name\" An na\nset on bool true\nexpect on true\nclock -10\naway 5\nexpect coins 3\nget on"),
      "16777217\nAn na\ns:11: coins is \"16777217\", not \"3\"\n");
  // 1000 - 10 + 5: clock shifts the time, and away lets it pass.
  EXPECT_EQ(sysclock::seconds(), 995);
}

TEST_F(ScriptTest, SaysWhatIsWrong) {
  const std::pair<const char*, const char*> cases[] = {
      {"jump", "unknown command jump"},
      {"run", "expected seconds"},
      {"run fast", "expected seconds, not fast"},
      {"tap 1", "expected a place"},
      {"set a int x", "expected a number, not x"},
      {"set a bool 3", "can't set the bool 3"},
      {"type x", "no text field is open"},
      {"back 3", "too many words"},
      {"level 1 11 1 0", "that truck has levels 1 to 10"},
      {"open 1220", "no truck is loaded: go to a map first"},
  };
  // Each case is played by itself because an error ends a script, so the line in the message is 1
  // throughout.
  for (const auto& [line, why] : cases) EXPECT_EQ(play(line), "s:1: " + std::string(why) + "\n");
}

TEST_F(ScriptTest, ListsWhatIsOnScreen) {
  button("Play", {200, 100})->opacity = 254;
  button("Far", {100000, 100000});
  EXPECT_EQ(play("scene"), "\n");
  // These 35 characters end right after "size ", which keeps the measurements of the font out of
  // the comparison.
  EXPECT_EQ(play("tree play").substr(0, 35), "      Label \"Play\" at 200 100 size ");
}

}  // namespace
