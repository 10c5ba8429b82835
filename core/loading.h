#pragma once

#include "core/sprites.h"
#include "engine/label.h"

// Waits for the host or the online store: a dimmed screen that takes every touch. Whoever adds it removes it by tag.
//   add<FB_Loading>(1000, FB_Loading::Online);
class FB_Loading : public Layer {
 public:
  enum Tag { Online = 524685, TeamCreation = 582582, Purchase = 1345 };
  enum class Kind { Wheel, Shop };

  explicit FB_Loading(Kind kind = Kind::Wheel) : kind(kind) {}
  void build() override;
  void setLbldescText(const std::string& text);

 private:
  const Kind kind;
  Label* description = nullptr;
};
