#pragma once

#include "core/ui/layout.h"

// The large coin or diamond on free packs and their rewards. It sparkles.
MSSprite* addTreasure(Node* parent, bool diamonds, At at, float scale = 1);
