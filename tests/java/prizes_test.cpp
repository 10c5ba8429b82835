/*
 * Lets a player join a team, choose tasks and win levels on set days, and checks what three team
 * events pay him. start() begins a new run on the same folder with the clock frozen at noon of the
 * given day, so the days are linked only by what outlives forgetRun(). The test goes from day 5 to
 * 8 to 11, and the wins of one visit are claimed on the next.
 */
#include "app/application.h"
#include "core/goods/wallet.h"
#include "save/online.h"
#include "tests/java/host.h"

namespace {

constexpr double firstOfDecember = 1764590400;  // at noon

// A player who only plays: after he has joined a team, he never looks at the others again.
class Prizes : public JavaHost {
 protected:
  void SetUp() override {
    JavaHost::SetUp();
    start(3);
  }
  void TearDown() override {
    JavaHost::TearDown();
    store::open("");
  }

  void start(int day) {
    forgetRun();
    store::open(folder);
    openHost();
    // Day 1 is the constant itself; day 5 adds 4 * 86400 = 345600 seconds.
    sysclock::freeze(firstOfDecember + (day - 1) * 86400.0);
    application::launch({1136, 640});
    play("run 7");
  }
  void comeBack(int day) {
    start(day);
    play("press PLAY\nrun 12");
  }
  void winThreeLevels() {
    for (const char* level : {"3", "4", "5"}) play("level 5 " + std::string(level) + " 2 2\nrun 5\nwin\nrun 150");
  }
  // From the row at the hub's left edge: coins.
  int claim(const std::string& event) {
    // The gain alone is returned, so coins from earlier wins don't matter.
    const int before = getCoin();
    play("map 5 10\nrun 4\npress " + event + "\nrun 4\npress Claim\nrun 1");
    return getCoin() - before;
  }
};

TEST_F(Prizes, AreThereAfterAStartWithoutALookAtTheOthers) {
  play(
      "set Setting_HintEnable bool false\nmap 1 10\nrun 2\nsignin\nrun 3\nmap 5 10\nrun 4\n"
      "open 1250\nrun 4\npress Snowy Spoons\nrun 3\npress Join\nrun 4");
  for (const char* task : {"432 304", "603 304", "774 304", "945 304", "432 60", "603 60"})
    play("open 1312\nrun 3\ntap " + std::string(task) +
         "\nrun 2\npress Choose\nrun 2\nset TeamQuestScore int 5000\nopen 1312\nrun 5\ntap 568 320\nrun 4");

  comeBack(5);
  EXPECT_EQ(claim("Team Quest"), 75);
  winThreeLevels();
  comeBack(8);
  EXPECT_EQ(online.me()->get("TeamTrmScore"), "3");
  EXPECT_EQ(claim("Team Tournament"), 1000);
  winThreeLevels();
  // The rival gets the player's own start time, so both records carry the same one.
  DataSave::LBUpdateUser("nb0001", {"TTreasureScore", "TTreasureStartTime"},
                         {"500", online.me()->get("TTreasureStartTime")});  // the others win, too
  play("run 1");
  comeBack(11);
  EXPECT_EQ(online.me()->get("TTreasureScore"), "3");
  EXPECT_EQ(claim("Team Treasure"), 100);
}

}  // namespace
