#pragma once

// Held by each alert and message. Until the player has answered, lessons step back.
struct OpenAlert {
  OpenAlert() { ++count; }
  ~OpenAlert() { --count; }
  static inline int count = 0;
};
