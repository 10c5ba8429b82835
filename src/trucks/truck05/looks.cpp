/*
 * Animates the machines of truck 5: the orange press, the churros fryer and the pie ovens. The
 * start functions set the moving parts to their opening state and queue actions timed by the
 * cooking seconds, and openOven undoes what bakePie did to the door. Parts are found by the tags
 * that the layout gave them, with the ovens' doors and glows looked up on the wall and not on the
 * oven. The endless actions for the wheel and the lamp aren't stopped in this code.
 */
#include <memory>

#include "core/sound.h"
#include "engine/log.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck05/pie.h"

namespace truck5 {

// An orange sinks into the press and comes out as juice; its peel flies off.
void pressOranges(Kitchen&, Piece* juicer, float seconds) {
  // The actions for orange, pulp and juice each add up to 20 moments, the full pressing time, so
  // they end together.
  const float moment = 0.05f * seconds;
  // Only parts without a tag of their own pulse. Those that are animated below have tags, and
  // parts named Still are left at rest.
  for (Node* part : juicer->children())
    if (part->tag == Fixed && part->name != Still) pulse(part, 0.03f, 0.08f);
  const Animation turning{{"RZ1T5_OP_Jug6.png", "RZ1T5_OP_Jug8.png"}, 0.05f};
  findPart(juicer, Wheel)->run(forever(animate(std::make_shared<Animation>(turning))));

  Piece* orange = findPart(juicer, Orange);
  orange->position = {-10, 30};
  // With 10 seconds the orange has sunk in by 3 s, rests until 9.5 s and flies off in the last
  // half second.
  orange->run(sequence(show(), moveTo(6 * moment, {}), wait(13 * moment),
                       together(rotateTo(moment, -50), moveTo(moment, {-55, 55})), hide()));
  // Pulp and juice both reach full size after 6 moments, just as the orange arrives. The pulp
  // starts to fade at 14 and the juice to shrink at 17.
  findPart(juicer, Pulp)
      ->run(sequence(wait(2 * moment), scaleTo(4 * moment, 1), wait(8 * moment), fadeOut(6 * moment)));
  findPart(juicer, Juice)
      ->run(sequence(wait(4 * moment), scaleTo(2 * moment, 1), wait(11 * moment), scaleTo(3 * moment, 0)));
  // The lookup goes down through the glass and its clipping node to the juice picture, as all
  // three share the tag Cup.
  fillUp(findPart(juicer, Stream), findPart(findPart(juicer, Cup)->child(Cup), Cup), seconds);
}

void fryChurros(Kitchen&, Piece* fryer, float seconds) {
  // Back to full first, since the fade of the last batch has left it at nothing.
  findPart(fryer, OilLight)->opacity = 255;
  findPart(fryer, OilLight)->run(fadeOut(seconds));
  findPart(fryer, Lamp)->run(forever(sequence(show(), wait(0.2f), hide(), wait(0.2f))));
  blow(fryer, Bubbles, true);
  // Plain seconds, not a share of the frying time: the three churros start at 0, 0.05 and 0.1 s
  // however fast the fryer is.
  float delay = 0;
  for (Piece* raw : partsOf(fryer, Raw)) {
    raw->position = raw->home() + Vec2{0, 60};
    // The jitter starts by a call at the end of the sequence, so it can't disturb the drop. The
    // pointer is copied into the call, so the piece has to outlive the sequence.
    raw->run(sequence(wait(delay), moveTo(0.05f * seconds, raw->home()), call([raw] { jitter(raw, 2); })));
    delay += 0.05f;
  }
}

// Oven 2, for example, has door tag 3 and glow tag 7 on the wall.
static Piece* doorOf(const Piece* oven) { return findPart(oven->parent(), Door + oven->index); }
static Piece* glowOf(const Piece* oven) { return findPart(oven->parent(), Glow + oven->index); }

// The door is swapped for its second picture and the glow handed over with true, then the door
// unfolds while the pie starts to bake. The squash to a tenth of the height comes after the swap,
// so it is the new picture that grows.
void bakePie(Kitchen&, Piece* oven, float seconds) {
  playSound("OVENDOOR_TRUCK2.mp3");
  Piece* door = doorOf(oven);
  turnOven(door, format("RZ1T5_Pie_OvenDoor%d_2.png", oven->index + 1), glowOf(oven), true);
  door->scale = {1, 0.1f};
  // A fixed 0.07 s, so the door snaps at the same speed however long the baking takes.
  door->run(scaleTo(0.07f, 1));
  bake(findPart(oven, Raw), seconds);
}

// Puts back the first door picture, the one an owned oven starts with in the layout, and turns the
// glow over with false.
void openOven(Kitchen&, Piece* oven) {
  turnOven(doorOf(oven), format("RZ1T5_Pie_OvenDoor%d_1.png", oven->index + 1), glowOf(oven), false);
}

}  // namespace truck5
