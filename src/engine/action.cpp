/*
 * Changes nodes over time through steps nested in one another. advance() gets a frame's seconds
 * and returns Running or the seconds it did not need; containers hand these on, so a chain loses
 * no time between its steps. Timed steps read the node in begin() and set it in at() by the share
 * of time that is over. An ease bends that share, or the time itself around a sequence. A step
 * must be started before it is advanced, and containers check play.stopped before they go on, as a
 * callback may have dropped the action.
 */
#include "engine/action.h"

#include <algorithm>
#include <limits>
#include <map>

#include "engine/format.h"
#include "engine/node.h"
#include "engine/progress.h"
#include "engine/sprite.h"

namespace {

// Gives `to` itself at the end, which the sum could miss by a rounding error.
float mix(float from, float to, float share) { return share == 1 ? to : from + (to - from) * share; }
Vec2 mix(Vec2 from, Vec2 to, float share) { return {mix(from.x, to.x, share), mix(from.y, to.y, share)}; }

// ---- time and order

struct Wait final : TimedOf<Wait> {
  using TimedOf::TimedOf;
  void at(Node&, float) override {}
};

struct Call final : StepOf<Call> {
  explicit Call(std::function<void()> what) : what(std::move(what)) {}
  float advance(Play&, float seconds) override {
    // Takes no time: all the seconds go on to the next step within the same frame.
    what();
    return seconds;
  }
  std::function<void()> what;
};

struct Change final : StepOf<Change> {
  explicit Change(std::function<void(Node&)> what) : what(std::move(what)) {}
  float advance(Play& play, float seconds) override {
    what(play.node);
    return seconds;
  }
  std::function<void(Node&)> what;
};

struct InOrder final : StepOf<InOrder> {
  explicit InOrder(std::vector<Action> steps) : steps(std::move(steps)) {}
  void start(Node& node) override {
    now = 0;
    // Only the first step starts here. Each later one starts when the one before it is over, and
    // so reads the values that one left on the node.
    if (!steps.empty()) steps[0].step->start(node);
  }
  float advance(Play& play, float seconds) override {
    while (now < steps.size()) {
      const float left = steps[now].step->advance(play, seconds);
      // Leftovers are zero or more, so they can't be taken for Running, which is -1.
      if (left == Running || play.stopped) return Running;
      // Example: wait(0.1f), then a moveTo() of 0.2 seconds, in a frame of 0.25. The wait leaves
      // 0.15, and the move gets to 0.15 / 0.2 = 0.75 of its way in the same frame.
      seconds = left;
      if (++now < steps.size()) steps[now].step->start(play.node);
    }
    return seconds;
  }
  void stop(Node& node) override {
    // Steps before `now` are over and those after it have not begun, so only this one is told.
    if (now < steps.size()) steps[now].step->stop(node);
  }
  float length() const override {
    float sum = 0;
    for (const Action& action : steps) sum += action.length();
    return sum;
  }
  std::vector<Action> steps;
  size_t now = 0;
};

struct AllAtOnce final : StepOf<AllAtOnce> {
  // `done` takes its size from the member, because the parameter of the same name has been moved
  // from by then. This needs `steps` declared before `done`.
  explicit AllAtOnce(std::vector<Action> steps) : steps(std::move(steps)), done(this->steps.size()) {}
  void start(Node& node) override {
    done.assign(steps.size(), false);
    for (Action& action : steps) action.step->start(node);
  }
  float advance(Play& play, float seconds) override {
    // The step that ends last leaves the least, and that is the rest of the whole. Steps of 0.1
    // and 0.3 seconds in a frame of 0.5 leave 0.4 and 0.2, so 0.2 goes on.
    float left = seconds;
    bool running = false;
    for (size_t i = 0; i < steps.size(); ++i) {
      if (done[i]) continue;
      const float over = steps[i].step->advance(play, seconds);
      if (play.stopped) return Running;
      done[i] = over != Running;
      if (done[i])
        left = std::min(left, over);
      else
        running = true;
    }
    return running ? Running : left;
  }
  void stop(Node& node) override {
    for (size_t i = 0; i < steps.size(); ++i)
      if (!done[i]) steps[i].step->stop(node);
  }
  float length() const override {
    float longest = 0;
    for (const Action& action : steps) longest = std::max(longest, action.length());
    return longest;
  }
  std::vector<Action> steps;
  std::vector<bool> done;
};

struct Repeat final : StepOf<Repeat> {
  static constexpr unsigned Endless = std::numeric_limits<unsigned>::max();

  Repeat(unsigned times, Action what) : times(times), what(std::move(what)) {}
  void start(Node& node) override {
    passes = 0;
    if (times > 0) what.step->start(node);
  }
  float advance(Play& play, float seconds) override {
    while (passes < times) {
      const float left = what.step->advance(play, seconds);
      if (left == Running || play.stopped) return Running;
      // An endless repeat does not count: `passes` stays 0 and the loop's condition keeps holding.
      if (times != Endless) ++passes;
      if (passes == times) return left;
      // Each pass reads its start values anew, so a repeated moveBy() of 10 leads to 10, 20, 30.
      what.step->start(play.node);
      // An endless pass that takes no time runs once a frame.
      if (times == Endless && left >= seconds) return Running;
      seconds = left;
    }
    return seconds;
  }
  void stop(Node& node) override {
    if (passes < times) what.step->stop(node);
  }
  float length() const override {
    return times == Endless ? std::numeric_limits<float>::infinity() : what.length() * float(times);
  }
  unsigned times, passes = 0;
  Action what;
};

// ---- place and shape

struct MoveTo final : TimedOf<MoveTo> {
  MoveTo(float seconds, Vec2 to) : TimedOf(seconds), to(to) {}
  void begin(Node& node) override { from = node.position; }
  // Sets the place outright: what another action adds to the position meanwhile is lost at the
  // next frame.
  void at(Node& node, float share) override { node.position = mix(from, to, share); }
  Vec2 from, to;
};

// A path relative to where the node stands. What else moves the node meanwhile is added, so several can run at once.
template <class Self>
struct Path : TimedOf<Self> {
  using TimedOf<Self>::TimedOf;
  void begin(Node& node) override { from = last = node.position; }
  void at(Node& node, float share) override {
    // What others have moved the node since the last frame shifts the start. Example: a moveBy()
    // of 10 from 0 stands at 5 halfway; another action adds 3, so the start becomes 3 and the end
    // 13.
    from += node.position - last;
    node.position = last = from + static_cast<Self&>(*this).offset(share);
  }
  Vec2 from, last;
};

struct MoveBy final : Path<MoveBy> {
  MoveBy(float seconds, Vec2 by) : Path(seconds), by(by) {}
  Vec2 offset(float share) const { return by * share; }
  Vec2 by;
};

struct JumpBy : Path<JumpBy> {
  JumpBy(float seconds, Vec2 by, float height, int jumps) : Path(seconds), by(by), height(height), jumps(jumps) {}
  Vec2 offset(float share) const {
    if (share == 1) return by;
    const float hop = std::fmod(share * float(jumps), 1.0f);
    // `hop` runs from 0 to 1 within each jump, and 4 * hop * (1 - hop) is a parabola that peaks at
    // 1. With two jumps, a share of 0.25 gives a hop of 0.5: the full height.
    return by * share + Vec2{0, height * 4 * hop * (1 - hop)};
  }
  Vec2 by;
  float height;
  int jumps;
};

struct JumpTo final : TimedOf<JumpTo> {
  JumpTo(float seconds, Vec2 to, float height, int jumps) : TimedOf(seconds), to(to), hop(seconds, {}, height, jumps) {}
  void begin(Node& node) override {
    // The distance is known only now that the start can be read. The inner jump is started to note
    // that place; after that only its at() is used, with this step's share, and its own clock
    // stands still.
    hop.by = to - node.position;
    hop.start(node);
  }
  void at(Node& node, float share) override {
    hop.at(node, share);
    // Ends on the target even if something else has moved the node on the way.
    if (share == 1) node.position = to;
  }
  Vec2 to;
  JumpBy hop;
};

struct BezierTo final : TimedOf<BezierTo> {
  BezierTo(float seconds, Vec2 a, Vec2 b, Vec2 to) : TimedOf(seconds), a(a), b(b), to(to) {}
  void begin(Node& node) override { from = node.position; }
  void at(Node& node, float t) override {
    const float u = 1 - t;
    // The weights of a cubic Bézier curve, which add up to 1. `a` and `b` are positions like `to`,
    // not offsets from the start; they pull the path towards them, and it need not touch them.
    node.position = t == 1 ? to : from * (u * u * u) + a * (3 * u * u * t) + b * (3 * u * t * t) + to * (t * t * t);
  }
  Vec2 from, a, b, to;
};

struct SplineBy final : Path<SplineBy> {
  SplineBy(float seconds, std::vector<Vec2> points, float tension)
      : Path(seconds), points(std::move(points)), tension(tension) {}
  // Share 0 gives the first point, so a list that does not begin with (0, 0) makes the node jump
  // there at the start.
  Vec2 offset(float share) const {
    // Has to come first: back() and point() need at least one point.
    if (points.empty()) return {};
    if (share >= 1) return points.back();
    // Each stretch between two points gets the same time, however long it is. With five points a
    // share of 0.3 gives 0.3 * 4 = 1.2: between points 1 and 2, with t = 0.2. Shares outside 0 to
    // 1 stay at the end points, so an ease can't overshoot here.
    const float at = std::max(share, 0.0f) * float(points.size() - 1);
    const int i = int(at);
    const float t = at - float(i), t2 = t * t, t3 = t2 * t, s = (1 - tension) / 2;
    const Vec2 p0 = point(i - 1), p1 = point(i), p2 = point(i + 1), p3 = point(i + 2);
    // A cardinal spline from p1 to p2, its bend shaped by p0 and p3. At tension 1 `s` is 0: the
    // node then goes in straight lines and slows to a halt at each point.
    return p0 * (s * (-t3 + 2 * t2 - t)) + p1 * (s * (-t3 + t2) + (2 * t3 - 3 * t2 + 1)) +
           p2 * (s * (t3 - 2 * t2 + t) + (-2 * t3 + 3 * t2)) + p3 * (s * (t3 - t2));
  }
  // An end point stands in for the neighbour it lacks.
  Vec2 point(int i) const { return points[size_t(std::clamp(i, 0, int(points.size()) - 1))]; }
  std::vector<Vec2> points;
  float tension;
};

struct ScaleTo final : TimedOf<ScaleTo> {
  ScaleTo(float seconds, Scale to) : TimedOf(seconds), to(to) {}
  void begin(Node& node) override { from = node.scale; }
  void at(Node& node, float share) override { node.scale = {mix(from.x, to.x, share), mix(from.y, to.y, share)}; }
  Scale from, to;
};

struct Rotate final : TimedOf<Rotate> {
  Rotate(float seconds, float degrees, bool by) : TimedOf(seconds), degrees(degrees), by(by) {}
  void begin(Node& node) override {
    from = std::fmod(node.rotation, 360.0f);  // who turns for days would begin to jerk
    to = by ? from + degrees : degrees;
    // Moves the start by full turns, so that the way is at most 180 degrees and still ends on the
    // number asked for. From 350 to 10: the remainder of -340 is 20, so it turns from -10 to 10.
    if (!by) from = to - std::remainder(to - from, 360.0f);
  }
  void at(Node& node, float share) override { node.rotation = mix(from, to, share); }
  float degrees, from = 0, to = 0;
  bool by;
};

struct SkewTo final : TimedOf<SkewTo> {
  SkewTo(float seconds, Vec2 to) : TimedOf(seconds), to(to) {}
  void begin(Node& node) override { from = node.skew; }
  void at(Node& node, float share) override { node.skew = mix(from, to, share); }
  Vec2 from, to;
};

// ---- looks

struct FadeTo final : TimedOf<FadeTo> {
  FadeTo(float seconds, int to) : TimedOf(seconds), to(to) {}
  void begin(Node& node) override { from = node.opacity; }
  void at(Node& node, float share) override {
    node.opacity = std::clamp(int(std::lround(mix(float(from), float(to), share))), 0, 255);
  }
  int from = 0, to;
};

struct TintTo final : TimedOf<TintTo> {
  TintTo(float seconds, Color3B to) : TimedOf(seconds), to(to) {}
  void begin(Node& node) override { from = node.color; }
  void at(Node& node, float share) override {
    const auto channel = [&](uint8_t a, uint8_t b) {
      // Clamped before the cast, since an overshooting ease can lead outside 0 to 255, which a
      // uint8_t can't hold.
      return uint8_t(std::clamp(mix(float(a), float(b), share), 0.0f, 255.0f));
    };
    node.color = {channel(from.r, to.r), channel(from.g, to.g), channel(from.b, to.b)};
  }
  Color3B from, to;
};

struct Animate final : TimedOf<Animate> {
  // The base class is set up first and still reads `shown`; only then is it moved into the member.
  explicit Animate(AnimationRef shown)
      : TimedOf(shown ? shown->delay * float(shown->frames.size()) : 0), animation(std::move(shown)) {}
  void begin(Node& node) override {
    frame = -1;
    sprite = dynamic_cast<Sprite*>(&node);
  }
  void at(Node&, float share) override {
    if (!animation || animation->frames.empty() || !sprite) return;
    // With four frames a share of 0.5 gives frame 2. A share of 1 would give 4, so the clamp holds
    // it at 3, the last.
    const int count = int(animation->frames.size()), now = std::clamp(int(share * float(count)), 0, count - 1);
    if (now != frame) sprite->setPicture(animation->frames[size_t(frame = now)]);
  }
  AnimationRef animation;
  Sprite* sprite = nullptr;
  int frame = -1;
};

struct Progress final : TimedOf<Progress> {
  Progress(float seconds, float to) : TimedOf(seconds), to(to) {}
  void begin(Node& node) override {
    // Null on any other node: nothing changes then, but the step still takes its time.
    timer = dynamic_cast<ProgressTimer*>(&node);
    if (timer) from = timer->percent();
  }
  void at(Node&, float share) override {
    if (timer) timer->setPercent(mix(from, to, share));
  }
  ProgressTimer* timer = nullptr;
  float from = 0, to;
};

// ---- eases

// Around one timed change the curve may overshoot; around a sequence it bends the sequence's time.
struct Ease final : TimedOf<Ease> {
  using Curve = float (*)(float share, float option);

  Ease(Action what, Curve curve, float option)
      : TimedOf(what.length()), inner(std::move(what)), curve(curve), option(option) {}
  void begin(Node& node) override {
    given = 0;
    inner.step->start(node);
    // Looked up at every start, because a copied ease carries a pointer into the original's inner
    // step until then.
    change = dynamic_cast<Timed*>(inner.step.get());
    // An inner ease around a sequence has no `change` for its at() to pass the share to, so it is
    // advanced by time like a sequence. It shows only after the inner start, which sets that
    // pointer.
    if (const auto* ease = dynamic_cast<Ease*>(change); ease && !ease->change) change = nullptr;
  }
  float advance(Play& play, float by) override {
    // A single timed change is driven through its at() alone; its own advance() is not called.
    if (change) return TimedOf::advance(play, by);
    elapsed += by;
    const bool over = elapsed >= seconds;
    // How far the inner time should be by now. For easeInOut at rate 2 around 2 seconds, 0.5
    // seconds make a share of 0.25, bent to 0.125, so the inner time is 0.25. At the end a spare
    // second keeps rounding from leaving the last step unfinished. A length of 0 is over at once
    // and never divides.
    const float until = over ? seconds + 1 : curve(elapsed / seconds, option) * seconds;
    // Inner time can't run back: where the curve dips, as backIn does at first, the sequence waits
    // until the curve has passed `given` again.
    if (until > given) {
      const float left = inner.step->advance(play, until - given);
      given = until;
      if (play.stopped) return Running;
      // What the inner step leaves is bent time and may include the spare second, so the rest
      // comes from the ease's own clock.
      if (left != Running) return std::max(elapsed - seconds, 0.0f);
    }
    return Running;
  }
  // The end is exactly 1 whatever the curve says: expoOutCurve(1) is only 1 - 1/1024.
  void at(Node& node, float share) override { change->at(node, share == 1 ? 1 : curve(share, option)); }
  void stop(Node& node) override { inner.step->stop(node); }

  Action inner;
  Curve curve;
  float option, given = 0;
  Timed* change = nullptr;
};

constexpr float overshoot = 1.70158f;
// Dips below 0 before it rises, to about -0.1 at 0.4. backOutCurve() is its mirror image and
// passes 1, with about 1.1 at 0.6.
float backInCurve(float t, float) { return t * t * ((overshoot + 1) * t - overshoot); }
float backOutCurve(float t, float) { return 1 - backInCurve(1 - t, 0); }
float backInOutCurve(float t, float) {
  constexpr float more = overshoot * 1.525f;
  const auto half = [](float u) { return u * u * ((more + 1) * u - more) / 2; };
  return t < 0.5f ? half(2 * t) : 1 - half(2 - 2 * t);
}
float sineInCurve(float t, float) { return 1 - std::cos(t * float(M_PI) / 2); }
float sineOutCurve(float t, float) { return std::sin(t * float(M_PI) / 2); }
float sineInOutCurve(float t, float) { return (1 - std::cos(t * float(M_PI))) / 2; }
float bounceOutCurve(float t, float) {
  // Pieces of one parabola that meet at 1, each with a higher low point than the last: 0, 0.75,
  // 0.9375, 0.984375.
  const auto arc = [](float u, float low) { return 7.5625f * u * u + low; };
  if (t < 1 / 2.75f) return arc(t, 0);
  if (t < 2 / 2.75f) return arc(t - 1.5f / 2.75f, 0.75f);
  if (t < 2.5f / 2.75f) return arc(t - 2.25f / 2.75f, 0.9375f);
  return arc(t - 2.625f / 2.75f, 0.984375f);
}
float circularOutCurve(float t, float) { return std::sqrt(1 - (t - 1) * (t - 1)); }
// Without the case for 0 the change would begin with a small jump of 1/1024.
float expoInCurve(float t, float) { return t == 0 ? 0 : std::pow(2.0f, 10 * (t - 1)); }
float expoOutCurve(float t, float) { return 1 - std::pow(2.0f, -10 * t); }
// The only curve here that uses its option. A higher rate makes start and end slower and the
// middle faster.
float easeInOutCurve(float t, float rate) {
  return t < 0.5f ? std::pow(2 * t, rate) / 2 : 1 - std::pow(2 - 2 * t, rate) / 2;
}

// Made on first use, so it is also ready for code that runs before main().
std::map<std::string, AnimationRef, std::less<>>& animationCache() {
  static std::map<std::string, AnimationRef, std::less<>> cache;
  return cache;
}

}  // namespace

Action wait(float seconds) { return Wait(seconds); }
Action call(std::function<void()> what) { return Call(std::move(what)); }
Action change(std::function<void(Node&)> what) { return Change(std::move(what)); }
Action inOrder(std::vector<Action> steps) { return InOrder(std::move(steps)); }
Action allAtOnce(std::vector<Action> steps) { return AllAtOnce(std::move(steps)); }
Action repeat(unsigned times, Action what) { return Repeat(times, std::move(what)); }
Action forever(Action what) { return Repeat(Repeat::Endless, std::move(what)); }

Action moveTo(float seconds, Vec2 to) { return MoveTo(seconds, to); }
Action moveBy(float seconds, Vec2 by) { return MoveBy(seconds, by); }
Action jumpTo(float seconds, Vec2 to, float height, int jumps) { return JumpTo(seconds, to, height, jumps); }
Action jumpBy(float seconds, Vec2 by, float height, int jumps) { return JumpBy(seconds, by, height, jumps); }
Action bezierTo(float seconds, Vec2 a, Vec2 b, Vec2 to) { return BezierTo(seconds, a, b, to); }
Action splineBy(float seconds, std::vector<Vec2> points, float tension) {
  return SplineBy(seconds, std::move(points), tension);
}
Action scaleTo(float seconds, Scale to) { return ScaleTo(seconds, to); }
Action rotateTo(float seconds, float degrees) { return Rotate(seconds, degrees, false); }
Action rotateBy(float seconds, float degrees) { return Rotate(seconds, degrees, true); }
Action skewTo(float seconds, Vec2 degrees) { return SkewTo(seconds, degrees); }
Action place(Vec2 at) {
  return change([at](Node& node) { node.position = at; });
}

Action fadeTo(float seconds, int opacity) { return FadeTo(seconds, opacity); }
Action fadeIn(float seconds) { return FadeTo(seconds, 255); }
Action fadeOut(float seconds) { return FadeTo(seconds, 0); }
Action tintTo(float seconds, Color3B to) { return TintTo(seconds, to); }
Action show() {
  return change([](Node& node) { node.visible = true; });
}
Action hide() {
  return change([](Node& node) { node.visible = false; });
}
// If the removal drops the running action, the containers stop there and later steps of a sequence
// don't run.
Action removeSelf() {
  return change([](Node& node) { node.remove(); });
}

AnimationRef makeAnimation(const std::string& form, int first, int last, float delay) {
  auto animation = std::make_shared<Animation>();
  animation->delay = delay;
  // Both ends count: 1 to 3 gives three frames, which at a delay of 0.1 last 0.3 seconds. With
  // `last` below `first` there are none. `form` needs one place for an int.
  for (int i = first; i <= last; ++i) animation->frames.push_back(format(form.c_str(), i));
  return animation;
}

// Replaces an older animation of that name; actions that hold the old one go on with it.
void animations::add(const std::string& name, AnimationRef animation) { animationCache()[name] = std::move(animation); }
AnimationRef animations::get(const std::string& name) {
  const auto found = animationCache().find(name);
  return found == animationCache().end() ? nullptr : found->second;
}
void animations::remove(const std::string& name) { animationCache().erase(name); }
Action animate(AnimationRef animation) { return Animate(std::move(animation)); }

Action progressTo(float seconds, float percent) { return Progress(seconds, percent); }

Action backIn(Action a) { return Ease(std::move(a), backInCurve, 0); }
Action backOut(Action a) { return Ease(std::move(a), backOutCurve, 0); }
Action backInOut(Action a) { return Ease(std::move(a), backInOutCurve, 0); }
Action sineIn(Action a) { return Ease(std::move(a), sineInCurve, 0); }
Action sineOut(Action a) { return Ease(std::move(a), sineOutCurve, 0); }
Action sineInOut(Action a) { return Ease(std::move(a), sineInOutCurve, 0); }
Action bounceOut(Action a) { return Ease(std::move(a), bounceOutCurve, 0); }
Action circularOut(Action a) { return Ease(std::move(a), circularOutCurve, 0); }
Action expoIn(Action a) { return Ease(std::move(a), expoInCurve, 0); }
Action expoOut(Action a) { return Ease(std::move(a), expoOutCurve, 0); }
Action easeInOut(Action a, float rate) { return Ease(std::move(a), easeInOutCurve, rate); }
