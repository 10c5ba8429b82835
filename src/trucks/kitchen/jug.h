#pragma once

#include "trucks/kitchen/piece.h"

// A jug that is lifted over its glasses and tilts. The first glass is seen filling up; the others fill at the end.

// The stream, and what rises in that glass: pictures of its size.
void putUnderJug(Piece* glass, const std::vector<std::string>& drink, const std::string& stream, Vec2 at, Vec2 mouth);

void pourFrom(Piece* jug, Piece* firstGlass, float seconds, Vec2 lift, float tilt);
