package com.quelbrin.marrowvale;

/** The game's own side: its window, its clock and its saved values. */
public final class GameView {
  private GameView() {}

  /** Plays the game from start to end and returns the program's exit status. */
  public static native int run(String[] options);

  /** The game goes to the background, or comes back. */
  public static native void setAway(boolean away);

  /** Ends the game after this frame. */
  public static native void end();

  /** Seconds since 1970 by the game's clock, which a script may run faster. */
  public static native long now();

  /** A saved value as text; empty when there is none. */
  public static native String setting(String key);

  public static void multitouchon() {}

  public static void multitouchoff() {}
}
