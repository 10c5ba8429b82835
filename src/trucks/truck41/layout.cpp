/*
 * Places the scenery, the noodle side and the side for meat, fish and rice, and gives each picture
 * the tag by which it is found later. Cooking stations get their raw food with the cooked and
 * burnt pictures as its children, so these follow it when it moves or scales. Stores are tied to
 * the same item as the station they feed. The animations look up these tags and nestings, so a
 * changed tag or parent here breaks them there.
 */
#include "engine/log.h"
#include "engine/particles.h"
#include "engine/progress.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck41/noodles.h"

namespace truck41 {

void scenery(Kitchen& k) {
  k.backdrop("RZ1T41_MainBg.png");
  k.prop("RZ1T41_LeftDecoration.png", {-41, 321}, 0);
  k.prop("RZ1T41_RightDecoration.png", {1152, 322}, 0);
  k.prop("RE_RZ2T41_BasePart0.png", {558, 51}, 1);
  k.prop("RE_RZ2T41_BasePart1.png", {567, 233}, 2);
}

// ---- noodles

struct Grill {
  // The id of the station in the kitchen, and the item whose level it depends on.
  int id, item;
  // Goes into the file names, so it must be spelled as in the pictures: Veg or BBQ.
  const char* name;
  Vec2 at;
  int z;
  // The ring's place is handed to the kitchen as it is, while the food's place is given to parts
  // inside the grill.
  Vec2 ring, food;
  // Must hold four entries, one for each piece; setupGrill reads indices 0 to 3 without a check.
  std::vector<Vec2> middles;  // of its pieces
};

static void setupGrill(Kitchen& k, const Grill& it) {
  // The doubled percent sign survives this first format, so Veg gives RZ1T41_VegGrill%d.png, and
  // file() then fills in the number.
  const std::string files = format("RZ1T41_%sGrill%%d.png", it.name);
  const auto file = [&](int number) { return format(files.c_str(), number); };
  Piece* grill = k.station(it.id, file(1), it.at, it.z);
  k.ring(it.id, it.ring);
  Piece* fire = part(grill, file(2), {.tag = Steady});
  flicker(fire, 20, 215, 0.5f, 0.6f);
  const std::pair<const char*, Vec2> flames[] = {{"RE_RZ2T41_GrillParticle2.plist", {123, 90}},
                                                 {"RE_RZ2_T25GrillFire.plist", {120, 102}}};
  for (const auto& [plist, at] : flames) {
    ParticleSystem* embers = effect(fire, plist, at, Steady);
    embers->positionVar = {50, 25};
    // The spread is changed on a system that effect() has already made, so it is started again to
    // begin with the wider area.
    embers->restart();
  }
  // The rack stays hidden until grill() shows it at the start of cooking.
  parts(grill, files, {{{3, 5}}, {.files = 6, .tag = Rack, .at = it.food, .hidden = true}});
  for (int i = 0; i < 4; ++i) {
    // The pictures come in blocks of four: for i = 2 they are 9 raw, 13 cooked and 17 burnt. All
    // three use the same anchor, the middle of that piece, so they lie over each other and scale
    // about the same point.
    Piece* raw = part(grill, file(7 + i), {.tag = Raw, .at = it.food, .anchor = it.middles[i]});
    part(raw, file(11 + i), {.tag = Cooked, .anchor = it.middles[i]});
    part(raw, file(15 + i), {.tag = Burnt, .anchor = it.middles[i]});
  }
  steamAndSmoke(grill, grill->size().centre());
  k.needs(grill, it.item);
}

// The tag for the portions comes from the caller, since each kind of food is counted under its
// own.
static void setupStore(Kitchen& k, int id, const char* name, Vec2 at, int z, int portions, int item) {
  k.source(id, format("RZ1T41_%sStorage1.png", name), at, z, {{.files = {2, 4}, .tag = portions, .z = 10}}, item);
}

static void setupBoiler(Kitchen& k) {
  Piece* boiler = k.station(NoodleBoiler, "RZ1T41_NoodleFryer1.png", {239, 207}, 9);
  // Visible from the start, because boilNoodles only changes its frames and does not show it.
  part(boiler, "RZ1T41_NoodleFryer2.png", {.tag = Raw, .at = {52, 45}})->visible = true;
  // Hidden until the boiling starts; getCold later fades it out as the noodles cool.
  part(boiler, "RZ1T41_NoodleFryer3.png", {.tag = Water, .at = {22, 29}, .hidden = true});
  part(boiler, "RZ1T41_NoodleFryer4.png");
  effect(boiler, "RE_RZ2_T41Noodle.plist", {95, 85}, Steam);
  effect(boiler, "CMNSteam.plist", {100, 90}, Vapour, 0.8f);
  part(boiler, "RZ1T41_NoodleFryer5.png",
       {.tag = Bundle, .at = {85, 90}, .anchor = {0.5f, 0.68f}, .turn = 30, .hidden = true});

  // The bar and the icon are children of the gauge, so both are reached through it and not
  // directly from the boiler.
  Piece* gauge = part(boiler, "RZ1T41_NoodleProgressBack1.png", {.tag = Gauge, .at = {57, 84}, .z = 10}, CentreAt);
  auto* level = gauge->add<ProgressTimer>(1, Level, ProgressTimer::Kind::Bar, "RZ1T41_NoodlePro.png");
  level->position = gauge->size().centre();
  // A midpoint at the bottom and a change along the height only make the bar grow upwards from its
  // foot.
  level->midpoint = {0.5f, 0};
  level->change = {0, 1};
  part(gauge, "RZ1T41_NoodleFryerIcon.png", {.tag = Ready, .at = {19, -5}}, CentreAt);
}

void setupNoodles(Kitchen& k) {
  setupGrill(k, {.id = VegGrill,
                 .item = item::VegGrill,
                 .name = "Veg",
                 .at = {72, 31},
                 .z = 2,
                 .ring = {30, 102},
                 .food = {71, 50},
                 .middles = {{0.25f, 0.8f}, {0.35f, 0.7f}, {0.5f, 0.6f}, {0.6f, 0.4f}}});
  setupGrill(k, {.id = BarbecueGrill,
                 .item = item::BBQGrill,
                 .name = "BBQ",
                 .at = {384, 31},
                 .z = 5,
                 .ring = {342, 104},
                 .food = {77, 52},
                 .middles = {{0.5f, 0.75f}, {0.5f, 0.55f}, {0.5f, 0.45f}, {0.5f, 0.3f}}});
  // The store depends on the grill's item and has none of its own, so the two belong together.
  setupStore(k, VegStore, "Veg", {99, 179}, 2, storedVegetables, item::VegGrill);
  setupStore(k, BarbecueStore, "BBQ", {377, 183}, 10, storedBarbecue, item::BBQGrill);

  // From right to left in steps of 120, so the first plate is the rightmost.
  const std::vector<Spot> spots = {{409, 328}, {289, 328}, {169, 328}};
  for (Piece* plate : k.row({NoodlePlate, 3}, "RZ1T41_NoodlePlate1.png", spots, {.z = 9, .item = item::NoodlePlate}))
    parts(plate, {{.files = 2, .tag = noodles, .anchor = {0.3f, 0.4f}}, {3, barbecue}, {4, vegetables}});
  setupBoiler(k);
}

// ---- meat or fish, with rice

static void setupRice(Kitchen& k) {
  // The anchor is at the foot, so the cooker stays standing on its place when boilRice squeezes
  // and stretches it.
  Piece* cooker = k.station(RiceCooker, "RZ1T41_RiceCooker1.png", {578, -46}, 15, {0.5f, 0});
  k.ring(RiceCooker, {520, 95});
  Piece* raw = part(cooker, "RZ1T41_RiceCooker2.png", {.tag = Raw, .at = {0, -10}});
  // Shown here because boilRice only fades the raw rice out and never switches it on.
  raw->visible = true;
  part(raw, "RZ1T41_RiceCooker3.png", {.tag = Cooked, .at = {0, 10}});
  part(raw, "RZ1T41_RiceCooker4.png", {.tag = Burnt, .at = {0, 10}});
  steamAndSmoke(cooker, {70, 80}, 0.8f);
  part(cooker, "RZ1T41_RiceCooker5.png", {.z = 2});
  // Hung by a point near its top and turned by 30; it stays hidden until boilRice brings it on
  // with cover().
  part(cooker, "RZ1T41_RiceCooker6.png",
       {.tag = Lid, .at = {45, 30}, .anchor = {0.5f, 0.9f}, .z = 2, .turn = 30, .hidden = true});
  k.needs(cooker, item::RiceCooker);
  setupStore(k, RiceStore, "Rice", {657, 186}, 11, storedRice, item::RiceCooker);
}

void setupMix(Kitchen& k) {
  // Stands at the same point as the oven but at z 3 against 1, so it covers the oven and what is
  // inside.
  k.prop("RZ1T41_Oven9.png", {759, 90}, 3);
  Piece* oven = k.station(Oven, "RZ1T41_Oven1.png", {759, 90}, 1);
  k.ring(Oven, {721, 87});
  const Vec2 roots[] = {{0.3f, 0.25f}, {0.6f, 0.2f}};
  for (int i : {0, 1}) {
    // Raw and cooked pictures alternate: the first piece uses 2 and 3, the second 4 and 5. There
    // is no burnt picture here, unlike on the grills.
    Piece* raw = part(oven, format("RZ1T41_Oven%d.png", 2 + 2 * i), {.tag = Raw, .anchor = roots[i]});
    part(raw, format("RZ1T41_Oven%d.png", 3 + 2 * i), {.tag = Cooked, .anchor = roots[i]});
  }
  part(oven, "RZ1T41_Oven6.png");
  // Added between pictures 6 and 8, and hidden until bakeMeat lets it flicker.
  part(oven, "RZ1T41_Oven7.png", {.tag = Glow, .hidden = true});
  part(oven, "RZ1T41_Oven8.png");
  effect(oven, "CMNSteam.plist", {95, 35}, Steam, 0.8f);
  k.needs(oven, item::Oven);

  setupStore(k, MeatStore, "Meat", {777, 253}, 10, storedMeat, item::Oven);
  // Bringle is the word in the names of the fish pictures, so it has to stay as it is.
  setupStore(k, FishStore, "Bringle", {808, 175}, 10, storedFish, item::Oven);
  setupRice(k);
  k.source(Asparagus, "RZ1T41_AsparagusStorage1.png", {525, 184}, 11, {{.files = {2, 3}, .name = Still}, {{4, 5}}},
           item::Chips);

  // Each food has its own layer on the plate, found by its tag, so meat or fish can be shown with
  // or without the rest.
  parts(k.station(MixPlate, "RZ1T41_ComboPlatting1.png", {576, 305}, 9),
        {{2, meat}, {3, fish}, {4, rice}, {5, asparagus}});
}

}  // namespace truck41
