#include "play/level/description.h"

#include "core/goods/boosters.h"
#include "core/ui/screen.h"

void BoosterDescription::build() {
  scale = 0;
  listen(true);
  DisableTouch();
  dimmer = slice(this, "Sc9_Complete_PopupBg.png", {568, 320}, Size{IPAD_WIDTH1, IPAD_HEIGHT1} * 1.1f, {.opacity = 0});
  panel = picture(this, "NewLStart_BoostDescPopup.png", at, {.anchor = {0.98f, 0.38f}, .scale = 0});
  panel->ignoreAnchor = true;
  text(panel, "Booster Description", {0, 372, 0.5f}, 45, {380, 50}, {.colour = CMNTextColor});

  struct Row {
    int id;
    const char *title, *words;
  };
  const Row boosters[] = {{booster::DoubleCoin, "Coin Doubler", "Double the coins you earned for one level"},
                          {booster::NoBurn, "No Burn", "Food will not get burn"},
                          {booster::InstaCook, instaCook, "Instantly Cook food"},
                          {booster::AutoServe, "Auto Serve", "Automatic Serve food to customer"}};
  float y = 296;
  for (size_t i = 0; i < rows.size(); ++i, y -= 81) {
    MSSprite* row = rows[i] = picture(panel, "NewLStart_BoostDescPanel.png", {252, y});
    picture(row, getBoosterIMGBig(boosters[i].id, false), left(45, 1), {.scale = 0.67f});
    text(row, boosters[i].title, {103, 57}, 35, {185, 40},
         {.colour = CMNTextColor, .anchor = {0, 0.5f}, .align = Align::Left});
    text(row, boosters[i].words, {103, 28}, 25, {380, 25},
         {.colour = {175, 110, 89}, .anchor = {0, 0.5f}, .align = Align::Left});
  }
}

void BoosterDescription::open() {
  scale = 1;
  EnableTouch();
  dimmer->run(fadeTo(0.3f, 255));
  panel->run(backOut(scaleTo(0.3f, 1)));
  float delay = 0.15f;
  for (MSSprite* row : rows) {
    row->scale = {1, 0};
    row->run(sequence(wait(delay), scaleTo(0.1f, 1)));
    delay += 0.05f;
  }
}

void BoosterDescription::close() {
  DisableTouch();
  scale = 0;
  dimmer->stopActions();
  dimmer->opacity = 0;
  panel->stopActions();
  panel->scale = 0;
  for (MSSprite* row : rows) row->stopActions();
  if (closed) closed();
}

void BoosterDescription::onTouchesEnded(const Touch& touch) {
  if (panel->idle() && !isTapped(this, panel, toLocal(touch.location))) close();
}
