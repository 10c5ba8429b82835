/*
 * Tells the player that the chosen level has no job left; "Ok" scrolls the map to a level and
 * removes the popup, through the caller's function or, when opened from the list of screens,
 * through hub::findLevel.
 */
#include "core/popups.h"
#include "core/progress/level.h"
#include "core/progress/progress.h"
#include "core/screens.h"
#include "core/tags.h"
#include "core/ui/popup.h"
#include "core/ui/widgets.h"
#include "engine/format.h"
#include "hub/services.h"

namespace {

class RZFindJob : public Popup {
 public:
  explicit RZFindJob(std::function<void()> scrollToLevel)
      : Popup({.name = "RZFindJob", .onBegan = true, .banner = true}), scrollToLevel(std::move(scrollToLevel)) {}

 private:
  void build() override {
    // The number shown runs on across trucks: level 7 of a truck with 40 levels before it reads
    // 47.
    const int level = current.WhichLevel + getLevelNumPref(current.RunningTruck);
    panelWithoutCross(mainLayer, {568, 310}, {488, 444}, format("%s %d", MultiLanguage("LEVEL").c_str(), level));
    picture(mainLayer, "RZ1_FJHint.png", {566, 374});
    text(mainLayer, "No Job Available. Watch out For Extra Shift!", {568, 249}, 35, {350, 100},
         {.colour = CMNTextColor, .spacing = -2});
    button(textButton(mainLayer, "JQ1_RE_CMNBtn1.png", {568, 151}, {235, 76}, "Ok", 50), [this] {
      // An empty function is allowed and skipped. The call comes before remove(), because the
      // function belongs to this popup and may go with it.
      if (scrollToLevel) scrollToLevel();
      remove();
    });
  }

  const std::function<void()> scrollToLevel;
};

}  // namespace

Popup* openFindJob(Node* levelMap, std::function<void()> scrollToLevel) {
  return openPopup<RZFindJob>(levelMap, 10000, screens::FindJob, std::move(scrollToLevel));
}

const ListScreen listed{screens::FindJob,
                        [](const ScreenCall& call) { return openFindJob(call.parent, hub::findLevel); }};
