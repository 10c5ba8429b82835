/*
 * Offers the exchange of a wild card for a missing card. openWildCards() looks at the stored
 * count: with none it opens a popup that merely explains the exchange, otherwise the list of
 * missing cards. In the list a tap on a card fills chosen and moves one shared shade and tick onto
 * it; Use then passes chosen to the album, which does the conversion. The list is laid out while
 * it is filled, with the number of trucks added so far giving the next position.
 */
#include "core/progress/truck.h"
#include "core/ui/screen.h"
#include "core/ui/widgets.h"
#include "engine/log.h"
#include "events/cards/album.h"
#include "events/cards/drawing.h"
#include "events/kit/start.h"

namespace {

// The next missing cards of each open set. One of them can be had for a wild card.
class CCEvent_WildCard : public Popup {
 public:
  explicit CCEvent_WildCard(CCEvent_PAPopup& album) : Popup({.name = "CCEvent_WildCard"}), album(album) {}

 private:
  void build() override {
    const Panel frame = panel(mainLayer, {568, 326}, {870, 600}, "Wild Card");
    text(mainLayer, "Convert the wild card into any missing card you want!", {568, 552}, 30, {700, 30},
         {.colour = CMNTextColor});
    MSSprite* count = picture(mainLayer, "CCE_PA_WildCardBTNBack.png", {193, 571}, {.scale = 0.85f, .z = 1});
    picture(count, "CCE_PA_WildCardBTNIcon.png", mid());
    MSSprite* badge = picture(count, "CCE_PA_Counter.png", {-14, 12, 1, 0}, {.scale = 0.9f});
    text(badge, format("%d", key::WildCardCount.get()), mid(0, 2), 30, {30, 30},
         {.outline = {178, 19, 24}, .width = 2});

    SC9Sprite* back = slice(mainLayer, "JQ1_RE_CMNInnerPart1.png", {568, 297}, {825, 467});
    list = back->add<ScrollView>(0, -1, Size{815, 457}, false);
    list->position = {5, 5};
    // A truck is listed if its set is not marked as done and a card is still missing, so each
    // listed truck has at least one card to choose.
    for (const int truck : trucksInAlbum())
      if (!key::IsSetDone(truck) && CCEvent_getTotalCardUnlockForTruck(truck) < fullSet) addTruck(truck);
    // Possible only after the loop, when trucks is final. Rounded up to whole columns: five trucks
    // need three, 1062 wide.
    list->setInnerSize({apart * float((trucks + 1) / 2), list->height()});
    if (trucks == 0)
      text(list, "No cards available, Come again next time or unlock new truck!", mid(), 30, {700, 30},
           {.colour = CMNTextColor});
    // Shade and tick are children of the scrolled inner node, like the cards, so they scroll along
    // and can take a card's position unchanged. Their z of 10 keeps them above the cards at 1.
    shade =
        picture(list->inner(), "CCE_PA_Card_TransParent.png", parked, {.scale = cardScale, .z = 10, .opacity = 150});
    tick = picture(list->inner(), "CCE_PA_TruckRightMarkBig.png", parked, {.z = 10});

    use = textButton(mainLayer, "JQ1_RE_CMNBtn2.png", {568, 32}, {200, 62}, "Use", 40, 3);
    button(use, [this] {
      // Truck 0 stands for no choice yet; the tap is then ignored and the popup stays.
      if (chosen.truck == 0) return;
      album.WildCardToConvertCardAction(chosen);
      remove();
    });
    button(frame.cross, [this] { close(); });
  }

  // Two of them share a column.
  void addTruck(int truck) {
    // Taken from trucks before it is raised below. The fifth truck finds 4 there: column 2, x =
    // 177 + 708 = 885, upper row. The sixth finds 5 and goes beneath it in the same column.
    const float x = 177 + apart * float(trucks / 2), y = list->height() / 2 + (trucks % 2 ? -40 : 190);
    Node* inner = list->inner();
    MSSprite* sign = picture(inner, "CCE_PA_WildCard_Box_1.png", {x, y}, {.z = 1});
    text(sign, Common::getTruckName(truck), left(24, 3), 29, {150, 29},
         {.buttonStyle = -1, .anchor = {0, 0.5f}, .align = Align::Left});
    const int cards = CCEvent_getTotalCardUnlockForTruck(truck);
    MSSprite* count = picture(sign, "CCE_PA_WildCard_Box_2.png", mid(68));
    picture(count, "CCE_PA_CardIcon.png", left(11), {.scale = 0.58f});
    text(count, format("%d/%d", cards, fullSet), mid(12), 21, {45, 21}, {.buttonStyle = -1});
    addSetReward(sign, truck, right(-36, 6), 28.5f);
    // The test sees the old count, so the line to the left is left out for both trucks of the
    // first column. The increment belongs to each truck, whether a line is drawn or not.
    if (trucks++ >= 2)
      picture(inner, "CCE_PA_WildCard_Line.png", {x - sign->width() / 2 - 8.5f, y + 5}, {.anchor = {0.5f, 1}, .z = 1});

    Vec2 at{x - 112, y - 108};
    // Walks through the numbers in order and stops after three missing cards. With 0 and 2 in the
    // album it offers 1, 3 and 4; the later ones get their turn once those are had.
    for (int number = 0, shown = 0; number < fullSet && shown < 3; ++number) {
      const Card card{truck, number};
      if (CCEvent_getCardStatus(card)) continue;
      addChoice(card, at);
      at.x += 112.5f;
      ++shown;
    }
    // With 8 of 9 cards there is a single choice, at x - 112. The praise takes the room to its
    // right, where a second card would have been.
    if (cards == fullSet - 1) addPraise({x - 56, y - 108});
  }

  void addChoice(const Card& card, Vec2 at) {
    // Card numbers count from 0, the picture files from 1.
    Button* face = pushButton(list->inner(), format("CCE_PA_Card_%d.png", card.number + 1), at, {}, {},
                              {.scale = cardScale, .z = 1});
    drawCard(face, card);
    button(face,
           [=, this] {
             // A later tap overwrites the choice and moves the same two marks, so one card at most
             // is marked.
             chosen = card;
             shade->position = tick->position = at;
             // Until the first choice the button wears another picture, in step with its handler,
             // which does nothing by then.
             use->setPicture("JQ1_RE_CMNBtn1.png");
           },
           {0, 0});
  }

  void addPraise(Vec2 at) {
    MSSprite* sign = picture(list->inner(), "CCE_PA_WildCard_Box_3.png", at, {.anchor = {0, 0.5f}, .z = 1});
    text(sign, "Complete the set!", mid(5, 2), 27, {180, 27}, {.colour = CMNTextColor});
    sign->run(forever(sequence(moveBy(1, {6, 0}), moveBy(1, {-6, 0}))));
  }

  static constexpr float apart = 354, cardScale = 0.37f;
  CCEvent_PAPopup& album;
  ScrollView* list = nullptr;
  MSSprite *shade = nullptr, *tick = nullptr;
  SC9Sprite* use = nullptr;
  int trucks = 0;
  // Value-initialised, so its truck is 0 until a card is tapped.
  Card chosen{};
};

// What a wild card does, for who has none.
class CCEvent_WildCardConvert : public Popup {
 public:
  CCEvent_WildCardConvert() : Popup({.name = "CCEvent_WildCardConvert"}) {}

 private:
  void build() override {
    const Panel frame = panel(mainLayer, {568, 316}, {550, 600}, "Wild Card");
    slice(mainLayer, "JQ1_RE_CMNInnerPart1.png", {568, 393}, {472, 325});
    picture(mainLayer, "CCE_PA_Card_Wild_1.png", {429, 376}, {.scale = 0.4f});
    picture(mainLayer, "CMNEvent_HintArraw0.png", {544, 486}, {.rotation = 40});
    addCard(mainLayer, {1, 0}, {631, 378}, {.scale = 0.4f, .rotation = -11});
    addCard(mainLayer, {1, 1}, {717, 379}, {.scale = 0.4f, .rotation = 11});
    addCard(mainLayer, {1, 2}, {677, 381}, {.scale = 0.4f});
    text(mainLayer, "You can convert a Wild Card into any missing card you want!", {568, 175}, 32, {445, 105},
         {.colour = CMNTextColor});
    SC9Sprite* use = textButton(mainLayer, "JQ1_RE_CMNBtn2.png", {568, 75}, {255, 80}, "Use", 54, 3);
    // No conversion here: the tap floats a message up and leaves the popup open.
    button(use, [this] { floatUp(mainLayer, {568, 300}, "You don't have a Wild Card."); }, {0, 1});
    button(frame.cross, [this] { close(); });
  }
};

}  // namespace

void openWildCards(CCEvent_PAPopup& album) {
  // Decided at the moment of opening; the list popup does not look at the count again before it
  // converts.
  if (key::WildCardCount < 1)
    openPopup<CCEvent_WildCardConvert>(&album, 100, -1);
  else
    openPopup<CCEvent_WildCard>(&album, 100, -1, album);
}
