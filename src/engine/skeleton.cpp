/*
 * Plays named animations on one picture by moving, turning and stretching it as a whole. The
 * constructor looks up the picture and its row of timings; setAnimation and addAnimation fill a
 * queue per track, whose front entry is the one playing. update advances the clocks, lets due
 * entries take over and then reports ended passes. begin notes which track changed last, and
 * stance turns that track's clock into a posture, which draw and bone share so that both agree.
 */
#include "engine/skeleton.h"

#include <algorithm>
#include <cmath>
#include <cstdlib>
#include <sstream>

#include "engine/art/artwork.h"
#include "engine/files.h"
#include "engine/painter.h"

// A row of skeletons.tsv.
struct Skeleton::Pose {
  std::string pattern = "*";
  Vec2 root{0.5f, 0};  // where the figure hangs on its node, as a share of its size
  std::map<std::string, float, std::less<>> seconds;
  // Not read from the table: an animation that the row doesn't name lasts one second.
  float otherwise = 1;
};

const Skeleton::Pose& Skeleton::poseOf(const std::string& file) {
  // Read once, at the first call, and kept, because pose_ refers into it for the skeleton's whole
  // life.
  static const std::vector<Pose> poses = [] {
    std::vector<Pose> rows;
    for (const std::string& line : files::rows(files::own("skeletons.tsv"))) {
      Pose row;
      std::string animation;
      std::istringstream cells(line);
      cells >> row.pattern >> row.root.x >> row.root.y;
      row.root = row.root / 100;
      // A cell such as "die=1.5" makes die last 1.5 seconds; a cell without '=' is passed over.
      while (cells >> animation)
        if (const size_t equals = animation.find('='); equals != animation.npos)
          row.seconds[animation.substr(0, equals)] = std::strtof(animation.c_str() + equals + 1, nullptr);
      rows.push_back(std::move(row));
    }
    // The default row with its "*" comes last and takes what no row before it fits, as the search
    // below uses its result unchecked. The first fitting row wins, so narrow patterns belong above
    // wide ones.
    rows.emplace_back();
    return rows;
  }();
  return *std::find_if(poses.begin(), poses.end(),
                       [&](const Pose& pose) { return catalogue::fits(pose.pattern, file); });
}

Skeleton::Skeleton(std::string_view skel, std::string_view, float scale)
    : file_(skel), picture_(pictures::find(skel)), pose_(poseOf(file_)) {
  this->scale = scale;
  age_ = float(std::hash<std::string>()(file_) % 16);  // so that neighbours don't breathe as one
  updateEveryFrame();
}

Rect Skeleton::figure() const {
  const Size size = picture_ ? picture_->size : Size{};
  return {{-pose_.root.x * size.width, -pose_.root.y * size.height}, size};
}

Rect Skeleton::box() const { return toParent().bounds(figure()); }

// ---- tracks

void Skeleton::setAnimation(int track, std::string_view animation, bool loop) {
  // The whole queue is replaced, waiting entries included.
  begin(tracks_[track], {{std::string(animation), loop, 0}});
}

void Skeleton::addAnimation(int track, std::string_view animation, bool loop, float delay) {
  Queue& queue = tracks_[track];
  if (queue.empty()) return setAnimation(track, animation, loop);
  // A loop is not cut short.
  const double length = duration(queue.back().animation), elapsed = queue.back().elapsed;
  const bool over = !queue.back().loop && elapsed >= length;
  // Counted on the clock of the entry before. With length 2 and 3 seconds elapsed the start is 2 *
  // (1 + 1) = 4, the end of the running pass. A finished one-shot, or an entry without length,
  // gives way at the next update.
  const double start = delay > 0 ? delay : length <= 0 || over ? elapsed : length * (std::floor(elapsed / length) + 1);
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
  age_ += seconds * timeScale;
  std::vector<std::pair<int, std::string>> over;
  for (auto& [track, queue] : tracks_) {
    queue.front().elapsed += seconds * timeScale;
    for (;;) {
      const Entry& now = queue.front();
      const double length = duration(now.animation), before = now.elapsed - seconds * timeScale;
      const bool passed = length > 0 && std::floor(now.elapsed / length) > std::floor(std::max(before, 0.0) / length);
      // A pass has ended when the number of whole passes rose: with length 1, a step from 0.9 to
      // 1.1 goes from 0 to 1. The clock of a one-shot runs on, so just its first end counts.
      if (finished && passed && (now.loop || before < length)) over.emplace_back(track, now.animation);
      if (queue.size() < 2 || now.elapsed < queue[1].start) break;
      // The overshoot carries over: due at 1 and reached at 1.1, the next entry begins with 0.1
      // elapsed. One long frame can run through several entries.
      queue[1].elapsed = now.elapsed - queue[1].start;
      // The front entry is not moved from, because begin still reads it for the old stance.
      begin(queue, {std::make_move_iterator(queue.begin() + 1), std::make_move_iterator(queue.end())});
    }
  }
  // The callbacks wait until the loop is over, since they may change tracks_ or destroy this
  // skeleton.
  const Watch<Skeleton> self(this);
  for (const auto& [track, animation] : over)
    if (self && finished) finished(track, animation);
}

void Skeleton::begin(Queue& track, Queue entries) {
  // Must come first, while shown_ and move_ still describe the old animation: stance blends away
  // from this posture.
  before_ = stance();
  track = std::move(entries);
  shown_ = &track;
  move_ = &moves::find(track.front().animation, file_);
  // With "same", the look of the animation before stays.
  if (move_->look != "same") look_ = findLook(move_->look);
}

// ---- looks

const Picture* Skeleton::findLook(const std::string& look) const {
  if (look.empty() || !picture_) return nullptr;
  const std::string ending = "_" + look + ".skel";
  // For "hero.skel" and the look "angry" this asks for "hero_angry.skel".
  const Picture* found = pictures::find(file_.substr(0, file_.rfind('.')) + ending);
  if (!found || !Artwork::of(*found).row) return found;
  // The catalogue has something for every name: only a row for this look counts, and none beside real art.
  const bool suits = Artwork::of(*picture_).row && Artwork::of(*found).row->pattern.ends_with(ending);
  return suits ? found : nullptr;
}

moves::Stance Skeleton::stance() const {
  if (!shown_) return {};
  const Entry& now = shown_->front();
  const double length = duration(now.animation), passes = length > 0 ? now.elapsed / length : 0;
  // A loop gives the fraction of its present pass, a one-shot stops at 1: with length 2 and 5
  // seconds elapsed, that is 0.5 or 1.
  const moves::Stance next = move_->at({float(now.loop ? passes - std::floor(passes) : std::min(passes, 1.0)), age_});
  constexpr double turning = 0.15;  // seconds from one animation to the next
  return move_->sudden || now.elapsed >= turning ? next : before_.towards(next, float(now.elapsed / turning));
}

Affine Skeleton::bent(const moves::Stance& stance) const {
  const Rect area = figure();
  const Vec2 foot{area.centre().x, area.bottom()};
  // The offset counts in figure heights: 0.1 moves a figure 200 high by 20.
  return Affine::turned(stance.turn, stance.stretch).bringing(foot, foot + stance.offset * area.size.height);
}

// It is one picture, so every bone is its middle and single slots have nothing to show.
void Skeleton::setSkin(std::string_view skin) { skin_ = skin; }
void Skeleton::setSlotAlpha(std::string_view, float) {}
// An empty part is held by every slot name, so it alone hides or shows the figure.
void Skeleton::setSlotsAlphaLike(std::string_view part, float alpha) {
  if (part.empty()) hidden_ = alpha <= 0;
}

std::optional<Skeleton::Bone> Skeleton::bone(std::string_view) const {
  if (!picture_) return {};
  const moves::Stance now = stance();
  return Bone{bent(now)(figure().centre()), {now.stretch.y, now.stretch.x}, -now.turn};
}

void Skeleton::draw(Painter& painter) {
  if (!picture_ || hidden_) return;
  const moves::Stance now = stance();
  painter.bend(bent(now));
  painter.picture(look_ && now.changed ? *look_ : *picture_, figure());
}
