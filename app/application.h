#pragma once

#include "engine/geometry.h"

// What the game does when it starts, loses the screen and gets it back.
namespace application {
void launch(Size display);  // sets up the canvas and runs the first scene
void toBackground();
void toForeground();
}  // namespace application
