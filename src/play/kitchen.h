#pragma once

#include "core/ui/hints.h"
#include "engine/node.h"

class MSSprite;

// The kitchen layer as the play area sees it: the parent of both panels. Truck kitchens derive from it.
class KitchenLayer : public Layer, public HintHost {
 public:
  // Shows the opening hint steps that are due. Ends in PATopPanel::PAHintOverCallback, also when none is.
  virtual void checkForHint() = 0;
  // Hands the plate to PATopPanel::ServeCustomer and clears it once a customer took it.
  virtual bool ServeCustomer(MSSprite* plate) = 0;
  // The item to tap next for that dish, or to throw away to make room for it; null: nothing to point at.
  virtual MSSprite* getRecipeMissingItem(int /*recipe*/) { return nullptr; }
  // Is that item only good for the dustbin? Then one tap isn't enough.
  virtual bool mustBeThrown(const MSSprite* /*item*/) const { return false; }
  // The player has paid for another chance: what was about to break a rule gets its time anew.
  virtual void spareFood() {}
  // While the pause screen is open, a tutorial of the kitchen's own steps aside.
  virtual void setHintHide() {}
  virtual void setHintShow() {}

  Kind hintHost() const override { return Kind::Kitchen; }
  void hintsSkipped() override;  // the level goes on without them
};

// Where everybody finds the others. Children of the kitchen, if nothing else is said.
namespace playtag {
inline constexpr int topPanel = 1236;      // z 9
inline constexpr int boosterPanel = 1237;  // z 100
inline constexpr int failScreen = 1240;
inline constexpr int endScreen = 1242;    // level complete, or the second chance
inline constexpr int pauseScreen = 1246;  // on the booster panel; the single booster's shop uses it as well
inline constexpr int idleHint = 9191;
}  // namespace playtag
