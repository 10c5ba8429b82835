#pragma once

#include <array>
#include <vector>

#include "core/ui/sprites.h"
#include "engine/node.h"
#include "engine/particles.h"

// Along a curve that swings out to the left of its target, a little differently each time.
Action swing(float seconds, Vec2 from, Vec2 to);

// What flies, sparkles and praises over the play area. All nodes are made with the level and lent out while they run
// an action; an effect that finds none free is left out. Points are in the play area's space.
class Flyers : public Node {
 public:
  void build() override;

  // Both give the seconds of the flight.
  float coins(Vec2 from, Vec2 to);
  float dish(Vec2 from, Vec2 to);
  void servedDish(int recipe, Vec2 from, Vec2 to, bool glittering);
  void like(Vec2 from, Vec2 to);

  void praise(Vec2 at);
  void comboWord(Vec2 at, int combo);
  void candy(Vec2 from, Vec2 bubble);
  void serveSparks(Vec2 from, Vec2 bubble, int slot);
  void celebrate();

  void hideServedDishes();

 private:
  struct Tailed {
    MSSprite* sprite = nullptr;
    ParticleSystem* tail = nullptr;
    MotionStreak* streak = nullptr;
  };
  Node* letters(const std::string& word, Color4B colour, int z);
  void buildPraises();
  void buildComboWords();
  Tailed tailed(const std::string& image, float streakSeconds, float streakWidth);
  bool praiseFrom(int first, Vec2 at);

  std::array<Tailed, 10> coinFlyers;
  std::array<Tailed, 12> servedDishes;  // four customers with three dishes each
  std::array<MSSprite*, 15> dishFlyers{};
  std::array<Tailed, 10> candies;
  std::array<Node*, 12> praises{};  // pictures in English, else labels
  bool secondHalf = false;          // of the praises, in turn
  std::array<std::vector<Node*>, 3> comboWords;
  std::array<std::array<ParticleSystem*, 2>, 4> serveParticles{};
  std::array<ParticleSystem*, 6> bursts{};
};
