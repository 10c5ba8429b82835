#pragma once

#include <map>
#include <string>
#include <utility>
#include <vector>

#include "engine/geometry.h"

class MSSprite;
class Node;

// What all kitchens do to their items.

inline constexpr int MultiTapDistanceGap = 50;  // taps farther apart don't belong together
inline constexpr float InstaCookTime = 0.25f;
inline constexpr int FireAniStartPercentage = 70;  // of the burn time

// ---- taps

struct Taps {
  bool IsDoubleTap = false;           // the same spot was just tapped often enough to throw something away
  bool NRZ_IsInvalidItemTap = false;  // the last tap had nowhere to go
};
extern Taps taps;

bool checkIsDoubleTap(MSSprite* item);
void showNoSpace(Node* item, int kind = 2, Vec2 offset = {});  // a tap that cannot move on: asks for the idle hint

// The index of the item that a touch (in the parent's space) serves, or -1. A touch on any usable item of the
// list serves the first ready one, except on the item with identity `itself`.
int IsDirectServeItemTapped(const std::vector<MSSprite*>& items, Node* parent, Vec2 touch, int itself = -1);
int IsDirectServeItemTapped2(const std::vector<MSSprite*>& items, Node* parent, Vec2 touch,
                             const std::vector<int>& identities);
int IsServePlateItemTapped(const std::vector<MSSprite*>& items, Node* parent, Vec2 touch);

// ---- an item's layers. Tag 101 stays in sight, 1209 keeps its looks, 1249 is left alone.

void resetNode(MSSprite* item, bool resetPosition, bool stopActions);
void JumpAllChild(MSSprite* item, float step);
void JumpAllChildWithEffect(MSSprite* item, float step, float duration, int height);  // not those named "NotJump"

// ---- burning. A progress ring has the children 1010 top, 1020 fire, 1030 fill.

struct Burning {
  using Items = std::map<MSSprite*, std::pair<MSSprite*, bool>>;
  Items ProgressITEM;  // cooking item -> its ring, and whether it may burn. The first entry of an item stands
  Items BurnITEM;      // burning item -> itself, and whether it must be ready to be saved
  bool IsBurnHintRunning = false;
  int tapsInHint = 0;  // on what has burnt there
};
extern Burning burning;

void BurnEffectCommon(Node* ring);  // the warning flash
void BurnEffectStopCommon(Node* ring);
void ShowBurnProofProgress(MSSprite* ring);
void CheckBurnableItem(MSSprite* item, bool checkReady);
void CheckBurnableAfterPause();  // the no-burn booster, switched on during a pause, saves what burns

// ---- goals and combos

std::string getGoalImageName(int kind, bool outlined);
std::string getGoalName(int kind);
int getComboPrice(int combo);
std::string getComboImage(int combo);
