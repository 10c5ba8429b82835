/*
 * A button that starts the download of all packs and turns into its own progress bar. The states
 * go from Ready to Running to Ended, and from there to Ready or Finished, depending on whether
 * packs are still missing.
 */
#include "hub/downloads/row.h"

#include "bridge/host.h"
#include "core/progress/truck.h"
#include "engine/format.h"

void DownloadRow::build() {
  bar = fillBar(this, "RE2_STP_DownloadProgress.png");
  icon = ::picture(this, "RE2_STP_DowndIcon.png", left(39, 2), {.z = 1});
  title = text(this, "", mid(), 35, {146, 35}, {.buttonStyle = 2});
  megabytes = text(this, "", mid(20, -11), 25, {80, 22}, {.colour = {0, 0, 0, 130}});
  show(demoClass::downloadAllTruck(true) ? Ready : Finished);
  update(0);
  updateEvery(1);
}

void DownloadRow::show(State next) {
  state = next;
  const bool ready = state == Ready;
  if (ready) bar->setPercent(0);
  icon->visible = megabytes->visible = ready;
  megabytes->setText(format("%.1f MB", double(getTruckDownloadSize(1, true))));
  title->setText(state == Running ? MultiLanguage("Downloading") + " ..." : MultiLanguage("Download All"));
  title->position = ready ? mid(26, 14).on(*this) : mid(0, 5).on(*this);
  // While ready, the title shares the button with the icon and the size; otherwise it may take
  // nearly the whole width.
  title->setBox(ready ? Size{146, 35} : Size{width() - 45, height() - 20});
  if (state != Finished) return;
  bar->setPercent(0);
  setPicture("RE2_STP_DownloadDisable.png");
}

bool DownloadRow::start() {
  if (!demoClass::CheckInternetConnection()) {
    demoClass::ShowInternetMsg();
    return true;
  }
  if (!demoClass::isMemoryAvailable(getTruckDownloadSize(1, true))) {
    demoClass::ShowMemoryPopup();
    return false;
  }
  downloadAllTrucks();
  // Shows the start at once instead of at the next tick.
  update(0);
  return true;
}

void DownloadRow::update(float) {
  if (state == Ready && download.isDownloadStart) {
    show(Running);
    bar->setPercent(5);
    progress.begin();
  } else if (state == Running && download.isDownloadStart) {
    // The result can be ignored: a lost download clears the start flag, and the next update then
    // ends the run.
    progress.look(bar, 20);
  } else if (state == Running) {
    // Leaving Running first makes sure that the delayed check is queued once, not at each tick.
    state = Ended;
    run(sequence(wait(3), call([this] { show(demoClass::downloadAllTruck(true) ? Ready : Finished); })));
  }
}
