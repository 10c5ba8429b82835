/*
 * Plays what is seen and heard when cooking starts. Each starter receives the cooker that begins
 * work, finds its parts by the tags set in layout.cpp, and sets animations running on them. Cake,
 * chicken and soup touch only the piece they are given. Fries differ: the cone is what cooks, but
 * the show takes place on the shared fryer.
 */
#include "core/sound.h"
#include "core/ui/effects.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck09/chicken.h"

namespace truck9 {

// ---- cake

void bakeCake(Kitchen&, Piece* oven, float) {
  playSound("OVENDOOR_TRUCK2.mp3");
  Piece* batter = findPart(oven, Raw);
  grow(batter, 0.15f);
  // Hiding the open door and showing the closed one wait the same 0.2 seconds, so one takes over
  // from the other without a gap. Changing one delay means changing both.
  findPart(oven, Open)->run(sequence(wait(0.2f), hide()));
  findPart(oven, Closed)->run(sequence(wait(0.2f), show()));
  Piece* light = findPart(oven, Light);
  // The light is made visible at zero opacity, so it doesn't flash before the flicker starts 0.1
  // seconds later.
  light->visible = true;
  light->opacity = 0;
  light->run(sequence(wait(0.1f), call([light] {
                        flicker(light, 90, 255, 0.4f, 0.4f);
                        pulse(light, -0.05f, 0.4f);
                      })));
}

// ---- pans

void fryChicken(Kitchen&, Piece* pan, float) {
  // Turns on the bubbles that furnishChickenPan prepared under this tag.
  blow(pan, Bubbles, true);
  layIn(findPart(pan, Raw), {0, 15}, 20, 0.11f);
}

void boilSoup(Kitchen&, Piece* pan, float) {
  // This piece holds the cooked picture as its child, so growing it grows both.
  Piece* soup = findPart(pan, Raw);
  grow(soup, 0.1f);
  loop(soup, "RZ1T9_Soup_Pan2_%d.png", 1, 16, 0.05f);
  // Runs the cooked picture through the same sixteen frames at the same pace as the raw one, so
  // both are at the same frame when the soup changes from one to the other.
  loop(findPart(soup, Cooked), "RZ1T9_Soup_Pan3_%d.png", 1, 16, 0.05f);
}

// ---- fries: one fryer works for all cones, each of which has a time of its own

void startFryer(Kitchen& k, Piece* cone, float seconds) {
  // Comes before the early return, so a cone reacts to the tap even while the fryer is already
  // busy.
  TapEffect(cone);
  // If another cone is already cooking, the fryer's sound and fading go on undisturbed. They last
  // as long as the cone that started them asked for, and a later cone doesn't lengthen them.
  if (k.othersWork(cone)) return;
  Piece* fryer = k.item(Fryer);
  // Resets the fryer before new actions are attached, so it has to stay ahead of the runs below.
  fryer->restore();
  fryer->run(SoundAction("DEEP FRY_TRUCK 1.mp3", seconds));
  blow(fryer, Steam, true);
  blow(fryer, Bubbles, true);
  for (int look : {Raw, Cooked})
    for (Piece* piece : partsOf(fryer, look)) {
      // Both sets are visible at once and cross-fade: raw goes from 200 to 0 while cooked rises
      // from 0, and both grow from 0.7 to full size. Given 5 seconds, each change takes all 5, so
      // the fries look done as the time ends. The starting values are set anew each time because
      // the last batch left them at their end values.
      piece->visible = true;
      piece->opacity = look == Raw ? 200 : 0;
      piece->scale = 0.7f;
      piece->run(together(scaleTo(seconds, 1), look == Raw ? fadeOut(seconds) : fadeIn(seconds)));
      jitter(piece, 1, 0, 0.12f);
    }
}

}  // namespace truck9
