#include "engine/images.h"

#include <cstdio>

#include "engine/log.h"
#include "engine/surface.h"

bool images::saveAsPng(const std::string& bytes, const std::string& path) {
  Surface picture = Surface::decode(bytes);
  for (Color4B& pixel : picture.pixels) pixel.a = 255;
  const std::string draft = path + ".new";
  const bool ok = !picture.empty() && picture.savePng(draft) && std::rename(draft.c_str(), path.c_str()) == 0;
  if (!ok) {
    std::remove(draft.c_str());
    log_("images: could not keep a downloaded picture as %s", path.c_str());
  }
  return ok;
}
