/*
 * Keeps the tree of nodes and what each of them has running. A parent owns its children in a list
 * sorted by z, and the on-stage state is handed down from parent to child. Actions and schedules
 * are entered both in the node and in the Stage, so dropping them means marking the entry as well
 * as forgetting it. remove() takes a node out of the tree, ends its work and passes it to the
 * Stage's `leaving` list. Layer builds its touch handling on the same listeners and schedules.
 */
#include "engine/node.h"

#include <algorithm>

#include "engine/director.h"
#include "engine/stage.h"

Node::Node() = default;

Node::~Node() {
  if (life_) *life_ = nullptr;  // first: what its children still do must not find half of it
  // Without this, a child's destructor could climb to a parent that is half gone.
  for (auto& child : children_) child->parent_ = nullptr;
  children_.clear();
  // The children are destroyed by now and have dropped their own work, so this reaches only the
  // node itself.
  dropEverythingRunning();
}

const std::shared_ptr<Node*>& Node::life() const {
  if (!life_) life_ = std::make_shared<Node*>(const_cast<Node*>(this));
  return life_;
}

// ---- tree

void Node::insert(std::unique_ptr<Node> child) {
  // Needs z_ set beforehand. The newcomer goes behind its equals: among z 0, 1, 1, 2 a new 1 gets
  // index 3.
  const auto above = std::upper_bound(children_.begin(), children_.end(), child->z_,
                                      [](int z, const auto& other) { return z < other->z_; });
  children_.insert(above, std::move(child));
}

void Node::adopt(std::unique_ptr<Node> child, int z, int tag) {
  Node& node = *child;
  node.parent_ = this;
  node.z_ = z;
  // -1 means no tag was given, so a node that moves keeps its own.
  if (tag != -1) node.tag = tag;
  insert(std::move(child));
  node.setOnStage(onStage_);
}

std::unique_ptr<Node> Node::release(Node* child) {
  const auto at = std::find_if(children_.begin(), children_.end(), [&](const auto& c) { return c.get() == child; });
  if (at == children_.end()) return nullptr;
  std::unique_ptr<Node> node = std::move(*at);
  children_.erase(at);
  node->parent_ = nullptr;
  return node;
}

std::unique_ptr<Node> Node::detach() {
  if (!parent_) return nullptr;
  // From here on `self` alone owns the node, and must hold it while the calls below still use it.
  std::unique_ptr<Node> self = parent_->release(this);
  setOnStage(false);
  dropEverythingRunning();
  return self;
}

void Node::moveUnder(Node* parent, int z) {
  if (!parent_ || !parent) return;
  // release() leaves the stage state and all running work alone; adopt() then changes that state
  // only if the new parent's differs.
  std::unique_ptr<Node> self = parent_->release(this);
  parent->adopt(std::move(self), z);
}

void Node::remove() {
  // detach() gives null without a parent, so a second remove() does nothing.
  if (auto self = detach()) Stage::get().leaving.push_back(std::move(self));
}

void Node::removeChild(int tag) {
  if (Node* node = findChild(tag)) node->remove();
}

void Node::removeChild(std::string_view name) {
  if (Node* node = findChild(name)) node->remove();
}

void Node::removeChildren() {
  for (Node* node : children()) node->remove();
}

void Node::setZ(int z) {
  z_ = z;
  if (!parent_) return;
  // release() clears parent_, so it is put back afterwards. insert() instead of adopt() leaves the
  // tag and stage state as they are.
  Node* parent = parent_;
  std::unique_ptr<Node> self = parent->release(this);
  parent_ = parent;
  parent->insert(std::move(self));
}

std::vector<Node*> Node::children() const {
  std::vector<Node*> list;
  list.reserve(children_.size());
  for (const auto& child : children_) list.push_back(child.get());
  return list;
}

Node* Node::findChild(int tag) const {
  for (const auto& child : children_)
    if (child->tag == tag) return child.get();
  return nullptr;
}

Node* Node::findChild(std::string_view name) const {
  for (const auto& child : children_)
    if (child->name == name) return child.get();
  return nullptr;
}

bool Node::shown() const {
  for (const Node* node = this; node; node = node->parent_)
    if (!node->visible) return false;
  return true;
}

void Node::setOnStage(bool on) {
  // Skips the whole subtree, relying on children having the same state as their parent.
  if (onStage_ == on) return;
  onStage_ = on;
  for (Node* child : children()) child->setOnStage(on);
}

// With the node goes all that its subtree still meant to do.
void Node::dropEverythingRunning() {
  stopActions();
  // The Stage was given each entry too, so it may outlive this list; the null marks it as dropped.
  for (const auto& call : schedules_) call->node = nullptr;
  schedules_.clear();
  for (const auto& child : children_) child->dropEverythingRunning();
}

// ---- space

Affine Node::toParent() const {
  const Size own = size();
  const Vec2 pivot{own.width * anchor.x, own.height * anchor.y};
  Affine turn = Affine::turned(rotation, scale);
  if (skew != Vec2{}) {
    const float degree = float(M_PI) / 180;
    // The right factor applies first: skew, then scale, then turn.
    turn = turn * Affine{1, std::tan(skew.y * degree), std::tan(skew.x * degree), 1, 0, 0};
  }
  // For a node of 100 x 50 at (300, 200) with its anchor in the middle, the pivot (50, 25) goes to
  // (300, 200), or with ignoreAnchor to (350, 225).
  return turn.bringing(pivot, ignoreAnchor ? position + pivot : position);
}

Affine Node::toWorldTransform() const {
  Affine whole = toParent();
  // Each ancestor is multiplied on the left, as it applies after all that lies below it.
  for (const Node* node = parent_; node; node = node->parent_) whole = node->toParent() * whole;
  return whole;
}

// `position` is already in the parent's space, so the node's own transform must not be applied to
// it.
Vec2 Node::worldPosition() const { return parent_ ? parent_->toWorld(position) : position; }

Rect Node::box() const { return toParent().bounds({{}, size()}); }

// ---- actions

void Node::run(Action action, int tag) {
  auto running = std::make_unique<RunningAction>(RunningAction{std::move(action.step), {*this}, actions_, tag});
  // The Stage takes ownership below; the node keeps a raw pointer, and the former head follows as
  // `next`.
  actions_ = running.get();
  ++actionCount_;
  Stage::get().actions.push_back(std::move(running));
}

namespace {
void stop(RunningAction& action) {
  action.play.stopped = true;
  // A step that has not begun has nothing to end, so it is only marked.
  if (action.begun) action.step->stop(action.play.node);
}
}  // namespace

void Node::stopActions() {
  // The list is emptied first, so an action started from within a step's stop() joins a new list
  // and survives this loop.
  RunningAction* action = std::exchange(actions_, nullptr);
  actionCount_ = 0;
  for (; action; action = action->next) stop(*action);
}

void Node::stopAction(int tag) {
  RunningAction* oldest = nullptr;
  for (RunningAction* action = actions_; action; action = action->next)
    if (action->tag == tag) oldest = action;
  if (!oldest) return;
  Stage::unlink(*oldest);
  stop(*oldest);
}

void Node::stopActions(int tag) {
  while (hasAction(tag)) stopAction(tag);
}

bool Node::hasAction(int tag) const {
  for (const RunningAction* action = actions_; action; action = action->next)
    if (action->tag == tag) return true;
  return false;
}

bool Node::busy() const {
  // An endless action is one whose step has an infinite length.
  for (const RunningAction* action = actions_; action; action = action->next)
    if (std::isfinite(action->step->length())) return true;
  return false;
}

// ---- schedules

void Node::every(float seconds, std::string_view key, std::function<void(float)> what) {
  unschedule(key);
  schedules_.push_back(
      std::make_shared<Schedule>(Schedule{this, std::string(key), std::move(what), seconds, 0, false}));
  Stage::get().schedules.push_back(schedules_.back());
}

void Node::once(float seconds, std::string_view key, std::function<void()> what) {
  every(seconds, key, [what = std::move(what)](float) { what(); });
  // The entry that every() has just appended is the last one.
  schedules_.back()->once = true;
}

void Node::unschedule(std::string_view key) {
  std::erase_if(schedules_, [&](const auto& call) {
    if (call->key != key) return false;
    call->node = nullptr;
    return true;
  });
}

bool Node::scheduled(std::string_view key) const {
  return std::any_of(schedules_.begin(), schedules_.end(), [&](const auto& call) { return call->key == key; });
}

void Node::updateEvery(float seconds, bool on) {
  // The fixed key means that asking again changes the interval instead of adding a second call.
  constexpr std::string_view key = "update";
  if (on)
    every(seconds, key, [this](float elapsed) { update(elapsed); });
  else
    unschedule(key);
}

// The flags sit on the entries, not on the node, so children and key listeners go on as before.
void Node::pause() {
  for (RunningAction* action = actions_; action; action = action->next) action->frozen = true;
  for (const auto& call : schedules_) call->frozen = true;
  for (const auto& touch : touches_) touch->frozen = true;
}

void Node::resume() {
  for (RunningAction* action = actions_; action; action = action->next) action->frozen = false;
  for (const auto& call : schedules_) call->frozen = false;
  for (const auto& touch : touches_) touch->frozen = false;
}

// ---- input

TouchListener* Node::onTouch(TouchListener listener) {
  touches_.push_back(std::make_shared<HeardTouch>(HeardTouch{std::move(listener), this}));
  // The listener lies behind a shared pointer, so this address stays valid when touches_ grows.
  return &touches_.back()->listener;
}

KeyListener* Node::onKey(std::function<void(Key)> released) {
  keys_.push_back(std::make_shared<HeardKey>(HeardKey{{std::move(released)}, this}));
  return &keys_.back()->listener;
}

// ---- layers

Layer::Layer() {
  ignoreAnchor = true;
  // Within a constructor this runs Node's setSize(), not that of a deriving class.
  setSize(director::canvas());
}

void Layer::listen(bool swallow, Fingers fingers) {
  // Only the first call counts; a later one changes neither `swallow` nor `fingers`.
  if (touchListener) return;
  touchListener = onTouch({.began = [this](const Touch& touch) { return onTouchesBegan(touch); },
                           .moved = [this](const Touch& touch) { onTouchesMoved(touch); },
                           .ended = [this](const Touch& touch) { onTouchesEnded(touch); },
                           .cancelled = {},
                           .swallow = swallow,
                           .fingers = fingers});
}

void Layer::EnableTouch() {
  if (touchListener) touchListener->enabled = true;
}

void Layer::DisableTouch() {
  if (touchListener) touchListener->enabled = false;
}

void Layer::Touch_Method(float seconds) {
  DisableTouch();
  // The key makes a repeated call restart the wait: Touch_Method(1) and again 0.4 seconds later
  // switches touches on after 1.4 seconds.
  once(seconds, "EnableTouch", [this] { EnableTouch(); });
}
