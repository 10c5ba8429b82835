/*
 * Builds the window shared by the harvest invitations: the start page, a bar for the present step
 * and a line that names its goal.
 */
#include "events/targets/harvest_start.h"

#include "core/ui/widgets.h"
#include "engine/format.h"

void HarvestStart::build() {
  StartPopup::build();
  StepBar bar(mainLayer, {568, 490}, {.back = "DHE_StartProgressBack.png", .fill = "DHE_StartProgres.png"},
              shown.picture);
  bar.show(shown.progress, shown.prize);
  // The bar object ends with build(), so the button keeps the chest node and not the bar.
  if (Node* chest = bar.chest())
    button(chest, [=, this] {
      goodsBubble(mainLayer, mainLayer->toLocal(chest->worldPosition()) + Vec2{0, 40}, shown.prize);
    });
  if (shown.prize.empty()) return;
  const std::string words =
      MultiLanguage("Collect") + format(" %d ", shown.progress.target) + MultiLanguage(shown.wanted);
  text(mainLayer, words, {568, 180}, 34, {555, 34}, {.colour = CMNTextColor});
}
