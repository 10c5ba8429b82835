#pragma once

#include <concepts>
#include <functional>
#include <memory>
#include <string>
#include <vector>

#include "engine/geometry.h"

class Node;

// Actions change a node over time. They are values: build them, copy them, run them as often as you like.
//
//   node->run(sequence(wait(0.2f), backOut(scaleTo(0.1f, 1.2f)), call([=] { ... })));
//
// Durations come first, in seconds; zero and less finish at once. Start values are read when a step begins.

// A running action. `stopped` turns true when the node drops it, also from inside its own callback.
struct Play {
  Node& node;
  bool stopped = false;
};

// One piece of a running action. Derive from StepOf or TimedOf to write an action of your own.
struct Step {
  static constexpr float Running = -1;

  virtual ~Step() = default;
  virtual std::unique_ptr<Step> clone() const = 0;
  virtual void start(Node&) {}                      // each time it begins
  virtual float advance(Play&, float seconds) = 0;  // Running, or the seconds left over once it is done
  virtual void stop(Node&) {}                       // cut short while running
  virtual float length() const { return 0; }        // what it will take, as far as known beforehand
};

template <class Self>
struct StepOf : Step {
  std::unique_ptr<Step> clone() const override { return std::make_unique<Self>(static_cast<const Self&>(*this)); }
};

// A change over a fixed time. `at` gets the share that is over, 0 to 1; eases may overshoot.
struct Timed : Step {
  explicit Timed(float seconds) : seconds(seconds > 0 ? seconds : 0) {}
  void start(Node& node) override {
    elapsed = 0;
    begin(node);
  }
  virtual void begin(Node&) {}  // read start values here
  virtual void at(Node&, float share) = 0;
  float length() const override { return seconds; }

  float seconds, elapsed = 0;
};

template <class Self>
struct TimedOf : Timed {
  using Timed::Timed;
  std::unique_ptr<Step> clone() const override { return std::make_unique<Self>(static_cast<const Self&>(*this)); }
  float advance(Play& play, float by) override {
    constexpr float hair = 1e-5f;  // sixty frames of a sixtieth make a second
    elapsed += by;
    const float over = elapsed - seconds;
    Self& self = static_cast<Self&>(*this);
    if (over < -hair) {
      self.Self::at(play.node, elapsed / seconds);
      return Running;
    }
    self.Self::at(play.node, 1);
    return over > 0 ? over : 0;
  }
};

class Action {
 public:
  template <class S>
  requires std::derived_from<S, Step> Action(S step) : step(std::make_unique<S>(std::move(step))) {}
  Action(const Action& other) : step(other.step->clone()) {}
  Action(Action&&) noexcept = default;
  Action& operator=(Action other) noexcept {
    step = std::move(other.step);
    return *this;
  }

  float length() const { return step->length(); }

  std::unique_ptr<Step> step;
};

// ---- time and order

Action wait(float seconds);
Action call(std::function<void()> what);
Action change(std::function<void(Node&)> what);  // gets the node that runs it
Action inOrder(std::vector<Action> steps);
Action allAtOnce(std::vector<Action> steps);
Action repeat(unsigned times, Action what);  // 4294967295 means for ever
Action forever(Action what);                 // a pass of no length runs once a frame

template <class... A>
Action sequence(A&&... steps) {
  std::vector<Action> list;
  list.reserve(sizeof...(steps));
  (list.push_back(Action(std::forward<A>(steps))), ...);
  return inOrder(std::move(list));
}
template <class... A>
Action together(A&&... steps) {
  std::vector<Action> list;
  list.reserve(sizeof...(steps));
  (list.push_back(Action(std::forward<A>(steps))), ...);
  return allAtOnce(std::move(list));
}

// ---- place and shape

Action moveTo(float seconds, Vec2 to);
Action moveBy(float seconds, Vec2 by);
Action jumpTo(float seconds, Vec2 to, float height, int jumps = 1);
Action jumpBy(float seconds, Vec2 by, float height, int jumps = 1);  // by (0, 0): hops in place
Action bezierTo(float seconds, Vec2 control1, Vec2 control2, Vec2 to);
Action splineBy(float seconds, std::vector<Vec2> points, float tension = 1);  // points relative to the start
Action scaleTo(float seconds, Scale to);
Action rotateTo(float seconds, float degrees);  // the shorter way round
Action rotateBy(float seconds, float degrees);
Action skewTo(float seconds, Vec2 degrees);
Action place(Vec2 at);

// ---- looks

Action fadeTo(float seconds, int opacity);
Action fadeIn(float seconds);
Action fadeOut(float seconds);
Action tintTo(float seconds, Color3B to);
Action show();
Action hide();
Action removeSelf();

// Frames of an animation, shared by name in a cache. A running `animate` keeps its animation alive.
struct Animation {
  std::vector<std::string> frames;
  float delay = 0.1f;  // seconds a frame
};
using AnimationRef = std::shared_ptr<Animation>;
AnimationRef makeAnimation(const std::string& form, int first, int last, float delay);  // "Fire%d.png"
namespace animations {
void add(const std::string& name, AnimationRef animation);
AnimationRef get(const std::string& name);  // null when absent
void remove(const std::string& name);
}  // namespace animations
Action animate(AnimationRef animation);  // one pass; null does nothing

// On a ProgressTimer; other nodes ignore them.
Action progressTo(float seconds, float percent);

// ---- eases: around one action or a whole sequence; all end exactly on the target

Action backIn(Action);
Action backOut(Action);
Action backInOut(Action);
Action sineIn(Action);
Action sineOut(Action);
Action sineInOut(Action);
Action bounceOut(Action);
Action circularOut(Action);
Action expoIn(Action);
Action expoOut(Action);
Action easeInOut(Action, float rate = 2);
