#pragma once

// The tags of popups and screens; core/screens.h opens them. A popup's node carries its tag, too: by it others find and
// close it. New ones: from 1500 on what the hub may close (isPopup), from 1413 on the rest. Nothing opens for VipPass
// and NoAds.
namespace screens {
enum Tag {
  // ---- the hub's own
  Candy = 1212,
  DailyTasks = 1214,
  AppUpdate = 1215,  // argument 1: the update is in, here is its reward
  SpinWheel = 1216,
  SpecialOffer = 1217,
  Shop = 1219,  // argument: the tab, 0 diamonds, 1 boosters, 2 free rewards
  Upgrades = 1220,
  FreeDiamonds = 1221,
  Language = 1222,
  Settings = 1223,
  LivesShop = 1224,
  Message = 1225,  // the text; alerts have the same tag
  TouchMode = 1226,
  DiamondReward = 1227,  // argument: how many; the text "coins": of these
  RateUs = 1229,
  NotEnoughKeys = 1230,  // argument: the truck
  World = 1231,
  BoosterBag = 1232,
  LevelStart = 1233,
  Share = 1235,
  MiniGame = 1238,
  HintLayer = 1239,
  FindJob = 1241,
  Loading = 1243,
  SyncProgress = 1244,
  MysteryBox = 1245,
  DownloadAsk = 1247,  // argument: the truck
  DownloadRunning = 1248,
  HappinessGoals = 1253,
  WelcomeReward = 1254,
  Support = 1257,
  ExitGame = 1259,
  QuitLevel = 1260,
  HowToPlay = 1263,    // argument: the event
  StarterPack = 1264,  // the text: its product
  DeliveryBox = 1269,
  OnlineReward = 1278,
  FreeRewards = 1279,
  Achievements = 1281,
  NewsFeed = 1311,  // argument: the tab
  DeleteData = 1324,
  VipPass = 1325,
  FullLives = 1326,
  NoAds = 1327,
  EventUnlockInfo = 1328,  // argument: the event
  OtherGamesList = 1337,
  OtherGames = 1338,
  Achieved = 1342,  // the banner
  Cart = 1343,
  Gift = 1344,
  LoginPanel = 1346,
  Login = 1403,
  NewTruck = 1404,

  // ---- events
  TournamentStart = 1265,
  Tournament = 1266,
  TournamentChampion = 1267,
  SignatureDish = 1268,
  TreeStart = 1270,
  Tree = 1271,
  CoinHunt = 1280,
  TeamTournamentStart = 1282,
  TeamTournament = 1283,
  EndlessTreasure = 1284,
  CookPassStart = 1285,
  CookPass = 1286,
  CookPassFinish = 1287,
  ChefFortuneStart = 1288,
  ChefFortune = 1289,  // argument: the tab
  CarRaceStart = 1290,
  CarRace = 1291,
  CarRacePlayers = 1292,
  CarRaceWin = 1293,
  TeamTreasureStart = 1294,
  TeamTreasure = 1295,
  DishHarvestStart = 1296,
  DishHarvest = 1297,
  KeyLeagueStart = 1298,
  KeyLeague = 1299,
  BoosterRush = 1300,
  CookingHarvest = 1301,
  SpringSeasonStart = 1302,
  SpringSeasonPlayers = 1303,
  SpringSeason = 1304,
  CardAlbum = 1305,
  CardsStart = 1306,
  YourCards = 1307,
  LikeFeverStart = 1308,
  LikeFeverPlayers = 1309,
  LikeFever = 1310,
  TeamQuest = 1312,
  TeamQuestLeave = 1313,
  LavaQuestStart = 1314,
  LavaQuestFail = 1315,
  LavaQuest = 1316,
  BonusLevelStart = 1317,
  BonusLevel = 1318,
  BonusLevelRanks = 1319,
  DuelStart = 1320,
  DuelWin = 1321,
  FoodRush = 1336,
  EventCalendar = 1410,
  TournamentLeagues = 2222,
  MiniGameResult = 8862,

  // ---- teams and friends
  Team = 1250,
  Avatar = 1251,
  Mailbox = 1252,
  SocialSignIn = 1262,
  Help = 1323,
  Community = 1333,
  Profile = 1334,  // the text: the player
  FriendRequest = 1335,
  OtherTeam = 1329,     // the text: its id
  MyTeam = 1330,        // the text: its id
  PersonalChat = 1331,  // the text: the other player
  MateRequests = 1332,
  TeamBenefits = 1400,
  InviteToTeam = 1401,   // friends, into this player's team
  InviteFriends = 1402,  // into the game
  BlockPlayer = 1412,
  FindTeam = 1411,
};

// Covers a map and can be closed: not the world screen, which is only hidden, and not a hint.
constexpr bool isPopup(int tag) {
  return (tag >= Candy && tag <= OtherGamesList && tag != World && tag != HintLayer) || (tag >= 1500 && tag < 2000);
}
}  // namespace screens
