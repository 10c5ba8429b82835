#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "engine/geometry.h"

struct SDL_RWops;
struct SDL_Surface;

// Pixels in memory, row by row from the top, colours not multiplied with their alpha.
struct Surface {
  int width = 0, height = 0;
  std::vector<Color4B> pixels;

  Surface() = default;
  Surface(int width, int height) : width(width), height(height), pixels(size_t(width) * height, Color4B(0, 0, 0, 0)) {}
  bool empty() const { return pixels.empty(); }
  Color4B& at(int x, int y) { return pixels[size_t(y) * width + x]; }
  const Color4B& at(int x, int y) const { return pixels[size_t(y) * width + x]; }

  void over(int x, int y, float r, float g, float b, float alpha);  // draws a pixel; 255, 255, 255, 1 is solid white
  void stamp(const Surface& top, int x, int y);                     // draws a picture, pixel on pixel

  using Reader = SDL_Surface* (*)(SDL_RWops*);
  static Surface take(SDL_Surface* raw);                                   // frees it; empty from null
  static Surface decode(std::string_view bytes, Reader reader = nullptr);  // null: any usual format; empty when broken
  static Size sizeIn(std::string_view bytes);  // looks only at the head of the file; 0 x 0 when unknown
  Surface halved() const;
  bool savePng(const std::string& path) const;
};

inline void Surface::over(int x, int y, float r, float g, float b, float alpha) {
  Color4B& pixel = at(x, y);
  const float whole = alpha + float(pixel.a) / 255 * (1 - alpha);
  if (whole <= 0) return;
  const float share = alpha / whole, rest = 1 - share;
  const auto part = [=](float above, uint8_t old) { return uint8_t(above * share + float(old) * rest + 0.5f); };
  pixel = {part(r, pixel.r), part(g, pixel.g), part(b, pixel.b), uint8_t(whole * 255 + 0.5f)};
}
