/*
 * Keeps the stock of boosters, their endless minutes and the candy store, all driven by the table
 * of kinds. A number from a caller is first turned into an id by boosterId, then looked up with
 * kindOf, and the id is the key under which counts and minutes are saved. Stock changes go through
 * setCount, which holds the limits and marks the save as due. Endless time is split in two: the
 * start lies in a timer slot, the length in minutes under key::, and both must fit together for
 * infiniteBoosterLeft to be right.
 */
#include "core/goods/boosters.h"

#include <algorithm>

#include "core/account.h"
#include "core/app_keys.h"
#include "core/goods/timers.h"
#include "core/keys.h"
#include "events/kit/doors.h"
#include "hub/services.h"

using namespace booster;

namespace {

// New ones go to the end: the place is saved, too.
constexpr Booster kinds[] = {
    {ExtraCustomer, 1, 0, 0, "ExtraCustomer", "Boost_Candy.png", 1, 0, "More Customer", "Give you more customer", 90},
    {ExtraTime, 2, 0, 0, "ExtraTime", "Boost_Candy.png", 1, 0, "Extra Time", "Give you more seconds", 90},
    {ExtraChance, 3, 0, 0, "ExtraChance", "Boost_Candy.png", 1, 0, "Extra Chance",
     "Give you a second chance to make things right", 90},
    {InstaCook, 4, 22, slot::InfiniteInstaCook, "InstaCook", "Boost_InstaCook.png", 4, achievement::WithInstaCook,
     "Insta Cook", "Cook dish instantly", 150},
    {NoBurn, 5, 23, slot::InfiniteNoBurn, "NoBurn", "Boost_BurnProof.png", 2, achievement::WithNoBurn, "No Burn",
     "Food won't get overcooked anymore", 150},
    {DoubleCoin, 6, 24, slot::InfiniteDoubleCoin, "DoubleCoin", "Boost_DoubleCoin.png", 10, achievement::WithDoubleCoin,
     "Price Doubler", "Double the coins you earned for on level", 150},
    {InstaServe, 8, 0, 0, "InstaServe", "Boost_InstaServe.png", 14, achievement::WithInstaServe, "Insta Serve",
     "Serve all the waiting customers at once", 90},
    {MagicServe, 9, 0, 0, "MagicServe", "Boost_MagicDish.png", 8, achievement::WithMagicServe, "Magic Serve",
     "Serve any one customer", 90},
    {Candy, 10, 0, 0, "Candy", "Boost_Candy.png", 13, achievement::CandiesUsed, "Candy",
     "Use it to increase customer patience!"},
    {AutoServe, 7, 25, slot::InfiniteAutoServe, "AutoServe", "RZ1_Boost_AutoServe.png", 6, achievement::WithAutoServe,
     "Auto Serve", "Serve Order automatically", 150},
};

// Takes ids only and gives null for others. The pointer leads into the constant table, so it stays
// valid and placeOf can subtract from it.
const Booster* kindOf(int id) {
  const auto found = std::ranges::find(kinds, id, &Booster::id);
  return found == std::end(kinds) ? nullptr : found;
}

// Code 4 with the look "Big" gives "CafeBooster_Big_InstaCook.png"; a code without a name gives no
// picture.
std::string cafePicture(int code, const char* look) {
  const std::string name = rewardName(code);
  return name.empty() ? "" : std::string("CafeBooster_") + look + "_" + name + ".png";
}

// Candies above the store's room are lost: with level 2 the limit is 10, so 8 held and 5 added
// make 10. The lower limit comes last, so no count is saved below 0.
void setCount(int id, int count) {
  if (id == Candy) count = std::min(count, getCandyStorage());
  key::BoosterCount(id) = std::max(count, 0);
  saveDue.IsUpdateGDataBase = true;
}

}  // namespace

std::span<const Booster> allBoosters() { return kinds; }
const Booster* boosterOf(int indexOrId) { return kindOf(boosterId(indexOrId)); }
void noteBoosterStock() {
  // What is saved is the stock at this moment, not a number of uses.
  for (const Booster& each : kinds) key::LevelUsedBooster(each.id) = Common::getBoosterCount(each.id);
}

int boosterId(int indexOrId) {
  // An index or reward code of 0 means there is none. Without the test for more than 0, a 0 would
  // match the first row and turn into ExtraCustomer.
  for (const Booster& kind : kinds)
    if (indexOrId > 0 && (indexOrId == kind.index || indexOrId == kind.rewardCode)) return kind.id;
  return indexOrId;
}

namespace Common {

int getBoosterCount(int id) { return key::BoosterCount(id); }

void addBooster(int indexOrId, int count) {
  // Only 1 to 10 are translated. The codes 22 to 25 stand for endless minutes, not for stock, so
  // they are not turned into ids here.
  const int id = indexOrId <= 10 ? boosterId(indexOrId) : indexOrId;
  setCount(id, getBoosterCount(id) + count);
}

void decBooster(int indexOrId, int count) {
  const int id = indexOrId <= 10 ? boosterId(indexOrId) : indexOrId;
  const Booster* kind = kindOf(id);
  // With nothing in stock, the daily goal, the count and the events are left out, while the
  // achievements below still go up. A count above the stock ends at 0 through setCount.
  if (const int held = getBoosterCount(id); held >= 1) {
    incDailyChallangeValue(daily::BoostersUsed, 1);
    setCount(id, held - count);
    tellEvents(&EventDoor::booster, id);
  }
  raiseAchivment(achievement::PowerupsUsed);
  if (kind && kind->achievement) raiseAchivment(kind->achievement);
  saveDue.IsUpdateGDataBase = true;
}

int getBoostUnlockLevel(int id) {
  const Booster* kind = kindOf(id);
  return kind ? kind->unlockLevel : 25000;
}

std::string getBoosterImage(int id) {
  const Booster* kind = kindOf(id);
  return kind ? kind->picture : "";
}

}  // namespace Common

// ---- infinite boosters

void SET_INFBoosterTimer(int indexOrId, int minutes) { key::InfiniteTimerBooster(boosterId(indexOrId)) = minutes; }

void INC_INFBoosterTimer(int indexOrId, int minutes) { key::InfiniteTimerBooster(boosterId(indexOrId)) += minutes; }

int Get_INFBoosterTimer(int indexOrId) { return key::InfiniteTimerBooster(boosterId(indexOrId)); }

int Get_INFBoosterSaveTimeNum(int indexOrId) {
  const Booster* kind = boosterOf(indexOrId);
  return kind && kind->timer ? kind->timer : slot::InfiniteNoBurn;
}

void grantInfiniteBooster(int indexOrId, int minutes) {
  // While time is left, the start has to stay and only the length grows: 30 minutes, 10 of them
  // gone, plus 15 make 45 from the same start, so 35 are left. Otherwise the slot starts anew and
  // the old length is replaced.
  if (infiniteBoosterLeft(indexOrId) > 0) return INC_INFBoosterTimer(indexOrId, minutes);
  SaveTimeCommon(Get_INFBoosterSaveTimeNum(indexOrId));
  SET_INFBoosterTimer(indexOrId, minutes);
}

int infiniteBoosterLeft(int indexOrId) {
  const Booster* kind = boosterOf(indexOrId);
  if (!kind || !kind->timer) return 0;
  const int slot = kind->timer;
  const int left = timeLeft(slot, Get_INFBoosterTimer(indexOrId) * 60);
  // Asking has an effect: the first question after the time has run out also ends the clock.
  if (left == 0) endTimer(slot);
  return left;
}

bool hasBooster(int id) { return Common::getBoosterCount(id) > 0 || infiniteBoosterLeft(id) > 0; }

// ---- candy

int getHowManyTimeUpgradeCandyStorage() { return key::HCandyStorage; }
int getCandyStorage() { return getHowManyTimeUpgradeCandyStorage() * 5; }
// The price follows the present level: 50 diamonds for each, so 150 at level 3.
int getCandyUpgradeDiamond() { return getHowManyTimeUpgradeCandyStorage() * 50; }

// Candies already held are not cut when the level falls; the next setCount for them does that.
void INCCandyStorage(int levels) {
  key::HCandyStorage += levels;
  saveDue.IsUpdateGDataBase = true;
}
void DECCandyStorage(int levels) { INCCandyStorage(-levels); }

// ---- pictures

std::string rewardName(int code) {
  // Boosters are asked first, so their indexes and reward codes win over the goods below. A new
  // booster with an index of 11 would hide "Infinity".
  if (const Booster* kind = boosterOf(code)) return kind->word;
  switch (code) {
    case 11:
    case 2628:
    case 5010:
      return "Infinity";
    case 12:
    case 2627:
      return "Diamond";
    case 13:
    case 2626:
      return "Coin";
    default:
      return "";
  }
}

std::string getBoosterIMGBig(int code, bool big) { return cafePicture(code, big ? "BigWStroke" : "SmallWStroke"); }
std::string getBoosterImage_UI(int code, bool big) { return getBoosterIMGBig(code, big); }
std::string getBoosterImage_UINotStroke(int code, bool big) { return cafePicture(code, big ? "Big" : "Small"); }

namespace {
// AutoServe was there before the candies, as saved games know.
int placeOf(int id) {
  // In the table Candy stands at 8 and AutoServe at 9, in saved games the other way round. The
  // rest use their place in the table, and an unknown id gets 0.
  const Booster* kind = kindOf(id);
  return id == AutoServe ? 8 : id == Candy ? 9 : kind ? int(kind - kinds) : 0;
}
// Hands out the setting itself, not its value, so that giveNewBooster can write through it.
Setting<bool> given(int id) { return key::BoosterFreeCollect(placeOf(id)); }
}  // namespace

// Takes ids, not indexes: any index is below InstaCook and would count as given.
bool wasBoosterGiven(int id) { return id < InstaCook || given(id); }  // the first three are there from the start

void giveNewBooster(int id) {
  if (wasBoosterGiven(id)) return;
  given(id) = true;
  Common::addBooster(id, 3);
}

void giveFirstCandies() {
  const int room = getCandyStorage() - Common::getBoosterCount(Candy);
  // With room for 5 and 3 held, 2 are added. The clock starts even when none fit.
  Common::addBooster(Candy, std::clamp(room, 0, 5));
  SaveTimeCommon(slot::FreeCandy);
}

// Candy answers 0 here, though its saved place is 9.
int CMNGetBoosterFreeCollectSeq(int id) { return id == Candy ? 0 : placeOf(id); }
