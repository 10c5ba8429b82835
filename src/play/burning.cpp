/*
 * Shows the flash on an item's burn ring and, while the NoBurn booster is on, halts the burning of
 * the items noted in the shared `burning` record. CheckBurnableItem fills BurnITEM, whereas
 * ProgressITEM pairs an item with its ring; CheckBurnableAfterPause goes through both and then
 * empties them.
 */
#include "core/goods/boosters.h"
#include "core/progress/result.h"
#include "core/sound.h"
#include "core/ui/layout.h"
#include "engine/progress.h"
#include "engine/this_run.h"
#include "play/items.h"

Burning burning;
const OfThisRun burningRun{burning};

namespace {

constexpr int CookedLook = 1203, BurntLook = 1204;

void stopRunningChildren(Node* item) {
  for (Node* child : item->children()) child->stopActions();
}

}  // namespace

void BurnEffectCommon(Node* ring) {
  // The flash is made once for a ring and then found by name, so later calls restart it from small
  // and unseen.
  Node* flash = ring->child("BurnEffectImage");
  if (!flash) flash = picture(ring, "RZ1_BurnEffectBack.png", mid(), {.z = 2, .name = "BurnEffectImage"});
  flash->stopActions();
  flash->scale = 0.4f;
  flash->opacity = 0;
  flash->run(sequence(wait(0.2f), together(scaleTo(0.38f, 0.7f), fadeTo(0.38f, 255)), wait(0.3f),
                      together(scaleTo(0.38f, 0.4f), fadeTo(0.38f, 0))));
  playSound("food burn sparkle up.mp3");
}

void BurnEffectStopCommon(Node* ring) {
  Node* flash = ring->child("BurnEffectImage");
  if (!flash) return;
  flash->stopActions();
  flash->scale = 0.4f;
  flash->opacity = 0;
}

void ShowBurnProofProgress(MSSprite* ring) {
  if (!ring) return;
  ring->run(sequence(wait(0.1f), backOut(scaleTo(0.1f, 1))));
  ring->setPicture("CommonProgressBurnProof.png");
  if (auto* fill = ring->child<ProgressTimer>(1030)) fill->setPercent(0);
  if (auto* top = ring->child<MSSprite>(1010)) top->setPicture("CommonProgressTopBurnProof.png");
}

// The first note of an item stands: a second call with another checkReady changes nothing.
void CheckBurnableItem(MSSprite* item, bool checkReady) { burning.BurnITEM.try_emplace(item, item, checkReady); }

void CheckBurnableAfterPause() {
  if (!glv.isBoosterEnable(booster::NoBurn)) return;
  for (const auto& [item, entry] : burning.ProgressITEM) {
    const auto& [ring, mayBurn] = entry;
    if (!item || !ring || !mayBurn || !item->isItemReady) continue;
    Node *top = ring->child(1010), *fire = ring->child(1020), *fill = ring->child(1030);
    if (!top || !fire || !fill || fill->idle()) continue;
    item->stopActions();
    // Only the cooked and burnt looks are halted here; the second loop stops all children of its
    // items.
    for (Node* look : item->children())
      if (look->tag == CookedLook || look->tag == BurntLook) look->stopActions();
    // Must come before ShowBurnProofProgress, which starts a new action on this same ring.
    ring->stopActions();
    ShowBurnProofProgress(ring);
    fill->stopActions();
    fire->stopActions();
    fire->visible = false;
  }
  for (const auto& [item, entry] : burning.BurnITEM) {
    const auto& [itself, checkReady] = entry;
    if (!item || !itself || (checkReady && !item->isItemReady)) continue;
    item->stopActions();
    stopRunningChildren(item);
  }
  burning.BurnITEM.clear();
  burning.ProgressITEM.clear();
}
