package com.quelbrin.marrowvale;

import java.util.ArrayList;
import java.util.Comparator;
import java.util.List;

/** Answers on their way. They arrive from the game's own frames, so that its clock is the only one. */
final class Later {
  private record Answer(double due, Runnable what) {}

  private final List<Answer> waiting = new ArrayList<>();
  private double now;

  void in(double seconds, Runnable what) {
    waiting.add(new Answer(now + seconds, what));
  }

  void tick(double seconds) {
    now += seconds;
    List<Answer> due = new ArrayList<>(waiting.stream().filter(answer -> answer.due <= now).toList());
    waiting.removeAll(due);
    due.sort(Comparator.comparingDouble(Answer::due));
    for (Answer answer : due) {
      try {
        answer.what.run();
      } catch (RuntimeException failed) {  // the others still leave
        failed.printStackTrace();
      }
    }
  }
}
