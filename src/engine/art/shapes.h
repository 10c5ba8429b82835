#pragma once

#include <string_view>

#include "engine/art/sketch.h"

// The plain shapes that stand-in pictures are made of: panels, plates, pans, whole backdrops.
namespace shapes {
bool exists(std::string_view shape);
void draw(Sketch& sketch, std::string_view shape, std::string_view tint);  // tint "": the shape's own colour
}  // namespace shapes
