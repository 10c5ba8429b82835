/*
 * Opens the level maps of the trucks in a running game and checks what the player sees and can tap
 * there: levels, keys, gates, scrolling and the hub above the map. A test first writes progress
 * and key states, then opens the map, lets time run, touches it and reads positions, texts and
 * global state. The order matters, since the map is built from the progress stored when it opens;
 * later changes are followed by another opening. Positions in the map data belong to the scrolling
 * ground and are converted to the screen before they are touched or compared.
 */
#include <algorithm>
#include <functional>
#include <set>

#include "app/trucks.h"
#include "bridge/state.h"
#include "core/app_keys.h"
#include "core/goods/wallet.h"
#include "core/progress/keys_of_trucks.h"
#include "core/progress/level.h"
#include "core/progress/progress.h"
#include "core/progress/truck.h"
#include "core/tags.h"
#include "engine/clock.h"
#include "engine/format.h"
#include "engine/label.h"
#include "engine/pictures.h"
#include "events/targets/dish_harvest.h"
#include "play/level/services.h"
#include "tests/game.h"
#include "trucks/all.h"
#include "trucks/map/map.h"

namespace {

// Level n stands at road[n - 1], because slots count from 0. After a station level n, slot n holds
// the gate: with the first gate after level 3, tapSlot(3) taps that gate, and once it is open
// level 4 is next.
class MapTest : public GameTest {
 protected:
  void SetUp() override {
    GameTest::SetUp();
    Common::CMNCfgOnLevelScreen(1, true);  // its first run resets the truck's progress
  }
  // Opens the trucks up to this one and leaves the status of later ones alone, so a test can set
  // the next truck's status beforehand. A tenth of a second has passed when it returns; a test
  // that needs the very first frame has to replace the scene itself.
  LevelScreen& open(int truck) {
    for (int each = 1; each <= truck; ++each) setTruckStatus(each, 1);
    director::replace(sceneOf<LevelScreen>(mapData(truck)));
    run(0.1f);
    map = dynamic_cast<LevelScreen*>(director::scene()->children().front());
    return *map;
  }
  // Stores the shifts done in a level and makes the following level the furthest reached. Level 0
  // therefore means a truck with nothing won: finish(1, 0) leaves level 1 to play. Key states are
  // not touched here and are set separately.
  void finish(int truck, int level, int shifts = 1) {
    setTruckSubLevel(truck, level, shifts);
    setReachLevel(truck, level + 1);
  }
  // The first child of the screen is the layer that scrolls. Its x is the scroll offset, and road
  // points are in its coordinates.
  Node* ground() const { return map->children().front(); }
  float groundWidth() const {
    float width = 0;
    for (int page = 1; page <= mapData(map->truck()).pages; ++page)
      width += pictures::find(format("Lv%dmapBG%d.png", map->truck(), page))->size.width;
    return width;
  }
  // Looks for the one place on the road that carries a count board. Without a board the answer is
  // "open".
  std::string gateCount() const {
    for (Node* node : ground()->children())
      if (Node* board = node->child(209)) return board->child<Label>(210)->text();
    return "open";
  }
  // Each point is converted just before its event, so if the ground scrolls during the drag, the
  // finger still ends on the given point of the ground.
  void touch(Vec2 from, Vec2 to) {
    director::touchBegan(0, ground()->toWorld(from));
    director::touchMoved(0, ground()->toWorld(to));
    director::touchEnded(0, ground()->toWorld(to));
  }
  // Finds the thumb by its layer and its exact place on the road. Where it has a gate box, the tap
  // goes to the middle of that box. A failed assertion leaves only this helper, and the test goes
  // on after it.
  void tapSlot(int slot) {
    const Node* thumb = nullptr;
    for (Node* node : ground()->children())
      if (node->z() == 20 && node->position == mapData(map->truck()).road[size_t(slot)]) thumb = node;
    ASSERT_TRUE(thumb);
    const Node* target = thumb->child(206) ? thumb->child(206) : thumb;
    const Vec2 at = target->parent()->toWorld(target->box().centre());
    director::touchBegan(0, at);
    director::touchEnded(0, at);
  }
  // Belongs to the scene that was opened last. When something other than open() changes the scene,
  // this has to be fetched again before the helpers are used.
  LevelScreen* map = nullptr;
};

TEST_F(MapTest, EveryMapFitsItsLevelsAndShowsTheNextOne) {
  for (int truck = 1; truck <= TruckCount; ++truck) {
    const MapData& data = mapData(truck);
    // One place more than there are levels: the last gate stands behind the last level, as the
    // final key station checked below is that level.
    EXPECT_EQ(data.road.size(), size_t(truckLevels[size_t(truck - 1)] + 1)) << truck;
    open(truck);
    EXPECT_EQ(current.WhichLevel, 1) << truck;
    const float x = ground()->toWorld(data.road[0]).x;
    EXPECT_TRUE(x > 0 && x < IPAD_WIDTH) << truck << " shows its first level at " << x;
    EXPECT_EQ(Common::CMNGetKeyStations(truck).back(), truckLevels[size_t(truck - 1)]) << truck;
  }
}

TEST_F(MapTest, AllSceneryStandsSomewhere) {
  for (int truck = 1; truck <= TruckCount; ++truck) {
    const MapData& data = mapData(truck);
    open(truck);
    std::set<std::string> shown;
    // Goes through the whole tree below the ground, as scenery may hang at any depth.
    const std::function<void(Node*)> look = [&](Node* node) {
      if (auto* sprite = dynamic_cast<Sprite*>(node)) shown.insert(sprite->pictureName());
      for (Node* child : node->children()) look(child);
    };
    look(ground());
    for (const MapPicture& each : data.pictures) EXPECT_TRUE(shown.contains(each.name)) << each.name;
    for (const MapLight& each : data.lights)
      EXPECT_TRUE(shown.contains(format("%s%d.png", each.frames, each.first))) << each.frames;
    for (const MapMoving& each : data.moving) EXPECT_TRUE(shown.contains(each.name)) << each.name;
  }
}

TEST_F(MapTest, ANewGameStandsBeforeTheFirstGate) {
  open(1);
  EXPECT_EQ(map->StationBreak(), 3);
  EXPECT_EQ(gateCount(), "0/3");
  EXPECT_EQ(current.WhichSubLevel, 1);
  // Numbers outside the truck's levels, here below the first and above the tenth, give the zero
  // point.
  EXPECT_EQ(map->getLevelThumbPOS(0), Vec2{});
  EXPECT_EQ(map->getLevelThumbPOS(12), Vec2{});
  tapSlot(1);  // locked
  run(1);
  EXPECT_FALSE(hub::hasPopup());
}

TEST_F(MapTest, KeysFlyOneAVisitAndOpenTheGate) {
  finish(1, 1);
  open(1);
  // The key is stored as collected when its flight has barely begun, while the board still shows
  // the old count.
  EXPECT_EQ(getLevelKeyAnim(1, 1), KeyCollected);
  EXPECT_EQ(gateCount(), "0/3");
  run(4);
  EXPECT_EQ(gateCount(), "1/3");

  finish(1, 2);
  finish(1, 3);
  // Two keys are waiting now and one flies on each visit, so it takes two openings to get from 1/3
  // to 3/3.
  open(1);
  run(4);
  open(1);
  run(4);
  EXPECT_EQ(gateCount(), "3/3");
  tapSlot(3);
  run(4);
  EXPECT_EQ(getLevelKeyAnim(1, 3), KeyCollected);
  // The next gate counts all keys of the truck, not only those since the last gate, hence 3/10 and
  // not 0/7.
  EXPECT_EQ(map->StationBreak(), 10);
  EXPECT_EQ(gateCount(), "3/10");
  EXPECT_EQ(current.WhichLevel, 4);
  EXPECT_FALSE(ground()->child("LevelKey_3")->idle());  // it beckons
}

TEST_F(MapTest, TheMapDoesNotJumpBeforeItsKeyFlies) {
  for (const int truck : {1, 2}) {
    const int won = truck == 1 ? 10 : 1;  // the last level: nothing is left to play on that map
    Common::CMNCfgOnLevelScreen(truck, true);
    setTruckStatus(truck, 1);
    for (int level = 1; level <= won; ++level) {
      finish(truck, level);
      setLevelKeyAnim(truck, level, level < won ? KeyCollected : KeyEarned);
    }
    // open() would let 0.1 seconds pass and could miss a jump. Here the ground's place is taken
    // after a single frame and must be the same 0.3 seconds later.
    director::replace(sceneOf<LevelScreen>(mapData(truck)));
    run(1 / 60.0f);
    const Node* screen = director::scene()->children().front();
    const float first = screen->children().front()->position.x;
    run(0.3f);
    EXPECT_EQ(screen->children().front()->position.x, first) << "truck " << truck;
  }
}

TEST_F(MapTest, WhereAGateStoodBesideALowRoadTheNextLevelStandsOnIt) {
  for (int level = 1; level <= 9; ++level) {
    finish(21, level);
    setLevelKeyAnim(21, level, KeyCollected);
  }
  open(21);
  run(1);
  map->AutoOpenBox();
  run(5);
  EXPECT_EQ(map->StationBreak(), 20);
  // The check is inside tapSlot, which fails unless a thumb stands exactly on this point of the
  // road.
  tapSlot(10);
}

TEST_F(MapTest, AKeyIsCountedBeforeAPopupHidesIt) {
  key::UIScreenHint(1011) = 1;
  finish(1, 1);
  open(1);
  while (!hub::hasPopup()) run(0.1f);
  EXPECT_EQ(gateCount(), "1/3");
}

TEST_F(MapTest, TheLastGateOpensTheNextTruck) {
  for (int level = 1; level <= 10; ++level) {
    finish(1, level);
    setLevelKeyAnim(1, level, level < 10 ? KeyCollected : KeyNone);
  }
  for (const bool wonJustNow : {false, true}) {  // then the truck is open already, and its gift waits
    key::UIScreenHint(1011) = 1;
    setLevelKeyAnim(1, 10, KeyNone);
    // The first round starts with the next truck closed, the second with it open and marked for
    // download. Both must end alike: truck open, mark cleared to -1 and 500 coins paid.
    setTruckStatus(2, wonJustNow);
    download.AutoDownloadWhichTruck = wonJustNow ? 2 : -1;
    open(1);
    const int coins = getCoin();
    while (getLevelKeyAnim(1, 10) != KeyCollected) run(1 / 60.0f);
    EXPECT_EQ(getCoin(), coins + 500);  // in the same frame: the game may end here
    run(6);
    EXPECT_EQ(getTruckStatus(2), 1);
    EXPECT_EQ(getAllCollectedKeys(), 10);
    EXPECT_EQ(download.AutoDownloadWhichTruck, -1);
    EXPECT_LT(ground()->toWorld(mapData(1).nextSign.at).x, IPAD_WIDTH) << "the map went elsewhere";
  }
}

// A new map would show it closed, and the gift would have to wait.
TEST_F(MapTest, TheLastGateOpensWheneverMidnightComes) {
  key::UIScreenHint(1011) = 1;
  device.IsDeviceTimeAuto = true;
  ::finish(1, 10);
  // Tries twelve moments, from 0 to 2.75 seconds after opening, and moves the clock on by a whole
  // day at each. The key is reset every time so that the gate has to open anew.
  for (float moment = 0; moment < 3; moment += 0.25f) {
    setLevelKeyAnim(1, 10, KeyNone);
    open(1);
    run(moment);
    sysclock::advance(86400);
    run(4);
    EXPECT_EQ(getLevelKeyAnim(1, 10), KeyCollected) << moment;
  }
}

TEST_F(MapTest, NothingHidesTheLastGateOfTheGame) {
  key::UIScreenHint(1011) = 1;
  device.IsDeviceTimeAuto = true;
  for (const bool spinWaits : {false, true}) {
    for (int truck = 1; truck <= TruckCount; ++truck) ::finish(truck, truckLevels[truck - 1]);
    setLevelKeyAnim(TruckCount, truckLevels[TruckCount - 1], KeyNone);
    key::SpinWheelOpenSecondTime = spinWaits;
    dishHarvest::add(80);  // a whole step, once the first visit has begun it
    levelScreens.AllEventIconAddEffectLSIMG = {{event::DishHarvest, "DHE_StartProgressDish.png"}};
    levelScreens.AllEventIconAddEffectLSValue = {{event::DishHarvest, 80}};
    open(TruckCount);
    // Goes frame by frame for at most ten seconds, so that even a popup shown for one frame is
    // noticed. StationBreak() becomes -1 when no gate is left.
    for (int frame = 0; frame < 600 && map->StationBreak() > 0; ++frame) {
      run(1 / 60.0f);
      ASSERT_FALSE(hub::hasPopup()) << frame;
    }
    EXPECT_EQ(map->StationBreak(), -1);
  }
}

TEST_F(MapTest, TheUpgradeButtonAnswersTapsAndOnSomeMapsADragThatEndsOnIt) {
  for (const int truck : {14, 15}) {
    const Vec2 button = mapData(truck).upgradeButton.at;
    open(truck);
    run(1);
    touch(button, button);
    EXPECT_TRUE(map->child(screens::Upgrades)) << truck;
    // A fresh map, because the tap above has left the upgrade screen lying over the old one.
    open(truck);
    run(1);
    touch(button + Vec2{0, 100}, button);
    EXPECT_EQ(map->child(screens::Upgrades) != nullptr, truck != 14) << truck;
  }
}

TEST_F(MapTest, AtTheEndOfEachMapNothingLiesUnderTheIcons) {
  constexpr float icons = 1026;
  for (int truck = 1; truck <= TruckCount; ++truck) {
    open(truck);
    const MapData& data = mapData(truck);
    // The ground's x when it is scrolled fully to its end. A point at the ground's right edge then
    // shows at IPAD_WIDTH + 50, and adding this to a ground x gives its place on the screen.
    const float end = IPAD_WIDTH + 50 - groundWidth();
    EXPECT_LT(data.nextSign.at.x + 105 + end, icons) << truck;
    EXPECT_LT(data.road.back().x + data.gate.board.x + end, icons) << truck;
  }
}

// What the hub lays over the map: a bar above, the events on the left, icons on the right and, in the middle below, an
// event's bar.
TEST_F(MapTest, TheHubHidesNeitherTheLevelToPlayNextNorItsGate) {
  // Takes the middle and width of a thing. A level 118 wide has to be between 164 and 981 in x,
  // and above y = 120 if its x is between 342 and 794, where the bar lies.
  const auto isSeen = [](Vec2 at, float width) {
    const bool behindBar = at.y < 120 && at.x + width / 2 > 401 && at.x - width / 2 < 735;
    return at.x - width / 2 > 105 && at.x + width / 2 < 1040 && !behindBar;
  };
  for (int truck = 1; truck <= TruckCount; ++truck) {
    const MapData& data = mapData(truck);
    Common::CMNCfgOnLevelScreen(truck, true);
    const std::vector<int> stations = Common::CMNGetKeyStations(truck);
    for (int level = 1; level <= truckLevels[size_t(truck - 1)]; ++level) {
      open(truck);
      EXPECT_EQ(current.WhichLevel, level);
      const Vec2 at = ground()->toWorld(data.road[size_t(level - 1)]);
      EXPECT_TRUE(isSeen(at, 118)) << "level " << truck << "-" << level << " at " << at.x << ", " << at.y;
      for (const Node* thumb : ground()->children())
        for (const int part : {206, 209}) {  // the next gate's box and its count, wherever the map is dragged
          const Node* node = thumb->child(part);
          if (!node) continue;
          EXPECT_GE(node->toWorld({}).y, 85) << "gate after " << truck << "-" << level;
          EXPECT_LE(node->toWorld({0, node->height()}).y, 580) << "gate after " << truck << "-" << level;
        }
      finish(truck, level);
      // The key is left to fly only for the gate check below. Afterwards it is set to collected,
      // so that the next level's map opens without a key on its way.
      setLevelKeyAnim(truck, level, KeyEarned);
      if (std::ranges::count(stations, level)) {
        open(truck);
        run(3);
        const float gate = ground()->toWorld(data.road[size_t(level)] + data.gate.box).x;
        // The fixed height of 170 is above the bar, so for gates only the place from left to right
        // is judged.
        EXPECT_TRUE(isSeen({gate, 170}, 100)) << "gate " << truck << "-" << level << " at " << gate;
      }
      setLevelKeyAnim(truck, level, KeyCollected);
    }
  }
}

TEST_F(MapTest, OnLongPhonesAnOpenedGateLeadsToALevelBesideTheEvents) {
  fitCanvas({2400, 1080});
  Common::CMNCfgOnLevelScreen(8, true);
  const int gate = Common::CMNGetKeyStations(8).front();
  for (int level = 1; level <= gate; ++level) {
    finish(8, level);
    // The earlier keys are done with and the last one waits at the gate, so the tap can open it at
    // once.
    setLevelKeyAnim(8, level, level < gate ? KeyCollected : KeyAtGate);
  }
  open(8);
  run(1);
  tapSlot(gate);
  run(4);
  EXPECT_GT(map->StationBreak(), gate);
  EXPECT_GT(map->toWorld(map->getLevelThumbPOS(gate + 1)).x, 200);
}

TEST_F(MapTest, ANotchMovesTheLevelToPlayAsideWithTheEvents) {
  const auto next = [&](int truck, int level) {
    Common::CMNCfgOnLevelScreen(truck, true);
    finish(truck, level - 1);
    open(truck);
    return map->toWorld(map->getLevelThumbPOS(level)).x;
  };
  fitCanvas({2400, 1080});
  // Both are measured before the notch is set: one level in the middle of a map and one at its
  // edge, where scrolling is limited. Each must move by the full 50.
  const float inside = next(25, 12), atTheEdge = next(7, 1);
  NotchPixel = 50;
  EXPECT_FLOAT_EQ(next(25, 12), inside + 50);
  EXPECT_FLOAT_EQ(next(7, 1), atTheEdge + 50);
}

// What a button "Play" or "Find Keys" leads to.
TEST_F(MapTest, EveryMapKnowsTheWayToTheNextLevelOrItsGate) {
  for (int level = 1; level <= 10; ++level) {
    finish(1, level, 3);
    setLevelKeyAnim(1, level, KeyCollected);
  }
  Common::CMNCfgOnLevelScreen(2, true);
  open(2);
  open(1);  // which has no more to play
  hub::findLevel();
  run(1);
  EXPECT_TRUE(hub::hasPopup());
  EXPECT_EQ(current.RunningTruck, 2);

  const int gate = Common::CMNGetKeyStations(2).front();
  for (int level = 1; level <= gate; ++level) {
    finish(2, level, 3);
    setLevelKeyAnim(2, level, level < gate ? KeyCollected : KeyAtGate);
  }
  open(1);
  hub::findLevel();
  run(5);
  // The search has led from the first truck's map to the second's, so the old pointer no longer
  // fits.
  map = dynamic_cast<LevelScreen*>(director::scene()->children().front());
  ASSERT_TRUE(map);
  EXPECT_EQ(map->truck(), 2);
  // Drags the map back towards its beginning, so the next search starts with the gate scrolled
  // away. It must lead to the gate without opening a level.
  play("drag 200 320 1100 320 0.2\nrun 1");
  hub::findLevel();
  run(1);
  EXPECT_FALSE(hub::hasPopup());
  tapSlot(gate);
  run(4);
  EXPECT_GT(map->StationBreak(), gate);
}

TEST_F(MapTest, AFingerThatRestsOnAButtonOfTheHubOpensNoLevelBelowIt) {
  finish(1, 0);
  open(1);
  run(2);
  const Vec2 menu{899, 46};
  // Scrolls the ground by hand until the first level lies exactly under the hub's button, so that
  // a touch passing through would open it.
  ground()->position += menu - ground()->toWorld(mapData(1).road[0]);
  for (const char* way : {"drag 899 46 899 46 1", "tap 899 46\nrun 0.15\ndrag 899 46 899 46 0.15"}) {
    play(std::string(way) + "\nrun 1");
    EXPECT_FALSE(hub::hasPopup()) << way;
  }
  director::touchBegan(1, menu);
  play("run 1\ntap 285 612\nrun 1");
  EXPECT_TRUE(hub::hasPopup());  // the other thumb has all buttons
}

TEST_F(MapTest, AFingerOnTheMapChangesNothingInTheLevelsStartThatComesOverIt) {
  finish(1, 0);
  open(1);
  run(2);
  const Vec2 locked = ground()->toWorld(mapData(1).road[1]);
  // This finger goes down on the map before the level's start appears and is lifted only after it,
  // over a locked level. Neither the popup nor the chosen level may change.
  director::touchBegan(1, locked);
  play("press TLV_PlayBTN.png\nrun 1");
  director::touchEnded(1, locked);
  EXPECT_TRUE(hub::hasPopup());
  EXPECT_EQ(current.WhichLevel, 1);
}

TEST_F(MapTest, ADragIsNoTapAndTheMapStaysWithinItsPages) {
  open(7);
  // Three long drags are more than the map can scroll, so it has to stop at its end, and later at
  // -50. Both limits are compared exactly.
  play("run 1\ndrag 900 320 100 320 0.2\nrun 1\ndrag 900 320 100 320 0.2\nrun 1\ndrag 900 320 100 320 0.2\nrun 1");
  EXPECT_FALSE(hub::hasPopup());
  EXPECT_EQ(ground()->position.x, float(IPAD_WIDTH) + 50 - groundWidth());
  play("drag 200 320 1100 320 0.2\ndrag 200 320 1100 320 0.2\ndrag 200 320 1100 320 0.2\nrun 1");
  EXPECT_EQ(ground()->position.x, -50);
}

}  // namespace
