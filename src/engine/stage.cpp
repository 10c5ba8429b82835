/*
 * Advances the actions and scheduled calls of the nodes, destroys nodes that left the tree, and
 * lists listeners for input. The Stage owns the running actions, while each node links its own in
 * a list. Callbacks may add or cancel entries in the middle of a pass, so cancelled ones are just
 * marked and are erased once the loop is through.
 */
#include "engine/stage.h"

#include <algorithm>
#include <utility>

Stage& Stage::get() {
  static Stage stage;
  return stage;
}

void Stage::unlink(RunningAction& action) {
  Node& node = action.play.node;
  // Walks the links themselves rather than the actions, so the first one needs no special case. An
  // action that isn't in the list leaves the count alone.
  RunningAction** link = &node.actions_;
  while (*link && *link != &action) link = &(*link)->next;
  if (!*link) return;
  *link = action.next;
  --node.actionCount_;
}

// Actions that start during the pass wait for the next one: their clock begins now, with nothing elapsed.
void Stage::stepActions(float seconds) {
  const size_t count = actions.size();
  size_t kept = 0;
  for (size_t i = 0; i < count; ++i) {
    // A reference to the action itself, which holds even when new actions make the vector
    // reallocate.
    RunningAction& action = *actions[i];
    // Frozen actions and those of nodes off stage are kept but get no time.
    if (!action.play.stopped && !action.frozen && action.play.node.onStage_) {
      if (!action.begun) {
        action.begun = true;
        action.step->start(action.play.node);
      }
      const float left = action.step->advance(action.play, seconds);
      if (!action.play.stopped && left != Step::Running) {
        unlink(action);
        action.play.stopped = true;
      }
    }
    if (action.play.stopped) continue;
    // A swap destroys nothing during the loop. With B stopped, A B C becomes A C B, and the erase
    // below removes B; actions added meanwhile lie beyond count and stay.
    if (kept != i) std::swap(actions[kept], actions[i]);
    ++kept;
  }
  actions.erase(actions.begin() + kept, actions.begin() + count);
}

void Stage::stepSchedules(float seconds) {
  const size_t count = schedules.size();
  for (size_t i = 0; i < count; ++i) {
    // This copy keeps the call alive while it runs, even if it cancels itself or the vector
    // reallocates.
    const std::shared_ptr<Schedule> call = schedules[i];
    if (!call->node || call->frozen || !call->node->onStage_) continue;
    call->elapsed += seconds;
    // Summed frame times can fall just short of the interval through rounding.
    constexpr float hair = 1e-5f;
    if (call->elapsed + hair < call->interval) continue;
    if (call->once) {
      const float elapsed = call->elapsed;
      // Unscheduled first, so that the callback can schedule the same key again.
      call->node->unschedule(call->key);
      call->what(elapsed);
    } else if (call->interval <= 0) {
      const float elapsed = call->elapsed;
      call->elapsed = 0;
      call->what(elapsed);
    } else {
      // After a slow frame short intervals catch up, but only by a few calls.
      int calls = 0;
      while (call->node && !call->frozen && call->elapsed + hair >= call->interval) {
        // With interval 0.1 and 1 second elapsed, the fourth call sets the rest to 0.1, the next
        // line makes it 0, and the remaining time is dropped.
        if (++calls == 4) call->elapsed = call->interval;
        call->elapsed -= call->interval;
        call->what(call->interval);
      }
    }
  }
  std::erase_if(schedules, [](const auto& call) { return !call->node; });
}

void Stage::bury() {
  while (!leaving.empty()) {
    // Destructors may put more nodes into leaving, so it is emptied first and the loop goes round
    // until nothing new arrives.
    const auto gone = std::move(leaving);
    leaving.clear();
  }
}

namespace {

template <class T>
using Found = std::vector<std::pair<float, std::weak_ptr<T>>>;  // with the global z

// In drawing order: children with a negative z, the node, the other children.
template <class T, class Children, class Own>
void collect(const Node& node, Children children, Own own, Found<T>& found) {
  // Counts on the children being sorted by z: the first one at 0 or above ends the part behind the
  // node.
  const auto& list = children(node);
  size_t i = 0;
  for (; i < list.size() && list[i]->z() < 0; ++i) collect(*list[i], children, own, found);
  for (const auto& heard : own(node)) found.emplace_back(node.globalZ, heard);
  for (; i < list.size(); ++i) collect(*list[i], children, own, found);
}

template <class T>
std::vector<std::weak_ptr<T>> topmostFirst(Found<T> found) {
  // Stable, so equal global z keeps the drawing order. For a, b, c with 0, 1, 0 this gives a, c,
  // b, and the reversed result is b, c, a.
  std::stable_sort(found.begin(), found.end(), [](const auto& a, const auto& b) { return a.first < b.first; });
  std::vector<std::weak_ptr<T>> order;
  order.reserve(found.size());
  for (size_t i = found.size(); i-- > 0;) order.push_back(std::move(found[i].second));
  return order;
}

}  // namespace

std::vector<std::weak_ptr<Listeners::HeardTouch>> Listeners::ofTouches(const Node& root) {
  Found<HeardTouch> found;
  collect(
      root, [](const Node& node) -> auto& { return node.children_; },
      [](const Node& node) -> auto& { return node.touches_; }, found);
  return topmostFirst(std::move(found));
}

std::vector<std::weak_ptr<Listeners::HeardKey>> Listeners::ofKeys(const Node& root) {
  Found<HeardKey> found;
  collect(
      root, [](const Node& node) -> auto& { return node.children_; },
      [](const Node& node) -> auto& { return node.keys_; }, found);
  return topmostFirst(std::move(found));
}
