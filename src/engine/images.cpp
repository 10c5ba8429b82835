#include "engine/images.h"

#include <SDL2/SDL_image.h>

#include <algorithm>
#include <iterator>
#include <new>
#include <string_view>
#include <utility>

#include "engine/director.h"
#include "engine/files.h"
#include "engine/http.h"
#include "engine/log.h"
#include "engine/surface.h"
#include "engine/worker.h"

namespace {

struct Kind {
  std::string_view head;
  Surface::Reader load;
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

// A small file can hold a picture that fills the memory or takes minutes. Only the reader of the kind whose head was
// looked at gets it: another one might find a larger picture in it.
Surface decode(const std::string& bytes) {
  constexpr float most = 4096;
  const Size size = Surface::sizeIn(bytes);
  const auto kind = std::ranges::find_if(kinds, [&](const Kind& each) { return bytes.starts_with(each.head); });
  const bool fits = size.width > 0 && size.height > 0 && size.width <= most && size.height <= most;
  return fits && kind != std::end(kinds) && isQuick(bytes, kind->work) ? Surface::decode(bytes, kind->load) : Surface();
}

// Without transparency.
std::string pngOf(const Surface& picture) {
  std::string rgb;
  for (const Color4B& pixel : picture.pixels) rgb.append({char(pixel.r), char(pixel.g), char(pixel.b)});
  std::string png(2 * rgb.size() + 1000, 0);  // more than it can need
  SDL_Surface* raw = SDL_CreateRGBSurfaceWithFormatFrom(rgb.data(), picture.width, picture.height, 24,
                                                        picture.width * 3, SDL_PIXELFORMAT_RGB24);
  SDL_RWops* file = SDL_RWFromMem(png.data(), int(png.size()));
  png.resize(raw && IMG_SavePNG_RW(raw, file, 0) == 0 ? size_t(SDL_RWtell(file)) : 0);
  SDL_RWclose(file);
  SDL_FreeSurface(raw);
  return png;
}

std::string shrunk(const std::string& bytes) {
  Surface picture = decode(bytes);
  if (picture.empty()) return "";
  for (Color4B& pixel : picture.pixels) pixel.a = 255;
  while (std::max(picture.width, picture.height) > images::largest) picture = picture.halved();
  return pngOf(picture);
}

void shrinkBeside(std::function<std::string()> read, images::Then then) {
  static Worker worker;
  worker.add([read = std::move(read), then = std::move(then)] {
    std::string png;
    try {
      png = shrunk(read());
    } catch (const std::bad_alloc&) {  // on a phone with little memory
    }
    if (png.empty()) return log_("images: can't read a picture that others chose");
    director::post([then, png = std::move(png)] { then(png); });
  });
}

}  // namespace

void images::download(const std::string& address, size_t mostBytes, Then then) {
  http::get(
      address,
      [then = std::move(then)](bool ok, const std::string& bytes) {
        if (ok) shrinkBeside([bytes] { return bytes; }, then);
      },
      mostBytes);
}

void images::shrink(const std::string& file, Then then) {
  shrinkBeside([file] { return files::read(file); }, std::move(then));
}
