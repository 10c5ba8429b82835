/*
 * Presents the cards in drawnCards: a box comes in, backs fly out of it one after another, and
 * each turns over at its place. All of this is scheduled in build() with fixed delays that must
 * agree with those in takeOut(). A tap calls close(), which sends the faces to the album's corner,
 * empties drawnCards and then opens the popup of the card event.
 */
#include <algorithm>

#include "core/events.h"
#include "core/sound.h"
#include "core/tags.h"
#include "core/ui/effects.h"
#include "core/ui/popup.h"
#include "core/ui/screen.h"
#include "engine/format.h"
#include "events/cards/drawing.h"
#include "events/kit/doors.h"
#include "hub/services.h"

namespace {

constexpr int most = 12;  // places
constexpr float cardScale = 0.51f;

// One row for up to six of them, else two.
Vec2 placeOf(int index, int count) {
  // An odd count puts the extra card above: 7 gives four above and three below. Index 5 is then
  // the middle one below, at x 568, y 200. Each row is centred for itself.
  const int above = count <= 6 ? count : (count + 1) / 2;
  const bool isAbove = index < above;
  const int inRow = isAbove ? above : count - above, place = isAbove ? index : index - above;
  const float y = count <= 6 ? 320 : isAbove ? 435 : 200;
  return {568 + 160 * (float(place) - float(inRow - 1) / 2), y};
}

// The cards that were won since the last time come out of their box, one by one.
class CCEvent_YourCard : public Popup {
 public:
  CCEvent_YourCard() : Popup({.name = "CCEvent_YourCard"}) {}

 private:
  void build() override {
    const int count = int(drawnCards.size()), places = std::min(count, most);
    // With 15 cards, 11 come out and the box moves to the twelfth place, still showing + 4. With
    // 12 or fewer all come out and the box shrinks away.
    const int shown = count > most ? most - 1 : count;  // the box itself takes the last place then
    // The moment the last card reaches its place: it starts at 1.3 + 0.4 * (shown - 1) and flies
    // for 0.35. Change these times in takeOut() and this sum has to follow.
    const float allOut = 1.25f + 0.4f * float(shown);

    title = text(mainLayer, "Rewards", {568, 601}, 40, {300, 40});
    box = picture(mainLayer, "CCE_PA_RewardCollectionIcon.png", {568, 320}, {.scale = 0, .z = 1});
    inside = text(box, format("+ %d", count), {0, 20, 1, 0}, 38, {71, 38}, {.outline = {0, 0, 0}, .width = 2});
    const Action leave = count > most ? moveTo(0.4f, placeOf(most - 1, places)) : scaleTo(0.4f, 0);
    // The box needs 0.3 + 0.4 + 0.5 = 1.2 seconds to get to boxAt; the rest of the wait makes it
    // leave just at allOut.
    box->run(sequence(wait(0.3f), backOut(scaleTo(0.4f, 1)), backIn(moveTo(0.5f, boxAt)), wait(allOut - 1.2f),
                      backIn(leave)));
    for (int index = 0; index < shown; ++index) takeOut(index, placeOf(index, places), count - index - 1);

    prompt = promptForTap(mainLayer);
    RZPopupJellyEffect(title, 0.2f);
    RZPopupJellyEffect(prompt, allOut + 0.4f);
    mainLayer->run(wait(allOut + 0.4f));
  }

  float enter() override {
    PopupIn_SFX();
    background->run(sequence(wait(0.1f), fadeTo(0.3f, 255)));
    return 0;
  }

  // It flies to its place and turns over there.
  void takeOut(int index, Vec2 place, int stillInside) {
    const Card& card = drawnCards[size_t(index)];
    // The face waits at its place with no width. The back is squeezed to no width there too, and
    // then the face widens, which looks like one card turning.
    MSSprite* face = addCard(mainLayer, card, place, {.scale = {0, cardScale}});
    // The mark is read and not cleared here; that happens when the truck's own popup shows the
    // card.
    if (key::IsNewCard(card.truck, card.number)) addNewTag(face);
    faces.push_back(face);
    MSSprite* back = picture(mainLayer, "CCE_PA_Card_Back.png", boxAt, {.scale = 0});
    back->run(sequence(wait(1.3f + 0.4f * float(index)),
                       call([=, this] { inside->setText(format("+ %d", stillInside)); }),
                       together(scaleTo(0.35f, cardScale), backOut(moveTo(0.35f, place))), wait(0.05f),
                       call([] { playSound("CardSpin.mp3"); }), scaleTo(0.15f, {0, cardScale}),
                       call([=] { face->run(scaleTo(0.15f, cardScale)); }), removeSelf()));
  }

  void tapped(Vec2) override { close(); }

  // They leave for the album, and the player follows.
  void close() override {
    // The casts give the braced list a single element type; without them the loop would not
    // compile.
    for (Node* node : {static_cast<Node*>(background), static_cast<Node*>(title), prompt, static_cast<Node*>(box)})
      ExitPopup(node, 0.25f);
    const Vec2 album{275 - WidthAdjust + NotchPixel, 53 - HeightAdjust};
    float after = 0.25f;
    for (Node* face : faces) {
      face->run(sequence(wait(after), together(scaleTo(0.7f, 0.1f), backIn(moveTo(0.7f, album))), hide()));
      after += 0.04f;
    }
    // Emptied so that the same cards are not presented again. The faces are nodes of their own and
    // fly on without it.
    drawnCards.clear();
    // After the loop, after is 0.04 past the start of the last flight, so the album opens just
    // when all cards have landed.
    mainLayer->run(sequence(wait(after + 0.7f), call([] { hub::openPopup(popupOf(event::Cards)); }), wait(20)));
  }

  static constexpr Vec2 boxAt{568, 59};
  std::vector<Node*> faces;
  Label *title = nullptr, *inside = nullptr;
  MSSprite* box = nullptr;
  Node* prompt = nullptr;
};

const ListPopup<CCEvent_YourCard> listed{screens::YourCards};

}  // namespace
