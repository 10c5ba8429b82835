/*
 * Shows a panel while the saved game is read from the cloud and then written back. The frame
 * update polls the flags in `cloud`, moves from Reading to Writing once the cloud's state is
 * known, and ends through finish on success, failure or lost patience. Touches are off from build
 * until finish or the destructor. Afterwards the layer either removes itself or has the level map
 * built anew.
 */
#include "save/sync_progress.h"

#include "app/application.h"
#include "bridge/host.h"
#include "core/progress/level.h"
#include "core/progress/truck.h"
#include "core/screens.h"
#include "core/tags.h"
#include "core/ui/loading.h"
#include "core/ui/screen.h"
#include "engine/log.h"
#include "save/cloud.h"
#include "save/keys.h"

namespace {

constexpr int PatienceOffline = 6;  // seconds
constexpr Size ShortText{260, 33}, LongText{290, 67};

}  // namespace

void SyncProgress::build() {
  demoClass::sendTruckDataScreenView("SyncProgress", "SyncProgress");
  position = workingArea(parent());
  listen(true);
  // False until finish says otherwise, so a sync cut short with its scene doesn't count as done.
  key::IsDataSyncSuccess = false;

  slice(this, "Sc9_Complete_PopupBg.png", {568, 320}, Size{IPAD_WIDTH1, IPAD_HEIGHT1} * 1.1f);
  panel = picture(this, "RE2_STP_SyncPopBack.png", {568, 350});
  MSSprite* icon = picture(panel, "RE2_STP_SyncPopIcon1.png", {61, 0, 0, 0.5f});
  picture(icon, "RE2_STP_SyncPopIcon2.png", mid(0, -3))->run(forever(rotateBy(4, 360)));
  message = text(panel, "Sync In Progress...", {115, 0, 0, 0.5f}, 33, ShortText,
                 {.colour = {55, 55, 55}, .anchor = {0, 0.5f}, .align = Align::Left});

  demoClass::setDeviceTouchEnable(false);
  DataSave::readAgain(true);
  startPhase(Phase::Reading);
  updateEveryFrame();
}

// However it ends, also with its scene: the phone must listen to touches again.
SyncProgress::~SyncProgress() { demoClass::setDeviceTouchEnable(true); }

// Only after build, which creates the panel and the label.
void SyncProgress::setSyncText(const std::string& words) {
  panel->scale = 1.3f;
  message->setBox(LongText);
  message->setText(MultiLanguage(words));
}

void SyncProgress::startPhase(Phase next) {
  phase = next;
  // Each phase gets the full patience: a read of 5 seconds takes nothing from the write.
  seconds = 0;
  every(1, "Timer", [this](float) { ++seconds; });
}

void SyncProgress::update(float) {
  // Without a connection it gives up from second 6 on, else only when DataSave::Patience is
  // reached.
  const bool givenUp =
      seconds >= DataSave::Patience || (seconds >= PatienceOffline && !demoClass::CheckInternetConnection());
  if (phase == Phase::Writing) {
    if (cloud.isWriteDataDone || cloud.isWriteDataFail || givenUp)
      finish(cloud.isWriteDataDone && !cloud.isWriteDataFail);
  } else if (cloud.known) {
    startPhase(Phase::Writing);
    // The host's callbacks only raise these flags. One left from an earlier write would end this
    // phase at the next frame.
    cloud.isWriteDataDone = cloud.isWriteDataFail = false;
    DataSave::writeAllData();
  } else if (cloud.reads == 0 || givenUp) {
    // Nothing is written unless the cloud was read first, so an unread cloud document isn't
    // overwritten from here.
    finish(false);
  }
}

void SyncProgress::finish(bool good) {
  log_("Sync Done");
  // Stops the polling first, so that finish runs once and not again in each frame of the closing
  // wait.
  updateEveryFrame(false);
  account.IsSignInRunning = false;
  key::IsDataSyncSuccess = good;
  message->setBox(ShortText);
  message->setText(MultiLanguage(good ? "Data Sync Success!" : "Data Sync Failed. Try Again!"));
  demoClass::setDeviceTouchEnable(true);
  // A read that failed brought nothing new to show. Once Writing has begun the map is rebuilt even
  // if the write failed, for the read may have changed progress.
  if (onTitle || phase == Phase::Reading)
    run(sequence(wait(2.5f), removeSelf()));
  else
    rebuildMap();
}

// The map shows progress that may have come from the cloud.
void SyncProgress::rebuildMap() {
  run(sequence(wait(1), call([this] {
                 current.isNavigateToLevelScreen = false;
                 openLoadingScreen(this);
               }),
               wait(4), call([] { Common::navigateToLevelScreenCommon(current.RunningTruck); })));
}

const ListScreen listed{screens::SyncProgress, [](const ScreenCall& call) {
                          const bool onTitle =
                              application::isTitle(call.parent) || application::isTitle(call.parent->parent());
                          return call.parent->add<SyncProgress>(call.z, screens::SyncProgress, onTitle);
                        }};
