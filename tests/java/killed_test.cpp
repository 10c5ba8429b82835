#include <filesystem>
#include <random>
#include <sstream>
#include <string>

#include "app/application.h"
#include "app/defaults.h"
#include "app/script.h"
#include "app/trucks.h"
#include "bridge/keys.h"
#include "core/goods/wallet.h"
#include "core/keys.h"
#include "core/progress/level.h"
#include "core/progress/truck.h"
#include "core/progress/trucks.h"
#include "core/progress/upgrades.h"
#include "engine/clock.h"
#include "tests/java/host.h"

namespace {

// The game is killed in any frame, before or after the host's part of it, and started again from what lies on disk.
class Killed : public JavaHost {
 protected:
  void SetUp() override {
    JavaHost::SetUp();
    std::filesystem::create_directories(folder);
    store::open(folder);
  }
  void TearDown() override {
    JavaHost::TearDown();
    for (const std::string& copy : {before, stopped}) std::filesystem::remove_all(copy);
  }

  static void copy(const std::string& from, const std::string& to) {
    std::filesystem::remove_all(to);
    std::filesystem::copy(from, to, std::filesystem::copy_options::recursive);
  }
  void start(const std::string& saved) {
    GameTest::SetUp();
    copy(saved, folder);
    store::open(folder);
    openHost();
  }
  void kill() {
    copy(folder, stopped);
    start(stopped);
  }

  const std::string before = folder + "-before", stopped = folder + "-stopped";
};

TEST_F(Killed, WhileAnAccountIsDeletedDoesntSaveIt) {
  key::HGameCoin = 1234;
  sync();
  DataSave::RemoveAllDataFromServer();
  pass(1);
  kill();
  DataSave::forgetLeavingGame();
  key::HGameCoin = 5;  // begun since
  pass(4);
  EXPECT_FALSE(account.isSignIn);
  sync();
  EXPECT_EQ(getCoin(), 5);
}

// Of 1200 coins in the cloud 300 were spent while signed out: once they come together again, 900 are left.
TEST_F(Killed, WhileSigningInCostsSpentCoinsOnce) {
  key::HGameCoin = 1200;
  sync();
  demoClass::signOut();
  pass(1);
  DECCoin(300);
  run(0.1f);
  copy(folder, before);

  for (int step = 58; step < 90; ++step) {
    start(before);
    demoClass::signIn();
    for (int done = 0; done < step; ++done) done % 2 ? run(1 / 60.0f) : host::tick(1 / 60.0f);
    kill();
    sync();
    ASSERT_EQ(getCoin(), 900) << step;
  }
}

TEST_F(Killed, BehindAVideoKeepsItsReward) {
  demoClass::showVideoAd("a video");
  run(0.1f);
  for (int seconds = 0; seconds < 10; ++seconds) host::tick(1);  // no frame comes while it lies in front
  kill();
  EXPECT_TRUE(store::getBool("a video"));
}

// Up to three times in a row, while the player buys, signs in and out and syncs, and the host is late or forgets what
// it was asked. In the end all that was paid for is there, and nothing came free.
class KilledAnywhere : public Killed {
 protected:
  static constexpr int truck = 15;
  struct Now {};  // thrown when the time has come

  int any(int from, int to) { return std::uniform_int_distribution(from, to)(dice); }

  void halfFrame() {
    if (--halvesLeft == 0) throw Now();
  }
  void frame(float seconds) {
    const int before = key::UserInPurchaseCount;
    if ((late -= seconds) <= 0) host::tick(seconds);
    purchases += key::UserInPurchaseCount - before;
    halfFrame();
    sysclock::advance(double(seconds));
    director::frame(seconds);
    halfFrame();
  }
  void obey(const std::string& commands) {
    std::istringstream lines(commands);
    script::play(lines, "script", [this](float seconds) { frame(seconds); });
  }

  void openMap() {
    current.RunningTruck = truck;
    key::IsAdDisplayed = true;  // nothing opens by itself
    director::replace(trucks::map(truck));
    obey("run 1");
  }
  void act() {
    switch (any(0, 7)) {
      case 0:
      case 1:
        return obey("open 1220\nrun 1.5\npress Suggested\nrun 1\npress Upgrade\nrun 1");
      case 2:
      case 3:
        for (int taps = any(1, 2); taps > 0; --taps) demoClass::getInApp(1);
        return obey("run 2\npress Ok\nrun 1");
      case 4:
        return obey("signin\nrun 1");
      case 5:
        demoClass::signOut();
        return obey("run 1");
      case 6:
        late = float(any(1, 8));
        return;
      case 7:
        return openHost();  // which forgets its answers
    }
  }
  void launch() {
    application::launch({1136, 640});
    obey("run 3");
  }
  void playOn() {
    launch();
    for (;;) {
      openMap();
      act();
    }
  }
  void settle() {
    late = 0;
    halvesLeft = 0;
    launch();
    sync();
    openMap();
    obey("run 90");  // the hub hands out what is owed, cart by cart
  }

  static int coinsAndUpgrades() {
    Common::setConfigObj(truck);
    int coins = getCoin();
    for (Item item : kitchenItems())
      while (--item.level > 0) coins += upgradePrice(item).coins;
    return coins;
  }

  std::mt19937 dice;
  float late = 0;
  int halvesLeft = 0, purchases = 0;
};

TEST_F(KilledAnywhere, TheAccountsAreRight) {
  InitDefaultConfiguration();
  skipToLevel(truck, 5, 1, 1);
  INCCoin(50000);
  sync();
  store::commit();
  copy(folder, before);
  const int coins = coinsAndUpgrades(), diamonds = getDiamond();

  for (int round = 1; round <= 10; ++round) {
    dice.seed(uint32_t(round));
    start(before);
    purchases = 0;
    for (int kills = any(1, 3); kills > 0; --kills) {
      halvesLeft = any(400, 4000);
      try {
        playOn();
      } catch (Now) {
        kill();
      }
    }
    settle();
    EXPECT_EQ(coinsAndUpgrades(), coins) << round;
    EXPECT_EQ(getDiamond(), diamonds + 110 * purchases) << round;
  }
}

}  // namespace
