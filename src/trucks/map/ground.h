#pragma once

#include "trucks/map/data.h"

// As long as a map has no pictures of its own, its road and some houses beside it are drawn on what stands in for them.
void sketchGround(const MapData& map);
