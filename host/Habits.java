package com.quelbrin.marrowvale;

import java.util.Arrays;
import java.util.List;
import java.util.Map;
import java.util.Random;
import java.util.TreeMap;
import java.util.stream.Collectors;

/** What the neighbours do while the player is signed in: one thing every few seconds, and they answer him. */
final class Habits {
  private static final double PAUSE = 6, THOUGHT = 5;
  private static final String MATE = "nb0005", APPLICANT = "nb0010", WANDERER = "nb0009", HOME = "nb0001";
  private static final String HEARTS = "Requesting hearts....";
  private static final List<String> REPLIES =
      List.of("Nice to hear from you!", "Ha, same here.", "Good luck with your next level!", "See you at the market.");

  private final OnlineStore store;
  private final Later later;
  private final Random dice = new Random(1);
  private int turn;

  Habits(OnlineStore store, Later later) {
    this.store = store;
    this.later = later;
    later.in(PAUSE, this::act);
  }

  private void act() {
    later.in(PAUSE, this::act);
    String player = AppActivity.account();
    if (store.user(player).isEmpty()) return;
    turn++;
    if (turn == 2) befriend(player);
    else if (turn % 10 == 5) apply(player);
    else if (turn % 20 == 8) wander(player);
    else if (turn % 10 == 3) visit(player);
    else cook(pick(Neighbours.ids()));
  }

  // ---- on their own

  private void cook(String who) {
    int level = Integer.parseInt(text(who, "ReachLevel"));
    Map<String, String> fields = new TreeMap<>();
    if (dice.nextInt(5) == 0) fields.put("ReachLevel", "" + (level + 1));
    score(who, "FB_LBWeeklySCORE", "FBWeeklyStartTime", 0, fields);
    score(who, "TeamTrmScore", "TeamTrmStartTime", level / 10, fields);
    score(who, "TTreasureScore", "TTreasureStartTime", level / 2, fields);
    change(who, fields);
  }

  /** One more in the run that the player is in; who comes into it has won some while nobody looked. */
  private void score(String who, String points, String start, int before, Map<String, String> fields) {
    String run = text(AppActivity.account(), start);
    int score = run.equals(text(who, start)) ? Integer.parseInt(text(who, points)) : before;
    fields.put(points, "" + (score + 1));
    fields.put(start, run);
  }

  private void befriend(String player) {
    if (holds(text(player, "MateList"), MATE) || holds(text(player, "MateSendReqList"), MATE)) return;
    change(MATE, Map.of("MateSendReqList", with(text(MATE, "MateSendReqList"), player)));
    change(player, Map.of("MateRecReqList", with(text(player, "MateRecReqList"), MATE)));
  }

  /** To a private team that the player leads; it has his id. */
  private void apply(String player) {
    if ("Private".equals(store.team(player).get("TeamType"))) ask(APPLICANT, player);
  }

  private void ask(String who, String id) {
    String asked = asking(id);
    if (store.team(id).containsKey(who) || holds(asked, who)) return;
    store.changeTeam(id, Map.of("TeamRequest", (asked.equals("0") ? "" : asked) + who + ","));
  }

  /** One goes from team to team, and first to the player's if that is open to everybody. */
  private void wander(String player) {
    String own = text(player, "TeamID");
    if (!text(WANDERER, "TeamID").equals("0")) {
      leave(WANDERER);
      return;
    }
    String next = "Public".equals(store.team(own).get("TeamType")) ? own : HOME;
    join(WANDERER, next, player);
    later.in(PAUSE, () -> say(OnlineStore.room("team", next), WANDERER, HEARTS));
  }

  private void leave(String who) {
    String team = text(who, "TeamID");
    say(OnlineStore.room("team", team), who, "left the team....");
    store.dropMember(team, who);
    change(who, Map.of("TeamID", "0"));
  }

  /** And helps the player, who may have asked for hearts when nobody was there. */
  private void join(String who, String team, String player) {
    String room = OnlineStore.room("team", team);
    int members = Integer.parseInt(store.team(team).getOrDefault("Member", "0")) + 1;
    store.changeTeam(team, Map.of("Member", "" + members, who, text(who, "DisplayName")));
    change(who, Map.of("TeamID", team));
    say(room, who, "joined the team....");
    String request = who.equals(player) ? "" : store.newest(room, player, HEARTS);
    if (!request.isEmpty()) later.in(THOUGHT, () -> help(room, who, player, request));
  }

  /** Looks at the player's card, which keeps the last three: "[7],u1234,u5678". */
  private void visit(String player) {
    String who = pick(Neighbours.ids()), seen = text(player, "LBVisiterList");
    int end = seen.indexOf(']'), count = end > 1 ? Integer.parseInt(seen.substring(1, end)) : 0;
    String last = with(seen.substring(end + 1), who);
    if (last.chars().filter(c -> c == ',').count() > 3) last = last.substring(last.indexOf(',', 1));
    change(player, Map.of("LBVisiterList", "[" + (count + 1) + "]" + last));
  }

  // ---- in answer to the player

  /** Somebody in the room sends the heart that was asked for, or has something to say. */
  void heard(String room, String user, String key, String text) {
    if (!user.equals(AppActivity.account())) return;
    String id = room.substring(room.indexOf(':') + 1);
    List<String> present = Neighbours.ids().stream().filter(who -> isIn(room, id, who)).toList();
    boolean command = text.endsWith("....") || text.startsWith("Heart Sent"), asks = text.equals(HEARTS);
    if (present.isEmpty()) return;
    if (text.equals("Requesting teamjoin....")) {
      String invited = room.equals(OnlineStore.GLOBAL) ? WANDERER : present.get(0);
      later.in(THOUGHT, () -> follow(invited, user, room));
    }
    if (command && !asks) return;
    later.in(THOUGHT, () -> {
      if (asks) help(room, pick(present), user, key);
      else say(room, pick(present), pick(REPLIES));
    });
  }

  /** Sends the heart that was asked for. */
  private void help(String room, String who, String player, String request) {
    String id = room.equals(OnlineStore.GLOBAL) ? "" : "[" + room.substring(room.indexOf(':') + 1) + "]";
    say(room, who, "Heart Sent(" + player + "){" + request + "}" + id);
    change(player, Map.of("LBHelpReceive", "" + (Integer.parseInt(text(player, "LBHelpReceive")) + 1)));
  }

  /** Into the player's team, unless he has one of his own to look after. */
  private void follow(String who, String player, String room) {
    String team = text(player, "TeamID"), own = text(who, "TeamID");
    if (team.equals("0") || team.equals(own)) return;
    if (own.equals(who)) say(room, who, "Thank you, but my own team needs me!");
    else if (!"Public".equals(store.team(team).get("TeamType"))) ask(who, team);
    else {
      if (!own.equals("0")) leave(who);
      join(who, team, player);
    }
  }

  private boolean isIn(String room, String id, String who) {
    if (room.equals(OnlineStore.GLOBAL)) return true;
    return room.startsWith("team:") ? id.equals(text(who, "TeamID")) : id.contains(who);  // of two players: both ids
  }

  /** A player's record has changed: does somebody want to be a neighbour's mate? */
  void wrote(String user) {
    String player = AppActivity.account();
    if (!Neighbours.ids().contains(user) || !holds(text(user, "MateRecReqList"), player)) return;
    later.in(THOUGHT, () -> {
      if (!holds(text(user, "MateRecReqList"), player)) return;
      becomeMate(user, player, "MateRecReqList");
      becomeMate(player, user, "MateSendReqList");
    });
  }

  /** A team's record has changed: a neighbour who leads a private one lets the player in. */
  void wroteTeam(String team) {
    String player = AppActivity.account();
    if (!Neighbours.ids().contains(team) || !holds(asking(team), player)) return;
    later.in(THOUGHT, () -> {
      if (!holds(asking(team), player)) return;
      store.changeTeam(team, Map.of("TeamRequest", without(asking(team), player)));
      if (text(player, "TeamID").equals("0")) join(player, team, player);
    });
  }

  private String asking(String team) {
    return store.team(team).getOrDefault("TeamRequest", "0");
  }

  private void becomeMate(String user, String mate, String request) {
    change(user, Map.of("MateList", with(text(user, "MateList"), mate), request, without(text(user, request), mate)));
  }

  // ---- how it is done

  private void say(String room, String who, String text) {
    store.send(room, who, new String[] {text});
  }

  /** Whoever does something is online. */
  private void change(String user, Map<String, String> fields) {
    Map<String, String> all = new TreeMap<>(fields);
    all.put("LastUpdateTime", "" + GameView.now());
    store.changeUser(user, all);
  }

  private String text(String user, String field) {
    return store.user(user).getOrDefault(field, "0");
  }

  private <T> T pick(List<T> some) {
    return some.get(dice.nextInt(some.size()));
  }

  // Lists of ids: ",u1234,u5678", or "0".
  private static boolean holds(String list, String id) {
    return Arrays.asList(list.split(",")).contains(id);
  }

  private static String with(String list, String id) {
    return without(list, id) + "," + id;
  }

  private static String without(String list, String id) {
    return Arrays.stream(list.split(",")).filter(each -> each.length() > 1 && !each.equals(id)).map(each -> "," + each)
        .collect(Collectors.joining());
  }
}
