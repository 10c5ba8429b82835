#pragma once

#include <array>
#include <map>
#include <string>
#include <vector>

#include "save/records.h"

// What the host reported, for whoever wants to know. Who is signed in stands in core/account.h.

struct FriendData {
  std::string friendId, friendName, nameAlt1, nameAlt2, pictureUrl;
  bool flag = false;
  int score = 0;
};

// The two sign-ins: the account and the social network.
struct SignedIn {
  Record FBUserDetails;       // the account's details by "id", "name", "email", "photo_url", "country"
  Record FBLoginUserDetails;  // those of the social network
  std::string FBUserID, FBFirstName, FBLastName, FBUserEmail, FBUserPicURL;
  Records FBFriendsListMAP;  // by social id, the player included
  std::array<std::vector<std::string>, 100> FBUserFriendDetails;
  std::vector<FriendData> FriendDetails;
};
extern SignedIn signedIn;

struct Ads {
  bool IsShowVideoAdCalled = false;  // a video was asked for without a connection
  bool IsFullAdDisplayed = false;    // the host's answer to ShowFullScreenAd, there when that returns
  bool IsShowBannerAd = false;
};
extern Ads ads;

struct Billing {
  std::map<std::string, std::string, std::less<>> prices;  // store product -> price to show
  bool ISInAppSetupCall = false;
};
extern Billing billing;
std::string productFlag(int number);                  // "YES" and the product id, by the number for getInApp
std::string productFlag(const std::string& product);  // by its short name: "specialoffer1"
bool takePurchase(const std::string& flag);           // whether one was paid for; it counts as handed out from now on
bool isPaidAgain(const std::string& flag);            // more are due than the flag tells
std::string storePrice(const std::string& product, const std::string& otherwise);  // product id, or its "YES..." flag

struct Download {
  int DW_Percentage = 0;
  bool isDownloadStart = false;        // one that the player asked for
  bool isAutoDownloadRunning = false;  // one of the next truck, unasked
  bool isDownloadCancel = false;
  int AutoDownloadWhichTruck = -1;  // also stored; -1: none
};
extern Download download;

struct Device {
  bool IsDeviceTimeAuto = true;  // only such a clock is trusted with timed rewards
  bool isNotificationAllowed = false;
  int WHICHSHORTCUT_CLICKED = 0;
  bool NotificationTapCallBack = false;  // opened from a notification
  std::string CurrentVersion, CompulsoryUpdateVersion;
  bool IsUpdateCompulsary = true, IsAppUpdateSetupCall = false, IsShowAppBanPopup = true;
  bool IsSendFirebaseEvents = true;
};
extern Device device;

// Values that are tuned from afar.
struct Tuning {
  int OfferPerValue = 50;          // "% extra" on offers
  int ABTEST_BREVENTTIME = 25;     // seconds of boosters in the booster rush
  int ABTEST_MYSTRYBOXRDTIME = 3;  // an amount in the mystery box
  std::string EventUnlockConfigValue = "A", InAPPConfigValue = "B", ComboConfigValue = "D",
              EventRDTimeConfigValue = "D";
};
extern Tuning tuning;
