/*
 * Starts the download of all packs and judges, look by look, whether it still moves.
 */
#include "hub/downloads/progress.h"

#include <algorithm>

#include "bridge/host.h"
#include "bridge/state.h"
#include "engine/progress.h"

void downloadAllTrucks() {
  // The shared state is touched after both tests, so a refused start leaves a running download's
  // progress alone.
  if (demoClass::isDownloadRunning() || !demoClass::downloadAllTruck(false)) return;
  download.DW_Percentage = 0;
  download.isDownloadCancel = false;
  download.isDownloadStart = true;
}

void DownloadProgress::begin() {
  reported = download.DW_Percentage;
  silence = 0;
}

bool DownloadProgress::look(ProgressTimer* bar, float creep) {
  constexpr int patience = 30;
  const float shown = bar->percent(), grown = std::min(shown + 1, creep);
  // The bar can't run backwards. With a creep of 10 and no report it climbs 1, 2 and so on to 10,
  // then waits for a higher percentage.
  bar->setPercent(std::max({shown, grown, float(download.DW_Percentage)}));

  silence = download.DW_Percentage == reported ? silence + 1 : 0;
  reported = download.DW_Percentage;
  const bool lost = silence >= patience && !demoClass::isDownloadRunning();  // else it is only slow
  if (!lost && !download.isDownloadCancel) return true;
  download.isDownloadStart = download.isDownloadCancel = false;
  demoClass::ShowInternetMsg(nullptr);
  return false;
}
