/*
 * Tests downloads of truck packs as the player sees them, from the question to the end, a failure
 * or a cancellation. The host is simulated: its answers say whether there is a connection, room or
 * a running download, and its reports come through the AndroidJNI callbacks. Progress is shared in
 * the global download, which the popup and the map's bar both watch.
 */
#include "bridge/host.h"
#include "bridge/reports.h"
#include "core/tags.h"
#include "tests/hub/hub_test.h"

namespace {

class DownloadsTest : public HubTest {
 protected:
  void SetUp() override {
    HubTest::SetUp();
    host::answer("isInternetConnected", true);
    host::answer("checkMemory", true);
    enter();
  }
};

// ---- the pack of one truck

struct DownloadCase {
  const char* name;
  // What the host reports once the download has been going for a while.
  void (*then)();
  float after;  // seconds until the screen is free again
  bool failed = false;
};
const DownloadCase downloads[] = {
    {"ready", [] { AndroidJNI::getDownloadPercentage("100"); }, 0.5f},
    {"cancelled", [] { AndroidJNI::downLoadCancelCallback(true); }, 1, true},
    {"silent", [] { AndroidJNI::getDownloadPercentage("40"); }, 31, true},
};

TEST_F(DownloadsTest, NoDownloadHoldsTheScreenForEver) {
  for (const DownloadCase& each : downloads) {
    panel().OpenPopup(screens::DownloadAsk, 20);
    // 25 seconds without a report are still patiently waited for. In the silent case a report of
    // 40 percent follows and then 31 seconds of nothing, which ends it as failed.
    play("run 1\npress This Truck\nrun 1\npress Yes\nrun 25");
    EXPECT_TRUE(sees("Downloading")) << each.name;
    each.then();
    run(each.after);
    EXPECT_FALSE(sees("Downloading")) << each.name;
    EXPECT_EQ(sees("Ok"), each.failed) << each.name;
    if (each.failed) play("press Ok\nrun 1");
  }
  const auto asked = host::calls("downloadFilesFromURL");
  // Three tries make three requests: closing the failure with Ok doesn't ask again.
  ASSERT_EQ(asked.size(), 3u);
  EXPECT_EQ(asked[0].arguments, (std::vector<std::string>{"RZ1NewTruck20.zip", "21"}));
}

// Whichever looks first, the progress of one truck or the bar of all.
TEST_F(DownloadsTest, ACancelledDownloadLeavesAtOnceAndStopsNoLaterOne) {
  for (int moment = 0; moment < 30; ++moment) {
    panel().OpenPopup(screens::DownloadAsk, 20);
    play("run 1\npress This Truck\nrun 1\npress Yes\nrun 1");
    // Moves the cancellation on by one frame of a sixtieth of a second each time, over half a
    // second in all, so that it meets the watchers in different states.
    run(float(moment) / 60);
    AndroidJNI::downLoadCancelCallback(true);
    run(0.3f);
    EXPECT_FALSE(sees("Downloading")) << moment;
    play("run 1\npress Ok\nrun 1");
  }
  // Left over from before, this must not end the download that is started next.
  download.isDownloadCancel = true;  // of one that nobody followed
  host::answer("downloadAllFilesFromURL", true);
  panel().OpenPopup(screens::DownloadAsk, 20);
  play("run 1\npress All Trucks\nrun 3");
  EXPECT_TRUE(download.isDownloadStart);
}

TEST_F(DownloadsTest, StartsNoDownloadWithoutConnectionOrRoom) {
  host::answer("checkMemory", false);
  // The first round has neither connection nor room, the second a connection but still no room.
  // Either is refused with a message.
  for (const bool online : {false, true}) {
    host::answer("isInternetConnected", online);
    panel().OpenPopup(screens::DownloadAsk, 20);
    play("run 1\npress All Trucks\nrun 1");
    EXPECT_FALSE(download.isDownloadStart);
    play("press Ok\nrun 1");
  }
  EXPECT_TRUE(host::calls("downloadAllFilesFromURL").empty());
}

// ---- all packs

// The bar of the map and the button of the settings follow the same one.
TEST_F(DownloadsTest, ADownloadThatGoesSilentCanBeTriedAgain) {
  panel().OpenPopup(screens::Settings);
  run(0.6f);
  host::answer("isDownloadAllRunning", false);
  play("press Download All\nrun 1");
  EXPECT_TRUE(sees("Downloading ..."));
  host::answer("isDownloadAllRunning", true);  // it is only slow
  // A minute without progress ends nothing while the host says that the download is running. When
  // it denies that, six seconds are enough to bring the button back.
  run(60);
  EXPECT_TRUE(sees("Downloading ..."));
  EXPECT_TRUE(sees("TSDW_Base.png"));
  host::answer("isDownloadAllRunning", false);
  run(6);
  EXPECT_TRUE(sees("Download All"));

  // With these packs marked as present, the end of the short download below counts as a success
  // and the button is disabled instead of offered again.
  for (int truck = 16; truck <= TruckCount; ++truck) key::TruckPack(truck) = true;
  download.isDownloadStart = true;  // from elsewhere, and quickly done
  run(1.1f);
  download.isDownloadStart = false;
  run(5);
  EXPECT_TRUE(sees("RE2_STP_DownloadDisable.png"));
  EXPECT_TRUE(panel().child(screens::Settings));
}

}  // namespace
