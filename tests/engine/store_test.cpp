/*
 * Checks that saved values outlive restarts, killed processes, damaged files and a disk that takes
 * no more writes. The tests fill the store, open the same folder again and compare what comes
 * back. Whatever would harm the test process itself, such as dying early or losing rights, runs in
 * a forked child that reports through its exit code. One process at a time can hold the save, so
 * the tests close the store before a child is to open it.
 */
#include <gtest/gtest.h>
#include <sys/resource.h>
#include <sys/wait.h>
#include <unistd.h>

#include <cmath>
#include <csignal>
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
  // Opens the folder again without closing it first; the tests take what they read afterwards as
  // what was saved.
  void restart() { ASSERT_TRUE(store::open(folder)); }

  // What another process returns that runs this.
  int elsewhere(const std::function<int()>& what) {
    const pid_t child = fork();
    // `_exit` skips destructors and exit handlers, so the child neither tidies up a store nor goes
    // on with the parent's tests. Its checks must come back as a number, because failures recorded
    // in the child would be lost.
    if (child == 0) _exit(what());
    int status = 0;
    waitpid(child, &status, 0);
    // A child that a signal ended has no exit code and yields -1, which no test here expects.
    return WIFEXITED(status) ? WEXITSTATUS(status) : -1;
  }

  const std::string folder = testing::TempDir() + "store-test";
};

TEST_F(StoreTest, ValuesSurviveARestartExactly) {
  // The length is given because the text holds a zero byte after 12 bytes and would end there
  // otherwise. With its umlauts and the emoji it has 18 bytes, and it serves as a key too.
  const std::string text("Grüße 🍩\0 '\";\n", 18);
  store::setBool("bool", true);
  store::setInt("int", std::numeric_limits<int>::min());
  store::setFloat("float", 0.1f);
  store::setDouble("double", 1764590400.123456);
  store::setDouble("nan", NAN);
  store::setString(text, text);
  // The same key is written again with another type, and the later value has to replace the first.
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
  // Too large for an int, so it stops at the largest one instead of overflowing.
  EXPECT_EQ(store::getInt("huge"), std::numeric_limits<int>::max());
  store::setFloat("share", 0.1f);
  // The shortest text that gives the float back. Widened to a double it would read
  // 0.10000000149011612.
  EXPECT_EQ(store::getString("share"), "0.1");
}

TEST_F(StoreTest, AKilledProcessLeavesWholeFrames) {
  store::close();
  const int status = elsewhere([&] {
    store::open(folder);
    store::setInt("coins", 90);
    store::setInt("bought", 1);
    // The end of a frame saves what was set during it, so both values arrive together. The 50 set
    // afterwards is lost with the process.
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
  // The parent still holds the save, so opening it in the child has to fail, which is reported as
  // 2.
  EXPECT_EQ(elsewhere([&] { return store::open(folder) ? 1 : 2; }), 2);
}

// A save that was played in two runs, then damaged: nobody begins anew, and hardly a value is lost.
TEST_F(StoreTest, ADamagedSaveIsReadAsFarAsItGoes) {
  constexpr int keys = 400;
  const auto key = [](int i) { return "key" + std::to_string(i); };
  for (int i = 0; i < keys; ++i) store::setInt(key(i), 5);
  restart();
  // Even keys now hold 9 and odd ones 5. An even key that reads 5 has fallen back to the earlier
  // run, which counts as old and not as wrong.
  for (int i = 0; i < keys; i += 2) store::setInt(key(i), 9);
  store::close();
  const std::string sound = folder + "-sound", file = folder + "/settings.db";
  std::filesystem::copy(folder, sound, std::filesystem::copy_options::recursive);

  const auto size = std::filesystem::file_size(file + ".last");  // about what is used of it
  const auto change = [&](std::uintmax_t at, std::uintmax_t count) {
    // Opening with both `in` and `out` keeps the contents; `out` alone would empty the file first.
    std::fstream bytes(file, std::ios::in | std::ios::out | std::ios::binary);
    bytes.seekp(std::streamoff(at));
    for (; count > 0; --count) bytes.put(char(0x5a));
  };
  struct Damage {
    std::string name;
    std::function<void()> what;
    int mostWrong = 0, mostOld = 0;  // of the values, and of those that were new
  };
  std::vector<Damage> damages = {{"gone", [&] { std::filesystem::remove(file); }, 0, keys},
                                 {"empty", [&] { std::filesystem::resize_file(file, 0); }, 0, keys},
                                 {"half", [&] { std::filesystem::resize_file(file, size / 2); }, 0, keys},
                                 {"rubbish", [&] { change(0, size); }, 0, keys},
                                 {"a page", [&] { change(3 * 4096, 4096); }, 0, keys / 2}};
  for (std::uintmax_t at = 13; at < size; at += 1021)
    damages.push_back({"byte " + std::to_string(at), [&, at] { change(at, 1); }, 1, keys});

  for (const Damage& damage : damages) {
    store::close();
    std::filesystem::remove_all(folder);
    // Each damage starts from the same sound copy, so the cases do not add up.
    std::filesystem::copy(sound, folder, std::filesystem::copy_options::recursive);
    damage.what();
    for (int run = 1; run <= 2; ++run) {  // what was rescued is saved again
      restart();
      int wrong = 0, old = 0;
      for (int i = 0; i < keys; ++i) {
        const int value = store::getInt(key(i));
        // A lost value reads as 0 and so counts as wrong here.
        wrong += value != 5 && value != 9;
        old += i % 2 == 0 && value == 5;
      }
      EXPECT_LE(wrong, damage.mostWrong) << damage.name;
      EXPECT_LE(old, damage.mostOld) << damage.name;
    }
  }
  std::filesystem::remove_all(sound);
}

TEST_F(StoreTest, AnUnreadableFileIsKeptAside) {
  const std::string rubbish(5000, 'x');
  // The second round spoils a file that was already rescued once. It must find the 1 saved in the
  // first round and must not overwrite the rubbish kept then.
  for (int i = 1; i <= 2; ++i) {
    store::close();
    std::ofstream(folder + "/settings.db") << rubbish << i;
    restart();
    EXPECT_EQ(store::getInt("coins"), i - 1);
    store::setInt("coins", i);
    restart();
    EXPECT_EQ(store::getInt("coins"), i);
  }
  int kept = 0;
  // Each unreadable file is the rubbish plus one digit, 5001 bytes, and is recognised by that size
  // whatever it is called now.
  for (const auto& entry : std::filesystem::directory_iterator(folder)) kept += entry.file_size() == rubbish.size() + 1;
  EXPECT_EQ(kept, 2);
}

TEST_F(StoreTest, ADeletedGameLeavesNoCopies) {
  store::setInt("coins", 5);
  // The second opening gives the store a chance to keep a copy with the coins in it. After `clear`
  // no such copy may bring them back when the main file turns out damaged.
  restart();
  store::clear();
  store::setInt("new", 1);
  store::close();
  std::ofstream(folder + "/settings.db") << "rubbish";
  restart();
  EXPECT_FALSE(store::has("coins"));
}

TEST_F(StoreTest, WithoutRoomOrRightsTheGameGoesOnUnsaved) {
  store::setInt("coins", 5);
  store::close();
  const auto noRoom = [] {
    const rlimit none{0, 0};
    // Writing beyond the limit raises this signal, which would end the process. Ignored, it lets
    // the write fail with an error that the store can handle.
    std::signal(SIGXFSZ, SIG_IGN);
    setrlimit(RLIMIT_FSIZE, &none);
  };
  // Root passes over file permissions, so the child gives that up. The temporary folder must then
  // be open to other users, or the child could not reach the save at all.
  const auto noRights = [&] {
    std::filesystem::permissions(folder, std::filesystem::perms(0555));
    std::filesystem::permissions(folder + "/settings.db", std::filesystem::perms(0444));
    std::filesystem::permissions(testing::TempDir(), std::filesystem::perms(0755));
    if (geteuid() == 0) setuid(65534);  // who may do anything
  };
  for (const std::function<void()>& lack : {std::function<void()>(noRoom), std::function<void()>(noRights)}) {
    const int status = elsewhere([&] {
      lack();
      if (!store::open(folder) || store::getInt("coins") != 5) return 1;
      store::setInt("coins", 6);
      store::commit();
      if (std::filesystem::exists(folder + "/settings.db.last.new")) return 3;  // half a copy, where room is wanted
      return store::failing() && store::getInt("coins") == 6 ? 0 : 2;
    });
    EXPECT_EQ(status, 0);
    // The limit and the user change die with the child, but permissions live on the disk, so they
    // are given back here. The value is still 5, as the 6 could not be saved.
    std::filesystem::permissions(folder, std::filesystem::perms(0755));
    std::filesystem::permissions(folder + "/settings.db", std::filesystem::perms(0644));
    restart();
    EXPECT_EQ(store::getInt("coins"), 5);
    EXPECT_FALSE(store::failing());
    store::close();
  }
}

// Where no file can be made any more, the old ones still take what is saved. And a new game gets its file later.
TEST_F(StoreTest, AStartOnAFullDiskIsSavedOnceThereIsRoom) {
  store::setInt("coins", 5);
  store::close();
  // The files can be written by anyone while the folder takes no new ones, so saving has to work
  // in place.
  for (const auto& file : std::filesystem::directory_iterator(folder))
    std::filesystem::permissions(file, std::filesystem::perms(0666));
  std::filesystem::permissions(folder, std::filesystem::perms(0555));
  std::filesystem::permissions(testing::TempDir(), std::filesystem::perms(0755));
  const int old = elsewhere([&] {
    if (geteuid() == 0) setuid(65534);  // who may do anything
    store::open(folder);
    store::setInt("coins", 6);
    store::commit();
    return store::failing();
  });
  EXPECT_EQ(old, 0);
  std::filesystem::permissions(folder, std::filesystem::perms(0755));
  restart();
  EXPECT_EQ(store::getInt("coins"), 6);

  store::close();
  std::filesystem::remove_all(folder);
  const int fresh = elsewhere([&] {
    const auto leave = [](rlim_t room) {
      // Lowers the soft limit alone. The hard one stays unlimited, so that the same process may
      // raise it again later.
      const rlimit limit{room, RLIM_INFINITY};
      setrlimit(RLIMIT_FSIZE, &limit);
    };
    std::signal(SIGXFSZ, SIG_IGN);
    leave(0);
    store::open(folder);
    store::setInt("coins", 7);
    store::commit();
    if (!store::failing()) return 1;
    leave(RLIM_INFINITY);
    // Another key is set, yet the parent checks the coins: the second save must also bring what
    // the first one failed to write.
    store::setInt("diamonds", 8);
    store::commit();
    return store::failing() ? 2 : 0;
  });
  EXPECT_EQ(fresh, 0);
  restart();
  EXPECT_EQ(store::getInt("coins"), 7);
}

}  // namespace
