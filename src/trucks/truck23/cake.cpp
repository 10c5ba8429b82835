/*
 * Builds the cake corner of the kitchen and animates it. setupCake lays out the cake bases, the
 * beater, the tree and the plate, and gives their parts the tags by which the other functions find
 * them, so it has to run before beat, spreadCream or putTree. beat swaps the beater from its
 * raised to its lowered look and sets its parts moving. spreadCream and putTree work on the
 * plate's parts and share top(), which works out the tree's height from the bases and creams
 * already there.
 */
#include "core/progress/truck.h"
#include "engine/log.h"
#include "engine/particles.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck23/moonfils.h"

// The swirl cake, and the beater that holds its cream.

namespace truck23 {

// Parts are added from back to front, and the tags given here are the ones beat looks up. The disc
// hangs on the batter rather than on the beater, so it moves and stretches with the batter and has
// to be looked up there. Splash is used twice under different parents: for the particles on the
// beater and for the four drops on the rim.
static void setupBeater(Kitchen& k) {
  const char* pictures = "RZ1T23_BeaterMachine%d.png";
  Piece* beater = k.station(Beater, "RZ1T23_BeaterMachine0.png", {999, 73}, 3);
  k.ring(Beater, {1050, 101});
  parts(beater, pictures, {{{1, 3}}});
  Piece* batter = part(beater, "RZ1T23_BeaterMachine4.png", {.tag = Raw, .anchor = {0.45f, 0.4f}});
  part(batter, "RZ1T23_BeaterMachineRound.png", {.tag = Disc, .at = {36, 46}});
  effect(beater, "T23_Cake_SplashParti.plist", {70, 72}, Splash);
  part(beater, "RZ1T23_BeaterMachine5.png", {.tag = Blade, .hidden = true});

  // The cream can be tapped by itself. Its own picture is one that is there already, so only the portions show.
  const InRow how{.z = 1, .item = item::CakeBeaterMachine, .on = beater};
  // The bowl is centred on the beater. The row gets this one spot, so front() is the whole row.
  const Vec2 middle = beater->size().centre();
  Piece* bowl = k.row(Cream, "RZ1T23_BeaterMachine3.png", {{middle.x, middle.y}}, how).front();
  bowl->tag = Steady;  // stays when the beater goes to rest
  bowl->visible = false;
  // The number of cream pictures follows the machine's upgrade level, so it is read from the
  // item's record rather than fixed here.
  const Item record = BaseConfig->getItemDetails(item::CakeBeaterMachine);
  const int portions = ofLevel(record, record.capacity);
  // The full picture gets the highest z and the loop puts the smaller ones behind it, numbered by
  // what is left. With 3 portions, picture 6 is at z 3, 6_2 at z 2 and 6_1 at z 1. With 1 portion
  // the loop adds nothing. They share one tag, so they can be handled as a group.
  part(bowl, "RZ1T23_BeaterMachine6.png", {.tag = beatenCream, .anchor = {0.5f, 0.3f}, .z = portions});
  for (int left = portions - 1; left > 0; --left)
    part(bowl, format("RZ1T23_BeaterMachine6_%d.png", left), {.tag = beatenCream, .anchor = {0.5f, 0.3f}, .z = left});

  Piece* rim = part(beater, "RZ1T23_BeaterMachine7.png", {.tag = Rim});
  // One place for each splash picture, 1 to 4. The loop below has its own bound of 4, so a new
  // drop needs a place, a picture and a higher bound.
  const Vec2 drops[] = {{39, 74}, {67, 62}, {85, 65}, {51, 65}};
  for (int i = 0; i < 4; ++i)
    part(rim, format("RZ1T23_BeaterSplas%d.png", i + 1),
         {.tag = Splash, .at = drops[i], .anchor = {0.5f, 1}, .hidden = true}, CentreAt);
  // Lowered and Raised are two looks of the same piece and one of them shows at a time. The
  // machine starts at rest, so Lowered is hidden until beat swaps them.
  part(beater, "RZ1T23_BeaterMachine8.png", {.tag = Lowered, .hidden = true});
  part(beater, "RZ1T23_BeaterMachine9.png", {.tag = Raised});
  part(beater, "RZ1T23_BeaterMachine10.png");
  k.needs(beater, item::CakeBeaterMachine);
}

void setupCake(Kitchen& k) {
  k.source(CakeBase, "RZ1T23_RoundRaw1.png", {846.5f, 32}, 2, {{{2, 4}}, {.files = 5, .name = Still}});
  setupBeater(k);
  k.source(Tree, "RZ1T23_CakeTree1.png", {846, 161}, 3, {{{2, 3}}, {.files = 4, .name = Still}}, item::XMasTree);

  // Each cream follows its base in the list, so cream 0 belongs to base1, cream 1 to base2 and
  // cream 2 to base3. spreadCream counts on this order when it turns nth into a base.
  Piece* plate = k.station(CakePlate, "RZ1T23_CakePlate1.png", {743, 243}, 6, {0.5f, 0.11f});
  plate->ignoreAnchor = true;
  parts(plate, {{2, base1},
                {3, cream},
                {.files = 4, .tag = base2, .at = {0, -5}},
                {5, cream},
                {.files = 6, .tag = base3, .at = {0, -8}},
                {7, cream},
                {.files = 8, .tag = tree, .anchor = {0.45f, 0.83f}}});
}

// Needs the parts made by setupBeater, as the lookups are used directly. The batter's swelling,
// the disc's growth and the splash are timed to end after four fifths of the given time, for
// example 4 of 5 seconds. The blade, the spinning disc and the drops repeat with no end of their
// own, so they go on until something else stops them.
void beat(Kitchen&, Piece* beater, float seconds) {
  const float beating = 0.8f * seconds;
  findPart(beater, Raised)->visible = false;
  findPart(beater, Lowered)->visible = true;
  pulse(beater, 0.03f, 0.05f);
  Piece *blade = findPart(beater, Blade), *batter = findPart(beater, Raw), *disc = findPart(batter, Disc);
  blade->visible = true;
  loop(blade, "RZ1T23_BeaterMachine5_%d.png", 1, 4, 0.05f);
  blade->run(forever(sequence(moveTo(0.2f, {5, 0}), moveTo(0.2f, {-5, 0}))));
  // Put back to the low, flat start before each run, because the last run left the batter at its
  // end position, stretched to 1.2 by 0.7. Without this a second beating would show no swelling.
  batter->position = {0, -5};
  batter->scale = {1, 0.5f};
  batter->run(together(moveTo(beating, {}), scaleTo(beating, {1.2f, 0.7f})));
  grow(disc, beating, 0.7f);
  disc->run(forever(rotateBy(0.5f, 360)));

  auto* splash = beater->child<ParticleSystem>(Splash);
  // Set before restart, so that the new run already has the length of this beating.
  splash->duration = beating;
  splash->restart();
  // The drops wait 0.5, 1, 1.5 and 2 seconds. The wait is inside the repeated sequence, so their
  // rounds last 1.5, 2, 2.5 and 3 seconds and they drift apart instead of splashing together.
  float after = 0.5f;
  for (Piece* drop : partsOf(findPart(beater, Rim), Splash)) {
    // A round ends with the drop at full size, faded out and hidden, so the next one first
    // restores its opacity and shrinks it to nothing. It can then be shown before the wait without
    // being seen.
    drop->run(
        forever(sequence(fadeIn(0), scaleTo(0, 0), show(), wait(after), scaleTo(0.5f, 1), fadeOut(0.5f), hide())));
    after += 0.5f;
  }
}

// ---- on the plate

// The tree stands on whatever is there, and each base and each cream lifts it a little.
static Vec2 top(const Node* cake) {
  // Counts up to 6, three bases and three creams, taking a step of 1 for a base that is there. A
  // full cake gives y = 0 and each missing layer lowers the tree by 5: a single creamed base
  // counts 2 and gives -20. A cream must also be visible to count, because spreadCream hides those
  // whose base is missing.
  int height = 0;
  for (int base : {base1, base2, base3}) height += findPart(cake, base)->actionStep;
  for (const Piece* layer : partsOf(cake, cream)) height += layer->actionStep && layer->visible;
  return {0, -5 * float(6 - height)};
}

// One helping creams all bases that are there.
void spreadCream(Piece* layer, int nth) {
  // nth picks the base through base1 + nth, which works because base1, base2 and base3 are
  // consecutive in Food. A layer without a base is hidden and the function returns early, with no
  // jump and no change to the tree.
  const Node* cake = layer->parent();
  Piece* base = findPart(cake, base1 + nth);
  layer->visible = base->actionStep > 0;
  if (!layer->visible) return;
  for (Piece* piece : {base, layer}) piece->run(jumpTo(0.15f, {}, 20));
  // Comes after the layer's visibility is settled, since top() reads it. The tree part is moved
  // even if no tree has been put on yet.
  findPart(cake, tree)->position = top(cake);
}

// growIn returns a function, which is called at once with the same arguments. The height comes
// from top(), as in spreadCream, so the tree ends up equally high whether the cream or the tree
// comes first.
void putTree(Piece* food, int nth) {
  growIn(0.2f, 0.02f)(food, nth);
  food->position = top(food->parent());
}

}  // namespace truck23
