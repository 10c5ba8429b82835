#pragma once

#include <cstdint>
#include <functional>
#include <type_traits>
#include <unordered_map>

#include "engine/surface.h"

struct SDL_Renderer;
struct SDL_Texture;

// The looks that were drawn lately, ready for the screen. One texture serves every node that looks the same.
class Textures {
 public:
  struct Texture {
    SDL_Texture* raw = nullptr;
    int width = 0, height = 0;
    Rect area;  // of a text: where it lies in its node
    int lastUse = 0;
    bool brief = false;  // goes soon after its last use: counters and clocks write a new text every second
  };

  explicit Textures(SDL_Renderer* renderer) : renderer_(renderer) {}
  ~Textures();
  Textures(const Textures&) = delete;

  Texture& get(uint64_t look, const std::function<Surface(Texture&)>& make);
  Texture& sheet(Size size);  // at least that large, to paint on in this frame
  void endFrame();            // drops what nobody shows, once it is too much

  static constexpr size_t most = 64 << 20;  // bytes, unless a screen shows more
  size_t bytes() const { return bytes_; }

 private:
  void drop(const Texture& texture);

  SDL_Renderer* renderer_;
  std::unordered_map<uint64_t, Texture> textures_;
  size_t bytes_ = 0;
  int frame_ = 1;  // a new texture's last use was in 0
};

// Mixes values into one number that stands for a look.
class LookHash {
 public:
  template <class... T>
  explicit LookHash(const T&... parts) {
    (add(parts), ...);
  }
  template <class T>
  requires std::is_trivially_copyable_v<T>
  void add(const T& value) { mix(std::hash<T>()(value)); }
  void add(const std::string& text) { mix(std::hash<std::string>()(text)); }
  void add(Color4B c) { mix(uint64_t(c.r) << 24 | c.g << 16 | c.b << 8 | c.a); }
  void add(Size s) { add(s.width), add(s.height); }
  void add(Vec2 v) { add(v.x), add(v.y); }
  operator uint64_t() const { return value_; }

 private:
  void mix(uint64_t more) {
    value_ = (value_ ^ more) * 0x9E3779B97F4A7C15u;
    value_ ^= value_ >> 32;
  }
  uint64_t value_ = 0x2545F4914F6CDD1Du;
};
