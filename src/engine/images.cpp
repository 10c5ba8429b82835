#include "engine/images.h"

#include <SDL2/SDL_image.h>

#include <algorithm>
#include <cstdio>
#include <iterator>
#include <memory>
#include <string_view>

#include "engine/log.h"
#include "engine/surface.h"

namespace {

using Pixels = std::unique_ptr<SDL_Surface, decltype(&SDL_FreeSurface)>;

struct Kind {
  std::string_view head;
  SDL_Surface* (*load)(SDL_RWops*);
  std::string_view work{};  // begins what may be hidden in it a thousand times: a pass over the picture, a packed note
};
// The reader of GIFs goes on to larger pictures behind a broken first one. No photo is one.
constexpr Kind kinds[] = {{"\x89PNG", IMG_LoadPNG_RW, "TXt"},
                          {"\xFF\xD8", IMG_LoadJPG_RW, "\xFF\xDA"},
                          {"RIFF", IMG_LoadWEBP_RW},
                          {"BM", IMG_LoadBMP_RW}};

bool isQuick(std::string_view bytes, std::string_view work) {
  int found = 0;
  for (size_t at = 0; !work.empty() && (at = bytes.find(work, at)) != bytes.npos; at += work.size()) ++found;
  return found < 50;
}

// Others chose the picture, and a small file can hold one that fills the memory or takes minutes. Only the reader of
// the kind whose head was looked at gets it: another one might find a larger picture in it.
SDL_Surface* decode(const std::string& bytes) {
  constexpr float largest = 4096;
  const Size size = Surface::sizeIn(bytes);
  const auto kind = std::ranges::find_if(kinds, [&](const Kind& each) { return bytes.starts_with(each.head); });
  if (!(size.width > 0 && size.height > 0 && size.width <= largest && size.height <= largest) ||
      kind == std::end(kinds) || !isQuick(bytes, kind->work) || !Surface::isWhole(bytes))
    return nullptr;
  SDL_RWops* file = SDL_RWFromConstMem(bytes.data(), int(bytes.size()));
  SDL_Surface* picture = kind->load(file);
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
