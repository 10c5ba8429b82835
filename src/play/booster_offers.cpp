/*
 * Both popups share BoosterOffer, whose buy checks the diamonds, adds the booster and then plays
 * its flight to the counters. They differ in what follows. The one in the level refreshes its
 * labels and stays open, and lets the level go on when it closes; the one before a try hands the
 * booster to the level start and closes itself. Each price is fixed in the constructor.
 */
#include "core/goods/boosters.h"
#include "core/goods/rewards.h"
#include "core/goods/wallet.h"
#include "core/popups.h"
#include "core/progress/result.h"
#include "core/ui/counter_panel.h"
#include "core/ui/effects.h"
#include "core/ui/fly.h"
#include "core/ui/popup.h"
#include "core/ui/widgets.h"
#include "engine/chance.h"
#include "engine/format.h"
#include "hub/services.h"
#include "play/boosters.h"
#include "play/kitchen.h"
#include "play/level/services.h"
#include "play/popups.h"

// Two popups that sell a single booster: in the level, and before the next try.

namespace {

// What both share: the counters, and a booster that flies from the popup to the player's stock.
class BoosterOffer : public Popup {
 protected:
  BoosterOffer(int booster, int price) : Popup({.name = "", .onBegan = true}), booster(booster), price(price) {}

  void buildCounters() {
    counters = add<CommonCDPanel>(50);
    counters->name = "CommonCDPanel";
    counters->createBoostPanel();
  }

  // False means that nothing was bought and a message is open. On true the booster is already in
  // the stock, and only the display lags behind: the flight starts after 0.35 seconds, arrived
  // runs at 1.24 and the counters leave at 1.44.
  bool buy(Node* button, Node* image, const std::string& refusal, std::function<void()> arrived) {
    // Exactly the price is enough.
    if (getDiamond() < price) {
      openMessage(this, refusal, 100, {.shopTab = 0});
      return false;
    }
    DiamondDeductEffect(button, this, price);
    Common::addBooster(booster, 1);
    counters->SidePanelEnter();
    mainLayer->run(sequence(wait(0.35f), call([this, image] {
                              ItemAddEffect2(image, this, getBoosterIMGBig(booster, false),
                                             toLocal(counters->getBoosterPOS(booster)), true, false);
                            }),
                            wait(0.89f), call([this, arrived = std::move(arrived)] {
                              counters->UpdateLabel(booster);
                              arrived();
                            }),
                            wait(0.2f), call([this] { counters->SidePanelOut(); })));
    return true;
  }

  const int booster, price;
  CommonCDPanel* counters = nullptr;
};

// ---- in the level, which is paused meanwhile

class BoosterPurchaseSingle : public BoosterOffer {
 public:
  explicit BoosterPurchaseSingle(int booster) : BoosterOffer(booster, 33) {}

 private:
  void build() override {
    buildCounters();
    const Panel frame = panel(mainLayer, {568, 320}, {613, 500}, "OUT OF BOOSTER", 50);
    seller = figure(frame.box, "Frostmere2 PopUp Character", {137, 27}, {.scale = 0.95f});
    hideRoundBody(seller);
    idle();
    // Asks each second, but idle does nothing while the seller is still busy, so a new pair of
    // animations starts up to a second after the last one ended.
    every(1, "idle", [this](float) { idle(); });

    Node* back = slice(frame.box, "JQ1_RE_CMNInnerPart3.png", {407.84f, 346.03f}, {154, 154});
    Node* image = picture(back, getBoosterIMGBig(booster, true), mid(), {.fit = 111});
    count = text(back, format("%d", Common::getBoosterCount(booster)), {108, 38}, 65, {65, 65},
                 {.colour = {255, 205, 40}, .outline = {195, 57, 7}, .width = 2});
    // Candy gets words of its own; for the others boosterOf must find an entry, as its result is
    // used unchecked.
    const char* words = booster == booster::Candy ? "Refill the customer's patience" : boosterOf(booster)->use;
    text(frame.box, words, {409.55f, 230.63f}, 50, {240, 78}, {.colour = CMNTextColor});  // clear of the spoon

    Node* gemsPanel = picture(frame.box, "BoosPur_DiamondPanel.png", {305.5f, 51.2f}, {.z = 1});
    text(gemsPanel, "Your Gems :", {286.56f, 39.32f}, 46, {250, 46},
         {.colour = CMNTextColor, .anchor = {1, 0.5f}, .align = Align::Right});
    picture(gemsPanel, getBoosterIMGBig(goods::Diamonds, true), {321, 39.32f}, {.fit = 55, .rotation = -12});
    gems = text(gemsPanel, format("%d", getDiamond()), {353.98f, 38.46f}, 46, {188, 46},
                {.colour = CMNTextColor, .anchor = {0, 0.5f}, .align = Align::Left});

    SC9Sprite* buyButton = slice(mainLayer, "JQ1_RE_CMNBtn1.png", {678.05f, 210.07f}, {226, 84});
    text(buyButton, format("%d", price), mid(28, 7), 50, {98, 50}, {.buttonStyle = 0});
    picture(buyButton, getBoosterIMGBig(goods::Diamonds, true), mid(-40, 2), {.fit = 55});
    button(buyButton,
           [this, buyButton, image] {
             const auto arrived = [this] { update(0); };
             // The player may come back from the shop with more.
             if (!buy(buyButton, image, "You do not have enough diamond to purchase", arrived)) updateEveryFrame();
           },
           {0, 0.4f});
    button(frame.cross, [this] { close(); });
  }

  void update(float) override {
    // While another popup covers this one, the delivery waits; the two numbers are refreshed all
    // the same.
    if (!isCovered()) deliverPurchase(this);
    gems->setText(format("%d", getDiamond()));
    count->setText(format("%d", Common::getBoosterCount(booster)));
  }

  void idle() {
    if (!seller->idle()) return;
    // One time in five the lively pair plays.
    const bool lively = chance::between(1, 5) == 1;
    const char* first = lively ? "Random2" : "Idle";
    const char* second = lively ? "Idle" : "Idle_EB";
    seller->setAnimation(1, first, false);
    seller->addAnimation(1, second, false);
    // The wait does nothing but keep the seller busy for as long as both animations last. Without
    // it seller->idle() wouldn't know of them, and the next call would cut them off.
    seller->run(wait(seller->duration(first) + seller->duration(second)));
  }

  void close() override {
    // Undoes the pause that BoostTopPanel set before it opened this popup. It comes before the
    // base's close, while parent() still leads to the panel.
    if (auto* panel = dynamic_cast<BoostTopPanel*>(parent())) panel->ResumeAll();
    BoosterOffer::close();
  }

  Skeleton* seller = nullptr;
  Label *count = nullptr, *gems = nullptr;
};

// ---- before the next try of a lost level

class RZBoosterAdvicePopup : public BoosterOffer {
 public:
  // A negative recomBoost means that there is no advice, and NoBurn is offered instead.
  RZBoosterAdvicePopup() : BoosterOffer(glv.recomBoost < 0 ? booster::NoBurn : glv.recomBoost, 35) {}

 private:
  void build() override {
    buildCounters();
    const Size size{512, 342};
    SC9Sprite* box = slice(mainLayer, "JQ1_RE_CMNSC9Box1.png", {568, 320}, size);
    slice(box, "JQ1_RE_CMNSC9BoxInner1.png", mid())->setScale9PrefSize(size, 70, 75);
    Node* image = picture(box, getBoosterIMGBig(booster, false), bottom(0, 230), {.anchor = {0.5f, 0}, .fit = 115});
    text(mainLayer, "Finding level hard? This booster might help. Try it now!", {566, 322}, 42, {450, 120},
         {.colour = CMNTextColor})
        ->bold = true;
    SC9Sprite* buyButton = slice(mainLayer, "JQ1_RE_CMNBtn1.png", {568.33f, 215}, {235, 76});
    // Decides the button's look once, while the press below asks for the stock again.
    if (hasBooster(booster)) {
      text(buyButton, "Use", mid(0, 8), 50, {145, 50}, {.buttonStyle = 0});
    } else {
      text(buyButton, format("%d", price), mid(25, 7), 50, {145, 50}, {.buttonStyle = 0});
      picture(buyButton, getBoosterIMGBig(goods::Diamonds, true), left(67, 3), {.fit = 48});
    }
    button(buyButton, [this, buyButton, image] {
      if (hasBooster(booster)) return take();
      if (buy(buyButton, image, "You do not have enough diamond to purchase this Booster", [] {}))
        mainLayer->run(sequence(wait(1.5f), call([this] { take(); }), wait(0.4f)));
    });
    button(picture(box, "JQ1_RE_CMNClose1.png", corner(-23, -25)), [this] { close(); });
  }

  void take() {
    // Needs the parent, so it precedes close.
    takeAdvisedBooster(parent());
    close();
  }
};

}  // namespace

Node* openBoosterPurchase(Node* boosterPanel, int booster) {
  // It carries the pause screen's tag, so a search for that tag finds this popup too. The last
  // argument goes to the popup's constructor.
  return openPopup<BoosterPurchaseSingle>(boosterPanel, 1000, playtag::pauseScreen, booster);
}
Node* openBoosterAdvice(Node* levelStart) { return openPopup<RZBoosterAdvicePopup>(levelStart, 1000, -1); }
