#pragma once

#include <vector>

#include "core/ui/hints.h"
#include "core/ui/sprites.h"
#include "engine/label.h"
#include "engine/node.h"
#include "engine/particles.h"

class PATopPanel;

// What can be pressed in a level besides the kitchen: pause, the boosters, and the column of those chosen before.
// It also leads into the level: entering boosters, goal popup, lessons, then the first customer.
class BoostTopPanel : public Layer, public HintHost {
 public:
  void build() override;
  void update(float) override;

  // ---- pause
  void BoosterEnterFromPause(const std::vector<int>& boosters);  // shows them entering, then resumes
  void ResumeAll();
  void CheckTruckHint();  // brings back a tutorial that the pause hid
  void dropWaits();       // whatever pauses the level: they would last as long as the pause

  // ---- the way into the level
  void callStartView();          // the goal popup has closed
  void CheckForBoostHint();      // a booster's lesson, or else the customers start
  void PAHintOverCallback();     // all hints were skipped
  void ShowNonCompulsoryHint();  // the hand on the item to tap next
  void HideNonCompulsoryHint();

  void waitFor(float seconds);  // answers neither keys nor touches meanwhile

  // ---- the sign that nobody comes any more
  void RestaurantCloseEffect();
  void RestaurantCloseEffectReset();

  Kind hintHost() const override { return Kind::BoosterPanel; }
  void hintsSkipped() override;
  void hintClosed() override;

 private:
  // Fired during the level. Each button's identity lets a lesson wait for it.
  struct Button {
    int booster;
    bool locked;
    MSSprite* icon;
    Label* count;
  };
  // Chosen before the level: shown while they act.
  struct SideBooster {
    int booster;
    const char* description;
    MSSprite *icon, *timeTag;
    Label* time;
    ParticleSystem* shine;
    bool given = false, infinite = false;  // acts for a time only; given: by an event
  };
  static constexpr int BackKeyGuard = 6060, PauseButton = 6061;  // tags of waits: for the next key, for the pause
  static Vec2 columnPlace(size_t slot);

  PATopPanel* topPanel() const;
  void buildButtons();
  void showStock();
  void buildColumn();
  void onTouchesEnded(const Touch& touch) override;
  bool onTouchesBegan(const Touch& touch) override;
  bool tapButton(const Button& button, Vec2 touch);
  void tapColumn(Vec2 touch);

  // entry.cpp
  void BoosterEntry();
  void showEntering(const std::vector<int>& boosters, std::function<void()> then);
  void startBoosterTimes();
  void showBoosterTimes();

  // lessons.cpp
  void StartingHint();
  void nextHintStep(const MSSprite* tapped = nullptr);
  void bringAngryCustomer(int slot);
  void restartIdleClock(Vec2 touch);

  // badges.cpp
  void buildBadges();
  bool addBadge(int event, float x);  // false: it has none now

  // pause.cpp
  void buildClosedSign();
  void onKeyReleased(Key key);
  bool mayPause() const;
  void openPause();

  Node* panelLayer = nullptr;
  MSSprite* pauseButton = nullptr;
  std::vector<Button> buttons;
  std::vector<SideBooster> column;
  SC9Sprite* descBubble = nullptr;
  Label* descLabel = nullptr;
  int rushSeconds = 0;        // each of them lasts two
  bool levelStarted = false;  // before that there is nothing to pause

  int hintStep = 0, idleSeconds = 0, hintDelay = 6;  // idle seconds until the hand shows
  bool beginner = false;                             // whom it leads on from tap to tap
  const MSSprite* hinted = nullptr;                  // what it points at

  MSSprite* closedSign = nullptr;
};
