/*
 * Keeps one texture for each look and lends it out by reference. get() paints a look the first
 * time it is asked for, sheet() hands out render targets, and both stamp the entry with the
 * current frame. endFrame() moves the frame count on and drops entries by the age of that stamp.
 */
#include "engine/textures.h"

#include <SDL2/SDL.h>
#ifdef __GLIBC__
#include <malloc.h>
#endif

#include <algorithm>
#include <vector>

#include "engine/log.h"

namespace {

// Pictures get memory of their own, which goes back to the system with them. The heap would grow around them instead.
#ifdef __GLIBC__
[[maybe_unused]] const int apart = mallopt(M_MMAP_THRESHOLD, 128 << 10);
#endif

// Clear pixels take over their neighbours' colour; smoothing would give every edge a dark seam otherwise.
void colourEdges(Surface& picture) {
  for (int y = 0; y < picture.height; ++y)
    for (int x = 0; x < picture.width; ++x) {
      Color4B& pixel = picture.at(x, y);
      if (pixel.a) continue;
      for (const auto& [i, j] : {std::pair{x - 1, y}, {x + 1, y}, {x, y - 1}, {x, y + 1}}) {
        if (i < 0 || j < 0 || i >= picture.width || j >= picture.height) continue;
        if (const Color4B& near = picture.at(i, j); near.a) {
          // Alpha stays 0, so a filled pixel is no source for the next one: the rim stays one
          // pixel wide though the pass works in place.
          pixel = {near.r, near.g, near.b, 0};
          break;
        }
      }
    }
}

}  // namespace

Textures::~Textures() {
  for (auto& [look, texture] : textures_) SDL_DestroyTexture(texture.raw);
}

Textures::Texture& Textures::get(uint64_t look, const std::function<Surface(Texture&)>& make) {
  const auto [found, isNew] = textures_.try_emplace(look);
  Texture& texture = found->second;
  texture.lastUse = frame_;
  // An entry whose picture came out empty keeps a null `raw` and is returned as it is, without
  // another call of `make` while it lasts.
  if (!isNew) return texture;
  Surface picture = make(texture);
  if (picture.empty()) return texture;
  SDL_RendererInfo chip{};
  SDL_GetRendererInfo(renderer_, &chip);
  const int longest = chip.max_texture_width;  // 0: memory takes all
  while (longest && std::max(picture.width, picture.height) > longest) picture = picture.halved();
  colourEdges(picture);
  texture.width = picture.width;
  texture.height = picture.height;
  texture.raw =
      SDL_CreateTexture(renderer_, SDL_PIXELFORMAT_RGBA32, SDL_TEXTUREACCESS_STATIC, picture.width, picture.height);
  if (!texture.raw) {
    log_("painter: %s", SDL_GetError());
    return texture;
  }
  SDL_UpdateTexture(texture.raw, nullptr, picture.pixels.data(), picture.width * 4);
  SDL_SetTextureScaleMode(texture.raw, SDL_ScaleModeLinear);
  bytes_ += picture.pixels.size() * 4;
  return texture;
}

Textures::Texture& Textures::sheet(Size size) {
  constexpr int step = 128;  // a growing node doesn't need a new one each frame
  // Rounds up to the next multiple, even from a full one: 100 becomes 128, and 128 becomes 256.
  const int width = (int(size.width) / step + 1) * step, height = (int(size.height) / step + 1) * step;
  for (int i = 0;; ++i) {
    Texture& sheet = textures_[LookHash(width, height, i)];
    // Taken in this frame already, so the next number is tried; two callers never paint on the
    // same sheet within a frame.
    if (sheet.lastUse == frame_) continue;
    sheet.lastUse = frame_;
    if (sheet.raw) return sheet;
    sheet.brief = true;  // and without a size: pictures needn't go to make room for it
    sheet.raw = SDL_CreateTexture(renderer_, SDL_PIXELFORMAT_RGBA32, SDL_TEXTUREACCESS_TARGET, width, height);
    if (!sheet.raw) log_("painter: %s", SDL_GetError());
    return sheet;
  }
}

void Textures::drop(const Texture& texture) {
  if (texture.raw) SDL_DestroyTexture(texture.raw);
  bytes_ -= size_t(texture.width) * texture.height * 4;
}

void Textures::endFrame() {
  ++frame_;
  constexpr int often = 64;
  if (frame_ % often == 0)
    std::erase_if(textures_, [this](const auto& entry) {
      const Texture& texture = entry.second;
      // At frame 128, what was last used before frame 64 goes.
      const bool old = texture.brief && texture.lastUse < frame_ - often;
      if (old) drop(texture);
      return old;
    });
  if (bytes_ <= most) return;
  std::vector<std::pair<int, uint64_t>> idle;  // the longest unused first
  // The frame just ended is now `frame_ - 1`; what it showed stays, even over the limit.
  for (const auto& [look, texture] : textures_)
    if (texture.lastUse < frame_ - 1) idle.emplace_back(texture.lastUse, look);
  std::sort(idle.begin(), idle.end());
  // Stops at 48 MiB rather than 64, so that not every new picture starts another round.
  for (size_t i = 0; i < idle.size() && bytes_ > most * 3 / 4; ++i) {
    const auto found = textures_.find(idle[i].second);
    drop(found->second);
    textures_.erase(found);
  }
}
