#include "hub/rewards/promise.h"

#include <sstream>

#include "core/settings.h"
#include "engine/format.h"

namespace {
const Settings<std::string, const char*> promised{"Promised_%s"};
}

void promiseGift(const std::string& video, const Gifts& goods) {
  std::string list;
  for (const auto& [code, amount] : goods) list += format("%d %d ", code, amount);
  promised(video.c_str()) = list;
}

bool keepGiftPromise(const std::string& video) {
  if (!take(video)) return false;
  Gifts goods;
  std::istringstream list(promised(video.c_str()).get());
  for (int code, amount; list >> code >> amount;) goods.push_back({goods::Code(code), amount});
  give(goods);
  promiseGift(video, {});
  return !goods.empty();
}
