/*
 * Moves a larger inner node behind a clipped view, by finger or by a timed glide. Touches pass
 * through press(), drag() and release(); update() measures the finger's speed and advances the
 * glide, which release() also uses for coasting and for springing back. After build(), changes of
 * position go through place(), which reports them and the edges reached, except when the content
 * is resized. build() has to run before anything that scrolls, since it makes the inner node.
 */
#include <algorithm>
#include <utility>

#include "engine/widgets.h"

namespace {
constexpr float slack = 10;       // how far a finger may stray before the list follows it
constexpr float coasting = 0.8f;  // seconds
}  // namespace

// Climbs through all the scroll views around the node, so a row that has been scrolled out of
// sight can't be hit.
bool fingerOn(const Node& node, Vec2 finger) {
  if (!node.shown() || !Rect{{}, node.size()}.contains(node.toLocal(finger))) return false;
  for (const Node* above = node.parent(); above; above = above->parent())
    if (dynamic_cast<const ScrollView*>(above)) return fingerOn(*above, finger);
  return true;
}

ScrollView::ScrollView(Size view, bool vertical)
    : ClippingNode(std::make_unique<ColorLayer>(Color4B{}, view)), vertical(vertical) {
  anchor = {0, 0};
  Node::setSize(view);
}

void ScrollView::build() {
  inner_ = add();
  inner_->anchor = {0, 0};
  inner_->setSize(size());
  auto* listener = onTouch({});
  listener->began = [this, listener](const Touch& touch) {
    listener->swallow = swallow;
    if (!enabled || !fingerOn(*this, touch.location)) return false;
    press(touch);
    return true;
  };
  listener->moved = [this](const Touch& touch) { drag(touch); };
  listener->ended = listener->cancelled = [this](const Touch& touch) { release(touch.id); };
  updateEveryFrame();
}

void ScrollView::setSize(Size view) {
  Node::setSize(view);
  stencil()->setSize(view);
  // There is no content before build() has run.
  if (inner_) setInnerSize(inner_->size());
}

void ScrollView::setInnerSize(Size wanted) {
  // The content is never smaller than the view, which keeps farthest() at or below zero.
  const Size old = inner_->size(), now{std::max(wanted.width, width()), std::max(wanted.height, height())};
  inner_->setSize(now);
  // Positions count upwards, so the content moves down by what it has grown and its top edge stays
  // in place: from 300 to 500 high, y drops by 200.
  inner_->position = clamped(inner_->position + Vec2{0, old.height - now.height});
}

// ---- where the content may stand: from (0, 0) to here

Vec2 ScrollView::farthest() const {
  return {std::min(width() - inner_->width(), 0.0f), std::min(height() - inner_->height(), 0.0f)};
}

Vec2 ScrollView::clamped(Vec2 at) const {
  const Vec2 end = farthest();
  return {std::clamp(at.x, end.x, 0.0f), std::clamp(at.y, end.y, 0.0f)};
}

Vec2 ScrollView::at(float percent) const {
  const Vec2 end = farthest(), now = inner_->position;
  const float share = std::clamp(percent / 100, 0.0f, 1.0f);
  // A vertical list starts at its top, which is the far end. With end.y = -200, 0 percent is -200,
  // 25 is -150 and 100 is 0.
  return vertical ? Vec2{now.x, end.y * (1 - share)} : Vec2{end.x * share, now.y};
}

float ScrollView::percent() const {
  const Vec2 end = farthest(), now = inner_->position;
  // Content that just fills the view has no way to go; this avoids dividing by zero.
  if (vertical) return end.y == 0 ? 0 : 100 * (1 - now.y / end.y);
  return end.x == 0 ? 0 : 100 * now.x / end.x;
}

void ScrollView::place(Vec2 at) {
  const Vec2 before = inner_->position, end = farthest();
  if (at == before) return;
  // Set before the events, so that listeners see the new position. Edges are told only on crossing
  // them, not while resting there.
  inner_->position = at;
  tell(Event::Moved);
  if (vertical) {
    if (at.y <= end.y && before.y > end.y) tell(Event::ReachedTop);
    if (at.y >= 0 && before.y < 0) tell(Event::ReachedBottom);
  } else {
    if (at.x >= 0 && before.x < 0) tell(Event::ReachedLeft);
    if (at.x <= end.x && before.x > end.x) tell(Event::ReachedRight);
  }
}

void ScrollView::tell(Event event) {
  if (happened) happened(event);
}

// ---- moving

void ScrollView::jumpTo(float percent) {
  glide_ = {};
  place(at(percent));
}

void ScrollView::scrollTo(float percent, float seconds, bool eased) { glide(at(percent), seconds, eased); }

void ScrollView::show(const Node& row, float seconds) {
  // Takes the row's position as counted within the content.
  const Vec2 now = inner_->position, middle = clamped(size().centre() - row.position);
  glide(vertical ? Vec2{now.x, middle.y} : Vec2{middle.x, now.y}, seconds, true);
}

void ScrollView::glide(Vec2 to, float seconds, bool eased) {
  // With no time to spend, update() ignores this glide and the jump is finished right here.
  glide_ = {inner_->position, to, seconds, 0, eased};
  if (seconds > 0) return;
  place(to);
  tell(Event::AutoEnded);
}

void ScrollView::press(const Touch& touch) {
  // A second finger takes over: moves and release of the first no longer match.
  finger_ = touch.id;
  dragging_ = false;
  glide_ = {};
  grabbed_ = last_ = inner_->position;
  speed_ = {};
}

void ScrollView::drag(const Touch& touch) {
  if (touch.id != finger_) return;
  Vec2 way = toLocal(touch.location) - toLocal(touch.start);
  (vertical ? way.x : way.y) = 0;
  if (!dragging_) {
    // Shorter ways stay a tap, and the list doesn't move.
    if (!enabled || way.length() < slack) return;
    dragging_ = true;
    tell(Event::Began);
  }
  const Vec2 wanted = grabbed_ + way, inside = clamped(wanted);
  // Beyond an edge the content follows at half the way: wanted 40 too far, it goes 20.
  place(bounce ? inside + (wanted - inside) / 2 : inside);
}

void ScrollView::release(int finger) {
  if (finger != finger_) return;
  finger_.reset();
  const bool dragged = std::exchange(dragging_, false);
  if (!dragged) speed_ = {};  // but it may have stopped the list on its way back
  const Vec2 now = inner_->position;
  // At a speed of 300 it coasts 300 * 0.8 / 3 = 80 further. Clamping also brings back a list
  // pulled beyond its edge.
  const Vec2 goal = clamped(now + speed_ * (coasting / 3));  // the curve starts at three times its mean speed
  if (goal != now) glide_ = {now, goal, coasting, 0, true};
  if (dragged) tell(Event::Ended);
}

void ScrollView::update(float seconds) {
  if (seconds <= 0) return;
  if (finger_) {
    // Measured per frame, so a finger that rests before lifting leaves no speed.
    speed_ = (inner_->position - last_) / seconds;
    last_ = inner_->position;
  }
  if (glide_.seconds <= 0) return;
  glide_.elapsed += seconds;
  const float share = std::min(glide_.elapsed / glide_.seconds, 1.0f), left = 1 - share;
  const float way = glide_.eased ? 1 - left * left * left : share;
  const Vec2 to = clamped(glide_.to);  // the content may have shrunk meanwhile
  const bool over = share == 1;
  const Vec2 next = over ? to : glide_.from + (to - glide_.from) * way;
  // Cleared before the events, so that a glide started by a listener isn't wiped out.
  if (over) glide_ = {};
  place(next);
  if (over) tell(Event::AutoEnded);
}
