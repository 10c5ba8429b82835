#include "bridge/host.h"
#include "core/sound.h"
#include "core/tags.h"
#include "core/ui/effects.h"
#include "core/ui/widgets.h"
#include "engine/format.h"
#include "events/races/car_race.h"

namespace {

struct Trophy {
  Vec2 at;
  float scale;
};
constexpr Trophy trophies[] = {{{573, 372}, 0.96f}, {{382, 335}, 0.88f}, {{760, 317}, 0.86f}};  // by place

// Unveils the trophy of who has won a car race.
class CarRaceWin : public Popup {
 public:
  CarRaceWin() : Popup({.name = "CarRaceWin"}) {}

 private:
  void build() override {
    slice(mainLayer, "JQ1_RE_CMNSC9Box1.png", {568, 317}, {826, 605});
    picture(mainLayer, "CREvent_ClaimPopupBG.png", {568, 315});
    MSSprite* cross = picture(mainLayer, "JQ1_RE_CMNClose1.png", {952, 592});
    button(cross, [this] { close(); }, {0.1f});
    for (int place = 1; place <= 3; ++place) addTrophy(place);
    playSound("CompleteSoundd.mp3");
    LevelCompleteParticle(this, 100);
    if (!carRace.prize()) return;

    SC9Sprite* claim = textButton(mainLayer, "JQ1_RE_CMNBtn1.png", {568, 125}, {350, 90}, "Tap To Claim", 60);
    button(claim, [this] { close(); }, {0, 0});
    const int place = carRace.place();
    demoClass::sendTruckDataStar(format("EV_CRace_Win_Rank%d", place), 0);
    demoClass::sendGameAnalytics(format("Events:CarRace:Win_Rank%d", place), 0);
    mainLayer->run(wait(1));
  }

  void addTrophy(int place) {
    const auto [at, scale] = trophies[place - 1];
    const int number = place - 1;
    MSSprite* base =
        picture(mainLayer, format("CREvent_Trophy%d_0.png", number), at, {.anchor = {0.5f, 0}, .scale = scale});
    picture(base, format("CREvent_TrophyShadow%d.png", number), bottom(25),
            {.anchor = {0.5f, 0}, .scale = 2 - scale, .z = -1});
    MSSprite* veil = picture(base, format("CREvent_Trophy%d_1.png", number), bottom(), {.anchor = {0.5f, 0}});
    if (!carRace.prize() || place != carRace.place()) return;
    MSSprite* glow = picture(base, "CREvent_TrophyGlow.png", bottom(0, 118), {.anchor = {0.5f, 0}, .hidden = true});
    glow->run(forever(sequence(fadeTo(0.5f, 150), fadeTo(0.5f, 255))));
    glow->run(sequence(wait(1.05f), show()));
    base->run(sequence(wait(0.5f), scaleTo(0.2f, {scale, scale - 0.2f}), scaleTo(0.2f, scale)));
    veil->run(sequence(wait(0.9f), moveBy(0.3f, {0, 200}), hide()));
  }

  bool takesPrize() override {
    const Prize* prize = carRace.prize();
    if (!prize) return false;
    claimCarRace();
    award(parent(), *prize, {.event = GetEventName(event::CarRace), .box = "CoinHuntEventChest", .skin = "Box3"});
    remove();
    return true;
  }
};

const ListPopup<CarRaceWin> listed{screens::CarRaceWin};

}  // namespace
