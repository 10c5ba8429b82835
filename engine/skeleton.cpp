/*
 * Plays animations by time alone: each track has a queue whose front entry is the current one, and
 * any named animation counts as one second long. setAnimation() replaces a track's queue and
 * addAnimation() extends it; update() then advances the front entries, moves on to queued ones and
 * reports finished passes.
 */
#include "engine/skeleton.h"

#include <algorithm>

Skeleton::Skeleton(std::string_view skel, std::string_view, float scale) : file_(skel) {
  anchor = {};
  this->scale = scale;
  updateEveryFrame();
}

void Skeleton::setAnimation(int track, std::string_view animation, bool loop) {
  tracks_[track] = {{std::string(animation), loop, 0, 0}};
}

void Skeleton::addAnimation(int track, std::string_view animation, bool loop, float delay) {
  tracks_[track].push_back({std::string(animation), loop, delay, 0});
}

void Skeleton::clearTrack(int track) { tracks_.erase(track); }

std::string Skeleton::current(int track) const {
  const auto found = tracks_.find(track);
  return found == tracks_.end() || found->second.empty() ? "" : found->second.front().animation;
}

bool Skeleton::hasQueued(int track) const {
  const auto found = tracks_.find(track);
  return found != tracks_.end() && found->second.size() > 1;
}

float Skeleton::duration(std::string_view animation) const { return animation.empty() ? 0 : 1; }

void Skeleton::setSkin(std::string_view skin) { skin_ = skin; }
void Skeleton::setToSetupPose() { slotAlpha_.clear(); }
void Skeleton::setSlotAlpha(std::string_view slot, float alpha) {
  slotAlpha_.insert_or_assign(std::string(slot), alpha);
}
void Skeleton::setSlotsAlphaLike(std::string_view, float) {}
const Skeleton::Bone* Skeleton::bone(std::string_view) const { return nullptr; }

void Skeleton::update(float seconds) {
  // Finished passes are gathered first and reported after the loop, because a handler may change
  // the tracks that the loop walks through.
  std::vector<std::pair<int, std::string>> over;
  for (auto& [track, queue] : tracks_) {
    if (queue.empty()) continue;
    Entry& now = queue.front();
    const float length = duration(now.animation), before = now.elapsed;
    now.elapsed += seconds * timeScale;
    // Compares whole passes before and after the step: with a length of 1, going from 0.9 to 1.1
    // counts as one. Several passes within one step are reported once.
    const bool passed = length > 0 && int(now.elapsed / length) > int(before / length);
    if (passed && (now.loop || before < length)) over.emplace_back(track, now.animation);
    // The last entry is never removed here, so current() still names it after it has ended.
    if (queue.size() < 2) continue;
    // The next one waits for the end of a pass, or for its own delay.
    const float start = queue[1].delay > 0 ? queue[1].delay : length;
    // Invalidates `now`, so nothing after this may use it. The next entry starts from its own
    // zero; time left over isn't carried on.
    if (now.elapsed >= start) queue.erase(queue.begin());
  }
  // A handler may destroy this skeleton. The watch is therefore tested before `finished` is read
  // again.
  const Watch<Skeleton> self(this);
  for (const auto& [track, animation] : over)
    if (self && finished) finished(track, animation);
}
void Skeleton::draw(Painter&) {}
