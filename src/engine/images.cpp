#include "engine/images.h"

#include <SDL2/SDL_image.h>

#include <cstdio>
#include <memory>

#include "engine/log.h"
#include "engine/surface.h"

namespace {

using Pixels = std::unique_ptr<SDL_Surface, decltype(&SDL_FreeSurface)>;

// Others chose the picture, and a small file can hold one that fills the memory.
bool isModest(const std::string& bytes) {
  constexpr float largest = 4096;
  const Size size = Surface::sizeIn(bytes);
  return size.width > 0 && size.height > 0 && size.width <= largest && size.height <= largest;
}

}  // namespace

bool images::saveAsPng(const std::string& bytes, const std::string& path) {
  const Pixels decoded(isModest(bytes) ? IMG_Load_RW(SDL_RWFromConstMem(bytes.data(), int(bytes.size())), 1) : nullptr,
                       SDL_FreeSurface);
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
