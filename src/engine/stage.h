#pragma once

#include <memory>
#include <string>
#include <vector>

#include "engine/node.h"

// What runs: the actions and pending calls of all nodes, and the nodes that die at the end of the frame.

struct RunningAction {
  std::unique_ptr<Step> step;
  Play play;
  RunningAction* next;  // of the same node
  int tag;
  bool begun = false, frozen = false;
};

struct Schedule {
  Node* node;  // null: cancelled
  std::string key;
  std::function<void(float)> what;
  float interval, elapsed = 0;
  bool once, frozen = false;
};

struct Stage {
  std::vector<std::unique_ptr<RunningAction>> actions;
  std::vector<std::shared_ptr<Schedule>> schedules;
  std::vector<std::unique_ptr<Node>> leaving;

  void stepActions(float seconds);
  void stepSchedules(float seconds);
  void bury();  // destroys what left the tree

  static void unlink(RunningAction& action);
  static Stage& get();
};

// Who hears a touch or a key: all listeners of a tree, topmost first.
struct Listeners {
  using HeardTouch = Node::HeardTouch;
  using HeardKey = Node::HeardKey;

  static std::vector<std::weak_ptr<HeardTouch>> ofTouches(const Node& root);
  static std::vector<std::weak_ptr<HeardKey>> ofKeys(const Node& root);
  static void enter(Scene& scene, bool onStage) { scene.setOnStage(onStage); }
};
