/*
 * Makes up rivals and works out their scores whenever somebody asks. make() stores a face and the
 * seconds for a level for each, setOff() the start and the longest time, and score() turns the
 * time passed into levels. rank() and placeOf() order racers, real or made up.
 */
#include "events/kit/rivals.h"

#include <algorithm>
#include <cmath>
#include <utility>

#include "core/analytics.h"
#include "core/settings.h"
#include "engine/chance.h"
#include "engine/clock.h"
#include "engine/format.h"
#include "events/services.h"

namespace {
const Settings<double, const char*> startTime{"%sBotPlayerStartTime", {0}};
const Settings<int, const char*> seconds{"%sBotPlayerSeconds", {0}};
const Settings<int, const char*, int, const char*> about{"%sBotPlayer%d_%s", {0, 10000}};
// Seconds on top of the common pace, the fastest first: draws take from the front.
constexpr int ladder[] = {-30, -20, -10, 0, 20, 40, 50, 60, 80, 100, 130, 140, 160};
}  // namespace

void Rivals::make(int favourites) const {
  // Each rival draws from his own stretch of the list: of 100 names for 20 rivals, number 3 gets
  // one from 15 to 19.
  const int names = int(getBotPlayerNameList().size()) / count;
  const int quick = GetUserMinLevelPlayedTime(), usual = (quick + GetUserMaxLevelPlayedTime()) / 2;
  // Drawn once for the whole field. With favourites it starts from the player's quickest level,
  // otherwise from the middle between quickest and slowest.
  const int pace = std::max(favourites ? quick : usual, quickest) + slower + chance::between(0, spread);
  setOff(0);
  for (int i = 0; i < count; ++i) {
    about(keys, i, "Name") = names * i + chance::between(0, std::max(names - 1, 0));  // no two alike
    about(keys, i, "Avtar") = chance::between(0, 11);
    about(keys, i, "Frame") = chance::between(0, 15);
    about(keys, i, "LevelSecond") = pace + ladder[chance::between(0, (i < favourites ? 4 : paces) - 1)];
    about(keys, i, "Rank") = 0;
    if (step) about(keys, i, step) = chance::between(5, 10);
  }
}

void Rivals::setOff(int most) const {
  startTime(keys) = std::floor(sysclock::seconds());
  seconds(keys) = most;
}

int Rivals::read(const char* what, int rival) const { return about(keys, rival, what); }

int Rivals::score(int rival) const {
  const int pace = read("LevelSecond", rival);
  if (pace == 0) return 0;
  // A clock set back before the start counts as no time, and the upper bound fits an int.
  int passed = int(std::clamp(sysclock::seconds() - startTime(keys), 0.0, 1e9));
  for (const int most : {standStill, seconds(keys).get()})
    if (most > 0) passed = std::min(passed, most);
  // Only whole levels count, as the division comes first: 600 seconds at a pace of 90 are 6
  // levels, and with a step of 7 the score is 42.
  return passed / pace * (step ? read(step, rival) : 1);
}

Face Rivals::face(int rival) const {
  const std::vector<std::string>& names = getBotPlayerNameList();
  // A negative number turns into a huge one here and gets "Waiting..." too.
  const size_t name = size_t(read("Name", rival));
  return {.name = name < names.size() ? names[name] : MultiLanguage("Waiting..."),
          .picture = format("FB_AvtarPIC%d.png", read("Avtar", rival)),
          .frame = read("Frame", rival)};
}

// Not by std::sort: of equal scores the order is part of the rules.
void rank(std::vector<Racer>& racers) {
  // Swaps can turn equals around: A 5, B 5, C 9 become C, B, A, where a stable sort would give C,
  // A, B.
  for (size_t i = 0; i < racers.size(); ++i)
    for (size_t j = i + 1; j < racers.size(); ++j)
      if (racers[j].score > racers[i].score) std::swap(racers[i], racers[j]);
}

int placeOf(const std::vector<Racer>& ranked, const std::string& user) {
  const auto found = std::ranges::find_if(ranked, [&](const Racer& r) { return r.rival < 0 && r.user == user; });
  return found == ranked.end() ? 0 : int(found - ranked.begin()) + 1;
}
