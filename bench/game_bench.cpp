#include <benchmark/benchmark.h>

#include "app/application.h"
#include "engine/chance.h"
#include "engine/clock.h"
#include "engine/director.h"
#include "engine/painter.h"
#include "engine/store.h"

namespace {

constexpr Size display{1136, 640};

void run(float seconds) {
  for (float frames = seconds * 60; frames > 0; --frames) {
    sysclock::advance(1 / 60.0);
    director::frame(1 / 60.0f);
  }
}

// A new player stands in the first kitchen after a few seconds.
void startFirstLevel() {
  director::reset();
  store::open("");
  store::clear();
  chance::seed(1);
  sysclock::freeze(1764590400);
  application::launch(display);
  run(20);
}

void DrawAKitchen(benchmark::State& state) {
  startFirstLevel();
  const auto painter = Painter::inMemory(display);
  painter->paint(*director::scene(), director::canvas());  // loads the pictures
  for (auto _ : state) painter->paint(*director::scene(), director::canvas());
}
BENCHMARK(DrawAKitchen)->Unit(benchmark::kMillisecond);

// Aim: 300 times faster than its clock.
void AMinuteInAKitchen(benchmark::State& state) {
  for (auto _ : state) {
    state.PauseTiming();
    startFirstLevel();
    state.ResumeTiming();
    run(60);
  }
  state.counters["times faster"] = benchmark::Counter(60, benchmark::Counter::kIsIterationInvariantRate);
}
BENCHMARK(AMinuteInAKitchen)->Unit(benchmark::kMillisecond);

}  // namespace
