/*
 * Keeps the list of packs, which of them were bought and handed out, and which one is on offer.
 * Each pack has two saved marks, its flag and its delivered mark; a flag without the other means
 * that goods are still owed. boughtStarterPack() settles such a debt and moves the offer on
 * through nextStarterPack(). When no pack is left, the delivered ones can be bought again.
 */
#include "hub/shop/starter_packs.h"

#include <algorithm>
#include <optional>

#include "bridge/state.h"
#include "core/goods/timers.h"
#include "core/settings.h"
#include "engine/chance.h"
#include "engine/format.h"
#include "hub/services.h"
#include "hub/shop/keys.h"

using namespace goods;

namespace {

const Setting<std::string> onOffer{"setStarterPackSeqNo"};
// With this in onOffer, getStarterPackID() looks at all packs that are not bought, not just at
// one.
const std::string none = "NO";

// A pack's flag stays up once it was bought: that keeps it from being offered again.
Setting<bool> flagOf(const StarterPack& pack) { return {productFlag(pack.offer.product)}; }
Setting<bool> deliveredOf(const StarterPack& pack) { return {format("StarterPackDelivered_%d", pack.offer.product)}; }

// Older saves know no such marks: there a pack was counted when it was handed out.
void markOldOnes() {
  const Setting<bool> done{"StarterPacksMarked"};
  if (done) return;
  done = true;
  for (const StarterPack& pack : starterPacks()) {
    const std::string flag = flagOf(pack).key;
    // The old count has the last part of the flag as its key: "a.b.pack" gives "pack". Without a
    // dot, npos + 1 wraps to 0 and the whole flag is the key.
    if (isBought(pack) && Setting<int>{flag.substr(flag.rfind('.') + 1)} > 0) deliveredOf(pack) = true;
  }
}

std::vector<const StarterPack*> notBought() {
  std::vector<const StarterPack*> packs;
  for (const StarterPack& pack : starterPacks())
    if (!isBought(pack)) packs.push_back(&pack);
  // Without the setting the order is from product 50 down to 28.
  if (!key::InAppOfferSequence) std::ranges::reverse(packs);
  return packs;
}

// What is paid for and not handed out yet stays so.
void offerAllAgain() {
  for (const StarterPack& pack : starterPacks())
    if (take(deliveredOf(pack))) takePurchase(flagOf(pack).key);
}

}  // namespace

const std::vector<StarterPack>& starterPacks() {
  // Static, because pointers and references to its packs are kept elsewhere. Both marks are keyed
  // by the product, so each number may occur once.
  static const std::vector<StarterPack> all = {
      {0, {28, "$ 0.29", {{Diamonds, 400}}}},
      {0, {29, "$ 0.29", {{Diamonds, 110}, {InstaServe, 2}, {DoubleCoin, 2}, {ExtraChance, 2}, {ExtraCustomer, 2}}}},
      {1, {47, "$ 3.99", {{Diamonds, 900}}}},
      {1, {48, "$ 3.99", {{Diamonds, 400}, {InstaServe, 3}, {NoBurn, 3}, {AutoServe, 3}, {ExtraCustomer, 3}}}},
      {2, {49, "$ 6.99", {{Diamonds, 1600}}}},
      {2,
       {50,
        "$ 6.99",
        {{Diamonds, 900},
         {MagicServe, 4},
         {DoubleCoin, 3},
         {InstaCook, 3},
         {AutoServe, 3},
         {ExtraTime, 4},
         {ExtraCustomer, 4}}}},
  };
  return all;
}

const StarterPack* findStarterPack(const std::string& flag) {
  const auto& all = starterPacks();
  const auto found = std::ranges::find(all, flag, [](const StarterPack& pack) { return flagOf(pack).key; });
  return found == all.end() ? nullptr : &*found;
}

bool isBought(const StarterPack& pack) { return flagOf(pack); }

std::optional<Gifts> boughtStarterPack() {
  // Has to come before the loop, which would otherwise hand out the packs of an old save a second
  // time.
  markOldOnes();
  for (const StarterPack& pack : starterPacks()) {
    // Hands out one pack per call, the first in the list that is owed; a delivered one counts
    // again only if it was paid for again.
    if (!isBought(pack) || (deliveredOf(pack) && !isPaidAgain(flagOf(pack).key))) continue;
    const auto goods = bought(pack.offer);
    if (!isBought(pack)) {  // else another one is due
      flagOf(pack) = true;
      deliveredOf(pack) = true;
    }
    // Comes after the marks are set: otherwise notBought() would still offer this pack, and after
    // the last one offerAllAgain() would miss its delivered mark.
    nextStarterPack();
    return goods;
  }
  return {};
}

// ---- the one on offer

void nextStarterPack() {
  setStarterPackSeqNo();
  SaveTimeCommon(starterPackSlot);
}

void setStarterPackSeqNo() {
  // Cleared first, since getStarterPackID(false) would return just the present pack and the offer
  // would not change.
  onOffer = none;
  const auto packs = getStarterPackID(false);
  onOffer = chance::pick(packs);
}

std::string getStarterPackSeqNo() { return onOffer; }

std::vector<std::string> getStarterPackID(bool asCodes) {
  std::vector<const StarterPack*> packs;
  if (onOffer == none) {
    packs = notBought();
    // Only the search for a new offer starts the round again; asking for codes changes nothing and
    // may give an empty list. Index 2 is product 47.
    if (packs.empty() && !asCodes) {
      constexpr size_t premium = 2;
      offerAllAgain();
      packs = {&starterPacks()[premium]};
    }
  } else if (!asCodes) {
    return {onOffer};
  } else if (const StarterPack* pack = findStarterPack(onOffer)) {
    packs = {pack};
  }
  std::vector<std::string> names;
  for (const StarterPack* pack : packs)
    names.push_back(asCodes ? std::to_string(pack->offer.product) : flagOf(*pack).key);
  return names;
}

std::string getStarterPackStringID(int code) {
  const auto& all = starterPacks();
  const auto found = std::ranges::find(all, code, [](const StarterPack& pack) { return pack.offer.product; });
  // An unknown code gets the flag of the last pack, product 50.
  return flagOf(found == all.end() ? all.back() : *found).key;
}
