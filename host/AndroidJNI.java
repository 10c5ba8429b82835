package com.quelbrin.marrowvale;

/** What the game wants to be told, all on its own thread. */
public final class AndroidJNI {
  private AndroidJNI() {}

  // ---- cloud documents: what a bulk write asks for, and how transfers went
  public static native String getGlobalDocumentName();
  public static native String[] getGlobalKeyName();
  public static native int[] getGlobalKeyValue();
  public static native int getTotalTrucksNum();
  public static native String getTruckDocumentName(int truck);
  public static native String[] getKeyName(int truck);
  public static native int[] getKeyValue(int truck);
  public static native boolean checkTruckLoadedOnce(int truck);
  public static native String getTruckScoreDocumentName(int truck);
  public static native String[] getScoreKeyName(int truck);
  public static native int[] getScoreKeyValue(int truck);
  public static native boolean checkTruckScoreLoadedOnce(int truck);
  public static native void readDataCallback(String user, String document, String[] keys, int[] values);
  public static native void readDataFailCallback();
  public static native void readDataCallbackNoDocFail(String document);
  public static native void readDataAllDoneCallback();
  public static native void LoadData();
  public static native void writeDataCallbackDone();
  public static native void writeDataCallbackFail();
  public static native void DataDeleteFailCallback();

  // ---- sign-in and friends
  public static native void SignInSuccessfully();
  public static native void SignOutSuccessfully();
  public static native void SignInCancelOrDone();
  public static native void GetSignedInAccountName(String name);
  public static native void FBUserDetails(String[] names, String[] values);
  public static native void GetFBSignedInAccountName(String name);
  public static native void FBLoginUserDetails(String[] names, String[] values);
  public static native void FBFriendUserDetails(String[][] friends);

  // ---- online users, teams and chats
  public static native void LBUserDetails(String[] ids, String[][] names, String[][] values);
  public static native void LBUserUpdateDetails(String[] ids, String[][] names, String[][] values);
  public static native void LBCurrentUserUpdateDetails(String[] ids, String[][] names, String[][] values);
  public static native void LBTeamDetails(String[] ids, String[][] names, String[][] values);
  public static native void LBTeamUpdateDetails(String[] ids, String[][] names, String[][] values);
  public static native void LBTeamRemoveDetails(String[] teams);
  public static native void LBChatDetails(String[] ids, String[][] names, String[][] values);
  public static native void LBChatUpdateDetails(String[] ids, String[][] names, String[][] values);
  public static native void LBChatReadAllHeartReqest(String[] ids, String[][] names, String[][] values);
  public static native void LBGLBChatDetails(String[] ids, String[][] names, String[][] values);
  public static native void LBGLBChatUpdateDetails(String[] ids, String[][] names, String[][] values);
  public static native void LBGLBChatReadAllHeartReqest(String[] ids, String[][] names, String[][] values);
  public static native void LBPRSNLChatDetails(String[] ids, String[][] names, String[][] values);
  public static native void LBPRSNLChatUpdateDetails(String[] ids, String[][] names, String[][] values);
  public static native void LBPRSNLChatReadAllHeartReqest(String[] ids, String[][] names, String[][] values);
  public static native void LBDataUpdateSuccessCB();
  public static native void LBDataUpdateFailCB();
  public static native void LBUserUpdateSuccessCB();
  public static native void LBUserUpdateFailCB();

  // ---- analytics, ads, purchases
  public static native void FireBaseExitEventCall();
  public static native void IsSendEvents(boolean on);
  public static native void getReward();
  public static native void videoFailCallback();
  public static native void isIntertialAdReadyToDisplay(boolean shown);
  public static native void FullAdClosedCallback();
  public static native void isRewardedVideoAdDisplayFromService(boolean on);
  public static native void isAdLoadFirstTimeAtLevelFromService(boolean on);
  public static native void isAdColonyAdAvailable();
  public static native void AdColonyVideoShown();
  public static native void InAppPurchased(String what);
  public static native void InAppPriceListCallback(String[] products, String[] prices);

  // ---- downloads and files
  public static native void getDownloadPercentage(String text);
  public static native void downloadFIleSuccess(String file);
  public static native void DownloadFinishCallback();
  public static native void downLoadCancelCallback(boolean cancelled);
  public static native void getMountFilePath(String folder);
  public static native boolean isSoundFIleExist(String path);
  public static native void CamaraCallback();
  public static native void CamaraCloseCallback();
  public static native void SingleGalleryCallback();
  public static native void saveShareCallback();

  // ---- device and app
  public static native void NotificationTapCallBack();
  public static native void ShortCutTapCallBack(int id);
  public static native void isDeviceTimeAutoSet(boolean on);
  public static native void GetNotchPixel(float pixels);
  public static native void ScaleMyView(String value);
  public static native void GetCurrentVersion(String version);
  public static native String GetAccessModifier();
  public static native void IsUpdateCompulsory(boolean compulsory, String version);
  public static native void IsShowAppBan(boolean show);
  public static native void PauseView();
  public static native void ResumeView();
  public static native void RestartGame();

  // ---- messages
  public static native void ShowToast(String text);
  public static native void MemoryFullCallBack();

  // ---- tuning
  public static native void OfferExtraValue(int percent);
  public static native void BoosterRushAbValue(int seconds);
  public static native void MystryRewardABValue(int amount);
  public static native void EventUnlockABValue(String value);
  public static native void InAppABValue(String value);
  public static native void ComboABValue(String value);
  public static native void EventRDTimeABValue(String value);

  // ---- no longer used
  public static native void PlayTimeABValue(int value);
  public static native void LevelHardness(int value);
  public static native void IncreseDiamond(int value);
  public static native void CustomerPatience(int value);
  public static native void IsChitChatEnable(boolean value);
  public static native void IsUpdateDisplay(boolean value);
  public static native void UpgradePriceChange(int value);
  public static native void LevelActivityIncrease(int value);
  public static native void ComboPercentage(int value);
  public static native void SpecialOfferDuration(int value);
  public static native void isBlackScreenShow(boolean value);
  public static native void getMoreAppImgPath(String value);
  public static native void getMoreAppBtnImgPath(String value);
  public static native void getMoreAppExtras(String value);
  public static native void getMorePath(String value);
  public static native void isMoreAppShowFromService(boolean value);

  // ---- what the game asks of this class
  public static void rateThisApp() {}

  public static void taskbarRemoveCallback() {}

  public static void gloamResumeCallback() {}

  public static void SaveImageToGallery(String path) {}
}
