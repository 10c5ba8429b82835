#pragma once

#include <array>

#include "core/progress/level.h"
#include "core/ui/popup.h"
#include "engine/widgets.h"
#include "events/cards/collection.h"

// The album: a round button for each truck, with the state of its set.
class CCEvent_PAPopup : public Popup {
 public:
  CCEvent_PAPopup();
  void WildCardToConvertCardAction(const Card& into);  // uses up a wild card, and shows it
  void refresh(int truck);

 private:
  struct Spot {
    Button* button = nullptr;
    Node* state = nullptr;  // of its set, below the button
  };

  void build() override;
  void exit() override;
  bool takesPrize() override;
  void addWildCards();
  void addTokens();
  Label* addTotal(const char* icon, const char* caption, Vec2 at, float width,
                  std::vector<std::string> (*words)());  // which a tap on it tells
  void bringTokens();
  void addTrucks();
  void addTruck(int place, Vec2 at);
  void showWildCards();
  void showTotals();
  void showSet(int truck);
  void flyTo(int truck, Node* stage, Node* card);

  MSSprite* wildCards = nullptr;
  Label *wildCount = nullptr, *setCount = nullptr, *cardCount = nullptr;
  ProgressTimer* tokens = nullptr;
  ScrollView* strip = nullptr;
  std::array<Spot, TruckCount> spots;
};

// What it opens over itself.
void openTruckCards(CCEvent_PAPopup& album, int truck);
void openSetReward(CCEvent_PAPopup& album, int truck);
void openWildCards(CCEvent_PAPopup& album);  // without one: what they are
void openTokens(CCEvent_PAPopup& album);
