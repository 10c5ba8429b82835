#pragma once

#include "engine/action.h"

// How scenery moves, without end.
Action blink(float before, float shown, float after);     // hidden at first
Action flicker(float seconds);                            // dims to 150 and back, each in that time
Action glimmer(float before, float seconds, float full);  // from nothing to full light and back
Action sway(float degrees, float seconds);                // there and to the other side
Action nod(float before);                                 // a leaf in the wind
Action still();                                           // a layer between others that move
Action trip(Vec2 from, Vec2 to);                          // shows up now and then, and crosses the place
