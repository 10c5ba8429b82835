#pragma once

#include <span>
#include <string>

// Boosters by id. Many callers pass a short index instead: 1 to 10, or 22 to 25 for the infinite ones.
namespace booster {
enum {
  ExtraCustomer = 5000,
  ExtraTime,
  ExtraChance,
  InstaCook,
  NoBurn,
  DoubleCoin,
  InstaServe,
  MagicServe,
  Candy,
  AutoServe,  // a new one is 5011: 5010 stands for endless lives
};
inline constexpr int actingInLevel[] = {NoBurn, InstaCook, DoubleCoin, AutoServe};  // switched on when it starts
}  // namespace booster

// One of the list in boosters.cpp. What is in it is sold, saved, named and explained everywhere.
struct Booster {
  int id, index;               // 0: none, as of new ones: 11 and more are other goods
  int rewardCode, timer;       // of endless minutes, and their slot; 0: there are none
  const char *word, *picture;  // in the names of most pictures; and one that is called otherwise
  int unlockLevel;
  int achievement;  // for which each use counts; 0: none
  const char *name, *use;
  int price = 0;  // diamonds, in the shop; 0: not sold there
};
std::span<const Booster> allBoosters();
const Booster* boosterOf(int indexOrId);  // null: it is none
void noteBoosterStock();                  // for the report of what a level used up

int boosterId(int indexOrId);  // 7 and 25 -> 5009; other numbers stay

namespace Common {
void addBooster(int indexOrId, int count);
void decBooster(int indexOrId, int count);  // also counts towards goals and quests
int getBoosterCount(int id);                // ids only
int getBoostUnlockLevel(int id);            // 25000: never
std::string getBoosterImage(int id);
}  // namespace Common

// ---- what a booster that has just opened brings
void giveNewBooster(int id);  // three of it, once
bool wasBoosterGiven(int id);
void giveFirstCandies();  // five, as far as there is room; from now on their clock runs

// ---- infinite boosters: minutes counted from the start of the booster's timer slot
void SET_INFBoosterTimer(int indexOrId, int minutes);
void INC_INFBoosterTimer(int indexOrId, int minutes);
int Get_INFBoosterTimer(int indexOrId);
int Get_INFBoosterSaveTimeNum(int indexOrId);           // its timer slot
void grantInfiniteBooster(int indexOrId, int minutes);  // lengthens the running time or starts it
int infiniteBoosterLeft(int indexOrId);                 // seconds; 0: counted as usual
bool hasBooster(int id);                                // in stock, or infinite

// ---- the candy store: its level holds 5 candies each
int getCandyStorage();
int getHowManyTimeUpgradeCandyStorage();
int getCandyUpgradeDiamond();
void INCCandyStorage(int levels);
void DECCandyStorage(int levels);

// ---- pictures, by index, id or reward code; "" for others
std::string rewardName(int code);                  // "InstaCook", "Infinity", "Diamond", "Coin"
std::string getBoosterIMGBig(int code, bool big);  // outlined
std::string getBoosterImage_UI(int code, bool big);
std::string getBoosterImage_UINotStroke(int code, bool big);
int CMNGetBoosterFreeCollectSeq(int id);  // place among the free boosters of the first hints
