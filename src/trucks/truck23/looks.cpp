/*
 * Gives the omelette pans, the ovens and the mocktail jug their look while they work. The
 * functions find parts by the tags set in layout.cpp, so the matching setup has to run first.
 * bakeMoonfils and openOven are a pair that go through turn(), one closing the door with the light
 * on and the other undoing it.
 */
#include "core/sound.h"
#include "engine/format.h"
#include "trucks/kitchen/egg.h"
#include "trucks/kitchen/jug.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck23/moonfils.h"

namespace truck23 {

// The cooked and burnt pictures are parts of the raw one, so jittering the raw one shakes them
// too.
void fryOmelette(Kitchen&, Piece* pan, float seconds) {
  crackEgg(pan, seconds, "RZ1T23_OmelettePan_2_%d.png", "RZ1T23_OmelettePan_3_%d.png");
  jitter(findPart(pan, Raw), 1);
}

// ---- moonfils

static void turn(Kitchen& k, const Piece* oven, const char* doors, bool on) {
  // The same sound serves for opening and closing.
  playSound("OVENDOOR_TRUCK2.mp3");
  // Door and light are looked up in the play area, where setupOven hung them, by tag plus oven
  // index. Tags count from index 0 and pictures from 1: the third oven has index 2, door tag 3,
  // light tag 13 and door picture 3.
  turnOven(findPart(k.playArea, OvenDoor + oven->index), format(doors, oven->index + 1),
           findPart(k.playArea, OvenLight + oven->index), on);
}

// The door and light belong to the play area, but the raw food is a part of the oven place itself,
// so it is looked up there.
void bakeMoonfils(Kitchen& k, Piece* oven, float seconds) {
  turn(k, oven, "RZ1T23_CroissantOvenClose_%d.png", true);
  bake(findPart(oven, Raw), seconds);
}

void openOven(Kitchen& k, Piece* oven) { turn(k, oven, "RZ1T23_CroissantOvenOpen_%d.png", false); }

// ---- mocktail

void pourMocktail(Kitchen& k, Piece* jug, float seconds) {
  // Hides the jug's own picture. The layers are separate parts and stay visible for the pour.
  jug->opacity = 0;  // its foot; the rest are layers
  pourFrom(jug, k.item(Glass), seconds, {-75, 82}, -50);
}

}  // namespace truck23
