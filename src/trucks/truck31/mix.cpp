/*
 * Builds the mixed-plate side of the kitchen, with setupMix as the way in. It places the bins, the
 * stores, the four machines and then the plate. Each machine goes through machine(), which makes
 * the station, its ring, lock and steam and hands back the piece that the caller then fills with
 * parts. The tags given here are what the cooking animations search for later, so a tag, or the
 * order of parts that share one, cannot be changed here alone. Parts marked hidden wait for such
 * an animation to show them.
 */
#include "engine/clip.h"
#include "engine/log.h"
#include "engine/particles.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck31/schezler.h"

// The mixed plate: cheese rolls, meat, fish and avocado, each with its bin, its machine and its store.

namespace truck31 {

static void setupBins(Kitchen& k) {
  // The first argument is a station id and the last a row of the item table. Both have an Avocado,
  // with the value 19 for the id and 5 for the row, so the item:: prefix decides which one is
  // meant.
  k.source(Avocado, "RZ1T31_MixAvocadoRaw1.png", {461, 52}, 1,
           {{.files = 2, .name = Still}, {{3, 5}}, {.files = 6, .name = Still}, {{7, 11}}}, item::Avocado);
  k.source(Fish, "RZ1T31_MixFishRaw1.png", {723, 49}, 1,
           {{.files = 2, .name = Still}, {{3, 5}}, {.files = 6, .name = Still}}, item::Fish);
  k.source(CheeseRolls, "RZ1T31_MixCheeseRaw1.png", {591, 50}, 1, {{{2, 5}}}, item::CheeseRoll);
  k.source(Meat, "RZ1T31_MixMeatRaw1.png", {344, 51}, 1,
           {{{2, 3}},
            {.files = {4, 22}, .tag = Slice, .hidden = true},
            {.files = 23, .tag = Cut, .hidden = true},
            {.files = 24, .tag = Knife, .turn = -5, .hidden = true},
            {{25, 30}}},
           item::Meat);
}

static void setupStores(Kitchen& k) {
  // A store shows three portions, each a part with the stored tag and its own anchor, so the
  // number of tagged parts is the number of portions that can be seen. The stored tags differ from
  // those on the plate, which keeps the two sets apart.
  k.source(MeatStore, "RZ1T31_MixMeatStore1.png", {368, 255}, 5,
           {{.files = 2, .tag = storedMeat, .anchor = {0.5f, 0.6f}},
            {.files = 3, .tag = storedMeat, .anchor = {0.75f, 0.3f}},
            {.files = 4, .tag = storedMeat, .anchor = {0.3f, 0.3f}}},
           item::Meat);
  k.source(FishStore, "RZ1T31_MixFishStore1.png", {694, 243}, 5,
           {{.files = 2, .tag = storedFish, .anchor = {0.7f, 0.6f}},
            {.files = 3, .tag = storedFish, .anchor = {0.5f, 0.6f}},
            {.files = 4, .tag = storedFish, .anchor = {0.25f, 0.6f}}},
           item::Fish);
  k.source(AvocadoStore, "RZ1T31_MixAvocadoStore1.png", {392, 339}, 3,
           {{.files = 2, .tag = storedAvocado, .anchor = {0.7f, 0.7f}},
            {.files = 3, .tag = storedAvocado, .anchor = {0.25f, 0.65f}},
            {.files = 4, .tag = storedAvocado, .anchor = {0.5f, 0.32f}},
            {.files = 5, .name = Still}},
           item::Avocado);

  // a portion is two rolls, the second on the first
  Piece* cheese = k.station(CheeseStore, "RZ1T31_MixCheeseStore1.png", {686, 334}, 3);
  const float middles[] = {0.75f, 0.48f, 0.22f};
  // The upper roll is a child of the lower one and carries no tag, so a portion is one tagged part
  // and follows its parent as a whole. For i = 1 the pictures are 4 and 5 and the middle is 0.48.
  for (int i = 0; i < 3; ++i)
    part(part(cheese, format("RZ1T31_MixCheeseStore%d.png", 2 + 2 * i),
              {.tag = storedCheese, .anchor = {middles[i], 0.55f}}),
         format("RZ1T31_MixCheeseStore%d.png", 3 + 2 * i));
  // The three stores above pass their item to source(); a plain station has no such argument, so
  // the tie to the item is made here.
  k.needs(cheese, item::CheeseRoll);
}

// ---- the machines

struct Place {
  // The id picks the station and the item the table row; they are separate enums with different
  // values, and as both fields are int the compiler will not notice a swap.
  int id, item;  // and what unlocks it
  Vec2 at;
  int z;
  // ring is handed to the kitchen and lies in the same space as the machine's own place, while
  // steam is measured on the machine's piece.
  Vec2 ring, steam;
};

// The returned piece is made even when the machine is not yet unlocked, so callers can add parts
// without a check.
static Piece* machine(Kitchen& k, const Place& place, const char* picture, const char* lock, Vec2 lockAt) {
  Piece* made = k.station(place.id, picture, place.at, place.z);
  k.ring(place.id, place.ring);
  k.needs(made, place.item);
  // Visibility is read after needs() has tied the machine to its item. A machine that is not
  // visible gets a lock picture in its place, at the same depth.
  if (!made->visible) k.prop(lock, lockAt, place.z);
  steamAndSmoke(made, place.steam, 0.9f);
  return made;
}

static void setupMeatGrill(Kitchen& k) {
  Piece* grill = machine(k, {MeatGrill, item::MeatGrill, {335, 153}, 6, {299, 194}, {72, 52}},
                         "RZ1T31_MixMeatGrill1.png", "RZ1T31_MixMeatLock.png", {335, 154});
  // The fire is started right here and burns whether or not anything cooks. The smoke further down
  // is only created, and grillMeat sets its length and starts it.
  effect(grill, "Rz1_T8_TikiGrillFire.plist", {63, 50}, Steady)->restart();
  parts(grill, "RZ1T31_MixMeatGrill%d.png", {{2}, {.files = 3, .tag = Heat, .hidden = true}});
  food(grill, {"RZ1T31_MixMeatGrill4.png", "RZ1T31_MixMeatGrill5.png", "RZ1T31_MixMeatGrill6.png"});
  effect(grill, "T31_MeatFrySmoke.plist", {72, 52}, MeatSmoke);
  // The lid waits hidden, raised and turned by -30, with a z of 10 that puts it above the meat.
  part(grill, "RZ1T31_MixMeatGrill7.png", {.tag = Lid, .at = {-20, 60}, .z = 10, .turn = -30, .hidden = true});
}

static void setupCheeseFryer(Kitchen& k) {
  // One picture serves as the oil itself and as the stencil for both bubble effects, so bubbles
  // cannot show outside the oil's outline.
  const char* surface = "RZ1T31_MixCheesePan2.png";
  Piece* fryer = machine(k, {CheeseFryer, item::CheeseRollFryer, {591, 144}, 8, {533, 189}, {62, 82}},
                         "RZ1T31_MixCheesePan1.png", "RZ1T31_MixCheeseLock.png", {592, 144});
  Piece* oil = part(fryer, surface, {.tag = Steady, .at = {7, 48}});
  loop(oil, "RZ1T31_MixCheesePan2_%d.png", 1, 11, 0.1f);
  ParticleSystem* simmer = effect(clipped(oil, surface, oil->size().centre()), "RZ1_BubbleMin.plist", {}, Steady);
  // The small bubbles are spread wider and made more numerous than the effect file says; the
  // restart comes last so that the run begins with these values.
  simmer->positionVar = simmer->positionVar + Vec2{20, 30};
  simmer->total += 20;
  simmer->restart();
  // The two rolls take every second picture: roll 0 uses 3, 5 and 7, roll 1 uses 4, 6 and 8.
  for (int roll : {0, 1}) {
    food(fryer, {format("RZ1T31_MixCheesePan%d.png", 3 + roll), format("RZ1T31_MixCheesePan%d.png", 5 + roll),
                 format("RZ1T31_MixCheesePan%d.png", 7 + roll)});
  }
  parts(fryer, "RZ1T31_MixCheesePan%d.png",
        {{.files = 9, .tag = OilLine, .at = {38, 65}, .hidden = true},
         {.files = 10, .tag = OilLine, .at = {18, 54}, .hidden = true},
         {.files = 11, .z = 10}});
  // The stencil is raised by 14 above the middle of the fryer. The clip and the effect inside it
  // carry the same Bubbles tag, the one fryCheese passes to blow() when frying starts.
  Node* boil = clipped(fryer, surface, fryer->size().centre() + Vec2{0, 14}, Bubbles);
  boil->setZ(2);
  effect(boil, "CMNBubbleMax.plist", {-13, 0}, Bubbles);
}

static void setupFishGrill(Kitchen& k) {
  Piece* grill = machine(k, {FishGrill, item::FishGrill, {725, 151}, 8, {661, 183}, {73, 48}},
                         "RZ1T31_MixFishGrill1.png", "RZ1T31_MixFishLock.png", {727, 156});
  effect(grill, "Rz1_T8_TikiGrillFire.plist", {65, 50}, Steady)->restart();
  part(grill, "RZ1T31_MixFishGrill2.png");
  // There is one fish, and grillFish takes just the first Raw part; a second call to food() would
  // add a fish that lies still.
  food(grill, {"RZ1T31_MixFishGrill4.png", "RZ1T31_MixFishGrill5.png", "RZ1T31_MixFishGrill6.png"});
}

static void setupAvocadoFryer(Kitchen& k) {
  Piece* pan = machine(k, {AvocadoFryer, item::AvocadoFryer, {456, 151}, 8, {425, 186}, {87, 80}},
                       "RZ1T31_MixAvocadoPan1.png", "RZ1T31_MixAvocadoLock.png", {470, 144});
  const Vec2 inside{33, 30};
  // The water has to be the first Raw part of the pan, as boilAvocado takes the first for water
  // and shakes the rest. Its cooked and burnt looks are children, so they move along with it.
  Piece* water = part(pan, "RZ1T31_MixAvocadoPan2.png", {.tag = Raw, .at = inside});
  part(water, "RZ1T31_MixAvocadoPan11.png", {.tag = Cooked, .at = {0, 3}});
  // The negative offset cancels that of the water: {33, 30} and {-33, -30} give {0, 0}, so this
  // picture lines up with the pan and not with the water.
  part(water, "RZ1T31_MixAvocadoPan12.png", {.tag = Burnt, .at = -inside});
  parts(pan, "RZ1T31_MixAvocadoPan%d.png", {{{3, 10}, Raw}});
  // Nine bubbles spread over the water, hidden until simmer shows them in turn.
  for (Vec2 at : {Vec2{40, 73}, Vec2{105, 59}, Vec2{80, 89}, Vec2{42, 48}, Vec2{73, 64}, Vec2{86, 43}, Vec2{100, 79},
                  Vec2{62, 40}, Vec2{59, 87}})
    part(pan, "CmnFryBubble1.png", {.tag = Bubble, .at = at, .hidden = true});
  part(pan, "RZ1T31_MixAvocadoPan13.png", {.z = 10});
}

void setupMix(Kitchen& k) {
  setupBins(k);
  setupStores(k);
  setupMeatGrill(k);
  setupCheeseFryer(k);
  setupFishGrill(k);
  setupAvocadoFryer(k);
  // The cheese tag is on two parts, since a portion is two rolls; meat, avocado and fish have one
  // part each. All of them use the plate tags, not the stored ones.
  parts(k.station(MixPlate, "RZ1T31_MixPlate1.png", {531, 293}, 9),
        {{.files = 2, .tag = meat, .anchor = {0.31f, 0.7f}},
         {.files = 3, .tag = cheese, .anchor = {0.65f, 0.65f}},
         {.files = 4, .tag = cheese, .anchor = {0.7f, 0.55f}},
         {.files = 5, .tag = avocado, .anchor = {0.3f, 0.4f}},
         {.files = 6, .tag = fish, .anchor = {0.65f, 0.38f}}});
}

}  // namespace truck31
