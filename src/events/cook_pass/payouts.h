#pragma once

#include "core/goods/rewards.h"

class Node;

// Both credit what they show when they open, and tell the popup below when the player has taken it.
void openGrandPrize(Node* screen, const Gift& prize);
void openUnclaimed(Node* screen, const Gifts& gifts);
