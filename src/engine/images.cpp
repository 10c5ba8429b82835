#include "engine/images.h"

#include <SDL2/SDL_image.h>

#include <cstdio>
#include <memory>
#include <string_view>
#include <utility>

#include "engine/log.h"
#include "engine/surface.h"

namespace {

using Pixels = std::unique_ptr<SDL_Surface, decltype(&SDL_FreeSurface)>;

// Others chose the picture, and a small file can hold one that fills the memory. Its own kind's reader, or another one
// might find a larger picture in it.
SDL_Surface* decode(const std::string& bytes) {
  constexpr float largest = 4096;
  constexpr std::pair<std::string_view, SDL_Surface* (*)(SDL_RWops*)> kinds[] = {
      {"\x89PNG", IMG_LoadPNG_RW}, {"\xFF\xD8", IMG_LoadJPG_RW}, {"RIFF", IMG_LoadWEBP_RW}, {"BM", IMG_LoadBMP_RW}};
  const Size size = Surface::sizeIn(bytes);
  if (!(size.width > 0 && size.height > 0 && size.width <= largest && size.height <= largest)) return nullptr;
  SDL_Surface* picture = nullptr;
  SDL_RWops* file = SDL_RWFromConstMem(bytes.data(), int(bytes.size()));
  for (const auto& [head, load] : kinds)
    if (bytes.starts_with(head)) picture = load(file);
  SDL_RWclose(file);
  return picture;
}

}  // namespace

bool images::saveAsPng(const std::string& bytes, const std::string& path) {
  const Pixels decoded(decode(bytes), SDL_FreeSurface);
  const Pixels opaque(decoded ? SDL_ConvertSurfaceFormat(decoded.get(), SDL_PIXELFORMAT_RGB24, 0) : nullptr,
                      SDL_FreeSurface);
  const std::string draft = path + ".new";
  const bool ok =
      opaque && IMG_SavePNG(opaque.get(), draft.c_str()) == 0 && std::rename(draft.c_str(), path.c_str()) == 0;
  if (!ok) {
    std::remove(draft.c_str());
    log_("images: could not keep a downloaded picture as %s", path.c_str());
  }
  return ok;
}
