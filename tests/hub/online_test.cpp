/*
 * Follows the buttons that depend on records from the network: teams, profile, mailbox and the
 * pictures in the menu. A press without a connection shows a message, one during an update shows a
 * loading sign, and the popup follows when the records are there. The tests move this along by
 * changing online, account and the answer of the host between runs.
 */
#include "bridge/host.h"
#include "core/tags.h"
#include "core/ui/loading.h"
#include "hub/services.h"
#include "save/records.h"
#include "social/services.h"
#include "tests/hub/hub_test.h"

namespace {

class HubOnlineTest : public HubTest {
 protected:
  void tapTeams() { play("press UIT_LBoardIcon.png\nrun 1"); }
  // Signs in before enter(), so that the panel is built for a player with an account, and then
  // folds out the menu.
  void unfold() {
    account.isSignIn = true;
    account.UserID = "me";
    enter();
    play("press UIT_Menu.png\nrun 1");
  }
};

TEST_F(HubOnlineTest, TeamsNeedAConnectionAndTheRecords) {
  useDouble(screens::Team);
  unfold();
  tapTeams();
  EXPECT_TRUE(sees("Please Check Your Internet Connection And Try Again..!"));
  panel().closePopups();

  host::answer("isInternetConnected", true);
  online.isUserMAPUpdating = true;
  tapTeams();
  // Five seconds are not enough to give up: while the update lasts the loading sign stays.
  run(5);
  EXPECT_TRUE(panel().child(FB_Loading::Online));
  online.isUserMAPUpdating = false;
  run(6);
  EXPECT_FALSE(panel().child(FB_Loading::Online));
  EXPECT_EQ(opened(), "1250/0");
}

TEST_F(HubOnlineTest, AConnectionThatFailsEndsTheWait) {
  host::answer("isInternetConnected", true);
  unfold();
  online.isTeamMAPUpdating = true;
  tapTeams();
  // The connection goes after the wait has begun. The message must then replace the loading sign,
  // although the update flag is still set.
  host::answer("isInternetConnected", false);
  run(2);
  EXPECT_FALSE(panel().child(FB_Loading::Online));
  EXPECT_TRUE(sees("Please Check Your Internet Connection And Try Again..!"));
}

TEST_F(HubOnlineTest, TheProfileWaitsForTheRecordsToo) {
  useDouble(screens::Avatar);
  host::answer("isInternetConnected", true);
  unfold();
  play("press FB_UI_AvtarClip.png\nrun 2");
  // The press came before this record existed; the popup opens later without a second press.
  online.LBUserDetailsNew["me"] = {{"ID", "me"}};
  online.isUserMAPUpdating = false;
  run(2);
  EXPECT_EQ(opened(), "1251/0");
}

TEST_F(HubOnlineTest, LivesFromOthersWaitInTheMailbox) {
  useDouble(screens::Mailbox);
  unfold();
  online.LBTeamDetailsNew["team1"] = {{"TeamID", "team1"}};
  teamChat.heartRequest = {{"1700000000", {"anna", "Heart Sent(me){9}[team1]"}}};
  run(0.6f);
  EXPECT_EQ(MailData.size(), 1u);  // which marks its button
  play("press UIT_MailBTN.png\nrun 1");
  EXPECT_EQ(opened(), "1252/0");
}

TEST_F(HubOnlineTest, TheMenuShowsTeamAndPictureOnceTheRecordsAreThere) {
  unfold();
  EXPECT_TRUE(sees("UIT_LeaderBoardIcon.png"));
  online.LBUserDetailsNew["me"] = {{"TeamID", "17"}, {"AvtarPic", "4"}};
  online.LBTeamDetailsNew["17"] = {{"TeamIcon", "7"}};
  setAvatarPic(4);
  run(0.6f);
  EXPECT_TRUE(sees("FB_TeamBadge7.png"));
  EXPECT_TRUE(sees("FB_AvtarPIC4.png"));
  // A team id of "0" means no team, so the badge gives way to the common icon again.
  online.LBUserDetailsNew["me"]["TeamID"] = "0";
  run(0.6f);
  EXPECT_TRUE(sees("UIT_LeaderBoardIcon.png"));
}

}  // namespace
