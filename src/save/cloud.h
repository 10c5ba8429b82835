#pragma once

#include <map>
#include <string>
#include <vector>

// The saved game as cloud documents of the signed-in player. A document's keys are settings keys, its values integers.
// Another phone may have played meanwhile: so all of it is read before any of it is written, at each sign-in and when
// the player comes back. What differs then, or has changed since, waits to be written (core/account.h).
struct Cloud {
  bool known = false;                     // all was read
  int reads = 0;                          // under way
  double askedAt = 0;                     // when the last of them left,
  std::string askedFor;                   // and whose game it reads
  int failed = 0;                         // reads whose end may still come
  int answers = 0;                        // to the same question (save/answers.h),
  std::map<std::string, bool> documents;  // and which documents one of them had
  bool bringsWins = false;                // of another phone: the map shows them as soon as nothing lies on it

  // What the host reported; the screen that waits lowers it.
  bool isWriteDataDone = false, isWriteDataFail = false;
  bool isDataDeleteFail = false;
  std::string deleting;  // whose account: the restart that follows begins without his game
};
extern Cloud cloud;

namespace DataSave {
using Texts = std::vector<std::string>;
using Numbers = std::vector<int>;
constexpr int Patience = 20;  // seconds: an answer that takes longer counts as lost

// ---- documents: names, keys and the present values in the order of the keys
std::string getGlobalDocName();
std::string getTruckDocName(int truck);
std::string getTruckScoreDocName(int truck);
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

// ---- saving
void saveAll();       // that is due: the price goes together with what it bought
void writeAllData();  // due or not; the host tells how it went
void setUserID(const std::string& id);
void DataSaveOnFromServerAll(const std::string& user);
void DataSaveOnServer(const std::string& user, const std::string& document, const Texts& keys, const Numbers& values);
void DataSaveOnServer(const std::string& user, const std::string& document, const Texts& keys, const Texts& values);
void UpdateDocumentOnServer(const std::string& user, const std::string& document, const std::string& key, int value);

// ---- reading back: the answer is merged into the settings, the larger value wins
void readAgain(bool byPlayer = false);  // all of it. Who asks himself doesn't wait for an answer that may be lost
void DataGetFromServer(const std::string& user, const std::string& document, const Texts& keys);
void networkConnected();  // the social network: that brings a reward, unless the cloud knows of it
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
void keepAccount();        // after all
void forgetLeavingGame();  // at each start
void RestarGame();         // back to the splash, signed out
}  // namespace DataSave

std::string getAppleUserID();
std::string getAppleEmailID();
void setAppleUserID(const std::string& id);
void setAppleUserEmailID(const std::string& email);
