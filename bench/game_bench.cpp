#include <benchmark/benchmark.h>
#include <unistd.h>

#include <filesystem>
#include <fstream>
#include <functional>

#include "app/application.h"
#include "app/trucks.h"
#include "core/account.h"
#include "core/goods/timers.h"
#include "core/keys.h"
#include "core/progress/progress.h"
#include "core/progress/truck.h"
#include "core/progress/trucks.h"
#include "core/session.h"
#include "engine/clock.h"
#include "engine/director.h"
#include "engine/painter.h"
#include "engine/store.h"
#include "engine/this_run.h"
#include "events/kit/doors.h"
#include "hub/panel/panel.h"
#include "play/items.h"
#include "play/panel.h"
#include "trucks/kitchen/kitchen.h"

// The game as a whole: how soon it is there, and what it takes in the long run.

namespace {

constexpr Size display{1136, 640};

void run(float seconds) {
  for (int frames = int(seconds * 60); frames > 0; --frames) {
    sysclock::advance(1 / 60.0);
    director::frame(1 / 60.f);
  }
}

void finish(int trucks) {  // with all levels and keys
  for (int truck = 1; truck <= trucks; ++truck) {
    const int levels = truckLevels[size_t(truck) - 1];
    setTruckLevels(truck, levels);
    skipToLevel(truck, levels, 1, 3);
    for (int level = 1; level <= levels; ++level) {
      setTruckSubLevel(truck, level, 3);
      setLevelKeyAnim(truck, level, KeyCollected);
    }
  }
}

void begin() {
  director::reset();
  OfThisRun::forget();
  store::open("");
  store::clear();
  sysclock::freeze(1764590400);
  listTrucks();
}

// From the first line to a title that is drawn, without the splash's own pause, after so many finished trucks. Only the
// first one in a process tells the truth: call each by its name. Aim: 0.3 s, and 0.5 s with 41 trucks.
void Start(benchmark::State& state) {
  const auto folder = std::filesystem::temp_directory_path() / ("game-bench-" + std::to_string(getpid()));
  begin();
  if (state.range(0) > 0) {  // by another process, which leaves nothing in memory
    store::open(folder);
    finish(int(state.range(0)));
    store::commit();
    store::close();
  }
  OfThisRun::forget();
  for (auto _ : state) {
    store::open(folder);
    application::launch(display);
    while (!session.LoadDefaultPlistOnce) director::frame(1 / 60.f);
    application::showTitle();
    director::frame(1 / 60.f);
    Painter::inMemory(display)->paint(*director::scene(), director::canvas());
  }
  begin();
  std::filesystem::remove_all(folder);
}
BENCHMARK(Start)->Arg(0)->Arg(41)->Iterations(1)->Unit(benchmark::kMillisecond);

// A map with every event on. Aim: 0.05 ms.
void FrameOfTheHub(benchmark::State& state) {
  begin();
  finish(12);
  key::Setting_HintEnable = false;
  account.isSignIn = true;
  account.UserID = "me";
  for (const auto& [event, door] : eventDoors()) {
    setEventActive(event, true);
    if (eventSlot(event)) SaveTimeCommon(eventSlot(event));
  }
  current.RunningTruck = 12;
  Common::setConfigObj(12);
  director::replace(trucks::map(12));
  run(5);
  RZUI_TopPanel::onScreen()->closePopups();
  run(5);
  for (auto _ : state) director::frame(1 / 60.f);
  begin();
}
BENCHMARK(FrameOfTheHub)->Unit(benchmark::kMicrosecond);

double megabytes() {  // that the process holds
  size_t all = 0, resident = 0;
  std::ifstream("/proc/self/statm") >> all >> resident;
  return double(resident) * double(getpagesize()) / (1 << 20);
}

void cook(Kitchen& kitchen) {
  for (const int dish : kitchen.topPanel->wantedDishes())
    if (const MSSprite* next = kitchen.getRecipeMissingItem(dish)) {
      director::touchBegan(0, kitchen.centreOf(next));
      return director::touchEnded(0, kitchen.centreOf(next));
    }
}

// Through all trucks, a level and a look at the map in each: an hour. Aim: 150 MB after the first, and no more then.
void AnHourThroughAllTrucks(benchmark::State& state) {
  begin();
  key::Setting_HintEnable = false;
  finish(TruckCount);
  const auto painter = Painter::inMemory(display);
  const auto watch = [&](int seconds, const std::function<void()>& act) {
    for (; seconds > 0; --seconds) {
      run(1);
      act();
      if (seconds % 4 == 0) painter->paint(*director::scene(), director::canvas());
    }
  };
  double first = 0;
  for (auto _ : state) {
    for (int truck = 1; truck <= TruckCount; ++truck) {
      skipToLevel(truck, 20, 2, 3);
      director::replace(trucks::kitchen(truck));
      run(0.1f);
      watch(75, [] {
        if (auto* kitchen = dynamic_cast<Kitchen*>(director::scene()->children()[0])) cook(*kitchen);
      });
      director::replace(trucks::map(truck));
      watch(12, [] {});
    }
    if (first == 0) first = megabytes();
  }
  state.counters["MB"] = first;
  state.counters["grown"] = megabytes() - first;
  begin();
}
BENCHMARK(AnHourThroughAllTrucks)->Iterations(2)->Unit(benchmark::kSecond);

}  // namespace
