/*
 * Shows one truck's cards in two rows, with a progress bar and the reward for the set. A card that
 * is there grows to the middle when tapped; a missing one brings up a single shared Use button,
 * which hands the chosen card back to the album and takes the popup down. Building the popup also
 * counts as having seen the cards: their new marks are cleared and the album is refreshed.
 */
#include "core/progress/progress.h"
#include "core/progress/truck.h"
#include "core/ui/effects.h"
#include "core/ui/screen.h"
#include "engine/format.h"
#include "events/cards/album.h"
#include "events/cards/drawing.h"

namespace {

constexpr float cardScale = 0.52f;

// The nine cards of a truck. Those that are there can be looked at, the others taken for a wild card.
class CCEvent_TruckCardsPopup : public Popup {
 public:
  CCEvent_TruckCardsPopup(CCEvent_PAPopup& album, int truck)
      : Popup({.name = "CCEvent_TruckCardsPopup"}), album(album), truck(truck) {}

 private:
  void build() override {
    const Panel frame = panel(mainLayer, {568, 316}, {870, 616}, Common::getTruckName(truck));
    wearColours(frame);
    slice(mainLayer, "JQ1_RE_CMNInnerPart1.png", {567, 254}, {822, 449});
    button(frame.cross, [this] { close(); });
    addProgress();

    // One button serves all missing cards. It stays parked until offer() has set chosen and moved
    // it under a lock, so the default of chosen is not what gets converted.
    use = slice(mainLayer, "CCE_PA_TruckCollectBTN.png", parked, {}, {.z = 2});
    text(use, "Use", mid(0, 4), 29, {95, 29}, {.buttonStyle = -1});
    button(use, [this] {
      // The album is told first, because remove() takes down the popup that holds both album and
      // chosen.
      album.WildCardToConvertCardAction({truck, chosen});
      remove();
    });
    dark = slice(mainLayer, "Sc9_Complete_PopupBg.png", {568, 320}, background->size(), {.z = 88, .opacity = 0});
    for (int number = 0; number < fullSet; ++number) {
      const bool above = number < 5;
      // Five cards above, four below, 160 apart. Number 3 stands at x 249 + 480 = 729 in the upper
      // row, number 6 at 330 + 160 = 490 in the lower.
      addPlace({truck, number}, {(above ? 249 : 330) + 160 * float(above ? number : number - 5), above ? 364.0f : 146});
    }
    // This comes after the loop, so that the album is refreshed when the single marks and the
    // truck's count are both cleared.
    key::NewCardsOfTruck(truck) = 0;
    album.refresh(truck);
  }

  void wearColours(const Panel& frame) const {
    // Six sets of colours take turns: index 5 gets set 6, index 6 starts again with set 1.
    const int colours = getTruckIndex(truck) % 6 + 1;
    frame.box->setPicture(format("CCE_SC9_Popup%d.png", colours));
    frame.inner->setPicture(format("CCE_SC9_Popup%d_1.png", colours));
    frame.header->setPicture(format("CCE_SC9_Header%d.png", colours));
    frame.cross->setPicture(format("CCE_SC9_Close%d.png", colours));
  }

  void addProgress() {
    MSSprite* back = picture(mainLayer, "CCE_PA_TockenProgressPopup.png", {568, 525});
    const bool isDone = key::IsSetDone(truck);
    addTokenBar(back, mid(), CCEvent_getTotalCardUnlockForTruck(truck), fullSet);
    MSSprite* icon = picture(back, "CCE_PA_CardIcon.png", left(43, -1), {.scale = 0.6f});
    MSSprite* reward = addSetReward(back, truck, right(-43, 2));
    if (isDone) picture(back, "CCE_PA_TruckRightMark.png", right(-43));
    // The buttons are made for a finished set too, but a tap on them then explains nothing.
    const auto tells = [=, this](Node* thing, const char* words) {
      button(thing, [=, this] {
        if (!isDone) explain(mainLayer, thing, {words});
      });
    };
    tells(icon, "Collect all cards to complete the set!");
    tells(reward, "Complete the set for this reward!");
  }

  void addPlace(const Card& card, Vec2 at) {
    if (!CCEvent_getCardStatus(card)) {
      MSSprite* lock = picture(mainLayer, "CCE_PA_Card_Lock.png", at, {.scale = cardScale});
      nameCard(lock, card);
      return button(lock, [=, this] { offer(lock, card.number); });
    }
    MSSprite* face = addCard(mainLayer, card, at, {.scale = cardScale, .z = 1});
    // A handle to the stored mark, not a plain bool: that is why it can be assigned although
    // const, and why the assignment below outlasts the popup. The tag has to be added before the
    // mark is cleared.
    const auto isNew = key::IsNewCard(card.truck, card.number);
    if (isNew) addNewTag(face);
    isNew = false;
    button(face, [=, this] { enlarge(face, at); }, {0.2f, 1.75f});
  }

  void enlarge(Node* card, Vec2 home) {
    // Above the dark sheet at 88, which itself covers the other cards. The card is back home after
    // 0.4 + 0.7 + 0.4 = 1.5 seconds and then returns to layer 1, just after the sheet has faded
    // out at 1.4.
    card->setZ(90);
    dark->run(sequence(fadeTo(0.3f, 255), wait(0.8f), fadeTo(0.3f, 0)));
    card->run(sequence(together(moveTo(0.4f, {568, 320}), backOut(scaleTo(0.4f, 1))), wait(0.7f),
                       together(moveTo(0.4f, home), backIn(scaleTo(0.4f, cardScale))), ZorderLocal(1)));
  }

  void offer(Node* lock, int number) {
    if (key::WildCardCount < 1) return explain(mainLayer, lock, {"You can collect this card from events and chests."});
    chosen = number;
    // Both are children of mainLayer, so the lock's position can be used as it is.
    use->position = lock->position - Vec2{0, 85};
    use->scale = 0;
    use->run(scaleTo(0.15f, 1));
  }

  CCEvent_PAPopup& album;
  const int truck;
  int chosen = 0;
  SC9Sprite *use = nullptr, *dark = nullptr;
};

}  // namespace

void openTruckCards(CCEvent_PAPopup& album, int truck) {
  openPopup<CCEvent_TruckCardsPopup>(&album, 100, -1, album, truck);
}
