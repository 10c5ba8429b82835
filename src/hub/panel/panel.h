#pragma once

#include <functional>
#include <map>
#include <span>
#include <string>
#include <vector>

#include "core/screens.h"
#include "core/ui/hints.h"
#include "core/ui/popup.h"
#include "hub/services.h"

class EventIcons;
class HubMenu;
class NextLevel;
class OfferButtons;
class Tour;
class WalletBar;

// Lies over every level map: wallets, offers, event icons, menu, play button. The hub's popups are its children; it
// opens them by tag (core/tags.h), and some by itself.
//
//   class LevelScreen : public Layer, public HubMap { ... topPanel = add<RZUI_TopPanel>(100); ... };
class RZUI_TopPanel : public Layer, public HintHost {
 public:
  static RZUI_TopPanel* onScreen();        // null: the running scene is no level map
  static RZUI_TopPanel* near(Node* node);  // the node itself, its child, or what it lies on

  void build() override;

  // ---- popups, one at a time: opening one closes the others. A tag without a screen just closes them.
  void OpenPopup(int tag, int argument = 0, const std::string& text = {});
  void OpenTruck(int truck);  // the start of current.WhichLevel, or the question to download the truck
  void EventPopOpen(int event);
  void EventCloseBTNCallBack();  // a popup has closed: goes on to what the player should see next
  void autoOpenPopup();          // what is due, if anything
  bool opensBeforeLevel();       // the same for a tap on the play button
  void createBonusLevelPopup();
  void closePopups(int kept = 0);  // but for the one with this tag
  bool hasPopup() const;
  bool isLeftAlone() const;  // nothing opens, moves or waits on the map

  // ---- levels
  bool Findlevel();          // asks the map for the next one; false: it has none
  void findLevelAnywhere();  // then that of the play button
  void HidePlayBTN();
  void ShowPlayBTN();
  void StartScreenCallBack();  // back to the truck of the map, when the play button had chosen another one

  // ---- the tutorial
  void CheckForhint();  // starts the tour that is due
  void nextHintStep();
  void HintCallback();       // the control that the tour waits for was tapped
  void HintCallbackCandy();  // the same in the candy popup
  void removeHint();
  void HidePlayBTNHint();  // somebody touches: the hand at the play button waits anew
  Kind hintHost() const override { return Kind::Hub; }
  void hintsSkipped() override;
  void hintTapped() override;

  // ---- the mini game: open for 12 hours from a truck's opening on
  void UnlockTruckTimeActivateMiniGamme();
  void ActiveMinigame();
  void DeActiveMiniGame();

  // ---- for what lies on it
  // Buttons are tried in the order in which they are named here. While a tour runs only those answer that have the
  // identity it waits for.
  void button(Node* node, std::function<void()> answer, Wait wait = usualWait, int hint = -1);
  void press(Node* node, std::function<void()> answer, Wait wait = usualWait);  // unless something else is going on
  HubMap* map() const { return dynamic_cast<HubMap*>(parent()); }               // null in tests of the panel alone
  Node* eventList() const { return child("AllEventScroll"); }

  Layer* contentLayer = nullptr;  // holds all buttons; while it runs any action, panel and map ignore taps
  WalletBar* wallets = nullptr;
  OfferButtons* offers = nullptr;
  EventIcons* icons = nullptr;
  HubMenu* menu = nullptr;
  NextLevel* nextLevel = nullptr;
  Tour* tour = nullptr;
  std::map<int, int> claimablePopups;  // with something to claim when the player came: tag -> argument
  bool lookedAround = false;           // for what opens by itself
  bool refusedVideo = false;           // for diamonds: isn't asked again before the next visit
  bool goesBack = false;               // the back key closes a popup: it leads to the map, not on to the next one

  using Rule = bool (*)(RZUI_TopPanel&);  // true: it opened something

 private:
  static constexpr Wait usualWait{0.25f, 0.2f};
  struct Answer {
    Node* node;
    std::function<void()> answer;
    Wait wait;
    int hint;
  };

  void update(float) override;
  bool onTouchesBegan(const Touch& touch) override;
  void onTouchesEnded(const Touch&) override;
  bool tappedAchievement(Vec2 point);
  void onBackKey();
  void openWorld();
  void goOnToLevel();
  bool openWhatIsDue(std::span<const Rule> wayOn);
  void AdCloseTimeStartPackOpen();
  void startMiniGame();

  std::vector<Answer> answers;
  int day = 0;  // of the year, that it shows
};
