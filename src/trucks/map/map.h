#pragma once

#include <vector>

#include "core/ui/hints.h"
#include "core/ui/sprites.h"
#include "hub/services.h"
#include "trucks/map/data.h"

class Label;
class ParticleSystem;

// The map of a truck: a road of numbered levels over several pages, closed by gates that open with the keys of the
// levels before them; the last one leads to the next truck.
class LevelScreen : public Layer, public HubMap {
 public:
  explicit LevelScreen(const MapData& map);
  ~LevelScreen() override;
  void build() override;

  int truck() const override { return map.truck; }
  int StationBreak() const override { return gateLevel; }
  bool FindLatestLevel() override;
  Vec2 getLevelThumbPOS(int level) const override;

  // Brings a level (-1: the one to play next) to the focus. With `pickExtraShift` finished levels count too.
  void AutoScroll(int level, bool pickExtraShift, bool animate);
  void AutoOpenBox();  // opens the gate without a tap

 private:
  struct Slot {  // of the road, from 0
    MSSprite* thumb;
    Label* number;
    MSSprite* key;
    ParticleSystem* sparkle;
  };
  enum class Opening { Tap, KeyFlight, Auto };
  enum GatePart { Box = 206, Inside, Lid, Board, Count };  // tags on its thumbnail; the count lies on the board

  // ---- the map (map.cpp)
  void createMap();
  void placeScenery();
  void placeSigns();
  void placeMarker(int slot);  // -1: off the map
  void setWhichLevel(bool pickExtraShift);
  void chooseShift();  // of current.WhichLevel
  float clampScroll(float x, float store = 50) const;
  float scrollTo(int slot, float x) const;
  void openWaitingPopups();

  // ---- thumbnails (levels.cpp)
  void findGate();
  int slotsToBuild() const;
  Slot buildSlot(int slot);
  void showProgress(int slot);  // its picture, number and key by what the player has done
  void hideKey(Slot& slot);

  // ---- keys and gates (gates.cpp)
  int keysNeeded() const;
  bool keysComplete() const;
  bool gateWaits() const;  // for the player's tap
  bool opensNow() const;   // just now complete
  bool isLastGate() const;
  void buildGate(int slot);
  void showKeyCount(int keys);
  void bounceGate();
  void startKeyFlight();
  void showKeyLevel();
  void flyKey(Vec2 to, bool far);
  void keyArrived(bool far);
  void follow(int slot, float seconds);  // brings a slot to the middle
  void openGate(Opening how);
  void gateOpened(Opening how);
  bool unlockNextTruck();  // false: it was open already
  void createTruck();
  void revealLevels();

  // ---- touches (touches.cpp)
  bool onTouchesBegan(const Touch& touch) override;
  void onTouchesMoved(const Touch& touch) override;
  void onTouchesEnded(const Touch& touch) override;
  bool isDrag(const Touch& touch) const;
  void springBack();
  bool tapSign(Vec2 point);
  bool tapUpgrade(Vec2 point);
  bool tapLevel(Vec2 point);
  void tapGate();
  void goToNextTruck();

  const MapData& map;
  Layer* mapLayer = nullptr;  // scrolls; while it runs any action, touches are ignored
  float groundWidth = 0;

  MSSprite *upgradeButton = nullptr, *nextSign = nullptr, *previousSign = nullptr;
  MSSprite* glow = nullptr;
  std::vector<MSSprite*> rays;

  std::vector<Slot> slots;
  int gateLevel = -1;   // the last level before the closed gate, which stands on the slot behind it
  int shownLevels = 0;  // with the gate
  int keyLevel = 0;     // of the key that flies as the map opens; 0: none
  float keyTime = 0;    // that it takes
  bool autoOpenAllowed = true, choosesLevel = true;
  bool awaitsGift = false;  // until it is there, all touches are lost
};
