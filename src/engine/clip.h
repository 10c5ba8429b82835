#pragma once

#include <memory>

#include "engine/node.h"

// Shows its children only where the stencil has picture (or, inverted, where it has none). Its own size is 0 x 0.
class ClippingNode : public Node {
 public:
  explicit ClippingNode(std::unique_ptr<Node> stencil = nullptr);
  void setStencil(std::unique_ptr<Node> stencil);
  Node* stencil() const { return stencil_.get(); }  // owned, but no child: it can be moved and run actions

  float alphaThreshold = 0.05f;
  bool inverted = false;

 private:
  void setOnStage(bool on) override;

  std::unique_ptr<Node> stencil_;
};
