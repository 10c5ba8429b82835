/*
 * Carries goods from a popup to the counters of the player's wallets and boosters. build() credits
 * them, puts timed ones aside and tells the counters which money to hold back. A derived class
 * fills `items` and calls deliver() when the player may have them. From there a chain of timed
 * actions runs: the counters come in, each item flies and lands, everything leaves and the popup
 * closes. The `running` setting is true from construction to destruction.
 */
#include "hub/rewards/delivery.h"

#include <utility>

#include "core/sound.h"
#include "core/ui/effects.h"
#include "core/ui/screen.h"
#include "engine/chance.h"
#include "hub/rewards/promise.h"

namespace {

// The cook waits and leaves at 1425 and stands at 1025.
Vec2 cookPlace(float x) { return bottomRight(x, -70); }

// The result is in world coordinates, so fly() converts it to the space of the picture's parent. A
// zero vector from getBoosterPOS() is taken to mean that the code has no row.
Vec2 counterOf(const CommonCDPanel& counters, int code) {
  const Good good = goodOf(code);
  if (good == Good::Coins) return counters.getCoinEndPosi();
  if (good == Good::Diamonds) return counters.getDiamondEndPosi();
  if (good == Good::Lives) return counters.getHeartEndPosi();
  const Vec2 row = counters.getBoosterPOS(code);
  return row == Vec2{} ? counters.toWorld(topLeft(100, 500)) : row;  // what events count goes to their list
}

}  // namespace

Delivery::Delivery(const Traits& traits, const Setting<bool>& running, Gifts goods)
    : Popup(traits), goods(asGiven(std::move(goods))), running(running) {
  running = true;
}

Delivery::~Delivery() { running = false; }

void Delivery::build() {
  counters = add<CommonCDPanel>();
  counters->createBoostPanel();
  counters->createHeartPanel();
  counters->setCharacterShow(false);
  cook = figure(this, "Christmas2 PopUp Character", cookPlace(1425), {.scale = {-1, 1}});
  hideRoundBody(cook);
  cook->setAnimation(1, "Idle", false);
  cook->addAnimation(1, "Idle_EB", true);
  mainLayer->setZ(0);  // in front of them
  // Credits the goods right away, so they are the player's even if the animation is never
  // finished. holdBack() then keeps the counters from giving the money away too early.
  giveButMinutes(goods);
  holdBack();
}

float Delivery::enter() { return 0; }

void Delivery::close() {
  Popup::close();
  // The parent need not be a popup; in that case the cast gives null and nobody is told.
  if (auto* opener = dynamic_cast<Popup*>(parent())) opener->received();
}

// Passes the whole sum, not an addition: for 500 coins, `times` of 2 gives 1000.
void Delivery::holdBack(int times) {
  int coins = 0, diamonds = 0;
  for (const auto& [code, amount] : goods) {
    if (goodOf(code) == Good::Coins) coins += amount;
    if (goodOf(code) == Good::Diamonds) diamonds += amount;
  }
  counters->holdBack(coins * times, diamonds * times);
}

void Delivery::enterCook(float after) { cook->run(sequence(wait(after), moveTo(0.33f, cookPlace(1025)))); }

void Delivery::clap() {
  cook->setAnimation(1, "Clap", false);
  cook->addAnimation(1, "Idle", false);
  cook->addAnimation(1, "Idle_EB", true);
}

// ---- to the counters

void Delivery::deliver() {
  startMinutes();
  counters->SidePanelEnter();
  counters->HeartPanelEntry();
  // The last flight starts 0.2 * (n - 1) seconds after the first and takes 0.9. With three items
  // it lands at 1.3 and leave() follows at 1.7, so there is time for the fade. A longer flight
  // needs a longer wait here.
  const float apart = 0.2f, all = apart * float(items.size());
  mainLayer->run(sequence(wait(0.43f), call([=, this] {
                            clap();
                            for (size_t i = 0; i < items.size(); ++i) fly(i, apart * float(i));
                          }),
                          wait(all + 1.1f), call([this] { leave(); }), wait(0.55f), call([this] { close(); })));
}

// Down and up to the wallets at the top, up and over to the boosters at the side.
void Delivery::fly(size_t index, float after) {
  const Item item = items[index];
  const Good good = goodOf(item.code);
  const bool dips = good == Good::Coins || good == Good::Diamonds || good == Good::Lives;
  // Items may lie in different parents, the basket or the main layer, so the target is converted
  // for each. It is read when the flight is set up, after the counters have had 0.43 seconds to
  // come in.
  const Vec2 from = item.picture->position, to = item.picture->parent()->toLocal(counterOf(*counters, item.code));
  const float bend = chance::between(200, 250);
  item.picture->run(sequence(
      wait(after), call([=, this] {
        item.picture->globalZ = item.amount->globalZ = 1;
        takeOff(index);
      }),
      together(bezierTo(0.9f, from, from + Vec2{0, dips ? -bend : bend}, to), scaleTo(0.9f, item.picture->scale.x / 2)),
      call([=, this] { land(item.code); }), fadeTo(0.1f, 0), hide()));
}

void Delivery::land(int code) {
  const Good good = goodOf(code);
  // Lives return before the sound below is reached.
  if (good == Good::Lives) {
    HeartAddSparkle();
    return counters->HeartAddAction();
  }
  const bool money = good == Good::Coins || good == Good::Diamonds;
  playSound(money ? "level complete coin add new.mp3" : landing);
  if (good == Good::Coins) return counters->CoinAddAction();
  if (good == Good::Diamonds) return counters->DiamondAddAction();
  counters->UpdateLabel(code);
}

// The cook needs 0.33 seconds and the background 0.5, both within the 0.55 that deliver() waits
// before close(). An override should call this too, or the counters stay.
void Delivery::leave() {
  counters->SidePanelOut();
  counters->HeartPanelExit();
  cook->run(moveTo(0.33f, cookPlace(1425)));
  background->run(sequence(wait(0.2f), fadeTo(0.3f, 0)));
}
