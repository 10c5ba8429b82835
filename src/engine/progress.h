#pragma once

#include <string_view>

#include "engine/node.h"
#include "engine/pictures.h"

// A picture that shows only its first `percent`: a ring or a bar. The percentage is state that the game reads.
class ProgressTimer : public Node {
 public:
  enum class Kind { Ring, Bar };

  ProgressTimer(Kind kind, std::string_view picture);
  void setPicture(std::string_view name);
  const Picture* picture() const { return picture_; }
  float percent() const { return percent_; }
  void setPercent(float percent);  // kept within 0 and 100
  void draw(Painter&) override;

  Kind kind;
  Vec2 midpoint{0.5f, 0.5f};  // where a bar starts: (0, 0) with change (1, 0) fills from the left
  Vec2 change{1, 1};          // along which axes a bar grows
  bool reverse = false;

 private:
  const Picture* picture_ = nullptr;
  float percent_ = 0;
};
