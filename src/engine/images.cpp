#include <SDL_image.h>

#include <cstdio>
#include <memory>

#include "engine/http.h"
#include "engine/log.h"

namespace {

struct Free {
  void operator()(SDL_Surface* surface) const { SDL_FreeSurface(surface); }
};
using Pixels = std::unique_ptr<SDL_Surface, Free>;

}  // namespace

bool images::saveAsPng(const std::string& bytes, const std::string& path) {
  const Pixels decoded(IMG_Load_RW(SDL_RWFromConstMem(bytes.data(), int(bytes.size())), 1));
  const Pixels opaque(decoded ? SDL_ConvertSurfaceFormat(decoded.get(), SDL_PIXELFORMAT_RGB24, 0) : nullptr);
  const std::string draft = path + ".new";
  const bool ok =
      opaque && IMG_SavePNG(opaque.get(), draft.c_str()) == 0 && std::rename(draft.c_str(), path.c_str()) == 0;
  if (!ok) {
    std::remove(draft.c_str());
    log_("images: could not keep a downloaded picture as %s", path.c_str());
  }
  return ok;
}
