#pragma once

#include <functional>
#include <utility>
#include <vector>

// Remembers how a global begins, so that a new game in the same process begins with it, too: each test is one. It
// stands right behind the global, in a source file: in a header each file that includes it would compile all this.
//
//   Ads ads;
//   const OfThisRun adsRun{ads};
//
// What can't be copied, or has to be ended, says itself how it is forgotten.
class OfThisRun {
 public:
  template <class T>
  explicit OfThisRun(T& global) {
    all().push_back([&global, first = global] { global = first; });
  }
  explicit OfThisRun(std::function<void()> reset) { all().push_back(std::move(reset)); }
  static void forget() {
    for (const auto& reset : all()) reset();
  }

 private:
  static std::vector<std::function<void()>>& all() {
    static std::vector<std::function<void()>> resets;
    return resets;
  }
};
