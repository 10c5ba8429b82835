#pragma once

#include "engine/geometry.h"

// What the game does when it starts, loses the screen and gets it back.
namespace application {
void launch(Size display);  // sets up the canvas and runs the first scene
void restart();             // back to the splash, which prepares the saved state anew
void toBackground();
void toForeground();
}  // namespace application
