/*
 * Reads the options, opens store, window and sound, drives the game frame by frame and closes
 * everything again. Headless and scripted games go through playScript, which advances frames by a
 * step function; a game in a window then goes on in run's own loop. Both use frame, which moves
 * the clock first, then the host, the director and the save warning. The store has to be open
 * before the application launches and stay so until the last save.
 */
#include "app/run.h"

#include <algorithm>
#include <charconv>
#include <cstdio>
#include <fstream>
#include <future>
#include <iostream>
#include <optional>

#include "app/application.h"
#include "app/script.h"
#include "bridge/host.h"
#include "core/session.h"
#include "engine/art/names.h"
#include "engine/audio.h"
#include "engine/chance.h"
#include "engine/clock.h"
#include "engine/director.h"
#include "engine/files.h"
#include "engine/store.h"
#include "engine/this_run.h"
#include "engine/window.h"
#include "save/cloud.h"

namespace {

constexpr const char* usage =
    "Options:\n"
    "  --headless     no window; time runs as fast as it can. Reads a script, from standard input without --script\n"
    "  --save DIR     where the saved game lives (save-game)\n"
    "  --seed N       the same N gives the same random numbers; the game starts N days after 1 December 2025\n"
    "  --size WxH     of the window, in pixels (1136x640)\n"
    "  --script FILE  plays the commands in FILE\n";

struct Options {
  bool headless = false;
  std::string save = "save-game", script;
  std::optional<uint32_t> seed;
  Size size{1136, 640};
};

template <class T>
bool readNumber(const char*& at, const char* end, T& value) {
  const auto [next, error] = std::from_chars(at, end, value);
  // Moves the caller's pointer to the first unread character, so the caller can check what follows
  // the number.
  at = next;
  return error == std::errc();
}

bool readSize(const std::string& word, Size& size) {
  const char *at = word.data(), *end = at + word.size();
  unsigned width = 0, height = 0;
  // "1136x640" reads 1136, steps over the x, reads 640 and must then be at the end. Testing for
  // the end before *at++ keeps "1136" alone from being read past its last character.
  if (!readNumber(at, end, width) || at == end || *at++ != 'x' || !readNumber(at, end, height) || at != end)
    return false;
  size = {float(width), float(height)};
  return width >= 64 && height >= 64 && width <= 8192 && height <= 8192;
}

bool readSeed(const std::string& word, std::optional<uint32_t>& seed) {
  constexpr uint32_t lastDay = 4400;  // in 2037: saved times have 32 bits
  const char *at = word.data(), *end = at + word.size();
  // emplace makes room for the number that readNumber fills in. 4400 passes; 4401 and "5x" don't.
  return readNumber(at, end, seed.emplace()) && at == end && *seed <= lastDay;
}

bool read(const std::vector<std::string>& words, Options& options) {
  for (size_t i = 0; i < words.size(); ++i) {
    const std::string& word = words[i];
    const std::string value = i + 1 < words.size() ? words[i + 1] : "";
    // Options other than --headless need a following word; as the last word they fail here or in
    // their reader.
    bool good = !value.empty();
    if (word == "--headless") {
      options.headless = true;
      continue;
    }
    if (word == "--save")
      options.save = value;
    else if (word == "--script")
      options.script = value;
    else if (word == "--size")
      good = readSize(value, options.size);
    else if (word == "--seed")
      good = readSeed(value, options.seed);
    else
      good = false;
    if (!good) {
      std::fprintf(stderr, "Can't use %s %s\n%s", word.c_str(), value.c_str(), usage);
      return false;
    }
    // Steps over the value just used. --headless has none and has already gone on to the next
    // word.
    ++i;
  }
  return true;
}

// Without a window the date moves with the frames; in one, with the machine's clock.
void setDate(const Options& options) {
  constexpr double noon = 1764590400, day = 86400;
  // Seed 2 starts at noon + 172800, two days after the base date.
  const double start = options.seed ? noon + day * *options.seed : sysclock::seconds();
  if (options.headless)
    sysclock::freeze(start);
  else
    sysclock::advance(start - sysclock::seconds());
}

void frame(float seconds) {
  // Only a frozen clock is pushed on; a running one moves by itself and would count the time
  // twice.
  if (sysclock::frozen()) sysclock::advance(seconds);
  host::tick(seconds);
  director::frame(seconds);
  application::warnIfUnsaved();
}

bool playScript(const Options& options) {
  std::ifstream file(options.script);
  // Without a script name the stream stays unopened, which is no error: the commands then come
  // from standard input.
  if (!options.script.empty() && !file) {
    std::fprintf(stderr, "There is no script %s\n", options.script.c_str());
    return false;
  }
  const auto step = [&](float seconds) {
    frame(seconds);
    if (options.headless) return;
    window::draw();
    // The result isn't used, because a step has the length that its caller asks for.
    window::tick();
    if (!window::pump()) director::end();
  };
  // The splash prepares what every other screen relies on.
  while (!session.LoadDefaultPlistOnce && !director::ended()) step(1 / 60.0f);
  return options.script.empty() ? script::play(std::cin, "script", step) : script::play(file, options.script, step);
}

}  // namespace

int run(const std::vector<std::string>& words) {
  // Wins over all other words, even unusable ones, and ends with status 0.
  if (std::find(words.begin(), words.end(), "--help") != words.end()) return std::printf("%s", usage), 0;
  Options options;
  if (!read(words, options)) return 2;
  if (!store::open(options.save)) return 1;
  files::setWritablePath(options.save);
  if (!window::open(options.size, options.headless)) return 1;
  if (!options.headless) audio::open();
  if (options.seed) chance::seed(*options.seed);
  setDate(options);
  // The future has to be kept: its destructor waits for the task, so a discarded one would hold up
  // the start right here. As a local it makes run wait at its end instead.
  const auto others =
      std::async(std::launch::async, names::tellOthers, files::own(""));  // the start doesn't wait for it

  window::onAway([](bool away) {
    if (away)
      application::toBackground();
    else
      application::toForeground();
    // Follows toBackground's save, so what that stored is committed too.
    store::commit();
  });
  application::launch(window::pixels());
  bool good = true;
  if (options.headless || !options.script.empty()) good = playScript(options);
  // A script that failed ends the game at once; after a good one the window stays open for play.
  while (good && !options.headless && window::pump()) {
    frame(window::tick());
    window::draw();
  }

  DataSave::saveAll();
  // The scenes go while the store is still open, so whatever they do on leaving can reach it.
  director::reset();
  store::close();
  audio::close();
  window::close();
  OfThisRun::forget();  // phones begin the next game in the same process
  return good ? 0 : 1;
}
