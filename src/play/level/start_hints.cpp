#include "core/goods/economy.h"
#include "core/goods/wallet.h"
#include "core/progress/progress.h"
#include "core/progress/truck.h"
#include "core/screens.h"
#include "core/ui/hints.h"
#include "core/ui/screen.h"
#include "play/level/keys.h"
#include "play/level/start.h"

// The lesson about upgrades: 1010 leads through two of them, once, on level 3. The others of the family are shorter.
namespace {

constexpr int upgradeLessonId = 1010;

// Identities that the steps wait for.
enum Control {
  Upgrade = 2030,
  FirstItem = 2031,
  MiddleItem = 2032,
  SecondItem = 2033,
  Benefits = 2034,
  Continue = 2035
};

// What two first upgrades cost; 0 when there are none.
int priceOfTwoUpgrades() {
  int price = 0;
  for (const int item : {1, 2}) {
    const std::vector<int> prices = Common::CMNGetItemDetails(item, current.RunningTruck).upgradePrice;
    if (prices.size() > 1) price += prices[1];
  }
  return price;
}

bool upgradeLessonDue() {
  if (current.WhichLevel + getLevelNumPref(current.RunningTruck) != 3 || current.WhichSubLevel != 1) return false;
  const int price = priceOfTwoUpgrades();
  return price > 0 && getCoin() >= price && Common::getItemLevel(1, 1) == 1 && isSettingHintEnable() &&
         key::StartScreenHint(upgradeLessonId) < 1;
}

}  // namespace

void LevelStart::CheckForhint() {
  hints.isHintAvailable = false;
  hints.HintIdentity = -1;
  hintStep = 0;
  if (upgradeLessonDue()) {
    key::StartScreenHint(upgradeLessonId) = 1;
    hints.isHintAvailable = true;
    hints.SelectedHintActivity = upgradeLessonId;
    if (!hintLayer) {
      hintLayer = add<Walkthrough>(10000, Walkthrough::Tag);
      hintLayer->position = parked;
    }
    run(sequence(wait(1), call([this] { nextHintStep(); })));
    return;
  }
  if (hintLayer) hintLayer->remove();
  hintLayer = {};
  hints.IsWalkThroughCreated = false;
  hints.SelectedHintActivity = -1;
}

void LevelStart::nextHintStep() {
  if (!hintLayer) return;
  hintLayer->position = {};
  hints.HintIdentity = -1;
  const int activity = hints.SelectedHintActivity, step = hintStep++;
  if (activity < upgradeLessonId || activity > 1015) return;

  const auto show = [this](int identity, HintStep hint, float delay = 0) {
    const auto now = [this, identity, hint = std::move(hint)] {
      if (!hintLayer) return;
      hints.HintIdentity = identity;
      hintLayer->ShowHint(hint);
    };
    if (delay <= 0) return now();
    hintLayer->HideHint();
    mainLayer->run(sequence(wait(delay), call(now)));
  };
  const auto upgrade = [&](const char* words) {
    show(Upgrade, {.at = upgradeButton->worldPosition(),
                   .hole = {1, 0.5f},
                   .message = words,
                   .handOffset = {95, 0},
                   .handTurn = -20});
  };
  const auto item = [&](int identity, Vec2 at, Vec2 hand, Scale hole = 1, float delay = 0) {
    show(identity, {.at = toWorld(at), .hole = hole, .message = "Tap to Upgrade the Item!", .handOffset = hand}, delay);
  };
  const auto benefits = [&] {
    show(Benefits, {.at = toWorld({568, 122}),
                    .hole = {1.2f, 0.5f},
                    .bubble = false,
                    .second = toWorld({575, 370}),
                    .secondHole = {2.5f, 1},
                    .handOffset = {90, 20}});
  };
  const auto leave = [&](float delay) {
    Node* screen = child(screens::Upgrades);
    const Node* button = screen ? controlOf(screen, Continue) : nullptr;
    show(Continue,
         {.at = button ? button->worldPosition() : toWorld({981, 596}),
          .hole = 0.5f,
          .bubble = false,
          .handOffset = {-5, -20}},
         delay);
  };

  if (activity == upgradeLessonId) {
    switch (step) {
      case 0:
        return upgrade("Upgrade Kitchen to cook Faster");
      case 1:
        return item(FirstItem, {255, 495}, {40, 0}, 1, 0.2f);
      case 2:
        return benefits();
      case 3:
        return item(SecondItem, {890, 525}, {40, 0}, 1, 1.2f);
      case 4:
        return benefits();
      case 5:
        return leave(1.2f);
      default:
        pointAtPlay();
    }
  } else if (activity == 1015 && step == 0) {
    return show(
        2040,
        {.at = upgradeButton->worldPosition(), .dark = false, .bubble = false, .ring = false, .handOffset = {60, 0}});
  } else if (activity != 1015 && step == 0) {
    return upgrade(activity == 1011 ? "Upgrade equipments to cook Faster and Serve more customers!"
                                    : "Upgrade Kitchen to cook Faster");
  } else if (activity == 1011 || activity == 1012) {
    if (step == 1 && activity == 1011) return item(MiddleItem, {572, 495}, {});
    if (step == 1) return item(SecondItem, {868, 495}, {}, 0.8f);
    if (step == 2) return benefits();
    if (step == 3) return leave(0);
  }
  hintLayer->HideHint();
  CheckForhint();
}

// The hand beside "Play".
void LevelStart::pointAtPlay() {
  if (!isSettingHintEnable()) return;
  hand->stopActions();
  hand->scale = 0.6f;
  hand->rotation = -30;
  hand->visible = true;
  handFigure->scale = 1 / hand->scale.x;
}
