package com.quelbrin.marrowvale;

import java.util.ArrayList;
import java.util.List;
import java.util.Map;
import java.util.TreeMap;
import java.util.function.BiPredicate;

/**
 * Users, teams and chats. Every change comes back to the game as a delivery, in the order of the requests; what a team
 * popup waits for is reported after the records that it changed.
 */
final class OnlineStore {
  private static final double TRIP = 0.2;
  static final String GLOBAL = "global";

  private interface Delivery {
    void to(String[] ids, String[][] names, String[][] values);
  }

  private record Message(String user, String text) {
    static Message of(String stored) {
      int end = stored.indexOf('\n');
      return new Message(stored.substring(0, end), stored.substring(end + 1));
    }
  }

  private final Shelf users, teams, chats;
  private final Later later;
  private final Habits habits;
  private final java.util.Set<String> heard = new java.util.HashSet<>();

  OnlineStore(Shelf users, Shelf teams, Shelf chats, Later later) {
    this.users = users;
    this.teams = teams;
    this.chats = chats;
    this.later = later;
    if (users.all().isEmpty()) Neighbours.moveIn(users, teams, this);
    habits = new Habits(this, later);
  }

  // ---- records

  private static void deliver(Map<String, Map<String, String>> records, Delivery delivery) {
    String[] ids = records.keySet().toArray(String[]::new);
    String[][] names = new String[ids.length][], values = new String[ids.length][];
    for (int i = 0; i < ids.length; i++) {
      names[i] = records.get(ids[i]).keySet().toArray(String[]::new);
      values[i] = records.get(ids[i]).values().toArray(String[]::new);
    }
    delivery.to(ids, names, values);
  }

  void readUsers() {
    later.in(TRIP, () -> deliver(users.all(), AndroidJNI::LBUserDetails));
  }

  /** Players and teams come in two deliveries: what needs both must wait for both. */
  void readTeams() {
    later.in(3 * TRIP, () -> deliver(teams.all(), AndroidJNI::LBTeamDetails));
  }

  void readUser(String user) {
    later.in(TRIP, () -> {
      if (users.has(user)) deliver(Map.of(user, users.get(user)), AndroidJNI::LBUserUpdateDetails);
    });
  }

  void readMembers(String team) {
    later.in(TRIP, () -> {
      Map<String, Map<String, String>> members = new TreeMap<>(users.all());
      members.values().removeIf(user -> !team.equals(user.get("TeamID")));
      deliver(members, AndroidJNI::LBUserUpdateDetails);
    });
  }

  void writeUser(String user, String[] names, String[] values) {
    later.in(TRIP, () -> {
      users.put(user, names, values);
      deliverUser(user);
      habits.wrote(user);
    });
  }

  void changeUser(String user, Map<String, String> fields) {
    fields.forEach((name, text) -> users.put(user, name, text));
    deliverUser(user);
  }

  /** The player's own record comes through a listener of its own. */
  private void deliverUser(String user) {
    boolean own = user.equals(AppActivity.account());
    deliver(Map.of(user, users.get(user)), own ? AndroidJNI::LBCurrentUserUpdateDetails : AndroidJNI::LBUserUpdateDetails);
  }

  Map<String, String> user(String id) {
    return users.get(id);
  }

  Map<String, String> team(String id) {
    return teams.get(id);
  }

  void writeTeam(String team, String[] names, String[] values) {
    later.in(TRIP, () -> {
      teams.put(team, names, values);
      deliverTeam(team);
      AndroidJNI.LBDataUpdateSuccessCB();
      habits.wroteTeam(team);
    });
  }

  void changeTeam(String team, Map<String, String> fields) {
    fields.forEach((name, text) -> teams.put(team, name, text));
    deliverTeam(team);
  }

  void confirm() {
    later.in(TRIP, AndroidJNI::LBDataUpdateSuccessCB);
  }

  private void deliverTeam(String team) {
    deliver(Map.of(team, teams.get(team)), AndroidJNI::LBTeamUpdateDetails);
  }

  void removeTeam(String team) {
    later.in(TRIP, () -> {
      teams.remove(team);
      AndroidJNI.LBTeamRemoveDetails(new String[] {team});
      AndroidJNI.LBDataUpdateSuccessCB();
    });
  }

  void removeMember(String team, String member) {
    later.in(TRIP, () -> {
      dropMember(team, member);
      AndroidJNI.LBDataUpdateSuccessCB();
    });
  }

  void dropMember(String team, String member) {
    if (!teams.get(team).containsKey(member)) return;
    teams.remove(team, member);
    int left = Integer.parseInt(teams.get(team).getOrDefault("Member", "1")) - 1;
    changeTeam(team, Map.of("Member", String.valueOf(Math.max(left, 0))));
  }

  void removeUser(String user) {
    users.remove(user);
  }

  // ---- chats: messages by the second in which they were sent

  static String room(String kind, String id) {
    return kind + ":" + id;
  }

  private void deliverMessages(String room, BiPredicate<String, Message> wanted, Delivery delivery) {
    Map<String, Map<String, String>> bySender = new TreeMap<>();
    chats.get(room).forEach((key, stored) -> {
      Message message = Message.of(stored);
      if (wanted.test(key, message)) bySender.computeIfAbsent(message.user, none -> new TreeMap<>()).put(key, message.text);
    });
    deliver(bySender, delivery);
  }

  private static Delivery updateOf(String room) {
    if (room.equals(GLOBAL)) return AndroidJNI::LBGLBChatUpdateDetails;
    return room.startsWith("team:") ? AndroidJNI::LBChatUpdateDetails : AndroidJNI::LBPRSNLChatUpdateDetails;
  }

  /** The first batch of a listener holds what is there already. */
  void listen(String room) {
    String kind = room.split(":")[0];
    heard.removeIf(other -> other.startsWith(kind));
    heard.add(room);
    later.in(TRIP, () -> deliverMessages(room, (key, message) -> true, updateOf(room)));
  }

  void readMessages(String room) {
    Delivery delivery = room.equals(GLOBAL) ? AndroidJNI::LBGLBChatDetails
        : room.startsWith("team:") ? AndroidJNI::LBChatDetails : AndroidJNI::LBPRSNLChatDetails;
    later.in(TRIP, () -> deliverMessages(room, (key, message) -> true, delivery));
  }

  /** Returns its key. */
  String post(String room, String user, String text, long time) {
    while (chats.get(room).containsKey(String.valueOf(time))) time++;
    chats.put(room, String.valueOf(time), user + "\n" + text);
    return String.valueOf(time);
  }

  /** The key of the last message in which that player said just this; empty: there is none. */
  String newest(String room, String user, String text) {
    return chats.get(room).entrySet().stream().filter(each -> each.getValue().equals(user + "\n" + text))
        .map(Map.Entry::getKey).max(String::compareTo).orElse("");
  }

  void send(String room, String user, String[] texts) {
    later.in(TRIP, () -> {
      List<String> fresh = new ArrayList<>();
      for (String text : texts) {
        fresh.add(post(room, user, text, GameView.now()));
        habits.heard(room, user, fresh.get(fresh.size() - 1), text);
      }
      if (heard.contains(room)) deliverMessages(room, (key, message) -> fresh.contains(key), updateOf(room));
    });
  }

  /** Gives messages of one sender another text. */
  void rewrite(String room, String user, String[] keys, String[] texts) {
    for (int i = 0; i < keys.length && i < texts.length; i++) chats.put(room, keys[i], user + "\n" + texts[i]);
  }

  void removeMessages(String room, String[] keys) {
    for (String key : keys) chats.remove(room, key);
  }

  void removeRoom(String room) {
    later.in(TRIP, () -> chats.remove(room));
  }

  void copyRoom(String from, String to) {
    later.in(TRIP, () -> Map.copyOf(chats.get(from)).forEach((key, message) -> chats.put(to, key, message)));
  }

  /** Hearts that others sent to a player. */
  void readHearts(List<String> rooms, String user) {
    Delivery delivery = rooms.equals(List.of(GLOBAL)) ? AndroidJNI::LBGLBChatReadAllHeartReqest
        : rooms.stream().anyMatch(room -> room.startsWith("team:")) ? AndroidJNI::LBChatReadAllHeartReqest
        : AndroidJNI::LBPRSNLChatReadAllHeartReqest;
    later.in(TRIP, () -> {
      for (String room : rooms)
        deliverMessages(room, (key, message) -> message.text.contains("Heart Sent") && message.text.contains(user), delivery);
    });
  }

  List<String> personalRooms(String user) {
    List<String> rooms = new ArrayList<>(chats.all().keySet());
    rooms.removeIf(room -> !room.startsWith("personal:") || !room.contains(user));
    return rooms;
  }

  String teamRoom(String user) {
    return room("team", users.get(user).getOrDefault("TeamID", "0"));
  }
}
