#include "hub/panel/panel.h"

#include <algorithm>
#include <chrono>

#include "bridge/host.h"
#include "core/goods/lives.h"
#include "core/goods/playtime.h"
#include "core/goods/timers.h"
#include "core/progress/progress.h"
#include "core/progress/truck.h"
#include "core/session.h"
#include "core/sound.h"
#include "core/tags.h"
#include "core/ui/controls.h"
#include "core/ui/effects.h"
#include "core/ui/screen.h"
#include "engine/director.h"
#include "events/kit/doors.h"
#include "events/services.h"
#include "hub/downloads/bar.h"
#include "hub/goals/new_day.h"
#include "hub/keys.h"
#include "hub/panel/auto_open.h"
#include "hub/panel/event_icons.h"
#include "hub/panel/menu.h"
#include "hub/panel/next_level.h"
#include "hub/panel/offer_buttons.h"
#include "hub/panel/wallet_bar.h"
#include "hub/rewards/promise.h"
#include "hub/services.h"
#include "hub/tour/tour.h"
#include "hub/world/world.h"
#include "play/level/services.h"
#include "save/cloud.h"
#include "save/keys.h"
#include "save/online.h"
#include "social/services.h"

namespace {

constexpr const char* panelName = "UITopPTag";

// What the last level and the last map left behind.
void startAnew() {
  cloud.bringsWins = false;
  ads.IsShowBannerAd = true;
  session.isAppComeFromBackground = false;
  account.IsSignInRunning = false;
  levelScreens.isSecondChanceWatchAdDone = false;
  levelScreens.SecondChanceOpenCounter = 0;
  for (const auto& number : {key::PlayTempTruck2, key::PlayTempLevel2, key::PlayTempSubLevel2,
                             key::UpgradeSpendCoinLevelWise, key::UpgradeSpendDiamondLevelWise})
    number = 0;
  key::isInAppRunning = false;
  key::IsAllHintSkipped = false;
  key::UGameReachTruck = Common::getReachTruck();
  key::UGameReachLevel = getReachLevelGlobal();
}

void reportAdCategory() {
  const int category = key::WhichAdUserFirebaseEvent;
  if (category >= 1 && key::IsAdUseFirebaseEventNeed) {
    key::IsUserCategoryFirebaseEventDone(category) = true;
    demoClass::sendTruckDataStar(key::AdUserCategoryEvent, 0);
    key::WhichAdUserFirebaseEvent = 0;
  }
  key::IsAdUseFirebaseEventNeed = false;
}

// Of several timers of infinite lives only the one that lasts longest goes on. While the date is wrong, none may last.
void keepLongestInfiniteLives() {
  const int longest = *std::ranges::max_element(infiniteLives, {}, get_INFHeartRemainingTime);
  if (get_INFHeartRemainingTime(longest) == 0) return;
  for (const int slot : infiniteLives)
    if (slot != longest) setTimerStatus(slot, false);
}

// Five minutes without a connection, seen from map to map, and the player is told.
void watchConnection() {
  constexpr auto patience = std::chrono::minutes(5);
  const auto now = sysclock::now();
  const bool connected = demoClass::CheckInternetConnection(), firstLook = session.InternetStarTime == sysclock::Time();
  if (connected || firstLook || !key::IsInternetTimeRunning) {
    key::IsInternetTimeRunning = !connected;
    key::ShowInterNetPopup = false;
  } else if (now - session.InternetStarTime >= patience) {
    key::IsInternetTimeRunning = false;
    key::ShowInterNetPopup = true;
  } else {
    return;
  }
  session.InternetStarTime = now;
}

void restoreStatistics() {
  for (int truck = 1; truck <= Common::getReachTruck(); ++truck)
    if (key::isTestingDocSave(truck) && key::isTestingDocSaveCmplt(truck)) DataSave::setTestingData(truck);
}

}  // namespace

void RZUI_TopPanel::build() {
  name = panelName;
  day = sysclock::local().tm_yday;
  startAnew();
  for (const std::string& video : {GiftVideo, DailyRewardVideo}) keepGiftPromise(video);
  startMinutes();
  reportAdCategory();
  followTheDay();
  renewSpecialOffer();
  keepLongestInfiniteLives();
  watchConnection();
  restoreStatistics();
  demoClass::SetupInApp();
  if (playTime.TimePlayGapGL.empty()) {
    setTimePlayGap();
    getTimePlayRewardList(playTime.TimePlayGapGL);
  }
  claimablePopups = getClaimablePopupList();

  listen(false);
  KeyListener* keys = onKey([this](Key key) {
    if (key == Key::Back) onBackKey();
  });
  keys->enabled = false;
  once(1, "EnabledKeyBack", [keys] { keys->enabled = true; });

  contentLayer = add<Layer>();
  wallets = contentLayer->add<WalletBar>(0, -1, *this);
  wallets->add<DownloadBar>(10)->position = {828, 580};
  offers = contentLayer->add<OfferButtons>(0, -1, *this);
  activateEvents();
  startMiniGame();
  icons = contentLayer->add<EventIcons>(0, -1, *this);
  if (Node* list = addEventList(this)) list->name = "AllEventScroll";
  menu = contentLayer->add<HubMenu>(0, -1, *this);
  nextLevel = contentLayer->add<NextLevel>(0, -1, *this);
  if (Node* world = addWorldScreen(this)) world->position = parked;
  tour = add<Tour>(0, -1, *this);

  once(0.05f, "asked", [this] { openWhatWasAsked(*this); });
  if (download.AutoDownloadWhichTruck < 0)
    contentLayer->run(sequence(wait(0.1f), call([this] { CheckForhint(); }), wait(0.9f)));
  if (bonusLevel.IsBonusLevelEnable)
    contentLayer->run(sequence(wait(0.05f), call([this] { createBonusLevelPopup(); }), wait(0.3f)));
  every(5, "what others should know", [](float) {
    if (!demoClass::CheckInternetConnection()) return;
    if (!account.isSignIn && !key::UserLoginID.get().empty()) demoClass::SilentSignIN();  // he began without it
    if (!online.me()) DataSave::LBgetAllData();  // a new player has no record until lists have lacked him for a while
    sendWhatWaits();
  });
  every(0.05f, "closed advertisement", [this](float) { AdCloseTimeStartPackOpen(); });
  updateEvery(0.5f);
}

// Nothing lies on the map but the rush, nothing moves there, and no tap waits for its answer.
bool RZUI_TopPanel::isLeftAlone() const {
  const Node* top = director::topScreen();
  const auto moves = [](const Node* node) { return node->busy(); };
  return (!top || top == parent() || top->tag == screens::BonusLevel) && !moves(parent()) && !moves(contentLayer) &&
         std::ranges::none_of(parent()->children(), moves) && !lastGateOpens(*this);
}

// What the host has reported, and midnight: under an open popup it would take away what that offers. A new day has
// other events, offers and icons, which a new map shows.
void RZUI_TopPanel::update(float) {
  const bool free = isLeftAlone();
  if (free) followTheDay();
  const bool isNewDay = day != sysclock::local().tm_yday && dateCounts();
  if (free && !hints.isHintAvailable && (isNewDay || cloud.bringsWins)) {
    // He has been here: only rewards open by themselves. The first truck's map would then open nothing at all.
    key::IsAdDisplayed = current.RunningTruck > 1;
    return Common::navigateToLevelScreenCommon(current.RunningTruck);
  }
  if (free && !hints.isHintAvailable) openWhatWasAsked(*this);  // the phone may have had the game in memory
  showFirstSync(this);
  if (take(key::WatchAdDiamond1)) OpenPopup(screens::DiamondReward);  // which credits them, two or three
}

// ---- who finds it

RZUI_TopPanel* RZUI_TopPanel::onScreen() {
  if (!director::scene()) return nullptr;
  for (Node* screen : director::scene()->children())
    if (RZUI_TopPanel* panel = near(screen)) return panel;
  return nullptr;
}

RZUI_TopPanel* RZUI_TopPanel::near(Node* node) {
  if (!node) return nullptr;
  if (auto* panel = node->child<RZUI_TopPanel>(panelName)) return panel;
  for (; node; node = node->parent())
    if (auto* panel = dynamic_cast<RZUI_TopPanel*>(node)) return panel;
  return nullptr;
}

// ---- taps

void RZUI_TopPanel::button(Node* node, std::function<void()> answer, Wait wait, int hint) {
  answers.push_back({node, std::move(answer), wait, hint});
}

void RZUI_TopPanel::press(Node* node, std::function<void()> answer, Wait time) {
  if (!contentLayer->idle()) return;
  TapEffect(node);
  ButtonSound();
  contentLayer->run(sequence(wait(time.before), call(std::move(answer)), wait(time.after)));
}

// True: it lies on a button, whether that answers now or not.
bool RZUI_TopPanel::onTouchesBegan(const Touch& touch) {
  const Vec2 point = toLocal(touch.location);
  HidePlayBTNHint();
  if (tappedAchievement(point)) return true;
  for (const Answer& button : answers) {
    if (!button.node->shown() || !isTapped(this, button.node, point)) continue;
    if (button.hint < 0 ? hints.isHintAvailable : !checkForHintTap(button.hint)) continue;
    press(button.node, button.answer, button.wait);
    return true;
  }
  if (contentLayer->idle() && hints.isHintAvailable && hints.HintIdentity == control::Anywhere) nextHintStep();
  return false;
}

// The map hears the same finger next: it isn't to open what lies below the button.
void RZUI_TopPanel::onTouchesEnded(const Touch&) { contentLayer->run(wait(0)); }

bool RZUI_TopPanel::tappedAchievement(Vec2 point) {
  Node* banner = child(screens::Achieved);
  const Node* box = banner ? banner->child("AchPopup") : nullptr;
  if (!box || !isTapped(this, box, point)) return false;
  banner->stopActions();
  banner->run(sequence(hide(), wait(1), removeSelf()));
  contentLayer->run(sequence(wait(0.05f), call([this] { OpenPopup(screens::Achievements); })));
  return true;
}

void RZUI_TopPanel::HidePlayBTNHint() { nextLevel->HidePlayBTNHint(); }
void RZUI_TopPanel::HidePlayBTN() { nextLevel->playButton->visible = false; }
void RZUI_TopPanel::ShowPlayBTN() { nextLevel->choose(); }
