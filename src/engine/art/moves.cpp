/*
 * Works out how a single picture is bent at a given moment so that it seems to move. Each move is
 * a plain function from a Moment to a Stance and keeps no state, so the same moment gives the same
 * stance. What depends on the share fits into one animation, while what depends on the age runs on
 * across a change of animation. table() ties the functions to the patterns in moves.tsv, find()
 * hands out the first row that fits, and towards() blends two stances.
 */
#include "engine/art/moves.h"

#include <algorithm>
#include <sstream>
#include <vector>

#include "engine/art/catalogue.h"
#include "engine/files.h"
#include "engine/log.h"

namespace moves {

namespace {

float wave(double turns) { return float(std::sin(2 * M_PI * turns)); }
float part(double whole) { return float(whole - std::floor(whole)); }
// The clamp keeps it at rest outside 0 to 1, which lets the moves below add up bows for separate
// stretches of time.
float bow(float share) { return std::sin(float(M_PI) * std::clamp(share, 0.0f, 1.0f)); }  // up to 1 and back

// After a third of the time it has swung over to about -0.44, after two thirds back to 0.11.
float spring(float share) { return wave(0.25f + share * 1.5f) * (1 - share) * (1 - share); }  // from 1 to rest

// Taller by that share, and slimmer, as if made of dough.
Scale taller(float by) { return {1 - 0.7f * by, 1 + by}; }

Stance rest(Moment) { return {}; }

Stance breathe(Moment now) { return {.stretch = taller(0.012f * wave(now.age / 2.2f))}; }

Stance sway(Moment now) { return {.turn = 4 * wave(now.share), .stretch = taller(0.02f * bow(now.share))}; }

// Two steps, leaning forward.
Stance walk(Moment now) {
  // The absolute value makes two hops of one wave, one for each step; the lean runs between 1 and
  // 9.
  const float up = std::abs(wave(now.share));
  return {.offset = {0, 0.045f * up}, .turn = 5 + 4 * wave(now.share), .stretch = taller(0.05f * up - 0.025f)};
}

// Twice: down, up, and a soft landing.
Stance jump(Moment now) {
  // In the air from 0.2 to 0.8 of each jump, ducking before and after: a share of 0.25 is the
  // middle of the first jump, so up is 1 and down 0.
  const float once = part(now.share * 2), up = bow((once - 0.2f) / 0.6f);
  const float down = bow(once / 0.2f) + bow((once - 0.8f) / 0.2f);
  return {.offset = {0, 0.07f * up},
          .turn = 3 * up * (now.share < 0.5f ? 1.0f : -1.0f),
          .stretch = taller(0.04f * up - 0.06f * down)};
}

Stance sink(Moment now) {
  return {.offset = {0, -0.05f}, .turn = -5 + 1.5f * wave(now.age / 3), .stretch = taller(-0.05f)};
}

Stance tremble(Moment now) {
  return {.offset = {0.008f * wave(now.age * 9), 0},
          .turn = 4 + wave(now.age * 9),
          .stretch = taller(0.025f + 0.02f * wave(now.age * 1.5f))};
}

Stance fall(Moment now) {
  constexpr float landing = 0.4f;
  // The drop grows with the square of the time, as in a real fall: after half the time the figure
  // is still 1.2 heights up. Then it lands squashed by 0.16 and springs back.
  const float share = now.share / landing, after = (now.share - landing) / (1 - landing);
  if (share < 1) return {.offset = {0, 1.6f * (1 - share * share)}, .stretch = taller(0.08f * share)};
  return {.stretch = taller(-0.16f * spring(after))};
}

// What is in the box wants out; then there is a rest.
Stance shake(Moment now) {
  const float force = bow(now.share / 0.7f);
  return {.offset = {0, 0.03f * force * std::abs(wave(now.share * 2))}, .turn = 5 * force * wave(now.share * 4)};
}

// The same, but seldom: there are many signs on a screen.
Stance beckon(Moment now) { return shake({std::min(part(now.age / 4) * 4, 1.0f), now.age}); }

Stance spin(Moment now) {  // about its middle
  const double turns = now.age / 9;
  // A stance turns about the foot, so the offset has to bring the middle back: after a quarter
  // turn it is {-0.5, 0.5}, half a height each way.
  return {.offset = Vec2{-wave(turns), 1 - wave(turns + 0.25f)} / 2, .turn = 360 * part(turns)};
}

Stance burst(Moment now) { return {.stretch = taller(0.2f * spring(now.share))}; }

Stance open(Moment now) {  // first it ducks and trembles
  constexpr float bursts = 0.55f;
  // Until the burst the old look stays, through changed = false; from 0.55 on, what is left of the
  // share is spread over 0 to 1 for burst().
  const float before = now.share / bursts;
  if (before >= 1) return burst({(now.share - bursts) / (1 - bursts), now.age});
  return {.turn = 4 * before * wave(before * 4), .stretch = taller(-0.14f * before * before), .changed = false};
}

// A finger that comes from below.
Stance tap(Moment now) {
  const float away = 1 - bow(now.share);
  return {.offset = {-0.05f * away, -0.16f * away}, .turn = -6 * away};
}

// Three taps of a quarter each; for the last quarter the finger waits at its distance.
Stance tapThrice(Moment now) { return tap({now.share < 0.75f ? part(now.share * 4) : 0, now.age}); }

constexpr struct {
  std::string_view name;
  Stance (*at)(Moment);
  bool sudden = false;
} all[] = {{"rest", rest}, {"breathe", breathe}, {"sway", sway},       {"walk", walk},   {"jump", jump},
           {"sink", sink}, {"fall", fall, true}, {"tremble", tremble}, {"shake", shake}, {"open", open, true},
           {"tap", tap},   {"taps", tapThrice},  {"beckon", beckon},   {"spin", spin},   {"burst", burst, true}};

std::vector<Move> table() {
  std::vector<Move> rows;
  for (const std::string& line : files::rows(files::own("moves.tsv"))) {
    Move row;
    std::string name;
    std::istringstream(line) >> row.animation >> row.figure >> name >> row.look;
    const auto* known = std::ranges::find(all, name, [](const auto& each) { return each.name; });
    if (known == std::end(all)) {
      log_("moves.tsv: nothing moves like %s", name.c_str());
      continue;
    }
    row.at = known->at;
    row.sudden = known->sudden;
    rows.push_back(std::move(row));
  }
  // Has to be the last row, as the first that fits wins; it also makes sure that find() has a row
  // to return.
  rows.push_back({"*", "*", breathe, false, ""});
  return rows;
}

}  // namespace

// Looks can't be blended, so changed comes from the next stance at once, whatever the share.
Stance Stance::towards(const Stance& next, float share) const {
  const auto mixed = [share](auto from, auto to) { return from + (to - from) * share; };
  return {mixed(offset, next.offset),
          mixed(turn, next.turn),
          {mixed(stretch.x, next.stretch.x), mixed(stretch.y, next.stretch.y)},
          next.changed};
}

const Move& find(std::string_view animation, std::string_view figure) {
  static const std::vector<Move> rows = table();
  return *std::ranges::find_if(rows, [&](const Move& row) {
    return catalogue::fits(row.animation, animation) && catalogue::fits(row.figure, figure);
  });
}

}  // namespace moves
