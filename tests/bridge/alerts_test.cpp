/*
 * Checks the alerts, the toast and the loading sign that the bridge puts on the current scene,
 * where they are found by their tags. While one is up, another of its kind is dropped, but the
 * alert about the clock replaces whatever alert came first. With no scene the calls do nothing.
 */
#include "bridge/host.h"
#include "core/ui/layout.h"
#include "tests/game.h"

namespace {

using namespace demoClass;

struct AlertsTest : GameTest {
  static constexpr int Alert = 1225, Loading = 1345, Toast = 9563;
  Node* child(int tag) const { return director::scene()->child(tag); }
};

TEST_F(AlertsTest, OneAtATimeAndTheClockGoesFirst) {
  showAlertDialog("first");
  ShowPurchaseFail();
  ShowMemoryPopup();
  ShowInternetMsg(nullptr);
  run(0.3f);
  EXPECT_TRUE(sees("first"));
  EXPECT_FALSE(sees("Disk Full") || sees("Internet Alert"));
  ShowTimePopup();
  EXPECT_FALSE(child(Alert));
  run(0.3f);
  EXPECT_TRUE(sees("RD_Alert_Time.png"));
  EXPECT_EQ(child(Alert)->globalZ, 6);
}

TEST_F(AlertsTest, TheFirstToastAndTheFirstLoadingStay) {
  showCMNToast("twenty bytes of text");
  showCMNToast("another");
  run(0.1f);
  ASSERT_TRUE(child(Toast));
  EXPECT_EQ(child(Toast)->size(), (Size{240, 60}));
  showCMNToast("another");
  // The first toast has now stood for 2 seconds and goes within the next 0.2. The later calls
  // neither replaced nor prolonged it.
  run(1.9f);
  EXPECT_TRUE(sees("twenty bytes of text"));
  run(0.2f);
  EXPECT_FALSE(child(Toast));

  ShowInAppLoading(0.3f);
  Node* shown = child(Loading);
  ShowInAppLoading(1.5f);
  EXPECT_EQ(child(Loading), shown);
  // The first call's 0.3 seconds count, not the 1.5 of the second.
  run(0.4f);
  EXPECT_FALSE(child(Loading));
}

TEST_F(AlertsTest, WithoutASceneNothingHappens) {
  director::reset();
  showAlertDialog("a"), ShowTimePopup(), ShowPurchaseFail(), showCMNToast("a"), ShowInAppLoading(1),
      RemoveInAppLoading();
  ShowBlackScreen(true), ShowBlackScreen(false), SetAppOpenAdsNeedToDisplay(1);
  EXPECT_FALSE(director::scene());
}

}  // namespace
