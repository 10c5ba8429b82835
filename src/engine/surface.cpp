/*
 * Turns picture files and SDL surfaces into plain RGBA pixels, and draws, halves and saves these.
 * Decoding first turns away empty input and PNGs without their end, then lets SDL_image or the
 * caller's reader unpack the bytes; what comes out is copied into pixels that the result owns.
 * Finding a picture's size goes another way: it only reads numbers near the start of the bytes and
 * decodes nothing.
 */
#include "engine/surface.h"

#include <SDL2/SDL_image.h>

#include <algorithm>
#include <cstdlib>
#include <cstring>
#include <memory>

namespace {

using SurfacePtr = std::unique_ptr<SDL_Surface, decltype(&SDL_FreeSurface)>;

// The beginning of a picture file. What lies beyond its end reads 0.
struct Head {
  std::string_view bytes;

  unsigned little(size_t at, size_t length) const {
    unsigned value = 0;
    for (size_t i = length; i-- > 0;) value = value << 8 | byte(at + i);
    return value;
  }
  unsigned big(size_t at, size_t length) const {
    unsigned value = 0;
    for (size_t i = 0; i < length; ++i) value = value << 8 | byte(at + i);
    return value;
  }
  unsigned byte(size_t at) const { return at < bytes.size() ? uint8_t(bytes[at]) : 0; }
  std::string_view word(size_t at) const { return at < bytes.size() ? bytes.substr(at, 4) : std::string_view(); }
};

Size sized(unsigned width, unsigned height) { return {float(width), float(height)}; }

// Two of the three kinds store each side less one: 99 means 100. "VP8L" packs both sides into one
// number, the width in its lowest 14 bits.
Size sizeInWebp(const Head& head) {
  const std::string_view kind = head.word(12);
  if (kind == "VP8X") return sized(head.little(24, 3) + 1, head.little(27, 3) + 1);
  if (kind == "VP8 ") return sized(head.little(26, 2) & 0x3FFF, head.little(28, 2) & 0x3FFF);
  const unsigned bits = head.little(21, 4);
  return kind == "VP8L" ? sized((bits & 0x3FFF) + 1, (bits >> 14 & 0x3FFF) + 1) : Size{};
}

// Segments of any length come before the one that tells the size.
Size sizeInJpeg(const Head& head) {
  // The length counts its own two bytes but not the marker's: 16 leads 18 bytes on. Past the end
  // byte() gives 0, which ends the loop.
  for (size_t at = 2; head.byte(at) == 0xFF; at += 2 + head.big(at + 2, 2)) {
    const unsigned kind = head.byte(at + 1);
    if (kind < 0xC0 || (kind >= 0xD0 && kind < 0xDA) || kind == 0xFF) return {};  // none that has a length
    // 0xC4, 0xC8 and 0xCC lie in this range but tell no size. 0xC0 divides by 4, too, so it is
    // named apart.
    if (kind == 0xC0 || (kind > 0xC0 && kind < 0xD0 && kind % 4 != 0))
      return sized(head.big(at + 7, 2), head.big(at + 5, 2));
  }
  return {};
}

// Of a PNG that was cut off: its reader doesn't notice the end of the file and goes on for ever.
bool isEndless(std::string_view bytes) {
  if (!bytes.starts_with("\x89PNG")) return false;
  const Head head{bytes};
  // Each chunk has 12 bytes around its data: length, name and checksum. 64 bits keep a huge length
  // from wrapping round to an earlier place.
  uint64_t at = 8;
  while (at < bytes.size() && head.word(at + 4) != "IEND") at += 12 + uint64_t{head.big(at, 4)};
  return at + 12 > bytes.size();
}

// SDL takes a grey PNG with one clear shade for colours of 16 bits: they are each pixel's shade and its alpha.
Surface fromGrey(SurfacePtr raw) {
  Surface picture(raw->w, raw->h);
  for (int y = 0; y < raw->h; ++y)
    for (int x = 0; x < raw->w; ++x) {
      const uint8_t* pixel = static_cast<uint8_t*>(raw->pixels) + y * raw->pitch + 2 * x;
      picture.at(x, y) = {pixel[0], pixel[0], pixel[0], pixel[1]};
    }
  return picture;
}

}  // namespace

void Surface::stamp(const Surface& top, int x, int y) {
  // Only what lies on this surface, as over() checks no bounds: 10 columns put at x = -3 on a
  // width of 5 leave i from 3 to 7.
  for (int j = std::max(0, -y); j < std::min(top.height, height - y); ++j)
    for (int i = std::max(0, -x); i < std::min(top.width, width - x); ++i)
      if (const Color4B& p = top.at(i, j); p.a) over(x + i, y + j, p.r, p.g, p.b, float(p.a) / 255);
}

Surface Surface::decode(std::string_view bytes, Reader reader) {
  if (bytes.empty() || isEndless(bytes)) return {};  // SDL has no file without a byte
  SDL_RWops* file = SDL_RWFromConstMem(bytes.data(), int(bytes.size()));
  // The 0 leaves the file open for the close below; a reader must do so, too.
  SDL_Surface* picture = reader ? reader(file) : IMG_Load_RW(file, 0);
  SDL_RWclose(file);
  const bool isGrey = picture && picture->format->BytesPerPixel == 2 && bytes.starts_with("\x89PNG");
  return isGrey ? fromGrey({picture, SDL_FreeSurface}) : take(picture);
}

Surface Surface::take(SDL_Surface* taken) {
  SurfacePtr rgba(taken, SDL_FreeSurface);
  if (rgba && rgba->format->format != SDL_PIXELFORMAT_RGBA32)
    rgba.reset(SDL_ConvertSurfaceFormat(rgba.get(), SDL_PIXELFORMAT_RGBA32, 0));
  if (!rgba) return {};
  Surface picture(rgba->w, rgba->h);
  // Row by row, as SDL may pad its rows and these have no gaps.
  for (int y = 0; y < rgba->h; ++y)
    std::memcpy(&picture.at(0, y), static_cast<uint8_t*>(rgba->pixels) + size_t(y) * rgba->pitch, size_t(rgba->w) * 4);
  return picture;
}

Size Surface::sizeIn(std::string_view bytes) {
  const Head head{bytes};
  if (bytes.starts_with("\x89PNG") && head.word(12) == "IHDR") return sized(head.big(16, 4), head.big(20, 4));
  if (bytes.starts_with("RIFF") && head.word(8) == "WEBP") return sizeInWebp(head);
  if (bytes.starts_with("\xFF\xD8")) return sizeInJpeg(head);
  if (bytes.starts_with("BM")) {  // below 0: from the top down
    // -2 is stored as 0xFFFFFFFE, and 0 minus that is 2, the smaller of both.
    const unsigned height = head.little(22, 4);
    return sized(head.little(18, 4), std::min(height, 0 - height));
  }
  return {};
}

Surface Surface::halved() const {
  Surface half(std::max(1, width / 2), std::max(1, height / 2));
  for (int y = 0; y < half.height; ++y)
    for (int x = 0; x < half.width; ++x) {
      int r = 0, g = 0, b = 0, a = 0;
      for (int k = 0; k < 4; ++k) {
        // The limits matter only for a side of 1. Of longer odd sides the last row or column is
        // left out: 5 becomes 2.
        const Color4B& p = at(std::min(2 * x + (k & 1), width - 1), std::min(2 * y + (k >> 1), height - 1));
        // Weighted by alpha, so that clear pixels don't tint: one solid red and three clear ones
        // give full red with alpha (255 + 2) / 4 = 64.
        r += p.r * p.a, g += p.g * p.a, b += p.b * p.a, a += p.a;
      }
      if (a) half.at(x, y) = {uint8_t(r / a), uint8_t(g / a), uint8_t(b / a), uint8_t((a + 2) / 4)};
    }
  return half;
}

bool Surface::savePng(const std::string& path) const {
  // SDL borrows the pixels here without a copy, and freeing raw leaves them alone.
  SurfacePtr raw(SDL_CreateRGBSurfaceWithFormatFrom(const_cast<Color4B*>(pixels.data()), width, height, 32, width * 4,
                                                    SDL_PIXELFORMAT_RGBA32),
                 SDL_FreeSurface);
  return raw && IMG_SavePNG(raw.get(), path.c_str()) == 0;
}
