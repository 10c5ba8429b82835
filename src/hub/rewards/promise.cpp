/*
 * Stores lists of goods as text in settings, one per name, until they may be given. A list waits
 * either for the end of a video or for the moment its minutes start.
 */
#include "hub/rewards/promise.h"

#include <sstream>

#include "core/settings.h"
#include "engine/format.h"

namespace {

const Settings<std::string, const char*> promised{"Promised_%s"};
const std::string Minutes = "Minutes";

Gifts takePromise(const std::string& what) {
  Gifts goods;
  std::istringstream list(promised(what.c_str()).get());
  // Reads the pairs that promiseGift() wrote, such as "7 30 9 1 "; an empty text gives no goods.
  for (int code, amount; list >> code >> amount;) goods.push_back({goods::Code(code), amount});
  // Emptied on reading, so that a promise is not paid twice.
  promiseGift(what, {});
  return goods;
}

}  // namespace

void promiseGift(const std::string& video, const Gifts& goods) {
  std::string list;
  for (const auto& [code, amount] : goods) list += format("%d %d ", code, amount);
  promised(video.c_str()) = list;
}

bool keepGiftPromise(const std::string& video) {
  if (!take(video)) return false;
  const Gifts goods = takePromise(video);
  giveButMinutes(goods);
  // False also when the video ended but nothing had been promised.
  return !goods.empty();
}

void giveButMinutes(const Gifts& goods) {
  // Minutes still waiting are read first and written back with the new ones; storing only the new
  // would lose them.
  Gifts minutes = takePromise(Minutes);
  for (const Gift& gift : goods)
    if (lasts(gift.code))
      minutes.push_back(gift);
    else
      give(gift.code, gift.amount);
  promiseGift(Minutes, minutes);
}

void startMinutes() { give(takePromise(Minutes)); }
