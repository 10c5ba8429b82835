#pragma once

#include "core/ui/layout.h"

// Hard, extra and bonus shifts have panels in colours of their own.
struct Skin {
  const char *box, *inner, *narrowInner, *header, *cross;
  Color3B title;
};
const Skin* skinOfShift();  // null: the usual one
void dress(const Panel& panel, const Skin& skin, const char* inner);
