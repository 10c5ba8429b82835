#include <algorithm>

#include "bridge/host.h"
#include "core/app_keys.h"
#include "core/boosters.h"
#include "core/popup.h"
#include "core/progress.h"
#include "engine/chance.h"
#include "engine/store.h"
#include "hub/services.h"

[[gnu::weak]] void howToPlay(Popup*, int) {}
[[gnu::weak]] Node* openGift(Node* parent, int, int, const Gifts& gifts, const GiftLook&) {
  return payOut(parent, gifts);
}
[[gnu::weak]] Node* openCart(Node* parent, const Gifts& goods, int, int) { return payOut(parent, goods); }
[[gnu::weak]] Node* openThankYou(Node*, const std::string&, const std::string&) {
  demoClass::deliverPurchase();
  return nullptr;
}

[[gnu::weak]] Node* openRandomGift(Node* parent, int, int count, bool endsDownload) {
  if (endsDownload) {
    download.AutoDownloadWhichTruck = -1;
    store::set("AutoDownloadWhichTruck", -1);
  }
  Gifts boosters;
  for (int booster = 5000; booster <= 5009; ++booster)
    if (booster != 5008 && Common::getBoostUnlockLevel(booster) <= getReachLevelGlobal())
      boosters.push_back({booster, 1});
  chance::shuffle(boosters);
  boosters.resize(std::min(boosters.size(), size_t(count)));
  return payOut(parent, boosters);
}
