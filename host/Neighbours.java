package com.quelbrin.marrowvale;

import java.util.Arrays;
import java.util.HashMap;
import java.util.List;
import java.util.Map;

/** The players and teams that the market's visitors find when nobody else has played yet. */
final class Neighbours {
  private Neighbours() {}

  private record Player(String id, String name, String country, int level, int truck, int avatar, String team) {}

  private static final Player[] PLAYERS = {
    new Player("nb0001", "Maja", "Poland", 212, 8, 1, "nb0001"),
    new Player("nb0002", "Oskar", "Sweden", 160, 6, 2, "nb0001"),
    new Player("nb0003", "Priya", "India", 96, 4, 3, "nb0001"),
    new Player("nb0004", "Tomás", "Spain", 71, 3, 4, "nb0004"),
    new Player("nb0005", "Aiko", "Japan", 45, 3, 5, "nb0004"),
    new Player("nb0006", "Lena", "Germany", 33, 3, 6, "nb0004"),
    new Player("nb0007", "Arjun", "India", 28, 2, 7, "nb0007"),
    new Player("nb0008", "Zoé", "France", 17, 2, 8, "nb0007"),
    new Player("nb0009", "Ivan", "Bulgaria", 9, 1, 9, "0"),
    new Player("nb0010", "Noor", "Netherlands", 5, 1, 10, "0"),
    new Player("nb0011", "Mikkel", "Denmark", 118, 5, 11, "nb0001"),
    new Player("nb0012", "Elif", "Turkey", 104, 4, 0, "nb0001"),
    new Player("nb0013", "Pedro", "Brazil", 84, 4, 2, "nb0001"),
    new Player("nb0014", "Hana", "Japan", 68, 3, 5, "nb0001"),
    new Player("nb0015", "Jonas", "Germany", 52, 3, 7, "nb0001"),
    new Player("nb0016", "Marta", "Poland", 41, 3, 1, "nb0001"),
    new Player("nb0017", "Luca", "Italy", 28, 2, 9, "nb0001"),
    new Player("nb0018", "Amina", "Morocco", 17, 2, 3, "nb0001"),
    new Player("nb0019", "Ravi", "India", 90, 4, 4, "nb0004"),
    new Player("nb0020", "Chloé", "France", 64, 3, 8, "nb0004"),
    new Player("nb0021", "Finn", "Ireland", 50, 3, 11, "nb0004"),
    new Player("nb0022", "Greta", "Sweden", 38, 3, 6, "nb0004"),
    new Player("nb0023", "Diego", "Mexico", 22, 2, 10, "nb0004"),
    new Player("nb0024", "Yuna", "South Korea", 14, 2, 0, "nb0004"),
    new Player("nb0025", "Petr", "Czechia", 8, 1, 2, "nb0004"),
  };

  private record Team(String id, String name, int badge, String type, int requiredLevel, String about) {}

  /** Two of them are large enough for the events of teams. */
  private static final Team[] TEAMS = {
    new Team("nb0001", "Snowy Spoons", 3, "Public", 1, "Hot soup for cold hands."),
    new Team("nb0004", "Pan Dancers", 8, "Public", 5, "We help each other out."),
    new Team("nb0007", "Late Crew", 12, "Private", 10, "Quiet, but always there."),
  };

  private static final String[] COUNTED = {
    "AvtarFrame", "LeagueGroup", "LeagueRunning", "League1Score", "League2Score", "League3Score", "League4Score",
    "League5Score", "TeamTrmScore", "CarRaceStartLvl", "CarRaceLvlGrp", "CarRaceRank", "CarRaceScore", "TTreasureScore",
    "KeyLeagueScore", "KeyLeagueStartLvl", "KeyLeagueLvlGrp", "SprinSeasonScore", "SprinSeasonStartLvl",
    "SprinSeasonLvlGrp", "LikeFeverScore", "LikeFeverStartLvl", "LikeFeverLvlGrp", "FBWeeklyGRP", "FB_LBWeeklySCORE",
    "CoLeader", "BlockStatus", "Helps", "WinTroffy", "TeamQuestScore", "TeamQuestTask", "TeamQuestFinished",
    "TeamQuestStartTime", "BonusLvlScore", "BonusLvlGrp", "BonusLvlStartTime", "LBHelpReceive", "LBCardSetDone",
    "LBTotalCardCollect", "LBWinStreakCount", "TeamTrmStartTime", "TTreasureStartTime", "FBWeeklyStartTime",
  };

  static void moveIn(Shelf users, Shelf teams, OnlineStore store) {
    long now = GameView.now();
    Map<String, Integer> members = new HashMap<>();
    for (Player player : PLAYERS) {
      for (String field : COUNTED) users.put(player.id, field, "0");
      for (String field : new String[] {"MateList", "MateSendReqList", "MateRecReqList", "LBSlogan", "LBVisiterList"})
        users.put(player.id, field, "");
      users.put(player.id,
          new String[] {"ID", "DisplayName", "Country", "ReachLevel", "ReachTruck", "AvtarPic", "TeamID", "LeagueReach",
              "LBGender", "LBZodiacSign", "InstallDate", "LastUpdateTime"},
          new String[] {player.id, player.name, player.country, "" + player.level, "" + player.truck, "" + player.avatar,
              player.team, "1", "-1", "-1", "" + (now - 86400L * player.level), "" + now});
      if (player.team.equals("0")) continue;
      teams.put(player.team, player.id, player.name);
      members.merge(player.team, 1, Integer::sum);
    }
    for (String[] known : friends()) {
      String player = known[0].replace("fr", "nb");
      if (users.has(player)) users.put(player, "FBLoginID", known[0]);
    }
    for (Team team : TEAMS)
      teams.put(team.id,
          new String[] {"TeamID", "Leader", "TeamName", "Member", "Country", "TeamIcon", "TeamType", "TeamScore",
              "RequiredLevel", "Help", "TeamDESC", "TeamRequest", "LastUpdateTime"},
          new String[] {team.id, users.get(team.id).get("DisplayName"), team.name, "" + members.get(team.id),
              users.get(team.id).get("Country"), "" + team.badge, team.type, users.get(team.id).get("ReachLevel"),
              "" + team.requiredLevel, "0", team.about, "0", "" + now});

    store.post(OnlineStore.GLOBAL, "nb0002", "Good evening, everybody!", now - 5400);
    store.post(OnlineStore.GLOBAL, "nb0006", "Has anyone opened the cake truck yet?", now - 3600);
    store.post(OnlineStore.room("team", "nb0004"), "nb0004", "Welcome to the team!", now - 7200);
    store.post(OnlineStore.room("team", "nb0004"), "nb0005", "Requesting hearts....", now - 600);
  }

  static List<String> ids() {
    return Arrays.stream(PLAYERS).map(Player::id).toList();
  }

  /** Friends of the social network: id, name, photo. Who of them plays is only said in the players' records. */
  static String[][] friends() {
    return new String[][] {{"fr0002", "Oskar", ""}, {"fr0006", "Lena", ""}, {"fr0099", "Sam", ""}};
  }
}
