#include "engine/surface.h"

#include <SDL2/SDL_image.h>

#include <algorithm>
#include <cstring>
#include <memory>

namespace {

using SurfacePtr = std::unique_ptr<SDL_Surface, decltype(&SDL_FreeSurface)>;

unsigned number(std::string_view bytes, size_t at, int length, bool bigEnd) {
  unsigned value = 0;
  for (int i = 0; i < length; ++i) value |= unsigned(uint8_t(bytes[at + i])) << 8 * (bigEnd ? length - 1 - i : i);
  return value;
}

}  // namespace

void Surface::stamp(const Surface& top, int x, int y) {
  for (int j = std::max(0, -y); j < std::min(top.height, height - y); ++j)
    for (int i = std::max(0, -x); i < std::min(top.width, width - x); ++i)
      if (const Color4B& p = top.at(i, j); p.a) over(x + i, y + j, p.r, p.g, p.b, float(p.a) / 255);
}

Surface Surface::decode(std::string_view bytes) {
  return take(IMG_Load_RW(SDL_RWFromConstMem(bytes.data(), int(bytes.size())), 1));
}

Surface Surface::take(SDL_Surface* taken) {
  const SurfacePtr raw(taken, SDL_FreeSurface);
  if (!raw) return {};
  SurfacePtr rgba(SDL_ConvertSurfaceFormat(raw.get(), SDL_PIXELFORMAT_RGBA32, 0), SDL_FreeSurface);
  if (!rgba) return {};
  Surface picture(rgba->w, rgba->h);
  for (int y = 0; y < rgba->h; ++y)
    std::memcpy(&picture.at(0, y), static_cast<uint8_t*>(rgba->pixels) + size_t(y) * rgba->pitch, size_t(rgba->w) * 4);
  return picture;
}

Size Surface::sizeIn(std::string_view b) {
  const auto size = [](unsigned width, unsigned height) { return Size{float(width), float(height)}; };
  if (b.size() >= 24 && b.starts_with("\x89PNG")) return size(number(b, 16, 4, true), number(b, 20, 4, true));
  if (b.size() >= 30 && b.starts_with("RIFF") && b.substr(8, 4) == "WEBP") {
    const std::string_view kind = b.substr(12, 4);
    if (kind == "VP8X") return size(number(b, 24, 3, false) + 1, number(b, 27, 3, false) + 1);
    if (kind == "VP8 ") return size(number(b, 26, 2, false) & 0x3FFF, number(b, 28, 2, false) & 0x3FFF);
    const unsigned bits = number(b, 21, 4, false);
    if (kind == "VP8L") return size((bits & 0x3FFF) + 1, (bits >> 14 & 0x3FFF) + 1);
  }
  const Surface picture = decode(b);
  return size(picture.width, picture.height);
}

Surface Surface::halved() const {
  Surface half(std::max(1, width / 2), std::max(1, height / 2));
  for (int y = 0; y < half.height; ++y)
    for (int x = 0; x < half.width; ++x) {
      int r = 0, g = 0, b = 0, a = 0;
      for (int k = 0; k < 4; ++k) {
        const Color4B& p = at(std::min(2 * x + (k & 1), width - 1), std::min(2 * y + (k >> 1), height - 1));
        r += p.r * p.a, g += p.g * p.a, b += p.b * p.a, a += p.a;
      }
      if (a) half.at(x, y) = {uint8_t(r / a), uint8_t(g / a), uint8_t(b / a), uint8_t((a + 2) / 4)};
    }
  return half;
}

bool Surface::savePng(const std::string& path) const {
  SurfacePtr raw(SDL_CreateRGBSurfaceWithFormatFrom(const_cast<Color4B*>(pixels.data()), width, height, 32, width * 4,
                                                    SDL_PIXELFORMAT_RGBA32),
                 SDL_FreeSurface);
  return raw && IMG_SavePNG(raw.get(), path.c_str()) == 0;
}
