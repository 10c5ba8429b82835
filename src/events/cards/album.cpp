/*
 * Builds the album screen: the wild card counter and the token bar, two totals, and a strip with a
 * button for each truck. build puts them up in order and ends with bringTokens, which needs the
 * bar and the counter to be there. The strip's spots pair a truck's button with the node that
 * shows the state of its set. Counts are kept in the settings, not here, so refresh can draw the
 * totals and one truck anew from them after a prize or a changed wild card.
 */
#include "events/cards/album.h"

#include "bridge/host.h"
#include "core/analytics.h"
#include "core/events.h"
#include "core/progress/progress.h"
#include "core/progress/truck.h"
#include "core/tags.h"
#include "engine/format.h"
#include "events/cards/drawing.h"
#include "events/services.h"
#include "hub/services.h"

CCEvent_PAPopup::CCEvent_PAPopup()
    : Popup({.name = "CCEvent_PAPopup",
             .event = "EV_CardColl_Playarea",
             .path = "Events:CardColl:Playarea",
             .tellsHub = true}) {}

void CCEvent_PAPopup::build() {
  loadAllEventTexturePack();
  const Panel frame = panel(mainLayer, {568, 316}, {960, 616}, "Collection");
  addWildCards();
  addTokens();
  // The numbers have to stand at the odd places of the list, because explain colours those red.
  // The lambda captures nothing, as addTotal takes a plain function pointer.
  setCount = addTotal("CCE_PA_SetIcon.png", "Sets", {750, 522}, 135, [] {
    return std::vector<std::string>{"You completed",
                                    format(" %d", CCEvent_getTotalSetDone()),
                                    " set out of",
                                    format(" %d", TruckCount),
                                    " total sets. You unlocked",
                                    format(" %d", int(trucksInAlbum().size())),
                                    " sets."};
  });
  cardCount = addTotal("CCE_PA_CardIcon.png", "Cards", {947, 522}, 155, [] {
    return std::vector<std::string>{"You collected", format(" %d", CCEvent_getTotalCardUnlockForAllTruck()),
                                    " cards out of", format(" %d", fullSet * TruckCount), " total cards."};
  });
  showTotals();
  addTrucks();
  infoButton(this, mainLayer, {130, 581}, event::Cards);
  button(frame.cross, [this] { close(); }, {0.1f});
  bringTokens();
}

// ---- at the top

void CCEvent_PAPopup::addWildCards() {
  wildCards = picture(mainLayer, "CCE_PA_WildCardBTNBack.png", {175, 523}, {.z = 1});
  picture(wildCards, "CCE_PA_WildCardBTNIcon.png", mid());
  MSSprite* counter = picture(wildCards, "CCE_PA_Counter.png", {-14, 12, 1, 0}, {.scale = 0.9f});
  wildCount = text(counter, "", mid(0, 1), 27, {27, 27}, {.outline = {178, 19, 24}, .width = 2});
  showWildCards();
  button(wildCards, [this] { openWildCards(*this); });
}

void CCEvent_PAPopup::showWildCards() { wildCount->setText(format("%d", key::WildCardCount.get())); }

void CCEvent_PAPopup::addTokens() {
  MSSprite* back = picture(mainLayer, "CCE_PA_TockenProgressPopup.png", {428, 523});
  tokens = addTokenBar(back, mid(), key::TokenCount, fullTokenBar);
  picture(back, "CCE_PA_TockenProgressIcon.png", left(43, -1));
  picture(back, "CCE_PA_WildCardBTNIcon.png", left(357));
  button(back, [this] { openTokens(*this); });
}

Label* CCEvent_PAPopup::addTotal(const char* icon, const char* caption, Vec2 at, float width,
                                 std::vector<std::string> (*words)()) {
  SC9Sprite* back = slice(mainLayer, "CCE_PA_SetBack.png", at, {width, 50}, {.z = 5});
  MSSprite* image = picture(back, icon, left(2));
  text(back, caption, top(14, 6), 22, {85, 22}, {.colour = CMNTextColor});
  // words is called at the tap, not while building, so the bubble tells the counts of that moment.
  button(back, [=, this] { explain(mainLayer, image, words()); });
  return text(back, "", mid(14), 29, {width - 44, 29}, {.colour = CMNTextColor});
}

// Needs both labels, so it runs after the two addTotal calls. The first number looks only at
// trucks reached so far, the second at every truck: with two trucks reached, holding 9 and 4
// cards, the card label starts with 13.
void CCEvent_PAPopup::showTotals() {
  setCount->setText(format("%d/%d", CCEvent_getTotalSetDone(), TruckCount));
  cardCount->setText(format("%d/%d", CCEvent_getTotalCardUnlockForAllTruck(), fullSet * TruckCount));
}

// What double cards brought comes into the bar. The full ones leave it as wild cards.
void CCEvent_PAPopup::bringTokens() {
  // Both are read before collectTokens changes the settings. With 90 tokens in the bar and 30
  // waiting, all is 120: the bar counts from 90 to 100, a wild card jumps to its counter, and the
  // bar counts again from 0 to 20. With 250 in all there are two new wild cards, but still one
  // picture that jumps.
  const int before = key::TokenCount, wildBefore = key::WildCardCount;
  const int all = before + key::WaitingTokens;
  if (all == before) return;
  collectTokens();
  const int now = key::TokenCount;
  auto* label = tokens->child<Label>("Label");
  const auto countTo = [=, this](int from, int to) {
    constexpr int steps = 20;
    // Twenty texts within half a second, as long as the bar moves. The division drops fractions,
    // yet the last step lands exactly on the goal: from 0 to 30 the label reads 1, 3, 4 and so on
    // up to 30.
    for (int step = 1; step <= steps; ++step)
      label->run(sequence(wait(0.025f * float(step)), call([=] {
                            label->setText(format("%d/%d", from + (to - from) * step / steps, fullTokenBar));
                          })));
    // The token number serves as a percentage only because a full bar is 100 tokens.
    tokens->run(progressTo(0.5f, float(to)));
  };
  const bool isFull = all >= fullTokenBar;
  mainLayer->run(sequence(wait(0.4f), call([=] { countTo(before, isFull ? fullTokenBar : now); })));
  if (!isFull) return;
  // The setting already holds the new wild cards; the label keeps the old number until the picture
  // lands.
  wildCount->setText(format("%d", wildBefore));
  run(sequence(wait(1.4f), call([=, this] {
                 MSSprite* card = picture(this, "CCE_PA_Card_Wild_1.png", {585, 527}, {.scale = 0.15f, .z = 15});
                 card->run(sequence(jumpTo(1, wildCards->position, 50), call([=, this] {
                                      showWildCards();
                                      countTo(0, now);
                                    }),
                                    removeSelf()));
               })));
}

// ---- the trucks, in two rows

void CCEvent_PAPopup::addTrucks() {
  constexpr float apart = 201;
  SC9Sprite* frame = slice(mainLayer, "JQ1_RE_CMNInnerPart1.png", {567, 254}, {912, 449});
  strip = frame->add<ScrollView>(0, -1, Size{902, 439}, false);
  strip->position = {5, 5};
  // Two trucks share a column, and the + 1 gives an odd last truck a column of its own.
  strip->setInnerSize({100 + apart * float((TruckCount + 1) / 2), strip->height()});
  for (int place = 0; place < TruckCount; ++place) {
    // Even places go to the upper row, odd ones to the lower: place 5 is in column 2, at x = 103 +
    // 2 * 201 = 505, below place 4.
    const float x = 103 + apart * float(place / 2), y = strip->height() / 2 + (place % 2 ? -81 : 138);
    addTruck(place, {x, y});
  }
  if (const int truck = waitingSet()) strip->show(*spots[getTruckIndex(truck)].button);
}

void CCEvent_PAPopup::addTruck(int place, Vec2 at) {
  const int truck = TruckSequence[place];
  // trucksInAlbum is the beginning of TruckSequence, so comparing the place with its length is
  // enough. Open trucks go through looks 1 to 6 and start again, place 6 having look 1; look 7 is
  // for locked ones.
  const bool isLocked = place >= int(trucksInAlbum().size());
  const int look = isLocked ? 7 : place % 6 + 1;
  Button* round = pushButton(strip->inner(), format("CCE_PA_TruckRound%d.png", look), at, {}, {}, {.z = 1});
  // Has to be stored before showSet, which finds the button through spots.
  spots[place].button = round;
  if (!isLocked) addFood(round, {truck, 0}, mid(0, 5), 105);
  MSSprite* sign = picture(round, format("CCE_PA_TruckRound%d_1.png", look), bottom(0, 16));
  text(sign, Common::getTruckName(truck), mid(0, 2), 28, {115, 28}, {.buttonStyle = -1});
  if (!isLocked) {
    showSet(truck);
    return button(round, [=, this] { openTruckCards(*this, truck); });
  }
  const int opensAt = getLevelNumPref(truck) + 1;
  MSSprite* plate = picture(round, "CCE_PA_TruckUnlockAtIMG.png", bottom(0, -34));
  text(plate, format("%s %d", MultiLanguage("Unlocks at Level").c_str(), opensAt), mid(0, 2), 28, {180, 28},
       {.colour = {168, 91, 62}});
  button(round, [=, this] {
    floatUp(strip->inner(), at - Vec2{0, 20},
            format("%s %d %s", MultiLanguage("Reach Level").c_str(), opensAt,
                   MultiLanguage("to unlock this set!").c_str()));
  });
}

void CCEvent_PAPopup::refresh(int truck) {
  showTotals();
  showSet(truck);
}

// Throws away the old state node and builds a new one, so it can be called as often as the set
// changes. The button itself stays, and with it its tap.
void CCEvent_PAPopup::showSet(int truck) {
  Spot& spot = spots[getTruckIndex(truck)];
  if (spot.state) spot.state->remove();
  spot.state = spot.button->add(1);
  Node* state = spot.state;
  state->position = bottom().on(*spot.button);

  const int cards = CCEvent_getTotalCardUnlockForTruck(truck);
  // Asked before the number of cards, because a claimed set is still full: the other way round,
  // its reward could be opened again.
  if (key::IsSetDone(truck)) {
    picture(state, "CCE_PA_TruckRightMark.png", {-63, -34});
    text(state, "Completed!", {-44, -34}, 25, {125, 25},
         {.colour = {14, 147, 47}, .anchor = {0, 0.5f}, .align = Align::Left});
  } else if (cards == fullSet) {
    Button* claim = pushButton(state, "CCE_PA_TruckCollectBTN.png", {0, -38});
    text(claim, "Open", mid(0, 4), 30, {100, 30}, {.buttonStyle = -1});
    claim->run(forever(sequence(scaleTo(0.7f, 0.9f), scaleTo(0.7f, 1))));
    button(claim, [=, this] { openSetReward(*this, truck); });
  } else {
    MSSprite* back = picture(state, "CCE_PA_TruckProgressBack.png", {-16, -34});
    // Whole per cent: 4 of 9 cards give 44.
    fillBar(back, "CCE_PA_TruckProgress.png")->setPercent(float(100 * cards / fullSet));
    text(back, format("%d/%d", cards, fullSet), mid(0, 2), 22, {85, 22}, {.buttonStyle = -1});
    addSetReward(back, truck, right(10, 4));
  }
  // Independent of the three states above: a finished set can have new cards to look at too.
  if (const int fresh = key::NewCardsOfTruck(truck); fresh > 0) {
    // Measured from the state node at the middle of the button's lower edge, which puts the
    // counter near the upper right corner.
    MSSprite* counter =
        picture(state, "CCE_PA_Counter.png", {spot.button->width() / 2 - 24, spot.button->height() - 22});
    text(counter, format("%d", fresh), mid(0, 1), 27, {27, 27}, {.outline = {178, 19, 24}, .width = 2});
  }
}

// Opens the first full set whose reward is unclaimed. The truck number turns into the answer, 0
// meaning that there was nothing to take.
bool CCEvent_PAPopup::takesPrize() {
  const int truck = waitingSet();
  if (truck) openSetReward(*this, truck);
  return truck;
}

void CCEvent_PAPopup::exit() {
  // Without a start time there is no duration to report; leaving goes on either way.
  if (isPopupStartTimeSet()) {
    const int bucket = getTimeBucket(float(getPopuptime()));
    demoClass::sendGameAnalytics(format("Events:CardColl:TimeBuckets:PA_PlayTime_%d", bucket), 0);
    demoClass::sendTruckDataStar(format("EV_CardColl_TB_PA_PT_%d", bucket), 0);
  }
  Popup::exit();
}

namespace {
// Ties this popup to the screen number that the event's popup() gives back.
const ListPopup<CCEvent_PAPopup> listed{screens::CardAlbum};
}
