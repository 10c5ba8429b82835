#include "engine/skeleton.h"

#include <algorithm>
#include <cmath>
#include <cstdlib>
#include <sstream>

#include "engine/art/catalogue.h"
#include "engine/files.h"
#include "engine/painter.h"

// A row of skeletons.tsv.
struct Skeleton::Pose {
  std::string pattern = "*";
  Vec2 root{0.5f, 0};  // where the figure hangs on its node, as a share of its size
  std::map<std::string, float, std::less<>> seconds;
  float otherwise = 1;
};

const Skeleton::Pose& Skeleton::poseOf(const std::string& file) {
  static const std::vector<Pose> poses = [] {
    std::vector<Pose> rows;
    std::istringstream text(files::read("skeletons.tsv"));
    for (std::string line; std::getline(text, line);) {
      if (line.empty() || line[0] == '#') continue;
      Pose row;
      std::string animation;
      std::istringstream cells(line);
      cells >> row.pattern >> row.root.x >> row.root.y;
      row.root = row.root / 100;
      while (cells >> animation)
        if (const size_t equals = animation.find('='); equals != animation.npos)
          row.seconds[animation.substr(0, equals)] = std::strtof(animation.c_str() + equals + 1, nullptr);
      rows.push_back(std::move(row));
    }
    rows.emplace_back();
    return rows;
  }();
  return *std::find_if(poses.begin(), poses.end(),
                       [&](const Pose& pose) { return catalogue::fits(pose.pattern, file); });
}

Skeleton::Skeleton(std::string_view skel, std::string_view, float scale)
    : file_(skel), picture_(pictures::find(skel)), pose_(poseOf(file_)) {
  this->scale = scale;
  middle_.world = figure().centre();
  updateEveryFrame();
}

Rect Skeleton::figure() const {
  const Size size = picture_ ? picture_->size : Size{};
  return {{-pose_.root.x * size.width, -pose_.root.y * size.height}, size};
}

Rect Skeleton::box() const { return toParent().bounds(figure()); }

// ---- tracks

void Skeleton::setAnimation(int track, std::string_view animation, bool loop) {
  tracks_[track] = {{std::string(animation), loop, 0}};
}

void Skeleton::addAnimation(int track, std::string_view animation, bool loop, float delay) {
  std::vector<Entry>& queue = tracks_[track];
  float start = 0;
  if (!queue.empty()) {  // a loop is not cut short
    const float length = duration(queue.back().animation), elapsed = queue.back().elapsed;
    const bool over = !queue.back().loop && elapsed >= length;
    start = delay > 0 ? delay : length <= 0 || over ? elapsed : length * (std::floor(elapsed / length) + 1);
  }
  queue.push_back({std::string(animation), loop, start});
}

std::string Skeleton::current(int track) const {
  const auto found = tracks_.find(track);
  return found == tracks_.end() ? "" : found->second.front().animation;
}

bool Skeleton::hasQueued(int track) const {
  const auto found = tracks_.find(track);
  return found != tracks_.end() && found->second.size() > 1;
}

float Skeleton::duration(std::string_view animation) const {
  if (!picture_ || animation.empty()) return 0;
  const auto known = pose_.seconds.find(animation);
  return known == pose_.seconds.end() ? pose_.otherwise : known->second;
}

void Skeleton::update(float seconds) {
  std::vector<std::pair<int, std::string>> over;
  for (auto& [track, queue] : tracks_) {
    queue.front().elapsed += seconds * timeScale;
    for (;;) {
      const Entry& now = queue.front();
      const float length = duration(now.animation), before = now.elapsed - seconds * timeScale;
      const bool passed = length > 0 && std::floor(now.elapsed / length) > std::floor(std::max(before, 0.0f) / length);
      if (finished && passed && (now.loop || before < length)) over.emplace_back(track, now.animation);
      if (queue.size() < 2 || now.elapsed < queue[1].start) break;
      queue[1].elapsed = now.elapsed - queue[1].start;
      queue.erase(queue.begin());
    }
  }
  const Watch<Skeleton> self(this);
  for (const auto& [track, animation] : over)
    if (self && finished) finished(track, animation);
}

// ---- looks: one still picture, so every bone is its middle and single slots have nothing to show

void Skeleton::setSkin(std::string_view skin) { skin_ = skin; }
void Skeleton::setSlotAlpha(std::string_view, float) {}
void Skeleton::setSlotsAlphaLike(std::string_view part, float alpha) {
  if (part.empty()) hidden_ = alpha <= 0;
}

const Skeleton::Bone* Skeleton::bone(std::string_view) const { return picture_ ? &middle_ : nullptr; }

void Skeleton::draw(Painter& painter) {
  if (picture_ && !hidden_) painter.picture(*picture_, figure());
}
