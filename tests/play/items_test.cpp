/*
 * Checks the helpers behind the food on the counter without playing a level: resetting an item's
 * layers, finding the item a touch serves, saving food from burning, and pricing combos. Items are
 * bare sprites put on the screen with just the fields a check needs. The helpers also read the
 * globals glv, hints, burning and plan, which the tests set directly.
 */
#include "play/items.h"

#include "core/goods/boosters.h"
#include "core/progress/level_table.h"
#include "core/progress/result.h"
#include "core/ui/hints.h"
#include "core/ui/sprites.h"
#include "engine/progress.h"
#include "tests/game.h"

namespace {

class ItemsTest : public GameTest {
 protected:
  // Makes an item without a recipe, on the screen unless a parent is given.
  MSSprite* item(int identity, Node* parent = nullptr) {
    auto* made = (parent ? parent : screen)->add<MSSprite>(0, -1, "RZ1T1_WafflePlate0.png");
    made->identity = identity;
    made->receipe = -1;
    return made;
  }
  MSSprite* layer(Node* parent, int tag, int actionStep = 0) {
    auto* made = parent->add<MSSprite>(0, tag, "RZ1T1_WafflePlate2.png");
    made->actionStep = actionStep;
    return made;
  }
};

TEST_F(ItemsTest, ResetKeepsWhatItsTagsProtect) {
  MSSprite* plate = item(17);
  struct Layer {
    int tag;
    bool visible, idle;
    int actionStep;
  };
  // What is left of each layer after the reset. All start with actionStep 2 and spinning: tag 7
  // loses everything, 101 stays visible, 1209 also keeps spinning, and 1249 keeps its step as
  // well.
  const Layer after[] = {{7, false, true, 0}, {101, true, true, 0}, {1209, true, false, 0}, {1249, true, false, 2}};
  std::vector<MSSprite*> layers;
  for (const Layer& one : after) {
    layers.push_back(layer(plate, one.tag, 2));
    // An endless action, so idle() tells whether the reset stopped it.
    layers.back()->run(forever(rotateBy(1, 90)));
  }
  resetNode(plate, false, true);
  for (size_t i = 0; i < layers.size(); ++i) {
    SCOPED_TRACE(after[i].tag);
    EXPECT_EQ(layers[i]->visible, after[i].visible);
    EXPECT_EQ(layers[i]->idle(), after[i].idle);
    EXPECT_EQ(layers[i]->actionStep, after[i].actionStep);
  }
}

TEST_F(ItemsTest, TouchServesTheFirstReadyItem) {
  std::vector<MSSprite*> glasses;
  for (int i = 0; i < 3; ++i) {
    glasses.push_back(item(5 + i));
    glasses[i]->position = {200.f * float(i + 1), 300};
    glasses[i]->isItemReady = i > 0;
  }
  const Vec2 last{600, 300};
  // The touch lies on the last glass, yet the first ready one is served, at index 1. With identity
  // 7 asked for it is index 2, and the plate version also picks the touched glass itself.
  EXPECT_EQ(IsDirectServeItemTapped(glasses, screen, last), 1);
  EXPECT_EQ(IsDirectServeItemTapped(glasses, screen, last, 7), 2);
  EXPECT_EQ(IsDirectServeItemTapped(glasses, screen, {600, 600}), -1);
  EXPECT_EQ(IsServePlateItemTapped(glasses, screen, last), 2);
  // One step short of opaque already makes the touched glass unusable.
  glasses[2]->opacity = 254;
  EXPECT_EQ(IsDirectServeItemTapped(glasses, screen, last), -1);
  glasses[2]->opacity = 255;
  hints.isHintAvailable = true;
  // The hint is about identity 5, the glass that isn't ready, so the others can't be served
  // meanwhile.
  hints.HintIdentity = 5;
  EXPECT_EQ(IsDirectServeItemTapped(glasses, screen, last), -1);
}

TEST_F(ItemsTest, NoBurnBoosterSavesWhatBurnsWhenPlayGoesOn) {
  MSSprite *machine = item(9), *side = item(10), *ring = item(0);
  machine->isItemReady = true;
  layer(ring, 1010);
  layer(ring, 1020);
  auto* fill = ring->add<ProgressTimer>(0, 1030, ProgressTimer::Kind::Ring, "CommonProgressFillNew1.png");
  int burnt = 0;
  // Stands for burning: two seconds to the end, with the ring filling alongside.
  const auto burn = [&](MSSprite* what) {
    what->run(sequence(wait(2), call([&] { ++burnt; })));
    fill->run(progressTo(2, 100));
  };
  burning.ProgressITEM.try_emplace(machine, ring, true);
  CheckBurnableItem(side, true);  // saved only once it is ready
  burn(machine);
  burn(side);
  // Without the booster this check changes nothing. One second later the same call, with the
  // booster on, stops the machine's burning halfway.
  CheckBurnableAfterPause();
  run(1);
  glv.enableBooster(booster::NoBurn);
  CheckBurnableAfterPause();
  run(5);
  // Only the side item, which was never ready, burns. The machine is saved: its ring is empty and
  // has another picture, and both lists are cleared.
  EXPECT_EQ(burnt, 1);
  EXPECT_EQ(fill->percent(), 0);
  EXPECT_EQ(ring->pictureName(), "CommonProgressBurnProof.png");
  EXPECT_TRUE(burning.ProgressITEM.empty() && burning.BurnITEM.empty());
}

TEST_F(ItemsTest, ComboRewards) {
  EXPECT_EQ(getComboPrice(3), 10);
  // Six is outside the combos that pay, and gives nothing rather than failing.
  EXPECT_EQ(getComboPrice(6), 0);
  plan.ComboMultiper = 4;
  EXPECT_EQ(getComboPrice(5), 60);
}

}  // namespace
