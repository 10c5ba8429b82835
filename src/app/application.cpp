/*
 * Starts the game, changes its main scenes and carries it through time in the background. launch
 * fits the canvas and sets the volumes before restart brings up the splash.
 * session.LoadDefaultPlistOnce, cleared by restart, holds back work that needs the prepared state.
 * toBackground stamps the time and saves; toForeground decides from the time away what to renew.
 */
#include "app/application.h"

#include <chrono>
#include <utility>

#include "app/splash.h"
#include "app/title.h"
#include "app/trucks.h"
#include "bridge/alerts.h"
#include "bridge/host.h"
#include "bridge/keys.h"
#include "core/analytics.h"
#include "core/app_keys.h"
#include "core/goods/midnight.h"
#include "core/goods/timers.h"
#include "core/progress/progress.h"
#include "core/session.h"
#include "core/sound.h"
#include "core/ui/screen.h"
#include "engine/director.h"
#include "engine/format.h"
#include "engine/store.h"
#include "engine/this_run.h"
#include "engine/window.h"
#include "save/cloud.h"
#include "save/records.h"

namespace {

// The scene that got the alert, the alert itself, and whether it was closed while that scene still
// stood.
struct SaveWarning {
  Watch<Scene> scene;
  Watch<Popup> alert;
  bool seen = false;
};
SaveWarning warning;
// Ties the warning to one run, as a process can play several in turn.
const OfThisRun warningRun{warning};

}  // namespace

void application::launch(Size display) {
  listTrucks();
  fitCanvas(display);
  // Until volumes have been stored once, those already in memory apply.
  if (key::SetFirstTimeMusicVolume) {
    volumes.music = key::Setting_music;
    volumes.effects = key::Setting_effects;
  }
  setMusicVolume(volumes.music);
  setEffectVolume(volumes.effects);
  restart();
}

void application::followWindow() {
  if (window::takeResized()) fitCanvas(window::pixels());
}

void application::restart() {
  session.LoadDefaultPlistOnce = false;
  director::replace(sceneOf<SplashScreen>());
}

void application::showTitle() {
  followWindow();
  director::replace(sceneOf<RZMainScreen>());
}
bool application::isTitle(const Node* node) { return dynamic_cast<const RZMainScreen*>(node); }

// An alert that went with its scene, as with the splash, was hardly read: the next scene brings it again.
void application::warnIfUnsaved() {
  // Saving works again, so the state starts over and a later failure warns anew.
  if (!store::failing()) return void(warning = {});
  if (warning.seen || warning.alert) return;
  // The alert has gone but its scene still stands, so the player has closed it. If the scene went
  // as well, the code below raises the alert again.
  if (warning.scene) return void(warning.seen = true);
  Scene* scene = director::scene();
  // Also waits while another alert is open in the scene; the next frame tries again.
  if (!session.LoadDefaultPlistOnce || !scene || scene->child(alerts::Popup)) return;
  warning = {.scene = scene, .alert = openAlert(scene, Alert::DiskFull)};
  alerts::raise(warning.alert, 6);
}

void application::toBackground() {
  SaveTimeCommon(slot::Background);
  setAdUserPlayerEvent();
  key::UserPlayedGameTimeBucket = format("User_Played_%dmin", 5 * getGamePlayTimeBucket(float(getGamePlaytime())));
  session.GamePauseStart = sysclock::now();
  session.isPauseTimeSet = true;
  DataSave::saveAll();
  director::pause();
}

void application::toForeground() {
  director::resume();
  const double away = getSavedTimeCommon(slot::Background);
  if (away > 3) session.isAppComeFromBackground = true;
  // Now less the time away is the moment of leaving, which is compared with midnightOf for the
  // current day.
  if (sysclock::seconds() - away < double(midnightOf(sysclock::local().tm_mday))) online.fill();  // events have ended
  // After 60 seconds away the save is read again if the limit is 3, but not if it is 120.
  if (away > (key::IsOpenAdNeedToDisplay ? 3 : 120)) DataSave::readAgain();  // not after each video and purchase
  if (away > 3600) key::IsSilentlySignInOnce = false;  // it may have failed, and the game may not start anew for weeks
  setTimerStatus(slot::Background, false);
  // Reading the flag clears it, so one pause is counted once. Moving the start forward keeps the
  // pause out of the play time: a start at 100 with a pause of 40 seconds becomes 140.
  if (std::exchange(session.isPauseTimeSet, false))
    session.GamePlayStartTime +=
        std::chrono::duration_cast<std::chrono::seconds>(sysclock::now() - session.GamePauseStart);
  if (session.LoadDefaultPlistOnce) {
    demoClass::checkAutoTime();
    demoClass::checkNotificationSetting();
  }
  if (getReachLevel(TruckSequence[0]) >= 4) demoClass::showAppOpenAds();
}
