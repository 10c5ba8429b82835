/*
 * Hangs a picture of one booster on a video button and swaps it every two seconds until the
 * offer's time is up. build() leaves the sign at its parked position, drop() brings it in, and
 * countDown() sends it back. The picture and booster() both go by the index `shown`.
 */
#include "play/level/free_booster.h"

#include <cstdlib>

#include "core/goods/boosters.h"
#include "core/ui/flourish.h"
#include "core/ui/screen.h"
#include "engine/chance.h"
#include "engine/clock.h"
#include "play/level/keys.h"

void FreeBooster::build() {
  anchor = {0.5f, 1};
  position = parked;
  button = ::picture(this, "LSAdPlay_Btn.png", {7, -48}, {.z = -1});
  shown = chance::between(0, 3);
  image = ::picture(button, getBoosterIMGBig(booster(), false), {0, 60, 0.5f}, {.fit = 70});
  MSSprite* video = ::picture(button, "JQ1_RE_WatchAdIcon.png", {0, 25, 0.5f}, {.scale = 0.3f, .rotation = 15});
  Common::addVideoButtonEffect(video);

  every(2, "AdPlayRefreshBooster", [this](float) {
    shown = (shown + 1) % 4;
    image->setPicture(getBoosterIMGBig(booster(), false));
    AdjustScale1(image, 70);
  });
  if (key::AdPlayTimer > 0) every(1, "StartTimer", [this](float) { countDown(); });
}

int FreeBooster::booster() const { return booster::actingInLevel[size_t(shown)]; }

void FreeBooster::drop(Vec2 to) {
  position = to + Vec2{0, 600};
  run(backOut(moveTo(1, to)));
}

void FreeBooster::countDown() {
  const std::tm now = sysclock::local();
  // Seconds since local midnight, like the saved start: 10:02:00 is 36120, so an offer begun at
  // 36000 has run for 120.
  const double today = now.tm_hour * 3600 + now.tm_min * 60 + now.tm_sec;
  const double elapsed = std::abs(today - key::AdPlay_Video_StartTimeSeconds);
  if (elapsed < key::AdPlayTimer) return;
  key::AdPlayTimer = 0;
  unschedule("StartTimer");
  // Ends a drop() still in motion, which would otherwise go on moving the parked sign.
  stopActions();
  position = parked;
}
