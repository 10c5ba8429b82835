#include <algorithm>
#include <set>
#include <sstream>

#include "app/application.h"
#include "bridge/host.h"
#include "core/goods/wallet.h"
#include "core/progress/progress.h"
#include "core/progress/truck.h"
#include "core/ui/text.h"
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
  static void signIn() {
    account.isSignIn = true;
    account.UserID = "me";
  }
  // The balance in the cloud as the last write left it.
  static int written(const std::string& key) {
    const host::Call call = host::calls("addDataToDocument").back();
    const Texts keys = GlobalDataEntry();
    std::istringstream values(call.arguments[2]);
    std::string value;
    for (const std::string& each : keys) {
      std::getline(values, value, ',');
      if (each == key) return std::stoi(value);
    }
    return -1;
  }
};

TEST_F(CloudTest, DocumentsListTheKeysOfTheSavedGame) {
  EXPECT_EQ(GlobalDataEntry().size(), 24u + TruckCount);
  EXPECT_EQ(GlobalDataEntry()[4], "BoosterCount_5000");
  EXPECT_EQ(GlobalDataEntry()[54], "HsetTruckStatus_41");
  EXPECT_EQ(Truck_DataEntry(1).size(), 2u + 6 + 9 + 2 * size_t(getTruckLevels(1)));
  const Texts last = Truck_DataEntry(36);
  EXPECT_EQ(last[2 + 24], "ItemLevel_36_525");
  EXPECT_EQ(last[2 + 25 + 17], "ItemLevel_36_17");
  const Texts bought = InAppDataEntry(false);
  ASSERT_EQ(bought.size(), 50u);
  EXPECT_EQ(bought[28], "pack1");
  EXPECT_EQ(bought[32], "pack1");
  EXPECT_EQ(bought[7], "YES1");
  EXPECT_EQ(InAppDataEntry(true)[0], "YEScom.quelbrin.marrowvale.d250");
  EXPECT_EQ(getAllDocumentName().size(), 2u + TruckCount);
}

TEST_F(CloudTest, DocumentsHoldAllThatIsEverUpgraded) {
  for (const int truck : TruckSequence) {
    const Texts keys = Truck_DataEntry(truck);
    const std::vector<TruckItem>& items = truckData(truck).items;
    for (size_t item = 0; item < items.size(); ++item)
      EXPECT_EQ(std::ranges::count(keys, key::ItemLevel(truck, int(item)).key), !items[item].prices.empty())
          << items[item].name << " of truck " << truck;
  }
}

TEST_F(CloudTest, OfEachValueTheLargerOneStays) {
  struct Case {
    int local, inCloud, spentSignedOut, kept;
  };
  for (const Case& c : {Case{900, 1200, 0, 1200},     // another phone got further
                        Case{900, 1200, 300, 900},    // the cloud doesn't know what was spent here
                        Case{1500, 1200, 300, 1500},  // ours has won: it is reduced already
                        Case{900, 1200, -200, 1200}, Case{0, -5, 0, 0}}) {
    key::HGameCoin = c.local;
    key::HGameCoinUpdateNew1 = c.spentSignedOut;
    getDataResult("me", "GlobalData", {"HGameCoin"}, {c.inCloud});
    EXPECT_EQ(getCoin(), c.kept) << c.local << " and " << c.inCloud;
    EXPECT_EQ(getPurchaseCoin(), 0);
  }
}

TEST_F(CloudTest, SpendingIsSentBeforeTheOldBalanceCanComeBack) {
  key::HGameCoin = 900;
  key::HGameCoinUpdateNew1 = 300;
  getDataResult("me", "GlobalData", {"HGameCoin"}, {1200});
  EXPECT_EQ(written("HGameCoin"), 900);

  DECCoin(100);
  application::toBackground();  // where phones end games
  EXPECT_EQ(written("HGameCoin"), 800);
}

TEST_F(CloudTest, AKilledGameBringsNothingBackThatWasSpent) {
  getDataResult("me", "GlobalData", {"HGameCoin"}, {1200});
  DECCoin(300);  // signed in, but the cloud doesn't hear of it
  forgetRun();
  signIn();
  DECCoin(100);  // its answer is late
  getDataResult("me", "GlobalData", {"HGameCoin"}, {1200});
  EXPECT_EQ(getCoin(), 800);
  EXPECT_EQ(written("HGameCoin"), 800);
  getDataResult("me", "GlobalData", {"HGameCoin"}, {1000});  // of another phone
  EXPECT_EQ(getCoin(), 1000);
}

TEST_F(CloudTest, AnAnswerOlderThanOurLastWriteBringsNothingBack) {
  key::HGameCoin = 400;
  key::HGameCoinUpdateNew1 = 600;
  getGlobalData();
  saveDue.IsUpdateGDataBase = true;
  SaveGlobalData();  // not read yet: asks again
  getDataResult("me", "GlobalData", {"HGameCoin"}, {1000});
  getDataResult("me", "GlobalData", {"HGameCoin"}, {1000});
  EXPECT_EQ(getCoin(), 400);
  getGlobalData();
  getDataResult("me", "GlobalData", {"HGameCoin"}, {1500});  // from another phone
  EXPECT_EQ(getCoin(), 1500);
}

TEST_F(CloudTest, DamagedValuesStayInTheCloud) {
  constexpr int damaged = 2147483647;
  key::HGameCoin = 5;
  getDataResult("me", "GlobalData", {"HGameCoin", "BoosterCount_5003", "HCandyStorage", "HsetTruckStatus_4"},
                {damaged, damaged, damaged, damaged});
  getDataResult("me", "TruckDoc_1", {"HsetReachLevel_1"}, {damaged});
  EXPECT_EQ(getCoin(), 5);
  for (const char* key : {"BoosterCount_5003", "HCandyStorage", "HsetTruckStatus_4", "HsetReachLevel_1"})
    EXPECT_EQ(store::getInt(key), 0) << key;
}

TEST_F(CloudTest, ALanguageChosenSignedOutStays) {
  key::HLanguageID = 2;
  getDataResult("me", "GlobalData", {"HLanguageID"}, {5});  // the account's, over the device's
  EXPECT_EQ(LanguageID, 5);
  SetMultilanguage(0);
  getDataResult("me", "GlobalData", {"HLanguageID"}, {5});
  EXPECT_EQ(LanguageID, 0);
  SaveGlobalData();
  EXPECT_EQ(written("HLanguageID"), 0);
}

TEST_F(CloudTest, ADocumentIsReadBeforeItIsWritten) {
  INCCoin(5);
  SaveGlobalData();
  EXPECT_TRUE(host::calls("addDataToDocument").empty());
  ASSERT_EQ(host::calls("readDataFromDocument").size(), 1u);
  readDataFailNoDocCallback("GlobalData");  // a new player has none
  SaveGlobalData();
  EXPECT_EQ(written("HGameCoin"), 5);
  EXPECT_FALSE(saveDue.IsUpdateGDataBase);
  EXPECT_TRUE(key::isReadAllOnc);

  Common::setItemLevel(5, 0, 3);
  Common::setItemLevel(6, 0, 2);
  SaveTruckData();
  EXPECT_EQ(host::calls("addDataToDocument").size(), 1u);
  getDataResult("me", "TruckDoc_5", {"HsetReachLevel_5"}, {7});
  SaveTruckData();
  ASSERT_EQ(host::calls("addDataToDocument").size(), 2u);
  EXPECT_EQ(host::calls("addDataToDocument")[1].arguments[0], "TruckDoc_5");
  EXPECT_EQ(key::HsetReachLevel(5), 7);
  EXPECT_EQ(saveDue.IsUpdateTDataBase, std::set{6});  // until that one was read, too

  setUserID("someone else");  // whose documents weren't read yet
  account.UserID = "someone else";
  INCCoin(1);
  Common::setItemLevel(5, 0, 1);
  host::reset();
  SaveGlobalData();
  SaveTruckData();
  EXPECT_TRUE(host::calls("addDataToDocument").empty());
}

TEST_F(CloudTest, UpgradesOfAKilledGameReachTheCloudLater) {
  setTruckStatus(5, 1);
  Common::setItemLevel(5, 0, 3);
  forgetRun();
  signIn();
  getDataResult("me", "TruckDoc_5", {"ItemLevel_5_0"}, {3});
  EXPECT_TRUE(saveDue.IsUpdateTDataBase.empty());
  getDataResult("me", "TruckDoc_5", {"ItemLevel_5_0"}, {2});
  application::toBackground();
  EXPECT_EQ(host::calls("addDataToDocument").at(0).arguments[0], "TruckDoc_5");
}

TEST_F(CloudTest, OtherPlayersDocumentsStayApartFromOurs) {
  key::HsetReachLevel(4) = 1;
  GetShareInfo("you");
  getDataResult("you", "User_Share_Info", {"HUDTopLevel"}, {250});
  getDataResult("you", "User_Share_Info", {"HUDTopLevel"}, {200});
  EXPECT_EQ(store::getInt("you_HUDTopLevel"), 200);
  EXPECT_EQ(store::getInt("HUDTopLevel"), 0);
  getDataResult("you", "GlobalData", {"HGameCoin"}, {9999});
  EXPECT_EQ(store::getInt("you_HGameCoin"), 0);

  for (const char* other : {"you", "them"}) GetTruckScores(other, 4);
  for (int i = 0; i < 2; ++i)
    readDataFailNoDocCallback("Truck_4_ScoreDoc");  // theirs are missing; ours may hold scores
  SaveTruckScores(4);
  EXPECT_TRUE(host::calls("addDataToDocument").empty());
  SendEnergyTo("you", 5);
  EXPECT_EQ(host::calls("updateDocument").at(0).arguments, (Texts{"you", "EnergyGET", "me", "5"}));
}

TEST_F(CloudTest, SignedOutNothingIsSentAndNothingIsForgotten) {
  account.isSignIn = false;
  cloud.getGlobalDataOnce = true;
  saveDue.IsUpdateGDataBase = saveDue.IsUpdateInAppDataBase = true;
  key::isTestingDocSave(1) = true;
  key::isTestingDocSaveCmplt(1) = true;
  SaveGlobalData();
  SaveInAppData();
  SaveShareInfo();
  readAllData();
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
  RestarGame();
  EXPECT_EQ(getCoin(), 500);
  EXPECT_FALSE(isAnyLogin());
  account.isSignIn = true;
  account.UserID = "me";
  host::answer("removeAllDocuments", true);
  RemoveAllDataFromServer();
  EXPECT_EQ(host::calls("removeAllDocuments").at(0).arguments, Texts{"me"});
  EXPECT_EQ(getCoin(), 500);  // until the host has done it
  RestarGame();
  EXPECT_EQ(getCoin(), 0);
}

}  // namespace
