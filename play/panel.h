#pragma once

#include <vector>

#include "engine/node.h"

class CustPopup;
class CustomerLayer;
class MSSprite;

// Runs the level of every truck: limit, target and combo in the top bar, the customers, and the end of the level.
// A kitchen adds one while it is built, then the booster panel:
//
//   topPanel = add<PATopPanel>(9, playtag::topPanel);
//   add<BoostTopPanel>(100, playtag::boosterPanel);
class PATopPanel : public Layer {
 public:
  void build() override;

  // ---- the way into the level
  void StartView();           // asks the kitchen for its opening hint
  void PAHintOverCallback();  // a kitchen's hint is over, or none was due: boosters' hints, then the customers
  bool hintStarted = false;   // by the kitchen: the next hint's first step comes at once

  // ---- serving
  bool ServeCustomer(MSSprite* dish);           // false: nobody waits for it
  void addAutoServePlateList(MSSprite* plate);  // for the booster that serves by itself
  void callGenerateCustDirect(int slot);        // hints: the next customer stands there at once
  Vec2 getPopupPOS(int slot) const;             // hints: where that customer's order shows

  // ---- rules and boosters
  void SpecialTargetFail(Vec2 at, bool hintOnly);  // burnt or thrown away, at a point of the world
  void useBooster(int booster);

  // ---- pause. What starts while the area is paused runs.
  void PauseAllActivity(bool keepCharacters = false);
  void ResumeAllActivity();
  void HideServeDish();
  void ResumeAfterExtraChance();  // the second chance has raised the limit
};

void checkPlayTime();  // marks the rewards for minutes played that have become due
