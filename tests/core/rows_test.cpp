/*
 * Fills a scrolling list with rows that note their own index when tapped, then taps fixed points
 * of the screen to learn which row lies there. That shows both that scrolling isn't taken for a
 * tap and that refilling keeps the place.
 */
#include "core/ui/rows.h"

#include "core/ui/popup.h"
#include "engine/log.h"
#include "tests/game.h"

namespace {

struct Guests : Popup {
  Guests() : Popup({.name = ""}) {}
  void build() override {
    list = rowList(mainLayer, {568, 320}, {600, 300});
    fill(20);
  }
  // Called again, it replaces the rows.
  void fill(int count) {
    list->fill([=, this] {
      for (int i = 0; i < count; ++i)
        button(playerRow(*list, {.name = format("guest %d", i)}), [=, this] { tapped = i; });
    });
  }
  RowList* list = nullptr;
  int tapped = -1;
};

struct RowsTest : GameTest {
  void SetUp() override {
    GameTest::SetUp();
    guests = openPopup<Guests>(screen, 10, 5);
    run(0.5f);
  }
  Guests* guests = nullptr;
};

TEST_F(RowsTest, ARowAnswersATapButNotAFingerThatScrolls) {
  play("tap 568 300\nrun 1");
  EXPECT_EQ(guests->tapped, 1);
  play("drag 568 200 568 440 0.5\nrun 1");
  EXPECT_EQ(guests->tapped, 1);
  EXPECT_GT(guests->list->percent(), 5);
}

TEST_F(RowsTest, FilledAnewThePlayerReadsOnAtTheSamePlace) {
  guests->list->jumpTo(50);
  play("tap 568 300\nrun 1");
  const int before = guests->tapped;
  guests->fill(25);
  play("tap 568 300\nrun 1");
  EXPECT_EQ(guests->tapped, before);
  // One row can't fill the view, so the old scroll offset has to give way and guest 0 must stand
  // at the top.
  guests->fill(1);
  play("tap 568 420\nrun 1");
  EXPECT_EQ(guests->tapped, 0);
}

}  // namespace
