/*
 * Simulates and draws particles, and the fading trail behind a moving node. A particle system
 * takes its settings from a built-in preset, then from its file if there is one. update() only
 * adds up time; the particles themselves move in catchUp(), which runs when they are drawn,
 * counted or told to stop. The streak instead records its world position on each update. Both hand
 * their shapes to the Painter in the node's own space, with colours of their own.
 */
#include "engine/particles.h"

#include <algorithm>
#include <cmath>

#include "engine/art/artwork.h"
#include "engine/embedded.h"
#include "engine/files.h"
#include "engine/painter.h"
#include "engine/plist.h"

namespace {

// What a system looks like as long as its file is missing: the first word that its name holds decides.
struct Preset {
  std::string_view word;
  int total;
  float duration, life, angle, angleVar, speed, startSize, endSize;
  Vec2 positionVar, gravity;
  Color4B start, end;
  bool glow = false, grouped = true, colourful = false;
};
// Any negative duration means without end, as update() compares only those from zero up.
constexpr float always = -1;
constexpr Color4B white{255, 255, 255, 230}, gold{255, 214, 110}, clear{255, 255, 255, 0}, goldEnd{255, 150, 40, 0};
// The order matters: the first row whose word occurs in the name wins, upper and lower case being
// different. lookLike() uses the result unchecked, so every name has to match some row.
constexpr Preset presets[] = {
    {"Snow", 70, always, 12, 262, 12, 70, 8, 6, {760, 20}, {}, white, {255, 255, 255, 120}},
    {"Tail", 40, always, 0.6f, 90, 180, 16, 18, 3, {6, 6}, {0, -30}, gold, goldEnd, true, false},
    {"Steam", 14, always, 1.6f, 90, 14, 34, 14, 34, {16, 4}, {}, {255, 255, 255, 70}, clear},
    {"Smoke", 16, always, 1.4f, 90, 18, 40, 16, 40, {14, 4}, {}, {190, 190, 200, 90}, {150, 150, 160, 0}},
    {"Burn", 22, always, 1.3f, 90, 14, 56, 16, 46, {12, 4}, {}, {150, 142, 150, 170}, {70, 62, 70, 0}},
    {"Bubble", 16, always, 0.7f, 90, 20, 12, 5, 9, {26, 12}, {}, {255, 246, 214, 170}, {255, 246, 214, 0}},
    {"Oil", 16, always, 0.7f, 90, 20, 12, 5, 9, {26, 12}, {}, {255, 236, 180, 170}, {255, 236, 180, 0}},
    {"Pour", 16, always, 0.4f, 270, 6, 90, 8, 6, {3, 2}, {0, -200}, white, {255, 255, 255, 120}},
    {"Fire", 22, always, 0.6f, 90, 16, 60, 18, 4, {16, 3}, {}, {255, 190, 70, 220}, {255, 70, 20, 0}, true},
    {"Grill", 14, always, 0.8f, 90, 20, 50, 6, 2, {30, 4}, {}, {255, 170, 60, 230}, {255, 80, 20, 0}, true},
    {"Music", 6, always, 1.6f, 90, 30, 40, 14, 8, {10, 4}, {}, {255, 240, 200, 230}, clear},
    {"ComParticle",
     90,
     1.2f,
     2.6f,
     67,
     27,
     620,
     11,
     8,
     {10, 10},
     {0, -330},
     white,
     {255, 255, 255, 160},
     false,
     true,
     true},
    {"Blast", 36, 0.15f, 0.8f, 90, 180, 210, 16, 4, {8, 8}, {0, -60}, gold, goldEnd, true},
    {"GiftOpen", 36, 0.2f, 0.9f, 90, 90, 240, 16, 4, {12, 8}, {0, -180}, gold, goldEnd, true},
    {"Add", 20, 0.2f, 0.6f, 90, 180, 110, 14, 3, {8, 8}, {}, gold, goldEnd, true},
    {"Unlock", 36, 0.4f, 0.9f, 90, 180, 130, 16, 4, {20, 20}, {}, gold, goldEnd, true},
    {"upPart", 36, 0.4f, 0.9f, 90, 180, 130, 16, 4, {20, 20}, {}, gold, goldEnd, true},
    {"Claim", 36, 0.3f, 0.9f, 90, 180, 150, 16, 4, {20, 20}, {}, gold, goldEnd, true},
    {"Splash", 14, 0.2f, 0.5f, 90, 50, 90, 8, 4, {10, 2}, {0, -260}, white, clear},
    {"Flies", 10, always, 2.5f, 90, 180, 14, 7, 4, {30, 24}, {}, gold, goldEnd, true},
    {"", 14, always, 0.9f, 90, 180, 26, 11, 2, {26, 20}, {}, gold, goldEnd, true},
};

constexpr Color3B confetti[] = {{238, 82, 83}, {254, 202, 87}, {72, 199, 142}, {84, 160, 255}, {200, 120, 240}};

uint8_t between(uint8_t from, uint8_t to, float share) { return uint8_t(float(from) + float(to - from) * share); }

Color4B between(Color4B from, Color4B to, float share) {
  return {between(from.r, to.r, share), between(from.g, to.g, share), between(from.b, to.b, share),
          between(from.a, to.a, share)};
}

// Treats 255 as one: 128 times 255 stays 128, and 128 times 128 gives 64.
uint8_t times(int a, int b) { return uint8_t(a * b / 255); }

// Editors store the picture in the file itself, or beside it.
std::string pictureIn(const Plist& file, std::string_view plist) {
  const std::string name = file["textureFileName"].text, inside = std::string(plist) + '/' + name;
  // The picture is looked up under the file's name joined with its own, so equal picture names in
  // different files don't collide. Once decoded, the embedded data is held under that name and
  // found here next time.
  if (pictures::exists(inside)) return inside;
  if (const std::string& text = file["textureImageData"].text; !text.empty()) {
    pictures::hold(inside, Surface::decode(embedded(text)));
    if (pictures::exists(inside)) return inside;
  }
  if (name.empty() || !pictures::isStandIn(name)) return name;
  files::blame(plist, ("has no picture " + name).c_str());
  return "";
}

}  // namespace

// The dice are seeded from the name, so systems of one name start from the same seed.
ParticleSystem::ParticleSystem(std::string_view plist)
    : plist_(plist), dice_{uint32_t(std::hash<std::string_view>()(plist))} {
  lookLike(plist);
  if (!files::find(plist).empty() && !read(plist)) {
    files::blame(plist, "has particles that can't be");
    // read() writes into the fields as it goes, so a file that is refused halfway has left its
    // traces. The preset is applied again to wipe them out.
    lookLike(plist);
  }
  updateEveryFrame();
}

void ParticleSystem::lookLike(std::string_view name) {
  const Preset& p = *std::find_if(std::begin(presets), std::end(presets),
                                  [&](const Preset& preset) { return name.find(preset.word) != name.npos; });
  total = p.total;
  duration = p.duration;
  life = p.life;
  lifeVar = p.life * 0.3f;
  angle = p.angle;
  angleVar = p.angleVar;
  speed = p.speed;
  speedVar = p.speed * 0.4f;
  startSize = p.startSize;
  endSize = p.endSize;
  positionVar = p.positionVar;
  gravity = p.gravity;
  startColor = p.start;
  endColor = p.end;
  glow = p.glow;
  grouped = p.grouped;
  colourful = p.colourful;
}

bool ParticleSystem::read(std::string_view name) {
  const Plist file = Plist::load(name);
  const auto take = [&](const char* key, float& value) {
    // A key that the file lacks leaves the preset's value in place.
    if (!file[key].empty()) value = file[key].asFloat();
  };
  float most = float(total);
  take("maxParticles", most);
  take("duration", duration);
  take("particleLifespan", life);
  take("particleLifespanVariance", lifeVar);
  take("angle", angle);
  take("angleVariance", angleVar);
  take("speed", speed);
  take("speedVariance", speedVar);
  take("startParticleSize", startSize);
  // A mark for "not given": without the key, or with a negative size, particles keep the size that
  // they start with.
  endSize = -1;
  take("finishParticleSize", endSize);
  if (endSize < 0) endSize = startSize;
  take("sourcePositionVariancex", positionVar.x);
  take("sourcePositionVariancey", positionVar.y);
  take("gravityx", gravity.x);
  take("gravityy", gravity.y);
  constexpr float shortest = 0.01f, longest = 100, fastest = 1e5f;
  for (const float each : {most, duration, angle, angleVar, speed, speedVar, startSize, endSize, positionVar.x,
                           positionVar.y, gravity.x, gravity.y})
    if (!(std::abs(each) <= fastest)) return false;
  // The upper limit bounds the work of catchUp(), which may replay a whole lifetime: 100 seconds
  // are 3000 steps. The lower one keeps divisions by life away from zero.
  if (!(life >= shortest && lifeVar >= 0 && life + lifeVar <= longest)) return false;
  total = std::clamp(int(most), 0, 2000);
  const auto colour = [&](const std::string& start, Color4B& value) {
    const auto part = [&](const char* which, uint8_t old) {
      const Plist& share = file[start + which];
      // Files give shares from 0 to 1: 0.5 becomes 127.
      return share.empty() ? old : uint8_t(std::clamp(share.asFloat(), 0.0f, 1.0f) * 255);
    };
    value = {part("Red", value.r), part("Green", value.g), part("Blue", value.b), part("Alpha", value.a)};
  };
  colour("startColor", startColor);
  colour("finishColor", endColor);
  colourful = false;
  texture = pictureIn(file, name);
  // In OpenGL's numbering 1 is the factor one: what lies below is kept in full and the particle is
  // added to it.
  glow = file["blendFuncDestination"].asInt() == 1;
  return true;
}

void ParticleSystem::restart() {
  particles_.clear();
  emitting_ = true;
  // Time still owed is dropped as well, or else the new run would begin with a stretch of the old
  // one.
  emitted_ = running_ = owed_ = 0;
}

void ParticleSystem::stopEmission() {
  // The time owed so far was spent emitting, so it has to be played out before the flag changes.
  if (emitting_) catchUp();
  emitting_ = false;
}

int ParticleSystem::alive() {
  catchUp();
  return int(particles_.size());
}

void ParticleSystem::update(float seconds) {
  // A system that isn't drawn costs no more than this sum.
  owed_ += seconds;
  running_ += seconds;
  if (duration >= 0 && emitting_ && running_ >= duration) stopEmission();
}

void ParticleSystem::catchUp() {
  // Grouped particles live in the node's space and move along with it. The others live in world
  // space, so they stay behind when the node moves on.
  const Vec2 source = grouped ? Vec2{} : toWorld(size().centre());
  const float longest = life + lifeVar;
  // After ten seconds out of sight, a system whose particles live 1.3 seconds at most replays only
  // the last 1.3. If it no longer emits, there is nothing left to replay.
  if (owed_ > longest) {  // nobody is left of those before
    particles_.clear();
    owed_ = emitting_ ? longest : 0;
  }
  constexpr float step = 1 / 30.0f;
  // Steps of at most a thirtieth of a second keep paths and emission much the same at any frame
  // rate; the last one takes whatever remains.
  for (; owed_ > 1e-4f; owed_ -= step) move(std::min(owed_, step), source);
  owed_ = 0;
}

void ParticleSystem::move(float seconds, Vec2 source) {
  for (Particle& p : particles_) {
    p.left -= seconds;
    p.speed += gravity * seconds;
    p.at += p.speed * seconds;
  }
  std::erase_if(particles_, [](const Particle& p) { return p.left <= 0; });
  if (!emitting_ || total <= 0 || life <= 0) return;
  // A burst sends out all of them within its time.
  const float span = duration > 0 ? std::min(duration, life) : life;
  // emitted_ carries fractions from step to step. A burst of 36 within 0.15 seconds sends out 8 in
  // each full step.
  for (emitted_ = std::min(emitted_ + seconds * float(total) / span, float(total)); emitted_ >= 1; emitted_ -= 1) {
    // When the system is full, the particle is dropped, not postponed: `continue` still counts it
    // off.
    if (int(particles_.size()) >= total) continue;
    // The floor keeps large variances from giving lifetimes at or below zero, since draw() divides
    // by them.
    const float lasts = std::max(0.05f, life + vary(lifeVar));
    const float way = (angle + vary(angleVar)) * float(M_PI) / 180, fast = speed + vary(speedVar);
    const Vec2 at = source + Vec2{vary(positionVar.x), vary(positionVar.y)};
    const Color3B own = colourful ? confetti[size_t(dice_.roll(0, float(std::size(confetti))))] : Color3B{};
    particles_.push_back({at, Vec2{std::cos(way), std::sin(way)} * fast, lasts, lasts, own});
  }
}

void ParticleSystem::draw(Painter& painter) {
  catchUp();
  // A system without a texture name passes null, for which the painter has its soft round dot.
  const Picture* picture = texture.empty() ? nullptr : pictures::find(texture);
  const Affine toOwn = grouped ? Affine{} : toWorldTransform().inverse();
  // The painter applies the node's transform, so world positions are taken back to its space
  // first, and sizes too. At a node scale of 2 `shrunk` is 0.5, and an ungrouped particle keeps
  // its size in the world.
  const float shrunk = grouped ? 1 : Vec2{toOwn.a, toOwn.b}.length();
  for (const Particle& p : particles_) {
    const float age = 1 - p.left / p.life;
    Color4B c = between(startColor, endColor, age);
    // The colour over the particle's age, the node's colour and the particle's own are multiplied;
    // the node's opacity acts on alpha alone.
    c = {times(times(c.r, color.r), p.colour.r), times(times(c.g, color.g), p.colour.g),
         times(times(c.b, color.b), p.colour.b), times(c.a, std::clamp(opacity, 0, 255))};
    painter.dot(picture, toOwn(p.at), (startSize + (endSize - startSize) * age) * shrunk, c, glow);
  }
}

MotionStreak::MotionStreak(float fadeSeconds, float width, Color3B colour) : fade_(fadeSeconds), width_(width) {
  color = colour;
  updateEveryFrame();
}

void MotionStreak::update(float seconds) {
  if (!visible) return points_.clear();  // or else it would reach from there to where it shows again
  for (Point& point : points_) point.left -= seconds;
  std::erase_if(points_, [](const Point& point) { return point.left <= 0; });
  const Vec2 now = worldPosition();
  constexpr float segment = 2;
  // Points are added at the end, so the oldest comes first. One is added only after a move of two
  // units, so a node at rest adds none and its trail fades away.
  if (points_.empty() || points_.back().at.distance(now) >= segment) points_.push_back({now, fade_});
}

// A beam, brightest along its middle and pointed at its end.
void MotionStreak::draw(Painter& painter) {
  const Affine toOwn = toWorldTransform().inverse();
  // The beam is drawn as two halves that meet along the path, where the light is; their outer
  // edges have an alpha of 0.
  for (const float half : {-0.5f, 0.5f}) {
    std::vector<Painter::Corner> corners;
    for (size_t i = 0; i < points_.size(); ++i) {
      // The direction at a point comes from its two neighbours, and at either end from the point
      // itself and its one neighbour. A lone point has no direction and is skipped, and strip()
      // draws nothing from so few corners.
      const Vec2 way = points_[std::min(i + 1, points_.size() - 1)].at - points_[i > 0 ? i - 1 : 0].at;
      const float length = way.length(), left = points_[i].left / fade_;
      if (length <= 0) continue;
      // The width grows from nothing at the oldest point: the sixth of ten points in a streak 20
      // wide reaches 5 to each side.
      const Vec2 side = Vec2{-way.y, way.x} * (half * width_ * float(i) / float(points_.size()) / length);
      const auto light = uint8_t(200 * left * float(std::clamp(opacity, 0, 255)) / 255);
      corners.push_back({toOwn(points_[i].at), {color.r, color.g, color.b, light}});
      corners.push_back({toOwn(points_[i].at + side), {color.r, color.g, color.b, 0}});
    }
    painter.strip(corners, false);
  }
}
