/*
 * Draws the ground of a truck's map: snow, road, houses and trees. sketchGround adds up the widths
 * of the pages and lets Settlers lay out the whole land once; each page then draws its own part of
 * it. Settlers first notes what the map's data puts there, then places new things only where
 * roomAt finds space. The land is in map coordinates, and Page turns them into those of one
 * picture.
 */
#include "trucks/map/ground.h"

#include <algorithm>
#include <cmath>
#include <map>
#include <memory>
#include <utility>

#include "engine/art/standin.h"
#include "engine/log.h"
#include "engine/pictures.h"

namespace {

struct Thing {
  std::string look;
  Vec2 at;
  float size;  // times its own
};

struct Drift {
  Vec2 at;
  Size half;
};

struct Land {
  std::vector<Vec2> way;  // the middle of the road, in small steps
  std::vector<Drift> drifts;
  std::vector<Thing> things;  // the farthest first
};

// A smooth curve through all levels. It comes from the left edge and leads on to the right.
std::vector<Vec2> wayThrough(const std::vector<Vec2>& road) {
  // Five points are added at either end, 300 apart and 30 above the end they extend. The road must
  // have at least one point.
  constexpr float beyond = 1500, apart = 300;
  std::vector<Vec2> points;
  for (float x = -beyond; x < 0; x += apart) points.push_back(road.front() + Vec2{x, 30});
  points.insert(points.end(), road.begin(), road.end());
  for (float x = apart; x <= beyond; x += apart) points.push_back(road.back() + Vec2{x, 30});

  std::vector<Vec2> way;
  // A Catmull-Rom curve: each piece runs from b to c, while a and d only steer it, so the
  // outermost points are never reached.
  for (size_t i = 1; i + 2 < points.size(); ++i) {
    const Vec2 a = points[i - 1], b = points[i], c = points[i + 1], d = points[i + 2];
    // A distance of 300 gives 16 steps. Points closer than 18 still get one, so that none is left
    // out.
    const int steps = std::max(1, int(b.distance(c) / 18));
    for (int k = 0; k < steps; ++k) {
      const float t = float(k) / float(steps);
      const Vec2 bend = (a * 2 - b * 5 + c * 4 - d) + (b * 3 - a - c * 3 + d) * t;
      way.push_back(b + ((c - a) * t + bend * t * t) * 0.5f);
    }
  }
  return way;
}

// Finds room for houses and trees beside the road, in the same places each time.
class Settlers {
 public:
  Settlers(const MapData& map, float width) : map(map), width(width), dice{uint32_t(map.truck)} {
    land.way = wayThrough(map.road);
    noteWhatStands();
  }

  // What needs most room comes first, since everything built takes space from what follows. All
  // steps draw from the same dice, so another order or an extra roll moves whatever comes later.
  // Call it once: it gives the land away.
  Land settle() {
    buildRestaurant();
    buildSights();
    scatter(width / 45, 80, 1, [this] { return format("MapCottage%d.png", int(dice.roll(1, 4))); });
    scatter(width / 40, 46, 1, [] { return "MapFir.png"; });
    scatter(width / 40, 30, 0.65f, [] { return "MapFir.png"; });
    // drawThings paints in this order, so near things cover far ones. At the same height they keep
    // the order in which they were built.
    std::ranges::stable_sort(land.things, [](const Thing& a, const Thing& b) { return a.at.y > b.at.y; });
    letItSnow();
    return std::move(land);
  }

 private:
  struct Spot {
    Vec2 at;
    float radius;
  };

  void noteWhatStands() {
    for (const MapPlace& sign : {map.previousSign, map.nextSign}) taken.push_back({sign.at, 105 * sign.scale});
    taken.push_back({map.upgradeButton.at, 60});
    for (const Vec2 level : map.road) taken.push_back({level + Vec2{0, 12}, 62});
    for (const MapFigure& each : map.figures) taken.push_back({each.at + Vec2{0, 60}, 70});
    for (const MapPicture& each : map.pictures) note(each.name, each.at, each.on);
    for (const MapLight& each : map.lights) note(format("%s%d.png", each.frames, each.first), each.at, each.on);
    for (const MapLamp& each : map.lamps) note(each.name, each.at);
    for (const MapMoving& each : map.moving) note(each.name, each.at, each.on);
  }
  void note(const std::string& name, Vec2 at, const char* on = nullptr) {
    // What stands on another picture takes no ground of its own. Otherwise a picture of 200 by 100
    // keeps a circle of radius 90 free.
    const Picture* picture = on ? nullptr : pictures::find(name);
    if (picture && catalogue::find(name).shape != "none")
      taken.push_back({at, 0.45f * std::max(picture->size.width, picture->size.height)});
  }

  float roomAt(Vec2 at) const {
    constexpr float halfRoad = 36;
    // Below zero on the road or inside a spot. At 100 from the road's middle and 130 from a level,
    // whose radius is 62, the smaller of 64 and 68 counts: enough for a fir, too little for a
    // cottage, which wants 80.
    float room = width;
    for (const Vec2 step : land.way) room = std::min(room, at.distance(step) - halfRoad);
    for (const Spot& spot : taken) room = std::min(room, at.distance(spot.at) - spot.radius);
    return room;
  }
  void build(const std::string& look, Vec2 at, float radius, float size) {
    // The factor is 1.12 at the bottom, 1 at a height of 240 and 0.85 at 540.
    land.things.push_back({look, at, size * (1.12f - at.y / 2000)});  // smaller when it is far
    taken.push_back({at, radius});
  }

  // As near as can be to the button that leads into it.
  void buildRestaurant() {
    for (float away = 140; away < 700; away += 7) {
      // A flattened spiral: each try is 7 farther out and 4.9 radians further round, so
      // neighbouring tries lie in different directions. If none of the 80 finds room, there is no
      // restaurant.
      const float turn = 0.7f * away;
      const Vec2 at = map.upgradeButton.at + Vec2{std::cos(turn), 0.6f * std::sin(turn)} * away;
      if (at.x < 130 || at.y < 90 || at.y > 500 || roomAt(at) < 108) continue;
      return build(format("MapStall%d.png", map.truck), at, 115, 1);
    }
  }

  void buildSights() {
    constexpr int sights = 12;
    constexpr float apart = 1300;
    // Truck 1 starts with picture 6, truck 3 with 15 % 12 + 1 = 4. The number goes on only when a
    // sight is built, so failed tries skip none.
    int next = map.truck * 5;
    for (float x = 0; x < width; x += apart)
      for (int tries = 0; tries < 40; ++tries) {
        // Braces fix the order of the two rolls, x before y; as arguments of a function call they
        // could come in either order.
        const Vec2 at{x + dice.roll(100, apart - 100), dice.roll(60, 520)};
        if (roomAt(at) < 82) continue;
        build(format("MapSight%d.png", next++ % sights + 1), at, 95, 1);
        break;
      }
  }

  template <class Look>
  void scatter(float tries, float radius, float size, Look look) {
    // A width of 1800 gives 40 tries for cottages. A failed one isn't made up for, so a crowded
    // map gets fewer.
    for (; tries > 0; --tries) {
      const Vec2 at{dice.roll(60, width - 60), dice.roll(30, 540)};
      if (roomAt(at) >= radius) build(look(), at, 1.25f * radius, size);
    }
  }

  void letItSnow() {
    constexpr float horizon = 600;
    for (float x = -100; x < width + 200; x += dice.roll(90, 260))
      land.drifts.push_back({{x, horizon}, {dice.roll(170, 330), dice.roll(24, 60)}});
    for (float x = 0; x < width; x += dice.roll(120, 420))
      land.drifts.push_back({{x, dice.roll(0, 540)}, {dice.roll(150, 300), dice.roll(20, 44)}});
  }

  const MapData& map;
  const float width;
  chance::Dice dice;
  Land land;
  std::vector<Spot> taken;
};

// ---- on paper

struct Page {
  Sketch& sketch;
  Vec2 corner;  // the lower left one, on the map

  // Heights count upwards on the map and downwards in the sketch: on a page 640 high with its
  // corner at 0, 165 becomes 475.
  Vec2 operator()(Vec2 onMap) const { return {onMap.x - corner.x, sketch.size.height - (onMap.y - corner.y)}; }
  // What reaches over the seam between two pages is drawn on both, each showing its part.
  bool shows(Vec2 onMap, float around) const {
    return onMap.x > corner.x - around && onMap.x < corner.x + sketch.size.width + around;
  }
};

void drawDrifts(const Page& page, const Land& land) {
  const Paint white = Paint::hex("FFFFFF", 0.5f);
  for (const auto& [at, half] : land.drifts)
    if (page.shows(at, half.width)) page.sketch.ellipse(page(at), half.width, half.height, white, white.clear(0));
}

void drawRoad(const Page& page, const Land& land) {
  constexpr std::pair<float, const char*> layers[] = {{66, "FDFEFF"}, {54, "B98F63"}, {46, "DDBC8C"}};
  // Each layer is finished along the whole road before the next, or the wide edge of one piece
  // would cover the middle of the piece before.
  for (const auto& [thickness, colour] : layers)
    for (size_t i = 1; i < land.way.size(); ++i)
      if (page.shows(land.way[i], thickness))
        page.sketch.line(page(land.way[i - 1]), page(land.way[i]), thickness, Paint::hex(colour));
}

void drawThings(const Page& page, const Land& land) {
  std::map<std::string, Surface> drawn;
  for (const auto& [look, at, size] : land.things) {
    const catalogue::Row& row = catalogue::find(look);
    if (!page.shows(at, row.size.width)) continue;
    // Each look is drawn once per page and then only scaled, however often it appears.
    const auto [piece, isNew] = drawn.try_emplace(look);
    if (isNew) piece->second = drawStandIn(look, row, row.size, page.sketch.density);
    page.sketch.image(piece->second, page(at), row.size * size);
  }
}

}  // namespace

void sketchGround(const MapData& map) {
  const auto nameOf = [&](const char* kind, int page) { return format("Lv%dmap%s%d.png", map.truck, kind, page); };
  const auto sizeOf = [&](int page) { return pictures::find(nameOf("BG", page))->size; };
  float width = 0;
  for (int page = 1; page <= map.pages; ++page) width += sizeOf(page).width;
  // The callbacks below share the land and copy the rest, so they need neither `map` nor this
  // function's variables when they run.
  const auto land = std::make_shared<const Land>(Settlers(map, width).settle());

  float left = 0;
  for (int page = 1; page <= map.pages; ++page) {
    const Size size = sizeOf(page);
    // Pages are centred on the height 320, so one 768 high begins at -64.
    const Vec2 corner{left, 320 - size.height / 2};
    pictures::sketch(nameOf("BG", page), size, [=, painted = !map.roadOverlay](Sketch& sketch) {
      drawDrifts({sketch, corner}, *land);
      if (painted) drawRoad({sketch, corner}, *land);
      drawThings({sketch, corner}, *land);
    });
    if (map.roadOverlay)
      pictures::sketch(nameOf("Line", page), size, [=](Sketch& sketch) { drawRoad({sketch, corner}, *land); });
    left += size.width;
  }
}
