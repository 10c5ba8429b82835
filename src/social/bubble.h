#pragma once

#include "core/ui/layout.h"

// Hangs below its tip for two seconds. `share`: where along its upper edge that is.
SC9Sprite* hangBubble(Node* parent, Vec2 tip, Size size, float share = 0.5f);
