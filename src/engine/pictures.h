#pragma once

#include <functional>
#include <string>
#include <string_view>

#include "engine/geometry.h"

class Sketch;    // see engine/art/sketch.h
struct Surface;  // pixels, see engine/surface.h

// Pictures by name: from a loaded sheet, from a file on the search paths or in the writable folder, and
// last from the catalogue of stand-ins, so that the game can be played before its art exists.
struct Picture {
  std::string name;
  Size size;  // never 0 x 0
};

namespace pictures {
const Picture* find(std::string_view name);  // null: nobody knows the name. Valid for the whole run
bool exists(std::string_view name);
void loadSheet(std::string_view plist);  // adds the frames of a sprite sheet, once
bool isLoaded(std::string_view plist);

// What only a screen knows of a stand-in, as the road on a map. It is drawn on top of what the catalogue tells; real
// art needs none of it.
void sketch(std::string_view name, Size size, std::function<void(Sketch&)> drawing);

void forget(std::string_view name);                    // a file changed: look it up anew
void hide(std::string_view name, bool hidden = true);  // tests: behave as if the name were unknown
}  // namespace pictures
