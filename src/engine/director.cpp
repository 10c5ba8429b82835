/*
 * Runs one scene at a time and hands fingers and keys to its listeners. A frame runs the posted
 * calls, steps actions and schedules, changes the scene, buries what has left and commits the
 * store, in this order. A touch is offered along the list of listeners as it begins; those that
 * claim it are remembered with the finger, and they alone hear of its moves and its end. Scenes,
 * fingers and flags share one state, while posted calls have a lock of their own.
 */
#include "engine/director.h"

#include <algorithm>
#include <map>
#include <mutex>

#include "engine/audio.h"
#include "engine/stage.h"
#include "engine/store.h"
#include "engine/widgets.h"

namespace director {

namespace {

struct Finger {
  Touch touch;
  // Weak, so that a listener that goes away while the finger is down simply drops out.
  std::vector<std::weak_ptr<Listeners::HeardTouch>> claimed;
};

struct State {
  Size canvas{1136, 640};
  std::unique_ptr<Scene> scene, next;
  std::map<int, Finger> fingers;
  bool paused = false, ended = false, input = true;
};

State& state() {
  static State& state = *new State;  // never destroyed: somebody may call exit() in the middle of a frame
  return state;
}

std::mutex postLock;
std::vector<std::function<void()>> posted;

void runPosted() {
  std::vector<std::function<void()>> calls;
  {
    std::lock_guard lock(postLock);
    // Taken out under the lock but run without it: a call may post again without a deadlock, and
    // what it posts waits for the next frame.
    calls.swap(posted);
  }
  for (auto& call : calls) call();
}

void enter(std::unique_ptr<Scene> next) {
  State& s = state();
  if (s.scene) {
    Listeners::enter(*s.scene, false);
    Stage::get().leaving.push_back(std::move(s.scene));
  }
  s.scene = std::move(next);
  if (s.scene) Listeners::enter(*s.scene, true);
}

bool hears(const Listeners::HeardTouch& heard) {
  return heard.listener.enabled && !heard.frozen && heard.node->onStage();
}

// A button or a list has only its place, but a screen covers all that lies below it.
bool covers(const Listeners::HeardTouch& heard) {
  return heard.listener.swallow && dynamic_cast<const Layer*>(heard.node);
}

// A listener with `Fingers::Each` takes several fingers at once; another one is busy as long as a
// different finger holds its claim.
bool busyWithAnother(const std::shared_ptr<Listeners::HeardTouch>& heard, int finger) {
  if (heard->listener.fingers == Fingers::Each) return false;
  for (const auto& [id, other] : state().fingers) {
    if (id == finger) continue;
    for (const auto& claimed : other.claimed)
      if (claimed.lock() == heard) return true;
  }
  return false;
}

// By a screen that came while the finger was down.
bool isCovered(const Listeners::HeardTouch& heard) {
  for (const auto& weak : Listeners::ofTouches(*state().scene)) {
    const auto above = weak.lock();
    if (above.get() == &heard) return false;
    if (hears(*above) && covers(*above)) return true;
  }
  return false;
}

// Tells everybody who claimed the touch.
void tell(Finger& finger, std::function<void(const Touch&)> TouchListener::*what) {
  // Copies, because a callback may let go of this very finger, as `pause` does, and so erase its
  // entry in the map.
  const auto claimed = finger.claimed;
  const Touch touch = finger.touch;
  for (const auto& weak : claimed) {
    const auto heard = weak.lock();
    if (!heard || !hears(*heard)) continue;
    const auto told = what == &TouchListener::ended && isCovered(*heard) ? &TouchListener::cancelled : what;
    if (heard->listener.*told) (heard->listener.*told)(touch);
  }
}

// The finger leaves the map before anybody is told, so a callback that cancels it again finds
// nothing and no second end is heard. With input off it is forgotten all the same, but untold; the
// loop in `pause` relies on the entry being gone.
void letGo(int id, std::function<void(const Touch&)> TouchListener::*what) {
  const auto found = state().fingers.find(id);
  if (found == state().fingers.end()) return;
  Finger finger = std::move(found->second);
  state().fingers.erase(found);
  if (state().input) tell(finger, what);
}

}  // namespace

Size canvas() { return state().canvas; }
void setCanvas(Size size) { state().canvas = size; }
Scene* scene() { return state().scene.get(); }

// While a scene runs, the new one waits for the end of the frame; a second call before then takes
// its place, and the first one is never entered.
void replace(std::unique_ptr<Scene> next) {
  if (state().scene)
    state().next = std::move(next);
  else
    enter(std::move(next));
}

void frame(float seconds) {
  runPosted();
  // A pause holds back only actions and schedules: posted calls, a waiting scene and the store
  // still get their turn.
  if (!state().paused) {
    Stage::get().stepActions(seconds);
    Stage::get().stepSchedules(seconds);
  }
  if (state().next) enter(std::move(state().next));
  Stage::get().bury();
  store::commit();
}

void pause() {
  while (!state().fingers.empty()) touchCancelled(state().fingers.begin()->first);  // their end may never be told
  state().paused = true;
  audio::mute(true);
}
void resume() {
  state().paused = false;
  audio::mute(false);
}
bool paused() { return state().paused; }
void end() { state().ended = true; }
bool ended() { return state().ended; }

void post(std::function<void()> what) {
  std::lock_guard lock(postLock);
  posted.push_back(std::move(what));
}

void reset() {
  State& s = state();
  s.fingers.clear();
  s.next.reset();
  enter(nullptr);
  Stage::get().bury();
  Stage::get().actions.clear();
  Stage::get().schedules.clear();
  {
    std::lock_guard lock(postLock);
    posted.clear();
  }
  resume();
  s.ended = false;
  s.input = true;
}

void touchBegan(int id, Vec2 at) {
  touchCancelled(id);  // of a finger whose end got lost
  if (!state().input || !state().scene) return;
  Finger& finger = state().fingers[id] = Finger{{id, at, at, at}, {}};
  const Touch touch = finger.touch;
  for (const auto& weak : Listeners::ofTouches(*state().scene)) {
    const auto heard = weak.lock();
    if (!heard || !hears(*heard) || !heard->listener.began) continue;
    if (busyWithAnother(heard, id)) {
      // A busy listener takes no second finger, but a screen, or a swallowing node under the
      // finger, still keeps it from those further on.
      if (covers(*heard) || (heard->listener.swallow && fingerOn(*heard->node, at))) return;
      continue;
    }
    if (!heard->listener.began(touch)) continue;
    // The callback may have let go of the finger itself; then there is nothing left to claim, and
    // the listeners further on are not asked.
    const auto still = state().fingers.find(id);
    if (still == state().fingers.end()) return;
    still->second.claimed.push_back(weak);
    if (heard->listener.swallow) return;
  }
}

const Node* topScreen() {
  if (!state().scene) return nullptr;
  for (const auto& weak : Listeners::ofTouches(*state().scene))
    if (const auto heard = weak.lock(); hears(*heard) && covers(*heard)) return heard->node;
  return nullptr;
}

void touchMoved(int id, Vec2 at) {
  const auto found = state().fingers.find(id);
  if (found == state().fingers.end()) return;
  Touch& touch = found->second.touch;
  touch.previous = touch.location;
  touch.location = at;
  if (state().input) tell(found->second, &TouchListener::moved);
}

void touchEnded(int id, Vec2 at) {
  const auto found = state().fingers.find(id);
  if (found == state().fingers.end()) return;
  Touch& touch = found->second.touch;
  touch.previous = touch.location;
  touch.location = at;
  letGo(id, &TouchListener::ended);
}

void touchCancelled(int id) { letGo(id, &TouchListener::cancelled); }

void keyReleased(Key key) {
  if (!state().input || !state().scene) return;
  for (const auto& weak : Listeners::ofKeys(*state().scene)) {
    const auto heard = weak.lock();
    if (heard && heard->listener.enabled && heard->node->onStage()) heard->listener.released(key);
  }
}

void setInputEnabled(bool on) { state().input = on; }

}  // namespace director
