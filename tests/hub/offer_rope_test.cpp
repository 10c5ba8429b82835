/*
 * Checks the rope that hangs offers into a screen: what its button opens, where the popup goes and
 * which pack comes next. Doubles stand in for the popups, and opened() gives their tag, argument
 * and text. The rope takes turns with time, so the tests run the clock between presses.
 */
#include <set>
#include <string>

#include "core/tags.h"
#include "engine/store.h"
#include "hub/services.h"
#include "hub/shop/starter_packs.h"
#include "tests/hub/hub_test.h"

namespace {

using OfferRopeTest = HubTest;

// In place of a popup of the hub, over any other screen.
TEST_F(OfferRopeTest, OpensWhatItShows) {
  key::Setting_HintEnable = false;
  reach(6);
  useDouble(screens::StarterPack);
  useDouble(screens::SpinWheel);
  store::set("spinwheelgems", 1);
  enter();
  Layer* host = panel().add<Layer>();
  moveInAppRope(host, {}, 0);
  run(2);
  std::set<std::string> seen;
  for (int offer = 0; offer < 2; ++offer) {
    play("press LSAdPlay_Btn.png\nrun 0.2");
    // Six characters hold the tag and the first sign after the slash; the rest depends on the
    // pack.
    seen.insert(opened().substr(0, 6));
    panel().closePopups();
    run(10);
  }
  EXPECT_EQ(seen, (std::set<std::string>{"1216/2", "1264/5"}));  // the wheel whose spin was not bought yet, and a pack

  Layer* kitchen = director::scene()->add<Layer>();
  moveInAppRope(kitchen, {}, 0);
  run(2);
  play("press LSAdPlay_Btn.png\nrun 0.2");
  EXPECT_TRUE(kitchen->child(screens::StarterPack) || kitchen->child(screens::SpinWheel));
}

TEST_F(OfferRopeTest, OffersTheNextPackOnceOneIsBought) {
  key::Setting_HintEnable = false;
  useDouble(screens::StarterPack);
  reach(3);
  enter();
  moveInAppRope(panel().add<Layer>(), {}, 0);
  run(2);
  // The rope hangs there already when the pack is bought, so it has to ask for the current pack
  // anew.
  store::set(getStarterPackSeqNo(), true);
  setStarterPackSeqNo();
  play("press LSAdPlay_Btn.png\nrun 0.2");
  EXPECT_TRUE(opened().starts_with("1264/" + getStarterPackID(true)[0])) << opened();
}

}  // namespace
