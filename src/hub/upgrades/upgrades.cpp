/*
 * Shows the items of the running truck as slots on three shelves, each with a picture and a price
 * button, and leads from a tap to the purchase. build() makes the slots once; showPrices() then
 * repaints them from the current item details and coins whenever something was bought or the coins
 * changed. A tap goes through open(), which ends in a message or in the confirm dialog, and that
 * dialog reports back by ChangeUpgradeBenefits(). The item last offered is kept in chosen, so that
 * the right slot shines after the purchase.
 */
#include "hub/upgrades/upgrades.h"

#include <algorithm>

#include "bridge/host.h"
#include "core/analytics.h"
#include "core/goods/economy.h"
#include "core/goods/wallet.h"
#include "core/popups.h"
#include "core/progress/level.h"
#include "core/progress/progress.h"
#include "core/progress/result.h"
#include "core/progress/truck.h"
#include "core/progress/upgrades.h"
#include "core/sound.h"
#include "core/tags.h"
#include "core/ui/controls.h"
#include "core/ui/counter_panel.h"
#include "core/ui/effects.h"
#include "core/ui/hints.h"
#include "core/ui/screen.h"
#include "engine/format.h"
#include "engine/particles.h"
#include "hub/keys.h"
#include "hub/panel/panel.h"
#include "hub/services.h"
#include "play/level/services.h"

namespace {

constexpr Color3B grey{166, 166, 166};

bool lessonWaitsFor(int identity) { return hints.isHintAvailable && hints.HintIdentity == identity; }

// A slot keeps only the item's id and whether it was owned when the screen was built. Level and
// price change with a purchase and are asked for here each time.
Item details(int item) { return Common::CMNGetItemDetails(item, current.RunningTruck); }

}  // namespace

upgradePop::upgradePop() : Popup({.name = "", .backKey = true, .tick = 0.25f}) {}

void upgradePop::build() {
  // takesBackKey() ignores the key while this is set, so a value left from before would keep the
  // screen from closing.
  current.isNavigateToLevelScreen = false;
  const std::string name = format("upgradePop_Truck%d", current.RunningTruck);
  demoClass::sendTruckDataScreenView(name, name);
  add<CommonCDPanel>(50);

  ground = picture(mainLayer, "RZ1_UPBG.png", {568, 320});
  picture(mainLayer, "RZ1_UPShelf1.png", {572, 493}, {.z = 8});
  picture(mainLayer, "RZ1_UPShelf2.png", {572, 282}, {.z = 6});
  picture(mainLayer, "RZ1_UPShelf3.png", {572, 80}, {.z = 4});

  // The two lists run side by side: entry i of the first places the button, entry i of the second
  // the picture. Items beyond the last button place get no slot, and pictures must be at least as
  // long as buttons.
  const std::vector<Vec2> buttons = BaseConfig->getUpgradePOST(0), pictures = BaseConfig->getUpgradePOST(1);
  for (const Item& item : kitchenItems()) {
    const size_t place = slots.size();
    if (place < buttons.size()) slots.push_back(addItem(item.id, buttons[place], pictures[place]));
  }
  // Only the first three slots get an identity of their own, which tapped() compares with the one
  // that a hint waits for.
  for (size_t i = 0; i < slots.size() && i < 3; ++i) slots[i].picture->identity = control::FirstItem + int(i);

  banner = picture(mainLayer, "RZ1_SSUpRecmBanner.png", parked, {.z = 30});
  text(banner, "Suggested", {76, 17}, 30, {132, 30}, {.outline = {2, 69, 8}, .width = 2, .z = 5});
  banner->run(forever(sequence(scaleTo(0.35f, {1.1f, 1}), scaleTo(0.35f, 1))));
  shine = picture(mainLayer, "RZ1_CMN_UpgradeEffect_1.png", parked, {.anchor = {0.5f, 0}, .z = 100});

  continueButton = picture(mainLayer, "RZ_UpgradeContinueBTN.png", topRight(1050, 594), {.z = 20});
  continueButton->identity = control::LeaveUpgrades;
  text(continueButton, "Continue", mid(3), 34, {106, 34}, {.outline = {40, 83, 10}, .width = 3});
  button(
      continueButton, [this] { close(); }, {0, 0}, control::LeaveUpgrades);

  bool unlocked = false;
  // The |= calls showUnlocked() for each slot even after one has returned true; a short-circuiting
  // || would leave the later locks on. However many come off, the sound plays once.
  for (const Slot& slot : slots) unlocked |= showUnlocked(slot);
  if (unlocked)
    mainLayer->run(sequence(wait(1), call([] { playSound("LOCK ITEM OPEN IN UPGRADE POPUP.mp3"); }), wait(0.5f)));
  // Has to come last, as it fills the price labels and places the banner made above.
  ChangeUpgradeBenefits(false);
}

upgradePop::Slot upgradePop::addItem(int id, Vec2 buttonAt, Vec2 pictureAt) {
  const bool owned = details(id).level > 0;
  Slot slot{.item = id, .owned = owned};
  // An item not yet owned shows the lock picture, 22 above the place of its button, instead of its
  // own picture at its own place.
  slot.picture = picture(mainLayer, owned ? Common::getItemImageName(id, 1) : lockedItem,
                         owned ? pictureAt : buttonAt + Vec2{0, 22}, {.anchor = {0.5f, 0}, .z = 15});
  if (slot.picture->height() > tallest) AdjustScale1(slot.picture, tallest);
  slot.button = picture(mainLayer, "RZ1_UPPriceBTN.png", buttonAt, {.z = 20, .hidden = !isReached(details(id))});
  slot.coin = picture(slot.button, "RZ1_UPPriceBTNCoin.png", {29, 31}, {.z = 1});
  slot.price = text(slot.button, "", {79, 32}, 40, {50, 40}, {.colour = CMNTextColor});
  slot.star = picture(slot.button, "RZ1_UPPriceBTNStart.png", mid());
  return slot;
}

// The lock of an item that is new since the last visit comes off.
bool upgradePop::showUnlocked(const Slot& slot) {
  const Item item = details(slot.item);
  // With getLevelNumPref() at 4, an item with unlock level 5 counts as there from the start (5 - 4
  // is less than 2), one with level 6 does not.
  const bool fromTheStart = item.unlockLevel - getLevelNumPref(current.RunningTruck) < 2;
  // This is the stored flag itself and not a copy of its value, so the assignment below is
  // remembered for the next visit.
  const auto shown = key::RZ1_UpItemOpen(current.RunningTruck, item.id);
  if (!slot.owned || fromTheStart || isFullyUpgraded(item) || shown) return false;
  // Set before the hint is looked at: an item first seen during a hint counts as shown, and its
  // lock is not played later.
  shown = true;
  if (hints.isHintAvailable) return false;

  MSSprite* lock = picture(mainLayer, lockedItem, slot.picture->position, {.anchor = {0.5f, 0}, .z = 50});
  if (lock->height() > tallest) AdjustScale1(lock, tallest);
  // The picture may have been scaled down to fit the shelf, so it has to grow back to this scale
  // and not to 1.
  const Scale own = slot.picture->scale;
  slot.picture->scale = 0;
  slot.picture->run(sequence(
      wait(0.5f), call([lock, picture = slot.picture] {
        lock->run(sequence(scaleTo(0.1f, {1, 0.6f}),
                           together(moveBy(0.3f, {40, 100}), rotateTo(0.3f, 50), scaleTo(0.3f, {0.9f, 1})), hide()));
        for (const int part : {1, 2})
          picture->add<ParticleSystem>(50, -1, format("RZ1_upPart%d.plist", part))->position =
              picture->size().centre() + Vec2{0, 30};
      }),
      wait(0.3f), backOut(scaleTo(0.3f, own))));
  return true;
}

// Takes the place of the usual entrance: the shelves are there at once and only the background
// fades in. It needs ground, so build() must have run before.
float upgradePop::enter() {
  constexpr float seconds = 0.1f;
  PopupIn_SFX();
  mainLayer->run(wait(seconds));
  ground->opacity = 0;
  ground->run(sequence(wait(seconds), fadeIn(0.3f)));
  return seconds;
}

// ---- prices and advice

void upgradePop::ChangeUpgradeBenefits(bool bought) {
  // The confirm dialog calls this a second after buying, and a lesson that waits for the buy
  // button is told of it here.
  if (lessonWaitsFor(control::BuyUpgrade)) startHintTapped(parent());
  showPrices();
  // At the start chosen is -1, which matches no slot.
  const auto slot = std::ranges::find(slots, chosen, &Slot::item);
  if (bought && slot != slots.end()) shineOn(*slot);
}

void upgradePop::showPrices() {
  coinsSeen = getCoin();
  for (const Slot& slot : slots) {
    const Item item = details(slot.item);
    const bool full = isFullyUpgraded(item);
    slot.star->visible = full;
    slot.coin->visible = slot.price->visible = !full;
    const int price = upgradePrice(item).coins;
    slot.price->setText(format("%d", price));
    // A price equal to the coins held is not greyed: with 500 coins, 500 stays normal and 501
    // turns grey. The colour is only a sign, as tapped() opens the dialog for a grey button too.
    slot.button->color = full || price <= getCoin() ? Color3B{} : grey;
  }
  const int advised = suggestedUpgrade();
  const auto slot = std::ranges::find(slots, advised, &Slot::item);
  // The advice may name no item of these slots. Then the banner is hidden and slot must not be
  // followed.
  banner->visible = slot != slots.end();
  if (banner->visible) banner->position = slot->button->position + Vec2{0, bannerHeight(*slot)};
}

// A free pack or the shop may bring coins meanwhile.
void upgradePop::update(float) {
  if (getCoin() != coinsSeen) showPrices();
}

// Above the price, or on the upper edge of a small item, which it would hide there.
float upgradePop::bannerHeight(const Slot& slot) const {
  constexpr float usual = 50, leastSeen = 85;
  const float height = std::min(slot.picture->height(), tallest);  // also while it is still growing out of its lock
  const float top = slot.picture->position.y + height - slot.button->position.y;
  // The result counts from the button's position. A picture whose top is 185 above it leaves 135
  // to be seen below the usual place, so the banner sits at 50. With a top of 110 only 60 would be
  // left, less than 85, and the banner goes to 106.
  return top - usual < leastSeen ? top - 4 : usual;
}

// The one shine node is moved to the slot, plays 22 frames of 0.05 s and goes back to its parked
// place, ready for the next purchase.
void upgradePop::shineOn(const Slot& slot) {
  shine->position = slot.button->position + Vec2{10, 0};
  shine->run(sequence(wait(0.4f), call([picture = slot.picture] {
                        TapEffect(picture);
                        playSound("ITEM UPGRADE.mp3");
                      }),
                      animate(makeAnimation("RZ1_CMN_UpgradeEffect_%d.png", 1, 22, 0.05f)), place(parked)));
}

// ---- taps

void upgradePop::tapped(Vec2 point) {
  for (const Slot& slot : slots) {
    const bool hit = isTapped(this, slot.button, point) || isTapped(this, slot.picture, point);
    // A slot that checkForHintTap() refuses is passed over, and the search goes on with the next.
    if (!hit || !checkForHintTap(slot.picture->identity)) continue;
    TapEffect(slot.button);
    TapEffect(slot.picture);
    ButtonSound();
    mainLayer->run(wait(0.5f));
    // The dialog is opened before the hint is told, so it is already there when startHintTapped()
    // runs.
    open(slot);
    if (lessonWaitsFor(slot.picture->identity)) startHintTapped(parent());
    return;
  }
}

void upgradePop::open(const Slot& slot) {
  const Item item = details(slot.item);
  if (!slot.owned) {
    const std::string words =
        format("%s %d %s", MultiLanguage("Reach Level").c_str(), item.unlockLevel, MultiLanguage("To Unlock").c_str());
    openMessage(this, words, 100, {.lock = true});
    return;
  }
  // Must be set before openUpgradeConfirm(), whose dialog reads it in its constructor.
  glv.upgradeItem = slot.item;
  if (isFullyUpgraded(item)) {
    openMessage(this, "Fully Upgraded", 100, {.upgradeTitle = true});
    return;
  }
  chosen = slot.item;
  openUpgradeConfirm(this);
}

// ---- leaving

void upgradePop::exit() {
  if (getReachLevelGlobal() == 3) AddStepForEvent(journey::UpgradesTaught, 5, 2);
  if (lessonWaitsFor(control::LeaveUpgrades)) startHintTapped(parent());
  // The parent is told at once, while this screen still hangs on it; the removal follows 0.4 s
  // later.
  startUpgradesClosed(parent());
  // Unseen, it still takes a hurried second tap.
  mainLayer->run(sequence(wait(0.1f), call([this] { scale = 0; }), wait(0.3f), call([this] { remove(); })));
}

// The hub's panel hears the key, too, and asks takesBackKey().
void upgradePop::back() {
  // Where the hub's panel is on screen it passes the key on itself, and acting here as well would
  // use one press twice.
  if (!RZUI_TopPanel::onScreen() && !isInAppRunning()) takesBackKey();
}

bool upgradePop::takesBackKey() {
  // A popup lying on this screen is closed first, and only a press that finds none closes the
  // screen. The key counts as used in either case, so nothing below reacts to it.
  if (!current.isNavigateToLevelScreen && !closePopupOn(this)) close();
  return true;
}

const ListPopup<upgradePop> listed{screens::Upgrades};
