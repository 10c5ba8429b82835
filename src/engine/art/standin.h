#pragma once

#include <functional>
#include <string_view>

#include "engine/art/catalogue.h"
#include "engine/art/sketch.h"
#include "engine/surface.h"

// Draws what the catalogue tells of a picture, at any size, and what its screen adds.
Surface drawStandIn(std::string_view name, const catalogue::Row& row, Size size, float pixelsPerPoint,
                    const std::function<void(Sketch&)>& more = {});
