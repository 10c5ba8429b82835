/*
 * Shows what a player would lose in timed events by giving up a level. Both questions and the
 * panel start from askEvents(), which collects a stake from the events, so each call sees the
 * state of that moment. The panel's stage, fixed when it is constructed, picks one of two
 * contents: a row of icons for the counts at stake, or one event's progress bar with its reward
 * and a sentence about it. Both are drawn into the same slice, which build() must create first.
 */
#include "play/level/stake.h"

#include <algorithm>
#include <memory>

#include "core/goods/rewards.h"
#include "core/ui/effects.h"
#include "core/ui/widgets.h"
#include "engine/clip.h"
#include "engine/format.h"
#include "engine/progress.h"

namespace {

std::vector<Stake> losses() {
  std::vector<Stake> list;
  // A stake with a count of zero is left out, so the list may be empty.
  for (const auto& [event, stake] : askEvents(&EventDoor::stake))
    if (stake.count > 0) list.push_back(stake);
  return list;
}

}  // namespace

bool progressAtStake() {
  return std::ranges::any_of(losses(), [](const Stake& stake) { return stake.holdsBack; });
}

bool rewardAtStake() {
  return std::ranges::any_of(askEvents(&EventDoor::stake), [](const auto& answer) { return answer.second.reached(); });
}

void StakePanel::build() {
  const auto all = askEvents(&EventDoor::stake);
  // The first event with a target is the one shown, whether or not that target is reached. In the
  // Progress stage the iterator may be the end and isn't used.
  const auto step = std::ranges::find_if(all, [](const auto& answer) { return answer.second.target > 0; });
  // Without such an event there is no step to dereference below, and the layer stays empty.
  if (stage == Reward && step == all.end()) return;
  auto window = std::make_unique<SC9Sprite>("JQ1_RE_CMNInnerPart1.png");
  window->setSize({159, 236});
  auto* clip = add<ClippingNode>(0, -1, std::move(window));
  clip->position = {412, 342};
  clip->alphaThreshold = 0.9f;
  Skeleton* chef = figure(clip, "Tandrel2 PopUp Character", {-3, -148}, {.scale = 0.6f});
  hideRoundBody(chef);
  chef->setAnimation(1, "Sad", true);

  panel = slice(this, "JQ1_RE_CMNRewardBack2.png", {641, 341}, {310, 160});
  picture(panel, "JQ1_RE_CMNRewardArrow2.png", left(2), {.rotation = -90});
  if (stage == Progress)
    listProgress();
  else
    showStep(step->first, step->second);
}

void StakePanel::listProgress() {
  text(panel, "You will lose your achievements!", {0, 130, 0.5f}, 25, {290, 25},
       {.colour = CMNTextColor, .spacing = -8});
  const std::vector<Stake> list = losses();
  // Six at most, as the tables below end there. With an empty list n is 0 and the loop never reads
  // places[n - 1].
  const size_t n = std::min(list.size(), size_t(6));
  // From five on they stand closer, in one row.
  const std::vector<std::vector<float>> places{
      {155}, {95, 215}, {65, 155, 245}, {115, 195, 45, 265}, {35, 95, 155, 215, 275}, {30, 80, 130, 180, 230, 280}};
  constexpr float sizes[] = {80, 70, 60, 50, 45, 38};
  for (size_t i = 0; i < n; ++i) {
    // Both tables are indexed by the number of icons: three of them stand at 65, 155 and 245 with
    // size 60. Of four, the first two take the inner places.
    MSSprite* icon = picture(panel, list[i].picture, {places[n - 1][i], 70}, {.fit = sizes[n - 1]});
    if (!list[i].showsCount) continue;
    const At at = n == 1 ? right(45) : At{-4, 24, 1};
    Label* count = text(icon, format("%d", list[i].count), at, 45, {90, 45});
    setHeaderLabelOutline(count);
    // The label is a child of the icon and would shrink with it. At an icon scale of 0.5 it gets
    // 2, so the text keeps its own size.
    count->scale = 1 / icon->scale.x;
  }
}

// The bar towards the step's target, with what is counted at its left.
Node* StakePanel::addBar(int count, int target) {
  MSSprite* back = picture(panel, "DHE_StartProgressBack.png", {0, 125, 0.5f}, {.scale = 0.54f});
  auto* bar = back->add<ProgressTimer>(0, -1, ProgressTimer::Kind::Bar, "DHE_StartProgres.png");
  bar->position = back->size().centre();
  bar->midpoint = {0, 0};
  bar->change = {1, 0};
  // Whole percents, rounded down: 1 of 3 gives 33. A target of 0 gives an empty bar instead of a
  // division by zero.
  bar->setPercent(target > 0 ? float(count * 100 / target) : 0);
  text(back, format("%d/%d", count, target), mid(0, 2), 40, {150, 40}, {.outline = {124, 34, 1}, .width = 2});
  return back;
}

// The present step of an event, and what it would bring: one gift shows itself, several come in a chest.
void StakePanel::showStep(int event, const Stake& stake) {
  const bool dishes = event == event::DishHarvest;
  // The bar shows the step as if the level's count had been kept: 12 banked and 5 from this level
  // make 17.
  Node* bar = addBar(stake.banked + stake.count, stake.target);
  if (stake.counted.ends_with("Combo"))
    picture(bar, stake.picture, left(-12, -4), {.scale = 0.92f, .rotation = 20});
  else
    picture(bar, stake.picture, left(dishes ? 0 : -22),
            {.fit = dishes                         ? 80.0f
                    : stake.counted == "customers" ? 85
                                                   : 72});

  const float x = dishes ? 0 : 20;
  // With no reward at all neither branch draws anything, and the bar stands without a gift.
  if (stake.reward.size() > 1) {
    figure(bar, "CoinHuntEventChest", right(x, -22), {.scale = {-0.21f, 0.21f}, .z = 1})
        ->setSkin(dishes ? "Box1" : "Box3");
  } else if (!stake.reward.empty()) {
    const auto [code, amount] = stake.reward[0];
    MSSprite* gift = picture(bar, DBGetGiftImage(code), right(x), {.fit = 72});
    text(gift, amountText(code, amount, "%dmin"), bottom(0, 5), 45, {90, 45},
         {.colour = {255, 255, 53}, .outline = {160, 24, 0}, .width = 3})
        ->scale = 1 / gift->scale.x;
  }
  explain(stake.counted);
}

void StakePanel::explain(const std::string& counted) {
  // The comparison needs the untranslated word, so the translation is made when the sentence is
  // filled in.
  const char* words = counted == "customers" ? "You served enough %s to claim your reward. You will loose them!"
                                             : "You collected enough %s to claim your reward. You will loose them!";
  text(panel, filledIn(words, MultiLanguage(counted).c_str()), {0, 60, 0.5f}, 30, {285, 78},
       {.colour = CMNTextColor, .spacing = -5});
}
