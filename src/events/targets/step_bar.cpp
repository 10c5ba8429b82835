/*
 * Draws the progress of a step, with sizes taken from look.size. The constructor makes the lasting
 * nodes; show() then sets percent, words and prize, and may be called again for each new state.
 */
#include "events/targets/step_bar.h"

#include "core/ui/widgets.h"
#include "engine/format.h"

StepBar::StepBar(Node* parent, At at, const Look& looks, const std::string& what) : look(looks) {
  back = picture(parent, look.back, at);
  fill = fillBar(back, look.fill);
  score = text(back, "", mid(0, 2), int(0.56f * look.size), {2.1f * look.size, 0.56f * look.size}, {.buttonStyle = 0});
  counted = picture(back, what, left(-0.3f * look.size), {.fit = look.size, .z = 1});
}

void StepBar::show(const Progress& progress, const Gifts& prize) {
  fill->setPercent(progress.percent);
  score->setText(prize.empty() ? MultiLanguage("Finished") : format("%d/%d", progress.score, progress.target));
  showPrize(prize);
}

Node* StepBar::chest() const { return back->child("Chest"); }

void StepBar::showPrize(const Gifts& gifts) {
  // The old prize is found by its name and removed, so repeated calls don't pile up pictures.
  for (const char* old : {"Prize", "Chest"}) back->removeChild(old);
  if (gifts.empty()) return;
  if (gifts.size() > 1) {
    // The default size of 72 gives about 0.21; the negative x scale mirrors the chest.
    const float scale = 0.0029f * look.size;
    figure(back, "CoinHuntEventChest", right(0, -22), {.scale = {-scale, scale}, .z = 1, .name = "Chest"})
        ->setSkin(look.skin);
    return;
  }
  const auto [code, amount] = gifts[0];
  MSSprite* gift =
      picture(back, DBGetGiftImage(code), right(0.25f * look.size), {.fit = look.size, .z = 1, .name = "Prize"});
  // The label is a child of the fitted picture, so it takes the inverse scale: a gift at 0.5 gets
  // a label at 2.
  text(gift, amountText(code, amount), bottom(0, 5), int(0.6f * look.size), {90, 45},
       {.colour = {255, 255, 53}, .outline = {160, 24, 0}, .width = 3})
      ->scale = 1 / gift->scale.x;
}
