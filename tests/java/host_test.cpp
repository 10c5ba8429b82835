/*
 * Checks the bridge between the library and its Java host from both ends, then whole stories that
 * run across it: payments, sign-in, chats, teams and the saved game. A call goes out through JNI,
 * pass() lets the host work, and the answer shows in the shared account, online and cloud state.
 * Nothing arrives without time passing, so each step waits before it is checked. Settings that
 * begin with "Host." make the host fail or fall silent on purpose.
 */
#include <dlfcn.h>

#include <algorithm>

#include "bridge/host.h"
#include "bridge/java.h"
#include "bridge/keys.h"
#include "core/goods/wallet.h"
#include "core/keys.h"
#include "core/players.h"
#include "core/progress/progress.h"
#include "core/screens.h"
#include "core/tags.h"
#include "engine/store.h"
#include "save/cloud.h"
#include "save/keys.h"
#include "save/online.h"
#include "social/services.h"
#include "tests/java/host.h"

namespace {

TEST_F(JavaHost, FindsEveryNativeMethodInTheLibrary) {
  // The class of a class object is java.lang.Class, which is where getDeclaredMethods is found.
  jclass reports = env->FindClass(HOST_PACKAGE "AndroidJNI"), type = env->GetObjectClass(reports);
  auto methods = static_cast<jobjectArray>(
      env->CallObjectMethod(reports, env->GetMethodID(type, "getDeclaredMethods", "()[Ljava/lang/reflect/Method;")));
  jclass method = env->FindClass("java/lang/reflect/Method");
  int natives = 0;
  for (jsize i = 0; i < env->GetArrayLength(methods); ++i) {
    jobject each = env->GetObjectArrayElement(methods, i);
    // The bit that Java's Modifier uses for native methods.
    constexpr int native = 0x100;
    if (!(env->CallIntMethod(each, env->GetMethodID(method, "getModifiers", "()I")) & native)) continue;
    ++natives;
    const auto name =
        java::text(env, env->CallObjectMethod(each, env->GetMethodID(method, "getName", "()Ljava/lang/String;")));
    // JNI finds a native method by its exported symbol, so a missing export would otherwise show
    // only at the first call. The name is appended as it is, which fits names without underscores,
    // since JNI would escape those.
    EXPECT_TRUE(dlsym(RTLD_DEFAULT, ("Java_com_quelbrin_marrowvale_AndroidJNI_" + *name).c_str())) << *name;
  }
  // Has to be adjusted whenever a native method is added or removed; it also catches an empty
  // list, which the loop would pass silently.
  EXPECT_EQ(natives, 106);
}

TEST_F(JavaHost, HasEveryMethodThatTheLibraryAsksFor) {
  using namespace demoClass;
  using namespace DataSave;
  account.isSignIn = true;
  account.UserID = "me";
  setTruckStatus(1, 1);
  // The player and his team exist in the lists, so that the calls below which look them up find
  // something to work on.
  online.LBUserDetailsNew["me"] = {{"ID", "me"}, {"TeamID", "t"}};
  online.LBTeamDetailsNew["t"] = {{"TeamID", "t"}, {"Member", "1"}};
  const Texts names{"a"}, values{"1"};

  // A method that Java lacks is noticed only through what gets logged, so both streams are
  // collected over all the calls.
  testing::internal::CaptureStdout();
  testing::internal::CaptureStderr();
  sendTruckDataScreenView("a", "b"), sendTruckDataStar("LS_T_01", 1), sendGameAnalytics("LS_T_01", 1);
  showVideoAd("a"), isRewardVideoLoading(), loadVideoAd(), loadFullScreenAdWhenNeeded(), ShowFullScreenAd();
  // Repeats the advertisement calls with the other setting, as they may take a different path
  // under it.
  key::IsOnlyISAds = true;
  showVideoAd("a"), loadVideoAd(), loadFullScreenAdWhenNeeded(), ShowFullScreenAd();
  showBannerAd(), hideBannerAd(), loadBannerAdsWhenNeeded(), Show_Small_Ad(), Hide_Small_Ad(), Is_Small_Ad_Loaded();
  RevokeConsent(), IsShowRevokeConsent(), getInApp(1), SetupInApp();
  // The running mark is cleared by hand because no time passes between the calls and the first
  // sign-in can't finish.
  demoClass::signIn(), account.IsSignInRunning = false, SilentSignIN(), signOut(), FBSignIn();
  SetFBLoginStatus(true), FBSignOut(), FBrequest(), FBGameRequestOnMessanger(), openFacebook("a"), submitScore(1, "a");
  showLeaderboard("a"), CopyToClipBoard("a"), Open_Share_Sheet();
  DownloadFileFromURL("a", 1), downloadAllTruck(false), isDownloadRunning(), isMemoryAvailable(1), OpenStorageSetting();
  GetSoundDuration("a"), OpenCamera(), saveToGallry("a"), checkAutoTime(), checkDeviceDateTime(), OpenDateTimeSetting();
  checkNotificationSetting(), AskForNotificationPermission(), OpenNotificationSetting(), SetNotification(1, "a", "b");
  CancelNotification(), AddDynamicAppShortCut(1, "a"), RemoveDynamicAppShortCut(1), isNewVersionOfAppInstalled();
  SetupAppUpdate(), SetupInAppReview(), InAppReviewOpen(), rateThisApp(), OpenEmailComposer(),
      setDeviceTouchEnable(true);
  setMultiTouchOn(true), setMultiTouchOn(false), gloamResumeCallback(), My_LanguageCodeIs(1), isVQDStoreInstalled();
  // Signing out came earlier in the list, so the state is restored before the calls to the cloud.
  account.isSignIn = true;

  readAgain(), writeAllData(), GetShareInfo("you"), SendEnergyTo("you", 1), ReadTestingDATA();
  DataSaveOnServer("me", "a", names, values), DataSaveOnServer("me", "a", names, Numbers{1});
  UpdateTestingData("me", names, values);
  LBSetBothListener(), LBgetAllData(), LBGetSpecificUserData("you"), LBGetSpecificTeamUsers("t"), LBgetAllTeam();
  LBUpdateUser("me", names, values), LBSaveUserFirstTime(), LBCreateTeam({"t", "a"}), LBUpdateTeam("t", names, values);
  LBCopyTeamChatDoc("t", "u"), LBRemoveMemberFromTeam("t", "me"), LBRemoveTeam("t");
  LBChatReadAllMsg("t"), LBChatSendMsg("t", "a", "me"), LBChatUpdateKey("t", "me", names, values);
  LBChatRemoveKey("t", "me", names), LBRemoveTeamChat("t"), LBChatReadAllHeartReqest();
  LBGLBChatReadAllMsg(), LBGLBChatSendMsg("a", "me"), LBGLBChatUpdateKey("me", names, values);
  LBGLBChatRemoveKey("me", names), LBGLBRemoveChat(), LBGLBChatReadAllHeartReqest();
  LBPRSNLChatReadAllMsg("r"), LBPRSNLChatSendMsg("r", "a", "me"), LBPRSNLChatUpdateKey("r", "me", names, values);
  LBPRSNLChatRemoveKey("r", "me", names), LBPRSNLRemoveChat("r"), LBPRSNLChatReadAllHeartReqest();
  // Gives late answers time to arrive, and with them their log lines, before the data is deleted.
  pass(5);
  RemoveAllDataFromServer();
  const std::string log = testing::internal::GetCapturedStdout() + testing::internal::GetCapturedStderr();
  // The message is built only when the check fails, and then find() has a position, so substr() is
  // never given npos.
  EXPECT_EQ(log.find("host: "), std::string::npos) << log.substr(log.find("host: "), 500);
  EXPECT_EQ(log.find("Exception"), std::string::npos) << log;
}

TEST_F(JavaHost, TextsArriveAsTheyWereSent) {
  // A null string from Java must arrive as an empty text.
  report("GetCurrentVersion", "(Ljava/lang/String;)V", nullptr);
  EXPECT_EQ(device.CurrentVersion, "");
  account.isSignIn = true;
  const std::string text = "Zoë: 🍳 100 % \"gut\"\n";
  // Four-byte characters, quotes, a percent sign and a line break have to survive, and a user name
  // that looks like a path must stay a plain name.
  DataSave::LBGLBChatSendMsg(text, "me/../you");
  DataSave::LBGLBChatSendMsg("broken \xF0\x9F", "me");
  pass(1);
  std::vector<std::string> heard;
  for (const auto& [key, message] : LBGLBChatDetailsNew) heard.push_back(message.user + message.text);
  EXPECT_EQ(std::ranges::count(heard, "me/../you" + text), 1);
  // The broken character's two bytes become one replacement sign, and the rest of the text is
  // kept.
  EXPECT_EQ(std::ranges::count(heard, "mebroken \uFFFD"), 1);

  std::string endless;
  while (endless.size() < 100000) endless += "€";
  report("GetCurrentVersion", "(Ljava/lang/String;)V", java::toJava(env, endless));
  // Long texts are cut, but only between characters. The sign takes 3 bytes, so a length divisible
  // by 3 shows that none was split; 9999 is the most that fits.
  EXPECT_LE(device.CurrentVersion.size(), 10000u);
  EXPECT_EQ(device.CurrentVersion.size() % 3, 0u);
}

TEST_F(JavaHost, PaysOutVideosAndPurchases) {
  demoClass::showVideoAd("VideoForHeart");
  pass(3);
  EXPECT_TRUE(director::paused());  // the video covers the game
  // Three seconds in, nothing has been paid yet; the reward comes only when the video has ended.
  EXPECT_FALSE(store::getBool("VideoForHeart"));
  pass(3);
  EXPECT_TRUE(demoClass::isItemUnlock("VideoForHeart"));

  demoClass::getInApp(1);
  pass(2);
  // Either the reward is still waiting or the product's flag has been set; both count as paid out.
  EXPECT_TRUE(key::isRewardPending || demoClass::checkInApp(productFlag(1)));
  store::set("Host.OpenSubscriptionStore", "purchaseFailed");
  demoClass::getInApp(2);
  pass(2);
  EXPECT_FALSE(demoClass::checkInApp(productFlag(2)));
  EXPECT_TRUE(director::scene()->child(1225));
}

TEST_F(JavaHost, ADownloadLeavesTheSheetOfAnArtistAlone) {
  // The file is there before the download, which may finish but must not overwrite it.
  const std::string sheet = files::writablePath() + "RZ1Truck16_1.plist";
  ASSERT_TRUE(files::write(sheet, "drawn"));
  demoClass::DownloadFileFromURL("RZ1NewTruck16.zip", 16);
  pass(3.5f);
  EXPECT_TRUE(store::getBool("RZ1NewTruck16.zip"));
  EXPECT_EQ(files::read(sheet), "drawn");
}

TEST_F(JavaHost, WhoSignsOutKeepsHisFriendsForLater) {
  demoClass::signIn(), pass(1);
  demoClass::FBSignIn(), pass(1);
  demoClass::signOut(), pass(1);
  // Clears what is held in memory as a restart would, so the friends found afterwards must come
  // from what was saved.
  signedIn = {};  // a later start
  demoClass::signIn(), pass(1);
  EXPECT_GT(signedIn.FBFriendsListMAP.size(), 1u);
}

// Other players act, too: they answer, and want something of this one.
TEST_F(JavaHost, TheNeighboursAreAlive) {
  meetEverybody();
  const std::string me = account.UserID, leader = "nb0004";
  ASSERT_TRUE(online.user(me));
  EXPECT_EQ(online.user(me)->get("Country"), "India");
  EXPECT_GE(getTeamMember(*online.team(leader)).size(), 10u);  // as many as its events ask for

  SendMateRequest("nb0003");
  DataSave::LBGLBChatSendMsg("Requesting hearts....", me);
  DataSave::LBJoinTeam(leader, me);
  pass(1);
  DataSave::LBChatSendMsg(leader, "Hello!", me);
  // Long enough for the neighbours to react, each in its own time.
  pass(13);
  // The accepted request has moved from the sent list to the friends, and another neighbour has
  // asked by himself. Entries begin with a comma, the first one too.
  EXPECT_EQ(online.user(me)->get("MateList"), ",nb0003");
  EXPECT_EQ(online.user(me)->get("MateSendReqList"), "");
  EXPECT_EQ(online.user(me)->get("MateRecReqList"), ",nb0005");
  EXPECT_TRUE(isUserOnline("nb0003"));
  const auto said = [](const Messages& chat, const char* text) {
    return std::ranges::any_of(chat, [=](const auto& each) { return each.second.text.starts_with(text); });
  };
  EXPECT_TRUE(said(LBGLBChatDetailsNew, "Heart Sent(player){"));
  EXPECT_GE(LBTChatDetailsNew.size(), 5u);  // two of old, two of this player's, and the answer

  // A copy, not a reference, because the team's record may change during the loop.
  const Record before = *online.team(leader);
  // No answer and a refusal are treated alike: the new name must not show up in the list of teams.
  for (const char* wish : {"silent", "fail"}) {
    store::set("Host.LBUpdateTeam", wish);
    DataSave::LBUpdateTeam(leader, {"TeamName"}, {"Mine"});
    pass(1);
    EXPECT_EQ(online.team(leader)->get("TeamName"), before.get("TeamName")) << wish;
  }
}

TEST_F(JavaHost, ALongListOfFriendsStaysWhole) {
  meetEverybody();
  std::string friends;
  // Each entry has 30 bytes with its comma, so the list comes to 30000, far above the 10000 at
  // which the version text is cut.
  for (int i = 1000; i < 2000; ++i) friends += ",a friend of twenty-eight " + std::to_string(i);
  DataSave::LBUpdateUser(account.UserID, {"MateList"}, {friends});
  pass(1);
  MateRequestAction("nb0003", true);
  pass(1);
  EXPECT_EQ(online.me()->get("MateList"), friends + ",nb0003");
}

TEST_F(JavaHost, WhoDeletesHisAccountLeavesHisTeamInOrder) {
  const std::string heir = "nb0009";
  const auto chatOf = [this](const std::string& team) {
    DataSave::LBChatReadAllMsg(team);
    pass(1);
    // Returns a copy, since the next chat that is read replaces the shared one.
    return LBTChatDetailsNew;
  };
  meetEverybody();
  // Kept because the account's own identity may be gone after the deletion, and the team carries
  // the same one.
  const std::string me = account.UserID;
  DataSave::LBCreateTeam({me, "Player", "Cooks", "1", "", "0", "Public", "7", "1", "0", "", "0"});
  pass(1);
  DataSave::LBJoinTeam(me, heir);
  pass(1);

  store::set("Host.LBSubmitTeam", "silent");  // the connection breaks when he is out, and his team is without a leader
  screens::open(screens::DeleteData, {.parent = screen});
  play("press Yes");
  pass(1);
  play("press Continue");
  pass(15);
  ASSERT_TRUE(online.me() && account.isSignIn);
  // He is out of his team but still signed in, so the deletion stopped halfway and can be taken up
  // again.
  EXPECT_EQ(online.me()->get("TeamID"), "0");
  play("press OK");
  pass(1);
  store::set("Host.LBSubmitTeam", "");
  // The second attempt starts from the half-finished state, with no team entry of his own to go
  // by, and must still complete the handover.
  play("press Continue");
  pass(5);
  EXPECT_FALSE(account.isSignIn);

  // Signs in again only to be able to read the lists. The old team and its chat are gone; the team
  // now bears the heir's identity, has him as its one member and keeps the messages.
  meetEverybody();
  EXPECT_FALSE(online.team(me));
  ASSERT_TRUE(online.team(heir));
  EXPECT_EQ(online.team(heir)->get("Leader"), "Ivan");
  EXPECT_EQ(online.team(heir)->get("Member"), "1");
  EXPECT_TRUE(chatOf(me).empty());
  EXPECT_FALSE(chatOf(heir).empty());
}

// From one phone to the cloud and to another one.
TEST_F(JavaHost, CarriesTheSavedGameToAnEmptyPhone) {
  key::HGameCoin = 1234;
  setTruckStatus(1, 1);
  setReachLevel(1, 7);
  sync();

  // Resets the game alone. The fixture's own SetUp() would also empty the folder, and with it the
  // cloud's documents.
  GameTest::SetUp();
  openHost();
  // The second phone holds a new game's coins, which must give way to the 1234 that were saved.
  key::HGameCoin = 800;
  sync();
  EXPECT_EQ(getCoin(), 1234);
  EXPECT_EQ(getReachLevel(1), 7);
}

TEST_F(JavaHost, ADamagedDocumentIsReadAsFarAsItGoes) {
  key::HGameCoin = 1234;
  key::HGameDiamond = 70;
  sync();
  // Puts a word where a number belongs. The coins can't be read and stay at 0, while the diamonds
  // of the same game still come back.
  DataSave::DataSaveOnServer(account.UserID, "GlobalData", DataSave::Texts{"HGameCoin"}, DataSave::Texts{"many"});
  key::HGameCoin = 0;
  key::HGameDiamond = 0;
  sync();
  EXPECT_EQ(getCoin(), 0);
  EXPECT_EQ(getDiamond(), 70);
}

TEST_F(JavaHost, DeletesTheSavedGameHereAndInTheCloud) {
  key::HGameCoin = 1234;
  sync();
  DataSave::RemoveAllDataFromServer();
  pass(3.1f);
  EXPECT_FALSE(account.isSignIn);
  sync();
  // The second sign-in would have brought the 1234 coins back if a copy had survived on either
  // side.
  EXPECT_EQ(getCoin(), 800);  // a new game's
}

}  // namespace
