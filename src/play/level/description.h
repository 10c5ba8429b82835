#pragma once

#include <functional>

#include "core/ui/layout.h"

// Tells what the four boosters do, until a tap beside it. Its panel unfolds from `at`.
Node* openBoosterDescription(Node* screen, Vec2 at, const char* instaCook, std::function<void()> closed = {});
