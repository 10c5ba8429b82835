package com.quelbrin.marrowvale;

import java.io.IOException;
import java.io.UncheckedIOException;
import java.nio.file.Files;
import java.nio.file.Path;
import java.util.List;

/**
 * Runs the game on a desktop and answers it like a friendly phone: connected, in good order, and with everything that
 * lies online kept in files beside the saved game. A saved value "Host.METHOD" replaces the answer of that method.
 */
public final class AppActivity {
  private static final AppActivity activity = new AppActivity();
  private static final double SOON = 0.5, VIDEO = 5, DELETION = 3;
  private static final String ME = "player";

  private static Path saved;
  private static Later later;
  private static Shelf device, documentShelf, users, teams, chats;
  private static Documents documents;
  private static OnlineStore store;

  private AppActivity() {}

  public static void main(String[] options) {
    String folder = "save-game";
    for (int i = 0; i + 1 < options.length; i++) if (options[i].equals("--save")) folder = options[i + 1];
    open(folder);
    System.exit(GameView.run(options));
  }

  static void open(String save) {
    System.load(Path.of(System.getProperty("game.library")).toAbsolutePath().toString());
    saved = Path.of(save);
    Path folder = saved.resolve("online");
    later = new Later();
    device = new Shelf(folder, "device");
    documentShelf = new Shelf(folder, "documents");
    users = new Shelf(folder, "users");
    teams = new Shelf(folder, "teams");
    chats = new Shelf(folder, "chats");
    documents = new Documents(documentShelf, later);
    store = null;
    later.in(0, AppActivity::start);
  }

  private static void start() {
    AndroidJNI.GetCurrentVersion("1.0");
    AndroidJNI.GetNotchPixel(0);
    AndroidJNI.isDeviceTimeAutoSet(true);
  }

  /** Once a frame. All answers leave from here. */
  public static void tick(float seconds) {
    later.tick(seconds);
    for (Shelf shelf : List.of(device, documentShelf, users, teams, chats)) shelf.save();
  }

  /** The signed-in account; empty when there is none. */
  static String account() {
    return device.get("account").getOrDefault("id", "");
  }

  private static OnlineStore store() {
    if (store == null) store = new OnlineStore(users, teams, chats, later);
    return store;
  }

  private static boolean answer(String method, boolean usual) {
    String wish = GameView.setting("Host." + method);
    return wish.isEmpty() ? usual : wish.equals("true");
  }

  /** Whether the online store takes the change. If not, the wish "fail" says so and "silent" says nothing. */
  private static boolean accepts(String method, Runnable failed) {
    String wish = GameView.setting("Host." + method);
    if (wish.equals("fail")) later.in(SOON, failed);
    return wish.isEmpty();
  }

  // ---- analytics
  public static void sendFirebaseEventStar(String event, int value) {}

  public static void sendGameAnalyticsEvent(String event, int value) {}

  public static void sendFirebaseEventScreenView(String screen, String screenClass) {}

  // ---- sign-in
  public static void signin() {
    later.in(SOON, () -> {
      device.put("account", "id", ME);
      welcome();
    });
  }

  public static void signInSilently() {
    later.in(SOON, () -> {
      if (account().isEmpty()) AndroidJNI.SignInCancelOrDone();
      else welcome();
    });
  }

  private static void welcome() {
    AndroidJNI.FBUserDetails(
        new String[] {"id", "name", "first_name", "email", "photo_url", "country"},
        new String[] {account(), "Player", "Player", "", "", "India"});
    AndroidJNI.GetSignedInAccountName(account());
    AndroidJNI.SignInSuccessfully();
    AndroidJNI.SignInCancelOrDone();
    AndroidJNI.LoadData();
    if (device.get("account").containsKey("network")) meetFriends();
  }

  private static void meetFriends() {
    AndroidJNI.FBLoginUserDetails(new String[] {"id", "name", "email", "photo_url"}, new String[] {"fr0000", "Player", "", ""});
    AndroidJNI.FBFriendUserDetails(Neighbours.friends());
  }

  public static void signout() {
    device.remove("account", "id");
    later.in(SOON, AndroidJNI::SignOutSuccessfully);
  }

  public static void FBSignIn() {
    later.in(SOON, () -> {
      device.put("account", "network", "yes");
      meetFriends();
      AndroidJNI.SignInCancelOrDone();
    });
  }

  public static void FBSignOut() {
    device.remove("account", "network");
  }

  // ---- sharing
  public static void submitScore(String leaderboard, int score) {}

  public static void showLeaderboard(String leaderboard) {}

  public static void FacebookRequest() {}

  public static void FBGameRequestOnMessanger() {}

  public static void newFacebookIntent(String page) {}

  public static void copyToClipBoard(String text) {}

  public static void openShareDialogue(String link) {}

  // ---- ads: a video covers the game for a while and pays out; there are no others
  public static boolean isRewardVideoAvailable() {
    return answer("isRewardVideoAvailable", isInternetConnected());
  }

  public static boolean isRewardVideoLoading() {
    return false;
  }

  public static boolean checkRAMMemoryLow() {
    return answer("checkRAMMemoryLow", false);
  }

  public static void showVideoAd() {
    GameView.setAway(true);
    later.in(VIDEO, () -> {
      AndroidJNI.getReward();
      GameView.setAway(false);
    });
  }

  public static void showISVideoAd() {
    showVideoAd();
  }

  public static void loadRewardedAdWhenNeeded() {}

  public static void setupISVideoAd() {}

  public static void loadInterstitialWhenNeeded() {}

  public static void loadISInterstitialWhenNeeded() {}

  public static void showInterstitialAd() {
    AndroidJNI.isIntertialAdReadyToDisplay(false);
  }

  public static void showISInterstitialAd() {
    showInterstitialAd();
  }

  public static void showBannerAdds() {}

  public static void hideBannerAdds() {}

  public static void loadBannerAdsWhenNeeded() {}

  public static AppActivity getAd() {
    return activity;
  }

  public void showRectAd() {}

  public void hideRectAd() {}

  public int isBoxLoaded() {
    return 0;
  }

  public static void showRevokeConsentMSG() {}

  public static boolean isShowRevokeConsentPrivacy() {
    return false;
  }

  // ---- purchases
  public static void SetupAppInAppSub() {}

  /** "Host.OpenSubscriptionStore" may hold another outcome, such as "purchaseFailed". */
  public static void OpenSubscriptionStore(String product) {
    String wish = GameView.setting("Host.OpenSubscriptionStore");
    later.in(1, () -> AndroidJNI.InAppPurchased(wish.isEmpty() ? product : wish));
  }

  // ---- truck packs: three seconds for all of them
  public static void downloadFilesFromURL(String file, int truck) {
    downloadAllFilesFromURL(new String[] {file});
  }

  public static void downloadAllFilesFromURL(String[] files) {
    if (!accepts("downloadFilesFromURL", () -> AndroidJNI.downLoadCancelCallback(true))) return;
    for (int tenth = 1; tenth < 10; tenth++) {
      String percent = "" + 10 * tenth;
      later.in(0.3 * tenth, () -> AndroidJNI.getDownloadPercentage(percent));
    }
    later.in(3, () -> {
      AndroidJNI.getDownloadPercentage("100");
      for (String file : files) {
        unpack(file);
        AndroidJNI.downloadFIleSuccess(file);
      }
      AndroidJNI.DownloadFinishCallback();
    });
  }

  /** A pack holds a sheet without pictures here: stand-ins take their place, and nobody misses the pack. */
  private static void unpack(String pack) {
    Path sheet = saved.resolve(pack.replace("NewTruck", "Truck").replace(".zip", "_1.plist"));
    if (Files.exists(sheet)) return;  // an artist has laid the real one there
    try {
      Files.writeString(sheet, "<plist><dict><key>frames</key><dict/></dict></plist>");
    } catch (IOException failed) {
      throw new UncheckedIOException(failed);
    }
  }

  public static boolean isDownloadAllRunning() {
    return false;
  }

  public static boolean checkMemory(float size) {
    return answer("checkMemory", true);
  }

  public static void openStorageSetting() {}

  public static AppActivity OpenCamaraFullScreen(String overlay) {
    return activity;
  }

  // ---- device
  public static boolean isInternetConnected() {
    return answer("isInternetConnected", true);
  }

  public static boolean checkAutoTime() {
    return answer("checkAutoTime", true);
  }

  public static void checkAutoTimeStatic() {
    AndroidJNI.isDeviceTimeAutoSet(checkAutoTime());
  }

  public static void openDateTimeSetting() {}

  public static boolean checkNotificationPermission() {
    return answer("checkNotificationPermission", true);
  }

  public static void AskForNotificationPermission() {}

  public static void openNotificationSetting() {}

  public static void SetNotificationDetails(String title, String message, int seconds) {}

  public static void CancelNotification() {}

  public static void addDynamicShortcut(String label, int id) {}

  public static void removeDynamicShortcut(int id) {}

  /** Whether the store has a newer version than this one. */
  public static boolean CheckInstalledAppVersion() {
    return answer("CheckInstalledAppVersion", false);
  }

  public static void SetupAppUpdate() {}

  public static void setupInAppReview() {}

  public static void InAppReviewApp() {}

  public static void OpenEmailComposer() {}

  public static void DeviceTouch(boolean enable) {}

  public static void call_multilang(String language) {}

  public static boolean isVqdInstalled() {
    return false;
  }

  public static void ExitApp() {
    GameView.end();
  }

  // ---- cloud documents
  public static void addDataToDocument(String document, String[] keys, int[] values) {
    documents.write(account(), document, keys, values);
  }

  public static void addDataToDocument(String user, String document, String[] keys, String[] values) {
    documents.write(user, document, keys, values);
  }

  public static void addDataToDocumentAll(String user) {
    documents.writeAll(user);
  }

  public static void updateDocument(String user, String document, String key, int value) {
    documents.write(user, document, new String[] {key}, new int[] {value});
  }

  public static void readDataFromDocument(String user, String document, String[] keys) {
    documents.read(user, document, keys);
  }

  public static void readDataFromAllDocument(String user) {
    documents.readAll(user);
  }

  /** One after the other: the game may end meanwhile. */
  public static void removeAllDocuments(String user) {
    later.in(SOON, () -> documents.removeAll(user));
    later.in(DELETION, () -> {
      store().removeUser(user);
      device.remove("account");
      AndroidJNI.RestartGame();
    });
  }

  public static void addTestingDataToDocument(String user, String[] keys, String[] values) {
    documents.write(user, "Statistics", keys, values);
  }

  public static void getTestingDataFromDocument() {}

  // ---- online users
  public static void LBSetBothListner() {
    store().readUsers();
    store().readTeams();
  }

  public static void readLeaderboard() {
    store().readUsers();
  }

  public static void LBGetSpecificUserData(String user) {
    store().readUser(user);
  }

  public static void LBGetSpecificTeamUsers(String team) {
    store().readMembers(team);
  }

  public static void LBGetCurrentUserData(String user, boolean listen, String document) {
    store().readUser(user);
  }

  public static void LBSubmitScore(String document, String user, String[] names, String[] values) {
    store().writeUser(user, names, values);
    store().confirm();
  }

  public static void LBUpdateUser(String user, String[] names, String[] values) {
    if (accepts("LBUpdateUser", AndroidJNI::LBUserUpdateFailCB)) store().writeUser(user, names, values);
  }

  // ---- teams
  public static void readLeaderboardTeam() {
    store().readTeams();
  }

  public static void LBSubmitTeam(String document, String team, String[] names, String[] values) {
    if (accepts("LBSubmitTeam", AndroidJNI::LBDataUpdateFailCB)) store().writeTeam(team, names, values);
  }

  public static void LBUpdateTeam(String team, String[] names, String[] values) {
    if (accepts("LBUpdateTeam", AndroidJNI::LBDataUpdateFailCB)) store().writeTeam(team, names, values);
  }

  public static void LBRemoveTeam(String team) {
    store().removeTeam(team);
  }

  public static void LBRemoveMemberFromTeam(String team, String member) {
    store().removeMember(team, member);
  }

  // ---- chats
  public static void LBStartTeamChatListner(String team) {
    store().listen(OnlineStore.room("team", team));
  }

  public static void LBChatReadAllMsg(String team) {
    store().readMessages(OnlineStore.room("team", team));
  }

  public static void LBChatSendMsg(String team, String user, String[] names, String[] texts) {
    store().send(OnlineStore.room("team", team), user, texts);
  }

  public static void LBChatUpdateKey(String team, String user, String[] keys, String[] texts) {
    store().rewrite(OnlineStore.room("team", team), user, keys, texts);
  }

  public static void LBChatRemoveKey(String team, String user, String[] keys) {
    store().removeMessages(OnlineStore.room("team", team), keys);
  }

  public static void LBRemoveTeamChat(String team, String[] members) {
    store().removeRoom(OnlineStore.room("team", team));
  }

  public static void LBCopyTeamChatDoc(String from, String to) {
    store().copyRoom(OnlineStore.room("team", from), OnlineStore.room("team", to));
  }

  public static void LBChatReadAllHeartReqest(String user) {
    store().readHearts(List.of(store().teamRoom(user)), user);
  }

  public static void LBGLBStartChatListner() {
    store().listen(OnlineStore.GLOBAL);
  }

  public static void LBGLBChatReadAllMsg() {
    store().readMessages(OnlineStore.GLOBAL);
  }

  public static void LBGLBChatSendMsg(String user, String[] names, String[] texts) {
    store().send(OnlineStore.GLOBAL, user, texts);
  }

  public static void LBGLBChatUpdateKey(String user, String[] keys, String[] texts) {
    store().rewrite(OnlineStore.GLOBAL, user, keys, texts);
  }

  public static void LBGLBChatRemoveKey(String user, String[] keys) {
    store().removeMessages(OnlineStore.GLOBAL, keys);
  }

  public static void LBGLBRemoveChat() {
    store().removeRoom(OnlineStore.GLOBAL);
  }

  public static void LBGLBChatReadAllHeartReqest(String user) {
    store().readHearts(List.of(OnlineStore.GLOBAL), user);
  }

  public static void LBPRSNLStartChatListner(String room) {
    store().listen(OnlineStore.room("personal", room));
  }

  public static void LBPRSNLChatReadAllMsg(String room) {
    store().readMessages(OnlineStore.room("personal", room));
  }

  public static void LBPRSNLChatSendMsg(String room, String user, String[] names, String[] texts) {
    store().send(OnlineStore.room("personal", room), user, texts);
  }

  public static void LBPRSNLChatUpdateKey(String room, String user, String[] keys, String[] texts) {
    store().rewrite(OnlineStore.room("personal", room), user, keys, texts);
  }

  public static void LBPRSNLChatRemoveKey(String room, String user, String[] keys) {
    store().removeMessages(OnlineStore.room("personal", room), keys);
  }

  public static void LBPRSNLRemoveChat(String room) {
    store().removeRoom(OnlineStore.room("personal", room));
  }

  public static void LBPRSNLChatReadAllHeartReqest(String user) {
    store().readHearts(store().personalRooms(user), user);
  }
}
