#include "hub/downloads/bar.h"

#include <algorithm>

#include "bridge/host.h"
#include "core/ui/layout.h"
#include "engine/log.h"
#include "engine/progress.h"

void DownloadBar::build() {
  anchor = {0.5f, 1};
  text(this, "Downloading", mid(0, 10), 22, {100, 18}, {.colour = {0, 0, 0}});
  MSSprite* back = ::picture(this, "TSDW_Back.png", {98, 10}, {.z = 1});
  bar = fillBar(back, "TSDW_Fill.png");
  percent = text(back, "0%", mid(), 20, {50, 20}, {.colour = {0, 0, 0}});
  reset();
  updateEvery(1);
}

void DownloadBar::reset() {
  following = visible = false;
  bar->setPercent(0);
}

void DownloadBar::update(float) {
  constexpr float creep = 10;   // grows by itself up to here, until the first report
  constexpr int patience = 30;  // seconds without a report
  // That of one truck has a popup of its own.
  if (download.isDownloadStart && download.isDownloadCancel) {
    download.isDownloadStart = download.isDownloadCancel = false;
    reset();
  } else if (following && download.isDownloadStart) {
    visible = true;
    const float reported = demoClass::getDownloadingPercentage();
    if (reported > bar->percent())
      bar->setPercent(reported);
    else if (bar->percent() < creep)
      bar->setPercent(bar->percent() + 1);
    percent->setText(format("%.0f %%", bar->percent()));
    silence = reported == lastReport ? silence + 1 : 0;
    lastReport = reported;
    if (silence >= patience) download.isDownloadStart = false;
  } else if (following) {
    following = false;
    once(3, "done", [this] { reset(); });
  } else {
    following = download.isDownloadStart;
    silence = 0;
  }
}
