#pragma once

#include <functional>
#include <map>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "engine/art/moves.h"
#include "engine/node.h"
#include "engine/pictures.h"

// An animated figure with named animations on two tracks. Without its art it is one picture that is bent as it moves.
// How long each animation lasts is told by a small table, because the game waits for them to end.
class Skeleton : public Node {
 public:
  Skeleton(std::string_view skel, std::string_view atlas = {}, float scale = 1);

  void setAnimation(int track, std::string_view animation, bool loop);
  void addAnimation(int track, std::string_view animation, bool loop, float delay = 0);  // after the present ones
  std::string current(int track) const;                                                  // "" when the track is empty
  bool hasQueued(int track) const;
  float duration(std::string_view animation) const;  // 0 for an unknown one

  void setSkin(std::string_view skin);
  const std::string& skin() const { return skin_; }
  void setSlotAlpha(std::string_view slot, float alpha);       // exact name
  void setSlotsAlphaLike(std::string_view part, float alpha);  // every slot whose name holds it
  struct Bone {
    Vec2 world;  // in the skeleton's space
    Scale scale;
    float rotation = 0;
  };
  std::optional<Bone> bone(std::string_view name) const;

  Rect box() const override;  // of the figure; the node itself is a point without size
  void update(float seconds) override;
  void draw(Painter&) override;

  float timeScale = 1;
  std::function<void(int track, const std::string& animation)> finished;  // a pass of an animation ended

 private:
  struct Entry {
    std::string animation;
    bool loop;
    double start;  // seconds after the entry before it began
    double elapsed = 0;
  };
  using Queue = std::vector<Entry>;
  struct Pose;
  static const Pose& poseOf(const std::string& file);
  Rect figure() const;
  void begin(Queue& track, Queue entries);
  const Picture* findLook(const std::string& look) const;
  moves::Stance stance() const;
  Affine bent(const moves::Stance& stance) const;

  std::string file_, skin_;
  const Picture* picture_;
  const Pose& pose_;
  std::map<int, Queue> tracks_;
  const Queue* shown_ = nullptr;  // the track whose animation began last
  const moves::Move* move_ = nullptr;
  moves::Stance before_;           // when it began
  const Picture* look_ = nullptr;  // while it moves so, if it has one of its own
  double age_;                     // a float that counts frames for days comes to a standstill
  bool hidden_ = false;            // all its slots
};
