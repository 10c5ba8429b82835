/*
 * Gives out gifts without showing them. The gift, random gift and cart functions all end in
 * payOut, which credits the goods and tells a popup parent about it; the thank-you only notes the
 * product in the store. These functions return null, since no node is made. showTeamMSG is apart
 * from this and puts a short note on its owner.
 */
#include "core/rewards.h"
#include "core/boosters.h"
#include "core/popup.h"
#include "core/progress.h"
#include "core/text.h"
#include "engine/chance.h"
#include "engine/store.h"
#include "hub/services.h"
#include "social/services.h"

// Until the gift box and the cart are built, they credit at once what they would show.
#define STANDIN [[gnu::weak]]

namespace {
Node* payOut(Node* parent, const Gifts& gifts) {
  // Codes and amounts are paired by place and the shorter list decides: three codes with two
  // amounts pay two gifts.
  for (size_t i = 0; i < gifts.codes.size() && i < gifts.amounts.size(); ++i)
    DBAddGiftsWithoutEffect(gifts.codes[i], gifts.amounts[i]);
  // received() is run as an action of the popup instead of being called here. A parent that is
  // null or no Popup isn't told.
  if (auto* popup = dynamic_cast<Popup*>(parent)) popup->run(call([popup] { popup->received(); }));
  return nullptr;
}
}  // namespace

STANDIN Node* openGift(Node* parent, int, int, const Gifts& gifts, const GiftLook&) { return payOut(parent, gifts); }
STANDIN Node* openCart(Node* parent, const Gifts& goods, int, int) { return payOut(parent, goods); }
STANDIN Node* openThankYou(Node*, const std::string&, const std::string& product) {
  store::set(product, true);
  return nullptr;
}

STANDIN Node* openRandomGift(Node* parent, int, int count, bool endsDownload) {
  if (endsDownload) {
    // Memory and store are reset together, so that a restart doesn't bring the old truck back.
    download.AutoDownloadWhichTruck = -1;
    store::set("AutoDownloadWhichTruck", -1);
  }
  std::vector<int> unlocked;
  for (int booster = 5000; booster <= 5009; ++booster)
    if (booster != 5008 && Common::getBoostUnlockLevel(booster) <= getReachLevelGlobal()) unlocked.push_back(booster);
  chance::shuffle(unlocked);
  // Cutting the shuffled list gives different boosters, one of each: four unlocked and a count of
  // 3 pay three, two unlocked pay both.
  unlocked.resize(std::min(unlocked.size(), size_t(count)));
  return payOut(parent, {unlocked, std::vector<int>(unlocked.size(), 1)});
}

STANDIN void showTeamMSG(Node* owner, const std::string& words, Vec2 position) {
  constexpr int note = 1515151515;
  // The last note goes first, found by its tag, so quick repeats don't pile up.
  owner->removeChild(note);
  auto* panel = owner->add<SC9Sprite>(100000, note, "BoosterUnlockBackPanel.png");
  panel->position = position;
  text(panel, words, mid(), 30, panel->size());
  panel->run(sequence(wait(2), removeSelf()));
}
