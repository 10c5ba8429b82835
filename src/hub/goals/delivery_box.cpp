/*
 * Counts the tickets that won levels bring for the four boxes. winTickets picks one box that isn't
 * full and adds 2 to 4 tickets to it; a full box gets none from wins until DeliveryBoxResetScore
 * empties it. Fullness is worked out from the count on each call and not stored.
 */
#include "hub/goals/delivery_box.h"

#include "core/events.h"
#include "core/settings.h"
#include "core/tags.h"
#include "engine/chance.h"
#include "events/kit/doors.h"
#include "events/kit/run.h"
#include "hub/services.h"

namespace {

const Settings<int, int> tickets{"DeliveryBox%dScore", anyCount};
constexpr int DBTargetScore[DeliveryBoxes] = {10, 15, 20, 30};

std::vector<int> boxes(bool full) {
  std::vector<int> found;
  for (int box = 1; box <= DeliveryBoxes; ++box)
    if (isDeliveryBoxFull(box) == full) found.push_back(box);
  return found;
}

std::vector<EventGain> winTickets(const Win&) {
  const std::vector<int> open = boxes(false);
  // With every box full, a win brings no tickets.
  if (open.empty()) return {};
  const int box = chance::pick(open), count = chance::between(2, 4);
  DeliveryBoxScoreINC(box, count);
  // The four card codes must follow one another from DeliveryCard: box 3 takes the third.
  return {{DBGetGiftImage(goods::DeliveryCard + box - 1), count}};
}

void activate() {
  if (mayBegin(event::DeliveryBox)) switchOn(event::DeliveryBox);
}

const ListEvent door{{.event = event::DeliveryBox,
                      .activate = activate,
                      .waiting = [] { return !boxes(true).empty(); },
                      .popup = [] { return screens::DeliveryBox; },
                      .won = winTickets}};

}  // namespace

int DeliveryBoxScoreGet(int box) { return tickets(box); }
void DeliveryBoxResetScore(int box) { tickets(box) = 0; }
// Boxes count from 1, the array from 0: box 4 reads DBTargetScore[3], 30 tickets.
int deliveryBoxTarget(int box) { return DBTargetScore[box - 1]; }
bool isDeliveryBoxFull(int box) { return DeliveryBoxScoreGet(box) >= deliveryBoxTarget(box); }

void DeliveryBoxScoreINC(int box, int amount) {
  if (box < 1 || box > DeliveryBoxes) return;
  const int count = tickets(box), target = deliveryBoxTarget(box);
  tickets(box) = count > target ? target : count + amount;
}
