#include "bridge/host.h"
#include "core/progress/keys_of_trucks.h"
#include "core/progress/progress.h"
#include "core/progress/truck.h"
#include "core/tags.h"
#include "core/ui/effects.h"
#include "core/ui/loading.h"
#include "core/ui/screen.h"
#include "core/ui/widgets.h"
#include "engine/chance.h"
#include "engine/format.h"
#include "events/kit/run.h"
#include "events/races/dirozer_rush.h"
#include "events/services.h"
#include "hub/services.h"
#include "save/records.h"

namespace {

class BonusStartPopup : public Popup {
 public:
  BonusStartPopup()
      : Popup({.name = "BonusStartPopup",
               .event = "EV_BonusLevel_Start",
               .path = "Events:BonusLevel:Start",
               .tellsHub = true}) {}

 private:
  void build() override {
    picture(mainLayer, "BonusLvl_Start_BG.png", {568, 320});
    lettering(mainLayer, "BonusLvl_Start_Header.png", "Dirozer Rush", {568, 587}, 60, {560, 70},
              {.outline = {43, 18, 52}, .width = 4});
    text(mainLayer, "New levels and Areas will be Coming soon!", {568, 510}, 32, {366, 65},
         {.outline = {43, 18, 52}, .width = 4});
    text(mainLayer, "You can enter Santa's Treasury to earn amazing rewards!", {568, 47}, 32, {481, 75},
         {.buttonStyle = -1});
    MSSprite* cross = picture(mainLayer, "JQ1_RE_CMNClose1.png", topRight(1103, 595));
    button(cross, [this] { close(); }, {0.1f});
    SC9Sprite* enter = textButton(mainLayer, "JQ1_RE_CMNBtn4.png", {568, 131}, {245, 82}, "Enter", 50, 4);
    button(enter, [] {
      rushStarted = true;
      hub::openPopup(screens::BonusLevel);
    });
  }
};

// Where bonus levels are played. It lies over the map, under the hub's panel, which leads away again.
class BonusPAPopup : public Popup {
 public:
  BonusPAPopup()
      : Popup({.name = "BonusPAPopup",
               .event = "EV_BonusPlayarea_Start",
               .path = "Events:BonusPlayarea:Start",
               .tick = 1}) {
    bonusLevel.IsBonusLevelEnable = true;
  }

 private:
  float enter() override { return 0; }

  void build() override {
    placeInRush();
    MSSprite* ground = picture(mainLayer, "BonusLvl_PA_BG.png", {568, 320});
    for (const auto& spots : glitter) glitterOver(ground, spots, 1.8f);
    play = textButton(mainLayer, "JQ1_RE_CMNBtn1.png", {477, 148}, {225, 81},
                      format("%s %d", MultiLanguage("Round").c_str(), BonusLevel_GetRoundNo()), 50);
    button(play, [] { playAnyLevel(); });

    ranks = slice(mainLayer, "JQ1_RE_CMNBtn9.png", {716, 148}, {225, 81});
    picture(ranks, "BonusLvl_Rank_BTNTrophy.png", left(47, 2), {.scale = 0.95f, .z = 5});
    place = text(ranks, "", mid(40, 21), 38, {130, 38}, {.buttonStyle = 5});
    clock = timerBox(ranks, {152, 26}, {160, 46});
    clock->parent()->scale = 0.7f;
    button(ranks, [this] { openRanks(); });
    update(0);
  }

  // Without an account there is nobody to compare with.
  void update(float) override {
    showEventTime(clock, event::BonusLevel);
    place->setText(format("%s: %d", MultiLanguage("Rank").c_str(), dirozerRush.place()));
    ranks->visible = !dirozerRush.racers().empty();
    play->position.x = ranks->visible ? 477 : 568;
  }

  // Of the trucks that are finished, but for the first one.
  static void playAnyLevel() {
    std::vector<int> trucks;
    for (const int truck : TruckSequence)
      if (truck != TruckSequence.front() && getTruckStatus(truck) == 1 && isTruckDownloaded(truck) &&
          getTruckCollectedKeys(truck) >= getTruckLevels(truck))
        trucks.push_back(truck);
    const int truck =
        trucks.empty() ? Common::getReachTruck() : trucks[size_t(chance::between(0, int(trucks.size()) - 1))];
    current.WhichLevel = chance::between(1, getTruckLevels(truck));
    current.WhichSubLevel = chance::between(1, 3);
    current.IsExtraShiftEnable = false;  // the map may have chosen one
    hub::openTruck(truck);
  }

  void openRanks() {
    if (!device.IsDeviceTimeAuto) return demoClass::ShowTimePopup();
    const auto open = [](bool) {
      placeInRush();
      hub::openPopup(screens::BonusLevelRanks);
    };
    if (rushHasGroup() || !isRunning(event::BonusLevel)) return open(true);
    joinRushGroup();
    waitFor(this, rushHasGroup, open, 3);
  }

  const std::vector<std::vector<Vec2>> glitter{
      {{152, 101}, {260, 277}, {306, 115}}, {{422, 350}, {464, 227}, {494, 55}},
      {{603, 527}, {777, 493}, {702, 423}}, {{710, 80}, {747, 201}, {823, 310}},
      {{942, 349}, {984, 259}, {1087, 85}}, {{1084, 290}, {1290, 215}, {1303, 101}},
  };
  SC9Sprite *play = nullptr, *ranks = nullptr;
  Label *place = nullptr, *clock = nullptr;
};

const ListPopup<BonusStartPopup> start{screens::BonusLevelStart};
const ListPopup<BonusPAPopup> levels{screens::BonusLevel};

}  // namespace
