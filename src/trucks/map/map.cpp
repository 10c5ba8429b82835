/*
 * Builds the scrolling map of one truck and picks the level it offers next. Ground, slots, scenery
 * and signs all lie on mapLayer, so scrolling only changes that layer's x. The choice travels
 * through the shared current: setWhichLevel stores the level, chooseShift derives the shift from
 * it, and AutoScroll brings its slot to the focus and sets the marker. The ground has to be laid
 * and the slots built before a level can be chosen, as the scroll limits need the full width and
 * the choice reads the thumbnails.
 */
#include "trucks/map/map.h"

#include <algorithm>
#include <map>

#include "bridge/host.h"
#include "core/app_keys.h"
#include "core/progress/keys_of_trucks.h"
#include "core/progress/level.h"
#include "core/progress/progress.h"
#include "core/progress/truck.h"
#include "core/sound.h"
#include "core/tags.h"
#include "core/ui/controls.h"
#include "core/ui/flourish.h"
#include "core/ui/layout.h"
#include "core/ui/screen.h"
#include "engine/chance.h"
#include "engine/director.h"
#include "engine/format.h"
#include "engine/particles.h"
#include "trucks/map/ground.h"

namespace {

constexpr const char* glowAnimation = "GlowAnimation";
// Only the snow is spaced by this. The pages themselves are joined by the real width of their
// pictures.
constexpr float pageWidth = 1024;

void snow(Node* map, Vec2 at) { map->add<ParticleSystem>(50, -1, "LvlSnow.plist")->position = at; }

}  // namespace

// The member is a reference, so the data has to outlive the screen.
LevelScreen::LevelScreen(const MapData& data) : map(data) {}
LevelScreen::~LevelScreen() {
  animations::remove(glowAnimation);
  // If the screen goes while a gift is still awaited, input has to come back on here, or the next
  // screen would get no touches.
  if (awaitsGift) director::setInputEnabled(true);
}

void LevelScreen::build() {
  const std::string screenName = map.truck == 1 ? "LevelScreen" : format("LevelScreenT%d", map.truck);
  demoClass::sendTruckDataScreenView(screenName, screenName);
  hints.IsLevelScreenRunning = true;
  hints.IsLevelFailedKeyCollectHint = false;
  current.IsHardLevelEnable = current.IsExtraShiftEnable = false;
  current.RunningTruck = map.truck;
  Common::CMNCfgOnLevelScreen(map.truck, true);
  // Has to be registered before createMap, which fetches it by name for the glow. The destructor
  // removes it again.
  animations::add(glowAnimation, makeAnimation("LvlThumb_Effect%d.png", 1, 39, 0.03f));

  listen(true, Fingers::One);
  run(sequence(wait(0.75f), call([] {
                 playMusic("LEVEL SCREEN MUSIC.mp3");
                 demoClass::Show_Banner();
               })));
  createMap();  // still at the origin: the first key flight is measured there
  hub::addPanel(this);
  position = {WidthAdjust, HeightAdjust};
  showKeyLevel();
  openWaitingPopups();
}

// The hub opens what is due, once a flying key has landed and was counted.
void LevelScreen::openWaitingPopups() {
  const bool first = map.truck == 1, second = map.truck == 2;
  if (first && key::IsAdDisplayed) autoOpenAllowed = false;
  if (!second && key::UIScreenHint(lesson::FirstLevel) <= 0) return;
  // The empty wait keeps touches off the map. A key that flies for 2 seconds blocks them for 3.5;
  // without one it is 0.5, and the hub gets its turn at 0.3, still inside the block.
  mapLayer->run(wait(keyTime > 0 ? keyTime + 1.5f : 0.5f));
  // autoOpenAllowed is read when the wait is over, so a change made in the meantime still counts.
  run(sequence(wait(keyTime > 0 ? keyTime + 1.5f : 0.3f), call([this] {
                 if (autoOpenAllowed) hub::autoOpenPopup();
               })));
}

// ---- the ground

void LevelScreen::createMap() {
  sketchGround(map);
  mapLayer = add<Layer>();
  for (int page = 1; page <= map.pages; ++page) {
    const Look ground{.anchor = {0, 0.5f}};
    // The anchor is at the left edge, so each page starts where the last one ended. groundWidth
    // may grow only after both the page and its overlay are placed.
    auto paper = picture(mapLayer, format("Lv%dmapBG%d.png", map.truck, page), {groundWidth, 320}, ground);
    if (map.roadOverlay) picture(mapLayer, format("Lv%dmapLine%d.png", map.truck, page), {groundWidth, 320}, ground);
    snow(mapLayer, {718 + pageWidth * float(page - 1), 620});
    groundWidth += paper->width();
  }
  for (int i = 0; i <= map.pages; ++i) snow(mapLayer, {568 + 1136 * float(i), HeightAdjust + 620});

  findGate();
  // Glow and rays start parked and lie one step below the thumbnails' z of 20. placeMarker moves
  // them to a level.
  glow = picture(mapLayer, "LvlThumb_Effect1.png", parked, {.z = 19});
  glow->run(forever(
      sequence(together(animate(animations::get(glowAnimation)), scaleTo(1.95f, 1)), scaleTo(0, 0.7f), wait(1))));
  // With the 1 second in which a ray grows, the rounds last 2, 2.25, 3 and 3.25 seconds, so the
  // four rays keep shifting against each other.
  constexpr Vec2 waits[] = {{0, 1}, {0.5f, 0.75f}, {1.5f, 0.5f}, {2, 0.25f}};  // before and after a ray
  for (int i = 0; i < 4; ++i) {
    auto ray = picture(mapLayer, i % 2 ? "LvlThumbRays2.png" : "LvlThumbRays1.png", parked, {.z = 19});
    // The steps of 0 seconds set size and opacity back at once, ready for the next round.
    ray->run(forever(sequence(wait(waits[i].x), together(scaleTo(1, 1.3f), fadeTo(1, 50)), scaleTo(0, 0.9f), fadeIn(0),
                              wait(waits[i].y))));
    rays.push_back(ray);
  }
  const int count = slotsToBuild();
  for (int slot = 0; slot < count; ++slot) {
    // showProgress looks the slot up in slots, so it has to be added first.
    slots.push_back(buildSlot(slot));
    showProgress(slot);
  }
  startKeyFlight();
  placeScenery();
  placeSigns();
  // Comes last and without animation, so the map is already at the chosen level when it appears.
  AutoScroll(-1, false, false);
}

void LevelScreen::placeScenery() {
  // Several pictures may share a name, and what is carried is then put on each of them. A name
  // that is not found gets nothing.
  std::multimap<std::string_view, Node*> pictures;
  // Gives a random time only if the upper bound is larger; otherwise the lower one is used as it
  // is.
  const auto time = [](float least, float most) { return most > least ? chance::between(least, most) : least; };

  // First what stands on the ground, then what stands on that: on each thing of that name.
  for (const bool carried : {false, true}) {
    const auto eachGround = [&](const char* on, auto put) {
      if (carried != bool(on)) return;
      if (!on) return put(mapLayer);
      const auto [first, last] = pictures.equal_range(on);
      // The range is copied because put may add to pictures. A picture standing on one of its own
      // name would land inside the range, and the loop would run on into it.
      for (const auto& [name, node] : std::vector(first, last)) put(node);
    };

    for (const auto& [name, at, z, scale, anchor, on] : map.pictures)
      eachGround(on, [&](Node* ground) {
        pictures.emplace(name, picture(ground, name, at, {.anchor = anchor, .scale = scale, .z = z}));
      });
    for (const auto& [frames, at, z, first, last, seconds, longest, scale, on] : map.lights)
      eachGround(on, [&](Node* ground) {
        Common::addLightWithFrame(frames, ground, at, first, last, time(seconds, longest), z, scale);
      });
    for (const auto& [name, glowing, at, z, pause, longest, scale] : map.lamps)
      eachGround(nullptr, [&](Node* ground) {
        Common::addImageWithGlow(name, glowing, ground, at, time(pause, longest), z, scale);
      });
    for (const auto& [character, animation, at, z, scale] : map.figures)
      eachGround(nullptr,
                 [&](Node* ground) { Common::addSkeleton(character, ground, animation, at, z, scale.x, scale.y); });
    for (const auto& [plist, at, z, on] : map.particles)
      eachGround(on, [&](Node* ground) { ground->add<ParticleSystem>(z, -1, plist)->position = at; });
    for (const auto& [name, at, z, motion, anchor, corner, on] : map.moving)
      eachGround(on, [&](Node* ground) {
        auto sprite = picture(ground, name, at, {.anchor = anchor, .z = z});
        sprite->ignoreAnchor = corner;
        sprite->run(motion);
        // Moving sprites are entered as well, so that things of the second pass can ride on them.
        pictures.emplace(name, sprite);
      });
  }
  for (const auto& [figure, motion] : map.walkers) {
    const auto& [character, animation, at, z, scale] = figure;
    Common::addSkeleton(character, mapLayer, animation, at, z, scale.x, scale.y)->run(motion);
  }
}

void LevelScreen::placeSigns() {
  const auto sign = [this](const char* image, const MapPlace& place) {
    auto sprite = picture(mapLayer, image, place.at, {.scale = place.scale, .z = place.z});
    sprite->run(forever(easeInOut(sequence(moveBy(1, {0, place.bob}), moveBy(1, {0, -place.bob})))));
    return sprite;
  };
  nextSign = sign("Next_resturant1.png", map.nextSign);
  text(nextSign, "Next Restaurant", mid(-10), 68, {170, 65});
  // The first truck has no previous sign, so that pointer stays null and tapSign has to check it.
  // The identity is what lets the next sign be tapped during a hint.
  if (map.truck == 1) {
    nextSign->identity = 3010;
  } else {
    previousSign = sign("Previous_Resturant1.png", map.previousSign);
    text(previousSign, "Previous Restaurant", mid(10), 68, {170, 65});
  }
  upgradeButton = picture(mapLayer, "LvlCMNUpgradeBTN1.png", map.upgradeButton.at,
                          {.scale = map.upgradeButton.scale, .z = map.upgradeButton.z});
  upgradeButton->run(forever(animate(makeAnimation("LvlCMNUpgradeBTN%d.png", 1, 2, 0.3f))));
}

// ---- the level to play next

void LevelScreen::setWhichLevel(bool pickExtraShift) {
  // The choice falls through four steps: a level whose key is still to be earned, an extra shift
  // at random if asked for, any unfinished level once all keys up to this truck are collected, and
  // finally the furthest level reached.
  const int reach = getReachLevel(map.truck);
  const auto isGate = [this](int level) { return level == gateLevel + 1 && gateLevel > 0; };
  // Gives 0 if nothing fits. With 6 levels shown and 4 reached it looks at 1 to 4, passing over
  // the gate's slot and levels with three shifts done.
  const auto first = [&](auto fits) {
    for (int level = 1; level <= std::min(shownLevels, reach); ++level)
      if (!isGate(level) && getTruckSubLevel(map.truck, level) <= 2 && fits(level)) return level;
    return 0;
  };

  int level = first([this](int each) { return getLevelKeyAnim(map.truck, each) == KeyNone; });
  if (hints.IsLevelFailedKeyCollectHint) {
    if (reach == level)
      hints.IsLevelFailedKeyCollectHint = false;
    else if (level > 0)
      slots[size_t(level - 1)].thumb->identity = control::LostKeyLevel;
  }
  if (!level && pickExtraShift) {
    std::vector<int> offered;
    for (int slot = 0; slot < shownLevels; ++slot)
      if (slots[size_t(slot)].thumb->name == "ExtraShift") offered.push_back(slot + 1);
    if (!offered.empty()) level = chance::pick(offered);
  }
  if (!level && getAllCollectedKeys() >= getTotalKeysUptoTruck(map.truck)) level = first([](int) { return true; });
  if (!level) {
    // At least 1, since the slot index is the level minus 1.
    level = std::max(reach, 1);
    const bool leadsOn = getAllCollectedKeys() < getTotalKeys();  // to the next truck: nothing may hide that
    if (leadsOn && !key::SpinWheelOpenSecondTime) autoOpenAllowed = false;
  }
  current.WhichLevel = level;
  chooseShift();
  // The level reached may lie beyond what is shown; the marker then stays on the last shown slot.
  placeMarker(std::min(level, shownLevels) - 1);
}

void LevelScreen::chooseShift() {
  const size_t slot = size_t(current.WhichLevel - 1);
  // The level may have no slot, so the index is checked before the name is read.
  const bool extra = slot < slots.size() && slots[slot].thumb->name == "ExtraShift";
  // Shifts count from 1 here: with one done, the next is 2. An extra shift is always 3.
  current.WhichSubLevel = extra ? 3 : getTruckSubLevel(map.truck, current.WhichLevel) + 1;
  current.IsExtraShiftEnable = extra;
}

void LevelScreen::placeMarker(int slot) {
  const bool off = slot < 0 || size_t(slot) >= slots.size();
  const Vec2 at = off ? parked : slots[size_t(slot)].thumb->position;
  for (MSSprite* ray : rays) ray->position = at;
  glow->position = off ? parked : at + Vec2{-7, 8};
}

// Keeps the ground under the whole screen; at rest with a little in store for the next drag.
float LevelScreen::clampScroll(float x, float store) const {
  store = std::max(store - NotchPixel, 0.0f);  // a notch moves the hub's icons further in
  // Take a screen 1024 wide, WidthAdjust 0, no notch and ground of 3072: with the default store x
  // stays between -1998 and -50, and with a store of 0 between -2048 and 0.
  const float left = IPAD_WIDTH + WidthAdjust - groundWidth;
  return std::max(std::min(x, -WidthAdjust - store), left + store);
}

// Where the ground has to be for a slot to stand at that x of the map. A low one stands beside the event bar, which
// hides the middle of the lower edge.
float LevelScreen::scrollTo(int slot, float x) const {
  constexpr float low = 125, leftOfBar = 320, rightOfBar = 810;
  const MSSprite* thumb = slots[size_t(slot)].thumb;
  const float home = thumb->position.x;
  if (thumb->position.y > low) return clampScroll(x - home);
  // With those numbers, a low thumb at 600 gets x -280 and stands at 320. One at 2700 would be
  // clamped to -1998 and stand at 702, under the bar, so it is moved to 810 with x -1890.
  const float left = clampScroll(std::min(x, leftOfBar) - home);
  return left + home < leftOfBar + 1 ? left : clampScroll(rightOfBar - home);
}

void LevelScreen::AutoScroll(int level, bool pickExtraShift, bool animate) {
  // FindLatestLevel switches this off, as the choice would overwrite the level it has just found.
  if (choosesLevel) setWhichLevel(pickExtraShift);
  if (level == -1) level = current.WhichLevel;
  const size_t slot = size_t(level - 1);
  if (level < 1 || slot >= slots.size()) return;

  const float to = scrollTo(int(slot), topLeft(map.focus, 0).x);
  if (animate)
    mapLayer->run(moveTo(1, {to, 0}));
  else
    mapLayer->position.x = to;
  // For an extra shift the marker stays where setWhichLevel put it. Otherwise it is parked for a
  // gate or a level whose key is already earned.
  if (!pickExtraShift)
    placeMarker(int(slot) == gateLevel || getLevelKeyAnim(map.truck, level) > KeyNone ? -1 : int(slot));
}

// The hub's "find level": only keys are looked for, so with all gates open there is nothing to find.
bool LevelScreen::FindLatestLevel() {
  removeChild(screens::FindJob);
  const int reach = getReachLevel(map.truck);
  // With no gate left gateLevel is -1 and the loop does not run.
  for (int level = 1; level <= std::min(gateLevel, reach); ++level) {
    if (getLevelKeyAnim(map.truck, level) != KeyNone) continue;
    current.WhichLevel = level;
    // Must be switched on again right after the scroll, or later scrolls would keep the old level.
    // As the choice is skipped, chooseShift is called separately below.
    choosesLevel = false;
    AutoScroll(level, false, false);
    choosesLevel = true;
    chooseShift();
    hub::openTruck(map.truck);
    return true;
  }
  // No key is left to look for but the gate can be opened, so the gate is brought into view
  // instead.
  if (!gateWaits()) return false;
  follow(gateLevel, 0.5f);
  return true;
}

Vec2 LevelScreen::getLevelThumbPOS(int level) const {
  if (level < 1 || size_t(level) > slots.size()) return {};
  // Goes through world coordinates because the thumbnail scrolls with mapLayer while the result is
  // relative to the screen.
  return toLocal(slots[size_t(level - 1)].thumb->worldPosition()) + Vec2{0, 10};
}
