#pragma once

#include <array>
#include <functional>
#include <string>
#include <vector>

#include "play/customers.h"

class BoostTopPanel;
class CustPopup;
class Flyers;
class KitchenLayer;
class MSSprite;
class TopBar;
class Walkthrough;

enum FailReason { OutOfTime, OutOfCustomers, RuleBroken };  // in GLV

// Runs the level of every truck: customers, pay, target and limit, and the end of the level.
// A kitchen adds one while it is built, then the booster panel:
//
//   topPanel = add<PATopPanel>(9, playtag::topPanel);
//   add<BoostTopPanel>(100, playtag::boosterPanel);
class PATopPanel : public Layer {
 public:
  void build() override;

  // ---- the way into the level
  void StartView();           // asks the kitchen for its opening hint
  void PAHintOverCallback();  // a kitchen's hint is over, or none was due: boosters' hints, then the customers
  bool hintStarted = false;   // by the kitchen: the next hint's first step comes at once
  void StartCustEntry();      // customers and clock start, or go on after a hint

  // ---- serving
  bool ServeCustomer(MSSprite* dish);           // false: nobody waits for it
  void addAutoServePlateList(MSSprite* plate);  // for the booster that serves by itself
  void removeCustomer(int slot);                // leaves without having paid
  void changeMood(int slot, Mood mood);

  // ---- customers of a lesson
  void callGenerateCustDirect(int slot);  // the next one stands there at once
  void skipToOrder(int dish);             // who comes next wants that dish, if anybody still does
  Vec2 getPopupPOS(int slot) const;       // where that customer's order shows
  void DecCustPogressBy(int slot, float delta);
  void PauseCustPogress(int slot);
  void startCustProgressAftrerHint();
  void ComboHintOverCAll();  // the combo runs down

  // ---- rules and boosters
  void SpecialTargetFail(Vec2 at);           // burnt or thrown away, at a point of the world
  bool explainBurning(int cooker, Vec2 at);  // false: not now. Until what is in it is thrown away, nothing else answers
  void endBurnHint();
  void useBooster(int booster);

  // ---- pause. What starts while the area is paused runs.
  void PauseAllActivity(bool keepCharacters = false);
  void ResumeAllActivity();
  void HideServeDish();
  void ResumeAfterExtraChance();  // the second chance has raised the limit

  // ---- how the level stands
  int earnedCoins = 0, earnedTips = 0, earnedComboCoins = 0;
  int maxCombo = 1, dishesServed = 0;
  int goalProgress = 0, targetValue = 0;  // of the target: coins, likes or dishes
  int limitUsed = 0, limitTotal = 0;      // customers, or seconds
  Vec2 getTargetPosition() const;         // of the target's icon, in the world

  const CustPopup& customer(int slot) const { return *customerSlots[slot]; }
  std::vector<int> wantedDishes() const;  // of the waiting customers, who came first first

 private:
  KitchenLayer* kitchen() const;
  BoostTopPanel* boosters() const;
  bool hasScreenOpen() const;

  // goals.cpp
  void countLater(float seconds, int amount, std::function<void()> arrived);  // the level doesn't end before
  void updateTargetLbl(bool pulse);
  void startClock();
  void tick();
  void closeKitchen();  // the time is up, or the target of a timed level is reached
  bool decided() const { return timeUp || allCustomersFinished; }  // though the end screen isn't there yet
  void checkLevelDoneIn(float seconds);
  void checkLevelDone();
  void writeResult(int failReason, bool ruleBroken = false);
  void LevelDone();

  // arrivals.cpp
  void markCustomers();
  void mark(CustPopup& customer, int order);
  void customerTick();
  void bringCustomer(int slot, bool atOnce);
  int getEmptySpace() const;  // -1: none

  // serving.cpp
  std::vector<int> waiting() const;                    // slots, the least patient customer first
  bool serveDish(int slot, int recipe, bool audible);  // true: that was the last one
  void orderComplete(int slot);
  void IncreaseCustomerCount();
  void checkForAutoServePlate();
  void serveByMagic(const std::vector<int>& slots, int booster);
  void calmWithCandy();

  // pay.cpp
  void CoinCollect(Vec2 from, int coins, int tips);
  void DishCollect(Vec2 from);  // from a point of the world, like the next
  void addCombo(Vec2 at, bool audible);

  // rules.cpp
  Walkthrough* addHint();
  void showFault(Vec2 at, std::function<void()> then);
  void failOverLostCustomer(int slot);

  TopBar* bar = nullptr;
  Flyers* flyers = nullptr;
  CustomerLayer* customerLayer = nullptr;
  std::array<CustPopup*, 4> customerSlots{};
  std::array<int, 4> slotOrder{};  // in which free slots are taken: the middle ones first

  static constexpr int LastCall = 5;  // seconds to the end: nobody comes later
  bool isCustReady = false;           // the schedule allows the next customer
  int nextOrderIndex = 0, customersSpawned = 0, customersFinished = 0;
  bool allCustomersFinished = false, timeUp = false, targetReached = false;
  int countsDue = 0, amountDue = 0;  // coins, dishes and likes on their way to the target
  int comboCount = 0;
  struct EventMark {
    int event;
    std::vector<std::string> pictures;
    bool everybody;
    std::vector<int> orders;  // whose customers still carry one
  };
  std::vector<EventMark> eventMarks;
  std::vector<MSSprite*> autoServePlates;
  int tickSoundId = 0;
};

extern int LevelPlaySecondsCount;  // that the level has run

int customersIn(int seconds, int truck, int level);  // who can come, as the plan stands
