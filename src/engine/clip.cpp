/*
 * Owns the stencil apart from the children, so its parent link and on-stage state are passed on by
 * hand here.
 */
#include "engine/clip.h"

ClippingNode::ClippingNode(std::unique_ptr<Node> stencil) { setStencil(std::move(stencil)); }

void ClippingNode::setStencil(std::unique_ptr<Node> stencil) {
  stencil_ = std::move(stencil);
  if (!stencil_) return;
  stencil_->parent_ = this;
  stencil_->setOnStage(onStage());
}

void ClippingNode::setOnStage(bool on) {
  Node::setOnStage(on);
  if (stencil_) stencil_->setOnStage(on);
}
