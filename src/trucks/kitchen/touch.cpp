/*
 * Turns a finished touch into an action of the kitchen. The tap is counted first, for throwing
 * away by quick taps; then the tap lists decide which piece was meant, and startAction hands it to
 * the first table that knows its identity. The recent taps and the last one are shared by countTap
 * and resetDoubleTap.
 */
#include <algorithm>
#include <cmath>

#include "core/sound.h"
#include "core/ui/effects.h"
#include "core/ui/layout.h"
#include "core/ui/screen.h"
#include "engine/clock.h"
#include "hub/services.h"
#include "play/items.h"
#include "trucks/kitchen/kitchen.h"

namespace {
float MultiTapDelay() { return GetDeleteTouchModeTap() > 2 ? 0.8f : 0.4f; }  // from the first tap to the last
bool belong(Vec2 tap, Vec2 other) { return tap.distance(other) < MultiTapDistanceGap; }
}  // namespace

// Taps on one spot, quickly one after the other, throw things away. Two thumbs have a spot each.
void Kitchen::countTap(Vec2 point) {
  const double now = sysclock::seconds();
  // Old taps go before the new one is added, so `here` counts this tap too. With three taps asked
  // for, all must fall within 0.8 seconds.
  std::erase_if(recentTaps, [=](const Tap& tap) { return std::abs(now - tap.when) >= MultiTapDelay(); });
  recentTaps.push_back({point, now});
  lastTap = point;
  const auto here = std::ranges::count_if(recentTaps, [=](const Tap& tap) { return belong(tap.at, point); });
  const bool enough = here >= GetDeleteTouchModeTap();
  // The reset needs lastTap, set above, and clears IsDoubleTap, so the flag is set only after it.
  // Forgetting these taps makes the next throw start from one again.
  if (enough) resetDoubleTap();
  taps.IsDoubleTap = enough;
}

void Kitchen::resetDoubleTap() {
  taps.IsDoubleTap = false;
  std::erase_if(recentTaps, [this](const Tap& tap) { return belong(tap.at, lastTap); });
}

void Kitchen::onTouchesEnded(const Touch& touch) {
  const Vec2 point = toLocal(touch.location);
  countTap(point);
  Piece* item = itemAt(point);
  if (!item) return;
  if (burning.IsBurnHintRunning && ++burning.tapsInHint >= GetDeleteTouchModeTap()) {
    hints.isHintAvailable = false;
    taps.IsDoubleTap = true;  // however late they came: nothing else answers meanwhile
  }
  Sound_CommonTap();
  TapEffect(item);
  startAction(item);
}

Piece* Kitchen::itemAt(Vec2 point) {
  for (const TapList& list : rules.tapOrder) {
    std::vector<MSSprite*> there;
    for (const Ids& ids : list.items)
      for (int i = 0; i < ids.count; ++i)
        if (Piece* piece = item(ids.first + i)) there.push_back(piece);

    if (list.servesItself) {
      // The result is an index into `there`; below zero nothing was meant, and the next list gets
      // its turn.
      const int found = IsDirectServeItemTapped(there, this, point, list.itself);
      if (found >= 0) return static_cast<Piece*>(there[found]);
      continue;
    }
    for (MSSprite* each : there) {
      auto* piece = static_cast<Piece*>(each);
      if (isTapped(this, piece, point) && piece->visible && piece->owned() && checkForHintTap(piece->identity))
        return piece;
    }
  }
  return nullptr;
}

void Kitchen::startAction(Piece* item) {
  const int id = item->identity;
  // Own taps come first, so they win over the tables for the same identity.
  for (const auto& [own, tap] : rules.ownTaps)
    if (own == id) {
      tap(*this, item);
      return tapped(item);
    }

  // A plate that is neither served nor baked goes on to give(), which can pass its food on.
  if (const PlateKind* kind = plateKind(id); kind && (kind->served() || kind->bakedIn)) return tapPlate(*kind, item);
  if (const Cooker* cooker = cookerOf(id)) return tapCooker(*cooker, item);
  for (const Cooker& cooker : rules.cookers)
    for (const Load& way : cooker.loads)
      if (way.source == id) return load(cooker, item, way);

  if (item->isBusy) return;
  if (give(item)) {
    if (plateKind(id)) resetItem(item);
    tapped(item);
  } else {
    showNoSpace(item);
  }
}
