#pragma once

#include <string_view>

#include "engine/art/catalogue.h"
#include "engine/surface.h"

// Draws what the catalogue tells of a picture, at any size.
Surface drawStandIn(std::string_view name, const catalogue::Row& row, Size size, float pixelsPerPoint);
