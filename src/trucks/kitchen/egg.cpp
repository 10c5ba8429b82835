/*
 * Hangs a hidden egg above a pan and later plays its cracking, falling and frying as one timed
 * act. hangEgg has to run on the pan first, because crackEgg finds the shells and the falling egg
 * by the tags given there. The pan must also hold a Raw part with a Cooked part inside it.
 */
#include "trucks/kitchen/egg.h"

#include "trucks/kitchen/motion.h"

namespace {
enum { LeftShell = 901, RightShell, Falling };
}

void hangEgg(Piece* pan, const char* pictures, Vec2 above) {
  const Vec2 hinge{0.5f, 0.9f};
  parts(pan, pictures,
        {{.files = 1, .tag = LeftShell, .at = above, .anchor = hinge, .hidden = true},
         {.files = 2, .tag = RightShell, .at = above, .anchor = hinge, .hidden = true},
         {.files = 3, .tag = Falling, .at = above, .anchor = {0.5f, 0}, .hidden = true}});
}

void crackEgg(Piece* pan, float seconds, const char* rawPictures, const char* cookedPictures, int last) {
  // The act is cut into 20 moments. With seconds = 10 a moment is 0.5 s: the falling egg is
  // stretched out after 0.6 + 1.4 = 2 moments, just when the one in the pan appears.
  const float moment = 0.05f * seconds;
  for (const float side : {-1.0f, 1.0f}) {
    Piece* shell = findPart(pan, side < 0 ? LeftShell : RightShell);
    shell->visible = true;
    shell->run(sequence(together(rotateTo(moment, -20 * side), moveTo(moment, shell->home() + Vec2{5 * side, 0})),
                        wait(moment), rotateTo(moment, -50 * side), hide()));
  }
  Piece *falling = findPart(pan, Falling), *egg = findPart(pan, Raw);
  falling->scale = {1, 0.2f};
  falling->run(sequence(wait(0.6f * moment), show(), scaleTo(1.4f * moment, 1), scaleTo(moment, {1, 0}), hide()));

  egg->visible = false;
  egg->scale = 0.2f;
  egg->run(sequence(wait(2 * moment), show(), scaleTo(moment, 1), wait(13 * moment), fadeOut(2 * moment)));
  loop(egg, rawPictures, 1, last, 0.1f);
  cookFade(egg, 17 * moment, 3 * moment);
  loop(findPart(egg, Cooked), cookedPictures, 1, last, 0.1f);
}
