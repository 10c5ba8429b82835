#include <gtest/gtest.h>
#include <sys/wait.h>
#include <unistd.h>

#include <cmath>
#include <filesystem>
#include <fstream>
#include <limits>

#include "engine/director.h"
#include "engine/store.h"

namespace {

struct StoreTest : testing::Test {
  void SetUp() override {
    std::filesystem::remove_all(folder);
    ASSERT_TRUE(store::open(folder));
  }
  void TearDown() override {
    store::close();
    std::filesystem::remove_all(folder);
  }
  void restart() { ASSERT_TRUE(store::open(folder)); }

  // What another process returns that runs this.
  int elsewhere(const std::function<int()>& what) {
    const pid_t child = fork();
    if (child == 0) _exit(what());
    int status = 0;
    waitpid(child, &status, 0);
    return WIFEXITED(status) ? WEXITSTATUS(status) : -1;
  }

  const std::string folder = testing::TempDir() + "store-test";
};

TEST_F(StoreTest, ValuesSurviveARestartExactly) {
  const std::string text("Grüße 🍩\0 '\";\n", 18);
  store::setBool("bool", true);
  store::setInt("int", std::numeric_limits<int>::min());
  store::setFloat("float", 0.1f);
  store::setDouble("double", 1764590400.123456);
  store::setDouble("nan", NAN);
  store::setString(text, text);
  store::setInt("1000", 1);
  store::setString("1000", "");
  restart();
  EXPECT_TRUE(store::getBool("bool"));
  EXPECT_EQ(store::getInt("int"), std::numeric_limits<int>::min());
  EXPECT_EQ(store::getFloat("float"), 0.1f);
  EXPECT_EQ(store::getDouble("double"), 1764590400.123456);
  EXPECT_TRUE(std::isnan(store::getDouble("nan")));
  EXPECT_EQ(store::getString(text), text);
  EXPECT_TRUE(store::has("1000"));
  EXPECT_EQ(store::getString("1000"), "");
  store::clear();
  store::setInt("new", 1);
  restart();
  EXPECT_FALSE(store::has("int"));
  EXPECT_EQ(store::getInt("new"), 1);
}

TEST_F(StoreTest, AnyTypeReadsAsAnyOther) {
  EXPECT_EQ(store::getInt("absent"), 0);
  EXPECT_EQ(store::getString("absent"), "");
  store::setInt("seven", 7);
  EXPECT_EQ(store::getFloat("seven"), 7);
  EXPECT_EQ(store::getString("seven"), "7");
  EXPECT_TRUE(store::getBool("seven"));
  store::setString("text", "42");
  EXPECT_EQ(store::getInt("text"), 42);
  store::setDouble("huge", 1e300);
  EXPECT_EQ(store::getInt("huge"), std::numeric_limits<int>::max());
  store::setFloat("share", 0.1f);
  EXPECT_EQ(store::getString("share"), "0.1");
}

TEST_F(StoreTest, AKilledProcessLeavesWholeFrames) {
  store::close();
  const int status = elsewhere([&] {
    store::open(folder);
    store::setInt("coins", 90);
    store::setInt("bought", 1);
    director::frame(0);
    store::setInt("coins", 50);  // killed before the frame ends
    return 0;
  });
  ASSERT_EQ(status, 0);
  restart();
  EXPECT_EQ(store::getInt("coins"), 90);
  EXPECT_EQ(store::getInt("bought"), 1);
}

TEST_F(StoreTest, ASecondGameStaysOffTheSave) {
  store::setInt("coins", 5);
  store::commit();
  EXPECT_EQ(elsewhere([&] { return store::open(folder) ? 1 : 2; }), 2);
}

TEST_F(StoreTest, AnUnreadableFileIsKeptAside) {
  const std::string rubbish(5000, 'x');
  for (int i = 1; i <= 2; ++i) {
    store::close();
    std::ofstream(folder + "/settings.db") << rubbish << i;
    restart();
    EXPECT_EQ(store::getInt("coins"), 0);
    store::setInt("coins", i);
    restart();
    EXPECT_EQ(store::getInt("coins"), i);
  }
  int kept = 0;
  for (const auto& entry : std::filesystem::directory_iterator(folder)) kept += entry.file_size() == rubbish.size() + 1;
  EXPECT_EQ(kept, 2);
}

}  // namespace
