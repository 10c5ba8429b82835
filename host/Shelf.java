package com.quelbrin.marrowvale;

import java.io.IOException;
import java.io.Reader;
import java.io.Writer;
import java.nio.file.Files;
import java.nio.file.Path;
import java.nio.file.StandardCopyOption;
import java.util.Map;
import java.util.Properties;
import java.util.TreeMap;

/**
 * Records of named texts in one file. Ids and names come from the game and from players, so they are content here and
 * never part of a path.
 */
final class Shelf {
  private static final char BETWEEN = '\u0000';

  private final Path file;
  private final Map<String, Map<String, String>> records = new TreeMap<>();
  private boolean changed, failing;

  Shelf(Path folder, String name) {
    file = folder.resolve(name + ".properties");
    if (!Files.exists(file)) return;
    Properties lines = new Properties();
    try (Reader reader = Files.newBufferedReader(file)) {
      lines.load(reader);
    } catch (IOException | IllegalArgumentException unreadable) {
      System.err.println("host: can't read " + file + " (" + unreadable + ")");
    }
    for (String line : lines.stringPropertyNames()) {
      int end = line.indexOf(BETWEEN);
      if (end >= 0) of(line.substring(0, end)).put(line.substring(end + 1), lines.getProperty(line));
    }
  }

  Map<String, Map<String, String>> all() {
    return records;
  }

  boolean has(String id) {
    return records.containsKey(id);
  }

  /** A record to read, empty when there is none. */
  Map<String, String> get(String id) {
    return records.getOrDefault(id, Map.of());
  }

  void put(String id, String name, String text) {
    of(id).put(name, text);
    changed = true;
  }

  void put(String id, String[] names, String[] texts) {
    for (int i = 0; i < names.length && i < texts.length; i++) put(id, names[i], texts[i]);
  }

  void remove(String id, String name) {
    if (has(id)) changed |= of(id).remove(name) != null;
  }

  void remove(String id) {
    changed |= records.remove(id) != null;
  }

  private Map<String, String> of(String id) {
    return records.computeIfAbsent(id, none -> new TreeMap<>());
  }

  /** Whole or not at all: the process may end at any moment. */
  void save() {
    if (!changed) return;
    Properties lines = new Properties();
    records.forEach((id, record) -> record.forEach((name, text) -> lines.setProperty(id + BETWEEN + name, text)));
    Path draft = file.resolveSibling(file.getFileName() + ".new");
    try {
      Files.createDirectories(file.getParent());
      try (Writer writer = Files.newBufferedWriter(draft)) {
        lines.store(writer, null);
      }
      Files.move(draft, file, StandardCopyOption.ATOMIC_MOVE, StandardCopyOption.REPLACE_EXISTING);
      changed = failing = false;
    } catch (IOException failed) {
      if (!failing) System.err.println("host: can't save " + file + " (" + failed + "). Trying on");
      failing = true;
    }
  }
}
