#pragma once

#include <algorithm>
#include <concepts>
#include <limits>
#include <string>
#include <string_view>

#include "engine/format.h"
#include "engine/store.h"

// Saved values under typed names. Each subsystem lists its own in its keys.h:
//
//   namespace key {
//   inline const Setting<int> HGameCoin{"HGameCoin"};
//   inline const Settings<int, int> BoosterCount{"BoosterCount_%d"};
//   inline const Setting<int> HCandyStorage{"HCandyStorage", {1, 1000}};
//   }
//   key::HGameCoin += 500;
//   if (key::BoosterCount(5003) > 0) ...

// What a number can be. A damaged save may hold any other: the nearest one is read. So say it of those that the game
// counts with or looks up in a table.
template <class T>
struct Range {
  T least = std::numeric_limits<T>::lowest(), most = std::numeric_limits<T>::max();

  T nearest(double value) const { return T(std::clamp<double>(value == value ? value : 0, least, most)); }
};
template <>
struct Range<std::string> {};
inline constexpr Range<int> anyCount{0, 100'000'000};  // there is room to add and to multiply

template <class T>
struct Setting {
  const std::string key;  // const: `key::A(1) = key::B` would copy the name, not the value, and mustn't compile
  Range<T> range{};

  T get() const {
    if constexpr (std::same_as<T, std::string>)
      return store::get<T>(key);
    else
      return range.nearest(store::get<T>(key));
  }
  operator T() const { return get(); }
  void operator=(const T& value) const { store::set(key, value); }
  void operator+=(const T& more) const { *this = range.nearest(double(get()) + double(more)); }
  void operator-=(const T& less) const { *this = range.nearest(double(get()) - double(less)); }
  friend bool operator==(const Setting& a, std::string_view b) requires std::same_as<T, std::string> {
    return a.get() == b;
  }
};

// A family of keys formed with numbers.
template <class T, class... N>
struct Settings {
  const char* form;
  Range<T> range{};

  Setting<T> operator()(N... n) const {
#pragma GCC diagnostic push
#pragma GCC diagnostic ignored "-Wformat-security"
#pragma GCC diagnostic ignored "-Wformat-nonliteral"
    return {format(form, n...), range};
#pragma GCC diagnostic pop
  }
};

// A flag that the host raises and a screen waits for: true once, then cleared.
bool take(const std::string& flag);
inline bool take(const Setting<bool>& flag) { return take(flag.key); }
