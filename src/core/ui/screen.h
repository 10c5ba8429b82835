#pragma once

#include "engine/geometry.h"

class Node;

// Screens lay themselves out in a working area of 1136 x 640. It lies centred on the canvas, which is
// the same area widened in one axis to the shape of the display, as far as backdrops reach.
constexpr float IPAD_WIDTH = 1136, IPAD_HEIGHT = 640;

inline float IPAD_WIDTH1 = IPAD_WIDTH, IPAD_HEIGHT1 = IPAD_HEIGHT;  // the canvas
inline float WidthAdjust = 0, HeightAdjust = 0;                     // lower left corner of the working area on it
extern float NotchPixel;  // what the display's notch takes at the left or right edge

void fitCanvas(Size display);  // sets all of these but the notch, and the engine's canvas

// Places that keep their distance to two edges of the screen, whatever its shape.
Vec2 topLeft(float x, float y);
Vec2 topRight(float x, float y);
Vec2 bottomRight(float x, float y);

// Where a layer of the working area belongs on that parent: screens stand there already, the bare scene doesn't.
Vec2 workingArea(const Node* parent);

// Where things stand that are out of use. Nothing there is ever seen or hit.
constexpr Vec2 parked{100000, 100000};
