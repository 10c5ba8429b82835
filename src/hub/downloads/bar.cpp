/*
 * Polls the shared download state once a second and turns it into a bar that appears, fills and
 * hides again.
 */
#include "hub/downloads/bar.h"

#include "bridge/state.h"
#include "core/ui/layout.h"
#include "engine/format.h"
#include "engine/progress.h"

void DownloadBar::build() {
  anchor = {0.5f, 1};
  text(this, "Downloading", mid(0, 10), 22, {120, 18}, {.colour = {0, 0, 0}});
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

// A found start takes effect at the next look, after begin() has set the baseline. When the flag
// falls, the bar stays three more seconds.
void DownloadBar::update(float) {
  if (following && download.isDownloadStart) {  // that of one truck has a popup of its own
    visible = true;
    if (!progress.look(bar, 10)) return reset();
    percent->setText(format("%.0f %%", bar->percent()));
  } else if (following) {
    following = false;
    once(3, "done", [this] { reset(); });
  } else {
    following = download.isDownloadStart;
    progress.begin();
  }
}
