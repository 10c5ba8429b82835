#include "core/sound.h"
#include "core/ui/effects.h"
#include "core/ui/layout.h"
#include "hub/services.h"
#include "play/items.h"
#include "trucks/kitchen/kitchen.h"

namespace {
float MultiTapDelay() { return GetDeleteTouchModeTap() > 2 ? 0.8f : 0.4f; }  // from the first tap to the last
}  // namespace

// Taps on one spot, quickly one after the other, throw things away. The last of them sets IsDoubleTap before it ends.
bool Kitchen::onTouchesBegan(const Touch& touch) {
  const Vec2 point = toLocal(touch.location);
  if (tapCount == 0 || point.distance(lastTap) >= MultiTapDistanceGap) {
    taps.IsDoubleTap = false;
    tapCount = 1;
    once(MultiTapDelay(), "resetDoubleTap", [this] { resetDoubleTap(); });
  } else if (++tapCount >= GetDeleteTouchModeTap()) {
    unschedule("resetDoubleTap");
    taps.IsDoubleTap = true;
    tapCount = 0;
  }
  lastTap = point;
  return true;
}

void Kitchen::resetDoubleTap() {
  taps.IsDoubleTap = false;
  tapCount = 0;
}

void Kitchen::onTouchesEnded(const Touch& touch) {
  Piece* item = itemAt(toLocal(touch.location));
  if (!item) return;
  if (burning.IsBurnHintRunning && taps.IsDoubleTap) hints.isHintAvailable = false;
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
  for (const auto& [own, tap] : rules.ownTaps)
    if (own == id) {
      tap(*this, item);
      return tapped(item);
    }

  if (const PlateKind* kind = plateKind(id); kind && (kind->served() || kind->bakedIn)) return tapPlate(*kind, item);
  if (const Cooker* cooker = cookerOf(id)) return tapCooker(*cooker, item);
  for (const Cooker& cooker : rules.cookers)
    for (const Load& way : cooker.loads)
      if (way.source == id) return load(cooker, item, way);

  if (item->isBusy) {
    taps.IsDoubleTap = false;
  } else if (give(item)) {
    if (plateKind(id)) resetItem(item);
    tapped(item);
  } else {
    showNoSpace(item);
  }
}
