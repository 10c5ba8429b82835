/*
 * Lays out a greeting panel with a wrapped box and then opens the real gift on top of it. The gift
 * gets this popup as its parent, and so received() is called when it closes and the greeting goes
 * too.
 */
#include "hub/rewards/greeting.h"

#include "core/tags.h"
#include "core/ui/counter_panel.h"
#include "hub/services.h"

Panel Greeting::lay(const std::string& title, const std::string& words, Size box, int fontSize, bool cross) {
  add<CommonCDPanel>(100);
  // Only the variant with a cross has its button wired below.
  const Panel frame = (cross ? panel : panelWithoutCross)(mainLayer, {568, 320}, {509, 539}, title, 55);
  text(mainLayer, words, {568, 468}, fontSize, box, {.colour = CMNTextColor});
  if (cross) button(frame.cross, [this] { close(); });

  MSSprite* back = picture(mainLayer, "RE_UP_RewardBack1.png", {568, 296}, {.scale = 1.2f});
  picture(back, "RE_UP_RewardBackRays.png", mid(), {.z = 1})->run(forever(rotateBy(10, 360)));
  Skeleton* gift = figure(back, "Gift Box", bottom(0, 50), {.scale = 0.5f, .z = 1});
  gift->setSkin("Box5");
  gift->setAnimation(0, "Idle", true);
  return frame;
}

void Greeting::present(const Setting<bool>& due, const Gifts& gifts, const std::string& event) {
  // Whether the gift is due is asked after the wait, not at the call. Gifts and event are copied
  // into the callback, since the caller's temporaries are gone by then.
  mainLayer->run(sequence(wait(0.3f), call([=, this] {
                            if (take(due))
                              openGift(this, 1000, screens::Gift, gifts, {.event = event, .doubles = true});
                          })));
}

// Nothing else opens after a gift: so it doesn't close() but goes.
void Greeting::received() {
  mainLayer->run(sequence(wait(0.5f), call([this] { exit(); })));
}
