/*
 * Looks up players in the table of user details held by `online` and checks what is derived from
 * it: picture, shortened name, presence, team and helps. The fixture enters the player "me", with
 * a team and a block list, and a "friend" without either. The last test covers the comma-separated
 * id lists on their own, without a game.
 */
#include "core/players.h"

#include <filesystem>

#include "core/account.h"
#include "core/ids.h"
#include "engine/clock.h"
#include "engine/files.h"
#include "engine/store.h"
#include "save/records.h"
#include "tests/game.h"

namespace {

struct PlayersTest : GameTest {
  void SetUp() override {
    GameTest::SetUp();
    account.UserID = "me";
    online.LBUserDetailsNew["me"] = {{"ID", "me"}, {"TeamID", "t1"}, {"Helps", "7"}, {"BlockStatus", "t9,t1"}};
    online.LBUserDetailsNew["friend"] = {{"ID", "friend"}, {"FBLoginID", "f7"}};
  }
};

TEST_F(PlayersTest, APhotoOnceItIsThere) {
  files::setWritablePath(testing::TempDir() + "photos");
  EXPECT_EQ(IsProfilePicAvailable("friend", 5), "FB_AvtarPIC5.png");
  EXPECT_EQ(IsProfilePicAvailable("friend", 12), "FB_AvtarPIC12.png");
  const std::string photo = files::writablePath() + "friend_SocialPhoto.png";
  // One byte that is no image will do, since the path is chosen because the file exists.
  files::write(photo, "-");
  EXPECT_EQ(IsProfilePicAvailable("friend", 12), photo);
  EXPECT_EQ(IsProfilePicAvailable("stranger", 12), "FB_AvtarPIC12.png");
  // Indexes outside the known pictures fall back to picture 0.
  for (const int unknown : {-3, 14}) EXPECT_EQ(IsProfilePicAvailable("friend", unknown), "FB_AvtarPIC0.png");
  std::filesystem::remove_all(files::writablePath());
  files::setWritablePath("./");
}

// ModifyString cuts Latin names at the limit, even inside a word. Cyrillic and Greek names that
// are too long keep their first word, whole even at 21 letters, and a leading space doesn't count
// as the end of one. Kana take two places each, so six fill a limit of 12. beginningOf cuts at the
// limit in any of these scripts: three kana take 6 of 7 places, and a fourth wouldn't fit.
TEST_F(PlayersTest, LongNamesAreCutBetweenLetters) {
  EXPECT_EQ(ModifyString("exactlytwelv", 12), "exactlytwelv");
  EXPECT_EQ(ModifyString("a name of fifteen", 12), "a name of fi");
  EXPECT_EQ(ModifyString("Анна Каренина", 12), "Анна");
  EXPECT_EQ(ModifyString("DJ Александр", 12), "DJ Александр");
  EXPECT_EQ(ModifyString(" Анна Каренина", 12), " Анна");
  EXPECT_EQ(ModifyString("Достопримечательность", 12), "Достопримечательность");
  EXPECT_EQ(ModifyString("प्रियंका", 12), "प्रियंका");
  EXPECT_EQ(ModifyString("Κωνσταντίνος Α", 12), "Κωνσταντίνος");
  EXPECT_EQ(ModifyString("さくらももこちゃん", 12), "さくらももこ");  // twice as wide
  EXPECT_EQ(beginningOf("Привет, как дела?", 15), "Привет, как дел");
  EXPECT_EQ(beginningOf("こんにちは", 7), "こんに");
  EXPECT_EQ(beginningOf("", 7), "");
}

TEST_F(PlayersTest, OnlineForAQuarterOfAnHour) {
  const auto seenAgo = [](int seconds) {
    online.OnlineUserList_Map["friend"] = std::to_string(static_cast<long long>(sysclock::seconds()) - seconds);
    return isUserOnline("friend");
  };
  EXPECT_FALSE(isUserOnline("friend"));
  // A time stamp in the future counts as offline.
  EXPECT_FALSE(seenAgo(-1));
  EXPECT_TRUE(seenAgo(0));
  EXPECT_TRUE(seenAgo(899));
  EXPECT_FALSE(seenAgo(900));
  EXPECT_EQ(LBGetOnlineUsersInTeam("no such team"), 1);
}

TEST_F(PlayersTest, TeamsAndHelps) {
  EXPECT_TRUE(isUserMemberOfTeam("me"));
  EXPECT_FALSE(isUserMemberOfTeam("stranger"));
  EXPECT_TRUE(isUserBlockedFromTeam("me"));
  EXPECT_FALSE(isUserBlockedFromTeam("friend"));
  INCUTeamHeartHelps();
  EXPECT_EQ(store::getInt("UserTeamHelps"), 8);
  // Without the details the count goes on from the stored 8, so it becomes 9 and doesn't start
  // again.
  online.LBUserDetailsNew.clear();
  INCUTeamHeartHelps();
  EXPECT_EQ(GetUTeamHeartHelps(), 9);
}

TEST(Ids, AreComparedWhole) {
  const std::string list = ",abcde,fghi";
  EXPECT_FALSE(holds(list, "abcd"));
  EXPECT_EQ(without(with(list, "abcd"), "abcde"), ",fghi,abcd");
  EXPECT_EQ(with(list, "fghi"), list);
  // Ids that are too short, like "ab", and repeated ones are dropped.
  EXPECT_EQ(ids(",ab,abcd,abcd,efgh"), (std::vector<std::string>{"abcd", "efgh"}));
}

}  // namespace
