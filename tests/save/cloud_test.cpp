/*
 * Checks how the saved game and the player's cloud documents are brought together when answers
 * come late, in part, twice or not at all. No network is used: the tests send the host's callbacks
 * themselves, getDataResult with a document's values, readDataFailNoDocCallback for one that
 * doesn't exist and readDataAllDoneCalback for the end of a round. What the game would have sent
 * is then read from the recorded host calls. Most tests turn on one order: an account's documents
 * are read first, the values are merged, and only then is anything written.
 */
#include <algorithm>
#include <filesystem>
#include <sstream>

#include "app/application.h"
#include "bridge/host.h"
#include "bridge/keys.h"
#include "bridge/reports.h"
#include "core/goods/lives.h"
#include "core/goods/timers.h"
#include "core/goods/wallet.h"
#include "core/popups.h"
#include "core/progress/progress.h"
#include "core/progress/truck.h"
#include "core/ui/popup.h"
#include "core/ui/text.h"
#include "engine/clock.h"
#include "engine/files.h"
#include "save/cloud.h"
#include "save/keys.h"
#include "tests/game.h"
#include "trucks/all.h"
#include "trucks/table.h"

namespace {

using namespace DataSave;

struct CloudTest : GameTest {
  void SetUp() override {
    GameTest::SetUp();
    signIn();
  }
  // Sets the account's fields directly, without the host's callbacks. Tests that call forgetRun
  // sign in again this way.
  static void signIn() {
    account.isSignIn = true;
    account.UserID = "me";
  }
  // All that the cloud holds is this.
  static void read(const std::string& document = "GlobalData", const Texts& keys = {}, const Numbers& values = {}) {
    readAgain();
    getDataResult("me", document, keys, values);
    // One end may lead to another question for the documents that were missing, so the ends are
    // repeated until none is open.
    endAnswers();
  }
  // What was not among them is asked for again.
  static void endAnswers() {
    while (cloud.reads > 0) readDataAllDoneCalback();
  }
  static Texts written() {
    Texts documents;
    for (const host::Call& call : host::calls("addDataToDocument")) documents.push_back(call.arguments[0]);
    return documents;
  }
  // The global document's value as the last write left it.
  static int written(const std::string& key) {
    // The values are one text with commas, in the order of GlobalDataEntry, so both are walked
    // side by side. A key that isn't listed gives -1; if the document was not written at all, stoi
    // throws on the empty text and the test fails.
    std::string last;
    for (const host::Call& call : host::calls("addDataToDocument"))
      if (call.arguments[0] == "GlobalData") last = call.arguments[2];
    std::istringstream values(last);
    std::string value;
    for (const std::string& each : GlobalDataEntry()) {
      std::getline(values, value, ',');
      if (each == key) return std::stoi(value);
    }
    return -1;
  }
};

TEST_F(CloudTest, DocumentsListTheKeysOfTheSavedGame) {
  const Texts global = GlobalDataEntry();
  for (const char* key : {"HGameCoin", "BoosterCount_5009", "HsetTruckStatus_41", "UGameUsedDiamond"})
    EXPECT_EQ(std::ranges::count(global, key), 1) << key;
  EXPECT_EQ(Truck_DataEntry(1).size(), 2u + 6 + 9 + 2 * size_t(getTruckLevels(1)));
  const Texts last = Truck_DataEntry(36);
  // Positions are checked as well as names, because written values are told apart by their place
  // alone.
  EXPECT_EQ(last[2 + 24], "ItemLevel_36_525");
  EXPECT_EQ(last[2 + 25 + 17], "ItemLevel_36_17");
  const Texts bought = InAppDataEntry(false);
  ASSERT_EQ(bought.size(), 50u);
  EXPECT_EQ(bought[28], "pack1");
  EXPECT_EQ(bought[32], "pack1");
  EXPECT_EQ(bought[7], "YES1");
  EXPECT_EQ(InAppDataEntry(true)[0], "YEScom.quelbrin.marrowvale.d250");
}

TEST_F(CloudTest, WhatWasBoughtIsSafeOnceItsPopupHasClosed) {
  read();
  Popup* shop = openMessage(screen, "Thank you!");
  INCCoin(70);
  run(1);
  // The 0 comes from the write after the opening read; a second with the popup open has sent
  // nothing newer.
  EXPECT_EQ(written("HGameCoin"), 0);
  shop->close();
  // No frame runs between closing and this check, so the closing itself has to bring about the
  // write.
  EXPECT_EQ(written("HGameCoin"), 70);
}

TEST_F(CloudTest, DocumentsHoldAllThatIsEverUpgraded) {
  for (const int truck : TruckSequence) {
    const Texts keys = Truck_DataEntry(truck);
    const std::vector<TruckItem>& items = truckData(truck).items;
    // The count is compared with a condition: an item with prices must be listed exactly once, one
    // without prices not at all.
    for (size_t item = 0; item < items.size(); ++item)
      EXPECT_EQ(std::ranges::count(keys, key::ItemLevel(truck, int(item)).key), !items[item].prices.empty())
          << items[item].name << " of truck " << truck;
  }
}

TEST_F(CloudTest, OfEachValueTheLargerOneStays) {
  struct Case {
    int local, inCloud, spentSignedOut, kept;
  };
  // The cases fit one rule: the larger of the local value and the cloud's less what was spent
  // signed out, where a negative amount spent counts as nothing. With 900, 1200 and 300 both sides
  // come to 900; with 1500, 1200 and 300 the local 1500 beats 900.
  for (const Case& c : {Case{900, 1200, 0, 1200},     // another phone got further
                        Case{900, 1200, 300, 900},    // the cloud doesn't know what was spent here
                        Case{900, 1000, 300, 900},    // nor what was there before
                        Case{900, 900, 300, 900},     // or does, but the game was killed before it knew
                        Case{1500, 1200, 300, 1500},  // ours has won: it is reduced already
                        Case{900, 1200, -200, 1200}, Case{0, -5, 0, 0}}) {
    key::HGameCoin = c.local;
    key::HGameCoinUpdateNew1 = c.spentSignedOut;
    read("GlobalData", {"HGameCoin"}, {c.inCloud});
    EXPECT_EQ(getCoin(), c.kept) << c.local << " and " << c.inCloud;
    // The result goes back to the cloud and the amount spent is cleared; otherwise the next read
    // would take it off a second time.
    EXPECT_EQ(written("HGameCoin"), c.kept);
    EXPECT_EQ(getPurchaseCoin(), 0);
  }
}

TEST_F(CloudTest, WhatIsDueWaitsForAllThatTheCloudHolds) {
  key::isDataSetAfterSignIN = true;                         // which opens more trucks
  for (const int truck : {5, 6}) setTruckStatus(truck, 1);  // who hasn't been in the other one yet
  INCCoin(100);
  Common::setItemLevel(5, 0, 3);
  DECCoin(40);
  saveAll();  // nothing was read yet: asks
  saveAll();  // once
  EXPECT_EQ(host::calls("readDataFromAllDocument").size(), 1u);
  // The truck documents are reported missing in each round. The check stands before the round's
  // end, so two such rounds must not lead to a write, and the third one does.
  for (int answers = 0; answers < 3; ++answers) {  // a half-filled cache may lack what is there
    getDataResult("me", "GlobalData", {"HGameCoin"}, {50});
    saveAll();
    EXPECT_TRUE(written().empty());
    for (const char* document : {"TruckDoc_5", "TruckDoc_6"}) readDataFailNoDocCallback(document);
    readDataAllDoneCalback();
  }
  EXPECT_EQ(written(),
            (Texts{"GlobalData", "TruckDoc_5", "TruckDoc_6", "User_Share_Info"}));  // the price and what it bought
  // 100 earned less 40 spent are 60, more than the 50 in the cloud.
  EXPECT_EQ(written("HGameCoin"), 60);

  DECCoin(10);
  application::toBackground();  // where phones end games
  EXPECT_EQ(written("HGameCoin"), 50);
  // Everything has been written by now, so another save has nothing to send.
  host::reset();
  saveAll();
  EXPECT_TRUE(host::calls().empty());
}

TEST_F(CloudTest, AFirstAnswerWithoutTheSavedGameDoesntCostIt) {
  key::HGameCoin = 800;  // of a new phone
  setTruckStatus(1, 1);
  // The first round claims that no document exists. Believing it at once would write this phone's
  // 800 over the 48802 that the second round brings.
  readAgain();
  for (const char* document : {"GlobalData", "InAppData", "TruckDoc_1", "TruckDoc_2"})
    readDataFailNoDocCallback(document);
  readDataAllDoneCalback();
  saveAll();
  EXPECT_FALSE(cloud.known);
  EXPECT_TRUE(written().empty());
  getDataResult("me", "GlobalData", {"HGameCoin"}, {48802});
  getDataResult("me", "TruckDoc_1", {"HsetReachLevel_1"}, {7});
  readDataAllDoneCalback();
  EXPECT_TRUE(cloud.known);
  EXPECT_EQ(getCoin(), 48802);
  EXPECT_EQ(getReachLevel(1), 7);
  EXPECT_EQ(written("HGameCoin"), 48802);
  // One question came from readAgain, the other from the end of the first round.
  EXPECT_EQ(host::calls("readDataFromAllDocument").size(), 2u);
}

TEST_F(CloudTest, GapsThatChangeDontKeepItReading) {
  constexpr int trucks = 9;
  for (int truck = 1; truck <= trucks; ++truck) setTruckStatus(truck, 1), Common::setItemLevel(truck, 0, 3);
  readAgain();
  int answers = 0;
  // Each round lacks another third of the documents: first trucks 3, 6 and 9, then 1, 4 and 7.
  // What one round lacks the next one brings, so counting gaps anew each time would go on for
  // long; three rounds have to do.
  for (; answers < 9 && !cloud.known; ++answers) {
    for (int truck = 1; truck <= trucks; ++truck) {
      const std::string document = getTruckDocName(truck);
      if (truck % 3 == answers % 3)
        readDataFailNoDocCallback(document);
      else
        getDataResult("me", document, {key::ItemLevel(truck, 0).key}, {2});
    }
    readDataAllDoneCalback();
  }
  EXPECT_LE(answers, 3);
  EXPECT_EQ(std::ranges::count(written(), "TruckDoc_1"), 1);
}

TEST_F(CloudTest, AKilledGameOwesNothing) {
  setTruckStatus(5, 1);
  read("GlobalData", {"HGameCoin"}, {1200});
  DECCoin(300);  // for this; the cloud hears of neither
  Common::setItemLevel(5, 0, 3);
  // Memory is lost here and only the store remains, so what was spent has to be known from there.
  forgetRun();
  signIn();
  DECCoin(100);  // the cloud's answer is late
  readAgain();
  getDataResult("me", "GlobalData", {"HGameCoin"}, {1200});
  getDataResult("me", "TruckDoc_5", {"ItemLevel_5_0"}, {2});
  endAnswers();
  // 1200 less 300 before the kill and 100 after it. The cloud still says 1200 and must not give
  // the 400 back.
  EXPECT_EQ(getCoin(), 800);
  EXPECT_EQ(written("HGameCoin"), 800);
  // The local item level 3 beats the cloud's 2, so this document has to be written too.
  EXPECT_EQ(std::ranges::count(written(), "TruckDoc_5"), 1);
}

TEST_F(CloudTest, LostAndLateAnswersDoNoHarm) {
  INCCoin(400);
  readAgain();  // is answered too late
  // After 21 seconds the open question no longer blocks a new one.
  run(21);
  read("GlobalData", {"HGameCoin"}, {1000});
  DECCoin(600);
  saveAll();
  // This answer belongs to no open question. Taken as one, its 1000 would undo the 600 just spent.
  getDataResult("me", "GlobalData", {"HGameCoin"}, {1000});
  readDataAllDoneCalback();
  EXPECT_EQ(getCoin(), 400);

  readAgain();
  readDataFailCallback();
  INCCoin(1);
  saveAll();  // asks again
  // Two by readAgain, one within read, and one by saveAll after the failure.
  EXPECT_EQ(host::calls("readDataFromAllDocument").size(), 4u);
  // The one coin more isn't written yet, as the new question is still open.
  EXPECT_EQ(written("HGameCoin"), 400);
  getDataResult("me", "GlobalData", {"HGameCoin"}, {1500});  // from another phone
  readDataAllDoneCalback();
  EXPECT_EQ(getCoin(), 1500);
}

TEST_F(CloudTest, TheLateEndOfAFailedQuestionIsNoAnswer) {
  for (const int failures : {1, 4}) {
    forgetRun();
    signIn();
    key::HGameCoin = 800;  // of a new phone
    host::reset();
    for (int i = 0; i < failures; ++i) {
      readAgain(true);
      readDataFailCallback();
    }
    readAgain(true);
    // Each failed question still gets its end, late, while the newest one is open. If one of these
    // counted as its end, the 800 would be written before the 48000 arrive.
    for (int i = 0; i < failures; ++i) readDataAllDoneCalback();
    saveAll();
    EXPECT_TRUE(written().empty()) << failures;
    getDataResult("me", "GlobalData", {"HGameCoin"}, {48000});
    endAnswers();
    EXPECT_EQ(written("HGameCoin"), 48000) << failures;
  }
}

TEST_F(CloudTest, WhoComesBackHearsOfOtherPhones) {
  struct Case {
    const char* why;
    double away;
    bool ownTrip;  // to a video or a purchase
    bool reads;
  };
  // Thirty seconds away lead to a new read and two don't. A trip that the game itself started is
  // excused for thirty seconds, but not for a thousand.
  for (const Case& c : {Case{"a glance at the time", 2, false, false}, Case{"the other phone", 30, false, true},
                        Case{"a video", 30, true, false}, Case{"forgot the game over it", 1000, true, true}}) {
    read();
    host::reset();
    key::IsOpenAdNeedToDisplay = !c.ownTrip;
    application::toBackground();
    sysclock::advance(c.away);
    application::toForeground();
    EXPECT_EQ(!host::calls("readDataFromAllDocument").empty(), c.reads) << c.why;
    // Closes the question that the return may have asked, before the next case starts.
    readDataAllDoneCalback();
  }
}

TEST_F(CloudTest, TheMapShowsWhatAnotherPhoneHasWon) {
  for (const char* what : {"TruckSubLevels_4_12", "TruckLevelKeyAnim_4_10"}) {  // a shift, a gate that it has opened
    // Opens a popup on the map before the cloud's news arrives. The map is rebuilt for it, which
    // shows as another scene, but only after the popup has been closed.
    play("map 4 12\nset TruckLevelKeyAnim_4_10 int 2\nrun 2\nopen 1223\nrun 1");
    const Scene* map = director::scene();
    read("TruckDoc_4", {what}, {3});
    run(1);
    EXPECT_EQ(director::scene(), map);  // which must not take an open popup away
    play("back\nrun 2");
    EXPECT_NE(director::scene(), map) << what;
  }
}

TEST_F(CloudTest, WhatTheCloudHasNotHeardBelongsToTheAccount) {
  // A complete change of account: the id is set, the documents are asked for, and the coins in the
  // cloud are the only answer.
  const auto signInAs = [](const std::string& id, int inCloud) {
    account.UserID = id;
    setUserID(id);
    readAgain();
    getDataResult(id, "GlobalData", {"HGameCoin"}, {inCloud});
    endAnswers();
  };
  signInAs("me", 5000);
  account.isSignIn = false;
  // Spent while signed out, and so owed by the account that was there last. The friend gets his
  // full 9000; when the first account returns, its 5000 are reduced to 4000.
  DECCoin(1000);
  account.isSignIn = true;
  signInAs("friend", 9000);
  EXPECT_EQ(getCoin(), 9000);
  key::HGameCoin = 100;
  signInAs("me", 5000);
  EXPECT_EQ(getCoin(), 4000);

  // The end that arrives answers the first account's question. It must not count for the friend,
  // whether he has asked by then or not.
  for (const bool hasAsked : {false, true}) {
    signInAs("me", 4000);
    readAgain();  // answered when somebody else has signed in
    host::reset();
    account.UserID = "friend";
    setUserID("friend");
    if (hasAsked) readAgain();
    INCCoin(1);
    readDataAllDoneCalback();
    saveAll();
    EXPECT_TRUE(written().empty());
  }
  endAnswers();
  // 4000 and one coin from each of the two rounds.
  EXPECT_EQ(written("HGameCoin"), 4002);
}

TEST_F(CloudTest, NothingIsWrittenForSomebodyWithoutAName) {
  for (const bool hadBegun : {false, true}) {
    forgetRun();
    signIn();
    AndroidJNI::GetSignedInAccountName("me");
    read();
    AndroidJNI::SignOutSuccessfully();
    INCCoin(5);
    // In the second round a sign-in is begun and dropped, which must not leave the old name behind
    // for the next one.
    if (hadBegun) {  // to come back, but he leaves it at that
      AndroidJNI::GetSignedInAccountName("me");
      host::answer("isInternetConnected", true);
      demoClass::signIn();
    }
    host::reset();
    AndroidJNI::SignInSuccessfully();  // a friend: the host writes into his cloud from here on
    saveAll();
    // Signed in, but the name isn't known: a write now would put one player's game into another's
    // cloud, so not even a question is sent.
    EXPECT_TRUE(host::calls().empty()) << hadBegun;
    AndroidJNI::GetSignedInAccountName("friend");
    saveAll();
    EXPECT_TRUE(written().empty()) << hadBegun;
    EXPECT_EQ(host::calls("readDataFromAllDocument").at(0).arguments, Texts{"friend"});
  }
}

TEST_F(CloudTest, TheFirstConnectionOfEachAccountIsRewarded) {
  // The reward needs both this and an answer from the cloud that it was not given before; either
  // of them may come first.
  const auto connect = [] { AndroidJNI::FBLoginUserDetails({{"id", "fb0"}}); };
  const auto answer = [](int rewards) {
    getDataResult(account.UserID, "GlobalData", {"HUDFBLoginReward_"}, {rewards});
    endAnswers();
  };
  const auto signInAs = [](const char* id) {
    account.UserID = id;
    setUserID(id);
    readAgain();
  };
  signInAs("me");
  answer(0);
  // The answer alone makes the reward possible but pays nothing.
  EXPECT_TRUE(key::GiveLoginReward && key::CheckLoginOnce);
  EXPECT_EQ(getCoin(), 0);
  connect();
  EXPECT_EQ(getCoin(), 0);  // another phone may have brought it
  forgetRun();              // killed before the cloud has answered
  signIn();
  readAgain();
  connect();
  answer(0);
  EXPECT_EQ(getCoin(), 100);
  EXPECT_EQ(get_INFHeartRemainingTime(slot::InfiniteLives), 1800);
  EXPECT_EQ(written("HUDFBLoginReward_"), 1);
  // Connecting again after the reward was recorded pays nothing more.
  connect();
  read();
  EXPECT_EQ(getCoin(), 100);

  // These answers bring no coins, so the count runs on over the accounts and each reward shows as
  // 100 more. The friend has had his already; the child is paid only after connecting.
  signInAs("friend");
  answer(1);
  EXPECT_EQ(getCoin(), 100);
  signInAs("child");
  answer(0);
  EXPECT_EQ(getCoin(), 100);
  connect();
  answer(0);
  EXPECT_EQ(getCoin(), 200);
}

TEST_F(CloudTest, DamagedValuesStayInTheCloud) {
  // The largest value of a 32-bit int. Under the rule that the larger one stays it would win
  // against every real value, so it has to be refused before the comparison.
  constexpr int damaged = 2147483647;
  key::HGameCoin = 5;
  readAgain();
  getDataResult("me", "GlobalData", {"HGameCoin", "BoosterCount_5003", "HCandyStorage", "HsetTruckStatus_4"},
                {damaged, damaged, damaged, damaged});
  getDataResult("me", "TruckDoc_1", {"HsetReachLevel_1"}, {damaged});
  EXPECT_EQ(getCoin(), 5);
  for (const char* key : {"BoosterCount_5003", "HCandyStorage", "HsetTruckStatus_4", "HsetReachLevel_1"})
    EXPECT_EQ(store::getInt(key), 0) << key;
}

TEST_F(CloudTest, ALanguageChosenSignedOutStays) {
  key::HLanguageID = 2;
  read("GlobalData", {"HLanguageID"}, {1});  // the account's, over the device's
  EXPECT_EQ(LanguageID, 1);
  // Setting the key above was no choice, and the account's 1 replaced it. This call is one: its 0
  // stands against the cloud's 5 although it is smaller, and is written back.
  SetMultilanguage(0);
  read("GlobalData", {"HLanguageID"}, {5});
  EXPECT_EQ(LanguageID, 0);
  EXPECT_EQ(written("HLanguageID"), 0);
}

TEST_F(CloudTest, OtherPlayersDocumentsStayApartFromOurs) {
  key::HsetReachLevel(4) = 1;
  GetShareInfo("you");
  getDataResult("you", "User_Share_Info", {"HUDTopLevel"}, {250});
  // For another player the newest value counts, not the larger one: 200 replaces 250. It is kept
  // under a key that begins with his id.
  getDataResult("you", "User_Share_Info", {"HUDTopLevel"}, {200});
  EXPECT_EQ(store::getInt("you_HUDTopLevel"), 200);
  EXPECT_EQ(store::getInt("HUDTopLevel"), 0);
  // Only the shared document of another player is taken over, so this one leaves no trace.
  getDataResult("you", "GlobalData", {"HGameCoin"}, {9999});
  EXPECT_EQ(store::getInt("you_HGameCoin"), 0);

  SendEnergyTo("you", 5);
  EXPECT_EQ(host::calls("updateDocument").at(0).arguments, (Texts{"you", "EnergyGET", "me", "5"}));
}

TEST_F(CloudTest, SignedOutNothingIsSentAndNothingIsForgotten) {
  account.isSignIn = false;
  cloud.known = true;
  // Marks work as due and the cloud as read, so being signed out is the only thing left that holds
  // the writes back. The marks have to survive until somebody signs in.
  saveDue.IsUpdateGDataBase = saveDue.IsUpdateInAppDataBase = true;
  key::isTestingDocSave(1) = true;
  key::isTestingDocSaveCmplt(1) = true;
  saveAll();
  readAgain();
  writeAllData();
  setTestingData(1);
  EXPECT_TRUE(host::calls().empty());
  EXPECT_TRUE(saveDue.IsUpdateGDataBase && saveDue.IsUpdateInAppDataBase);

  account.isSignIn = true;
  account.UserID = "me";
  store::set("Truck1_TotalInAppClicked", "(Lv.2-d250)");
  setTestingData(1);
  setTestingData(1);
  ASSERT_EQ(host::calls("addTestingDataToDocument").size(), 1u);  // once
  EXPECT_EQ(host::calls("addTestingDataToDocument")[0].arguments[2], "0,0,0,0,0,0,0,0,0,0,,(Lv.2-d250),0,0");
}

TEST_F(CloudTest, ADeletedGameStartsFromNothing) {
  key::HGameCoin = 500;
  // No deletion was asked for, so the coins stay.
  RestarGame();
  EXPECT_EQ(getCoin(), 500);
  EXPECT_FALSE(isAnyLogin());
  account.isSignIn = true;
  account.UserID = "me";
  host::answer("removeAllDocuments", true);
  const std::string photo = testing::TempDir() + "me_Photo.png";
  files::setWritablePath(testing::TempDir());
  ASSERT_TRUE(files::write(photo, "x"));
  RemoveAllDataFromServer();
  EXPECT_EQ(host::calls("removeAllDocuments").at(0).arguments, Texts{"me"});
  EXPECT_EQ(getCoin(), 500);  // until the host has done it
  // Even with the cloud marked as read, nothing may be written while the deletion is under way, or
  // the account would be filled again.
  cloud.known = true;
  INCCoin(0);
  saveAll();
  EXPECT_TRUE(written().empty());
  AndroidJNI::LBUserDetails({{"", {{"ID", "me"}}}});
  account.UserID = "friend";  // it took minutes, and he plays now
  // The deletion belongs to the account that asked for it; with the friend signed in his game must
  // not be cleared.
  RestarGame();
  EXPECT_EQ(getCoin(), 500);
  signIn();
  AndroidJNI::FBLoginUserDetails({{"id", "fb0"}});
  AndroidJNI::FBUserDetails({{"email", "me@example.com"}});
  RemoveAllDataFromServer();
  // Now the right account is signed in, and its coins, its connection details and its photo go
  // together.
  RestarGame();
  EXPECT_EQ(signedIn.FBUserID, "");
  EXPECT_TRUE(signedIn.FBUserDetails.empty());
  EXPECT_EQ(getCoin(), 0);
  EXPECT_FALSE(std::filesystem::exists(photo));

  signIn();  // at once
  host::answer("isInternetConnected", true);
  sysclock::advance(5);
  AndroidJNI::LBUserDetails({{"", {{"ID", "you"}}}});
  // The finished deletion must not silence an account that signs in right after it.
  EXPECT_EQ(host::calls("LBSubmitScore").size(), 1u);
}

TEST_F(CloudTest, TheEndOfTheGameDoesntSaveADeletedAccount) {
  const std::string folder = testing::TempDir() + "deleted/", photo = folder + "me_Photo.png";
  files::setWritablePath(folder);
  ASSERT_TRUE(files::write(photo, "x"));
  AndroidJNI::GetSignedInAccountName("me");
  key::HGameCoin = 500;
  host::answer("removeAllDocuments", true);
  RemoveAllDataFromServer();
  // Two starts with the deletion still open. The first clears the 500 coins and asks for a silent
  // sign-in; the second finds the 7 set at the end of the first, keeps them and doesn't ask.
  for (const int begun : {0, 7}) {
    forgetRun();  // before the host has answered
    host::answer("isInternetConnected", true);
    forgetLeavingGame();
    EXPECT_EQ(host::calls("signInSilently").size(), size_t(begun == 0));
    EXPECT_EQ(getCoin(), begun);
    EXPECT_FALSE(std::filesystem::exists(photo));
    key::HGameCoin = 7;
    host::reset();
    host::answer("removeAllDocuments", true);
    if (begun) AndroidJNI::SignInSuccessfully();  // hosts differ in what they say first
    AndroidJNI::GetSignedInAccountName("me");
    if (!begun) AndroidJNI::SignInSuccessfully();
    AndroidJNI::LBUserDetails({});
    readAgain();
    saveAll();
    // Until the host has deleted the account, neither rankings nor documents may be sent, in
    // whichever order the sign-in callbacks came.
    for (const host::Call& call : host::calls())
      EXPECT_TRUE(!call.method.starts_with("LB") && !call.method.starts_with("add")) << call.method;
    // The request from before the end of the process is made once more after the restart.
    EXPECT_EQ(host::calls("removeAllDocuments").size(), 1u);
    dataDeleteFailed();  // so the next start asks again
  }
  RestarGame();
  // After the failure nothing is left to carry out, so the restart keeps the coins.
  EXPECT_EQ(getCoin(), 7);
  signIn();
  EXPECT_TRUE(isAnyLogin());
  std::filesystem::remove_all(folder);
}

// Others write into one of this player's documents, and may write anything there.
TEST_F(CloudTest, EachDocumentBringsOnlyItsOwnKeys) {
  key::HGameDiamond = 25;
  readAgain();
  // Keys in documents that they don't belong to, and one for amounts spent, which no document may
  // bring. If that one were accepted, a million would be taken off the 2606 and the local 25 would
  // win.
  for (const auto& [document, key] : {std::pair{"EnergyGET", "HGameDiamondUpdateNew1"},
                                      {"EnergyGET", "HGameDiamond"},
                                      {"GlobalData", "HGameDiamondUpdateNew1"},
                                      {"TruckDoc_1", "HGameDiamond"},
                                      {"TruckDoc_99", "HGameDiamond"}})
    getDataResult("me", document, {key}, {1000000});
  getDataResult("me", "GlobalData", {"HGameDiamond"}, {2606});
  readDataAllDoneCalback();
  EXPECT_EQ(getDiamond(), 2606);
  EXPECT_EQ(written("HGameDiamond"), 2606);
}

}  // namespace
