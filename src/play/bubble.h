#pragma once

#include <array>
#include <vector>

#include "core/ui/sprites.h"
#include "engine/node.h"
#include "engine/progress.h"
#include "play/customers.h"

class PATopPanel;

// A customer's place at the counter: the order, the patience, and what will be paid once all of it is served.
class CustPopup : public Node {
 public:
  enum State {
    Free,      // takes the next customer
    Arriving,  // still walking in
    Waiting,   // shows the order: the only state that takes dishes
    Served,    // has paid and leaves
    Lost       // leaves without paying
  };

  CustPopup(PATopPanel& panel, int slot) : panel(panel), slot(slot) {}
  void build() override;
  void update(float) override;

  void activatePopup(std::vector<int> order, float delay);  // seconds until the customer stands there
  void leaveServed(std::function<void()> walkOut);
  void ProgressOver();  // gives up

  State state = Free;
  int arrival = 0;              // counts up: who came first
  std::vector<int> orderItems;  // recipes still wanted

  bool wants(int recipe) const;
  void DeleteActivity(int recipe);
  Vec2 getServeItemPosition(int recipe) const;  // in the world; (0, 0) when it isn't shown

  // ---- patience, in percent
  static constexpr float LikeThreshold = 50;  // what a like takes
  float patience() const { return patienceBar->percent(); }
  void startProgress();
  void resetProgress();
  void INCProgressBy(float delta);  // negative: takes some away
  void PauseProgress() { patienceBar->stopActions(); }
  void candyAction();
  bool candyRefilling = false;
  Mood mood = Calm;

  // ---- pay, noted until the order is complete
  void IncEarnCoin(int coin);
  void IncEarnTips(int tips);
  int earnCoin = 0, earnTips = 0;
  int doubled = 0;  // what the booster added to the coins
  Vec2 takeLike();  // where the like flies from, in the world

  // ---- the mark of a timed event
  void showMark(int event = 0, int which = -1, const std::string& picture = {});  // 0: none
  int markOf = 0, mark = -1;  // the event, and which of its pictures

 private:
  void showItem();
  void ArrangeItem();
  void placeLikeMarker();
  void changeProgressTexture();

  PATopPanel& panel;
  const int slot;
  MSSprite* bubble = nullptr;
  SC9Sprite* angryGlow = nullptr;
  MSSprite *eventIconBack = nullptr, *eventIcon = nullptr;
  std::array<MSSprite*, 3> itemSprites{};
  MSSprite* barBack = nullptr;
  ProgressTimer* patienceBar = nullptr;
  MSSprite *likeMarker = nullptr, *candySprite = nullptr;
};
