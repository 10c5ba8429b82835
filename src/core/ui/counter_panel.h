#pragma once

#include <string>
#include <vector>

#include "engine/node.h"

class Label;
class MSSprite;
class ParticleSystem;
class SC9Sprite;
class Skeleton;

// The counters that a popup lays over itself while goods arrive or are paid: coins and diamonds, and on demand the
// boosters at the side and the lives. Effects find it by its name, "CommonCDPanel".
class CommonCDPanel : public Layer {
 public:
  void build() override;
  void createBoostPanel();
  void createHeartPanel();

  void SetGlobalZorder();  // above everything, and back
  void SetLabelZorder();
  void setCoinPos(Vec2 at);
  void setDiamondPos(Vec2 at);
  void ShowCoin();
  void HideCoin();
  void ShowDiamond();
  void HideDiamond();

  // Where icons fly to, in the world; (0, 0) for a part that isn't there.
  Vec2 getCoinEndPosi() const;
  Vec2 getDiamondEndPosi() const;
  Vec2 getHeartEndPosi() const;
  Vec2 getBoosterPOS(int indexOrId) const;

  void holdBack(int coins, int diamonds);  // credited, but shown only when their icons arrive
  static constexpr int all = 1 << 30;
  void CoinAddAction(int held = all);  // an icon has arrived, with so much of what is held back
  void DiamondAddAction(int held = all);
  void HeartAddAction();
  void BoostAddAction(int diamonds);
  void CoinDoubleAction(int amount);  // credits, and counts up to it
  void showStock();  // before boosters are credited whose icons will fly here: others may have come meanwhile
  void UpdateLabel(int indexOrId);
  void InfiniteBoostTimerCheck();

  // Seconds until the move begins to show; 0 when there is nothing to move.
  float SidePanelEnter();
  float SidePanelOut();
  float CharacterEnter();
  float CharacterOut();
  void setCharacterShow(bool show) { characterShown = show; }

  void HeartPanelEntry();
  void HeartPanelExit();
  void setHeartPanelScale(float scale);
  void HeartTextChange();

 private:
  struct Counter {
    MSSprite *back = nullptr, *icon = nullptr;
    Label* label = nullptr;
    int held = 0;
    MSSprite *glow1 = nullptr, *glow2 = nullptr;
    ParticleSystem *sparkle1 = nullptr, *sparkle2 = nullptr;
  };
  struct BoosterRow {
    MSSprite* icon = nullptr;
    SC9Sprite* tag = nullptr;
    Label *time = nullptr, *count = nullptr;
    ParticleSystem* sparkle = nullptr;
  };
  struct Style;

  Counter counter(Vec2 at, const Style& style);
  void follow(Counter& counter, int (*balance)());
  const BoosterRow* row(int indexOrId) const;
  static void twinkle(const Counter& counter, Scale usual = 1, Scale small = 0.8f);
  static void pulse(const Counter& counter, Scale usual = 1, Scale small = 0.8f);  // and it glows

  Counter coins, diamonds, hearts;
  std::vector<BoosterRow> boosters;
  SC9Sprite* sidePanel = nullptr;
  Label* heartCount = nullptr;
  Skeleton* character = nullptr;
  bool characterShown = true;
  float heartPanelScale = 1;
};
