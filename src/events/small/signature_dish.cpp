/*
 * Hands out ingredients for won levels and lets the player turn them into presents. won() picks an
 * ingredient that is still short and raises its found count; the popup draws the counts, and
 * collect() and serve() set the done and complete marks as they pay. Those stored settings are the
 * whole state: the popup holds nodes, and refresh() redraws them from the settings when it is
 * built and after a prize is received. Ingredients are numbered from 1, arrays from 0, hence the
 * many "- 1".
 */
#include "events/small/signature_dish.h"

#include <algorithm>
#include <array>
#include <iterator>

#include "bridge/host.h"
#include "core/events.h"
#include "core/goods/playtime.h"
#include "core/goods/timers.h"
#include "core/settings.h"
#include "core/tags.h"
#include "core/ui/controls.h"
#include "core/ui/hints.h"
#include "core/ui/popup.h"
#include "core/ui/widgets.h"
#include "engine/chance.h"
#include "engine/format.h"
#include "events/kit/doors.h"
#include "events/kit/prizes.h"
#include "events/kit/run.h"
#include "events/services.h"
#include "hub/services.h"

using namespace goods;

namespace {

constexpr int number = event::SignatureDish, ingredients = 4;
// The targets are ten times the finds, so ten lucky levels fill one ingredient: 10 * 7 = 70 for
// the first. A level brings one ingredient, so all four take forty at this rate.
constexpr int SDishTotalIngredient[ingredients] = {70, 50, 40, 50}, perFind[ingredients] = {7, 5, 4, 5};

// Must stand above dishes and meal, which copy it when they are set up: globals of one file are
// initialised from top to bottom.
const int minutes = getEventRDINFTimeABMidValue();
// clang-format off
const Prize dishes[ingredients] = {
    {{{InfiniteLives, 10}, {Candy, 1}, {MagicServe, 1}, {InstaServe, 1}, {DoubleCoin, 1}, {ExtraCustomer, 1},
      {InfiniteNoBurn, minutes}, {InfiniteInstaCook, minutes}, {InfiniteAutoServe, minutes}}},
    {{{InfiniteLives, 10}, {Candy, 1}, {MagicServe, 1}, {InstaServe, 1}, {DoubleCoin, 1}, {ExtraTime, 1},
      {InfiniteNoBurn, minutes}}},
    {{{InfiniteLives, 10}, {Candy, 1}, {MagicServe, 1}, {InstaServe, 1}, {DoubleCoin, 1}, {ExtraChance, 1},
      {InfiniteInstaCook, minutes}, {InfiniteAutoServe, minutes}}},
    {{{InfiniteLives, 10}, {Candy, 1}, {MagicServe, 1}, {InstaServe, 1}, {DoubleCoin, 1}, {ExtraTime, 1},
      {InfiniteNoBurn, minutes}, {InfiniteInstaCook, minutes}, {InfiniteAutoServe, minutes}}},
};
const Prize meal{
    {{InfiniteLives, 60}, {Candy, 1}, {MagicServe, 1}, {InstaServe, 1}, {DoubleCoin, 1}, {ExtraCustomer, 1},
     {InfiniteNoBurn, minutes}, {InfiniteInstaCook, minutes}, {InfiniteAutoServe, minutes}}};
// clang-format on

// By ingredient, 1 to 4.
const Settings<int, int> found{"SDEIngredientValue%d", anyCount}, done{"SDEIngredientDone%d"};
const Setting<bool> complete{"ISSDishEventComplete"};
const Setting<int> lastTruck{"SDishActivateTruck"};

int target(int ingredient) { return SDishTotalIngredient[ingredient - 1]; }
// Full but not yet taken. collect() sets done, which ends this state although the count stays at
// its target.
bool isReady(int ingredient) { return found(ingredient) >= target(ingredient) && done(ingredient) < 1; }
int firstReady() {  // 0: none
  for (int i = 1; i <= ingredients; ++i)
    if (isReady(i)) return i;
  return 0;
}
// The meal needs the four dishes to have been collected, not just their ingredients to be full.
// complete makes sure it is served once a run.
bool canCook() {
  for (int i = 1; i <= ingredients; ++i)
    if (done(i) < 1) return false;
  return !complete;
}

// Also keeps the popup reachable after the event has ended, as long as a present is left.
bool isWaiting() { return firstReady() > 0 || canCook(); }

void wobble(Node* gift) {
  // The beats are drawn when the sequence is built, so one gift keeps its rhythm while two gifts
  // side by side fall out of step.
  const auto beat = [] { return 0.15f + 0.05f * chance::share(); };
  gift->run(
      forever(sequence(scaleTo(beat(), {1.2f, 0.9f}), scaleTo(beat(), {0.9f, 1.2f}), scaleTo(beat(), 1), wait(0.5f))));
}

// Four ingredients are collected, each becomes a dish, and the four dishes a meal. Each step is a present.
class SignatureDishPopup : public Popup {
 public:
  SignatureDishPopup()
      : Popup({.name = "SignatureDish_Popup",
               .event = "EV_SDish_PA",
               .path = "Events:SignatureDish:PA",
               .onBegan = true,
               .tellsHub = true,
               .tick = 0.25f}) {}

  void received() override { refresh(); }

 private:
  struct Card {
    SC9Sprite *back, *find, *sources;
    ProgressTimer* bar;
    MSSprite *gift, *tick;
    Label* count;
  };

  void build() override {
    loadAllEventTexturePack();
    const Panel frame = panel(mainLayer, {556, 315}, {867, 605}, GetEventName(number), 50);
    clock = timerBox(mainLayer, {570, 532}, {135, 46});
    MSSprite* info = picture(mainLayer, "CMNEvent_Info.png", {173, 566}, {.scale = 0.8f});
    for (int i = 1; i <= ingredients; ++i) addCard(i);
    addStove();
    addPlate();
    cook = textButton(mainLayer, "JQ1_RE_CMNBtn1.png", {772, 109}, {270, 85}, "Cook", 45);
    cook->setZ(2);

    button(frame.cross, [this] { close(); }, {0.1f});
    // The button can be tapped even while it is drawn as unavailable, so the tap asks again.
    button(cook, [this] {
      if (canCook()) serve();
    });
    button(
        info,
        [this] {
          hub::nextHintStep();
          openDishSources(this);
        },
        {0, 0.5f}, control::DishSources);
    // Needs the cards, the pieces of the plate and the cook button, so it follows them. The
    // welcome comes after it and lies over a finished popup.
    refresh();
    update(0);
    if (hints.isHintAvailable) openDishWelcome(this);
  }

  // ---- the ingredients

  void addCard(int ingredient) {
    constexpr Vec2 places[] = {{247, 366}, {463, 366}, {247, 135}, {463, 135}};
    Card& card = cards[size_t(ingredient) - 1];
    card.back = slice(mainLayer, "NewSc9Pop_SubScriptionRCBack.png", places[ingredient - 1], {178, 194});
    picture(card.back, format("SDE_Ingredients1_%d.png", ingredient), mid(0, 17));
    card.find = slice(card.back, "JQ1_RE_CMNBtn7.png", top(), {151, 65});
    text(card.find, "Find", mid(-15, 5), 35, {90, 36}, {.buttonStyle = 2});
    picture(card.find, "SDE_IngredientBtnFindGlass.png", right(-32, 4));
    MSSprite* back = picture(card.back, "SDE_IngredientProgressBack.png", bottom(-8, 26));
    card.bar = fillBar(back, "SDE_IngredientProgress.png");
    card.gift = picture(back, "SDE_IngredientGift.png", right(), {.z = 1});
    card.tick = picture(back, "FB_BS_RightMark.png", right(), {.z = 2});
    card.count = text(back, "", top(0, 12), 30, {130, 30}, {.colour = CMNTextColor, .z = 1});
    addSources(card, ingredient);
    // The reference to card stays good because cards is a member array of fixed size: its elements
    // don't move while the popup lives.
    button(card.find, [this, &card] { showSources(card); }, {0, 0});
    button(card.back, [this, ingredient] {
      if (isReady(ingredient)) collect(ingredient);
    });
  }

  // Which of the running events bring it.
  void addSources(Card& card, int ingredient) {
    using namespace event;
    constexpr int events[ingredients][5] = {{DeliveryBox, SignatureDish, NewLevel, Tournament, Cap},
                                            {DeliveryBox, SignatureDish, NewLevel, Tournament, Cap},
                                            {SignatureDish, event::MiniGame, NewLevel, Tournament, Dice},
                                            {SignatureDish, event::MiniGame, NewLevel, Tree, Dice}};
    // The card is 194 high, so 97 leads from its middle to the upper edge; 13 less lets the bubble
    // overlap the card a little. It hangs on mainLayer, not on the card, so that its z of 10
    // counts against the other cards.
    const Vec2 at = card.back->position + Vec2{0, 97 - 13};
    card.sources =
        slice(mainLayer, "JQ1_RE_CMNRewardBack1.png", at, {396, 75}, {.anchor = {0.5f, 1}, .z = 10, .hidden = true});
    picture(card.sources, "JQ1_RE_CMNRewardArrow2.png", bottom(0, 57), {.anchor = {0.5f, 0}});
    std::vector<int> running;
    // Asked once, while the popup is built: an event that starts or ends later doesn't change the
    // icons until the next visit.
    std::ranges::copy_if(events[ingredient - 1], std::back_inserter(running),
                         [](int event) { return isEventActive(event, false); });
    // Centres a row of icons 80 apart. Three start at -120 + 40 = -80 and go on to 0 and 80; a
    // single one sits at 0.
    float x = -40 * float(running.size()) + 40;
    for (const int event : running) {
      picture(card.sources, GetEventIconImage(event), mid(x), {.scale = 0.7f});
      x += 80;
    }
  }

  void showSources(const Card& chosen) {
    // One bubble at a time. The actions are stopped first, because the hide() left over from an
    // earlier tap would otherwise close a bubble that has just been opened again.
    for (const Card& card : cards) {
      card.sources->stopActions();
      card.sources->visible = false;
    }
    chosen.sources->scale = 0;
    chosen.sources->run(sequence(show(), scaleTo(0.1f, 1.1f), scaleTo(0.1f, 1), wait(2), hide()));
  }

  // ---- stove and plate

  void addStove() {
    picture(mainLayer, "SDE_PlateBase.png", {778, 295});
    picture(mainLayer, "SDE_PlateStove.png", {797, 376});
    picture(mainLayer, "SDE_PlateStovePot0.png", {795, 431});
    picture(mainLayer, "SDE_PanOilAnim0.png", {795, 424})
        ->run(forever(animate(makeAnimation("SDE_PanOilAnim%d.png", 0, 10, 0.05f))));
    sparks(mainLayer, "CMNBubbleMin.plist", {795, 424})->restart();
    MSSprite* food = picture(mainLayer, "SDE_StoveFood_Raw.png", {795, 431});
    // Every 0.2 s the food sets off for a new spot at most 1 away from its place. The old move
    // takes 0.5 s and is still under way, so it is stopped first.
    food->every(0.2f, "simmer", [food](float) {
      food->stopActions();
      food->run(moveTo(0.5f, {795 + float(chance::between(-1, 1)), 431 + float(chance::between(-1, 1))}));
    });
    picture(mainLayer, "SDE_PlateStovePot1.png", {795, 431}, {.z = 1});
  }

  void addPlate() {
    MSSprite* plate = picture(mainLayer, "SDE_IngrediantPlate0.png", {765, 265}, {.z = 2});
    picture(plate, "SDE_IngrediantPlate1.png", mid(), {.z = 5});
    // The pieces overlap, so they have an order of their own, and the picture at z 5 covers them
    // like a front rim.
    constexpr int z[] = {0, 1, 2, 0};
    for (int i = 0; i < ingredients; ++i)
      pieces[i] = picture(plate, format("SDE_IngrediantPlate%d.png", i + 2), mid(), {.z = z[i]});
  }

  // ---- how far it is

  void refresh() {
    // Can be called again and again: running actions are stopped and the gift's scale is put back
    // before a new wobble starts, so they don't pile up.
    for (int i = 1; i <= ingredients; ++i) {
      const Card& card = cards[size_t(i) - 1];
      const bool collected = done(i) > 0;
      // 35 of 70 gives 50 percent. setSDEIngredientValue() caps the count at the target, so this
      // doesn't pass 100.
      card.bar->setPercent(float(found(i)) * 100 / float(target(i)));
      card.count->setText(format("%d/%d", found(i).get(), target(i)));
      card.back->opacity = collected ? 150 : 255;
      card.find->visible = !collected;
      card.tick->visible = pieces[i - 1]->visible = collected;
      card.gift->setPicture(collected ? "SDE_IngredientGiftOpen.png" : "SDE_IngredientGift.png");
      card.gift->stopActions();
      card.gift->scale = 1;
      if (isReady(i)) wobble(card.gift);
    }
    cook->setPicture(canCook() ? "JQ1_RE_CMNBtn1.png" : "JQ1_RE_CMNBtn2.png");
    cook->visible = !complete;
    cook->stopActions();
    if (canCook()) cook->run(forever(sequence(scaleTo(0.3f, 1.1f), scaleTo(0.3f, 1))));
  }

  // Takes one present a call, the lowest ready ingredient before the meal, and says whether there
  // was one.
  bool takesPrize() override {
    if (!isWaiting()) return false;
    const int ready = firstReady();
    if (ready)
      collect(ready);
    else
      serve();
    return true;
  }

  void collect(int ingredient) {
    // Marked before the award, so that isReady() is false by the time the prize is shown and a
    // second tap finds nothing to collect.
    done(ingredient) = 1;
    demoClass::sendTruckDataStar(format("EV_SDish_RC%d", ingredient), 0);
    demoClass::sendGameAnalytics(format("Events:SignatureDish:Reward_Collect%d", ingredient), 0);
    award(this, dishes[ingredient - 1], {.event = GetEventName(number)});
  }

  void serve() {
    complete = true;
    demoClass::sendTruckDataStar("EV_SDish_MainReward_Collect", 0);
    demoClass::sendGameAnalytics("Events:SignatureDish:MainReward_Collect", 0);
    award(this, meal, {.event = GetEventName(number)});
  }

  void update(float) override {
    // Once the meal is served the event has nothing more to give, so its timer is switched off
    // before its time runs out.
    if (complete) setTimerStatus(eventSlot(number), false);
    showEventTime(clock, number);
  }

  std::array<Card, ingredients> cards{};
  MSSprite* pieces[ingredients] = {};
  SC9Sprite* cook = nullptr;
  Label* clock = nullptr;
};

const ListPopup<SignatureDishPopup> listed{screens::SignatureDish};

// Each won level brings some of an ingredient that is still missing.
std::vector<EventGain> won(const Win&) {
  std::vector<int> missing;
  for (int i = 1; i <= ingredients; ++i)
    if (found(i) < target(i)) missing.push_back(i);
  if (missing.empty()) return {};
  // Drawn among those still short, so a find isn't wasted on a full ingredient.
  const int ingredient = chance::pick(missing);
  // An add of 0 is raised to the usual find, the same perFind that is reported in the next line.
  setSDEIngredientValue(ingredient, 0);
  return {{DBGetGiftImage(Ingredient + ingredient - 1), perFind[ingredient - 1]}};
}

void activate() {
  // Progress is wiped when the event opens on a new truck; otherwise the counts and marks stay as
  // they are.
  if (!opensOnNewTruck(number, lastTruck)) return;
  for (int i = 1; i <= ingredients; ++i) {
    found(i) = 0;
    done(i) = 0;
  }
  complete = false;
}

const ListEvent door{{.event = number,
                      .activate = activate,
                      .waiting = isWaiting,
                      .popup = [] { return isRunning(number) || isWaiting() ? int(screens::SignatureDish) : 0; },
                      .won = won}};

}  // namespace

// Adds at least the usual find and stops at the target. For ingredient 1 an add of 3 becomes 7 and
// an add of 20 stays 20; from 66, a find of 7 ends at 70, not 73. Numbers outside 1 to 4 are
// ignored. It stands outside the nameless namespace so that other files can call it.
void setSDEIngredientValue(int ingredient, int add) {
  if (ingredient < 1 || ingredient > ingredients) return;
  found(ingredient) = std::min(found(ingredient) + std::max(add, perFind[ingredient - 1]), target(ingredient));
}
