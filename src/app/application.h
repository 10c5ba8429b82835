#pragma once

#include "engine/geometry.h"

class Node;

// What the game does when it starts, loses the screen and gets it back.
namespace application {
void launch(Size display);  // sets up the canvas and runs the first scene
void followWindow();        // before a screen is built; the one that stands keeps its shape
void restart();             // back to the splash, which prepares the saved state anew
void showTitle();           // anew, in the language that was chosen
bool isTitle(const Node* node);
void warnIfUnsaved();  // once a frame: the player hears when nothing can be saved any more
void toBackground();
void toForeground();
}  // namespace application
