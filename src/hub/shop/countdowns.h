#pragma once

#include <string>

#include "core/ui/layout.h"

std::string timeToMidnight();  // 13h 59m

Label* clockStrip(Node* parent, At at);  // a clock on a strip, for any countdown
