package com.quelbrin.marrowvale;

public final class MediaManager {
  private MediaManager() {}

  public static float getTotalDuration(String path) {
    return 0;
  }
}
