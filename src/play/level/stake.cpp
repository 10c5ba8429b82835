#include "play/level/stake.h"

#include <algorithm>

#include "core/effects.h"
#include "core/events.h"
#include "core/rewards.h"
#include "core/timers.h"
#include "core/widgets.h"
#include "engine/clip.h"
#include "engine/log.h"
#include "engine/progress.h"
#include "events/services.h"
#include "play/items.h"

namespace {

enum Target { Dishes, Coins, Customers, Combo3, Combo4, Combo5 };

bool runs(int event, int slot) { return getTimerStatus(slot) && isEventActive(event, false); }

std::string targetImage(int target) {
  switch (target) {
    case Coins:
      return DBGetGiftImage(13);
    case Customers:
      return DBGetGiftImage(1);
    case Combo3:
    case Combo4:
    case Combo5:
      return format("CHE_Target%dxCombo.png", target);
    default:
      return "DHE_StartProgressDish.png";
  }
}

struct Loss {
  std::string image;
  int count;
  bool holdsBack = true, showsCount = true;  // the popup warns because of it; else it is only listed
};

std::vector<Loss> losses() {
  std::vector<Loss> list;
  const auto add = [&](int event, int slot, int count, const std::string& image, bool holdsBack = true,
                       bool showsCount = true) {
    if (count > 0 && runs(event, slot)) list.push_back({image, count, holdsBack, showsCount});
  };
  add(16, 24, DHEvent_getDishes_Temp(), "DHE_StartProgressDish.png");
  add(18, 25, BREventGetScore(), format("BREventPA_BoostersTarget%d.png", BREventGetTargetLevel() - 1), true, false);
  add(19, 26, CHEvent_getTargetCounter_Temp(), targetImage(CHEvent_getLevelWiseWhichTarget()));
  add(20, 27, eventScores.SSEventUserScore, "SSEvent_LeafWShadow.png");
  add(21, 28, eventScores.LFEventUserScore, "LFEvent_Like.png");
  add(31, 59, eventScores.FoodRushUserLevelScore, getGoalImageName(0, false), false);
  return list;
}

}  // namespace

bool progressAtStake() {
  const std::vector<Loss> list = losses();
  return std::any_of(list.begin(), list.end(), [](const Loss& loss) { return loss.holdsBack; });
}

bool rewardAtStake() { return DHEvent_isCheckTargetDone() || CHEvent_isCheckTargetDone(); }

void StakePanel::build() {
  if (stage == Reward && !getTimerStatus(24) && !getTimerStatus(26)) return;
  auto window = std::make_unique<SC9Sprite>("JQ1_RE_CMNInnerPart1.png");
  window->setSize({159, 236});
  auto* clip = add<ClippingNode>(0, -1, std::move(window));
  clip->position = {412, 342};
  clip->alphaThreshold = 0.9f;
  Skeleton* chef = figure(clip, "Tandrel2 PopUp Character", {-3, -148}, {.scale = 0.6f});
  for (const char* slot : {"Round1", "Round2", "appron_Round", "Body_Round"}) HideSlot(chef, slot);
  chef->setAnimation(1, "Sad", true);

  panel = slice(this, "JQ1_RE_CMNRewardBack2.png", {641, 341}, {310, 160});
  picture(panel, "JQ1_RE_CMNRewardArrow2.png", left(2), {.rotation = -90});
  if (stage == Progress)
    listProgress();
  else
    getTimerStatus(24) ? showDishHarvest() : showCookingHarvest();
}

void StakePanel::listProgress() {
  text(panel, "You will lose your achievements!", {0, 130, 0.5f}, 25, {290, 25},
       {.colour = CMNTextColor, .spacing = -8});
  const std::vector<Loss> list = losses();
  const size_t n = list.size();
  // From five on they stand closer, in one row.
  const std::vector<std::vector<float>> places{
      {155}, {95, 215}, {65, 155, 245}, {115, 195, 45, 265}, {35, 95, 155, 215, 275}, {30, 80, 130, 180, 230, 280}};
  constexpr float sizes[] = {80, 70, 60, 50, 45, 38};
  for (size_t i = 0; i < n; ++i) {
    MSSprite* icon = picture(panel, list[i].image, {places[n - 1][i], 70}, {.fit = sizes[n - 1]});
    if (!list[i].showsCount) continue;
    const At at = n == 1 ? right(45) : At{-4, 24, 1};
    Label* count = text(icon, format("%d", list[i].count), at, 45, {90, 45});
    setHeaderLabelOutline(count);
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
  bar->setPercent(target > 0 ? float(count * 100 / target) : 0);
  text(back, format("%d/%d", count, target), mid(0, 2), 40, {150, 40}, {.outline = {124, 34, 1}, .width = 2});
  return back;
}

// One gift shows itself, several come in a chest.
void StakePanel::addReward(Node* bar, const Gifts& gifts, float x, const char* chest) {
  if (gifts.codes.size() > 1) {
    figure(bar, "CoinHuntEventChest", right(x, -22), {.scale = {-0.21f, 0.21f}, .z = 1})->setSkin(chest);
  } else if (!gifts.codes.empty() && !gifts.amounts.empty()) {
    const int code = gifts.codes[0];
    const bool lasts = code == 11 || (code >= 22 && code <= 25);
    MSSprite* gift = picture(bar, DBGetGiftImage(code), right(x), {.fit = 72});
    text(gift, format(lasts ? "%dmin" : "%d", gifts.amounts[0]), bottom(0, 5), 45, {90, 45},
         {.colour = {255, 255, 53}, .outline = {160, 24, 0}, .width = 3})
        ->scale = 1 / gift->scale.x;
  }
}

void StakePanel::showDishHarvest() {
  const int step = DHEvent_getReachLevel();
  Node* bar = addBar(DHEvent_getDishes_Temp(), DHEvent_getLevelWiseTarget(step));
  picture(bar, targetImage(Dishes), left(), {.fit = 80});
  addReward(bar, DHEvent_RewardList(step), 0, "Box1");
  explain("dishes");
}

void StakePanel::showCookingHarvest() {
  constexpr const char* counted[] = {"dishes", "coins", "customers", "3x Combo", "4x Combo", "5x Combo"};
  const int step = CHEvent_getReachLevel(), target = CHEvent_getLevelWiseWhichTarget();
  Node* bar = addBar(CHEvent_getTargetCounter_Temp(), CHEvent_getLevelWiseTarget(step));
  addReward(bar, CHEvent_RewardList(step), 20, "Box3");
  if (target < Dishes || target > Combo5) return;
  if (target >= Combo3)
    picture(bar, targetImage(target), left(-12, -4), {.scale = 0.92f, .rotation = 20});
  else
    picture(bar, targetImage(target), left(-22), {.fit = target == Customers ? 85.0f : 72});
  explain(counted[target]);
}

void StakePanel::explain(const std::string& counted) {
  const std::string verb = counted == "customers" ? "served" : "collected";
  text(panel, "You " + verb + " enough " + counted + " to claim your reward. You will loose them!", {0, 60, 0.5f}, 30,
       {285, 78}, {.colour = CMNTextColor, .spacing = -5});
}
