/*
 * Keeps the books of the collection, without drawing anything. Cards are drawn at random or chosen
 * with a wild card, and both ways go through CCEvent_setCardStatus, which counts copies and new
 * cards. Spare copies pay into WaitingTokens; collectTokens moves these into the bar, whose
 * overflow becomes wild cards.
 */
#include "events/cards/collection.h"

#include <algorithm>

#include "core/progress/progress.h"
#include "core/progress/truck.h"
#include "core/tags.h"
#include "engine/chance.h"
#include "engine/this_run.h"
#include "events/kit/doors.h"
#include "events/services.h"

std::vector<Card> drawnCards;
const OfThisRun drawnCardsRun{drawnCards};

namespace {

constexpr int tokensForCopy = 15;

int popup() {
  // Cards not shown yet go first, even before the start screen.
  if (!drawnCards.empty()) return screens::YourCards;
  return key::CCEventStarted ? screens::CardAlbum : screens::CardsStart;
}

bool hasFullSet() { return waitingSet() > 0; }

// No button leads to the album: it comes by itself when there is something in it for the player.
int news() { return drawnCards.empty() && !hasFullSet() ? 0 : popup(); }

const ListEvent door{{.event = event::Cards, .waiting = hasFullSet, .popup = popup, .news = news}};

}  // namespace

std::vector<int> trucksInAlbum() {
  return {TruckSequence.begin(), TruckSequence.begin() + getTruckIndex(Common::getReachTruck()) + 1};
}

// ---- cards

bool CCEvent_getCardStatus(const Card& card) { return key::CardCopies(card.truck, card.number) > 0; }

void CCEvent_setCardStatus(const Card& card) {
  // Stands for the stored setting, not a number, so the += below changes what is kept.
  const auto copies = key::CardCopies(card.truck, card.number);
  if (copies > 0) {
    key::WaitingTokens += tokensForCopy;
  } else {
    key::NewCardsOfTruck(card.truck) += 1;
    key::IsNewCard(card.truck, card.number) = true;
  }
  copies += 1;
}

void CCEvent_GenerateRandomCard(int count) {
  const std::vector<int> trucks = trucksInAlbum();
  for (; count > 0; --count) {
    // Each draw is independent, so one call can bring the same card twice; the second then counts
    // as a copy.
    const Card card{chance::pick(trucks), chance::between(0, fullSet - 1)};
    drawnCards.push_back(card);
    CCEvent_setCardStatus(card);
  }
}

// ---- sets

int CCEvent_getTotalCardUnlockForTruck(int truck) {
  int cards = 0;
  for (int number = 0; number < fullSet; ++number) cards += CCEvent_getCardStatus({truck, number});
  return cards;
}

bool isSetWaiting(int truck) { return !key::IsSetDone(truck) && CCEvent_getTotalCardUnlockForTruck(truck) == fullSet; }

// Goes by the order of the album. 0 can mean none because trucks are numbered from 1.
int waitingSet() {
  const std::vector<int> trucks = trucksInAlbum();
  const auto found = std::ranges::find_if(trucks, isSetWaiting);
  return found == trucks.end() ? 0 : *found;
}

int CCEvent_getTotalSetDone() {
  return int(std::ranges::count_if(trucksInAlbum(), [](int truck) { return key::IsSetDone(truck).get(); }));
}

int CCEvent_getTotalCardUnlockForAllTruck() {
  int cards = 0;
  for (const int truck : trucksInAlbum()) cards += CCEvent_getTotalCardUnlockForTruck(truck);
  return cards;
}

// ---- wild cards

void CCEvent_INCWildCard(int count) { key::WildCardCount += count; }

void CCEvent_INCWildCardToken(int count) {
  // Keeps the bar below full: 90 tokens and 30 more leave 20 and bring one wild card.
  const int tokens = key::TokenCount + count;
  key::TokenCount = tokens % fullTokenBar;
  CCEvent_INCWildCard(tokens / fullTokenBar);
}

void collectTokens() {
  CCEvent_INCWildCardToken(key::WaitingTokens);
  // Emptied once paid in, or the next call would pay them again.
  key::WaitingTokens = 0;
}

bool useWildCard(const Card& instead) {
  if (key::WildCardCount < 1) return false;
  key::WildCardCount -= 1;
  CCEvent_setCardStatus(instead);
  return true;
}
