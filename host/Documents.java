package com.quelbrin.marrowvale;

import java.util.ArrayList;
import java.util.Arrays;
import java.util.LinkedHashMap;
import java.util.List;
import java.util.Map;

/** The cloud's copy of saved games: named documents of each account. */
final class Documents {
  private static final double TRIP = 0.2;

  private final Shelf shelf;
  private final Later later;

  Documents(Shelf shelf, Later later) {
    this.shelf = shelf;
    this.later = later;
  }

  private static String id(String user, String document) {
    return user + "/" + document;
  }

  /** On disk before the game saves its own side: what it took into account here must not come back. */
  void write(String user, String document, String[] keys, String[] values) {
    shelf.put(id(user, document), keys, values);
    shelf.save();
  }

  void write(String user, String document, String[] keys, int[] values) {
    put(user, document, keys, values);
    shelf.save();
  }

  private void put(String user, String document, String[] keys, int[] values) {
    shelf.put(id(user, document), keys, Arrays.stream(values).mapToObj(String::valueOf).toArray(String[]::new));
  }

  void read(String user, String document, String[] keys) {
    later.in(TRIP, () -> deliver(user, document, List.of(keys)));
  }

  private void deliver(String user, String document, Iterable<String> wanted) {
    if (!shelf.has(id(user, document))) {
      AndroidJNI.readDataCallbackNoDocFail(document);
      return;
    }
    Map<String, String> stored = shelf.get(id(user, document));
    Map<String, Integer> found = new LinkedHashMap<>();
    for (String key : wanted) {
      try {
        if (stored.containsKey(key)) found.put(key, Integer.valueOf(stored.get(key)));
      } catch (NumberFormatException damaged) {
        System.err.println("host: " + document + " has no number for " + key);
      }
    }
    int[] values = found.values().stream().mapToInt(Integer::intValue).toArray();
    AndroidJNI.readDataCallback(user, document, found.keySet().toArray(String[]::new), values);
  }

  private static List<String> savedGame() {
    List<String> names = new ArrayList<>(List.of(AndroidJNI.getGlobalDocumentName(), "InAppData", "User_Share_Info"));
    for (int truck = 1; truck <= AndroidJNI.getTotalTrucksNum(); truck++) {
      names.add(AndroidJNI.getTruckDocumentName(truck));
      names.add(AndroidJNI.getTruckScoreDocumentName(truck));
    }
    return names;
  }

  void readAll(String user) {
    later.in(TRIP, () -> {
      for (String document : savedGame()) deliver(user, document, List.copyOf(shelf.get(id(user, document)).keySet()));
      AndroidJNI.readDataAllDoneCallback();
    });
  }

  void writeAll(String user) {
    put(user, AndroidJNI.getGlobalDocumentName(), AndroidJNI.getGlobalKeyName(), AndroidJNI.getGlobalKeyValue());
    for (int truck = 1; truck <= AndroidJNI.getTotalTrucksNum(); truck++) {
      if (AndroidJNI.checkTruckLoadedOnce(truck))
        put(user, AndroidJNI.getTruckDocumentName(truck), AndroidJNI.getKeyName(truck), AndroidJNI.getKeyValue(truck));
      if (AndroidJNI.checkTruckScoreLoadedOnce(truck))
        put(user, AndroidJNI.getTruckScoreDocumentName(truck), AndroidJNI.getScoreKeyName(truck),
            AndroidJNI.getScoreKeyValue(truck));
    }
    later.in(TRIP, AndroidJNI::writeDataCallbackDone);
  }

  void removeAll(String user) {
    List.copyOf(shelf.all().keySet()).stream().filter(id -> id.startsWith(user + "/")).forEach(shelf::remove);
  }
}
