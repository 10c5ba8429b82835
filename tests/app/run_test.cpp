/*
 * Starts the whole program through ::run with command-line options and judges it by its exit code,
 * 0 for a script that went through and 1 for a window closed too early. The commands go into a
 * script in a temporary folder that also holds the save, so runs within a test share their saved
 * data, and TearDown removes it.
 */
#include "app/run.h"

#include <SDL2/SDL.h>

#include <filesystem>
#include <fstream>

#include "core/account.h"
#include "save/cloud.h"
#include "save/records.h"
#include "tests/game.h"

namespace {

// The whole program, as it is called from outside.
struct RunTest : GameTest {
  void TearDown() override {
    GameTest::TearDown();
    std::filesystem::remove_all(folder);
  }
  int playScript(const std::string& commands, const std::string& day = "1", bool inWindow = false) {
    std::filesystem::create_directories(folder);
    // The unnamed stream is destroyed at the end of this statement, so the script is flushed and
    // closed before ::run opens it.
    std::ofstream(folder + "/script") << commands;
    std::vector<std::string> options{"--seed", day, "--save", folder, "--script", folder + "/script"};
    if (!inWindow) options.push_back("--headless");
    return ::run(options);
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

// The phone's next game begins in the same process, and another phone may have played meanwhile.
TEST_F(RunTest, AGameThatWasLeftKnowsNothingOfItsPlayerAnyMore) {
  account.isSignIn = cloud.known = globalChat.listner = true;
  EXPECT_EQ(playScript("run 1"), 0);
  EXPECT_FALSE(account.isSignIn || cloud.known || globalChat.listner);
}

TEST_F(RunTest, AScriptEndsWhenItsWindowIsClosed) {
  const auto close = [](uint32_t again, void*) {
    SDL_Event cross{.type = SDL_QUIT};
    // Returning the interval keeps the timer going every 20 ms, so a quit event still arrives if
    // the first ones came before the program was listening.
    return SDL_PushEvent(&cross), again;
  };
  const SDL_TimerID player = SDL_AddTimer(20, close, nullptr);
  EXPECT_EQ(playScript("run 1", "1", true), 1);
  SDL_RemoveTimer(player);
}

}  // namespace
