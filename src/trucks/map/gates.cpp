/*
 * Runs the gate at the end of the shown levels, from the flight of a key to the opening of the
 * box. startKeyFlight picks one earned key and marks it, flyKey moves it, and keyArrived bounces
 * the gate or opens it. openGate plays the box's animation and then calls gateOpened, which
 * reveals the levels and may unlock the next truck. The steps share gateLevel, the slot of the
 * gate, which is negative when there is none, and keyLevel, which counts from 1.
 */
#include <algorithm>

#include "core/analytics.h"
#include "core/progress/keys_of_trucks.h"
#include "core/progress/level.h"
#include "core/progress/progress.h"
#include "core/progress/truck.h"
#include "core/sound.h"
#include "core/tags.h"
#include "core/ui/layout.h"
#include "core/ui/screen.h"
#include "engine/director.h"
#include "engine/format.h"
#include "engine/particles.h"
#include "hub/services.h"
#include "trucks/map/map.h"

// Keys fly from their level to the gate's box, which opens once it holds all of them.

namespace {

constexpr float eventBar = 85, topBar = 575;  // what lies lower or higher, the hub may hide

float footOf(const Node& slot) { return slot.position.y - slot.height() / 2; }

// Each round ends at the scale it starts from, so the repeat shows no jerk.
void bounce(Node* part, Vec2 anchor, Scale low, Action up) {
  part->stopActions();
  part->anchor = anchor;
  part->scale = low;
  part->run(forever(sequence(std::move(up), scaleTo(0.5f, low), wait(0.5f))));
}

}  // namespace

// With 8 shown levels and a getLevelNumPref of 20, the gate needs 27 keys.
int LevelScreen::keysNeeded() const { return shownLevels + getLevelNumPref(map.truck) - 1; }
bool LevelScreen::keysComplete() const { return getAllCollectedKeys() >= keysNeeded(); }
bool LevelScreen::gateWaits() const {
  return gateLevel > 0 && getLevelKeyAnim(map.truck, gateLevel) == KeyAtGate && keysComplete();
}
// Exactly the number needed, where keysComplete also accepts more: of 27 keys, 28 satisfy only the
// latter.
bool LevelScreen::opensNow() const { return getAllCollectedKeys() == keysNeeded(); }
bool LevelScreen::isLastGate() const { return gateLevel == getTruckLevels(map.truck); }

void LevelScreen::buildGate(int index) {
  Slot& slot = slots[size_t(index)];
  slot.thumb->stopActions();
  slot.thumb->rotation = 0;
  slot.thumb->position = map.road[size_t(index)];
  slot.thumb->position.y = std::max(slot.thumb->position.y, 165.0f);  // behind a low road: the event bar hides its edge
  slot.thumb->scale = 1;
  slot.thumb->opacity = 0;
  slot.number->visible = false;
  hideKey(slot);

  // By their lower left corners, wherever the point lies about which they bounce.
  auto lid = picture(slot.thumb, "LvlThumbBox3Nw.png", map.gate.lid, {.z = 1, .tag = Lid});
  auto box = picture(slot.thumb, "LvlThumbBox1.png", map.gate.box, {.z = 1, .tag = Box});
  lid->ignoreAnchor = box->ignoreAnchor = true;
  picture(box, "LvlThumbBox2.png", {0, 0}, {.anchor = {0, 0}, .z = -2, .tag = Inside});
  auto board = picture(slot.thumb, "LvlThumbBoxBoard.png", map.gate.board, {.anchor = {0.5f, 0}, .z = 2, .tag = Board});
  // It stands at the height of the road, also beside a gate that had to rise: a sign may hang above.
  const float foot = footOf(*slot.thumb), raised = slot.thumb->position.y - map.road[size_t(index)].y;
  // The board's position counts from the slot's foot. If a slot 100 high rose from 130 to 165, its
  // foot is at 115: a board at 0 would go to -35, but stops at -30, which is 85 on the map. The
  // clamp needs a board no higher than 490, the space between the bars.
  board->position.y = std::clamp(board->position.y - raised, eventBar - foot, topBar - board->height() - foot);
  picture(board, "LvlThumbBoxBoardKey.png", {60, 115});
  text(board, "", {60, 80}, 30, {90, 30}, {.colour = {132, 16, 9}, .tag = Count});
  // This and bounceGate go by gateLevel, not by index, so gateLevel must already name this slot.
  showKeyCount(getAllCollectedKeys());

  if (!opensNow()) return;
  bounceGate();
  run(sequence(wait(0.02f), call([] { hub::showPlayButton(false); })));
}

void LevelScreen::showKeyCount(int keys) {
  Node* board = slots[size_t(gateLevel)].thumb->child(Board);
  // The board is gone once the gate opens, and a key may land after that; then there is nothing to
  // write.
  if (auto* label = board ? board->child<Label>(Count) : nullptr) label->setText(format("%d/%d", keys, keysNeeded()));
}

void LevelScreen::bounceGate() {
  Node* gate = slots[size_t(gateLevel)].thumb;
  if (Node* box = gate->child(Box)) {
    // Stretched to 1.15 about a point at 0.2 of its height, the box reaches up to 0.2 + 0.8 * 1.15
    // = 1.12 heights.
    const float stretched = 1.12f * box->height();  // at the top of its jump
    // A box 150 high stretches to 168. With the slot's foot at 400 and the box at -40, 575 - 400 +
    // 40 - 168 leaves a jump of 47; with more room it is 50 at most, with none 0.
    const float room = topBar - footOf(*gate) - map.gate.box.y - stretched;
    bounce(box, {0.5f, 0.2f}, {1.05f, 0.8f},
           together(sequence(scaleTo(0.4f, {0.8f, 1.15f}), scaleTo(0.4f, 1)),
                    jumpBy(0.8f, {}, std::clamp(room, 0.0f, 50.0f))));
  }
  // The lid's round takes as long as the box's, 0.8 + 0.5 + 0.5 = 1.8 seconds, so the two stay in
  // step.
  if (Node* lid = gate->child(Lid))
    bounce(lid, {0.5f, 0}, {1.2f, 0.8f}, sequence(scaleTo(0.4f, {0.95f, 1.05f}), scaleTo(0.4f, 1)));
}

// ---- the key of one level, each time the map opens

void LevelScreen::startKeyFlight() {
  if (gateLevel < 0) return;
  // Levels count from 1 and slots from 0, so the gate's slot comes right after level gateLevel.
  // One key flies per call, that of the lowest level first.
  int level = 1;
  while (level <= gateLevel && getLevelKeyAnim(map.truck, level) != KeyEarned) ++level;
  if (level > gateLevel) return;

  keyLevel = level;
  // Marked before the flight, so that the next call doesn't find the same key again. The gate
  // level's own key becomes KeyAtGate, which gateWaits looks for until gateOpened changes it.
  setLevelKeyAnim(map.truck, level, level == gateLevel ? KeyAtGate : KeyCollected);
  // The total already contains the flying key, so the board shows one less until it lands.
  showKeyCount(getAllCollectedKeys() - 1);
  MSSprite* gate = slots[size_t(gateLevel)].thumb;
  const float x = gate->worldPosition().x;
  // Near or beyond the screen's edges the map has to scroll along; the flight then takes a full
  // second, as long as the scrolling in flyKey.
  const bool far = x < 100 || x > 1036;
  keyTime = far ? 1 : 0.5f;
  const Node* box = gate->child(Box);
  const Vec2 to = box ? mapLayer->toLocal(gate->toWorld(map.gate.box)) + Vec2{50, 50} : gate->position + Vec2{0, 20};
  // Moves nothing, but keeps the layer busy, and AutoOpenBox holds back until it is idle.
  if (map.truck <= 2) mapLayer->run(wait(2));
  run(sequence(wait(map.truck == 1 ? 0.05f : 0.1f), call([=, this] { flyKey(to, far); })));
}

// From the first frame on: a map that goes there when the key sets off would jump.
void LevelScreen::showKeyLevel() {
  if (keyLevel < 1) return;
  const float x = slots[size_t(keyLevel - 1)].thumb->worldPosition().x;
  // The first truck's map stays where it is if the level is on the screen; the others go to it in
  // any case.
  if (map.truck != 1 || x <= 0 || x >= IPAD_WIDTH + WidthAdjust)
    mapLayer->position.x = scrollTo(keyLevel - 1, topLeft(map.focus, 0).x);
}

void LevelScreen::flyKey(Vec2 to, bool far) {
  const Vec2 from = slots[size_t(keyLevel - 1)].thumb->position;
  Sound_KeyAddSpark();
  if (opensNow()) hub::showPlayButton(false);  // first the gate

  const AnimationRef turning = makeAnimation(map.keyFrames, 1, 10, 0.05f);
  auto key = picture(mapLayer, turning->frames.front(), from, {.scale = 0.9f, .z = 100, .hidden = true});
  ParticleSystem* stars = sparks(key, "JQ1_LVLKeyStar.plist", mid(), -1);
  key->run(forever(animate(turning)));
  // A near key lands after 0.5 + 0.5 + 0.2 + 0.1 + 0.1 = 1.4 seconds, when the count goes up, and
  // keyArrived follows 0.25 later. The steps run on the key itself, so its removal must come last.
  key->run(sequence(wait(0.5f), show(), call([=, this] {
                      stars->restart();
                      if (far) follow(gateLevel, 1);
                    }),
                    sineOut(jumpTo(keyTime, to, 25)), scaleTo(0.2f, 0.3f), wait(0.1f), fadeOut(0.1f), hide(),
                    call([this] { showKeyCount(getAllCollectedKeys()); }), wait(keyTime / 2),
                    call([=, this] { keyArrived(far); }), removeSelf()));
}

void LevelScreen::follow(int slot, float seconds) { mapLayer->run(moveTo(seconds, {scrollTo(slot, 568), 0})); }

void LevelScreen::keyArrived(bool far) {
  const Node* box = gateLevel < 0 ? nullptr : slots[size_t(gateLevel)].thumb->child(Box);
  if (!box || box->hasAction(Box)) return;  // a quick player has opened it already
  if (opensNow()) {
    if (map.truck != 1) mapLayer->run(wait(2));
    if (isLastGate()) return openGate(Opening::KeyFlight);
    bounceGate();
  } else if (far) {
    // The map went to the gate with the key; now it goes back to the level to play. With level 12
    // reached and 8 shown, that is slot 7.
    follow(std::min(getReachLevel(map.truck), shownLevels) - 1, 0.5f);
  }
}

// ---- opening

void LevelScreen::AutoOpenBox() {
  const auto own = children();
  const bool covered = std::ranges::any_of(own, [](const Node* child) { return screens::isPopup(child->tag); });
  if (covered || hub::hasPopup() || !mapLayer->idle()) return;
  // The layer isn't idle during this wait, so a further call in that time stops at the check
  // above.
  mapLayer->run(wait(1.5f));
  openGate(Opening::Auto);
}

void LevelScreen::openGate(Opening how) {
  if (gateLevel < 0) return;
  MSSprite* gate = slots[size_t(gateLevel)].thumb;
  auto* box = gate->child<MSSprite>(Box);
  // The opening animation runs under the tag Box, so a second call while it plays does nothing.
  if (!box || box->hasAction(Box)) return;
  if (how != Opening::KeyFlight) mapLayer->run(wait(1));
  gate->removeChild(Board);
  gate->removeChild(Lid);
  box->removeChild(Inside);
  if (how == Opening::Tap && map.truck == 1 && gateLevel == 3 && getReachLevelGlobal() == 4)
    AddStepForEvent(journey::FirstGateOpened, 0, 1);

  // The bounce may stop in mid-jump, so scale and position are set anew. This must come before the
  // animation starts, or it would stop that too.
  box->stopActions();
  box->scale = 1;
  box->position = how == Opening::KeyFlight ? map.gate.openedByKey : map.gate.openedByTap;
  box->run(
      sequence(animate(makeAnimation("LvlBoxAnim%d.png", 1, 17, 0.05f)), call([=, this] { gateOpened(how); }), hide()),
      Box);
}

void LevelScreen::gateOpened(Opening how) {
  setLevelKeyAnim(map.truck, gateLevel, KeyCollected);
  const bool waits = download.AutoDownloadWhichTruck >= 1;  // since the level was won
  // unlockNextTruck does the unlocking as well as the asking. It stands before the other two
  // conditions because a true one ahead of it would skip it.
  const bool gift = isLastGate() && (unlockNextTruck() || waits || map.truck == TruckCount);
  if (gift) createTruck();
  if (isLastGate()) hub::showPlayButton(true);  // it leads on to the next truck
  revealLevels();
  if (!gift || how == Opening::Auto) AutoScroll(-1, false, false);
}

bool LevelScreen::unlockNextTruck() {
  const size_t next = size_t(getTruckIndex(map.truck)) + 1;
  // False after the last truck of the sequence and for one already open, so truckOpened is not
  // told twice.
  if (next >= TruckSequence.size() || getTruckStatus(TruckSequence[next]) == 1) return false;
  setTruckStatus(TruckSequence[next], 1);
  hub::truckOpened();
  return true;
}

// A gift for the new truck, and a nudge towards its sign.
void LevelScreen::createTruck() {
  // Taps do nothing until the call below turns input on again, 0.2 seconds later. The gift is
  // watched because it may be gone by then.
  director::setInputEnabled(false);
  awaitsGift = true;
  Node* gift = openTruckGift(this, map.truck == 1 ? 100000 : 1000);  // pays out at once, and then shows itself
  gift->visible = false;
  run(sequence(wait(0.2f), call([this, gift = Watch(gift)] {
                 director::setInputEnabled(true);
                 awaitsGift = false;
                 if (gift) gift->visible = true;
                 if (map.truck != 1) return;
                 nextSign->stopActions();
                 nextSign->run(forever(sequence(scaleTo(0.2f, 1.1f), scaleTo(0.2f, 1))));
               })));
}
