/*
 * Times three engine paths: a frame over many animated sprites, a tap among many listeners, and
 * reads of stored integers. The replaced global operator new counts allocations in the whole
 * process, and the frame benchmark reports that count per iteration.
 */
#include <benchmark/benchmark.h>

#include <cstdlib>
#include <new>

#include "engine/director.h"
#include "engine/sprite.h"
#include "engine/store.h"

namespace {
size_t allocations = 0;
}

// Not inline: the compiler would take malloc and delete for a mismatch.
[[gnu::noinline]] void* operator new(size_t size) {
  ++allocations;
  if (void* memory = std::malloc(size)) return memory;
  throw std::bad_alloc();
}
[[gnu::noinline]] void operator delete(void* memory) noexcept { std::free(memory); }
// The sized form is replaced too, since a delete expression may call either one.
[[gnu::noinline]] void operator delete(void* memory, size_t) noexcept { std::free(memory); }

namespace {

void freshScene() {
  director::reset();
  director::replace(std::make_unique<Scene>());
}

// Aim: a quarter of a millisecond, without an allocation.
void FrameOf5000Sprites(benchmark::State& state) {
  freshScene();
  for (int i = 0; i < 5000; ++i) {
    auto* sprite = director::scene()->add<Sprite>();
    // Lasts a million seconds, so the sprites are still moving in the measured frames.
    sprite->run(moveBy(1e6f, {100, 50}));
    sprite->run(forever(sequence(scaleTo(0.5f, 1.1f), scaleTo(0.5f, 1))));
  }
  // One frame runs before the counter is cleared, which keeps the allocations of the first frame
  // out of the result.
  director::frame(1 / 60.0f);
  allocations = 0;
  for (auto _ : state) director::frame(1 / 60.0f);
  state.counters["allocations"] = benchmark::Counter(double(allocations), benchmark::Counter::kAvgIterations);
}
BENCHMARK(FrameOf5000Sprites)->Unit(benchmark::kMicrosecond);

void TapAmong500Listeners(benchmark::State& state) {
  freshScene();
  int heard = 0;
  for (int i = 0; i < 500; ++i)
    director::scene()->add()->onTouch({.began = [&heard](const Touch&) { return ++heard, true; },
                                       .ended = [&heard](const Touch&) { ++heard; },
                                       .swallow = false});
  for (auto _ : state) {
    director::touchBegan(0, {10, 10});
    director::touchEnded(0, {10, 10});
  }
}
BENCHMARK(TapAmong500Listeners)->Unit(benchmark::kMicrosecond);

void Read100000Settings(benchmark::State& state) {
  store::open("");
  std::vector<std::string> keys;
  // The 2000 keys are built beforehand, so the timed loop does lookups and no string building. Its
  // 100000 reads go through the whole list 50 times.
  for (int i = 0; i < 2000; ++i) {
    keys.push_back("TruckSubLevels_" + std::to_string(i) + "_3");
    store::setInt(keys.back(), i);
  }
  for (auto _ : state)
    for (int i = 0; i < 100000; ++i) benchmark::DoNotOptimize(store::getInt(keys[size_t(i) % keys.size()]));
}
BENCHMARK(Read100000Settings)->Unit(benchmark::kMicrosecond);

}  // namespace
