/*
 * Shows the splash picture for 1.5 seconds, then sets up the default configuration and reads the
 * level reached on the first truck: below 2 it goes straight into play, otherwise to the title
 * half a second later.
 */
#include "app/splash.h"

#include "app/application.h"
#include "app/defaults.h"
#include "app/entry.h"
#include "bridge/host.h"
#include "core/progress/progress.h"
#include "core/ui/layout.h"
#include "core/ui/screen.h"
#include "hub/services.h"

void SplashScreen::build() {
  demoClass::VQDPromotion_HideMoreButton();
  position = workingArea(parent());
  picture(this, "Splash.png", {568, 320});
  DownloadMoreAppJson("MoreApp.json");
  once(1.5f, "RunMyScene", [this] { RunMyScene(); });
}

void SplashScreen::RunMyScene() {
  demoClass::checkAutoTime();
  InitDefaultConfiguration();
  if (getReachLevel(TruckSequence[0]) < 2)
    RedirectInPlayArea(this);
  else
    run(sequence(wait(0.5f), call(application::showTitle)));
}
