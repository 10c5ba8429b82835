#pragma once

#include "core/popups.h"
#include "core/ui/popup.h"

// What the bridge puts on the running scene. One alert, message or thank-you may stand there at a time.
namespace alerts {

constexpr int Popup = 1225;  // the tag of all of them

bool free(int pending);                 // a scene runs without such a popup, and without the action that will bring one
void raise(Node* node, float globalZ);  // with all its children

}  // namespace alerts
