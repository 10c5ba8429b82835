#pragma once

#include <vector>

#include "engine/action.h"

// What differs from one truck's map to the next.

struct MapPlace {
  Vec2 at;
  int z = 1;
  float scale = 1;
  float bob = 15;  // height by which it floats up and down
};

// Where the parts of a gate stand on its road slot; the box moves a little before it opens.
struct MapGate {
  Vec2 lid, box, board, openedByTap, openedByKey;
};

struct MapNumber {
  int size;
  Size box;
  float shift;  // to the right of the thumbnail's middle
};

// ---- scenery. `on` names the picture on which a thing stands; without it, it stands on the ground.

struct MapPicture {
  const char* name;
  Vec2 at;
  int z = 1;
  Scale scale = 1;
  Vec2 anchor{0.5f, 0.5f};
  const char* on = nullptr;
};

// Frames "...1.png", "...2.png" and so on. How long one shows is drawn once, between the two times.
struct MapLight {
  const char* frames;
  Vec2 at;
  int z, first, last;
  float seconds, longest = 0;
  float scale = 1;
  const char* on = nullptr;
};

struct MapLamp {
  const char *name, *glow;
  Vec2 at;
  int z;
  float pause, longest = 0;
  float scale = 1;
};

struct MapFigure {  // see Common::addSkeleton
  int character;
  const char* animation;
  Vec2 at;
  int z = 1;
  Scale scale = 1;
};

struct MapMoving {  // see motions.h. With all layers of its picture, in their order
  const char* name;
  Vec2 at;
  int z;
  Action motion;
  Vec2 anchor{0.5f, 0.5f};
  bool corner = false;  // `at` is its lower left corner; it still turns about the anchor
  const char* on = nullptr;
};

struct MapWalker {
  MapFigure figure;
  Action motion;
};

struct MapParticles {
  const char* plist;
  Vec2 at;
  int z = 1;
  const char* on = nullptr;
};

struct MapData {
  int truck, pages;  // the ground is as wide as its pages, Lv1mapBG1.png and so on, are together
  float focus;       // the screen's x at which the level to play next stands
  const MapGate& gate;
  const MapNumber& number;
  MapPlace previousSign, upgradeButton, nextSign;
  bool roadOverlay = true;         // the road is a picture of its own on each page
  bool upgradeButtonLast = false;  // lies under the thumbnails, and a drag that ends on it counts
  const char* keyFrames = "LvlKeyAnim%d.png";
  std::vector<Vec2> road;  // one point a level, and one for the last gate
  std::vector<MapPicture> pictures = {};
  std::vector<MapLight> lights = {};
  std::vector<MapLamp> lamps = {};
  std::vector<MapFigure> figures = {};
  std::vector<MapParticles> particles = {};
  std::vector<MapMoving> moving = {};
  std::vector<MapWalker> walkers = {};
};

// Seven sets of gates and four styles of numbers serve all maps.
namespace gates {
inline constexpr MapGate a{{-23, -20}, {-23, -40}, {160, 0}, {-23, -40}, {-23, -40}};
inline constexpr MapGate b{{-23, 0}, {-23, -20}, {160, 20}, {-23, -20}, {-23, -20}};
inline constexpr MapGate c{{10, -20}, {10, -40}, {193, 0}, {10, -40}, {-23, -40}};
inline constexpr MapGate d{{10, -20}, {10, -40}, {193, 0}, {10, -20}, {-23, -40}};
inline constexpr MapGate e{{10, -20}, {10, -40}, {193, 0}, {10, -20}, {10, -20}};
inline constexpr MapGate f{{10, 0}, {10, -20}, {193, 20}, {10, -20}, {-23, -40}};
inline constexpr MapGate g{{10, 0}, {10, -20}, {193, 20}, {10, -20}, {10, -20}};
}  // namespace gates
namespace numbers {
inline constexpr MapNumber small{40, {40, 40}, 30}, wide{45, {45, 45}, 30}, wider{45, {60, 45}, 25},
    large{48, {55, 50}, 20};
}
