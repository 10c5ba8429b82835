#include "app/run.h"

#include <filesystem>
#include <fstream>

#include "tests/game.h"

namespace {

// The whole program, as it is called from outside.
struct RunTest : GameTest {
  void TearDown() override {
    GameTest::TearDown();
    std::filesystem::remove_all(folder);
  }
  int playScript(const std::string& commands, const std::string& day = "1") {
    std::filesystem::create_directories(folder);
    std::ofstream(folder + "/script") << commands;
    return ::run({"--headless", "--seed", day, "--save", folder, "--script", folder + "/script"});
  }
  const std::string folder = testing::TempDir() + "run-test";
};

TEST_F(RunTest, AScriptFindsAGameThatHasStarted) {
  EXPECT_EQ(playScript("map 4 30\nexpect isFirstStart true\nexpect HGameCoin 800\nrun 1\nopen 1220\nrun 1"), 0);
  EXPECT_EQ(playScript("expect HsetReachLevel_4 30\nopen 1220\nrun 1"), 0);  // on the title
}

TEST_F(RunTest, WhatAScriptHasPlayedIsStillThereOnALaterDay) {
  EXPECT_EQ(playScript("map 3 5"), 0);
  EXPECT_EQ(
      playScript("expect TruckSubLevels_2_5 3\nexpect TruckLevelKeyAnim_2_5 3\nexpect SaveTimerSavedYear60 127", "400"),
      0);
}

}  // namespace
