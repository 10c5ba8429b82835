#pragma once

#include <concepts>
#include <string>
#include <string_view>

#include "engine/log.h"
#include "engine/store.h"

// Saved values under typed names. Each subsystem lists its own in its keys.h:
//
//   namespace key {
//   inline const Setting<int> HGameCoin{"HGameCoin"};
//   inline const Settings<int, int> BoosterCount{"BoosterCount_%d"};
//   }
//   key::HGameCoin += 500;
//   if (key::BoosterCount(5003) > 0) ...
template <class T>
struct Setting {
  std::string key;

  T get() const { return store::get<T>(key); }
  operator T() const { return get(); }
  void operator=(const T& value) const { store::set(key, value); }
  void operator+=(const T& more) const { *this = get() + more; }
  void operator-=(const T& less) const { *this = get() - less; }
  friend bool operator==(const Setting& a, std::string_view b) requires std::same_as<T, std::string> {
    return a.get() == b;
  }
};

// A family of keys formed with numbers.
template <class T, class... N>
struct Settings {
  const char* form;

  Setting<T> operator()(N... n) const {
#pragma GCC diagnostic push
#pragma GCC diagnostic ignored "-Wformat-security"
#pragma GCC diagnostic ignored "-Wformat-nonliteral"
    return {format(form, n...)};
#pragma GCC diagnostic pop
  }
};

// A flag that the host raises and a screen waits for: true once, then cleared.
bool take(const std::string& flag);
inline bool take(const Setting<bool>& flag) { return take(flag.key); }
