/*
 * Pays prizes, adds up gifts and measures a score against a bar of boxes. The bar needs rising
 * targets and a mark for each.
 */
#include "events/kit/prizes.h"

#include <algorithm>

#include "core/tags.h"
#include "events/services.h"

void addCards(const Prize& prize) {
  if (prize.cards) CCEvent_GenerateRandomCard(prize.cards);
  if (prize.tokens) CCEvent_INCWildCardToken(prize.tokens);
  if (prize.wildCards) CCEvent_INCWildCard(prize.wildCards);
}

void award(Node* popup, const Prize& prize, const GiftLook& look) {
  addCards(prize);
  openGift(popup, 1000, screens::Gift, prize.gifts, look);
}

void add(Gifts& sum, const Gifts& more) {
  for (const Gift& gift : more) {
    // `sum` must be sorted by code; a new code goes in at its place with 0, which keeps it so.
    // `more` may have any order.
    auto place = std::ranges::lower_bound(sum, gift.code, {}, &Gift::code);
    if (place == sum.end() || place->code != gift.code) place = sum.insert(place, {gift.code, 0});
    place->amount += gift.amount;
  }
}

float PrizeBar::percent(int score) const {
  float from = 0, mark = 0;
  for (size_t box = 0; box < targets.size(); ++box) {
    const float to = float(targets[box]);
    // With targets 10 and 30 at marks 20 and 60, a score of 15 is a quarter of the way: 20 + 0.25
    // * 40 = 30.
    if (float(score) < to) return mark + (float(score) - from) / (to - from) * (marks[box] - mark);
    from = to;
    mark = marks[box];
  }
  return mark;
}

int PrizeBar::waiting(int score) const {
  for (size_t box = 0; box < targets.size(); ++box)
    if (score >= targets[box] && !collected(int(box))) return int(box);
  return -1;
}

// At the last target every box is open, so only uncollected ones can be waiting. Needs at least
// one target.
bool PrizeBar::empty() const { return waiting(targets.back()) < 0; }

void PrizeBar::reset() const {
  for (size_t box = 0; box < targets.size(); ++box) collected(int(box)) = false;
}
