/*
 * Puts a dimmed layer over a screen and, in waitFor, polls a condition beneath it until it holds
 * or the time is up.
 */
#include "core/ui/loading.h"

#include "core/ui/layout.h"
#include "core/ui/screen.h"

void FB_Loading::build() {
  position = workingArea(parent());
  listen(true);
  slice(this, "Sc9_Complete_PopupBg.png", {568, 320}, Size{IPAD_WIDTH1, IPAD_HEIGHT1} * 1.1f, {.opacity = 200});
  MSSprite* wheel = picture(this, "FB_LB_RoundLoad0.png", {568, 320});
  // The shop has the wheel too, but it stands still there.
  if (kind == Kind::Shop)
    figure(this, "Kestrove1_ShopLoading", {568, 165})->setAnimation(1, "animation", true);
  else
    wheel->run(forever(animate(makeAnimation("FB_LB_RoundLoad%d.png", 0, 12, 0.1f))));
  description = text(this, "Wait until ad is being shown", wheel->position + Vec2{0, 0.8f * wheel->height()}, 65,
                     {500, 63}, {.hidden = true});
}

void FB_Loading::setLbldescText(const std::string& words) {
  description->setText(MultiLanguage(words));
  description->visible = true;
}

void waitFor(Node* screen, std::function<bool()> done, std::function<void(bool came)> then, float seconds) {
  auto* loading = screen->add<FB_Loading>(1000, FB_Loading::Online);
  // A quarter of a second passes before the first question; 10 seconds allow about 40. done() is
  // asked before the time is checked, so an answer on the last tick still counts.
  loading->every(0.25f, "waiting", [=, left = seconds](float elapsed) mutable {
    const bool came = done();
    left -= elapsed;
    if (!came && left > 0) return;
    loading->remove();
    then(came);
  });
}
