#pragma once

#include <functional>
#include <memory>
#include <string>
#include <string_view>
#include <utility>
#include <vector>

#include "engine/action.h"
#include "engine/geometry.h"
#include "engine/touch.h"

class Painter;
struct RunningAction;
struct Schedule;

// Everything on screen. A parent owns its children; nobody else owns a node in the tree.
//
//   auto* plate = kitchen->add<Sprite>(5, 1010, "Plate.png");   // z, tag, constructor arguments
//   plate->position = {300, 200};
//
// A removed node lives on until the end of the frame, so it may remove itself in its own callback.
// What may outlast a node keeps a Watch on it, which then reads null.
class Node {
 public:
  Node();
  virtual ~Node();
  Node(const Node&) = delete;
  Node& operator=(const Node&) = delete;

  virtual void build() {}         // once, when the node has its parent
  virtual void update(float) {}   // see updateEveryFrame
  virtual void draw(Painter&) {}  // this node alone, in its own space

  // ---- looks. None of these passes on to the children, except `visible` and the transform.
  Vec2 position;
  Scale scale;
  float rotation = 0;
  Vec2 skew;
  Vec2 anchor{0.5f, 0.5f};
  bool ignoreAnchor = false;  // the lower left corner stands at `position`; scale and turn still use the anchor
  bool visible = true;
  int opacity = 255;  // exact: 254 and the like are states
  Color3B color;
  float globalZ = 0;  // above everything of a lower one, whatever the tree

  int tag = -1;
  std::string name;

  virtual Size size() const { return size_; }
  virtual void setSize(Size size) { size_ = size; }
  float width() const { return size().width; }
  float height() const { return size().height; }

  // ---- tree
  template <class T = Node, class... Args>
  T* add(int z = 0, int tag = -1, Args&&... args) {
    auto child = std::make_unique<T>(std::forward<Args>(args)...);
    T* node = child.get();
    adopt(std::move(child), z, tag);
    node->build();
    return node;
  }
  void adopt(std::unique_ptr<Node> child, int z = 0, int tag = -1);  // keeps its name; does not build
  std::unique_ptr<Node> detach();       // out of the tree, into your hands; drops its actions and schedules
  void moveUnder(Node* parent, int z);  // keeps position, actions and schedules
  void remove();                        // dies at the end of the frame; at once out of the tree
  void removeChild(int tag);
  void removeChild(std::string_view name);
  void removeChildren();

  Node* parent() const { return parent_; }
  int z() const { return z_; }
  void setZ(int z);                     // goes on top of its equals
  std::vector<Node*> children() const;  // in drawing order; a copy, safe to walk while children come and go
  size_t childCount() const { return children_.size(); }
  template <class T = Node>
  T* child(int tag) const {
    return dynamic_cast<T*>(findChild(tag));
  }  // the first with that tag, if it is a T
  template <class T = Node>
  T* child(std::string_view name) const {
    return dynamic_cast<T*>(findChild(name));
  }
  bool onStage() const { return onStage_; }  // part of the running scene
  bool shown() const;                        // visible with all its parents

  // ---- space
  Affine toParent() const;  // own space -> parent's
  Affine toWorldTransform() const;
  Vec2 toWorld(Vec2 own) const { return toWorldTransform()(own); }
  Vec2 toLocal(Vec2 world) const { return toWorldTransform().inverse()(world); }
  Vec2 worldPosition() const;  // where `position` lies in the world
  virtual Rect box() const;    // own rectangle in the parent's space; children do not count

  // ---- actions. They begin to count once the node is on stage.
  void run(Action action, int tag = -1);
  void stopActions();        // pending steps are dropped, callbacks included
  void stopAction(int tag);  // the first of that tag
  void stopActions(int tag);
  bool hasAction(int tag) const;
  int actionCount() const { return actionCount_; }
  bool idle() const { return actionCount_ == 0; }  // the usual lock against double taps
  bool busy() const;                               // runs an action that will end: a pulse for ever doesn't count

  // ---- calls over time, one pending call per key: asking again replaces it
  void every(float seconds, std::string_view key, std::function<void(float elapsed)> what);
  void once(float seconds, std::string_view key, std::function<void()> what);
  void unschedule(std::string_view key);
  bool scheduled(std::string_view key) const;
  void updateEveryFrame(bool on = true) { updateEvery(0, on); }
  void updateEvery(float seconds, bool on = true);  // calls `update`

  // Freezes the node's present actions, schedules and touch listeners. What starts later runs.
  void pause();
  void resume();

  // ---- input
  TouchListener* onTouch(TouchListener listener);  // lives as long as the node
  KeyListener* onKey(std::function<void(Key)> released);

 private:
  friend struct Stage;
  friend struct Listeners;
  friend class ClippingNode;
  friend class Painter;
  template <class T>
  friend class Watch;

  struct HeardTouch {
    TouchListener listener;
    Node* node;
    bool frozen = false;
  };
  struct HeardKey {
    KeyListener listener;
    Node* node;
  };

  Node* findChild(int tag) const;
  Node* findChild(std::string_view name) const;
  void insert(std::unique_ptr<Node> child);
  std::unique_ptr<Node> release(Node* child);
  void dropEverythingRunning();
  virtual void setOnStage(bool on);
  const std::shared_ptr<Node*>& life() const;

  Size size_;
  Node* parent_ = nullptr;
  std::vector<std::unique_ptr<Node>> children_;
  int z_ = 0;
  int actionCount_ = 0;
  bool onStage_ = false;
  RunningAction* actions_ = nullptr;  // newest first
  std::vector<std::shared_ptr<Schedule>> schedules_;
  std::vector<std::shared_ptr<HeardTouch>> touches_;
  std::vector<std::shared_ptr<HeardKey>> keys_;
  mutable std::shared_ptr<Node*> life_;
};

// Looks at a node without owning it, and reads null once the node is gone.
template <class T = Node>
class Watch {
 public:
  Watch() = default;
  Watch(T* node) : life(node ? node->Node::life() : nullptr) {}
  T* get() const { return life ? static_cast<T*>(*life) : nullptr; }
  T* operator->() const { return get(); }
  T& operator*() const { return *get(); }
  operator T*() const { return get(); }

 private:
  std::shared_ptr<Node*> life;
};

// A screen, popup or panel: its lower left corner stands at its position. It is as large as the canvas.
// Deriving classes answer touches by overriding; listen() switches them on.
class Layer : public Node {
 public:
  Layer();

  void listen(bool swallow, Fingers fingers = Fingers::Each);
  virtual void EnableTouch();
  virtual void DisableTouch();
  void Touch_Method(float seconds);  // off, and on again after that time

 protected:
  virtual bool onTouchesBegan(const Touch&) { return true; }
  virtual void onTouchesMoved(const Touch&) {}
  virtual void onTouchesEnded(const Touch&) {}

  TouchListener* touchListener = nullptr;
};

class Scene : public Layer {};

// A scene that holds one layer of class T.
template <class T, class... Args>
std::unique_ptr<Scene> sceneOf(Args&&... args) {
  auto scene = std::make_unique<Scene>();
  scene->template add<T>(0, -1, std::forward<Args>(args)...);
  return scene;
}
