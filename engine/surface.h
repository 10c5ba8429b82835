#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "engine/geometry.h"

// Pixels in memory, row by row from the top, colours not multiplied with their alpha.
struct Surface {
  int width = 0, height = 0;
  std::vector<Color4B> pixels;

  Surface() = default;
  Surface(int width, int height) : width(width), height(height), pixels(size_t(width) * height, Color4B(0, 0, 0, 0)) {}
  bool empty() const { return pixels.empty(); }
  Color4B& at(int x, int y) { return pixels[size_t(y) * width + x]; }
  const Color4B& at(int x, int y) const { return pixels[size_t(y) * width + x]; }

  static Surface decode(std::string_view bytes);  // any usual format; empty when broken
  static Size sizeIn(std::string_view bytes);     // looks only at the head of the file; 0 x 0 when unknown
  bool savePng(const std::string& path) const;
};
