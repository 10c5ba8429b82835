#pragma once

#include <functional>
#include <memory>

#include "engine/node.h"

// The running scene, its frames and its input.
namespace director {

Size canvas();  // 1136 x 640, widened in one axis to the screen's shape
void setCanvas(Size size);

Scene* scene();                             // null before the first one runs
void replace(std::unique_ptr<Scene> next);  // at the end of the frame; the old scene dies then
void frame(float seconds);                  // input before, drawing after
void pause();                               // frames do nothing until resume
void resume();
bool paused();
void end();  // asks the main loop to stop
bool ended();
void post(std::function<void()> what);  // from any thread: run at the start of the next frame
void reset();                           // drops scene, actions and listeners, as before the first start

// Input, in canvas coordinates.
void touchBegan(int finger, Vec2 at);
void touchMoved(int finger, Vec2 at);
void touchEnded(int finger, Vec2 at);
void touchCancelled(int finger);
void keyReleased(Key key);
const Node* topScreen();        // no touch gets to what lies below it; null: there is none
void setInputEnabled(bool on);  // off: every event is lost

}  // namespace director
