#pragma once

#include <functional>
#include <string>

#include "engine/geometry.h"

// The game's window, or its double in memory, which needs no screen and draws only when asked for a picture.
//
//   window::open({1136, 640}, false);
//   while (window::pump()) {
//     director::frame(window::tick());
//     window::draw();
//   }
//
// The canvas is the director's: who starts the game works it out from `pixels()` and calls director::setCanvas.
namespace window {

bool open(Size pixels, bool headless);  // false, with a line in the log, when there is no screen
void close();
Size pixels();
bool takeResized();  // has the player given it another size since the last call?
bool pump();         // hands on touches, keys and typing; false once the player or the game wants to end
float tick();        // waits for the next frame: the seconds since the last one, long breaks cut short
void draw();         // the running scene
bool savePng(const std::string& path);         // the running scene as it is now
void openAddress(const std::string& address);  // in the browser; without a screen only the log tells of it

// True when the game loses the screen, false when it has it back.
void onAway(std::function<void(bool away)> what);

}  // namespace window
