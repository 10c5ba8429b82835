/*
 * One popup with two faces, chosen by the argument of the call: an offer to update, or the reward
 * after it. The offer stores the version and a due reward before it opens the store. The other
 * face hands that same setting to present(), which opens the gift only while it is due.
 */
#include "bridge/state.h"
#include "core/goods/playtime.h"
#include "core/links.h"
#include "core/screens.h"
#include "core/tags.h"
#include "core/ui/widgets.h"
#include "hub/keys.h"
#include "hub/rewards/greeting.h"

namespace {

// The store has a newer version, or the player has just installed it and gets what was promised.
class RZUpdateAppPopup : public Greeting {
 public:
  explicit RZUpdateAppPopup(const ScreenCall& call) : Greeting("RZUpdateAppPopup"), installed(call.argument) {}

 private:
  void build() override {
    // A compulsory update leaves out the cross, and lay() then makes no button to close the panel.
    const bool free = !device.IsUpdateCompulsary;  // to go on without it
    if (installed) {
      lay("Reward", "New Version Of this App Is Updated Successfully", {400, 120}, 60, free);
      using namespace goods;
      present(key::AppUpdateReward,
              {{InfiniteLives, 30}, {InstaServe, 1}, {InfiniteNoBurn, getEventRDINFTimeABMidValue()}},
              "App Update Rewards");
      return;
    }
    lay("Update", "New Version Of The App Is Available,Get Reward On the Update App!", {400, 120}, 60, free);
    SC9Sprite* now = textButton(mainLayer, "JQ1_RE_CMNBtn1.png", {568, 123}, {273, 77}, "Update Now", 45);
    button(now, [this] { goToStore(); }, {0.2f, 0});
  }

  void goToStore() {
    // Both are stored before the link opens, because the player leaves the app there and the
    // reward is looked up on a later showing.
    key::AppUpdateVersion = device.CurrentVersion;
    key::AppUpdateReward = true;
    openLink(Link::Store);
  }

  const bool installed;
};

const ListPopup<RZUpdateAppPopup> listed{screens::AppUpdate};

}  // namespace
