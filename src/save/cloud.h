#pragma once

#include <set>
#include <string>
#include <vector>

// The saved game as cloud documents of the signed-in player. A document's keys are settings keys, its values integers.
// What waits to be saved there stands in core/account.h.
struct Cloud {
  bool getGlobalDataOnce = false;  // the global document was read, so it may be written

  // What the host reported; the screen that waits lowers it.
  bool isDataReadAllDone = false, isDataRecover = false, isDataRecoverFail = false, isDataRecoverFailNoDoc = false;
  bool isWriteDataDone = false, isWriteDataFail = false;
  bool isDataDeleteFail = false;
  bool isDataDeleting = false;  // the restart that follows begins without a saved game

  int readsUnderWay = 0, readsOutdated = 0;          // of the global document; the latter left before our last write
  std::multiset<std::string, std::less<>> ofOthers;  // documents asked of other players, until they come
};
extern Cloud cloud;

namespace DataSave {
using Texts = std::vector<std::string>;
using Numbers = std::vector<int>;

// ---- documents: names, keys and the present values in the order of the keys
std::string getGlobalDocName();
std::string getTruckDocName(int truck);
std::string getTruckScoreDocName(int truck);
Texts getAllDocumentName();
int getTotalNumberOfTrucks();
Texts GlobalDataEntry();
Numbers GlobalDataValue();
Texts Truck_DataEntry(int truck);
Numbers Truck_KeyValue(int truck);
Texts getTruckScoresKey(int truck);
Numbers getTruckScoresValue(int truck);
Texts InAppDataEntry(bool longForms);  // the purchase flags, or the counters of what was bought
Texts ShareInfoEntry();
Numbers storedNumbers(const Texts& keys);
bool isTruckLoadedOnce(int truck);
bool isTruckScoreLoadedOnce(int truck);

// ---- saving: each does nothing while signed out or when nothing changed
void SaveGlobalData();
void SaveTruckData();  // of all trucks that changed
void SaveTruckScores(int truck);
void SaveLevelScores(int truck, const std::string& key, int value);
void SaveShareInfo();
void SaveInAppData();
void SaveUserData();       // nothing is left to save there
void saveBeforeLeaving();  // all that is due: the game may end here
void writeAllData();
void setUserID(const std::string& id);
void DataSaveOnFromServerAll(const std::string& user);
void DataSaveOnServer(const std::string& user, const std::string& document, const Texts& keys, const Numbers& values);
void DataSaveOnServer(const std::string& user, const std::string& document, const Texts& keys, const Texts& values);
void UpdateScoreOnServer(const std::string& user, const std::string& document, const std::string& key, int value);
void UpdateDocumentOnServer(const std::string& user, const std::string& document, const std::string& key, int value);

// ---- reading back: the answer is merged into the settings, the larger value wins
void getGlobalData();
void getTruckData(int truck);
void getInAppData();
void readAllData();
void DataGetFromServerAll(const std::string& user);
void DataGetFromServer(const std::string& user, const std::string& document, const Texts& keys);
void getDataResult(const std::string& user, const std::string& document, const Texts& keys, const Numbers& values);
void readDataFailCallback();
void readDataFailNoDocCallback(const std::string& document);
void readDataAllDoneCalback();
void writeDataCallback();
void writeDataFailCallback();

// ---- other players
void GetTruckScores(const std::string& user, int truck);
void GetShareInfo(const std::string& user);
void SendEnergyTo(const std::string& user, int amount);
void CheckEnergyRecieved(const std::string& user);  // does nothing, as the next one: such documents are only written
void DataGetFromServerDocument(const std::string& user, const std::string& document);

// ---- statistics
void setTestingData(int truck);
void UpdateTestingData(const std::string& user, const Texts& keys, const Texts& values);
void ReadTestingDATA();
Texts TestingGlobalDataEntry();
void TestingSaveGlobalData();
Texts TestingTruckDataEntry(int truck);
void TestingSaveTruckData(int truck);

void RemoveAllDataFromServer();
void dataDeleteFailed();
void RestarGame();  // back to the splash, signed out
}  // namespace DataSave

std::string getAppleUserID();
std::string getAppleEmailID();
void setAppleUserID(const std::string& id);
void setAppleUserEmailID(const std::string& email);
