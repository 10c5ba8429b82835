#pragma once

#include "core/ui/text.h"
#include "engine/widgets.h"

// A field for names and words. What it lies on is drawn before.
struct FieldLook {
  Size size;
  std::string hint;  // shown while it is empty
  Color4B ink;       // of both
  int most = 20;     // characters
  const char* font = SystemFontName;
  int z = 1;
};
EditBox* textField(Node* parent, Vec2 at, const FieldLook& look);
std::string soughtIn(const EditBox& field);  // without the blank that a phone's keyboard puts behind a word
