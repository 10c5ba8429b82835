/*
 * Exercises the screen on which the player chooses a truck: what a card does when its truck is
 * locked, lacks its pictures or is ready, and how the screen closes. Every truck's map is replaced
 * by an empty scene with a name, so a journey can be recognised by the name of the scene it ends
 * in. Shared flags tell whether the screen opened by itself, which affects what happens after
 * closing.
 */
#include <algorithm>

#include "core/progress/trucks.h"
#include "core/tags.h"
#include "engine/format.h"
#include "hub/world/world.h"
#include "tests/hub/hub_test.h"

namespace {

class WorldTest : public HubTest {
 protected:
  void SetUp() override {
    HubTest::SetUp();
    reach(471);  // level 11 of truck 16, the first with a pack
    key::TruckPack(16) = true;
    // The lambda holds its own copy of the number, since it is called long after the loop has
    // ended.
    for (const int truck : TruckSequence) trucks::set(truck, {.map = [truck] { return mapOf(truck); }});
  }
  void TearDown() override {
    // The table of trucks outlives the test, so the named scenes are taken out before the base
    // class tidies up.
    for (const int truck : TruckSequence) trucks::set(truck, {.map = [] { return nullptr; }});
    HubTest::TearDown();
  }
  static std::unique_ptr<Scene> mapOf(int truck) {
    auto scene = std::make_unique<Scene>();
    scene->name = format("map %d", truck);
    return scene;
  }
  std::string where() const { return director::scene()->name; }

  void openWorld(float seconds = 1) {
    enter();
    // The screen counts as opened by the player. Tests that need the other case set the flag after
    // this call.
    key::isOpenTruckSelection = false;
    panel().OpenPopup(screens::World);
    run(seconds);
  }
  bool isOpen() { return isWorldScreenOpen(panel().child(screens::World)); }
};

TEST_F(WorldTest, LeadsToATruckOrTellsWhatIsMissing) {
  useDoubles(true);
  openWorld();
  play("press N1_JQ1GTruckCard17.png\nrun 1");
  // The answer hangs on the world screen itself, not on the panel, so it has to be looked for
  // there.
  EXPECT_TRUE(panel().child(screens::World)->child(screens::NotEnoughKeys));
  play("back\nrun 1");

  // Unlocked now, but without its pictures: the card opens a popup that receives the truck's
  // number. With a download already running, the same card leads to a different one.
  setTruckStatus(17, 1);
  play("press N1_JQ1GTruckCard17.png\nrun 1");
  EXPECT_EQ(opened(), "1247/17");
  panel().closePopups();
  download.isDownloadStart = true;
  play("press N1_JQ1GTruckCard17.png\nrun 1");
  EXPECT_EQ(opened(), "1248/0");
  panel().closePopups();

  key::TruckPack(17) = true;
  key::isOpenTruckSelection = true;  // it opened by itself
  play("press N1_JQ1GTruckCard17.png\nrun 6");
  EXPECT_EQ(where(), "map 17");
  EXPECT_FALSE(key::isOpenTruckSelection);  // nor does it open there again
}

TEST_F(WorldTest, TakesNoCardThatPassesByAFinger) {
  openWorld(0.1f);
  // A tenth of a second after opening the cards are still moving. The tap must choose nothing, and
  // the empty name shows that the test's own map is still running.
  play("tap 700 250\nrun 6");
  ASSERT_EQ(where(), "");
  EXPECT_TRUE(isOpen());
}

TEST_F(WorldTest, ClosedItGivesWayToWhatIsDue) {
  useDoubles(true);
  openWorld();
  key::isOpenTruckSelection = true;  // it opened by itself
  key::ShowInterNetPopup = true;
  // The card of the truck the player is already in closes the screen, and only then may the
  // waiting internet popup appear.
  play("press N1_JQ1GTruckCard16.png\nrun 1");
  EXPECT_FALSE(isOpen());
  EXPECT_TRUE(sees("Ok"));
  panel().closePopups();
  play("press UIT_WorldIcon.png\nrun 1");
  EXPECT_TRUE(isOpen());
}

TEST_F(WorldTest, ClosedItTakesItsPopupsAlong) {
  openWorld();
  play("press N1_JQ1GTruckCard17.png\nrun 1");
  closeWorldScreen(panel().child(screens::World));
  // The closed screen stays a child of the panel, so a popup left on it could swallow the tap on
  // the world icon.
  play("run 1\npress UIT_WorldIcon.png\nrun 1");  // nothing unseen takes the tap
  EXPECT_TRUE(isOpen());
  play("press N1_JQ1GTruckCard17.png");
  // Closes before the card's answer has come. The answer must not be attached to a screen that is
  // already closed.
  closeWorldScreen(panel().child(screens::World));
  run(1);
  EXPECT_FALSE(panel().child(screens::World)->child(screens::NotEnoughKeys));  // the answer came too late
}

TEST_F(WorldTest, ALevelsStartComesAlone) {
  openWorld();
  key::isOpenTruckSelection = true;
  key::ShowInterNetPopup = true;
  panel().OpenTruck(16);
  run(1);
  const auto all = panel().children();
  // Two other popups were due, yet only the level's start may be there: exactly one child counts
  // as a popup.
  EXPECT_EQ(std::ranges::count_if(all, [](const Node* child) { return screens::isPopup(child->tag); }), 1);
  EXPECT_TRUE(panel().child(screens::LevelStart));
}

TEST_F(WorldTest, WhoLooksForKeysSeesTheMap) {  // which shows him a level, or the gate that waits for him
  openWorld();
  play("press N1_JQ1GTruckCard17.png\nrun 1\npress Find Keys\nrun 1");
  EXPECT_EQ(map->asked, 1);
  EXPECT_FALSE(isOpen());
}

// Without its pictures the new truck can't be entered, not even by closing the screen meanwhile.
TEST_F(WorldTest, GoesToTheTruckThatWasJustUnlocked) {
  // The case without pictures comes first because it stays on the test's map, while the other one
  // leaves it.
  for (const bool pack : {false, true}) {
    setTruckStatus(17, 1);
    key::TruckPack(17) = pack;
    worldScreen.IsTruckCompleteWorldOpen = true;
    openWorld(0.3f);
    run(2);
    if (!pack) {
      EXPECT_TRUE(isOpen());
      // The mark of the chosen truck sits on card 17, so the screen points at the new truck even
      // though it can't go there.
      EXPECT_EQ(pictureOn(*panel().child(screens::World), "WPActivePenal.png")->parent()->tag, 17);
      closeWorldScreen(panel().child(screens::World));
    }
    EXPECT_EQ(where(), pack ? "map 17" : "");
    EXPECT_EQ(current.RunningTruck, 16);
  }
}

}  // namespace
