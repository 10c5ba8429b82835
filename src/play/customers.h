#pragma once

#include <array>

#include "engine/node.h"
#include "engine/skeleton.h"

enum Mood { Calm = 1, Sad, Angry };

// One of the market's six customers. Free while neither `active` nor `walking`.
class Character : public Node {
 public:
  explicit Character(int person);
  void build() override;
  void update(float) override;  // feeds the skeleton, by mood

  void feel(Mood now);
  void cheer();  // served
  void walkIn(int slot, Vec2 to, float seconds, bool fromRight);
  void walkOut();
  bool isFree() const { return !active && !walking; }

  int place = 0;  // the slot it holds
  Mood mood = Calm;
  bool active = false, walking = false;

 private:
  void face(bool left);

  const int person;
  bool cameFromRight = false;
  Skeleton* skeleton = nullptr;
};

// Walks the customers in and out. Six of them share four slots, so a free slot may have to wait for one.
class CustomerLayer : public Node {
 public:
  static constexpr std::array<Vec2, 4> CustomerPOS{{{208, 570}, {417, 570}, {626, 570}, {839, 570}}};
  // How far a slot is from a door, as a share of what it is for the third one.
  static float wayFromDoor(int slot, bool right);

  void build() override;

  int getNextCharacter();  // -1: all are busy
  void createCustomer(int character, int slot, float seconds, bool fromRight);
  void changeCustMood(int slot, Mood mood);
  void cheer(int slot);
  void CustomerOut(int slot);

 private:
  Character* standingAt(int slot) const;

  std::array<Character*, 6> characters{};
  std::array<int, 6> order{};  // in which they come
  size_t cursor = 0;
};
