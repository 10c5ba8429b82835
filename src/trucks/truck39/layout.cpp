/*
 * Places the truck's pieces on the screen, station by station, and hangs their pictures on them as
 * parts. A part's tag ties it to the rest: tags from Food match what the kitchen's rules put on a
 * plate or into a pan, and tags such as Torch or Filling are looked up by the animations in
 * looks.cpp. So the tags, the order in which equal tags are added and the starting places matter
 * beyond the drawing. The setup functions in the header each build their own stations and use
 * nothing that another of them has built.
 */
#include "engine/clip.h"
#include "engine/log.h"
#include "engine/particles.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck39/seafood.h"

namespace truck39 {

void scenery(Kitchen& k) {
  k.backdrop("RZ1T39_MainBg.png");
  k.prop("RZ1T39_Base0.png", {568, 191}, 1);
  k.prop("RZ1T39_Base1.png", {951, 20}, 2);
  k.prop("RZ1T39_DC_Bird.png", {-65, 468}, 2);
  k.prop("RZ1T39_DC_Tree.png", {1239, 384}, 2);
}

// ---- cherry shake

void setupShake(Kitchen& k) {
  Piece* jug = k.station(Jar, "RZ1T39_CS_Jug1.png", {1049, 401}, 5);
  k.ring(Jar, {1025, 209});
  part(jug, "RZ1T39_CS_Jug2.png");
  steady(jug, "RZ1T39_CS_ShakeAnim%d.png", 15, {45, 113}, CornerOnCorner, 1);
  // The same 20 cherry pictures, files 0 to 19, go into both jugs. Here they jitter from the
  // start; those in the pouring jug are tagged Fruit, so that pourShake can set them moving when
  // it pours.
  for (int i = 0; i < 20; ++i) jitter(part(jug, format("RZ1T39_CS_Cherry%d.png", i), {.tag = Steady}), 2, 1);
  // The picture of the jug's contents serves as the stencil, so bubbles that drift past its
  // outline are cut off.
  Node* inside = clipped(jug, "RZ1T39_CS_Jug2.png", jug->size().centre() + Vec2{10, 0}, Steady);
  effect(inside, "RZ1T4_JuiceBubble.plist", {-27, -75}, Steady)->restart();
  parts(jug, {{{3, 5}}});

  // It pours as another jug, so that the first one never leaves its stand.
  Piece* pouring = k.station(PouringJug, "RZ1T39_CS_Jug1.png", {1172, 291}, 5);
  pouring->scale = 0.85f;
  pouring->opacity = 0;
  // pourShake shows this jug for the length of a pour and hides it again at the end.
  pouring->visible = false;
  part(pouring, "RZ1T39_CS_Jug2_1.png");
  for (int i = 0; i < 20; ++i) part(pouring, format("RZ1T39_CS_Cherry%d.png", i), {.tag = Fruit});
  part(pouring, "RZ1T39_CS_Jug3_1.png");

  const std::vector<Spot> spots = {{1045, 150}, {987, 212, 0.9f}, {941, 272, 0.8f}};
  for (Piece* glass : k.row({Glass, 3}, "RZ1T39_CS_Glass1.png", spots,
                            {.z = 9, .item = item::CherryShakeJar, .anchor = {0.3f, 0.2f}})) {
    parts(glass, {{.files = 2, .tag = shake, .anchor = {0.35f, 0.25f}, .z = 3, .name = Grows},
                  {.files = {3, 5}, .tag = shake, .z = 4},
                  {.files = 6, .z = 7}});
    // Only the first glass gets the stream and the rising filling, because pourShake pours into
    // that one alone. fillGlass relies on this: it tells the first glass from the others by
    // whether there is a Filling child.
    if (glass->index > 0) continue;
    // The clip and the picture inside it carry the same tag on two levels, so the picture is
    // reached in two steps: first the child of the glass, then the part within that child.
    Node* within = clipped(glass, "RZ1T39_CS_Glass2.png", glass->size().centre(), Filling);
    // Placed by its centre, so that the offset {} to which pourShake moves it lays it exactly over
    // the outline of the clip.
    part(within, "RZ1T39_CS_Glass2.png", {.tag = Filling, .hidden = true}, CentreAt);
    // Anchored at its top right corner, so that it grows down and to the left when pourShake
    // scales it up from zero.
    part(glass, "RZ1T39_CS_PourIMG.png", {.tag = Stream, .at = {53, 54}, .anchor = {1, 1}, .z = 3, .hidden = true});
  }
}

// ---- cream cookies

void setupCookies(Kitchen& k) {
  Piece* toaster = k.station(Toaster, "RZ1T39_CK_Toaster1.png", {793, 15}, 12, {0.45f, 0.25f});
  k.ring(Toaster, {844, 65});
  // bakeCookies looks for the Raw part among these and lets it grow when the baking starts.
  food(toaster, {"RZ1T39_CK_Toaster2.png", "RZ1T39_CK_Toaster3.png", "RZ1T39_CK_Toaster4.png"},
       {.anchor = {0.62f, 0.7f}, .z = 3});
  part(toaster, "RZ1T39_CK_Toaster5.png", {.z = 6});
  steamAndSmoke(toaster, toaster->size().centre() + Vec2{5, 10}, 1.2f);
  // Closed and Open are two pictures of the same front, of which one shows at a time. The toaster
  // starts open; bakeCookies swaps them, and openToaster swaps them back.
  part(toaster, "RZ1T39_CK_Toaster6.png", {.tag = Closed, .z = 7, .hidden = true});
  part(toaster, "RZ1T39_CK_Toaster7.png", {.tag = Open, .z = 8});

  const std::vector<Spot> spots = {{855, 140}, {827, 233, 0.9f}, {801, 315, 0.85f}};
  // The tags are the ones the plate rules add, so a bowl can show its cream, cookie and strawberry
  // as it gets them. The list doesn't follow the order of serving: the strawberry stands before
  // the cookie, though it goes on after it.
  for (Piece* bowl : k.row({CookieBowl, 3}, "RZ1T39_CK_CookieBowl1.png", spots,
                           {.z = 8, .item = item::Toaster, .anchor = {0.4f, 0.15f}}))
    parts(bowl, {{.files = 2, .tag = cream, .anchor = {0.4f, 0.55f}},
                 {{3, 4}, strawberry},
                 {.files = 5, .tag = cookie, .anchor = {0.55f, 0.6f}},
                 {6}});

  // The cream is a station without parts, because stirCream plays its frames on the piece itself.
  // File 0 is the first of those frames, so the bowl at rest looks as it does when the stirring
  // begins.
  k.needs(k.station(Cream, "RZ1T39_CK_CreamAnim0.png", {932, -4}, 10, {0.4f, 0}), item::Cream);
  k.source(Strawberry, "RZ1T39_CK_STRBerry1.png", {1074, 51}, 10, {{{2, 4}}, {.files = 5, .name = Still}},
           item::Strawberry);
}

// ---- cheese bread

static void setupPans(Kitchen& k) {
  // Three places here and three rings below, one of each for the ids from BreadPan on. They go
  // together by position, so a pan moved here needs its ring moved too.
  const std::vector<Spot> places = {{564, 173}, {561, 262, 0.92f}, {558, 338, 0.85f}};
  k.rings(BreadPan, {{634, 152}, {618, 260}, {608, 344}});
  for (Piece* pan : k.row({BreadPan, 3}, "RZ1T39_CB_Pan1.png", places, {.z = 12, .item = item::Pan})) {
    k.under(pan, "RZ1T39_CB_PanStove.png", pan->position);
    part(pan, "RZ1T39_CB_Pan2.png", {.tag = Crust, .z = 3, .hidden = true});
    // Two parts carry the rawBread tag: this slice and the one added further down at z 10. This
    // one has to be added first, because toast looks for the butter in the first rawBread part it
    // finds, and only this slice has any.
    Piece* slice = part(pan, "RZ1T39_CB_Pan3.png", {.tag = rawBread, .z = 4});
    part(slice, "RZ1T39_CB_Pan5.png", {.tag = Cooked, .z = 2});
    part(slice, "RZ1T39_CB_Pan4.png", {.tag = Butter, .anchor = {0.6f, 0.75f}, .hidden = true});
    // Tagged rawCheese, by which melt finds it. At z 7 it lies between the lower slice at 4 and
    // the upper one at 10.
    food(pan, {"RZ1T39_CB_Pan6.png", "RZ1T39_CB_Pan7.png", "RZ1T39_CB_Pan8.png"},
         {.tag = rawCheese, .anchor = {0.6f, 0.75f}, .z = 7});
    steamAndSmoke(pan, pan->size().centre() + Vec2{10, 15}, 0.8f);
    part(pan, "RZ1T39_CB_Pan9.png", {.tag = rawBread, .z = 10});
    // The place given here is the torch's home: melt brings it in from there to (-75, 70), and
    // askForCheese sends it back.
    Piece* torch = part(pan, "RZ1T39_CB_Pan10.png", {.tag = Torch, .at = {-80, 80}, .z = 11, .hidden = true});
    // The smoke carries the same tag as the torch it hangs on, and the blow calls in looks.cpp
    // turn it on and off by that tag.
    effect(torch, "RZ1T39_FireGunSmoke.plist", pan->size().centre() + Vec2{80, 20}, Torch, 1, 12)->rotation = 5;
    // Hidden until askForCheese shows it over toasted bread; cookBread puts it away again when the
    // next cooking starts.
    part(pan, "CommonProgressPlus.png", {.tag = Wanted, .at = {-40, 20}, .z = 12, .hidden = true}, CentreOnCentre);
  }
}

void setupBread(Kitchen& k) {
  setupPans(k);
  const std::vector<Spot> spots = {{713, 189}, {696, 276, 0.9f}, {675, 354, 0.8f}};
  // The pictures of the finished bread share the one tag cheeseBread, so they belong to a single
  // food; layBread tells them apart by their number.
  for (Piece* plate : k.row({BreadPlate, 3}, "RZ1T39_CB_Plate1.png", spots, {.z = 8, .item = item::CheeseBreadPlate}))
    parts(plate, {{{2, 12}, cheeseBread}});

  Piece* dough = k.station(Bread, "RZ1T39_CB_Raw1.png", {530, 39}, 1);
  part(dough, "RZ1T39_CB_Raw2.png");
  // The only tagged part of the tray: kneadDough finds it by Dough and animates it, while the
  // pictures around it stay still.
  part(dough, "RZ1T39_CB_Raw3.png", {.tag = Dough, .at = {4, 70}});
  part(dough, "RZ1T39_CB_Raw4.png");
  k.source(Cheese, "RZ1T39_CB_AVCDRaw1.png", {673, 54}, 1, {{{2, 4}}});
}

// ---- sizzler

static void setupStore(Kitchen& k, int id, const char* name, Vec2 at, int portions, int item) {
  // The name becomes part of the file name, so it has to match the spelling of the pictures: Crab
  // gives RZ1T39_SF_CrabStorage1.png. portions is the tag under which the stored food hangs, and
  // it must be the one that the shelf's rule names.
  k.source(id, format("RZ1T39_SF_%sStorage1.png", name), at, 5, {{{2, 4}, portions}}, item);
}

void setupSizzler(Kitchen& k) {
  // The pictures 3, 5 and 7 have no tag and belong to no food; the tagged ones go with what the
  // rules add. Crab, shrimp and fish have nearly the same anchor and would cover one another,
  // which works because no dish holds two of them.
  parts(k.station(Sizzler, "RZ1T39_SF_Plate1.png", {304, 254}, 9),
        {{.files = 2, .tag = chilliSauce, .anchor = {0.65f, 0.9f}},
         {3},
         {.files = 4, .tag = broccoli, .anchor = {0.3f, 0.8f}},
         {5},
         {.files = 6, .tag = mushroom, .anchor = {0.2f, 0.5f}},
         {7},
         {.files = {8, 9}, .tag = crab, .anchor = {0.6f, 0.5f}},
         {.files = {10, 11}, .tag = shrimp, .anchor = {0.6f, 0.5f}},
         {.files = {12, 13}, .tag = fish, .anchor = {0.6f, 0.45f}}});

  k.source(Mushroom, "RZ1T39_SF_Mushroom1.png", {417, 350}, 9,
           {{.files = 2, .name = Still}, {3}, {.files = 4, .name = Still}, {5}}, item::Mushroom);
  k.source(Broccoli, "RZ1T39_SF_Broccoli1.png", {440, 251}, 9,
           {{.files = 2, .name = Still}, {{3, 4}}, {.files = 5, .name = Still}}, item::Broccoli);
  k.source(ChilliSauce, "RZ1T39_SF_ChilliSauce1.png", {409, 167}, 9, {{{2, 5}}}, item::ChilliSauce);

  // Each shelf has its own stored tag, different from the tag of the same food on the sizzler, so
  // that portions in store and food being served aren't mixed up.
  setupStore(k, CrabStore, "Crab", {212, 335}, storedCrab, item::CrabStorage);
  setupStore(k, FishStore, "Fish", {150, 259}, storedFish, item::FishStorage);
  setupStore(k, ShrimpStore, "Shrimp", {128, 159}, storedShrimp, item::ShrimpStorage);
}

}  // namespace truck39
