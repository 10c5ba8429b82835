/*
 * Measures the first truck's kitchen in three ways: the time of a frame during steady service, the
 * time to paint a kitchen, and the memory that repeated levels leave behind. Each benchmark
 * registers the trucks, opens a kitchen and moves the game on in steps of a sixtieth of a second.
 */
#include <benchmark/benchmark.h>
#include <malloc.h>

#include "app/trucks.h"
#include "core/goods/boosters.h"
#include "core/progress/level.h"
#include "core/progress/result.h"
#include "core/progress/trucks.h"
#include "core/ui/sprites.h"
#include "engine/director.h"
#include "engine/painter.h"
#include "engine/store.h"
#include "play/bubble.h"
#include "play/panel.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck01/waffle.h"

namespace {

void prepare() {
  store::open("");
  listTrucks();
}

Kitchen* openKitchen() {
  skipToLevel(1, 10, 2, 3);
  plan.LevelGoalValue = {100000, 100000};
  director::replace(trucks::kitchen(1));
  director::frame(0);
  // The cast is unchecked, so the Kitchen must be the scene's first child. The scene belongs to
  // the director: don't use the pointer after the next replace or reset.
  return static_cast<Kitchen*>(director::scene()->children()[0]);
}

void run(float seconds) {
  // The number of frames is cut to a whole one: 20 seconds give 1200 frames, and less than a
  // sixtieth gives none.
  for (int frames = int(seconds * 60); frames > 0; --frames) director::frame(1 / 60.f);
}

void tap(Kitchen& kitchen, int item) {
  const Vec2 at = kitchen.centreOf(kitchen.item(item));
  director::touchBegan(0, at);
  director::touchEnded(0, at);
}

// All places taken, all machines at work, a dish served every second so that the combo never ends. Aim: 0.05 ms.
void FullService(benchmark::State& state) {
  prepare();
  Kitchen& kitchen = *openKitchen();
  run(20);
  long frames = 0, served = 0;
  for (auto _ : state) {
    director::frame(1 / 60.f);
    // Frames 60, 120 and so on go on to serve a dish; the others end here.
    if (++frames % 60) continue;
    // The tap and the serving stay out of the measured time, which covers the frame alone.
    state.PauseTiming();
    tap(kitchen, truck1::Dough);
    MSSprite* plate = kitchen.item(truck1::Plate);
    const std::vector<int> wanted = kitchen.topPanel->wantedDishes();
    plate->receipe = wanted.empty() ? -1 : wanted[0];
    served += kitchen.topPanel->ServeCustomer(plate);
    state.ResumeTiming();
  }
  state.counters["served"] = double(served);
  director::reset();
}
BENCHMARK(FullService)->Unit(benchmark::kMicrosecond);

void DrawAFullKitchen(benchmark::State& state) {
  prepare();
  openKitchen();
  run(20);
  const auto painter = Painter::inMemory(director::canvas());
  painter->paint(*director::scene(), director::canvas());  // loads the pictures
  for (auto _ : state) painter->paint(*director::scene(), director::canvas());
  director::reset();
}
BENCHMARK(DrawAFullKitchen)->Unit(benchmark::kMillisecond);

// Whole levels one after the other. `grown` is what the last hundred leave allocated: aim 0, give or take a customer.
void LevelAfterLevel(benchmark::State& state) {
  prepare();
  size_t levels = 0, early = 0;
  for (auto _ : state) {
    openKitchen();
    run(60);
    // Taken after 200 levels, so that what is loaded once and then kept doesn't count as growth.
    if (++levels == 200) early = mallinfo2().uordblks;
  }
  state.counters["grown"] = double(mallinfo2().uordblks) - double(early);
  director::reset();
}
// The count must stay above 200: with fewer levels `early` remains 0 and the whole heap would be
// reported as grown.
BENCHMARK(LevelAfterLevel)->Unit(benchmark::kMillisecond)->Iterations(300);

}  // namespace
