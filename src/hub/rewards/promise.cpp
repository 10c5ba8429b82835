#include "hub/rewards/promise.h"

#include <sstream>

#include "core/settings.h"

namespace {
const Setting<std::string> promised{"GiftToDouble"};
}

void promiseGift(const Gifts& goods) {
  std::string list;
  for (const auto& [code, amount] : goods) list += format("%d %d ", code, amount);
  promised = list;
}

bool keepGiftPromise() {
  if (!take(GiftVideo)) return false;
  Gifts goods;
  std::istringstream list(promised.get());
  for (Gift gift; list >> gift.code >> gift.amount;) goods.push_back(gift);
  give(goods);
  promised = "";
  return !goods.empty();
}
