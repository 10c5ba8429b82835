#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "engine/chance.h"
#include "engine/node.h"
#include "engine/pictures.h"

// A few moving dots: snow, steam, sparks. Described by a plist file; a missing one gets a look by its name.
class ParticleSystem : public Node {
 public:
  explicit ParticleSystem(std::string_view plist);

  void restart();
  void stopEmission();
  bool emitting() const { return emitting_; }
  int alive();
  void update(float seconds) override;
  void draw(Painter&) override;
  const std::string& plist() const { return plist_; }

  int total = 30;       // most particles at a time
  float duration = -1;  // seconds of emission; -1: endless
  float life = 1, lifeVar = 0.3f;
  float angle = 90, angleVar = 20;  // degrees, counted up from the right
  float speed = 60, speedVar = 20;
  float startSize = 16, endSize = 4;
  Vec2 positionVar, gravity;
  Color4B startColor, endColor{255, 255, 255, 0};
  bool colourful = false;  // confetti: every particle has a colour of its own
  bool grouped = true;     // particles move along with the node
  bool glow = true;
  std::string texture;  // picture of one particle; empty: a soft dot

 private:
  struct Particle {
    Vec2 at, speed;
    float left, life;
    Color3B colour;
  };
  void lookLike(std::string_view name);
  bool read(std::string_view name);  // false: with these numbers nothing would be seen, or no end
  void catchUp();
  void move(float seconds, Vec2 source);
  float vary(float range) { return dice_.roll(-range, range); }

  std::vector<Particle> particles_;
  std::string plist_;
  bool emitting_ = true;
  float emitted_ = 0, running_ = 0;
  float owed_ = 0;  // particles only move when somebody looks
  chance::Dice dice_;
};

// A fading trail behind a moving node.
class MotionStreak : public Node {
 public:
  MotionStreak(float fadeSeconds, float width, Color3B colour);
  void update(float seconds) override;
  void draw(Painter&) override;

 private:
  struct Point {
    Vec2 at;
    float left;
  };
  std::vector<Point> points_;
  float fade_, width_;
};
