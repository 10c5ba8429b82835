#pragma once

#include "engine/art/catalogue.h"
#include "engine/art/sheets.h"
#include "engine/pictures.h"
#include "engine/surface.h"

// What a picture is drawn from. Every Picture is one.
struct Artwork : Picture {
  const catalogue::Row* row = nullptr;   // a stand-in; null: real art
  std::function<void(Sketch&)> drawing;  // on top of a stand-in
  std::string file;                      // the picture file or the sheet
  Surface held;                          // or the pixels themselves, which came inside another file
  // Of a frame in a sheet: where it lies, whether it was turned a quarter, and where it sat before it was trimmed.
  bool framed = false, turned = false;
  sheets::Box box;
  Vec2 trimmed;     // from the top left corner
  int version = 0;  // counts the changes of the file

  bool isClear() const { return row && !drawing && row->shape == "none" && row->parts.empty(); }
  static const Artwork& of(const Picture& picture) { return static_cast<const Artwork&>(picture); }
  Surface pixels() const;  // real art, at its full size; empty when broken
};

namespace pictures {
bool isStandIn(std::string_view name);
void hold(const std::string& name, Surface pixels);  // a picture that came inside another file
std::vector<const Picture*> all();                   // that anybody has asked for, by name
}  // namespace pictures
