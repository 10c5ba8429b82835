#pragma once

#include <string>
#include <string_view>
#include <vector>

// The settings store: all saved state under text keys. Absent keys read false, 0 or "". Values live in memory;
// what a frame wrote reaches the disk in one transaction at its end, so that a killed process never leaves half a step.
namespace store {
bool open(const std::string& folder);  // "": in memory only. False: another game has it open
void close();
bool failing();  // what was written last isn't saved, as on a full disk. Each commit tries again
void clear();    // forgets every value

bool getBool(std::string_view key);
int getInt(std::string_view key);
float getFloat(std::string_view key);
double getDouble(std::string_view key);
std::string getString(std::string_view key);
bool has(std::string_view key);

void setBool(std::string_view key, bool value);
void setInt(std::string_view key, int value);
void setFloat(std::string_view key, float value);
void setDouble(std::string_view key, double value);
void setString(std::string_view key, std::string_view value);

// Saves now: at the end of a frame, on going to the background, at exit. A killed game loses nothing of it. A phone
// whose battery dies may lose the last half minute, but not what was saved `ToDisk`, which takes its time.
enum Level { ToFile, ToDisk };
void commit(Level level = ToFile);

template <class T>
T get(std::string_view key);
template <>
inline bool get(std::string_view key) {
  return getBool(key);
}
template <>
inline int get(std::string_view key) {
  return getInt(key);
}
template <>
inline float get(std::string_view key) {
  return getFloat(key);
}
template <>
inline double get(std::string_view key) {
  return getDouble(key);
}
template <>
inline std::string get(std::string_view key) {
  return getString(key);
}
inline void set(std::string_view key, bool value) { setBool(key, value); }
inline void set(std::string_view key, int value) { setInt(key, value); }
inline void set(std::string_view key, float value) { setFloat(key, value); }
inline void set(std::string_view key, double value) { setDouble(key, value); }
inline void set(std::string_view key, std::string_view value) { setString(key, value); }
inline void set(std::string_view key, const std::string& value) { setString(key, value); }
inline void set(std::string_view key, const char* value) { setString(key, value); }
}  // namespace store
